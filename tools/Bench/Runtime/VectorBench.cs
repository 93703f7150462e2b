/*
 * Times filling, walking, searching and removing on FastVector and Vector with 1000 objects, then
 * a quicksort of 1000 ints. The cases build on each other: the refill of each list leaves it full,
 * and the walks and searches after it rely on that, so the order of the calls matters.
 */
using java.util;
using moriv.vanta.util;

namespace Bench;

/// <summary>The lists that surfaces and forms fill and search every frame.</summary>
public static class VectorBench
{
    private const int Count = 1000;

    [Measurement("vector", "fast vector, vector and the sorts")]
    public static void Run(string[] words)
    {
        object[] elements = new object[Count];
        // Each object equals only itself, so a search for the last one has to pass the 999 before
        // it.
        for (int i = 0; i < Count; i++)
            elements[i] = new object();
        var fast = new FastVector<object>(Count);
        var vector = new Vector<object>(Count);

        Measure.Print("FastVector: refill 1000, buffer kept", () =>
        {
            // Emptying first keeps the list at 1000 elements however often the case is repeated.
            fast.RemoveAllElementsKeep();
            foreach (object element in elements)
                fast.AddElement(element);
        });
        Measure.Print("FastVector: fill 1000 from empty, by 2", () =>
        {
            var grown = new FastVector<object>();
            foreach (object element in elements)
                grown.AddElement(element);
        });
        Measure.Print("FastVector: walk 1000", () =>
        {
            int hash = 0;
            for (int i = 0; i < fast.Size(); i++)
                hash ^= fast.ElementAt(i) == elements[0] ? 1 : 0;
            // Using the result keeps the compiler from dropping the loop as dead code.
            GC.KeepAlive(hash);
        });
        Measure.Print("FastVector: foreach 1000", () =>
        {
            int hash = 0;
            foreach (object element in fast)
                hash ^= element == elements[0] ? 1 : 0;
            GC.KeepAlive(hash);
        });
        // Both searches must run before the next case, which rotates the list and moves the last
        // element away from the end.
        Measure.Print("FastVector: last of 1000 by equality", () => fast.IndexOf(elements[^1]));
        Measure.Print("FastVector: last of 1000 by identity", () => fast.IndexOfFast(elements[^1]));
        Measure.Print("FastVector: remove the first, add it again", () =>
        {
            // Each run moves the first element to the end, so the size stays 1000 while the order
            // changes.
            object first = fast.FirstElement();
            fast.RemoveElementAt(0);
            fast.AddElement(first);
        });
        Measure.Print("Vector: refill 1000", () =>
        {
            vector.RemoveAllElements();
            foreach (object element in elements)
                vector.AddElement(element);
        });
        Measure.Print("Vector: foreach 1000", () =>
        {
            int hash = 0;
            foreach (object element in vector)
                hash ^= element == elements[0] ? 1 : 0;
            GC.KeepAlive(hash);
        });

        var dice = new Random(1);
        int[] shuffled = new int[Count];
        for (int i = 0; i < Count; i++)
            shuffled[i] = dice.Next();
        int[] work = new int[Count];
        ArrayUtil.CompareMethod<int> compare = (x, y) => x.CompareTo(y);
        Measure.Print("ArrayUtil: quicksort 1000", () =>
        {
            // The sort works in place, so each run starts from a copy of the shuffled numbers;
            // otherwise later runs would sort sorted data. The copy is part of the time.
            shuffled.CopyTo(work, 0);
            ArrayUtil.QuickSort(work, compare);
        });
    }
}
