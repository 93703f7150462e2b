using Engine;

namespace moriv.vanta.ui;

/// <summary>The faces: one file a language, and one that serves what they lack.</summary>
public partial class Font
{
    private const string Folder = "Fonts/", Fallback = Folder + "fallback.ttf";

    /// <summary>Punctuation that the Japanese face has half wide only.</summary>
    private const string WidePunctuation = "…—‘’“”";

    /// <summary>Brings the fallback's strokes to the weight of the other faces.</summary>
    private const float FallbackStroke = 0.02f;

    private static readonly Dictionary<string, TextFace> Faces = [];
    private static TextFace? defaultGUIFont_;

    /// <summary>The language code for which <see cref="defaultGUIFont_"/> was loaded.</summary>
    private static string? defaultGUIFontLanguage_;

    /// <summary>The face in use. A change of language reaches every font with its next text.</summary>
    public TextFace GetFont() => GetDefaultGUIFont();

    /// <inheritdoc cref="GetFont"/>
    public TextFace UpdateGUIFont() => GetDefaultGUIFont();

    public static TextFace GetDefaultGUIFont()
    {
        if (defaultGUIFont_ is { } font && defaultGUIFontLanguage_ == Language.GetLanguageCode())
            return font;
        return MainThread.Ask(LoadDefaultFont);
    }

    private static TextFace LoadDefaultFont()
    {
        string language = Language.GetLanguageCode();
        string[] parts = language.ToLowerInvariant().Trim().Split('-');
        TextFace? font = null;
        if (parts.Length >= 2)
            font = LoadFace("default-" + parts[0] + "-" + parts[1]) ?? LoadFace("default-" + parts[0]);
        if (font is null && Language.Japanese)
            font = LoadFace("default-ja");
        font ??= LoadFace("default") ?? MachineFace();
        defaultGUIFont_ = font;
        defaultGUIFontLanguage_ = language;
        TextLayout.ClearCache();
        return font;
    }

    /// <summary>Null when there is no such face. The name may come from a player's language pack: it must not lead
    /// elsewhere.</summary>
    private static TextFace? LoadFace(string name)
    {
        if (Faces.TryGetValue(name, out TextFace? face))
            return face;
        foreach (char c in name)
        {
            if (!char.IsAsciiLetterLower(c) && !char.IsAsciiDigit(c) && c != '-')
                return null;
        }

        if (AssetReader.GetData(Folder + name + ".otf") is not { } data)
            return null;

        var file = new FontFile(data, Without: name == "default-ja" ? WidePunctuation : "");
        byte[]? fallback = AssetReader.GetData(Fallback);
        face = fallback is null ? TextFace.Load(file) : TextFace.Load(file, new FontFile(fallback, FallbackStroke));
        Faces.Add(name, face);
        return face;
    }

    /// <summary>For a build without its own faces.</summary>
    private static TextFace MachineFace()
    {
        if (!Faces.TryGetValue("", out TextFace? face))
            Faces.Add("", face = TextFace.OfMachine());
        return face;
    }
}
