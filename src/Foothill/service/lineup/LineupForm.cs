using System.IO;
using form;
using main;
using moriv.vanta.system.lineup.ui;
using surface;
using system.lineup;

namespace system.form;

/// <summary>Shows, while the game starts, the application that the lineup picked. Its text is uncovered line by line; then the
/// player can follow its link or go on to the title.</summary>
public class LineupForm : MyFormBase
{
    public const int FORMID_LINEUP = 903;
    public const int TYPE_MAIN = 0;

    private const int RESLINEUPLAY_SEB_BG = 0;
    private const int LayoutWidth = 240;
    private const int TextWidth = 160, TextHeight = 58;
    private const int ButtonWidth = 146, ButtonHeight = 34;

    /// <summary>Updates before the first line shows, and from each line to the next.</summary>
    private const int LineFrames = 10;

    private const int Centred = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

    private static readonly int TextColour = Graphics.GetColorOfRGB(255, 255, 254);

    /// <summary>The soft keys of each type.</summary>
    private static readonly (int Left, int Right)[] configData_ = [(AppData.SOFT_NONE, AppData.SOFT_NONE)];

    private static ResourceManager? resLineupLayout_;

    private readonly int type_;
    private LineupData[] linups_ = [];

    /// <summary>An entry, or behind the last one the button.</summary>
    private int select_;

    private int frame_;
    private TextLayout? lay_;

    /// <summary>How much of the text shows after each step.</summary>
    private int[] clip_ = [];

    /// <summary>The whole text shows, and the player may act.</summary>
    private bool push_;

    public LineupForm() : this(TYPE_MAIN)
    {
    }

    public LineupForm(int type) : base(FORMID_LINEUP) => type_ = type;

    public override string ToString() => "LineupForm:" + type_;

    public override bool CheckMainWindow() => false;

    public override bool Init()
    {
        base.Init();
        resLineupLayout_ = new ResourceManager().SetRecordNameBits(0);
        resLineupLayout_.Load(Storage.Read(Storage.MEDIA_RESOURCE, false, "lineup_layout.dat")!);
        linups_ = MyLineup.GetInstance().GetShowableLineups();
        select_ = linups_.Length;
        KeepShowCounts();
        SetSoftlabel();
        return true;
    }

    public override bool Update()
    {
        base.Update();
        frame_ = Next(frame_);
        if (push_)
        {
            int items = linups_.Length + 1;
            if (canvas_.CheckKeyPulse(Canvas.KEY_UP))
                select_ = (select_ + items - 1) % items;
            if (canvas_.CheckKeyPulse(Canvas.KEY_DOWN))
                select_ = (select_ + 1) % items;
            if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            {
                if (select_ >= linups_.Length)
                    return Pop();
                Canvas.OpenBrowser(linups_[select_].GetURL());
            }
        }

        formMan_.DrawAllForms();
        SetSoftlabel();
        return true;
    }

    public override bool Finish()
    {
        base.Finish();
        resLineupLayout_?.Dispose();
        resLineupLayout_ = null;
        lay_?.Dispose();
        MyLineup.GetInstance().UnloadImage();
        return true;
    }

    /// <summary>They are in the service's record. A full disk is no reason to show nothing.</summary>
    private static void KeepShowCounts()
    {
        try
        {
            MorivService.GetInstance().Save();
        }
        catch (Exception error) when (error is IOException or NotPermitException)
        {
            Engine.EngineLog.Error("The lineup's show counts could not be saved: " + error.Message);
        }
    }

    public void SetSoftlabel() => SetSoftLabel(configData_[type_].Left, configData_[type_].Right);

    public override int GetTouchValue(int type, int index) =>
        KindOf(type) == GameView.VALUE_SELECT ? select_ : base.GetTouchValue(KindOf(type), index);

    public override void SetTouchValue(int type, int value)
    {
        if (KindOf(type) == GameView.VALUE_SELECT)
            select_ = value;
        else
            base.SetTouchValue(type, value);
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        Font.PushLocalizeSetting(false);
        try
        {
            int left = (view_.GetGameWidth() - LayoutWidth) / 2;
            int top = DrawBand(g, left);
            DrawEntry(g, left, top);
            if (!push_)
                return;
            GameView.AddTouch(g, GameView.ID_DLGCMD, 0, top, view_.GetGameWidth(), 77, GameView.VALUE_SELECT);
            DrawButton(g, left + 50, top + 111);
        }
        finally
        {
            Font.PopLocalizeSetting();
        }
    }

    /// <summary>Puts a caption on the button face at (x, y) and, when it is <paramref name="active"/>, lets a touch there close
    /// the form. Answers the face's rectangle.</summary>
    /// <param name="cursor">The keys have chosen it.</param>
    public int[] DrawCommand(Graphics g, string caption, int x, int y, int anchor, bool active, TouchOption option, bool cursor)
    {
        if (active)
        {
            GameView.AddTouch(g, GameView.ID_DLGCMD, x, y, ButtonWidth, ButtonHeight, Tv(GameView.VALUE_SELECT, linups_.Length),
                cursor ? option.Flag(option.flag | TouchOption.FLAG_TOUCH_RECT) : option);
        }

        TextLayout.Draw(g, caption, x, y, ButtonWidth, ButtonHeight, g.GetColor(), 0, anchor);
        return [x, y, ButtonWidth, ButtonHeight];
    }

    /// <summary>The heading and the band across the view; answers the band's top.</summary>
    private int DrawBand(Graphics g, int left)
    {
        int[] band = resLineupLayout_!.seb[RESLINEUPLAY_SEB_BG].GetSprite(0, 0)!;
        int top = (view_.GetGameHeight() - band[Seb.SP_H] - 30) / 2;
        // The white heading has to be read over whatever lies below.
        g.SetColor(0, 0, 0, 160);
        g.FillRect(0, 0, view_.GetGameWidth(), view_.GetGameHeight());
        g.SetColor(255, 255, 255);
        g.DrawString(MorivText.LT("オススメアプリ情報"), left + LayoutWidth / 2, top - 31, Graphics.ANCHOR_CENTER);
        g.DrawScaledImage(resLineupLayout_.img[band[Seb.SP_TEX_ID]], 0, top, view_.GetGameWidth(), band[Seb.SP_H],
            band[Seb.SP_U], band[Seb.SP_V], band[Seb.SP_W], band[Seb.SP_H]);
        return top;
    }

    private void DrawEntry(Graphics g, int left, int top)
    {
        g.DrawImage(linups_[0].GetImage(), left + 5, top + 9);
        if (push_ && select_ < linups_.Length)
        {
            g.SetColor(255, 187, 76);
            g.FillRect(left + 73, top + 8, TextWidth, 61);
        }

        lay_ ??= LayOut(linups_[0].GetExplain());
        if (frame_ < LineFrames)
            return;
        int step = frame_ / LineFrames - 1;
        push_ |= step >= clip_.Length;
        g.PushClip(0, top + 10, view_.GetGameWidth(), clip_[Math.Min(step, clip_.Length - 1)]);
        lay_.Draw(g, left + 73, top + 10);
        g.PopClip();
    }

    private TextLayout LayOut(string text)
    {
        var layout = new TextLayout();
        layout.SetSize(TextWidth, TextHeight);
        layout.SetAnchor(Centred);
        layout.SetColor(TextColour);
        layout.SetLineSpace(8);
        layout.SetText(text);
        layout.Flush();
        bool hasTwoLines = layout.GetHeight() is >= 37 and <= 46;
        clip_ = hasTwoLines ? [29, TextHeight] : [19, 38, TextHeight];
        return layout;
    }

    private void DrawButton(Graphics g, int x, int y)
    {
        g.Fill((79, 79, 79), x - 1, y - 2, ButtonWidth + 2, ButtonHeight + 3);
        g.Fill((217, 237, 255), x, y - 1, ButtonWidth, 1);
        g.Fill((108, 167, 255), x, y, ButtonWidth, ButtonHeight);
        g.SetColor(TextColour);
        DrawCommand(g, MorivText.LT("タイトル画面へ"), x, y, Centred, true,
            TouchOption.Create(TouchOption.FLAG_TOUCH_F_RECT).Margin(50, 50, 10, 20), select_ >= linups_.Length);
    }
}
