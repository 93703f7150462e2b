using static Playtest.Hands;

namespace Playtest;

/// <summary>What blind input hardly ever gets to: the monkey builds and demolishes at random, dismisses, hires, saves, goes to
/// the title and continues, and lets weeks go by on what it has made of the school. Each deed begins with the way back to the
/// campus from wherever the monkey was.</summary>
internal sealed class Deeds(Random random)
{
    private const int DismissButton = 1, LongestWait = 1500;

    public void DoOne()
    {
        // What the last input began comes to its end first: a click is a key in the next frame, and a view may still fly.
        Session.Frames(12);
        if (MainMode != PlayMode.Playing)
            return;
        Answers.ReturnToCampus();
        Action deed = random.Next(100) switch
        {
            < 15 => Build,
            < 27 => Demolish,
            < 30 => Dismiss,
            < 35 => Staff.Hire,
            < 40 => Growth.BuildClassrooms,
            < 43 => SaveAndContinue,
            < 55 => Visit,
            < 78 => OpenMenu,
            _    => Wait,
        };
        deed();
    }

    private int Any(int count, Func<int, bool> fits) =>
        Enumerable.Range(0, count).Where(fits).OrderBy(_ => random.Next()).FirstOrDefault(-1);

    /// <summary>On or near a facility, where things get in each other's way.</summary>
    private (int X, int Y) AnyCell(int spread)
    {
        int slot = Any(BillMax, static slot => BillEnabled[slot] > 0);
        return (BillPointX[slot] + random.Next(-spread, spread + 1), BillPointY[slot] + random.Next(-spread, spread + 1));
    }

    private void Build() =>
        Use(KentikuPoint[Any(KentikuMax, static slot => KentikuEnabled[slot] >= ResearchState.Buildable)], spread: 4);

    private void Demolish() => Use(FacilityId.Demolish, spread: 1);

    private void Use(int tool, int spread)
    {
        if (!Builder.TakeTool(tool))
            return;
        for (int uses = random.Next(1, 5); uses > 0; uses--)
            Builder.UseAt(AnyCell(spread));
    }

    private void Dismiss()
    {
        if (Any(HumanMax, People.IsTeacher) is not (>= 0 and var teacher) || !Staff.Open(teacher))
            return;
        Steer(Down, static () => StatusY == DismissButton);
        Press(Select);
        Answers.Reply(yes: true);
    }

    private static void SaveAndContinue()
    {
        Title.Save();
        int slot = main.AppData.currentSaveSlot_;
        Title.GoBack();
        Title.Continue(slot);
    }

    private void Visit() =>
        Menus.Visit(Any(BillMax, static slot => BillEnabled[slot] > 0 && Facilities.ModeOf(slot) != FacilityMode.Plant));

    /// <summary>Any row of the menus but the system's, which blind input finds often enough.</summary>
    private void OpenMenu() => Menus.Choose((random.Next(MenuButton.Manage, MenuButton.Lists + 1), random.Next(3)));

    /// <summary>Until an event opens a window, which is then the monkey's.</summary>
    private void Wait()
    {
        for (int ticks = random.Next(LongestWait); ticks > 0 && !IsWindowOpen; ticks--)
            Session.Watch();
    }
}
