/*
 * Paints a classroom seen from the side and, below it on the same sheet, the pupil's and the
 * teacher's desk as loose pieces. Draw lays wall, wainscot and boards first, then hangs board,
 * clock and papers, and sets the lockers in front of the windows. The room itself holds only the
 * shadows of the desks, after the daylight on the floor. Most helpers take a top left corner and
 * place their details relative to it; Windows uses fixed columns that the daylight and the lockers
 * have to match.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Indoors;

/// <summary>The room of lessons and tests. The teacher stands at the left before the board, the pupils behind their
/// desks.</summary>
public static class Classroom
{
    private const int Floor = 57;

    [Sheet("event", 17)]
    internal static void Draw(Canvas sheet)
    {
        // Fill hands back the part, so room is the picture area and what is painted on it lands in
        // the sheet.
        Canvas room = sheet.Part(0, 0, Interior.Width, Interior.Height).Fill(Cream.With(Leaf4, 28));
        room.Fill(0, 0, room.Width, 1, Wood2).Shade(0, 1, room.Width, 1);
        Interior.Wainscot(room, 43, Floor, Soil3);
        Interior.Boards(room, Floor, room.Height, Soil2.With(Wood5, 50), Soil1);
        Blackboard(room, 3, 14);
        Interior.Clock(room, 34, 2);
        Loudspeaker(room, 8, 3);
        Calligraphy(room, 52, 3);
        Timetable(room, 80, 9);
        Windows(room);
        // Must follow Windows: the flowers on the lockers start at row 33 and stand before the
        // lower edge of the window.
        Lockers(room, 98, 43);
        Cleaning(room, 74, 38);
        // One patch of light for each of four panes, 19 columns apart.
        for (int pane = 0; pane < 4; pane++)
            Interior.Daylight(room, 96 + 19 * pane, 61, 16, 16);
        // Shadows for four pupil desks, 35 columns apart. Like the teacher's shadow below, each is
        // six columns wider than its desk: 28 for 22, 23 for 17.
        for (int desk = 0; desk < 4; desk++)
            room.Shadow(39 + 35 * desk, 71, 28, 5);
        room.Shadow(9, 70, 23, 5);

        PupilDesk(sheet.Part(0, 81, 22, 13));
        TeacherDesk(sheet.Part(23, 81, 17, 13));
    }

    private static void Blackboard(Canvas room, int x, int y)
    {
        Colour slate = Leaf0.With(Water0, 12);
        // The slate is 70 by 23 inside a frame of 74 by 27, which leaves two pixels of wood all
        // round. The pale slanted shape is a gleam under the writing.
        room.Shade(x + 1, y + 1, 74, 28).Slab(x, y, 74, 27, Wood3).Fill(x + 2, y + 2, 70, 23, slate).Shade(x + 2, y + 2, 70, 1)
            .Shape(White.WithAlpha(16), x + 30, y + 24, x + 40, y + 13, x + 52, y + 13, x + 42, y + 24);
        room.Stamp(x + 5, y + 5, "x=white y=gold2", """
            .x..xxx.......xxxx.......y..yyy.
            xx.....x...x.....x.xxx..yy.y...y
            .x....x...xxx...x........y.y...y
            .x...x.....x...x...xxx...y..yyyy
            .x..x..........x.........y.....y
            xxx.xxxx.......x........yyy.yyy.
            """);
        room.Fill(x + 28, y + 12, 10, 1, Pink1).Stamp(x + 5, y + 16, "x=snow0 y=gold3", """
            xx........x.x.....yy.
            ..x..x.x..x.x.xxx...y
            .x....x...xxx......y.
            ..x..x.x....x.xxx....
            xx..........x......y.
            """);
        // A right-angled triangle: the slanted side climbs 13 rows over 13 columns, so base and
        // upright are both 14 pixels long. The small blue corner marks the right angle.
        room.Line(x + 46, y + 19, x + 59, y + 6, White).Fill(x + 46, y + 19, 14, 1, White).Fill(x + 59, y + 6, 1, 14, White)
            .Fill(x + 56, y + 16, 3, 1, Water2).Fill(x + 56, y + 16, 1, 3, Water2);
        Interior.Notice(room, x + 63, y + 5, 7, 9, Paper);
        // The tray covers the lower frame and sticks out one column on each side. Duster and
        // chalks end at row y + 24, so they rest on it.
        room.Slab(x - 1, y + 25, 76, 3, Wood5).Fill(x + 50, y + 22, 7, 2, Wood4).Fill(x + 50, y + 24, 7, 1, Navy)
            .Fill(x + 32, y + 24, 3, 1, White).Fill(x + 37, y + 24, 3, 1, Pink1).Fill(x + 62, y + 24, 3, 1, Gold2);
    }

    private static void Loudspeaker(Canvas room, int x, int y) => room.Shade(x + 1, y + 1, 13, 9).Slab(x, y, 13, 9, Wood5)
        .Stamp(x + 3, y + 2, "o=wood1 g=wood2", ".ooooo. ogggggo ooooooo ogggggo .ooooo.");

    /// <summary>The class's brush exercises: the characters for mountain, river and large.</summary>
    private static void Calligraphy(Canvas room, int x, int y)
    {
        // Each character is five rows of five, separated by spaces. On a sheet of 7 by 9 that
        // leaves one column at each side and two rows above and below.
        string[] characters = ["..x.. x.x.x x.x.x x.x.x xxxxx", "x.x.x x.x.x x.x.x x.x.x x...x", "..x.. xxxxx ..x.. .x.x. x...x"];
        for (int sheet = 0; sheet < characters.Length; sheet++)
        {
            room.Shade(x + 9 * sheet + 1, y + 1, 7, 9).Fill(x + 9 * sheet, y, 7, 9, White)
                .Stamp(x + 9 * sheet + 1, y + 2, "x=hair1", characters[sheet]);
        }
    }

    private static void Timetable(Canvas room, int x, int y)
    {
        Colour[] subjects = [Red3, Blue3, Leaf3, Violet2, Gold2];
        room.Shade(x + 1, y + 1, 15, 22).Fill(x, y, 15, 22, Stone1).Fill(x + 1, y + 1, 13, 20, White)
            .Fill(x + 1, y + 1, 13, 3, Blue2);
        // Four columns by five rows: lesson 7 is in column 3, row 1, so at x + 11 and y + 8.
        // Passing the array's length as the bound keeps the index inside it when subjects are
        // added.
        for (int lesson = 0; lesson < 20; lesson++)
            room.Fill(x + 2 + lesson % 4 * 3, y + 5 + lesson / 4 * 3, 2, 2, subjects[Scatter.At(lesson, 0, 2, subjects.Length)]);
    }

    private static void Windows(Canvas room)
    {
        Interior.Window(room, Interior.View(33, (116, Leaves.Summer), (164, Leaves.Spring)), 102, 7, 72, 29, 4, Paper);
        const string Curtain = """
            LcLccdLccd
            LcLccdLccd
            LcLccdLccd
            LcLccdLccd
            LcLccdLcd.
            LcLccdLcd.
            LcLccdLcd.
            LcLcdLccd.
            LcLcdLcd..
            LcLcdLcd..
            LcLcdLcd..
            LcLcdLd...
            LcLdLcd...
            LcLdLd....
            LcLdcd....
            LcLdd.....
            LcLd......
            rrrr......
            rrrr......
            LcLd......
            LcLcd.....
            LcLcd.....
            LcLcd.....
            LcLccd....
            LcLccd....
            LcLccd....
            Ld.cd.....
            """;
        // The pattern is 10 by 27 and sits one pixel in on a canvas of 12 by 29, which leaves room
        // for the outline on all sides.
        Canvas cloth = Blank(12, 29).Draw(Pattern.Draw(Curtain, "L=butter c=honey d=straw r=red2"), 1, 1).Outlined(Wood2);
        // The two curtains lie evenly about column 138, the middle of the window. The rod goes on
        // last, over their top row.
        room.Draw(cloth, 97, 4).Draw(cloth.Mirrored(), 167, 4).Fill(96, 4, 84, 1, Wood1);
    }

    /// <summary>Open lockers with the pupils' bags; a goldfish and flowers stand on them.</summary>
    private static void Lockers(Canvas room, int x, int y)
    {
        // Colour.None stands for a locker without a bag.
        Colour[] bags = [Red2, Blue2, Colour.None, Gold2, Leaf2, Pink1, Colour.None];
        room.Slab(x, y, 84, 16, Wood5, Wood1).Shade(x + 1, y + 16, 83, 2);
        for (int locker = 0; locker < 18; locker++)
        {
            // Nine lockers in each of two rows, on a pitch of 9 by 6: locker 10 is the second one
            // in the lower row.
            int left = x + 2 + locker % 9 * 9, top = y + 3 + locker / 9 * 6;
            // Steps of 3 through seven entries reach each of them, in the order 0, 3, 6, 2, 5, 1,
            // 4, so lockers 2 and 3 are empty. With a length divisible by 3 only a third of the
            // bags would appear.
            Colour bag = bags[locker * 3 % bags.Length];
            room.Fill(left, top, 8, 5, Soil2.With(Soil1, 40)).Shade(left, top, 8, 1);
            if (!bag.IsNone)
            {
                room.Fill(left + 1, top + 2, 6, 3, bag).Fill(left + 2, top + 1, 4, 1, Step(bag, 1))
                    .Fill(left + 4, top + 3, 1, 1, Butter);
            }
        }

        // The bowl has seven rows and starts at y - 7, the vase has ten and starts at y - 10, so
        // both stand on the locker top. Change the offset with the number of rows.
        room.Thing(x + 42, y - 7, "w=water3 b=water2 B=water1 f=red2",
            ".wwwwwww. .wbbbbbb. wbbffbfbB wbffffbbB bbbffbfBB .bbbbBBB. ..BBBBB..");
        room.Thing(x + 11, y - 10, "r=red2 R=red3 y=gold2 g=leaf2 v=white V=snow0",
            "Rr..... rr...yy .g...yy .g..g.. ..gg... ..vV... ..vV... .vvvV.. .vvVV.. ..vV...");
    }

    /// <summary>
    /// Broom and bucket both end at row y + 19, which is row 57, the first of the floor.
    /// </summary>
    private static void Cleaning(Canvas room, int x, int y) => room.Fill(x + 6, y - 1, 1, 14, Wood2)
        .Fill(x + 7, y - 1, 1, 14, Wood1)
        .Thing(x + 4, y + 13, "s=straw S=honey d=gold1 r=red1", "..rr.. .Sssd. .rrrr. SSssdd Ssdsdd Ssdsdd Ssdsds")
        .Stamp(x + 14, y + 10, "k=stone0", ".kkkk. k....k k....k")
        .Thing(x + 14, y + 14, "b=blue2 B=blue3 d=blue1 w=white", "BBwwbd BBwwbd .Bwbd. .Bbbd. .Bbbd. .Bbbd.");

    /// <summary>
    /// Fills its part of 22 by 13 exactly. The dots between the legs leave the sheet unpainted
    /// there.
    /// </summary>
    private static void PupilDesk(Canvas picture) => picture.Stamp(0, 0,
        "o=wood1 T=honey t=wood4 w=white W=snow0 r=red2 g=stone2 G=stone0 d=stone1 b=blue2", """
        .oooooooooooooooooooo.
        oTTrrTTTwwwwWwwwwTTTTo
        oTTTTTTwwwwwWwwwwwTTTo
        otttttttttttttttttttto
        .oooooooooooooooooooo.
        .GgGddddddddddddddGgG.
        .GgGdGGGGGbbbbbGGdGgG.
        .GgGGGGGGGGGGGGGGGGgG.
        .GgG..............GgG.
        .GgG..............GgG.
        .GgG..............GgG.
        .GgG..............GgG.
        .GGG..............GGG.
        """);

    /// <summary>
    /// The top is painted after the body and covers its first row, so that it seems to overhang by
    /// one column on each side.
    /// </summary>
    private static void TeacherDesk(Canvas picture) => picture.Slab(1, 3, 15, 10, Wood3, Wood1).Slab(0, 0, 17, 4, Honey, Wood1)
        .Fill(9, 1, 5, 1, Red1).Fill(9, 2, 5, 1, White).Shade(2, 4, 13, 1).Frame(4, 6, 9, 5, Wood2).Fill(5, 10, 8, 1, Wood5);
}
