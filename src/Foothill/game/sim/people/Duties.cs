using static form.GameForm;

namespace form;

/// <summary>Where the time of day sends a person who is free to decide: to school, to a class that needs a teacher, back to the
/// staff room, out through a gate. Destinations are facility slots, -1 for nowhere.</summary>
internal static class Duties
{
    /// <summary>Values of <see cref="MonthAction.ExamPapers"/>: they wait to be marked, and the teacher has said so.</summary>
    public const sbyte HasPapers = 1, MarksPapers = 2;

    public static void Decide(ref PersonStep step)
    {
        int person = step.Person;
        DebugCode = 723;
        if (HumanStatus[person] is PersonStatus.AtHome or PersonStatus.GoneHome)
            ObjecVisible[HumanObjec[person]] = 0;

        DebugCode = 724;
        step.Target = MeetingStart.Try(person);
        DebugCode = 727;
        if (HumanGoMeet[person] != -1)
            return;

        switch (HumanSyurui[person])
        {
            case PersonKind.Teacher:
                DebugCode = 728;
                step.Destination = OfTeacher(person, step.Underfoot);
                step.IsSettled = Facilities.IsStaffRoom(step.Underfoot);
                break;
            case PersonKind.Student:
                DebugCode = 729;
                step.Destination = OfStudent(person, step.Underfoot);
                RouteStart.SettleInHomeRoom(ref step);
                break;
            case PersonKind.Visitor:
                ObjecVisible[HumanObjec[person]] = 1;
                step.Destination = WhereToFind(EventTargetHuman);
                break;
        }
    }

    /// <summary>Nobody tends the farm or the animals twice on one day.</summary>
    public static bool IsTiredOf(int person, int facilitySlot) =>
        HumanDayAction[person][DayAction.FarmWork] >= 1 && Facilities.IdOf(facilitySlot) is var facilityId
        && (facilityId == FacilityId.Farm || FacilityId.IsAnimalHut(facilityId));

    private static int OfStudent(int student, int underfoot)
    {
        if (GakuenMode is DayPeriod.Commuting or DayPeriod.Lessons && IsReadyToCome(student, underfoot))
        {
            // They trickle in, until the last come all at once just before the lessons.
            return Today.HasReached(SchoolDay.LessonStart - 2) || Rndm(40) == 0 ? FinishedHome(student) : -1;
        }

        if (!People.IsOnCampus(student))
            return -1;
        return GakuenMode switch
        {
            DayPeriod.Commuting or DayPeriod.Lessons => FreeTime.Choose(student, underfoot),
            DayPeriod.GoingHome => Leave(student),
            _ => -1,
        };
    }

    private static int OfTeacher(int teacher, int underfoot)
    {
        if (GakuenTeacherMode is DayPeriod.Commuting or DayPeriod.Lessons && IsReadyToCome(teacher, underfoot))
            return FinishedHome(teacher);

        if (!People.IsOnCampus(teacher))
            return -1;
        return GakuenTeacherMode switch
        {
            DayPeriod.Lessons => FindWork(teacher, underfoot),
            DayPeriod.GoingHome => Leave(teacher),
            _ => -1,
        };
    }

    /// <summary>The stray dog runs to the facility that its student is in, or else to the student's classroom.</summary>
    private static int WhereToFind(int student) =>
        HumanMode[student] == PersonMode.Inside && HumanBill[student] >= 0 ? HumanBill[student] : HumanHome[student];

    /// <summary>A gate lets people in one after the other.</summary>
    private static bool IsReadyToCome(int person, int underfoot) =>
        HumanStatus[person] == PersonStatus.AtHome && (underfoot < 0 || BillKaburi[underfoot] == 0);

    private static int FinishedHome(int person) => BillKouzi[HumanHome[person]] == 0 ? HumanHome[person] : -1;

    /// <summary>A class that waits comes first. Without one the teacher keeps to the staff room, and only now and then marks
    /// papers or takes a stroll.</summary>
    private static int FindWork(int teacher, int underfoot)
    {
        bool isRestless = Rndm(15) == 0;
        if (!isRestless && !IsAnyClassWaiting(underfoot))
            return underfoot == HumanHome[teacher] ? -1 : HumanHome[teacher];

        TListMax = 0;
        if (FirstClassInReach(teacher, underfoot) is var classroom and >= 0)
            TList[TListMax++] = classroom;
        else if (HumanMonthAction[teacher][MonthAction.ExamPapers] != 0)
            MarkPapers(teacher, underfoot);
        else
            ListPastimes(teacher, underfoot);

        int chosen = TListMax == 0 ? -1 : TList[Rndm(TListMax)];
        if (!Facilities.IsClassroom(chosen) || !HasTeacher(chosen))
            return chosen;
        Print("きゃせるん");
        return -1;
    }

    private static bool IsAnyClassWaiting(int underfoot)
    {
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (slot != underfoot && NeedsTeacher(slot))
                return true;
        }

        return false;
    }

    private static int FirstClassInReach(int teacher, int underfoot)
    {
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (slot != underfoot && NeedsTeacher(slot) && BillGoBack[slot] >= 0
                && RoadSearch.CanReach(teacher, BillPointX[slot], BillPointY[slot]))
                return slot;
        }

        return -1;
    }

    private static bool NeedsTeacher(int slot) =>
        Facilities.IsFinished(slot) && Facilities.IsClassroom(slot) && BillDayTeacher[slot] == LessonState.NoTeacher
        && Roster.Seats(slot).ContainsAnyInRange((short)0, short.MaxValue);

    private static bool HasTeacher(int classroom)
    {
        for (int person = 0; person < HumanMax; person++)
        {
            if (People.IsTeacher(person) && HumanBill[person] == classroom)
                return true;
        }

        return false;
    }

    private static void MarkPapers(int teacher, int underfoot)
    {
        if (GakuenMonth[0] == ExamState.Sitting)
        {
            GakuenMonth[0] = ExamState.Marking;
            if (Once.Take(ref HelpTalk[HelpTalkId.ExamMarking]))
                AddEvent(EventKind.Tutorial, HelpTalkId.ExamMarking, 0);
        }

        if (Facilities.IsStaffRoom(underfoot) && HumanMonthAction[teacher][MonthAction.ExamPapers] == HasPapers)
        {
            People.Say(teacher, Phrase.Marking);
            HumanMonthAction[teacher][MonthAction.ExamPapers] = MarksPapers;
        }
    }

    private static void ListPastimes(int teacher, int underfoot)
    {
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (Facilities.IsFinished(slot) && Facilities.ModeOf(slot) == FacilityMode.Ordinary && slot != underfoot
                && (!Facilities.IsStaffRoom(slot) || slot == HumanHome[teacher]) && !IsTiredOf(teacher, slot))
                TList[TListMax++] = slot;
        }
    }

    /// <summary>The nearest gate, and after each start that failed the next nearest, until none is left.</summary>
    private static int Leave(int person)
    {
        HumanStatus[person] = PersonStatus.Leaving;
        TListMax = 0;
        for (int i = 0; i < GakuenKoumonMax; i++)
        {
            int gate = GakuenKoumonBill[i];
            if (BillKouzi[gate] == 0)
                SlotList.Insert(TList, ref TListMax, gate, gate => DistanceTo(person, gate));
        }

        return HumanBackTime[person] < TListMax ? TList[HumanBackTime[person]++] : -1;
    }

    private static int DistanceTo(int person, int gate) =>
        Distan(People.CellX(person), People.CellY(person), BillPointX[gate], BillPointY[gate]);
}
