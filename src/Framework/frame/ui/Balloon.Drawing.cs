/*
 * Draws a balloon straight to the screen: a frame tiled from sprite pieces, a tail, and one line
 * of text with its shadow and side pictures. Draw calls DrawNow, which sizes a Box from the text
 * width and reserved spaces, then has Window narrow the drawable area by the clip and each mask in
 * turn. If anything may show, DrawFrame and DrawContent paint inside that area as a clip, frame
 * first so that the text lies on it. Clip and masks arrive in other coordinates and go through
 * ToUnits before they are compared with the Box.
 */
using System.Numerics;

namespace moriv.vanta.ui;

/// <content>Drawing on the screen. All lengths are in balloon units: the origin is the anchor, y grows downwards.</content>
public partial class Balloon
{
    private const int TopLeft = Graphics.ANCHOR_TOP | Graphics.ANCHOR_LEFT;

    /// <summary>How far text and tail may hang over the frame.</summary>
    private const float Overhang = 200;

    /// <summary>
    /// Scratch rectangle shared by all balloons; its content counts only from Set to the ToUnits
    /// call right after it.
    /// </summary>
    private static readonly RectangleF Draw_tmp = new();

    /// <summary>Frames of <see cref="Seb"/>: nine pieces of the frame, row by row, and the tail.</summary>
    private const int TopLeftPiece = 0, TopPiece = 1, TopRightPiece = 2, LeftPiece = 3, MiddlePiece = 4, RightPiece = 5,
        BottomLeftPiece = 6, BottomPiece = 7, BottomRightPiece = 8, TailPiece = 9;

    /// <summary>The frame's edges and the sizes of its corners.</summary>
    private readonly record struct Box(
        int Left, int Top, int Right, int Bottom, int LeftColumn, int RightColumn, int TopRow, int BottomRow);

    /// <summary>
    /// Mutable, unlike Box, because Cut, Spare and CutEnd narrow it step by step through ref
    /// parameters.
    /// </summary>
    private struct Edges
    {
        public float Left, Top, Right, Bottom;
    }

    private void DrawNow(Graphics g, float x, float y, Matrix4x4 matrix)
    {
        // Passes the stored text through the setter again, so it is translated before its width is
        // measured.
        Text = text_;
        // Kept before BeginLocalCoordination takes x and y by ref; clip and masks must be measured
        // from the anchor as the caller gave it.
        float anchorX = x, anchorY = y;
        float scale = Scale * scale2_;
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale));
        g.BeginLocalCoordination(ref x, ref y);
        g.PushFont(FontSize);
        try
        {
            int width = g.StringWidth(text_);
            // An even length 3 or 4 units shorter than the text, whose ends then reach over the
            // corner columns. Width 20 gives span 16 and an overlap of 2 on each side; width 21
            // gives 18 and 1.5.
            int span = width < 3 ? 0 : (width - 3) / 2 * 2;
            Box box = Measure(span);
            // A hidden balloon leaves here before any clip is pushed; the outer finally still
            // undoes font, coordinates and matrix.
            if (Window(box, matrix, anchorX, anchorY) is not { } window)
                return;
            g.ClipRect(window.Left, window.Top, window.Right - window.Left, window.Bottom - window.Top);
            try
            {
                if (Seb is not null)
                    DrawFrame(g, Seb, box);
                DrawContent(g, box, width, (width - span) / 2f);
            }
            finally
            {
                g.PopClip();
            }
        }
        finally
        {
            g.PopFont();
            g.EndLocalCoordination();
            g.PopMatrix();
        }
    }

    private Box Measure(int span)
    {
        int leftColumn = Piece(TopLeftPiece, 2), rightColumn = Piece(TopRightPiece, 2);
        int topRow = Piece(TopLeftPiece, 3), bottomRow = Piece(BottomLeftPiece, 3);
        int width = leftColumn + span + rightColumn + leftSpace_ + rightSpace_;
        int height = topRow + bottomRow + topSpace_ + bottomSpace_;
        // Centres the box on the anchor, one unit to the left: width 30 runs from -16 to 14. The
        // bottom edge stays at -2, so added height grows upwards.
        int left = -(width / 2) - 1;
        return new Box(left, -height - 2, left + width, -2, leftColumn, rightColumn, topRow, bottomRow);
    }

    /// <summary>
    /// Side 2 is the width and 3 the height of the piece's bounds. Without a Seb each piece counts
    /// 0, and the box shrinks to span and spaces.
    /// </summary>
    private int Piece(int frame, int side) => Seb?.GetBoundingRect(frame)[side] ?? 0;

    /// <summary>The part of the surroundings in which the balloon may show, or nothing when it is hidden.</summary>
    private Edges? Window(Box box, Matrix4x4 matrix, float x, float y)
    {
        // Two areas are tracked: visible is the balloon's body, down to the anchor if there is a
        // tail, and decides how a mask acts; window is the wider area that becomes the clip.
        var visible = new Edges { Left = box.Left, Top = box.Top, Right = box.Right, Bottom = isTail_ ? 0 : box.Bottom };
        float overhang = Overhang * Scale;
        var window = new Edges
        {
            Left = visible.Left - overhang,
            Top = visible.Top - overhang,
            Right = visible.Right + overhang,
            Bottom = visible.Bottom + overhang,
        };
        if (isClip_)
            Cut(ref window, ref visible, ToUnits(clip_, matrix, x, y));
        bool hidden = false;
        foreach (Rectangle mask in maskList_)
        {
            Draw_tmp.Set(mask);
            // Spare runs for each mask, even once hidden is set. It tests against edges that
            // earlier masks have already cut, so the order of the masks can matter.
            hidden |= !Spare(ref window, ref visible, ToUnits(Draw_tmp, matrix, x, y));
        }

        return hidden ? null : window;
    }

    private Edges ToUnits(RectangleF rectangle, Matrix4x4 matrix, float x, float y)
    {
        // The enlargement of the picture counts as much as the balloon's own.
        float scale = Scale * scale2_;
        // Only two opposite corners are mapped, so the matrix may scale and shift but not rotate.
        // With the identity, anchor x 100 and scale 2, a left edge of 120 becomes 10.
        Vector2 first = Map(rectangle.left, rectangle.top);
        Vector2 last = Map(rectangle.right, rectangle.bottom);
        return new Edges { Left = first.X, Top = first.Y, Right = last.X, Bottom = last.Y };

        Vector2 Map(float px, float py)
        {
            var point = Vector4.Transform(new Vector4(px, py, 0, 1), matrix);
            return new Vector2((point.X / point.W - x) / scale, (point.Y / point.W - y) / scale);
        }
    }

    private static void Cut(ref Edges window, ref Edges visible, Edges clip)
    {
        window.Bottom = ClampMax(window.Bottom, clip.Bottom);
        window.Top = ClampMin(window.Top, clip.Top);
        window.Right = ClampMax(window.Right, clip.Right);
        window.Left = ClampMin(window.Left, clip.Left);
        // A clip wholly outside would turn the window inside out. With window bottom 200 and clip
        // top 300, top falls back to 200, which leaves height 0 instead of a negative one.
        window.Top = ClampMax(window.Top, window.Bottom);
        window.Left = ClampMax(window.Left, window.Right);
        visible.Right = ClampMax(visible.Right, window.Right);
        visible.Top = ClampMin(visible.Top, window.Top);
        visible.Left = ClampMin(visible.Left, window.Left);
        visible.Bottom = ClampMax(visible.Bottom, window.Bottom);
    }

    /// <summary>Keeps the balloon off a mask: one that covers an end cuts it off, one beside it bounds the window, any other
    /// hides the balloon (false).</summary>
    private static bool Spare(ref Edges window, ref Edges visible, Edges mask)
    {
        if (MorivMath.CheckHitRect(visible.Left, visible.Top, visible.Right - visible.Left, visible.Bottom - visible.Top,
            mask.Left, mask.Top, mask.Right - mask.Left, mask.Bottom - mask.Top))
            return CutEnd(ref window, ref visible, mask);

        bool above = mask.Bottom < visible.Top, below = visible.Bottom < mask.Top;
        bool leftOf = mask.Right < visible.Left, rightOf = visible.Right < mask.Left;
        // Exactly one clear side means the mask lies straight above, below or beside. A mask off a
        // corner counts two and changes nothing.
        if (Count(above, below, leftOf, rightOf) != 1)
            return true;
        // Only the overhang is shortened here, since the body does not reach the mask: with the
        // body's top at -14 and a mask ending at -20, window.Top rises to -20.
        if (above)
            window.Top = ClampMin(window.Top, mask.Bottom);
        else if (rightOf)
            window.Right = ClampMax(window.Right, mask.Left);
        else if (leftOf)
            window.Left = ClampMin(window.Left, mask.Right);
        else
            window.Bottom = ClampMax(window.Bottom, mask.Top);
        return true;
    }

    private static bool CutEnd(ref Edges window, ref Edges visible, Edges mask)
    {
        bool left = Within(visible.Left, mask.Left, mask.Right), right = Within(visible.Right, mask.Left, mask.Right);
        bool top = Within(visible.Top, mask.Top, mask.Bottom), bottom = Within(visible.Bottom, mask.Top, mask.Bottom);
        // Three covered edges mean the mask swallows one end, and the free edge tells which part
        // remains. Four mean full cover, fewer a bite from a side, a corner or the middle; both
        // hide the balloon.
        if (Count(left, right, top, bottom) != 3)
            return false;
        // Example: a body from -14 to 0 under a mask from -30 to -8 that spans its width keeps -8
        // to 0.
        if (!bottom)
            visible.Top = window.Top = mask.Bottom;
        else if (!left)
            visible.Right = window.Right = mask.Left;
        else if (!top)
            visible.Bottom = window.Bottom = mask.Top;
        else
            visible.Left = window.Left = mask.Right;
        return true;
    }

    private static bool Within(float value, float from, float to) => value >= from && value <= to;

    private static int Count(bool a, bool b, bool c, bool d) => (a ? 1 : 0) + (b ? 1 : 0) + (c ? 1 : 0) + (d ? 1 : 0);

    private void DrawFrame(Graphics g, Seb seb, Box box)
    {
        int innerLeft = box.Left + box.LeftColumn, innerRight = box.Right - box.RightColumn;
        int innerTop = box.Top + box.TopRow, innerBottom = box.Bottom - box.BottomRow;
        // Works out as the top plus bottom space, so it is 0 without them, and DrawRepeat then
        // paints no middle row.
        int across = innerRight - innerLeft, down = innerBottom - innerTop;
        Image[] pictures = seb.manager_!.img;
        seb.DrawFrame(g, box.Left, box.Top, pictures, TopLeftPiece, -1);
        DrawRepeat(g, innerLeft, box.Top, across, -1, seb, TopPiece);
        seb.DrawFrame(g, innerRight, box.Top, pictures, TopRightPiece, -1);
        DrawRepeat(g, box.Left, innerTop, -1, down, seb, LeftPiece);
        DrawRepeat(g, innerLeft, innerTop, across, down, seb, MiddlePiece);
        DrawRepeat(g, innerRight, innerTop, -1, down, seb, RightPiece);
        seb.DrawFrame(g, box.Left, innerBottom, pictures, BottomLeftPiece, -1);
        DrawRepeat(g, innerLeft, innerBottom, across, -1, seb, BottomPiece);
        seb.DrawFrame(g, innerRight, innerBottom, pictures, BottomRightPiece, -1);
        // Comes last so that the tail lies over the bottom edge, which ends at -2.
        if (isTail_)
            seb.DrawFrame(g, -5, -6, pictures, TailPiece, -1);
    }

    /// <summary>Tiles the frame's first layer over an area; -1 stands for the piece's own width or height.</summary>
    private static void DrawRepeat(Graphics g, int x, int y, int width, int height, Seb seb, int frame)
    {
        if (seb.GetSprite(frame, 0) is not { } sprite)
            return;
        int pieceWidth = sprite[Seb.SP_W], pieceHeight = sprite[Seb.SP_H];
        // A step of 0 would keep the loops below from ever ending.
        if (pieceWidth <= 0 || pieceHeight <= 0)
            return;
        int u = sprite[Seb.SP_U], v = sprite[Seb.SP_V];
        Image picture = seb.manager_!.img[sprite[Seb.SP_TEX_ID]];
        int right = width < 0 ? pieceWidth : width;
        int bottom = height < 0 ? pieceHeight : height;
        for (int dy = 0; dy < bottom; dy += pieceHeight)
        {
            // The last tile is cropped to fit: a piece 8 wide over 20 units is drawn 8, 8 and 4
            // wide.
            for (int dx = 0; dx < right; dx += pieceWidth)
                g.DrawImage(picture, x + dx, y + dy, u, v, Math.Min(pieceWidth, right - dx), Math.Min(pieceHeight, bottom - dy));
        }
    }

    private void DrawContent(Graphics g, Box box, int width, float overlap)
    {
        int line = box.Top + 4 + topSpace_;
        float textX = box.Left + box.LeftColumn + leftSpace_ - overlap;
        int textY = line + (9 - FontSize) / 2;
        if (isShadow_)
            DrawShadow(g, textX, textY);
        DrawText(g, text_, textX, textY, TextColor);

        float spaceLeft = box.Left + box.LeftColumn - overlap;
        // Equals textX plus the text width, because the overlap is added back on both sides.
        float textRight = box.Right - box.RightColumn - rightSpace_ + overlap;
        DrawBeside(g, leftSpaceSeb_, leftSpaceSebFrame_, spaceLeft, line);
        DrawBeside(g, rightSpaceSeb_, rightSpaceSebFrame_, textRight + 1, line);
        if (render_ is null)
            return;
        // Reaches 4 units above and 5 below the inner area, so the callback gets a height of 9
        // even without top or bottom space.
        float top = box.Top + box.TopRow - 4, bottom = box.Bottom - box.BottomRow + 5;
        // Both rectangles belong to the balloon and are refilled at each drawing, so a callback
        // must not keep them.
        leftSpaceRect_.Set(spaceLeft, top, spaceLeft + leftSpace_, bottom);
        rightSpaceRect_.Set(textRight, top, textRight + rightSpace_, bottom);
        render_(g, line, leftSpaceRect_, rightSpaceRect_);
    }

    private void DrawShadow(Graphics g, float x, float y)
    {
        bool pictographs = TextLayout.IsPictographVisible();
        TextLayout.SetPictographVisible(false);
        // Colour tags are removed so that the whole shadow takes the one shadow colour.
        string plain = TextLayout.RemoveColorTag(text_);
        DrawText(g, plain, x, y + 0.5f, shadowColor_);
        if (!MorivPlugin.IsWeakDrawDevice())
            DrawText(g, plain, x, y + 0.25f, shadowColor_);
        // The setting is static and must be back before DrawContent draws the real text, or its
        // pictographs would be missing.
        TextLayout.SetPictographVisible(pictographs);
    }

    private static void DrawText(Graphics g, string text, float x, float y, int color)
    {
        g.SetColor(color);
        if (text.Contains('<'))
            g.DrawString2(text, x, y, TopLeft);
        else
            g.DrawString(text, x, y, TopLeft);
    }

    private void DrawBeside(Graphics g, Seb? seb, int frame, float x, float line)
    {
        if (seb is null)
            return;
        short[] bounds = seb.GetBoundingRect(frame);
        int left = bounds[0], top = bounds[1], height = bounds[3];
        // Subtracting the bounds' offset puts the sprite's visible part, not its origin, at x.
        // Vertically it is centred on the font size: height 13 at size 9 starts 2 units above the
        // line.
        seb.DrawFrame(g, x - left, line - top + (FontSize - height) / 2, seb.manager_!.img, frame, -1);
    }

    private static float ClampMax(float val, float max) => val > max ? max : val;

    private static float ClampMin(float val, float min) => val < min ? min : val;
}
