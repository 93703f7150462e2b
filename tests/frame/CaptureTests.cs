using System.IO;
using System.Linq;
using Xunit;

namespace Tests.frame;

public sealed class CaptureTests : StageTest, IMachine
{
    private readonly IMachine before_ = IMachine.Current;

    public CaptureTests()
    {
        Directory.CreateDirectory(PicturesFolder);
        IMachine.Current = this;
    }

    public int ScreenWidth => before_.ScreenWidth;
    public int ScreenHeight => before_.ScreenHeight;
    public bool Fullscreen { get; set; }
    public (string Language, string Country) Locale => before_.Locale;
    public (int Percent, bool Charging)? Battery => null;
    public string PicturesFolder { get; } = Path.Combine(global::Engine.Device.DataFolder, "pictures");

    public bool OpenLink(string address) => false;

    public override void Dispose()
    {
        IMachine.Current = before_;
        Directory.Delete(PicturesFolder, true);
        base.Dispose();
    }

    /// <summary>Each size is stored; a shape higher than the window ends in black.</summary>
    [Fact]
    public void EverySizeIsStored()
    {
        Frame();
        Surface.Painted = 0x208040;
        string[] files = [];
        Forms.Capture(Surface, ["120:280, _tall", "60 : 30,_wide", ",_view"], stored => files = stored);
        FramesUntil(() => !Forms.IsCapturing());

        Assert.False(Forms.IsPause());
        Assert.Equal(["_tall.png", "_wide.png", "_view.png"], files.Select(file => file[file.IndexOf('_')..]));
        Assert.Equal([(120, 280, 0), (60, 30, 0x208040), (240, 279, 0x208040)], files.Select(Describe));
    }

    /// <summary>Width, height and the colour at the foot.</summary>
    private (int, int, int) Describe(string file)
    {
        Image picture = ResourceManager.LoadImage(File.ReadAllBytes(Path.Combine(PicturesFolder, file)),
            moriv.vanta.ui.Image.Format.ARGB32, moriv.vanta.ui.Image.Filter.Point);
        int colour = picture.GetARGBPixel(5, picture.GetHeight() - 2) & 0xFFFFFF;
        (int, int, int) seen = (picture.GetWidth(), picture.GetHeight(), colour);
        picture.Dispose();
        return seen;
    }
}
