using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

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

        Canvas corner = Pattern.Draw("cwpp\nwpbb\npbpp\npbpp", "c=cream p=paper b=blush w=wood5");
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

    /// <summary>Column 72 can be left out by the game, so that the frame is two pixels wide on the right. The corners are
    /// filled: the campus must not show between two buttons.</summary>
    private static void Button(Canvas button, Colour frame, Colour face, Colour light, Colour shade) => button
        .Fill(Wood2).RoundBox(0, 0, 73, 20, 3, frame).RoundBox(1, 1, 70, 18, 2, shade).RoundBox(1, 1, 70, 16, 2, light)
        .RoundBox(2, 2, 69, 15, 2, face).RoundBox(2, 2, 68, 7, 2, light.WithAlpha(100).Over(face))
        .Fill(2, 15, 69, 1, shade.WithAlpha(90).Over(face)).Fill(2, 16, 68, 1, shade.WithAlpha(90).Over(face))
        .Fill(3, 2, 3, 1, White).Fill(2, 3, 1, 2, White);

    /// <summary>Cut into two halves, with a tail that opens its lower edge.</summary>
    private static void PictureBalloon(Canvas sheet) => sheet
        .RoundBox(0, 195, 72, 18, 6, Stone0).RoundBox(1, 196, 70, 16, 5, Snow1).RoundBox(1, 196, 70, 14, 5, White)
        .Draw(Pattern.Draw("sssss\nossso\nossso\n.oso.\n..o..", "s=snow1 o=stone0"), 72, 195);
}
