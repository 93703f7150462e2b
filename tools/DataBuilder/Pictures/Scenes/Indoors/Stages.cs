/*
 * Paints two stages with their cloth hangings. Theatre builds scenery, boards and light first,
 * then lays curtains, Valance, Apron, footlights and seats over them. Ceremony works in the left
 * part of a wider sheet, furnishes the platform through helpers and puts two arches from
 * FlowerArch beside the room, outside the part. Valance serves both with its own cloth and width
 * of swag. The order matters throughout, since later pieces cover or tint earlier ones.
 */
namespace DataBuilder.Pictures.Scenes.Indoors;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The theatre of festivals and contests, and the hall of ceremonies.</summary>
public static class Stages
{
    private const int _width = Interior.Width;

    [Sheet("event", 11)]
    internal static void Theatre(Canvas room)
    {
        Scenery.Fade(room, 44, Navy.With(Violet1, 30), Pink1.With(Violet2, 45));
        Scenery.Ridge(room, Violet1.With(Blue2, 45), 34, 42, 33, 44, 36, 31, 40);
        Scenery.Wood(room, 0, _width, 50, Water1.With(Violet1, 35));
        // The thread hangs from row 0 to the star's first row, in the middle of its five columns;
        // y is therefore the thread's length too.
        foreach (var (x, y) in new[] { (48, 24), (64, 17), (84, 21), (102, 16), (134, 27) })
            room.Fill(x + 2, 0, 1, y, Hair1).Stamp(x, y, "y=gold2 Y=gold3", "..Y.. YYYyy .Yyy. .y.y.");
        room.Fill(119, 0, 1, 17, Hair1).Stamp(113, 16, "y=gold2 Y=gold3",
            "...YYYy.. .YYYy.... .YYy..... YYYy..... YYYy..... YYYy..... YYYYy...y .YYYYyyyy .yYYYYyy. ...yyy...");
        Interior.Boards(room, 49, 66, Wood5.With(Wood3, 45), Soil0);
        // The two beams start wide apart at the top and land on nearly the same stretch of boards,
        // where the ellipse marks the lit spot. They go on before the curtains, which stay unlit.
        room.Shape(Butter.WithAlpha(34), 34, 0, 44, 0, 116, 56, 68, 56)
            .Shape(Butter.WithAlpha(34), 136, 0, 146, 0, 112, 56, 64, 56)
            .Draw(new Canvas(60, 13).Ellipse(0, 0, 60, 13, Interior.Sunlight), 60, 50);

        var curtain = new Canvas(40, 62).Each((x, y, _) =>
        {
            // Columns of cloth on this row: 37 at the top, 17 on row 39 and 16 on row 40, where
            // the cord gathers it, then wider again to 23 on row 61. The width does not fall below
            // 16, so the division by it holds.
            var width = y < 40 ? 37 - y * y / 76 : 16 + (y - 40) / 3;
            // The empty places are settled first, so that cord and fringe end with the cloth.
            // Scaling x to 30 gives the narrow rows as many folds as the broad ones, only closer
            // together.
            return x > width ? Colour.None : y is 39 or 40 ? Gold2 : y > 58 ? Gold1 : Interior.Fold(Red1, x * 30 / width);
        }).Outlined(Red0);
        // Valance must follow, since it hides the tops of both curtains.
        room.Draw(curtain, 0, 0).Draw(curtain.Mirrored(), _width - 40, 0);
        Valance(room, Red1, 30);
        Apron(room, 66);
        // Four rows from 62 on, so the lamps stand right above the apron's edge at 66.
        for (var x = 14; x < _width; x += 30)
            room.Stamp(x - 2, 62, "Y=gold3 o=hair0 g=hair1", "..YYY.. .YYYYY. ogggggo ooooooo");
        for (var seat = 0; seat < 10; seat++)
        {
            // Ten seats at a pitch of 18 take up 180 columns. The red ellipse is smaller and a row
            // lower, which leaves a dark rim.
            room.Ellipse(1 + seat * 18, 73, 16, 12, Hair0).Ellipse(2 + seat * 18, 74, 14, 12, Red0)
                .Fill(6 + seat * 18, 75, 5, 1, Red1);
        }
    }

    /// <summary>Teachers stand on row 54, pupils cross on the carpet; the audience covers the lowest rows.</summary>
    [Sheet("event", 19)]
    internal static void Ceremony(Canvas sheet)
    {
        // Strokes on this part land in the sheet. The arches are placed on the sheet at the fixed
        // column 180, so the room must not grow wider than that.
        var room = sheet.Part(0, 0, _width, Interior.Height).Fill(Soil3.With(Cream, 40));
        for (var x = 0; x < _width; x++)
        {
            var cloth = x / 6 % 2 == 0 ? Red2.With(Paper, 12) : Paper;
            // Stripes of six columns: the middle four hang a row lower, to row 45, and the last is
            // darker, which suggests a fold.
            room.Fill(x, 19, 1, 26 + (x % 6 is > 0 and < 5 ? 1 : 0), x % 6 == 5 ? cloth.With(Red0, 18) : cloth);
        }

        room.Fill(0, 18, _width, 1, Wood2).Shade(0, 19, _width, 1);
        Interior.Boards(room, 46, 67, Honey.With(Wood5, 55), Wood2);
        // Gold edges on rows 56 and 64 enclose the carpet; its pattern on rows 59 to 61 sits
        // midway. The tint that follows further down ends at row 55 and leaves the carpet in full
        // colour.
        room.Fill(0, 56, _width, 9, Red1.With(Red0, 30)).Fill(0, 56, _width, 1, Gold1).Fill(0, 64, _width, 1, Gold1);
        for (var x = 3; x < _width; x += 12)
            room.Stamp(x, 59, "x=red1", "..x.. xx.xx ..x..");
        room.Fill(0, 67, _width, 13, Stone3.With(Leaf2, 30)).Fill(0, 66, _width, 1, Honey).Fill(0, 67, _width, 3, Wood2)
            .Shade(0, 70, _width, 2);
        Banner(room, 68, 6);
        Lectern(room, 78, 36);
        FlowerStand(room, 50, 22);
        Pine(room, 115, 26);
        // A crowd stands before all this.
        room.Tint(0, 0, _width, 56, Cream, 24);
        // Comes after the tint, so the nearest cloth keeps its strong colour.
        Valance(room, Violet1.With(Navy, 45), 45);

        var arch = FlowerArch();
        // An arch is 41 rows high, so its mirror image starts right below it.
        sheet.Draw(arch, 180, 0).Draw(arch.Mirrored(), 180, 41);
    }

    /// <summary>Swags of cloth with a golden fringe along the top.</summary>
    private static void Valance(Canvas room, Colour cloth, int swag)
    {
        for (var x = 0; x < _width; x++)
        {
            // The hem swings between row 4 at the ends of a swag and row 9 in its middle: with a
            // swag of 30, column 0 gives 4 and column 15 gives 9.
            var hem = 4 + (int)Math.Round(5 * Math.Abs(Math.Sin((x + 0.5) * Math.PI / swag)));
            // The bands of light and shadow are measured from the hem and so follow its curve.
            // Where the hem is above row 7 the uppermost band falls outside the canvas.
            room.Shade(x, hem + 2, 1, 2).Fill(x, 0, 1, hem, cloth).Fill(x, hem - 3, 1, 1, cloth.With(Violet0, 45))
                .Fill(x, hem - 4, 1, 1, cloth.With(Pink2, 35)).Fill(x, hem - 7, 1, 1, cloth.With(Violet0, 45))
                .Fill(x, hem, 1, 1, Gold2).Fill(x, hem + 1, 1, 1, x % 2 == 0 ? Gold1 : Gold0);
        }

        // Tassels cover the points where swags meet. The limit includes _width, so the right edge
        // gets one as well; swag should divide _width for that.
        for (var x = 0; x <= _width; x += swag)
            room.Stamp(x - 2, 3, "y=gold2 g=gold1", ".yg. .yg. .yg. .yg. yyyg .yg. yyyg yygg y.g.");
    }

    private static void Apron(Canvas room, int top)
    {
        room.Fill(0, top, _width, room.Height - top, Soil0).Fill(0, top, _width, 1, Wood5).Fill(0, top + 1, _width, 1, Wood2)
            .Shade(0, top + 2, _width, 2);
        for (var x = 2; x < _width; x += 22)
            room.Frame(x, top + 4, 19, 10, Wood1).Fill(x + 1, top + 5, 17, 1, Soil1);
    }

    private static void Banner(Canvas room, int x, int y)
    {
        room.Shade(x + 2, y + 2, 44, 31).Slab(x, y, 44, 31, Gold1);
        // The field has its own coordinates, 40 by 27 inside the gilt edge. The hills are larger
        // than it, so that just their tops show.
        var field = room.Part(x + 2, y + 2, 40, 27).Fill(Navy).Ellipse(-2, 20, 44, 22, Leaf3).Ellipse(0, 21, 43, 22, Leaf2);
        field.Thing(14, 5, "Y=gold3 y=gold2 g=gold1", """
            .....yg.....
            ....YYyg....
            ...YYyyyg...
            ..YYyyyyyg..
            ..YYyyyyyg..
            ..YYyyyyyg..
            ..Yyyyyygg..
            .YYyyyyyygg.
            YYyyyyyyyygg
            gggggggggggg
            .....yg.....
            """);
        var laurel = Pattern.Draw("...yy\n.y.y.\n.yy..\ny.y.y\nyyyy.\n..y..\ny.y.y\n.yyy.\n...y.\n..yyy\n....y", "y=gold1");
        // Five columns stay free on either side: the laurel takes 5 to 9, its mirror image 30 to
        // 34.
        field.Draw(laurel, 5, 7).Draw(laurel.Mirrored(), 30, 7);
    }

    private static void Lectern(Canvas room, int x, int y) => room.Shadow(x - 2, y + 11, 30, 5)
        .Slab(x + 1, y + 2, 22, 12, Wood2).Slab(x - 1, y, 26, 4, Wood4).Frame(x + 4, y + 5, 16, 7, Wood1)
        .Stamp(x + 10, y + 6, "y=gold2 g=gold1", ".yg. .yg. yyyg .g..")
        .Stamp(x + 3, y - 6, "k=soot g=stone2", "..gg ..kk .k.. k... k... k...").Fill(x + 12, y - 1, 8, 2, White);

    private static void FlowerStand(Canvas room, int x, int y)
    {
        // The flowers have 18 rows from y - 2 and thus end on row y + 15, on top of the stand.
        room.Shadow(x - 1, y + 24, 16, 4).Slab(x + 3, y + 17, 8, 10, Wood2).Slab(x + 1, y + 16, 12, 3, Wood4)
            .Thing(x - 1, y - 2, "l=leaf2 d=leaf1 p=pink1 P=pink3 y=gold2 w=white r=red2 v=blue2 V=blue3 b=blue1", """
            .......ww.......
            ...l..wyyw..l...
            ...ll..ww..ll...
            .PPpl..ld.lyy...
            .Pyp.lPPpdyyry..
            .pppdlPypd.yy.ll
            ll.dddpppddldll.
            .llwwdddddPPp...
            ..wyywdyydPyp...
            ...wwdyyrydppl..
            ..ll.ddyyddd.ll.
            .ll...VVvb....l.
            .......Vb.......
            ......VVvb......
            .....VVwvvb.....
            .....Vvvwvb.....
            .....Vvvvbb.....
            ......vvbb......
            """);
    }

    /// <summary>The potted pine that stands on every school's platform.</summary>
    private static void Pine(Canvas room, int x, int y) => room.Shadow(x, y + 20, 20, 4).Slab(x + 3, y + 14, 13, 9, Wood2)
        .Slab(x + 1, y + 13, 17, 3, Wood4).Thing(x, y - 3, "L=leaf3 l=leaf2 d=leaf1 t=soil1 T=soil0 p=stone1 P=stone2", """
        .......LLLl........
        .....LLLllldd......
        .....llddddd.......
        .........tT........
        .LLLl.....tT.LLl...
        LLllldd...tTLLlldd.
        llddddtt.tT.lddddd.
        .......ttT.........
        .......tT..........
        ......tT...LLll....
        ......tTTtLllddd...
        .......tT..........
        .......ttT.........
        ...PPPPPppppppp....
        ....Pppppppppp.....
        .....p.......p.....
        """);

    /// <summary>An arch of paper roses seen at a slant: its outer foot stands nearer to the viewer.</summary>
    private static Canvas FlowerArch()
    {
        var arch = new Canvas(38, 41);
        new Brush(arch, 2.6, Leaf1).Draw("4,35 4,24 7,11 16,4 26,5 32,13 34,24 34,29", 0, 0, 1);
        string[] roses = ["P=pink3 p=pink1 d=pink0", "P=white p=pink3 d=pink1", "P=gold3 p=gold2 d=gold1"];
        (int X, int Y)[] places =
            [(32, 23), (31, 17), (29, 10), (25, 4), (19, 1), (13, 2), (8, 5), (4, 10), (3, 16), (1, 22), (2, 28)];
        // Goes from the right foot over the top to the left one, with the three colours by turns.
        // A later rose covers the edge of the one before, and the strip of leaf below it.
        for (var rose = 0; rose < places.Length; rose++)
        {
            arch.Fill(places[rose].X + 1, places[rose].Y + 5, 3, 1, Leaf3)
                .Stamp(places[rose].X, places[rose].Y, roses[rose % roses.Length], ".PPp. PPdpp Pdppd ppPdd .pdd.");
        }

        // The outline is taken before the feet are added, as these bring an edge of their own. The
        // left foot is six rows lower, which gives the slant.
        return arch.Outlined(Leaf0).Slab(0, 35, 9, 6, Paper, Stone0).Slab(30, 29, 8, 5, Paper, Stone0);
    }
}
