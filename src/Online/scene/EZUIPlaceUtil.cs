using System.Numerics;
using Engine.Scenes;

namespace online;

/// <summary>Where a control lies. "Beyond" is just outside the screen, from where it can slide in.</summary>
public enum EPlaceType
{
    LeftTop, Left, LeftBottom, Bottom, RightBottom, Right, RightTop, Top,
    BeyondLeftTop, BeyongLeft, BeyondRight, BeyongBottom, BeyongRightBottom, StrethHorizontal,
}

/// <summary>At its start, scales a control that was designed for 960 x 640 pixels to the screen and anchors it to an edge. Places
/// are pixels from the screen's centre, y upwards.</summary>
public class EZUIPlaceUtil : Behaviour
{
    private static readonly Vector2 DesignSize = new(960, 640);

    public float widthRatio, heightRatio, zoomRatio;

    /// <summary>In pixels of the design.</summary>
    public Vector2 size;

    public Place place;

    private static Vector2 Screen => new(IMachine.Current.ScreenWidth, IMachine.Current.ScreenHeight);

    public void MScale() => Owner.LocalScale = new Vector3(zoomRatio, zoomRatio, 1);

    public void MTransform()
    {
        Vector2 edge = Screen / 2;
        Vector2 gap = place.offset * new Vector2(widthRatio, heightRatio);
        // From an edge to the control's centre.
        Vector2 inset = gap + size * zoomRatio / 2;
        float left = inset.X - edge.X, bottom = inset.Y - edge.Y;
        float beyondLeft = -zoomRatio * (gap.X + size.X / 2) - edge.X, beyondRight = edge.X + inset.X;
        Vector3 now = Owner.LocalPosition;
        (float x, float y) = place.type switch
        {
            EPlaceType.LeftTop => (left, -bottom),
            EPlaceType.LeftBottom => (left, bottom),
            EPlaceType.Bottom => (now.X, bottom),
            EPlaceType.RightBottom => (-left, bottom),
            EPlaceType.RightTop => (-left, -bottom),
            EPlaceType.BeyondLeftTop => (beyondLeft, -bottom),
            EPlaceType.BeyongLeft => (beyondLeft, now.Y),
            EPlaceType.BeyondRight => (beyondRight, now.Y),
            EPlaceType.BeyongBottom => (now.X, -inset.Y - edge.Y),
            EPlaceType.BeyongRightBottom => (beyondRight, bottom),
            EPlaceType.StrethHorizontal => (now.X, bottom),
            _ => (0, 0),
        };
        Owner.LocalPosition = new Vector3(x, y, now.Z);
        if (place.type == EPlaceType.StrethHorizontal)
            Owner.LocalScale = new Vector3(Screen.X / DesignSize.X, zoomRatio, 1);
    }

    protected override void OnStarted()
    {
        Vector2 fit = Screen / DesignSize;
        widthRatio = heightRatio = zoomRatio = Math.Min(fit.X, fit.Y);
        MScale();
        MTransform();
    }

    /// <param name="offset">From the anchoring edges, in pixels of the design.</param>
    public record struct Place(EPlaceType type, Vector2 offset);
}
