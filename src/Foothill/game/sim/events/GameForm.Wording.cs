namespace form;

/// <summary>How windows and messages word people, classes and numbers.</summary>
public partial class GameForm
{
    /// <summary>A resident's name as people of the school say it. A typed name stays marked as not to be translated: in a
    /// language without honorifics it would otherwise be taken for a text of the game's that reads the same.</summary>
    public static string Seibetu(int TZyuminIndex, string name)
    {
        string address = ZyuminSyurui[TZyuminIndex] == PersonKind.Teacher ? "<0>先生"
            : ZyuminSeibetu[TZyuminIndex] != 0 ? "<0>さん" : "<0>くん";
        return name.EndsWith(Language.NAME_MARK) ? LT(address, name) + Language.NAME_MARK : LT(address, name);
    }

    public static string JClass(int TClass) => JClass(TClass, 0);

    /// <summary>The name of a class by its code; with <paramref name="TMode"/> other than 0 that of its school year.</summary>
    public static string JClass(int TClass, int TMode)
    {
        if (TClass == 0)
            return LT("無所属");
        int year = TClass / 10 + 1;
        return TMode == 0 ? LT("<0>年<1>組", $"{year}\t{TClass % 10}") : LT("<0>年生", $"{year}");
    }
}
