using System.Numerics;
using main;

namespace form;

/// <content>The host of the in-game windows, which are numbered by <see cref="GameForm.ModeForm"/>, and of the menu bar. It
/// leaves by itself once there is neither.</content>
public partial class SubForm
{
    private const int ArrowKeys = Canvas.KEY_UP | Canvas.KEY_DOWN | Canvas.KEY_LEFT | Canvas.KEY_RIGHT;

    /// <summary>A pinch begins with a touch, which would press what lies under the pointer.</summary>
    public override bool TakesWheel => false;

    public override object Screen => type_ == TYPE_DEFAULT && GameForm.ModeForm is WindowId.Conversation or WindowId.Scene
        ? Talk : (this, GameForm.ModeForm, GameForm.ModeMenu, WindowTable.Current?.LayoutPage);

    public override bool ActsAtOnce => type_ == TYPE_DEFAULT && WindowTable.Current is { ActsAtOnce: true };

    /// <summary>Where no soft key leads back, a question takes its last answer.</summary>
    public override bool ProcessBackKey()
    {
        if (type_ is TYPE_DIALOG or TYPE_NO_MYMENU)
        {
            select_ = selectButtons_.Length - 1;
            canvas_.KeyClick(Canvas.KEY_SELECT);
        }
        else if (type_ == TYPE_DEFAULT)
        {
            WindowTable.Current?.TurnAway();
        }

        return true;
    }

    private bool UpdateHost()
    {
        PlayWindowMusic();
        // Two arrows at once would move a window's cursor in both directions; the map is there for it.
        if (GameForm.ModeForm != WindowId.Map && BitOperations.PopCount((uint)(canvas_.GetKeyState() & ArrowKeys)) >= 2)
            canvas_.ClearKeyBuffer();

        int opened = GameForm.ModeForm;
        Update1();
        // The key that opened a window must not act in it as well.
        if (GameForm.ModeForm == opened)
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
        if (GameForm.MainMode == PlayMode.Title)
        {
            if (apdat_.resSound_!.sound[AppData.RESSOUND_SND_BGM01].GetState() != SoundBase.PLAYING)
                apdat_.PlayBgm(AppData.RESSOUND_SND_BGM09);
        }
        else if (GameForm.ModeForm != WindowId.NewSchool)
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
