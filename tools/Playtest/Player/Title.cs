using static Playtest.Hands;

namespace Playtest;

/// <summary>Between the title and a school. The player uses the first save slot.</summary>
internal static class Title
{
    private const int ButtonRow = 3;

    /// <summary>Founds a school with the names and looks that are offered.</summary>
    public static void Found(int map, int seed)
    {
        if (map > 0)
            MapFieldClear[map - 1] = Math.Max(MapFieldClear[map - 1], 1);
        OpenSlots(0);
        Press(Select);
        if (ModeForm != WindowId.NewSchool)
        {
            // The slot is taken. Its menu offers to start anew in the second row, and asks with the cursor on no.
            Array.ForEach([Down, Select, Left, Select], Press);
        }

        Session.WaitFor(static () => ModeForm == WindowId.NewSchool, "the choice of the map");
        ChooseEntry(map);
        Steer(Down, static () => StatusY == ButtonRow);
        Press(Select);
        Steer(Down, static () => StatusY == ButtonRow);
        Session.LoadDice(seed);
        Press(Select);
        WaitForSchool();
    }

    /// <summary>Goes up to the key that loads the school: <see cref="Select"/> is still to be pressed.</summary>
    public static void PointAtSave(bool auto, int slot = 0)
    {
        OpenSlots(slot);
        Press(auto ? Up : Select);
    }

    public static void Continue(int slot = 0)
    {
        PointAtSave(auto: false, slot);
        Press(Select);
        WaitForSchool();
    }

    public static void Save()
    {
        Menus.Choose(Menus.Save);
        if (ModeForm != WindowId.Caption || ModeCaption != CaptionId.Saved)
            throw new RuleBroken("the game was not saved");
        Press(Select);
    }

    public static void GoBack()
    {
        Menus.Choose(Menus.Title);
        Answers.Reply(yes: true);
        Session.WaitFor(static () => Session.IsOnTitle, "the title");
    }

    public static void WaitForSchool() => Session.WaitFor(
        static () => FormManager.GetInstance().GetDownForm() is GameForm game && game.IsAlive(), "the campus");

    private static void OpenSlots(int slot)
    {
        Press(Select);
        Steer(Right, () => TitleForm.selectSave_ == slot);
    }
}
