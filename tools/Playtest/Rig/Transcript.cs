using System.IO;
using System.Text;

namespace Playtest;

/// <summary>What the game said, for reading: every talk, newspaper and scene with the lines and pages that the player sees, and
/// every line of the ticker and the notice box. What was said before in the same words is left out.</summary>
internal static class Transcript
{
    private static readonly HashSet<string> Written = [];

    private static string[] lastTalk_ = KaiwaLine;

    /// <summary>From now on each text goes to the end of this file.</summary>
    public static void WriteTo(string file)
    {
        File.WriteAllText(file, "");
        Session.Stepped += () =>
        {
            var news = new StringBuilder();
            if (KaiwaLine != lastTalk_)
                Add(news, Talk());
            lastTalk_ = KaiwaLine;
            for (int slot = 0; slot < MessageText.Length; slot++)
            {
                if (MessageTime[slot] > 0)
                    Add(news, "* " + MessageText[slot]);
            }

            if (TargetBoxTime != 0 && TargetBoxText != "")
                Add(news, "> " + TargetBoxText);
            if (news.Length > 0)
                File.AppendAllText(file, news.ToString());
        };
    }

    private static string Talk()
    {
        string heading = ModeForm switch
        {
            WindowId.Newspaper => "= " + NewsTitle,
            WindowId.Conversation => KaiwaName,
            _ => Album.NameOf(ModeForm),
        };
        return heading + string.Concat(KaiwaLine.Take(KaiwaMax).Select(line => "\n    " + line));
    }

    private static void Add(StringBuilder news, string text)
    {
        if (Written.Add(text))
            news.Append($"{TimeDay,4}  {text}\n");
    }
}
