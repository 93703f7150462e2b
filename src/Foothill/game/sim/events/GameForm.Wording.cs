namespace form;

/// <summary>How windows and messages word people, classes and numbers.</summary>
public partial class GameForm
{
    /// <summary>A resident's name as people of the school say it.</summary>
    public static string Seibetu(int TZyuminIndex, string name)
    {
        if (ZyuminSyurui[TZyuminIndex] == PersonKind.Teacher)
            return LT("<0>先生", name);
        return LT(ZyuminSeibetu[TZyuminIndex] != 0 ? "<0>さん" : "<0>くん", name);
    }

    public static string JClass(int TClass) => JClass(TClass, 0);

    /// <summary>The name of a class by its code; with <paramref name="TMode"/> other than 0 that of its school year.</summary>
    public static string JClass(int TClass, int TMode)
    {
        if (TClass == 0)
            return LT("無所属");
        var year = TClass / 10 + 1;
        return TMode == 0 ? LT("<0>年<1>組", $"{year}\t{TClass % 10}") : LT("<0>年生", $"{year}");
    }

    /// <summary>A number with zeros before it, up to a width.</summary>
    public static string AddZero(long TNum, int TKeta) => TNum.ToString().PadLeft(Math.Max(TKeta, 0), '0');

    /// <summary>The number with a decimal point before the digit at <paramref name="TPos"/>.</summary>
    public string JComma(int iJG, int TPos) => iJG.ToString().Insert(TPos, ".");
}
