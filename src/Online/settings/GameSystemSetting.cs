using System.IO;
using Engine.Scenes;

namespace online;

/// <summary>The settings that ship with the program as INI texts.</summary>
public static class GameSystemSetting
{
    /// <summary>The folder for settings of the player's own, ending in "/".</summary>
    public static string? PersistentPath { get; private set; }

    /// <summary>Null until it has been read.</summary>
    public static VersionSetting? VersionSetting { get; private set; }

    public static void InitConfigs()
    {
        PersistentPath = GameSystemInfo.PersistentDataPath + "/Config/";
        Directory.CreateDirectory(PersistentPath);
        Debug.Log(PersistentPath);
        ParseVersionSetting();
    }

    public static void ParseVersionSetting()
    {
        VersionSetting = new VersionSetting();
        VersionSetting.LoadSettings();
    }
}

/// <summary>A file of settings.</summary>
public abstract class PreferSetting
{
    public string FileName { get; set; } = "";

    /// <summary>Its path among the resources.</summary>
    public string FullPath { get; set; } = "";

    public abstract void LoadSettings();

    public abstract void SaveSettings();
}

/// <summary>The version of the shipped resources.</summary>
public class VersionSetting : PreferSetting
{
    public VersionSetting()
    {
        FileName = "Version";
        FullPath = "GameSetting/" + FileName;
    }

    public string SectionVal { get; set; } = "Version";

    public string? Version { get; set; }

    /// <summary>Without the file the version stays as it is.</summary>
    public override void LoadSettings()
    {
        if (Globals.Instance.MResourceManager.Load(FullPath) is not TextResource file)
        {
            Debug.Log($"[VersionSetting:]Cannot find the file {FullPath} in the Resources directory.");
            return;
        }

        IniFileIO.OpenBuffer(file.Bytes);
        Version = IniFileIO.ReadString(SectionVal, "Version") ?? "";
        IniFileIO.Close();
    }

    /// <summary>What ships with the program is never written.</summary>
    public override void SaveSettings()
    {
    }
}
