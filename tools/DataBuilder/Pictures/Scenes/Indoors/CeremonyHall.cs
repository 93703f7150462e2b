/*
 * Paints the hall for ceremonies and, beside it on the same sheet, two flower arches as loose
 * pieces. Draw lays curtain and boards, tints both, and then adds screen, lectern, carpet, stage
 * edge and hanging ornament, so what comes after the tint keeps its full colour. Bough and arch
 * are built on canvases of their own, so that they can be outlined and mirrored before they are
 * drawn. Screen, lectern, laurels and crest are all centred on column 90 and should move together.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Indoors;

/// <summary>The hall of entrance and graduation. Teachers stand on row 54 and pupils cross on the carpet, so what lies behind
/// their heads is plain: a golden screen and a blue curtain. The ornament hangs above them.</summary>
public static class CeremonyHall
{
    /// <summary>
    /// Floor is the first row of the boards, Edge the row where the stage ends and its cloth
    /// begins.
    /// </summary>
    private const int Width = Interior.Width, Floor = 47, Edge = 66;

    /// <summary>
    /// Three colourings of one rose. The keys must define the same letters P, p and d, because one
    /// pattern is stamped with each of them.
    /// </summary>
    private static readonly string[] Roses = ["P=pink3 p=pink1 d=pink0", "P=white p=pink3 d=pink1", "P=gold3 p=gold2 d=gold1"];

    [Sheet("event", 19)]
    internal static void Draw(Canvas sheet)
    {
        Canvas room = sheet.Part(0, 0, Width, Interior.Height);
        Curtain(room);
        Interior.Boards(room, Floor, Edge, Honey.With(Wood5, 55), Wood2);
        // The tint reaches three rows into the boards, which softens the line between curtain and
        // floor.
        room.Tint(0, 0, Width, Floor + 3, Snow0.With(Violet2, 40), 30);
        GoldenScreen(room, 42, 21);
        // The desk top is painted after the body, which it overhangs by two columns on each side.
        room.Shadow(76, 48, 30, 5).Slab(79, 39, 22, 12, Wood2).Slab(77, 37, 26, 4, Wood4).Fill(85, 40, 10, 9, Violet1)
            .Fill(85, 48, 10, 1, Gold2).Stamp(88, 42, "y=gold2 g=gold1", ".yg. .yg. yyyg .g..")
            .Stamp(80, 32, "k=soot g=stone2", "..gg ..kk .k.. k... k...").Thing(94, 35, "w=white r=red1", "wwrwww wwrwww");
        Carpet(room);
        Apron(room);
        Theatre.Valance(room, Red1.With(Red0, 20), 45);
        Canvas laurel = Pattern.Draw("""
            ..............Yy.
            Yy.....Yy....Yyg.
            Yyg...Yyg..g.yg..
            .ygg..ygg.Yyggggg
            ...ggggggggg.....
            .Yyg..Yyg..gYyy..
            Yyg..Yyg.....ygg.
            """, "Y=gold3 y=gold2 g=gold1");
        // The laurels end at column 79 and start again at 100; the crest, 22 wide from 79, is
        // painted later and covers both inner tips.
        room.Draw(laurel, 63, 12).Draw(laurel.Mirrored(), 100, 12);
        Crest(room, 79, 1);
        Canvas bough = CherryBough();
        room.Draw(bough, 0, 0).Draw(bough.Mirrored(), Width - bough.Width, 1)
            .Stamp(10, 34, "p=pink2 d=pink1", "pd").Stamp(27, 41, "p=pink2 d=pink1", "p. pd")
            .Stamp(157, 38, "p=pink2 d=pink1", "pd");

        Canvas arch = FlowerArch();
        sheet.Draw(arch, 180, 0).Draw(arch.Mirrored(), 180, 41);
    }

    /// <summary>Velvet in folds of uneven width, lighter where the lamps meet.</summary>
    private static void Curtain(Canvas room)
    {
        // The body chooses the width before the loop adds it. It is at least 6, so the loop always
        // moves on.
        for (int x = 0, width; x < Width; x += width)
        {
            width = 6 + Scatter.At(x, 0, 3, 5);
            // The navy share grows by 7 for each 18 columns from the middle: 86 columns away gives
            // 86 / 18 = 4 steps, so 12 + 28 = 40.
            Colour velvet = Blue2.With(Navy, 12 + Math.Abs(x + 4 - Width / 2) / 18 * 7);
            room.Fill(x, 0, width, Floor, velvet).Fill(x, 0, 1, Floor, velvet.With(Navy, 40))
                .Fill(x + width - 2, 0, 2, Floor, velvet.With(Navy, 18))
                .Fill(x + 2, 14 + Scatter.At(x, 1, 3, 8), 2, Floor, velvet.With(Water3, 16))
                .Fill(x + 1, Floor - 2, width - 1, 1, Gold1);
        }

        room.Shade(0, 0, Width, 13);
    }

    /// <summary>Eight panels in a zigzag, laid with squares of gold leaf: a red sun, and a bough of pine.</summary>
    private static void GoldenScreen(Canvas room, int x, int y)
    {
        const int Panel = 12, Height = 27, Square = 6;
        // The picture is made flat and complete first and folded afterwards, so that sun and pine
        // bend with the panels.
        Canvas painting = Blank(8 * Panel, Height).Each((column, row, _) =>
        {
            // Here x and y count squares of gold leaf, not the room position that the method
            // receives. Scatter gets the square, so one square has one tone.
            int x = column / Square, y = row / Square;
            Colour gold = Gold2.With(Scatter.At(x, y, 1, 2) == 0 ? Gold3 : Gold1, 14 + 10 * Scatter.At(x, y, 2, 2));
            return column % Square == 0 || row % Square == 0 ? gold.With(Gold3, 45) : gold;
        });
        painting.Ellipse(12, 5, 13, 13, Red1.With(Red2, 45));
        PineBough(painting);
        room.Shade(x + 3, y + 2, painting.Width, Height).Group(screen =>
        {
            for (int column = 0; column < painting.Width; column++)
            {
                bool isLit = column / Panel % 2 == 0;
                // Moves the second half of a lit panel and the first half of a dark one down by a
                // row, so neighbours meet at the same height: column 9 drops 1, column 14 drops
                // (11 - 2) / 6 = 1, column 20 drops 0.
                int drop = (isLit ? column % Panel : Panel - 1 - column % Panel) / 6;
                // The first column of each panel is darkest and marks the hinge.
                int shade = column % Panel == 0 ? 45 : isLit ? 0 : 14;
                for (int row = 0; row < Height; row++)
                    screen[x + column, y + row + drop] = painting[column, row].With(Gold0, shade);
            }
        }, Wood1);
    }

    /// <summary>It reaches in from the right; its needles lie in flat clouds with round tops.</summary>
    private static void PineBough(Canvas painting)
    {
        // The bough starts at column 98, outside the 96 columns of the painting, so no cut end
        // shows at the right.
        new Brush(painting, 1.3, Soil0).Draw("98,10 90,12 84,9 77,13 70,12 62,16; 85,10 80,5 75,6; 78,13 83,18 87,18", 0, 0, 1);
        const string Needles = """
            .....lll....ll.....
            ..lllpppl..lpplll..
            .lppppppplppppppppl
            lppppdppppppdpppppd
            .ddddddddddddddddd.
            """;
        Canvas cloud = Pattern.Draw(Needles, "l=leaf2 p=pine1 d=pine0");
        painting.Draw(cloud, 52, 13).Draw(cloud.Mirrored(), 65, 2).Draw(cloud, 78, 16).Draw(cloud, 83, 5);
    }

    private static void Carpet(Canvas room)
    {
        Colour red = Red2.With(Pink0, 50);
        room.Fill(0, 56, Width, 9, red).Fill(0, 56, Width, 1, Red0).Fill(0, 57, Width, 1, Gold1).Fill(0, 63, Width, 1, Gold1)
            .Fill(0, 64, Width, 1, Red0);
        for (int x = 3; x < Width; x += 12)
            room.Stamp(x, 59, "x=red2", "..x.. xx.xx ..x..");
        // A pool of light 84 wide from column 48, so its middle is column 90 too.
        room.Draw(Blank(84, 16).Ellipse(0, 0, 84, 16, Butter.WithAlpha(44)), 48, 50);
    }

    /// <summary>Red and white cloth hangs from the edge of the stage, in the half light of the hall.</summary>
    private static void Apron(Canvas room)
    {
        // Stripes six wide, the last column of each a little darker as a fold. The edge boards
        // painted next cover the top rows, so the cloth shows from row 69 down.
        for (int x = 0; x < Width; x++)
            room.Fill(x, Edge, 1, 14, (x / 6 % 2 == 0 ? Red2 : Paper).With(Violet1, x % 6 == 5 ? 52 : 42));
        room.Fill(0, Edge - 1, Width, 1, Honey).Fill(0, Edge, Width, 2, Wood2).Fill(0, Edge + 2, Width, 1, Wood1)
            .Shade(0, Edge + 3, Width, 2);
    }

    /// <summary>
    /// Each layer is centred in the 22 pixels of the disc: 3 + 16 + 3 for the navy field, 5 + 12 +
    /// 5 for the emblem. A new size needs new offsets.
    /// </summary>
    private static void Crest(Canvas room, int x, int y) => room.Shadow(x + 1, y + 2, 22, 22).Disc(x, y, 22, Gold1, Wood1)
        .Ellipse(x + 1, y + 1, 19, 19, Gold2).Disc(x + 3, y + 3, 16, Navy, Gold0).Stamp(x + 5, y + 5,
            "Y=gold3 y=gold2 g=gold1 L=leaf3 l=leaf2", """
            .....yg.....
            ....YYyg....
            ...YYyyyg...
            ...Yyyyyg...
            ...Yyyyyg...
            ..YYyyyygg..
            ..gggggggg..
            .....yg.....
            ...LLLlll...
            .LLLlllllll.
            ..llllllll..
            ....llll....
            """);

    /// <summary>Both ceremonies fall in the weeks of blossom.</summary>
    private static Canvas CherryBough()
    {
        Canvas bough = Blank(46, 28);
        new Brush(bough, 1.1, Soil1).Draw("0,21 10,17 22,17 40,13; 12,17 17,21 24,23; 9,17 13,11 20,7; 0,12 4,8", 0, 0, 1);
        // Outlined before the blossom goes on, so that only the wood gets a dark edge.
        bough = bough.Outlined(Wood0);
        // The with expression makes a changed copy; the shared cherry leaves stay as they are.
        Foliage.Crown(bough, Leaves.Cherry with { Darkness = -0.3 }, 3, [new(5, 5, 12, 8), new(21, 8, 10, 6), new(33, 13, 7, 4)],
            4, 3);
        foreach ((int x, int y) in new[] { (39, 10), (22, 21), (12, 13), (2, 16), (24, 6), (8, 3), (29, 15), (15, 20) })
            bough.Stamp(x, y, "P=white p=pink2 d=pink1 y=pink0", "..P.. PPPpp .Pyp. .pdp. .p.d.");
        return bough;
    }

    /// <summary>An arch of paper roses seen at a slant: its outer foot stands nearer to the viewer.</summary>
    private static Canvas FlowerArch()
    {
        Canvas arch = Blank(38, 41);
        new Brush(arch, 2.1, Leaf2).Draw("4,35 4,24 7,11 16,4 26,5 32,13 34,24 34,29", 0, 0, 1);
        (int X, int Y)[] places =
            [(32, 23), (31, 17), (29, 10), (25, 4), (19, 1), (13, 2), (8, 5), (4, 10), (3, 16), (1, 22), (2, 28)];
        for (int rose = 0; rose < places.Length; rose++)
        {
            arch.Fill(places[rose].X + 1, places[rose].Y + 5, 3, 1, Leaf3)
                .Stamp(places[rose].X, places[rose].Y, Roses[rose % Roses.Length], ".PPp. PPdpp Pdppd ppPdd .pdd.");
        }

        // The pots come after the outline. They hide the ends of the stem and reach the edge of
        // the canvas, where an outline would have no room.
        return arch.Outlined(Leaf0).Slab(0, 35, 9, 6, Paper, Stone0).Slab(30, 29, 8, 5, Paper, Stone0);
    }
}
