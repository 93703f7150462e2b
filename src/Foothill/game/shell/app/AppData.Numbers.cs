using form;

namespace main;

/// <content>Numbers, and the record of the most money.</content>
public partial class AppData
{
    /// <summary>For what does not touch the school: the simulation has its own dice.</summary>
    public static readonly JRandom random_ = new();

    /// <summary>The value within the bounds; when they are crossed, the lower one.</summary>
    public static int Clamp(int val, int min, int max) => Math.Max(Math.Min(val, max), min);

    public static long Clamp(long val, long min, long max) => Math.Max(Math.Min(val, max), min);

    public static float Clamp(float val, float min, float max) => Math.Max(Math.Min(val, max), min);

    /// <summary>From 0 to <paramref name="n"/> - 1.</summary>
    public static int Random(int n) => Math.Abs(random_.NextInt() % n);

    public static string CommaSeparate(long value) => MyFormBase.Comma(value);

    private void KeepHighScore()
    {
        if (save_!.lngs[SAVEL_MONEY] <= sysSave_.lngs[SYSSAVEL_HIGHSCORE])
            return;
        sysSave_.strs[SYSSAVES_HIGHSCORE_NAME] = save_.strs[SAVES_NAME];
        sysSave_.lngs[SYSSAVEL_HIGHSCORE] = save_.lngs[SAVEL_MONEY];
    }
}
