using System.Text.Json;

namespace online;

/// <summary>Reads members of a JSON object as texts, whether they came as texts or as numbers.</summary>
public static class JsonTexts
{
    /// <summary>One text for each path ("data/name"); null for a member that is missing, and for all when it is no JSON.
    /// </summary>
    public static string?[] Read(string json, params string[] paths)
    {
        try
        {
            using var document = JsonDocument.Parse(json.TrimStart('\uFEFF'));
            return Array.ConvertAll(paths, path => Find(document.RootElement, path));
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or ArgumentException)
        {
            // The latter two: a text with half a character in it.
            return new string?[paths.Length];
        }
    }

    private static string? Find(JsonElement element, string path)
    {
        foreach (string name in path.Split('/'))
        {
            if (element.ValueKind != JsonValueKind.Object || !element.TryGetProperty(name, out element))
                return null;
        }

        return element.ValueKind == JsonValueKind.Null ? null : element.ToString();
    }
}
