using System.IO;
using System.Linq;
using Engine;
using form;
using surface;
using Tests.game.sim;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>Base of tests that use the windows of a school as a player does. It always runs whole frames, since drawing changes
/// state. The school's clock is held throughout.</summary>
public abstract class WindowStage : SchoolStage, IMachine
{
    public const string Japanese = "ja", English = "en";

    /// <summary>Names the folder into which <see cref="Screenshot"/> writes; without it no pictures are taken.</summary>
    private static readonly string? ShotFolder = Environment.GetEnvironmentVariable("FOOTHILL_SHOTS");

    private readonly IMachine machine_ = IMachine.Current;
    private readonly HashSet<string> texts_ = [];
    private string language_ = Japanese;

    protected WindowStage()
    {
        IMachine.Current = this;
        Graphics.TextDrawn += Note;
        // The software renderer is far quicker at one pixel to a game pixel.
        Host.SetSize(240, 329);
    }

    /// <summary>The addresses that went to the browser, and the folders that went to the file manager.</summary>
    protected List<string> Links { get; } = [];

    protected bool HasBrowser { get; set; } = true;

    protected static GameView View => SurfaceManager.view_;

    protected static GamePad Pad => SurfaceManager.gpad_;

    int IMachine.ScreenWidth => machine_.ScreenWidth;
    int IMachine.ScreenHeight => machine_.ScreenHeight;
    bool IMachine.Fullscreen { get; set; }
    (string Language, string Country) IMachine.Locale => (language_, language_ == Japanese ? "JP" : "US");
    (int Percent, bool Charging)? IMachine.Battery => null;
    string IMachine.PicturesFolder => machine_.PicturesFolder;

    bool IMachine.OpenLink(string address)
    {
        Links.Add(address);
        return HasBrowser;
    }

    bool IMachine.OpenFolder(string path)
    {
        Links.Add(path);
        return HasBrowser;
    }

    public override void Dispose()
    {
        Graphics.TextDrawn -= Note;
        base.Dispose();
        IMachine.Current = machine_;
        JLocale.Forget();
    }

    /// <summary>Starts the game on a machine of that language, up to the title.</summary>
    protected void StartIn(string language)
    {
        Speak(language);
        Start();
    }

    /// <summary>Founds a school with its first teacher and so many students, and shows its campus.</summary>
    protected void School(string language = Japanese, int students = 2)
    {
        Speak(language);
        NewSchool();
        SkipCeremony();
        for (int i = 0; i < students; i++)
            AddStudent();
        CloseAll();
    }

    /// <summary>Opens a window as its variables stand.</summary>
    protected static void Open(int window) => Open(() => ModeForm = window);

    /// <summary>Opens a window or the menu bar by its opener, and waits until it has grown and takes input.</summary>
    protected static void Open(Action opener)
    {
        opener();
        FramesUntil(static () => !IsWindowOpen || (Top is SubForm host && host.IsAlive()));
        Frames(4);
    }

    /// <summary>Back to the campus, whatever is open.</summary>
    protected static void CloseAll()
    {
        ModeForm = ModeMenu = 0;
        ShowCampus();
        PanelMode = 1;
    }

    /// <summary>Checks the cases of a table, each in the school as it is now: founding one for each would take seconds.</summary>
    protected static void Each<T>(T[] cases, Action<T> check)
    {
        var school = new GameState();
        Assert.All(cases, one =>
        {
            CloseAll();
            school.Restore();
            check(one);
        });
    }

    /// <summary>Presses keys one after the other, such as "Down Down Return". A and S are the soft keys.</summary>
    protected static void Keys(string names)
    {
        foreach (string name in names.Split(' '))
            Press(name);
    }

    /// <summary>Selects until the talk is over; answers all its lines.</summary>
    protected static string ReadTalk()
    {
        Assert.Equal(WindowId.Conversation, ModeForm);
        string[] talk = KaiwaLine;
        string text = string.Join(MyFormBase.Jp ? "" : " ", talk.Where(line => line != ""));
        for (int i = 0; i < talk.Length && ModeForm == WindowId.Conversation && KaiwaLine == talk; i++)
            Press("Return");
        return text;
    }

    /// <summary>Clicks an area that the last drawing registered, where the player sees it.</summary>
    protected static void TapArea(int id, int value = 0)
    {
        TouchComponent? area = View.GetComponent(id, value);
        Assert.True(area is not null, $"window {ModeForm} has no area {id} with the value {value:x}");
        // Margins are uneven and may overlap those of other areas.
        bool isPainted = area.paintX != TouchComponent.PAINT_NONE && area.width < View.GetGameWidth();
        Tap(isPainted ? Math.Clamp(area.paintX + 3, area.x + 1, area.x + area.width - 1) : area.x + area.width / 2,
            isPainted ? Math.Clamp(area.paintY + 3, area.y + 1, area.y + area.height - 1) : area.y + area.height / 2);
    }

    /// <summary>Clicks a place of the view, in game pixels.</summary>
    protected static void Tap(int x, int y) => Click(View, x, y);

    /// <summary>Clicks the button of the right soft key, which has to show a caption.</summary>
    protected static void TapBack()
    {
        Assert.False(string.IsNullOrWhiteSpace(Canvas.GetInstance().GetSoftLabelR()), $"window {ModeForm} has no back button");
        TouchComponent button = SurfaceManager.gpad_.GetComponentId(GamePad.ID_SOFT2)!;
        Click(SurfaceManager.gpad_, button.x + button.width / 2, button.y + button.height / 2);
    }

    /// <summary>Holds the button down at a place of the view; further calls drag.</summary>
    protected static void Hold(int x, int y) => Hold(View, x, y);

    protected static void Release()
    {
        Input.FeedButton(0, false);
        Frames(3);
    }

    /// <summary>The texts that one more frame shows, as the player reads them.</summary>
    protected string[] Texts()
    {
        texts_.Clear();
        Frames(1);
        return [.. texts_];
    }

    /// <summary>Writes NAME-LANGUAGE.png and NAME-LANGUAGE-wide.png, if FOOTHILL_SHOTS names a folder. Frames pass.</summary>
    protected void Screenshot(string name)
    {
        if (ShotFolder is null)
            return;

        (int width, int height) = (Host.Width, Host.Height);
        Directory.CreateDirectory(ShotFolder);
        Shoot(720, 986, "");
        Shoot(1280, 720, "-wide");
        Resize(width, height);

        void Shoot(int shotWidth, int shotHeight, string suffix)
        {
            Resize(shotWidth, shotHeight);
            File.WriteAllBytes(Path.Combine(ShotFolder!, $"{name}-{language_}{suffix}.png"), Host.Screenshot());
        }
    }

    protected static void Resize(int width, int height)
    {
        Host.SetSize(width, height);
        Frames(6);
    }

    private void Speak(string language)
    {
        language_ = language;
        JLocale.Forget();
    }

    private static void Click(SurfaceBase surface, int x, int y)
    {
        Hold(surface, x, y);
        Host.Frame();
        Release();
    }

    private static void Hold(SurfaceBase surface, int x, int y)
    {
        float scale = surface.GetScaleRatio() / 100;
        Input.FeedMouse(surface.GetX() + (x + 0.5f) * scale, surface.GetY() + (y + 0.5f) * scale);
        Input.FeedButton(0, true);
        Host.Frame();
    }

    private void Note(string text, Area place) => texts_.Add(text);
}
