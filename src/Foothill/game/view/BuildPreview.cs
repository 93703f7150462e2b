/*
 * Draws the building cursor and its previews over the campus, from the cursor cell PointX, PointY
 * and the facility chosen in PointerIndex. Draw lays down the cell highlight first, then the
 * pulse, the barred sign, the facility with its remaining count and, in step 1, the range, so
 * later pictures cover earlier ones. Its animations are worked out from KeyAnimeT and nothing is
 * stored between frames. DrawDragHint stands apart from Draw and takes its frame from the caller.
 */
using static form.GameForm;
using static form.Projection;

namespace form;

/// <summary>What the campus shows while something is being built: the pulsing cursor, the facility as it would stand there, how
/// many of it are left, and the cells of a range.</summary>
internal static class BuildPreview
{
    /// <summary>
    /// In counts of KeyAnimeT: the pulse restarts after 13, while the blink shows for 12 and hides
    /// for 12.
    /// </summary>
    private const int PulseTime = 13, BlinkTime = 12;

    /// <summary>Frames for which the arrows around a dragged cursor stay, and then fade.</summary>
    private const int HintTime = 20;

    private const int ArrowAnimation = 2;

    /// <summary>The highlight of a range's cell by its slope code; corners have none.</summary>
    private static readonly Piece[] RangeTiles =
    [
        new(null, 180, 29, 60, 29),
        new(null,   0, 60, 60, 40, 0, -12),
        new(null,  60, 60, 60, 40, 0, -12),
        new(null, 120, 58, 60, 14, 0,  -1),
        new(null, 180, 58, 60, 14),
    ];

    /// <summary>
    /// The position in this list is also the frame number handed to DrawSeb, so the order must
    /// match the arrows of the animation: upper right, lower right, lower left, upper left.
    /// </summary>
    private static readonly (int X, int Y)[] ArrowPlaces = [(90, -15), (90, 45), (-30, 45), (-32, -22)];

    public static void Draw(Graphics g)
    {
        (int x, int y) = InView(PointX, PointY);
        int phase = KeyAnimeT % PulseTime;
        bool demolishes = PointerIndex == FacilityId.Demolish;
        if (demolishes)
        {
            g.DrawImage(imgComTouch_, x, y, 0, 0, TileWidth, TileHeight);
            DrawMarkedFacility(g);
            DrawHammer(g, x, y, phase);
            DrawPulse(g, x, y, 0, 225, phase);
        }
        else
        {
            // Site holds offsets from the cursor cell, which are turned into pixels and added to
            // the cursor's own place.
            foreach ((int X, int Y) cell in BuildMode.Site)
            {
                g.DrawImage(imgComTouch_, x + Cells.PixelX(cell.X, cell.Y), y + Cells.FlatPixelY(cell.X, cell.Y) - 1, TileWidth, 0,
                    TileWidth, TileHeight);
            }

            DrawPulse(g, x, y - 1, TileWidth, 255, phase);
        }

        if (!Cells.IsPlayable(PointX, PointY))
            g.DrawImage(imgCursorNo, x + 19, y + 3, 0, 0, 22, 22);
        if (!demolishes && !BuildRange.IsSurface(PointerIndex) && PointX >= 2)
            DrawPlacement(g, KentikuPointIndex[PointerIndex], x, y);
        if (KentikuStep == 1)
            DrawRange(g);
    }

    /// <summary>A facility type as it stands with its anchor on the cell whose box begins at (x, y).</summary>
    public static void DrawFacility(Graphics g, int typeSlot, int x, int y)
    {
        int bottom = y + TileHeight + KentikuZY[typeSlot];
        FacilityPicture.DrawPlant(g, typeSlot, x, bottom);
        FacilityPicture.DrawAt(g, typeSlot, x + Cells.StepAcross + KentikuZX[typeSlot] - KentikuHX[typeSlot] / 2,
            bottom - KentikuHY[typeSlot]);
    }

    /// <summary>Four arrows that say that the cursor can be dragged, in the given frame of the drag.</summary>
    public static void DrawDragHint(Graphics g, int frame)
    {
        // Full strength up to frame 20; frame 25, for instance, is 5 steps into the 20 of the
        // fade.
        int strength = frame <= HintTime ? 255 : Graph.Easing(255, 0, HintTime, frame - HintTime, 0);
        if (strength <= 0)
            return;
        (int x, int y) = InView(PointX, PointY);
        g.SetRenderMode(Graphics.OP_ADD, strength);
        for (int i = 0; i < ArrowPlaces.Length; i++)
            apdat_.resComTouch_!.DrawSeb(g, x + ArrowPlaces[i].X, y + ArrowPlaces[i].Y, ArrowAnimation, i);
        g.SetRenderMode();
    }

    /// <summary>All of it goes.</summary>
    private static void DrawMarkedFacility(Graphics g)
    {
        if (Cells.FacilityAt(PointX, PointY) is not (>= 0 and var slot) || Demolition.MarkedType() < 0)
            return;
        // Cells are counted from the facility's anchor, not from the cursor, so the same cells
        // light up whichever part is pointed at.
        foreach ((int X, int Y) cell in Cells.Footprints[KentikuKatati[BillKentiku[slot]]])
        {
            (int x, int y) = InView(BillPointX[slot] + cell.X, BillPointY[slot] + cell.Y);
            g.DrawImage(imgComTouch_, x, y, 0, 0, TileWidth, TileHeight);
        }
    }

    /// <summary>
    /// Three poses in a pulse of 13 frames: phases 0 to 2, 3 to 5, and the last held from 6 to 12.
    /// </summary>
    private static void DrawHammer(Graphics g, int x, int y, int phase)
    {
        (int source, int dx, int dy) = phase switch
        {
            < 3 => (158, 37, -1),
            < 6 => (140, 26, 0),
            _ => (122, 22, 3),
        };
        g.DrawImage(imgComTouch_, x + dx, y + dy, source, 74, 18, 18);
    }

    /// <summary>A copy of the cursor that swells and fades.</summary>
    private static void DrawPulse(Graphics g, int x, int y, int sourceX, int firstStrength, int phase)
    {
        const int Height = 2 * Cells.StepDown;
        float growth = 0.03f * phase;
        bool wasSmooth = g.IsLinearFilter();
        g.LinearFilter(true);
        // Loses 20 a frame but stops at 30: from 225, phase 9 gives 45 and phase 10 already 30.
        g.SetRenderMode(Graphics.OP_ADD, Math.Max(firstStrength - 20 * phase, 30));
        g.DrawScaledImage(imgComTouch_, x - Cells.StepAcross * growth, y - Cells.StepDown * growth, TileWidth * (1 + growth),
            Height * (1 + growth), sourceX, 0, TileWidth, Height);
        g.SetRenderMode();
        // The filter belongs to the caller, so its earlier setting is put back.
        g.LinearFilter(wasSmooth);
    }

    private static void DrawPlacement(Graphics g, int typeSlot, int x, int y)
    {
        if (Cells.IsPlayable(PointX, PointY) && KeyAnimeT / BlinkTime % 2 == 0)
            DrawFacility(g, typeSlot, x, y);
        // A negative maximum means no limit, so there is no count to show.
        if (KentikuBillMax[typeSlot] < 0)
            return;

        int left = KentikuBillMax[typeSlot] - KaishaPListMax[PointerIndex];
        // Rounds the half width up where DrawFacility rounds it down, so that this is the
        // picture's right edge: a width of 61 reaches 30 left and 31 right of the middle.
        int right = x + Cells.StepAcross + KentikuZX[typeSlot] + (KentikuHX[typeSlot] + 1) / 2;
        int top = y + KentikuZY[typeSlot] - KentikuHY[typeSlot] + 19;
        // The mark goes left of the number at 10 pixels a digit: with two digits it starts 28
        // pixels before the right edge.
        g.DrawImage(imgMain, right - 8 - 10 * MoneyDigits.Length(left), top, 231, 65, 9, 10);
        DrawYen(g, right, top, left, YenMarks.None, YenAlign.Right);
    }

    private static void DrawRange(Graphics g)
    {
        foreach ((int cellX, int cellY) in BuildRange.Aim())
        {
            // Codes past the end of RangeTiles have no highlight, and this check keeps them from
            // indexing outside it.
            if (!Cells.IsPlayable(cellX, cellY) || Cells.SlopeCode(cellX, cellY) >= RangeTiles.Length)
                continue;
            (int x, int y) = InView(cellX, cellY);
            (RangeTiles[Cells.SlopeCode(cellX, cellY)] with { Sheet = imgComTouch_ }).Draw(g, x, y);
        }
    }
}
