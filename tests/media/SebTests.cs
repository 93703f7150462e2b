/*
 * Writes animation files as hex text and checks what Seb makes of them. Part and Mark build single
 * records, Animation joins them into layers behind a version 1 head, and Seb reads the result;
 * version 0 has its own literal dump. Most tests ask GetSprite for a frame and a layer and compare
 * fields of the array it returns. The rest cover bounding rectangles, mirrored copies, the cache
 * of recent frames and the split into depth groups.
 */
using Tests.runtime;
using Xunit;

namespace Tests.media;

public class SebTests
{
    /// <summary>A version 1 animation: layers of records, frame count in the head.</summary>
    internal static Seb Animation(int frames, params string[][] layers)
    {
        string file = "FF" + layers.Length.ToString("X4") + frames.ToString("X4");
        foreach (string[] layer in layers)
            file += layer.Length.ToString("X4") + string.Concat(layer);
        return new Seb(Hex.Bytes(file));
    }

    /// <summary>
    /// Four hex digits, big-endian; the cast turns a negative into its two's complement, so -10
    /// becomes FFF6.
    /// </summary>
    private static string Short(int value) => ((ushort)value).ToString("X4");

    internal static string Part(int frame, int x, int y, int u, int v, int width, int height, int texture = 0)
        => Short(frame) + Short(texture) + Short(x) + Short(y) + "00" + Short(u) + Short(v) + Short(width) + Short(height) + "00";

    /// <summary>
    /// A record with a negative texture number is shorter: it has no u and v and no closing byte.
    /// The reader must choose by the texture, or the records after it shift.
    /// </summary>
    private static string Mark(int texture, int y, int height)
        => Short(0) + Short(texture) + Short(0) + Short(y) + "00" + Short(1) + Short(height);

    [Fact]
    public void ReadsVersion0()
    {
        // Two layers, ten frames: a mirrored part, then a rectangle with blend mode and colour in its last words.
        var seb = new Seb(Hex.Bytes("0002 000A"
            + "0001 0000  0000 0005 0001 0002 0003 0004 FFFF 0006 0001 0000"
            + "0001 0000  0000 FFFE 0000 0000 0008 0009 0001 0002 40FF 8040"));
        Assert.Equal((2, 10), (seb.GetLayersNum(), seb.GetMaxFrame()));
        Assert.Equal([0, 5, 1, 2, 3, 4, -1, 6, 1, 0, 0, -1], seb.GetSprite(0, 0)!);
        // The words 40FF and 8040 hold both values: FF8040 is the colour, and blend mode 2 and
        // alpha 80 come from the remaining byte.
        Assert.Equal([0, -2, 0, 0, 8, 9, 1, 2, 0, 0, 2, unchecked((int)0x80FF8040)], seb.GetSprite(0, 1)!);
        // Ten frames are declared, but the only key is at frame 0, so frame 1 has nothing to show.
        Assert.Null(seb.GetSprite(1, 0));
        Assert.ThrowsAny<Exception>(() => new Seb(Hex.Bytes("FE 0000 0000")));
        // The layer promises a record and the data ends after one byte of it.
        Assert.ThrowsAny<Exception>(() => new Seb(Hex.Bytes("FF 0001 0001 0001 00")));
    }

    [Fact]
    public void SlidesBetweenKeys()
    {
        // Two keys share frame 10, and the first of them is the one that counts there.
        Seb seb = Animation(12, [Part(0, 0, 10, 0, 0, 8, 8), Part(10, 100, -10, 5, 5, 4, 4), Part(10, 0, 0, 9, 9, 9, 9)]);
        Assert.Equal((50, 0), PlaceAt(seb, 5));
        // 100 * 3 / 10 = 30 for x and 10 - 20 * 3 / 10 = 4 for y.
        Assert.Equal((30, 4), PlaceAt(seb, 3));
        Assert.Equal((100, -10), PlaceAt(seb, 10));
        // Only the place slides; u stays that of the earlier key until the next one is reached.
        Assert.Equal(0, seb.GetSprite(5, 0)![Seb.SP_U]);
        Assert.Null(seb.GetSprite(11, 0));
        Assert.Null(seb.GetSprite(-1, 0));
        Assert.Equal([50, 0, 8, 8], Array.ConvertAll(seb.GetBoundingRect(5), value => (int)value));
        // The union over the keys: from y -10 to 10 + 8 = 18 gives height 28, and 100 + 4 gives
        // width 104.
        Assert.Equal([0, -10, 104, 28], seb.GetBoundingRect());
    }

    private static (int, int) PlaceAt(Seb seb, int frame)
    {
        int[] sprite = seb.GetSprite(frame, 0)!;
        return (sprite[Seb.SP_TRANS_X], sprite[Seb.SP_TRANS_Y]);
    }

    [Fact]
    public void MirrorsAboutItsOrigin()
    {
        Seb original = Animation(1, [Part(0, 4, 0, 0, 0, 21, 8)]), mirrored = new(original);
        mirrored.SetCacheSize(1);
        // Puts the unmirrored sprite into the cache, so that the next check fails if Reverse
        // leaves it there.
        Assert.Equal(4, mirrored.GetSprite(0, 0)![Seb.SP_TRANS_X]);
        mirrored.Reverse(true, false);
        // The part covers pixels 4 to 24. Pixel n goes to -n, so it now starts at -24 and not at
        // -25.
        Assert.Equal((-24, 1), (mirrored.GetSprite(0, 0)![Seb.SP_TRANS_X], mirrored.GetSprite(0, 0)![Seb.SP_REVERS_U]));
        Assert.Equal([-24, 0, 21, 8], Array.ConvertAll(mirrored.GetBoundingRect(0), value => (int)value));
        // The copy must not depend on the data of the one it was made from.
        original.Dispose();
        Assert.Equal(1, mirrored.GetMaxFrame());
    }

    [Fact]
    public void KeepsApartManyRecordsWithLargeValues()
    {
        string[] records = new string[400];
        for (int i = 0; i < records.Length; i++)
            records[i] = Part(i, i * 3, 0, 256 + i, 0, 300, 1, i == 7 ? -128 : 1);
        records[7] = Mark(-128, 0, 1);
        Seb seb = Animation(records.Length, records[..7], records[8..]);
        for (int frame = 8; frame < records.Length; frame++)
        {
            // Layer 1 has a key of its own for each of these frames, so nothing slides. Places
            // reach 399 * 3 = 1197 and u reaches 655, beyond what a byte can hold.
            int[] sprite = seb.GetSprite(frame, 1)!;
            Assert.Equal((frame * 3, 256 + frame), (sprite[Seb.SP_TRANS_X], sprite[Seb.SP_U]));
        }

        Assert.Equal(399 * 3, seb.GetBoundingRect(399)[0]);
    }

    [Fact]
    public void RemembersRecentFrames()
    {
        Seb seb = Animation(4, [Part(0, 0, 0, 0, 0, 1, 1), Part(3, 9, 0, 0, 0, 1, 1)]);
        seb.SetCacheSize(2);
        int[] first = seb.GetSprite(1, 0)!;
        seb.GetSprite(2, 0);
        // This use makes frame 1 the more recent of the two kept, so frame 3 pushes out frame 2.
        Assert.Same(first, seb.GetSprite(1, 0));
        Assert.NotSame(first, seb.GetSprite(3, 0));
        // 9 * 1 / 3 = 3: the array handed out earlier was not overwritten by later frames.
        Assert.Equal(3, first[Seb.SP_TRANS_X]);
        Assert.Same(first, seb.GetSprite(1, 0));
    }

    [Fact]
    public void CutsAFrameIntoDepthGroups()
    {
        Seb seb = Animation(1, [Part(0, 2, 3, 0, 0, 4, 5)], [Part(0, 0, 0, 0, 0, 3, 3)], [Mark(Seb.TEXID_HIDERECT, 12, 1)],
            [Mark(Seb.TEXID_NONE, 0, 1)], [Part(0, 7, 7, 0, 0, 1, 1)]);
        DepthInfo[] groups = seb.GetDepthInfo(0, 2, 100)!;
        // Layers 0 and 1 form a group with depth 2 * 100. The mark in layer 2 sets the next depth
        // to its y times the factor, 12 * 2 = 24. Layers 2 and 3 belong to no group, so the second
        // starts at 4.
        Assert.Equal([(200, 0, 2), (24, 4, 1)], Array.ConvertAll(groups, group => (group.depth, group.start, group.length)));
        // The parts reach to x 2 + 4 = 6 and y 3 + 5 = 8; the group's rectangle is one larger each
        // way.
        Assert.Equal([0, 0, 7, 9], groups[0].GetBoundingRect(0, 0));
        Assert.Equal(36, seb.GetDepthInfo(0, 3, 100)![1].depth);
        Assert.Null(seb.GetDepthInfo(1, 1, 0));
    }
}
