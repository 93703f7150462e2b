using Engine;

namespace moriv.vanta.graphics;

/// <summary>One variant of drawing, known by its name: the fixed state of its single pass and its place in the order of
/// batches.</summary>
public sealed class Shader(string name, State state, int renderQueue)
{
    public string Name { get; } = name;

    public State State { get; } = state;

    /// <summary>Lower queues are drawn first.</summary>
    public int RenderQueue { get; } = renderQueue;
}
