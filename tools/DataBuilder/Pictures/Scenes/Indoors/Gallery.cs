/*
 * Paints an exhibition room on the canvas it is given, from the back to the front, since later
 * strokes cover earlier ones. Draw lays wall, panelling and floor, then has Picture hang three
 * frames and hands the canvas inside each frame to Sunset, Portrait or Carp. Those painters count
 * from the top left corner of their own canvas and return nothing, because their strokes land in
 * the room through Part. Plinth gives back the room itself, so the bust and the vase chained to it
 * are placed in room coordinates. Ropes and posts come last and stand before the rest.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Indoors;

/// <summary>The art gallery: three paintings under lamps, a bust and a vase, behind a rope.</summary>
public static class Gallery
{
    /// <summary>
    /// Row where the wainscot ends and the floor begins; both calls take it, so that the two meet
    /// without a gap.
    /// </summary>
    private const int Floor = 55;

    [Sheet("event", 12)]
    internal static void Draw(Canvas room)
    {
        Colour wall = Water0.With(Stone1, 55);
        // Columns 0, 8, 16 and so on are full stripes. As && binds closer than ||, columns 4, 12,
        // 20 and so on get a dot on every sixth row instead.
        room.Each((x, y, _) => x % 8 == 0 || (x + 4) % 8 == 0 && y % 6 == 0 ? wall.With(Water3, 10) : wall)
            .Fill(0, 0, room.Width, 2, Cream).Fill(0, 2, room.Width, 1, Wood5).Shade(0, 3, room.Width, 1);
        Interior.Wainscot(room, 46, Floor, Cream);
        Interior.Floor(room, Floor, 16, 4, (x, y) => Soil1.With(Skin1, (x + y) % 2 == 0 ? 55 : 22), Soil1.With(Soil0, 25));
        Sunset(Picture(room, 8, 14, 42, 27));
        Portrait(Picture(room, 74, 10, 32, 33));
        Carp(Picture(room, 130, 14, 42, 27));
        // The bust is 13 rows high and starts at 25, so it ends on row 37, right above the
        // plinth's cap at 38. A drawing of another height needs another start.
        Plinth(room, 56).Thing(57, 25, "w=white l=stone3 d=stone2 k=stone1", """
            ..wwll....
            .wlwldd...
            wlwwwwld..
            wlwkwkld..
            .lwwwwld..
            .dwwlwd...
            ..wwwld...
            ...wld....
            .wwwllldd.
            wwwlwlldld
            wwlwlldldd
            ..wllldd..
            ...wldd...
            """);
        Plinth(room, 112).Thing(114, 26, "w=white W=snow0 b=blue1",
            ".wwwwW.. ..wwW... ..bbb... ..wwW... .wwwwW.. wwbwwbW. wbwbbwb. wwbwwbW. wwwwwWW. .bbbbb.. .wwwWW.. .wwWWW..");
        for (int x = 3; x < room.Width; x += 43)
        {
            // A rope ends in the column of the next post, 43 further on, and that post is drawn a
            // turn later to cover the end.
            Strokes.Hang(x + 1, 50, x + 43, 50, 5, (column, row) => room.Fill(column, row, 1, 1, Red2)
                .Fill(column, row + 1, 1, 1, Red0));
            room.Shadow(x - 2, 60, 9, 3).Thing(x - 1, 47, "Y=gold3 y=gold2 g=gold1",
                ".Yy. .yg. .yg. .Yg. .Yg. .Yg. .Yg. .Yg. .Yg. .Yg. .Yg. .Yg. .Yg. Yyyg");
        }
    }

    /// <summary>Hangs a gilt frame in the light of its lamp, and gives the canvas within.</summary>
    private static Canvas Picture(Canvas room, int x, int y, int width, int height)
    {
        int middle = x + width / 2;
        // The cone of light goes on before lamp and frame, which then cover its middle. It widens
        // from the lamp to three columns beyond the frame on both sides.
        room.Shape(Butter.WithAlpha(60), middle - 5, 6, middle + 5, 6, x + width + 3, 20, x + width + 3, 46, x - 3, 46, x - 3, 20)
            .Slab(middle - 6, 3, 12, 4, Gold1).Fill(middle - 4, 7, 8, 1, White)
            .Shade(x + 1, y + 2, width, height).Slab(x, y, width, height, Gold1).Frame(x + 3, y + 3, width - 6, height - 6, Gold0)
            .Fill(middle - 3, y + height + 1, 6, 2, Paper)
            .Draw(Blank(44, 8).Ellipse(0, 0, 44, 8, Butter.WithAlpha(56)), middle - 22, 63);
        foreach (int left in new[] { x, x + width - 4 })
            room.Slab(left, y, 4, 4, Gold2).Slab(left, y + height - 4, 4, 4, Gold2);
        // The gilt takes four places on each side: 42 by 27 leaves 34 by 19, the size on which
        // Sunset and Carp count.
        return room.Part(x + 4, y + 4, width - 8, height - 8);
    }

    private static Canvas Plinth(Canvas room, int x) =>
        room.Shadow(x - 1, 55, 17, 4).Slab(x + 1, 40, 10, 18, Stone3).Slab(x, 38, 12, 3, White);

    private static void Sunset(Canvas painting)
    {
        Scenery.Sky(painting, 13, Pink1, Red3, Honey, Gold3);
        painting.Ellipse(18, 5, 9, 9, Red2).Shape(Violet1, 0, 13, 0, 8, 6, 4, 16, 13).Fill(0, 13, 34, 6, Blue1)
            .Fill(18, 14, 9, 1, Red3).Fill(20, 16, 6, 1, Honey).Fill(21, 18, 3, 1, Red3)
            .Stamp(8, 10, "w=white k=wood1", "..w.. .ww.. www.w www.w ..k.. kkkkk .kkk.");
    }

    /// <summary>A noble cat in a ruff.</summary>
    private static void Portrait(Canvas painting) => painting.Fill(Red0).Ellipse(1, 1, 22, 26, Red0.With(Red2, 30))
        .Thing(4, 4, "f=wood4 F=honey d=wood3 p=pink1 e=leaf0 w=white W=snow0 n=navy b=blue1 y=gold2", """
        ..FF........fd..
        ..Fpf......fpd..
        ..FFFfdfdfffdd..
        ..FFffdfdffffd..
        ..Fffffffffffd..
        .FFffeffffeffdd.
        .ddffeffffeffdd.
        .Fffffwppwffffd.
        .ddffwwddwwffdd.
        ..fffwwwwwwfdd..
        .wWwWwWwWwWwWwW.
        wwWwWwWwWwWwWwWW
        .wWwWwWwWwWwWwW.
        ...bbnnyynnnn...
        ..bbbnnyynnnnn..
        .bbbnnnnnnnnnnn.
        .bbnnnnyynnnnnn.
        bbbnnnnnnnnnnnnn
        bbnnnnnyynnnnnnn
        bbnnnnnnnnnnnnnn
        bbnnnnnnnnnnnnnn
        """);

    /// <summary>
    /// The leaves reach from column -2 to 35 on a canvas 34 wide, so that the frame seems to cut
    /// them off.
    /// </summary>
    private static void Carp(Canvas painting) => painting.Fill(Water1).Ellipse(3, 1, 28, 17, Water2).Ellipse(5, 2, 24, 15, Water1)
        .Ellipse(-2, 11, 11, 7, Leaf2).Ellipse(26, -1, 10, 7, Leaf2).Stamp(27, 1, "p=pink2 y=gold2", "p.p pyp .p.")
        .Stamp(8, 5, "w=white r=red2 k=soot W=snow1", """
        .......WW.........
        ...wrrwwwrr.....WW
        .wwrrrwwrrrww..WW.
        wkwrrwwwrrrwwrwW..
        wwwwwwwwwrwwrrwWW.
        .WWwwwwwwWW.....WW
        ....WW............
        .....WW...........
        """);
}
