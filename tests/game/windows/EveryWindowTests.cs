using System.Linq;
using System.Text.RegularExpressions;
using Engine;
using form;
using surface;
using Tests.game.sim;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>What holds for every window, looked at in all <see cref="WindowCases"/>.
/// With FOOTHILL_SHOTS set it takes a picture of each; FOOTHILL_CASES narrows it to the names that match a pattern.</summary>
public sealed partial class EveryWindowTests : WindowStage
{
    /// <summary>Enough attempts to sit out the longest scene.</summary>
    private const int MostAttempts = 600;

    private static IEnumerable<WindowCase> Wanted
    {
        get
        {
            string pattern = Environment.GetEnvironmentVariable("FOOTHILL_CASES") ?? "";
            WindowCase[] cases = [.. WindowCases.All.Where(one => Regex.IsMatch(one.Name, pattern))];
            Assert.True(cases.Length > 0, $"no case matches FOOTHILL_CASES={pattern}");
            return cases;
        }
    }

    /// <summary>The wait for an advert shows nothing and ends by itself.</summary>
    [Fact]
    public void ItHasACase()
    {
        int[] missing = [.. Enumerable.Range(0, 200).Except([.. WindowCases.All.Select(one => one.Window), WindowId.Advert]).Where(IsWindow)];
        Assert.True(missing is [], "No case of WindowCases opens window " + string.Join(", ", missing));

        static bool IsWindow(int number)
        {
            ModeForm = number;
            return WindowTable.Current is not null;
        }
    }

    [Theory]
    [InlineData(Japanese)]
    [InlineData(English)]
    [Trait("Category", "Long")]
    public void ItDrawsInThePlayersLanguageAndCanBeLeftByKeysAloneAndByMouseAlone(string language)
    {
        School(language);
        var school = new GameState();
        var faults = new List<string>();
        foreach (WindowCase one in Wanted)
        {
            Show(one, school);
            Frames(one.Wait);
            if (one.Window != WindowId.Scene && RollsDice())
                faults.Add($"{one.Name}: throws the school's dice while nothing happens");
            if (language == English)
                faults.AddRange(Texts().Where(IsJapanese).Select(text => $"{one.Name}: \"{text}\" has no English in data/text"));
            faults.AddRange(Squeezed().Select(text => $"{one.Name}: \"{text}\" is set smaller than the texts beside it"));
            faults.AddRange(BareRows().Select(row => $"{one.Name}: nothing stands in row {row} of the list"));
            Screenshot(one.Name);
            if (!Leaves(one, () => Keys(one.Keys)))
                faults.Add($"{one.Name}: not left by keys");

            Show(one, school);
            if (!Leaves(one, one.Mouse ?? TapBack))
                faults.Add($"{one.Name}: not left by mouse");
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>The texts for which there was no room, so that others on their line are larger. Balloons have a size of their own,
    /// and a player may give the school any name.</summary>
    private static IEnumerable<string> Squeezed()
    {
        HashSet<string> exempt = [.. fukiText.Select(text => MyFormBase.LT(text)), SchoolName.TrimEnd('\b')];
        (string Text, Area Place)[] shown = [.. Shown().Where(one => !exempt.Contains(one.Text))];
        return from one in shown
               where shown.Any(other => other.Place.Height > one.Place.Height && Math.Abs(Middle(other.Place) - Middle(one.Place)) < 3)
               select one.Text;

        static float Middle(Area place) => place.Y + place.Height / 2;
    }

    /// <summary>The texts of one more frame of the game's view and their places in the window, in the order in which they are drawn.
    /// </summary>
    private static List<(string Text, Area Place)> Shown()
    {
        List<(string Text, Area Place)> shown = [];
        void Look(string text, Area place)
        {
            if (SurfaceManagerBase.CurrentSurface == View && !string.IsNullOrWhiteSpace(text))
                shown.Add((text, place));
        }

        Graphics.TextDrawn += Look;
        Frames(1);
        Graphics.TextDrawn -= Look;
        return shown;
    }

    /// <summary>Whether a frame in which nothing happens draws from the school's dice. Then the school would depend on how long the
    /// player looks at the window.</summary>
    private static bool RollsDice()
    {
        Rnd.SetSeed(1);
        Frames(1);
        return Rnd.NextInt() != new JRandom(1).NextInt();
    }

    /// <summary>Where no layout of 240 pixels fits between the soft keys they have their bar, and the windows what it leaves.
    /// </summary>
    [Theory]
    [InlineData(240, 240)]
    [InlineData(320, 240)]
    [InlineData(384, 240)]
    [Trait("Category", "Long")]
    public void NoSoftKeyCoversATextOrTakesATouch(int width, int height)
    {
        School(English);
        Resize(width, height);
        var school = new GameState();
        var faults = new HashSet<string>();
        foreach (WindowCase one in Wanted)
        {
            Show(one, school);
            Frames(one.Wait);
            faults.UnionWith(Shown().Where(text => IsCovered(text.Place))
                .Select(text => $"{one.Name}: a soft key covers \"{text.Text}\""));
            faults.UnionWith(AreasOverKeys().Select(area => $"{one.Name}: area {area.id} takes touches of a soft key"));
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Below most letters the last line of pixels is free.</summary>
    private static bool IsCovered(Area text) => text.Y + text.Height - 1 > View.GetY() + View.GetHeight()
        || SoftKeys().Any(key => Overlap(key.Place, text with { Height = text.Height - 1 }));

    private static IEnumerable<TouchComponent> AreasOverKeys() =>
        from key in SoftKeys()
        from area in Enumerable.Range(0, View.GetComponentLength()).Select(i => View.GetComponent(i))
        where area.GetPriority() > key.Area.GetPriority() && Overlap(key.Place, new Area(area.x, area.y, area.width, area.height))
        select area;

    /// <summary>The soft keys and their pictures, where a pixel of the window is one of the game.</summary>
    private static IEnumerable<(TouchComponent Area, Area Place)> SoftKeys()
    {
        const int Width = 73, Height = 37;
        float unit = Pad.GetScaleRatio() / 100;
        return from key in Enumerable.Range(0, Pad.GetComponentLength()).Select(i => Pad.GetComponent(i))
               where key.id is GamePad.ID_SOFT1 or GamePad.ID_SOFT2
               select (key, new Area(key.paintX * unit, key.paintY * unit, Width * unit, Height * unit));
    }

    private static bool Overlap(Area one, Area other) => one.X < other.X + other.Width && other.X < one.X + one.Width
        && one.Y < other.Y + other.Height && other.Y < one.Y + one.Height;

    private static void Show(WindowCase one, GameState school)
    {
        CloseAll();
        school.Restore();
        // The pictures that are loaded are no part of the state.
        (IndexImgEvent[0], IndexImgEvent[1]) = (-1, -1);
        Open(one.Open);
        Assert.True(ModeForm == one.Window, $"{one.Name}: window {ModeForm} is open");
    }

    private static bool Leaves(WindowCase one, Action attempt)
    {
        bool IsOpen() => ModeForm == one.Window && IsWindowOpen;

        for (int i = 0; i < MostAttempts && IsOpen(); i++)
            attempt();
        return !IsOpen();
    }

    private static bool IsJapanese(string text) =>
        text.Any(letter => letter is (>= 'ぁ' and <= 'ヺ') or (>= '一' and <= '鿿') or (>= 'ｦ' and <= 'ﾟ'));
}
