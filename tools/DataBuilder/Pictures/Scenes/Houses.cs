/*
 * Draws ten homes, numbers 0 to 9 of the "home" sheet, from a small set of shared parts. Each
 * picture method hands Finish a function that paints the bare house; Finish runs it on a canvas of
 * its own, outlines the result, copies it to the sheet and adds ground and path. Inside that
 * function Wall usually comes first, then Roof, Window and Door, because later fills cover earlier
 * ones. Door and Hedge stand on the shared foot row, and doors are centred on the path unless told
 * otherwise.
 */
namespace DataBuilder.Pictures.Scenes;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The families' homes, from a plain wooden house to a small palace. Each door is in the middle at the foot: the
/// person who comes home walks from there.</summary>
public static class Houses
{
    /// <summary>
    /// Sets the size of the house canvas and the ground, and through _middle the door and path. The
    /// pictures' own columns are plain numbers laid out for 88 and would not follow a change.
    /// </summary>
    private const int _width = 88;

    /// <summary>The row on which the houses stand; four rows of ground follow.</summary>
    private const int _foot = 53;

    private const int _middle = _width / 2;

    /// <summary>
    /// Roof uses Dark for joints and eaves, Light for the ridge row and Base for the rest.
    /// </summary>
    private sealed record Tiles(Colour Dark, Colour Base, Colour Light)
    {
        /// <summary>
        /// All three arguments are colours, so a wrong order would still compile; keep them from
        /// dark to light.
        /// </summary>
        public static readonly Tiles Red = new(Red1, Red2, Red3), Blue = new(Navy, Blue1, Blue2),
            Brown = new(Wood1, Soil0, Soil1), Grey = new(Stone0, Stone1, Stone2), Green = new(Leaf0, Leaf1, Leaf2);
    }

    [Sheet("home", 0)]
    internal static void WoodenHouse(Canvas sheet) => Finish(sheet, house =>
    {
        Wall(house, 14, 28, 60, Soil2, Soil1);
        // The board lines fall on rows 32 to 52 in steps of four, and go in before the windows and
        // door so as not to cross them.
        for (var y = 32; y < _foot; y += 4)
            house.Fill(14, y, 60, 1, Soil1);
        // The eaves fall on row 10 + 18 = 28, the wall's top row. Moving the wall means moving the
        // roof too.
        Roof(house, 8, 10, 72, 18, 14, Tiles.Grey);
        Window(house, 20, 34, 12, 10);
        Window(house, 57, 34, 12, 10);
        Door(house, 10, 17, Wood2);
    });

    [Sheet("home", 1)]
    internal static void Terrace(Canvas sheet) => Finish(sheet, house =>
    {
        (Colour Light, Colour Shade)[] walls = [(Honey, Straw), (Cream, Blush), (Blush, Wood5)];
        // The count must match the entries of walls. The houses start at columns 2, 30 and 58, and
        // the doors stand at x + 14, so the middle one, at 44, meets the path.
        for (var number = 0; number < 3; number++)
        {
            var x = 2 + number * 28;
            Wall(house, x, 24, 28, walls[number].Light, walls[number].Shade);
            house.Fill(x + 27, 24, 1, _foot - 24, Wood2);
            Window(house, x + 8, 28, 12, 7);
            Door(house, 9, 14, number == 1 ? Red1 : Blue1, x + 14);
        }

        Roof(house, 0, 9, 88, 15, 6, Tiles.Red);
        // Chimneys follow the roof, since their lower rows stand in front of it. They are 28
        // columns apart, like the houses.
        foreach (var x in new[] { 14, 42, 70 })
            house.Fill(x, 4, 5, 8, Soil1).Fill(x - 1, 3, 7, 2, Soil0);
    });

    [Sheet("home", 2)]
    internal static void Tenement(Canvas sheet) => Finish(sheet, house =>
    {
        Wall(house, 10, 14, 68, Stone3, Stone2);
        house.Fill(8, 10, 72, 4, Stone1).Fill(8, 10, 72, 1, Stone2);
        // Windows fall at 14, 31, 48 and 65 upstairs. Only the first is repeated below, where the
        // door and the outside stairs need the room.
        for (var x = 14; x < 70; x += 17)
        {
            Window(house, x, 18, 10, 8);
            if (x < 30)
                Window(house, x, 37, 10, 8);
        }

        house.Fill(8, 32, 72, 2, Wood2).Fill(8, 27, 72, 1, Stone0);
        for (var x = 8; x < 80; x += 4)
            house.Fill(x, 27, 1, 6, Stone0);
        // Iron stairs outside.
        for (var step = 0; step < 10; step++)
            house.Fill(66 + step, 33 + step * 2, 6, 1, Stone0).Fill(71 + step, 28 + step * 2, 1, 6, Stone0);
        Door(house, 10, 16, Leaf1);
    });

    [Sheet("home", 3)]
    internal static void DetachedHouse(Canvas sheet) => Finish(sheet, house =>
    {
        Wall(house, 20, 18, 48, Cream, Blush);
        house.Fill(20, 34, 48, 1, Wood3);
        Roof(house, 14, 4, 60, 14, 16, Tiles.Blue);
        Window(house, 26, 21, 10, 9);
        Window(house, 52, 21, 10, 9);
        Window(house, 25, 38, 10, 9);
        Window(house, 53, 38, 10, 9);
        house.Fill(34, 32, 20, 2, Blue1).Fill(33, 34, 22, 1, Navy);
        Door(house, 10, 16, Wood3);
        Hedge(house, 0, 18);
        Hedge(house, 70, 18);
    });

    /// <summary>
    /// The awning is painted column by column. Stripes are eight wide, and the first and last
    /// column of each are a row shorter, which scallops the edge: column 15 is white, column 16
    /// red, and both end on row 34.
    /// </summary>
    [Sheet("home", 4)]
    internal static void CornerShop(Canvas sheet) => Finish(sheet, house =>
    {
        Wall(house, 12, 12, 64, Blush, Wood5);
        house.Fill(10, 8, 68, 4, Wood2).Fill(10, 8, 68, 1, Wood5);
        foreach (var x in new[] { 18, 38, 58 })
            Window(house, x, 15, 12, 9);
        // A striped awning over the shop windows.
        for (var x = 10; x < 78; x++)
            house.Fill(x, 28, 1, 8 - (x % 8 is 0 or 7 ? 1 : 0), x / 8 % 2 == 0 ? Red1 : White);
        house.Fill(16, 37, 20, 12, Wood1).Fill(17, 38, 18, 10, Water3).Fill(53, 37, 20, 12, Wood1).Fill(54, 38, 18, 10, Water3);
        // The step of five is odd, so x changes between even and odd and the colours alternate.
        // The second window is the first moved by 37 columns.
        for (var x = 18; x < 34; x += 5)
            house.Fill(x, 43, 4, 4, x % 2 == 0 ? Wood4 : Red2).Fill(x + 37, 43, 4, 4, x % 2 == 0 ? Leaf2 : Gold2);
        Door(house, 11, 17, Leaf1);
    });

    [Sheet("home", 5)]
    internal static void ModernHouse(Canvas sheet) => Finish(sheet, house =>
    {
        Wall(house, 8, 30, 72, White, Stone3);
        // The upper storey ends at row 30, where the lower wall begins, in place of the usual
        // foot. The roof slab painted next covers the seam.
        Wall(house, 24, 10, 48, Paper, Stone3, 30);
        house.Fill(22, 8, 52, 3, Stone0).Fill(6, 28, 76, 3, Stone0).Fill(6, 28, 76, 1, Stone2);
        house.Fill(30, 14, 22, 12, Stone0).Fill(31, 15, 20, 10, Water2).Fill(31, 15, 20, 4, Water3).Fill(41, 15, 1, 10, Stone0);
        Window(house, 58, 15, 8, 10);
        // The garage.
        house.Fill(54, 35, 22, 18, Stone0).Fill(55, 36, 20, 17, Stone2);
        for (var y = 39; y < _foot; y += 4)
            house.Fill(55, y, 20, 1, Stone1);
        Window(house, 14, 35, 14, 9);
        Door(house, 9, 16, Wood4);
    });

    [Sheet("home", 6)]
    internal static void TowerOfFlats(Canvas sheet) => Finish(sheet, house =>
    {
        Wall(house, 22, 2, 44, Snow1, Snow0);
        house.Fill(20, 1, 48, 2, Stone1);
        for (var y = 5; y < 36; y += 8)
        {
            for (var x = 26; x < 60; x += 10)
                house.Fill(x, y, 7, 5, Water1).Fill(x, y, 7, 2, Water3).Fill(x - 1, y + 5, 9, 1, Stone1);
        }

        house.Fill(18, 38, 52, 3, Stone0).Fill(18, 38, 52, 1, Stone2).Fill(24, 41, 40, 12, Water3).Fill(24, 41, 40, 4, White);
        // The limit of 66 lets in a last bar at column 64, which closes the glass that ends at 63.
        // The door comes later and covers the bars at 40 and 48.
        for (var x = 24; x < 66; x += 8)
            house.Fill(x, 41, 1, 12, Stone1);
        Door(house, 12, 11, Blue1);
        Hedge(house, 4, 14);
        Hedge(house, 70, 14);
    });

    [Sheet("home", 7)]
    internal static void Villa(Canvas sheet) => Finish(sheet, house =>
    {
        Wall(house, 6, 24, 76, Paper, Cream);
        Roof(house, 2, 12, 84, 11, 12, Tiles.Green);
        foreach (var x in new[] { 11, 66 })
            Window(house, x, 30, 11, 14);
        // A porch with four columns and a gable.
        house.Fill(27, 24, 34, 29, Cream);
        // Each row of the gable is three columns wider than the last: row 0 fills columns 42 to 45
        // and row 11 columns 26 to 62. Half of that growth moves the left end, so the gable stays
        // about the middle.
        for (var row = 0; row < 12; row++)
            house.Fill(_middle - 2 - row * 3 / 2, 11 + row, 4 + row * 3, 1, row is 0 or 11 ? Stone2 : White);
        house.Ellipse(_middle - 3, 16, 6, 5, Gold2).Fill(25, 23, 38, 2, Stone3);
        Door(house, 11, 18, Wood2);
        // The pillars come after the door because they stand before it; the inner pair, at 34 and
        // 50, flanks it.
        foreach (var x in new[] { 27, 34, 50, 57 })
            house.Fill(x, 25, 4, 28, White).Fill(x + 3, 25, 1, 28, Stone2).Fill(x - 1, 25, 6, 1, Stone2)
                .Fill(x - 1, 51, 6, 2, Stone2);
    });

    [Sheet("home", 8)]
    internal static void Mansion(Canvas sheet) => Finish(sheet, house =>
    {
        Wall(house, 8, 16, 72, Honey, Straw);
        Roof(house, 4, 3, 80, 13, 12, Tiles.Brown);
        house.Fill(8, 32, 72, 1, Wood3);
        for (var x = 12; x < 76; x += 12)
        {
            Window(house, x, 19, 7, 9);
            // Of the columns 12 to 72 only 36 is left out downstairs, to make room for the door.
            if (x is < 34 or > 46)
                Window(house, x, 36, 7, 9);
        }

        Door(house, 13, 18, Red1);
        // The pool before the right wing.
        house.Ellipse(54, 46, 32, 8, Stone3).Ellipse(56, 47, 28, 6, Water1).Fill(62, 49, 7, 1, Water3).Fill(73, 50, 5, 1, Water3);
        Hedge(house, 0, 14);
    });

    [Sheet("home", 9)]
    internal static void Palace(Canvas sheet) => Finish(sheet, house =>
    {
        Wall(house, 18, 22, 52, Pink3, Pink2);
        Roof(house, 18, 14, 52, 8, 6, Tiles.Blue);
        foreach (var x in new[] { 4, 68 })
        {
            Wall(house, x, 18, 16, Pink3, Pink2);
            // The division comes before the doubling, so the width stays even and the spire
            // symmetrical. It grows from 2 columns in row 0 to 2 + 8 * 2 = 18 in row 14, one more
            // on each side than the tower, and ends just above the wall's top row.
            for (var row = 0; row < 15; row++)
                house.Fill(x + 8 - 1 - row * 9 / 15, 3 + row, 2 + row * 9 / 15 * 2, 1, row % 4 == 3 ? Blue1 : Blue2);
            house.Fill(x + 7, 1, 1, 3, Gold1).Fill(x + 8, 1, 5, 3, Red1).Fill(x + 5, 23, 6, 9, Navy).Fill(x + 6, 24, 4, 8, Gold2)
                .Fill(x + 5, 38, 6, 9, Navy).Fill(x + 6, 39, 4, 8, Water2);
        }

        foreach (var x in new[] { 24, 34, 48, 58 })
            house.Fill(x, 26, 6, 8, Navy).Fill(x + 1, 27, 4, 7, Water2);
        // The single row on top is a column shorter at each end, which rounds the gold surround.
        // The door is painted over it and leaves two columns of gold on each side.
        house.Fill(34, 37, 20, 16, Gold1).Fill(35, 36, 18, 1, Gold1);
        Door(house, 14, 15, Violet1);
    });

    /// <summary>Outlines the house and lays the ground before it, with a path to the door.</summary>
    private static void Finish(Canvas sheet, Action<Canvas> draw)
    {
        // The house gets its own canvas so that the outline follows the house alone and not the
        // ground.
        var house = new Canvas(_width, sheet.Height);
        draw(house);
        sheet.Draw(house.Outlined(), 0, 0);
        // The ground comes last and covers whatever the house or its outline left from row 53
        // down. The path is 16 wide, from column 36 to 51, with a darker edge at each end.
        sheet.Fill(0, _foot, _width, 4, Leaf3).Fill(0, _foot, _width, 1, Leaf2).Fill(_middle - 8, _foot, 16, 4, Soil3)
            .Fill(_middle - 8, _foot, 1, 4, Soil2).Fill(_middle + 7, _foot, 1, 4, Soil2);
    }

    /// <summary>
    /// The foot row is not painted: a wall from 28 to 53 fills rows 28 to 52. Shade goes over the
    /// right four columns and the top two rows, so width should be at least four.
    /// </summary>
    private static void Wall(Canvas house, int x, int y, int width, Colour wall, Colour shade, int foot = _foot) => house
        .Fill(x, y, width, foot - y, wall).Fill(x + width - 4, y, 4, foot - y, shade).Fill(x, y, width, 2, shade);

    private static void Roof(Canvas house, int x, int y, int width, int height, int slope, Tiles tiles)
    {
        for (var row = 0; row < height; row++)
        {
            // The indent shrinks to 0 in the lowest row. With slope 14 and height 18 the top row
            // gets 14 * 17 / 18 = 13, so the full slope is not quite reached.
            var indent = slope * (height - 1 - row) / height;
            for (var column = x + indent; column < x + width - indent; column++)
            {
                // Every fourth row is a joint. Upright joints stand six columns apart and shift by
                // three in every other course: at multiples of 6 in rows 0 to 2, at 3, 9, 15 in
                // rows 4 to 6.
                var isJoint = row % 4 == 3 || (column + row / 4 % 2 * 3) % 6 == 0;
                house[column, y + row] = row == 0 ? tiles.Light : isJoint ? tiles.Dark : tiles.Base;
            }
        }

        // The eaves take one row more than height, often the top row of the wall below.
        house.Fill(x, y + height, width, 1, tiles.Dark);
    }

    /// <summary>
    /// Width and height include the frame, but the sill lies outside, one row below and a column
    /// wider on each side. A window of 12 by 10 has 10 by 8 of glass, the upper four rows lighter.
    /// </summary>
    private static void Window(Canvas house, int x, int y, int width, int height) => house
        .Fill(x, y, width, height, Wood1).Fill(x + 1, y + 1, width - 2, height - 2, Water2)
        .Fill(x + 1, y + 1, width - 2, (height - 2) / 2, Water3).Fill(x + width / 2, y + 1, 1, height - 2, White)
        .Fill(x - 1, y + height, width + 2, 1, Wood5);

    private static void Door(Canvas house, int width, int height, Colour colour, int middle = _middle)
    {
        // An odd width is centred exactly: 11 gives columns 39 to 49 about 44. An even one reaches
        // a column further to the left.
        var x = middle - width / 2;
        house.Fill(x - 1, _foot - height - 1, width + 2, height + 1, Wood0).Fill(x, _foot - height, width, height, colour)
            .Fill(x, _foot - height, 1, height, Step(colour, 1)).Fill(x + 2, _foot - height + 2, width - 4, 4, Water3)
            .Fill(x + width - 3, _foot - height / 2, 2, 2, Gold2);
    }

    private static void Hedge(Canvas house, int x, int width)
    {
        house.Fill(x, _foot - 9, width, 9, Leaf1);
        // Tufts are four wide and alternate between rows 43 and 46. If width does not divide by
        // four the last one juts out: at 18 it starts 16 in and ends two columns past the hedge.
        for (var tuft = 0; tuft < width; tuft += 4)
            house.Draw(Pattern.Draw(".LL.\nLLll\n.ll.", "L=leaf3 l=leaf2"), x + tuft, _foot - 10 + tuft / 4 % 2 * 3);
    }
}
