using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The turn of the week, and of the month.</summary>
internal static class DayEnd
{
    // The periods of the ledger.
    public const int ThisYear = 0, ThisMonth = 1, ThisWeek = 2;

    /// <summary>When the later days of a month begin, in 240ths; they go on in the period in which the last one ended.</summary>
    private const int LaterDayStart = 70;

    private const int LowestScore = 5;

    public static void Run()
    {
        JSystem.Gc();
        TimeDay++;
        EventCall[EventFlag.DaysSinceTask]++;
        EventCall[EventFlag.DaysSinceSpecialLesson]++;
        EventCall[EventFlag.DaysSinceTeacherLevelUp]++;
        EventCall[EventFlag.DaysSinceCareerChange]++;
        GakuenSeason = SeasonMode(TimeDay);
        GakuenDayTimeNow = Today.Week == Today.FirstWeek ? 0 : Today.ClockAt(LaterDayStart);
        Array.Clear(EventDayCall);
        ClearLedger(ThisWeek);

        for (int person = 0; person < HumanMax; person++)
        {
            if (People.IsStudent(person))
                HumanZenkaiDreamDay[person] = (sbyte)Math.Min(HumanZenkaiDreamDay[person] + 1, 100);
            if (HumanEnabled[person] >= 1)
                Array.Clear(HumanDayAction[person]);
        }

        for (int room = 0; room < BillMax; room++)
        {
            if (BillEnabled[room] == 1 && Facilities.IsClassroom(room) && BillGoBack[room] == -1)
                SearchRoadToGate(room);
        }

        if (Today.Week == Today.FirstWeek)
            StartMonth();
    }

    public static void ClearLedger(int period)
    {
        foreach (int[][] kind in SyusiList)
            kind[0][period] = kind[1][period] = 0;
    }

    public static void SearchRoadToGate(int facilitySlot) => BillGoBack[facilitySlot] = (short)SerchRoad(0,
        BillPointX[facilitySlot], BillPointY[facilitySlot], BillPointX[GakuenBillKoumon], BillPointY[GakuenBillKoumon], 0, 0);

    private static void StartMonth()
    {
        SeadonChange();
        ClearLedger(ThisMonth);
        Array.Clear(GakuenMonth);
        Array.Clear(EventMonthCall);
        GakuenMode = GakuenTeacherMode = DayPeriod.Morning;
        for (int person = 0; person < HumanMax; person++)
        {
            if (HumanEnabled[person] >= 1)
                HumanStatus[person] = PersonStatus.AtHome;
            if (People.IsStudent(person))
                Forget(HumanZyumin[person]);
        }

        if (Today.Month == Today.January)
            DrawLuck();
        else if (Today.Month == Today.February && Today.Year >= 4)
            AddMessage(0, 0, LT("来月は就職進学試験です"));
        else if (Today.Month == Today.April)
            YearEnd.Run();

        // Last, since those who leave in April still give back their places.
        ClearFacilities();
        ClearActions();
    }

    /// <summary>Traits and scores wear off a little every month.</summary>
    private static void Forget(int resident)
    {
        foreach (ref short points in ZyuminSeikakuNow[resident].AsSpan())
            points = (short)Math.Max(points - Rndm(3), 0);
        foreach (ref short score in ZyuminKamokuNow[resident].AsSpan())
            score = (short)Math.Max(score - (Rndm(6) == 0 ? Rndm(2) : 0), LowestScore);
    }

    private static void DrawLuck()
    {
        for (int person = 0; person < HumanMax; person++)
        {
            if (HumanEnabled[person] >= 1)
                HumanRndm100[person] = Rndm(100);
        }
    }

    private static void ClearFacilities()
    {
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (BillEnabled[slot] != 1)
                continue;
            BillRaikyaku[slot] = 0;
            BillDayTeacher[slot] = LessonState.NoTeacher;
            BillInNow[slot] = 0;
            // Those who went home hold their places at the gate until they set out again.
            if (!Facilities.IsGate(slot))
                BillWaitMax[slot] = 0;
        }
    }

    private static void ClearActions()
    {
        for (int person = 0; person < HumanMax; person++)
        {
            if (HumanEnabled[person] < 1)
                continue;
            Array.Clear(HumanByte[person], 0, 4);
            Array.Clear(HumanMonthAction[person]);
        }
    }
}
