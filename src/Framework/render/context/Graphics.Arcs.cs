using System.Numerics;

namespace moriv.vanta.ui;

/// <summary>Shapes bounded by ellipses. Angles are in degrees, 0 pointing right, growing counterclockwise.</summary>
public partial class Graphics
{
    private static Vector3[] arcCorners_ = new Vector3[64];
    private static int[] arcQuads_ = new int[128];

    /// <summary>Part of the ellipse that fits into the box, <paramref name="lineWidth"/> pixels thick inwards; width 0 is a
    /// hairline.</summary>
    public void DrawArc(float x, float y, float width, float height, float startAngle, float arcAngle, float lineWidth)
    {
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            // Finer for larger boxes; a box turned inside out still gets corners.
            int steps = Math.Max(8, (int)(((width + height) * 2 / 50 + 1) * 8 + 8));
            Arc arc = new(x, y, width, height, startAngle, arcAngle, 360f / steps);
            int cornerCount = 0, quadCount = 0;
            for (float angle = arc.Start; ; angle = arc.Next(angle))
            {
                ReserveArc(cornerCount + 2, quadCount + 4);
                // A hairline is as wide as one pixel of the target, whatever the scale.
                float inner = lineWidth == 0 ? 50 / scale_ : lineWidth, outer = lineWidth == 0 ? 50 / scale_ : 0;
                arcCorners_[cornerCount++] = GetArcPoint(arc, angle, -inner);
                arcCorners_[cornerCount++] = GetArcPoint(arc, angle, outer);
                if (!(angle < arc.End))
                    break;
                AddArcQuad(ref quadCount, cornerCount - 2, cornerCount - 1, cornerCount + 1, cornerCount);
            }

            EmitShape(arcCorners_.AsSpan(0, cornerCount), arcQuads_.AsSpan(0, quadCount), "* DrawArc");
        }
        finally
        {
            EndRenderMatrix();
        }

        CountShape();
    }

    /// <summary>One pixel thick, with an outer size of width x height.</summary>
    public void DrawArc2(float x, float y, float width, float height, float startAngle, float arcAngle) =>
        DrawArc(x, y, width - 1, height - 1, startAngle, arcAngle, 1);

    /// <summary>A pie slice of the ellipse that fits into the box.</summary>
    public void FillArc(float x, float y, float width, float height, float startAngle, float arcAngle)
    {
        const float Step = 8;
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            Arc arc = new(x, y, width, height, startAngle, arcAngle, Step);
            int cornerCount = 0, quadCount = 0;
            ReserveArc(1, 0);
            arcCorners_[cornerCount++] = GetTransPointGL(arc.MiddleX, arc.MiddleY);
            for (float angle = arc.Start; ; angle = arc.Next(angle))
            {
                ReserveArc(cornerCount + 1, quadCount + 4);
                arcCorners_[cornerCount++] = GetArcPoint(arc, angle, 0);
                if (!(angle < arc.End))
                    break;
                AddArcQuad(ref quadCount, 0, cornerCount - 1, cornerCount, cornerCount);
            }

            EmitShape(arcCorners_.AsSpan(0, cornerCount), arcQuads_.AsSpan(0, quadCount), "* FillArc");
        }
        finally
        {
            EndRenderMatrix();
        }

        CountShape();
    }

    /// <summary>A filled rectangle whose corners are quarter circles of radius r.</summary>
    public void FillRoundRect(float x, float y, float width, float height, float r)
    {
        float d = 2 * r;
        FillArc(x, y, d, d, 90, 90);
        FillArc(x + width - d, y, d, d, 0, 90);
        FillArc(x + width - d, y + height - d, d, d, 270, 90);
        FillArc(x, y + height - d, d, d, 180, 90);
        FillRect(x, y + r, r, height - d);
        FillRect(x + r, y, width - d, height);
        FillRect(x + width - r, y + r, r, height - d);
    }

    /// <summary>The point at an angle, moved outwards by some pixels, in GL space.</summary>
    private Vector3 GetArcPoint(in Arc arc, float angle, float outwards) => GetTransPointGL(
        arc.MiddleX + (arc.RadiusX + outwards) * FastMath.Cos(angle),
        arc.MiddleY - (arc.RadiusY + outwards) * FastMath.Sin(angle));

    private static void ReserveArc(int corners, int quads)
    {
        if (corners > arcCorners_.Length)
            Array.Resize(ref arcCorners_, corners * 2);
        if (quads > arcQuads_.Length)
            Array.Resize(ref arcQuads_, quads * 2);
    }

    private static void AddArcQuad(ref int count, int a, int b, int c, int d)
    {
        arcQuads_[count++] = a;
        arcQuads_[count++] = b;
        arcQuads_[count++] = c;
        arcQuads_[count++] = d;
    }

    /// <summary>An elliptic arc and the angles at which it is cut into straight pieces: multiples of a step, so that neighbouring
    /// arcs of equal size share their corners.</summary>
    private readonly struct Arc
    {
        public readonly float MiddleX, MiddleY, RadiusX, RadiusY;
        public readonly float Start, End;
        private readonly float step_;

        public Arc(float x, float y, float width, float height, float startAngle, float arcAngle, float step)
        {
            RadiusX = width / 2;
            RadiusY = height / 2;
            MiddleX = x + RadiusX;
            MiddleY = y + RadiusY;
            step_ = step;
            Start = startAngle % 360;
            float length = Math.Clamp(arcAngle, -360, 360);
            if (Start < 0)
                Start += 360;
            if (length < 0)
            {
                Start += length;
                length = -length;
            }

            End = Start + length;
        }

        /// <summary>The cut after this one. The first piece is longer than a step, never shorter.</summary>
        public float Next(float angle)
        {
            float next = angle == Start ? step_ * (int)((Start + step_) / step_) + step_ : angle + step_;
            return Math.Min(next, End);
        }
    }
}
