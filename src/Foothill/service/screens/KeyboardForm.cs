using data;
using EntryPanel = panel.MainPanel;

namespace form;

/// <summary>Asks the player for a line of text. One with a banned word is asked for again.</summary>
public class KeyboardForm : MyFormBase
{
    public const int FORMID_KEYBOARD = 910;

    /// <summary>Answers a text with a banned word.</summary>
    public const string BannedWordNotice = "使えない言葉が入っています。\nほかの言葉にして下さい。";

    /// <summary>The caller's number of the field that is edited.</summary>
    public int inputID_ = -1;

    /// <summary>What the player entered, or the text as it was when the player went back; null until then.</summary>
    public string? resultText_;

    /// <summary>The player entered a text.</summary>
    public bool isChange_;

    private int frame_;
    private string title_ = "";
    private string text_ = "";

    /// <summary>A text that was refused, to be mended.</summary>
    private string? refused_;
    private int maxLength_;

    public KeyboardForm() : base(FORMID_KEYBOARD)
    {
    }

    /// <param name="inputID">The caller's number of the field.</param>
    /// <param name="title">What is asked for.</param>
    /// <param name="text">The text to begin with.</param>
    /// <param name="maxLength">In half-width characters.</param>
    public static KeyboardForm MakeKeyboardForm(int inputID, string title, string text, int maxLength) =>
        new() { inputID_ = inputID, title_ = title, text_ = text, maxLength_ = maxLength };

    public override string ToString() => "KeyboardForm";

    public override bool Init()
    {
        base.Init();
        frame_ = 0;
        SetSoftLabel("", "", null, null);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        frame_ = Next(frame_);
        string? entered = new EntryPanel(title_, refused_ ?? text_, maxLength_).Show(canvas_);
        if (entered is not null && StreamingData.GetInstance().CheckIfHaveBanWord(entered))
        {
            // The dialog lies on top now; after it the player is asked again.
            refused_ = entered;
            Push(LT(BannedWordNotice));
            return false;
        }

        resultText_ = entered ?? text_;
        isChange_ = entered is not null;
        return Pop();
    }

    public override bool Finish()
    {
        base.Finish();
        return true;
    }
}
