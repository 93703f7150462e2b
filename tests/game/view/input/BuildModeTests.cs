using System.Linq;
using form;
using Tests.game.sim.campus;
using Xunit;
using static form.GameForm;

namespace Tests.game.view.input;

/// <summary>What the select key does with each tool, and what it costs.</summary>
public class BuildModeTests : Campus
{
    private const int Funds = 1_000_000, Footpath = 60, PathPrice = 1000;

    public BuildModeTests()
    {
        (Shikin, PointerMode) = (Funds, CursorMode.Building);
        GakuenBillKoumon = Place(FacilityId.GateAlongX, 10, 2);
    }

    /// <summary>From (10, 10). A cursor beside the row or column ends the range on its own height of it.</summary>
    [Theory]
    [InlineData(0, 13, 10, 13, 10)]
    [InlineData(0, 10, 7, 10, 7)]
    [InlineData(0, 7, 11, 7, 10)]
    [InlineData(0, 11, 14, 10, 14)]
    [InlineData(0, 10, 10, 10, 10)]
    [InlineData(2, 11, 10, 11, 10)]
    [InlineData(2, 10, 11, 10, 11)]
    public void ARangeIsBuiltAndPricedAsItIsShown(int level, int cursorX, int cursorY, int endX, int endY)
    {
        Array.ForEach(MapTakasa, column => Array.Fill(column, (sbyte)(20 * level)));
        Select(FacilityId.Footpath, 10, 10);
        PointAt(cursorX, cursorY);
        long shown = BuildRange.Aim().PriceOfLaying();
        BuildMode.Select();

        int cells = Math.Abs(endX - 10) + Math.Abs(endY - 10) + 1;
        Assert.Equal(cells, MapIndex.Sum(column => column.Count(ground => ground == Ground.Walkable)));
        Assert.True(Cells.IsWalkable(endX, endY));
        Assert.Equal((cells * PathPrice, cells * PathPrice), (shown, Funds - Shikin));
        Assert.Equal((0, 1), (KentikuStep, SenmonMode));
    }

    [Fact]
    public void ARangeSkipsWaterAndEndsWithTheMoney()
    {
        SimMizu(0, 11, 10, Work.Lay);
        Shikin = 2500;
        Select(FacilityId.Footpath, 10, 10);
        Select(FacilityId.Footpath, 14, 10);
        Assert.Equal([true, false, true, false, false], Enumerable.Range(10, 5).Select(x => Cells.IsWalkable(x, 10)));
        Assert.Equal((500, "資金が足りません", 0), (Shikin, Notice, MessageTime[1]));
    }

    [Fact]
    public void DemolitionTakesOnlyTheSurfaceItBeganOn()
    {
        for (int x = 10; x <= 14; x++)
            SimGrass(0, x, 10, Work.Lay);
        Cells.SetCell(11, 10, Ground.Walkable, Footpath);
        // The slot of a facility can look like a tile of lawn.
        Array.Fill(BillEnabled, (sbyte)1, 0, 125);
        int shop = Place(FacilityId.Shop, 12, 10);

        Select(FacilityId.Demolish, 10, 10);
        PointAt(14, 10);
        Assert.Equal(3000, BuildRange.Aim().PriceOfRemoving());
        BuildMode.Select();
        Assert.Equal([Ground.Plain, Footpath, shop, Ground.Plain, Ground.Plain], Row(10, 14, 10));
        Assert.Equal(Funds - 3000, Shikin);
    }

    [Fact]
    public void TheWarningAboutPathsComesOnceWhateverElseWasSaid()
    {
        HelpTalk[HelpTalkId.FirstTermOver] = 1;
        foreach (int window in new[] { WindowId.Conversation, WindowId.None })
        {
            ModeForm = WindowId.None;
            SimMyRoad(10, 10, 1, Work.Lay);
            Select(FacilityId.Demolish, 10, 10);
            BuildMode.Select();
            Assert.Equal(window, ModeForm);
        }
    }

    [Fact]
    public void AFacilityGoesWholeFromAnyOfItsCellsButTheMainGateStays()
    {
        int room = Place(FacilityId.StaffRoom, 10, 10);
        Select(FacilityId.Demolish, 10, 2);
        Assert.Equal(("正門は破壊できません", 1, 0), (Notice, BillEnabled[GakuenBillKoumon], BombTime));

        Select(FacilityId.Demolish, 9, 9);
        Select(FacilityId.Demolish, 9, 9);
        Assert.True(BillEnabled[room] == 1 && Shikin == Funds, "the first selects demolish before anybody has read what goes");
        MarkTime = 0;
        Select(FacilityId.Demolish, 10, 9);
        Assert.Equal(2, MapIndex.Sum(column => column.Count(ground => ground == Ground.Facility)));
        Assert.Equal((0, 1, 10, 10), (BillEnabled[room], BombTime, BombX, BombY));
        Assert.Equal((WindowId.Conversation, Funds - 5000), (ModeForm, Shikin));
    }

    [Theory]
    [InlineData(FacilityId.Gym, 10, 10, "資金が足りません")]
    [InlineData(FacilityId.Shop, 5, 5, "地形が適していません")]
    [InlineData(FacilityId.Shop, 6, 6, "下に障害物があります")]
    [InlineData(FacilityId.MusicRoom, 8, 6, "先に芝生を取りのぞいてください")]
    [InlineData(FacilityId.MusicRoom, 2, 9, "そこには建てられません")]
    [InlineData(FacilityId.Toilet, 10, 10, "この施設の最大数に達しています")]
    [InlineData(FacilityId.GateAlongX, 10, 10, "マップの左下か右上のフチに建てられます")]
    [InlineData(FacilityId.GateAlongY, 10, 10, "マップの左上か右下のフチに建てられます")]
    [InlineData(FacilityId.Demolish, 10, 2, "正門は破壊できません")]
    [InlineData(FacilityId.Pond, 5, 5, "地形が適していません")]
    [InlineData(FacilityId.Pond, 10, 2, "下に障害物があります")]
    [InlineData(FacilityId.RaiseLand, 7, 7, "地形が適していません")]
    [InlineData(FacilityId.LowerLand, 10, 10, "地形が適していません")]
    [InlineData(FacilityId.Shop, 1, 10, null)]
    public void ARefusalSaysWhyAndCostsNothing(int tool, int x, int y, string? notice)
    {
        Array.Fill(KentikuBillMax, (sbyte)5);
        KentikuBillMax[KentikuPointIndex[FacilityId.Toilet]] = 0;
        MapTakasa[5][5] = 1;
        SimMizu(0, 6, 6, Work.Lay);
        SimGrass(0, 8, 5, Work.Lay);
        Select(tool, x, y);
        Select(tool, x, y);
        Assert.True(MessageTime[1] == 0, "the same refusal fills two lines");
        Assert.Equal(notice, MessageTime[0] > 0 ? Notice : null);
        Assert.Equal((Funds, 1, CursorMode.Building), (Shikin, BillMax, PointerMode));
    }

    [Fact]
    public void LandWorksAndPondsAreFree()
    {
        Select(FacilityId.RaiseLand, 10, 10);
        Assert.Equal(("土地上昇実行", 1), (Notice, Cells.HeightLevel(10, 10)));
        CursorTracking.Track();
        Assert.Equal((10, 10), (PointX, PointY));
        Select(FacilityId.Pond, 15, 15);
        Assert.Equal((Ground.Water, Funds, 0), (MapIndex[15][15], Shikin, MessageTime[1]));
    }

    [Fact]
    public void LawnIsFreeAlsoInDebt()
    {
        Shikin = -1;
        Select(FacilityId.Lawn, 10, 10);
        PointAt(12, 10);
        Assert.Equal(0, BuildRange.Aim().PriceOfLaying());
        BuildMode.Select();
        Assert.Equal([true, true, true], Enumerable.Range(10, 3).Select(x => Cells.IsWalkable(x, 10)));
        Assert.Equal((-1, 0), (Shikin, MessageTime[0]));
    }

    [Fact]
    public void ASiteWithoutAPathIsCutOffUntilOneIsLaid()
    {
        BuildMode.Begin(FacilityId.MusicRoom);
        PointAt(12, 8);
        Assert.Equal((true, null), (BuildMode.IsCutOff, BuildMode.Refusal()));

        // It leads past a side cell of the room to the gate.
        for (int y = 3; y <= 7; y++)
            SimMyRoad(10, y, 1, Work.Lay);
        BuildMode.Begin(FacilityId.MusicRoom);
        Assert.False(BuildMode.IsCutOff);
        PointAt(13, 8);
        Assert.True(BuildMode.IsCutOff);
        BuildMode.Begin(FacilityId.CherryTree);
        Assert.False(BuildMode.IsCutOff);
    }

    [Theory]
    [InlineData(FacilityId.Footpath)]
    [InlineData(FacilityId.Demolish)]
    public void BackDropsTheFirstPointAndThenTheTool(int tool)
    {
        SimMyRoad(10, 10, 1, Work.Lay);
        Select(tool, 10, 10);
        BuildMode.Back();
        Assert.Equal((0, CursorMode.Building), (KentikuStep, PointerMode));
        BuildMode.Back();
        Assert.Equal(CursorMode.Free, PointerMode);
    }

    private static void Select(int tool, int x, int y)
    {
        PointerIndex = tool;
        PointAt(x, y);
        BuildMode.Select();
    }

    private static void PointAt(int x, int y)
    {
        (int left, int top) = Projection.Corner(x, y);
        (PointerX, PointerY, PointX, PointY) = (left + 30, top + 15, x, y);
    }
}
