using System.Numerics;

namespace Engine.Scenes;

/// <summary>A colour; each part runs from 0 to 1.</summary>
public readonly record struct Rgba(float R, float G, float B, float A)
{
    public static Rgba White => new(1, 1, 1, 1);
}

/// <summary>A half line. Distances along it count in lengths of its direction.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;
}

public sealed record RayHit(BoxCollider Collider, float Distance);

/// <summary>A box along the axes.</summary>
public readonly record struct Box(Vector3 Min, Vector3 Max)
{
    public Vector3 Centre => (Min + Max) / 2;
    public Vector3 Size => Max - Min;

    public static Box Around(Vector3 centre, Vector3 size) => new(centre - size / 2, centre + size / 2);

    /// <summary>The smallest box that holds both.</summary>
    public Box Join(Box other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>How far along the ray it enters the box. A ray that begins inside does not enter.</summary>
    public float? Hit(Ray ray)
    {
        float enters = float.NegativeInfinity, leaves = float.PositiveInfinity;
        for (int axis = 0; axis < 3; axis++)
        {
            float low = Min[axis] - ray.Origin[axis], high = Max[axis] - ray.Origin[axis];
            if (ray.Direction[axis] == 0)
            {
                if (low > 0 || high < 0)
                    return null;
                continue;
            }

            enters = Math.Max(enters, Math.Min(low / ray.Direction[axis], high / ray.Direction[axis]));
            leaves = Math.Min(leaves, Math.Max(low / ray.Direction[axis], high / ray.Direction[axis]));
        }

        return enters >= 0 && enters <= leaves ? enters : null;
    }
}

/// <summary>The look of an object: the room that it takes, and materials that it shares with its copies.</summary>
public abstract class Renderer : Attachment
{
    public Material?[] SharedMaterials { get; set; } = [];

    /// <summary>In the object's own space.</summary>
    public Box LocalBox { get; set; } = Box.Around(Vector3.Zero, Vector3.One);

    public virtual Box WorldBox
    {
        get
        {
            (Vector3 min, Vector3 max) = LocalBox;
            var box = new Box(Owner.ToWorld(min), Owner.ToWorld(min));
            for (int i = 1; i < 8; i++)
            {
                Vector3 corner = Owner.ToWorld(
                    new Vector3((i & 1) == 0 ? min.X : max.X, (i & 2) == 0 ? min.Y : max.Y, (i & 4) == 0 ? min.Z : max.Z));
                box = box.Join(new Box(corner, corner));
            }

            return box;
        }
    }

    protected override void OnCopied() => SharedMaterials = [.. SharedMaterials];
}

public sealed class MeshRenderer : Renderer;

public sealed class ParticleRenderer : Renderer;

/// <summary>A line through points, which changes its width and colour from the first to the last.</summary>
public sealed class LineRenderer : Renderer
{
    public IReadOnlyList<Vector3> Points { get; set; } = [];

    /// <summary>Otherwise the points lie in the object's own space.</summary>
    public bool InWorldSpace { get; set; } = true;

    public (float Start, float End) Widths { get; set; } = (1, 1);
    public (Rgba Start, Rgba End) Colours { get; set; } = (Rgba.White, Rgba.White);

    public override Box WorldBox
    {
        get
        {
            Box? box = null;
            foreach (Vector3 point in Points)
            {
                var spot = Box.Around(InWorldSpace ? point : Owner.ToWorld(point), new(Math.Max(Widths.Start, Widths.End)));
                box = box?.Join(spot) ?? spot;
            }

            return box ?? Box.Around(Owner.Position, Vector3.Zero);
        }
    }
}

/// <summary>The movements of an object, by name.</summary>
public sealed class AnimationPlayer : Attachment
{
    public Dictionary<string, MotionClip?> Clips { get; private set; } = [];

    protected override void OnCopied() => Clips = new(Clips);
}

/// <summary>A box that rays can hit; it turns and grows with its object.</summary>
public sealed class BoxCollider : Attachment
{
    public Box LocalBox { get; set; } = Box.Around(Vector3.Zero, Vector3.One);

    /// <inheritdoc cref="Box.Hit"/>
    public float? Hit(Ray ray)
    {
        Vector3 origin = Owner.ToLocal(ray.Origin);
        return LocalBox.Hit(new Ray(origin, Owner.ToLocal(ray.At(1)) - origin));
    }
}
