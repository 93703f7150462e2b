using BridgeText = moriv.vanta.native.util.StringUtil;
using BuildConfig = moriv.common.cfg.Config;
using EditorDialog = moriv.vanta.native.util.Dialog;

namespace moriv.vanta.native;

/// <content>What the device shows over the game: dialogs, short notices and text entry. Before a dialog holds the main thread,
/// the application is told, so that it does not try to catch up with the frames it missed.</content>
public static partial class MorivPlugin
{
    private static string? fepTitle_;
    private static string? fepText_;
    private static int fepMode_;
    private static string? fepPositive_;
    private static string? fepNegative_;
    private static int fepMaxLength_;

    /// <summary>Asks the player and gives the code of the pressed button: OK 1, Cancel 2, Yes 4, No 8. Own captions, joined
    /// by ",", relabel the buttons of the kind in their order.</summary>
    public static int ShowDialog(int type, string title, string msg, string? buttons) => MainThread.Ask(() =>
    {
        Deactivate();
        if (UsesDevice)
            return Device.Call<int>("showDialog", type, title, msg, buttons);
        string?[]? answer = buttons is null
            ? EditorDialog.ShowVantaDialog("dialog", type, title, msg)
            : EditorDialog.ShowVantaDialog("dialog", type, title, msg, buttons);
        return int.Parse(answer![0]!);
    });

    public static void ShowToast(string text, int duration) => MainThread.Run(() =>
    {
        if (UsesDevice)
            Device.Call("showToast", text, duration);
        else
            Log.DebugLog(text);
    });

    /// <summary>Lets the player enter a text and waits for it. The first element is null when the player gave up; the second
    /// is the text.</summary>
    public static string?[] ShowFepPanel(string title, string text, int mode, string positive, string negative, int maxLength) =>
        MainThread.Ask(() =>
        {
            Deactivate();
            if (UsesDevice)
                return Decode(Device.Call<string>("showInputPanel", title, text, mode, positive, negative, maxLength));
            return BuildConfig.VANTA_EDITOR
                ? EditorDialog.ShowVantaDialog("input", title, text, positive, negative)!
                : [text, text];
        });

    /// <summary>Opens the text entry and returns at once; ask <see cref="IsFepPanelFinish"/> until it has closed.</summary>
    public static void StartFepPanel(string title, string text, int mode, string positive, string negative, int maxLength)
    {
        (fepTitle_, fepText_, fepMode_) = (title, text, mode);
        (fepPositive_, fepNegative_, fepMaxLength_) = (positive, negative, maxLength);
        Tell("startInputPanel", fepTitle_, fepText_, fepMode_, fepPositive_, fepNegative_, fepMaxLength_);
    }

    public static bool IsFepPanelFinish() => Ask("isInputPanelFinish", true);

    public static string?[]? GetFepPanelResult() => MainThread.Ask(() => UsesDevice
        ? Decode(Device.Call<string>("getInputPanelResult"))
        : EditorDialog.ShowVantaDialog("input", fepTitle_!, fepText_!, fepPositive_!, fepNegative_!));

    public static string? ImeOnBlock(string text, int displayMode, int inputMode) => MainThread.Ask(() =>
    {
        Deactivate();
        if (UsesDevice)
            return Device.Call<string?>("imeOnBlock", text, displayMode, inputMode);
        return BuildConfig.VANTA_EDITOR ? EditorDialog.ShowVantaDialog("ime", text)![0] : text;
    });

    /// <summary>A text drawn by the device; none without one.</summary>
    public static Image? GetFontImage(string text, int color, int size) => MainThread.Ask(() =>
    {
        if (!UsesDevice)
            return null;
        using var glyph = new ByteArrayInputStream(Device.Call<byte[]>("getFontImge", text, color, size, -1));
        int width = StreamUtil.ReadInt(glyph);
        int height = StreamUtil.ReadInt(glyph);
        var image = Image.CreateImage(width, height, Image.Format.ARGB32, Image.Filter.Default);
        int[] pixels = new int[width * height];
        for (int i = 0; i < pixels.Length; i++)
            pixels[i] = StreamUtil.ReadInt(glyph);
        image.SetARGBPixels(0, 0, width, height, pixels, 0);
        return image;
    });

    private static string?[] Decode(string? list) => BridgeText.GetStrArray(list)!;

    private static void Deactivate() => IApplication.GetCurrentApp()?.Deactivate();
}
