using System.IO;
using System.Linq;
using System.Numerics;
using Engine.Scenes;

namespace online;

/// <summary>Puts dotted lines and copies of templates into the scene.</summary>
public static class GraphicsTools
{
    private const string DotProperty = "_MainTex";

    /// <summary>A line with a dot for each of its points.</summary>
    public static SceneObject DrawDottedLine(Vector3[] points, float startWidth, float endWidth, Rgba startColor, Rgba endColor)
    {
        SceneObject node = ManualCreateObject("Common/DottedLine", "LineInst", keepAcrossScenes: true);
        if (node.Get<LineRenderer>() is not { SharedMaterials: [{ } dots, ..] } line)
            throw new InvalidDataException("The dotted line needs a line renderer with a material.");
        line.InWorldSpace = false;
        line.Widths = (startWidth, endWidth);
        line.Colours = (startColor, endColor);
        line.Points = [.. points];
        dots[DotProperty] = dots[DotProperty] with { Offset = Vector2.Zero, Scale = new Vector2(points.Length, 1) };
        return node;
    }

    /// <summary>A white circle on the level of its centre; it closes when the step divides 360.</summary>
    public static SceneObject DrawDottedCircle(Vector3 center, float radius, int degreeStep, float startWidth, float endWidth)
    {
        Vector3[] points = [.. Enumerable.Range(0, 360 / degreeStep + 1)
            .Select(i => float.DegreesToRadians(degreeStep * i))
            .Select(angle => center + new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * radius)];
        return DrawDottedLine(points, startWidth, endWidth, Rgba.White, Rgba.White);
    }

    // Only lines and circles have a dotted form; asking for these shapes shows nothing.

    public static void DrawDottedCube(Vector3 center, Vector3 size)
    {
    }

    public static void DrawDottedSphere(Vector3 center, float radius)
    {
    }

    public static SceneObject? DrawDottedRectangle(
        Vector3 center, float width, float height, float space, float startWidth, float endWidth) => null;

    /// <summary>A copy of a template among the resources.</summary>
    public static SceneObject ManualCreateObject(string path, string name, bool keepAcrossScenes)
    {
        if (Globals.Instance.MResourceManager.Load(path) is not SceneObject template)
            throw new InvalidDataException(path + " is no template.");
        SceneObject copy = template.Copy();
        (copy.Name, copy.SurvivesSceneChange) = (name, keepAcrossScenes);
        return copy;
    }

    /// <param name="immediate">Otherwise it goes at the end of the frame.</param>
    public static void ManualDestroyObject(SceneObject node, bool immediate)
    {
        if (immediate)
            node.DestroyNow();
        else
            node.Destroy();
    }
}
