namespace DataBuilder.Pictures.Title;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The picture of the start screen, on its flat blue: the emblem between clouds, the makers' name, and their mark
/// in one line. The progress bar lies between emblem and name.</summary>
public static class StartLogo
{
    private const string _makers = "BRANTWELL";

    [Sheet("load", 0)]
    internal static void Draw(Canvas sheet)
    {
        var picture = sheet.Part(0, 0, 151, 58);
        Sky.Cloud(picture, 18, 40, (0, 0, 6), (9, -2, 8), (19, 0, 6), (-8, 0, 4));
        Sky.Cloud(picture, 118, 30, (0, 0, 6), (10, -2, 8), (20, 0, 5), (-8, 0, 4));
        picture.Draw(Emblem.Draw(), 30, 2);

        var name = Lettering.Bold(_makers, White, spacing: 3);
        sheet.Part(0, 83, 151, 10).Draw(Lettering.Bold(_makers, Water0, spacing: 3), (151 - name.Width) / 2, 2)
            .Draw(name, (151 - name.Width) / 2, 1);
        var mark = Lettering.Small("- " + _makers + " -", White);
        sheet.Part(0, 93, 50, 9).Draw(mark, (50 - mark.Width) / 2, 2);
    }
}
