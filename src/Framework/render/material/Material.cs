using System.Numerics;
using Engine;

namespace moriv.vanta.graphics;

/// <summary>What primitives are drawn with: a shader, the picture whose texture it samples, and a place in the order of
/// batches. It owns neither. Equal materials are the same object, so batches can be kept by material.</summary>
public sealed class Material : IDisposable
{
    private readonly Shader shader_;
    private readonly Image? image_;
    private readonly int hashCode_;
    private readonly Dictionary<string, object> parameters_ = [];
    private int renderQueueOffset_;
    private bool isLive_;

    /// <summary>The name under which the cache keeps it.</summary>
    internal string key_;

    /// <summary>Removal passes since it was last handed out or drawn.</summary>
    internal int NotAccessFrame;

    /// <summary>Vertex colours are not read.</summary>
    internal bool UntiColor;

    private static int created_;

    public Material(Shader shader, Image? image = null)
    {
        shader_ = shader;
        image_ = image;
        key_ = shader.Name;
        State = shader.State;
        hashCode_ = ++created_;
        RenderQueueOffset = 0;
    }

    /// <summary>The same material, parameters included, over another picture.</summary>
    public Material(Material material, Image? image = null) : this(material.shader_, image)
    {
        foreach ((string name, object value) in material.parameters_)
            parameters_.Add(name, value);
        State = material.State;
        isLive_ = true;
    }

    /// <summary>How it draws.</summary>
    public State State { get; private set; }

    /// <summary>The picture's texture as of the last <see cref="SetPass"/>; null for shapes.</summary>
    public Texture? Texture { get; private set; }

    /// <summary>Added to the shader's queue.</summary>
    public int RenderQueueOffset
    {
        get => renderQueueOffset_;
        set
        {
            renderQueueOffset_ = value;
            RenderQueue = shader_.RenderQueue + value;
        }
    }

    public int RenderQueue { get; private set; }

    /// <summary>True until it has been drawn with, and again after <see cref="Dispose"/>.</summary>
    public bool IsDisposed => !isLive_;

    public Shader GetShader() => shader_;

    public Image? GetImage() => image_;

    /// <summary>Makes it ready for the draws that follow; false when its picture has no texture, then nothing is to be drawn. A
    /// picture that gave its texture back gets a new one.</summary>
    public bool SetPass(int pass)
    {
        isLive_ = true;
        if (image_ is null)
            return true;
        image_.CheckUse();
        Texture = image_.GetImage();
        return Texture is not null;
    }

    /// <summary>Names a value for the shader. The blend colour and its amount take part in drawing. Values of other kinds than
    /// numbers, colours, vectors, matrices and pictures are ignored.</summary>
    internal void SetParameter(string name, object value)
    {
        if (value is not (int or float or Color or Vector4 or Matrix4x4 or Engine.Texture or Image))
            return;
        parameters_[name] = value;
        // Shapes take the blend colour into their vertices.
        if (image_ is not null && parameters_.TryGetValue("_BlendColor", out object? color) && color is Color blend)
            SetTint(blend, parameters_.TryGetValue("_BlendAlpha", out object? alpha) && alpha is float amount ? amount : 1);
    }

    /// <summary>The value of that name, or null.</summary>
    internal object? GetParameter(string name) => parameters_.GetValueOrDefault(name);

    public override int GetHashCode() => hashCode_;

    /// <summary>Batches that still hold it drop it; drawing with it again revives it.</summary>
    public void Dispose()
    {
        isLive_ = false;
        Texture = null;
    }

    private void SetTint(Color color, float amount) =>
        State = shader_.State.Tinted(Graphics.ColorToRgb(color), (int)(amount * 255 + 0.5f));
}
