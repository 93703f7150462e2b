using System.Linq;
using form;
using main;
using surface;
using static form.GameForm;

namespace Tests.game.windows;

/// <content>The menus, talks and captions, and the windows of the system.</content>
internal static partial class WindowCases
{
    private static readonly WindowCase[] MenuCases =
    [
        new("bar", WindowId.None, () => ModeMenu = 1),
        new("bar-notices", WindowId.None, BarWithNotices, Mouse: () => Tap(200, 100)),
        new("build", WindowId.Build, () => FromBar("Return")),
        new("build-facilities", WindowId.Build, () => BuildAll("Right Right Down")),
        new("build-scrolled", WindowId.Build, () => BuildAll("Right Right" + string.Concat(Enumerable.Repeat(" Down", 9)))),
        new("build-special", WindowId.Build, () => BuildAll("Left")),
        new("manage", WindowId.ManageMenu, () => FromBar("Down Return")),
        new("campus", WindowId.CampusMenu, () => FromBar("Down Down Return")),
        new("lists", WindowId.ListsMenu, () => FromBar("Up Up Up Return"), "Left", () => Tap(220, 40)),
        new("map", WindowId.Map, () => FromBar("Up Up Return")),
        new("system", WindowId.SystemMenu, () => FromBar("Up Return")),
        new("settings", WindowId.Settings, () => FromBar("Up Return Down Return")),
        new("settings-speed", WindowId.Settings, () => FromBar("Up Return Down Return Down")),
        new("settings-volume", WindowId.Settings, () => FromBar("Up Return Down Return Up")),
        new("help", WindowId.Help, HelpWindow.Open),
        new("score-none", WindowId.HighScore, HighScoreWindow.Open),
        new("score-funds", WindowId.HighScore, RecordFunds),

        new("talk", WindowId.Conversation, () => FromBar("Down Return Return"), "Return", TapAnywhere, Wait: 30),
        new("talk-teacher", WindowId.Conversation, DismissedTeacher, "Return", TapAnywhere, Wait: 30),
        Notice("newspaper", CaptionId.Newspaper),
        Notice("saved", CaptionId.Saved),
        Question("quit", CaptionId.Quit),
        Question("title", CaptionId.BackToTitle),
        Question("skip-event", CaptionId.SkipSchoolEvent),
        Question("leave-points", CaptionId.LeavePoints),
        Question("replace-save", CaptionId.ReplaceSave),
        Question("replace-unsure", CaptionId.ReplaceUnsure),
        Question("dismiss", CaptionId.Dismiss),

        new("new-maps", WindowId.NewSchool, NewSchoolWindow.Open),
        new("new-school", WindowId.NewSchool, () => Founding("Return")),
        new("new-uniform", WindowId.NewSchool, () => Founding("Return Down Right")),
        new("new-student", WindowId.NewSchool, () => Founding("Return Up Return")),
        new("new-long-name", WindowId.NewSchool, LongSchoolName),
        new("new-girl", WindowId.NewSchool, () => Founding("Return Up Return Down Down Right")),

        new("debug", WindowId.Debug, () => ModeForm = WindowId.Debug),
        new("debug-tests", WindowId.Debug, () => (ModeForm, DebugFormY, DebugStatusY) = (WindowId.Debug, 1, 6)),
        new("debug-figure", WindowId.FigureViewer, FigureViewerWindow.Open),
    ];

    private static WindowCase Notice(string name, int caption) =>
        new($"notice-{name}", WindowId.Caption, () => CaptionWindow.Open(caption, WindowId.None), Mouse: TapAnywhere);

    private static WindowCase Question(string name, int caption) => new($"question-{name}", WindowId.Caption, () => Ask(caption), "Return",
        () => TapArea(GameView.ID_DLGSEL, GameView.VALUE_YESNOX | CaptionWindow.No));

    private static void Ask(int caption)
    {
        HumanIndex = Array.IndexOf(HumanSyurui, PersonKind.Teacher);
        AppData.GetInstance().sysSave_.strs[AppData.SYSSAVES_SAVE1_NAME] = SchoolName;
        CaptionWindow.Open(caption, WindowId.None);
    }

    private static void DismissedTeacher()
    {
        Open(() => Ask(CaptionId.Dismiss));
        Keys("Left Return");
    }

    private static void FromBar(string keys)
    {
        Open(() => ModeMenu = 1);
        Keys(keys);
    }

    private static void BarWithNotices()
    {
        (ZyugyoZikkoIndex, ZyugyoZikkoHuman) = (0, 1);
        (KenkyuIndex, KenkyuNow, KenkyuMax) = (KentikuPointIndex[FacilityId.BasketballCourt], 1599, 1600);
        MenuNew[MenuButton.Build] = ModeMenu = 1;
    }

    private static void BuildAll(string keys)
    {
        Array.Fill<sbyte>(KentikuEnabled, 3, 0, KentikuMax);
        SchoolClassMax[0] = SchoolClassMax[1] = 2;
        FromBar("Return " + keys);
    }

    private static void RecordFunds()
    {
        (KirokuName[1], KirokuSuzi[1]) = ("Wolverhampton Hall", 1234567890);
        Open(HighScoreWindow.Open);
        Keys("Left");
    }

    private static void LongSchoolName()
    {
        SchoolName = TypedName.Clean("Wolverhampton Grammar")!;
        Founding("Return");
    }

    private static void Founding(string keys)
    {
        Open(NewSchoolWindow.Open);
        Keys(keys);
    }
}
