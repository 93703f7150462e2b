using System;
using System.Linq;
using System.Numerics;

namespace Engine.Scenes;

/// <summary>A view into the scene along its object's z axis. Screen points are pixels from the bottom left.</summary>
public sealed class SceneCamera : Attachment
{
    /// <summary>The first working camera that is marked as the main one.</summary>
    public static SceneCamera? Main => Scene.All<SceneCamera>().FirstOrDefault(camera => camera.IsMain);

    public bool IsMain { get; set; }

    /// <summary>Whether its picture begins empty, or with what was there.</summary>
    public bool Clears { get; set; } = true;

    /// <summary>Degrees from the lower edge of the view to the upper.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>Half the height of a view without perspective; null for one with.</summary>
    public float? FlatHalfHeight { get; set; }

    public float Near { get; set; } = 0.25f;
    public float Far { get; set; } = 1000;

    /// <summary>Pixels of its picture; null follows the window.</summary>
    public Vector2? PictureSize { get; set; }

    /// <summary>Takes the camera's own space to the cube from -1 to 1. It is applied to column vectors: [row, column].</summary>
    public Matrix4x4 ProjectionMatrix
    {
        get
        {
            var scale = Vector2.One / HalfViewAt(1);
            var depth = Far - Near;
            return FlatHalfHeight == null
                ? new(scale.X, 0, 0, 0,  0, scale.Y, 0, 0,  0, 0, (Far + Near) / depth, -2 * Far * Near / depth,  0, 0, 1, 0)
                : new(scale.X, 0, 0, 0,  0, scale.Y, 0, 0,  0, 0, 2 / depth, -(Far + Near) / depth,  0, 0, 0, 1);
        }
    }

    /// <summary>What lies behind a screen point, so far ahead of the camera.</summary>
    public Vector3 ToWorld(Vector2 screenPoint, float depth)
    {
        var inView = (screenPoint / Pixels * 2 - Vector2.One) * HalfViewAt(depth);
        return Owner.Position + Vector3.Transform(new Vector3(inView, depth), Owner.Rotation);
    }

    /// <summary>The ray through a screen point, from the near plane on.</summary>
    public Ray RayThrough(Vector2 screenPoint)
    {
        var origin = ToWorld(screenPoint, Near);
        return new Ray(origin, Vector3.Normalize(ToWorld(screenPoint, Far) - origin));
    }

    Vector2 Pixels => PictureSize ?? new Vector2(Host.Width, Host.Height);

    Vector2 HalfViewAt(float depth) =>
        new Vector2(Pixels.X / Pixels.Y, 1) * (FlatHalfHeight ?? depth * MathF.Tan(float.DegreesToRadians(FieldOfView / 2)));
}
