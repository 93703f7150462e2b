/*
 * Paints five small homes, numbers 0 to 4 of the "home" sheet, each straight onto the canvas it is
 * handed. The methods share no state and do not call one another: each begins with Plot, puts up
 * walls and roof, adds openings and then the things in front, and ends with Finish. Later calls
 * paint over earlier ones, so the order of calls is the order of depth. Positions are columns and
 * rows of the whole canvas, also inside the Surface functions, which pick a colour for each point.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;
using static DataBuilder.Pictures.Scenes.Homes.Building;

namespace DataBuilder.Pictures.Scenes.Homes;

/// <summary>The homes of families with little or just enough.</summary>
public static class ModestHomes
{
    /// <summary>One storey of weathered boards, a patched roof, a board fence with a gap.</summary>
    [Sheet("home", 0)]
    internal static void WoodenHouse(Canvas home)
    {
        Plot(home, Soil3, Noon, 4);
        // Walls takes left, top, right, foot and the width of the side wall. GableRoof repeats all
        // of these but the foot, so a change to one call must be made in the other. The side
        // window at column 68 lies between the front's right edge, 64, and the side's end, 64 + 12
        // = 76.
        home.Aerial(56, 7).Walls(14, 27, 64, Foot, 12, Boards(Soil1)).GableRoof(14, 27, 64, 12, 13, Stone1, Soil1)
            .SideWindow(68, 32);

        // Moss grows on the roof, and a sheet of rusty tin replaces some tiles.
        home.Shape(Surface.Of((x, y) => (x + y / 3) % 3 == 0 ? Skin0 : Skin1), 26, 19, 37, 19, 35, 27, 23, 27)
            .Fill(26, 18, 11, 1, Stone0)
            .Stamp(48, 22, "l=leaf2 d=leaf1", "..ll..... .llld..l. lldddllld");

        // The sliding door, a taped window, the letter box.
        home.Slab(36, 31, 17, 19, Wood2).Fill(38, 33, 13, 11, Butter).Railing(38, 33, 13, 11, Wood2).Fill(38, 38, 13, 1, Wood2)
            .Fill(44, 32, 1, 18, Wood0).Window(18, 32, 13, 9, Wood1).Line(25, 34, 29, 38, Paper).Line(29, 34, 25, 38, Paper)
            .Slab(55, 35, 7, 5, Red2).Fill(57, 37, 3, 1, Red0);

        // The yard.
        home.Fill(1, 32, 1, 20, Wood2).Fill(1, 33, 13, 1, Stone0).Cat(46, 9).Pot(56, 46, "blue2")
            .Thing(4, 35, "w=white W=snow0 r=red2", "wwwwwww WwwwwwW .wrrrW. .wwwwW. .wwwWW.");
        home.Group(fence =>
        {
            // The two rails go first, so that the boards cover them.
            fence.Fill(66, 46, 22, 1, Soil1).Fill(66, 50, 22, 1, Soil1);
            // Boards stand four columns apart; none stands at 75, which makes the gap. Both
            // heights are reckoned from top so that each board ends on row 52: with top 43 the
            // brown part fills rows 44 to 52 and the light left column rows 43 to 52, which gives
            // a slanted tip.
            foreach ((int x, int top) in new[] { (67, 43), (71, 42), (79, 44), (83, 42) })
                fence.Fill(x, top + 1, 2, 52 - top, Soil3).Fill(x, top, 1, 53 - top, Cream);
        }, Soil0);
        Finish(home);
    }

    /// <summary>Three narrow town houses under one roof, each kept in its own way.</summary>
    [Sheet("home", 1)]
    internal static void Terrace(Canvas home)
    {
        Plot(home, Stone3, Morning, 66);
        // Below row 31 all three houses share the boards; above it the colour changes at columns
        // 31 and 56. The posts at 30 and 56 cover these seams, so they must move with the limits
        // in the function.
        home.Aerial(16, 2).Walls(6, 17, 76, Foot, 8,
                Surface.Of((x, y) => y > 31 ? Boards(Soil2)[x, y] : x < 31 ? Honey : x < 56 ? Cream : Blush))
                    .GableRoof(6, 17, 76, 8, 9, Blue2.With(Stone0, 55), Cream).Fill(30, 18, 1, 32, Wood1)
                    .Fill(56, 18, 1, 32, Wood1);

        // Upstairs bedding is aired; downstairs a curtain hangs in each door.
        home.Window(11, 21, 14, 7, Wood2, Leaf4).Window(36, 21, 15, 7, Wood2, Pink2).Window(60, 21, 12, 7, Wood2)
            .Slab(61, 24, 10, 7, Pink2).Slab(4, 30, 74, 4, Blue2.With(Stone0, 55), Navy).Shade(6, 34, 70, 2);
        foreach ((int x, int width, Colour cloth) in new[] { (19, 10, Leaf1), (38, 13, Blue1), (58, 10, Red1) })
        {
            // The cloth comes after the lattice because it hides the top five rows of the door.
            // The dark line at half the width parts it in two: for x 38 and width 13 it stands at
            // 38 + 6 = 44.
            home.Fill(x, 35, width, 15, Wood1).Fill(x + 1, 36, width - 2, 10, Butter).Railing(x + 1, 36, width - 2, 14, Wood2)
                .Fill(x, 35, width, 5, cloth).Fill(x + width / 2, 36, 1, 4, Wood0);
        }

        Finish(home.Fill(8, 37, 9, 7, Wood1).Railing(9, 37, 8, 7, Wood5).Bicycle(3, 45, "red1").Pot(70, 47, "red2")
            .Ivy(77, 32).Pot(76, 46, "gold2").Pot(53, 47, "pink1"));
    }

    /// <summary>Stained plaster, a gallery of doors, rusty steps, a washing machine out of doors.</summary>
    [Sheet("home", 2)]
    internal static void Tenement(Canvas home)
    {
        Plot(home, Stone2.With(Soil3, 50), Sunset, 67);
        // The stain's lower edge is 15 plus a scattered amount. As x / 2 drops the remainder,
        // columns 6 and 7 get the same depth, and the fixed 0 keeps the depth from changing with
        // the row, so the edge is ragged but has no holes.
        var plaster = Surface.Of((x, y) => y < 15 + Scatter.At(x / 2, 0, 2, 7) ? Honey.With(Soil2, 40) : Butter.With(Honey, 45));
        Colour rust = Red0.With(Red1, 30);
        home.Walls(5, 13, 60, Foot, 10, plaster).GableRoof(5, 13, 60, 10, 7, Hair1.With(Stone1, 35), Honey)
            .Shade(5, 32, 55, 3);
        // The upper doors fill rows 17 to 29 and meet the gallery floor, which starts on row 29;
        // the lower ones fill rows 35 to 49.
        foreach ((int x, int y, int height) in new[] { (8, 17, 13), (39, 17, 13), (8, 35, 15), (39, 35, 15) })
        {
            home.Slab(x, y, 10, height, Water0.With(Leaf1, 40), Navy).Fill(x + 7, y + 7, 1, 2, Gold2)
                .Fill(x + 3, y + 3, 4, 1, White).Window(x + 12, y + 1, 8, 6, Stone1);
        }

        // The gallery follows the doors so that its railing passes in front of the upper pair. Its
        // floor ends on row 31, just above the shade laid earlier from row 32.
        home.Washing(19, 17).Slab(3, 29, 60, 3, rust, Wood1).Railing(3, 23, 58, 6, rust).Fill(3, 32, 1, 19, rust)
            .Fill(33, 32, 1, 19, rust);

        // A crack, the washing machine, the stairs.
        home.Stamp(52, 42, "k=stone1", "k... .k.. .kk. k..k").Slab(21, 42, 9, 9, White).Fill(23, 44, 5, 1, Blue2);
        home.Group(stairs =>
        {
            for (int step = 0; step < 7; step++)
            {
                // Each step lies two columns right of and three rows below the last. One white row
                // and two grey ones make up those three, so no gap opens: step 0 fills rows 30 to
                // 32 and step 1 begins on row 33.
                stairs.Fill(62 + 2 * step, 30 + 3 * step, 6, 1, White).Fill(62 + 2 * step, 31 + 3 * step, 6, 2, Stone1)
                    .Fill(61 + 2 * step, 31 + 3 * step, 2, 2, rust);
            }

            stairs.Fill(72, 50, 11, 2, Stone3);
        }, Wood1);
        // The handrail falls 19 rows over 13 columns, close to the three in two of the steps. Its
        // posts at 73 and 80 start where the line passes, on rows 32 and 42.
        Finish(home.Line(67, 23, 80, 42, rust).Fill(73, 32, 1, 7, rust).Fill(80, 42, 1, 8, rust).Railing(61, 23, 7, 7, rust)
            .Thing(62, 47, "b=blue2 B=blue3", "BBBbb .Bbb. .Bbb. .Bbb.").Stamp(5, 50, "g=leaf1", "g.g.g .ggg."));
    }

    /// <summary>Two neat storeys behind a hedge, bedding over the balcony, a kennel.</summary>
    [Sheet("home", 3)]
    internal static void DetachedHouse(Canvas home)
    {
        Plot(home, Leaf3, Noon, 66);
        // The tree is painted before the walls, so the house hides whatever part of it reaches
        // behind.
        Scenery.Tree(home, 8, 46, 10, Leaves.Spring, 5);
        home.Walls(18, 15, 60, Foot, 12, Surface.Of((x, y) => y > 31 ? Blocks(Honey)[x, y] : Paper))
            .HipRoof(18, 15, 60, 12, 10, Red2.With(Skin1, 40)).SideWindow(64, 19).SideWindow(64, 35);

        // Upstairs, with the balcony.
        home.Window(22, 19, 16, 10, Stone1, Pink2).Window(45, 19, 11, 8, Stone1, Leaf4).Slab(19, 25, 23, 7, Wood5, Wood1)
            .Slab(23, 24, 11, 7, Blue3).Stamp(25, 26, "w=white", "w..w..w ....... .w..w..");

        // Downstairs, with the porch and its lamp.
        home.Window(21, 36, 13, 9, Stone1, White).Slab(39, 35, 11, 15, Wood3).Fill(42, 38, 2, 8, Water3)
            .Fill(47, 43, 1, 2, Gold2).Shade(37, 34, 16, 2).Slab(36, 31, 18, 4, Red2.With(Skin1, 40), Red0)
            .Fill(53, 37, 2, 3, Gold2);

        // The garden: path, hedges, gate post, kennel.
        home.Shape(Stone3, 38, 51, 51, 51, 52, 57, 30, 57).Hedge(1, 45, 28, 10).Hedge(59, 46, 13, 9)
            .Slab(54, 43, 6, 12, Cream, Wood1).Fill(55, 45, 4, 2, Red1).Thing(75, 44, "r=blue2 w=wood5 k=wood0", """
                ....rr....
                ..rrrrrr..
                rrrwwwwrrr
                .wwwwwwww.
                .wwwkkwww.
                .wwkkkkww.
                .wwkkkkww.
                .wwkkkkww.
                """).Stamp(78, 48, "f=wood4 w=paper e=wood0", "f..f ffff effe wwww");
        Finish(home);
    }

    /// <summary>A greengrocer's, with the family's rooms above.</summary>
    [Sheet("home", 4)]
    internal static void Shop(Canvas home)
    {
        Plot(home, Stone3, Morning, 71);
        home.Walls(10, 12, 68, Foot, 10, Cream).GableRoof(10, 12, 68, 10, 7, Leaf1.With(Stone1, 40), Cream).SideWindow(71, 17)
            .Window(14, 16, 12, 8, Wood2, Gold3).Window(53, 16, 12, 8, Wood2, Gold3);

        // The sign shows an apple and a radish.
        home.Slab(29, 15, 21, 11, Honey).Stamp(32, 17, "r=red1 R=red3 g=leaf1 w=white W=stone2",
                "...g.......g.g. .rrgrr......gg. rRrrrrr...wwwg. rRrrrrr..wwwW.. rrrrrrr..wwW... .rrrrr..wW.....");

        // The open front under its awning.
        home.Fill(13, 32, 52, 18, Wood1).Fill(37, 35, 15, 15, Honey).Fill(37, 46, 15, 4, Soil2).Shade(37, 35, 15, 2)
            .Stamp(38, 38, "r=red2 b=blue2 g=leaf2 y=gold1 w=wood2",
                "r.b.gg...y.rr r.b.gg.b.y.rr wwwwwwwwwwwww ............. yy.g.rr.bb.g. yy.g.rr.bb.g. wwwwwwwwwwwww")
            .Group(awning => awning.Shape(Surface.Of((x, y) => ((x + y / 2) / 4 % 2 == 0 ? Leaf2 : White)
                .With(Navy, y > 31 ? 18 : 0)), 11, 27, 68, 27, 66, 35, 7, 35), Leaf0);
        // Each entry only gives colours to the letters a and b of one shared pattern. Even entries
        // go to the upper row, odd ones to the lower.
        string[] produce =
            ["a=red3 b=red1", "a=leaf4 b=leaf2", "a=gold2 b=wood4", "a=violet2 b=violet1", "a=gold3 b=gold2", "a=white b=leaf3"];
        for (int crate = 0; crate < produce.Length; crate++)
        {
            int y = 41 + crate % 2 * 6;
            // Crates go in pairs, the lower one two columns further left: crate 3 gets x = 24 - 2
            // = 22 and y = 41 + 6 = 47. The last case takes in any higher pair, so a seventh entry
            // would land on top of crate 4.
            int x = (crate / 2) switch { 0 => 12, 1 => 24, _ => 54 } - crate % 2 * 2;
            // The goods are nine wide in a crate of eleven, which leaves a column free on each
            // side. They start three rows above the crate, so those of a lower crate, from row 44,
            // cover the bottom row of the upper one painted before it.
            home.Stamp(x + 1, y - 3, produce[crate], ".ab.ab.ab abbabbabb bbabbabbb").Slab(x, y, 11, 4, Wood5, Wood1);
        }

        Finish(home.Fill(2, 27, 1, 26, Stone0).Thing(4, 28, "r=red2 w=white", "rrr rwr www rwr rrr wwr rww rrr rwr www rrr")
            .Slab(70, 29, 7, 9, Gold3).Stamp(72, 31, "r=red1 g=leaf1", ".g. rrr rrr ... ggg").Cat(56, 23)
            .Bicycle(69, 45, "blue1"));
    }
}
