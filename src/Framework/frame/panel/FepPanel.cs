namespace moriv.vanta.panel;

/// <summary>A panel through which the player enters text: a title, a text and two buttons, shown by the device. While one is
/// open without holding the game, the form stack polls it in place of the top form.</summary>
public abstract class FepPanel
{
    public const int SOFT_KEY_1        = 0;
    public const int SOFT_KEY_2        = 1;
    public const int BUTTON_PRESSED    = 1;
    public const int SELECTION_CHANGED = 2;
    public const int TEXT_CHANGED      = 3;

    /// <summary>The editor's input needs a moment before it can be asked.</summary>
    private const int PollDelay = 2;

    private static FepPanel? current_;

    protected Label? label_;
    protected TextBox? text_;
    protected Button? btn1_, btn2_;
    private int delay_;

    /// <summary>The panel whose input is open.</summary>
    public static FepPanel? Current => current_;

    /// <summary>A button was pressed.</summary>
    public abstract void ComponentAction(Component c, int type, int param);

    /// <summary>Takes a title, a text, the positive and then the negative button.</summary>
    public void Add(Component? component)
    {
        switch (component)
        {
            case Label label:
                label_ = label;
                break;
            case TextBox text:
                text_ = text;
                break;
            case Button button when btn1_ is null:
                btn1_ = button;
                break;
            case Button button:
                btn2_ = button;
                break;
        }
    }

    /// <summary>Opens the input and waits until the player has closed it.</summary>
    public void Show()
    {
        if (Config.PRINT)
        {
            Log.Info("入力パネルはiPhone対応に向けて処理をブロックさせず、qnv.paenl.MainPanel.Show() の第二引数にイベントハンドラを"
                + "指定する方式に書き換えてください。");
        }

        Finish(MorivPlugin.ShowFepPanel(label_!.text_, text_!.text_, text_.mode_, btn1_!.label_, btn2_!.label_, text_.maxLength_));
    }

    /// <summary>Opens the input and goes on; the form stack learns of its end.</summary>
    public void Start()
    {
        current_ = this;
        delay_ = PollDelay;
        MorivPlugin.StartFepPanel(label_!.text_, text_!.text_, text_.mode_, btn1_!.label_, btn2_!.label_, text_.maxLength_);
    }

    public void Start_iOS(int maxLen)
    {
        text_!.SetMaxLength(maxLen);
        Start();
    }

    /// <summary>True in the frame in which the player has closed the input.</summary>
    internal bool Update()
    {
        if (Config.VANTA_EDITOR && delay_-- > 1)
            return false;
        if (!MorivPlugin.IsFepPanelFinish())
            return false;
        current_ = null;
        Finish(MorivPlugin.GetFepPanelResult()!);
        return true;
    }

    /// <summary>Takes the device's answer: the first element is null when the player went back, the second is the text.</summary>
    private void Finish(string?[] answer)
    {
        text_!.text_ = answer[1]!;
        ComponentAction(answer[0] is null ? btn2_! : btn1_!, BUTTON_PRESSED, 0);
    }

    /// <summary>The length by which names are limited: 2 for a full-width unit.</summary>
    protected static int GetStringLength(string s)
    {
        int length = 0;
        foreach (char c in s)
            length += IsSimpleChara(c) ? 1 : 2;
        return length;
    }

    private static bool IsSimpleChara(char c) => c is >= ' ' and <= '~' or >= '｡' and <= 'ﾟ';

    public int GetWidth() => 240;
    public int GetHeight() => 240;

    public void SetLayoutManager(object? obj)
    {
    }

    public void SetComponentListener(object? obj)
    {
    }

    public void SetSoftLabel(int key, string? text)
    {
    }

    /// <summary>The phone's display, which needs no telling what to show.</summary>
    public static class Display
    {
        public static void SetCurrent(FepPanel? panel)
        {
        }

        public static void SetCurrent(Canvas? canvas)
        {
        }
    }
}
