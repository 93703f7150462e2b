/*
 * Lets Vector.ViewOf offer a list such as List<string>, which is no IList<object>, as a vector of
 * objects. It keeps no elements of its own, so the wrapped list still decides what it accepts: a
 * List<int> throws on being given a string.
 */
using System.Collections;
using System.Linq;

namespace java.util;

/// <summary>Shows a list of any element type as a list of objects; every change goes through to that list.</summary>
internal sealed class ObjectListView(IList list) : IList<object>
{
    public object this[int index]
    {
        get => list[index]!;
        set => list[index] = value;
    }

    public int Count => list.Count;

    public bool IsReadOnly => list.IsReadOnly;

    public void Add(object item) => list.Add(item);

    public void Insert(int index, object item) => list.Insert(index, item);

    public void RemoveAt(int index) => list.RemoveAt(index);

    /// <summary>
    /// The untyped list's own Remove returns nothing, so the index is looked up first to tell
    /// whether an element was found.
    /// </summary>
    public bool Remove(object item)
    {
        int index = list.IndexOf(item);
        if (index >= 0)
            list.RemoveAt(index);
        return index >= 0;
    }

    public void Clear() => list.Clear();

    public bool Contains(object item) => list.Contains(item);

    public int IndexOf(object item) => list.IndexOf(item);

    public void CopyTo(object[] array, int arrayIndex) => list.CopyTo(array, arrayIndex);

    public IEnumerator<object> GetEnumerator() => list.Cast<object>().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => list.GetEnumerator();
}
