using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.campus;

/// <summary>Facilities are placed, named, refused and demolished.</summary>
public class PlacementTests : Campus
{
    [Fact]
    public void ALargeRoomTakesFourCellsAndAllItsObjects()
    {
        MapTakasa[10][8] = MapTakasa[9][8] = MapTakasa[10][7] = MapTakasa[9][7] = 20;
        Assert.Equal(0, SimKentiku(FacilityId.FirstYearRoom, 10, 8, 0, 0));
        int room = BillIndex;

        Assert.All([(10, 8), (9, 8), (10, 7), (9, 7)],
            cell => Assert.Equal((Ground.Facility, room), (MapIndex[cell.Item1][cell.Item2], MapData[cell.Item1][cell.Item2])));
        Assert.Equal((60, 243, 1, 2), Seen(BillObjec[room]));
        Assert.Equal((30, 228, 1, 2), Seen(BillPlusObjec[room][0]));
        Assert.Equal((11, 8), (BillPlusObjecMax[room], BillPlusObjec[room].Take(11).Count(i => ObjecVisible[i] == 0)));
        Assert.Equal((3, 0, 0), (BillKouzi[room], BillTime[room], KaishaPListNew[FacilityId.FirstYearRoom]));

        int gym = Place(FacilityId.Gym, 20, 20);
        Assert.Equal((3, 1, 1000, 1), (BillPlusObjecMax[gym], BillKouzi[gym], BillTime[gym], KaishaPListNew[FacilityId.Gym]));

        static (int, int, int, int) Seen(int i) => (ObjecX[i], ObjecY[i], ObjecVisible[i], ObjecSyurui[i]);
    }

    [Fact]
    public void NamesCountEveryFacilityEverBuilt()
    {
        Assert.Equal("第1 理科室", BillName[Place(FacilityId.ScienceRoom, 10, 10)]);
        Demolish(Place(FacilityId.FlowerBed, 5, 5));
        Demolish(Place(FacilityId.FlowerBed, 5, 5));
        int third = Place(FacilityId.FlowerBed, 5, 5);

        Assert.Equal(("花壇 その3", "花壇 その3"), (BillName[third], BillName_(third)));
        Assert.Equal((1, third), (KaishaPListMax[FacilityId.FlowerBed], KaishaPList[FacilityId.FlowerBed][0]));
    }

    [Fact]
    public void EachYearHasFourClassesAndAFreeCodeIsGivenAgain()
    {
        var rooms = Enumerable.Range(0, 4).Select(i => Place(FacilityId.FirstYearRoom, 4 + 3 * i, 5)).ToList();
        Assert.Equal(["1年1組", "1年2組", "1年3組", "1年4組"], rooms.Select(room => BillName[room]));
        Assert.Equal(11, BillClass[Place(FacilityId.SecondYearRoom, 20, 20)]);

        Assert.Equal(-1, SimKentiku(FacilityId.FirstYearRoom, 4, 15, 0, 0));
        Assert.Equal(("1年生教室の限界数です", 0), (Notice, MapIndex[4][15]));

        Demolish(rooms[1]);
        Assert.Equal("1年2組", BillName_(Place(FacilityId.FirstYearRoom, 7, 5)));
    }

    [Fact]
    public void AFullCampusRefusesAndChangesNothing()
    {
        Array.Fill(ObjecEnabled, (sbyte)1, 0, 501);
        Assert.Equal(-1, SimKentiku(FacilityId.FirstYearRoom, 10, 10, 0, 0));
        Assert.Equal(("ｵﾌﾞｼﾞｪｸﾄ数の限界です", 501), (Notice, ObjecEnabled.Count(enabled => enabled == 1)));

        Array.Fill(BillEnabled, (sbyte)1);
        MessageTime[0] = 0;
        Assert.Equal(-1, SimKentiku(FacilityId.FlowerBed, 10, 10, 0, 0));
        Assert.Equal(("これ以上建物を追加できません", 0), (Notice, MapIndex[10][10]));
    }

    /// <summary>A type that needs more objects than a facility can hold, or has no level, must not leave half a
    /// building.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ABrokenTypeIsRefusedWhole(bool hasManyParts)
    {
        LoggedErrors.Expect("SimKent");
        SimMyRoad(10, 10, 3, 0);
        for (int i = 0; i < 13 && hasManyParts; i++)
            AddKenPlusOb(FacilityId.Shop, 0, 0, 0, 0, 1, 1, 0);
        if (!hasManyParts)
            KentikuLevel[KentikuPointIndex[FacilityId.Shop]] = 0;

        Assert.Equal(-1, SimKentiku(FacilityId.Shop, 10, 10, 0, 1));
        KentikuLevel[KentikuPointIndex[FacilityId.Shop]] = 1;
        Assert.Equal((1, 100), (MapIndex[10][10], MapData[10][10]));
        Assert.Equal((0, 0, 0),
            (BillEnabled.Sum(b => b), ObjecEnabled.Sum(o => o), KentikuNumber[KentikuPointIndex[FacilityId.Shop]]));
    }

    [Fact]
    public void PeopleFindARoomAndLoseItWithTheBuilding()
    {
        Place(FacilityId.GateAlongX, 11, 23);
        for (int i = 0; i < 6; i++)
            (HumanEnabled[i], HumanHome[i], HumanClass[i], HumanBill[i]) = (1, (short)(i == 1 ? 9 : -1), 1, -1);
        HumanSyurui[3] = PersonKind.Teacher;
        HumanMax = 6;

        int room = Place(FacilityId.FirstYearRoom, 10, 10);
        Assert.Equal([0, 2, 4, 5], BillHuman[room]);
        Assert.Equal([3, -1, -1, -1], BillHuman[Place(FacilityId.StaffRoom, 15, 15)]);

        Demolish(room);
        Assert.Equal([-1, 9, -1], HumanHome[..3].Select(home => (int)home));
    }

    /// <summary>While the player builds, people don't move: one may still sit in a shop that has just been torn down.</summary>
    [Fact]
    public void NobodyComesWithTheSlotOfAnOldBuilding()
    {
        int shop = Place(FacilityId.Shop, 10, 10);
        (HumanMax, HumanEnabled[0], HumanBill[0], HumanMode[0], BillInNow[shop]) = (1, 1, (short)shop, PersonMode.Inside, 1);
        Demolish(shop);

        Assert.Equal(shop, Place(FacilityId.VendingMachine, 20, 20));
        Assert.Equal((-1, PersonMode.Idle, 0, 0), (HumanBill[0], HumanMode[0], BillInNow[shop], BillWaitMax[shop]));
    }

    [Fact]
    public void DemolishingAGateSendsHomeWhoStandsOnIt()
    {
        LoggedErrors.Expect("SimKent");
        int gate = Place(FacilityId.GateAlongX, 11, 23);
        HumanMax = 2;
        for (int i = 0; i < 2; i++)
            (HumanEnabled[i], HumanBill[i], HumanLastPX[i], HumanMode[i]) = (1, (short)gate, (short)i, PersonMode.Walking);

        Demolish(gate);
        Assert.Equal((gate, -1), (HumanBill[0], HumanBill[1]));
        Assert.Equal(0, ObjecEnabled.Sum(o => o));

        PointerBill = -1;
        Assert.Equal(-1, SimKentiku(0, 0, 0, 1, 0));
    }

    private static void Demolish(int bill)
    {
        PointerBill = bill;
        Assert.Equal(0, SimKentiku(0, 0, 0, 1, 0));
    }
}
