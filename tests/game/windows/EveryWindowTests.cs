using System.Linq;
using System.Reflection;
using System.Text.RegularExpressions;
using form;
using Tests.game.sim;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>What holds for every window. The cases are the static <see cref="Case"/> arrays of this class, in any of its files.
/// With FOOTHILL_SHOTS set it takes a picture of each; FOOTHILL_CASES narrows it to the names that match a pattern.</summary>
public sealed partial class EveryWindowTests : WindowStage
{
    /// <summary>Enough attempts to sit out the longest scene.</summary>
    private const int MostAttempts = 600;

    private static IEnumerable<Case> Cases =>
        typeof(EveryWindowTests).GetFields(BindingFlags.Static | BindingFlags.NonPublic)
            .SelectMany(member => member.GetValue(null) as Case[] ?? []);

    /// <summary>The wait for an advert shows nothing and ends by itself.</summary>
    [Fact]
    public void ItHasACase() => Assert.Equal([WindowId.Advert], WindowTable.Numbers.Except(Cases.Select(one => one.Window)));

    [Theory]
    [InlineData(Japanese)]
    [InlineData(English)]
    [Trait("Category", "Long")]
    public void ItDrawsInThePlayersLanguageAndCanBeLeftByKeysAloneAndByMouseAlone(string language)
    {
        School(language);
        var school = new GameState();
        var faults = new List<string>();
        string wanted = Environment.GetEnvironmentVariable("FOOTHILL_CASES") ?? "";
        foreach (Case one in Cases.Where(one => Regex.IsMatch(one.Name, wanted)))
        {
            Show(one, school);
            Frames(one.Wait);
            if (language == English)
                faults.AddRange(Texts().Where(IsJapanese).Select(text => $"{one.Name}: \"{text}\" is not translated"));
            Screenshot(one.Name);
            if (!Leaves(one, () => Keys(one.Keys)))
                faults.Add($"{one.Name}: not left by keys");

            Show(one, school);
            if (!Leaves(one, one.Mouse ?? TapBack))
                faults.Add($"{one.Name}: not left by mouse");
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private static void Show(Case one, GameState school)
    {
        CloseAll();
        school.Restore();
        // The pictures that are loaded are no part of the state.
        (IndexImgEvent[0], IndexImgEvent[1]) = (-1, -1);
        Open(one.Open);
        Assert.True(ModeForm == one.Window, $"{one.Name}: window {ModeForm} is open");
    }

    private static bool Leaves(Case one, Action attempt)
    {
        bool IsOpen() => ModeForm == one.Window && IsWindowOpen;

        for (int i = 0; i < MostAttempts && IsOpen(); i++)
            attempt();
        return !IsOpen();
    }

    private static bool IsJapanese(string text) =>
        text.Any(letter => letter is (>= 'ぁ' and <= 'ヺ') or (>= '一' and <= '鿿') or (>= 'ｦ' and <= 'ﾟ'));

    private static void TapAnywhere() => Tap(120, 140);

    /// <summary>A window, or one page or variant of it.</summary>
    /// <param name="Open">Opens it in a new school with a teacher and two students. It may press keys once the window is open:
    /// <c>() => { Open(BudgetWindow.Open); Keys("Right"); }</c>.</param>
    /// <param name="Keys">Leave it; pressed again and again until they do.</param>
    /// <param name="Mouse">The same by mouse; without one, the back button.</param>
    /// <param name="Wait">Frames before it is read.</param>
    private sealed record Case(string Name, int Window, Action Open, string Keys = "Escape", Action? Mouse = null, int Wait = 0);
}
