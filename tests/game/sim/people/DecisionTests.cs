/*
 * Checks where a person decides to go, by calling Duties.Decide, FreeTime.Choose or
 * MeetingStart.Try directly on the one-road campus of SmallSchool. A test places people with At,
 * sets the period and the facility or trait tables, scripts the dice through Rnd and then compares
 * the returned slot, with -1 for no goal. The global tables of GameForm carry all state between
 * these steps, so the set-up has to be finished before the decision is asked for. Scripted draws
 * are used up in order, which makes the sequence of random calls inside the decisions part of what
 * is checked.
 */
using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.people;

/// <summary>Where people choose to go, and with which draws.</summary>
public class DecisionTests : SmallSchool
{
    /// <summary>
    /// At 8299 a draw decides, 0 for coming and 1 for staying away; from 8300 on the student comes
    /// without one. A gate whose BillKaburi is still 1 holds the student back even then, which is
    /// what keeps arrivals apart.
    /// </summary>
    [Theory]
    [InlineData(DayPeriod.Morning, 7000, 0, false)]
    [InlineData(DayPeriod.Commuting, 8299, 0, false, 1)]
    [InlineData(DayPeriod.Commuting, 8299, 0, true, 0)]
    [InlineData(DayPeriod.Commuting, 8300, 0, true)]
    [InlineData(DayPeriod.Commuting, 8300, 1, false)]
    public void StudentsTrickleInUntilTheLastCallOneAtATime(int period, int time, int spacing, bool comes, params int[] draws)
    {
        // The student is left at home, without At, because the decision under test is the one to
        // set out for school.
        int student = Student();
        (GakuenMode, GakuenDayTimeNow, BillKaburi[Gate]) = (period, time, (sbyte)spacing);
        Rnd = Dice.Of(draws);

        Assert.Equal(comes ? Classroom : -1, Decide(student));
    }

    /// <summary>
    /// Four calls in a row on one teacher give the gates one after another and then -1, so what has
    /// been tried is remembered between calls. The expected order does not follow from counting
    /// cells: from (15, 10) the east gate is 10 cells off, the north one 8 and the first gate 13.
    /// </summary>
    [Fact]
    public void TheWayHomeTriesTheGatesNearestFirst()
    {
        int north = Build(FacilityId.GateAlongX, 15, 2), east = Build(FacilityId.GateAlongY, 25, 10);
        int unfinished = Build(FacilityId.GateAlongX, 15, 23);
        // Build has just set BillKouzi to 0, so the gate is marked as unfinished afterwards; its
        // slot must not turn up among the answers.
        BillKouzi[unfinished] = 2;
        int teacher = At(Teacher(), 15, 10);
        Period(DayPeriod.GoingHome);

        Assert.Equal([east, north, Gate, -1], Enumerable.Range(0, 4).Select(_ => Decide(teacher)));
        Assert.Equal(PersonStatus.Leaving, HumanStatus[teacher]);
    }

    /// <summary>
    /// One condition changes at a time, and BillGoBack is put back to 0 before the colleague is
    /// tested, so that each -1 has a single cause.
    /// </summary>
    [Fact]
    public void ATeacherTakesAWaitingClassThatNoColleagueHas()
    {
        int first = At(Teacher(), 9, 9), second = At(Teacher(), 9, 9);
        Period(DayPeriod.Lessons);
        // High dice keep the teacher from strolling off, which would give a destination that has
        // nothing to do with the class.
        Rnd = Dice.Highest;
        Assert.Equal(-1, Decide(first));

        // Being enrolled is enough: the new student has the classroom as its home but has not been
        // put on the campus.
        Student();
        Assert.Equal(Classroom, Decide(first));
        BillGoBack[Classroom] = -1;
        Assert.Equal(-1, Decide(first));

        BillGoBack[Classroom] = 0;
        // A colleague who merely has the classroom as goal already claims the class; no mode or
        // arrival is set here.
        HumanBill[second] = (short)Classroom;
        Assert.Equal(-1, Decide(first));
    }

    /// <summary>
    /// The same lowest dice serve both decisions, so the change from the fountain to marking comes
    /// from the exam state and the papers alone. Marking happens on the spot, hence the -1 for no
    /// destination.
    /// </summary>
    [Fact]
    public void ARestlessTeacherMarksPapersBeforeAnyStroll()
    {
        int fountain = Build(FacilityId.Fountain, 12, 9), teacher = At(Teacher(), 9, 9);
        Period(DayPeriod.Lessons);
        Rnd = Dice.Lowest;
        Assert.Equal(fountain, Decide(teacher));

        (GakuenMonth[0], HumanMonthAction[teacher][0]) = (ExamState.Sitting, Duties.HasPapers);
        Assert.Equal(-1, Decide(teacher));
        Assert.Equal((ExamState.Marking, Phrase.Marking), (GakuenMonth[0], Said(teacher)));
        Assert.Equal((EventKind.Tutorial, HelpTalkId.ExamMarking), (EventMode[0], EventTemp[0]));
    }

    /// <summary>
    /// The limits are inclusive: one study lets a draw of 0 pass, two let 20 pass, three 45 and
    /// nine 65, and one point more keeps the student loitering.
    /// </summary>
    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(1, 1, false)]
    [InlineData(2, 20, true)]
    [InlineData(2, 21, false)]
    [InlineData(3, 45, true)]
    [InlineData(3, 46, false)]
    [InlineData(9, 65, true)]
    [InlineData(9, 66, false)]
    public void TheUrgeToGoOutFollowsTheDaysStudies(int studies, int draw, bool goes)
    {
        int student = At(Student(), 12, 10);
        HumanDayAction[student][2] = (sbyte)studies;
        // The owed visit gives the student somewhere to go, so that the first draw alone decides
        // the outcome.
        BillMast[Classroom] = 1;
        Rnd = Dice.Of(draw, 0);

        // The second argument is the goal that comes back when no other is chosen; with -1 staying
        // put can be told from going to the classroom.
        Assert.Equal(goes ? Classroom : -1, FreeTime.Choose(student, -1));
        Assert.Equal(goes ? PersonMode.Idle : PersonMode.Loitering, HumanMode[student]);
    }

    /// <summary>
    /// Sport levels 1, 2 and 3 reach 12, 15 and 18 cells. Level 4, or level 1 with an aura of 1,
    /// still reaches 19, and no upper limit is tested for these.
    /// </summary>
    [Theory]
    [InlineData(1, 12, 0, true)]
    [InlineData(1, 13, 0, false)]
    [InlineData(2, 15, 0, true)]
    [InlineData(2, 16, 0, false)]
    [InlineData(3, 18, 0, true)]
    [InlineData(3, 19, 0, false)]
    [InlineData(4, 19, 0, true)]
    [InlineData(1, 19, 1, true)]
    public void SportAndAuraSayHowFarAStudentWalks(int sport, int distance, int aura, bool isInReach)
    {
        // Student and fountain share row 9, so the distance is purely one of columns; 6 + 19 = 25
        // is the last column before the rim.
        int fountain = Build(FacilityId.Fountain, 6 + distance, 9), student = At(Student(), 6, 9);
        (ZyuminSeikakuLevel[HumanZyumin[student]][Trait.Sport], HumanFireNow[student]) = ((sbyte)sport, (sbyte)aura);
        GakuenMonth[0] = ExamState.Sitting;
        Rnd = Dice.Highest;

        Assert.Equal(isInReach ? fountain : Classroom, FreeTime.Choose(student, Classroom));
        // Falling back on the classroom costs a pause of 30, while a found goal leaves HumanStop
        // at 0.
        Assert.Equal(isInReach ? 0 : 30, HumanStop[student]);
    }

    /// <summary>
    /// One farm job done today is enough to rule the hut out, and the fallback goal comes back
    /// instead.
    /// </summary>
    [Fact]
    public void NobodyTendsTheAnimalsTwiceADay()
    {
        int hut = Build(FacilityId.ChickenHut, 12, 9), student = At(Student(), 6, 9);
        GakuenMonth[0] = ExamState.Sitting;
        foreach ((sbyte times, int goal) in new[] { ((sbyte)0, hut), ((sbyte)1, Classroom) })
        {
            HumanDayAction[student][DayAction.FarmWork] = times;
            Assert.Equal(goal, FreeTime.Choose(student, Classroom));
        }
    }

    /// <summary>
    /// The hut or fountain built by a test is the sole candidate, so the range of the last draw
    /// equals its weight. A popularity of 30 gives 2 with the lowest dice and 3 with the highest,
    /// while 10 gives 2 with both.
    /// </summary>
    [Theory]
    [InlineData(9, 1, 1)]
    [InlineData(10, 2, 2)]
    [InlineData(30, 2, 3)]
    [InlineData(50, 3, 3)]
    [InlineData(70, 3, 4)]
    [InlineData(90, 4, 4)]
    public void PopularFacilitiesWeighMore(int popularity, int least, int most)
    {
        int fountain = Build(FacilityId.Fountain, 12, 9), student = At(Student(), 6, 9);
        // The stored value is moved by the gap between the wanted and the computed popularity, so
        // other influences on the result need not be known: if 12 is computed and 30 wanted, 18 is
        // added.
        KentikuNinki[BillKentiku[fountain]][0] += popularity - CallKentikuNinki(0, fountain);
        GakuenMonth[0] = ExamState.Sitting;

        Assert.Equal([least, most], new[] { Dice.Lowest, Dice.Highest }.Select(dice =>
        {
            Rnd = dice;
            FreeTime.Choose(student, Classroom);
            return dice.Asked[^1];
        }));
    }

    /// <summary>
    /// The shop lies 18 columns and 11 rows away, well past the 12 cells of a student with sport 1,
    /// and the fountain is close by. Two calls bring the debt from 3 to 1, although the second one
    /// answers with the classroom.
    /// </summary>
    [Fact]
    public void AnOwedVisitBeatsDistanceAndIsSpentEvenOnAThirdOuting()
    {
        Build(FacilityId.Fountain, 12, 9);
        int farAway = Build(FacilityId.Shop, 24, 20), student = At(Student(), 6, 9);
        (BillMast[farAway], GakuenMonth[0]) = (3, ExamState.Sitting);
        Assert.Equal(farAway, FreeTime.Choose(student, Classroom));

        HumanGoTime[student] = 2;
        Assert.Equal(Classroom, FreeTime.Choose(student, Classroom));
        Assert.Equal(1, BillMast[farAway]);
    }

    /// <summary>
    /// A stranger of the same sex is asked on a draw of 2 but not of 3. One of the other sex needs
    /// a host with sociability 3. Another year is passed over on 90 and asked on 91 at sociability
    /// 2, while sociability 5 needs no such draw.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 7, 0, 4)]
    [InlineData(0, 1, 3, 0, 3)]
    [InlineData(0, 1, 0, 0, 2, 2)]
    [InlineData(0, 1, 0, 0, 0, 3)]
    [InlineData(1, 1, 10, 0, 5)]
    [InlineData(1, 1, 3, 0, 1)]
    [InlineData(1, 2, 0, 0, 0)]
    [InlineData(1, 3, 0, 0, 1, 1)]
    [InlineData(0, 2, 2, 1, 0, 90)]
    [InlineData(0, 2, 2, 1, 2, 91)]
    [InlineData(0, 3, 2, 1, 2, 61)]
    [InlineData(0, 5, 2, 1, 2)]
    public void FriendshipSexAndSeniorityWeighAnInvitation(int sex, int sociability, int friendship, int year, int weight,
        params int[] draws)
    {
        // Students are enrolled with class code 1, so year 0 puts the guest in the host's own
        // class and year 1 gives 11, a class of another year.
        int host = At(Student(), 12, 10), guest = At(Student(sex), 6, 9);
        ZyuminSeikakuLevel[HumanZyumin[host]][Trait.Sociability] = (sbyte)sociability;
        (HumanFriend[host][guest], HumanClass[guest]) = ((sbyte)friendship, (sbyte)(year * 10 + 1));
        Period(DayPeriod.Lessons);
        // The closing draw is weight - 1, the last valid ticket. With a weight of 0 there is
        // nobody to pick and no such draw is supplied.
        Rnd = Dice.Of([0, .. OneStepEast, .. draws, .. weight > 0 ? new[] { weight - 1 } : []]);

        Assert.Equal(weight > 0 ? (13, 10) : null, MeetingStart.Try(host));
        Assert.Equal(weight, MeetListMax);
        // Success numbers the host 1 and the guest 2; failure leaves both at 0 and makes the host
        // wait 150 before trying again.
        Assert.Equal(weight > 0 ? (1, 2, 0) : (0, 0, 150), (HumanMeetHost[host], HumanMeetHost[guest], HumanMeetWait[host]));
    }

    /// <summary>
    /// The first guest would be refused as a stranger of the other sex, but the chair gets one
    /// ticket for her. The second stands in row 10, the row of the meeting point (13, 10), and adds
    /// none.
    /// </summary>
    [Fact]
    public void TheChairAsksEverybodyInUniformButNobodyInLineWithTheMeetingPoint()
    {
        int chair = At(Student(), 12, 10);
        At(Student(sex: 1), 6, 9);
        At(Student(), 20, 10);
        (ZyugyoZikkoIndex, ZyugyoZikkoHuman) = (0, (sbyte)chair);
        Period(DayPeriod.Lessons);
        Rnd = Dice.Of([0, .. OneStepEast, 0]);

        Assert.NotNull(MeetingStart.Try(chair));
        Assert.Equal(1, MeetListMax);
    }

    /// <summary>
    /// Twenty draws that take the search for a meeting point from the host's cell (12, 10) to (13,
    /// 10).
    /// </summary>
    private static int[] OneStepEast => [0, .. Enumerable.Repeat(1, 19)];

    /// <summary>
    /// The step is passed by reference, and the decision is read back from its Destination; nobody
    /// is set walking.
    /// </summary>
    private static int Decide(int person)
    {
        var step = new PersonStep(person);
        Duties.Decide(ref step);
        return step.Destination;
    }
}
