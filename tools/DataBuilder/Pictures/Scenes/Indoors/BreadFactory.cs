/*
 * Paints a bakery hall with a production line that reads from left to right. Draw sets the order:
 * tiles, floor and window first, then pipes, belt, mixer, oven and rack, and at the end the dough,
 * bread and goods in front. The machine helpers take their top left corner, while Pipes and Belt
 * have fixed places that the mixer and oven positions must fit. Loaves on the belt, in the oven
 * and on the rack share one colour key.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Indoors;

/// <summary>The works that pupils visit: dough drops from the mixer at the left, passes the oven and comes out as
/// bread.</summary>
public static class BreadFactory
{
    /// <summary>
    /// First row of the floor and top row of the belt. Dough and loaves are placed relative to
    /// BeltTop, so they follow when it moves; mixer and oven do not.
    /// </summary>
    private const int Floor = 46, BeltTop = 35;
    private const string Crust = "H=honey h=wood4 d=wood2 s=butter";
    /// <summary>
    /// A space ends a row here: nine columns by five rows. The letters are those of Crust.
    /// </summary>
    private const string Loaf = "..HHHhh.. .HshHshh. HhshhshHd hhhhhhhdd .ddddddd.";

    [Sheet("event", 7)]
    internal static void Draw(Canvas room)
    {
        // Wall tiles 10 wide in courses of 5. y / 5 * 5 rounds down to the start of the course,
        // which shifts the upright joints by half a tile each time: at x = 0 and 10 in the first
        // course, at 5 and 15 in the second.
        room.Each((x, y, _) => y % 5 == 0 || (x + y / 5 * 5) % 10 == 0 ? Snow1.With(Snow0, 45) : Snow1.With(White, 40));
        Interior.Floor(room, Floor, 34, 2, (x, y) => Leaf2.With(Snow0, 58 + (x + y) % 2 * 6), Leaf1.With(Snow0, 55));
        Interior.Window(room, Interior.View(25), 120, 9, 30, 12, 3, Stone3);
        Pipes(room);
        Belt(room);
        Mixer(room, 6, 9);
        Oven(room, 68, 10);
        Rack(room, 157, 10);
        // Raw dough lies left of the oven, which spans columns 68 to 112; the baked loaves of the
        // next loop lie right of it. The lump at 14 is under the mixer's outlet.
        foreach (int x in new[] { 14, 34, 46, 58 })
            room.Thing(x, BeltTop - 4, "w=paper c=cream d=wood5", ".wwwc. wwwccd .cddd.");
        foreach (int x in new[] { 115, 128, 141 })
            room.Thing(x, BeltTop - 6, Crust, Loaf);
        for (int x = 0; x < room.Width; x++)
        {
            // Slanted warning stripes four wide: x + y moves them one column to the left with each
            // row down.
            for (int y = 64; y < 67; y++)
                room[x, y] = (x + y) / 4 % 2 == 0 ? Gold2 : Stone0;
        }

        // One patch of light for each third of the window, which starts at column 120.
        for (int pane = 0; pane < 3; pane++)
            Interior.Daylight(room, 120 + 11 * pane, 50, 9, 11);
        room.Draw(Blank(46, 9).Ellipse(0, 0, 46, 9, Wood4.WithAlpha(60)), 67, 47);
        Sack(room, 15, 66);
        Sack(room, 2, 63);
        // Three loaves in the lower row at 148, 158 and 168, then two in the gaps at 153 and 163,
        // four rows higher. The crate is painted afterwards and hides the lowest row of the pile.
        for (int loaf = 0; loaf < 5; loaf++)
            room.Thing(148 + loaf % 3 * 10 + loaf / 3 * 5, 68 - loaf / 3 * 4, Crust, Loaf);
        room.Slab(145, 72, 36, 9, Blue2);
        for (int x = 149; x < 178; x += 6)
            room.Fill(x, 75, 4, 2, Navy);
    }

    private static void Pipes(Canvas room)
    {
        // The main pipe starts outside the picture so that its left end does not show. The red
        // branch goes down and right to column 69, where the oven, painted later, covers its end.
        room.Slab(-2, 1, 184, 5, Stone2).Shade(0, 6, room.Width, 1).Slab(47, 5, 4, 14, Red2).Slab(47, 16, 23, 4, Red2);
        for (int x = 8; x < room.Width; x += 31)
            room.Slab(x, 0, 4, 7, Stone1);
        room.Disc(53, 9, 9, White, Stone0).Line(57, 13, 59, 11, Red1);
    }

    private static void Belt(Canvas room)
    {
        room.Shade(0, BeltTop + 6, 156, 8);
        // The legs start at row 40, behind the belt, which is painted next and hides their tops.
        for (int x = 6; x < 156; x += 28)
            room.Slab(x, BeltTop + 5, 4, 9, Stone2);
        room.Fill(0, BeltTop, 156, 7, Stone0).Fill(0, BeltTop, 156, 1, Stone1);
        for (int x = 2; x < 154; x += 7)
            room.Stamp(x, BeltTop + 2, "l=stone3 g=stone2 k=stone0", ".ll. lkkg lkkg .gg.");
    }

    private static void Mixer(Canvas room, int x, int y)
    {
        // Bands of light and shade make the drum look round. The surface is asked with room
        // columns, so x is taken off to keep the bands fixed to the mixer. The first matching case
        // wins.
        var steel = Surface.Of((column, _) => (column - x) switch
        {
            < 3 => Stone3,
            < 7 => White,
            < 15 => Stone3,
            < 20 => Stone2,
            _ => Stone1
        });
        room.Group(mixer => mixer.Ellipse(x + 2, y - 1, 20, 8, Paper)
            .Shape(steel, x, y + 3, x + 24, y + 3, x + 23, y + 12, x + 14, y + 18,
            x + 8, y + 18, x + 1, y + 12).Fill(x, y + 4, 24, 1, Stone1).Fill(x + 10, y - 4, 3, 6, Stone1)
                .Fill(x + 10, y + 18, 2, 3, Paper), Stone0);
        room.Slab(x + 27, y + 3, 11, 13, Blue2).Fill(x + 29, y + 5, 7, 3, Navy).Fill(x + 30, y + 6, 4, 1, Leaf4)
            .Fill(x + 29, y + 11, 2, 2, Red1).Fill(x + 33, y + 11, 2, 2, Gold2);
    }

    private static void Oven(Canvas room, int x, int y)
    {
        // Bricks of 8 by 4, shifted by half a brick per course. Scatter gets the brick's number
        // and course, not the pixel, so a whole brick has one tone: 30, 60 or 90. Column 10 in row
        // 5, for example, belongs to brick (10 + 4) / 8 = 1 of course 1.
        var bricks = Surface.Of((column, row) => row % 4 == 0 || (column + row / 4 * 4) % 8 == 0 ? Skin0
            : Red2.With(Skin1, 30 + 30 * Scatter.At((column + row / 4 * 4) / 8, row / 4, 1, 3)));
        room.Slab(x + 17, 3, 10, y, Stone1)
            .Group(oven => oven.Shape(bricks, x, y + 38, x, y + 8, x + 8, y, x + 36, y, x + 44, y + 8, x + 44, y + 38)
                .Shade(x + 39, y, 5, 38), Red0);
        // The part is only 27 rows high and cuts the nested ellipses off below, which turns them
        // into arches. The stone sill painted next covers the cut.
        room.Part(x, y, 44, 27).Ellipse(6, 7, 32, 36, Stone3).Ellipse(8, 9, 28, 34, Red0).Ellipse(10, 13, 24, 28, Red2)
            .Ellipse(12, 16, 20, 24, Wood4).Ellipse(15, 18, 14, 18, Gold2).Thing(18, 21, Crust, Loaf);
        room.Slab(x + 3, y + 26, 38, 3, Stone3).Slab(x + 13, y + 30, 18, 7, Stone0, Soot);
        for (int slot = 0; slot < 4; slot++)
            room.Fill(x + 16 + 3 * slot, y + 32, 2, 3, slot % 2 == 0 ? Gold2 : Wood4);
    }

    private static void Rack(Canvas room, int x, int y)
    {
        string[] breads =
        [
            ".HHshHshHshHshhh. Hhshhshhshhshhhhd .ddddddddddddddd.", ".HHh...HHh...HHh. Hshhd.Hshhd.Hshhd hhhdd.hhhdd.hhhdd",
            "..HhHh.....HhHh.. .HdHdhd...HdHdhd. Hh....hd.Hh....hd", "HHHHhhh...HHHHhhh hsssssd...hsssssd hsssssd...hsssssd",
        ];
        room.Shade(x + 1, y + 1, 22, 40);
        // Each shelf takes 9 rows: bread three rows high, resting directly on its board. The
        // uprights are 39 rows high and fit four shelves; a fifth board would start at y + 42,
        // below them.
        for (int shelf = 0; shelf < breads.Length; shelf++)
            room.Thing(x + 3, y + 3 + 9 * shelf, Crust, breads[shelf]).Slab(x, y + 6 + 9 * shelf, 23, 3, Stone2);
        room.Fill(x, y, 1, 39, Stone0).Fill(x + 22, y, 1, 39, Stone0).Disc(x - 1, y + 37, 4, Stone1, Soot)
            .Disc(x + 20, y + 37, 4, Stone1, Soot);
    }

    private static void Sack(Canvas room, int x, int y) => room.Thing(x, y, "w=paper c=cream d=wood5 y=gold1 r=red2", """
        ...wc.wcd....
        ....wwcd.....
        ....rrrr.....
        ..wwwwcccd...
        .wwwwcccccd..
        wwwccyccccdd.
        wwccycycccdd.
        wwcccyccccddd
        wwccycyccccdd
        wwcccycccccdd
        wwcccycccccdd
        wrrrrrrrrrrrd
        wwccccccccddd
        wcccccccccddd
        .cccccccdddd.
        .ddddddddddd.
        """);
}
