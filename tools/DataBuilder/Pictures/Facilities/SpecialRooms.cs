namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Rooms of 2x2 cells with four places to work: computers, science, music, art and home economics. They differ in
/// floor, walls, tables and chairs.</summary>
public static class SpecialRooms
{
    [Sheet("bill", 24)]
    internal static void ComputerRoom(Canvas sheet)
    {
        Floor(sheet, Stone3, (a, b) => a % 10 == 9 || b % 10 == 9 ? Blue3 : Stone3);
        var left = RoomWalls.Left(2).Fill(12, 3, 34, 10, Soot).Fill(13, 4, 32, 8, Blue1).Fill(13, 4, 32, 2, Blue2);
        left.Fill(16, 7, 10, 1, White).Fill(16, 9, 14, 1, Water3).Fill(34, 6, 7, 5, Water2).Fill(36, 8, 3, 2, White);
        RoomWalls.DrawSquare(sheet, 59, left, Windows());

        var place = sheet.Part(120, 0, 25, 22);
        var grid = Furniture.Table(place, White, Stone2, Stone1);
        grid.Floor(6, 3, 3, 7, Surface.Of((a, b) => b % 2 == 0 ? Stone2 : Stone1), Furniture.TableHeight);
        // The screen looks to the sitter at the lower right.
        grid.Box(2, 3, 2, 8, Furniture.TableHeight, Furniture.TableHeight + 1, Stone0, Stone0, Stone0);
        Furniture.Outline(place, Stone0);
        place.DrawWall(new Canvas(8, 7).Fill(Soot).Fill(1, 1, 6, 5, Blue2).Fill(1, 1, 6, 1, Water3).Fill(2, 3, 3, 1, White), 8, 9,
            Slant.Rising);
        Furniture.Chair(sheet.Part(120, 22, 13, 18), Blue1);
    }

    [Sheet("bill", 35)]
    internal static void ScienceRoom(Canvas sheet)
    {
        Floor(sheet, Stone3, (a, b) => (a / 15 + b / 15) % 2 == 0 ? Leaf4 : Stone3);
        // The table of the elements.
        Colour[] groups = [Red2, Gold2, Leaf2, Water1, Blue2, Pink1, Violet1];
        var left = RoomWalls.Left(2).Fill(9, 3, 42, 11, Stone0).Fill(10, 3, 40, 10, White);
        for (var column = 0; column < 13; column++)
        {
            for (var row = column is > 1 and < 8 ? 1 : 0; row < 3; row++)
                left.Fill(11 + column * 3, 4 + row * 3, 2, 2, groups[column * groups.Length / 13]);
        }

        RoomWalls.DrawSquare(sheet, 59, left, Jars());
        var place = sheet.Part(120, 0, 25, 22);
        Furniture.Table(place, Stone3, Leaf1, Stone0);
        Furniture.Outline(place, Stone0);
        place.Draw(Pattern.Draw("""
            ..oo.....
            ..oo.....
            ..oo..o..
            .owwo.fo.
            owBBwoffo
            oBBBBooo.
            .oooo.oo.
            """, "o=stone0 w=water3 B=violet1 f=wood4"), 8, 1);
        Furniture.Chair(sheet.Part(120, 22, 13, 18), Stone1);
    }

    [Sheet("bill", 37)]
    internal static void MusicRoom(Canvas sheet)
    {
        Floor(sheet, Wood3, (a, b) => b % 6 == 5 || (a + b / 6 * 13) % 24 == 0 ? Wood3 : b % 6 == 0 ? Soil3 : Wood5);
        // Stave lines with a few notes.
        var left = RoomWalls.Left(2).Fill(8, 3, 44, 10, Leaf0);
        for (var line = 0; line < 3; line++)
            left.Fill(8, 5 + line * 3, 44, 1, Leaf1);
        foreach (var (x, y) in new[] { (14, 9), (20, 7), (26, 8), (32, 5), (38, 7), (44, 9) })
            left.Fill(x, y, 2, 2, White).Fill(x + 1, y - 3, 1, 4, White);
        RoomWalls.DrawSquare(sheet, 59, left, Piano());

        var place = sheet.Part(120, 0, 25, 22);
        place.Fill(12, 10, 1, 9, Stone0).Fill(9, 19, 7, 1, Stone0).Fill(8, 20, 3, 1, Stone0).Fill(14, 20, 3, 1, Stone0);
        place.DrawWall(new Canvas(13, 8).Fill(Soot).Fill(1, 1, 11, 5, White).Fill(6, 1, 1, 5, Stone2)
            .Fill(2, 2, 3, 1, Soot).Fill(2, 4, 3, 1, Soot).Fill(8, 2, 3, 1, Soot).Fill(8, 4, 3, 1, Soot), 6, 13, Slant.Rising);
        Furniture.Chair(sheet.Part(120, 22, 13, 18), Violet1);
    }

    [Sheet("bill", 39)]
    internal static void ArtRoom(Canvas sheet)
    {
        Colour[] paints = [Red2, Blue2, Gold2, Leaf2, Pink1, Violet1];
        Floor(sheet, Soil2, (a, b) =>
        {
            var spot = Scatter.At(a / 3, b / 3, 14, 60);
            return spot < paints.Length ? paints[spot] : b % 6 == 5 || (a + b / 6 * 13) % 24 == 0 ? Soil2 : Soil3;
        });
        var left = RoomWalls.Left(2);
        Painting(left, 6, Water3, Leaf2, Gold2);
        Painting(left, 23, Honey, Red2, Blue1);
        Painting(left, 40, Pink3, Violet1, White);
        RoomWalls.DrawSquare(sheet, 59, left, Busts());

        var place = sheet.Part(120, 0, 25, 22);
        place.Line(8, 20, 12, 4, Wood2).Line(18, 17, 13, 4, Wood2).Line(13, 20, 12, 6, Wood1);
        place.DrawWall(new Canvas(13, 11).Fill(Wood1).Fill(1, 1, 11, 9, White).Fill(1, 6, 11, 4, Leaf3).Fill(7, 2, 3, 3, Gold2)
            .Fill(2, 4, 4, 3, Blue2).Fill(3, 3, 2, 1, Blue2), 6, 16, Slant.Rising);
        Furniture.Chair(sheet.Part(120, 22, 13, 18), Wood3);
    }

    [Sheet("bill", 40)]
    internal static void HomeEconomicsRoom(Canvas sheet)
    {
        Floor(sheet, Cream, (a, b) => (a / 6 + b / 6) % 2 == 0 ? Cream : Leaf4);
        var left = RoomWalls.Left(2).Fill(6, 4, 48, 1, Wood2);
        foreach (var (x, colour) in new[] { (8, Red1), (17, Stone1), (26, Wood4), (35, Blue1), (45, Stone1) })
        {
            // Pans hang by their handles.
            left.Fill(x + 2, 5, 2, 3, Stone0).Fill(x, 7, 7, 6, Stone0).Fill(x + 1, 7, 5, 6, Stone0)
                .Fill(x + 1, 8, 5, 4, colour).Fill(x + 1, 8, 3, 1, Step(colour, 1));
        }

        var right = RoomWalls.Right(2).DrawWindow(12, 4, 16, 9).DrawWindow(36, 4, 16, 9);
        foreach (var x in new[] { 10, 24, 34, 48 })
            right.Fill(x, 3, 5, 9, Red3).Fill(x + 4, 3, 1, 9, Red2);
        RoomWalls.DrawSquare(sheet, 59, left, right);

        var place = sheet.Part(120, 0, 25, 22);
        var grid = Furniture.Table(place, White, Stone2, Stone1);
        // An oven under the hob, drawers under the sink.
        var front = new Canvas(10, 9).Fill(Honey).Fill(0, 0, 10, 1, Wood4).Fill(0, 5, 10, 1, Wood4).Fill(4, 3, 2, 1, Wood2)
            .Fill(4, 7, 2, 1, Wood2);
        var side = new Canvas(13, 9).Fill(Wood5).Fill(0, 0, 13, 1, Wood3).Fill(6, 2, 6, 6, Stone0).Fill(7, 4, 4, 3, Wood4);
        grid.Box(0, 0, 10, 13, 0, Furniture.TableHeight, Surface.Of((a, b) => a == 0 || b == 0 ? White : Stone3), front, side);
        grid.Floor(2, 8, 6, 4, Surface.Of((a, b) => a is 0 or 5 || b is 0 or 3 ? Stone1 : Water2), Furniture.TableHeight);
        grid.Floor(2, 1, 6, 6, Stone0, Furniture.TableHeight);
        Furniture.Outline(place, Wood1);
        place.Draw(Pattern.Draw("...oo...\n.oRRRRo.\noorrrroo\n.oRrrro.\n.oRrrro.\n..oooo..", "o=red0 r=red1 R=red3"), 11, 0);
        Furniture.Chair(sheet.Part(120, 22, 13, 18), Leaf2);
    }

    private delegate Colour FloorColour(int a, int b);

    /// <summary>A floor of 2x2 cells, darker at the foot of the walls, with a sill at the open sides.</summary>
    private static void Floor(Canvas sheet, Colour shade, FloorColour colour)
    {
        const int last = 2 * Grid.CellUnits - 1;
        new Grid(sheet.Part(0, 0, 120, 59), 30, 0).Cells(2, 2,
            Surface.Of((a, b) => a > last - 2 || b > last - 2 ? Wood2 : a == 0 || b == 0 ? Step(shade, -1) : colour(a, b)));
    }

    private static Canvas Windows()
    {
        var wall = RoomWalls.Right(2);
        foreach (var x in new[] { 5, 18, 32, 45 })
            wall.DrawWindow(x);
        return wall;
    }

    private static Canvas Jars()
    {
        var wall = RoomWalls.Right(2).Fill(6, 8, 48, 1, Wood3).Fill(6, 13, 48, 1, Wood3);
        Colour[] contents = [Leaf2, Gold1, Red2, Water1, Violet1];
        for (var jar = 0; jar < 16; jar++)
        {
            var (x, y) = (8 + jar % 8 * 6, jar < 8 ? 5 : 10);
            wall.Fill(x, y, 4, 3, Water3).Fill(x, y + 1, 4, 2, contents[jar % contents.Length]).Fill(x + 1, y - 1, 2, 1, Wood1);
        }

        return wall;
    }

    private static Canvas Piano()
    {
        var wall = RoomWalls.Right(2).DrawWindow(6, 4, 12, 9).DrawWindow(43, 4, 12, 9);
        return wall.Fill(22, 3, 18, 15, Wood1).Fill(23, 4, 16, 5, Wood2).Fill(23, 10, 16, 2, White).Fill(23, 10, 16, 1, Soot)
            .Fill(23, 12, 16, 5, Wood2).Fill(26, 13, 10, 3, Wood1).Fill(30, 4, 6, 4, White);
    }

    private static Canvas Busts()
    {
        var wall = RoomWalls.Right(2).Fill(5, 3, 50, 11, Wood2).Fill(6, 4, 48, 8, Blue1).Fill(6, 12, 48, 1, Wood5);
        foreach (var x in new[] { 8, 20, 32, 44 })
            wall.Draw(Pattern.Draw("""
                ...ww...
                ..wwws..
                ..wwws..
                ..wwws..
                ...ws...
                .wwwsss.
                wwwwssss
                gggggggg
                """, "w=white s=stone2 g=stone1"), x, 4);
        return wall;
    }

    private static void Painting(Canvas wall, int x, Colour sky, Colour ground, Colour sun) => wall
        .Fill(x, 3, 14, 10, Gold1).Fill(x + 1, 4, 12, 8, sky).Fill(x + 1, 8, 12, 4, ground).Fill(x + 8, 5, 3, 3, sun);
}
