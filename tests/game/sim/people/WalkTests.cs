/*
 * Follows people from setting out to arriving: single steps, queues, places inside, roads that
 * fail, meetings, and the counters that must balance afterwards. Most tests place students with
 * At, give them a goal through Send or Invite and let StepUntil call HumanMove until a condition
 * holds. Facility counters such as BillInNow, BillWaitMax and BillRaikyaku are shared by all
 * walkers, so the checks look at both the people and the facility. The order of set-up matters,
 * since setting out already reserves, prices and routes.
 */
using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.people;

/// <summary>Setting out, walking, waiting in line and arriving.</summary>
public class WalkTests : SmallSchool
{
    /// <summary>
    /// Across, each axis gets 27 units, about 38 in all. The last row shows that a step is not cut
    /// short at the waypoint: 28 units away, the walker still moves 40.
    /// </summary>
    [Theory]
    [InlineData(600, 0, 40, 0, Pose.StandEast)]
    [InlineData(0, -600, 0, -40, Pose.StandNorth)]
    [InlineData(-600, 600, -27, 27, Pose.StandWest)]
    [InlineData(0, 28, 0, 40, Pose.StandSouth)]
    public void AStepIsFortyUnitsAlongAnAxisAndShorterAcross(int toX, int toY, int stepX, int stepY, int pose)
    {
        // With three waypoints the first is not the goal, so the step is an ordinary one and not
        // an arrival.
        int walker = Student();
        (HumanX[walker], HumanY[walker], HumanPMax[walker]) = (4000, 6000, 3);
        (HumanPX[walker][0], HumanPY[walker][0]) = (4000 + toX, 6000 + toY);

        Walking.Step(walker, -1);

        Assert.Equal((4000 + stepX, 6000 + stepY), (HumanX[walker], HumanY[walker]));
        Assert.Equal(pose, HumanAnime[walker]);
    }

    [Fact]
    public void ACrowdQueuesInAZigzagAndGoesInByTurns()
    {
        int machine = Build(FacilityId.VendingMachine, 15, 9);
        int[] crowd = Enumerable.Range(0, 4).Select(i => At(Student(), 13 - i, 10)).ToArray();
        foreach (int student in crowd)
            Send(student, machine);
        // The price is fixed on setting out, before anybody has reached the machine.
        Assert.Equal(CallKentikuHanbai(BillKentiku[machine]), HumanTanka[crowd[0]]);

        StepUntil(() => HumanNarabuIndex[crowd[3]] == 3 && HumanTempAnime[crowd[3]] == 0);
        // All three stand in cell (15, 10) below the machine. The line goes 180 units along x,
        // then 120 along y, which makes the zigzag.
        Assert.Equal([(9300, 6120), (9480, 6120), (9480, 6240)], crowd[1..].Select(i => ((int)HumanX[i], (int)HumanY[i])));

        var order = new List<int>();
        StepUntil(() =>
        {
            Assert.InRange(BillInNow[machine], 0, 1);
            // Union keeps the order of first appearance, so the list ends up in the order of entry
            // however long each student stays.
            order = [.. order.Union(crowd.Where(i => HumanMode[i] == PersonMode.Inside && HumanBill[i] == machine))];
            return crowd.All(i => HumanBill[i] != machine);
        });
        Assert.Equal(crowd, order);
        // Four visits are counted, and both the place inside and the line are given back in full.
        Assert.Equal((0, 0, 4), (BillInNow[machine], BillWaitMax[machine], BillRaikyaku[machine]));
    }

    /// <summary>
    /// The counterpart of the vending machine, whose price is set at the same moment: for work at
    /// the hut it stays 0.
    /// </summary>
    [Fact]
    public void WhoComesToWorkPaysNothing()
    {
        int student = At(Student(), 13, 10);
        Send(student, Build(FacilityId.ChickenHut, 15, 9));
        Assert.Equal((PersonMode.Walking, 0), (HumanMode[student], HumanTanka[student]));
    }

    /// <summary>The first has been let in but is not there yet, two wait, and the last is still on the way.</summary>
    [Theory]
    [InlineData(0, 0, 2, new[] { 0, 1 })]
    [InlineData(1, 1, 2, new[] { 0, 1 })]
    [InlineData(2, 1, 2, new[] { 1, 0 })]
    [InlineData(3, 1, 3, new[] { 1, 2 })]
    public void AWalkerWhoIsSentHomeGivesBackJustWhatItHeld(int leaver, int inside, int places, int[] waitersPlaces)
    {
        int machine = Build(FacilityId.VendingMachine, 15, 9);
        // The fourth student starts far down the road and is still walking when the other three
        // have taken their places.
        int[] crowd = [At(Student(), 14, 10), At(Student(), 14, 10), At(Student(), 14, 10), At(Student(), 3, 10)];
        foreach (int student in crowd)
            Send(student, machine);
        StepUntil(() => BillWaitMax[machine] == 3);
        // Even the one who has been let in is still walking, so BackToHome cannot tell from the
        // mode what has to be given back.
        Assert.All(crowd, student => Assert.Equal(PersonMode.Walking, HumanMode[student]));

        BackToHome(crowd[leaver]);

        Assert.Equal((inside, places), (BillInNow[machine], BillWaitMax[machine]));
        // Before the call the two waiters hold 1 and 2, as the one let in keeps 0. If that one
        // leaves, they become 0 and 1. If the first waiter leaves, its own index is cleared to 0
        // and the other drops from 2 to 1. The fourth held nothing, so nothing moves.
        Assert.Equal(waitersPlaces, crowd[1..3].Select(student => (int)HumanNarabuIndex[student]));
    }

    [Fact]
    public void AGapInTheLineCloses()
    {
        int machine = Build(FacilityId.VendingMachine, 15, 9), student = At(Student(), 13, 10);
        // Twelve places are taken by nobody. The student joins behind them and has to move up
        // although no one ever leaves; the tight limit of 100 ticks shows that it does not wait
        // for long.
        BillWaitMax[machine] = 12;
        Send(student, machine);

        StepUntil(() => HumanMode[student] == PersonMode.Inside, 100);
    }

    [Theory]
    [InlineData(FacilityId.StaffRoom, 2, -260, 350)]
    [InlineData(FacilityId.StaffRoom, 5, 450, 400)]
    [InlineData(FacilityId.StaffRoom, 12, 450, -350)]
    [InlineData(FacilityId.Library, 2, 200, 450)]
    [InlineData(FacilityId.TennisCourt, 2, -300, 300)]
    [InlineData(FacilityId.TennisCourt, 3, 7, 7)]
    [InlineData(FacilityId.PigHut, 1, 300, 500)]
    [InlineData(FacilityId.SportsGround, 9, -300, -300)]
    [InlineData(FacilityId.Pool, 1, 7, 7)]
    [InlineData(FacilityId.Gym, 1, -93, 7)]
    [InlineData(FacilityId.SecondYearRoom, 1, -400, 0)]
    public void EachPlaceHasItsSpot(int facilityId, int place, int x, int y)
    {
        // The last waypoint starts at 12007, 7 units off the corner of cell (20, 20). A spot with
        // a 7 has therefore been left alone on that axis, and the -93 of the gym is a shift by
        // -100 from the old value. The others are measured from the corner, 12000.
        int teacher = Teacher();
        (HumanBill[teacher], HumanBillMax[teacher]) = ((short)Build(facilityId, 20, 20), (short)place);
        (HumanPMax[teacher], HumanPX[teacher][1], HumanPY[teacher][1]) = (2, 12007, 12007);
        HumanNarabuDirec[teacher] = Heading.East;

        HumanInBillPos(teacher);

        Assert.Equal((12000 + x, 12000 + y), (HumanPX[teacher][1], HumanPY[teacher][1]));
    }

    /// <summary>
    /// The person on the road pauses for 50 and has the failure counted; the one at home stays
    /// there and pauses for 150. The next start that succeeds sets the count back to 0.
    /// </summary>
    [Fact]
    public void AStartWithoutARoadIsCountedAndPauses()
    {
        int island = Build(FacilityId.Fountain, 20, 20), onRoad = At(Student(), 12, 10), atGate = Student();

        Send(onRoad, island);
        Send(atGate, island);

        Assert.Equal((PersonMode.Idle, 1, 50), (HumanMode[onRoad], HumanRoadCancel[onRoad], HumanStop[onRoad]));
        Assert.Equal((PersonStatus.AtHome, 150), (HumanStatus[atGate], HumanStop[atGate]));
        Send(onRoad, Classroom);
        Assert.Equal((PersonMode.Walking, 0), (HumanMode[onRoad], HumanRoadCancel[onRoad]));
    }

    [Fact]
    public void TheBellTurnsWalkersRoundAndTheFollowerIsTold()
    {
        int student = At(Student(), 10, 10), fountain = Build(FacilityId.Fountain, 22, 9);
        (PointerMode, PointerHuman) = (CursorMode.Following, student);
        Send(student, fountain);
        // The period changes after the student has set out, so the walk to the fountain has to be
        // broken off on the way.
        Period(DayPeriod.GoingHome);

        StepUntil(() => HumanBill[student] == Gate);
        Assert.Equal(MyFormBase.LT("<0>が下校します", People.NameOf(student)), TargetBoxText);
        StepUntil(() => HumanStatus[student] == PersonStatus.GoneHome);
        // The text about having gone home is read after one more move, not at the moment the
        // status changes.
        HumanMove();

        Assert.Equal(MyFormBase.LT("<0>が下校しました", People.NameOf(student)), TargetBoxText);
        // The fountain was never reached, so no visit is counted there, and the figure is no
        // longer shown.
        Assert.Equal((0, 0), (BillRaikyaku[fountain], ObjecVisible[HumanObjec[student]]));
    }

    [Theory]
    [InlineData(1, -2, false)]
    [InlineData(1, -1, true)]
    [InlineData(4, -1, true)]
    [InlineData(5, 1000, false)]
    public void EnoughVisitsQueueTheNextLevel(int level, int visitsBeyond, bool isQueued)
    {
        // The arrival itself adds one visit. Starting at the limit minus 1 therefore just reaches
        // it, and minus 2 ends one short. At level 5 not even 1000 visits too many queue anything.
        int machine = Build(FacilityId.VendingMachine, 15, 9), type = BillKentiku[machine], student = At(Student(), 14, 10);
        (KentikuLevel[type], KentikuRaikyaku[type]) = ((sbyte)level, KentikuLvUpRaikyaku[type][level - 1] + visitsBeyond);
        Send(student, machine);

        StepUntil(() => HumanMode[student] == PersonMode.Inside);

        Assert.Equal(isQueued ? (EventKind.FacilityLevelUp, type) : (0, 0), (EventMode[0], EventTemp[0]));
    }

    [Theory]
    [InlineData(0, 1, Phrase.NiceToMeetYou)]
    [InlineData(1, 2, Phrase.Hello)]
    [InlineData(3, 4, Phrase.Hi)]
    [InlineData(30, 30, Phrase.Yoohoo)]
    public void ThoseWhoMeetGrowCloserAndGreet(int before, int after, int greeting)
    {
        // The two come from opposite sides of the meeting point (13, 10), which is why they end up
        // facing each other.
        int host = At(Student(), 12, 10), guest = At(Student(), 16, 10);
        HumanFriend[host][guest] = HumanFriend[guest][host] = (sbyte)before;
        Invite(host, guest);

        // Friendship and greeting are checked one move after both have met. A friendship of 30
        // does not grow any further, and the notice appears for a first meeting alone.
        StepUntil(() => MeetTime[0] == 1);
        HumanMove();

        Assert.Equal((after, after, greeting), (HumanFriend[host][guest], HumanFriend[guest][host], Said(guest)));
        Assert.Equal(before == 0 ? MyFormBase.LT("<0>に友達誕生", People.NameOf(guest)) : null, Notice);
        Assert.Equal((Pose.StandEast, Pose.StandWest, 290), (HumanAnime[host], HumanAnime[guest], HumanX[guest] - HumanX[host]));
    }

    [Theory]
    [InlineData(1, 9000, 156)]
    [InlineData(5, 9000, 216)]
    [InlineData(5, 18000, 51)]
    public void AHostWhoseGuestNeverComesCallsItOff(int rank, int time, int patience)
    {
        int host = At(Student(), 12, 10), guest = At(Student(), 16, 10);
        (SchoolStar, GakuenDayTimeNow, HumanMode[guest]) = ((sbyte)rank, time, PersonMode.Loitering);
        // The guest is loitering, so it never answers the invitation, and the host alone reaches
        // the meeting point.
        Invite(host, guest);

        StepUntil(() => MeetTime[0] != 0);

        // 999 marks a meeting called off. At time 9000 the host of a rank 5 school waits 60 ticks
        // longer than at rank 1; at 18000 it gives up after 51.
        Assert.Equal((999, patience), (MeetTime[0], HumanTime[host]));
    }

    [Fact]
    public void TheStrayDogRunsUpToItsStudent()
    {
        int student = EventTargetHuman = At(Student(), 12, 10), library = Build(FacilityId.Library, 20, 9);
        Send(student, library);
        StepUntil(() => HumanMode[student] == PersonMode.Inside);
        HumanStop[student] = 1000;
        // The dog has no resident behind it, hence the -1.
        int dog = AddHuman(-1, PersonKind.Visitor, 0, 0);

        StepUntil(() => EventMode.Contains(EventKind.StrayDog));

        Assert.Equal((HumanX[student], HumanY[student]), (HumanX[dog], HumanY[dog]));
        // The dog stands on the student's spot inside the library, yet the library still counts
        // one occupant.
        Assert.Equal((1, 1), (ObjecVisible[HumanObjec[dog]], BillInNow[library]));
    }

    /// <summary>
    /// Position 100 lies beyond the waypoints of the route, so moving the first person fails. The
    /// error is logged, that person is sent home, and the same call still walks the second and
    /// counts its aura.
    /// </summary>
    [Fact]
    public void OneBrokenPersonIsSentHomeAndTheOthersGoOn()
    {
        int broken = At(Student(), 12, 10), frozen = At(Student(), 12, 10);
        Send(broken, Classroom);
        Send(frozen, Classroom);
        (HumanPNow[broken], HumanStop[frozen], HumanFireNow[frozen]) = (100, -5, 3);
        // Announced before the move, since the error is logged during it.
        LoggedErrors.Expect("HumanMove");

        HumanMove();

        Assert.Equal((PersonStatus.AtHome, PersonMode.Idle), (HumanStatus[broken], HumanMode[broken]));
        Assert.Equal((1, 1), (HumanWalkLong[frozen], SchoolFireMax));
    }

    [Fact]
    public void ASlotBuiltAnewKeepsNothingOfTheOldFacility()
    {
        int slot = Build(FacilityId.SecondYearRoom, 15, 9), student = At(Student(), 12, 10);
        Send(student, slot);
        (BillDayTeacher[slot], BillSenmon[slot][0], PointerBill) = (LessonState.Over, 5, slot);
        // Removes the facility under PointerBill while a student is still on the way to it.
        SimKentiku(0, 0, 0, 1, 0);

        // The freed slot is handed out again at once, so leftovers of the old room would show in
        // the new one.
        Assert.Equal(slot, Build(FacilityId.SecondYearRoom, 20, 20));
        Assert.Equal((0, -1, 0), (BillDayTeacher[slot], BillGoBack[slot], BillSenmon[slot][0]));

        (HumanBill[student], HumanBillWaitCount[student]) = ((short)slot, 1);
        // The student still claims a place in the line of the old facility; giving it back must
        // not take the new counter below 0.
        CallHumanNarabuUp(student);
        Assert.Equal(0, BillWaitMax[slot]);
    }

    /// <summary>
    /// The first call takes the figure to its place at once. After one cell to the east the next
    /// call moves it by (10, 5) on the screen.
    /// </summary>
    [Fact]
    public void AFigureGlidesOverSmallStepsAndJumpsOverLargeOnes()
    {
        int student = At(Student(), 12, 10), figure = HumanObjec[student];
        FigureMotion.Follow(student);
        Assert.Equal((82, 316), (ObjecX[figure], ObjecY[figure]));

        HumanX[student] += 600;
        FigureMotion.Follow(student);
        Assert.Equal((92, 321), (ObjecX[figure], ObjecY[figure]));
    }

    /// <summary>
    /// Fills meeting 0 by hand with the numbering a successful invitation leaves, 1 for the host
    /// and 2 for the guest. Everything is written before SetOut, and the host alone is sent off;
    /// the guest has to follow during HumanMove.
    /// </summary>
    private static void Invite(int host, int guest)
    {
        (MeetEnabled[0], MeetHumanMax[0], MeetPointX[0], MeetPointY[0]) = (1, 2, 13, 10);
        (MeetHumanMaxList[0][0], MeetHumanMaxList[0][1]) = ((short)host, (short)guest);
        (HumanGoMeet[host], HumanMeetHost[host], HumanGoMeet[guest], HumanMeetHost[guest]) = (0, 1, 0, 2);
        // The goal is a cell and not a facility, so Target is set here where Send sets
        // Destination.
        var step = new PersonStep(host) { Target = (13, 10) };
        RouteStart.SetOut(ref step);
    }
}
