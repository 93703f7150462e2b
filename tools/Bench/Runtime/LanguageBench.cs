using moriv.common.cfg;
using moriv.vanta.util;

namespace Bench;

/// <summary>Every text that shows goes through the lookup in every frame.</summary>
public static class LanguageBench
{
    /// <summary>As many rows as the whole game has.</summary>
    private const int Rows = 2000;

    [Measurement("language", "text lookup in English")]
    private static void Run(string[] words)
    {
        Config.PRINT = false;
        Engine.Device.Preferences.Set("LANGUAGE_EMULATION", "en-US");
        string[][] rows = new string[Rows][];
        for (int i = 0; i < Rows; i++)
            rows[i] = [new string('字', 1 + i % 20) + i, "Text " + i];
        Measure.Print($"install {Rows} rows", () => Language.SetTextTable(rows));
        foreach (string text in new[] { rows[^1][0], "閉じる", "決定</co>", "English already", "はい\tいいえ" })
            Measure.Print("look up " + text.Replace('\t', ' '), () => Language.TranslateText(text, true));
    }
}
