using System.Numerics;
using main;

namespace form;

/// <content>The host of the in-game windows, which are numbered by <see cref="GameForm.ModeForm"/>, and of the menu bar. It
/// leaves by itself once there is neither.</content>
public partial class SubForm
{
    private const int SettingsWindow = 9, MapWindow = 16, NewSchoolWindow = 33, AdvertWindow = 80;
    private const int TitleMode = 5;

    private const int ArrowKeys = Canvas.KEY_UP | Canvas.KEY_DOWN | Canvas.KEY_LEFT | Canvas.KEY_RIGHT;

    private bool UpdateHost()
    {
        PlayWindowMusic();
        // Two arrows at once would move a window's cursor in both directions; the map is there for it.
        if (GameForm.ModeForm != MapWindow && BitOperations.PopCount((uint)(canvas_.GetKeyState() & ArrowKeys)) >= 2)
            canvas_.ClearKeyBuffer();

        Update1();
        Update2();
        GameForm.SoftKeyChange();
        SetSoftLabel(GameForm.SoftLabelTemp1, GameForm.SoftLabelTemp2, null, null);
        canvas_.UpdateSoftLabel();
        StepScene();

        if (GameForm.ModeForm != ZenkaiForm)
        {
            formMan_.DrawAllForms();
            ZenkaiForm = GameForm.ModeForm;
        }

        if (GameForm.ModeForm != 0 || GameForm.ModeMenu != 0)
            return true;
        GameForm.SoftLabelTemp1 = GameForm.SoftLabelTemp2 = " ";
        return Pop();
    }

    private void PlayWindowMusic()
    {
        if (GameForm.MainMode == TitleMode)
        {
            if (apdat_.resSound_!.sound[AppData.RESSOUND_SND_BGM01].GetState() != SoundBase.PLAYING)
                apdat_.PlayBgm(AppData.RESSOUND_SND_BGM09);
        }
        else if (GameForm.ModeForm != NewSchoolWindow)
        {
            apdat_.PlayBgm(GameForm.SoundBGM);
        }
    }

    /// <summary>One step; the developer runs through scenes by holding 4, and with 5 at once faster still.</summary>
    private void StepScene()
    {
        int steps = 1;
        if (Config.DEBUG && canvas_.CheckKeyState(Canvas.KEY_4))
        {
            steps = canvas_.CheckKeyState(Canvas.KEY_5) ? 400 : 20;
            GameForm.ModeFormZenkai = -1;
        }

        for (int i = 0; i < steps; i++)
            MainProcess();
    }
}
