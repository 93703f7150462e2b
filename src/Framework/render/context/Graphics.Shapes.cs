using System.Numerics;
using Engine;

namespace moriv.vanta.ui;

/// <summary>Untextured shapes in the current colour. All are built of quads: four corner numbers each, in ring order; a triangle
/// names its last corner twice.</summary>
public partial class Graphics
{
    private static readonly int[] Quad = [0, 1, 2, 3];
    private static readonly int[] Triangle = [0, 1, 2, 2];

    /// <summary>Bands between an outer (0 to 3) and an inner rectangle (4 to 7).</summary>
    private static readonly int[] Frame = [0, 1, 5, 4, 1, 2, 6, 5, 2, 3, 7, 6, 3, 0, 4, 7];

    /// <summary>From (x, y) to (x + width, y + height).</summary>
    public void FillRect(float x, float y, float width, float height)
    {
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            Span<Vector3> corners = stackalloc Vector3[4];
            GetTransRectGL(x, y, width, height, corners);
            EmitShape(corners, Quad, "* FillRect");
        }
        finally
        {
            EndRenderMatrix();
        }

        CountShape();
    }

    public void FillRectPoint(float left, float top, float right, float bottom) =>
        FillRect(left, top, right - left, bottom - top);

    /// <summary>A line one pixel wide whose outer edge runs from (x, y) to (x + width + 1, y + height + 1).</summary>
    public void DrawRect(float x, float y, float width, float height)
    {
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            Span<Vector3> corners = stackalloc Vector3[8];
            GetTransRectGL(x, y, width + 1, height + 1, corners[..4]);
            GetTransRectGL(x + 1, y + 1, width - 1, height - 1, corners[4..]);
            EmitShape(corners, Frame, "* DrawRect");
        }
        finally
        {
            EndRenderMatrix();
        }

        CountShape();
    }

    /// <summary>An outline whose outer size is width x height.</summary>
    public void DrawRect2(float x, float y, float width, float height) => DrawRect(x, y, width - 1, height - 1);

    public void DrawRectPoint(float left, float top, float right, float bottom) =>
        DrawRect(left, top, right - left - 1, bottom - top - 1);

    /// <summary>Both ends belong to an upright or level line one pixel wide. Other lines lie between the points, an odd pixel of
    /// their width on the far side.</summary>
    public void DrawLine(float x1, float y1, float x2, float y2, float lineWidth = 1)
    {
        float dx = x2 - x1, dy = y2 - y1;
        if (lineWidth == 1 && (dx == 0 || dy == 0))
        {
            FillRect(x1, y1, dx + 1, dy + 1);
            return;
        }

        BeginRenderMatrix(ref x1, ref y1);
        try
        {
            UpdateGLClip();
            x2 = x1 + dx;
            y2 = y1 + dy;
            float length = MathF.Sqrt(dx * dx + dy * dy);
            Vector2 normal = length == 0 ? default : new Vector2(dy / length, -dx / length);
            int half = (int)(lineWidth * 0.5f);
            Vector2 a = -normal * half, b = normal * (lineWidth - half);
            EmitShape(
            [
                GetTransPointGL(x1 + a.X, y1 + a.Y), GetTransPointGL(x2 + a.X, y2 + a.Y),
                GetTransPointGL(x2 + b.X, y2 + b.Y), GetTransPointGL(x1 + b.X, y1 + b.Y),
            ], Quad, "* DrawLine");
        }
        finally
        {
            EndRenderMatrix();
        }

        CountShape();
    }

    public void FillTriangle(int x1, int y1, int x2, int y2, int x3, int y3) =>
        FillTriangle((float)x1, y1, x2, y2, x3, y3);

    public void FillTriangle(float x1, float y1, float x2, float y2, float x3, float y3)
    {
        float x = x1, y = y1;
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            float dx = x - x1, dy = y - y1;
            EmitShape([GetTransPointGL(x, y), GetTransPointGL(x2 + dx, y2 + dy), GetTransPointGL(x3 + dx, y3 + dy)],
                Triangle, "* FillTriangle");
        }
        finally
        {
            EndRenderMatrix();
        }

        CountShape();
    }

    /// <summary>Fills the rectangle with the display's background colour.</summary>
    public virtual void ClearRect(float x, float y, float width, float height)
    {
        int color = color_;
        SetColor(Canvas.GetInstance().background_);
        FillRect(x, y, width, height);
        SetColor(color);
    }

    /// <summary>A rectangle that lies in target pixels already: how the clip gets into the stencil.</summary>
    public void FillClipRect(float x, float y, float width, float height)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        GetTransRectGL(x, y, width, height, corners, false);
        EmitShape(corners, Quad, "* FillClipRect");
    }

    /// <summary>Draws quads over corners in GL space once per pass, at once or into the batches.</summary>
    private void EmitShape(ReadOnlySpan<Vector3> corners, ReadOnlySpan<int> quads, string name)
    {
        foreach (RenderPass pass in GetShapePasses())
        {
            Color color = pass.BeginShape()[0];
            try
            {
                Material material = GetMaterial(pass, null, default, color.a);
                if (IsRenderGUIMode())
                    DrawQuadsNow(material, corners, quads, color.ToRgba(), name);
                else
                    AddQuads(GetMeshManager()!.GetMeshBuilder(material), corners, quads, color);
            }
            finally
            {
                pass.End();
            }
        }
    }

    private void DrawQuadsNow(Material material, ReadOnlySpan<Vector3> corners, ReadOnlySpan<int> quads, uint rgba, string name)
    {
        material.SetPass(0);
        Span<Vertex> vertices = Gpu.Quads(StateNow(material), material.Texture, quads.Length / 4);
        for (int i = 0; i < quads.Length; i++)
        {
            Vector3 corner = corners[quads[i]];
            vertices[i] = new Vertex(corner.X, corner.Y, 0, 0, 0, rgba);
        }

        if (Log.IsLoggingDrawCall)
            Log.AddLogDrawCall(name, 1);
    }

    private static void AddQuads(MeshBuilder builder, ReadOnlySpan<Vector3> corners, ReadOnlySpan<int> quads, Color color)
    {
        builder.ReadyAddition();
        foreach (Vector3 corner in corners)
            builder.AddVertex(corner, color);
        for (int i = 0; i < quads.Length; i += 4)
        {
            builder.AddIndicies([quads[i], quads[i + 1], quads[i + 2]]);
            if (quads[i + 3] != quads[i + 2])
                builder.AddIndicies([quads[i], quads[i + 2], quads[i + 3]]);
        }
    }

    /// <summary>The material's state for drawing at once: the card itself cuts to the clip rectangle, so the stencil is asked
    /// only while it holds figures.</summary>
    private State StateNow(Material material) =>
        setFigureClip_ || useFigureClip_ ? material.State : material.State.WithoutStencil();

    private static void CountShape()
    {
        if (Config.COUNT_ENABLE)
            Config.drawShapeCount_++;
    }
}
