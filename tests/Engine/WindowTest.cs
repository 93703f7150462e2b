using Engine;

namespace Tests.Engine;

/// <summary>Base of tests that draw for real: a window on the software renderer, without any display, on the hand-driven clock.
/// </summary>
public abstract class WindowTest : IDisposable
{
    protected WindowTest(int width = 240, int height = 280)
    {
        Clock = new HandClock();
        Host.Clock = Clock;
        OpenWindow(width, height);
    }

    protected static void OpenWindow(int width, int height) => Host.Open(new HostOptions("test")
    {
        Width = width,
        Height = height,
        MinimumWidth = 1,
        MinimumHeight = 1,
        Offscreen = true,
        Silent = true,
    });

    protected HandClock Clock { get; }

    /// <summary>A pixel of the window as 0xAARRGGBB, counted from the top left.</summary>
    protected static uint Pixel(int x, int y) => Pixel(Gpu.CurrentTarget, x, y);

    protected static uint Pixel(Target target, int x, int y)
    {
        byte[] rgba = target.ReadPixels(x, target.Height - 1 - y, 1, 1);
        return (uint)(rgba[3] << 24 | rgba[0] << 16 | rgba[1] << 8 | rgba[2]);
    }

    public virtual void Dispose()
    {
        Host.Close();
        Host.Clock = new SystemClock();
        GC.SuppressFinalize(this);
    }
}
