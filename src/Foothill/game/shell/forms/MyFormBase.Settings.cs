using main;
using surface;

namespace form;

/// <content>Touch values: what touch areas read and change on the top form. The kind is in the high 16 bits, an index or a small
/// value in the low ones. The settings are the same on every form; a form with kinds of its own asks here for the rest.
/// </content>
public abstract partial class MyFormBase
{
    /// <summary>A kind and a value in one number.</summary>
    public static int Tv(int type, int value) => type | (value & 0xffff);

    public override int GetTouchValue(int type, int index)
    {
        int kind = KindOf(type);
        switch (kind)
        {
            case GameView.VALUE_KEY or GameView.VALUE_NO:
                return 0;
            case GameView.VALUE_QUALITY:
                return apdat_.save_!.ints[AppData.SAVEI_QUALITY2];
            case GameView.VALUE_GAMESPEED:
                return apdat_.save_!.ints[AppData.SAVEI_GAME_SPEED];
            case GameView.VALUE_BGM_VOLUME:
                return apdat_.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL];
            case GameView.VALUE_SE_VOLUME:
                return apdat_.sysSave_.ints[AppData.SYSSAVEI_SE_LEVEL];
            case GameView.VALUE_CURRENCY:
                return apdat_.sysSave_.ints[AppData.SYSSAVEI_CURRENCY];
            case GameView.VALUE_ORIENTATION:
                return apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION];
            default:
                ReportUnknown("getTouchValue", kind);
                return 0;
        }
    }

    /// <summary>Applies a setting at once; storing the records is up to the caller.</summary>
    public override void SetTouchValue(int type, int value)
    {
        int kind = KindOf(type);
        switch (kind)
        {
            case GameView.VALUE_KEY:
                canvas_.KeyClick(1 << value);
                break;
            case GameView.VALUE_QUALITY:
                apdat_.save_!.ints[AppData.SAVEI_QUALITY2] = value;
                canvas_.SetLinearFilterEnable(value == 1);
                GameForm.ModeFormZenkai = -1;
                formMan_.DrawAllForms();
                break;
            case GameView.VALUE_GAMESPEED:
                apdat_.save_!.ints[AppData.SAVEI_GAME_SPEED] = value;
                break;
            case GameView.VALUE_BGM_VOLUME:
                SetLevel(AppData.SYSSAVEI_BGM_LEVEL, SoundPlayer.TYPE_BGM, value);
                break;
            case GameView.VALUE_SE_VOLUME:
                if (SetLevel(AppData.SYSSAVEI_SE_LEVEL, SoundPlayer.TYPE_SE, value))
                    apdat_.PlaySe(AppData.RESSOUND_SND_SE00);
                break;
            case GameView.VALUE_CURRENCY:
                apdat_.sysSave_.ints[AppData.SYSSAVEI_CURRENCY] = value;
                formMan_.DrawAllForms();
                break;
            case GameView.VALUE_ORIENTATION:
                SetOrientation(value);
                break;
            default:
                ReportUnknown("setTouchValue", kind);
                break;
        }
    }

    protected static int KindOf(int type) => type & ~0xffff;

    /// <summary>Brings a kind of sound to a level from 0, silent, to 5.</summary>
    protected static void ApplyLevel(int soundType, int level)
    {
        var player = SoundPlayer.GetInstance();
        player.SetVolume(soundType, level * Main.LevelVolume);
        player.SetMute(soundType, level == 0);
    }

    /// <summary>False when the level is that already.</summary>
    private bool SetLevel(int place, int soundType, int level)
    {
        if (apdat_.sysSave_.ints[place] == level)
            return false;
        apdat_.sysSave_.ints[place] = level;
        ApplyLevel(soundType, level);
        SoundPlayer.GetInstance().ReflectVolumeAndMute();
        return true;
    }

    /// <summary>-1 follows the device; anything else keeps the screen as it is now.</summary>
    private void SetOrientation(int value)
    {
        apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION] = value;
        app_.SetOrientation(value == -1 ? -1 : app_.GetOrientation());
        GameForm.ModeFormZenkai = -1;
        formMan_.DrawAllForms();
        canvas_.GetSurfaceManager()?.CheckScreenRotation(true);
    }

    private static void ReportUnknown(string operation, int kind)
    {
        if (Config.PRINT)
            throw new ArgumentException($"{operation}() : not found value type ({kind})");
    }
}
