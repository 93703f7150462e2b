namespace DataBuilder.Pictures.Facilities;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Places for sport: swimming pool, football, tennis, basketball and baseball.</summary>
public static class Courts
{
    private const int _square = 2 * Grid.CellUnits;

    [Sheet("bill", 18)]
    internal static void SwimmingPool(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 120, 59), 30, 0).Cells(2, 2, Surface.Of((a, b) =>
        {
            var rim = Math.Min(Math.Min(a, b), Math.Min(_square - 1 - a, _square - 1 - b));
            if (rim < 8)
            {
                var along = rim == a || rim == _square - 1 - a ? b : a;
                return rim > 5 ? White : rim == 0 || along % 10 == 5 ? Water2 : Water3;
            }

            if (rim < 10 && (a < 10 || b < 10))
                return Water0;
            if (a is 25 or 26 or 42 or 43)
                return b % 6 < 3 ? White : Red2;
            return (a + b) % 23 < 2 && Math.Abs(a - b) % 14 < 5 ? Water2 : Water1;
        }));
        RoomWalls.DrawSquare(sheet, 59, TiledWall(), TiledWall());
        // The shower stands in the corner.
        sheet.Fill(59, 67, 1, 19, White).Fill(60, 67, 1, 19, Stone1).Fill(54, 66, 7, 1, White).Fill(53, 67, 5, 2, Stone1)
            .Fill(58, 77, 4, 2, Red1);
        foreach (var (x, y) in new[] { (53, 70), (55, 71), (57, 70), (54, 74), (56, 75), (53, 78), (57, 79) })
            sheet.Fill(x, y, 1, 2, Water1);

        const string boy = "h=hair2 H=hair3 s=skin2 S=skin1 e=wood0 o=wood0 w=white c=water3";
        const string girl = "h=red1 H=red3 s=skin2 S=skin1 e=wood0 o=wood0 w=white c=water3";
        sheet.Draw(Swimmer(boy, false), 120, 0).Draw(Swimmer(girl, false), 120, 20).Draw(Swimmer(boy, true), 120, 40)
            .Draw(Swimmer(girl, true), 120, 60).Draw(Swimmer(boy, false), 120, 80);
    }

    [Sheet("bill", 23)]
    internal static void FootballGround(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 120, 59), 30, 0).Cells(2, 2, Surface.Of((a, b) =>
        {
            var rim = Math.Min(Math.Min(a, b), Math.Min(_square - 1 - a, _square - 1 - b));
            var isLine = rim == 4 || rim > 4 && (b is 29 or 30
                || b is 13 or 46 && a is > 15 and < 44 || a is 16 or 43 && (b < 13 || b > 46));
            return isLine ? White : rim == 0 ? Leaf1 : b / 6 % 2 == 0 ? Leaf3 : Leaf2;
        })).Ring(30, 30, 10, White);
        RoomWalls.DrawSquare(sheet, 59, Nets.Low(2), Nets.Low(2));
        var goal = sheet.Part(120, 0, 26, 30);
        var net = new Canvas(20, 15);
        for (var x = 0; x < 20; x += 3)
            net.Fill(x, 0, 1, 15, Stone2);
        for (var y = 2; y < 15; y += 3)
            net.Fill(0, y, 20, 1, Stone2);
        var frame = new Canvas(26, 30).DrawWall(new Canvas(22, 16)
            .Fill(0, 0, 22, 2, White).Fill(0, 0, 2, 16, White).Fill(20, 0, 2, 16, White), 1, 18, Slant.Falling);
        // The net hangs behind the posts and lets the grass be seen.
        goal.DrawWall(net, 5, 15, Slant.Falling).Draw(frame.Outlined(Stone0), 0, 0);
    }

    [Sheet("bill", 34)]
    internal static void TennisCourt(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 90, 44), 0, 0).Cells(2, 1, Surface.Of((a, b) =>
        {
            var rim = Math.Min(Math.Min(a, b), Math.Min(_square - 1 - a, Grid.CellUnits - 1 - b));
            if (rim < 3)
                return rim == 0 ? Soil1 : Soil2;
            var isLine = rim == 4 || rim > 4 && (b is 8 or 21 || a is 17 or 42 || b is 14 && a is > 17 and < 42);
            return isLine ? White : Leaf1;
        }));

        // The net runs along B, from the lower left to the upper right.
        var net = new Canvas(26, 9).Fill(0, 0, 26, 1, White);
        for (var x = 0; x < 26; x++)
        {
            for (var y = 1; y < 9; y++)
            {
                if (x % 2 == 0 || y % 3 == 0)
                    net[x, y] = y % 3 == 0 ? Stone2 : Stone3.WithAlpha(255);
            }
        }

        net.Fill(0, 0, 2, 9, Stone0).Fill(24, 0, 2, 9, Stone0).Fill(12, 0, 2, 9, White);
        sheet.Part(90, 0, 32, 24).DrawWall(net, 3, 22, Slant.Rising);

        var chair = sheet.Part(90, 24, 10, 20);
        chair.Fill(2, 8, 1, 11, White).Fill(7, 8, 1, 11, Stone2).Fill(2, 12, 6, 1, White).Fill(2, 16, 6, 1, White)
            .Fill(2, 6, 6, 2, White).Fill(2, 1, 1, 6, White).Fill(3, 2, 4, 3, Blue2);
        Furniture.Outline(chair, Stone0);
    }

    [Sheet("bill", 36)]
    internal static void BasketballCourt(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 90, 44), 0, 0).Cells(2, 1, Surface.Of((a, b) =>
        {
            var rim = Math.Min(Math.Min(a, b), Math.Min(_square - 1 - a, Grid.CellUnits - 1 - b));
            var isKey = Math.Min(a, _square - 1 - a) < 15 && b is > 8 and < 21;
            var isLine = rim == 2 || rim > 2 && (a is 29 or 30 || isKey && (b is 9 or 20 || a is 14 or 45));
            if (isLine)
                return White;
            return rim == 0 ? Wood2 : rim == 1 ? Wood5 : isKey ? Wood3 : b % 5 == 4 || (a + b / 5 * 11) % 20 == 0 ? Soil2 : Wood5;
        })).Ring(30, 15, 6, White);
        Hoop(sheet.Part(90, 0, 16, 37), isFront: true);
        Hoop(sheet.Part(106, 0, 16, 37), isFront: false);

        var rack = sheet.Part(122, 0, 18, 16);
        rack.Fill(1, 4, 1, 11, Stone3).Fill(16, 4, 1, 11, Stone1).Fill(1, 7, 16, 1, Stone3).Fill(1, 14, 16, 1, Stone3);
        var ball = Pattern.Draw(".oo.\noHho\nohho\n.oo.", "o=wood1 h=wood4 H=honey");
        for (var place = 0; place < 6; place++)
            rack.Draw(ball, 2 + place % 3 * 5, 3 + place / 3 * 7);
        Furniture.Outline(rack, Stone0);

        var bench = sheet.Part(122, 16, 20, 12);
        new Grid(bench, -21, 4).Box(0, 0, 13, 3, 2, 4, Wood5, Wood3, Wood2);
        bench.Fill(6, 8, 1, 2, Wood2).Fill(17, 10, 1, 1, Wood2);
        Furniture.Outline(bench, Wood0);
    }

    [Sheet("bill", 41)]
    internal static void BaseballGround(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 120, 59), 30, 0).Cells(2, 2, Surface.Of((a, b) =>
        {
            // Home plate lies in the far corner, before the net.
            var (u, v) = (a - 8, b - 8);
            if (a == 0 || b == 0 || a == _square - 1 || b == _square - 1)
                return Leaf1;
            if (IsBase(u, v, 0, 0) || IsBase(u, v, 26, 0) || IsBase(u, v, 0, 26) || IsBase(u, v, 26, 26))
                return White;
            if (u is 1 && v > 1 || v is 1 && u > 1)
                return White;
            var isInfield = u is > 5 and < 22 && v is > 5 and < 22;
            if (Distance(u, v, 13, 13) < 3)
                return Soil2;
            if (u > -4 && v > -4 && Distance(u, v, 0, 0) < 42 && !isInfield && (u < 32 && v < 32))
                return Scatter.At(a / 2, b / 2, 6, 19) == 0 ? Soil2 : Soil3;
            return (a + b) / 8 % 2 == 0 ? Leaf3 : Leaf2;
        }));
        RoomWalls.DrawSquare(sheet, 59, Nets.High(2), Nets.High(2));

        static bool IsBase(int u, int v, int atU, int atV) => Math.Abs(u - atU) < 2 && Math.Abs(v - atV) < 2;
    }

    private static double Distance(double a, double b, double toA, double toB) =>
        Math.Sqrt((a - toA) * (a - toA) + (b - toB) * (b - toB));

    private static Canvas TiledWall()
    {
        var wall = new Canvas(60, 8).Fill(Water3).Fill(0, 0, 60, 2, White).Fill(0, 7, 60, 1, Water1);
        for (var x = 5; x < 60; x += 6)
            wall.Fill(x, 2, 1, 5, Water2);
        return wall.Fill(0, 4, 60, 1, Water2);
    }

    /// <summary>Head and one arm in a splash; the second stroke raises the other arm.</summary>
    private static Canvas Swimmer(string key, bool isSecond)
    {
        var first = Pattern.Draw("""
            .......................
            ......ooooo............
            .....ohHHhho...........
            ....ohHHhhhho..........
            ....ohhhhhhho..........
            ....ohhsshsso..oo......
            ....ossesseso.osso.....
            ....ossesseso.osso.....
            ....oossssso.osso......
            ...w.ooooooooossow.....
            ..wwwcwwsssssswwwcww...
            .wwccwwwwwwwwwwwcccww..
            ..wcccccwwwcccccwwcc...
            ....ccww...ccww........
            """, key);
        var second = Pattern.Draw("""
            .......................
            .......................
            ......ooooo............
            .....ohHHhho...........
            ....ohHHhhhho..........
            ....ohhhhhhho..........
            ....ohhsshsso..........
            ....ossesseso..........
            ....ossesseso..........
            ..w.oossssso..w..ww....
            .wwwccooooooccwwssoww..
            wwccwwwwwwwwwwwwwosscww
            .wcccccwwwcccccwwccccw.
            ...ccww...ccww...ww....
            """, key);
        return isSecond ? second : first;
    }

    /// <summary>A post with board and basket; the board's painted side looks to the lower right or away.</summary>
    private static void Hoop(Canvas picture, bool isFront)
    {
        picture.Fill(7, 14, 2, 21, Stone1).Fill(8, 14, 1, 21, Stone0).Fill(5, 34, 6, 2, Stone0);
        var board = new Canvas(14, 10).Fill(isFront ? White : Stone2);
        if (isFront)
            board.Frame(4, 3, 6, 5, Red2);
        else
            board.Fill(0, 4, 14, 1, Stone1).Fill(6, 0, 2, 10, Stone1);
        picture.DrawWall(board, 1, 16, Slant.Rising);
        Furniture.Outline(picture, Stone0);
        if (isFront)
            picture.Draw(Pattern.Draw("""
                .rrrrrr.
                rRwwwwRr
                .rrrrrr.
                .w.ww.w.
                ..w..w..
                ..wwww..
                """, "r=wood4 R=wood3 w=white"), 6, 14);
    }
}
