using System.IO;
using Engine;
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

    /// <summary>Starts the game and founds an open school with so many students: <see cref="FoundOpen"/>.</summary>
    protected void School(string language = Japanese, int students = 2)
    {
        StartIn(language);
        FoundOpen(students);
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

    /// <summary>Clicks the button of the right soft key, which has to show a caption.</summary>
    protected static void TapBack() => TapBack(Click);

    /// <summary>The same with <see cref="Click"/> or <see cref="Touch"/>.</summary>
    protected static void TapBack(Action<SurfaceBase, int, int> press)
    {
        Assert.False(string.IsNullOrWhiteSpace(Canvas.GetInstance().GetSoftLabelR()), $"window {ModeForm} has no back button");
        TouchComponent button = Pad.GetComponentId(GamePad.ID_SOFT2)!;
        press(Pad, button.x + button.width / 2, button.y + button.height / 2);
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

    private void Note(string text, Area place) => texts_.Add(text);
}
