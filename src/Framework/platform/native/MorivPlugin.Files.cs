using System.IO;
using BuildConfig = moriv.common.cfg.Config;

namespace moriv.vanta.native;

/// <content>Files outside the game's own folders, and the pictures it takes of itself.</content>
public static partial class MorivPlugin
{
    private static string TmpCaptureFolder => Storage.DataPath + "/tmp/capture";

    public static bool FileExists(string path) =>
        MainThread.Ask(() => UsesDevice ? Device.Call<bool>("fileExists", path) : File.Exists(path));

    /// <summary>The whole file, none when it is missing.</summary>
    public static byte[]? ReadFile(string path) => MainThread.Ask(() =>
    {
        if (!FileExists(path))
            return null;
        return UsesDevice ? Device.Call<byte[]>("readFile", path) : File.ReadAllBytes(path);
    });

    /// <summary>Stores data among the player's own files. In the name, "{date}" stands for the moment; a name without a point
    /// is only the extension. <paramref name="save"/> gets the final name, or null when nothing was stored.</summary>
    public static bool SaveToSd(string file, byte[] data, out string? save)
    {
        save = MainThread.Ask(() =>
        {
            string name = CaptureName(file);
            if (UsesDevice)
                return Device.Call<bool>("saveToSd", name, data) ? name : null;
            if (BuildConfig.VANTA_EDITOR)
                WriteCapture(Storage.DataPath + "/sd", name, data);
            return null;
        });
        return save is not null;
    }

    public static bool SaveToSd(string file, byte[] data) => SaveToSd(file, data, out _);

    /// <summary>Keeps a development capture; only the editor stores it, and never reports a name.</summary>
    public static bool SaveToTmpCaptureDirectory(string file, byte[] data, out string? save)
    {
        save = null;
        MainThread.Run(() =>
        {
            if (BuildConfig.VANTA_EDITOR)
                WriteCapture(TmpCaptureFolder, CaptureName(file), data);
        });
        return false;
    }

    public static void DeleteTmpCaptureDirectory() => MainThread.Run(() =>
    {
        if (BuildConfig.VANTA_EDITOR && Directory.Exists(TmpCaptureFolder))
            Directory.Delete(TmpCaptureFolder, true);
    });

    /// <summary>The name with the moment filled in, and without the separators that would lead into another folder.</summary>
    internal static string CaptureName(string file)
    {
        var now = JCalendar.GetInstance();
        string stamp = $"{now.Get(JCalendar.YEAR):D4}{now.Get(JCalendar.MONTH) + 1:D2}{now.Get(JCalendar.DAY_OF_MONTH):D2}"
            + $"-{now.Get(JCalendar.HOUR_OF_DAY):D2}{now.Get(JCalendar.MINUTE):D2}{now.Get(JCalendar.SECOND):D2}";
        string name = file.Contains('.') ? file : $"{stamp}.{file}";
        return name.Replace("{date}", stamp).Replace("/", "").Replace("\\", "");
    }

    private static void WriteCapture(string folder, string name, byte[] data)
    {
        Directory.CreateDirectory(folder);
        string path = folder + "/" + name;
        File.WriteAllBytes(path, data);
        Log.Info(path);
    }
}
