using form;
using main;
using Tests.game.sim;

namespace Tests.game.shell;

/// <summary>What a run of the game leaves in static fields.</summary>
public static class ProgramState
{
    /// <summary>Lets the next game in this process start as in a new one. Its files stay.</summary>
    public static void Forget()
    {
        global::online.Starter.Forget();
        Canvas.GetInstance().SetSurfaceManager(null);
        Offscreen.DisposeAll();
        GameState.AtStart.Restore();
        AppData.Forget();
        FormManager.Forget();
        IApplication.Forget();
        Image.asyncImageTime_ = 0;
        RecordStore.SetResourceFiles(null);
        Graphics.SetAutoTextLayout(false);
        Language.Forget();
        moriv.vanta.system.lineup.ui.LineupManager.Forget();
        LineupForm.Forget();
        ConnectForm.Forget();
        system.tapjoy.ui.Tapjoy.Forget();
    }
}
