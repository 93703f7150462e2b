using System.Threading.Tasks;
using Engine;

namespace moriv.vanta.form;

/// <content>Pictures of the running game for the store: the view takes each size's shape in turn, and what the window shows is
/// cut, scaled and stored. The forms stand still meanwhile.</content>
public partial class FormManagerBase
{
    public delegate void OnCaptureCompleted(string[] files);

    /// <summary>Frames in which the screen settles after each change.</summary>
    private const int SettlingFrames = 10;

    private const int CaptureTimeout = 10_000;

    /// <summary>A window below this size in both directions is not laid out yet.</summary>
    private const int SmallestCapture = 100;

    private const int Black = unchecked((int)0xFF000000);

    private static readonly string[] LandscapeSizes = ["2208:1242,_2208_1242_55inch", "2732:2048,_2732_2048_129inch"];
    private static readonly string[] UprightSizes   = ["1242:2208,_1242_2208_55inch", "2048:2732,_2048_2732_129inch"];

    private volatile bool capturing_;

    public bool IsCapturing() => capturing_;

    /// <summary>Starts a capture and returns at once.</summary>
    /// <param name="captureTables">"width:height,suffix" each; without a size the view is kept as it is.</param>
    /// <param name="method">Gets the names of the stored files.</param>
    public void Capture(SurfaceBase view, string[]? captureTables = null, OnCaptureCompleted? method = null,
        bool saveToTmpDirectory = false, bool fullscreen = true)
    {
        bool wasPaused = pause_;
        SetPause(true);
        var canvas = Canvas.GetInstance();
        bool wasFullscreen = canvas.IsFullscreen();
        if (fullscreen)
            canvas.Fullscreen(true);
        // From here on the canvas leaves the full screen as it is.
        capturing_ = true;
        string[] tables = captureTables ?? (Config.LANDSCAPE_GAME ? LandscapeSizes : UprightSizes);
        new JThread(() =>
        {
            try
            {
                var files = new List<string>();
                foreach (string entry in tables)
                    CaptureOne(view, CaptureSize.Parse(entry), saveToTmpDirectory, files);
                method?.Invoke([.. files]);
            }
            catch (Exception e)
            {
                MorivPlugin.ShowToast(e.Message, 0);
            }
            finally
            {
                pause_ = wasPaused;
                capturing_ = false;
                canvas.SetAspectRatio();
                canvas.Fullscreen(wasFullscreen);
            }
        }).Start();
    }

    private static void CaptureOne(SurfaceBase view, CaptureSize size, bool temporary, List<string> files)
    {
        var app = IApplication.GetCurrentApp();
        long start = JSystem.CurrentTimeMillis();
        Image? shot;
        do
        {
            if (JSystem.CurrentTimeMillis() - start > CaptureTimeout)
                throw new TimeoutException("The window stays too small for a picture.");
            Settle(app);
            if (size.Width != 0)
                Canvas.GetInstance().SetAspectRatio(size.Width, size.Height);
            Settle(app);
            shot = TakePicture(app);
        }
        while (shot is null);
        app.RunOnUiThread(() => Store(shot, view, size, temporary, files), true);
    }

    /// <summary>Lets the main thread draw a few frames.</summary>
    private static void Settle(IApplication app)
    {
        int until = app.GetTotalFrames() + SettlingFrames;
        if (!app.Wait(() => app.GetTotalFrames() >= until, 10, CaptureTimeout))
            throw new TimeoutException("The screen did not settle.");
    }

    /// <summary>The next frame as it is shown; null when the window has no proper size yet.</summary>
    private static Image? TakePicture(IApplication app)
    {
        var taken = new TaskCompletionSource<byte[]>();
        void Take()
        {
            Host.FrameDrawn -= Take;
            taken.SetResult(Host.Screenshot());
        }

        app.RunOnUiThread(() => Host.FrameDrawn += Take, true);
        if (!taken.Task.Wait(CaptureTimeout))
            throw new TimeoutException("No frame was drawn.");

        Image shot = ResourceManager.LoadImage(taken.Task.Result, Image.Format.ARGB32, Image.Filter.Trilinear);
        if (shot.GetWidth() >= SmallestCapture || shot.GetHeight() >= SmallestCapture)
            return shot;
        shot.Dispose();
        return null;
    }

    private static void Store(Image shot, SurfaceBase view, CaptureSize size, bool temporary, List<string> files)
    {
        try
        {
            if (size.Width == 0)
                CutToView(shot, view);
            else
                FitTo(ref shot, size);
            string name = "{date}" + size.Suffix + ".png";
            byte[] data = shot.GetTexture2D()!.EncodePng();
            string? saved;
            if (temporary)
                MorivPlugin.SaveToTmpCaptureDirectory(name, data, out saved);
            else
                MorivPlugin.SaveToSd(name, data, out saved);
            if (saved is not null)
                files.Add(saved);
        }
        catch (Exception e)
        {
            // The other sizes can still be taken.
            Log.Error(e);
        }
        finally
        {
            shot.Dispose();
        }
    }

    private static void CutToView(Image shot, SurfaceBase view)
    {
        int width = view.GetWidth(), height = view.GetHeight();
        float ratio = IApplication.GetCurrentApp().GetScaleRatio(false);
        shot.Resize((int)(width * 100 / ratio + 0.1f), (int)(height * 100 / ratio - 1 + 0.1f),
            view.GetX(), view.GetY(), width, height - 1);
    }

    /// <summary>A picture too short for the shape gets black rows below it.</summary>
    private static void FitTo(ref Image shot, CaptureSize size)
    {
        int width = shot.GetWidth(), taken = shot.GetHeight();
        int height = (int)(size.Height * (float)width / size.Width + 0.1f);
        if (taken < height)
        {
            int[] pixels = new int[width * height];
            Array.Fill(pixels, Black);
            shot.GetARGBPixels(0, 0, width, taken, pixels, 0);
            shot.Dispose();
            shot = Image.CreateImage(width, height, Image.Format.ARGB32, Image.Filter.Trilinear);
            shot.SetARGBPixels(0, 0, width, height, pixels, 0);
        }

        shot.Resize(size.Width, size.Height, 0, 0, width, height);
    }

    private readonly record struct CaptureSize(int Width, int Height, string Suffix)
    {
        public static CaptureSize Parse(string entry)
        {
            string[] parts = entry.Split(',', StringSplitOptions.TrimEntries);
            string suffix = parts.Length > 1 ? parts[1] : "";
            if (parts[0].Length == 0)
                return new CaptureSize(0, 0, suffix);
            string[] sides = parts[0].Split(':', StringSplitOptions.TrimEntries);
            return new CaptureSize(JInteger.ParseInt(sides[0]), JInteger.ParseInt(sides[1]), suffix);
        }
    }
}
