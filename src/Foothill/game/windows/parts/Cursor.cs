using surface;
using static form.GameForm;
using static form.GameWindow;

namespace form;

/// <summary>How a cursor moves, looks and confirms, the same in every window.</summary>
internal static class Cursor
{
    /// <summary>-1 for up, 1 for down, otherwise 0; a held key repeats.</summary>
    public static int StepDown => Step(Canvas.KEY_UP, Canvas.KEY_DOWN);

    /// <summary>-1 for left, 1 for right, otherwise 0; a held key repeats.</summary>
    public static int StepAcross => Step(Canvas.KEY_LEFT, Canvas.KEY_RIGHT);

    /// <summary>Moves over rows by up and down, round at both ends. True when a key asked for it.</summary>
    public static bool Wrap(ref int row, int count) => Move(ref row, StepDown, count);

    /// <summary>Moves over columns or pages by left and right, round at both ends. True when a key asked for it.</summary>
    public static bool WrapAcross(ref int column, int count) => Move(ref column, StepAcross, count);

    /// <summary>Moves a value on by left and right, and by the select key to the next one. True when a key asked for it.</summary>
    public static bool Turn(ref int value, int count) => Move(ref value, Select() ? 1 : StepAcross, count);

    /// <summary>The same for settings: a press leads round, but a key that is held stops at the end.</summary>
    public static bool TurnToEnd(ref int value, int count)
    {
        bool isPress = Keys.CheckKeyPulse(Canvas.KEY_LEFT | Canvas.KEY_RIGHT);
        return (isPress || (value + StepAcross >= 0 && value + StepAcross < count)) && Turn(ref value, count);
    }

    /// <summary>Uses up a press of the select key.</summary>
    public static bool Select() => Keys.CheckKeyPulse(Canvas.KEY_SELECT);

    /// <summary>The same where a developer may hurry on by holding 6.</summary>
    public static bool SelectOrHurry() => Select() || (Config.DEBUG_CMD && Keys.CheckKeyState(Canvas.KEY_6));

    /// <summary>Uses up a press of the right soft key.</summary>
    public static bool Back() => Keys.CheckKeyPulse(Canvas.KEY_SOFT2);

    public static void DrawBar(Graphics g, int x, int y, int width, int height = 14) =>
        g.Highlight(WindowColours.CursorBar, x, y, width, height);

    /// <summary>The hand. It sways over <paramref name="places"/> pixels, by one every <paramref name="frames"/>.</summary>
    public static void DrawHand(Graphics g, int x, int y, int frames = 6, int places = 3) =>
        g.DrawImage(imgMain, x + KeyAnimeT / frames % places, y, 66, 0, 16, 10);

    /// <summary>The blinking mark that says that a page is complete.</summary>
    public static void DrawPageEnd(Graphics g, int x, int y)
    {
        if (KeyAnimeT / 8 % 2 == 1)
            g.DrawImage(imgMain, x, y, 60, 0, 6, 3);
    }

    /// <summary>A button or row: a click on it moves the cursor to <paramref name="row"/> and selects.</summary>
    public static void AddButton(Graphics g, int x, int y, int width, int row = 0, int height = 14) =>
        GameView.AddTouch(g, GameView.ID_DLGSEL, x, y, width, height, GameView.VALUE_SELECT | row);

    /// <summary>A click anywhere selects.</summary>
    public static void AddAnywhere() => GameView.AddTouch(GameView.ID_DLGCMD);

    private static int Step(int back, int forth) => (Keys.CheckKeyRepeat(forth) ? 1 : 0) - (Keys.CheckKeyRepeat(back) ? 1 : 0);

    private static bool Move(ref int place, int step, int count)
    {
        if (step == 0 || count < 1)
            return false;
        place = (place + step + count) % count;
        return true;
    }
}
