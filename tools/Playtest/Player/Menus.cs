using static Playtest.Hands;

namespace Playtest;

/// <summary>The ways through the menus.</summary>
internal static class Menus
{
    public static readonly (int Button, int Row)
        Tasks = (MenuButton.Manage, 0), Research = (MenuButton.Manage, 1), Classes = (MenuButton.Manage, 2),
        SchoolInfo = (MenuButton.Campus, 0), Budget = (MenuButton.Campus, 1), Spots = (MenuButton.Campus, 2),
        Students = (MenuButton.Lists, 0), Teachers = (MenuButton.Lists, 1), Buildings = (MenuButton.Lists, 2),
        Save = (MenuButton.System, 0), Settings = (MenuButton.System, 1), Help = (MenuButton.System, 2),
        HighScore = (MenuButton.System, 3), Title = (MenuButton.System, 4);

    /// <summary>Ticks in which the camera reaches a facility and the cursor finds it.</summary>
    private const int GlideFrames = 12;

    /// <summary>Presses a button of the menu bar, from wherever the player is.</summary>
    public static void Open(int button)
    {
        // An event may open its window in the very tick of the key.
        do
        {
            Answers.ReturnToCampus();
            Hold(Back, 1);
        }
        while (ModeMenu == 0 || ModeForm != WindowId.None);

        Steer(MenuSubY < button ? Down : Up, () => MenuSubY == button);
        Press(Select);
    }

    public static void Choose((int Button, int Row) item)
    {
        Open(item.Button);
        Steer(Down, () => StatusY == item.Row);
        Press(Select);
    }

    /// <summary>False when the deputy head had an objection.</summary>
    public static bool Open((int Button, int Row) item, int window)
    {
        Choose(item);
        return Answers.ReadOnTo(window);
    }

    /// <summary>Has the camera go to a facility.</summary>
    public static void Locate(int facilitySlot)
    {
        Choose(Buildings);
        ChooseEntry(BillKentiku[facilitySlot]);
        ChooseEntry(facilitySlot);
        Session.Frames(GlideFrames);
    }

    /// <summary>Opens a facility's window. False when an event or a passer-by came between.</summary>
    public static bool Visit(int facilitySlot)
    {
        Locate(facilitySlot);
        if (!Session.IsOnCampus)
            return false;
        Press(Select);
        return ModeForm == WindowId.Facility && BillIndex == facilitySlot;
    }
}
