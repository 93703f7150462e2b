namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Faces of menu buttons and tabs, plates for captions, and the pieces of panels and balloons. The game cuts and
/// stretches them, so that every column within a face is alike.</summary>
public static class Buttons
{
    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        Button(sheet.Part(0, 10, 73, 20), Wood1, Honey, Butter, Wood5);
        Button(sheet.Part(0, 30, 73, 20), Navy, Blue1, Blue2, Navy.WithAlpha(130).Over(Blue1));
        sheet.Fill(0, 52, 118, 15, Butter).Fill(0, 52, 118, 1, White).Fill(0, 66, 118, 1, Honey);

        var corner = Pattern.Draw("ccpp\ncpbb\npbpp\npbpp", "c=cream p=paper b=blush");
        sheet.Draw(corner, 8, 0).Draw(corner.Mirrored(), 12, 0).Draw(corner.Mirrored().Upended(), 12, 4)
            .Draw(corner.Upended(), 8, 4);

        // The tail of a conversation covers the panel's edge and points to the speaker at the lower right.
        sheet.Draw(Pattern.Draw("""
            ppppppp
            bpppppb
            .bppppb
            .bppppb
            ..bbppb
            ....bbb
            """, "p=paper b=blush"), 115, 0);
        PictureBalloon(sheet);
    }

    [Sheet("com", 0)]
    internal static void DrawTitleStrip(Canvas sheet) =>
        sheet.Fill(0, 0, 240, 17, Leaf1).Fill(0, 0, 240, 1, Leaf2).Fill(0, 16, 240, 1, Leaf0);

    /// <summary>Column 72 can be left out by the game, so that the frame is two pixels wide on the right.</summary>
    private static void Button(Canvas button, Colour frame, Colour face, Colour light, Colour shade)
    {
        button.RoundBox(0, 0, 73, 20, 3, frame).RoundBox(1, 1, 70, 18, 2, shade).RoundBox(1, 1, 70, 16, 2, light)
            .Fill(1, 3, 70, 13, face).Fill(2, 16, 68, 1, face).Fill(1, 3, 70, 5, light.WithAlpha(80).Over(face));
    }

    private static void PictureBalloon(Canvas sheet)
    {
        var balloon = sheet.Part(0, 195, 72, 18);
        int[] indent = [4, 2, 1, 1];
        for (var row = 0; row < 18; row++)
        {
            var fromEnd = System.Math.Min(row, 17 - row);
            var cut = fromEnd < indent.Length ? indent[fromEnd] : 0;
            balloon.Fill(cut, row, 72 - 2 * cut, 1, fromEnd == 0 ? Stone0 : White);
            if (fromEnd > 0)
            {
                var width = fromEnd == 1 ? 2 : 1;
                balloon.Fill(cut, row, width, 1, Stone0).Fill(72 - cut - width, row, width, 1, Stone0);
            }
        }

        sheet.Draw(Pattern.Draw("wwwww\nwwwww\nowwwo\n.owo.\n..o..", "w=white o=stone0"), 72, 195);
    }
}
