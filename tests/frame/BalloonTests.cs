using Xunit;
using Image = moriv.vanta.ui.Image;

namespace Tests.frame;

public class BalloonTests : StageTest
{
    private const uint White = 0xFFFFFFFF;

    private sealed class PictureForm(Action<Graphics> draw) : FormBase(0)
    {
        public override void Draw(Graphics g)
        {
            g.SetColor(0, 128, 0);
            g.FillRect(0, 0, 240, 280);
            draw(g);
        }
    }

    private void Show(Action<Graphics> draw)
    {
        Frame();
        Forms.Push(new PictureForm(draw));
        for (int i = 0; i < 4; i++)
            Frame();
    }

    /// <summary>The inside of the balloon's left and right end, above its text.</summary>
    private static (bool Left, bool Right) Ends(int x, int y, int scale) =>
        (Pixel(x - 18 * scale, y - 16 * scale) == White, Pixel(x + 16 * scale, y - 16 * scale) == White);

    /// <summary>A balloon makes room for what covers one end of it, and hides when that is not enough.</summary>
    [Theory]
    [InlineData(200, 200, true, true)]
    [InlineData(45, 50, false, true)]
    [InlineData(105, 60, true, false)]
    [InlineData(90, 20, false, false)]
    public void AMaskCutsAnEndOff(int maskX, int maskWidth, bool left, bool right)
    {
        Show(g =>
        {
            var balloon = new Balloon("ああああ");
            balloon.AddMask(maskX, 60, maskWidth, 60);
            balloon.Draw(g, 100, 100);
        });
        Assert.Equal((left, right), Ends(100, 100, 1));
    }

    /// <summary>Clip and masks of a balloon noted in a picture go where the picture is shown, at its size there.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void ANotedBalloonIsCutWhereItsPictureStands(int scale)
    {
        var offscreen = Offscreen.CreateOffscreen(
            (g, target) =>
            {
                target.Clear(0, 0, 128, 255);
                new Balloon("ああああ").Draw(g, 40, 30);
                g.MaskBalloon(45, 0, 40, 40);
                return true;
            },
            null,
            static (out int width, out int height, out Image.Format format, out Image.Filter filter) =>
                (width, height, format, filter) = (80, 40, Image.Format.ARGB32, Image.Filter.Point), 0);
        Show(g => g.DrawScaledImage(offscreen.Image, 30, 100, 80 * scale, 40 * scale, 0, 0, 80, 40));
        (bool Left, bool Right) ends = Ends(30 + 40 * scale, 100 + 30 * scale, scale);
        offscreen.Dispose();
        Assert.Equal((true, false), ends);
    }
}
