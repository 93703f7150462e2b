using form;
using Xunit;
using static form.FacilityId;
using static form.GameForm;

namespace Tests.game.sim.growth;

public class FormulaTests : Visitors
{
    [Theory]
    [InlineData(40, 10, 50)]
    [InlineData(81, 10, 82)]
    [InlineData(82, 10, 82)]
    [InlineData(90, 10, 90)]
    [InlineData(120, 0, 100)]
    public void PendingGrowthLiftsAScoreOnlySoFar(short stored, short growth, int score)
    {
        (ZyuminKamokuNow[3][2], ZyuminKamokuUp[3][2]) = (stored, growth);
        Assert.Equal(score, CallKamokuNow(3, 2));
    }

    [Fact]
    public void CombinationsAddToAPlacedFacilityButNotToItsType()
    {
        int room = Place(PrincipalsRoom, 10, 10), type = BillKentiku[room];
        foreach (int spot in new[] { SpotId.Friends, SpotId.Study, SpotId.Elite })
            BillSenmon[room][SenmonPointIndex[spot]] = 1;

        Assert.Equal((8, 15), (SubKentikuKenkyu(YieldOf.Type, type, 0), SubKentikuKenkyu(YieldOf.Placed, room, 0)));
        Assert.Equal((8, 17), (SubKentikuSeikaku(YieldOf.Type, type, 3), SubKentikuSeikaku(YieldOf.Placed, room, 3)));
    }

    /// <summary>The facility's own chance is set to 10; its neighbours stand in the row above it.</summary>
    [Theory]
    [InlineData(Shop, 10)]
    [InlineData(Shop, 6, StaffRoom, StaffRoom)]
    [InlineData(Shop, 12, CherryTree)]
    [InlineData(Shop, 18, BronzeStatue, BronzeStatue)]
    [InlineData(Shop, 50, GoldStatue, MascotStatue, GoldMascotStatue, BronzeStatue)]
    [InlineData(Shop, 10, VendingMachine, Fountain, Toilet)]
    [InlineData(TennisCourt, 23, VendingMachine, Fountain, Toilet)]
    [InlineData(Library, 16, Library, Library)]
    [InlineData(MusicRoom, 16, ArtRoom)]
    [InlineData(Fountain, 17, ChickenHut, ChickenHut, CowHut, FacilityId.Farm)]
    [InlineData(Cafeteria, 19, PigHut, Toilet, Toilet)]
    public void NeighboursChangeTheChanceOfAnAura(int facilityId, int chance, params int[] neighbours)
    {
        int facility = Place(facilityId, 10, 10);
        KentikuFire[BillKentiku[facility]][0] = 10;
        for (int i = 0; i < neighbours.Length; i++)
        {
            KentikuKatati[KentikuPointIndex[neighbours[i]]] = Footprint.AlongY;
            Place(neighbours[i], 8 + i, 8);
        }

        Place(GoldMascotStatue, 13, 10);

        Assert.Equal(chance, CallBillFirePer(YieldOf.Placed, facility));
        Assert.Equal(10, CallBillFirePer(YieldOf.Type, BillKentiku[facility]));
    }

    [Fact]
    public void TheGroundAndTheSeasonCountToo()
    {
        int shop = Place(Shop, 10, 10);
        for (int x = 8; x <= 12; x++)
        {
            Cells.SetCell(x, 8, Ground.Walkable, TileFamily.Lawn * TileFamily.Size);
            Cells.SetCell(x, 9, Ground.Walkable, TileFamily.OutdoorPath * TileFamily.Size + 19);
            Cells.SetCell(x, 12, Ground.Water, 0);
        }

        MapTakasa[10][10] = 1;
        Assert.Equal(3 + 2 + 5 / 2 + 1, CallBillFirePer(YieldOf.Placed, shop));

        Place(CherryTree, 12, 10);
        GameSeason = 0;
        Assert.Equal((8 + 12, 7 + 7), (CallBillFirePer(YieldOf.Placed, shop), CallBillSeisyun(shop)));
        Rnd = Dice.Lowest;
        Assert.Equal(2 * 2000, CallCameraNedan(10, 10, 0));
    }

    [Fact]
    public void AnAuraIsForStudentsOnceUnlockedAndEndsWhenSpent()
    {
        int student = Student(), teacher = Teacher();
        CallHumanFireOn(student, 5, 0);
        EventCall[EventFlag.AuraUnlocked] = 1;
        CallHumanFireOn(teacher, 5, 0);
        Assert.Equal(0, SchoolFireMax);

        (PointerMode, PointerHuman) = (CursorMode.Following, student);
        CallHumanFireOn(student, 5, 0);
        CallHumanFireUse(student, 3);
        Assert.Equal((2, 1), (HumanFireNow[student], SchoolFireMax));
        Assert.Equal((EventKind.Tutorial, HelpTalkId.FirstAura, student), (EventMode[0], EventTemp[0], EventTemp2[0]));

        CallHumanFireUse(student, 3);
        CallHumanFireUse(student, 3);
        Assert.Equal((0, 0, "オーラを使い切りました"), (HumanFireNow[student], SchoolFireMax, TargetBoxText));
        CallHumanFireOn(student, 5, 0);
        Assert.Equal(EventKind.None, EventMode[1]);
    }
}
