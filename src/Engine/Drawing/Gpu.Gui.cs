using System.Numerics;

namespace Engine;

/// <summary>Labels, placed from the target's top left, y downwards, and cut and moved by one group.</summary>
public static partial class Gpu
{
    private static Area? group_;

    /// <summary>Opens a group (null closes it): what follows is placed from its top left and cut by it. One group is open at
    /// most.</summary>
    public static void Group(Area? area)
    {
        group_ = area;
        if (area is not { } a)
        {
            ClearScissor();
            return;
        }

        int left = (int)MathF.Round(a.X), right = (int)MathF.Round(a.X + a.Width);
        int top = (int)MathF.Round(a.Y), bottom = (int)MathF.Round(a.Y + a.Height);
        scissor_ = new Scissor(true, left, target_!.Height - bottom, Math.Max(0, right - left), Math.Max(0, bottom - top));
    }

    /// <summary>Text at the area's top left; "\n" starts a new line. Neither wrapped nor cut by the area.</summary>
    public static void Label(Area area, ReadOnlySpan<char> text, TextFace face, float pixels, TextStyle style, uint rgba)
    {
        if (matrixCount_ == 0)
            ResetMatrix();
        Matrix4x4 before = matrices_[matrixCount_ - 1];
        ResetMatrix();
        face.Draw(area.X + (group_?.X ?? 0), area.Y + (group_?.Y ?? 0), text, pixels, style, rgba);
        SetMatrix(before);
    }
}
