using Engine;
using Tests.Engine;
using Xunit;
using Image = moriv.vanta.ui.Image;

namespace Tests.render;

/// <summary>The one window of all drawing tests: opening one takes longer than most of them.</summary>
public sealed class RenderWindow() : WindowTest(100, 100);

[CollectionDefinition("render")]
public sealed class RenderCollection : ICollectionFixture<RenderWindow>;

/// <summary>Base of tests that draw through the drawing context and read the pixels that come out.</summary>
[Collection("render")]
public abstract class RenderTest
{
    protected const int Grey = unchecked((int)0xFF808080);
    protected const int Red = Graphics.RED, Lime = Graphics.LIME, Blue = Graphics.BLUE;

    protected readonly Graphics g;

    protected RenderTest()
    {
        Graphics.DepthBits = Offscreen.DepthBits = 24;
        g = new Graphics();
        Begin(Grey);
    }

    /// <summary>Starts a paint over one colour.</summary>
    protected void Begin(int background)
    {
        Gpu.SetTarget(null);
        Gpu.ResetMatrix();
        Gpu.Clear(background, depth: true, stencil: true);
        Graphics.InitGUIGroup();
        g.ResetRender();
    }

    /// <summary>The window's pixels as they stand.</summary>
    protected static byte[] Pixels() => Gpu.CurrentTarget.ReadPixels();

    /// <summary>Left, top, right and bottom of all that differs from the background.</summary>
    protected static (int, int, int, int) Bounds(int background)
    {
        int left = int.MaxValue, top = int.MaxValue, right = 0, bottom = 0;
        Target target = Gpu.CurrentTarget;
        byte[] pixels = Pixels();
        for (int y = 0; y < target.Height; y++)
        {
            for (int x = 0; x < target.Width; x++)
            {
                int at = ((target.Height - 1 - y) * target.Width + x) * 4;
                if ((pixels[at] << 16 | pixels[at + 1] << 8 | pixels[at + 2]) == (background & 0xFFFFFF))
                    continue;
                (left, top) = (Math.Min(left, x), Math.Min(top, y));
                (right, bottom) = (Math.Max(right, x + 1), Math.Max(bottom, y + 1));
            }
        }

        return (left, top, right, bottom);
    }

    /// <summary>A pixel of the window as 0xAARRGGBB, counted from the top left.</summary>
    protected static int Argb(int x, int y) => Argb(Gpu.CurrentTarget, x, y);

    protected static int Argb(Target target, int x, int y)
    {
        byte[] rgba = target.ReadPixels(x, target.Height - 1 - y, 1, 1);
        return rgba[3] << 24 | rgba[0] << 16 | rgba[1] << 8 | rgba[2];
    }

    /// <summary>Within one step of each component, which is what rounding on the card may cost.</summary>
    protected static void AssertPixel(uint expected, int x, int y)
    {
        int seen = Argb(x, y);
        for (int shift = 0; shift < 24; shift += 8)
        {
            if (Math.Abs((seen >> shift & 255) - ((int)expected >> shift & 255)) > 1)
                Assert.Fail($"({x}, {y}) is {seen:X8}, not {expected:X8}");
        }
    }

    protected static Image Picture(int width, int height, Func<int, int, int> color)
    {
        var image = Image.CreateImage(width, height, Image.Format.ARGB32);
        int[] pixels = new int[width * height];
        for (int i = 0; i < pixels.Length; i++)
            pixels[i] = color(i % width, i / width);
        image.SetARGBPixels(0, 0, width, height, pixels, 0);
        image.Apply();
        return image;
    }

    /// <summary>Every pixel names its place: (x, y) is 0xFFxx_yy40.</summary>
    protected static Image Map(int width, int height) =>
        Picture(width, height, static (x, y) => unchecked((int)0xFF000040) | x * 8 << 16 | y * 8 << 8);
}
