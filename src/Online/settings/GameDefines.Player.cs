using System.IO;
using System.Text;

namespace online;

/// <content>The player's settings and the file that keeps them: a value a line, in the order in which the versions of the game
/// added them.</content>
public static partial class GameDefines
{
    public const int ConfigFileVersion = 4;

    public static string ConfigFilename = "/configure.set";

    public static bool Setting_IsAutoLogin = true;
    public static bool Setting_IsGuest;
    public static string Setting_LoginName = "";
    public static string Setting_LoginPass = "";
    public static string Setting_LogingServer = "";
    public static string Setting_LGServerID = "";
    public static string Setting_GameServerID = "";
    public static int Setting_ScreenQuality = 1;
    public static bool Setting_Gravity;
    public static int Setting_MusicVol = 50;
    public static int Setting_SoundVol = 50;
    public static int Setting_Language;
    public static bool Setting_SkipCopyCameraTrack = true;
    public static bool Setting_ShakeEnable = true;
    public static bool Setting_ChattingAutoScroll = true;

    private static string ConfigFile => persistentDataPath + ConfigFilename;

    /// <summary>Reads the settings. From the first line that is missing or wrong on, they stay as they are.</summary>
    public static void ReadConfigFile()
    {
        try
        {
            using var file = new StreamReader(ConfigFile, Encoding.UTF8);
            int version = int.Parse(Line());
            Setting_IsAutoLogin = bool.Parse(Line());
            Setting_IsGuest = bool.Parse(Line());
            Setting_LoginName = Line();
            Setting_LoginPass = CryptHelper.AESDecrypt(Line());
            Setting_LGServerID = Line();
            Setting_GameServerID = Line();
            Setting_ScreenQuality = int.Parse(Line());
            Setting_Gravity = bool.Parse(Line());
            Setting_MusicVol = int.Parse(Line());
            Setting_SoundVol = int.Parse(Line());
            Setting_Language = int.Parse(Line());
            if (version >= 2)
                Setting_SkipCopyCameraTrack = bool.Parse(Line());
            if (version >= 3)
                Setting_ShakeEnable = bool.Parse(Line());
            if (version >= 4)
                Setting_ChattingAutoScroll = bool.Parse(Line());

            string Line() => file.ReadLine() ?? throw new EndOfStreamException("The file ends early.");
        }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException)
        {
            // The first start: the settings are as they came.
        }
        catch (Exception error)
        {
            Debug.LogWarning("Open config file failed, Exception:" + error.Message);
        }
    }

    /// <summary>Writes the settings as a whole: a failure leaves the old file.</summary>
    public static void WriteConfigFile()
    {
        try
        {
            object[] lines =
            [
                ConfigFileVersion,
                Setting_IsAutoLogin,
                Setting_IsGuest,
                OneLine(Setting_LoginName),
                CryptHelper.AESEncrypt(Setting_LoginPass),
                OneLine(Setting_LGServerID),
                OneLine(Setting_GameServerID),
                Setting_ScreenQuality,
                Setting_Gravity,
                Setting_MusicVol,
                Setting_SoundVol,
                Setting_Language,
                Setting_SkipCopyCameraTrack,
                Setting_ShakeEnable,
                Setting_ChattingAutoScroll,
            ];
            Engine.AtomicFile.Write(ConfigFile, Encoding.UTF8.GetBytes(string.Join('\n', lines) + "\n"));
        }
        catch (Exception error)
        {
            Debug.LogError("Write config file failed, Exception:" + error.Message);
        }
    }

    /// <summary>Names come from the servers. A line break in one would move every later setting.</summary>
    private static string OneLine(string? text) => (text ?? "").Replace("\r", "").Replace("\n", "");
}
