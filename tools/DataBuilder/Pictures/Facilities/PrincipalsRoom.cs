/*
 * Paints the principal's room on one sheet: the floor, the back in two pieces below it, and the
 * furniture as separate pieces on the right. Each group is built in a Layer of its own with places
 * in the room's units, then cut out by pixel rectangles. Moving furniture therefore means moving
 * its cut as well. Within a layer the calls run from far to near, as later solids cover earlier
 * ones.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>The principal's room: he sits at a heavy desk under the portraits of those before, the school's flag, trophies, and
/// sofas for an audience.</summary>
public static class PrincipalsRoom
{
    [Sheet("bill", 32)]
    internal static void Draw(Canvas sheet)
    {
        // The switch takes the distance to the nearest edge; its first arm also catches the -1
        // that a = 59 or b = 29 would give. (10, 5) gives 5, the gold band.
        Furniture.Floor(new Grid(sheet, 0, 0), 2, 1, (a, b) => Math.Min(Math.Min(a, b), Math.Min(58 - a, 28 - b)) switch
        {
            < 4 => Wood5,
            4 or 5 => Gold1,
            _ => (a + b) % 10 == 1 && a % 5 == 2 ? Red2 : Red1,
        });
        var back = new Layer(0, 0);
        back.Walls(RoomWalls.Left(1), RoomWalls.Right(2).DrawWindow(38, 4, 17, 9));
        foreach ((int b, string hair) in new[] { (25, "stone2"), (4, "hair2") })
            back.Stand(Prop.Of("yyyyyyy\nyU111Uy\nyUxxxUy\nyUoxoUy\nyUxxxUy\nynnWnny\nzzzzzzz", "1=" + hair), 0, b, 6);
        Canvas cup = Prop.Of("zzzzzzz\nzzZYyzz\nzzZYyzz\n.zZYyz.\n..zYz..\n..zYz..\n.zYyyz.");
        // The cups stand at height 7, the top of this cabinet; change both together.
        back.Solid(Wood0, grid => grid.Box(15, 1, 18, 3, 0, 7, Wood3, Wood2, Wood1))
            .Stand(cup, 20, 2, 7).Stand(cup, 29, 2, 7)
            .Stand(Prop.Of("""
                Y........
                zimmmmi..
                zimYYmmi.
                zmYYYymi.
                zmYYyymi.
                zimmymmi.
                zYiimmiY.
                z.YYiiY..
                z...YY...
                z........
                z........
                z........
                z........
                z........
                z........
                zz.......
                """), 8, 3);
        // The wall drops one pixel for every two across, so the second piece, 30 pixels on, is cut
        // 15 lower: -4 against -19.
        sheet.Draw(back.Cut(0, -19, 60, 36), 0, 44).Draw(back.Cut(60, -4, 30, 36), 60, 44);

        var panels = Surface.Of((across, down) => across % 6 is > 0 and < 5 && down is > 1 and < 6 ? Wood2 : Wood1);
        var desk = new Layer(0, 0);
        // The order matters: chair, man, desk, then what lies on the desk. Drawn between chair and
        // desk, he is hidden by it from below.
        desk.Solid(Wood0, grid => grid.Box(2, 6, 3, 17, 0, 17, Leaf2, Leaf0,
                Surface.Of((across, down) => across % 4 == 2 && down % 4 == 2 ? Leaf0 : Leaf1)))
            .Stand(Principal(), 7, 16, 3)
            .Solid(Wood0, grid => grid.Box(9, 6, 8, 19, 0, 7, Surface.Of((a, b) => a == 7 || b == 18 ? Wood5 : Wood3), Wood2,
                panels)
                .Floor(10, 12, 4, 7, White, 7).Box(15, 13, 1, 6, 7, 9, Gold3, Gold1, Gold2))
            .Stand(Prop.Of(".kkk.\nkk.kk\n.kWk."), 13, 9, 7);
        sheet.Draw(desk.Cut(0, -16, 44, 40), 120, 0);

        // Both sofas and the table below share the room's units: seats at b = 4 to 9 and 21 to 26,
        // the table between them at 12 to 16.
        sheet.Draw(Sofa(36, 3, isFront: true).Cut(52, 4, 30, 28), 90, 22)
            .Draw(Sofa(36, 20, isFront: false).Cut(35, 18, 28, 26), 90, 64);
        var table = new Layer(0, 0);
        table.Solid(Wood0, grid => grid.Box(38, 12, 12, 5, 1, 3, Water3, Wood3, Wood2))
            .Stand(Prop.Of("WGW\nwww"), 42, 15, 3).Stand(Prop.Of("WGW\nwww"), 47, 15, 3);
        sheet.Draw(table.Cut(49, 19, 20, 14), 90, 0);
    }

    /// <summary>As much of him as shows above the desk.</summary>
    private static Canvas Principal()
    {
        HeadsOfSchool.Head man = HeadsOfSchool.Principal;
        // The body starts at row 11 and the head is drawn last, so it lies over the shoulders.
        return Blank(14, 21).Draw(man.Actor.Draw(man.Standing), 0, 11).Draw(man.Actor.Draw(man.Faces), 0, 0);
    }

    /// <summary>Leather, along A. The back rest runs along the side away from the table, which lies between the sofas.</summary>
    private static Layer Sofa(int a, int b, bool isFront)
    {
        var tufted = Surface.Of((across, down) => across % 4 == 2 && down == 2 ? Leaf0 : Leaf1);
        // The seat is 13 units long, so the seam at 6 leaves six on either side.
        var cushions = Surface.Of((along, _) => along == 6 ? Leaf1 : Leaf2);
        var sofa = new Layer(0, 0);
        // Here the back rest is farthest from the viewer and must precede the seat; otherwise it
        // is nearest and comes last.
        if (isFront)
            Back(b);
        sofa.Solid(Leaf0, grid => grid.Box(a, b + 1, 2, 6, 0, 6, Leaf3, Leaf1, Leaf1)
            .Box(a + 2, b + 1, 13, 6, 0, 3, cushions, Leaf1, Leaf0)
            .Box(a + 15, b + 1, 2, 6, 0, 6, Leaf3, Leaf1, Turf));
        if (!isFront)
            Back(b + 6);
        return sofa;

        // Two units deep, from at - 1. Seen from behind it is 7 high instead of 10, so it covers
        // less of the seat.
        void Back(int at) => sofa.Solid(Leaf0, grid => grid.Box(a, at - 1, 17, 2, 0, isFront ? 10 : 7, Leaf3, tufted, Turf));
    }
}
