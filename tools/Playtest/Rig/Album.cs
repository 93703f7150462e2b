using System.IO;
using Engine;

namespace Playtest;

/// <summary>Pictures of each kind of window, page and scene at first sight. The player stops to look whether or not a picture
/// is taken, so that a game goes the same way with and without them.</summary>
internal static class Album
{
    /// <summary>Time for a window to open and for its text to appear.</summary>
    private const int Patience = 64;

    /// <summary>A scene is shown as it begins, in full swing, and at its end.</summary>
    private const int SceneInSwing = 150;

    private static readonly HashSet<(int Window, int Kind, int Page, int Part)> Seen = [];

    private static readonly Dictionary<int, string> WindowNames =
        typeof(WindowId).GetFields().ToDictionary(field => (int)field.GetRawConstantValue()!, field => field.Name);

    /// <summary>Where the pictures go; without one, none are taken.</summary>
    public static string? Folder { get; set; }

    public static int WindowsSeen => Seen.Select(sight => sight.Window).Distinct().Count();

    public static string NameOf(int window) => window == WindowId.None ? "MenuBar" : WindowNames[window];

    public static void Look()
    {
        if (!IsWindowOpen)
            return;
        int window = ModeForm;
        (int kind, int page, int part) = Variant();
        if (!Seen.Add((window, kind, page, part)))
            return;
        Session.Frames(Patience);
        Take($"{NameOf(window)}-{kind}-{page}-{part}");
    }

    /// <summary>Lets everything be new again.</summary>
    public static void Forget() => Seen.Clear();

    /// <summary>Two frames pass.</summary>
    public static void Take(string name)
    {
        bool drops = Gpu.DropsDraws;
        Gpu.DropsDraws = drops && Folder is null;
        Session.Frames(2);
        Gpu.DropsDraws = drops;
        if (Folder is null)
            return;
        Directory.CreateDirectory(Folder);
        File.WriteAllBytes(Path.Combine(Folder, $"{name}-week{TimeDay}.png"), Host.Screenshot());
    }

    /// <summary>What makes the open window look different from its other appearances.</summary>
    private static (int Kind, int Page, int Part) Variant() => ModeForm switch
    {
        WindowId.Conversation => (Math.Min(KaiwaFaceG, 0) + 2, KaiwaNextAction, KaiwaMoforiForm),
        WindowId.Caption => (ModeCaption, 0, 0),
        WindowId.Event => (IndexImgEvent[0], EventActionMode, Math.Min(KaiwaPage, 1)),
        WindowId.Scene => (SceneMode, SceneGraph, FormUnload == 1 ? 2 : SceneTime >= SceneInSwing ? 1 : 0),
        WindowId.Newspaper => (EventSuzi, KaiwaPage, 0),
        WindowId.Person => (FormPageNow, FormX, FormY),
        WindowId.List => (FormPageNow, FormX, 0),
        WindowId.Facility => (Facilities.IdOf(BillIndex), FormY, 0),
        WindowId.NewSchool => (FormPageNow, 0, 0),
        WindowId.LevelUp or WindowId.FacilityDetails => (KentikuPoint[KentikuIndex], 0, 0),
        WindowId.ResearchConfirm => (KentikuPoint[KentikuIndex], FormPageNow, 0),
        WindowId.ClearPoints => (FormX, 0, 0),
        WindowId.Build or WindowId.Classroom => (SchoolStar, FormX, 0),
        WindowId.SchoolInfo or WindowId.Budget or WindowId.TestResults or WindowId.SpecialLesson or WindowId.SchoolEvent
            => (SchoolStar, StatusX, 0),
        WindowId.SpotDictionary => (StatusX, 0, 0),
        WindowId.Help or WindowId.Settings or WindowId.SystemMenu or WindowId.ListsMenu or WindowId.CampusMenu
            or WindowId.ManageMenu => (0, 0, 0),
        _ => (SchoolStar, 0, 0),
    };
}
