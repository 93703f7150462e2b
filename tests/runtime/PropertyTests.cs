/*
 * Fixes the byte format of Property and the way loading merges into a node that already holds
 * values. Tree supplies a node with all five sections filled, which the tests write, load and
 * compare, also by way of SecureProperty. The remaining cases use hex records that are short,
 * unknown in part or nested too deeply.
 */
using Xunit;

namespace Tests.runtime;

public class PropertyTests
{
    /// <summary>
    /// Five sections are announced, then each follows as its type number and a count of 0.
    /// </summary>
    private const string Empty =
        "00000005 00000000 00000000 00000001 00000000 00000002 00000000 00000003 00000000 00000004 00000000";

    private static Property Tree() => new(
        [new Property(null, [7], null, null, null)],
        [1, -2],
        [long.MinValue],
        ["学園", ""],
        [[1, 2], null, []]);

    [Fact]
    public void HasAFixedByteFormat()
    {
        Assert.Equal(Hex.Plain(Empty), Hex.Text(new Property().ToByteArray()));
        // Only section 1 changes: its count goes from 0 to 1 and the value 1 follows.
        Assert.Equal(Hex.Plain(Empty).Replace("0000000100000000", "000000010000000100000001"),
            Hex.Text(new Property(null, [1], null, null, null).ToByteArray()));
        Assert.Equal(Hex.Text(Tree().ToByteArray()), Hex.Text(LoadSecure(Tree().ToByteArray()).ToByteArray()));
    }

    [Fact]
    public void ComesBackWhole()
    {
        var loaded = new Property();
        loaded.Load(Tree().ToByteArray());
        Assert.Equal(7, loaded.pros[0].ints[0]);
        Assert.Equal([1, -2], loaded.ints);
        Assert.Equal([long.MinValue], loaded.lngs);
        Assert.Equal(["学園", ""], loaded.strs);
        Assert.Equal([[1, 2], null, []], loaded.bins);

        var plain = LoadSecure(Tree().ToByteArray()).ToProperty();
        Assert.Equal(7, plain.pros[0].ints[0]);
        Assert.Equal(loaded.ToByteArray(), plain.ToByteArray());
    }

    [Fact]
    public void MergesIntoDefaultsAtEveryLevel()
    {
        var defaults = new Property(
            [new Property(null, [5, 6], null, null, null), new Property(null, [8], null, null, null)],
            [9, 9, 9, 9], [], null, [[3]]);
        Property before = defaults.pros[0];

        defaults.Load(Tree().ToByteArray());

        // An array already present keeps its length: two loaded values replace the first two of
        // four, an empty one stays empty, and three blocks are cut to one. A null array takes all
        // that was loaded.
        Assert.Equal([1, -2, 9, 9], defaults.ints);
        Assert.Empty(defaults.lngs);
        Assert.Equal(2, defaults.strs.Length);
        Assert.Equal([[1, 2]], defaults.bins);
        Assert.Equal([7, 6], defaults.pros[0].ints);
        Assert.Equal([8], defaults.pros[1].ints);
        // Merging puts a new child in place, so a reference taken before the load still sees the
        // old values.
        Assert.Equal([5, 6], before.ints);
    }

    [Fact]
    public void ACopySharesNothingThatCanChange()
    {
        Property original = Tree();
        var copy = original.ToProperty();
        original.bins[0]![0] = 99;
        original.pros[0].ints[0] = 99;
        original.DisposeBin();
        Assert.Equal([1, 2], copy.bins[0]);
        Assert.Equal(7, copy.pros[0].ints[0]);
        // DisposeBin leaves the number of blocks as it was.
        Assert.Equal(3, original.Size(PropertyBase.TYPE_BIN));
    }

    [Fact]
    public void OldRecordsMayHoldFewerSectionsThanTheyAnnounce()
    {
        // Five sections are announced but only section 1 follows, holding the single value 7.
        byte[] cut = Hex.Bytes("00000005 00000001 00000001 00000007");
        var old = new Property();
        old.Load_iOS_OLD(cut);
        Assert.Equal([7], old.ints);

        var strict = new Property();
        Assert.Throws<EOFException>(() => strict.Load(cut));
        // The exception does not undo the load: what was read before the end stays.
        Assert.Equal([7], strict.ints);
    }

    /// <summary>
    /// Type 7 is unknown, and its count of 3 is passed over without skipping any elements, so
    /// section 1 follows directly. In the second record the bytes after the last announced section
    /// are ignored.
    /// </summary>
    [Theory]
    [InlineData("00000002 00000007 00000003 00000001 00000001 00000005", 5)]
    [InlineData("00000001 00000001 00000001 00000005 FFFFFFFF", 5)]
    public void ReadsOverUnknownSectionsAndWhatFollows(string hex, int value)
    {
        var node = new Property();
        node.Load(Hex.Bytes(hex));
        Assert.Equal([value], node.ints);
    }

    [Fact]
    public void ASaveNestedWithoutEndIsRefused()
    {
        byte[] data = new Property().ToByteArray();
        // Each round wraps the data as the only child of a new node, adding 16 bytes. The depth
        // must be refused with an exception, since a stack overflow would end the whole test
        // process.
        for (int i = 0; i < 5000; i++)
            data = [.. Hex.Bytes("00000001 00000000 00000001"), .. EncodeUtil.IntToByteAry(data.Length, true), .. data];
        Assert.ThrowsAny<ArgumentException>(() => new Property().Load(data));
    }

    private static SecureProperty LoadSecure(byte[] data)
    {
        var node = new SecureProperty();
        node.Load(data);
        return node;
    }
}
