namespace moriv.vanta.graphics;

/// <summary>Every shader used so far, by its name. Main thread only.</summary>
public sealed class ShaderManager
{
    private static ShaderManager? instance_;

    private readonly Dictionary<string, Shader> shaders_ = [];

    private ShaderManager()
    {
    }

    public static ShaderManager GetInstance() => instance_ ??= new ShaderManager();

    /// <summary>The shader of that name, or null: then it is built and registered.</summary>
    public Shader? Find(string name) => shaders_.GetValueOrDefault(name);

    /// <summary>Keeps a shader under its own name, in place of an earlier one.</summary>
    public void Regist(Shader shader) => shaders_[shader.Name] = shader;
}
