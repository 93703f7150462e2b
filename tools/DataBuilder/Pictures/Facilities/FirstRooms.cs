namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The rooms that every school begins with: classroom, staff room and library.</summary>
public static class FirstRooms
{
    [Sheet("bill", 1)]
    internal static void Classroom(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 120, 59), 30, 0).Cells(2, 2, Surface.Of((a, b) =>
        {
            if (a > 57 || b > 57)
                return Wood2;
            var board = Boards(b, a);
            return a == 0 || b == 0 ? Step(board, -1) : board;
        }));
        var right = RoomWalls.Right(2);
        foreach (var x in new[] { 5, 18, 32, 45 })
            right.DrawWindow(x);
        RoomWalls.DrawSquare(sheet, 59, RoomWalls.Left(2).Draw(Blackboard(), 11, 3), right);

        var desk = sheet.Part(120, 0, 25, 22);
        var grid = Furniture.Table(desk, Surface.Of((a, b) => a == 0 || b == 0 ? Butter : Honey), Wood3, Wood2);
        // An open book.
        grid.Floor(2, 5, 5, 6, Surface.Of((_, b) => b is 2 or 3 ? Blue3 : White), Furniture.TableHeight);
        Furniture.Outline(desk, Wood1);
        Furniture.Chair(sheet.Part(120, 22, 13, 18), Wood3);
    }

    [Sheet("bill", 4)]
    internal static void StaffRoom(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 120, 59), 30, 0).Cells(2, 2, Surface.Of((a, b) =>
            a > 57 || b > 57 ? Wood2 : a % 12 == 11 || b % 12 == 11 || a == 0 || b == 0 ? Stone2 : Stone3));
        var right = RoomWalls.Right(2).DrawWindow(34).DrawWindow(46).DrawWindow(6, 4, 9, 9);
        right.Ellipse(19, 4, 9, 9, Wood1).Ellipse(20, 5, 7, 7, White).Fill(23, 6, 1, 3, Soot).Fill(23, 8, 3, 1, Soot);
        RoomWalls.DrawSquare(sheet, 59, RoomWalls.Left(2).Draw(NoticeBoard(), 9, 3), right);

        StaffChair(sheet.Part(148, 0, 10, 16), 8);
        StaffChair(sheet.Part(158, 0, 11, 17), 9);
        DeskBlock(sheet.Part(120, 27, 30, 31), isFar: false);
        DeskBlock(sheet.Part(150, 27, 29, 33), isFar: true);
        FileShelf(sheet.Part(120, 60, 37, 28), 26);
        FileShelf(sheet.Part(157, 60, 25, 32), 14);
    }

    [Sheet("bill", 28)]
    internal static void Library(Canvas sheet)
    {
        var main = sheet.Part(0, 0, 90, 44);
        var grid = new Grid(main, 30, 0);
        grid.Cells(1, 2, Surface.Of((a, b) =>
        {
            if (a > 27 || b > 57)
                return Wood2;
            var rim = System.Math.Min(System.Math.Min(a, b), System.Math.Min(27 - a, 57 - b));
            if (rim < 4)
                return rim == 0 ? Soil2 : Soil3;
            return rim == 5 ? Gold1 : (a + b) % 10 == 1 && a % 5 == 3 ? Red1 : Red0;
        }));
        // The reading desk with its lamp stands at the right.
        var desk = new Canvas(90, 44);
        var deskGrid = new Grid(desk, 30, 0);
        deskGrid.Box(17, 14, 8, 15, 0, 7, Surface.Of((a, b) => a == 0 || b == 0 ? Wood5 : Wood4), Wood2, Wood1);
        deskGrid.Floor(19, 22, 4, 5, White, 7).Floor(20, 16, 3, 3, Leaf1, 7);
        var (x, y) = deskGrid.At(21, 17, 8);
        desk.Fill(x, y - 5, 1, 5, Gold1).Fill(x - 2, y - 7, 5, 2, Leaf2).Fill(x - 1, y - 5, 3, 1, Gold3);
        main.Draw(desk.Outlined(Wood0), 0, 0);

        var shelves = Bookshelves(2);
        RoomWalls.RisingPiece(sheet, 0, 44, shelves, 0);
        RoomWalls.RisingPiece(sheet, 30, 44, shelves, 1);
        RoomWalls.FallingPiece(sheet, 60, 44, RoomWalls.Right(1).DrawWindow(6, 4, 18, 9), 0);
    }

    /// <summary>Boards along the first coordinate with staggered ends.</summary>
    private static Colour Boards(int along, int across) =>
        across % 6 == 5 || (along + across / 6 * 13) % 24 == 0 ? Soil2 : Soil3;

    private static Canvas Blackboard()
    {
        var board = new Canvas(38, 11).Fill(Wood3).Fill(0, 0, 38, 1, Wood5).Fill(1, 1, 36, 8, Leaf0).Fill(1, 1, 36, 1, Leaf1)
            .Fill(0, 9, 38, 1, Wood5).Fill(0, 10, 38, 1, Wood2);
        return board.Draw(Pattern.Draw("""
            ww..w..ww...gggg.gg...p....w.w.w
            .w.www..w............ppp........
            ww..w..ww...gg.gggg...p....www.w
            ......................l.........
            ......................l....w.www
            """, "w=white g=leaf4 p=pink2 l=leaf3"), 3, 3).Fill(4, 9, 2, 1, White).Fill(8, 9, 2, 1, Pink1);
    }

    private static Canvas NoticeBoard() => new Canvas(40, 10).Fill(Wood3).Fill(0, 0, 40, 1, Wood5).Fill(1, 1, 38, 8, Soil2)
        .Fill(3, 2, 5, 6, White).Fill(10, 2, 7, 4, Butter).Fill(10, 7, 4, 1, Red2).Fill(19, 2, 5, 6, Pink2)
        .Fill(26, 2, 6, 5, Water3).Fill(34, 2, 4, 6, White)
        .Fill(4, 4, 3, 1, Stone1).Fill(4, 6, 2, 1, Stone1).Fill(11, 3, 4, 1, Wood3).Fill(20, 4, 3, 1, Pink0)
        .Fill(27, 3, 4, 1, Blue1)
        .Fill(35, 4, 2, 1, Stone1);

    private static Canvas Bookshelves(int cells)
    {
        Colour[] books = [Red1, Blue1, Leaf1, Gold1, Violet1, Soil1, Red2, Water0];
        var wall = new Canvas(cells * Grid.CellUnits, RoomWalls.Height).Fill(Wood1);
        for (var shelf = 0; shelf < 3; shelf++)
        {
            wall.Fill(1, 1 + shelf * 6, wall.Width - 2, 4, Soot).Fill(0, 5 + shelf * 6, wall.Width, 1, Wood3);
            for (var x = 1; x < wall.Width - 2; x += 2)
            {
                var book = Scatter.At(x, shelf, 5, books.Length + 1);
                if (book < books.Length)
                    wall.Fill(x, 1 + shelf * 6 + x % 3 / 2, 2, 4 - x % 3 / 2, books[book])
                        .Fill(x, 2 + shelf * 6, 1, 1, Step(books[book], 1));
            }
        }

        return wall.Fill(0, 0, wall.Width, 1, Wood5).Fill(29, 0, 2, RoomWalls.Height, Wood2);
    }

    private static void StaffChair(Canvas picture, int width) => picture.DrawWall(new Canvas(width, 11)
        .Fill(0, 0, width, 5, Navy).Fill(1, 1, width - 2, 2, Blue2).Fill(1, 3, width - 2, 1, Blue1)
        .Fill(0, 5, 1, 6, Stone0).Fill(width - 1, 5, 1, 6, Stone0), 1, picture.Height - 2, Slant.Rising);

    /// <summary>Two steel desks side by side: papers and cup near the viewer, telephone and lamp on the far ones.</summary>
    private static void DeskBlock(Canvas picture, bool isFar)
    {
        var grid = new Grid(picture, -13, isFar ? 17 : 15);
        grid.Box(0, 0, 10, 16, 0, 8, Surface.Of((a, b) => b == 8 ? Stone2 : a == 0 || b == 0 ? White : Stone3),
            Surface.Of((_, down) => down is 2 or 5 ? Stone0 : down == 0 ? White : Stone1),
            Surface.Of((across, down) => across == 8 ? Stone0 : down == 0 ? Stone3 : Blue2));
        grid.Floor(4, 1, 5, 6, Leaf2, 8).Floor(4, 10, 5, 5, Leaf2, 8).Floor(5, 2, 3, 4, White, 8);
        if (isFar)
        {
            grid.Box(5, 11, 4, 3, 8, 10, Red2, Red1, Red0);
            grid.Box(2, 3, 1, 1, 8, 13, Gold1, Gold1, Gold0);
            grid.Box(1, 2, 4, 4, 13, 15, Gold3, Gold2, Gold1);
        }
        else
        {
            grid.Box(1, 1, 2, 2, 8, 13, Red2, Red2, Red0).Box(1, 3, 2, 2, 8, 13, Gold2, Gold2, Gold0);
            grid.Box(1, 5, 2, 2, 8, 12, Blue2, Blue2, Navy).Box(6, 12, 2, 2, 8, 10, White, White, Stone2);
        }

        grid.Box(1, 10, 2, 5, 8, 13, Soot, Soot, Surface.Of((_, down) => down is > 0 and < 4 ? Water2 : Soot));
        Furniture.Outline(picture, Stone0);
    }

    /// <summary>A shelf with files along the right wall.</summary>
    private static void FileShelf(Canvas picture, int length)
    {
        Colour[] files = [Red2, Leaf2, Gold2, Blue1, White, Leaf1];
        var front = new Canvas(length, 14).Fill(Wood2);
        for (var shelf = 0; shelf < 2; shelf++)
        {
            front.Fill(1, 1 + shelf * 6, length - 2, 5, Wood0);
            for (var x = 1; x < length - 2; x += 2)
                front.Fill(x, 2 + shelf * 6, 2, 4, files[(x / 2 + shelf * 2) % files.Length]);
        }

        var grid = new Grid(picture, -23, 16);
        grid.Box(0, 0, length, 5, 0, 14, Surface.Of((_, b) => b == 0 ? Wood5 : Wood3), front, Wood1);
        Furniture.Outline(picture, Wood0);
    }
}
