/*
 * Takes screenshots of the running game in a list of sizes and stores them as PNG files. Capture
 * pauses the forms, may switch to full screen and starts a worker, which runs CaptureOne for each
 * entry in turn. The worker only waits and sequences; changing the shape, taking the shot and
 * storing it are posted to the UI thread. Store then cuts the shot to the view or fits it to the
 * size, and collects the saved names. When the worker ends, by success or failure, it restores the
 * pause and the screen.
 */
using System.IO;

namespace moriv.vanta.form;

/// <content>Pictures of the running game for the store: the view takes each size's shape in turn, and what the window shows is
/// cut, scaled and stored. The forms stand still meanwhile.</content>
public partial class FormManagerBase
{
    /// <summary>
    /// Called on the worker thread, after the last size and before the screen is restored, so
    /// IsCapturing is still true inside it.
    /// </summary>
    public delegate void OnCaptureCompleted(string[] files);

    /// <summary>Frames in which the screen settles after each change.</summary>
    private const int SettlingFrames = 10;

    private const long CaptureTimeout = 10_000;

    private static readonly string[] LandscapeSizes = ["2208:1242,_2208_1242_55inch", "2732:2048,_2732_2048_129inch"];
    private static readonly string[] UprightSizes = ["1242:2208,_1242_2208_55inch", "2048:2732,_2048_2732_129inch"];

    /// <summary>
    /// Volatile because the caller's thread sets it and the worker clears it.
    /// </summary>
    private volatile bool capturing_;
    /// <summary>
    /// Numbers the temporary files and runs on from one capture to the next, so their names do not
    /// repeat within a manager.
    /// </summary>
    private int captureCount_;

    public bool IsCapturing() => capturing_;

    /// <summary>Starts a capture and returns at once.</summary>
    /// <param name="captureTables">"width:height,suffix" each; without a size the view is kept as it is.</param>
    /// <param name="method">Gets the names of the stored files.</param>
    public void Capture(SurfaceBase view, string[]? captureTables = null, OnCaptureCompleted? method = null,
        bool saveToTmpDirectory = false, bool fullscreen = true)
    {
        var canvas = Canvas.GetInstance();
        // Remembered so that the worker lifts only a pause that this capture itself began.
        var paused = pause_;
        if (!paused)
        {
            pause_ = true;
            endUpdateForm_ = null;
        }
        // Has to be read before the switch below, or the worker would restore full screen instead
        // of the earlier state.
        var fullscreenBefore = canvas.IsFullscreen();
        if (fullscreen)
            canvas.Fullscreen(true);
        capturing_ = true;
        // Only null selects the default sizes; an empty array takes no pictures and the method
        // gets an empty list.
        var tables = captureTables ?? (Config.LANDSCAPE_GAME ? LandscapeSizes : UprightSizes);
        // Settle waits for the frame count to rise, which could not happen if it held up the
        // thread that draws.
        new JThread(() =>
        {
            try
            {
                var files = new List<string>();
                foreach (var entry in tables)
                    CaptureOne(view, CaptureSize.Parse(entry), saveToTmpDirectory, files);
                method?.Invoke([.. files]);
            }
            catch (Exception e)
            {
                // An unreadable entry or a timeout ends the whole run: the remaining sizes are
                // left out and the method is not called.
                MorivPlugin.ShowToast(e.Message, 0);
            }
            finally
            {
                if (!paused)
                    pause_ = false;
                capturing_ = false;
                canvas.Fullscreen(fullscreenBefore);
                // Replaces the last shape that CaptureOne forced on the canvas.
                canvas.SetAspectRatio();
            }
        }).Start();
    }

    private void CaptureOne(SurfaceBase view, CaptureSize size, bool temporary, List<string> files)
    {
        var app = IApplication.GetCurrentApp();
        var path = Path.Combine(app.GetDataPath(), $"temporary_screenshot{captureCount_++}.png");
        // The first wait lets the switch to full screen or the previous size's change come
        // through; the one after the new shape keeps the shot from showing the old layout.
        Settle();
        if (size.Width != 0)
            app.RunOnUiThread(() => Canvas.GetInstance().SetAspectRatio(size.Width, size.Height), true);
        Settle();
        app.RunOnUiThread(() => File.WriteAllBytes(path, Engine.Host.Screenshot()), true);
        app.RunOnUiThread(() => Store(view, size, path, temporary, files), true);
    }

    /// <summary>Lets the main thread draw a few frames.</summary>
    private static void Settle()
    {
        var app = IApplication.GetCurrentApp();
        // At a total of 500 frames this waits for frame 510. Running out of time throws, which
        // Capture reports as a toast.
        var until = app.GetTotalFrames() + SettlingFrames;
        if (!app.Wait(() => app.GetTotalFrames() >= until, 10, CaptureTimeout))
            throw new TimeoutException("the screen did not settle");
    }

    private static void Store(SurfaceBase view, CaptureSize size, string path, bool temporary, List<string> files)
    {
        var shot = ResourceManager.LoadImage(File.ReadAllBytes(path), Image.Format.ARGB32, Image.Filter.Trilinear);
        // Deleted as soon as the image is loaded, so a failure while scaling or saving leaves no
        // temporary file behind.
        File.Delete(path);
        try
        {
            if (size.Width == 0)
                CutToView(shot, view);
            else
                FitTo(ref shot, size);
            // An ordinary string, not an interpolated one: "{date}" reaches the saving call
            // literally.
            var name = "{date}" + size.Suffix + ".png";
            string? saved;
            if (temporary)
                MorivPlugin.SaveToTmpCaptureDirectory(name, shot.GetTexture2D()!.EncodePng(), out saved);
            else
                MorivPlugin.SaveToSd(name, shot.GetTexture2D()!.EncodePng(), out saved);
            // The name is null when saving produced no file; such a picture is missing from the
            // list.
            if (saved is not null)
                files.Add(saved);
        }
        catch (Exception e)
        {
            // A picture that fails here is only logged, and the worker goes on to the next size.
            Log.Info(e);
        }
        finally
        {
            // Disposes whichever image shot refers to by now; when FitTo swapped it for a padded
            // one, FitTo has already disposed the first.
            shot.Dispose();
        }
    }

    /// <summary>
    /// Takes the view's rectangle out of the shot and undoes the screen scale, which is in percent.
    /// A view 640 wide and 481 high at ratio 200 becomes 320 by 239. The 0.1 keeps a quotient just
    /// below a whole number from being cut to the one beneath.
    /// </summary>
    private static void CutToView(Image shot, SurfaceBase view)
    {
        int width = view.GetWidth(), height = view.GetHeight() - 1;
        var ratio = IApplication.GetCurrentApp().GetScaleRatio(false);
        shot.Resize((int)(width * 100 / ratio + 0.1f), (int)(height * 100 / ratio - 1 + 0.1f), view.GetX(), view.GetY(), width, height);
    }

    /// <summary>A picture too short for the shape gets black rows below it.</summary>
    private static void FitTo(ref Image shot, CaptureSize size)
    {
        var width = shot.GetWidth();
        // The height that the wanted shape has at the shot's own width: for 2208:1242 and a shot
        // 1104 wide it is 621. A shot 600 high then gets 21 black rows, and one 700 high loses its
        // lowest 79.
        var height = (int)(size.Height * (float)width / size.Width + 0.1f);
        if (shot.GetHeight() < height)
        {
            var padded = Image.CreateImage(width, height, Image.Format.ARGB32, Image.Filter.Trilinear);
            for (var y = 0; y < height; y++)
            {
                for (var x = 0; x < width; x++)
                    padded.SetARGBPixel(x, y, y < shot.GetHeight() ? shot.GetARGBPixel(x, y) : unchecked((int)0xFF000000));
            }
            // The caller holds shot by reference, so the old image is released here before the new
            // one takes its place.
            shot.Dispose();
            shot = padded;
        }
        shot.Resize(size.Width, size.Height, 0, 0, width, height);
    }

    /// <summary>
    /// A Width of 0 stands for an entry without a size, which leaves the view's shape alone.
    /// </summary>
    private readonly record struct CaptureSize(int Width, int Height, string Suffix)
    {
        /// <summary>
        /// "1242:2208,_a" gives 1242, 2208 and "_a"; ",_a" gives 0, 0 and "_a"; without a comma the
        /// suffix is empty. A size needs both sides, since a missing one throws.
        /// </summary>
        public static CaptureSize Parse(string entry)
        {
            var parts = entry.Split(',', StringSplitOptions.TrimEntries);
            var suffix = parts.Length > 1 ? parts[1] : "";
            if (parts[0].Length == 0)
                return new CaptureSize(0, 0, suffix);
            var sides = parts[0].Split(':', StringSplitOptions.TrimEntries);
            return new CaptureSize(JInteger.ParseInt(sides[0]), JInteger.ParseInt(sides[1]), suffix);
        }
    }
}
