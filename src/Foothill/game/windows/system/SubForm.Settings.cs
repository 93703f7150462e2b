using surface;

namespace form;

/// <content>The rows of the settings window.</content>
public partial class SubForm
{
    public const int CONFIG_QUALITY     = 0;
    public const int CONFIG_SPEED       = 1;
    public const int CONFIG_BGM         = 2;
    public const int CONFIG_SE          = 3;
    public const int CONFIG_CURRENCY    = 4;  // has no row
    public const int CONFIG_ORIENTATION = 5;  // has no row

    public static readonly string[] CONFIG_NAMES = ["画面", "ｽﾋﾟｰﾄﾞ", "BGM", "効果音"];

    /// <summary>Names of a row's values; the levels show a bar instead.</summary>
    public static readonly string[]?[] CONFIG_VALUE_NAMES = [["描画優先", "速度優先"], ["高速", "普通"], null, null];

    /// <summary>Kinds of touch value by which a row reads and changes its setting.</summary>
    public static readonly int[] CONFIG_VALUES =
        [GameView.VALUE_QUALITY, GameView.VALUE_GAMESPEED, GameView.VALUE_BGM_VOLUME, GameView.VALUE_SE_VOLUME];

    /// <summary>Whether the first name stands for 1 and the second for 0.</summary>
    public static readonly bool[] CONFIG_VALUE_REVERSE = [true, true, false, false];

    /// <summary>How many values there are.</summary>
    public static readonly int[] CONFIG_VALUE_MAX = [2, 2, 6, 6];
}
