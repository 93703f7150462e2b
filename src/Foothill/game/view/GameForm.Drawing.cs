using System.Numerics;
using surface;

namespace form;

/// <summary>The form's own drawing at every repaint: the campus picture at its zoom, the bars around it, and the touch areas of
/// the main screen. Windows are drawn over it by their host.</summary>
public partial class GameForm
{
    /// <summary>The tick in which the form was last drawn.</summary>
    private int drawnFrame_;

    /// <summary>Two at the fast speed, none under a window. What happens at a certain age of a notice or a balloon happens when
    /// that age was among them.</summary>
    private int TicksSinceDrawing => Math.Max(frame_ - drawnFrame_, 0);

    /// <summary>There a click opens the menu.</summary>
    private bool IsMouseOnBar
    {
        get
        {
            Vector2 mouse = Engine.Input.Mouse;
            float scale = view_.GetScaleRatio() / 100, across = (mouse.X - view_.GetX()) / scale;
            float down = (Engine.Host.Height - mouse.Y - view_.GetY()) / scale;
            return across >= 0 && across < VIEW_W && down is > 0 and < StatusBar.Height;
        }
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        (VIEW_W, VIEW_H) = (view_.GetGameWidth(), view_.GetGameHeight());
        FitCameraToView();
        try
        {
            _draw(g);
        }
        catch
        {
            Print("errLine=" + errorFunc_);
            throw;
        }
        finally
        {
            drawnFrame_ = frame_;
        }
    }

    public void _draw(Graphics g)
    {
        errorFunc_ = 5400;
        AddTouchAreas(g);

        errorFunc_ = 10000;
        if (ModeForm != ModeFormZenkai || Math.Abs(CameraZenkaiX - CameraX) > 20 || Math.Abs(CameraZenkaiY - CameraY) > 20)
            MapDrawFlag = 0;
        RefreshObjects();
        DrawCampus(g);
        StatusBar.Draw(g);
        if (IsScreenFree && PointerMode == CursorMode.Free && IsMouseOnBar)
            StatusBar.DrawFrameOfMouse(g);
        DrawFoot(g);
        if (pad_.visibleTouchRange_)
            DrawCursorGrip(g);

        errorFunc_ = 11100;
        ModeFormZenkai = ModeForm;
        MainModeZenkai = MainMode;
    }

    /// <summary>After objects came or went: puts them all into the drawing order, and makes the school's tables anew.</summary>
    public static void RefreshObjects()
    {
        if (ObjecRefresh == 0)
            return;
        for (short slot = 0; slot < ObjecMax; slot++)
            ObjecUpDown[slot] = slot;
        CheckSchool();
        ObjecRefresh = 0;
    }

    private void DrawCampus(Graphics g)
    {
        Image? picture = offGameScreen_?.Image;
        // Pictures are drawn a trace larger than asked for, so at whole zooms too some pixels would be mixed.
        if (picture?.GetImage() is { } texture)
            texture.EvenPixels = !Stops.IsWhole(scale_);
        (int view, int map) = Stops.Proportion(scale_);
        int width = GetGameWidth(), height = GetGameHeight();
        g.DrawScaledImage(picture, 0, 0, (float)width * view / map, (float)height * view / map, 0, 0, width, height);
    }

    private void AddTouchAreas(Graphics g)
    {
        const int Far = 1000;
        if (view_.CheckFirstTouch(GameView.ID_CAMERA))
        {
            // A drag that began on the campus keeps it, wherever it goes.
            GameView.AddTouch(g, GameView.ID_CAMERA, -Far, -Far, VIEW_W + 2 * Far, VIEW_H + 2 * Far, 0,
                TouchOption.Drag(1, 1, TouchOption.FLAG_TOP_PRIORITY | TouchOption.FLAG_CANCEL_SCREEN_LIMIT));
        }
        else
        {
            GameView.AddTouch(g, GameView.ID_CAMERA, 0, 0, VIEW_W, VIEW_H + StatusBar.Height, 0, TouchOption.Drag(1, 1));
        }

        if (state_ == STATE_MAIN)
        {
            const int Above = 200, FingerMargin = 10;
            GameView.AddTouch(g, GameView.ID_KEYCLICK, 0, -Above, VIEW_W, Above + StatusBar.Height, Canvas.KEYID_SOFT2,
                TouchOption.Create(TouchOption.FLAG_CANCEL_SCREEN_LIMIT).Margin(0, 0, 0, FingerMargin));
        }
    }

    private void DrawFoot(Graphics g)
    {
        if (StatusBar.ShowsResearchBand)
            StatusBar.DrawResearchBand(g);

        var foot = new Foot(g);
        if (PointerMode == CursorMode.Following)
            foot.AddFollowBar();

        errorFunc_ = 10020;
        if (!IsWindowOpen && Foot.HasNotices)
        {
            foot.AddTicker(TicksSinceDrawing);
        }
        else if (ModeForm == WindowId.None && PointerMode == CursorMode.Building)
        {
            if (IsDraggingBuildCursor)
                BuildBar.DrawEdgeMarks(g, view_.lastTouchX, view_.lastTouchY);
            BuildBar.Draw(ref foot);
        }

        errorFunc_ = 11000;
        if (ReportBox.IsShown)
            ReportBox.Draw(g, foot.Top);
    }

    /// <summary>Shows a developer where the build cursor could be grabbed at the last press.</summary>
    private void DrawCursorGrip(Graphics g)
    {
        int[] x = TDownPo[0], y = TDownPo[1];
        g.SetColor(0, 0, 255);
        for (int i = 0; i < x.Length; i++)
            g.DrawLine(x[i], y[i], x[(i + 1) % x.Length], y[(i + 1) % x.Length], 2);
    }
}
