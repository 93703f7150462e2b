/*
 * Paints the picture sheets of five furnished rooms, one method to a room, at fixed pixel places
 * on the canvas it is handed. Each method lays the floor at the upper left, builds flat wall
 * pictures that RoomWalls slants into the row beneath, then fills parts of the sheet further right
 * with furniture. The parts draw through to the sheet, so nothing is returned. Later drawing
 * covers earlier drawing, so the order of calls within a part matters. Shelf, Band, Curtain and
 * Sofa hold what is drawn more than once.
 */
namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Rooms with furniture of their own: broadcasting, the principal, the canteen, the theatre and the store.</summary>
public static class LargeRooms
{
    [Sheet("bill", 29)]
    internal static void BroadcastingRoom(Canvas sheet)
    {
        // Units 28 and 29 of either axis form the wooden edge nearest the viewer. The holes are
        // staggered: a = 1 has them at b = 0, 8, 16 and a = 5 at b = 4, 12, 20.
        new Grid(sheet.Part(0, 0, 60, 29), 0, 0).Cells(1, 1, Surface.Of((a, b) =>
            a > 27 || b > 27 ? Wood2 : (a + b) % 8 == 1 && a % 4 == 1 ? Stone1 : Stone2));
        var padded = RoomWalls.Plain(1, Soil2, Soil1);
        for (var x = 4; x < 28; x += 6)
            padded.Fill(x, 4, 1, 10, Soil1).Fill(x + 2, 6, 1, 1, Soil3).Fill(x + 2, 11, 1, 1, Soil3);
        // The red panel must follow the seams, since it covers the upper part of those at x = 16
        // and x = 22.
        padded.Fill(2, 9, 26, 1, Soil1).Fill(16, 4, 12, 5, Red0).Fill(17, 5, 10, 3, Red2).Fill(19, 6, 6, 1, White);
        var studio = RoomWalls.Right(1).Fill(4, 4, 22, 9, Wood1).Fill(5, 5, 20, 7, Navy).Fill(5, 5, 20, 1, Blue1);
        // Two loudspeakers stand behind the glass.
        foreach (var x in new[] { 7, 17 })
            studio.Fill(x, 6, 6, 6, Wood5).Fill(x + 1, 7, 4, 4, Soot).Fill(x + 2, 8, 2, 2, Stone2);
        RoomWalls.RisingPiece(sheet, 0, 29, padded, 0);
        RoomWalls.FallingPiece(sheet, 30, 29, studio, 0);

        var place = sheet.Part(60, 0, 25, 22);
        var grid = Furniture.Table(place, Stone0, Wood3, Wood1);
        Colour[] lamps = [Red2, Gold2, Leaf3];
        // Lamps light up where a % 3 is 1. Their colour changes after two units of b and repeats
        // after six.
        grid.Floor(1, 1, 8, 8, Surface.Of((a, b) => a % 3 == 1 ? lamps[b / 2 % lamps.Length] : Stone2), Furniture.TableHeight);
        Furniture.Outline(place, Wood0);
        // The microphone brings its own dark edge in the pattern, so it is drawn after the outline
        // of the table.
        place.Draw(Pattern.Draw("""
            .oooo.
            oLLsso
            oLsdso
            ossdso
            .oooo.
            ..os..
            ..os..
            .ooooo
            """, "o=soot L=white s=stone2 d=stone1"), 3, 0);
    }

    [Sheet("bill", 32)]
    internal static void PrincipalsRoom(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 90, 44), 0, 0).Cells(2, 1, Surface.Of((a, b) =>
        {
            // Distance to the nearest edge of the 60 by 30 floor. At (10, 5) it is 5, which falls
            // in the gold band of 4 and 5.
            var rim = System.Math.Min(System.Math.Min(a, b), System.Math.Min(59 - a, 29 - b));
            // Tested before the rim, or the carpet's border would run over the wooden edge.
            if (a > 57 || b > 27)
                return Wood2;
            if (rim < 6)
                return rim < 4 ? Wood5 : Gold1;
            return (a + b) % 10 == 1 && a % 5 == 2 ? Red2 : Red1;
        }));
        var portraits = RoomWalls.Left(1);
        foreach (var (x, hair) in new[] { (5, Stone2), (13, Hair2), (21, Hair0) })
            portraits.Fill(x, 4, 6, 8, Gold1).Fill(x + 1, 5, 4, 6, Honey).Fill(x + 1, 6, 4, 3, Skin2).Fill(x + 1, 5, 4, 1, hair)
                .Fill(x + 1, 9, 4, 2, Navy);
        // The wall is two cells wide and is cut at x = 30 below. The window ends at 23 and the
        // trophy case starts at 34, so neither is split.
        var right = RoomWalls.Right(2).DrawWindow(6, 4, 18, 9);
        right.Fill(34, 3, 22, 14, Wood1).Fill(35, 4, 20, 12, Wood3).Fill(35, 9, 20, 1, Wood1);
        // Three cups to a row: cup 4 lands at x = 36 + 1 * 7 = 43 and y = 5 + 1 * 6 = 11.
        for (var cup = 0; cup < 6; cup++)
            right.Draw(Pattern.Draw("yYyy\n.yy.\n.yy.", "y=gold2 Y=gold3"), 36 + cup % 3 * 7, 5 + cup / 3 * 6);
        RoomWalls.RisingPiece(sheet, 0, 44, portraits, 0);
        RoomWalls.FallingPiece(sheet, 30, 44, right, 0);
        RoomWalls.FallingPiece(sheet, 60, 44, right, 1);

        var desk = sheet.Part(90, 0, 26, 22);
        // A cell is 60 pixels wide with its far corner in the middle, so -14 puts the desk's far
        // corner near x = 16. From there b takes 14 pixels to the left and a takes 9 to the right,
        // which just fits a part 26 wide. Change the box and this origin and the part's size must
        // follow; the other furniture grids work alike.
        var grid = new Grid(desk, -14, 10);
        grid.Box(0, 0, 9, 14, 0, 9, Surface.Of((a, b) => a == 0 || b == 0 ? Wood3 : Wood2), Wood1, Wood1);
        // The last argument is the height, which has to equal the top of the box for the sheet to
        // lie on it.
        grid.Floor(3, 6, 5, 5, White, 9);
        Furniture.Outline(desk, Wood0);
        // The flag follows the outline, so the outline does not run round it.
        desk.Fill(17, 0, 1, 8, Gold1).Fill(18, 0, 7, 5, Leaf1).Fill(18, 0, 7, 1, Leaf2).Fill(20, 2, 3, 2, Gold2);

        // The column at x = 90 is stacked without overlap: desk from y = 0, this sofa from 22,
        // table from 46, the other sofa from 60.
        Sofa(sheet.Part(90, 22, 28, 24), isFront: true);
        Sofa(sheet.Part(90, 60, 26, 22), isFront: false);
        var table = sheet.Part(90, 46, 20, 14);
        new Grid(table, -19, 5).Box(0, 0, 8, 10, 1, 4, Wood3, Wood2, Wood1);
        table.Fill(6, 5, 3, 2, White).Fill(12, 5, 3, 2, White).Fill(7, 5, 1, 1, Leaf2).Fill(13, 5, 1, 1, Leaf2);
        Furniture.Outline(table, Wood0);
    }

    [Sheet("bill", 38)]
    internal static void Canteen(Canvas sheet)
    {
        // The origin is at x = 30 because the second cell along b reaches 30 pixels further left.
        // Tiles are six units square: (7, 3) gives 1 + 0, which is odd, so Blush.
        new Grid(sheet.Part(0, 0, 120, 59), 30, 0).Cells(2, 2, Surface.Of((a, b) =>
            a > 57 || b > 57 ? Wood2 : (a / 6 + b / 6) % 2 == 0 ? Cream : Blush));
        var left = RoomWalls.Left(2).Fill(10, 3, 40, 10, Wood1).Fill(11, 4, 38, 8, Leaf0);
        foreach (var (x, colour) in new[] { (13, Honey), (25, White), (37, Red3) })
            left.Fill(x, 5, 5, 3, colour).Fill(x + 6, 5, 4, 1, White).Fill(x + 6, 7, 3, 1, White).Fill(x, 9, 9, 1, Leaf3);
        var right = RoomWalls.Right(2).Fill(8, 6, 44, 8, Wood1).Fill(9, 7, 42, 6, Honey).Fill(8, 13, 44, 2, Stone3);
        // Awning stripes are six pixels wide, and the outer columns of each are one pixel shorter,
        // which scallops the hem. Starting at a multiple of six keeps the first stripe whole: x =
        // 11 is its last column, white and 4 high.
        for (var x = 6; x < 54; x++)
            right.Fill(x, 3, 1, x % 6 is 0 or 5 ? 4 : 5, x / 6 % 2 == 0 ? Red2 : White);
        foreach (var x in new[] { 14, 26, 38 })
            right.Fill(x, 10, 6, 3, Stone1).Fill(x, 10, 6, 1, Stone3).Fill(x + 2, 8, 1, 1, White);
        RoomWalls.DrawSquare(sheet, 59, left, right);

        var table = sheet.Part(120, 0, 36, 26);
        var grid = new Grid(table, -6, 8);
        grid.Box(1, 2, 6, 3, 0, 6, Wood2, Wood2, Wood1);
        grid.Box(1, 18, 6, 3, 0, 6, Wood2, Wood2, Wood1);
        // The top starts at height 5 while the supports end at 6, so it has to come after them to
        // hide the overlap.
        grid.Box(0, 0, 9, 23, 5, 8, Surface.Of((a, b) => a == 0 || b == 0 ? White : Butter), Wood5, Wood3);
        grid.Floor(2, 4, 5, 6, Red2, 8).Floor(3, 5, 3, 2, White, 8).Floor(3, 7, 3, 2, Leaf2, 8);
        grid.Floor(2, 14, 5, 6, Blue2, 8).Floor(3, 15, 3, 2, Honey, 8).Floor(3, 17, 3, 2, White, 8);
        Furniture.Outline(table, Wood1);

        var stool = sheet.Part(120, 26, 12, 9);
        stool.Ellipse(1, 1, 10, 5, Red2).Fill(3, 2, 4, 1, Red3).Fill(1, 4, 10, 1, Red1).Fill(5, 6, 2, 2, Stone1);
        Furniture.Outline(stool, Red0);
    }

    [Sheet("bill", 43)]
    internal static void Theatre(Canvas sheet)
    {
        // Gold marks appear in two rows only, b = 3 and b = 25, as pairs 14 units apart. The
        // violet stripe lies midway at a % 14 = 7.
        new Grid(sheet.Part(0, 0, 90, 44), 0, 0).Cells(2, 1, Surface.Of((a, b) =>
            a > 57 || b > 27 ? Wood1 : a % 14 is 0 or 1 && b is 3 or 25 ? Gold2 : a % 14 == 7 ? Violet1 : Violet0));
        var screen = Curtain(1).Fill(4, 3, 23, 12, Soot).Fill(5, 4, 21, 10, Water3).Fill(5, 10, 21, 4, Leaf2)
            .Ellipse(8, 5, 5, 5, Gold2).Fill(17, 6, 5, 5, Red2).Fill(16, 5, 7, 1, Red1).Fill(5, 4, 21, 1, White);
        RoomWalls.RisingPiece(sheet, 0, 44, screen, 0);
        RoomWalls.FallingPiece(sheet, 30, 44, Curtain(2), 0);
        // Piece 1 is the second cell of the same two-cell curtain whose piece 0 is drawn above.
        RoomWalls.FallingPiece(sheet, 60, 44, Curtain(2), 1);

        var seat = sheet.Part(90, 0, 13, 18);
        // The seat is painted flat, 11 by 12, and then slanted. Outlining comes last so that the
        // line follows the slanted shape and the cut corner.
        seat.DrawWall(new Canvas(11, 12).Fill(Red1).Fill(1, 0, 9, 1, Red3).Fill(0, 0, 1, 1, Colour.None).Fill(1, 1, 2, 9, Red2)
            .Fill(0, 10, 11, 2, Red0), 1, 16, Slant.Rising);
        Furniture.Outline(seat, Red0);
    }

    [Sheet("bill", 44)]
    internal static void ConvenienceStore(Canvas sheet)
    {
        // Tiles are nine units with a joint at every tenth, and a / 10 + b / 10 decides the
        // colour: (12, 5) gives 1, so Water3.
        new Grid(sheet.Part(0, 0, 120, 59), 30, 0).Cells(2, 2, Surface.Of((a, b) =>
            a > 57 || b > 57 ? Stone0 : a % 10 == 9 || b % 10 == 9 ? Stone3 : (a / 10 + b / 10) % 2 == 0 ? White : Water3));
        var left = Band(RoomWalls.Left(2)).Fill(8, 7, 44, 10, Stone0).Fill(9, 8, 42, 8, Water3).Fill(9, 11, 42, 1, Stone1);
        Colour[] goods = [Red2, Leaf2, Gold2, Blue2, Wood4, Pink1, White];
        // Fourteen bottles to a shelf, three pixels apart. Bottle 17 is the fourth on the lower
        // shelf: x = 10 + 3 * 3 = 19, y = 13, colour 17 % 7 = 3, Blue2. The upper ones end at y =
        // 10, right on the board at 11.
        for (var bottle = 0; bottle < 28; bottle++)
            left.Fill(10 + bottle % 14 * 3, bottle < 14 ? 9 : 13, 2, bottle < 14 ? 2 : 3, goods[bottle % goods.Length]);
        var right = Band(RoomWalls.Right(2)).Fill(6, 7, 48, 8, Stone0).Fill(7, 8, 46, 6, Water3);
        foreach (var x in new[] { 10, 22, 34, 46 })
            right.Fill(x, 8, 4, 6, White);
        // The shop's sign: a bell in a ring.
        right.Ellipse(13, 1, 10, 10, Red1).Ellipse(14, 2, 8, 8, White).Fill(17, 3, 2, 1, Gold2).Fill(16, 4, 4, 3, Gold2)
            .Fill(15, 7, 6, 1, Gold1);
        RoomWalls.DrawSquare(sheet, 59, left, right);

        Shelf(sheet.Part(120, 0, 30, 28), [Red2, Gold2, Leaf2, Wood4, Pink1]);
        Shelf(sheet.Part(120, 28, 30, 28), [Blue2, White, Violet1, Water2, Honey]);
        var till = sheet.Part(120, 56, 24, 22);
        var grid = new Grid(till, -16, 10);
        // Rows 2 and 3 are counted down from the top on both side faces, so the pale stripe meets
        // at the corner.
        grid.Box(0, 0, 8, 13, 0, 8, Surface.Of((a, b) => a == 0 || b == 0 ? White : Wood5),
            Surface.Of((_, down) => down is 2 or 3 ? White : Leaf2), Surface.Of((_, down) => down is 2 or 3 ? Stone3 : Leaf1));
        // Each box starts at the height where the one beneath it ends: 8, then 11.
        grid.Box(2, 3, 4, 6, 8, 11, Stone1, Stone1, Stone0).Box(2, 4, 1, 4, 11, 14, Stone0, Stone0, Water2);
        Furniture.Outline(till, Stone0);
    }

    /// <summary>A low double shelf that runs along B, goods to both sides.</summary>
    private static void Shelf(Canvas picture, Colour[] goods)
    {
        var grid = new Grid(picture, -11, 13);
        // Twelve rows make three tiers, each an edge, a shadow and two rows of goods. Row 0 is
        // tested first because it would also match down % 4 == 0. Goods change every three units:
        // across 7, down 6, seed 2 gives 2 + 1 + 2 = 5, the first of five colours. The seed shifts
        // the colours between the two faces. An empty array would divide by zero.
        Surface rows(int seed) => Surface.Of((across, down) => down == 0 ? White : down % 4 == 0 ? Stone2
            : down % 4 == 1 ? Stone1 : goods[(across / 3 + down / 4 + seed) % goods.Length]);
        grid.Box(0, 0, 8, 18, 0, 12, Surface.Of((a, b) => a is 0 or 7 ? Stone2 : White), rows(0), rows(2));
        Furniture.Outline(picture, Stone0);
    }

    /// <summary>The shop's colours along the top of a wall.</summary>
    private static Canvas Band(Canvas wall) =>
        wall.Fill(0, 0, wall.Width, 7, Leaf2).Fill(0, 0, wall.Width, 1, Leaf0).Fill(0, 3, wall.Width, 2, White);

    /// <summary>
    /// Folds repeat every five pixels, and a cell is 30, so they run on unbroken from one cell to
    /// the next.
    /// </summary>
    private static Canvas Curtain(int cells)
    {
        var width = cells * Grid.CellUnits;
        return new Canvas(width, RoomWalls.Height).Each((x, y, _) =>
            y == 0 ? Wood0 : y == 1 ? Gold1 : (x % 5) switch { 0 => Soot, 1 => Violet1, _ => Violet0 });
    }

    /// <summary>Two cushions on a long seat. The back rest runs along the side away from the table, which lies between the
    /// sofas.</summary>
    private static void Sofa(Canvas picture, bool isFront)
    {
        var cushions = Surface.Of((a, b) => a % 7 == 6 ? Red0 : b == 0 ? Red3 : Red2);
        if (isFront)
        {
            var grid = new Grid(picture, -19, 11);
            // Boxes go from far to near: back rest, far arm, seat, near arm. Each covers what it
            // hides of those before it.
            grid.Box(0, 0, 16, 3, 0, 10, Red2, Surface.Of((across, _) => across == 7 ? Red0 : Red1), Red0);
            grid.Box(0, 3, 2, 7, 0, 7, Red2, Red1, Red0);
            grid.Box(2, 3, 12, 7, 0, 4, cushions, Red1, Red0);
            grid.Box(14, 3, 2, 7, 0, 7, Red2, Red1, Red0);
        }
        else
        {
            // Seen from behind, the back rest lies nearest the viewer, so it follows the seat and
            // hides part of it.
            var grid = new Grid(picture, -20, 7);
            grid.Box(0, 0, 15, 6, 0, 4, cushions, Red1, Red0);
            grid.Box(0, 6, 15, 3, 0, 9, Red2, Surface.Of((across, _) => across == 7 ? Red0 : Red1), Red0);
        }

        Furniture.Outline(picture, Wood0);
    }
}
