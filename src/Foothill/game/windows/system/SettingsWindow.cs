using main;
using surface;
using static form.GameForm;
using static form.MyFormBase;
using static form.SubForm;

namespace form;

/// <summary>Drawing quality, speed and the two volumes; the host's <c>select_</c> is the row. A change acts at once. The volumes
/// are stored on leaving, the other two with the game.</summary>
internal sealed class SettingsWindow : GameWindow
{
    private static readonly (string First, string Second)[] Help =
    [
        ("速度優先にすると一部の演出や", "表示が削除されます"),
        ("ゲームの動作速度を変更します", "ｹﾞｰﾑをｸﾘｱすると変更できます"),
        ("ゲーム中のボリュームを", "設定します"),
        ("ゲーム中のボリュームを", "設定します"),
    ];

    public override bool HandlesBack => true;

    public override bool ActsAtOnce => true;

    public static void Open(SubForm host)
    {
        host.select_ = StatusY = 0;
        ModeForm = WindowId.Settings;
    }

    public override void Update(SubForm host)
    {
        // What lies behind the window is drawn anew. The quality is only stored: pictures choose their filter themselves.
        ModeFormZenkai = -1;
        Cursor.Wrap(ref host.select_, CONFIG_NAMES.Length);

        int row = host.select_, shown = Shown(host, row);
        if (!IsLocked(row) && Cursor.TurnToEnd(ref shown, CONFIG_VALUE_MAX[row]))
            host.SetTouchValue(CONFIG_VALUES[row], Flip(row, shown));

        if (Cursor.Back())
        {
            // Settings that can't be stored still hold until the program ends.
            AppData.GetInstance().TrySaveSystem();
            ModeForm = WindowId.None;
        }
    }

    public override void Draw(SubForm host, Graphics g)
    {
        SubForm.errorFunc_ = 20900;
        GameForm.DrawWindow(g, 210, 169, 0, LT("設定変更"));
        DrawBox(g, 21, 62, 219, 164);

        SubForm.errorFunc_ = 20902;
        for (int row = 0; row < CONFIG_NAMES.Length; row++)
            DrawRow(host, g, row, 73 + 24 * row);

        string? trouble = host.select_ is CONFIG_BGM or CONFIG_SE ? Engine.Mixer.Trouble : null;
        (string first, string second) = trouble is null ? Help[host.select_] : ("音が出ません。", Language.Verbatim(trouble));
        g.Left(LT(first), 34, 168, WindowColours.Dark, 184);
        if (host.select_ != CONFIG_SPEED || IsLocked(CONFIG_SPEED))
        {
            bool isWarning = host.select_ == CONFIG_SPEED || trouble is not null;
            g.Left(LT(second), 34, 186, isWarning ? Graphics.GetColorOfRGB(200, 0, 0) : WindowColours.Dark, 184);
        }

        SubForm.errorFunc_ = 20999;
    }

    /// <summary>The fast speed is the reward for a game played to its end.</summary>
    private static bool IsLocked(int row) =>
        row == CONFIG_SPEED && AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_OPEN_HIGHSPEED] == 0;

    private static int Shown(SubForm host, int row) => Flip(row, host.GetTouchValue(CONFIG_VALUES[row], 0));

    /// <summary>Turns a stored value into its place on the row, and back.</summary>
    private static int Flip(int row, int value) => CONFIG_VALUE_REVERSE[row] ? (value + 1) % 2 : value;

    private static void DrawRow(SubForm host, Graphics g, int row, int y)
    {
        string[]? choices = CONFIG_VALUE_NAMES[row];
        if (host.select_ == row)
            Cursor.DrawBar(g, 28, y - 1, Jp && choices is not null ? 38 : 56);
        GameView.AddTouch(g, GameView.ID_KEYDOWN, 20, y - 6, 65, 24, GameView.VALUE_SELECT | row,
            TouchOption.Create().Margin(140, 0, 0, 0));
        g.Left(CONFIG_NAMES[row], 29, y, WindowColours.Dark, choices is null ? 44 : 54);
        if (choices is null)
            DrawVolume(g, row, y, Shown(host, row));
        else
            DrawChoices(host, g, row, y, choices);
    }

    private static void DrawChoices(SubForm host, Graphics g, int row, int y, string[] choices)
    {
        var data = AppData.GetInstance();
        for (int choice = 0; choice < choices.Length; choice++)
        {
            int centre = 121 + 57 * choice;
            bool isGrey = choice == 0 && IsLocked(row);
            if (choice == Shown(host, row))
                Cursor.DrawBar(g, centre - 27, y - 1, 54);
            g.Centre(choices[choice], centre, y, isGrey ? WindowColours.Grey : WindowColours.Dark, 54);

            (int left, int width, int beyond) = choice == 0 ? (85, 66, 0) : (149, 70, 170);
            int stored = isGrey ? 0 : Flip(row, choice);
            GameView.AddTouch(g, GameView.ID_KEYDOWN, left, y - 6, width, 24, CONFIG_VALUES[row] | stored,
                TouchOption.Create().ExtendValues(GameView.VALUE_SELECT | row).Margin(0, beyond, 0, 0));
        }

        int sway = host.loopCounter_ % 20 / 5;
        data.resCom_!.DrawSeb(g, 87 - sway, y + 4, AppData.RESCOM_SEB_BARW, PageArrows.LeftFrame);
        data.resCom_.DrawSeb(g, 206 + sway, y + 4, AppData.RESCOM_SEB_BARW, PageArrows.RightFrame);
    }

    private static void DrawVolume(Graphics g, int row, int y, int level)
    {
        int select = GameView.VALUE_SELECT | row;
        g.Right(level.ToString(), 82, y, WindowColours.Dark);
        GameView.AddTouch(g, GameView.ID_MINUS, 89, y - 6, 25, 24, select,
            TouchOption.Create().ExtendValues(GameView.VALUE_KEY | Canvas.KEYID_LEFT).Margin(30, 0, 0, 0));
        GameView.AddTouch(g, GameView.ID_PLUS, 186, y - 6, 33, 24, select,
            TouchOption.Create().ExtendValues(GameView.VALUE_KEY | Canvas.KEYID_RIGHT).Margin(0, 207, 0, 0));
        // The hand means the nearest place of the knob; they lie 12 pixels apart.
        GameView.AddTouch(g, GameView.ID_TRACKBAR, 119, y - 6, 62, 24, CONFIG_VALUES[row],
            TouchOption.Drag(115 + g.GetOriginX(), g.GetOriginY(), 72, 0, CONFIG_VALUE_MAX[row], 0, TouchOption.FLAG_MAX_PRIORITY)
                .ExtendValues(select));
    }
}
