using System.IO;
using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>What the program does before anything else: every test starts from the game's own configuration, in Japanese, and
/// none touches the player's files.</summary>
internal static class TestProgram
{
    [ModuleInitializer]
    internal static void Start()
    {
        string folder = Directory.CreateTempSubdirectory("foothill-tests-").FullName;
        global::Engine.Device.DataFolder = folder;
        global::Engine.Device.Preferences.Set("LANGUAGE_EMULATION", "ja-JP");
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, true);

        LoggedErrors.Listen();
        Config.Create(typeof(MyConfig));
        MorivPlugin.Init(Language.JAPANESE, false);
        Encrypter.SetEncryptionKey(KeySettings.ToBytes(Settings.Current.Keys.Record));
        AssetReader.SetSecurity(null, true);
    }
}
