using Engine;

namespace Playtest;

/// <summary>What was wrong in this run. Each finding is told once, when it is made.</summary>
internal static class Findings
{
    private static readonly HashSet<string> FoundErrors = [], FoundTexts = [];

    public static int Errors => FoundErrors.Count;

    public static int Untranslated => FoundTexts.Count;

    public static bool IsClean => Errors == 0 && Untranslated == 0;

    public static void Listen()
    {
        Log.SetListener(new ErrorLog());
        Count();
    }

    /// <summary>From now on every error in the log is a finding.</summary>
    public static void Count() => EngineLog.Written += static (text, kind) =>
    {
        if (kind == "Error")
            Note(FoundErrors, text, "the error above");
    };

    /// <summary>From now on no Japanese letter may reach the screen.</summary>
    public static void Proofread() => Graphics.TextDrawn += static (text, _) =>
    {
        if (UntranslatedTexts.HasJapanese(text))
            Note(FoundTexts, text, $"\"{text}\" is not translated");
    };

    public static void Add(string fault) => Note(FoundErrors, fault, fault);

    /// <summary>Plays until the end, or until a broken rule makes it pointless to go on.</summary>
    public static void Guard(Action play)
    {
        try
        {
            play();
        }
        catch (RuleBroken broken)
        {
            Add(broken.Message);
        }
    }

    private static void Note(HashSet<string> known, string finding, string told)
    {
        lock (known)
        {
            if (known.Add(finding))
                Console.Error.WriteLine($"week {TimeDay}, window {ModeForm}: {told}");
        }
    }
}

/// <summary>Something that must always hold does not.</summary>
internal class RuleBroken(string message) : Exception(message);
