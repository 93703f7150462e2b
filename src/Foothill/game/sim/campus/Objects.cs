using static form.GameForm;

namespace form;

/// <summary>The slots of the drawable objects: figures, facilities and their parts, walls and fences.</summary>
internal static class Objects
{
    /// <summary>The top bar hides this many pixels of the view.</summary>
    private const int BarHeight = 22;

    /// <summary>The lowest free slot, -1 when the campus is full.</summary>
    public static int FirstFree() => Array.IndexOf(ObjecEnabled, (sbyte)0);

    public static int CountFree() => ObjecEnabled.AsSpan().Count((sbyte)0);

    /// <summary>The lowest free slots, fewer than wanted when they run out.</summary>
    public static short[] FreeSlots(int wanted)
    {
        var slots = new List<short>(wanted);
        for (short i = 0; i < ObjecEnabled.Length && slots.Count < wanted; i++)
        {
            if (ObjecEnabled[i] == 0)
                slots.Add(i);
        }

        return slots.ToArray();
    }

    /// <summary>A figure that takes the slot next must not inherit a facility as its owner.</summary>
    public static void Release(int slot)
    {
        ObjecEnabled[slot] = 0;
        ObjecBill[slot] = ObjecKentiku[slot] = 0;
        ClearBalloons(slot);
    }

    public static void ClearBalloons(int slot)
    {
        Array.Clear(ObjecFukidasiTime[slot]);
        Array.Clear(ObjecFukidasiIndex[slot]);
        Array.Clear(ObjecFukidasiPlus[slot]);
    }

    /// <summary>Whether the object shows nothing in this <see cref="BalloonLine"/>.</summary>
    public static bool IsSilent(int slot, int line) => ObjecFukidasiTime[slot][line] == 0;

    /// <summary>Whether any of the object's box lies in the view, below the top bar.</summary>
    public static bool IsOnScreen(int slot) =>
        ObjecX[slot] + ObjecWX[slot] - CameraX > 0 && ObjecX[slot] - CameraX < DisplayX
        && ObjecY[slot] + ObjecWY[slot] - CameraY > BarHeight && ObjecY[slot] - CameraY < DisplayY;
}
