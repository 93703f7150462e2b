namespace moriv.vanta.graphics;

/// <summary>What the last picture draw of a context worked out.</summary>
[Pending("reuse")]
internal sealed class RenderCache
{
    public bool Empty = true;

    public void Reset() => Empty = true;
}
