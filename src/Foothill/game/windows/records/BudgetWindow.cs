using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>The ledger, kind by kind. <c>StatusX</c> is the period: week, month or year.</summary>
internal sealed class BudgetWindow : GameWindow
{
    private const int FirstRow = 89, RowPitch = 15, TotalY = 203;
    private const int KindRoom = 50, AmountRoom = 67;

    private static readonly string[] Periods = ["運営予算(週間)", "運営予算(月間)", "運営予算(年間)"];

    /// <summary>In the order of <see cref="Ledger"/>.</summary>
    private static readonly string[] Kinds = ["学費", "飼育", "報奨金", "建築費", "維持費", "人件費", "その他"];

    /// <summary>In the order of the ledger's sides.</summary>
    private static readonly (string Heading, int Colour)[] Sides =
        [("収入", Graphics.GetColorOfRGB(30, 30, 230)), ("支出", Graphics.GetColorOfRGB(230, 30, 30))];

    /// <summary>Where the sides end. Sums in thousands are longer than in ten thousands.</summary>
    private static ReadOnlySpan<int> Rights => Jp ? [148, 211] : [146, 216];

    public static void Open()
    {
        StatusX = StatusY = FormX = FormY = 0;
        ModeForm = WindowId.Budget;
    }

    public override void Update(SubForm host) => Cursor.WrapAcross(ref StatusX, Periods.Length);

    public override void Draw(SubForm host, Graphics g)
    {
        DrawWindow(g, 218, 180, 11, PageArrows.Title(LT(Periods[StatusX]), StatusX, Periods.Length), PageArrows.TitleRoom());
        PageArrows.DrawSmall(g, y: 45);
        PageArrows.Add(g, y: 48);
        DrawBox(g, 18, 79, 222, 201);
        for (int kind = 0; kind < Kinds.Length; kind++)
        {
            g.Fill((248, 234, 218), 26, FirstRow + RowPitch * kind + 12, Rights[^1] - 26, 1);
            g.Left(LT(Kinds[kind]), 28, FirstRow + RowPitch * kind, Blue, KindRoom);
        }
        // Its amounts are the longest.
        g.Left(LT("合計"), Jp ? 52 : 28, TotalY, Blue, KindRoom - 4);

        // The ledger keeps its periods from the longest to the shortest.
        for (int side = 0; side < Sides.Length; side++)
            DrawSide(g, side, Periods.Length - 1 - StatusX);
    }

    private static void DrawSide(Graphics g, int side, int period)
    {
        (string heading, int colour) = Sides[side];
        int right = Rights[side];
        g.Right(LT(heading), right, 64, Blue, AmountRoom);
        long total = 0;
        for (int kind = 0; kind < Kinds.Length; kind++)
        {
            total += SyusiList[kind][side][period];
            DrawAmount(SyusiList[kind][side][period], FirstRow + RowPitch * kind);
        }

        DrawAmount(total, TotalY);

        void DrawAmount(long yen, int y) => g.Right(ShortYen("万", yen), right, y, colour, AmountRoom);
    }
}
