/*
 * Lets a developer measure places on the screen by drawing rectangles over the lowest surface.
 * DoEvents ends with EditPaintRects, which turns button presses into new, moved or removed
 * corners; Draw ends with DrawPaintRects, which shows the result. Both convert the mouse with
 * GetLocalMouse and find handles with GetSelectPaintPoint. The stored corners may be in any order,
 * so readers go through GetPaintRect. The current rectangle and corner carry a drag from one
 * update to the next.
 */
using System.Globalization;
using System.Numerics;

namespace moriv.vanta.surface;

/// <content>A measuring tool for debug builds: with Shift held, the mouse draws and resizes rectangles over the first
/// surface, whose place and size are printed beside them; the right button removes one.</content>
public abstract partial class SurfaceManagerBase
{
    private const int None = -1;

    /// <summary>Square of the distance within which the mouse catches a handle.</summary>
    private const float HandleDistanceSquare = 36;

    private const int LeftTop = 17;

    /// <summary>Each rectangle by two opposite corners in the first surface's local units.</summary>
    private readonly List<Vector2[]> paintRects_ = [];

    /// <summary>The rectangle being edited, and the corner of it that follows the mouse.</summary>
    private int currentPaintRect_ = None;
    /// <summary>
    /// Index 0 or 1 into the rectangle's corner pair; it counts only while currentPaintRect_ is
    /// set.
    /// </summary>
    private int currentPaintPoint_ = None;

    /// <summary>
    /// Button states of the last update that got past the guard in EditPaintRects; a press is a
    /// button held now but not then.
    /// </summary>
    private bool leftHeld_, rightHeld_;

    private static bool IsShiftHeld =>
        Engine.Input.IsKeyHeld(Engine.KeyCodes.LeftShift) || Engine.Input.IsKeyHeld(Engine.KeyCodes.RightShift);

    /// <summary>Finds the handle nearest to a local position; false when none is near.</summary>
    public bool GetSelectPaintPoint(float x, float y, out int rectIndex, out int handleIndex)
    {
        // The search starts at the catch limit, so a handle farther than 6 units never wins. An
        // offset of (3, 4) gives 25 and is caught; (5, 4) gives 41 and is not.
        rectIndex = handleIndex = None;
        float best = HandleDistanceSquare;
        var position = new Vector2(x, y);
        for (int i = 0; i < paintRects_.Count; i++)
        {
            Vector2[] handles = GetPaintHandlePoint(paintRects_[i]);
            for (int j = 0; j < handles.Length; j++)
            {
                float distance = Vector2.DistanceSquared(position, handles[j]);
                // An equal distance passes, so on a tie the later handle, and thus the rectangle
                // added later, is chosen.
                if (best < distance)
                    continue;

                best = distance;
                rectIndex = i;
                handleIndex = j;
            }
        }

        return rectIndex != None;
    }

    /// <summary>Left, top, width and height of the points' bounding box in whole units.</summary>
    public int[] GetPaintRect(Vector2[] points)
    {
        // Needs at least one point.
        Vector2 min = points[0];
        Vector2 max = points[0];
        foreach (Vector2 point in points)
        {
            min = Vector2.Min(min, point);
            max = Vector2.Max(max, point);
        }

        // The 0.1 lifts values just short of a whole number before the cut: 41.95 becomes 42, 41.8
        // becomes 41. The size is the difference of the cut edges, so left plus width lands on the
        // right edge: 10.5 to 20.95 gives left 10 and width 11.
        int left = (int)(min.X + 0.1f);
        int top = (int)(min.Y + 0.1f);
        return [left, top, (int)(max.X + 0.1f) - left, (int)(max.Y + 0.1f) - top];
    }

    /// <summary>The four handles: top left, top right, bottom right, bottom left.</summary>
    public Vector2[] GetPaintHandlePoint(Vector2[] points)
    {
        int[] rect = GetPaintRect(points);
        // Left and top lie one unit outside, matching the outline in DrawPaintRect. A rectangle
        // 10, 20, 30, 40 has handles at (9, 19), (40, 19), (40, 60) and (9, 60).
        int left = rect[0] - 1, top = rect[1] - 1, right = rect[0] + rect[2], bottom = rect[1] + rect[3];
        return [new(left, top), new(right, top), new(right, bottom), new(left, bottom)];
    }

    private void EditPaintRects()
    {
        // Releasing Shift ends a drag but keeps the rectangle as it stands.
        if (!Config.DEBUG || surfaceList_.IsEmpty() || !IsShiftHeld)
        {
            currentPaintRect_ = None;
            return;
        }

        // The old states must be saved before the new ones are read, or no press would be noticed.
        bool wasLeftHeld = leftHeld_;
        bool wasRightHeld = rightHeld_;
        leftHeld_ = Engine.Input.IsButtonHeld(0);
        rightHeld_ = Engine.Input.IsButtonHeld(1);

        SurfaceBase surface = surfaceList_.ElementAt(0);
        Vector2 mouse = GetLocalMouse(surface);
        Vector2 size = new Vector2(surface.GetWidth(), surface.GetHeight()) * 100 / surface.GetScaleRatio();
        // Corners are kept within the surface, but handles are sought with the unclamped mouse,
        // since the handle of a rectangle at the left edge lies at -1.
        var corner = Vector2.Clamp(mouse, Vector2.Zero, size);
        // The order matters: a right press is tested before the drag, so it removes the rectangle
        // even while the left button is still moving it.
        if (leftHeld_ && !wasLeftHeld)
            BeginPaintRect(mouse, corner);
        else if (rightHeld_ && !wasRightHeld)
            RemovePaintRect();
        else if (leftHeld_ && currentPaintRect_ != None)
            paintRects_[currentPaintRect_][currentPaintPoint_] = corner;
        else
            currentPaintRect_ = None;
    }

    private void BeginPaintRect(Vector2 mouse, Vector2 corner)
    {
        if (!GetSelectPaintPoint(mouse.X, mouse.Y, out int rectIndex, out int handle))
        {
            // Both corners start at the same place; corner 1 follows the mouse while corner 0
            // stays.
            paintRects_.Add([corner, corner]);
            currentPaintRect_ = paintRects_.Count - 1;
            currentPaintPoint_ = 1;
            return;
        }

        Vector2[] points = paintRects_[rectIndex];
        int[] rect = GetPaintRect(points);
        int left = rect[0], top = rect[1], right = rect[0] + rect[2], bottom = rect[1] + rect[3];
        // Handles 1 and 3 lie on the rising diagonal; the corner opposite the handle stays where it is.
        bool rising = handle is 1 or 3;
        // Rewrites the pair in whole units so that the caught handle is one of the two stored
        // corners. Catching the bottom left of 10, 20, 30, 40 stores (10, 60) and (40, 20); corner
        // 0 then moves and (40, 20) stays.
        points[0] = new Vector2(left, rising ? bottom : top);
        points[1] = new Vector2(right, rising ? top : bottom);
        currentPaintRect_ = rectIndex;
        // Corner 1 is now on the right edge and corner 0 on the left, as handles 1 and 2 are on
        // the right.
        currentPaintPoint_ = handle is 1 or 2 ? 1 : 0;
    }

    private void RemovePaintRect()
    {
        // Without a drag the rectangle added last goes, wherever the mouse is.
        if (paintRects_.Count > 0)
            paintRects_.RemoveAt(currentPaintRect_ == None ? paintRects_.Count - 1 : currentPaintRect_);
        // Removal shifts the later indexes, so an old one must not survive.
        currentPaintRect_ = currentPaintPoint_ = None;
    }

    private void DrawPaintRects(Graphics g)
    {
        // Shift is not asked for here, so the rectangles stay visible between edits.
        if (!Config.DEBUG || surfaceList_.IsEmpty() || paintRects_.Count == 0)
            return;

        SurfaceBase surface = surfaceList_.ElementAt(0);
        // Puts origin and scale where the stored corners were measured, whatever the surfaces
        // drawn before left behind.
        g.SetRenderRect(surface.GetX(), surface.GetY(), surface.GetWidth(), surface.GetHeight());
        g.scale_ = surface.GetScaleRatio();
        g.UpdateWorldMatrix();
        try
        {
            Vector2 mouse = GetLocalMouse(surface);
            GetSelectPaintPoint(mouse.X, mouse.Y, out int hoveredRect, out int hoveredHandle);
            // No handle lights up during a drag.
            if (currentPaintRect_ != None)
                hoveredRect = None;
            for (int i = 0; i < paintRects_.Count; i++)
                DrawPaintRect(g, surface, i, i == hoveredRect ? hoveredHandle : None);
        }
        finally
        {
            // Runs even when drawing throws, so later drawing does not inherit this scale and
            // render rectangle.
            g.scale_ = 100;
            g.UpdateWorldMatrix();
            g.ClearRenderRect();
        }
    }

    private void DrawPaintRect(Graphics g, SurfaceBase surface, int index, int hoveredHandle)
    {
        int[] rect = GetPaintRect(paintRects_[index]);
        int left = rect[0], top = rect[1], width = rect[2], height = rect[3];
        g.SetColor(255, 0, 0);
        // The outline runs just outside the measured area, so it does not cover its left and top
        // edges.
        g.DrawRect(left - 1, top - 1, width + 1, height + 1);
        if (index != currentPaintRect_ && IsShiftHeld)
            DrawHandles(g, GetPaintHandlePoint(paintRects_[index]), hoveredHandle);

        g.PushFont(6);
        int lineHeight = g.GetFont(null).usedSize_;
        string place = string.Create(CultureInfo.InvariantCulture, $"{left},{top}");
        string size = string.Create(CultureInfo.InvariantCulture, $"{width}x{height}");
        // Above the rectangle if there is room, else at the surface's top: with a line height of
        // 10, top 30 gives 19 and top 8 gives 0.
        DrawLabel(g, place, left, top > lineHeight ? top - lineHeight - 1 : 0, lineHeight);

        float localHeight = surface.GetHeight() * 100 / surface.GetScaleRatio();
        int below = top + height + 1;
        // A label that would cross the bottom is moved up to end there: in a height of 480 with a
        // line height of 10, 476 becomes 470.
        if (below + lineHeight > localHeight)
            below = (int)(localHeight - lineHeight);
        DrawLabel(g, size, left + width - g.StringWidth(size), below, lineHeight);
        g.PopFont();
    }

    private static void DrawHandles(Graphics g, Vector2[] handles, int hoveredHandle)
    {
        for (int i = 0; i < handles.Length; i++)
        {
            g.SetColor(255, i == hoveredHandle ? 255 : 150, 255);
            g.FillRect(handles[i].X - 0.5f, handles[i].Y - 0.5f, 2, 2);
        }
    }

    private static void DrawLabel(Graphics g, string text, int x, int y, int lineHeight)
    {
        // The box goes first, half a unit larger on each side, so that the text stands out from
        // the picture.
        g.SetColor(0, 0, 0, 150);
        g.FillRect(x - 0.5f, y - 0.5f, g.StringWidth(text) + 1, lineHeight + 1);
        g.SetColor(255, 255, 255);
        g.DrawString(null, text, x, y, LeftTop);
    }

    private static Vector2 GetLocalMouse(SurfaceBase surface)
    {
        // The mouse's y counts from the bottom and a surface's from the top, hence the flip. With
        // a host height of 720, a mouse y of 700, a surface y of 0 and a scale of 200, the local y
        // is 10.
        Vector2 mouse = Engine.Input.Mouse;
        return new Vector2(mouse.X - surface.GetX(), Engine.Host.Height - mouse.Y - surface.GetY())
            * 100 / surface.GetScaleRatio();
    }
}
