/*
 * Paints two school rooms, each by one entry method that lays walls and floor first and then calls
 * a helper for every larger piece of furniture. The helpers take the room and the top left corner
 * of their piece, draw straight into the room and return nothing, so the order of calls decides
 * what stands in front. Outdoor scenery comes from Interior.View in the same coordinates as the
 * room: Doors cuts its piece out of a view of its own, while BrightHall passes one view to its
 * four windows. Places for people who are drawn elsewhere are kept free by the chosen columns and
 * rows.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Indoors;

/// <summary>The entrance, where new pupils report, and the bright hall where results are posted.</summary>
public static class Halls
{
    /// <summary>The clerk is drawn above the counter's top, row 52.</summary>
    [Sheet("event", 2)]
    internal static void Entrance(Canvas room)
    {
        room.Fill(Blush.With(Paper, 55)).Fill(0, 0, room.Width, 3, Wood2).Fill(0, 3, room.Width, 1, Wood1)
            .Shade(0, 4, room.Width, 1);
        Interior.Wainscot(room, 36, 52, Soil2);
        // Scatter.At yields 0 to 3 here, so a tile takes 0, 14, 28 or 42 of Snow0 and the floor
        // looks worn unevenly.
        Interior.Floor(room, 52, 15, 4, (x, y) => Stone3.With(Snow0, 14 * Scatter.At(x, y, 2, 4)), Stone2.With(Snow0, 40));
        ShoeLockers(room, 2, 19);
        Interior.Clock(room, 52, 9);
        Office(room, 68, 14);
        Doors(room, 133, 11);
        Interior.Notice(room, 118, 16, 9, 12, Gold3);
        Interior.Plant(room, 58, 58);
        // Has to follow Office, whose front reaches down to row 52: the counter's top covers that
        // lower edge.
        Counter(room, 67, 52);
        room.Shape(Red0, 135, 54, 173, 54, 179, 62, 138, 62).Shape(Red2.With(Red0, 35), 137, 55, 172, 55, 176, 61, 140, 61);
        // The light of the two door leaves starts on row 63, just below the mat, and slants to the
        // right.
        Interior.Daylight(room, 134, 63, 18, 15);
        Interior.Daylight(room, 156, 63, 18, 15);
        Umbrellas(room, 6, 66);
    }

    /// <summary>People are drawn in the middle of it, or in front at the columns 20, 82 and 144: the spectators sit between.</summary>
    [Sheet("event", 14)]
    internal static void BrightHall(Canvas room)
    {
        room.Fill(Butter.With(Honey, 35)).Fill(0, 0, room.Width, 2, Paper).Fill(0, 2, room.Width, 1, Wood5);
        Interior.Wainscot(room, 39, 51, Snow0.With(Water3, 45));
        // Interior.Floor adds 100 to the column, which keeps the remainder at 0 or 1 left of the
        // middle too; tiles thus get 14 or 21 of Skin1.
        Interior.Floor(room, 51, 16, 4, (x, y) => Blush.With(Skin1, 14 + 7 * ((x + y) % 2)), Blush.With(Skin1, 38));
        // One view serves the four windows, so the landscape runs on from pane to pane. The trees
        // at 12 and 140 fall within the windows at 7 and 127.
        Canvas view = Interior.View(36, (12, Leaves.Spring), (140, Leaves.Spring));
        foreach (int x in new[] { 7, 35, 127, 155 })
            ArchedWindow(room, view, x, 6);
        room.Shape(Interior.Sunlight, 8, 56, 54, 56, 72, 76, 20, 76);

        NoticeBoard(room, 66, 12);
        foreach (int x in new[] { 57, 118 })
        {
            room.Fill(x, 3, 5, 48, Paper).Fill(x + 4, 3, 1, 48, Wood5).Shade(x + 5, 3, 1, 48).Fill(x + 1, 6, 1, 40, Cream)
                .Slab(x - 1, 46, 7, 6, Cream, Wood2)
                .Thing(x, 12, "w=white y=gold3 g=gold1", ".www. wwwwy wwwyy .yyy. .ggg. ..g.. ..g..");
        }

        // Hangs from the right side of the pillar at 57, which is five wide, to the pillar at 118;
        // move it along with the pillars.
        Interior.Bunting(room, 62, 118, 3, 2, Red2, Gold2, Leaf2, Blue2, Pink1);
        Trophies(room, 69, 42);
        Interior.Plant(room, 172, 57);
        room.Shadow(4, 54, 16, 4).Thing(5, 35, "b=water1 B=water2 d=water0 g=leaf3 G=leaf2 y=gold1 w=wood2", """
            ........y....
            ....BBBbbyy..
            ..BBggBbbb.y.
            ..BgggGbGGd.y
            .BBBgGbbGGGdy
            .BBBbGbbbGddy
            .BbbbbGGbbddy
            .bbbbgGGbdddy
            ..bbbbGddddy.
            ..bbbbGdddy..
            ....bdddyy...
            ...yyyyy.....
            ......w......
            ......w......
            .....www.....
            ......w......
            ......w......
            ......w......
            .....www.....
            ...ww.w.ww...
            ..ww..w..ww..
            """);
        room.Shadow(25, 53, 30, 4).Slab(27, 50, 3, 6, Wood2).Slab(49, 50, 3, 6, Wood2).Slab(24, 47, 31, 4, Wood4)
            .Thing(41, 41, "r=red2 d=red1 y=gold2", "..ddd... rrrrrrrd rrrrrrrd ddyddydd rryrrydd rrrrrrdd");
        CardTable(room, 101, 72);
        // Drawn last, so that the spectators hide what is behind them. Row 66 is the reference for
        // their height, from which Figures.Above is taken off; new columns must keep clear of 20,
        // 82 and 144.
        foreach ((int x, int head, int body) in new[] { (0, 30, 1), (41, 0, 0), (58, 35, 1), (164, 2, 0) })
            room.Draw(Figures.Standing(head, body, behind: true), x, 66 - Figures.Above);
    }

    /// <summary>The edge of a table with the cards of those who are called up.</summary>
    private static void CardTable(Canvas room, int x, int y)
    {
        room.Slab(x, y, 41, 12, Wood4, Wood1).Fill(x + 1, y + 1, 39, 4, Wood5).Fill(x + 1, y + 1, 39, 1, Honey);
        Colour[] marks = [Red2, Blue2, Leaf2, Gold1, Red2];
        // Drawing keys are text, so the colour goes in by its palette name. Cards are five wide at
        // a pitch of seven, and the last ends at x + 36 on a table of 41.
        for (int card = 0; card < marks.Length; card++)
            room.Thing(x + 4 + 7 * card, y - 3, $"w=white s=snow0 c={Name(marks[card])}", "wwwww wcccw wwwww wsssw wwwww");
    }

    private static void Umbrellas(Canvas room, int x, int y)
    {
        Colour[] cloths = [Red2, Gold2, Blue2];
        room.Shadow(x - 2, y + 9, 28, 4);
        for (int one = 0; one < cloths.Length; one++)
        {
            // The shaded side takes the palette's neighbouring tone of the same cloth, so a new
            // umbrella needs one entry in cloths and no second colour.
            string key = $"c={Name(cloths[one])} d={Name(Step(cloths[one], -1))} h=wood1";
            // The hook's stem is at x + 4, the middle of the three columns of cloth below. Adding
            // one % 2 sets the middle umbrella a row lower.
            room.Stamp(x + 4 + 7 * one, y - 8 + one % 2, key, ".hh. h..h h..h h... h...")
                .Thing(x + 3 + 7 * one, y - 3 + one % 2, key, "ccd ccd ccd ccd ccd ccd ccd ccd .c. .c. .c.");
        }

        // The rails come after the umbrellas, which thereby stand inside the rack.
        room.Slab(x, y + 2, 23, 3, Stone2).Slab(x, y + 8, 23, 4, Stone2).Fill(x, y + 2, 1, 8, Stone0)
            .Fill(x + 22, y + 2, 1, 8, Stone0);
    }

    private static void ShoeLockers(Canvas room, int x, int y)
    {
        room.Shade(x + 2, y + 2, 46, 36).Slab(x, y, 46, 36, Wood5, Wood1);
        string[] toes = ["red2", "blue2", "red2", "leaf2"];
        for (int locker = 0; locker < 25; locker++)
        {
            // Five lockers to a row, eight columns and six rows apart: locker 13 is in column 3 of
            // row 2, at x + 27 and y + 15.
            int left = x + 3 + locker % 5 * 8, top = y + 3 + locker / 5 * 6;
            room.Fill(left, top, 7, 5, Soil1).Shade(left, top, 7, 2);
            // One value in four leaves the locker empty. The colour is drawn with 1 as second
            // argument instead of 0, so that it does not hang on the first result; toes must keep
            // four entries to match the range.
            if (Scatter.At(locker, 0, 7, 4) > 0)
                room.Stamp(left + 1, top + 3, $"w=white t={toes[Scatter.At(locker, 1, 7, 4)]}", "ww.ww tt.tt");
        }

        // Ten rows from y - 10 put the vase's foot right on top of the lockers.
        room.Thing(x + 5, y - 10, "p=pink1 P=pink3 y=gold2 g=leaf2 v=water1 V=water2",
            "..Pp..... ..pp..Pp. Pp.g..pp. pp.g.g... .g.gg.yy. ..ggggyy. ...Vv.... ..VVvv... ..Vvvv... ...vv....");
        room.Slab(x + 24, y - 11, 16, 12, Wood3).Fill(x + 26, y - 9, 12, 8, Water2).Fill(x + 26, y - 4, 12, 3, Leaf2)
            .Stamp(x + 28, y - 8, "r=red2 w=white", "...rr... rrrwwrrr wwwwwwww wwwrrwww");
        // Three slats of two rows, a light top and a dark edge; each starts one column further
        // left, which makes the grating slant towards the viewer.
        for (int slat = 0; slat < 3; slat++)
            room.Fill(x - slat, y + 38 + 2 * slat, 46, 1, Honey).Fill(x - slat, y + 39 + 2 * slat, 46, 1, Wood2);
    }

    /// <summary>The open front of the office under its sign: keys and a calendar flank the clerk's place.</summary>
    private static void Office(Canvas room, int x, int y)
    {
        room.Slab(x, y, 46, 39, Wood3, Wood1).Fill(x + 3, y + 3, 40, 36, Snow1.With(Leaf4, 30)).Shade(x + 3, y + 3, 40, 3)
            .Shade(x + 3, y + 6, 2, 32).Fill(x + 5, y + 15, 38, 1, Wood2).Shade(x + 5, y + 16, 38, 1);
        Colour[] files = [Blue2, Blue2, Blue2, Leaf2, Leaf2, Red2];
        // The files are six rows high from y + 9 and so stand on the shelf at y + 15.
        for (int file = 0; file < files.Length; file++)
            room.Fill(x + 7 + 3 * file, y + 9, 2, 6, files[file]).Fill(x + 7 + 3 * file, y + 11, 2, 1, White);
        room.Slab(x + 29, y + 9, 11, 7, Soil3, Soil1).Fill(x + 6, y + 20, 7, 9, White).Fill(x + 6, y + 20, 7, 2, Red2)
            .Stamp(x + 7, y + 23, "x=stone1", "x.x.x ..... x.x.x ..... x.x..")
            .Stamp(x + 33, y + 20, "x=gold1 o=wood1", "o..o..o x..x..x x..x..x xx.xx.xx");
        room.Shade(x + 16, y - 6, 16, 11).Slab(x + 15, y - 8, 16, 12, Blue1)
            .Stamp(x + 21, y - 6, "w=white", ".ww. .... www. .ww. .ww. .ww. wwww");
    }

    private static void Counter(Canvas room, int x, int y)
    {
        // The body goes first, since the wider top overlaps its upper rows.
        room.Shade(x + 2, y + 15, 48, 2).Slab(x + 1, y + 3, 46, 13, Wood3, Wood1).Slab(x - 1, y, 50, 5, Honey, Wood1)
            .Shade(x + 2, y + 5, 44, 1);
        for (int panel = 0; panel < 3; panel++)
            room.Frame(x + 5 + 13 * panel, y + 7, 12, 6, Wood2).Fill(x + 6 + 13 * panel, y + 12, 11, 1, Wood5);
        room.Thing(x + 37, y - 4, "y=gold2 Y=gold3 g=gold1", "..g.. .Yyy. Yyyyg Yyyyg ggggg")
            .Thing(x + 3, y - 3, "r=red2 R=red3 w=white", "RRrrrrr Rr...rr ..Rrr.. .Rrwrr. .rrrrr.")
            .Fill(x + 19, y + 1, 10, 2, White).Fill(x + 24, y + 1, 1, 2, Snow0);
    }

    private static void Doors(Canvas room, int x, int y)
    {
        // The path is drawn in room coordinates, like the tree at 164, to lie behind the doors at
        // 133. If the doors move, these numbers must move too.
        Canvas view = Interior.View(38, (164, Leaves.Spring)).Shape(Soil3, 150, 38, 156, 38, 170, 52, 138, 52);
        room.Slab(x - 3, y - 3, 46, 45, Wood3, Wood1).Draw(view.Part(x, y, 40, 40), x, y).Fill(x, y + 7, 40, 2, Wood2);
        foreach (int left in new[] { x, x + 20 })
        {
            room.Frame(left, y + 9, 20, 32, Wood1).Frame(left + 1, y + 10, 18, 30, Wood4).Fill(left + 1, y + 35, 18, 5, Wood3)
                .Fill(left + 1, y + 35, 18, 1, Wood5).Line(left + 4, y + 18, left + 9, y + 13, White);
        }

        // The handles lie two columns to either side of the pair 19 and 20, where the leaves meet.
        room.Fill(x + 17, y + 23, 1, 7, Gold0).Fill(x + 22, y + 23, 1, 7, Gold0);
    }

    private static void ArchedWindow(Canvas room, Canvas view, int x, int y)
    {
        // Gives the window's outline, a round top on a straight body, on an empty canvas as large
        // as the room. A negative inset widens it: 0 is 18 columns wide, -1 is 20 and -2 is 22.
        Canvas Arch(int inset, Colour colour) => Blank(room.Width, room.Height)
            .Ellipse(x + inset, y + inset, 18 - 2 * inset, 18 - 2 * inset, colour)
            .Fill(x + inset, y + 9, 18 - 2 * inset, 24 - inset, colour);
        // The outlines go on from large to small, leaving a rim of wood and one of white. In the
        // last the filled places serve as a mask: they take the view's colour at the same place,
        // so the view must be as large as the room.
        room.Draw(Arch(-2, Wood2), 0, 0).Draw(Arch(-1, White), 0, 0)
            .Draw(Arch(0, White).Each((column, row, pane) => pane.IsNone ? pane : view[column, row]), 0, 0)
            .Fill(x + 8, y, 2, 33, White).Fill(x, y + 9, 18, 1, White).Fill(x, y + 21, 18, 1, White)
            .Slab(x - 3, y + 33, 24, 3, Paper, Wood2);
    }

    /// <summary>A list of results under a rosette, among other notices.</summary>
    private static void NoticeBoard(Canvas room, int x, int y)
    {
        room.Shade(x + 1, y + 1, 48, 24).Slab(x, y, 48, 24, Wood3).Fill(x + 2, y + 2, 44, 20, Leaf1).Shade(x + 2, y + 2, 44, 1);
        // Two sheets of nine columns side by side read as one broad list.
        Interior.Notice(room, x + 15, y + 4, 9, 16, White);
        Interior.Notice(room, x + 24, y + 4, 9, 16, White);
        Interior.Notice(room, x + 4, y + 4, 8, 7, Pink2);
        Interior.Notice(room, x + 5, y + 13, 8, 7, Gold3);
        Interior.Notice(room, x + 36, y + 12, 8, 8, Blue3);
        room.Stamp(x + 37, y + 3, "r=red2 d=red1 y=gold2 w=white", ".rrr. rryrd ryyyd rrydd .ddd. .w.w. .w.w.");
    }

    private static void Trophies(Canvas room, int x, int y)
    {
        const string Cup = "g.YYyyg.g gYYYyyggg g.YYyyg.g .g.Yyg.g. ....y.... ...Yyg... ..ooooo..";
        // The three prizes have 7, 5 and 6 rows and start at y - 4, y - 2 and y - 3, so their feet
        // share row y + 2 above the cabinet.
        room.Shade(x + 1, y + 11, 43, 2).Slab(x, y + 3, 42, 9, Soil2, Soil0).Fill(x + 14, y + 5, 1, 6, Soil0)
            .Fill(x + 27, y + 5, 1, 6, Soil0)
            .Thing(x + 17, y - 4, "Y=gold3 y=gold2 g=gold1 o=wood2", Cup)
            .Thing(x + 4, y - 2, "Y=white y=stone3 g=stone2 o=wood2", "YYyyg .Yyg. ..y.. .Yyg. ooooo")
            .Thing(x + 33, y - 3, "w=wood3 y=gold2", "wwwww wyyyw wyyyw .wyw. ..w.. .www.");
    }
}
