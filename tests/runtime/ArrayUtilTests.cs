/*
 * Checks the sorting and searching helpers on small arrays whose results are known or come from
 * the platform's own Order. Sort and QuickSort work in place, so copies are taken before they run.
 */
using System.Linq;
using Xunit;

namespace Tests.runtime;

public class ArrayUtilTests
{
    [Theory]
    [InlineData(new[] { 3, 1, 2 })]
    [InlineData(new[] { 2, 2, 1 })]
    [InlineData(new[] { 5, 5, 5 })]
    [InlineData(new int[0])]
    public void SortsAnyList(int[] numbers)
    {
        int[] sorted = [.. numbers.Order()];
        int[] quick = [.. numbers];
        ArrayUtil.Sort(numbers);
        ArrayUtil.QuickSort(quick);
        Assert.Equal(sorted, numbers);
        Assert.Equal(sorted, quick);
    }

    [Fact]
    public void QuickSortLeavesTheRestOfTheListAlone()
    {
        var dice = new Random(1);
        for (int run = 0; run < 200; run++)
        {
            // Forty entries from twelve values are sure to hold duplicates. The arguments 5 and 30
            // are start and count, so 5..35 is sorted and both ends must stay.
            int[] numbers = [.. Enumerable.Range(0, 40).Select(_ => dice.Next(12))];
            int[] expected = [.. numbers[..5], .. numbers[5..35].Order(), .. numbers[35..]];
            ArrayUtil.QuickSort(numbers, 5, 30, null, null);
            Assert.Equal(expected, numbers);
        }
    }

    [Fact]
    public void EqualEntriesKeepTheirOrderAndOtherListsCanFollow()
    {
        string[] names = ["b1", "a1", "b2", "a2"];
        int[] places = [0, 1, 2, 3];
        // With a swap callback the caller moves the entries, names included. Places then tell
        // where each came from: a1 from 1, a2 from 3, b1 from 0, b2 from 2.
        ArrayUtil.Sort(names, (x, y) => x[0] - y[0], (i, j) =>
        {
            ArrayUtil.Change(names, i, j);
            ArrayUtil.Change(places, i, j);
        });
        Assert.Equal(["a1", "a2", "b1", "b2"], names);
        Assert.Equal([1, 3, 0, 2], places);
    }

    [Fact]
    public void WhatHasNoOrderNeedsAComparison()
    {
        // Assert.Throws wants exactly Exception; a derived type would fail.
        Exception failure = Assert.Throws<Exception>(() => ArrayUtil.Sort(new object[] { new(), new() }));
        Assert.Equal("比較メソッドを指定してください。", failure.Message);
    }

    [Fact]
    public void SearchGivesTheFirstMatchInTheRange()
    {
        int[] numbers = [4, 7, 7, 4];
        Assert.Equal(1, ArrayUtil.Search(numbers, 7));
        // Starts at index 1 and so misses the 4 at 0; the count -1 reaches to the end.
        Assert.Equal(3, ArrayUtil.Search(numbers, 4, 1, -1, (ArrayUtil.CompareMethod<int>?)null));
        Assert.Equal(-1, ArrayUtil.Search(numbers, "5", (n, text) => n.ToString() == text));
    }
}
