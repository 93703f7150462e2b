using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The two forms of a phrase's balloon: written, and as a picture in a frame.</summary>
internal static class PhraseBalloon
{
    /// <summary>Phrases are numbered from here; what lies below has only a picture.</summary>
    private const int FirstWritten = 10;

    // The frame is cut from both ends of one strip of the main sheet; the tail lies behind it.
    private const int StripY = 195, StripWidth = 72, StripHeight = 18;

    /// <summary>Set up anew for each phrase, so that none leaves garbage.</summary>
    private static Balloon? balloon_;

    public static void DrawText(Graphics g, int x, int y, int phrase)
    {
        if (phrase < FirstWritten)
            return;
        balloon_ ??= new Balloon();
        balloon_.Init(LT(fukiText[phrase - FirstWritten]), IsBadNews(phrase) ? Balloon.COLOR_RED : Balloon.COLOR_BLUE);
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

    private static bool IsBadNews(int phrase) =>
        phrase is Phrase.NoRoad or Phrase.Oops or Phrase.Absent or Phrase.InHospital or Phrase.Failed;
}
