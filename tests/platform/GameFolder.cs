using System.IO;

namespace Tests.platform;

/// <summary>An empty data folder and the game's own configuration, for as long as a test runs.</summary>
public sealed class GameFolder : IDisposable
{
    public GameFolder()
    {
        Directory.CreateDirectory(Path);
        Config.Create(typeof(MyConfig));
        Storage.DataPath = global::Engine.Device.DataFolder = Path;
        MorivPlugin.Init(Language.JAPANESE, false);
        Encrypter.SetEncryptionKey(KeySettings.ToBytes(Settings.Current.Keys.Record));
        RecordStore.SetResourceFiles(null);
        RecordStore.Setup();
    }

    public string Path { get; } =
        System.IO.Path.Combine(System.IO.Path.GetTempPath(), "foothill-" + Guid.NewGuid().ToString("N"));

    public void Dispose()
    {
        Storage.DataPath = null;
        Directory.Delete(Path, true);
    }
}
