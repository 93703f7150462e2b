namespace moriv.vanta.util;

/// <content>Longer words than the English ones still have to fit: a pack's texts may be drawn narrower.</content>
public static partial class Language
{
    private const int FullScale = 100;

    /// <summary>The scale follows from how long the pack's texts are.</summary>
    private const int AutoScale = -1;

    /// <summary>A pack may ask for any size; beyond these, texts can't be read or no longer fit anywhere.</summary>
    private const int SmallestScale = 50, LargestScale = 150;

    /// <summary>Text width in percent.</summary>
    private static int langPackScale_;

    private static int GetFontScale(List<LangPackRecord>? texts)
    {
        int scale = langPackScale_ == AutoScale && texts is not null ? MeasureScale(texts) : langPackScale_;
        scale = scale <= 0 ? FullScale : Math.Clamp(scale, SmallestScale, LargestScale);
        return langPackCode_!.StartsWith("th", StringComparison.OrdinalIgnoreCase) ? (int)(scale * 0.85f) : scale;
    }

    /// <summary>How wide the English texts are beside their translations, from at most 39 texts of some length. A small
    /// difference doesn't count.</summary>
    private static int MeasureScale(List<LangPackRecord> texts)
    {
        const int Samples = 20;
        const int Similar = 96;
        List<LangPackRecord> samples = texts.FindAll(static record =>
            record.From.Count == 1 && record.To.Count == 1 && record.From[0].Length is >= 50 and < 200);
        int step = Math.Max(1, samples.Count / Samples);
        int sum = 0;
        int count = 0;
        // The pack before may have left a scale of its own.
        Font.SetScale(FullScale);
        var font = new Font();
        for (int i = 0; i < samples.Count; i += step)
        {
            if (CompareWidths(font, samples[i].From[0], samples[i].To[0]) is not { } percent)
                continue;
            sum += percent;
            count++;
        }

        int scale = count == 0 ? FullScale : sum / count;
        return scale >= Similar ? FullScale : scale;
    }

    /// <summary>Null for a text without width, or with tags that can't be laid out.</summary>
    private static int? CompareWidths(Font font, string source, string translation)
    {
        try
        {
            return font.StringWidth(translation) is > 0 and var width ? font.StringWidth(source) * 100 / width : null;
        }
        catch (Exception)
        {
            return null;
        }
    }

    /// <summary>Has every text drawn anew in the current language.</summary>
    private static void ShowTexts()
    {
        Font.SetScale(langPackRecords_ is null ? FullScale : langPackScale_);
        Font.SetOffset(0);
        TextLayout.ClearCache();
    }
}
