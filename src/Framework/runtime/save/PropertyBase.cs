namespace moriv.vanta.util;

/// <summary>A node of the save-data tree: up to five arrays, one for each kind of value.</summary>
public abstract class PropertyBase
{
    public const int TYPE_PRO = 0;
    public const int TYPE_INT = 1;
    public const int TYPE_LNG = 2;
    public const int TYPE_STR = 3;
    public const int TYPE_BIN = 4;
    public const int TYPE_END = 5;

    private static readonly string[] Tags = ["pro", "int", "lng", "str", "bin"];

    /// <summary>The byte blocks, each of which may be null; null when the node has none.</summary>
    public byte[]?[] bins = null!;

    public static int GetTypeNum() => TYPE_END;

    public static string? GetTypeTag(int type) => type is >= 0 and < TYPE_END ? Tags[type] : null;

    public abstract byte[] ToByteArray();

    /// <summary>An equal, independent <see cref="Property"/>.</summary>
    public abstract Property ToProperty();
}
