/*
 * Builds small archives in memory and loads them through ResourceManager, to pin down how the
 * lists img.inf and seb.inf turn into numbered slots. Load goes through Archive, which writes the
 * lists that are given and puts the same picture or animation behind each file name. The tests
 * then look at the slots, at the options that follow a name, and at what happens when data arrives
 * later, is released or is read again. Disposing a set empties it, and it can then load anew.
 */
using System.Text;
using DataBuilder.Pack;
using Tests.platform;
using Xunit;

namespace Tests.media;

public class ResourceManagerTests
{
    private static readonly byte[] Picture = Image.CreateImage(3, 2).GetTexture2D()!.EncodePng();
    /// <summary>
    /// Version 1 with one layer, four frames and one record at frame 0: a part at x 10, y 0, which
    /// is 7 wide and 1 high.
    /// </summary>
    private static readonly byte[] Animation =
        Convert.FromHexString("FF00010004" + "0001" + "00000000000A0000" + "00" + "0000000000070001" + "00");

    private static ResourceManager Load(string? images = null, string? animations = null, params string[] files)
    {
        var set = new ResourceManager();
        set.Load(Archive(images, animations, files));
        return set;
    }

    /// <summary>
    /// A list that is null gets no entry at all, which is not the same as an empty list.
    /// </summary>
    private static byte[] Archive(string? images, string? animations, params string[] files)
    {
        var entries = new Dictionary<string, byte[]>();
        if (images is not null)
            entries["img.inf"] = Encoding.UTF8.GetBytes(images);
        if (animations is not null)
            entries["seb.inf"] = Encoding.UTF8.GetBytes(animations);
        // File names ending in .seb get the animation, others the picture, so contents cannot tell
        // two files apart; the tests compare names.
        foreach (string file in files)
            entries[file] = file.EndsWith(".seb") ? Animation : Picture;
        return ArchiveWriter.Write(entries);
    }

    /// <summary>
    /// Shows the slots in order, with a dash for an empty one.
    /// </summary>
    private static string Names(Image?[] images) => string.Join(' ', Array.ConvertAll(images, image => image?.GetName() ?? "-"));

    /// <summary>
    /// A line without a number takes the next count, and numbered lines do not move that count:
    /// after a.png in 0 and b.png in 3, c.png gets 1. Blank lines use up a slot, also the one after
    /// a final line break. If two lines claim a slot the later wins, and a missing file leaves its
    /// slot null.
    /// </summary>
    [Theory]
    [InlineData("a.png\n3\tb.png\nc.png", "a.png c.png - b.png")]
    [InlineData("a.png\r\n\r\nb.png\r\n", "a.png - b.png -")]
    [InlineData("0\ta.png\n0\tb.png", "b.png -")]
    [InlineData("a.png\nmissing.png\nb.png", "a.png - b.png")]
    [InlineData("2\ta.png\nb.png", "b.png - a.png")]
    public void NumbersEntries(string list, string expected)
    {
        LoggedErrors.Expect("missing.png");
        Assert.Equal(expected, Names(Load(list, null, "a.png", "b.png", "c.png").img));
    }

    [Fact]
    public void ReadsPictureOptions()
    {
        using var _ = new Speaking(Language.ENGLISH);
        // The options are read in any letter case, and the unknown foo is passed over. With bin
        // the picture stays undecoded, though its size is known already.
        ResourceManager set = Load("a.png,Bin,565,q-3,e120x80\na.png,q+5,60x40,foo", null, "a.png");
        Image lazy = set.img[0], decoded = set.img[1];
        Assert.Null(lazy.GetImage());
        Assert.NotNull(decoded.GetImage());
        Assert.Equal((3, 2, Image.Format.RGB565), (lazy.GetWidth(), lazy.GetHeight(), lazy.requestFormat_));
        // The size with the prefix e is taken here because English is set.
        Assert.Equal((-3, 120, 80), (lazy.renderQueue_, lazy.standardWidth_, lazy.standardHeight_));
        Assert.Equal((5, 60, 40), (decoded.renderQueue_, decoded.standardWidth_, decoded.standardHeight_));
        Assert.Equal(100, set.GetProgLevel());

        set.UseAllImages();
        Assert.NotNull(lazy.GetImage());
        set.Dispose();
        Assert.True(lazy.IsDisposed);
        Assert.Empty(set.img);
        // A render queue that is not a number must fail the load, unlike an unknown option.
        Assert.ThrowsAny<Exception>(() => set.Load(Archive("a.png,q+x", null, "a.png")));
    }

    [Fact]
    public void SharesAnAnimationThatIsNamedTwice()
    {
        // Three lines name one file. The flips u and v belong to the slot, so they must not leak
        // from one use to another.
        ResourceManager set = Load(null, "walk.seb,u,c4\nwalk.seb,v\n5\twalk.seb", "walk.seb");
        Assert.Equal((true, false), (set.seb[0].IsFlipHorizontal(), set.seb[0].IsFlipVertical()));
        Assert.Equal((false, true), (set.seb[1].IsFlipHorizontal(), set.seb[1].IsFlipVertical()));
        Assert.Equal((4, "walk.seb"), (set.seb[5].GetMaxFrame(), set.seb[5].GetName()));
        Assert.Same(set, set.seb[1].GetManager());
        // The part ends at x 10 + 7 = 17 and y 1, so putting its right bottom corner at 0, 0 means
        // moving it by -17, -1.
        Assert.Equal([-17f, -1f], set.GetSebAnchorPosition(0, 0, 5, 0, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM));
    }

    [Fact]
    public void LeavesEntriesOfOtherFoldersToALaterArchive()
    {
        // The archive does hold a b.png, but the entry asks for one in another folder, so its slot
        // stays empty.
        ResourceManager set = Load("a.png\n../other/b.png,bin\n", "../other/walk.seb", "a.png", "b.png");
        Assert.Equal("a.png - -", Names(set.img));
        Image first = set.img[0];
        // This archive has no lists. Its files are matched by name with the entries still open,
        // and slots already filled keep their objects.
        set.LoadStart(Archive(null, null, "b.png"));
        Assert.Equal("a.png b.png -", Names(set.img));
        Assert.Same(first, set.img[0]);
        Assert.Null(set.seb[0]);
        set.LoadStart(Archive(null, null, "walk.seb"));
        Assert.Equal("walk.seb", set.seb[0].GetName());
    }

    [Fact]
    public void PacksGroupsIntoAtlases()
    {
        ResourceManager set = Load("a.png,@\nb.png,@2\nc.png", null, "a.png", "b.png", "c.png");
        Assert.Equal((0, 2, -1), (set.img[0].imageAtlasId_, set.img[1].imageAtlasId_, set.img[2].imageAtlasId_));
        Assert.True(set.img[1].atlasRegion_!.IsValid());
        set.Dispose();
        // The atlas manager is shared, so disposing the set is followed by clearing it for other
        // tests.
        ImageAtlasManager.GetInstance().Dispose();
    }

    [Fact]
    public void ReadsPicturesOfARecordWhenTheyAreFirstUsed()
    {
        using var _ = new GameFolder();
        int record = new RecordStore(0).AddRecord(Archive("a.png,bin\nb.png", null, "a.png", "b.png"));
        var set = new ResourceManager();
        set.Load(0, record, 3);
        // Nothing has been read yet, so the width is the stand-by value 240; the true 3 comes with
        // the first use.
        Assert.Equal(240, set.img[0].GetWidth());
        set.img[0].CheckUse();
        Assert.Equal((3, 2), (set.img[0].GetWidth(), set.img[0].GetHeight()));
        // Drops the cached archive, so what follows has to get it from the record again.
        ResourceManager.CloseJarCache();

        set.LoadJarImages();
        // For the bin entry only the file bytes are fetched, while the other one is decoded.
        Assert.NotNull(set.img[0].src_);
        Assert.NotNull(set.img[1].GetImage());
        set.DisposeJarImages();
        Assert.Null(set.img[0].src_);
        Assert.All(set.img, image => Assert.Null(image.GetImage()));
        // Releasing took bytes and textures but not the knowledge of where they came from, so a
        // use can read them again.
        set.UseAllImages();
        Assert.All(set.img, image => Assert.NotNull(image.GetImage()));
        set.Dispose();
        // The cache is closed before the game folder, which goes at the end of the scope.
        ResourceManager.CloseJarCache();
    }

    [Fact]
    public void LoadsThePackedData()
    {
        var set = new ResourceManager();
        set.Load(Storage.Read(Storage.MEDIA_RESOURCE, false, "voruzeri.dat")!);
        Assert.True(set.img.Length > 0);
        Assert.All(set.seb[..4], Assert.NotNull);
        set.Dispose();
        set.Load("sound");
        Assert.NotEmpty(set.sound);
        // Loading only prepares sounds; none may start by itself.
        Assert.All(set.sound, sound => Assert.Equal(SoundBase.PAUSED, sound.GetState()));
        set.Dispose();
    }
}
