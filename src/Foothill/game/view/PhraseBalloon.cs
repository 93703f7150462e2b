using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The two forms of a phrase's balloon: written, and as a picture in a frame.</summary>
internal static class PhraseBalloon
{
    // The frame is cut from both ends of one strip of the main sheet; the tail lies behind it.
    private const int StripY = 195, StripWidth = 72, StripHeight = 18;

    // What a written balloon adds to the width of its text, and the least size that can be read.
    private const int FrameWidth = 4, SmallestText = 6;

    /// <summary>Set up anew for each phrase, so that none leaves garbage.</summary>
    private static Balloon? balloon_;

    /// <param name="room">The width that the balloon has to keep to by setting its text smaller; 0 for any.</param>
    public static void DrawText(Graphics g, int x, int y, int phrase, int room = 0)
    {
        if (phrase < Phrase.First)
            return;
        balloon_ ??= new Balloon();
        balloon_.Init(LT(fukiText[phrase - Phrase.First]), IsBadNews(phrase) ? Balloon.COLOR_RED : Balloon.COLOR_BLUE);
        if (room > 0)
            balloon_.FontSize = FittingSize(g, balloon_, room - FrameWidth);
        balloon_.Draw(g, x, y + 21);
    }

    /// <param name="overlap">Further pixels by which the frame's left half reaches under its right one.</param>
    public static void DrawPicture(Graphics g, int x, int y, int phrase, int margin, int overlap)
    {
        int width = FukiWX[phrase] + FukiZWX[phrase] + 2 * margin, half = width / 2;
        DrawFrame(g, x - half, y, half + 1 + overlap, x + width % 2, half);
        g.DrawImage(imgFuki, x - half + margin + FukiZX[phrase], y + 4 + FukiZY[phrase],
            FukiCX[phrase], FukiCY[phrase], FukiWX[phrase], FukiWY[phrase]);
        DrawTail(g, x - 2, y + 16);
    }

    /// <summary>An empty frame from its two halves.</summary>
    public static void DrawFrame(Graphics g, int left, int y, int leftWidth, int middle, int rightWidth)
    {
        g.DrawImage(imgMain, left, y, 0, StripY, leftWidth, StripHeight);
        g.DrawImage(imgMain, middle, y, StripWidth - rightWidth, StripY, rightWidth, StripHeight);
    }

    public static void DrawTail(Graphics g, int x, int y) => g.DrawImage(imgMain, x, y, StripWidth, StripY, 5, 5);

    private static int FittingSize(Graphics g, Balloon balloon, int room)
    {
        g.PushFont(balloon.FontSize);
        int width = g.StringWidth(balloon.Text);
        g.PopFont();
        return width <= room ? balloon.FontSize : Math.Max(balloon.FontSize * room / width, SmallestText);
    }

    private static bool IsBadNews(int phrase) =>
        phrase is Phrase.NoRoad or Phrase.Oops or Phrase.Absent or Phrase.InHospital or Phrase.Failed;
}
