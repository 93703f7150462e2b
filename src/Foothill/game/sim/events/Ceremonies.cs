using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The great days of the school year. Each is introduced by the deputy head; the scene that follows finds its
/// students in List.</summary>
internal static class Ceremonies
{
    private const int FirstYear = 0;

    public static void HoldEntrance()
    {
        int newcomers = CountNewcomers();
        Print($"入学式開始　前{SchoolSeitoMax[FirstYear] - 4}");
        Print($"入学式開始　後{newcomers}人");
        for (int i = 0; i < newcomers; i++)
            CallNyugakuZyumin(-1, FirstYear);
        Print("リスト格納");
        ListYear(FirstYear);

        if (Today.Year == 1)
            OpenSchool();
        else if (ListMax > 0)
            Introduce(CalendarId.EntranceCeremony, Speech.Text(
                "本日は、<0>|第 <1>年度の入学式です…/夢と希望に胸を膨らませた、|<2>名の生徒が入学してきます。",
                SchoolName, Today.Year, ListMax));
        else
            Speech.ByDeputyHead(Speech.Text(
                "本日は、<0>|第 <1>年度の入学式ですが…/なんと今年度のわが校には新規入学生がいませんでした…",
                SchoolName, Today.Year));
    }

    /// <summary>Enters the third year among the graduates. They leave only when the scene is over.</summary>
    public static void HoldGraduation()
    {
        foreach (int student in ListLeavers())
        {
            int resident = HumanZyumin[student], career = HumanDream[student];
            ZyuminZikkaDream[resident] = (sbyte)DreamPointIndex[JobAfter(DreamPoint[career])];
            DreamOB[career]++;
            DreamZyumin[career] = (short)resident;
            SchoolSotugyoMax++;
        }

        if (ListMax > 0)
            Introduce(CalendarId.Graduation, Speech.Text(
                "いよいよ本日は卒業式です…/<0>で輝かしい青春を過ごした <1>名の生徒たちが卒業します。", SchoolName, ListMax));
        else if (Today.Year > 3)
            Speech.ByDeputyHead(LT("本日は卒業式ですが、今期のわが校には卒業生がいません。"));
        CheckSchool();
    }

    /// <summary>The talk before a scene.</summary>
    public static void Introduce(int calendarId, string text)
    {
        GyouziIndex = GyouziPointIndex[calendarId];
        Speech.ByDeputyHead(text, TalkFollowUp.Ceremony);
    }

    /// <summary>Puts the third year into List. Whoever has no goal by now takes odd jobs.</summary>
    public static ReadOnlySpan<int> ListLeavers()
    {
        ReadOnlySpan<int> leavers = ListYear(People.ThirdYear);
        foreach (int student in leavers)
        {
            if (HumanDream[student] == 0)
                HumanDream[student] = (sbyte)DreamPointIndex[CareerId.OddJobs];
        }

        return leavers;
    }

    private static ReadOnlySpan<int> ListYear(int year)
    {
        ListMax = 0;
        for (int person = 0; person < HumanMax; person++)
        {
            if (People.IsStudent(person) && People.YearOf(person) == year)
                List[ListMax++] = person;
        }

        return List.AsSpan(0, ListMax);
    }

    /// <summary>More come as the school grows older, one more in each of its third to fifth years, but not to a small staff.
    /// </summary>
    private static int CountNewcomers()
    {
        if (Standing.Teachers == 0)
            return 0;
        if (Standing.Teachers <= 2 || Today.Year == 1)
            return 2;
        return Math.Min(Math.Max(SchoolSeitoMax[FirstYear] - 4, 2) + Math.Min(Today.Year - 2, 3), 5);
    }

    private static void OpenSchool()
    {
        Introduce(CalendarId.EntranceCeremony, Speech.Text(
            "こんにちは。/<0>の教頭を務める長谷部ふみ子と申します。/"
            + "わが校は今年創立された学校ですが、いつの日か立派な生徒の多くいるマンモス校になるといいですね!!/"
            + "さて、この後さっそく入学式が行われます。どんな生徒が来るでしょうか…", SchoolName));
        if (DebugDevelop == 1)
            (ModeForm, GyouziIndex, KaiwaNextAction) = (WindowId.None, -1, TalkFollowUp.None);
    }

    /// <summary>What a graduate does in the end: a university leads on to a job of its class, or with luck of the next.</summary>
    private static int JobAfter(int careerId) => careerId switch
    {
        CareerId.OddJobs => CareerId.ThirdRateClerk,
        CareerId.ThirdRateUniversity => Rndm(3) < 2 ? CareerId.ThirdRateClerk : CareerId.SecondRateClerk,
        CareerId.SecondRateUniversity => Rndm(3) < 2 ? CareerId.SecondRateClerk : CareerId.FirstRateClerk,
        CareerId.FirstRateUniversity => Rndm(3) < 2 ? CareerId.FirstRateClerk : CareerId.TradingHouse,
        CareerId.WorldUniversity => Rndm(4) < 3 ? CareerId.TradingHouse : CareerId.UnitedNations,
        _ => careerId,
    };
}
