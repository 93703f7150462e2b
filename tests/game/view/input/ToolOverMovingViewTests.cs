using Engine;
using form;
using surface;
using Tests.game.windows;
using Xunit;
using static form.GameForm;

namespace Tests.game.view.input;

/// <summary>A press with a tool in hand means what the player saw there, however the view moves: by a glide, a drag, a zoom, an edge.
/// </summary>
public class ToolOverMovingViewTests : CampusStage
{
    /// <summary>A place of the view.</summary>
    private const int NearTheEdge = 4, Halfway = 150;

    /// <summary>The view glides there, and another site comes under the mouse.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    public void ClicksNearAnEdgeMeanWhatWasClickedFirst(int framesBetween)
    {
        (int X, int Y) clicked = ShowFreeCellAtTheEdge();
        TakeTool(FacilityId.Fountain);
        ClickAtTheEdge();
        Frames(framesBetween);
        ClickAtTheEdge();
        Assert.Equal((clicked, FacilityId.Fountain), ((PointX, PointY), Cells.TypeAt(clicked.X, clicked.Y)));

        // Who clicks on builds nothing more; later the place means what has come there.
        long funds = Shikin;
        ClickAtTheEdge();
        ClickAtTheEdge();
        Assert.Equal((clicked, funds), ((PointX, PointY), Shikin));
        Frames(12);
        ClickAtTheEdge();
        Assert.NotEqual(clicked, (PointX, PointY));
    }

    [Fact]
    public void NearAnEdgeTheHammerStillMeansWhatItMarkedAfterAHastyClick()
    {
        (int X, int Y) clicked = ShowFreeCellAtTheEdge(), view = Camera;
        TakeTool(FacilityId.Fountain);
        ClickAtTheEdge();
        ClickAtTheEdge();
        Frames(12);
        (CameraX, CameraY) = view;
        BuildMode.Begin(FacilityId.Demolish);
        ClickAtTheEdge();
        ClickAtTheEdge();
        Frames(20);
        Assert.Equal(FacilityId.Fountain, Cells.TypeAt(clicked.X, clicked.Y));
        ClickAtTheEdge();
        Assert.Equal(-1, Cells.FacilityAt(clicked.X, clicked.Y));
    }

    /// <summary>A cell's left corner, from which the view glides away.</summary>
    [Fact]
    public void ADoubleClickDuringTheGlideMeansWhatThePlayerSawThere()
    {
        (int X, int Y) first = ShowFreeCellAtTheEdge(), next = (first.X + 3, first.Y - 1);
        TakeTool(FacilityId.Fountain);
        ClickAtTheEdge();
        Frames(2);
        int x = MiddleOf(next.X, next.Y).X - 24 - CameraX, y = MiddleOf(next.X, next.Y).Y - CameraY;
        Click(x, y);
        Click(x, y);
        Assert.Equal((next, FacilityId.Fountain), ((PointX, PointY), Cells.TypeAt(next.X, next.Y)));
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void APressHoldsAMovingViewAndChoosesWhatThePlayerSawThere(bool flies, bool isFinger)
    {
        (int X, int Y) first = ShowFreeCellAtTheEdge(), next = (first.X + 3, first.Y - 1);
        TakeTool(FacilityId.Fountain);
        if (flies)
            FlingView();
        else
            ClickAtTheEdge();
        (int x, int y) = (MiddleOf(next.X, next.Y).X - 20 - CameraX, MiddleOf(next.X, next.Y).Y - CameraY);
        if (isFinger)
            Stagehand.Touch(SurfaceManager.view_, x, y);
        else
            Click(x, y);
        Assert.Equal(next, (PointX, PointY));
    }

    [Fact]
    public void AClickWhileAnArrowIsHeldChoosesWhatThePlayerSawThere()
    {
        (int x, int y) = FreeCell();
        LookAt(x + 4, y - 4);
        TakeTool(FacilityId.Fountain);
        Input.FeedKey(KeyCodes.ByName("Left"), true);
        Frames(25);
        (int left, int top) = (MiddleOf(x, y).X - 24 - CameraX, MiddleOf(x, y).Y - CameraY);
        Mouse(left, top, true);
        Input.FeedKey(KeyCodes.ByName("Left"), false);
        Mouse(left, top, false);
        Frames(1);
        Assert.Equal((x, y), (PointX, PointY));
    }

    [Fact]
    public void AfterZoomingAClickNearAnEdgeMeansWhatHasComeThere()
    {
        ShowFreeCellAtTheEdge();
        TakeTool(FacilityId.Fountain);
        ClickAtTheEdge();
        Frames(12);
        long funds = Shikin;
        Wheel(1);
        ClickAtTheEdge();
        Assert.Equal(funds, Shikin);
    }

    [Fact]
    public void AViewThatWasDraggedDoesNotGlideBack()
    {
        ShowFreeCellAtTheEdge();
        TakeTool(FacilityId.Fountain);
        ClickAtTheEdge();
        Frames(4);
        foreach (int x in new[] { NearTheEdge, 40, 80 })
            Mouse(x, Halfway, true);
        Frames(6);
        (int X, int Y) dragged = Camera;
        Mouse(80, Halfway, false);
        Frames(12);
        Assert.Equal(dragged, Camera);
    }

    /// <summary>Though it begins on the site that was clicked before, where the view has gone.</summary>
    [Fact]
    public void AToolThatIsTakenAnewHasNoSiteYet()
    {
        ShowFreeCellAtTheEdge();
        TakeTool(FacilityId.Fountain);
        ClickAtTheEdge();
        Frames(12);
        long funds = Shikin;
        Press("S");
        BuildMode.Begin(FacilityId.Fountain);
        Frames(1);
        ClickAtTheEdge();
        Assert.Equal(funds, Shikin);
    }

    /// <summary>Else it would spring back in the end, under the next tap.</summary>
    [Fact]
    public void TheViewGlidesNoFurtherThanTheMapReaches()
    {
        LookAt(3, MapMaxY - 4);
        TakeTool(FacilityId.Fountain);
        Stagehand.Touch(SurfaceManager.view_, NearTheEdge, Halfway);
        FramesUntil(() => HosokuTime == 0);
        (int X, int Y) end = Camera;
        Frames(1);
        Assert.Equal(end, Camera);
    }

    /// <summary>Only a drag to the edge scrolls the view, and the site with it.</summary>
    [Fact]
    public void AFingerNearTheEdgeBuildsTheSiteThatItTaps()
    {
        (int x, int y) = ShowFreeCellAtTheEdge();
        TakeTool(FacilityId.Fountain);
        (PointerX, PointerY) = (MiddleOf(x, y).X + 3 - Cells.StepAcross, MiddleOf(x, y).Y);
        (CameraX, CameraY) = (PointerX - 10, PointerY - Halfway);
        Frames(1);
        Assert.Equal((x, y), (PointX, PointY));
        Stagehand.Touch(SurfaceManager.view_, 10, Halfway);
        Assert.Equal(FacilityId.Fountain, Cells.TypeAt(x, y));
    }

    [Fact]
    public void ACursorDraggedToAnEdgeScrollsTheView()
    {
        LookAt(MapMaxX / 2, MapMaxY - 4);
        TakeTool(FacilityId.Library);
        (int X, int Y) start = Camera;
        MouseOn(MiddleOf(MapMaxX / 2, MapMaxY - 4), true);
        Mouse(230, 20, true);
        Frames(70);
        Assert.True(CameraX > start.X + 100 && CameraY < start.Y - 100, $"from {start} to {Camera}");
        Assert.False(Cells.IsPlayable(PointX, PointY));
    }

    /// <summary>The site that the player saw has gone from under the tool.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhileTheViewFliesOnTheSelectKeyOnlyStopsIt(bool isOnKeypad)
    {
        if (isOnKeypad)
            ShowKeypad();
        (int x, int y) = FreeCell();
        LookAt(x + 1, y);
        TakeTool(FacilityId.Fountain);
        long funds = Shikin;
        FlingView();
        Select();
        (int X, int Y) stopped = Camera;
        Frames(6);
        Assert.Equal((stopped, funds), (Camera, Shikin));
        Select();
        Assert.Equal(FacilityId.Fountain, Cells.TypeAt(PointX, PointY));

        void Select()
        {
            if (isOnKeypad)
                HoldKey(GamePad.ID_SELECT);
            else
                Press("Return");
            Stagehand.Release();
        }
    }

    /// <summary>Else it would work on the cell where the following began, out of sight.</summary>
    [Fact]
    public void AToolBeginsWhereAFollowedStudentWent()
    {
        int student = AddStudent(), figure = HumanObjec[student];
        (int x, int y) = FreeCell();
        LookAt(x, y);
        PanelMode = 1;
        (PointerMode, PointerHuman) = (CursorMode.Following, student);
        (ObjecX[figure], ObjecY[figure]) = ((short)(ObjecX[figure] + 300), (short)(ObjecY[figure] + 60));
        Frames(1);
        Press("S");
        BuildMode.Begin(FacilityId.Demolish);
        Frames(1);
        Assert.Equal(Projection.CellAt(CameraX + GameWidth / 2, CameraY + GameHeight / 2), (PointX, PointY));
    }

    /// <summary>Else it would work out of sight, where the view was when the menu opened.</summary>
    [Fact]
    public void AToolBeginsWhereTheViewIsGliding()
    {
        (int x, int y) = FreeCell();
        LookAt(x + 10, y + 10);
        (int X, int Y) goal = MiddleOf(x, y);
        CursorTracking.GlideTo(goal.X, goal.Y);
        Frames(2);
        BuildMode.Begin(FacilityId.Fountain);
        FramesUntil(() => HosokuTime == 0);
        Frames(1);
        Assert.Equal((goal, x, y), ((CameraX + GameWidth / 2, CameraY + GameHeight / 2), PointX, PointY));
    }

    private static (int X, int Y) ShowFreeCellAtTheEdge()
    {
        (int x, int y) = FreeCell();
        LookAt(x + 2, y - 2);
        (CameraX, CameraY) = (MiddleOf(x, y).X - NearTheEdge, MiddleOf(x, y).Y - Halfway);
        return (x, y);
    }

    private static void ClickAtTheEdge() => Click(NearTheEdge, Halfway);
}
