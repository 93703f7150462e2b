/*
 * Tallies draw calls in one shared table, under text keys built from the image or material drawn.
 * The adding methods do not test the switch themselves; LayerMesh.Draw checks IsLoggingDrawCall
 * before it calls them. Both object overloads end in the string one, which does the counting.
 */
using System.Globalization;

namespace moriv.vanta.util;

/// <summary>Counts draw calls by what they draw, while switched on.</summary>
public static partial class Log
{
    public static readonly Dictionary<string, int> drawCallLog_ = [];

    public static bool IsLoggingDrawCall;

    public static void StartLogDrawCall()
    {
        drawCallLog_.Clear();
        IsLoggingDrawCall = true;
    }

    /// <summary>Ends the counting and gives the table, which stays filled until the next start.</summary>
    public static Dictionary<string, int> EndLogDrawCall()
    {
        IsLoggingDrawCall = false;
        // Hands out the live table, not a copy: the next start empties it for the caller too.
        return drawCallLog_;
    }

    public static void AddLogDrawCall(string? name, int count = 1)
    {
        if (name is not null)
            drawCallLog_[name] = drawCallLog_.GetValueOrDefault(name) + count;
    }

    public static void AddLogDrawCall(Image? image, int count = 1) =>
        AddLogDrawCall(image is null ? "null" : NameOf(image), count);

    public static void AddLogDrawCall(Material? material, int count = 1)
    {
        if (material is null)
        {
            AddLogDrawCall("null", count);
            return;
        }

        // Materials with equal text share a count, e.g. queue 3000, shader "A" and an unnamed
        // image give "3000 A : unknown".
        string key = material.RenderQueue.ToString(CultureInfo.InvariantCulture) + " " + material.GetShader().Name;
        AddLogDrawCall(material.GetImage() is { } image ? key + " : " + NameOf(image) : key, count);
    }

    private static string NameOf(Image image) => string.IsNullOrEmpty(image.GetName()) ? "unknown" : image.GetName();
}
