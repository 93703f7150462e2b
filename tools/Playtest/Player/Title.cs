using main;
using static Playtest.Hands;

namespace Playtest;

/// <summary>Between the title and a school. The player uses the first save slot.</summary>
internal static class Title
{
    private const int ButtonRow = 3;

    private const int Autosave = 0, ManualSave = 1;

    /// <summary>Founds a school with the names and looks that are offered.</summary>
    public static void Found(int map, int seed)
    {
        if (map > 0)
            MapFieldClear[map - 1] = Math.Max(MapFieldClear[map - 1], 1);
        PointAtRow(0, ManualSave);
        // A slot that is taken asks with the cursor on no. Where it has a save by hand, the second row of its menu starts anew.
        int[] summaries = Session.Data.sysSave_.ints;
        Press(Select);
        if (summaries[AppData.SYSSAVEI_SAVE1_DATE] != -1)
            Array.ForEach([Down, Select, Left, Select], Press);
        else if (summaries[AppData.SYSSAVEI_AUTO1_DATE] != -1)
            Array.ForEach([Left, Select], Press);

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
        PointAtRow(slot, auto ? Autosave : ManualSave);
        if (auto)
            return;
        Press(Select);
        // Going back to an older save is asked about, with the cursor on no.
        if (SlotHistory.IsAutosaveLast(slot))
            Array.ForEach([Select, Left], Press);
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
        if (ModeCaption is CaptionId.ReplaceSave or CaptionId.ReplaceUnsure)
            Answers.Reply(yes: true);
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

    private static void PointAtRow(int slot, int row)
    {
        Press(Select);
        Steer(Right, () => TitleForm.selectSave_ == slot);
        Steer(Down, () => Session.Data.frmTitle_.GetTouchValue(surface.GameView.VALUE_SELECT, 0) == row);
    }
}
