using System.Numerics;
using System.Text;

namespace Engine.Scenes;

/// <summary>Anything that can be loaded by name, copied and destroyed: scene objects and what they are made with.</summary>
public abstract class EngineObject(string name)
{
    protected const string CopyMark = " (copy)";

    public string Name { get; set; } = name;

    public bool IsDestroyed { get; private set; }

    /// <summary>A copy of its own, whose name says that it is one.</summary>
    public virtual EngineObject Copy()
    {
        var copy = (EngineObject)MemberwiseClone();
        copy.Name += CopyMark;
        return copy;
    }

    public virtual void DestroyNow() => IsDestroyed = true;

    public override string ToString() => Name;
}

/// <summary>A file as it is stored.</summary>
public sealed class TextResource(string name, byte[] bytes) : EngineObject(name)
{
    public byte[] Bytes { get; } = bytes;

    /// <summary>The bytes as UTF-8, without a byte-order mark.</summary>
    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');
}

/// <summary>A picture for a material, still encoded as in its file.</summary>
public sealed class PictureResource(string name, byte[] bytes) : EngineObject(name)
{
    public byte[] Bytes { get; } = bytes;
}

/// <summary>A movement that an <see cref="AnimationPlayer"/> keeps under a name.</summary>
public sealed class MotionClip(string name, float seconds = 0) : EngineObject(name)
{
    public float Seconds { get; } = seconds;
}

/// <summary>The look of a surface: pictures by the name of the property that takes them.</summary>
public sealed class Material(string name) : EngineObject(name)
{
    private Dictionary<string, TextureSlot> slots_ = [];

    /// <summary>A property that was never set has no picture, no offset and the scale 1.</summary>
    public TextureSlot this[string property]
    {
        get => slots_.GetValueOrDefault(property, new TextureSlot(null, Vector2.Zero, Vector2.One));
        set => slots_[property] = value;
    }

    public override Material Copy()
    {
        var copy = (Material)base.Copy();
        copy.slots_ = new(slots_);
        return copy;
    }
}

/// <summary>A picture on a material, with where it begins and how often it repeats.</summary>
public readonly record struct TextureSlot(PictureResource? Picture, Vector2 Offset, Vector2 Scale);
