namespace moriv.vanta.graphics;

/// <summary>A stack of changeable objects that stay with it and are used again, so that pushing allocates only when the stack
/// is deeper than ever before.</summary>
internal sealed class ObjectStack<T> where T : class, new()
{
    private readonly List<T> entries_ = [];

    public int Count { get; private set; }

    /// <summary>An entry below <see cref="Count"/>, oldest first.</summary>
    public T this[int index] => entries_[index];

    /// <summary>The entry to write the pushed state into.</summary>
    public T Push()
    {
        if (Count == entries_.Count)
            entries_.Add(new T());
        return entries_[Count++];
    }

    /// <summary>The entry pushed last, valid until the next push; null when there is none.</summary>
    public T? Pop() => Count == 0 ? null : entries_[--Count];

    public void Clear() => Count = 0;
}
