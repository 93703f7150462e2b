using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The bottom of the view, where bands of one line pile up: the bar of a followed person, the ticker, the build bar. A
/// band runs from edge to edge; its content keeps clear of the soft keys, where they lie over the view.</summary>
/// <param name="margin">The room that a soft key takes at each side.</param>
internal ref struct Foot(Graphics g, int margin)
{
    /// <summary>Width and height of the layout that windows and boxes are made for.</summary>
    public const int LayoutSize = 240;

    public const int BandHeight = 21;

    public const int Ink     = unchecked((int)0xFF331A59);
    public const int Warning = unchecked((int)0xFFCD1A27);

    /// <summary>A notice sounds when its time passes this value, a tick after it came.</summary>
    private const int ChimeTime = 59;

    private const int SlideSteps = 3;

    // Icons of the ticker.
    private const int VicePrincipal = 0, BobbingMark = 1;

    /// <summary>The upper edge of the highest band so far.</summary>
    public int Top { get; private set; } = VIEW_H;

    public readonly int Left => margin;

    public readonly int Right => Math.Max(VIEW_W - margin, margin + LayoutSize);

    public static bool HasNotices => MessageTime.AsSpan().ContainsAnyInRange(1, int.MaxValue);

    /// <summary>Puts a band on the pile, as far as it has slid in.</summary>
    public void AddBand(int height = BandHeight)
    {
        Top -= height;
        g.DrawScaledImage(imgInterface, 0, Top, VIEW_W, height, 0, 23, LayoutSize, height);
    }

    /// <summary>Writes a line into the highest band.</summary>
    public readonly void Write(string text, int colour, int indent = 8)
    {
        g.SetColor(colour);
        g.DrawString(text, Left + indent, Top + 5);
    }

    public readonly void WriteRight(string text, int colour)
    {
        g.SetColor(colour);
        g.DrawString(text, Right - 8, Top + 5, Graphics.ANCHOR_RIGHT);
    }

    /// <summary>The portrait of the followed person, and what that person is doing.</summary>
    public void AddFollowBar()
    {
        AddBand();
        if (PointerHuman >= 0)
        {
            g.SetClip(Left + 6, Top, 16, 19);
            if (HumanSyurui[PointerHuman] == PersonKind.Visitor)
                ObjectLayer.DrawDog(g, Left + 6, Top + 2, 0, true);
            else
                DrawHuman(g, Left + 6, Top, HumanFace[PointerHuman], HumanBody(PointerHuman), Pose.StandEast);
            g.ClearClip();
        }

        if (TargetBoxTime is > 0 or -1)
            Write(TargetBoxText, ColourOf(TargetBoxColor), 26);
    }

    /// <summary>Slides each notice in over three frames, the later ones above the earlier ones.</summary>
    /// <param name="ticks">How many ticks have run since the last drawing.</param>
    public void AddTicker(int ticks)
    {
        for (int slot = 0; slot < MessageTime.Length; slot++)
        {
            if (MessageTime[slot] <= 0)
                continue;
            if (MessageTime[slot] <= ChimeTime && MessageTime[slot] + ticks > ChimeTime)
                Chime(slot);

            MessageAnime[slot] = Math.Min(MessageAnime[slot] + 1, SlideSteps);
            int height = MessageAnime[slot] * BandHeight / SlideSteps;
            AddBand(height);
            g.SetClip(0, Top - 30, VIEW_W, height + 30);
            DrawNotice(slot);
            g.ClearClip();
        }
    }

    private static int ColourOf(int code) => code == 1 ? Warning : Ink;

    private static void Chime(int slot)
    {
        if (MessageNoSound[slot] == 0)
            SoundPlay(1, Effect.Notice);
        MessageNoSound[slot] = 0;
    }

    private readonly void DrawNotice(int slot)
    {
        string text = MessageText[slot];
        if (MessageIcon[slot] == VicePrincipal)
        {
            // He makes room for a long text, and looks over the band's edge instead.
            bool fits = Left + g.StringWidth(text) + 14 < Right - 34;
            g.DrawImage(imgMain, Right - 40, Top - (fits ? 2 : BandHeight), 78, 191, 31, 21);
        }
        else if (MessageIcon[slot] == BobbingMark)
        {
            g.DrawImage(imgMain, Left + 8, Top + 4 - MessageTime[slot] / 5 % 2, 186, 0, 17, 14);
        }
        Write(text, ColourOf(MessageColor[slot]), MessageIcon[slot] == BobbingMark ? 21 : 10);
    }
}
