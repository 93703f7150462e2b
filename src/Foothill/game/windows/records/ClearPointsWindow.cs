using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Counts up the clear points on two pages (<c>FormX</c>), each uncovered from its top. Leaving the second one ends the
/// game for the records, though play goes on.</summary>
internal sealed class ClearPointsWindow : GameWindow
{
    private const int FullHeight = 135, RevealSpeed = 3;
    private const int FirstPageItems = 5, CountRoom = 76;

    /// <summary>In the order of <c>ClearPoint</c>: the label, the form of what was counted, and the lines of both. The first
    /// label holds the funds.</summary>
    private static readonly (string Label, string Count, int LabelY, int PointsY)[] Items =
    [
        ("最終資金 <0>",           "",        94, 110),
        ("課題ﾚﾍﾞﾙ",               "計 <0>", 126, 126),
        ("入学希望者",             "<0>",    142, 142),
        ("発見施設",               "<0>個",  158, 158),
        ("発見職業",               "<0>種",  174, 174),
        ("年収 500万以上の卒業生", "<0>人",   94, 110),
        ("年収1000万以上の卒業生", "<0>人",  126, 142),
        ("最終平均学力",           "<0>点",  158, 158),
        ("人気ｽﾎﾟｯﾄ",              "<0>個",  174, 174),
    ];

    public override bool HandlesBack => true;

    private static bool IsFirstPage => FormX == 0;

    public override void Update(SubForm host)
    {
        if (!Stage.IsDismissed())
            return;
        if (!IsFirstPage)
            EndGame(host);
        (FormTime, FormX) = (0, IsFirstPage ? 1 : 0);
    }

    public override void Animate(SubForm host)
    {
        if (RevealSpeed * FormTime >= FullHeight)
            FormUnload = 1;
    }

    public override void Draw(SubForm host, Graphics g)
    {
        Card.DrawFrame(g, LT("ｸﾘｱﾎﾟｲﾝﾄの計算"));
        Card.DrawStillPanel(g);
        Card.DrawHeading(g, LT(IsFirstPage ? "ﾎﾟｲﾝﾄ計算 その1" : "ﾎﾟｲﾝﾄ計算 その2"));

        g.SetClip(0, 92, 240, Math.Min(RevealSpeed * FormTime, FullHeight));
        if (IsFirstPage)
            DrawFooter(g, "小計", DrawItems(g, 0, FirstPageItems), "次へ >>", 155);
        else
            DrawSecondPage(g);
        g.ClearClip();
    }

    private static void EndGame(SubForm host)
    {
        bool isRecord = FinalScore.EnterRecords();
        // A full disk must not end the program at the moment of victory: the next save tries again.
        if (!main.AppData.GetInstance().TrySaveSystem())
            host.Push(LT("セーブに失敗しました"));

        AddKaiwa(LT(isRecord
                ? "おめでとうございます!!|クリアポイントのハイスコアが更新されました。"
                : "残念ながら今回のゲームではクリアポイントのハイスコア更新はありませんでした。")
            + LT("/この後もまだまだゲームを遊べます。しかしハイスコアの最高資産は更新されません。/"
                + "次回ニューゲームでは他マップも共通で施設のレベルが引き継がれていてハイスコアの更新がしやすくなっています!!/"
                + "ではこの後も引き続きよろしくお願いします。"), WindowId.None);
    }

    private static void DrawSecondPage(Graphics g)
    {
        DrawItems(g, FirstPageItems, Items.Length);
        DrawFooter(g, "合計", ClearPointTotal, "おつかれさま", Jp ? 126 : 139);
    }

    /// <summary>Answers the sum of their points.</summary>
    private static int DrawItems(Graphics g, int first, int end)
    {
        int sum = 0;
        for (int i = first; i < end; i++)
        {
            (string label, string count, int labelY, int pointsY) = Items[i];
            string counted = LT(count, ClearMax[i]) + " =";
            int room = labelY == pointsY ? 116 - Math.Min(g.StringWidth(counted), CountRoom) : 184;
            g.Left(LT(label, YEN(Shikin)), 28, labelY, WindowColours.Blue, room);
            g.Right(counted, 146, pointsY, WindowColours.Dark, CountRoom);
            g.Right(Points(ClearPoint[i]), 212, pointsY, WindowColours.Dark, 62);
            sum += ClearPoint[i];
        }

        return sum;
    }

    private static void DrawFooter(Graphics g, string label, int points, string button, int buttonX)
    {
        Card.DrawFact(g, LT(label), Points(points), 28, Math.Min(132, buttonX - 8), Card.FooterY);
        Card.DrawButton(g, LT(button), buttonX, 197, 212 - buttonX);
    }

    private static string Points(int points) => UNI("P", points);
}
