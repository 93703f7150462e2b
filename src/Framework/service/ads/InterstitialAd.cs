namespace moriv.vanta.system;

/// <summary>One advert that fills the screen. It is loaded and shown by a worker; meanwhile the game draws a note that it is
/// loading.</summary>
public class InterstitialAd : IDisposable
{
    private const int PollMillis = 10;
    private const int LongestWait = 20000;

    /// <summary>One for all: the game draws the note without knowing who waits.</summary>
    private static volatile bool showLoading_;

    private string? adUnitId_;
    private IDeviceObject? object_;

    /// <summary>As the device tells it; <see cref="None"/> also where there are no adverts.</summary>
    public enum State
    {
        None = -1,
        Load = 0,
        Loaded = 1,
        Show = 2,
        Close = 3,
    }

    /// <summary>Chooses the advert. A text with an "@" names one for each language.</summary>
    public void SetAdUnitId(string id) => adUnitId_ = Canvas.GetUnitId(id, Language.Japanese);

    /// <summary>Begins to load; false when there is no advert.</summary>
    public bool Load()
    {
        object_ = AdMobPlugin.LoadInterstitialAd(adUnitId_ ?? throw new ArgumentException("広告IDが未設定"));
        return object_ is not null;
    }

    public int GetState() => AdMobPlugin.GetInterstitialAdState(object_);

    public bool IsLoaded() => GetState() is (int)State.Loaded or (int)State.Show;

    /// <summary>Shows the advert and waits until the player has closed it. Without one it returns at once.</summary>
    public void Show()
    {
        try
        {
            WaitForLoading();
            if (object_ is null)
                return;
            AdMobPlugin.ShowInterstitialAd(object_);
            while (GetState() == (int)State.Show)
                JThread.Sleep(PollMillis);
        }
        finally
        {
            Dispose();
        }
    }

    public void Dispose()
    {
        object_?.Dispose();
        object_ = null;
    }

    /// <summary>Draws the note while somebody waits for an advert.</summary>
    public static void DrawLoading(Graphics g)
    {
        if (!showLoading_)
            return;
        float before = g.GetScale();
        g.Scale(IApplication.GetCurrentApp().GetScaleRatio(false));
        g.PushFont(10);
        try
        {
            DrawNote(g);
        }
        catch (Exception error)
        {
            Log.Info(error);
        }
        finally
        {
            g.PopFont();
            g.Scale(before);
        }
    }

    private static void DrawNote(Graphics g)
    {
        const int DotMillis = 200;
        string text = Language.LT("広告読み込み中");
        // The box is made for all dots, so that it stands still.
        int width = g.StringWidth(text + "..."), height = g.GetFont().GetHeight();
        text += new string('.', (int)(JSystem.CurrentTimeMillis() / DotMillis % 4));
        var canvas = Canvas.GetInstance();
        int x = (int)(canvas.GetWidth() * 100 / g.GetScale() * 0.5f - width / 2);
        int y = (int)(canvas.GetHeight() * 100 / g.GetScale() * 0.5f - height / 2);
        g.SetColor(0, 0, 0, 128);
        g.FillRect(x - 12, y - 2, width + 24, height + 4);
        g.SetColor(255, 255, 255);
        g.DrawRect2(x - 13, y - 3, width + 26, height + 6);
        g.DrawString(text, x, y);
    }

    private void WaitForLoading()
    {
        if (GetState() != (int)State.Load)
            return;
        long begin = JSystem.CurrentTimeMillis();
        showLoading_ = true;
        try
        {
            while (GetState() == (int)State.Load && JSystem.CurrentTimeMillis() - begin <= LongestWait)
                JThread.Sleep(PollMillis);
        }
        finally
        {
            showLoading_ = false;
        }
    }
}
