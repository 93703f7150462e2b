using Engine;
using surface;
using static Playtest.Hands;

namespace Playtest;

/// <summary>The monkey's keyboard, mouse and window frame.</summary>
internal sealed class Paws(Random random)
{
    /// <summary>Each as often as it is listed. Back is rare, or no window would be seen from within.</summary>
    private static readonly int[] Keys =
    [
        Select, Select, Select, Select, Select, Select, Up, Up, Down, Down, Down, Down, Left, Left, Right, Right, Right,
        LeftSoft, Back, Back, KeyCodes.Escape, KeyCodes.Space, KeyCodes.Backspace, '0', '4', '5', '6', KeyCodes.KeypadMultiply,
    ];

    private static readonly (int Width, int Height)[] Sizes =
        [(Session.Width, Session.Height), (240, 329), (1280, 720), (500, 500), (333, 901), (1919, 401), (481, 640)];

    private static readonly string[] Names =
    [
        "", " ", "////////////////", "||||||||", "<0><1>", "<co=FF0000>", "a\tb", "\\n", "{0}%s", "😀😀😀😀😀😀😀😀😀",
        "WWWWWWWWWWWWWWWWWWWWWWWW",
    ];

    /// <summary>In an English game they would pass for untranslated texts.</summary>
    private static readonly string[] JapaneseNames = [.. Names, "ふもとの学園", "鬱鬱鬱鬱鬱鬱鬱鬱鬱鬱鬱鬱鬱鬱鬱鬱"];

    /// <summary>One input.</summary>
    public void Move()
    {
        Action input = random.Next(1000) switch
        {
            < 450 => () => Hold(Any(Keys), 1),
            < 480 => () => Hold(Any(Keys), random.Next(2, 30)),
            < 510 => PressTwoKeys,
            < 750 => () => Click(InArea()),
            < 840 => () => Click(Anywhere()),
            < 860 => ClickWithKey,
            < 930 => Drag,
            < 960 => TurnWheel,
            < 998 => () => Session.Frames(random.Next(60)),
            _     => Resize,
        };
        input();
    }

    /// <summary>A dialog holds the frame in which it was opened, so it is answered from within.</summary>
    public void AnswerDialog()
    {
        if (Host.Modal is not { } dialog || random.Next(4) != 0)
            return;
        // Yes would mostly end the program.
        if (!dialog.Answer(random.Next(200) == 0 ? "yes" : Any(Language.Japanese ? JapaneseNames : Names)))
            dialog.Cancel();
    }

    private T Any<T>(T[] choices) => choices[random.Next(choices.Length)];

    private (float X, float Y) Anywhere() => (random.Next(-5, Host.Width + 5), random.Next(-5, Host.Height + 5));

    /// <summary>A place in one of the areas that the view or the soft keys offer.</summary>
    private (float X, float Y) InArea()
    {
        SurfaceBase surface = random.Next(12) == 0 ? SurfaceManager.gpad_ : SurfaceManager.view_;
        if (surface.Areas.IsEmpty())
            return Anywhere();
        TouchComponent area = surface.Areas.ElementAt(random.Next(surface.Areas.Size()));
        float scale = surface.GetScaleRatio() / 100;
        return (surface.GetX() + (area.x + random.NextSingle() * area.width) * scale,
            surface.GetY() + (area.y + random.NextSingle() * area.height) * scale);
    }

    private void PressTwoKeys()
    {
        int other = Any(Keys);
        Input.FeedKey(other, true);
        Session.Frames(random.Next(2));
        Hold(Any(Keys), 1);
        Input.FeedKey(other, false);
        Session.Frame();
    }

    /// <summary>Once or twice, and sometimes all within one frame.</summary>
    private void Click((float X, float Y) place)
    {
        Input.FeedMouse(place.X, place.Y);
        for (int clicks = random.Next(1, 3); clicks > 0; clicks--)
        {
            Input.FeedButton(0, true);
            Session.Frames(random.Next(3));
            Input.FeedButton(0, false);
            Session.Frames(random.Next(1, 3));
        }
    }

    private void ClickWithKey()
    {
        (float x, float y) = InArea();
        Input.FeedMouse(x, y);
        Input.FeedButton(0, true);
        Hold(Any(Keys), 1);
        Input.FeedButton(0, false);
        Hold(Any(Keys), 1);
    }

    private void Drag()
    {
        (float X, float Y) from = InArea(), to = Anywhere();
        int steps = random.Next(1, 12);
        Input.FeedMouse(from.X, from.Y);
        Input.FeedButton(0, true);
        for (int i = 1; i <= steps; i++)
        {
            Session.Frame();
            Input.FeedMouse(float.Lerp(from.X, to.X, (float)i / steps), float.Lerp(from.Y, to.Y, (float)i / steps));
        }

        Input.FeedButton(0, false);
        Session.Frame();
    }

    private void TurnWheel()
    {
        (float x, float y) = Anywhere();
        Input.FeedMouse(x, y);
        Input.FeedWheel(random.Next(-3, 4));
        Session.Frame();
    }

    private void Resize()
    {
        (int width, int height) = Any(Sizes);
        Host.SetSize(width, height);
        Session.Frame();
    }
}
