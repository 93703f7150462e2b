using Engine;
using form;
using surface;
using Tests.game.windows;
using Xunit;
using static form.GameForm;

namespace Tests.game.view.input;

/// <summary>The view, the free cursor and the keys of the campus, in the running game.</summary>
public class SteeringTests : CampusStage
{
    [Fact]
    public void HeldKeysSpeedUpAndStopAtTheEdgeOfTheMap()
    {
        LookAt(5, 20);
        int start = CameraX;
        Input.FeedKey(KeyCodes.ByName("Right"), true);
        FramesUntil(() => KeyCameraTime == 23);
        Assert.Equal(4 * 3 + 17 * 6 + 2 * 12, CameraX - start);

        (int X, int Y) before = Camera;
        Input.FeedKey(KeyCodes.ByName("Up"), true);
        FramesUntil(() => CameraY != before.Y);
        before = Camera;
        Frames(1);
        Assert.Equal((before.X + 10, before.Y - 5), Camera);

        Frames(130);
        Assert.Equal((1, PointerX, PointerY), (PointY, CameraX + GameWidth / 2, CameraY + GameHeight / 2));
    }

    [Theory]
    [InlineData(0, 0, 45)]      // 20 + 11.4 + 6.5 + 3.7 + 2.1 + 1.2 + 0.7 after letting go
    [InlineData(0, 3, 45)]      // let go early in a frame by a hand that goes on
    [InlineData(6, 0, 0)]
    public void ADraggedViewFollowsTheMouseAndFliesOnUnlessItRested(int framesAtRest, int lastPixels, int flight)
    {
        (int X, int Y) start = Camera;
        Mouse(100, 150, true);
        Mouse(103, 153, true);
        Frames(1);
        Assert.Equal(start, Camera);

        Mouse(123, 153, true);
        Mouse(143, 153, true);
        Frames(framesAtRest);
        Host.FrameStarting += LetGo;
        Frames(1);
        Host.FrameStarting -= LetGo;
        Frames(12);
        Assert.Equal((start.X - 40 - lastPixels - flight, start.Y), Camera);
        Assert.Equal(WindowId.None, ModeForm);

        void LetGo()
        {
            Point(143 + lastPixels, 153);
            Input.FeedButton(0, false);
            Point(lastPixels == 0 ? 143 : 163, 153);
        }
    }

    [Fact]
    public void AViewThatFliesOnHearsTheKeysAndStopsUnderTheMenu()
    {
        FlingView();
        (int X, int Y) before = Camera;
        Press("S");
        Assert.Equal(1, ModeMenu);
        Assert.NotEqual(before, Camera);

        before = Camera;
        Frames(6);
        Press("S");
        Frames(6);
        Assert.Equal((0, before), (ModeMenu, Camera));
    }

    /// <summary>The view moves away by itself or by a key, and rests under the press.</summary>
    [Fact]
    public void AClickOrTapOpensWhatThePlayerSawThereWhileTheViewMoves()
    {
        int room = KaishaPList[FacilityId.StaffRoom][0];
        (int x, int y) = MiddleOf(BillPointX[room], BillPointY[room]);
        foreach (Action<SurfaceBase, int, int> press in new[] { Stagehand.Click, Stagehand.Touch })
        {
            foreach (bool glides in new[] { true, false })
            {
                LookAt(BillPointX[room] + 2, BillPointY[room]);
                if (glides)
                    CursorTracking.GlideTo(PointerX + 100, PointerY);
                Input.FeedKey(KeyCodes.ByName("Right"), !glides);
                Frames(3);
                press(SurfaceManager.view_, x - CameraX, y - CameraY);
                Frames(2);
                Input.FeedKey(KeyCodes.ByName("Right"), false);
                Assert.Equal((WindowId.Facility, room), (ModeForm, BillIndex));
                Press("Escape");
                Frames(10);
            }
        }
    }

    [Fact]
    public void AfterADragTheSelectKeyDoesNotOpenWhereItBegan()
    {
        int room = KaishaPList[FacilityId.StaffRoom][0];
        LookAt(BillPointX[room], BillPointY[room]);
        for (int i = 0; i <= 5; i++)
            Mouse(GameWidth / 2 + 20 * i, GameHeight / 2, true);
        Mouse(GameWidth / 2 + 100, GameHeight / 2, false);
        Frames(12);
        Press("Return");
        Assert.Equal(WindowId.None, ModeForm);
    }

    /// <summary>It may be out of sight by then.</summary>
    [Fact]
    public void AfterTheWheelTheSelectKeyDoesNotOpenWhatWasClickedBefore()
    {
        int room = KaishaPList[FacilityId.StaffRoom][0];
        LookAt(BillPointX[room] + 2, BillPointY[room]);
        ClickOn(MiddleOf(BillPointX[room], BillPointY[room]));
        Assert.Equal((WindowId.Facility, room), (ModeForm, BillIndex));
        Press("Escape");
        Frames(CursorTracking.ShowTime);
        Wheel(1);
        Frames(12);
        Press("Return");
        Assert.Equal(WindowId.None, ModeForm);
    }

    /// <summary>It means nothing, and the view goes on to what was looked up.</summary>
    [Fact]
    public void AClickOnOpenGroundOnlyHoldsAGlide()
    {
        (int x, int y) = FreeCell();
        LookAt(x, y);
        (int X, int Y) goal = (PointerX + 100, PointerY);
        CursorTracking.GlideTo(goal.X, goal.Y);
        Frames(3);
        MouseOn(MiddleOf(x, y), true);
        (int X, int Y) held = Camera;
        Frames(12);
        Assert.Equal(held, Camera);
        MouseOn(MiddleOf(x, y), false);
        Frames(12);
        Assert.Equal(goal, (CameraX + GameWidth / 2, CameraY + GameHeight / 2));
    }

    /// <summary>The view arrives while the key is held, and doesn't go back when it is let go.</summary>
    [Fact]
    public void AnArrowOfTheKeypadLeadsAwayFromWhatWasLookedUp()
    {
        ShowKeypad();
        LookAt(MapMaxX / 2, MapMaxY / 2);
        (int start, int goal) = (PointerX, PointerX + 100);
        CursorTracking.GlideTo(goal, PointerY);
        Frames(3);
        HoldKey(GamePad.ID_LEFT);
        Frames(30);
        Stagehand.Release();
        int end = CameraX + GameWidth / 2;
        Frames(12);
        Assert.Equal(end, CameraX + GameWidth / 2);
        Assert.True(end < start, $"from {start} by {goal} to {end}");
    }

    [Fact]
    public void TheWheelStopsAtWholePixelsAboutTheMiddleAndPressesNothing()
    {
        (int x, int y) = FreeCell();
        LookAt(x, y);
        TakeTool(FacilityId.Footpath);
        MouseOn(MiddleOf(x, y), false);

        List<(int Percent, int Width)> zooms = [];
        foreach (int steps in new[] { 1, -1, -1, 1, 1, 1, 9, -9, -9, -9 })
        {
            Wheel(steps);
            zooms.Add((scale_, GameWidth));
            Assert.Equal(MiddleOf(x, y), (CameraX + GameWidth / 2, CameraY + GameHeight / 2));
        }

        Frames(12);
        // At threefold a map pixel is 2 to 6 screen pixels wide, so that the 720 of the window show a whole number of them.
        Assert.Equal([(133, 180), (100, 240), (67, 360), (100, 240), (133, 180), (167, 144), (200, 120)], zooms[..7]);
        Assert.Equal((60, 0), (scale_, KentikuStep));
    }

    /// <summary>A map pixel is 4 screen pixels wide, then 5, 3, and 4 again.</summary>
    [Fact]
    public void AWindowOfAnotherSizeShowsWholePixelsAndItsFormerSizeTheFormerZoom()
    {
        Mouse(120, 150, false);
        Wheel(1);
        List<int> zooms = [];
        foreach ((int width, int height) in new[] { (960, 1315), (480, 658), (720, 986) })
        {
            Host.SetSize(width, height);
            Frames(2);
            zooms.Add(scale_);
        }
        // The wheel comes to rest.
        Frames(12);
        Assert.Equal([125, 150, 133], zooms);
    }

    [Fact]
    public void AWindowThatIsDraggedLargerKeepsTheMiddleOfItsView()
    {
        Mouse(120, 150, false);
        Wheel(1);
        SetCursorCamera();
        (int X, int Y) middle = (PointerX, PointerY);
        for (int step = 1; step <= 8; step++)
        {
            Host.SetSize(720 + 7 * step, 986 + 5 * step);
            Frames(2);
        }

        SetCursorCamera();
        Assert.Equal((133, middle), (scale_, (PointerX, PointerY)));
    }

    [Fact]
    public void APinchRestsAtTheNaturalSize()
    {
        List<int> zooms = [];
        Input.FeedTouch(0, 300, 400, TouchPhase.Began);
        foreach (int spread in new[] { -20, -1, 41, 1 })
        {
            Game.OnTouchCamera(TouchEvent.TYPE_PINCH, new TouchEvent { pinch = spread });
            zooms.Add(scale_);
        }

        Assert.Equal([100, 99, 100, 101], zooms);
    }

    [Fact]
    public void ATapThatIsOverWithinAFrameOpensWhatItHit()
    {
        int room = KaishaPList[FacilityId.StaffRoom][0];
        LookAt(BillPointX[room] + 1, BillPointY[room] + 1);
        (int x, int y) = MiddleOf(BillPointX[room], BillPointY[room]);
        foreach (int type in new[] { TouchEvent.TYPE_DOWN, TouchEvent.TYPE_CLICK, TouchEvent.TYPE_UP })
            Game.OnTouchCamera(type, new TouchEvent { x = x - CameraX, y = y - CameraY });
        Frames(1);
        Assert.Equal((WindowId.Facility, room), (ModeForm, BillIndex));
    }

    [Fact]
    public void AStudentIsFollowedUntilTheViewIsMoved()
    {
        int student = AddStudent(), figure = HumanObjec[student];
        PanelMode = 1;
        (PointerMode, PointerHuman) = (CursorMode.Following, student);
        CursorTracking.GlideTo(0, 0);
        for (short step = 0; step < 12; step++)
        {
            (ObjecX[figure], ObjecY[figure]) = ((short)(100 + step), 400);
            Frames(1);
        }

        Assert.Equal((111 + ObjecWX[figure] / 2, 400 + ObjecWY[figure] / 2), (CameraX + GameWidth / 2, CameraY + GameHeight / 2));

        Press("Left");
        Assert.Equal(CursorMode.Free, PointerMode);
    }

    /// <summary>Saves of earlier versions may have another.</summary>
    [Fact]
    public void AContinuedSchoolFindsTheCursorsCell()
    {
        (int x, int y) = FreeCell();
        LookAt(x, y);
        (PointX, PointY) = (2, 2);
        Game.Init();
        Frames(1);
        Assert.Equal((x, y), (PointX, PointY));
    }

    [Fact]
    public void ASaveThatFailsSaysSo()
    {
        LoggedErrors.Expect();
        FillDisk();
        Press("A");
        Assert.Equal((WindowId.None, MyFormBase.LT("セーブに失敗しました")), (ModeForm, MessageText[0]));
    }
}
