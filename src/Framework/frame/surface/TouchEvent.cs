using System.Globalization;
using System.Runtime.CompilerServices;

namespace moriv.vanta.surface;

/// <summary>One recognised gesture on one touch area, handed to its surface's <c>OnTouchEvent</c>.
/// The surface pools its events: one is valid until that surface's next dispatch, so whoever needs it longer copies
/// its fields.</summary>
public sealed class TouchEvent
{
    public const int TYPE_DOWN        = 0;
    public const int TYPE_UP          = 1;
    public const int TYPE_ENTER       = 2;
    public const int TYPE_LEAVE       = 3;
    public const int TYPE_MOVE        = 4;
    public const int TYPE_CLICK       = 5;
    public const int TYPE_LOST        = 6;
    public const int TYPE_DRAG        = 7;
    public const int TYPE_GRID_DRAG   = 8;
    public const int TYPE_CELL_DRAG   = 9;
    public const int TYPE_CANCEL      = 10;
    public const int TYPE_PINCH_START = 11;
    public const int TYPE_PINCH       = 12;
    public const int TYPE_ON          = 13;

    public int type;

    /// <summary>The pointer's local position at this dispatch; 0 for <see cref="TYPE_CANCEL"/>.</summary>
    public int x, y;

    /// <summary>Drag: offset from the start point. Grid drag: whole steps crossed. Cell drag: column and row.</summary>
    public int dx, dy;

    /// <summary>The pointer's speed in screen pixels a second.</summary>
    public float speedX, speedY;

    /// <summary>Pinch: by how many local pixels the two pointers' distance changed.</summary>
    public int pinch;

    /// <summary>Pinch: both pointers' screen positions when the pinch began, and now.</summary>
    public int[][]? pinchPointBegin_, pinchPointNow_;

    /// <summary>The area concerned; every event that reaches a handler has one.</summary>
    public TouchComponent component = null!;

    public TouchEvent()
    {
    }

    public TouchEvent(int type, TouchComponent component)
    {
        this.type = type;
        this.component = component;
    }

    public void Init()
    {
        type = x = y = dx = dy = pinch = 0;
        speedX = speedY = 0;
        component = null!;
        ClearPoints(pinchPointBegin_);
        ClearPoints(pinchPointNow_);
    }

    /// <summary>Whether the pointer is on the area after an event of this type.</summary>
    public static bool IsPositive(int type) =>
        type is TYPE_DOWN or TYPE_ENTER or TYPE_MOVE or TYPE_DRAG or TYPE_GRID_DRAG or TYPE_CELL_DRAG;

    public bool IsPositive() => IsPositive(type);

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    public override string ToString()
    {
        string area = component is null ? ":component=" : string.Create(CultureInfo.InvariantCulture,
            $" ({component.id},{component.value})");
        return "TouchEvent:" + TypeName() + area;
    }

    private string TypeName() => type switch
    {
        TYPE_DOWN => nameof(TYPE_DOWN),
        TYPE_UP => nameof(TYPE_UP),
        TYPE_ENTER => nameof(TYPE_ENTER),
        TYPE_LEAVE => nameof(TYPE_LEAVE),
        TYPE_MOVE => nameof(TYPE_MOVE),
        TYPE_CLICK => nameof(TYPE_CLICK),
        TYPE_LOST => nameof(TYPE_LOST),
        TYPE_DRAG => nameof(TYPE_DRAG),
        TYPE_GRID_DRAG => nameof(TYPE_GRID_DRAG),
        TYPE_CELL_DRAG => nameof(TYPE_CELL_DRAG),
        TYPE_CANCEL => nameof(TYPE_CANCEL),
        TYPE_ON => nameof(TYPE_ON),
        _ => string.Create(CultureInfo.InvariantCulture, $"NONE[{type}]"),
    };

    private static void ClearPoints(int[][]? points)
    {
        if (points is null)
            return;

        foreach (int[] point in points)
            Array.Clear(point);
    }
}
