using System.Linq;
using System.Numerics;
using Engine.Scenes;

namespace online;

/// <summary>Searching and moving scene objects. Every search begins with the object itself and includes inactive ones.</summary>
public static class ObjectUtil
{
    /// <summary>The first of this name in any letter case.</summary>
    public static SceneObject? FindChildObject(SceneObject parent, string? name) =>
        FindChildObjects(parent, name).FirstOrDefault();

    /// <summary>The first of exactly this name, so many levels down.</summary>
    public static SceneObject? FindChildObject(SceneObject parent, string name, uint depth) =>
        GetChildObjectsByDepth(parent, depth).Find(node => node.Name == name);

    /// <summary>All of this name in any letter case; none for an empty name.</summary>
    public static List<SceneObject> FindChildObjects(SceneObject parent, string? name) => string.IsNullOrEmpty(name)
        ? []
        : [.. parent.Tree().Where(node => node.Name.Equals(name, StringComparison.OrdinalIgnoreCase))];

    public static List<SceneObject> GetChildObjectsByDepth(SceneObject parent, uint depth) =>
        depth == 0 ? [parent] : [.. parent.Children.SelectMany(child => GetChildObjectsByDepth(child, depth - 1))];

    /// <summary>0 for a root.</summary>
    public static uint GetTransformDepth(SceneObject node) => node.Parent is null ? 0 : GetTransformDepth(node.Parent) + 1;

    public static string GetTransRootPath(SceneObject node) =>
        node.Parent is null ? node.Name : GetTransRootPath(node.Parent) + "/" + node.Name;

    /// <summary>Follows a path that begins with the root's own name in lower case; the other names are taken as they are.
    /// </summary>
    public static SceneObject? GetTransFromRoot(SceneObject root, string path)
    {
        string[] names = PathUtil.UnifyPathNoLower(path).Split('/', 2);
        if (names[0] != root.Name.ToLowerInvariant())
            return null;
        return names.Length == 1 ? root : root.Find(names[1]);
    }

    /// <summary>Each part of b: its size where that of a is not negative, else turned round.</summary>
    public static Vector3 KeepSign(Vector3 a, Vector3 b)
    {
        return new Vector3(Part(a.X, b.X), Part(a.Y, b.Y), Part(a.Z, b.Z));

        static float Part(float sign, float value) => sign >= 0 ? Math.Abs(value) : -value;
    }

    public static void AttachToParent(SceneObject? parent, SceneObject child, Vector3 localPosition, Quaternion localRotation)
    {
        child.SetParent(parent);
        (child.LocalPosition, child.LocalRotation) = (localPosition, localRotation);
    }

    public static void AttachToParentAndResetLocalTrans(SceneObject? parent, SceneObject child)
    {
        AttachToParentAndResetLocalPosAndRotation(parent, child);
        child.LocalScale = Vector3.One;
    }

    public static void AttachToParentAndResetLocalPosAndRotation(SceneObject? parent, SceneObject child) =>
        AttachToParent(parent, child, Vector3.Zero, Quaternion.Identity);

    public static void AttachToParentAndKeepWorldTrans(SceneObject? parent, SceneObject child) =>
        child.SetParent(parent, keepWorldPlace: true);

    public static void AttachToParentAndKeepLocalTrans(SceneObject? parent, SceneObject child) => child.SetParent(parent);

    /// <summary>They go at the end of the frame.</summary>
    public static void DestroyChildObjects(SceneObject parent)
    {
        foreach (SceneObject child in parent.Children)
            child.Destroy();
    }

    /// <summary>Of the object and of all below it.</summary>
    public static void SetObjectLayer(SceneObject root, int layer)
    {
        foreach (SceneObject node in root.Tree())
            node.Layer = layer;
    }

    /// <summary>Puts the target where the source is.</summary>
    public static void UnifyWorldTrans(SceneObject source, SceneObject target) =>
        (target.Position, target.Rotation) = (source.Position, source.Rotation);

    /// <summary>The room that a tree takes in the world, without its particles; a point when it shows nothing.</summary>
    public static Box GetMaxBounds(SceneObject root) => root.GetInTree<Renderer>()
        .Where(renderer => renderer is not ParticleRenderer)
        .Select(renderer => renderer.WorldBox)
        .DefaultIfEmpty(Box.Around(root.Position, Vector3.Zero))
        .Aggregate((all, box) => all.Join(box));
}
