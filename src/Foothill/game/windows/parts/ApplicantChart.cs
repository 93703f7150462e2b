using static form.GameForm;
using static form.MyFormBase;

namespace form;

public partial class SubForm
{
    /// <summary>Draws the chart of applicants: with <paramref name="TMode"/> 0 as they are, with 1 as they change.</summary>
    public static void DrawNinki(Graphics g, int TMode) => ApplicantChart.Draw(g, TMode == 1);
}

/// <summary>The applicants by group and sex, as numbers and bars. By <c>FormTime</c> a change flashes twice, and then the new
/// number slides into its place.</summary>
internal static class ApplicantChart
{
    /// <summary>The frame in which the new numbers stand still.</summary>
    public const int Settled = 61;

    public static readonly (int Group, int Sex)[] Cells = [(0, 0), (1, 0), (2, 0), (3, 0), (0, 1), (1, 1), (2, 1), (3, 1)];

    private const int NumbersCome = 44;
    private const int RowPitch = 18, ColumnPitch = 68;

    private static readonly string[] Groups = ["ご近所", "文化系", "体育系", "進学派"];
    private static readonly int Pink = Graphics.GetColorOfRGB(255, 100, 100);

    public static void Draw(Graphics g, bool isChanging)
    {
        Card.DrawStillPanel(g);
        DrawLabels(g, isChanging);

        int total = 0;
        foreach ((int group, int sex) in Cells)
        {
            int x = 98 + ColumnPitch * sex, y = 118 + RowPitch * group;
            int count = SchoolNinki[group][sex], change = NinkiHenka[group][sex];
            int shown = isChanging && FormUnload == 1 ? count + change : count;
            DrawNumber(g, x, y, count, change);
            DrawBar(g, x + 3, y + 2, BarWidth(shown));
            total += shown;
        }

        DrawYen(g, 208, 72, total, YenMarks.None, YenAlign.Right, YenColour.Highlight);
        DrawGrowth(g, total);
        if (isChanging && FormTime >= 67)
            Cursor.DrawPageEnd(g, 212, 206);
    }

    /// <summary>Bars grow ever more slowly, so that small numbers differ and the largest fits.</summary>
    public static int BarWidth(int count) => count switch
    {
        < 1 => 0,
        < 300 => Math.Max(count * 24 / 300, 1),
        < 500 => (count - 300) * 6 / 200 + 24,
        _ => (count - 500) * 8 / 499 + 30,
    };

    private static void DrawLabels(Graphics g, bool isChanging)
    {
        Column.DrawHeadings(g, Column.From(28, LT(isChanging ? "入学希望者の変化" : "入学希望者")), Column.UpTo(173, LT("合計")));

        g.SetClip(0, 90, 240, 19);
        DrawHuman(g, 82, 90, 0, SeifukuKigae[0][0], Pose.StandSouth);
        DrawHuman(g, 150, 90, 35, SeifukuKigae[1][0], Pose.StandSouth);
        g.ClearClip();
        g.Left(LT("男子"), 109, 95, WindowColours.Blue, 36);
        g.Left(LT("女子"), 177, 95, Pink);
        for (int group = 0; group < Groups.Length; group++)
            g.Left(LT(Groups[group]), 28, 116 + RowPitch * group, WindowColours.Blue, 40);
    }

    private static void DrawNumber(Graphics g, int x, int y, int count, int change)
    {
        int colour = change > 0 ? YenColour.BySign : YenColour.Highlight;
        if (FormTime >= NumbersCome)
        {
            // A number that has grown rises into its place, one that has shrunk drops.
            int away = Math.Sign(change) * Math.Max(Settled - FormTime, 0);
            g.SetClip(0, y, 240, 12);
            DrawYen(g, x, y + away, count + change, YenMarks.None, YenAlign.Right, change < 0 ? YenColour.Negative : colour);
            g.ClearClip();
        }
        else if (change != 0 && FormTime is (>= 6 and <= 15) or >= 23)
        {
            DrawYen(g, x, y, change, YenMarks.Sign, YenAlign.Right, colour);
        }
    }

    private static void DrawBar(Graphics g, int x, int y, int width)
    {
        if (width == 0)
            return;
        g.DrawImage(imgMain, x, y, 131, 107, width, 8);
        g.DrawImage(imgMain, x, y, 131, 115, width, 8);
        g.DrawImage(imgMain, x + width, y, 131, 107, 1, 8);
    }

    /// <summary>In percent; after a year without applicants, as their number.</summary>
    private static void DrawGrowth(Graphics g, int total)
    {
        g.Left(LT("昨年からの全体の伸び"), 28, 198, WindowColours.Blue, 124);
        int percent = SchoolKakoNinki > 0 ? total * 100 / SchoolKakoNinki - 100 : 0;
        if (SchoolKakoNinki == 0)
        {
            DrawYen(g, 208, 200, total, YenMarks.Sign, YenAlign.Right);
        }
        else if (percent == 0)
        {
            g.Right(LT("同じ"), 204, 198, WindowColours.Blue);
        }
        else
        {
            DrawYen(g, 189, 200, percent, YenMarks.Sign, YenAlign.Right);
            g.Centre("%", 194, 198, percent > 0 ? WindowColours.BrightBlue : WindowColours.Red);
            g.DrawImage(imgMain, 201, 201, percent > 0 ? 213 : 222, 113, 9, 9);
        }
    }
}
