namespace moriv.vanta.ui;

/// <summary>The one application object: turns the machine's callbacks into the game's life-cycle and frames.</summary>
public abstract partial class IApplication
{
    private static IApplication instance_ = null!;

    /// <summary>The application object; there is one from the start of the program on.</summary>
    public static IApplication GetCurrentApp() => instance_;

    protected void Init(IApplication app) => instance_ = app;
}
