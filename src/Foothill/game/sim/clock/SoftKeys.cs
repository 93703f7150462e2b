using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>What the two soft keys say on the campus and in each window.</summary>
internal static class SoftKeys
{
    /// <summary>The number kept for the online ranking, and its page with the table.</summary>
    private const int Ranking = 100, RankingTable = 2;

    /// <summary>Captions that lead back under another word, so that the back key presses them too.</summary>
    private static readonly string[] BackCaptions = ["閉じる", "中止"];

    private static readonly (string, string) None = ("", "");

    private static bool IsOnTitle => MainMode == PlayMode.Title;

    public static (string Left, string Right) Choose() => IsScreenFree ? OnCampus() : InWindow();

    public static void RegisterBackCaptions(Canvas canvas)
    {
        foreach (string caption in BackCaptions)
            canvas.RegistBackSoftLabel(caption);
    }

    public static void UnregisterBackCaptions(Canvas canvas)
    {
        foreach (string caption in BackCaptions)
            canvas.UnregistBackSoftLabel(caption);
    }

    private static (string, string) OnCampus() => PointerMode switch
    {
        CursorMode.Free => (LT("セーブ"), LT("メニュー")),
        CursorMode.Building when KentikuStep == 1 => ("", LT("中止")),
        CursorMode.Building or CursorMode.Following => BackAnd(""),
        _ => None,
    };

    /// <summary>The first rule that fits decides.</summary>
    private static (string, string) InWindow() => ModeForm switch
    {
        WindowId.Caption when ModeCaption >= CaptionId.FirstQuestion => None,
        WindowId.Conversation or WindowId.Event or WindowId.ApplicantChange or WindowId.StrayDog or WindowId.Scene
            or WindowId.LevelUp or WindowId.ClearPoints or WindowId.TeacherPoints or WindowId.Advert => None,

        WindowId.SystemMenu => ("ｻｲﾄ", "戻る"),
        WindowId.None when ModeMenu == 1 => ("ｻｲﾄ", "戻る"),
        WindowId.Classroom => BackAnd(LT("切替")),
        WindowId.Facility => BackAnd(Explain(BillKentiku[BillIndex])),
        WindowId.FacilityDetails => BackAnd(Explain(KentikuIndex)),
        WindowId.None when IsOnTitle => None,
        WindowId.Person when FormX == 0 => BackAnd(LT("追跡")),
        WindowId.Person => FormX is 2 or 3 or 4 ? BackAnd("") : None,
        WindowId.TestResults => ("", LT("閉じる")),
        Ranking when NetPage == RankingTable => BackAnd(LT(NetPageZibun == 0 ? "上位" : "自分")),
        WindowId.Build when FormX != 0 => BackAnd(LT("詳細")),
        _ => BackAnd(""),
    };

    private static (string, string) BackAnd(string left) => (left, LT("戻る"));

    /// <summary>Trees, gates and the staff room have no explanation.</summary>
    private static string Explain(int typeSlot) =>
        KentikuMode[typeSlot] is FacilityMode.Plant or FacilityMode.Gate || KentikuPoint[typeSlot] == FacilityId.StaffRoom
            ? ""
            : LT("説明");
}
