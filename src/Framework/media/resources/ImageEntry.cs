namespace moriv.vanta.ui;

/// <summary>A line of a picture list: a file name and options, separated by commas.</summary>
internal sealed class ImageEntry
{
    /// <summary>Keeps the encoded bytes and decodes at the first use.</summary>
    public bool Bin;

    /// <summary>Keeps only the path and reads the file at the first use.</summary>
    public bool Res;
    public Image.Filter Filter = Image.Filter.Default;
    public Image.Format Format = Image.Format.Default;
    public string? PaletteFile;
    public int RenderQueue;

    /// <summary>The atlas that the picture joins, -1 for none.</summary>
    public int AtlasId = -1;
    public int StandardWidth, StandardHeight;

    public ImageEntry(string entry)
    {
        string[] parts = StringUtil.Split(entry, ",", true, false, false);
        bool unknown = false;
        foreach (string option in parts.AsSpan(1))
            unknown |= !Read(option, option.ToLowerInvariant());
        if (unknown)
            Log.Info("ｲﾒｰｼﾞのｵﾌﾟｼｮﾝが[bin][res][pt][bi][tri][24][32][565][4444][*.pal][q][@]のどれにも当てはまりません:" + entry);
    }

    private bool Read(string option, string lower)
    {
        switch (lower)
        {
            case "bin": Bin = true; return true;
            case "res": Res = true; return true;
            case "pt": Filter = Image.Filter.Point; return true;
            case "bi": Filter = Image.Filter.Bilinear; return true;
            case "tri": Filter = Image.Filter.Trilinear; return true;
            case "24": Format = Image.Format.RGB24; return true;
            case "565": Format = Image.Format.RGB565; return true;
            case "32": Format = Image.Format.ARGB32; return true;
            case "4444": Format = Image.Format.ARGB4444; return true;
        }

        if (lower.EndsWith(".pal"))
            PaletteFile = option;
        else if (lower.StartsWith("q+"))
            RenderQueue = JInteger.ParseInt(lower[2..]);
        else if (lower.StartsWith("q-"))
            RenderQueue = JInteger.ParseInt(lower[1..]);
        else if (lower.StartsWith('@'))
            AtlasId = lower.Length == 1 ? 0 : JInteger.ParseInt(lower[1..]);
        else if (lower.Contains('x'))
            ReadStandardSize(lower);
        else
            return false;
        return true;
    }

    /// <summary>"120x80"; with an e before it the size holds in English only.</summary>
    private void ReadStandardSize(string option)
    {
        bool englishOnly = option.StartsWith('e');
        if (englishOnly && !Language.English)
            return;
        string[] size = (englishOnly ? option[1..] : option).Split('x');
        StandardWidth = JInteger.ParseInt(size[0]);
        StandardHeight = JInteger.ParseInt(size[1]);
    }
}
