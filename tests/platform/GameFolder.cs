using System.IO;

namespace Tests.platform;

/// <summary>An empty data folder and the game's own configuration, for as long as a test runs. The test may also pack files
/// of its own: afterwards the game's are back.</summary>
public sealed class GameFolder : IDisposable
{
    private readonly string dataFolder_ = global::Engine.Device.DataFolder;
    private readonly PackagedFiles packaged_ = AssetReader.Files;

    public GameFolder()
    {
        // The language of the tests is a preference in the folder that is about to be replaced.
        JLocale.GetDefault();
        Directory.CreateDirectory(Path);
        Config.Create(typeof(MyConfig));
        Storage.DataPath = global::Engine.Device.DataFolder = Path;
        MorivPlugin.Init(Language.JAPANESE, false);
        Encrypter.SetEncryptionKey(KeySettings.ToBytes(Settings.Current.Keys.Record));
        // What a test packs is not scrambled.
        AssetReader.SetSecurity(null, false);
        RecordStore.SetResourceFiles(null);
        RecordStore.Setup();
    }

    public string Path { get; } =
        System.IO.Path.Combine(System.IO.Path.GetTempPath(), "foothill-" + Guid.NewGuid().ToString("N"));

    public void Dispose()
    {
        Storage.DataPath = null;
        global::Engine.Device.DataFolder = dataFolder_;
        AssetReader.Files = packaged_;
        AssetReader.SetSecurity(null, true);
        Directory.Delete(Path, true);
    }
}
