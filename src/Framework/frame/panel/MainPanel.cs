namespace qnv.panel;

/// <summary>Asks for a name or a word and checks it: length, characters that the saves cannot hold, emptiness. A rejected text
/// says why and can be mended. For one entry.</summary>
public class MainPanel : FepPanel
{
    public delegate void OnFinishMethod(string? result);

    private const int FullText = 2;

    private const string PlainName = "名前";

    /// <summary>A service could take what stands behind it for a command.</summary>
    private const string Command = "';";

    private enum Verdict { Accepted, TooLong, Prohibited, Empty, Command }

    protected Label? lbl1;
    protected TextBox? txtBox;
    protected Button? btn, btn2;
    private Canvas? bkCanvas_;
    private int maxLength_, maxWidth_;
    private char[] prohibition_ = ['/', '|', '<', '>'];
    private string itemName_ = PlainName;
    private bool endMark_ = true, trim_;
    private int inputMode_ = FullText;
    private bool end_;
    private string? result_;
    private string defaultText_ = "", originalText_ = "";
    private readonly string?[] bkSoftLabels_ = new string?[4];
    private OnFinishMethod? onFinishMethod_;

    /// <summary>A caller waits for the end, and opens a rejected input again by itself.</summary>
    private bool isBlocking_;

    /// <summary>A panel without parts, for those who build their own.</summary>
    public MainPanel()
    {
    }

    /// <param name="maxLength">In half-width characters.</param>
    /// <param name="inputMode">Numbers 0, letters 1, any text 2.</param>
    /// <param name="itemName">What is asked for, for the messages; null keeps "名前".</param>
    public MainPanel(string label, string defaultText, int maxLength, int inputMode, string? itemName) =>
        Init(label, defaultText, maxLength, inputMode, itemName);

    public void SetProhibition(char[]? words) => prohibition_ = words is null ? [] : [.. words];
    public void SetItemName(string name) => itemName_ = name;

    /// <summary>Whether a new text ends in the mark that keeps it from being translated.</summary>
    public void SetEndMark(bool enable) => endMark_ = enable;
    public void SetTrim(bool enable) => trim_ = enable;

    protected void Init(string label, string defaultText, int maxLength, int inputMode, string? itemName)
    {
        originalText_ = defaultText;
        maxLength_ = maxLength;
        inputMode_ = inputMode;
        itemName_ = itemName ?? itemName_;
        if (inputMode != FullText)
            (endMark_, trim_) = (false, true);
        maxWidth_ = GetStringWidth(new string('w', Math.Max(maxLength, 0)));

        lbl1 = new Label(label);
        txtBox = new TextBox(Language.Japanese ? defaultText : CutToWidth(defaultText), 20, 1, 0);
        txtBox.SetInputMode(inputMode);
        txtBox.SetMaxLength(maxLength);
        btn = new Button("決定");
        btn2 = new Button("戻る");
        defaultText_ = txtBox.GetText();
        Add(lbl1);
        Add(txtBox);
        Add(btn);
        Add(btn2);
    }

    private string CutToWidth(string text)
    {
        int length = 0;
        while (length < text.Length && GetStringWidth(text[..(length + 1)]) <= maxWidth_)
            length++;
        return text[..length];
    }

    private static int GetStringWidth(string str)
    {
        var font = new Font();
        int width = font.StringWidth(str);
        font.Dispose();
        return width;
    }

    /// <summary>Holds the caller until a text is accepted; null when the player goes back.</summary>
    public virtual string? Show(Canvas canvas)
    {
        bkCanvas_ = canvas;
        isBlocking_ = true;
        end_ = false;
        while (!end_)
        {
            Show();
            IApplication.Sleep(1);
        }

        return result_;
    }

    /// <summary>Returns at once; the method gets the accepted text, or null when the player goes back.</summary>
    public virtual void Show(Canvas canvas, OnFinishMethod? onFinishMethod)
    {
        bkCanvas_ = canvas;
        for (int i = 0; i < bkSoftLabels_.Length; i++)
            bkSoftLabels_[i] = canvas.GetSoftLabel(i);
        canvas.SetSoftLabel("", "", null, null);
        canvas.UpdateSoftLabel();
        isBlocking_ = false;
        end_ = false;
        onFinishMethod_ = onFinishMethod;
        Start();
    }

    public override void ComponentAction(Component c, int type, int param)
    {
        if (type == BUTTON_PRESSED)
        {
            if (c != btn)
                (result_, end_) = (null, true);
            else
                Check(txtBox!.GetText().Replace('\n', ' '));
        }

        if (!end_)
        {
            if (!isBlocking_)
                Start();
            return;
        }

        onFinishMethod_?.Invoke(result_);
        bkCanvas_?.SetSoftLabel(bkSoftLabels_[0], bkSoftLabels_[1], bkSoftLabels_[2], bkSoftLabels_[3]);
    }

    private void Check(string entered)
    {
        string text = trim_ ? entered.Trim() : entered;
        Verdict verdict = Judge(text);
        if (verdict != Verdict.Accepted)
        {
            Dialog.Ask(Dialog.DIALOG_WARNING, "ﾒｯｾｰｼﾞ", Reason(verdict));
            return;
        }

        result_ = text == defaultText_ ? originalText_ : text + Language.NAME_MARK;
        if (!endMark_)
            result_ = result_.TrimEnd(Language.NAME_MARK);
        end_ = true;
    }

    private Verdict Judge(string text)
    {
        if (text.Contains(Command))
            return Verdict.Command;
        if (text.Trim(Language.NAME_MARK).Trim().Length == 0)
            return Verdict.Empty;
        if (text.IndexOfAny(prohibition_) >= 0)
            return Verdict.Prohibited;
        bool tooLong = Language.Japanese ? GetStringLength(text) > maxLength_ : GetStringWidth(text) > maxWidth_;
        return tooLong ? Verdict.TooLong : Verdict.Accepted;
    }

    private string Reason(Verdict verdict) => verdict switch
    {
        Verdict.TooLong when !Language.Japanese => Language.TranslateText("内容を短くして下さい", true),
        Verdict.TooLong when inputMode_ == FullText => Fill("全角<0>文字以内にして下さい", (maxLength_ / 2).ToString()),
        Verdict.TooLong => Fill("<0>文字以内にして下さい", maxLength_.ToString()),
        Verdict.Prohibited => Fill("システムの都合上 <0> は使えません", string.Join(' ', prohibition_)),
        // Within a sentence English writes the item small, which its caption is not.
        Verdict.Empty when itemName_ == PlainName => Language.TranslateText("名前を入力して下さい", true),
        Verdict.Empty => Fill("<0>を入力して下さい", itemName_),
        _ => Fill("システムの都合上 <0> は使えません", Command),
    };

    private static string Fill(string text, string argument) => StringUtil.Replace(Language.TranslateText(text, true), argument);
}
