using System.Linq;
using System.Text;
using main;
using moriv.vanta.system.lineup.ui;
using online;
using surface;

namespace form;

/// <summary>The maker's news: a list of pages and applications that comes with the game, three rows at a time. Where a link
/// cannot be followed at once, the player is asked first.</summary>
public partial class LineupForm : MyFormBase
{
    public const int STATE_SELECT = 0, STATE_DIALOG = 1;
    public const int ACTION_NONE = 0, ACTION_SITE = 1, ACTION_DOWNLOAD = 2;

    private const int FormId = 1;
    private const int SHOW_MAX = 3;
    private const string RowsFile = "lineup.txt";

    private static readonly string[] FILENAMES = ["lineup_window.png", "lineup_parts.png"];

    /// <summary>The soft keys of each state.</summary>
    private static readonly (int Left, int Right)[] softLabels_ =
        [(AppData.SOFT_NONE, AppData.SOFT_MODORU), (AppData.SOFT_NONE, AppData.SOFT_MODORU)];

    // Loaded once, for as long as the program runs.
    private static Image?[] images_ = [];
    private static Image?[] icons_ = [];
    private static LineupObj[]? lineup_;

    private int state_;
    private int focus_;

    /// <summary>The first row that shows.</summary>
    private int scroll_;

    /// <summary>Counts through the two pictures of what blinks.</summary>
    private int animFrame1_;

    private int animFrame2_;

    public LineupForm() : base(FormId)
    {
    }

    private static LineupObj[] Rows => lineup_ ?? [];

    /// <summary>There every link leads to a page that asks for itself.</summary>
    private static bool OpensAtOnce => Config.APPLI_TYPE == Config.APPLITYPE_ANDROID;

    private int FocusedAction => Rows.ElementAtOrDefault(focus_)?.action_ ?? ACTION_NONE;

    public override string ToString() => "LineupForm:" + state_;

    /// <summary>Reads pictures and rows; a failure leaves what was read before it.</summary>
    public static void Load() => LineupManager.WithArchive(static archive =>
    {
        images_ = Array.ConvertAll(FILENAMES, name => Image.Load(archive.GetData(name)!));
        lineup_ = ReadRows(archive.GetData(RowsFile)!);
        icons_ = new Image[lineup_.Select(row => row.icon_).DefaultIfEmpty().Max() + 1];
        foreach (LineupObj row in lineup_)
            icons_[row.icon_] ??= Image.Load(archive.GetData($"{row.icon_}.png")!);
    });

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget() => (images_, icons_, lineup_) = ([], [], null);

    public override bool Init()
    {
        base.Init();
        focus_ = scroll_ = animFrame1_ = animFrame2_ = 0;
        ChangeState(STATE_SELECT);
        if (lineup_ is null)
            Load();
        return true;
    }

    public override bool Finish() => true;

    public void ChangeState(int state)
    {
        SetSoftLabel(softLabels_[state].Left, softLabels_[state].Right);
        state_ = state;
    }

    public override bool Update()
    {
        base.Update();
        KeepMusicPlaying();
        GameForm.ModeFormZenkai = -1;
        animFrame1_ = (animFrame1_ + 1) % (2 * BlinkFrames);
        animFrame2_ = Next(animFrame2_);

        if (state_ == STATE_SELECT)
            ScrollControl(Rows.Length, SHOW_MAX);
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            Choose();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            if (state_ == STATE_SELECT)
                return Pop();
            ChangeState(STATE_SELECT);
        }

        formMan_.DrawAllForms();
        return true;
    }

    /// <summary>The arrow keys move the focus, round the ends.</summary>
    public void ScrollControl(int num, int showMax)
    {
        if (num < 1)
            return;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            focus_ = (focus_ - 1 + num) % num;
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            focus_ = (focus_ + 1) % num;
        ScrollUpdate(num, showMax);
    }

    public void ScrollUpdate(int num, int showMax) => ScrollUpdate(num, showMax, focus_);

    /// <summary>Scrolls no further than it takes to show a row, and never past the last one.</summary>
    public void ScrollUpdate(int num, int showMax, int value)
    {
        if (num >= 1)
            scroll_ = Math.Min(Math.Clamp(scroll_, value - showMax + 1, value), Math.Max(num - showMax, 0));
    }

    public override int GetTouchValue(int type, int index) => KindOf(type) switch
    {
        GameView.VALUE_SCROLL => scroll_,
        GameView.VALUE_SELECT => focus_,
        var kind => base.GetTouchValue(kind, index),
    };

    public override void SetTouchValue(int type, int value)
    {
        if (KindOf(type) == GameView.VALUE_SCROLL)
            scroll_ = value;
        else if (KindOf(type) == GameView.VALUE_SELECT)
            focus_ = value;
        else
            base.SetTouchValue(type, value);
    }

    /// <summary>A line is icon, action, product id, and perhaps text and link, separated by TAB.</summary>
    private static LineupObj[] ReadRows(byte[] file) =>
        Array.ConvertAll(StringUtil.Split(Encoding.UTF8.GetString(file).Trim(), "\n"), line =>
        {
            string[] pieces = StringUtil.Split(line, "\t");
            return new LineupObj(int.Parse(pieces[0]), int.Parse(pieces[1]), int.Parse(pieces[2]),
                pieces.ElementAtOrDefault(3) ?? "", pieces.ElementAtOrDefault(4)?.Replace("<pid>", $"{Config.PID}") ?? "");
        });

    private void Choose()
    {
        bool hasLink = FocusedAction is ACTION_SITE or ACTION_DOWNLOAD;
        if (hasLink && (OpensAtOnce || state_ == STATE_DIALOG))
            Canvas.OpenBrowser(LinkOf(Rows[focus_]));
        else if (FocusedAction != ACTION_NONE)
            ChangeState(STATE_DIALOG);
    }

    private static string LinkOf(LineupObj row)
    {
        if (OpensAtOnce)
            return row.url_;
        if (row.action_ == ACTION_SITE)
            return GameDefines.URL_SITE;
        string store = new Uri(Settings.Current.Services.StoreUrl).GetLeftPart(UriPartial.Authority);
        return $"{store}/WebObjects/MZStore.woa/wa/viewSoftware?id={row.gameId_}&mt=8";
    }

    /// <summary>The form below does not update meanwhile, so this one starts its music again.</summary>
    private void KeepMusicPlaying()
    {
        if (GameForm.MainMode == PlayMode.Title)
        {
            if (apdat_.resSound_!.sound[Music.Opening]?.GetState() != SoundBase.PLAYING)
                apdat_.PlayBgm(Music.Title);
        }
        else if (GameForm.ModeForm != WindowId.NewSchool)
        {
            apdat_.PlayBgm(GameForm.SoundBGM);
        }
    }

    public sealed record LineupObj(int icon_, int action_, int gameId_, string explain_, string url_);
}
