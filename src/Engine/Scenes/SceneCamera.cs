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

    /// <summary>What it draws into. The window belongs to the game, so without one it draws nothing.</summary>
    public Texture? Target { get; set; }

    /// <summary>Takes the camera's own space to the cube from -1 to 1. It is applied to column vectors: [row, column].</summary>
    public Matrix4x4 ProjectionMatrix
    {
        get
        {
            Vector2 scale = Vector2.One / HalfViewAt(1);
            float depth = Far - Near;
            return FlatHalfHeight is null
                ? new(scale.X, 0, 0, 0, 0, scale.Y, 0, 0, 0, 0, (Far + Near) / depth, -2 * Far * Near / depth, 0, 0, 1, 0)
                : new(scale.X, 0, 0, 0, 0, scale.Y, 0, 0, 0, 0, 2 / depth, -(Far + Near) / depth, 0, 0, 0, 1);
        }
    }

    /// <summary>What lies behind a screen point, so far ahead of the camera.</summary>
    public Vector3 ToWorld(Vector2 screenPoint, float depth)
    {
        Vector2 inView = (screenPoint / Pixels * 2 - Vector2.One) * HalfViewAt(depth);
        return Owner.Position + Vector3.Transform(new Vector3(inView, depth), Owner.Rotation);
    }

    /// <summary>The ray through a screen point, from the near plane on.</summary>
    public Ray RayThrough(Vector2 screenPoint)
    {
        Vector3 origin = ToWorld(screenPoint, Near);
        return new Ray(origin, Vector3.Normalize(ToWorld(screenPoint, Far) - origin));
    }

    /// <summary>Draws once. The scene knows no more of a shape than its box, so that is what shows: a line's in its first colour,
    /// any other in white, the nearest in front.</summary>
    public void Render()
    {
        if (Target is not { Pixels: { } pixels } target)
            return;
        if (Clears)
            Array.Clear(pixels);
        (Box Box, Rgba Colour)[] shapes =
            [.. Scene.All<Renderer>().Select(shape => (shape.WorldBox, (shape as LineRenderer)?.Colours.Start ?? Rgba.White))];
        for (int i = 0; i < target.Width * target.Height; i++)
        {
            Ray ray = RayThrough(new Vector2(i % target.Width + 0.5f, i / target.Width + 0.5f));
            float nearest = Far - Near;
            foreach ((Box box, Rgba colour) in shapes)
            {
                if (box.Hit(ray) is not { } distance || distance > nearest)
                    continue;
                nearest = distance;
                pixels[4 * i] = Part(colour.R);
                pixels[4 * i + 1] = Part(colour.G);
                pixels[4 * i + 2] = Part(colour.B);
                pixels[4 * i + 3] = Part(colour.A);
            }
        }

        target.Apply();

        static byte Part(float value) => byte.CreateSaturating(MathF.Round(value * byte.MaxValue));
    }

    private Vector2 Pixels => Target is not null ? new Vector2(Target.Width, Target.Height) :
        PictureSize ?? new Vector2(Host.Width, Host.Height);

    private Vector2 HalfViewAt(float depth) =>
        new Vector2(Pixels.X / Pixels.Y, 1) * (FlatHalfHeight ?? depth * MathF.Tan(float.DegreesToRadians(FieldOfView / 2)));
}
