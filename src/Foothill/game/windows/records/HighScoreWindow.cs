/*
 * Shows one record at a time, on a small stage with a figure that walks and speaks if the record
 * has been set. Open loads the stage picture into imgEvent[2], which DrawStage needs, and starts
 * at the first page. StatusX then selects matching entries of Pages, KirokuSuzi and KirokuName, so
 * the three must keep the same order.
 */
using main;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The two records across all games, each with the school that holds it. <c>StatusX</c> is the page, and the record's
/// place in <c>KirokuSuzi</c>.</summary>
internal sealed class HighScoreWindow : GameWindow
{
    private const int FundsPage = 1;

    private static readonly (string Heading, int Face, int Body, int Phrase)[] Pages =
    [
        ("クリアポイント", 0, 0, Phrase.Splendid),
        ("10年までの最高資金", 23, 1, Phrase.HowLovely),
    ];

    public static void Open()
    {
        imgEvent[2] = AppData.GetInstance().resEvent_!.img[EventPicture.Hallway];
        StatusX = 0;
        ModeForm = WindowId.HighScore;
    }

    public override void Update(SubForm host) => Cursor.WrapAcross(ref StatusX, Pages.Length);

    public override void Draw(SubForm host, Graphics g)
    {
        long record = KirokuSuzi[StatusX];
        DrawWindow(g, 200, 170, 0, PageArrows.Title(LT("ハイスコア"), StatusX, Pages.Length), PageArrows.TitleRoom(42, 192));
        PageArrows.Add(g, 42, 42, 192);
        g.Centre(LT(Pages[StatusX].Heading), 120, 60, WindowColours.Blue);
        DrawStage(g, record > 0);
        // A record of 0 counts as not set: the message replaces the school's name, and DrawStage
        // leaves out the figure.
        g.Centre(record != 0 ? KirokuName[StatusX] : "記録がありません", 120, 166, Graphics.GetColorOfRGB(0, 0, 60), 190);
        g.Left(LT("ﾊｲｽｺｱ"), 36, 184, WindowColours.Blue, 64);
        // Only the funds are written as money; the clear points get separators and a P.
        g.Right(StatusX == FundsPage ? YEN(record) : Comma(record) + "P", 204, 184, Graphics.GetColorOfRGB(200, 100, 60), 100);
    }

    private static void DrawStage(Graphics g, bool hasRecord)
    {
        g.Fill((70, 84, 79), 29, 79, 182, 82);
        g.DrawImage(imgEvent[2], 30, 80, 0, 0, 180, 80);
        if (hasRecord)
        {
            (_, int face, int body, int phrase) = Pages[StatusX];
            // Each walking pose lasts six counts of KeyAnimeT, and four of them make a cycle.
            DrawHuman(g, 112, 120, face, body, Pose.StandSouth + WalkAnime[KeyAnimeT / 6 % 4]);
            DrawFuki(g, 120, 96, phrase, false);
        }

        g.DrawImage(imgYorokobi, 50, 126, 153, 0, 18, 31);
        g.DrawImage(imgYorokobi, 174, 126, 153, 90, 18, 31);
    }
}
