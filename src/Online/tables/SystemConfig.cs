using System.IO;
using System.Text;
using Engine.Scenes;

namespace online;

/// <summary>A data table, whose file is named like its class.</summary>
public abstract class ConfigBase
{
    /// <summary>Takes the rows of a document; false when it is not this table's, or has none.</summary>
    public abstract bool Load(DataElement root);
}

/// <summary>Reads each data table at its first request and keeps it. A table is tried once: after a failure, later requests get
/// it with the rows that it has.</summary>
public class SystemConfig : SystemModule
{
    private readonly Dictionary<string, ConfigBase> _configs = [];

    public static string UTF8ByteArrayToString(byte[] bytes) => Encoding.UTF8.GetString(bytes);

    public static byte[] StringToUTF8ByteArray(string text) => Encoding.UTF8.GetBytes(text);

    /// <summary>Null when this request found a document that the table refuses, or none on the web.</summary>
    public T? GetConfig<T>() where T : ConfigBase, new()
    {
        string key = typeof(T).Name;
        return _configs.ContainsKey(key) || AddConfig<T>(key) ? (T)_configs[key] : null;
    }

    /// <summary>Reads a table from a file of any name; false also when there is such a table already.</summary>
    public bool AddConfig<T>(string fileName) where T : ConfigBase, new()
    {
        var table = new T();
        return _configs.TryAdd(typeof(T).Name, table) && LoadConfig(fileName) is { } root && table.Load(root);
    }

    /// <summary>The document of a table; null when the web does not deliver it. A packaged file that is missing, and any text
    /// that is not XML, are logged and fail.</summary>
    public DataElement? LoadConfig(string fileName)
    {
        try
        {
            bool fromWeb = GameDefines.UseConfigWebPath && !GameDefines.InNoUsingWebPath(fileName);
            return (fromWeb ? Download(fileName) : ReadPackaged(fileName)) is { } xml ? DataElement.Parse(xml) : null;
        }
        catch (Exception error)
        {
            Debug.LogError($"Load {fileName} config error:{error.Message} {error.StackTrace}");
            throw;
        }
    }

    // Tables are read when they are asked for and hold nothing but memory, so the life-cycle has no work.

    public override bool Initialize() => true;

    public override void Dispose()
    {
    }

    public override void Run(object? startInfo)
    {
    }

    public override void Update()
    {
    }

    public override void Draw()
    {
    }

    private static string ReadPackaged(string fileName) =>
        Globals.Instance.MResourceManager.Load(GameDefines.ConfigPath + "/" + fileName) is TextResource file
            ? file.Text
            : throw new FileNotFoundException("There is no such table.", fileName);

    private static string? Download(string fileName)
    {
        string url = GameDefines.ConfigWebPath + fileName + ".xml";
        byte[]? bytes = Globals.Instance.MResourceManager.WWWLOADER!.DownLoadByte(url, out _);
        return bytes is null ? null : UTF8ByteArrayToString(bytes);
    }
}
