/*
 * Draws the small pictures that stand for a title or a page, one sheet to a method. Club builds
 * its own round-cornered golden frame; the others call Snapshot first, because it fills the whole
 * sheet, and then paint on the part it returns. Places there count from inside the frame, so 0,0
 * is pixel 2,2 of the sheet. Each picture is built from back to front.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Title;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Service;

/// <summary>The pictures of the maker's titles and pages in the lists.</summary>
public static class LineupIcons
{
    /// <summary>The club: the emblem before rays, between cherry sprays.</summary>
    [Sheet("lineup", "gm0.png")]
    internal static void Club(Canvas sheet)
    {
        Canvas view = Blank(60, 60).Rays(30, 27, Water2, Water3);
        // A spray is 36 wide, and the cut takes six columns from its right end. Drawn at 1 and
        // mirrored at 29, the two pieces then share just columns 29 and 30 under the badge.
        Canvas spray = Emblem.Spray().Part(0, 0, 30, 20);
        view.Ellipse(-12, 42, 84, 40, Leaf1).Ellipse(-12, 43, 84, 40, Leaf3).Ellipse(-4, 50, 84, 40, Leaf2)
            .Draw(Emblem.Badge(Emblem.Small), 12, 8).Draw(spray, 1, 35).Draw(spray.Mirrored(), 29, 35);
        // This serves as a mask: its colour is not used, and whether a pixel is none decides
        // between frame and view. The view can thus be painted to its square edges and still get
        // round corners.
        Canvas window = Blank(60, 60).RoundBox(3, 3, 54, 54, 7, White);
        // Gold1 is left as one column at the right and one row at the bottom, Gold3 as one at the
        // left and top, and Gold2 as a ring one pixel wide around the window.
        sheet.RoundBox(0, 0, 60, 60, 10, Wood0).RoundBox(1, 1, 58, 58, 9, Gold1).RoundBox(1, 1, 57, 57, 9, Gold3)
            .RoundBox(2, 2, 56, 56, 8, Gold2).Each((x, y, old) => window[x, y].IsNone ? old : view[x, y]);
    }

    /// <summary>News and invitations: the boy waves before the school.</summary>
    [Sheet("lineup", "0.png")]
    internal static void WebPage(Canvas sheet)
    {
        Canvas view = Snapshot(sheet);
        Scenery.DaySky(view, 34);
        Scenery.Cloud(view, 2, 12, 20);
        Scenery.Meadow(view, 34, 2);
        view.Draw(DistantSchool.Draw(2, 2, 0), 10, -4).Draw(Busts.Draw(isGirl: false, Busts.Doing.Waving), -1, 12);
    }

    /// <summary>Help: the girl explains, and a question hangs in the air.</summary>
    [Sheet("lineup", "1.png")]
    internal static void Help(Canvas sheet)
    {
        // Whole division makes squares of six pixels: 7,0 gives 1 + 0 and Butter, 7,8 gives 1 + 1
        // and Honey.
        Canvas view = Snapshot(sheet).Each((x, y, _) => (x / 6 + y / 6) % 2 == 0 ? Honey : Butter);
        view.Draw(Busts.Draw(isGirl: true, Busts.Doing.Talking), 1, 7)
            .Draw(Blank(26, 29).RoundBox(0, 0, 26, 24, 8, Snow1).RoundBox(0, 0, 25, 22, 8, White)
                .Fill(2, 20, 5, 5, Snow1).Fill(1, 24, 3, 2, Snow1).Lined(), 31, 2)
            .Draw(Icon.Lined("""
                ..BBBBBB..
                .BCCBBBBb.
                BCBb..BBbb
                BBb....Bbb
                .......Bbb
                .....BBBb.
                ....BBbb..
                ...BBbb...
                ...Bbb....
                ..........
                ..........
                ...CBb....
                ...BBb....
                ...bbb....
                """, Navy), 39, 6);
    }

    /// <summary>A title: two who have won its cup.</summary>
    [Sheet("lineup", "2.png")]
    internal static void OtherTitle(Canvas sheet)
    {
        Canvas view = Snapshot(sheet).Rays(30, 20, Pink1, Pink2);
        view.Fill(0, 41, 62, 9, Red1).Fill(0, 41, 62, 1, Red3).Slab(22, 33, 18, 14, Stone3)
            .Draw(SchoolCrowd.Cheering(Pupils.Boy)[0], 1, 17).Draw(SchoolCrowd.Cheering(Pupils.Girl)[0].Mirrored(), 42, 17)
            .Draw(Icon.Lined("""
                ...YYYYYYYYYYy...
                yyyYwYyyyyyyggygg
                y..YwYyyyyyygg..g
                y..YwYyyRyyygg..g
                y..YYyyRRRyygg..g
                .y.YYyyyRyyygg.g.
                ..yyYyyyyyyyggg..
                ....Yyyyyyygg....
                .....Yyyyygg.....
                .......yyg.......
                .......Yyg.......
                ......Yyygg......
                ....tTTTTTTtt....
                ....ttYYYYytO....
                ....ttttttttO....
                """), 22, 17);
        // The pupils and the cup begin at row 17, so a part of 16 rows keeps the flurry above
        // them.
        Scenery.Flurry(view.Part(0, 0, 62, 16), 12, "y=gold3 w=white b=water2", "yy yy", "ww", "b b");
    }

    /// <summary>Frames the picture, and answers the place within.</summary>
    private static Canvas Snapshot(Canvas sheet) => sheet.Fill(Wood1).Fill(1, 1, 64, 52, White).Part(2, 2, 62, 50);
}
