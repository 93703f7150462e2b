using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.growth;

public class HomeRoomTests : Visitors
{
    private readonly int room_;

    public HomeRoomTests() => room_ = Place(FacilityId.FirstYearRoom, 10, 10);

    /// <summary>The draws: whether anything sticks, the subject, then the parts of the gain.</summary>
    [Theory]
    [InlineData(20, 20, 8)]
    [InlineData(20, 24, 7, 2, 2, 1, 1)]
    [InlineData(21, 26, 7, 2, 2, 1, 1)]
    [InlineData(46, 50, 7, 2, 0, 0)]
    [InlineData(99, 100, 7, 2, 2, 0)]
    [InlineData(100, 100, 7, 2, 2, 0)]
    public void SelfStudyRaisesOneScore(short before, int after, params int[] draws)
    {
        int student = Seat(0);
        short[] scores = ZyuminKamokuNow[HumanZyumin[student]];
        scores[2] = before;

        ActAt(student, 1, 4);
        ActAt(student, 110, draws);
        Assert.Equal((after, 1), (scores[2], HumanDayAction[student][DayAction.Studies]));
        Assert.Equal(after > before ? (2, after - before) : null, Balloon(student, BalloonLine.Subject));
    }

    [Fact]
    public void TheChairOfAnEventOnlyLooksIn()
    {
        int student = Seat(0), ticks = 0;
        (ZyugyoZikkoIndex, ZyugyoZikkoHuman, Rnd) = (1, student, Dice.Of());
        Stay(student, room_, _ => ticks++);
        Assert.Equal(11, ticks);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true, 0, 0)]
    [InlineData(1, false, 1)]
    [InlineData(2, true, 3, 0)]
    [InlineData(2, false, 4)]
    public void FriendshipWithTheDeskMateStartsAChat(sbyte friendship, bool chats, params int[] draws)
    {
        int stranger = Seat(0, waits: true), student = Seat(2, waits: true), mate = Seat(3, waits: true);
        (HumanFriend[student][stranger], HumanFriend[student][mate]) = (9, friendship);
        ActAt(student, 25, draws);
        Assert.Equal((chats, chats), (ClassroomChat.IsChatting(student), ClassroomChat.IsChatting(mate)));
    }

    /// <summary>With high dice nobody breaks off early.</summary>
    [Theory]
    [InlineData(ExamState.None, 35, 1)]
    [InlineData(ExamState.Sitting, 140, 0)]
    public void AChatBringsAResearchPointOrBeforeAnExamGoesOn(int exam, int length, int points)
    {
        int student = Seat(0, waits: true), mate = Seat(1, waits: true), ticks = 1;
        (HumanFriend[student][mate], GakuenMonth[0]) = (9, exam);
        ActAt(student, 25, 0, 0);
        for (Rnd = Dice.Highest; ClassroomChat.IsChatting(student) && ticks < 999; ticks++)
            HumanAction(student);

        Assert.Equal((length, points), (ticks, KenkyuPoint[ResearchKind.Sport]));
        Assert.Equal((33, 33, false), (HumanStop[student], HumanStop[mate], ClassroomChat.IsChatting(mate)));
    }

    [Fact]
    public void TheLessonEndsTheChatAndItsEndTheWait()
    {
        int student = Seat(0, waits: true), mate = Seat(1, waits: true);
        HumanFriend[student][mate] = 9;
        ActAt(student, 25, 0, 0);

        BillDayTeacher[room_] = LessonState.Running;
        ActAt(student, 26, 0);
        ActAt(student, 27, 1);
        Assert.Equal((Pose.Write2, 1), (HumanAnime[student], HumanStudyLock[student]));
        BillDayTeacher[room_] = LessonState.Over;
        ActAt(student, 28);
        Assert.Equal(0, HumanStudyLock[student]);
    }

    private int Seat(int seat, bool waits = false)
    {
        int student = Enter(Student(), room_);
        (BillHuman[room_][seat], HumanHome[student]) = ((short)student, (short)room_);
        HumanStudyLock[student] = (sbyte)(waits ? 1 : 0);
        return student;
    }
}
