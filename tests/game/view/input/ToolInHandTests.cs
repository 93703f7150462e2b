using System.Linq;
using form;
using surface;
using Tests.game.windows;
using Xunit;
using static form.GameForm;

namespace Tests.game.view.input;

/// <summary>Building and demolishing on the campus, by mouse, finger and keys, in the running game.</summary>
public class ToolInHandTests : CampusStage
{
    /// <summary>Whatever the cursor's cell was before, and wherever the site lies in the view.</summary>
    [Fact]
    public void ADoubleClickBuildsWhereItWasMadeAndTheViewStays()
    {
        (int x, int y) = FreeCell();
        LookAt(x - 1, y - 1);
        TakeTool(FacilityId.Fountain);
        (int X, int Y) before = Camera;
        ClickOn(MiddleOf(x + 1, y));
        Assert.Equal((x + 1, y, before), (PointX, PointY, Camera));
        ClickOn(MiddleOf(x + 1, y));
        Assert.Equal((FacilityId.Fountain, before), (Cells.TypeAt(x + 1, y), Camera));

        Press("Left");
        Assert.Equal((before.X - 3, MiddleOf(x + 1, y).X - 3), (CameraX, PointerX));
    }

    /// <summary>It is less exact than a mouse, so the player sees first which site it has chosen.</summary>
    [Fact]
    public void AFingerBuildsWhereItTapsTheChosenSite()
    {
        (int x, int y) = FreeCell();
        LookAt(x, y);
        TakeTool(FacilityId.Fountain);
        long funds = Shikin;
        Stagehand.Touch(SurfaceManager.view_, 60, 140);
        Stagehand.Touch(SurfaceManager.view_, 60, 140);
        FramesUntil(() => HosokuTime == 0);
        Assert.Equal((x - 1, y + 1, funds), (PointX, PointY, Shikin));

        Frames(1);
        Stagehand.Touch(SurfaceManager.view_, GameWidth / 2, GameHeight / 2);
        Assert.Equal(FacilityId.Fountain, Cells.TypeAt(x - 1, y + 1));
    }

    [Theory]
    [InlineData(StatusBar.Height - 1, CursorMode.Free)]
    [InlineData(StatusBar.Height, CursorMode.Building)]
    public void OnlyAClickOnTheTopBarPutsTheToolAway(int y, int mode)
    {
        TakeTool(FacilityId.Fountain);
        Click(60, y);
        Assert.Equal(mode, PointerMode);
    }

    [Fact]
    public void AClickOnTheBarWithThePriceChoosesNothingBehindIt()
    {
        (int x, int y) = FreeCell();
        LookAt(x, y);
        TakeTool(FacilityId.Fountain);
        Click(60, VIEW_H - 10);
        Assert.Equal((x, y, 0), (PointX, PointY, HosokuTime));
    }

    /// <summary>The tool begins in the middle of the view, and a picture covers the path behind it.</summary>
    [Fact]
    public void TheFirstClickOnABuildingMarksItAndTheSecondDemolishesIt()
    {
        int room = KaishaPList[FacilityId.StaffRoom][0];
        var anchor = (X: (int)BillPointX[room], Y: (int)BillPointY[room]);
        LookAt(anchor.X, anchor.Y);
        (int X, int Y) roof = MiddleOf(anchor.X, anchor.Y);
        while (Cells.FacilityAt(Projection.CellAt(roof.X, roof.Y).X, Projection.CellAt(roof.X, roof.Y).Y) == room)
            roof.Y--;
        ClickOn(roof);
        Assert.Equal((WindowId.Facility, room), (ModeForm, BillIndex));
        Press("Escape");

        foreach ((int X, int Y) place in new[] { roof, MiddleOf(anchor.X, anchor.Y) })
        {
            BuildMode.Begin(FacilityId.Demolish);
            ClickOn(place);
            // A double click comes too soon for anybody to have read what goes.
            ClickOn(place);
            Assert.Equal((1, anchor, true), (BillEnabled[room], (PointX, PointY), Demolition.IsMarked));
        }

        Frames(10);

        // Steering means nothing yet.
        Press("Left");
        Assert.False(Demolition.IsMarked);
        Keys("Return Return");
        Assert.Equal((1, anchor, true), (BillEnabled[room], (PointX, PointY), Demolition.IsMarked));
        Frames(10);
        ClickOn(roof);
        Assert.Equal(0, BillEnabled[room]);
    }

    [Theory]
    [InlineData(FacilityId.Fountain)]
    [InlineData(FacilityId.Pond)]
    public void DoublePressesClearARowOnceTheFirstOfItsKindIsGone(int kind)
    {
        (int x, int y) = FreeCell();
        LookAt(x, y);
        int[] row = [x, x + 1, x + 2];
        TakeTool(kind);
        Assert.All(row, column => DoubleClick(column));
        TakeTool(FacilityId.Demolish);
        Assert.All(row, column => DoubleClick(column));
        Assert.All(row, column => Assert.NotEqual(Ground.Free, MapIndex[column][y]));

        Frames(10);
        ClickOn(MiddleOf(x + 2, y));
        DoubleClick(x + 1);
        LookAt(x, y);
        Keys("Return Return");
        Assert.All(row, column => Assert.Equal(Ground.Free, MapIndex[column][y]));

        void DoubleClick(int column)
        {
            ClickOn(MiddleOf(column, y));
            ClickOn(MiddleOf(column, y));
        }
    }

    [Fact]
    public void APathIsDraggedOutAndConfirmedByTheMouseAlone()
    {
        (int x, int y) = FreeCell();
        LookAt(x - 1, y - 1);
        TakeTool(FacilityId.Footpath);
        ClickOn(MiddleOf(x + 1, y + 1));
        FramesUntil(() => HosokuTime == 0);
        Assert.Equal((x + 1, y + 1, 0), (PointX, PointY, KentikuStep));

        LookAt(x, y);
        long funds = Shikin;
        for (int i = 0; i <= 2; i++)
            MouseOn(MiddleOf(x + i, y), true);
        MouseOn(MiddleOf(x + 2, y), false);
        Frames(1);
        Assert.Equal((1, x + 2, y), (KentikuStep, KentikuX2, KentikuY2));

        ClickOn(MiddleOf(x + 2, y));
        Assert.Equal([true, true, true, false], Enumerable.Range(x, 4).Select(column => Cells.IsWalkable(column, y)));
        Assert.Equal(funds - 3000, Shikin);
    }

    [Fact]
    public void OnePressTooManyThroughATalkBuildsNothing()
    {
        (int x, int y) = FreeCell();
        LookAt(x, y);
        TakeTool(FacilityId.Toilet);
        Open(() => AddKaiwa("…", WindowId.None));
        long funds = Shikin;
        while (IsWindowOpen)
            Press("Return");
        Frames(6);
        Press("Return");
        Assert.Equal(funds, Shikin);
        Frames(ReadingFrames);
        Press("Return");
        Assert.Equal(funds - 200_000, Shikin);
    }

    [Fact]
    public void TheLastFacilityOfItsKindEndsTheBuilding()
    {
        (int x, int y) = FreeCell();
        LookAt(x, y);
        TakeTool(FacilityId.Toilet);
        KentikuBillMax[KentikuPointIndex[FacilityId.Toilet]] = (sbyte)(KaishaPListMax[FacilityId.Toilet] + 1);
        long funds = Shikin;
        Press("Return");
        Assert.Equal((FacilityId.Toilet, funds - 200_000, CursorMode.Free), (Cells.TypeAt(x, y), Shikin, PointerMode));
    }
}
