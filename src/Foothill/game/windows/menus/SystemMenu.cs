using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Saving, settings, help, high score and the ways out of the game.</summary>
internal sealed class SystemMenu() : DropDownMenu(MenuButton.System)
{
    private static readonly Row[] All =
    [
        new("セーブ", Save, KeepsBar: true),
        new("設定変更", SettingsWindow.Open),
        new("遊び方", static _ => HelpWindow.Open()),
        new("ﾊｲｽｺｱ", static _ => ShowHighScore()),
        new("ﾀｲﾄﾙへ", static _ => Ask(CaptionId.BackToTitle), KeepsBar: true),
        new("ｹﾞｰﾑ終了", static _ => Ask(CaptionId.Quit), KeepsBar: true),
    ];

    /// <summary>Only where the device has no way of its own to end a program is there a row for it.</summary>
    protected override ReadOnlySpan<Row> Rows => Config.DEBUG || MyConfig.IsiOS() ? All : All.AsSpan(..^1);

    public override void Update(SubForm host)
    {
        if (Keys.CheckKeyPulse(Canvas.KEY_SOFT1))
            MenuBar.OpenSite();
        base.Update(host);
    }

    private static void Save(SubForm host)
    {
        if (apdat_.CaptionBeforeSave is not CaptionId.None and var caption)
        {
            ModeMenu = 0;
            CaptionWindow.Open(caption, WindowId.None);
            return;
        }

        SaveAtOnce(host);
    }

    /// <summary>Nothing is left to be asked.</summary>
    public static void SaveAtOnce(SubForm host)
    {
        if (!host.TrySaveGame())
        {
            host.Push(LT("セーブに失敗しました"));
            return;
        }

        ModeMenu = 0;
        CaptionWindow.Open(CaptionId.Saved, WindowId.None);
    }

    /// <summary>What was earned since the last save counts already.</summary>
    private static void ShowHighScore()
    {
        HiScoreSave();
        HighScoreWindow.Open();
    }

    private static void Ask(int question) => CaptionWindow.Open(question, WindowId.SystemMenu);
}
