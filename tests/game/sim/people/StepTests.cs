/*
 * Pins the small calculations under the movement of people, and what the shared counters hold
 * after somebody leaves a queue or is sent home. The tests write the person and facility tables by
 * hand, call one method and read the same tables back.
 */
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.people;

public class StepTests : campus.Campus
{
    /// <summary>
    /// The y axis points down, so a negative dy is upwards and gives 90. The result is an
    /// approximation of its own: (8, -1) gives 3 where the true angle is about 7, so Math.Atan2
    /// would not be a like-for-like replacement.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 0, 0)]
    [InlineData(1, -1, 45)]
    [InlineData(0, -6, 90)]
    [InlineData(-1, 0, 180)]
    [InlineData(0, 1, 270)]
    [InlineData(8, -1, 3)]
    [InlineData(8, 1, 357)]
    public void DirectionsTurnAgainstTheClock(int dx, int dy, int degrees) =>
        Assert.Equal(degrees, Atan2(100, 100, 100 + dx, 100 + dy));

    [Fact]
    public void DistancesAreWholeNumbers()
    {
        // The root is rounded down: 46340 squared still fits into an int, 46341 squared does not.
        Assert.Equal((0, 4, 5, 46340), (MyISqrt(0), MyISqrt(24), MyISqrt(25), MyISqrt(int.MaxValue)));
        // One unit of balloon distance is 80 map units, rounded down: 1680 / 80 = 21, while 1679
        // gives 20.
        Assert.Equal((21, 20), (BalloonDistan(0, 0, 1680, 0), BalloonDistan(0, 1679, 0, 0)));
        // Three cells apart measure 4, but the same cell measures 0.
        Assert.Equal((0, 4), (Distan(3, 3, 3, 3), Distan(0, 0, 0, 3)));
    }

    [Fact]
    public void AQueueMovesUpWhenSomebodyLeaves()
    {
        HumanMax = 4;
        for (int i = 0; i < 4; i++)
            (HumanEnabled[i], HumanBill[i], HumanNarabuLock[i], HumanNarabuIndex[i]) = (1, 7, 1, (short)(i - 1));
        (HumanMode[0], HumanNarabuLock[0], HumanNarabuIndex[0], BillWaitMax[7], BillInNow[7]) = (2, 2, 0, 4, 0);
        HumanBillMax[0] = HumanBillWaitCount[0] = 1;

        CallHumanNarabuUp(0);
        // Those behind move up by one, from 1 to 0 and from 2 to 1, while person 1 at the head
        // stays at 0 instead of falling to -1.
        Assert.Equal([0, 0, 0, 1], HumanNarabuIndex[..4]);
        Assert.Equal((3, 0), (BillWaitMax[7], BillInNow[7]));

        // Somebody marked this way holds no place in the line: the call clears the mark and leaves
        // the count at 3.
        HumanNarabuNon[1] = 1;
        CallHumanNarabuUp(1);
        Assert.Equal((3, 0), (BillWaitMax[7], HumanNarabuNon[1]));
    }

    /// <summary>A teacher's way, and what becomes of the lesson.</summary>
    [Theory]
    [InlineData(2, 300, 2, 3)]
    [InlineData(1, 0, 1, 0)]
    [InlineData(2, 0, 2, 2)]
    public void ATeacherSentHomeGivesUpTheClassroom(sbyte mode, short lastX, short lesson, int after)
    {
        // Lesson state 2 turns into 3 when HumanLastPX is 300 but stays 2 when it is 0, and state
        // 1 falls back to 0.
        int room = Place(FacilityId.FirstYearRoom, 10, 10);
        GakuenBillKoumon = Place(FacilityId.GateAlongX, 11, 23);
        (HumanMax, HumanEnabled[0], HumanSyurui[0], HumanBill[0]) = (1, 1, 1, (short)room);
        (HumanMode[0], HumanLastPX[0], BillDayTeacher[room], HumanZyumin[0]) = (mode, lastX, lesson, -1);

        BackToHome(0);
        Assert.Equal((after, -1, 0), (BillDayTeacher[room], HumanBill[0], HumanMode[0]));
        // The teacher ends on the middle of the main gate's cell, with no meeting left.
        Assert.Equal((11 * 600 + 300, 23 * 600 + 300, -1), (HumanX[0], HumanY[0], HumanGoMeet[0]));
    }
}
