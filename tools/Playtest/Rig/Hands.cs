using Engine;

namespace Playtest;

/// <summary>The keys, as a player presses them.</summary>
internal static class Hands
{
    public const int Select = KeyCodes.Return, LeftSoft = 'a', Back = 's';
    public const int Up = KeyCodes.Up, Down = KeyCodes.Down, Left = KeyCodes.Left, Right = KeyCodes.Right;

    /// <summary>More than the longest list has rows.</summary>
    private const int MostSteps = 200;

    /// <summary>Frames in which a player reads what lies behind a talk.</summary>
    public const int ReadingFrames = Canvas.ReadingTime / 50;

    /// <summary>Looks at what is on screen, then presses.</summary>
    public static void Press(int key)
    {
        Session.WaitFor(static () => Session.Top?.IsAlive() == true && (Session.Top is SubForm || !IsWindowOpen), "the window");
        Album.Look();
        // Where select acts at once, it means nothing to a press that comes too soon.
        if (key == Select && Session.Top is SubForm { ActsAtOnce: true })
            Session.Frames(ReadingFrames);
        Hold(key, 1);
    }

    public static void Hold(int key, int frames)
    {
        Input.FeedKey(key, true);
        try
        {
            Session.Frames(frames);
        }
        finally
        {
            Input.FeedKey(key, false);
        }

        Session.Frame();
    }

    /// <summary>Presses a key until a cursor is where it should be.</summary>
    public static void Steer(int key, Func<bool> isThere)
    {
        for (int i = 0; !isThere(); i++)
        {
            if (i == MostSteps)
                throw new RuleBroken("the keys don't bring the cursor to its place");
            Press(key);
        }
    }

    /// <summary>Chooses an entry of a <see cref="ScrollList"/>.</summary>
    public static void ChooseEntry(int entry)
    {
        Steer(Down, () => ScrollList.IsOnEntry && ScrollList.Entry == entry);
        Press(Select);
    }

    /// <summary>Chooses an entry of a <see cref="PagedList"/>.</summary>
    public static void ChooseOnPage(int entry)
    {
        int place = Array.IndexOf(List, entry, 0, ListMax);
        Steer(Right, () => StatusX == place / PagedList.Rows);
        Steer(Down, () => StatusY == place % PagedList.Rows);
        Press(Select);
    }

    /// <summary>Leafs through the person window to somebody.</summary>
    public static void TurnTo(int person) => Steer(Right, () => SeitoList[StatusX] == person);
}
