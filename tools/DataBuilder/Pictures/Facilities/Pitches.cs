/*
 * Paints four sports grounds, each on the sheet it is handed. Turfed lays the ground first, asking
 * a function of each method for the colour of every unit inside the rim. Upright things are then
 * collected in a Layer, from the far ones to the near ones, and reach the sheet only when
 * DrawAsBack or DrawOn is called, so these must follow the ground. Loose pieces such as the goal,
 * the tennis net and the high chair go to the right of the main picture.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>Sports in the open: running track, football, baseball and tennis. Dark turf and a rim of sand part them from the
/// meadow.</summary>
public static class Pitches
{
    /// <summary>
    /// The highest unit along two cells of 30, thus 59; a distance to the near edge is Last minus
    /// the coordinate.
    /// </summary>
    private const int Last = 2 * Grid.CellUnits - 1;

    /// <summary>
    /// Lane numbers run from 1 to Lanes on the track; 0 is the field inside and Lanes + 1 all that
    /// lies outside.
    /// </summary>
    private const int Lanes = 3;

    [Sheet("bill", 8)]
    internal static void SportsGround(Canvas sheet)
    {
        var ground = Layer.Square();
        // A rim of 1 leaves only the outermost unit to the edge colour, and Sand fills the rest.
        // The pass below keeps that wherever a pixel is outside the track.
        Turfed(sheet, 2, Sand, rim: 1);
        sheet.Part(0, 0, 120, 59).Each((x, y, sand) =>
        {
            int lane = Lane(x, y);
            // A line lies on the pixel whose lane is higher than that of any of its four
            // neighbours, so just one side of a boundary is marked. The field, lane 0, can have
            // none.
            bool isLine = lane > Math.Min(Math.Min(Lane(x - 1, y), Lane(x + 1, y)), Math.Min(Lane(x, y - 1), Lane(x, y + 1)));
            return isLine ? lane is 1 or Lanes + 1 ? White : Blush
                : lane > Lanes ? sand : lane > 0 ? Red2 : (x + 2 * y) / 10 % 2 == 0 ? Turf : Leaf2;
        });
        // The line crosses the near straight. The lanes begin 8.1 units from the middle and end at
        // 20.4, so b runs from about 38 to 50, which the 13 units from 38 cover.
        new Grid(sheet, 30, 0).Floor(32, 38, 2, 13, White);
        Canvas hurdle = Prop.Of("WWbbWWbbWW\nWWbbWWbbWW\nnnnnnnnnnn\nn........n\nn........n\nn........n");
        Canvas cone = Prop.Of("..q..\n.qOq.\n.qWq.\nqOOfq\nqqqqq");
        ground.Walls(Nets.Bunting(60), Nets.Bunting(60))
            .Stand(Prop.Of("""
                .....ttttt.....
                .....tWYWt.....
                tttttWYYWt.....
                tWSWtWWYWttttt.
                tWSWtWWYWtWfWt.
                twwwtwwwwtwwwt.
                tttttttttttttt.
                """), 9, 8)
            .AlongB(hurdle, 30, 20).Stand(cone, 55, 6).Stand(cone, 6, 55).Stand(cone, 55, 54).DrawAsBack(sheet);
    }

    /// <summary>The lane at a pixel, 0 within the track: two straights along A, joined by half circles. It goes by pixels so that
    /// the lines between lanes are unbroken.</summary>
    private static int Lane(int x, int y)
    {
        // Turns the pixel's centre back into floor units: x = 59.5 is the line where a equals b,
        // and two pixels across count as one unit.
        double a = y + 0.5 + (x - 59.5) / 2, b = y + 0.5 - (x - 59.5) / 2;
        // The distance is taken to a segment of 8 units either way from a = 30, which yields the
        // straights and the half circles. Pixel (44, 37) has a = 29.75 and b = 45.25, so (15.25 -
        // 4) / 4.1 = 2.74, lane 2. Clamping keeps the middle at 0 and everything far out at Lanes
        // + 1.
        return (int)Math.Clamp((double.Hypot(Math.Max(0, Math.Abs(a - 30) - 8), b - 30) - 4) / 4.1, 0, Lanes + 1);
    }

    [Sheet("bill", 23)]
    internal static void FootballGround(Canvas sheet)
    {
        Turfed(sheet, 2, (a, b) =>
        {
            int rim = Math.Min(Math.Min(a, b), Last - Math.Max(a, b));
            // The outer line is at rim 6; the others are drawn only within it. The pairs 15 and
            // 44, 18 and 41 mirror each other about the middle of 0 to 59. At (18, 10) the side of
            // a penalty area is white, while (18, 20) is plain grass.
            bool isLine = rim == 6 || rim > 6 && (b == 30 || b is 15 or 44 && a is > 17 and < 42
                || a is 18 or 41 && b is < 15 or > 44);
            return isLine ? White : b / 6 % 2 == 0 ? Turf : Leaf1;
        }).Ring(30, 30, 8, White);
        // The pole is the left column of a picture six wide, and Stand centres pictures. The
        // places below are therefore shifted: (8, 6) puts the pole where (7, 7) is.
        Canvas flag = Prop.Of("Wzz...\nWYYzz.\nWYYYYz\nWYyzz.\nWzz...\nW.....\nW.....\nW.....\nW.....\nt.....");
        // The scoreboard goes first, so that the boards, seven rows high on the same line, hide
        // its seven rows of legs.
        Layer.Square().AlongB(Nets.Scoreboard(), 0, 28).Walls(Nets.Boards(60, Blue1, Gold1, Red1),
            Nets.Boards(60, Red1, Blue1, Blue1, Blue1, Gold1))
            .Bench(2, 36, 3, 14).Stand(flag, 8, 6).Stand(flag, 55, 6).Stand(flag, 8, 53).Stand(flag, 55, 53)
            .AlongA(NearGoal(), 20, 54)
            .Stand(Prop.Of("..kkk..\n.kWkWk.\nkWWWWWk\nkkWkkWk\nkWWkkwk\n.kWWwk.\n..kkk.."), 46, 38).DrawAsBack(sheet);

        Canvas Mesh(int length) => Blank(length, 11).Each((x, y, _) => x % 3 == 0 || y % 3 == 0 ? Stone3 : Leaf0);
        Canvas posts = Blank(22, 13).Fill(0, 0, 22, 2, White).Fill(0, 0, 2, 13, White).Fill(20, 0, 2, 13, White);
        // The goal has a layer of its own because it is cut out as a separate piece. Nets come
        // first, then the frame in front of them.
        Layer goal = Layer.Square().AlongA(Mesh(21), 19, 2).AlongB(Mesh(4), 40, 6);
        goal.Grid.Floor(19, 2, 22, 4, Surface.Of((a, _) => a % 3 == 0 ? Stone3 : Leaf1), 11);
        // Only the face along A has a colour; the other faces are empty and the nets show through.
        goal.Solid(Stone0, grid => grid.Box(19, 6, 22, 1, 0, 13, Colour.None, posts, Colour.None));
        sheet.Draw(goal.Cut(69, -8, 34, 36), 120, 0);
    }

    /// <summary>Seen from behind, and low, since it lies on the ground's picture.</summary>
    private static Canvas NearGoal() => Blank(22, 10).Each((x, y, _) => y == 0 || x is 0 or 21 ? Stone0
        : y < 3 || x is < 3 or > 18 ? White : x % 3 == 0 || y % 3 == 0 ? White.WithAlpha(150) : Colour.None);

    [Sheet("bill", 41)]
    internal static void BaseballGround(Canvas sheet)
    {
        // Home plate lies in the far corner, before the net.
        const int Home = 11, Side = 26;
        Turfed(sheet, 2, (a, b) =>
        {
            // Counted from home plate, so the foul lines are the axes and the bases lie at 0 or
            // Side on each.
            int u = a - Home, v = b - Home;
            // Bases come first, since they also lie on the foul lines. Each is four units wide:
            // (36, 12) gives u = 25, v = 1, a base.
            if (u is > -3 and < 2 or > Side - 3 and < Side + 2 && v is > -3 and < 2 or > Side - 3 and < Side + 2)
                return White;
            if (u == 0 && v > 0 || v == 0 && u > 0)
                return Cream;
            if (double.Hypot(u - 13, v - 13) < 4)
                return u + v == 25 && Math.Abs(u - v) < 3 ? White : Soil2;
            // Grass is the square within the base paths and all beyond 29 units from (10, 10); the
            // soil between is what remains. The mowing rings are five units wide round home plate.
            bool isGrass = u is > 3 and < Side - 4 && v is > 3 and < Side - 4 || double.Hypot(u - 10, v - 10) > 29;
            return isGrass ? (int)double.Hypot(u, v) / 5 % 2 == 0 ? Turf : Leaf1 : Scatter.At(a, b, 6, 19) == 0 ? Soil1 : Soil2;
        });
        Canvas bat = Prop.Of("""
            ........dd.
            .......djFd
            ......djFfd
            .....djFfd.
            ....dFFfd..
            ...dFfdd...
            ..dkdd.ttt.
            .dkd..tWrWt
            dFd...tWrwt
            .d.....ttt.
            """);
        // Walls starts both pictures at the far corner, so the shorter nets stand over the corner
        // ends of the boards, which shimmer through them.
        Layer.Square().Walls(Nets.Boards(60, Leaf1), Nets.Boards(60, Leaf1)).Walls(Nets.Net(26, 18), Nets.Net(26, 18))
            .AlongA(Nets.Scoreboard(), 36, 0).Bench(2, 36, 3, 16).Stand(bat, 53, 50).DrawAsBack(sheet);
    }

    [Sheet("bill", 34)]
    internal static void TennisCourt(Canvas sheet)
    {
        Turfed(sheet, 1, (a, b) =>
        {
            // Along a the distance starts one unit in from either end. The outer lines thus fall
            // at a = 5 and 54 and at b = 4 and 25.
            int rim = Math.Min(Math.Min(a - 1, b), Math.Min(Last - 1 - a, Grid.CellUnits - 1 - b));
            bool isLine = rim == 4 || rim > 4 && (a is 16 or 43 || b == 15 && a is > 16 and < 43);
            return isLine ? White : rim < 4 ? Skin1 : a is > 16 and < 43 ? Leaf2 : Turf;
        }, rim: 3);
        Canvas ball = Prop.Of(".zz.\nzZYz\nzYYz\n.zz.");
        new Layer(0, 0).Stand(ball, 50, 25).Stand(ball, 10, 11).Stand(Prop.Of("""
            .qqqq.......
            qWSWSq......
            qSWSWSq.....
            qWSWSWqq....
            .qqqqq.kkk..
            .........kkk
            """), 54, 11).DrawOn(sheet.Part(0, 0, 90, 44));

        // The net runs along B, from the lower left to the upper right.
        Canvas net = Blank(26, 9)
            .Each((x, y, _) => y < 2 ? White : y is 2 or 8 ? Navy : x is 12 or 13 ? White : Navy.WithAlpha(150))
            .Fill(0, 0, 2, 9, Navy).Fill(24, 0, 2, 9, Navy);
        sheet.Part(90, 0, 32, 24).DrawWall(net, 2, 20, Slant.Rising);
        sheet.Draw(Prop.Of("""
            .nnnn.....
            nNBBBn....
            nBBBbn....
            nBBbbnnn..
            nnnNNBBBn.
            .nbbbbbbn.
            .tWtttWt..
            .tWt.tWt..
            .tWWWWWt..
            .tWt.tWt..
            tWWWWWWWt.
            tWt...tWt.
            tWt...tWt.
            .t.....t..
            """, "n=wood1 N=gold3 B=gold2 b=gold1"), 90, 29);
    }

    /// <summary>Two cells along A and one or two along B, within a rim of sand.</summary>
    private static Grid Turfed(Canvas sheet, int cellsB, Func<int, int, Colour> colour, int rim = 4) =>
        new Grid(sheet, (cellsB - 1) * Grid.CellUnits, 0).Cells(2, cellsB, Surface.Of((a, b) =>
        {
            // Distance to the nearest edge, 0 on the edge itself. The caller's function is asked
            // only from rim inwards, so a line it wants nearer the edge than that would not
            // appear.
            int inside = Math.Min(Math.Min(a, b), Math.Min(Last - a, cellsB * Grid.CellUnits - 1 - b));
            return inside == 0 ? Soil1 : inside < rim ? Sand(a, b) : colour(a, b);
        }));

    private static Colour Sand(int a, int b) => Scatter.At(a, b, 2, 9) == 0 ? Wood5 : Soil3;
}
