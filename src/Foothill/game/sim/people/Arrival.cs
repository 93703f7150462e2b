using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>What the end of a walk means: friends meet, a facility counts a visit, a commuter is at school, and who stands on a
/// gate has gone home.</summary>
internal static class Arrival
{
    private const int ClosestFriendship = 30;

    /// <summary>Ticks that the first of a gathering must have waited for the last to apologise.</summary>
    private const int LongWait = 125;

    public static void Arrive(int person, int underfoot)
    {
        DebugCode = 235;
        if (HumanGoMeet[person] >= 0)
            JoinGathering(person, HumanGoMeet[person]);

        DebugCode = 236;
        if (Facilities.IsGate(underfoot) && People.IsOnCampus(person))
        {
            HumanMode[person] = PersonMode.Idle;
            HumanStatus[person] = PersonStatus.GoneHome;
        }
        else
        {
            HumanMode[person] = HumanBill[person] >= 0 ? Visit(person, HumanBill[person]) : StopOnRoad(person);
            HumanTime[person] = 0;
            HumanNarabuLock[person] = LineState.Approaching;
        }

        DebugCode = 237;
        if (People.IsVisitor(person))
            AddEvent(EventKind.StrayDog, 0, 1);
        else if (PointerHuman == person && HumanBill[person] >= 0)
            AddTargetBox(ArrivalNotice(person, HumanBill[person]));
    }

    private static sbyte StopOnRoad(int person)
    {
        if (HumanMeetHost[person] >= 1)
            return PersonMode.Gathering;
        HumanStop[person] = 25;
        return PersonMode.Idle;
    }

    private static sbyte Visit(int person, int facilitySlot)
    {
        short typeSlot = BillKentiku[facilitySlot];
        BillRaikyaku[facilitySlot]++;
        KentikuRaikyaku[typeSlot]++;
        KentikuUse[typeSlot]++;
        if (Facilities.HasEarnedLevel(typeSlot))
            AddEvent(EventKind.FacilityLevelUp, typeSlot, 0);

        if (HumanStatus[person] is >= PersonStatus.Commuting and < PersonStatus.AtSchool && facilitySlot == HumanHome[person])
        {
            HumanStatus[person] = PersonStatus.AtSchool;
            if (People.IsStudent(person) && Facilities.IsClassroom(facilitySlot))
                AwaitLesson(person, facilitySlot);
        }

        return PersonMode.Inside;
    }

    private static void AwaitLesson(int student, int classroom)
    {
        if (BillDayTeacher[classroom] > LessonState.Running || !Today.IsTerm)
            return;
        HumanStudyLock[student] = 1;

        // Only in the first week of a month, when everybody else has just come.
        if (BillDayTeacher[classroom] == LessonState.Running && Today.Week == Today.FirstWeek)
            People.Say(student, Phrase.Late);
    }

    /// <summary>A visit to the infirmary is nobody's business.</summary>
    private static string ArrivalNotice(int person, int facilitySlot)
    {
        if (Facilities.IsGate(facilitySlot))
            return LT("<0>が下校しました", People.NameOf(person));
        bool isPrivate = Facilities.IdOf(facilitySlot) == FacilityId.Infirmary;
        return isPrivate ? "" : LT("<0>に到着", KentikuName[BillKentiku[facilitySlot]]);
    }

    /// <summary>The last to come begins the gathering, and grows closer to everybody in it.</summary>
    private static void JoinGathering(int person, int meeting)
    {
        if (MeetFirstTime[meeting] == 0)
            MeetFirstTime[meeting] = 1;
        MeetHumanNowList[meeting][MeetHumanNow[meeting]++] = (short)person;
        if (MeetHumanNow[meeting] != MeetHumanMax[meeting])
            return;

        MeetTime[meeting] = 1;
        Span<short> members = MeetHumanMaxList[meeting].AsSpan(0, MeetHumanMax[meeting]);
        int friendship = 0;
        foreach (short member in members)
        {
            if (member == person || HumanEnabled[member] < 1)
                continue;
            GrowFriendship(person, member);
            GrowFriendship(member, person);
            friendship = HumanFriend[person][member];
        }

        People.Say(person, Greeting(friendship, MeetFirstTime[meeting]));
        TellFollower(members);
    }

    private static void GrowFriendship(int person, int friend)
    {
        if (HumanFriend[person][friend] >= ClosestFriendship || ++HumanFriend[person][friend] != 1)
            return;

        sbyte friends = ++HumanFriendMax[person];
        if (friends == 1)
            AddMessage(0, 0, LT("<0>に友達誕生", People.NameOf(person)));
        else if (friends % 5 == 0)
            AddMessage(0, 0, LT("<0>の友達が <1>人に増加", $"{People.NameOf(person)}\t{friends}"));
    }

    private static short Greeting(int friendship, int waited)
    {
        if (friendship < 2)
            return Phrase.NiceToMeetYou;
        if (waited >= LongWait && Rndm(3) < 2)
            return Phrase.SorryToKeepYou;
        return friendship switch
        {
            2 => Phrase.Hello,
            3 or 4 => Phrase.Hi,
            _ => Phrase.Yoohoo,
        };
    }

    private static void TellFollower(ReadOnlySpan<short> members)
    {
        short followed = (short)PointerHuman;
        if (!members.Contains(followed) || !People.IsStudent(followed) && !People.IsTeacher(followed))
            return;
        short other = members[members.LastIndexOfAnyExcept(followed)];
        AddTargetBox(LT(members.Length < 3 ? "<0>と合流" : "<0>らと合流", People.NameOf(other)));
    }
}
