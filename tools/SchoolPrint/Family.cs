using System.Linq;
using System.Reflection;
using form;

namespace SchoolPrint;

/// <summary>A family of the game state: parallel arrays whose names begin alike, a row for each slot in use.</summary>
internal sealed record Family(string Name, string Prefix, string Count, int Capacity)
{
    public static readonly Family[] All =
    [
        new("maps",         "MapField", "MapFieldMax",    8),
        new("facilities",   "Kentiku",  "KentikuMax",    96),
        new("parts",        "KenPlus",  "KenPlusMax",   256),
        new("combinations", "Senmon",   "SenmonMax",     32),
        new("residents",    "Zyumin",   "ZyuminMax",    256),
        new("offers",       "Offer",    "OfferMax",      32),
        new("careers",      "Dream",    "DreamMax",      96),
        new("lessons",      "Zyugyo",   "ZyugyoMax",     64),
        new("tasks",        "Kadai",    "KadaiMax",      32),
        new("events",       "Gyouzi",   "GyouziMax",     64),
        new("calendar",     "Calen",    "CalenListMax", 128),
        new("evaluations",  "Hyogo",    "HyogoMax",      64),
        new("plants",       "Plant",    "PlantMax",      32),
        new("balloons",     "Fuki",     "FukiMax",      192),
        new("poses",        "BodyFace", "BodyFaceMax",   64),
        new("placed",       "Bill",     "BillMax",      192),
        new("people",       "Human",    "HumanMax",      80),
        new("objects",      "Objec",    "ObjecMax",     512),
    ];

    /// <summary>The rows as cells, under a row of column names. Wanted names choose the columns and their order.</summary>
    public List<string[]> Read(string[] wanted)
    {
        var columns = typeof(GameForm).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(field => field.Name.StartsWith(Prefix, StringComparison.Ordinal)
                && !field.Name.EndsWith("PointIndex", StringComparison.Ordinal)
                && field.GetValue(null) is Array array && array.Length == Capacity)
            .ToDictionary(Title, field => (Array)field.GetValue(null)!);
        if (wanted.FirstOrDefault(title => !columns.ContainsKey(title)) is { } unknown)
            throw new ArgumentException($"{Name} has no column {unknown}, but {string.Join(' ', columns.Keys)}");
        string[] titles = wanted.Length > 0 ? wanted : [.. columns.Keys];

        var rows = new List<string[]> { titles.Prepend("slot").ToArray() };
        int count = (int)typeof(GameForm).GetField(Count)!.GetValue(null)!;
        for (int slot = 0; slot < count; slot++)
            rows.Add(titles.Select(title => Cell(columns[title].GetValue(slot))).Prepend($"{slot}").ToArray());
        return rows;
    }

    private string Title(FieldInfo field) => field.Name.Length > Prefix.Length ? field.Name[Prefix.Length..] : "Values";

    private static string Cell(object? value) => value switch
    {
        null => "-",
        string text => text,
        Array array => string.Join(array.GetValue(0) is Array ? " | " : " ", array.Cast<object?>().Select(Cell)),
        _ => value.ToString()!,
    };
}
