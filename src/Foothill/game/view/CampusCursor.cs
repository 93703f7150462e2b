using static form.GameForm;

namespace form;

/// <summary>What the player points at: the mark over a chosen person, the cell of a facility, the finger; and the cloud over what
/// was just demolished.</summary>
internal static class CampusCursor
{
    private const int FramesOfCloud = 3;

    /// <summary>The cloud as it grows, relative to a cell's box.</summary>
    private static readonly Piece[] Clouds =
        [new(null, 0, 0, 55, 38, 2, -6), new(null, 55, 0, 69, 43, -2, -8), new(null, 124, 0, 88, 48, -13, -11)];

    public static void DrawChoice(Graphics g)
    {
        if (PointerHuman >= 0 && !IsWindowOpen && !CampusBalloons.HasAny(HumanObjec[PointerHuman]))
        {
            int slot = HumanObjec[PointerHuman];
            g.DrawImage(imgMain, ObjecX[slot] - CameraX + 4, ObjecY[slot] - CameraY - 17, 131, 0, 10, 16);
        }

        if (PointerBill < 0 || PointerTime < 1 || !Cells.IsPlayable(PointX, PointY))
            return;
        (int x, int y) = Projection.InView(PointX, PointY);
        if (Cells.SlopeCode(PointX, PointY) == 0)
            GroundLayer.Mark.Draw(g, x, y);
        else
            DrawSlopeOutline(g);
    }

    public static void DrawFinger(Graphics g)
    {
        if (ModeForm != WindowId.None || PointerTime <= 0)
            return;
        g.DrawImage(imgMain, PointerX - CameraX, PointerY - CameraY, 147, 0, 11, 19);
        if (PointerMode == CursorMode.Building && Cells.IsPlayable(PointX, PointY) && Cells.SlopeCode(PointX, PointY) != 0)
            DrawSlopeOutline(g);
    }

    /// <summary>Draws the cloud over each cell of a demolished facility, and lets it grow.</summary>
    public static void DrawDemolition(Graphics g)
    {
        if (BombTime < 1)
            return;
        Piece cloud = Clouds[Math.Min((BombTime - 1) / FramesOfCloud, Clouds.Length - 1)] with { Sheet = imgDestruct };
        (int x, int y) = Projection.InView(BombX, BombY);
        foreach ((int X, int Y) cell in Cells.Footprints[BombKatati])
            cloud.Draw(g, x + Cells.PixelX(cell.X, cell.Y), y + Cells.FlatPixelY(cell.X, cell.Y));
        // The anchor is the cell in front.
        cloud.Draw(g, x, y);
        BombTime = BombTime < Clouds.Length * FramesOfCloud ? BombTime + 1 : 0;
    }

    private static void DrawSlopeOutline(Graphics g)
    {
        const int Left = 0, TopFromLeft = 1, TopToRight = 2, Right = 3, BottomFromLeft = 4, BottomToRight = 5;
        int slope = Cells.SlopeCode(PointX, PointY);
        if (slope >= MTakasaBox.Length)
            return;
        sbyte[] points = MTakasaBox[slope];
        (int x, int y) = Projection.InView(PointX, PointY);
        g.SetColor(0, 0, 255);
        Line(Left, TopFromLeft);
        Line(TopToRight, Right);
        Line(Left, BottomFromLeft);
        Line(BottomToRight, Right);

        void Line(int from, int to) =>
            g.DrawLine(x + points[2 * from], y - 10 + points[2 * from + 1], x + points[2 * to], y - 10 + points[2 * to + 1]);
    }
}
