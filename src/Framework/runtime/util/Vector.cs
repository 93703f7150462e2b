using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace java.util;

/// <summary>What a vector shows of itself whatever its element type.</summary>
public interface IVector
{
    /// <summary>The underlying list itself; two vectors over the same list are equal.</summary>
    IList List { get; }
}

/// <summary>The phone runtime's growable list. Equality of vectors means sharing one underlying list, not equal elements.
/// </summary>
public class Vector<T> : IVector, IEnumerable<T>
{
    private readonly IList<T> list_;

    public Vector()
        : this(0)
    {
    }

    public Vector(int initialCapacity)
    {
        var list = new List<T>(initialCapacity);
        list_ = list;
        List = list;
    }

    /// <param name="initialCapacity">Room to begin with.</param>
    /// <param name="capacityIncrement">Accepted for the callers' sake; the room always doubles.</param>
    [SuppressMessage("Style", "IDE0060", Justification = "part of the phone runtime's constructor")]
    public Vector(int initialCapacity, int capacityIncrement)
        : this(initialCapacity)
    {
    }

    private protected Vector(IList<T> elements, IList shared)
    {
        list_ = elements;
        List = shared;
    }

    public IList List { get; }

    public int Size() => list_.Count;

    public bool IsEmpty() => list_.Count == 0;

    public T ElementAt(int index) => list_[index];

    public T Get(int index) => list_[index];

    public T FirstElement() => list_[0];

    public T LastElement() => list_[^1];

    public void SetElementAt(T obj, int index) => list_[index] = obj;

    public void Set(T obj, int index) => list_[index] = obj;

    public void AddElement(T obj) => list_.Add(obj);

    public void Add(T obj) => list_.Add(obj);

    public void InsertElementAt(T obj, int index) => list_.Insert(index, obj);

    public void Add(int index, T obj) => list_.Insert(index, obj);

    public void RemoveElementAt(int index) => list_.RemoveAt(index);

    public void Remove(int index) => list_.RemoveAt(index);

    /// <summary>Removes the first equal element; false when there is none.</summary>
    public bool RemoveElement(T obj) => list_.Remove(obj);

    /// <inheritdoc cref="RemoveElement"/>
    public bool Remove(T obj) => list_.Remove(obj);

    public void RemoveAllElements() => list_.Clear();

    public void Clear() => list_.Clear();

    public bool Contains(T elem) => list_.Contains(elem);

    public int IndexOf(T elem) => list_.IndexOf(elem);

    /// <summary>Searches from <paramref name="index"/> to the end.</summary>
    public int IndexOf(T elem, int index)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)index, (uint)list_.Count, nameof(index));
        for (int i = index; i < list_.Count; i++)
        {
            if (EqualityComparer<T>.Default.Equals(list_[i], elem))
                return i;
        }

        return -1;
    }

    public int LastIndexOf(T elem) => IsEmpty() ? -1 : LastIndexOf(elem, Size() - 1);

    /// <summary>Searches from <paramref name="index"/> down to 0.</summary>
    public int LastIndexOf(T elem, int index)
    {
        if (IsEmpty())
            return -1;
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)index, (uint)list_.Count, nameof(index));
        for (int i = index; i >= 0; i--)
        {
            if (EqualityComparer<T>.Default.Equals(list_[i], elem))
                return i;
        }

        return -1;
    }

    public int Capacity() => (list_ as List<T>)?.Capacity ?? list_.Count;

    /// <summary>Makes room for exactly <paramref name="minCapacity"/> elements when there is less.</summary>
    public void EnsureCapacity(int minCapacity)
    {
        if (list_ is List<T> list && list.Capacity < minCapacity)
            list.Capacity = minCapacity;
    }

    public void TrimToSize()
    {
        if (list_ is List<T> list)
            list.Capacity = list.Count;
    }

    /// <summary>Fills up with empty elements or drops the last ones; a negative size empties the vector.</summary>
    public void SetSize(int newSize)
    {
        while (list_.Count < newSize)
            list_.Add(default!);
        while (list_.Count > Math.Max(newSize, 0))
            list_.RemoveAt(list_.Count - 1);
    }

    /// <summary>Copies as many elements as fit; nothing without an array.</summary>
    public void CopyInto(T[]? anArray)
    {
        for (int i = 0; i < Math.Min(list_.Count, anArray?.Length ?? 0); i++)
            anArray![i] = list_[i];
    }

    public T[] ToArray()
    {
        var copy = new T[list_.Count];
        list_.CopyTo(copy, 0);
        return copy;
    }

    /// <summary>Walks the elements; the walk fails at its next step when elements are added or removed meanwhile.</summary>
    public Enumerator GetEnumerator() => new(list_);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => list_.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => list_.GetEnumerator();

    public override bool Equals(object? obj) => obj is IVector other ? ReferenceEquals(List, other.List) : false;

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    public override string? ToString() => List.ToString();

    public static bool operator ==(Vector<T>? a, Vector? b) => a is null ? b is null : b is not null && a.Equals(b);

    public static bool operator !=(Vector<T>? a, Vector? b) => !(a == b);

    /// <summary>A second view of the same elements, not a copy.</summary>
    [return: NotNullIfNotNull(nameof(list))]
    public static implicit operator Vector?(Vector<T>? list) => list is null ? null : Vector.ViewOf(list.List);

    /// <summary>Walks a vector without allocating.</summary>
    public struct Enumerator
    {
        private readonly IEnumerator<T>? view_;
        private List<T>.Enumerator own_;

        internal Enumerator(IList<T> list)
        {
            if (list is List<T> own)
                own_ = own.GetEnumerator();
            else
                view_ = list.GetEnumerator();
        }

        public readonly T Current => view_ is null ? own_.Current : view_.Current;

        public bool MoveNext() => view_?.MoveNext() ?? own_.MoveNext();
    }
}

/// <summary>A vector of any objects.</summary>
public class Vector : Vector<object>
{
    public Vector()
    {
    }

    public Vector(int initialCapacity)
        : base(initialCapacity)
    {
    }

    public Vector(int initialCapacity, int capacityIncrement)
        : base(initialCapacity, capacityIncrement)
    {
    }

    private Vector(IList<object> elements, IList shared)
        : base(elements, shared)
    {
    }

    internal static Vector ViewOf(IList list) => new(list as IList<object> ?? new ObjectListView(list), list);
}
