using System.Linq;
using Engine;
using form;
using surface;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>Lets time pass in the running game and plays it by keys and clicks. It always runs whole frames, since drawing changes
/// state. What it waits for in vain, or doesn't find, is an <see cref="InvalidOperationException"/>.</summary>
internal static partial class Stagehand
{
    /// <summary>Frames in which a player reads what lies behind a talk.</summary>
    public const int ReadingFrames = Canvas.ReadingTime / 50;

    private const int Patience = 2000;

    private static FormBase? Top => FormManager.GetInstance().GetTopForm();

    public static GameView View => SurfaceManager.view_;

    public static void Frames(int count)
    {
        for (int i = 0; i < count; i++)
            Host.Frame();
    }

    public static void FramesUntil(Func<bool> condition)
    {
        for (int i = 0; i < Patience && !condition(); i++)
            Host.Frame();
        Require(condition(), "still at " + Top);
    }

    /// <summary>Presses a key for one frame.</summary>
    public static void Press(string key)
    {
        Input.FeedKey(KeyCodes.ByName(key), true);
        Host.Frame();
        Input.FeedKey(KeyCodes.ByName(key), false);
        Host.Frame();
    }

    /// <summary>Presses keys one after the other, such as "Down Down Return". A and S are the soft keys.</summary>
    public static void Keys(string names)
    {
        foreach (string name in names.Split(' '))
            Press(name);
    }

    /// <summary>Opens a window as its variables stand.</summary>
    public static void Open(int window) => Open(() => ModeForm = window);

    /// <summary>Opens a window or the menu bar by its opener, and waits until it has grown and takes input.</summary>
    public static void Open(Action opener)
    {
        opener();
        FramesUntil(static () => !IsWindowOpen || (Top is SubForm host && host.IsAlive()));
        Frames(4);
    }

    /// <summary>Selects until the talk is over and the select key means something again; answers all its lines.</summary>
    public static string ReadTalk()
    {
        Require(ModeForm == WindowId.Conversation, $"window {ModeForm} is no talk");
        string[] talk = KaiwaLine;
        string text = string.Join(MyFormBase.Jp ? "" : " ", talk.Where(line => line != ""));
        for (int i = 0; i < talk.Length && ModeForm == WindowId.Conversation && KaiwaLine == talk; i++)
            Press("Return");
        Frames(ReadingFrames);
        return text;
    }

    /// <summary>Clicks an area that the last drawing registered, where the player sees it.</summary>
    public static void TapArea(int id, int value = 0)
    {
        TouchComponent area = View.GetComponent(id, value)
            ?? throw new InvalidOperationException($"window {ModeForm} has no area {id} with the value {value:x}");
        // Margins are uneven and may overlap those of other areas.
        bool isPainted = area.paintX != TouchComponent.PAINT_NONE && area.width < View.GetGameWidth();
        Tap(isPainted ? Math.Clamp(area.paintX + 3, area.x + 1, area.x + area.width - 1) : area.x + area.width / 2,
            isPainted ? Math.Clamp(area.paintY + 3, area.y + 1, area.y + area.height - 1) : area.y + area.height / 2);
    }

    /// <summary>Clicks a place of the view, in game pixels.</summary>
    public static void Tap(int x, int y) => Click(View, x, y);

    public static void Click(SurfaceBase surface, int x, int y)
    {
        Hold(surface, x, y);
        Host.Frame();
        Release();
    }

    /// <summary>Clicks, and the next click can follow at once.</summary>
    public static void QuickClick(SurfaceBase surface, int x, int y)
    {
        Hold(surface, x, y);
        Input.FeedButton(0, false);
        Host.Frame();
    }

    /// <summary>Taps with a finger.</summary>
    public static void Touch(SurfaceBase surface, int x, int y)
    {
        QuickTouch(surface, x, y);
        Frames(3);
    }

    /// <summary>Taps with a finger, and the next tap can follow at once.</summary>
    public static void QuickTouch(SurfaceBase surface, int x, int y)
    {
        (float left, float top) = InWindow(surface, x, y);
        foreach (TouchPhase phase in new[] { TouchPhase.Began, TouchPhase.Ended })
        {
            Host.FrameStarting += Feed;
            Host.Frame();
            Host.FrameStarting -= Feed;

            void Feed() => Input.FeedTouch(0, left, top, phase);
        }
    }

    /// <summary>Holds the button down at a place of the view; further calls drag.</summary>
    public static void Hold(int x, int y) => Hold(View, x, y);

    public static void Release()
    {
        Input.FeedButton(0, false);
        Frames(3);
    }

    public static void Hold(SurfaceBase surface, int x, int y)
    {
        (float left, float top) = InWindow(surface, x, y);
        Input.FeedMouse(left, top);
        Input.FeedButton(0, true);
        Host.Frame();
    }

    private static (float Left, float Top) InWindow(SurfaceBase surface, int x, int y)
    {
        float scale = surface.GetScaleRatio() / 100;
        return (surface.GetX() + (x + 0.5f) * scale, surface.GetY() + (y + 0.5f) * scale);
    }

    private static void Require(bool holds, string otherwise)
    {
        if (!holds)
            throw new InvalidOperationException(otherwise);
    }
}
