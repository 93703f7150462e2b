using DataBuilder.Kit;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>The band at the foot of the view, title bars and boxes of windows, the masthead of the newspaper.</summary>
public static class Bars
{
    [Sheet("other", 6)]
    internal static void Draw(Canvas sheet)
    {
        sheet.Part(0, 23, 240, 21).Fill(Butter).Fill(0, 0, 240, 1, Wood0).Fill(0, 1, 240, 1, Wood5).Fill(0, 2, 240, 1, Wood3)
            .Fill(0, 3, 240, 1, Honey).Fill(0, 19, 240, 2, Honey.WithAlpha(130).Over(Butter));
        TitleBar(sheet.Part(0, 45, 240, 19));
        ReportBox(sheet.Part(0, 64, 232, 22));
        Masthead(sheet.Part(0, 119, 186, 28));
        sheet.Fill(200, 147, 4, 4, Wood0.WithAlpha(70));
    }

    /// <summary>The title strip of the service windows is a blackboard over its ledge.</summary>
    [Sheet("com", 0)]
    internal static void DrawServiceTitle(Canvas sheet)
    {
        Canvas strip = sheet.Part(0, 0, 240, 17).Fill(Leaf1.WithAlpha(130).Over(Leaf0));
        strip.Fill(0, 0, 240, 1, Wood5).Fill(0, 1, 240, 1, Leaf0).Fill(0, 15, 240, 1, Wood5).Fill(0, 16, 240, 1, Wood2);
    }

    /// <summary>A wooden ruler, light above and darker below. The dialogs that come before any picture is loaded paint the same
    /// rows and marks themselves.</summary>
    private static void TitleBar(Canvas bar)
    {
        bar.Fill(Honey)
            .Fill(0, 0, 240, 1, White).Fill(0, 1, 240, 2, Butter).Fill(0, 3, 240, 5, Butter.WithAlpha(110).Over(Honey))
            .Fill(0, 13, 240, 3, Wood4.WithAlpha(50).Over(Honey)).Fill(0, 16, 240, 1, Wood4.WithAlpha(130).Over(Honey))
            .Fill(0, 17, 240, 1, Wood2).Fill(0, 18, 240, 1, Soil3);
        for (int mark = 1; mark < 60; mark++)
        {
            int length = mark % 5 == 0 ? 3 : 2;
            bar.Fill(4 * mark - 1, 17 - length, 1, length, Wood3);
        }
    }

    private static void ReportBox(Canvas box)
    {
        box.RoundBox(0, 0, 232, 22, 4, Wood0).RoundBox(1, 1, 230, 20, 3, Wood2).RoundBox(1, 1, 230, 19, 3, Wood4)
            .RoundBox(2, 2, 228, 17, 2, Honey).RoundBox(2, 3, 228, 16, 2, Butter);
        // The bookmark ends before column 10, where the text begins.
        box.Draw(Icon.Plain("""
            qqqqqq
            qPRRrq
            qPRRrq
            qPRRrq
            qPRRrq
            qPRRrq
            qPYyrq
            qPygrq
            qPRRrq
            qPRRrq
            qPRRrq
            qPRRrq
            qPqqrq
            qq..qq
            q....q
            """), 3, 0);
    }

    private static void Masthead(Canvas head)
    {
        // A banner between two medals.
        int width = head.Width;
        head.RoundBox(8, 2, width - 16, 24, 3, Navy).Fill(9, 3, width - 18, 22, Blue1).Fill(9, 3, width - 18, 1, Blue2)
            .Fill(9, 6, width - 18, 16, White).Fill(9, 5, width - 18, 1, Gold2).Fill(9, 22, width - 18, 1, Gold2)
            .Draw(Emblem.Medal(), 1, 4).Draw(Emblem.Medal(), width - 20, 4);
        for (int x = 23; x < width - 22; x += 4)
            head.Fill(x, 4, 1, 1, Blue3).Fill(x, 23, 1, 1, Blue3);
    }
}
