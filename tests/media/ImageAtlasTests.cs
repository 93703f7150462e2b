/*
 * Tests how pictures are packed into shared atlases and taken out again. SetImageAtlasId moves a
 * picture's pixels into the atlas of that number, and -1 brings them back; the place is kept in
 * atlasRegion_. The manager is a single shared instance, so Dispose clears it after each test and
 * the next one starts at 0,0.
 */
using Xunit;

namespace Tests.media;

public class ImageAtlasTests : IDisposable
{
    private const int Id = 3;
    private readonly ImageAtlasManager manager_ = ImageAtlasManager.GetInstance();

    public void Dispose() => manager_.Dispose();

    private static Image Picture(int width, int height, int color = 0x123456)
    {
        var image = Image.CreateImage(width, height, Image.Format.ARGB32);
        // The colour is made opaque so that it differs from the empty atlas, which reads as 0.
        image.EraseColor(color | unchecked((int)0xFF000000));
        return image;
    }

    private Image Placed(int width, int height, int color = 0x123456)
    {
        Image image = Picture(width, height, color);
        Assert.Equal(Image.Result.Success, image.SetImageAtlasId(Id));
        return image;
    }

    private static (int, int) PlaceOf(Image image) => (image.atlasRegion_!.X, image.atlasRegion_.Y);

    [Fact]
    public void PlacesPicturesAPixelApartAndGivesThemBackWhole()
    {
        Image first = Placed(10, 10, 0xFF0000), second = Placed(10, 10, 0x00FF00);
        Assert.Equal((0, 0), PlaceOf(first));
        // The width of 10 and a gap of one pixel put the second picture at 11.
        Assert.Equal((11, 0), PlaceOf(second));
        // A placed picture gives up its own image, since its pixels now live in the atlas.
        Assert.Null(first.GetImage());
        Image atlas = manager_.GetAtlas(Id)!.GetImage();
        Assert.Equal(unchecked((int)0xFF00FF00), atlas.GetARGBPixel(11, 9));
        Assert.Equal(0, atlas.GetARGBPixel(10, 5));

        Assert.Equal(Image.Result.Success, second.SetImageAtlasId(-1));
        Assert.Equal(unchecked((int)0xFF00FF00), second.GetARGBPixel(9, 9));
        // Taking a picture out also clears its place.
        Assert.Equal(0, atlas.GetARGBPixel(11, 9));
        // The atlas is 512 on a side, so a width of 513 is refused.
        Assert.Equal(Image.Result.Over, Picture(513, 1).SetImageAtlasId(Id));
    }

    /// <summary>
    /// The freed space of 20 by 20 is reused for a picture of its full width or one slightly
    /// smaller, while 17 by 17 goes elsewhere.
    /// </summary>
    [Theory]
    [InlineData(20, 5, true)]
    [InlineData(18, 18, true)]
    [InlineData(17, 17, false)]
    public void ReusesSpacesThatFitClosely(int width, int height, bool reused)
    {
        Image gone = Placed(20, 20);
        // Stays in place, so that the atlas is not empty when the first picture goes.
        Placed(20, 20);
        gone.Dispose();
        Assert.Equal(reused, PlaceOf(Placed(width, height)) == (0, 0));
    }

    [Fact]
    public void FillsFurtherAtlasesAndLeavesTheRestOutside()
    {
        // The fourth slot stays null, as gaps in the list must be tolerated.
        var images = new Image?[4];
        for (int i = 0; i < 3; i++)
            images[i] = Picture(40, 40 + i);
        foreach (Image? image in images)
        {
            if (image is not null)
                image.imageAtlasId_ = Id;
        }

        // Two atlases of 64 hold one picture each, because 42 + 1 + 41 is more than 64. The array
        // is sorted by height, tallest first, and the third picture keeps its own image and gets
        // no valid region.
        manager_.ImageToAtlas(Id, 2, 64, images, null);
        Assert.Equal([42, 41, 40], Array.ConvertAll(images[..3], image => image!.GetHeight()));
        Assert.Equal((Id, Id + 1, Id + 1), (images[0]!.imageAtlasId_, images[1]!.imageAtlasId_, images[2]!.imageAtlasId_));
        Assert.True(images[1]!.atlasRegion_!.IsValid());
        Assert.False(images[2]!.atlasRegion_!.IsValid());
        Assert.NotNull(images[2]!.GetImage());
    }

    [Fact]
    public void PacksAnewWithTheTallestFirst()
    {
        Image low = Placed(30, 10, 0x0000FF), tall = Placed(10, 30, 0xFF0000);
        ImageAtlas atlas = manager_.GetAtlas(Id)!;
        manager_.Compaction(Id);
        Assert.Equal((0, 0), PlaceOf(tall));
        Assert.Equal((11, 0), PlaceOf(low));
        // The low picture now covers columns 11 to 40, so this is its last column.
        Assert.Equal(unchecked((int)0xFF0000FF), atlas.GetImage().GetARGBPixel(40, 9));
        atlas.GetAtlasInfo(out int total, out int used, out int free, out int known, out int held);
        // Used counts the pictures without their gaps: 30 * 10 + 10 * 30 = 600.
        Assert.Equal((512 * 512, 600, 0, 2, 2), (total, used, free, known, held));
    }

    [Fact]
    public void RepeatsASavedLayout()
    {
        Image a = Placed(10, 20), b = Placed(12, 8);
        a.SetName("a");
        b.SetName("b");
        ImageAtlas atlas = manager_.GetAtlas(Id)!;
        // Taken while both pictures are placed, as the layout describes where they lie.
        string saved = atlas.GetHint();
        (int, int) place = PlaceOf(b);

        a.SetImageAtlasId(-1);
        b.SetImageAtlasId(-1);
        atlas.SetHint(saved);
        b.SetImageAtlasId(Id);
        // The atlas is empty again, yet b returns to its old place and not to 0,0.
        Assert.Equal(place, PlaceOf(b));
        // An unknown picture goes behind the saved places, at 11 + 12 + 1 = 24, although the place
        // of a is still empty.
        Assert.Equal((24, 0), PlaceOf(Placed(10, 10)));

        atlas.SetHint(saved[..^10]);
        // After a layout that has been cut short, the new region is not marked as coming from a
        // hint.
        Assert.False(Placed(10, 20).atlasRegion_!.Hint);
    }
}
