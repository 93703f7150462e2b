using System.Linq;
using System.Numerics;

namespace Engine.Scenes;

/// <summary>A named node of the scene with a place, children and attachments. Space has x to the right, y up and z ahead. A
/// template is such a tree outside the scene: nobody finds it, its behaviours never run, and its copies enter the scene.
/// </summary>
public sealed class SceneObject : EngineObject
{
    private readonly List<SceneObject> children_ = [];
    private readonly List<Attachment> attachments_ = [];

    /// <summary>An empty object at the root of the scene.</summary>
    public SceneObject(string name) : this(name, isTemplate: false) { }

    /// <summary>An empty child; that of a template is part of the template.</summary>
    public SceneObject(string name, SceneObject parent) : this(name, parent.IsTemplate) => SetParent(parent);

    private SceneObject(string name, bool isTemplate) : base(name)
    {
        IsTemplate = isTemplate;
        if (!isTemplate)
            Scene.Roots.Add(this);
    }

    public static SceneObject Template(string name) => new(name, isTemplate: true);

    public bool IsTemplate { get; }
    public string Tag { get; set; } = "";
    public int Layer { get; set; }

    /// <summary>An inactive object hides everything below it: no frames, no hits, not found by name.</summary>
    public bool Active { get; set; } = true;

    public bool IsActiveInScene => Active && !IsTemplate && !IsDestroyed && Parent?.IsActiveInScene != false;

    /// <summary>Of a root: <see cref="Scene.Unload"/> leaves it.</summary>
    public bool SurvivesSceneChange { get; set; }

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children_;

    public Vector3 LocalPosition { get; set; }
    public Quaternion LocalRotation { get; set; } = Quaternion.Identity;
    public Vector3 LocalScale { get; set; } = Vector3.One;

    /// <summary>The place in the world.</summary>
    public Vector3 Position
    {
        get => Parent?.ToWorld(LocalPosition) ?? LocalPosition;
        set => LocalPosition = Parent?.ToLocal(value) ?? value;
    }

    /// <summary>The turn in the world.</summary>
    public Quaternion Rotation
    {
        get => Parent is null ? LocalRotation : Parent.Rotation * LocalRotation;
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    public Vector3 ToWorld(Vector3 local)
    {
        Vector3 inParent = Vector3.Transform(local * LocalScale, LocalRotation) + LocalPosition;
        return Parent?.ToWorld(inParent) ?? inParent;
    }

    public Vector3 ToLocal(Vector3 world) =>
        Vector3.Transform((Parent?.ToLocal(world) ?? world) - LocalPosition, Quaternion.Inverse(LocalRotation)) / LocalScale;

    /// <summary>Makes it the last child of another object, or a root. It keeps its local place and turn, or else those in the
    /// world.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = false)
    {
        if (parent is not null && parent.IsTemplate != IsTemplate)
            throw new InvalidOperationException("templates and the scene do not mix; attach a copy");
        for (SceneObject? above = parent; above is not null; above = above.Parent)
        {
            if (above == this)
                throw new InvalidOperationException($"{Name} cannot lie below itself");
        }

        Vector3 position = Position;
        Quaternion rotation = Rotation;
        Siblings?.Remove(this);
        Parent = parent;
        Siblings?.Add(this);
        if (keepWorldPlace)
            (Position, Rotation) = (position, rotation);
    }

    /// <summary>The object that a path of child names leads to ("Button/Title"), active or not.</summary>
    public SceneObject? Find(string path)
    {
        SceneObject? found = this;
        foreach (string name in path.Split('/'))
            found = found?.children_.Find(child => child.Name == name);
        return found;
    }

    /// <summary>This object and all below it, parents before their children.</summary>
    public IEnumerable<SceneObject> Tree() => children_.SelectMany(child => child.Tree()).Prepend(this);

    /// <summary>Attaches something. In the scene a behaviour is created before this returns.</summary>
    public T Add<T>(T attachment) where T : Attachment
    {
        attachment.Owner = this;
        attachments_.Add(attachment);
        if (!IsTemplate && attachment is Behaviour behaviour)
            Scene.Enter(behaviour);
        return attachment;
    }

    public T Add<T>() where T : Attachment, new() => Add(new T());

    /// <summary>The first attachment of a class or an interface.</summary>
    public T? Get<T>() where T : class => attachments_.OfType<T>().FirstOrDefault();

    /// <summary>Such attachments of the whole <see cref="Tree"/>.</summary>
    public IEnumerable<T> GetInTree<T>() where T : class => Tree().SelectMany(node => node.attachments_.OfType<T>());

    /// <summary>Calls the operation of this name on every behaviour that has one; false when none has.</summary>
    public bool Send(string operation, params object?[] values) =>
        attachments_.OfType<Behaviour>().ToList().Count(behaviour => behaviour.TryCall(operation, values)) > 0;

    /// <summary>Copies the whole tree to the root of the scene. Behaviours are created once all of it stands.</summary>
    public override SceneObject Copy()
    {
        SceneObject copy = CopyTree();
        copy.Name += CopyMark;
        foreach (Behaviour behaviour in copy.GetInTree<Behaviour>().ToList())
            Scene.Enter(behaviour);
        return copy;
    }

    /// <summary>Destroys it and all below it at the end of the frame.</summary>
    public void Destroy() => Scene.DestroyLater(this);

    public override void DestroyNow()
    {
        if (IsDestroyed)
            return;
        base.DestroyNow();
        foreach (Behaviour behaviour in attachments_.OfType<Behaviour>().ToList())
            Scene.Leave(behaviour);
        foreach (SceneObject child in children_.ToArray())
            child.DestroyNow();
        Siblings?.Remove(this);
        Parent = null;
    }

    private List<SceneObject>? Siblings => Parent?.children_ ?? (IsTemplate ? null : Scene.Roots);

    private SceneObject CopyTree()
    {
        var copy = new SceneObject(Name)
        {
            Tag = Tag,
            Layer = Layer,
            Active = Active,
            LocalPosition = LocalPosition,
            LocalRotation = LocalRotation,
            LocalScale = LocalScale,
        };
        copy.attachments_.AddRange(attachments_.Select(attachment => attachment.CopyFor(copy)));
        foreach (SceneObject child in children_)
            child.CopyTree().SetParent(copy);
        return copy;
    }
}
