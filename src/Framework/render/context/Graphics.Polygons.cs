/*
 * Turns indexed triangle lists into draw calls or batched meshes. DrawPolygons takes the pivot off
 * the vertices, fills the static buffers with transformed places, scaled texture coordinates and
 * colours, and then goes through the render passes. In GUI mode a pass draws at once; otherwise
 * its vertices join the mesh builder that the current batch set keeps for the material. The
 * buffers are shared by all instances and hold only the latest call's data, so filling must come
 * before the passes and the counting, which both read them.
 */
using System.Numerics;
using Engine;

namespace moriv.vanta.ui;

/// <summary>Triangles of any number, textured or not, and the pictures drawn with them: pie slices and repeated parts.</summary>
public partial class Graphics
{
    /// <summary>
    /// These four grow together in FillPolygonBuffers, which tests only the length of this one, so
    /// they must be replaced together.
    /// </summary>
    private static Vector3[] DrawPolygon_VertexBuffer = [];
    private static Vector2[] DrawPolygon_TexCoordBuffer = [];
    private static Color[] DrawPolygon_ColorBuffer = [];
    private static Vertex[] drawPolygonNow_ = [];

    /// <summary>
    /// Four corners of x, y, z. The z values are never written and stay 0.
    /// </summary>
    private static readonly float[] DrawImageRepeat_Verticies = new float[12];
    private static readonly float[] DrawImageRepeat_TexCoords = new float[8];
    private static readonly int[] DrawImageRepeat_Indicies = [0, 1, 2, 0, 2, 3];

    /// <summary>Draws an indexed list of triangles.</summary>
    /// <param name="image">Null for plain colours.</param>
    /// <param name="verticies">x, y, z for each vertex. Under a local matrix they are left moved by the pivot.</param>
    /// <param name="texCoords">u, v for each vertex in pixels of the picture, v downwards.</param>
    /// <param name="colors">One colour for each vertex; without them white on a picture, else the current colour.</param>
    /// <param name="pivot">The point about which local matrices act; without it the top left of all vertices.</param>
    public void DrawPolygons(Image? image, float[] verticies, float[]? texCoords, int[]? colors, int[] indicies, float[]? pivot)
    {
        // Must precede FillPolygonBuffers, which transforms the vertices under the matrix opened
        // here. The finally block closes it only if it was opened.
        MoveByPivot(verticies, pivot, out bool bracketed);
        int queue = 0;
        Image? drawn = image;
        try
        {
            // A picture without texture coordinates is still drawn with its own material, but its
            // render queue is ignored and it is counted as a shape.
            bool textured = image is not null && texCoords is not null;
            Area offset = default;
            if (image is not null)
            {
                image.CheckUse();
                // May hand back another picture that holds this one at an offset; the offset is
                // added to the texture coordinates later. Logging and counting keep to the picture
                // that was asked for.
                drawn = UseAtlas(image, ref offset);
                if (drawn.GetImage() is null)
                    return;
            }

            queue = textured ? image!.renderQueue_ : 0;
            // The picture's queue is relative to the current one: 3 on top of a current 2 pushes
            // 5. At 0 nothing is pushed, and so nothing is popped.
            if (queue != 0)
                PushRenderQueue(renderQueue_ + queue);
            UpdateGLClip();
            int count = verticies.Length / 3;
            FillPolygonBuffers(drawn, verticies, textured ? texCoords : null, colors, count, offset);
            DrawPolygonPasses(drawn, textured ? image : null, count, indicies);
            CountPolygons(textured ? image : null, drawn, indicies);
        }
        finally
        {
            if (bracketed)
                EndRenderMatrix();
            if (queue != 0)
                PopRenderQueue();
        }
    }

    /// <summary>Fills a rectangle with the part at (sx, sy); where that reaches past the picture's edges the picture repeats. Its
    /// texture repeats from then on.</summary>
    public void DrawImageRepeat(Image? image, float x, float y, int sx, int sy, int width, int height)
    {
        if (!CheckImage(image))
            return;
        image.CheckUse();
        if (image.GetImage() is { } texture)
            texture.Repeat = true;
        for (int i = 0; i < 4; i++)
        {
            // Clockwise from the top left.
            int right = i is 1 or 2 ? width : 0, bottom = i >= 2 ? height : 0;
            DrawImageRepeat_Verticies[i * 3] = x + right;
            DrawImageRepeat_Verticies[i * 3 + 1] = y + bottom;
            // The coordinates advance by as many pixels as the rectangle, so nothing is scaled.
            // With sx 0, no atlas offset and a texture 32 wide, a width of 80 ends at 80 / 32 =
            // 2.5, which shows two and a half copies.
            DrawImageRepeat_TexCoords[i * 2] = sx + right;
            DrawImageRepeat_TexCoords[i * 2 + 1] = sy + bottom;
        }

        DrawPolygons(image, DrawImageRepeat_Verticies, DrawImageRepeat_TexCoords, null, DrawImageRepeat_Indicies, null);
    }

    private void MoveByPivot(float[] verticies, float[]? pivot, out bool bracketed)
    {
        float pivotX, pivotY;
        if (pivot is not null)
        {
            pivotX = pivot[0];
            pivotY = pivot[1];
        }
        else
        {
            // Starts at the largest value so that any vertex lowers it. Without vertices it stays
            // there, and the loop below moves nothing.
            pivotX = pivotY = float.MaxValue;
            for (int i = 0; i + 2 < verticies.Length; i += 3)
            {
                pivotX = Math.Min(pivotX, verticies[i]);
                pivotY = Math.Min(pivotY, verticies[i + 1]);
            }

            // Puts the pivot half of imageExpand_ inside the smallest corner: with an expansion of
            // 2, a left edge at 9 gives a pivot at 10.
            pivotX += imageExpand_ / 2;
            pivotY += imageExpand_ / 2;
        }

        // BeginRenderMatrix may change what it gets by reference, so it receives copies and the
        // subtraction below uses the pivot itself.
        float x = pivotX, y = pivotY;
        bracketed = BeginRenderMatrix(ref x, ref y);
        if (!bracketed)
            return;
        for (int i = 0; i + 2 < verticies.Length; i += 3)
        {
            verticies[i] -= pivotX;
            verticies[i + 1] -= pivotY;
        }
    }

    private void FillPolygonBuffers(Image? drawn, float[] verticies, float[]? texCoords, int[]? colors, int count, Area offset)
    {
        // The buffers never shrink. After a larger call they hold stale entries past count, so
        // readers must stop at count.
        if (DrawPolygon_VertexBuffer.Length < count)
        {
            DrawPolygon_VertexBuffer = new Vector3[count];
            DrawPolygon_TexCoordBuffer = new Vector2[count];
            DrawPolygon_ColorBuffer = new Color[count];
            drawPolygonNow_ = new Vertex[count];
        }

        float width = drawn?.GetImage()?.Width ?? 1, height = drawn?.GetImage()?.Height ?? 1;
        Color plain = drawn is not null ? Color.White : drawColor_;
        for (int i = 0; i < count; i++)
        {
            Vector3 place = GetTransPointGL(verticies[i * 3], verticies[i * 3 + 1]);
            DrawPolygon_VertexBuffer[i] = place with { Z = verticies[i * 3 + 2] };
            // Pixels become shares of the texture, and v is turned to grow upwards: in a texture
            // 64 high, v 16 without an offset gives (64 - 16) / 64 = 0.75.
            DrawPolygon_TexCoordBuffer[i] = texCoords is null
                ? default
                : new Vector2((texCoords[i * 2] + offset.X) / width, (height - texCoords[i * 2 + 1] - offset.Y) / height);
            DrawPolygon_ColorBuffer[i] = colors is not null ? ArgbToColor(colors[i]) : plain;
        }
    }

    private void DrawPolygonPasses(Image? drawn, Image? named, int count, int[] indicies)
    {
        // Only the first count colours are handed over. Each pass returns the colours to draw
        // with, while places and texture coordinates are the same for every pass.
        foreach (RenderPass pass in GetRenderPass(drawn, DrawPolygon_ColorBuffer.AsMemory(0, count)))
        {
            ReadOnlySpan<Color> colors = drawn is not null ? pass.Begin() : pass.BeginShape();
            try
            {
                // The first vertex's alpha stands for the whole list when the material is chosen;
                // an empty list counts as opaque.
                Material material = GetMaterial(pass, drawn, colors, count > 0 ? colors[0].a : 1);
                if (IsRenderGUIMode())
                {
                    DrawPolygonsNow(material, named, colors, indicies);
                    continue;
                }

                MeshBuilder builder = GetMeshManager()!.GetMeshBuilder(material);
                builder.ReadyAddition();
                for (int i = 0; i < count; i++)
                {
                    Vector2 uv = DrawPolygon_TexCoordBuffer[i];
                    builder.AddVertex(DrawPolygon_VertexBuffer[i], uv.X, uv.Y, colors[i]);
                }

                builder.AddIndicies(indicies);
            }
            finally
            {
                // Also runs after the continue of GUI mode, so each pass that was begun is ended.
                pass.End();
            }
        }
    }

    private void DrawPolygonsNow(Material material, Image? named, ReadOnlySpan<Color> colors, int[] indicies)
    {
        if (!material.SetPass(0))
            return;
        for (int i = 0; i < colors.Length; i++)
        {
            Vector3 place = DrawPolygon_VertexBuffer[i];
            Vector2 uv = DrawPolygon_TexCoordBuffer[i];
            // The depth is set to 0 here, whereas the batched path keeps the z of each vertex.
            drawPolygonNow_[i] = new Vertex(place.X, place.Y, 0, uv.X, uv.Y, colors[i].ToRgba());
        }

        Gpu.Draw(StateNow(material), material.Texture, drawPolygonNow_.AsSpan(0, colors.Length), indicies);
        if (Log.IsLoggingDrawCall)
            Log.AddLogDrawCall(named, 1);
    }

    /// <summary>
    /// Called once after all passes, so several passes do not multiply the count.
    /// </summary>
    private static void CountPolygons(Image? image, Image? drawn, int[] indicies)
    {
        if (image is null)
        {
            CountShape();
            return;
        }

        int area = 0;
        if (Config.COUNT_ENABLE && drawn?.GetImage() is { } texture)
        {
            // Multiplying by the size of the same texture that FillPolygonBuffers divided by gives
            // pixels again.
            Vector2 size = new(texture.Width, texture.Height);
            for (int i = 0; i + 2 < indicies.Length; i += 3)
            {
                Vector2 a = DrawPolygon_TexCoordBuffer[indicies[i]] * size;
                Vector2 b = DrawPolygon_TexCoordBuffer[indicies[i + 1]] * size;
                Vector2 c = DrawPolygon_TexCoordBuffer[indicies[i + 2]] * size;
                // Each triangle is cut to a whole number before adding: two of 12.5 make 24, not
                // 25.
                area += (int)MorivMath.GetTriangleArea(a.X, a.Y, b.X, b.Y, c.X, c.Y);
            }
        }

        CountImage(image, area);
    }
}
