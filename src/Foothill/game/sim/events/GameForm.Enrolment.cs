namespace form;

/// <summary>The roster of the school.</summary>
public partial class GameForm
{
    [Pending("enrolment")]
    public static int CallNyugakuZyumin(int TZyuminIndex, int TGakunen) => throw new NotImplementedException();

    [Pending("enrolment")]
    public static int AddHuman(int TZyuminPoint, int TSyurui, int THome, int TClass) => throw new NotImplementedException();

    [Pending("enrolment")]
    public static void SyozokuHuman(int THumanIndex, int TClass) => throw new NotImplementedException();

    [Pending("leaving the school")]
    public static void DelHuman(int THumanIndex) => throw new NotImplementedException();

    public static string Seibetu(int TZyuminIndex, string name)
    {
        if (ZyuminSyurui[TZyuminIndex] == 1)
            return LT("<0>先生", name);
        return LT(ZyuminSeibetu[TZyuminIndex] != 0 ? "<0>さん" : "<0>くん", name);
    }

    public static string JClass(int TClass) => JClass(TClass, 0);

    /// <summary>The name of a class by its code, or with <paramref name="TMode"/> other than 0 of its school year.</summary>
    public static string JClass(int TClass, int TMode)
    {
        if (TClass == 0)
            return LT("無所属");
        var year = TClass / 10 + 1;
        return TMode == 0 ? LT("<0>年<1>組", $"{year}\t{TClass % 10}") : LT("<0>年生", $"{year}");
    }
}
