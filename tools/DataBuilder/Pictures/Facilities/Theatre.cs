namespace DataBuilder.Pictures.Facilities;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The theatre: a large screen between curtains, two rows of plush seats, and the projector's beam over them.</summary>
public static class Theatre
{
    /// <summary>Where the back rests of the two rows stand.</summary>
    private static readonly int[] _rows = [26, 48];

    /// <summary>Where the seats of a row begin; the spectator takes the middle one.</summary>
    private static readonly int[] _seats = [4, 12, 20];

    [Sheet("bill", 43)]
    internal static void Draw(Canvas sheet)
    {
        var room = new Layer(0, 0);
        Furniture.Floor(room.Grid, 2, 1, (a, b) => a < 14 - Math.Abs(b - 15) / 3 ? Violet2 : a % 4 == 0 && b % 4 == 1 ? Violet0
            : Violet1);
        foreach (var row in _rows)
        {
            foreach (var b in _seats)
            {
                room.Solid(Red0, grid => grid.Box(row - 6, b, 6, 6, 0, 3, Red1, Red0, Red0))
                    .Solid(Wood0, grid => grid.Box(row - 5, b + 6, 5, 1, 3, 5, Wood5, Wood3, Wood2));
            }
        }

        room.DrawOn(sheet.Part(0, 0, 90, 44));

        var right = new Canvas(60, RoomWalls.Height).Each((x, y, _) =>
            y == 0 ? Wood0 : y == 1 ? Gold1 : y > 14 ? Hair0 : x % 10 == 0 ? Hair0 : Violet0);
        right.Draw(Prop.Of("yyyyyyy\nyUUUUUy\nyUUYYUy\nyUUYYUy\nyUgUUUy\nygggUGy\nyggggGy\nyWWWWWy\nyyyyyyy"), 32, 4)
            .Draw(Prop.Of("yyyyyyy\nyPPPPPy\nyrrPrry\nyrrrrry\nyPrrrPy\nyPPrPPy\nyPPPPPy\nyWWWWWy\nyyyyyyy"), 42, 4)
            .Draw(Prop.Of(".Z.\nZWZ\n.y."), 14, 5).Draw(Prop.Of(".Z.\nZWZ\n.y."), 24, 5);
        var back = new Layer(0, 0).Walls(Screen(), right);
        sheet.Draw(back.Cut(0, -31, 60, 48), 0, 44).Draw(back.Cut(60, -4, 30, 36), 60, 44)
            .Draw(BackRests(_rows[0]).Cut(26, 2, 30, 28), 90, 0).Draw(Projector(BackRests(_rows[1])).Cut(0, -24, 90, 68), 90, 28);
    }

    private static Layer BackRests(int row)
    {
        var layer = new Layer(0, 0);
        var plush = Prop.Of("""
            ..oooo..
            .oQQRRo.
            oQRRRRro
            oRRWWRro
            oRRRRRro
            oRRRRrro
            oRRRrrro
            oRrrrrro
            oqqqqqqo
            .oooooo.
            """);
        foreach (var b in _seats)
            layer.AlongB(plush, row + 1, b + 8);
        return layer;
    }

    private static Layer Projector(Layer layer) => layer
        .Put(new Canvas(90, 60).Shape(Butter.WithAlpha(60), (28, 8), (70, 37), (70, 41), (4, 31), (27, 20)), 0, -24)
        .Stand(Prop.Of("""
            ...kkk..kkk..
            ..kwSwkkwSwk.
            ..kSkSkkSkSk.
            ..kwSwkkwSwk.
            ZZ.kkkkkkkk..
            ZWkkSwwwwSsk.
            ZZkkSSSrSssk.
            ...kkkkkkkk..
            ......kk.....
            ......kk.....
            ......kk.....
            ......kk.....
            ......kk.....
            .....kkkk....
            ....kk..kk...
            ...kk....kk..
            """), 56, 11);

    /// <summary>A sailing boat at sunset is showing.</summary>
    private static Canvas Screen()
    {
        var wall = new Canvas(30, 31).Each((x, y, _) => y == 0 ? Wood0 : y > 26 ? y == 27 ? Wood3 : Wood1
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
        return wall.Fill(0, 1, 30, 2, Red2).Fill(0, 3, 30, 1, Gold2);
    }
}
