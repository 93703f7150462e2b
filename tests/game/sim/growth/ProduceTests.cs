using form;
using Xunit;
using static form.FacilityId;
using static form.GameForm;

namespace Tests.game.sim.growth;

public class ProduceTests : Visitors
{
    [Fact]
    public void ACropTakesAStudentTwoVisitsAndIsSownAnew()
    {
        int plot = Place(FacilityId.Farm, 10, 10), picture = BillObjec[plot], student = Student(), ticks = 0;
        Array.Fill(PlantEnabled, (sbyte)1);
        PlantEnabled[4] = 2;

        Stay(student, plot, _ => ticks++);
        Assert.Equal((159, 2, 120, 90, 0L), (BillSeichoNow[plot], BillPlantStep[plot], ObjecCX[picture], ticks, Shikin));

        Stay(student, plot);
        Assert.Equal((PlantNedan[0], PlantNedan[0]), (SyusiList[Ledger.Produce][0][0], BillPlantKakoNedan[plot][0]));
        Assert.Equal((0, 0, 4), (BillSeichoNow[plot], BillPlantStep[plot], BillPlantIndex[plot]));
        Assert.Equal((2, 1), (HumanDayAction[student][DayAction.FarmWork], KentikuSyukaku[BillKentiku[plot]]));
        Assert.Equal((0, 292, 37, 17), (ObjecCX[picture], ObjecY[picture], ObjecWY[picture], ObjecSY[picture]));

        (PlantEnabled[4], HumanFireNow[student]) = (1, 5);
        Stay(student, plot);
        Assert.Equal([PlantNedan[4], PlantNedan[0]], BillPlantKakoNedan[plot][..2]);
        Assert.Equal((4, 2), (BillPlantIndex[plot], HumanFireNow[student]));
    }

    [Theory]
    [InlineData(FacilityId.Farm, 6, 10, 12)]
    [InlineData(FacilityId.Farm, 7, 10, 10)]
    [InlineData(FacilityId.Farm, 100, 10, 10)]
    [InlineData(FacilityId.Farm, 150, 98, 99)]
    [InlineData(FacilityId.Farm, 150, 99, 99)]
    [InlineData(FacilityId.Farm, 1000, 10, 10)]
    [InlineData(CowHut, 1050, 10, 12)]
    public void MilestonesOfSalesAllowMoreOfTheType(int facilityId, int sale, sbyte before, int after)
    {
        int facility = Place(facilityId, 10, 10), type = BillKentiku[facility];
        (KentikuSyukaku[type], KentikuBillMax[type], BillSeichoNow[facility]) = (sale - 1, before, BillSeichoMax[facility]);
        Stay(Student(), facility);

        Assert.Equal((after, after > before), (KentikuBillMax[type], MessageTime[0] > 0));
        Assert.Equal(after > before && facilityId == FacilityId.Farm, EventMode[0] == EventKind.Newspaper);
    }

    /// <summary>The chicken is made worth 500, and the dice give the most that the neighbours allow.</summary>
    [Theory]
    [InlineData(500)]
    [InlineData(500, Toilet, FlowerBed)]
    [InlineData(3500, Woods, FlowerBed)]
    [InlineData(4500, GoldMascotStatue)]
    public void NeighboursRaiseThePriceOfAnAnimal(int price, params int[] neighbours)
    {
        int hut = Place(ChickenHut, 10, 10), teacher = Teacher();
        KentikuHanbai[BillKentiku[hut]][0] = 500;
        for (int i = 0; i < neighbours.Length; i++)
            BillKouzi[Place(neighbours[i], 8 + i, 8)] = 0;
        BillKouzi[Place(GoldStatue, 12, 12)] = 1;

        Stay(teacher, hut);
        Assert.Equal((175, 0L), (BillSeichoNow[hut], Shikin));
        Stay(teacher, hut);
        Assert.Equal((price, price, 0), (Shikin, BillPlantMost[hut], KentikuSyukaku[BillKentiku[hut]]));
        Assert.Equal(0, MessageTime[0]);

        (BillPlantMost[hut], BillSeichoNow[hut]) = (price - 1, BillSeichoMax[hut]);
        Stay(teacher, hut);
        Assert.EndsWith($"最高額 {MyFormBase.YEN(price)}", Notice);
    }
}
