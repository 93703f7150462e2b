using form;

namespace online;

/// <summary>What the online edition has to know of the game's screens, so as not to get in their way.</summary>
internal static class GameScreens
{
    /// <summary>The records are read, and no worker of the boot touches them any more.</summary>
    public static bool HasBooted => Forms?.GetDownForm() is TitleForm or GameForm;

    /// <summary>The title screen, while it takes input.</summary>
    public static TitleForm? Title => Forms?.GetTopForm() is TitleForm title && title.IsAlive() ? title : null;

    private static FormManagerBase? Forms => IApplication.GetCurrentApp() is main.Main game ? game.GetFormManager() : null;

    public static bool Shows(FormBase form) => Forms?.GetFormIndex(form) >= 0;
}
