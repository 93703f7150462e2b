using System;
using System.Numerics;

namespace Engine;

/// <summary>Things placed from the target's top left, y downwards: labels and plain pictures, cut and moved by one group.</summary>
public static partial class Gpu
{
    static Area? group;

    /// <summary>
    /// Opens a group (null closes it): what follows is placed from its top left and cut by it. One group is open at most.
    /// </summary>
    public static void Group(Area? area)
    {
        group = area;
        if (area is not { } a)
        {
            ClearScissor();
            return;
        }
        int left = (int)MathF.Round(a.X), right = (int)MathF.Round(a.X + a.Width);
        int top = (int)MathF.Round(a.Y), bottom = (int)MathF.Round(a.Y + a.Height);
        SetScissor(left, target!.Height - bottom, right - left, bottom - top);
    }

    /// <summary>Text at the area's top left; "\n" starts a new line. Neither wrapped nor cut by the area.</summary>
    public static void Label(Area area, ReadOnlySpan<char> text, TextFace face, float pixels, TextStyle style, uint rgba) =>
        Label(State.Plain, area, text, face, pixels, style, rgba);

    /// <inheritdoc cref="Label(Area, ReadOnlySpan{char}, TextFace, float, TextStyle, uint)"/>
    public static void Label(in State state, Area area, ReadOnlySpan<char> text, TextFace face, float pixels, TextStyle style, uint rgba)
    {
        var before = UsePixels();
        face.Draw(state, area.X + (group?.X ?? 0), area.Y + (group?.Y ?? 0), text, pixels, style, rgba);
        SetMatrix(before);
    }

    /// <summary>A picture, or the part that <paramref name="uv"/> names (0 to 1, from the bottom left), fitted into an area.</summary>
    public static void DrawTexture(Area area, Texture texture, Area uv, bool blend)
    {
        var before = UsePixels();
        float x0 = area.X + (group?.X ?? 0), x1 = x0 + area.Width;
        float y0 = target!.Height - area.Y - (group?.Y ?? 0), y1 = y0 - area.Height;
        float u1 = uv.X + uv.Width, v1 = uv.Y + uv.Height;
        var quad = Quads(new State(blend ? Blend.Alpha : Blend.Off, untinted: true), texture, 1);
        quad[0] = new Vertex(x0, y0, 0, uv.X, v1, Colour.White);
        quad[1] = new Vertex(x1, y0, 0, u1, v1, Colour.White);
        quad[2] = new Vertex(x1, y1, 0, u1, uv.Y, Colour.White);
        quad[3] = new Vertex(x0, y1, 0, uv.X, uv.Y, Colour.White);
        SetMatrix(before);
    }

    static Matrix4x4 UsePixels()
    {
        if (matrixCount == 0) ResetMatrix();
        var before = matrices[matrixCount - 1];
        ResetMatrix();
        return before;
    }
}
