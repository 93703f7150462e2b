namespace moriv.vanta.ui;

/// <summary>Pictures of which only a pie slice shows, as for a clock that runs down.</summary>
public partial class Graphics
{
    /// <summary>The middle, four corners and the two ends of the slice.</summary>
    private const int MaxPiePoints = 7;

    private static readonly float[] DrawImageArc_Verticies = new float[MaxPiePoints * 3];
    private static readonly float[] DrawImageArc_TexCoords = new float[MaxPiePoints * 2];
    private static readonly int[] DrawImageArc_Indicies = new int[(MaxPiePoints - 2) * 3];
    private static readonly float[] DrawImageArc_Pivot = new float[2];

    public void DrawImageArc(Image? image, float x, float y, float startAngle, float arcAngle)
    {
        if (CheckImage(image))
            DrawImageArc(image, x, y, 0, 0, image.width_, image.height_, startAngle, arcAngle);
    }

    /// <summary>The part at (sx, sy) of the picture, in its pixels, as far as it lies in the slice about its middle. Angles are
    /// in degrees, 0 pointing right, growing counterclockwise.</summary>
    public void DrawImageArc(Image? image, float x, float y, int sx, int sy, int width, int height, float startAngle,
        float arcAngle)
    {
        if (!CheckImage(image))
            return;
        image.CheckUse();
        float sweep = Math.Min(Math.Abs(arcAngle), 360);
        if (sweep < 0.1f)
            return;
        float start = arcAngle < 0 ? startAngle + arcAngle : startAngle;

        float margin = imageExpand_ / 2;
        PieFrame frame = new(x - margin, y - margin, width + imageExpand_, height + imageExpand_, sx, sy, width, height);
        if (!frame.FindEnd(start, out PiePoint first) || !frame.FindEnd(start + sweep % 360, out PiePoint last))
            return;

        Span<PiePoint> points = stackalloc PiePoint[MaxPiePoints];
        points[0] = frame.Middle;
        points[1] = first with { Angle = 0 };
        int count = 2;
        float end = frame.GetAngle(last) - frame.GetAngle(first);
        for (int i = 0; i < 4; i++)
        {
            PiePoint corner = frame.GetCorner(i);
            float angle = frame.GetAngle(corner) - frame.GetAngle(first);
            if (end > 0 ? angle < 0 || angle > end : angle < 0 && angle > end)
                continue;
            corner = corner with { Angle = angle < 0 ? angle + 360 : angle };
            int place = count++;
            for (; place > 1 && points[place - 1].Angle > corner.Angle; place--)
                points[place] = points[place - 1];
            points[place] = corner;
        }

        points[count++] = last;
        DrawPie(image, points[..count], x, y);
    }

    private void DrawPie(Image image, ReadOnlySpan<PiePoint> points, float x, float y)
    {
        Array.Clear(DrawImageArc_Indicies);
        for (int i = 0; i < points.Length; i++)
        {
            DrawImageArc_Verticies[i * 3] = points[i].X;
            DrawImageArc_Verticies[i * 3 + 1] = points[i].Y;
            DrawImageArc_TexCoords[i * 2] = points[i].U;
            DrawImageArc_TexCoords[i * 2 + 1] = points[i].V;
            if (i < 2)
                continue;
            DrawImageArc_Indicies[(i - 2) * 3 + 1] = i - 1;
            DrawImageArc_Indicies[(i - 2) * 3 + 2] = i;
        }

        DrawImageArc_Pivot[0] = x;
        DrawImageArc_Pivot[1] = y;
        DrawPolygons(image, DrawImageArc_Verticies, DrawImageArc_TexCoords, null, DrawImageArc_Indicies, DrawImageArc_Pivot);
    }

    /// <summary>A point on the picture's edge: its place, its texel, and its angle from the start of the slice.</summary>
    private readonly record struct PiePoint(float X, float Y, float U, float V, float Angle = 0);

    /// <summary>The rectangle drawn and the part of the picture in it.</summary>
    private readonly record struct PieFrame(float X, float Y, float Width, float Height, float U, float V, float UWidth,
        float VHeight)
    {
        public PiePoint Middle => new(X + Width / 2, Y + Height / 2, U + UWidth / 2, V + VHeight / 2);

        /// <summary>Clockwise from the top left.</summary>
        public PiePoint GetCorner(int number)
        {
            int right = number is 1 or 2 ? 1 : 0, bottom = number >= 2 ? 1 : 0;
            return new PiePoint(X + right * Width, Y + bottom * Height, U + right * UWidth, V + bottom * VHeight);
        }

        /// <summary>Direction from the middle, growing counterclockwise.</summary>
        public float GetAngle(PiePoint point) => MorivMath.VecToAngle(point.X - Middle.X, point.Y - Middle.Y);

        /// <summary>Where a ray from the middle meets the edge.</summary>
        public bool FindEnd(float angle, out PiePoint end)
        {
            const float Tolerance = 0.5f, TexelShift = 0.01f;
            float dx = FastMath.Cos(angle), dy = -FastMath.Sin(angle);
            PiePoint middle = Middle;
            float u = middle.U - TexelShift, v = middle.V - TexelShift;

            int right = dx > 0 ? 1 : 0, bottom = dy > 0 ? 1 : 0;
            float edgeX = X + right * Width, edgeU = U + right * UWidth;
            end = new PiePoint(edgeX, middle.Y + (edgeX - middle.X) / dx * dy, edgeU, v + (edgeU - u) / dx * dy);
            if (end.Y > Y - Tolerance && end.Y < Y + Height + Tolerance)
                return true;
            float edgeY = Y + bottom * Height, edgeV = V + bottom * VHeight;
            end = new PiePoint(middle.X + (edgeY - middle.Y) / dy * dx, edgeY, u + (edgeV - v) / dy * dx, edgeV);
            return end.X > X - Tolerance && end.X < X + Width + Tolerance;
        }
    }
}
