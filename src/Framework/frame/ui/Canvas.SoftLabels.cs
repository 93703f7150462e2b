using System.Globalization;

namespace moriv.vanta.ui;

/// <content>Captions of the four soft keys. A form asks for captions; they show once its update is complete.</content>
public sealed partial class Canvas
{
    public const int SOFT_KEY_1 = 0;
    public const int SOFT_KEY_2 = 1;
    public const int SOFT_KEY_3 = 2;
    public const int SOFT_KEY_4 = 3;

    private readonly string?[] softLabel_ = ["", "", null, null];
    private readonly string?[] showSoftLabel_ = ["", "", null, null];

    /// <summary>Captions of the soft keys that the back key presses, in lower case.</summary>
    private readonly List<string> backSoftLabels_ = ["戻る", "back"];

    public void SetSoftLabel(string? sk1, string? sk2, string? sk3, string? sk4)
    {
        softLabel_[SOFT_KEY_1] = sk1;
        softLabel_[SOFT_KEY_2] = sk2;
        softLabel_[SOFT_KEY_3] = sk3;
        softLabel_[SOFT_KEY_4] = sk4;
    }

    /// <summary>Changes one caption, and shows all that are requested at once.</summary>
    public void SetSoftLabel(int type, string? label)
    {
        softLabel_[type] = label;
        UpdateSoftLabel();
    }

    /// <summary>Shows the requested captions.</summary>
    public void UpdateSoftLabel() => softLabel_.CopyTo(showSoftLabel_, 0);

    public string? GetSoftLabelL() => GetSoftLabel(SOFT_KEY_1);

    public string? GetSoftLabelR() => GetSoftLabel(SOFT_KEY_2);

    public string? GetSoftLabel(int id) => showSoftLabel_[id];

    /// <summary>Makes the back key press the soft key with this caption, in the language that is spoken then.</summary>
    public void RegistBackSoftLabel(string label)
    {
        label = ToCaption(label);
        if (!backSoftLabels_.Contains(label))
            backSoftLabels_.Add(label);
    }

    public void UnregistBackSoftLabel(string label) => backSoftLabels_.Remove(ToCaption(label));

    /// <summary>The key bit of the soft key whose shown caption is a back label, 0 for none.</summary>
    private int FindBackKey()
    {
        foreach (string label in backSoftLabels_)
        {
            for (int slot = 0; slot < showSoftLabel_.Length; slot++)
            {
                if (Says(showSoftLabel_[slot], label))
                    return KEY_SOFT1 << slot;
            }
        }

        return 0;
    }

    /// <summary>Whether a caption is this text. Some forms show the source text, others its translation, which any language pack
    /// may change.</summary>
    private static bool Says(string? caption, string label) => caption is not null
        && (caption.Equals(label, StringComparison.OrdinalIgnoreCase)
            || caption.Equals(Language.LT(label), StringComparison.OrdinalIgnoreCase));

    private static string ToCaption(string label) => label.ToLower(CultureInfo.InvariantCulture);
}
