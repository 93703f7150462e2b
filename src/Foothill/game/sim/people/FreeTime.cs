using static form.GameForm;

namespace form;

/// <summary>Where a student at school goes when nothing calls. Popular facilities draw more visitors, athletic students walk
/// further, a new kind of facility is tried at once, and after two outings it is back to the classroom.</summary>
internal static class FreeTime
{
    private const int MostOutings = 2;

    /// <summary>Up to this distance from the classroom even a student who won't walk so far goes once in a hundred.</summary>
    private const int WhimDistance = 20;

    /// <summary>The slot of the facility, -1 to stay.</summary>
    public static int Choose(int student, int underfoot)
    {
        DebugCode = 730;
        bool goesOut = WantsToGoOut(student);
        DebugCode = 731;
        if (!goesOut)
        {
            StartLoitering(student);
            return -1;
        }

        DebugCode = 732;
        ListFacilities(student, underfoot);
        int chosen = HumanHome[student];
        if (TListMax >= 1)
            chosen = TList[Rndm(TListMax)];
        else
            HumanStop[student] = 30;

        // The chair of a school event stays free for gatherings.
        if (People.IsEventChair(student))
            return -1;
        return HumanGoTime[student] >= MostOutings ? HumanHome[student] : chosen;
    }

    /// <summary>By how often the student has studied today.</summary>
    private static bool WantsToGoOut(int student) => HumanDayAction[student][DayAction.Studies] switch
    {
        <= 1 => GakuenMonth[0] == ExamState.Sitting || Rndm(3) == 0,
        2 => Rndm(100) < 21,
        3 => Rndm(100) < 46,
        _ => Rndm(100) < 66,
    };

    private static void StartLoitering(int student)
    {
        if (People.IsEventChair(student) || HumanMode[student] != PersonMode.Idle || !People.IsOnRoad(student))
            return;
        HumanMode[student] = PersonMode.Loitering;
        HumanTime[student] = 0;
    }

    /// <summary>Fills TList with each candidate as many times as it weighs. A facility that is still owed a visit is the only
    /// candidate, and counts it as paid.</summary>
    private static void ListFacilities(int student, int underfoot)
    {
        TListMax = 0;
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (slot == underfoot || !IsOpenTo(student, slot))
                continue;

            if (BillMast[slot] >= 1)
            {
                BillMast[slot]--;
                (TList[0], TListMax) = (slot, 1);
                return;
            }

            if (!IsNear(student, slot) || Duties.IsTiredOf(student, slot))
                continue;
            for (int weight = Weight(CallKentikuNinki(0, slot)); weight > 0; weight--)
                TList[TListMax++] = slot;
        }
    }

    private static bool IsOpenTo(int student, int slot) => Facilities.IsFinished(slot) && Facilities.ModeOf(slot) switch
    {
        FacilityMode.Classroom => slot == HumanHome[student],
        FacilityMode.Ordinary or FacilityMode.Pool => !Facilities.IsStaffRoom(slot),
        _ => false,
    };

    /// <summary>Measured from the classroom, wherever the student is now. With an aura no way is too long.</summary>
    private static bool IsNear(int student, int slot)
    {
        short home = HumanHome[student];
        int distance = Distan(BillPointX[home], BillPointY[home], BillPointX[slot], BillPointY[slot]);
        int tooFar = People.LevelOf(student, Trait.Sport) switch
        {
            1 => 13,
            2 => 16,
            3 => 19,
            4 => 26,
            5 => int.MaxValue,
            _ => 0,
        };
        return distance < tooFar || distance <= WhimDistance && Rndm(100) == 0 || People.HasAura(student);
    }

    private static int Weight(int popularity) => popularity switch
    {
        >= 90 => 4,
        >= 70 => 3 + Rndm(2),
        >= 50 => 3,
        >= 30 => 2 + Rndm(2),
        >= 10 => 2,
        _ => 1,
    };
}
