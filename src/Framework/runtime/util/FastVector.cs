using System.Collections;
using System.Runtime.CompilerServices;

namespace moriv.vanta.util;

/// <summary>A list over a plain array that grows by a fixed number of slots, so that buffers stay tight. Plain searches match by
/// identity or equality, the <c>Fast</c> ones by identity alone. Indexes are checked against the buffer, not the count.</summary>
public class FastVector<T> : IEnumerable<T>
{
    private readonly int capacityIncrement = 2;
    private int elementCount;
    private T[]? elementData;
    private int bufSize_;

    public FastVector()
    {
    }

    public FastVector(int initialCapacity)
    {
        if (initialCapacity >= 1)
            SetBuffer(new T[initialCapacity]);
    }

    public FastVector(int initialCapacity, int capacityIncrement)
        : this(initialCapacity) => this.capacityIncrement = capacityIncrement;

    public int Size() => elementCount;

    public bool IsEmpty() => elementCount == 0;

    public int Capacity() => bufSize_;

    public T ElementAt(int index) => Buffer[index];

    public void SetElementAt(T obj, int index) => Buffer[index] = obj;

    public T FirstElement() => Buffer[0];

    public T LastElement() => Buffer[elementCount - 1];

    public void AddElement(T obj)
    {
        if (elementCount == bufSize_)
            Resize(bufSize_ + capacityIncrement);
        elementData![elementCount++] = obj;
    }

    public void Add(T obj) => AddElement(obj);

    public void InsertElementAt(T obj, int index)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)index, (uint)elementCount, nameof(index));
        if (elementCount == bufSize_)
            Resize(bufSize_ + capacityIncrement);
        Array.Copy(elementData!, index, elementData!, index + 1, elementCount - index);
        elementData![index] = obj;
        elementCount++;
    }

    /// <summary>Removes the first element equal to <paramref name="obj"/>; false when there is none.</summary>
    public bool RemoveElement(T obj) => RemoveFound(IndexOf(obj));

    /// <inheritdoc cref="RemoveElement"/>
    public bool Remove(T obj) => RemoveElement(obj);

    public bool RemoveElementFast(T obj) => RemoveFound(IndexOfFast(obj));

    public void RemoveElementAt(int index)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)index, (uint)elementCount, nameof(index));
        elementCount--;
        Array.Copy(elementData!, index + 1, elementData!, index, elementCount - index);
        elementData![elementCount] = default!;
    }

    public void Remove(int index) => RemoveElementAt(index);

    /// <summary>Empties the vector and lets its buffer go.</summary>
    public void RemoveAllElements()
    {
        elementCount = 0;
        SetBuffer(null);
    }

    public void RemoveAll() => RemoveAllElements();

    public void Clear() => RemoveAllElements();

    /// <summary>Empties the vector but keeps the buffer and what it refers to, for lists that are filled every frame.</summary>
    public void RemoveAllElementsKeep() => elementCount = 0;

    public bool Contains(T elem) => IndexOf(elem) >= 0;

    public int IndexOf(T elem) => IndexOf(elem, 0);

    public int IndexOf(T elem, int index)
    {
        for (int i = index; i < elementCount; i++)
        {
            if (EqualityComparer<T>.Default.Equals(elem, elementData![i]))
                return i;
        }

        return -1;
    }

    public int LastIndexOf(T elem) => LastIndexOf(elem, elementCount - 1);

    public int LastIndexOf(T elem, int index)
    {
        for (int i = index; i >= 0; i--)
        {
            if (EqualityComparer<T>.Default.Equals(elem, elementData![i]))
                return i;
        }

        return -1;
    }

    public bool ContainsFast(T elem) => IndexOfFast(elem) >= 0;

    public int IndexOfFast(T elem) => IndexOfFast(elem, 0);

    public int IndexOfFast(T elem, int index)
    {
        for (int i = index; i < elementCount; i++)
        {
            if (IsSame(elem, elementData![i]))
                return i;
        }

        return -1;
    }

    public int LastIndexOfFast(T elem) => LastIndexOfFast(elem, elementCount - 1);

    public int LastIndexOfFast(T elem, int index)
    {
        for (int i = index; i >= 0; i--)
        {
            if (IsSame(elem, elementData![i]))
                return i;
        }

        return -1;
    }

    /// <summary>Copies the elements to the start of an array that has room for all of them.</summary>
    public void CopyInto(T[] anArray)
    {
        if (elementCount > 0)
            Array.Copy(elementData!, anArray, elementCount);
    }

    /// <summary>Does nothing: the buffer grows by its own step.</summary>
    public void EnsureCapacity(int minCapacity)
    {
    }

    /// <summary>Sets the count. Beyond the buffer, and below the count, the buffer becomes exactly as long as the new size.
    /// </summary>
    public void SetSize(int newSize)
    {
        if (newSize > bufSize_ || newSize < elementCount)
            Resize(newSize);
        elementCount = newSize;
    }

    public void TrimToSize()
    {
        if (elementCount == 0)
            SetBuffer(null);
        else if (elementCount < bufSize_)
            Resize(elementCount);
    }

    /// <summary>Walks the elements without allocating.</summary>
    public Enumerator GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => new Enumerator(this);

    IEnumerator IEnumerable.GetEnumerator() => new Enumerator(this);

    /// <summary>Ends with the length of the buffer, not the count.</summary>
    public override string ToString() => base.ToString() + ":size=" + bufSize_;

    internal void Swap(int index1, int index2) => (Buffer[index1], Buffer[index2]) = (Buffer[index2], Buffer[index1]);

    private T[] Buffer => elementData ?? [];

    private void Resize(int length)
    {
        Array.Resize(ref elementData, length);
        bufSize_ = length;
    }

    private void SetBuffer(T[]? buffer)
    {
        elementData = buffer;
        bufSize_ = buffer?.Length ?? 0;
    }

    private bool RemoveFound(int index)
    {
        if (index >= 0)
            RemoveElementAt(index);
        return index >= 0;
    }

    /// <summary>Identity; a plain value is itself its identity.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static bool IsSame(T a, T b) =>
        typeof(T).IsValueType ? EqualityComparer<T>.Default.Equals(a, b) : ReferenceEquals(a, b);

    public struct Enumerator(FastVector<T> vector) : IEnumerator<T>
    {
        private int index_ = -1;

        public readonly T Current => vector.elementData![index_];

        readonly object? IEnumerator.Current => Current;

        public bool MoveNext() => ++index_ < vector.elementCount;

        public readonly void Reset() => throw new NotSupportedException();

        public readonly void Dispose()
        {
        }
    }
}

/// <summary>A fast vector of any objects.</summary>
public class FastVector : FastVector<object>;
