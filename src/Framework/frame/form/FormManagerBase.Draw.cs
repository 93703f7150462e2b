namespace moriv.vanta.form;

/// <content>Drawing: the surfaces draw, and the game's own surface draws the forms from the bottom up, or the loading
/// screen while forms change on a worker.</content>
public partial class FormManagerBase
{
    /// <summary>The size of the loading wheel against its animation.</summary>
    private const float SpinnerScale = 0.13f;

    /// <summary>Draws one frame. Whatever fails in a surface, the frame is closed, so that the next one can be drawn.</summary>
    public virtual void OnDraw()
    {
        if (formStack_.IsEmpty())
            return;

        if (asyncThread_ is not null)
            ClearSoftLabel();
        PreDraw();
        CountDrawing();

        SurfaceManagerBase? surfaces = Canvas.GetInstance().GetSurfaceManager();
        surfaces?.ClearTouchComponent();
        try
        {
            if (!drawskip_)
                DrawFrame(surfaces);
        }
        finally
        {
            // Under a dialog that an update has opened, that update is still to be ended.
            if (GetTopForm() is { } top && top.IsAlive() && !IApplication.GetCurrentApp().IsUpdating)
                top.SetProcessMode(MODE_PREUPDATE);
            drawskip_ = false;
            Drawn();
            ResourceManager.CloseJarCache();
            EndIfTerminated();
        }
    }

    /// <summary>At the start of each drawing.</summary>
    protected virtual void PreDraw()
    {
    }

    /// <summary>At the end of each drawing.</summary>
    protected virtual void Drawn()
    {
    }

    /// <summary>Draws the forms, or the loading screen. A form that fails ends this drawing, not the game.</summary>
    public void Draw(Graphics g)
    {
        try
        {
            if (asyncThread_ is null)
                DrawForms(g);
            else
                DrawLoading(g, GetLoadingTime());
        }
        catch (Exception error)
        {
            Log.Error("Draw", error);
        }
        finally
        {
            drawall_ = false;
        }
    }

    /// <summary>Draws the loading screen alone.</summary>
    public void DrawLoading(Graphics g) => DrawLoading(g, JSystem.CurrentTimeMillis() - asyncBeginTime_);

    private void DrawFrame(SurfaceManagerBase? surfaces)
    {
        surfaces?.AdjustSurfaceLayout();
        var canvas = Canvas.GetInstance();
        if (canvas.BeginPaint() is not { } g)
            return;

        if (surfaceChanged_)
        {
            surfaceChanged_ = false;
            drawall_ = true;
        }

        try
        {
            DrawSurfaces(g, surfaces);
            surfaces?.DrawComponents(g);
            InterstitialAd.DrawLoading(g);
        }
        finally
        {
            canvas.EndPaint();
            Image.UnuseExpirationImages();
            MaterialManager.GetInstance().RemoveInvalidMaterials();
        }
    }

    private void DrawSurfaces(Graphics g, SurfaceManagerBase? surfaces)
    {
        surfaces?.BeginTouchRegist(g);
        try
        {
            surfaces?.Draw(g);
            DrawPrintForm(g);
        }
        finally
        {
            surfaces?.EndTouchRegist(g);
        }
    }

    private void DrawPrintForm(Graphics g)
    {
        if (printForm_ is null)
            return;

        g.SetOrigin(0, 0);
        g.ClearClip();
        try
        {
            printForm_.Draw(g);
        }
        catch (Exception error)
        {
            Log.Error("DrawPrintForm", error);
        }
    }

    private void DrawForms(Graphics g)
    {
        bool batched = SurfaceManagerBase.IsAutoGLRender();
        FormBase? running = currentForm_;
        for (int i = 0; i < formStack_.Size(); i++)
        {
            FormBase form = formStack_.ElementAt(i);
            bool isTop = i == formStack_.Size() - 1;
            if (!form.IsAlive() || !(isTop || drawall_ || form.CheckMainWindow()))
                continue;

            currentForm_ = form;
            if (batched)
                g.BeginGLRender(true);
            try
            {
                form.Draw(g);
            }
            finally
            {
                if (batched)
                    g.EndGLRender(false);
                currentForm_ = running;
            }
        }
    }

    private long GetLoadingTime()
    {
        long now = JSystem.CurrentTimeMillis();
        if (asyncBeginTime_ == 0)
            asyncBeginTime_ = now;
        return now - asyncBeginTime_;
    }

    private void DrawLoading(Graphics g, long elapsed)
    {
        if (asyncMethod_ is not null)
        {
            asyncMethod_(g, elapsed);
            return;
        }

        if (SurfaceManagerBase.CurrentSurface is not { } surface)
            return;

        int width = surface.GetGameWidth();
        int height = surface.GetGameHeight();
        g.SetColor(0, 0, 0);
        g.FillRect(0, 0, width, height);

        const string Text = "Loading";
        g.PushFont(8);
        int textWidth = g.StringWidth(Text);
        DrawSpinner(g, width - textWidth / 2 - 4, height - 20, elapsed);
        g.SetColor(255, 255, 255);
        g.DrawString(Text, width - textWidth - 4, height - 4, Graphics.ANCHOR_BOTTOM);
        g.PopFont();
    }

    /// <summary>A wheel that turns by a twelfth every 100 ms.</summary>
    private static void DrawSpinner(Graphics g, float x, float y, long elapsed)
    {
        ResourceManager? resource = IApplication.GetCurrentApp().GetResource();
        if (resource is null)
            return;

        g.PushMatrix(Matrix.ScaleTemporary(SpinnerScale, SpinnerScale));
        g.PushMatrix(Matrix.RotateTemporary(elapsed / 100 % 12 * 30));
        g.BeginLocalCoordination(ref x, ref y);
        resource.DrawSeb(g, x, y, (int)IApplication.Seb.ConnectingAnim);
        g.EndLocalCoordination();
        g.PopMatrix();
        g.PopMatrix();
    }

    private static void CountDrawing()
    {
        if (Config.COUNT_ENABLE)
        {
            Config.drawImageCount_ = Config.drawStringCount_ = Config.drawShapeCount_ = 0;
            Config.drawImageArea_ = Config.drawSourceImageArea_ = 0;
        }

        Config.checkCount_ = (Config.checkCount_ + 1) % int.MaxValue;
    }
}
