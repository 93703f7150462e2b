using System.Globalization;

namespace moriv.vanta.graphics;

/// <summary>Every material in use, kept per picture under a name made of its shader variant, blend colour and render-queue
/// offset. Main thread only.</summary>
public sealed class MaterialManager
{
    /// <summary>Removal passes that an idle material survives; untinted ones are the common case and stay longer.</summary>
    private const int IdlePasses = 51, IdleUntintedPasses = 500;

    private static MaterialManager? instance_;

    /// <summary>Stands for "no picture" in the table.</summary>
    private static readonly Image empty_ = new();
    private static readonly ShaderBuilder GetMaterial_sb = new();

    private readonly Dictionary<Image, Dictionary<string, Material>> materlas_ = [];
    private readonly Dictionary<(int Variant, int Blend, int Queue), string> keys_ = [];
    private readonly List<Image> disposedImages_ = [];

    /// <summary>The last answer: runs of equal draws need no look-up.</summary>
    private (int Variant, int Blend, int Queue) lastRequest_;
    private Image? lastImage_;
    private Material? lastMaterial_;

    private MaterialManager()
    {
    }

    public static MaterialManager GetInstance() => instance_ ??= new MaterialManager();

    /// <summary>The material for a draw in the context's present state.</summary>
    public Material GetMaterial(Graphics g, Image? image, ReadOnlySpan<Color> colors, float alpha, bool clipRegion,
        int opaTransOrder, bool clearDepth, bool clearColor, bool clearStencil)
    {
        ShaderBuilder builder = GetMaterial_sb;
        builder.Init(g, image, colors, alpha, clipRegion, opaTransOrder, clearDepth, clearColor, clearStencil);
        bool tints = !builder.setClip && g.blendMode_ == Graphics.BLEND_COLOR;
        (int, int, int) request = (builder.GetNameId(), tints ? g.blendRgba_ : 0, g.GetRenderQueue());
        if (lastMaterial_ is null || lastImage_ != image || lastRequest_ != request)
        {
            lastMaterial_ = Find(image, request, tints, g.blendColor_);
            lastImage_ = image;
            lastRequest_ = request;
        }

        lastMaterial_.NotAccessFrame = 0;
        return lastMaterial_;
    }

    public Material GetMaterial(Graphics g, Image? image = null, float alpha = 1, bool clipRegion = false,
        int opaTransOrder = -1, bool clearDepth = false, bool clearColor = false, bool clearStencil = false) =>
        GetMaterial(g, image, default, alpha, clipRegion, opaTransOrder, clearDepth, clearColor, clearStencil);

    /// <summary>As the first form, with the alpha taken from the vertex colours.</summary>
    public Material GetMaterial(Graphics g, Image? image, ReadOnlySpan<Color> colors, bool clipRegion = false) =>
        GetMaterial(g, image, colors, GetAlpha(colors), clipRegion, -1, false, false, false);

    /// <summary>The material that stands for clearing the target.</summary>
    public Material GetMaterial(Graphics g, bool clearDepth, bool clearColor, bool clearStencil) =>
        GetMaterial(g, null, default, 1, false, -1, clearDepth, clearColor, clearStencil);

    /// <summary>A material of a shader of one's own; <paramref name="args"/> are parameter names, each followed by its value.
    /// </summary>
    public Material GetMaterial(Shader shader, Image? image, params object?[] args)
    {
        string key = shader.Name;
        foreach (object? arg in args)
            key += ":" + string.Create(CultureInfo.InvariantCulture, $"{arg}");
        Dictionary<string, Material> table = GetTable(image);
        if (table.TryGetValue(key, out Material? material))
        {
            material.NotAccessFrame = 0;
            return material;
        }

        if (ShaderManager.GetInstance().Find(shader.Name) is null)
            ShaderManager.GetInstance().Regist(shader);
        material = new Material(shader, image) { key_ = key };
        table.Add(key, material);
        for (int i = 0; i + 1 < args.Length; i += 2)
        {
            if (args[i] is string name && args[i + 1] is { } value)
                material.SetParameter(name, value);
        }

        return material;
    }

    /// <summary>The given material over another picture: what a forced material draws pictures with.</summary>
    public Material GetMaterial(Material material, Image? image)
    {
        Dictionary<string, Material> table = GetTable(image);
        if (table.TryGetValue(material.key_, out Material? copy))
        {
            copy.NotAccessFrame = 0;
            return copy;
        }

        copy = new Material(material, image) { RenderQueueOffset = material.RenderQueueOffset };
        table.Add(material.key_, copy);
        return copy;
    }

    /// <summary>Drops the materials of disposed pictures and, per picture, at most one that has been idle for long. Called once
    /// per draw pass.</summary>
    public void RemoveInvalidMaterials()
    {
        foreach ((Image image, Dictionary<string, Material> table) in materlas_)
        {
            if (image == empty_ || !image.IsDisposed)
            {
                RemoveIdle(table);
                continue;
            }

            foreach (Material material in table.Values)
                material.Dispose();
            disposedImages_.Add(image);
        }

        foreach (Image image in disposedImages_)
            materlas_.Remove(image);
        if (disposedImages_.Count > 0)
            Forget();
        disposedImages_.Clear();
    }

    /// <summary>Disposes and forgets every material; the shaders stay.</summary>
    public void Clear()
    {
        foreach (Dictionary<string, Material> table in materlas_.Values)
        {
            foreach (Material material in table.Values)
                material.Dispose();
        }

        materlas_.Clear();
        Forget();
    }

    private Material Find(Image? image, (int Variant, int Blend, int Queue) request, bool tints, Color blend)
    {
        if (!keys_.TryGetValue(request, out string? key))
        {
            key = ShaderBuilder.GetName(request.Variant);
            if (tints)
                key += ":" + request.Blend.ToString("X8", CultureInfo.InvariantCulture);
            if (request.Queue != 0)
                key += ",q" + request.Queue.ToString("+0;-0", CultureInfo.InvariantCulture);
            keys_.Add(request, key);
        }

        Dictionary<string, Material> table = GetTable(image);
        if (table.TryGetValue(key, out Material? material))
            return material;

        string name = ShaderBuilder.GetName(request.Variant);
        Shader? shader = ShaderManager.GetInstance().Find(name);
        if (shader is null)
        {
            shader = GetMaterial_sb.ToShader();
            ShaderManager.GetInstance().Regist(shader);
        }

        material = new Material(shader, image)
        {
            key_ = key,
            UntiColor = GetMaterial_sb.untiColor,
            RenderQueueOffset = request.Queue,
        };
        table.Add(key, material);
        if (tints)
        {
            material.SetParameter("_BlendAlpha", blend.a);
            material.SetParameter("_BlendColor", blend with { a = 1 });
        }

        return material;
    }

    private Dictionary<string, Material> GetTable(Image? image)
    {
        image ??= empty_;
        if (!materlas_.TryGetValue(image, out Dictionary<string, Material>? table))
            materlas_.Add(image, table = []);
        return table;
    }

    /// <summary>Counts the materials of one picture as idle once more. The walk ends at the first that is removed; the rest wait
    /// for the next pass.</summary>
    private void RemoveIdle(Dictionary<string, Material> table)
    {
        foreach ((string key, Material material) in table)
        {
            material.NotAccessFrame++;
            if (material.NotAccessFrame < (material.UntiColor ? IdleUntintedPasses : IdlePasses))
                continue;
            material.Dispose();
            table.Remove(key);
            Forget();
            return;
        }
    }

    private void Forget()
    {
        lastMaterial_ = null;
        lastImage_ = null;
    }

    /// <summary>The first partial alpha, else the last that is nearly 0, else 1.</summary>
    private static float GetAlpha(ReadOnlySpan<Color> colors)
    {
        float alpha = 1;
        foreach (Color color in colors)
        {
            if (color.a >= 0.99f)
                continue;
            alpha = color.a;
            if (alpha >= 0.01f)
                break;
        }

        return alpha;
    }
}
