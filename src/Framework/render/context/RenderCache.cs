using Engine;

namespace moriv.vanta.graphics;

/// <summary>What the last picture draw of a context worked out, so that the next draw of the same picture under the same state
/// appends its quad at once. Every operation that can change how a picture is drawn empties it.</summary>
internal sealed class RenderCache
{
    /// <summary>Room for the passes of one draw: two for a mixed render mode, doubled for half-transparent pictures.</summary>
    private const int MaxPasses = 5;

    public Image? Image;
    public int AlphaType;
    public int RenderQueue;

    /// <summary>Source rectangle as asked for.</summary>
    public Area Source;

    /// <summary>Texture coordinates made of it, v growing upwards.</summary>
    public readonly RectangleF SourceRect = new();

    /// <summary>The source region is not empty.</summary>
    public bool Valid;
    public readonly MeshBuilder?[] Meshes = new MeshBuilder?[MaxPasses];
    public readonly Color[] Colors = new Color[MaxPasses];
    public int Count;

    /// <summary>Nothing may be reused.</summary>
    public bool Empty = true;

    public void Reset() => Empty = true;
}
