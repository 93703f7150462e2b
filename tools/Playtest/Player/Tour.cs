using static Playtest.Hands;

namespace Playtest;

/// <summary>Once a year the player looks at the campus and leafs through the windows that decide nothing.</summary>
internal static class Tour
{
    /// <summary>The week of the year, in the second term.</summary>
    public const int Week = 37;

    /// <summary>Each stop, and the keys that turn its pages.</summary>
    private static readonly ((int Button, int Row) Item, int[] Keys)[] Stops =
    [
        (Menus.SchoolInfo, [Right, Right]),
        (Menus.Budget,     [Right, Right]),
        (Menus.Spots,      [.. Enumerable.Repeat(Right, 12)]),
        (Menus.Classes,    [LeftSoft, Right]),
        (Menus.Students,   [Select, Down, Down, Down, Back, Right, Select]),
        (Menus.Teachers,   [Select, Right]),
        (Menus.Settings,   []),
        (Menus.Help,       []),
        (Menus.HighScore,  []),
    ];

    public static void Take()
    {
        LookAtCampus();
        foreach (((int Button, int Row) item, int[] keys) in Stops)
        {
            Menus.Choose(item);
            foreach (int key in keys.TakeWhile(static _ => ModeForm is not (WindowId.None or WindowId.Conversation)))
                Press(key);
        }

        Menus.Open(MenuButton.Map);
        ReadBuildMenu();
        VisitFacilities();
    }

    /// <summary>Around the first classroom, also in a wide window.</summary>
    private static void LookAtCampus()
    {
        Menus.Locate(KaishaPList[FacilityId.FirstYearRoom][0]);
        Answers.ReturnToCampus();
        Album.Take("Campus");
        Session.Resize(1600, 658);
        Session.Frames(5);
        Album.Take("CampusWide");
        Session.Resize(Session.Width, Session.Height);
        Session.Frames(5);
    }

    private static void ReadBuildMenu()
    {
        Menus.Open(MenuButton.Build);
        Steer(Right, static () => FormX == 1);
        Press(LeftSoft);
    }

    /// <summary>The first farm or hut, and the facility that was built last.</summary>
    private static void VisitFacilities()
    {
        int[] standing = [.. Enumerable.Range(0, BillMax).Where(slot => Facilities.IsFinished(slot)
            && Facilities.ModeOf(slot) is FacilityMode.Ordinary or FacilityMode.Pool && !Facilities.IsStaffRoom(slot))];
        foreach (int slot in standing.Where(slot => FacilityId.IsAnimalHut(Facilities.IdOf(slot))
            || Facilities.IdOf(slot) == FacilityId.Farm).Take(1).Union(standing.TakeLast(1)))
        {
            if (!Menus.Visit(slot))
                continue;
            Press(Down);
            Press(LeftSoft);
        }
    }
}
