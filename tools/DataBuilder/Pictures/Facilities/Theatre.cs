/*
 * Paints the theatre as separate pictures on one sheet: floor with stage and seats at the upper
 * left, the walls below it in two cuts, and at the right the back rests of the first row, then
 * those of the second with projector and beam. Rows and Seats place both the cushions in Draw and
 * the rests in BackRests, so the two keep together when a number changes.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>The theatre: a large screen between curtains, two rows of plush seats, and the projector's beam over them.</summary>
public static class Theatre
{
    /// <summary>Where the back rests of the two rows stand.</summary>
    private static readonly int[] Rows = [25, 48];

    /// <summary>Where the seats of a row begin; the spectator takes the middle one.</summary>
    private static readonly int[] Seats = [4, 12, 20];

    [Sheet("bill", 43)]
    internal static void Draw(Canvas sheet)
    {
        var room = new Layer(0, 0);
        // The screen lights the floor near it in a bow: at b = 15 the light reaches to a = 14, at
        // b = 0 to a = 9. Beyond it come gold dashes along b = 2, then a sparse violet pattern on
        // Navy.
        Furniture.Floor(room.Grid, 2, 1, (a, b) => a < 15 - Math.Abs(b - 15) / 3 ? a < 9 ? Blue2 : Blue1
            : b == 2 && a % 6 < 2 ? Gold2 : (a + b) % 8 == 1 && a % 4 == 0 ? Violet1 : Navy);
        room.Solid(Wood0, grid => grid.Box(0, 1, 4, 28, 0, 2, Wood5, Wood3, Wood2));
        foreach (int row in Rows)
        {
            foreach (int b in Seats)
            {
                // The cushion ends at the row's own place, just before the rest at row + 1. For b
                // = 4 it spans 5 to 9 with the arm at 10, and the next seat begins at 12.
                room.Solid(Wood0, grid =>
                    grid.Box(row - 8, b + 1, 8, 5, 1, 3, Red2, Red0, Red0))
                    .Solid(Wood0, grid => grid.Box(row - 6, b + 6, 6, 1, 4, 6, Honey, Gold1, Gold0));
            }
        }

        room.DrawOn(sheet.Part(0, 0, 90, 44));

        // A row of bulbs runs along the top.
        Canvas right = Blank(60, RoomWalls.Height).Each((x, y, _) => y == 0 || x == 59 ? Wood0
            : y < 3 ? x % 4 < 2 ? Gold3 : Gold1 : y == 3 || y > 15 ? Ink0 : y == 15 ? Gold0 : x % 4 == 0 ? Ink0 : Violet0);
        var back = new Layer(0, 0);
        back.Walls(Screen(), right);
        // The screen's wall is 31 high, hence the start at -31. Columns 60 to 89 hold the lower
        // end of the right wall, so their cut starts further down. The first rests fill 28 rows,
        // and the second picture begins right below them, at row 28.
        sheet.Draw(back.Cut(0, -31, 60, 48), 0, 44).Draw(back.Cut(60, -4, 30, 36), 60, 44)
            .Draw(BackRests(Rows[0]).Cut(26, 2, 30, 28), 90, 0).Draw(Projector(BackRests(Rows[1])).Cut(0, -24, 90, 68), 90, 28);
    }

    /// <summary>
    /// Makes a new layer on each call, so the projector can be added to one row without touching
    /// the other.
    /// </summary>
    private static Layer BackRests(int row)
    {
        var layer = new Layer(0, 0);
        Canvas plush = Prop.Of("""
            ....ooo..
            ..ooQQRo.
            .oQQWWrro
            oQRWWWrro
            oRrWWrrro
            oRrrrrrqo
            oRrrrrrqo
            oRrrrrrqo
            oRrrrrqqo
            oRrrrqqko
            oRrqqkko.
            oqqkkoo..
            okkoo....
            .oo......
            """);
        foreach (int b in Seats)
            layer.Stand(plush, row + 1, b + 4, -1);
        return layer;
    }

    /// <summary>A cone of light from the lens at the right edge: rays that fan out, and thin away before the screen.</summary>
    private static Canvas Beam() => Blank(56, 40).Each((x, y, _) =>
    {
        // Distance from the lens, 57 at the left edge and 2 at the right, so the divisor below
        // stays above zero. Aside is 0 on the beam's axis and 1 at its rim; the core and the rim
        // are bright, the band between dimmer. Opacity goes in steps of 42: full strength gives 6
        // * 42 = 252, while at far = 57 the core has 0.23 * 6, cut to 1, and so 42.
        double far = 57.0 - x;
        double aside = Math.Abs((34.5 - y - far * 0.43) / (0.6 + far * 0.2));
        double strength = Math.Min(1, 1.5 - far / 45) * (aside is < 0.22 or > 0.72 ? 1 : 0.62);
        return aside > 1 ? Colour.None : (far < 12 ? Butter : Gold3).WithAlpha((int)(strength * 6) * 42);
    });

    /// <summary>It stands on a tripod behind the last row.</summary>
    private static Layer Projector(Layer layer) => layer
        .Put(Beam(), 14, -21)
        .Put(Prop.Of("""
            ....kkkk...kkkk..
            ...kWwwSk.kWwwSk.
            ..kWkwwkSkWkwwkSk
            ..kwwkkwSkwwkkwSk
            ..kwkwwkSkwkwwkSk
            ...kSSSSk.kSSSSk.
            ....kkkkkkkkkkk..
            .kk.kWWwwwwwwSSk.
            kZZkkwSSSSSRSSsk.
            kWZSkwSttSSSSSsk.
            kZZkkwSSSSSSsssk.
            .kk.kkkkkkkkkkkk.
            ........kwSsk....
            .......kFkFkfk...
            .......kFkFkfk...
            .......kFkFkfk...
            ......kFkkFkkfk..
            ......kFkkFkkfk..
            ......kFkkFkkfk..
            ......kFwwwSSfk..
            .....kFkkkFkkkfk.
            .....kFk.kFk.kfk.
            .....kFk.kFk.kfk.
            ....kFk..kFk..kfk
            ....kwk..kFk..kSk
            ....kkk..kFk..kkk
            .........kwk.....
            .........kkk.....
            """), 68, 5)
        .Stand(Prop.Of("""
            ...zzz.zz..
            ..zZWZzWZz.
            .zWZjWZjWZz
            .zZjWZjWjjz
            .qqqqqqqqqq
            .qWRRWWRrwq
            .qWRRWWRrwq
            ..qRRWWRrq.
            ..qRRWWRrq.
            ..qRRWwrrq.
            ...qqqqqq..
            """), 59, 20);

    /// <summary>A sailing boat at sunset is showing.</summary>
    private static Canvas Screen()
    {
        Canvas wall = Blank(30, 31).Each((x, y, _) => y == 0 ? Wood0 : y > 26 ? y == 27 ? Wood3 : Wood1
            : x % 2 == 0 ? Red1 : Red0);
        wall.Fill(3, 4, 24, 21, White).Fill(4, 5, 22, 13, Water3).Fill(4, 18, 22, 6, Water1).Ellipse(18, 6, 6, 6, Gold2)
            .Draw(Prop.Of("""
                ....d....
                ...Rd....
                ...RdR...
                ..RRdR...
                ..WWdWW..
                .RRRdRR..
                RRRRdRRR.
                ....d....
                eeeeeeeee
                .ddddddd.
                """), 7, 10).Fill(18, 20, 5, 1, White).Fill(6, 22, 4, 1, Water3);
        // The valance comes last, in rows 1 to 3, right above the screen that starts at row 4.
        return wall.Fill(0, 1, 30, 2, Red2).Fill(0, 3, 30, 1, Gold2);
    }
}
