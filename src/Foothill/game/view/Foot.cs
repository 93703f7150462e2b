using surface;
using static form.GameForm;

namespace form;

/// <summary>The bottom of the view, where bands of one line pile up: the bar of a followed person, the ticker, the build bar. A
/// band runs from edge to edge. Where the soft keys lie over the view's corners, its content keeps between them.</summary>
internal ref struct Foot(Graphics g)
{
    /// <summary>Width and height of the layout that windows and boxes are made for.</summary>
    public const int LayoutSize = 240;

    public const int BandHeight = 21;

    public const int Ink     = unchecked((int)0xFF331A59);
    public const int Warning = unchecked((int)0xFFCD1A27);

    /// <summary>A notice sounds when its time passes this value, a tick after it came.</summary>
    private const int ChimeTime = 59;

    private const int SlideSteps = 3, Padding = 8;

    // Icons of the ticker.
    private const int DeputyHead = 0, Bell = 1;

    /// <summary>The upper edge of the highest band so far.</summary>
    public int Top { get; private set; } = Bottom;

    /// <summary>The free room at the foot of the view, which is at least as wide as the layout.</summary>
    public static int Left => SurfaceManager.view_.GetSideSoftWidth();

    public static int Right => VIEW_W - Left;

    public static int Bottom => VIEW_H;

    public static bool HasNotices => MessageTime.AsSpan().ContainsAnyInRange(1, int.MaxValue);

    /// <summary>Puts a band on the pile, as far as it has slid in.</summary>
    public void AddBand(int height = BandHeight)
    {
        Top -= height;
        g.DrawScaledImage(imgInterface, 0, Top, VIEW_W, height, 0, 23, LayoutSize, height);
    }

    /// <summary>Writes a line into the highest band; a long one is set smaller.</summary>
    public readonly void Write(string text, int colour, int indent = Padding) =>
        g.Left(text, Left + indent, Top + 5, colour, Right - Left - indent - 2);

    /// <summary>Writes a question and its price. The price is never set smaller.</summary>
    public readonly void Write(string text, int colour, string price, int priceColour)
    {
        g.Left(text, Left + Padding, Top + 5, colour, Right - Left - 2 * Padding - g.StringWidth(price) - 4);
        g.Right(price, Right - Padding, Top + 5, priceColour);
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

        // Some places are nobody else's business, and say nothing.
        if (TargetBoxTime is > 0 or -1 && TargetBoxText != "")
            Write(TargetBoxText, ColourOf(TargetBoxColor), 26);
        else if (PointerHuman >= 0 && HumanSyurui[PointerHuman] != PersonKind.Visitor)
            Write(People.NameOf(PointerHuman), Ink, 26);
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
        if (MessageIcon[slot] == DeputyHead)
        {
            // A long text sends her up onto the band's edge.
            const int TextIndent = 10, PictureRoom = 40, Gap = 4;
            bool fits = Left + TextIndent + g.StringWidth(text) + Gap <= Right - PictureRoom;
            g.DrawImage(imgMain, Right - PictureRoom, Top - (fits ? 2 : BandHeight), 78, 191, 31, 21);
        }
        else if (MessageIcon[slot] == Bell)
        {
            g.DrawImage(imgMain, Left + 3, Top + 4 - MessageTime[slot] / 5 % 2, 186, 0, 17, 14);
        }

        Write(text, ColourOf(MessageColor[slot]), MessageIcon[slot] == Bell ? 21 : 10);
    }
}
