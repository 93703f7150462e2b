using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.events;

public class EnrolmentTests : campus.Campus
{
    private readonly int gate_, room_;

    public EnrolmentTests()
    {
        gate_ = Place(FacilityId.GateAlongX, 11, 23);
        room_ = Place(FacilityId.FirstYearRoom, 10, 10);
    }

    [Fact]
    public void ThePlayersOwnStudentComesFirstThenTheMissingSex()
    {
        Assert.Equal(0, CallNyugakuZyumin(-1, 0));
        Assert.Equal((0, ResidentState.AtSchool, 1, room_, 0),
            (HumanZyumin[0], ZyuminEnabled[0], HumanClass[0], HumanHome[0], BillHuman[room_][0]));
        Assert.Equal((0, 0, 1), (EventCall[EventFlag.NewestStudent], ObjecVisible[HumanObjec[0]], ObjecEnabled[HumanObjec[0]]));

        for (int i = 0; i < 3; i++)
            Assert.Equal(i + 1, CallNyugakuZyumin(-1, 0));
        Assert.Equal(2, Enumerable.Range(0, 4).Count(i => ZyuminSeibetu[HumanZyumin[i]] == 0));

        Assert.Equal(-1, CallNyugakuZyumin(-1, 0));
        Place(FacilityId.FirstYearRoom, 15, 15);
        Assert.Equal((4, 2), (CallNyugakuZyumin(-1, 0), HumanClass[4]));
        Assert.Equal(-1, CallNyugakuZyumin(-1, 1));
    }

    [Fact]
    public void FormerStudentsReturnOnlyWhenNobodyNewIsLeft()
    {
        for (int i = 0; i < ZyuminMax; i++)
            (ZyuminEnabled[i], ZyuminNextYear[i]) = (ResidentState.Left, (sbyte)(i == 5 ? 6 : 0));
        ZyuminEnabled[0] = ResidentState.AtSchool;
        (ZyuminSyurui[5], ZyuminRank[5], ZyuminSeibetu[5]) = (PersonKind.Student, 1, 1);

        Assert.Equal(0, CallNyugakuZyumin(-1, 0));
        Assert.Equal((5, ResidentState.AtSchool), (HumanZyumin[0], ZyuminEnabled[5]));
    }

    [Fact]
    public void TeachersWhoApplyAreDrawnOnceEachAndThoseWhoAlwaysApplyComeLast()
    {
        int keen = ZyuminPointIndex[157];
        (ZyuminEnabled[keen], ZyuminRank[keen]) = (ResidentState.Candidate, 6);
        foreach ((Dice dice, sbyte sizeRank, int drawn) in new[] { (Dice.Lowest, (sbyte)1, 4), (Dice.Highest, (sbyte)2, 8) })
        {
            (Rnd, SchoolStar) = (dice, sizeRank);
            Hiring.FindApplicants();
            int[] applicants = List[..ListMax];
            Assert.Equal(sizeRank, applicants[..drawn].Max(resident => ZyuminRank[resident]));
            Assert.Equal(drawn, applicants.TakeWhile(resident => ZyuminRank[resident] < 6).Distinct().Count());
            Assert.Contains(keen, applicants[drawn..]);
            Assert.All(applicants, resident => Assert.Equal(PersonKind.Teacher, ZyuminSyurui[resident]));
        }
    }

    [Fact]
    public void WhoLeavesTakesEverythingAlong()
    {
        int staff = Place(FacilityId.StaffRoom, 15, 15);
        int student = CallNyugakuZyumin(-1, 0), friend = CallNyugakuZyumin(-1, 0);
        int teacher = AddHuman(110, PersonKind.Teacher, staff, 0);
        Assert.Equal((teacher, staff), (BillHuman[staff][0], HumanHome[teacher]));
        (HumanFriend[student][friend], HumanFriend[friend][student], HumanFriendMax[friend]) = (5, 5, 1);
        (PointerMode, PointerHuman, SisterGoDayNow, SisterGoHuman) = (CursorMode.Following, student, 3, (short)student);
        int resident = HumanZyumin[student];

        DelHuman(student);
        DelHuman(teacher);
        Assert.Equal((ResidentState.Left, 6, -1), (ZyuminEnabled[resident], ZyuminNextYear[resident], ZyuminHuman[resident]));
        Assert.Equal((ResidentState.Candidate, 0), (ZyuminEnabled[ZyuminPointIndex[110]], ZyuminNextYear[ZyuminPointIndex[110]]));
        Assert.Equal((-1, -1, 0), (BillHuman[room_][0], BillHuman[staff][0], HumanFriendMax[friend]));
        Assert.Equal((CursorMode.Free, 0, 0, 0),
            (PointerMode, SisterGoDayNow, ObjecEnabled[HumanObjec[student]], HumanEnabled[student]));
    }

    [Fact]
    public void AVisitorChangesNoResident()
    {
        sbyte[] before = ZyuminEnabled.ToArray();
        int dog = AddHuman(-1, PersonKind.Visitor, 0, 0);
        CheckSchool();
        Assert.Equal((0, 0), (SchoolHumanMax[0], SchoolHumanMax[1]));
        DelHuman(dog);
        Assert.Equal(before, ZyuminEnabled);
    }

    [Fact]
    public void NobodyComesToAFullSchool()
    {
        Array.Fill(ObjecEnabled, (sbyte)1);
        Assert.Equal((-1, 1, ResidentState.Candidate),
            (AddHuman(110, PersonKind.Teacher, 0, 0), ObjecGenkai, ZyuminEnabled[ZyuminPointIndex[110]]));
    }

    [Theory]
    [InlineData(0, 0, "無所属")]
    [InlineData(0, 1, "無所属")]
    [InlineData(23, 0, "3年3組")]
    [InlineData(23, 1, "3年生")]
    public void ClassesHaveNames(int code, int mode, string name) => Assert.Equal(name, JClass(code, mode));

    [Fact]
    public void StudentsAreListedFromTheHighestClassAndWithoutSeatLast()
    {
        int third = Place(FacilityId.ThirdYearRoom, 15, 15);
        for (int i = 0; i < 4; i++)
            (HumanEnabled[i], HumanSyurui[i]) = (1, i == 3 ? PersonKind.Teacher : PersonKind.Student);
        HumanMax = 4;
        (BillHuman[room_][1], BillHuman[third][0]) = (0, 2);

        int[] list = CallSchoolHumanList(0);
        Assert.Equal([2, 0, 1], list[..CallListMax]);
        CommonClass();
        Assert.Equal([room_, third], TClassList[..TClassListMax]);
        Assert.Equal(WindowId.Classroom, ModeForm);
        ModeForm = WindowId.None;
    }

    [Fact]
    public void TheFirstFinishedFacilityOfAKindIsOwedVisits()
    {
        SimKentiku(FacilityId.Shop, 5, 5, 0, 0);
        int first = BillIndex;
        SimKentiku(FacilityId.Shop, 7, 5, 0, 0);
        CheckSchool();
        Assert.Equal((0, 0, 2), (BillMast[first], KaishaPListNew[FacilityId.Shop], KentikuPointMax[FacilityId.Shop]));

        BillKouzi[BillIndex] = BillKouzi[first] = 0;
        CheckSchool();
        Assert.Equal((3, 0), (BillMast[first], BillMast[BillIndex]));
        Assert.Equal((1, gate_), (GakuenKoumonMax, GakuenKoumonBill[0]));
    }
}
