/*
 * Checks the growable vectors, the maker of nested arrays and the seeded random numbers by calling
 * them directly. The tests build what they need themselves and share no state, so they can run in
 * any order. Two kinds of vector are covered: the plain one, and the fast one, which also shows
 * its capacity and can search by identity.
 */
using Xunit;

namespace Tests.runtime;

public class VectorTests
{
    [Fact]
    public void AViewSharesItsElements()
    {
        var names = new Vector<string>();
        names.AddElement("a");
        Vector view = names!;

        view.AddElement("b");
        view.RemoveElement("a");

        Assert.Equal(["b"], names.ToArray());
        Assert.True(names == view);
        Assert.False(names.Equals(new Vector<string>()));
        Assert.Equal(0, view.IndexOf("b", 0));
        // The untyped view lets an int compile, so the element type has to be enforced at run
        // time.
        Assert.Throws<ArgumentException>(() => view.AddElement(7));
    }

    [Fact]
    public void SizeIsFilledUpAndCut()
    {
        var vector = new Vector<string?>(10, 5);
        // The constructor's 10 and 5 add no elements: the size starts at 0, and SetSize(3) fills
        // it up with nulls.
        vector.SetSize(3);
        vector.Set("x", 0);
        Assert.Equal(["x", null, null], (IEnumerable<string?>)vector);

        // The array is shorter than the vector, so copying has to stop at the array's end instead
        // of throwing.
        string?[] few = new string?[1];
        vector.CopyInto(few);
        Assert.Equal("x", few[0]);

        // A negative size counts as 0 and empties the vector.
        vector.SetSize(-1);
        Assert.True(vector.IsEmpty());
        Assert.Equal(-1, vector.LastIndexOf("x"));
        Assert.Throws<ArgumentOutOfRangeException>(() => vector.IndexOf("x", 1));
    }

    [Fact]
    public void AWalkFailsWhenElementsChange() => Assert.Throws<InvalidOperationException>(() =>
    {
        var numbers = new Vector<int>();
        numbers.Add(1);
        // The first step adds a second number, so the walk notices the change when it moves on and
        // throws.
        foreach (int n in numbers)
            numbers.Add(n);
    });

    [Fact]
    public void AFastVectorGrowsByItsStepAndKeepsItsBufferWhenAsked()
    {
        var vector = new FastVector<string>();
        for (int i = 0; i < 5; i++)
            vector.AddElement(i.ToString());
        Assert.Equal(6, vector.Capacity());
        // The size named in the text is the capacity, 6, not the 5 elements held.
        Assert.EndsWith(":size=6", vector.ToString());

        vector.InsertElementAt("x", 1);
        vector.RemoveElementAt(0);
        Assert.Equal(["x", "1", "2", "3", "4"], vector);

        // The buffer of 6 outlives the emptying until TrimToSize drops it; SetSize must then grow
        // from a capacity of 0.
        vector.RemoveAllElementsKeep();
        Assert.Equal((0, 6), (vector.Size(), vector.Capacity()));
        vector.TrimToSize();
        Assert.Equal(0, vector.Capacity());
        vector.SetSize(3);
        Assert.Equal((3, 3), (vector.Size(), vector.Capacity()));
    }

    [Fact]
    public void FastSearchesTakeIdentityAlone()
    {
        // Equal in text to the literal but a different object, which separates IndexOf (finds 0)
        // from IndexOfFast (finds 1).
        string equal = new('a', 3);
        var vector = new FastVector<string>();
        vector.Add("aaa");
        vector.Add(equal);

        Assert.Equal(0, vector.IndexOf(equal));
        Assert.Equal(1, vector.IndexOfFast(equal));
        Assert.Equal(0, vector.LastIndexOfFast("aaa"));
        Assert.False(vector.RemoveElementFast(new string('a', 3)));
    }

    [Fact]
    public void NestedArraysAreFilledAsDeepAsAsked()
    {
        int[][] table = JTool.MakeArray<int[][]>(2, 3);
        Assert.Equal([new int[3], new int[3]], table);
        Assert.NotSame(table[0], table[1]);
        // A length left out leaves that level null: one length gives two null rows, none gives no
        // array.
        Assert.Equal([null!, null!], JTool.MakeArray<int[][]>(2));
        Assert.Null(JTool.MakeArray<int[][]>());
    }

    [Fact]
    public void DiceRepeatForEachSeedWhateverItsSign()
    {
        var a = new JRandom(5);
        var b = new JRandom(-5);
        for (int i = 0; i < 20; i++)
            Assert.Equal(a.NextInt(), b.NextInt());
        Assert.Equal(0, a.NextInt(1));
    }
}
