namespace moriv.vanta.util;

/// <summary>Sorting, searching and reshaping of any list that is read and written by index. The quicksort's range stack is
/// shared, so quicksorts run one at a time.</summary>
public static class ArrayUtil
{
    /// <summary>Ranges still to sort, as pairs of a low and a high index; entries are reused by every call.</summary>
    private static readonly List<int[]> quickBuffer_ = [];
    private static int quickBufferSize_;

    /// <summary>Negative when <paramref name="x"/> belongs before <paramref name="y"/>, 0 when equal.</summary>
    public delegate long CompareMethod<in T>(T x, T y);

    public delegate bool EqualsMethod<in T1, in T2>(T1 x, T2 y);

    /// <summary>Swaps the entries at two indexes in place of the sort, so that one sort can reorder several lists.</summary>
    public delegate void ChangeMethod(int x, int y);

    /// <summary>Stable exchange sort, for short lists.</summary>
    public static void Sort<T>(IList<T>? ary, CompareMethod<T>? compare = null, ChangeMethod? change = null) =>
        Sort(ary, 0, -1, compare, change);

    /// <inheritdoc cref="Sort{T}(IList{T}?, CompareMethod{T}?, ChangeMethod?)"/>
    /// <param name="ary">The list.</param>
    /// <param name="index">Start of the range.</param>
    /// <param name="length">Length of the range, -1 for the rest of the list.</param>
    /// <param name="compare">The order; without one the elements' own.</param>
    /// <param name="change">Takes over the swapping.</param>
    public static void Sort<T>(IList<T>? ary, int index, int length, CompareMethod<T>? compare, ChangeMethod? change)
    {
        if (ary is null || !HasRange(ary, index, ref length))
            return;
        compare ??= DefaultCompare(ary);
        for (int last = index + length - 1; index < last; index++)
        {
            for (int b = last; b > index; b--)
            {
                if (compare(ary[b - 1], ary[b]) > 0)
                    Swap(ary, b - 1, b, change);
            }
        }
    }

    /// <summary>Quicksort, not stable; allocates nothing once its range stack has grown.</summary>
    public static void QuickSort<T>(IList<T>? ary, CompareMethod<T>? compare = null, ChangeMethod? change = null) =>
        QuickSort(ary, 0, -1, compare, change);

    /// <inheritdoc cref="QuickSort{T}(IList{T}?, CompareMethod{T}?, ChangeMethod?)"/>
    public static void QuickSort<T>(IList<T>? ary, int index, int length, CompareMethod<T>? compare, ChangeMethod? change)
    {
        if (ary is null || !HasRange(ary, index, ref length))
            return;
        compare ??= DefaultCompare(ary);
        quickBufferSize_ = 0;
        PushRange(index, index + length - 1);
        while (quickBufferSize_ > 0)
        {
            int[] range = quickBuffer_[--quickBufferSize_];
            int low = range[0];
            int high = range[1];
            if (low == high || !FindPivot(ary, low, high, compare, out T pivot))
                continue;
            int middle = Partition(ary, low, high, pivot, compare, change);
            PushRange(middle, high);
            PushRange(low, middle - 1);
        }
    }

    /// <summary>The first index whose entry compares equal to the key, else -1.</summary>
    public static int Search<T>(IList<T>? ary, T key, CompareMethod<T>? compare = null) => Search(ary, key, 0, -1, compare);

    /// <inheritdoc cref="Search{T}(IList{T}?, T, CompareMethod{T}?)"/>
    public static int Search<T>(IList<T>? ary, T key, int index, int length, CompareMethod<T>? compare)
    {
        if (ary is null || !HasRange(ary, index, ref length))
            return -1;
        compare ??= DefaultCompare(ary);
        for (int i = index; i < index + length; i++)
        {
            if (compare(ary[i], key) == 0)
                return i;
        }

        return -1;
    }

    /// <summary>The first index whose entry is accepted together with the key, else -1.</summary>
    public static int Search<T1, T2>(IList<T1>? ary, T2 key, EqualsMethod<T1, T2> equals) => Search(ary, key, 0, -1, equals);

    /// <inheritdoc cref="Search{T1, T2}(IList{T1}?, T2, EqualsMethod{T1, T2})"/>
    public static int Search<T1, T2>(IList<T1>? ary, T2 key, int index, int length, EqualsMethod<T1, T2> equals)
    {
        if (ary is null || !HasRange(ary, index, ref length))
            return -1;
        for (int i = index; i < index + length; i++)
        {
            if (equals(ary[i], key))
                return i;
        }

        return -1;
    }

    /// <summary>Swaps two entries.</summary>
    public static void Change<T>(IList<T> list, int index1, int index2) =>
        (list[index1], list[index2]) = (list[index2], list[index1]);

    /// <inheritdoc cref="Change{T}(IList{T}, int, int)"/>
    public static void Change<T>(Vector<T> list, int index1, int index2)
    {
        T first = list.ElementAt(index1);
        list.SetElementAt(list.ElementAt(index2), index1);
        list.SetElementAt(first, index2);
    }

    /// <inheritdoc cref="Change{T}(IList{T}, int, int)"/>
    public static void Change<T>(FastVector<T> list, int index1, int index2) => list.Swap(index1, index2);

    /// <summary>A new array with as many of the elements as fit, the rest empty.</summary>
    public static T[] Expand<T>(T[] ary, int newLength)
    {
        var copy = new T[newLength];
        Array.Copy(ary, copy, Math.Min(ary.Length, newLength));
        return copy;
    }

    /// <inheritdoc cref="JTool.MakeArray{T}(int[])"/>
    public static T MakeArray<T>(params int[] counts) => JTool.MakeArray<T>(counts);

    /// <summary>Takes the larger of the first two distinct values, so that both parts get at least one entry; false when all are
    /// equal.</summary>
    private static bool FindPivot<T>(IList<T> ary, int low, int high, CompareMethod<T> compare, out T pivot)
    {
        pivot = ary[low];
        for (int i = low + 1; i <= high; i++)
        {
            long order = compare(pivot, ary[i]);
            if (order == 0)
                continue;
            if (order < 0)
                pivot = ary[i];
            return true;
        }

        return false;
    }

    /// <summary>Brings what is below the pivot to the front; returns where the rest begins.</summary>
    private static int Partition<T>(
        IList<T> ary, int low, int high, T pivot, CompareMethod<T> compare, ChangeMethod? change)
    {
        int l = low;
        int r = high;
        while (l <= r)
        {
            while (l <= high && compare(ary[l], pivot) < 0)
                l++;
            while (r >= low && compare(ary[r], pivot) >= 0)
                r--;
            if (r < l)
                break;
            Swap(ary, l++, r--, change);
        }

        return l;
    }

    private static void PushRange(int low, int high)
    {
        if (quickBufferSize_ == quickBuffer_.Count)
            quickBuffer_.Add(new int[2]);
        int[] range = quickBuffer_[quickBufferSize_++];
        range[0] = low;
        range[1] = high;
    }

    private static void Swap<T>(IList<T> ary, int index1, int index2, ChangeMethod? change)
    {
        if (change is not null)
            change(index1, index2);
        else
            Change(ary, index1, index2);
    }

    private static bool HasRange<T>(IList<T> ary, int index, ref int length)
    {
        if (length == -1)
            length = ary.Count - index;
        return length > 0;
    }

    private static CompareMethod<T> DefaultCompare<T>(IList<T> ary)
    {
        if (typeof(T) == typeof(string) || (ary.Count > 0 && ary[0] is IComparable))
            return static (x, y) => Comparer<T>.Default.Compare(x, y);
        throw new Exception("比較メソッドを指定してください。");
    }
}
