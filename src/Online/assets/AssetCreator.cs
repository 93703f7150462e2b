using Engine.Scenes;
using online;
using Material = Engine.Scenes.Material;

namespace ResAssetBundle;

/// <summary>Makes a loaded asset usable. Templates and materials are stored without what they share with others: a copy gets
/// that, as the manifest says. An entry whose dependency is not loaded, or that finds no place, is passed over.</summary>
public static class AssetCreator
{
    /// <summary>A slot's number comes from a server and sizes an array.</summary>
    private const int MostMaterialSlots = 256;

    private static readonly AssetProcessor<ProcessData> _processor = Initialize();

    /// <param name="cloned">The result is a copy, which the caller has to destroy; otherwise the loaded object itself.</param>
    public static EngineObject CreateAsset(string assetFile, EngineObject assetObject,
        IReadOnlyDictionary<string, EngineObject?> dependObjects, Manifest manifest, out bool cloned)
    {
        var request = new ProcessData(assetFile, assetObject, dependObjects, manifest);
        EngineObject result = _processor.Process(request);
        cloned = request.IsCloned;
        return result;
    }

    private static AssetProcessor<ProcessData> Initialize()
    {
        var processor = new AssetProcessor<ProcessData>();
        processor.Register(nameof(SceneObject), CreateSceneObject);
        processor.Register(nameof(Material), CreateMaterial);
        return processor;
    }

    private static SceneObject CreateSceneObject(ProcessData request)
    {
        SceneObject copy = Copy<SceneObject>(request);
        Manifest.Asset? asset = request.ManifestInst.FindAsset(request.AssetFile);
        foreach ((string file, int slot, string path) in asset?.Materials ?? [])
        {
            if (request.DependObjects.GetValueOrDefault(file) is not { } material || slot is < 0 or >= MostMaterialSlots
                || ObjectUtil.GetTransFromRoot(copy, path)?.Get<Renderer>() is not { } renderer)
                continue;
            Material?[] slots = renderer.SharedMaterials;
            Array.Resize(ref slots, Math.Max(slots.Length, slot + 1));
            slots[slot] = material as Material;
            renderer.SharedMaterials = slots;
        }

        foreach ((string file, string name, string path) in asset?.Animations ?? [])
        {
            if (request.DependObjects.GetValueOrDefault(file) is { } clip
                && ObjectUtil.GetTransFromRoot(copy, path)?.Get<AnimationPlayer>() is { } player)
                player.Clips[name] = clip as MotionClip;
        }

        return copy;
    }

    private static Material CreateMaterial(ProcessData request)
    {
        Material copy = Copy<Material>(request);
        foreach ((string file, string property) in request.ManifestInst.FindAsset(request.AssetFile)?.Textures ?? [])
        {
            if (request.DependObjects.GetValueOrDefault(file) is { } picture)
                copy[property] = copy[property] with { Picture = picture as PictureResource };
        }

        return copy;
    }

    /// <summary>It bears the source's name, with which the manifest's paths begin.</summary>
    private static T Copy<T>(ProcessData request) where T : EngineObject
    {
        var copy = (T)request.AssetObject.Copy();
        (copy.Name, request.IsCloned) = (request.AssetObject.Name, true);
        return copy;
    }

    /// <param name="DependObjects">What is loaded of its dependencies, by their files.</param>
    public sealed record ProcessData(string AssetFile, EngineObject AssetObject,
        IReadOnlyDictionary<string, EngineObject?> DependObjects, Manifest ManifestInst) : IProcessData
    {
        public bool IsCloned { get; set; }

        public string Type => AssetObject.GetType().Name;

        public string LogString => $"AssetCreator: {AssetFile}";

        public EngineObject DefaultReturn => AssetObject;
    }
}
