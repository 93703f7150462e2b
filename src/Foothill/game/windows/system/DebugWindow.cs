/*
 * Offers the developer a table of commands, two pages of rows, each with an action and, where
 * useful, a value and a preview. Update moves the cursor and runs the chosen action; Draw asks for
 * the values anew each time, so a change shows at once. Commands that queue an event also leave
 * the window. A new command needs only an entry in Pages.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The developer's commands, which key 0 opens on the campus with <see cref="Config.DEBUG_CMD"/>.
/// <c>DebugFormY</c> is the page and <c>DebugStatusY</c> the row; both stay from one visit to the next.</summary>
internal sealed class DebugWindow : GameWindow
{
    // Places of DM_On.
    private const int PeopleLines = 0, Printing = 2;

    // Places of DebugMode: what was played last.
    private const int MusicTest = 0, EffectTest = 1;

    private const int EventPictures = 20;

    /// <summary>
    /// Actions change the live game directly. Those that step a setting go round: SchoolStar % 5 +
    /// 1 leads from 1 to 5 and back to 1, and ^= 1 switches between 0 and 1. A row without a Value
    /// shows an empty one.
    /// </summary>
    private static readonly Command[][] Pages =
    [
        [
            new("資金を増やす", static () => Calcu(1000000, Ledger.Other), static () => Shikin / TenThousand),
            new("資金を減らす", static () => Calcu(-1000000, Ledger.Other)),
            new("研究Pを最大に", static () => Array.Fill(KenkyuPoint, ResearchKind.MostPoints), static () => KenkyuPoint[0]),
            new("全施設を開放", static () => Array.Fill(KentikuEnabled, ResearchState.Buildable, 0, KentikuMax)),
            new("全ｽﾎﾟｯﾄを開放", static () => Array.Fill<sbyte>(SenmonEnabled, 1, 0, SenmonMax)),
            new("全課題を開放", static () => Array.Fill(KadaiEnabled, TaskState.SetUp, 0, KadaiMax)),
            new("全進路を開放", static () => Array.Fill(DreamEnabled, CareerState.Known, 0, DreamMax)),
            new("全員にｵｰﾗ", LightAuras),
            new("転校生を呼ぶ", static () => Queue(EventKind.TransferStudent)),
            new("学校の規模", static () => SchoolStar = (sbyte)(SchoolStar % 5 + 1), static () => SchoolStar),
            new("1週進める", static () => Skip(1), static () => TimeDay),
            new("1年進める", static () => Skip(Today.WeeksOfYear)),
        ],
        [
            new("人物の状態表示", static () => Overlay(PeopleLines), static () => DM_On[PeopleLines]),
            new("ﾃﾞﾊﾞｯｸﾞ出力", static () => Overlay(Printing), static () => DM_On[Printing]),
            new("壁の描画", static () => SetDrawWall ^= 1, static () => SetDrawWall),
            new("半透明の描画", static () => SetDrawAlpha ^= 1, static () => SetDrawAlpha),
            new("曲のﾃｽﾄ", static () => SoundPlay(0, Next(ref DebugMode[MusicTest], Music.Title + 1)),
                static () => DebugMode[MusicTest]),
            new("効果音のﾃｽﾄ", static () => SoundPlay(1, Next(ref DebugMode[EffectTest], Effect.Lesson + 1)),
                static () => DebugMode[EffectTest]),
            new("ｲﾍﾞﾝﾄ絵のﾃｽﾄ", static () => Next(ref DebugEventX, EventPictures), static () => DebugEventX, ShowEventPicture),
            new("吹き出しのﾃｽﾄ", static () => Next(ref DebugEventStartX, FukiMax), static () => DebugEventStartX,
                static g => DrawFuki(g, 192, 118, DebugEventStartX, false)),
            new("模試の結果へ", static () => Queue(EventKind.ExamResult)),
            new("ｴﾝﾃﾞｨﾝｸﾞへ", static () => Queue(EventKind.GameEnd)),
            new("野良犬を呼ぶ", static () => Queue(EventKind.StrayDog)),
            new("人物ﾋﾞｭｰｱ", FigureViewerWindow.Open),
        ],
    ];

    public override void Update(SubForm host)
    {
        // The page is settled first, because the row must then be wrapped by the length of that
        // page; the other way round, the row could lie outside a shorter page.
        Cursor.WrapAcross(ref DebugFormY, Pages.Length);
        Cursor.Wrap(ref DebugStatusY, Pages[DebugFormY].Length);
        if (Cursor.Select())
            Pages[DebugFormY][DebugStatusY].Run();
    }

    /// <summary>
    /// Takes over the row number that DebugPanel.DrawRow put into the touch area.
    /// </summary>
    public override void FollowSelection(SubForm host) => DebugStatusY = host.select_;

    public override void Draw(SubForm host, Graphics g)
    {
        DebugPanel.DrawGround(g, LT("ﾃﾞﾊﾞｯｸﾞｳｨﾝﾄﾞｳ <0>", DebugFormY + 1));
        PageArrows.Add(g, 8, 160, 224);
        Command[] page = Pages[DebugFormY];
        for (int row = 0; row < page.Length; row++)
            DebugPanel.DrawRow(g, row, row == DebugStatusY, page[row].Caption, page[row].Value?.Invoke());
        // Drawn last, so that the preview lies over the rows.
        page[DebugStatusY].Preview?.Invoke(g);
    }

    private static void Overlay(int figures)
    {
        DM_On[figures] ^= 1;
        // The print form is shared by the overlays: it goes only when no place of DM_On is 1, so
        // switching one off leaves the other showing.
        FormManager.GetInstance().SetPrintForm(DM_On.Contains(1) ? new PrintForm() : null);
    }

    private static void ShowEventPicture(Graphics g)
    {
        // Draw comes here again and again while the row is chosen, so the picture is loaded only
        // when another number is wanted.
        if (IndexImgEvent[0] != DebugEventX)
            EventGChange(PictureKind.Event, DebugEventX);
        DrawEvent(g, 30, 20, DebugEventX);
    }

    /// <summary>
    /// Steps first and returns the new number, so what is played is what the row then shows. The
    /// result runs from 0 to count - 1 (with 20: 18, 19, 0), which is why callers pass the highest
    /// number plus one.
    /// </summary>
    private static int Next(ref int number, int count) => number = (number + 1) % count;

    /// <summary>The campus takes the event up as soon as the window has closed.</summary>
    private static void Queue(int kind)
    {
        AddEvent(kind, 0, 0);
        ModeForm = DebugBackForm;
    }

    private static void Skip(int weeks)
    {
        // The weeks are added in one go and the season is brought up to date once at the end; the
        // weeks between are not played through.
        TimeDay += weeks;
        SeadonChange();
    }

    private static void LightAuras()
    {
        for (int person = 0; person < HumanMax; person++)
        {
            // Only students get the 100; other people keep their value.
            if (People.IsStudent(person))
                HumanFireNow[person] = 100;
        }
    }

    /// <param name="Preview">Drawn while the cursor is on the row.</param>
    private readonly record struct Command(string Caption, Action Run, Func<long>? Value = null,
        Action<Graphics>? Preview = null);
}
