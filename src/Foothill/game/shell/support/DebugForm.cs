/*
 * Lets a developer raise or lower the money of the loaded save with the left and right keys.
 * Update writes straight into the save's number array, and Draw reads the same entry back through
 * GetText, so the next drawing shows the new sum. ShowText leaves a message that Draw counts down.
 * The form needs a loaded save, because both paths use it without a null test.
 */
using main;

namespace form;

/// <summary>A screen on which the developer changes the school's funds.</summary>
public class DebugForm : MyFormBase
{
    private const int Step = 10000;
    private const int MessageDrawings = 20;

    private int select_;

    /// <summary>Drawings that the message still shows.</summary>
    private int wait_;

    private string text_ = "";

    public DebugForm() : base(AppData.FORMID_DEBUG)
    {
    }

    public override bool Init()
    {
        base.Init();
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        long[] values = apdat_.save_!.lngs;
        // CheckKeyRepeat is asked on every update, so each repeat it reports moves the sum by
        // another 10000.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT))
            values[AppData.SAVEL_MONEY] -= Step;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
            values[AppData.SAVEL_MONEY] += Step;
        // GetText gives one row, so up and down can only lead to row 0.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) || canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = 0;
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            formMan_.Pop();
        return true;
    }

    public override bool Finish() => true;

    public override bool CheckMainWindow() => false;

    /// <summary>Shows a message for a moment.</summary>
    public void ShowText(string text)
    {
        text_ = text;
        wait_ = MessageDrawings;
    }

    /// <summary>The rows, as label and value.</summary>
    public (string Label, string Value)[] GetText() =>
        [("資金", AppData.CommaSeparate(apdat_.save_!.lngs[AppData.SAVEL_MONEY]) + " 円")];

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        g.SetColor(Graphics.BLACK);
        g.FillRect(0, 0, 240, 240);
        DrawRows(g);
        if (wait_ <= 0)
            return;
        // The countdown runs in drawings, not updates: after ShowText the message appears in 20
        // drawings.
        wait_--;
        g.SetColor(Graphics.AQUA);
        g.DrawString(text_, 2, 226);
    }

    private void DrawRows(Graphics g)
    {
        (string Label, string Value)[] rows = GetText();
        g.SetColor(Graphics.WHITE);
        for (int i = 0; i < rows.Length; i++)
        {
            int y = 10 + 14 * i;
            g.DrawString(rows[i].Label, 20, y);
            g.DrawString(rows[i].Value, 120, y);
            if (i == select_)
                g.DrawString("○", 5, y);
        }
    }
}
