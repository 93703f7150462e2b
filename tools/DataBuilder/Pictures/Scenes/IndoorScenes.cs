/*
 * Paints indoor backdrops pixel by pixel, each onto the canvas its caller hands over; the Sheet
 * attribute on a scene carries the "event" name and a number. A scene works from back to front:
 * Scenery.Room or a plain fill lays the ground and later shapes cover earlier ones, so the order
 * of calls is part of the picture. Classroom and Ceremony paint the room in a part at the top left
 * and put loose pieces, the desks and the flower arches, below or beside it. The private helpers
 * keep no state between calls.
 */
namespace DataBuilder.Pictures.Scenes;

using System;
using DataBuilder.Kit;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

/// <summary>Backdrops under a roof: entrance, factory, stage, gallery, halls and the classroom.</summary>
public static class IndoorScenes
{
    private const int _width = Scenery.Width;

    [Sheet("event", 2)]
    internal static void Entrance(Canvas sheet)
    {
        Scenery.Room(sheet, 48, Paper, Cream, Soil3, Soil2);
        // Shoe lockers, a door to the yard, the counter in front of an office window.
        sheet.Fill(6, 18, 40, 30, Wood2);
        // Doors are 5 by 6 on a pitch of 6 by 7, so one pixel of the dark cabinet shows between
        // them as a joint. The last door ends at column 42 and row 46, inside the cabinet's 45 and
        // 47.
        for (var row = 0; row < 4; row++)
        {
            for (var column = 0; column < 6; column++)
                sheet.Fill(8 + column * 6, 20 + row * 7, 5, 6, Wood5).Fill(8 + column * 6, 24 + row * 7, 5, 2, Wood1);
        }

        Scenery.Window(sheet, 138, 10, 34, 34);
        // The honey opening runs down to row 51, the same row as the frame, so there is no sill;
        // the counter painted later starts at row 52.
        sheet.Fill(72, 16, 40, 36, Wood2).Fill(74, 18, 36, 34, Honey).Fill(74, 18, 36, 3, Straw);
        // Files on a shelf in the office, a clock, a pot of green.
        Colour[] files = [Red2, Leaf2, Blue2, White, Gold1];
        sheet.Fill(74, 30, 36, 2, Wood3);
        // file % 3 / 2 is 1 only for each third file, which starts a row lower and is a row
        // shorter, so all of them end on the shelf at row 30. The colour index file * 3 % 5 runs
        // 0, 3, 1, 4, 2 and uses each colour before it repeats.
        for (var file = 0; file < 11; file++)
            sheet.Fill(76 + file * 3, 24 + file % 3 / 2, 2, 6 - file % 3 / 2, files[file * 3 % files.Length]);
        sheet.Ellipse(52, 8, 13, 13, Wood1).Ellipse(53, 9, 11, 11, White).Fill(58, 11, 1, 4, Soot).Fill(58, 14, 3, 1, Soot);
        // The plant grows on a canvas of its own and is drawn first; the pot comes after it and
        // hides the lower part of the crown.
        var pot = new Canvas(20, 30);
        Foliage.Crown(pot, Leaves.Spring, 8, [new(9, 8, 7, 6), new(6, 12, 5, 5), new(12, 12, 5, 5)]);
        sheet.Draw(pot, 50, 24).Fill(54, 42, 10, 2, Skin1).Fill(55, 44, 8, 8, Skin1).Fill(60, 44, 3, 8, Skin0)
            .Fill(54, 44, 10, 1, Skin0);
        sheet.Fill(72, 52, 40, 3, Wood5).Fill(72, 52, 40, 1, Butter).Fill(74, 55, 36, 9, Wood3).Fill(74, 55, 36, 1, Wood2)
            .Fill(74, 63, 36, 1, Wood1);
        for (var x = 80; x < 110; x += 10)
            sheet.Fill(x, 57, 1, 6, Wood2);
    }

    [Sheet("event", 7)]
    internal static void BreadFactory(Canvas sheet)
    {
        Scenery.Room(sheet, 46, Snow1, Snow0, Stone3, Stone2);
        for (var x = 12; x < 170; x += 42)
            Scenery.Window(sheet, x, 8, 24, 10);
        sheet.Fill(0, 36, _width, 3, Stone0).Fill(0, 36, _width, 1, Stone1).Fill(0, 39, _width, 6, Stone1);
        for (var x = 3; x < _width; x += 10)
            sheet.Ellipse(x, 39, 6, 6, Stone0).Ellipse(x + 2, 41, 2, 2, Stone3);
        // One letter is one pixel, coloured by the key. The indent of the closing quotes is cut
        // from each row, so they must move together with the rows. Six rows drawn at row 30 end at
        // 35, just above the belt.
        var loaf = Pattern.Draw("""
            ..oooooo..
            .ohHHhhho.
            ohHhhhhhho
            ohhhshhsho
            ohhshhshho
            .oooooooo.
            """, "o=wood1 h=wood3 H=honey s=wood5");
        for (var x = 4; x < _width; x += 19)
            sheet.Draw(loaf, x, 30);
        // The oven.
        sheet.Fill(72, 20, 36, 18, Stone0).Fill(73, 21, 34, 16, Stone2).Fill(77, 25, 26, 9, Soot).Fill(79, 27, 22, 7, Wood4)
            .Fill(81, 30, 18, 4, Gold2).Fill(84, 2, 8, 18, Stone1).Fill(84, 2, 3, 18, Stone3);
    }

    [Sheet("event", 11)]
    internal static void Stage(Canvas sheet)
    {
        // The light ellipses reach below row 50; the floor painted next cuts them off there.
        sheet.Fill(0, 0, _width, 50, Violet0).Ellipse(50, 4, 80, 70, Violet1).Ellipse(60, 12, 60, 60, Violet2);
        sheet.Fill(0, 50, _width, 16, Wood5).Fill(0, 50, _width, 1, Wood2);
        // Board joints run towards column 90. Steps of 15 make (x - 90) * 2 / 3 exact: x = 0
        // starts at 30 on the back edge, x = 15 at 40, and x = 90 stands upright.
        for (var x = 0; x < _width; x += 15)
            sheet.Line(90 + (x - 90) * 2 / 3, 50, x, 65, Wood3);
        sheet.Fill(0, 66, _width, 2, Wood3).Fill(0, 68, _width, 12, Wood1);
        for (var x = 8; x < _width; x += 20)
            sheet.Fill(x, 70, 12, 8, Wood2);
        // Both side curtains come from one loop, the right one mirrored through _width - 1 - x.
        // Folds repeat every 7 columns.
        for (var x = 0; x < 42; x++)
        {
            var fold = (x % 7) switch { 0 => Red0, 1 or 2 => Red2, _ => Red1 };
            // Full length up to column 28, then two rows shorter per column: column 41 has 66 - 26
            // = 40, which gives the slanted inner edge.
            var length = 66 - Math.Max(0, x - 28) * 2;
            sheet.Fill(x, 0, 1, length, fold).Fill(_width - 1 - x, 0, 1, length, fold);
        }

        // The valance goes on last to cover the tops of the side curtains. The absolute sine makes
        // scallops 20 columns wide, with the hem at row 10 for x = 0 and at 13 for x = 10; the
        // gold fringe follows it.
        for (var x = 0; x < _width; x++)
        {
            var hem = 10 + (int)(3 * Math.Abs(Math.Sin(x * Math.PI / 20)));
            sheet.Fill(x, 0, 1, hem, (x % 10) switch { 0 => Red0, 1 or 2 => Red2, _ => Red1 }).Fill(x, hem, 1, 2, Gold2);
        }
    }

    [Sheet("event", 12)]
    internal static void Gallery(Canvas sheet)
    {
        Scenery.Room(sheet, 60, Cream, Blush, Wood5, Soil2);
        // Frame hands back the whole canvas, so the shapes chained to it use room coordinates. Its
        // ground here spans columns 17 to 50 and rows 17 to 38, and the painting must stay within
        // that.
        Frame(sheet, 14, 14, 40, 28, Water3).Fill(17, 30, 34, 9, Leaf2).Ellipse(26, 19, 14, 12, Pink1).Fill(32, 30, 2, 6, Soil0);
        // The navy ellipse covers the right of the gold one and leaves a crescent; it has to match
        // the ground colour.
        Frame(sheet, 70, 10, 40, 34, Navy).Ellipse(82, 16, 14, 14, Gold2).Ellipse(87, 15, 12, 12, Navy)
            .Fill(73, 33, 34, 8, Blue1).Fill(84, 36, 12, 1, Gold2);
        Frame(sheet, 126, 14, 40, 28, Honey).Ellipse(136, 19, 12, 12, Red1)
            .Fill(149, 18, 10, 18, Blue1).Fill(134, 33, 16, 4, Leaf1);
        // These columns are the middles of the three frames, for example 14 + 40 / 2 = 34. Move a
        // lamp together with its frame.
        foreach (var x in new[] { 34, 90, 146 })
            sheet.Fill(x - 6, 6, 12, 2, Wood1).Fill(x - 4, 8, 8, 1, Gold2);
        // A rope keeps visitors off.
        for (var x = 8; x < _width; x += 41)
            sheet.Fill(x, 48, 2, 14, Gold1).Fill(x - 1, 47, 4, 2, Gold2).Fill(x - 1, 61, 4, 2, Gold0);
        // The rope hangs in spans of 41 columns, the spacing of the posts. With d columns into a
        // span it sags d * (40 - d) / 90 rows: 0 at both ends and 400 / 90 = 4 in the middle, so
        // it moves between rows 51 and 55.
        for (var x = 9; x < 173; x++)
            sheet.Fill(x, 51 + (x - 9) % 41 * (40 - (x - 9) % 41) / 90, 1, 2, Red1);
    }

    [Sheet("event", 13)]
    internal static void SportsHall(Canvas sheet)
    {
        Scenery.Room(sheet, 46, Cream, Blush, Wood5, Soil2);
        foreach (var x in new[] { 10, 44, 112, 146 })
            Scenery.Window(sheet, x, 8, 24, 12);
        // Wall bars in two bays, a hoop, the school's pennant.
        foreach (var x in new[] { 10, 36 })
        {
            for (var y = 27; y < 43; y += 3)
                sheet.Fill(x, y, 24, 1, Wood3).Fill(x, y + 1, 24, 1, Wood5);
            // The uprights come after the bars so that they cover the bar ends.
            sheet.Fill(x, 25, 2, 18, Wood2).Fill(x + 22, 25, 2, 18, Wood2);
        }

        sheet.Fill(80, 4, 26, 17, Wood1).Fill(81, 5, 24, 15, White).Frame(88, 10, 10, 7, Red1)
            .Fill(88, 20, 11, 2, Wood4).Fill(89, 22, 9, 2, White).Fill(90, 24, 7, 2, White).Fill(92, 22, 1, 4, Stone2)
            .Fill(95, 22, 1, 4, Stone2);
        // The notch of the pennant comes from the row length: rows 0 and 13 are 26 + 13 / 2 = 32
        // long, rows 6 and 7 only 26.
        for (var row = 0; row < 14; row++)
            sheet.Fill(122, 26 + row, 26 + Math.Abs(13 - 2 * row) / 2, 1, row is 0 or 13 ? Leaf0 : Leaf1);
        var bell = Pattern.Draw("...yy...\n..yYYy..\n..yYyy..\n.yYyyyy.\nyyyyyyyy\n...gg...", "y=gold2 Y=gold3 g=gold1");
        sheet.Draw(bell, 128, 30);
        sheet.Fill(0, 66, _width, 3, Water3).Fill(0, 69, _width, 11, Water1).Fill(0, 69, _width, 1, Water0);
        for (var x = 0; x < _width; x += 6)
            sheet.Fill(x, 66, 1, 3, Water2);
        for (var wave = 0; wave < 16; wave++)
            sheet.Fill(Scatter.At(wave, 1, 3, 172), 71 + Scatter.At(wave, 2, 3, 8), 7, 1, Water2);
        // Lane floats in red and white, painted after the ripples so that none crosses them.
        for (var x = 0; x < _width; x += 8)
            sheet.Fill(x, 75, 4, 2, Red1).Fill(x + 4, 75, 4, 2, White);
    }

    [Sheet("event", 14)]
    internal static void BrightHall(Canvas sheet)
    {
        Scenery.Room(sheet, 48, Paper, Cream, Soil3, Soil2);
        foreach (var x in new[] { 8, 38, 120, 150 })
            Scenery.Window(sheet, x, 7, 20, 32);
        sheet.Fill(68, 10, 44, 26, Wood2).Fill(70, 12, 40, 22, Leaf1).Fill(70, 12, 40, 1, Leaf2);
        // Left, top and colour of each paper. A paper is 8 by 7 and the green board spans columns
        // 70 to 109 and rows 12 to 33, so keep x within 70 to 102 and y within 12 to 27.
        var papers = new[]
        {
            (73, 15, White), (84, 14, Honey), (95, 16, White), (75, 24, Blue3), (88, 23, White), (99, 25, Pink2),
        };
        foreach (var (x, y, colour) in papers)
            sheet.Fill(x, y, 8, 7, colour).Fill(x + 3, y, 2, 1, Red1).Fill(x + 1, y + 3, 5, 1, Stone1)
                .Fill(x + 1, y + 5, 4, 1, Stone1);
    }

    /// <summary>Seen from the side: the teacher stands at the left before the board, the pupils sit towards it.</summary>
    [Sheet("event", 17)]
    internal static void Classroom(Canvas sheet)
    {
        // The part is painted but not drawn back, so it writes straight into the sheet.
        var picture = sheet.Part(0, 0, _width, Scenery.Height);
        Scenery.Room(picture, 54, Cream, Blush, Soil3, Soil2);
        picture.Fill(4, 10, 44, 30, Wood3).Fill(6, 12, 40, 25, Leaf0).Fill(6, 12, 40, 1, Leaf1).Fill(3, 39, 46, 2, Wood5);
        picture.Draw(Pattern.Draw("""
            xx...x..xx...........
            .x.xxx..x............
            xx...x..xx...........
            .....................
            xxxxxx.xxxx.xxx......
            .....................
            xxxx.xxxxxx..........
            .....................
            .......yy.....xxxx...
            ......yyyy...........
            .......yy....xxxxxx..
            """, "x=white y=honey"), 12, 17);
        foreach (var x in new[] { 60, 90, 120, 150 })
            Scenery.Window(picture, x, 12, 22, 24);

        // The desks lie in a strip from row 81, with column 22 left empty between them. Each part
        // has exactly the size that its method paints.
        PupilDesk(sheet.Part(0, 81, 22, 13));
        TeacherDesk(sheet.Part(23, 81, 17, 13));
    }

    /// <summary>A banner with the emblem between red and white curtains, flowers on both sides.</summary>
    [Sheet("event", 19)]
    internal static void Ceremony(Canvas sheet)
    {
        var picture = sheet.Part(0, 0, _width, Scenery.Height);
        Scenery.Room(picture, 46, Paper, Cream, Wood5, Soil2);
        for (var x = 0; x < _width; x += 8)
            picture.Fill(x, 14, 4, 30, Red1).Fill(x + 4, 14, 4, 30, White);
        picture.Fill(0, 12, _width, 2, Wood2).Fill(0, 44, _width, 1, Red0);
        // After Part the chain works in the banner's own coordinates. The hills run past its 34
        // rows and are cut off at its lower edge.
        picture.Fill(60, 4, 60, 38, Gold1).Part(62, 6, 56, 34).Fill(Navy)
            .Ellipse(4, 20, 48, 34, Leaf2).Ellipse(6, 21, 36, 34, Leaf3).Ellipse(9, 23, 42, 34, Leaf2).Draw(Emblem.Bell(), 18, 2);
        foreach (var x in new[] { 46, 126 })
            FlowerStand(picture, x, 30);
        picture.Fill(0, 56, _width, 9, Red1).Fill(0, 56, _width, 1, Red2).Fill(0, 64, _width, 1, Red0);

        var arch = FlowerArch();
        // An arch is 38 by 41, so the mirrored one starts at row 41 directly below the first. Both
        // go on the sheet, not on the picture.
        sheet.Draw(arch, 180, 0).Draw(arch.Mirrored(), 180, 41);
    }

    /// <summary>
    /// Paints a border three pixels wide, dark outside and lit along the top, then the ground
    /// inside it, which is 6 smaller each way; width and height must exceed 6. It returns the
    /// canvas so that the caller can go on painting.
    /// </summary>
    private static Canvas Frame(Canvas picture, int x, int y, int width, int height, Colour ground) => picture
        .Fill(x, y, width, height, Gold0).Fill(x + 1, y + 1, width - 2, height - 2, Gold1).Fill(x + 1, y + 1, width - 2, 1, Gold3)
        .Fill(x + 3, y + 3, width - 6, height - 6, ground);

    private static void PupilDesk(Canvas picture) => picture
        .Fill(0, 0, 22, 4, Wood1).Fill(1, 0, 20, 2, Honey).Fill(1, 2, 20, 1, Wood3)
        .Fill(1, 4, 3, 9, Wood1).Fill(18, 4, 3, 9, Wood1).Fill(2, 4, 1, 8, Wood3).Fill(19, 4, 1, 8, Wood3)
        .Fill(4, 5, 14, 2, Wood2);

    private static void TeacherDesk(Canvas picture) => picture
        .Fill(0, 0, 17, 13, Wood1).Fill(1, 1, 15, 2, Wood5).Fill(1, 4, 15, 8, Wood3)
        .Fill(3, 6, 11, 4, Wood4).Fill(3, 10, 11, 1, Wood2);

    private static void FlowerStand(Canvas picture, int x, int y)
    {
        picture.Fill(x + 2, y + 12, 5, 12, Stone2).Fill(x + 6, y + 12, 1, 12, Stone1).Fill(x, y + 10, 9, 3, Stone3);
        // Offsets from the stand's corner, with a colour key for each flower. They go as far as
        // three columns left and three rows up, and the leaves one column further, so x and y need
        // that much room. Later flowers overlap earlier ones.
        foreach (var (across, down, key) in new[]
        {
            (-3, 1, "f=pink1 c=gold2"), (8, 2, "f=white c=gold2"), (2, -3, "f=red2 c=gold2"),
            (-2, 6, "f=gold2 c=wood4"), (7, 7, "f=pink1 c=gold2"), (2, 3, "f=white c=gold2"),
        })
        {
            picture.Fill(x + across - 1, y + down + 2, 6, 2, Leaf1)
                .Draw(Pattern.Draw(".ff.\nfccf\nfccf\n.ff.", key), x + across, y + down);
        }
    }

    /// <summary>An arch of flowers seen at a slant: its outer foot stands nearer to the viewer.</summary>
    private static Canvas FlowerArch()
    {
        var arch = new Canvas(38, 41);
        new Brush(arch, 3, Leaf1).Draw("4,38 4,24 7,11 16,4 26,5 32,13 34,24 34,32", 0, 0, 1);
        Colour[] colours = [Pink1, White, Red2, Gold2, Pink2];
        // Makes 150 tries rather than 150 flowers. A try counts only where the pixel right and
        // below is still bare leaf, so a spot whose middle is already taken is refused. Colour
        // follows the try number. The bounds 36 and 38 keep x + 1 and y + 1 on the canvas.
        for (var flower = 0; flower < 150; flower++)
        {
            var (x, y) = (Scatter.At(flower, 1, 8, 36), Scatter.At(flower, 2, 8, 38));
            if (arch[x + 1, y + 1] == Leaf1 && !arch[x, y].IsNone)
                arch.Fill(x, y, 2, 2, colours[flower % colours.Length]);
        }

        // The outline comes last, so that it runs round the flowers as well as the stem.
        return arch.Outlined(Leaf0);
    }
}
