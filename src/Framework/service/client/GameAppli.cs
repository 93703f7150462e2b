using System.Linq;

namespace moriv.vanta.system.appli;

/// <summary>One of the maker's applications. A date of -1 says that it is not to be had on that platform.</summary>
public struct GameAppli
{
    private const int NotReleased = -1;
    private const int ColumnIds = 50;

    public int Pid;

    /// <summary>"ja", "en", or nothing for everybody.</summary>
    public string? Language;

    public string? Name;
    public string? AndPkg;
    public int AndPrice;
    public int AndDate;
    public string? IOSPkg;
    public string? IOSId;
    public int IOSPrice;
    public int IOSDate;

    public readonly bool IsReleaseAndroid => AndDate != NotReleased;
    public readonly bool IsReleaseIOS => IOSDate != NotReleased;

    /// <summary>Can be had on the platform of this build.</summary>
    internal readonly bool IsReleased => Config.APPLI_TYPE switch
    {
        Config.APPLITYPE_ANDROID => IsReleaseAndroid,
        Config.APPLITYPE_IPHONE => IsReleaseIOS,
        _ => true,
    };

    internal readonly bool IsForLanguage => string.IsNullOrEmpty(Language)
        || Language == (moriv.vanta.util.Language.Japanese ? "ja" : "en");

    /// <summary>Reads a table: the first line names the columns by their numbers, each further line is an application.</summary>
    internal static GameAppli[] ReadTable(string text)
    {
        string[] lines = text.Split('\n');
        int[] columns = lines[0].Split(',').Select(int.Parse).ToArray();
        if (columns.Any(id => id is < 0 or >= ColumnIds))
            throw new FormatException("A column of the list of applications has no meaning.");
        return lines.Skip(1).Select(line => ReadLine(columns, line.Split(','))).ToArray();
    }

    private static GameAppli ReadLine(int[] columns, string[] values)
    {
        var app = new GameAppli { AndDate = NotReleased, IOSDate = NotReleased };
        for (int i = 0; i < columns.Length; i++)
        {
            switch (columns[i])
            {
                case 0: app.Pid = int.Parse(values[i]); break;
                case 1: app.Language = values[i].ToLowerInvariant().Trim(); break;
                case 2: app.Name = values[i]; break;
                case 10: app.AndPkg = values[i]; break;
                case 11: app.AndPrice = int.Parse(values[i]); break;
                case 12: app.AndDate = ReadDate(values[i]); break;
                case 20: app.IOSId = values[i]; break;
                case 21: app.IOSPrice = int.Parse(values[i]); break;
                case 22: app.IOSDate = ReadDate(values[i]); break;
                case 23: app.IOSPkg = values[i]; break;
            }
        }

        return app;
    }

    private static int ReadDate(string text) => long.Parse(text) switch
    {
        NotReleased => NotReleased,
        < 0 => 0,
        var date => unchecked((int)date),
    };
}
