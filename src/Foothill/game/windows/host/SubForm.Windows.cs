using main;

namespace form;

/// <content>The in-game windows.</content>
public partial class SubForm
{
    [Pending("the menu bar and every window; until then the game says so")]
    private void Update1()
    {
        if (GameForm.ModeForm == 0 && GameForm.ModeMenu == 0)
            return;
        apdat_.startNotice_ = "この画面は準備中です。";
        GameForm.ModeForm = GameForm.ModeMenu = 0;
    }

    [Pending("the windows from 26 on")]
    private static void Update2()
    {
    }

    /// <summary>One step of what moves in the windows.</summary>
    [Pending("the scenes")]
    private static void MainProcess()
    {
        GameForm.KeyAnimeT = (GameForm.KeyAnimeT + 1) % 100000;
        GameForm.FormTime++;
    }

    [Pending("the menu bar and every window")]
    private static void DrawWindows(Graphics g)
    {
    }
}
