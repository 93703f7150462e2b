using System;
using System.IO;
using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>What the program does before anything else, so that a test never touches the player's own files and runs in
/// Japanese on every machine.</summary>
internal static class TestProgram
{
    [ModuleInitializer]
    internal static void NameDataFolder()
    {
        string folder = Directory.CreateTempSubdirectory("foothill-tests-").FullName;
        global::Engine.Device.DataFolder = folder;
        global::Engine.Device.Preferences.Set("LANGUAGE_EMULATION", "ja-JP");
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, true);
    }
}
