using System.Linq;
using System.Numerics;
using Engine.Scenes;

namespace online;

/// <summary>What the main camera sees at a screen point; everything here fails without one.</summary>
public static class SceneQueryUtil
{
    private static SceneCamera MainCamera => SceneCamera.Main ?? throw new InvalidOperationException("There is no main camera.");

    /// <summary>The nearest object.</summary>
    public static SceneObject? PickObject(Vector2 point) => Scene.Cast(MainCamera.RayThrough(point))?.Collider.Owner;

    /// <summary>The nearest object with a tag, whatever stands in front of it.</summary>
    public static SceneObject? PickObject(Vector2 point, string tag) =>
        Hits(point, tag).Min(new HitInfoComparer())?.Collider.Owner;

    /// <summary>The objects with a tag, once for each collider, in the scene's order.</summary>
    public static List<SceneObject> PickObjects(Vector2 point, string tag) =>
        [.. Hits(point, tag).Select(hit => hit.Collider.Owner)];

    /// <summary>The point of the plane z = 0, for a camera that looks straight at it.</summary>
    public static Vector3 GetWorldPos(Vector2 point) => MainCamera.ToWorld(point, Math.Abs(MainCamera.Owner.Position.Z));

    private static IEnumerable<RayHit> Hits(Vector2 point, string tag) =>
        Scene.CastAll(MainCamera.RayThrough(point)).Where(hit => hit.Collider.Owner.Tag == tag);

    /// <summary>The nearer hit comes first.</summary>
    public sealed class HitInfoComparer : IComparer<RayHit>
    {
        public int Compare(RayHit? x, RayHit? y) => Nullable.Compare(x?.Distance, y?.Distance);
    }
}
