/*
 * Holds the text and look of a speech balloon, and the depth figures of a run of layers in a Seb
 * animation. Balloon keeps its settings as plain properties, while its layout and drawing methods
 * have empty bodies, so calling them changes nothing. DepthInfo is bound to one Seb for life and
 * leaves its other fields open to callers.
 */
using System.Numerics;

namespace moriv.vanta.ui;

/// <summary>A speech balloon over a person or a facility.</summary>
[Pending("the speech balloon")]
public class Balloon
{
    /// <summary>
    /// Alpha is the top byte. With FF there the value exceeds the range of int, so the cast has to
    /// be unchecked.
    /// </summary>
    public const int COLOR_BLUE   = unchecked((int)0xFF0C45FB);
    public const int COLOR_RED    = unchecked((int)0xFFFF3838);
    public const int COLOR_BLACK  = unchecked((int)0xFF1E1E1E);
    public const int COLOR_SHADOW = unchecked((int)0xFFACACAC);

    public delegate void BalloonRender(Graphics g, float y, RectangleF left, RectangleF right);

    public float scale2_ = 1;

    public Balloon(string text = "", int color = COLOR_BLUE) { Text = text; TextColor = color; }
    /// <summary>
    /// Copies text and colour only; scale, font size and Seb start from their defaults.
    /// </summary>
    public Balloon(Balloon balloon) : this(balloon.Text, balloon.TextColor) { }

    public string Text { get; set; }
    public int TextColor { get; set; }
    public float Scale { get; set; } = 1;
    public Seb? Seb { get; set; }
    public int FontSize { get; set; } = 9;

    public void AddMask(int x, int y, int width, int height) { }
    public void SetClip(float x, float y, float width, float height) { }
    public void SetSpace(int left, int right, int top = 0, int bottom = 0, BalloonRender? render = null) { }
    public void SetSpace(Seb? leftSeb, int leftFrame, Seb? rightSeb, int rightFrame, int top = 0, int bottom = 0, BalloonRender? render = null) { }
    public void SetTail(bool show) { }
    public void SetShadow(bool show, int color = COLOR_SHADOW) { }
    public void Draw(Graphics g, float x, float y) => Draw(g, x, y, Matrix4x4.Identity);
    public void Draw(Graphics g, float x, float y, Matrix4x4 matrix) { }
}

/// <summary>Depth, rectangle and depth lines of one run of layers in a Seb animation's frame.</summary>
[Pending("the depth record")]
public class DepthInfo(Seb seb)
{
    /// <summary>
    /// Places within a group of four numbers: in a flat array, X2 of the line with index 2 stands
    /// at 2 * 4 + 2 = 10.
    /// </summary>
    public const int DLINE_X1 = 0, DLINE_Y1 = 1, DLINE_X2 = 2, DLINE_Y2 = 3, DLINE_SIZE = 4;

    public readonly Seb seb_ = seb;
    public int depth;
    public int scale = 1;
    public int start, length;
    public int[]? depthLines;

    public void CreateDepthLines(int[] sp, int scale) => throw new NotImplementedException();
    public void SetBoundingRect(int x, int y, int width, int height) => throw new NotImplementedException();
    public int[] GetBoundingRect(int x = 0, int y = 0) => throw new NotImplementedException();
    /// <summary>
    /// The index of the last layer, itself included: start 3 and length 4 give 6. A length of 0
    /// gives start - 1.
    /// </summary>
    public int GetLast() => start + length - 1;
}
