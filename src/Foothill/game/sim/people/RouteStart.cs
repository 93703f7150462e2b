using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>Turns a decision into a walk: finds the cell to aim at and the path there, and sets the person going. Without a
/// path the person pauses and decides again.</summary>
internal static class RouteStart
{
    // Ticks of the pause after a start that failed.
    private const short Pause = 50, PauseAtGate = 150;

    /// <summary>Ticks between two people who come in through one gate.</summary>
    private const sbyte GateSpacing = 6;

    /// <summary>A student who decides inside its own classroom stays at its desk, unless a walk starts after all.</summary>
    public static void SettleInHomeRoom(ref PersonStep step)
    {
        DebugCode = 733;
        if (step.Underfoot != HumanHome[step.Person])
            return;
        HumanMode[step.Person] = PersonMode.Inside;
        step.IsSettled = true;
    }

    public static void SetOut(ref PersonStep step)
    {
        int person = step.Person;
        DebugCode = 734;
        FollowInvitation(ref step);
        HumanTanka[person] = step.Destination >= 0 ? FeeOf(BillKentiku[step.Destination]) : 0;
        if (step.Destination >= 0)
            step.Target = AnchorOf(step.Destination);

        DebugCode = 735;
        if (step.Target is null)
            StepOutside(ref step);
        DebugCode = 736;
        if (step.Target is not var (x, y))
            return;

        DebugCode = 737;
        if (!People.HasEntered(person))
            (HumanLastPX[person], HumanLastPY[person]) = (HumanX[person], HumanY[person]);

        // Lessons go on in a classroom that is cut off from the main gate, for those who can get there.
        DebugCode = 738;
        bool isAllowed = Facilities.IsClassroom(step.Destination) || IsConnected(person, step.Destination, x, y);
        DebugCode = 744;
        int length = RoadSearch.Route(person, HumanLastPX[person] / Cells.Units, HumanLastPY[person] / Cells.Units, x, y);
        if (length < 0 || !isAllowed)
        {
            HumanRoadCancel[person]++;
            HumanStop[person] = Facilities.IsGate(step.Underfoot) ? PauseAtGate : Pause;
            return;
        }

        DebugCode = 740;
        Announce(person, step.Underfoot, step.Destination);
        StartWalk(person, step.Underfoot, step.Destination, length);
    }

    /// <summary>Where up to twenty random steps over walkable cells lead from a cell; null when they never got onto one.
    /// </summary>
    public static (int X, int Y)? Stroll(int x, int y)
    {
        for (int pass = 0; pass < 5; pass++)
        {
            if (Rndm(4) == 0 && Cells.IsWalkable(x + 1, y))
                x++;
            if (Rndm(4) == 0 && Cells.IsWalkable(x - 1, y))
                x--;
            if (Rndm(4) == 0 && Cells.IsWalkable(x, y + 1))
                y++;
            if (Rndm(4) == 0 && Cells.IsWalkable(x, y - 1))
                y--;
        }

        return Cells.IsWalkable(x, y) ? (x, y) : null;
    }

    /// <summary>A guest heads for the meeting point. One who loiters on the road lets the host wait in vain.</summary>
    private static void FollowInvitation(ref PersonStep step)
    {
        short meeting = HumanGoMeet[step.Person];
        bool isIndoors = step.Underfoot >= 0 && !Facilities.IsGate(step.Underfoot);
        if (meeting < 0 || HumanMeetHost[step.Person] < 2 || HumanMode[step.Person] != PersonMode.Idle && !isIndoors)
            return;
        step.Target = (MeetPointX[meeting], MeetPointY[meeting]);
        step.Destination = -1;
    }

    /// <summary>What a visit costs. Where something grows, the price is that of the produce and visits are free.</summary>
    private static int FeeOf(int typeSlot) =>
        KentikuSeichoMax[typeSlot][KentikuLevel[typeSlot] - 1] == 0 ? Math.Max(CallKentikuHanbai(typeSlot), 0) : 0;

    /// <summary>Who has nowhere to go doesn't block the facility it is done with, but steps onto the road nearby or goes back
    /// to its own room.</summary>
    private static void StepOutside(ref PersonStep step)
    {
        int person = step.Person;
        if (People.IsOnRoad(person) || !People.IsOnCampus(person) || People.IsVisitor(person) || step.IsSettled
            || HumanMonthAction[person][MonthAction.ExamPapers] != 0)
            return;

        step.Target = Stroll(People.CellX(person), People.CellY(person));
        if (step.Target is not null || step.Underfoot == HumanHome[person])
            return;
        step.Destination = HumanHome[person];
        step.Target = AnchorOf(step.Destination);
    }

    private static (int X, int Y) AnchorOf(int facilitySlot) => (BillPointX[facilitySlot], BillPointY[facilitySlot]);

    /// <summary>BillGoBack spares the search for a facility that is known to be connected.</summary>
    private static bool IsConnected(int person, int destination, int x, int y)
    {
        if (destination < 0)
            return RoadSearch.ReachesMainGate(x, y);
        return BillGoBack[destination] >= 0 || RoadSearch.Route(person, People.CellX(person), People.CellY(person), x, y) >= 0;
    }

    private static void Announce(int person, int underfoot, int destination)
    {
        if (HumanNextFuki[person] >= 1)
        {
            People.Say(person, HumanNextFuki[person]);
            HumanNextFuki[person] = Phrase.None;
        }

        if (Facilities.IsGate(underfoot) && PointerHuman == person && !People.IsVisitor(person))
            AddTargetBox(LT("<0>登校中", People.NameOf(person)));
        if (!Facilities.IsGate(destination) || !People.IsStudent(person))
            return;

        if (People.IsFollowed(person))
            AddTargetBox(LT("<0>が下校します", People.NameOf(person)));

        // Only a few say it each day, so they are kept for those whom the player sees.
        short figure = HumanObjec[person];
        if (GakuenFukiTalk[GateTalk.Leaving] >= 1 && Objects.IsOnScreen(figure)
            && Objects.IsSilent(figure, BalloonLine.Phrase))
        {
            GakuenFukiTalk[GateTalk.Leaving]--;
            People.Say(person, Phrase.TimeToGoHome);
        }
    }

    private static void StartWalk(int person, int underfoot, int destination, int length)
    {
        // First, while HumanBill and HumanMode still tell what the person held.
        CallHumanNarabuUp(person);

        if (Facilities.IsGate(underfoot))
            BillKaburi[underfoot] = GateSpacing;
        bool goesToTeach = People.IsTeacher(person) && Facilities.IsClassroom(destination);
        if (goesToTeach)
            BillDayTeacher[destination] = LessonState.TeacherComing;
        if (People.IsStudent(person) && destination >= 0)
            HumanGoTime[person] = (sbyte)(destination == HumanHome[person] ? 0 : HumanGoTime[person] + 1);
        if (HumanStatus[person] == PersonStatus.AtHome)
            HumanStatus[person] = PersonStatus.Commuting;

        HumanMode[person] = PersonMode.Walking;
        HumanBill[person] = (short)destination;
        HumanGoalLong[person] = (short)length;
        HumanNarabuNon[person] = (sbyte)(goesToTeach || People.IsVisitor(person) ? 1 : 0);
        HumanNarabuLock[person] = LineState.Approaching;
        HumanBillWaitCount[person] = 0;
        HumanRoadCancel[person] = HumanBackTime[person] = HumanWalkLong[person] = 0;
        HumanLastPX[person] = HumanLastPY[person] = HumanBillMax[person] = HumanNarabuIndex[person] = 0;
        ObjecVisible[HumanObjec[person]] = 1;
    }
}
