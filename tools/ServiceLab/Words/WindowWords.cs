using System.Linq;
using form;
using main;
using Tests.game.sim;
using Tests.game.windows;

namespace ServiceLab.Words;

/// <summary>The windows of the game. Each opens in the same new school, which goes on when the window has closed.</summary>
internal static class WindowWords
{
    public static readonly Word[] All =
        [.. WindowCases.All.Select(window => new Word(window.Name, "", () => Lab.Play(() => Show(window))))];

    private static GameState? founded_;

    private static void Show(WindowCase window)
    {
        if (founded_ is null)
        {
            Lab.LeaveSchool();
            FoundOpen();
            founded_ = new GameState();
        }
        else
        {
            Return(founded_);
        }

        Open(window.Open);
        Frames(window.Wait);
        HoldClock(false);
    }

    /// <summary>Whatever is on the screen: another window, a friend's school or the title.</summary>
    private static void Return(GameState school)
    {
        var data = AppData.GetInstance();
        data.EndVisit();
        AppData.currentSaveSlot_ = 0;
        data.NewGame("");
        school.Restore();
        // The pictures that are loaded are no part of the state.
        Array.Fill(GameForm.IndexImgEvent, -1);
        FormManager.GetInstance().SetPrintForm(null);
        FormManager.GetInstance().ChangeCurrentForm(data.frmGame_, false);
        CloseAll();
    }
}
