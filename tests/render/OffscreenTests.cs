/*
 * Renders into offscreen targets and reads their pixels back. Some tests create an Offscreen,
 * whose callbacks run during Host.Frame; the others call Offscreen.Render, which fills a given
 * picture at once. A callback gets the graphics context and the target, and returns true when it
 * has drawn a new picture. Where draws overlap, depth decides which one is seen, so several tests
 * set it through the mesh manager of the context.
 */
using System.Linq;
using Engine;
using Xunit;
using Image = moriv.vanta.ui.Image;

namespace Tests.render;

public class OffscreenTests : RenderTest
{
    /// <summary>
    /// One test changes this between frames; the layout callback reads it anew, so the next frame
    /// asks for the new size.
    /// </summary>
    private int width_ = 60;
    private readonly int height_ = 40;

    private Offscreen Create(Offscreen.RenderMethod? dynamic, Offscreen.RenderMethod? fixedLayer = null) =>
        Offscreen.CreateOffscreen(dynamic, fixedLayer, Layout, 0);

    private void Layout(out int width, out int height, out Image.Format format, out Image.Filter filterMode)
    {
        width = width_;
        height = height_;
        format = Image.Format.Default;
        filterMode = Image.Filter.Default;
    }

    private static int Argb(Offscreen offscreen, int x, int y) => Argb((Target)offscreen.Image!.GetImage()!, x, y);

    [Fact]
    public void TheStaticLayerIsDrawnOnceAndScrollsBetweenWhatLiesBehindAndBeforeIt()
    {
        int drawn = 0, x = 0;
        Offscreen offscreen = Create(
            (context, target) =>
            {
                target.Clear(0, 0, 0, 255);
                // The lambda captures the variable x itself, not its value, so each frame shifts
                // the static layer by the current loop step while the layer is not drawn again.
                target.SetStaticsTransform(x, 0, 0, 1, 1);
                MeshManager depth = context.GetMeshManager()!;
                depth.SetDepth(0, true);
                context.SetColor(Blue);
                context.FillRect(0, 0, 64, 64);
                depth.SetDepth(0, false);
                context.SetColor(Red);
                context.FillRect(10, 10, 5, 5);
                return true;
            },
            (context, _) =>
            {
                drawn++;
                // One step from the far end lies before the blue at 0 and behind the red at the
                // front, so the layer slides between the two.
                context.GetMeshManager()!.SetDepth(1, true);
                context.SetColor(Lime);
                context.FillRect(0, 0, 20, 20);
                return true;
            });
        for (; x < 4; x++)
            Host.Frame();
        Assert.Equal(1, drawn);
        // The last frame ran with x = 3, so the lime square, 20 wide, covers columns 3 to 22,
        // while the red one at 10 has not moved with it.
        Assert.Equal([Blue, Lime, Red, Lime, Blue],
            new[] { (2, 0), (3, 0), (12, 12), (22, 19), (23, 19) }.Select(at => Argb(offscreen, at.Item1, at.Item2)));
        offscreen.Dispose();
        offscreen.Dispose();
        Assert.Null(offscreen.Image);
    }

    /// <summary>Pictures of two materials in turn: only the depth keeps them in the order in which they were drawn.</summary>
    [Theory]
    [InlineData(-748976)]  // where a frame begins
    [InlineData(-300000)]
    [InlineData(0)]        // the objects of the campus
    [InlineData(400000)]
    public void LaterDrawsCoverEarlierOnesWhateverTheirMaterial(int depth)
    {
        Image red = Picture(10, 10, static (_, _) => Red), lime = Picture(10, 10, static (_, _) => Lime);
        var target = Image.CreateImage(10, 40, Image.Format.RGB24);
        Offscreen.Render(target, (context, offscreen) =>
        {
            offscreen.Clear(0, 0, 0, 0);
            context.GetMeshManager()!.SetDepth(depth, false);
            // Each picture is 10 high and starts one row further down, so up to ten of them
            // overlap in a row, which must show the last: the one with its own number. Grouping by
            // material alone would put one colour on top everywhere. The depth step between two
            // draws must stay distinguishable at each starting depth.
            for (int row = 0; row < 40; row++)
                context.DrawImage(row % 2 == 0 ? red : lime, 0, row);
            return true;
        });
        for (int row = 0; row < 40; row++)
            Assert.Equal(row % 2 == 0 ? Red : Lime, target.GetARGBPixel(5, row));
    }

    [Fact]
    public void HalfTransparentPixelsMixWithWhatLiesBehindThem()
    {
        Image mixed = Picture(10, 10, static (x, _) => x < 5 ? Red : unchecked((int)0x80FF0000));
        var target = Image.CreateImage(10, 10, Image.Format.RGB24);
        Offscreen.Render(target, (context, offscreen) =>
        {
            offscreen.Clear(0, 0, 0, 255);
            context.DrawImage(mixed, 0, 0);
            context.SetColor(Blue);
            // Blue is drawn last but placed at the far end, so it has to appear behind the
            // half-transparent pixels: red at 128 / 255 leaves about 127 of blue. The range
            // checked below allows for rounding.
            context.GetMeshManager()!.SetDepth(0, true);
            context.FillRect(0, 0, 10, 10);
            return true;
        });
        Assert.Equal(Red, target.GetARGBPixel(2, 2));
        Assert.InRange(target.GetARGBPixel(7, 2), unchecked((int)0xFF7F007E), unchecked((int)0xFF810081));
    }

    [Fact]
    public void AHigherDepthLayerIsNeverCovered()
    {
        var target = Image.CreateImage(10, 10, Image.Format.RGB24);
        Offscreen.Render(target, (context, _) =>
        {
            MeshManager set = context.GetMeshManager()!;
            set.SetDepthLayer(1);
            context.SetColor(Red);
            context.FillRect(0, 0, 5, 10);
            // Blue comes later and covers the full width, yet the red half from layer 1 stays on
            // top: the layer outranks both the order of drawing and the depth set inside a layer.
            set.SetDepthLayer(0);
            set.SetDepth(700000, false);
            context.SetColor(Blue);
            context.FillRect(0, 0, 10, 10);
            return true;
        });
        Assert.Equal((Red, Blue), (target.GetARGBPixel(2, 2), target.GetARGBPixel(7, 2)));
    }

    /// <summary>An answer of "nothing changed" keeps the picture with its texts, and a failure in one frame ends that frame only.
    /// </summary>
    [Fact]
    public void TheLastPictureStaysWhileNothingChanges()
    {
        // The exception of the third frame gets logged, so it has to be announced before that
        // frame runs.
        LoggedErrors.Expect("InvalidOperation");
        int frame = 0;
        Offscreen offscreen = Create((context, target) =>
        {
            frame++;
            if (frame == 2)
                return false;
            if (frame == 3)
                throw new InvalidOperationException();
            target.Clear(frame, 0, 0, 255);
            context.DrawString("text", frame, 0);
            return true;
        });
        Host.Frame();
        Host.Frame();
        // The second frame answered false, so the pixel and the text position both still carry the
        // 1 of the first.
        Assert.Equal(unchecked((int)0xFF010000), Argb(offscreen, 5, 5));
        Assert.Equal(1, Assert.Single(offscreen.Image!.textRenderTasks_).X);
        Host.Frame();
        Host.Frame();
        // The third frame threw before it drew. The fourth clears with 4 and leaves a single text,
        // so those of earlier pictures do not pile up, and IsRendering shows that the failure left
        // no rendering open.
        Assert.Equal(unchecked((int)0xFF040000), Argb(offscreen, 5, 5));
        Assert.Equal(4, Assert.Single(offscreen.Image!.textRenderTasks_).X);
        Assert.False(Offscreen.IsRendering());
        offscreen.Dispose();
    }

    [Fact]
    public void ThePictureFollowsTheLayoutAndItsTextsAppearOnTheScreen()
    {
        Offscreen offscreen = Create((context, target) =>
        {
            target.Clear(0, 0, 0, 255);
            context.SetColor(Red);
            context.DrawString("■", 10, 10);
            return true;
        });
        Assert.Equal((64, 64), (offscreen.GetWidth(), offscreen.GetHeight()));
        width_ = 65;
        // Sizes go up to a power of two: 60 x 40 gives 64 x 64, and 65 needs 128. The new width
        // takes effect only with this frame.
        Host.Frame();
        Assert.Equal((128, 64), (offscreen.GetWidth(), offscreen.GetHeight()));

        Begin(Grey);
        g.DrawScaledImage(offscreen.Image, 0, 0, 80, 80, 0, 0, 40, 40);
        Assert.Equal(Graphics.BLACK, Argb(5, 5));
        // 40 source pixels fill 80 here, so this spot shows 16, 16 of the source, inside the glyph
        // drawn at 10, 10.
        Assert.Equal(Red, Argb(32, 32));

        // In a picture shown very small the text shrinks with it.
        Begin(Grey);
        g.DrawScaledImage(offscreen.Image, 0, 0, 10, 10, 0, 0, 60, 60);
        // Six source pixels go into one, so this spot stands for 48, 48, well beyond the text at
        // 10, 10.
        Assert.Equal(Graphics.BLACK, Argb(8, 8));
        offscreen.Dispose();
    }

    [Fact]
    public void ClippingWorksInATargetOnceSwitchedOn()
    {
        Image picture = Picture(20, 2, static (_, _) => Lime);
        var target = Image.CreateImage(20, 20, Image.Format.RGB24);
        Offscreen.Render(target, (context, offscreen) =>
        {
            offscreen.Clear(0, 0, 0, 255);
            context.SetColor(Red);
            context.SetClip(0, 0, 5, 5);
            context.FillRect(0, 10, 20, 5);
            context.DrawImage(picture, 0, 16);
            // Before this call the clip set above is ignored, and red and lime reach column 17 in
            // rows 12 and 16. From here it holds without being set again, so the picture in row 18
            // is cut after column 4; the later SetClip moves the window to columns 10 to 14.
            context.PushClipEnable(true);
            context.DrawImage(picture, 0, 18);
            context.FillRect(0, 0, 20, 20);
            context.SetClip(10, 0, 5, 5);
            context.SetColor(Blue);
            context.FillRect(0, 0, 20, 20);
            return true;
        });
        Assert.Equal([Red, Graphics.BLACK, Blue, Graphics.BLACK, Red, Lime, Graphics.BLACK],
            new[] { (2, 2), (7, 2), (12, 2), (17, 2), (17, 12), (17, 16), (17, 18) }
                .Select(at => target.GetARGBPixel(at.Item1, at.Item2)));
    }
}
