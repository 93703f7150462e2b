using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>The title's buttons, the hill that hides the rising logo, and the four looks of a falling petal.</summary>
public static class Parts
{
    [Sheet("title", 1)]
    internal static void Draw(Canvas sheet)
    {
        Button(sheet.Part(0, 118, 92, 24), Butter, Wood4, White, Honey, Wood0);
        Button(sheet.Part(92, 118, 92, 24), Blue1, Blue3, Blue2, Blue1, Navy);
        sheet.Draw(Background.Landscape().Part(0, Background.HillTop, 240, 63), 0, 145);

        const string Key = "p=pink2 d=pink1";
        sheet.Part(220, 118, 8, 8).Draw(Pattern.Draw(".ppp.\nppppd\n.pddd", Key), 1, 2);
        sheet.Part(228, 118, 8, 8).Draw(Pattern.Draw("ppppd\n.ddd.", Key), 1, 3);
        sheet.Part(220, 127, 8, 8).Draw(Pattern.Draw("..pp.\n.pppd\npppd.\n.dd..", Key), 1, 2);
        sheet.Part(228, 127, 8, 8).Draw(Pattern.Draw(".pp..\npppp.\n.dppd\n..dd.", Key), 1, 2);
    }

    /// <summary>A rounded face in a rim, with a thickness below and a dark line round all.</summary>
    private static void Button(Canvas button, Colour face, Colour rim, Colour light, Colour shade, Colour line) => button
        .RoundBox(0, 0, 92, 24, 8, line).RoundBox(1, 1, 90, 22, 7, Step(rim, -2)).RoundBox(1, 1, 90, 20, 7, rim)
        .RoundBox(3, 2, 86, 18, 6, light).RoundBox(3, 5, 86, 15, 6, shade).RoundBox(3, 4, 86, 14, 5, face);
}
