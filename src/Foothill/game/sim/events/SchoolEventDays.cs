using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The school event of the summer and of the autumn: the call to choose one, and the day on which it is held.</summary>
internal static class SchoolEventDays
{
    private const int SeasonOpens = 0, DayHasCome = 1;

    /// <summary>Up to this week a new school is spared the choice.</summary>
    private const int LastWeekOfGrace = 23;

    public static void Step(int step)
    {
        if (step == SeasonOpens)
            OpenSeason();
        else if (step == DayHasCome && ZyugyoZikkoIndex >= 0)
            Hold();
    }

    /// <summary>Whether the school can choose the event: it belongs to this term, and the school is large enough.</summary>
    public static bool IsOffered(int schoolEvent) => ZyugyoEnabled[schoolEvent] == LessonTable.Available
        && ZyugyoSyurui[schoolEvent] == GakuenSeason + 1 && ZyugyoRank[schoolEvent] <= SchoolStar;

    /// <summary>Pays for the event. Its costume passes from the chair to the others until the day comes.</summary>
    public static void Prepare(int schoolEvent, int chair)
    {
        HumanKigae[chair] = ZyugyoKigae[schoolEvent];
        Calcu(-ZyugyoHiyou[schoolEvent], Ledger.Other);
        ZyugyoZikkoIndex = schoolEvent;
        ZyugyoZikkoHuman = chair;
        ZyugyoKaisai[schoolEvent]++;
    }

    /// <summary>Ends the preparations, whether the day is over or called off: everybody is back in uniform.</summary>
    public static void End()
    {
        ZyugyoZikkoIndex = -1;
        Array.Clear(HumanKigae);
    }

    /// <summary>Whoever has come to school today, even if it has gone home again.</summary>
    public static bool TakesPart(int person) =>
        People.IsStudent(person) && HumanSisterDay[person] == 0 && HumanStatus[person] > PersonStatus.AtHome;

    private static void OpenSeason()
    {
        ZyugyoZikkoIndex = -1;
        string season = LT(GakuenSeason == Term.First ? "夏の行事の季節になりました。|" : "秋の行事の季節になりました。|");
        if (TimeDay <= LastWeekOfGrace)
            Speech.ByDeputyHead(season + LT(
                "/しかし創立したばかりで、まだ校内の整備も乏しいので無理に開催することもありません。/"
                + "行事は秋から開催することにしましょう。"));
        else if (Standing.Students < 1)
            Speech.ByDeputyHead(season + LT("/しかし生徒がいないために今回の開催は見送られました…"));
        else
            Speech.ByDeputyHead(season + LT("今回は何を開催しましょう。"), TalkFollowUp.ChooseSchoolEvent);
    }

    private static void Hold()
    {
        int present = 0, inCostume = 0, students = Standing.Students;
        for (int person = 0; person < HumanMax; person++)
        {
            if (!People.IsStudent(person))
                continue;
            if (TakesPart(person))
                present++;
            if (HumanKigae[person] > 0)
                inCostume++;
        }

        if (present == 0)
        {
            CallOff();
            return;
        }

        EventCall[EventFlag.LastSchoolEvent] = ZyugyoIndex = ZyugyoZikkoIndex;
        string costumes = inCostume == students
            ? LT("/なんと全員が着替えを済ませて盛大に開催されます!!")
            : Speech.Text("/実行委員長を中心に、|<0>人中 <1>人が着替えを済ませて盛大に開催されます。", students, inCostume);
        string day = Speech.Text("ついに<0>の開催日になりました。", ZyugyoName[ZyugyoIndex]);
        Speech.ByDeputyHead(day + costumes, TalkFollowUp.HoldSchoolEvent);
    }

    /// <summary>No scene follows that would end the preparations, so they end here.</summary>
    private static void CallOff()
    {
        End();
        Speech.ByDeputyHead(LT("しかしなんと参加できる生徒がおらず、開催が中止になってしまいました…"));
    }
}
