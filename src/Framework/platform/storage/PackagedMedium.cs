namespace moriv.vanta.io;

/// <summary>The data shipped with the game. It cannot change: writing and deleting are ignored.</summary>
internal sealed class PackagedMedium : IMedium
{
    public static readonly PackagedMedium Instance = new();

    public byte[]? Read(string name) => AssetReader.GetData(name);

    public void Write(string name, byte[]? data)
    {
    }

    public bool Exists(string name) => AssetReader.Exist(name);

    public void Delete(string name)
    {
    }

    public int GetSize(string name) => Read(name)?.Length ?? -1;

    public string[]? GetFiles() => null;
}
