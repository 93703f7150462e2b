/*
 * Paints five wealthy homes, numbers 5 to 9 of the "home" sheet, each straight onto the canvas it
 * is handed. As no method keeps state or calls another, each can be changed alone; all begin with
 * Plot and end with Finish. Buildings are put up from back to front and from the lowest storey
 * upwards, because later calls cover earlier ones. An upper storey therefore needs a foot row that
 * reaches the roof below it, and a roof needs the same left, top, right and side width as its
 * walls.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;
using static DataBuilder.Pictures.Scenes.Homes.Building;

namespace DataBuilder.Pictures.Scenes.Homes;

/// <summary>The homes of families who are well off, up to those who own the town.</summary>
public static class RichHomes
{
    /// <summary>White cubes with a wall of glass, solar panels, and a car under the upper floor.</summary>
    [Sheet("home", 5)]
    internal static void ModernHouse(Canvas home)
    {
        Plot(home, Stone3, Noon, 2);
        // The upper cube has its foot on row 31, the top of the lower one, and reaches column 76
        // where the lower front ends at 53; the overhang shelters the car. The lower roof stops at
        // 30 because the upper cube, starting at 26, covers the rest. Boards is read with y and x
        // swapped, which turns its pattern by a quarter.
        home.Fill(52, 30, 28, 17, Stone1).Shade(52, 30, 28, 8).Slab(76, 29, 4, 22, White)
            .Walls(10, 31, 53, Foot, 4, Surface.Of((x, y) => x > 33 ? Boards(Wood3)[y, x] : White))
            .FlatRoof(10, 31, 30, 10, Stone2).Walls(26, 13, 76, 31, 8, White).FlatRoof(26, 13, 76, 8, Stone1);

        // Solar panels, the wall of glass, the roof terrace.
        home.Shape(Surface.Of((x, y) => (x + y) % 6 == 0 ? Blue3 : y == 6 ? Blue2 : Blue1), 38, 11, 42, 5, 71, 5, 67, 11)
            .Window(30, 17, 16, 12, Stone0).Window(45, 17, 16, 12, Stone0).Window(66, 17, 6, 9, Stone0)
            .Tint(10, 23, 16, 6, Water3, 60).Fill(10, 23, 16, 1, Stone1).Fill(10, 23, 1, 6, Stone1).Pot(17, 23, "leaf4");

        // The ground floor and the drive.
        home.Window(13, 36, 18, 9, Stone0, Paper).Slab(39, 34, 11, 16, Hair1).Fill(47, 38, 1, 8, Stone3)
            .Fill(41, 36, 1, 12, Gold3).Fill(1, 52, 28, 4, Leaf3).Hedge(9, 47, 21, 6).Car(58, 42, "L=red3 b=red2 d=red1");
        // Unlike a tree painted before the walls, this one stands in front of the house.
        Scenery.Tree(home, 4, 52, 7, Leaves.Spring, 39);
        Finish(home);
    }

    /// <summary>A tower with a roof garden, glass balconies and a lit lobby.</summary>
    [Sheet("home", 6)]
    internal static void Tower(Canvas home)
    {
        Plot(home, Stone3, Dusk, 1);
        // The distant towers go first, so that the main one hides what it overlaps. Their lit
        // windows follow canvas columns and rows, one point in each three by three cell, so the
        // grid runs on from tower to tower and does not restart at x.
        foreach ((int x, int top) in new[] { (2, 14), (12, 23), (74, 19) })
        {
            home.Shape(Surface.Of((column, row) => column % 3 == 1 && row % 3 == 1 ? Gold3 : Violet1.With(Blue2, 45)),
                x, top, x + 11, top, x + 11, 43, x, 43);
        }

        // The roof garden is painted before walls and roof, which may then cover its foot.
        home.Hedge(27, 1, 20, 5).Walls(25, 6, 61, Foot, 10, Surface.Of((_, y) => y > 32 ? Stone3 : Cream))
            .FlatRoof(25, 6, 61, 10, Stone2)
            .Fill(64, 0, 1, 3, Stone0).Fill(64, 0, 1, 1, Red2);
        for (int floor = 0; floor < 4; floor++)
        {
            // Six rows make a storey: four of window, one of balcony floor and one of shade. The
            // tops are thus 8, 14, 20 and 26.
            int y = 8 + 6 * floor;
            for (int flat = 0; flat < 4; flat++)
            {
                // Frames of eight columns stand side by side and the panes are six wide, so two
                // dark columns part neighbouring panes. Whether a pane is lit depends on floor and
                // flat alone.
                home.Fill(27 + 8 * flat, y, 8, 4, Hair1)
                    .Fill(28 + 8 * flat, y, 6, 4, Scatter.At(floor, flat, 2, 5) < 3 ? Gold3 : Water0);
            }

            // The glass is a tint over the lower two window rows, so it must come after the
            // windows, or they would cover it.
            home.Tint(24, y + 2, 38, 2, Water3, 55).Fill(24, y + 4, 38, 1, White).Shade(25, y + 5, 36, 1)
                .Fill(64, y, 4, 4, Hair1).Fill(65, y + 1, 2, 2, floor % 2 == 0 ? Gold2 : Water0);
        }

        // The lobby: a chandelier behind the doors, a palm, lamps on the wall.
        home.Fill(31, 37, 26, 13, Gold3).Fill(31, 46, 26, 4, Wood5).Frame(30, 36, 28, 14, Hair1).Frame(37, 36, 15, 14, Gold0)
            .Stamp(40, 37, "y=gold1 w=white", "....y.... w.wyyyw.w .yyyyyyy.").Fill(44, 40, 1, 10, Gold0)
            .Stamp(42, 43, "k=hair0", "k...k k...k k...k").Stamp(32, 41, "g=leaf1 r=red1", "g.g. .ggg ggg. .g.. .g.. rrr. rrr.")
            .Stamp(52, 44, "r=red2 d=red1", "...rd ...rd rrrrd d...d").Fill(27, 39, 2, 3, Gold2).Fill(58, 39, 2, 3, Gold2)
            .Slab(27, 32, 34, 4, Navy, Hair0).Fill(39, 33, 11, 1, Gold2).Shape(Red2, 38, 51, 51, 51, 52, 57, 31, 57);
        Scenery.Tree(home, 11, 49, 9, Leaves.Spring, 8);
        Scenery.Tree(home, 79, 49, 8, Leaves.Spring, 22);
        // The hedges come after the trees and hide the feet of the trunks.
        Finish(home.Hedge(3, 47, 26, 6).Hedge(58, 47, 27, 6));
    }

    /// <summary>An old family's seat: sweeping roofs, a white wall with a roofed gate, pines.</summary>
    [Sheet("home", 7)]
    internal static void Estate(Canvas home)
    {
        Plot(home, Stone3, Sunset, 2);
        Colour tile = Hair1.With(Blue2, 30);
        // A post stands on each column that divides by eight. The left edges of the two storeys, 8
        // and 24, both do, so each front begins with a post; keep this when moving them.
        var timbered = Surface.Of((x, y) => x % 8 == 0 ? Wood2 : Paper);
        // The lower walls end on row 44 and not on Foot, as the garden wall hides what lies below.
        // The lower roof rises 8 from row 28, to row 20, and the upper walls reach down to 22, so
        // no gap shows between them.
        home.Walls(8, 28, 70, 44, 10, timbered).HipRoof(8, 28, 70, 10, 8, tile).Walls(24, 13, 58, 22, 8, timbered)
            .HipRoof(24, 13, 58, 8, 8, tile);

        // Paper screens, golden ridge ends, the pines.
        home.Fill(28, 16, 26, 5, Butter).Railing(28, 16, 26, 5, Wood3).Fill(12, 31, 54, 7, Butter).Railing(12, 31, 54, 7, Wood3)
            .Stamp(32, 2, "y=gold2", "y................y... yy..............yy...").Pine(2, 23).Pine(70, 25);
        // The two halves cover columns 0 to 33 and 55 to 88 and leave the middle to the gate. The
        // coping is a column wider on each side, so on the left it starts at column -1.
        foreach (int x in new[] { 0, 55 })
        {
            home.Slab(x, 41, 34, 12, Paper, Wood1).Shade(x, 42, 34, 2)
                .Shape(Blocks(Stone2), x, 48, x + 34, 48, x + 34, 52, x, 52).Slab(x - 1, 38, 36, 4, tile, Hair0);
        }

        // The gate is painted after both wall halves and covers their inner ends at columns 33 and
        // 55. Its roof has a side width of 0, since the gate is seen from the front only.
        home.Slab(33, 35, 23, 18, Wood2).Fill(37, 38, 15, 14, Wood4).Railing(37, 38, 15, 14, Wood3).Fill(44, 38, 1, 14, Wood0)
            .Shade(34, 36, 21, 3).HipRoof(33, 36, 55, 0, 5, tile);
        // Each lantern is three wide, so their centres, 30 and 58, lie 14 columns either side of
        // the door's middle line at 44.
        foreach (int x in new[] { 29, 57 })
            home.Thing(x, 40, "y=gold3 r=red2", "yyy yry yry yyy");
        Finish(home);
    }

    /// <summary>A villa with a portico, a limousine, and a fountain in the lawn.</summary>
    [Sheet("home", 8)]
    internal static void Mansion(Canvas home)
    {
        Plot(home, Leaf3, Noon, 69);
        home.Walls(10, 16, 72, 46, 10, Surface.Of((_, y) => y == 30 ? White : Honey))
            .HipRoof(10, 16, 72, 10, 9, Water1.With(Leaf1, 50)).SideWindow(75, 20).SideWindow(75, 33);
        // These columns keep clear of the portico's pillars, which fill 32 to 36 and 52 to 56. The
        // rows 20 and 33 lie on either side of the white band on row 30.
        foreach (int x in new[] { 13, 23, 57, 65 })
            home.Window(x, 20, 6, 8, White).Window(x, 33, 6, 9, White);
        // The portico is built from the back: shade, window and door, then the balcony railing,
        // then the pillars over the railing's ends, and last the gable over the tops of the
        // pillars.
        home.Shade(33, 17, 24, 29).Window(39, 20, 11, 9, White, Red2).Slab(38, 33, 13, 15, Wood2).Fill(44, 34, 1, 13, Wood0)
            .Railing(35, 27, 19, 4, White).Slab(32, 16, 5, 33, White).Slab(52, 16, 5, 33, White).Slab(30, 48, 29, 3, White)
            .Group(gable => gable.Shape(White, 28, 17, 44, 6, 45, 6, 61, 17).Shape(Stone3, 35, 15, 44, 9, 45, 9, 54, 15)
                .Fill(43, 11, 3, 3, Gold1), Stone0);

        // Dormers and a chimney, clipped trees at the door, a fountain in the lawn.
        foreach (int x in new[] { 18, 62 })
            home.Thing(x, 9, "w=white b=water2 B=water3", ".www. wBbbw wbbbw wwwww");
        // The hedge comes before the fountain as its backdrop. The water is ten rows high from row
        // 39, so its last row meets the basin's first, 48; move both together.
        home.Hedge(65, 36, 22, 14).Slab(68, 1, 6, 6, Skin1).Stamp(42, 40, "y=gold2", "y...y y...y").Topiary(27, 42)
            .Topiary(58, 42)
            .Shape(Stone3, 36, 51, 53, 51, 54, 57, 30, 57).Thing(66, 48, "w=white g=stone2 b=water2 B=water3", """
            ..wwwwwwwwwwwww..
            wwbBbbbbwbbbBbbww
            wwwbbbBbbbbbbbwwg
            gwwwwwwwwwwwwwwgg
            .ggggggggggggggg.
            """).Stamp(68, 39, "w=white g=stone2 b=water1 B=water2", """
            ....BB.BB....
            ..BB.bBb.BB..
            .Bb...B...bB.
            .b....B....b.
            B...wwwww...B
            b....wgg....b
            B.....w.....B
            b.....w.....b
            ......w......
            .....wwg.....
            """).Car(1, 44, "L=hair1 b=hair0 d=soot");
        Finish(home);
    }

    /// <summary>A castle keep of three storeys on its stone base.</summary>
    [Sheet("home", 9)]
    internal static void Castle(Canvas home)
    {
        Plot(home, Stone3, Morning, 3);
        Colour copper = Leaf1.With(Water2, 35);
        // The front and the darker side share the edge from (70, 37) to (74, 52). The lowest
        // storey has its foot on row 38, one below the top of the stones.
        home.Group(stones => stones.Shape(Blocks(Stone2), 8, 52, 14, 37, 70, 37, 74, 52)
            .Shape(Blocks(Stone1), 74, 52, 70, 37, 77, 37, 83, 52), Stone0);
        (int Left, int Top, int Right, int Foot, int Rise)[] storeys =
            [(16, 30, 68, 38, 5), (24, 20, 60, 26, 5), (31, 10, 53, 16, 6)];
        // The storeys must be listed from the bottom up, since each covers part of the roof
        // beneath. The first roof rises from row 30 to 25 and the second storey's foot is on 26;
        // the next pair is 15 and 16.
        foreach ((int left, int top, int right, int foot, int rise) in storeys)
        {
            home.Walls(left, top, right, foot, 8, White).HipRoof(left, top, right, 8, rise, copper)
                .Fill(left - 5, top - 3, 2, 2, Gold2).Fill(right + 11, top - 3, 2, 2, Gold2);
            // Windows stand seven columns apart and stop short of the corner: the storeys get
            // seven, five and three, the top one at 34, 41 and 48.
            for (int x = left + 3; x < right - 3; x += 7)
                home.Fill(x, top + 2, 3, 3, Hair0).Fill(x + 1, top + 2, 1, 3, Stone2);
        }

        // The gable comes after the loop because it stands in front of the lowest roof and the
        // foot of the second storey.
        home.Group(gable => gable.Shape(copper, 32, 30, 43, 22, 45, 22, 56, 30).Shape(White, 37, 30, 44, 25, 51, 30)
            .Fill(43, 27, 2, 2, Gold1), Leaf0).Stamp(37, 1, "y=gold2 g=gold1", "yy............yy yg............gy");

        // The studded gate.
        home.Slab(35, 39, 19, 13, Red1, Wood0).Fill(44, 40, 1, 11, Wood0).Stamp(38, 42, "y=gold2",
            "y..y.....y..y ............. ............. y..y.....y..y").Slab(33, 36, 23, 4, copper, Leaf0);
        Scenery.Tree(home, 6, 53, 10, Leaves.Cherry, 22);
        Finish(home.Pine(69, 37));
    }
}
