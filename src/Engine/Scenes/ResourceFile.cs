using System.IO;
using System.Linq;
using System.Numerics;
using System.Text.Json;

namespace Engine.Scenes;

/// <summary>Turns a file into the object that its extension names: ".png" a picture, ".material" a material, ".clip" a movement
/// (its seconds), ".object" a template, anything else a text. A template is JSON, with every member optional:
/// <code>
/// { "name": "Tree", "tag": "plant", "layer": 2, "active": true, "position": [0, 1, 0], "scale": [1, 2, 1],
///   "renderer": "mesh" | "particles" | "line", "materials": ["Bark"], "animation": true, "collider": [1, 1, 1],
///   "text": "...", "button": true, "children": [ ... ] }
/// </code></summary>
public static class ResourceFile
{
    /// <summary>What a resource that is asked for without an extension may be stored as.</summary>
    public static readonly string[] Extensions = [".xml", ".txt", ".ini", ".object", ".material", ".clip", ".png"];

    /// <summary>Each "renderer" gets all "materials": by repeating it a small template could fill the memory.</summary>
    private static readonly JsonDocumentOptions MembersOnce = new() { AllowDuplicateProperties = false };

    /// <summary>Fails with <see cref="InvalidDataException"/> for a file that is not what its name says.</summary>
    public static EngineObject Read(string file, byte[] bytes)
    {
        string name = Path.GetFileNameWithoutExtension(file);
        try
        {
            return Path.GetExtension(file) switch
            {
                ".png" => new PictureResource(name, bytes),
                ".material" => new Material(name),
                ".clip" => new MotionClip(name, JsonElement.Parse(bytes).GetSingle()),
                ".object" => Fill(SceneObject.Template(name), JsonElement.Parse(bytes, MembersOnce)),
                _ => new TextResource(name, bytes),
            };
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or FormatException)
        {
            throw new InvalidDataException($"{file}: {error.Message}", error);
        }
    }

    private static SceneObject Fill(SceneObject node, JsonElement members)
    {
        foreach (JsonProperty member in members.EnumerateObject())
        {
            JsonElement value = member.Value;
            switch (member.Name)
            {
                case "name": node.Name = Text(value); break;
                case "tag": node.Tag = Text(value); break;
                case "layer": node.Layer = value.GetInt32(); break;
                case "active": node.Active = value.GetBoolean(); break;
                case "position": node.LocalPosition = Vector(value); break;
                case "scale": node.LocalScale = Vector(value); break;
                case "renderer": node.Add(Renderer(Text(value), members)); break;
                case "animation" when value.GetBoolean(): node.Add<AnimationPlayer>(); break;
                case "collider": node.Add(new BoxCollider { LocalBox = Box.Around(Vector3.Zero, Vector(value)) }); break;
                case "text": node.Add(new TextControl { Text = Text(value) }); break;
                case "button" when value.GetBoolean(): node.Add<ButtonControl>(); break;
                case "children":
                    foreach (JsonElement child in value.EnumerateArray())
                        Fill(new SceneObject("", node), child);
                    break;
            }
        }

        return node;
    }

    private static Renderer Renderer(string kind, JsonElement members)
    {
        Renderer renderer = kind switch
        {
            "mesh" => new MeshRenderer(),
            "particles" => new ParticleRenderer(),
            "line" => new LineRenderer(),
            _ => throw new FormatException($"there is no renderer \"{kind}\""),
        };
        if (members.TryGetProperty("materials", out JsonElement names))
            renderer.SharedMaterials = [.. names.EnumerateArray().Select(name => new Material(Text(name)))];
        return renderer;
    }

    private static string Text(JsonElement value) => value.GetString() ?? "";

    private static Vector3 Vector(JsonElement value) => value.GetArrayLength() == 3
        ? new Vector3(value[0].GetSingle(), value[1].GetSingle(), value[2].GetSingle())
        : throw new FormatException("a vector has three numbers");
}
