namespace form;

/// <summary>What windows and events ask of the school: scenes, chances, rankings and their reports.</summary>
public partial class GameForm
{
    /// <summary>Opens the scene window. <paramref name="TMode"/>: 0 a lesson or school event, 1 a ceremony, 2 a task for the
    /// student HumanIndex, 3 a challenge; <paramref name="TIndex"/> is its slot.</summary>
    public static void StartScene(int TMode, int TIndex) => SceneStart.Begin(TMode, TIndex);

    /// <summary>A student's chance in percent to pass the next level of a task.</summary>
    public static int CallHuamnKadaiPer(int THumanIndex, int TKadaiIndex) => Chances.OfTask(THumanIndex, TKadaiIndex);

    /// <summary>A student's chance in percent to reach the career in slot <paramref name="TIndex"/>. <paramref name="TMode"/> 0
    /// is the chance as shown, which is never certain; any other that of the exam, which is harder on long shots.</summary>
    public static int CallHuamnDreamPer(int THumanIndex, int TIndex, int TMode)
    {
        if (!CareerId.IsRealGoal(DreamPoint[TIndex]))
            return 100;

        int points = Chances.CareerPoints(THumanIndex, TIndex);
        if (TMode == 0)
            return Math.Clamp(points, 0, 99);
        return points is > 5 and <= 40 ? Math.Max(points * 60 / 100, 5) : Math.Clamp(points, 0, 100);
    }

    /// <summary>Prepares a change of the applicants: TUp is the change and TMax its limit, by group and sex.</summary>
    public static void CallNinkiUp(
        int TUp00, int TUp01, int TMax00, int TMax01, int TUp10, int TUp11, int TMax10, int TMax11,
        int TUp20, int TUp21, int TMax20, int TMax21, int TUp30, int TUp31, int TMax30, int TMax31) =>
        Popularity.Change(
            [TUp00, TUp01, TUp10, TUp11, TUp20, TUp21, TUp30, TUp31],
            [TMax00, TMax01, TMax10, TMax11, TMax20, TMax21, TMax30, TMax31]);

    /// <summary>Ranks the students by the last exam and reports the school's place; then the history of grades opens.</summary>
    public static void CallSikenNext()
    {
        Exams.RankStudents();
        Exams.ReportRank();
    }

    /// <summary>Gives the teacher ZyuminIndex the points of SenseiUpPoint; HumanIndex says thanks.</summary>
    public static void CallEndPointUp()
    {
        short[] scores = ZyuminKamokuNow[ZyuminIndex];
        for (int subject = 0; subject < scores.Length; subject++)
            scores[subject] = (short)Math.Min(scores[subject] + SenseiUpPoint[subject], 100);
        Speech.ByPerson(HumanIndex, LT(
            "ありがとうございました!!|教育に対する情熱がみるみる湧き出てきました。/"
            + "今後は生徒達を早くこの水準に高められるよう頑張ります!!"));
    }

    /// <summary>The deputy head explains the placed facility BillIndex (<see cref="FacilityTalk.AboutPlaced"/>) or the
    /// type KentikuIndex (<see cref="FacilityTalk.AboutType"/>); then the window that asked comes back.</summary>
    public static void CallKentikuSetumei(int TMode)
    {
        bool isPlaced = TMode == FacilityTalk.AboutPlaced;
        if (isPlaced)
            KentikuIndex = BillKentiku[BillIndex];
        AddKaiwa(isPlaced ? FacilityTalk.Of(YieldOf.Placed, BillIndex) : FacilityTalk.Of(YieldOf.Type, KentikuIndex), ModeForm);
    }
}
