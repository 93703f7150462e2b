using System.IO;
using System.Linq;
using DataBuilder.Formats;
using DataBuilder.Tables;

namespace DataBuilder.Pack;

/// <summary>The pictures and animations that the game takes by number. It reads on up to the last one, so a missing number
/// ends its start.</summary>
public static class GameNumbers
{
    private static readonly (string Archive, int[] Sheets, int Animations)[] Needed =
    [
        ("load", [0], 0),
        ("title", [0, 1, 2, 3], 0),
        ("com", [88, 89, 151], 6),
        ("comtouch", [61], 3),
        ("animal", [0], 0),
        ("bill", [1, 47], 0),
        ("body", [0, 61], 0),
        ("event", [0, 19], 0),
        ("other", [0, 1, 2, 3, 4, 5, 6, 7, 8], 0),
        ("face", [0, 2], 0),
        ("home", [0, 9], 0),
        ("map", [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13], 0),
        ("season", [0, 1, 2, 3], 0),
        ("voruzeri", [0, 1], 4),
        ("friend", [0], 19),
        ("billing", [0], 10),
        ("lineup_layout", [0], 1),
    ];

    public static void Check(IReadOnlyDictionary<string, SheetTable> tables,
        IReadOnlyDictionary<string, IReadOnlyList<Animation>> animations)
    {
        foreach ((string archive, int[] sheets, int count) in Needed)
        {
            var missing = sheets.Except(tables[archive].Sheets.Select(sheet => sheet.Number ?? -1)).ToList();
            if (missing.Count > 0)
                throw new InvalidDataException($"{archive}.dat lacks the sheets {string.Join(", ", missing)}");
            var numbers = animations.GetValueOrDefault(archive, []).Select(animation => animation.Number).ToHashSet();
            if (!Enumerable.Range(0, count).All(numbers.Contains))
                throw new InvalidDataException($"{archive}.dat needs the animations 0 to {count - 1}");
        }
    }
}
