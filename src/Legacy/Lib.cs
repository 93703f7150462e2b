using main;

namespace ext.util;

/// <summary>The general toolbox of the keypad-phone version; the game itself no longer calls it. Routines that answer a few
/// numbers answer them in one shared array each, which the next call overwrites.</summary>
public partial class Lib
{
    private static readonly Vector<Image[]> lifeImg_ = new();
    private static AppData? apdat_;

    /// <summary>The gauges without a resource set take the common one from here.</summary>
    public static void Setup(AppData apdat) => apdat_ = apdat;

    /// <summary>Keeps a set's pictures referenced for the life of the process.</summary>
    public static void AddLifeImage(ResourceManager res) => lifeImg_.AddElement(res.img);

    /// <summary>Collects garbage and rests for a tenth of a second.</summary>
    public static void Gc()
    {
        JSystem.Gc();
        JThread.Yield();
        try
        {
            JThread.Sleep(100);
        }
        catch (System.Threading.ThreadInterruptedException)
        {
            // Counts as rested.
        }
    }

    /// <summary>Tells of an error and waits for the button.</summary>
    public static void ShowDialog(string str) => Dialog.Ask(Dialog.DIALOG_INFO, Language.LT("ｴﾗｰ"), str);

    public static void Log(object? obj) => Log(obj?.ToString());

    public static void Log(long val) => Log(val.ToString());

    public static void Log() => Log("");

    /// <summary>The library's logger is silent in every build: its callers may hand it anything.</summary>
    public static void Log(string? str)
    {
    }
}
