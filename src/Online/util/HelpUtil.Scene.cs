using System.Numerics;
using Engine;
using Engine.Scenes;
using RectangleF = System.Drawing.RectangleF;

namespace online;

/// <content>Places, scene objects and the pointer.</content>
public static partial class HelpUtil
{
    public static readonly Vector3 InvisiblePos = new(0, 3000, 0);
    public static readonly Vector3 VisiblePos = Vector3.Zero;
    public static bool InitializedPos;

    /// <summary>The camera that shows the scene's controls.</summary>
    internal static SceneCamera? UiCamera => Scene.Find("UI_ROOT/Camera")?.Get<SceneCamera>();

    /// <summary>Where the way from a to b crosses the rectangle's border; false when both lie on the same side of it. The edge
    /// is chosen as if a were the centre, as it is for an arrow that points out of a view.</summary>
    public static bool Intersect(RectangleF rect, Vector3 a, Vector3 b, out Vector3 cross)
    {
        cross = Vector3.Zero;
        (float xMin, float xMax, float yMin, float yMax) = (rect.X, rect.X + rect.Width, rect.Y, rect.Y + rect.Height);
        if (IsInside(a) == IsInside(b))
            return false;
        if (FloatEquals(a.Y, b.Y))
            (cross.X, cross.Y) = (b.X > xMax ? xMax : xMin, b.Y);
        else if (FloatEquals(a.X, b.X))
            (cross.X, cross.Y) = (b.X, b.Y > yMax ? yMax : yMin);
        else
        {
            float slope = (b.Y - a.Y) / (b.X - a.X), offset = b.Y - b.X * slope;
            if (Math.Abs(slope) > rect.Height / rect.Width)
            {
                cross.Y = a.Y < b.Y ? yMax : yMin;
                cross.X = (cross.Y - offset) / slope;
            }
            else
            {
                cross.X = a.X < b.X ? xMax : xMin;
                cross.Y = offset + slope * cross.X;
            }
        }

        return true;

        bool IsInside(Vector3 point) => point.X >= xMin && point.X <= xMax && point.Y >= yMin && point.Y <= yMax;
    }

    public static string GetObjectFullName(SceneObject node) => ObjectUtil.GetTransRootPath(node);

    /// <summary>The nearest object that the camera of the controls sees at a screen point.</summary>
    public static SceneObject? GetPickObject(Vector2 screenPoint) =>
        UiCamera is { } camera ? Scene.Cast(camera.RayThrough(screenPoint))?.Collider.Owner : null;

    /// <summary>Whether the first finger came down, or else left, in this frame. In the editor the mouse is asked.</summary>
    public static bool GetButtonState(bool down) => GameSystemInfo.IsEditor
        ? Input.HasPointerEvent(down ? GuiEvent.PointerDown : GuiEvent.PointerUp)
        : Input.Touches.Count > 0 && Input.Touches[0].Phase == (down ? TouchPhase.Began : TouchPhase.Ended);

    /// <summary>Where the first finger is; zero without one. In the editor the mouse is asked.</summary>
    public static Vector3 GetButtonPosition() =>
        new(GameSystemInfo.IsEditor ? Input.Mouse : Input.Touches.Count > 0 ? Input.Touches[0].Position : Vector2.Zero, 0);

    /// <summary>Shows or hides the meshes of an object and of all below it.</summary>
    public static void SetRenderEnable(SceneObject node, bool enable)
    {
        foreach (MeshRenderer mesh in node.GetInTree<MeshRenderer>())
            mesh.Enabled = enable;
    }
}
