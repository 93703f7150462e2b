namespace online;

/// <summary>What the servers' result codes mean, in four languages.</summary>
public class ErrorCodeConfig : ConfigBase
{
    private readonly Dictionary<int, WordElement> _mWordElementList = [];

    /// <summary>Of two rows with the same code the last holds.</summary>
    public override bool Load(DataElement root)
    {
        if (!root.IsTable("Items"))
            return false;
        foreach (DataElement row in root.Children)
        {
            if (row.Tag == "Item" && LoadWordElement(row, out WordElement word))
                _mWordElementList[word.WordID] = word;
        }

        return true;
    }

    /// <summary>Any element makes a row: without a code that of 0, with an unreadable one that of -1.</summary>
    public bool LoadWordElement(DataElement row, out WordElement word)
    {
        word = new WordElement(row.Attribute("ID") is null ? 0 : row.Number("ID", -1),
            row.Attribute("CN"), row.Attribute("EN"), row.Attribute("JP"), row.Attribute("Other"));
        return true;
    }

    /// <summary>Empty for a code or a language that there is not, null when the row lacks the column.</summary>
    public string? GetWordByID(int id, int language) => (_mWordElementList.GetValueOrDefault(id), (GameLanguage)language) switch
    {
        ({ } code, GameLanguage.LANGUAGE_CN) => code.WordTextCN,
        ({ } code, GameLanguage.LANGUAGE_EN) => code.WordTextEN,
        ({ } code, GameLanguage.LANGUAGE_JP) => code.WordTextJP,
        ({ } code, GameLanguage.LANGUAGE_OTHER) => code.WordTextOther,
        _ => "",
    };

    public sealed record WordElement(
        int WordID, string? WordTextCN, string? WordTextEN, string? WordTextJP, string? WordTextOther);
}
