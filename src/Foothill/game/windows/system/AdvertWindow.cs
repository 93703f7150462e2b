using online;
using static form.GameForm;

namespace form;

/// <summary>Holds the game, showing nothing and taking no key, while the host's worker shows the yearly advert.</summary>
internal sealed class AdvertWindow : GameWindow
{
    /// <summary>Whether this build shows adverts at all.</summary>
    public static bool IsOn => GameDefines.ADMOBGOOLE_ENABLE;

    public override bool HandlesBack => true;

    /// <summary>A film in every second year, which needs no waiting; in the others an advert that fills the screen.</summary>
    public static void Open()
    {
        if (Today.Year % 2 == 0)
            system.form.TapjoyForm.ShowMovieAd();
        else if (IsOn)
            ModeForm = WindowId.Advert;
    }

    /// <summary>The worker closes the window.</summary>
    public override void Update(SubForm host)
    {
        if (!IsOn)
            ModeForm = WindowId.None;
        else if (host.th_ is null)
            (host.th_ = new JThread(host)).Start();
    }

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
