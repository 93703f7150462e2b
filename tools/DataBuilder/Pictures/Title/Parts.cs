namespace DataBuilder.Pictures.Title;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The title's buttons, the hill that hides the rising logo, and the four looks of a falling petal.</summary>
public static class Parts
{
    private static readonly int[] _corner = [5, 3, 2, 1, 1];

    [Sheet("title", 1)]
    internal static void Draw(Canvas sheet)
    {
        Button(sheet.Part(0, 118, 92, 24), Butter, Wood4, White, Honey);
        Button(sheet.Part(92, 118, 92, 24), Blue1, Navy, Blue2, Navy);
        sheet.Draw(Background.Landscape().Part(0, Background.HillTop, 240, 63), 0, 145);

        const string key = "p=pink2 d=pink1";
        sheet.Part(220, 118, 8, 8).Draw(Pattern.Draw(".ppp.\nppppd\n.pddd", key), 1, 2);
        sheet.Part(228, 118, 8, 8).Draw(Pattern.Draw("ppppd\n.ddd.", key), 1, 3);
        sheet.Part(220, 127, 8, 8).Draw(Pattern.Draw("..pp.\n.pppd\npppd.\n.dd..", key), 1, 2);
        sheet.Part(228, 127, 8, 8).Draw(Pattern.Draw(".pp..\npppp.\n.dppd\n..dd.", key), 1, 2);
    }

    /// <summary>A face with rounded corners, a light row at its top and a shade at its foot.</summary>
    private static void Button(Canvas button, Colour face, Colour frame, Colour light, Colour shade) => button.Each((x, y, _) =>
    {
        var fromSide = System.Math.Min(x, button.Width - 1 - x);
        var fromEnd = System.Math.Min(y, button.Height - 1 - y);
        var corner = fromEnd < _corner.Length ? _corner[fromEnd] : 0;
        if (fromSide < corner)
            return Colour.None;
        if (fromSide < corner + 2 && fromEnd < _corner.Length || fromSide < 2 || fromEnd < 2)
            return frame;
        return y is 2 or 3 ? light : y >= button.Height - 4 ? shade : face;
    });
}
