using form;

namespace main;

/// <content>The screen that shows while a save is sent to the makers.</content>
public partial class AppData
{
    private TextLayout? errorText_;

    public void Draw(string? err) => Draw(err, 0);

    /// <summary>Draws one frame, outside the forms, and lets the player start the sending.</summary>
    public void Draw(string? err, int copy)
    {
        if (canvas_.BeginPaint() is not { } g)
            return;
        try
        {
            g.SetColor(255, 255, 255);
            if (err is not null)
                DrawError(g, err, copy);
            int y = err is null ? 106 : 186;
            if (sendState_ == SENDSTATE_CONNECTING)
            {
                DrawCentred(g, "セーブデータの送信中...", y);
                DrawCentred(g, "電源キーを押さないでください。", y + 16);
                return;
            }

            DrawCentred(g, "決定キーを押すと送信を開始します。", y);
            if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
                sendState_ = SENDSTATE_CONNECTING;
        }
        finally
        {
            canvas_.EndPaint();
        }
    }

    private void DrawError(Graphics g, string err, int copy)
    {
        g.DrawRect(1, 1, 237, 147);
        g.DrawRect(1, 150, 237, 88);
        g.DrawString(MyFormBase.LT("【エラー情報】"), 120, 5, Graphics.ANCHOR_CENTER);

        errorText_ ??= new TextLayout();
        if (errorText_.GetText() != err)
        {
            errorText_.SetSize(230, 100);
            errorText_.SetLineSpace(2);
            errorText_.SetColor(DEF_COLOR_WHITE);
            errorText_.SetText(err);
            errorText_.Flush();
        }

        errorText_.Draw(g, 5, 20);

        if (copy != 1)
            return;
        g.SetColor(0, 255, 255);
        g.DrawString(MyFormBase.LT("[＊]キーでコピー出来ます"), 120, 133, Graphics.ANCHOR_CENTER);
        g.SetColor(255, 255, 255);
    }

    private static void DrawCentred(Graphics g, string text, int y)
    {
        text = MyFormBase.LT(text);
        g.DrawString(text, 120 - g.StringWidth(text) / 2, y);
    }
}
