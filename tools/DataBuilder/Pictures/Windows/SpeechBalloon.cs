using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>Pieces of the balloons in which people speak on the campus: corners, edges and tail round a white inside.</summary>
public static class SpeechBalloon
{
    [Sheet("voruzeri", 1)]
    internal static void Draw(Canvas sheet)
    {
        Canvas corner = Pattern.Draw("""
            ...ooo
            .oowww
            .owwww
            owwwww
            owwwww
            owwwww
            owwwww
            owwwww
            """, "o=stone0 w=white");
        Canvas edge = Blank(8, 8).Fill(White).Fill(0, 0, 8, 1, Stone0);
        Canvas side = Blank(6, 8).Fill(White).Fill(0, 0, 1, 8, Stone0);
        Canvas lowCorner = Icon.Plain("Kwwwww\nKwwwww\nKwwwww\nKwwwww\nKWwwww\n.KWwww\n.KKWWW\n...KKK")
            .Recoloured("stone3=snow1");
        sheet.Draw(corner, 0, 0).Draw(edge, 6, 0).Draw(corner.Mirrored(), 14, 0)
            .Draw(side, 20, 0).Fill(26, 0, 8, 8, White).Draw(side.Mirrored(), 34, 0)
            .Draw(lowCorner, 0, 8).Draw(edge.Upended().Fill(0, 6, 8, 1, Snow1), 6, 8).Draw(lowCorner.Mirrored(), 14, 8);

        // Its first rows lie on the inside, under the text; the fourth opens the lower edge.
        sheet.Draw(Pattern.Draw("""
            .wwwwwwww.
            .wwwwwwww.
            .sswwwwss.
            ..oswwso..
            ...osso...
            ....oo....
            """, "o=stone0 w=white s=snow1"), 40, 0);
    }
}
