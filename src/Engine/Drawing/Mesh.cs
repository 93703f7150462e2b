namespace Engine;

/// <summary>Triangles that stay on the card and are drawn many times. Main thread only.</summary>
public sealed class Mesh : IDisposable
{
    internal CardName Array, Vertices, Indexes;

    /// <summary>Number of indexes to draw.</summary>
    public int Count { get; private set; }

    /// <summary>Replaces the content; the buffers are reused.</summary>
    public void Set(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indexes)
    {
        Gpu.Upload(this, vertices, indexes);
        Count = indexes.Length;
    }

    public void Dispose() => Gpu.Forget(this);
}
