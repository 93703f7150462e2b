/*
 * Paints four "event" pictures of the school: 0, 1, 3 and 18. Each method takes a window on its
 * sheet with Part and paints there from back to front, so nothing has to be copied back. GoodNews
 * relies on Sunburst for its sky and on Flags for its last layer. Gate combines Street, Wall and
 * BusStop, and then stores the wall's area a second time lower on the sheet. Morning cuts its
 * scene to the outline that IsInVignette describes before it adds the school.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes.Homes;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Outdoors;

/// <summary>The school on days of good and bad news, from the street, and on its first morning.</summary>
public static class SchoolScenes
{
    /// <summary>
    /// Gate uses GateWallTop both to place the wall and to cut it out again, so the two agree. The
    /// lamps' rows are written as plain numbers and do not follow it.
    /// </summary>
    private const int Width = Scenery.Width, GateWallTop = 36;

    /// <summary>The sun rises behind the school on its hill, under flags. Confetti, placards and pupils fill the front, so the
    /// hill behind them is plain.</summary>
    [Sheet("event", 0)]
    internal static void GoodNews(Canvas sheet)
    {
        Canvas picture = sheet.Part(0, 0, Width, Scenery.Height);
        // This must be the first step, as it recolours every pixel without regard to what was
        // there.
        Sunburst(picture, 90, 34);
        Scenery.Cloud(picture, 2, 40, 50, 38);
        Scenery.Cloud(picture, 133, 40, 48, 42);
        Scenery.Ridge(picture, Scenery.FarHill, 38, 35, 42, 44, 40, 34, 39);
        Scenery.Wood(picture, 0, Width, 50, Scenery.MiddleHill);
        // The hill needs its own canvas: clearing what lies above the crest would otherwise wipe
        // out the sky and the wood.
        Canvas hill = Blank(Width, Scenery.Height);
        Scenery.Meadow(hill, 28, 1);
        for (int x = 0; x < Width; x++)
        {
            // The crest is flat at row 33 for columns 76 to 103 and falls along a cosine on both
            // sides, to row 52 at column 0. The meadow begins at row 28, above the highest crest,
            // so no gap opens beneath the edge.
            int crest = 33 + (int)(10 * (1 - Math.Cos(Math.Max(0, Math.Abs(x - 89.5) - 14) / 25)));
            hill.Fill(x, 0, 1, crest, Colour.None).Fill(x, crest, 1, 1, Leaf2).Fill(x, crest + 1, 1, 2, x < 110 ? Leaf4 : Grass2);
        }

        picture.Draw(hill, 0, 0);
        foreach ((int x, int foot, int radius) in new[] { (60, 37, 7), (120, 37, 7) })
            Scenery.Tree(picture, x, foot, radius, Leaves.Spring, x);
        picture.Draw(DistantSchool.OnHorizon(), 66, 13)
            .Shape(Scenery.Sand, 87, 36, 93, 36, 97, 48, 104, 58, 124, 63, Width, 65, Width, 80, 0, 80, 0, 65, 56, 63, 76, 58,
                83, 48);
        for (int flower = 0; flower < 26; flower++)
        {
            // Even flowers go left and odd ones right, in pairs that share a step. The distance
            // grows with the square of the step while the descent stops at 18, so the rows swing
            // outwards: step 0 gives x 79 and 97 on row 42, step 4 gives 69 and 107 on row 54,
            // step 12 gives 1 and 175 on row 60.
            int side = flower % 2 * 2 - 1, step = flower / 2;
            picture.Stamp(88 + side * (9 + step * step / 2 + step / 2), 42 + Math.Min(18, step * 3 - step / 5) + step % 2,
                step % 3 == 0 ? "p=pink2 y=pink0 g=leaf1" : step % 3 == 1 ? "p=white y=gold1 g=leaf1" : "p=gold2 y=wood3 g=leaf1",
                ".p. pyp gpg");
        }

        foreach (int x in new[] { 11, 168 })
            picture.Slab(x - 1, 55, 4, 7, Wood5, Wood1);
        (int X, int Y, string Key)[] balloons =
        [
            (5, 24, "L=red3 c=red2 d=red1"), (15, 19, "L=gold3 c=gold2 d=gold1"),
            (159, 20, "L=pink3 c=pink1 d=pink0"), (169, 26, "L=blue3 c=blue2 d=blue1"),
        ];
        foreach ((int x, int y, string key) in balloons)
        {
            // The string runs from the row below the balloon's eight rows, under its middle
            // column, to row 54, just above the post. Balloons left of column 90 go to the left
            // post.
            picture.Line(x + 3, y + 8, x < 90 ? 11 : 168, 54, Stone1)
                .Thing(x, y, key, "..ccc.. .cLccc. cLLcccd cLccccd ccccccd .ccccd. ..cdd.. ...d...");
        }

        Flags(picture);
    }

    /// <summary>Pennants on a string that hangs in two bows from the upper edge.</summary>
    private static void Flags(Canvas picture)
    {
        string[] cloths = ["c=red2 d=red1", "c=white d=snow0", "c=blue2 d=blue1", "c=gold2 d=gold1", "c=leaf2 d=leaf1"];
        // Zero at both ends of each stretch of 90 columns and deepest in its middle: column 44
        // gives 44 * 45 / 330 = 6. The pennants and the string both use it.
        static int Sag(int x) => x % 90 * (89 - x % 90) / 330;
        for (int flag = 0; flag < 20; flag++)
        {
            Canvas pennant = Pattern.Draw("ccccccd\nccccccd\n.ccccd.\n.cccdd.\n..ccd..\n..cdd..\n...d...",
                cloths[flag % cloths.Length]);
            // Each pennant is drawn one column at a time, every column a row below the string at
            // that point, so the cloth follows the slope. Drawn whole, its upper edge would be
            // level and part from the string.
            for (int column = 0; column < pennant.Width; column++)
            {
                int x = 1 + 9 * flag + column;
                picture.Draw(pennant.Part(column, 0, 1, pennant.Height), x, Sag(x) + 1);
            }
        }

        for (int x = 0; x < Width; x++)
            picture[x, Sag(x)] = Wood2;
    }

    /// <summary>Rays round a point, on a sky that is golden there and blue further out.</summary>
    private static void Sunburst(Canvas picture, int x, int y) => picture.Each((column, row, _) =>
    {
        // The half pixel measures from pixel centres, and up is positive above the point.
        double across = column + 0.5 - x, up = y - row - 0.5;
        // Rings are nine columns wide, and the factor 1.4 makes them flatter than circles. Rings 0
        // to 2 are plain butter, 3 and 4 mix in 40 and 80 of Water3, and from ring 5 the sky
        // colour comes in by 10 a ring.
        int ring = (int)(Math.Sqrt(across * across + up * up * 1.4) / 9);
        Colour sky = ring < 3 ? Butter : ring < 5 ? Butter.With(Water3, 40 * ring - 80) : Water3.With(Sky.Top, 10 * (ring - 4));
        // The angle is measured from straight up, and taking across without its sign mirrors the
        // rays left and right. Adding 0.5 rounds to the nearest sector, so that one light ray is
        // centred on the vertical; even sectors are the light ones.
        return (int)(Math.Atan2(Math.Abs(across), up) * 5.4 + 0.5) % 2 == 0 ? sky.With(ring < 4 ? Gold2 : White, 36) : sky;
    });

    [Sheet("event", 1)]
    internal static void BadNews(Canvas sheet)
    {
        Canvas picture = sheet.Part(0, 0, Width, Scenery.Height);
        Scenery.Fade(picture, 28, Snow0, White);
        Scenery.Ridge(picture, Scenery.FarHill, 24, 30, 22, 28, 20, 26);
        Scenery.Wood(picture, 0, Width, 46, Scenery.MiddleHill);
        Scenery.Meadow(picture, 46, 2);
        picture.Shape(Scenery.Sand, 44, 50, 60, 50, 70, 54, Width, 55, Width, 80, 0, 80, 0, 57, 36, 55)
            .Tint(0, 54, Width, 26, Soil1, 22);
        // The building is kept in a variable because its lit windows are taken from it again after
        // the picture has been darkened.
        Canvas school = DistantSchool.Draw(4, 5, 14);
        picture.Draw(school, 4, 50 - DistantSchool.Foot);
        Scenery.Tree(picture, 146, 52, 14, Leaves.Summer, 5);
        Scenery.Tree(picture, 172, 50, 11, Leaves.Summer, 39);
        // The tint dulls everything painted so far; lit windows, clouds, puddles and umbrella come
        // later and keep their own colours.
        picture.Tint(Blue1.With(Stone0, 62), 46);
        foreach (int bay in new[] { 1, 7, 8 })
        {
            // Bays 1, 7 and 8 give x 14, 85 and 94. The target repeats the school's offset: 4 is
            // its column, and 34 must equal 25 + 50 - Foot, or the light would miss the windows.
            int x = 5 + 9 * bay + (bay < 4 ? 0 : 17);
            picture.Draw(DistantSchool.Lit(school).Part(x, 25, 7, 5), 4 + x, 34);
        }

        (int X, int Foot, int Width, int Grey)[] clouds =
            [(-12, 13, 60, 20), (121, 15, 70, 15), (66, 10, 66, 35), (15, 5, 60, 50), (120, 5, 64, 50)];
        // Grey is added to 30, so the mix runs from 45 to 80. The two darkest clouds come last and
        // lie over the others.
        foreach ((int x, int foot, int width, int grey) in clouds)
            Scenery.Cloud(picture, x, foot, width, 26, Snow0.With(Hair1, 30 + grey));
        foreach ((int x, int y, int width) in new[] { (22, 62, 28), (104, 68, 38), (84, 58, 26) })
        {
            // The darker ellipse starts one row higher, and just that row stays visible as the
            // puddle's far rim.
            picture.Ellipse(x, y - 1, width, 6, Soil0.With(Stone1, 55)).Ellipse(x, y, width, 5, Snow0.With(Stone1, 35))
                .Stamp(x + width / 3, y + 1, "w=snow1", ".wwww. w....w .wwww.");
        }

        picture.Shadow(54, 76, 22, 4).Thing(56, 63, "y=gold2 Y=gold3 g=gold1", """
            .......YYy.......
            ....YYYYyyygg....
            ..YYYyYYyyygygg..
            .YYYyYYYyyyygygg.
            YYYyYYYyyyyyygygg
            YYYyYYYyyyyyygygg
            Y..yY..yyy..yg..g
            """).Fill(64, 70, 1, 3, Wood1).Thing(61, 72, "l=leaf3 L=leaf4 e=soot", "LL..LL Lellel llllll .LLLL. ll..ll");
        for (int drop = 0; drop < 80; drop++)
        {
            // A drop is two strokes of three rows, the lower one a column further left, which
            // makes the rain slant.
            int x = Scatter.At(drop, 1, 3, Width), y = 6 + Scatter.At(drop, 2, 3, 70);
            picture.Tint(x, y, 1, 3, Snow1, 50).Tint(x - 1, y + 3, 1, 3, Snow1, 65);
        }
    }

    /// <summary>Seen from the street, under evergreens: pupils leave from here in every season. The wall is drawn once
    /// more alone, because people also pass behind it.</summary>
    [Sheet("event", 3)]
    internal static void Gate(Canvas sheet)
    {
        Canvas picture = sheet.Part(0, 0, Width, Scenery.Height);
        Scenery.DaySky(picture, 34);
        Scenery.Cloud(picture, 60, 13, 30);
        Scenery.Ridge(picture, Scenery.FarHill, 18, 24, 15, 22, 16, 12);
        Scenery.Wood(picture, 0, Width, 40, Scenery.MiddleHill);
        Scenery.Meadow(picture, 40, 3);
        picture.Draw(DistantSchool.Draw(4, 5, 0), 88, 39 - DistantSchool.Foot)
            .Shape(Scenery.Sand, 120, 40, 144, 40, 116, 52, 114, 66, 72, 66, 80, 53, 96, 46);
        Scenery.Tree(picture, 76, 45, 10, Leaves.Summer, 39);
        Scenery.Tree(picture, 22, 48, 24, Leaves.Spring, 22);
        picture.Shadow(84, 43, 30, 4).Hedge(86, 39, 28, 7)
            .Stamp(88, 41, "p=pink2 w=white", "pp....ww....pp.....ww.. ...pp.....ww....pp.....");
        Street(picture);
        // The wall stays on its own canvas because it serves twice: as something to draw, and
        // below as the mask for the second copy.
        Canvas wall = Wall();
        picture.Draw(wall, 0, GateWallTop);
        BusStop(picture, 161, 27);
        foreach (int x in new[] { 60, 119 })
        {
            // Each lamp is centred on its pillar, and its nine rows from 27 end on row 35, right
            // above the wall.
            picture.Thing(x, 27, "k=stone0 Y=gold3 y=gold2 w=white",
                "...k... .kkkkk. kkkkkkk .wYkYy. .YYkyy. .Yykyy. .kkkkk. ..kkk.. .kkkkk.");
        }

        picture.Thing(43, 35, "w=paper f=wood4 e=wood0 p=pink1",
            "f...w.... ffwww.... wewew.... wwpww...f .wwwff..f .wwwfff.f .wwwwffw.");
        // This takes the finished rows behind the wall's outline, so whatever was painted in front
        // of the wall is in the second copy too; it must stay last. The Copy matters: Each on the
        // bare Part would clear the scene around the wall in the picture itself.
        sheet.Draw(picture.Part(0, GateWallTop, Width, wall.Height).Copy()
            .Each((x, y, seen) => wall[x, y].IsNone ? Colour.None : seen), 0, 81);
    }

    /// <summary>People stand at both ends, so the tower is left of the middle.</summary>
    [Sheet("event", 18)]
    internal static void Morning(Canvas sheet)
    {
        // The columns and rows below count from this window's corner, not from the sheet's.
        Canvas picture = sheet.Part(108, 0, 108, 45);
        // The list of maps covers all from row 33 on, and people stand beside the picture: so the school stands above that row,
        // and there is no frame to be cut.
        Scenery.Fade(picture, 26, Sky.Top.With(Water3, 45), Butter);
        picture.Ellipse(68, 3, 14, 14, Gold3).Ellipse(70, 5, 10, 10, White);
        Scenery.Cloud(picture, 20, 11, 20);
        Scenery.Ridge(picture, Scenery.MiddleHill, 20, 17, 22, 18);
        Scenery.Wood(picture, 0, 108, 30, Leaf2);
        Scenery.Meadow(picture, 29, 4);
        // Above row 32 the outline is half an ellipse; below, fourth powers give squarer corners.
        // Both allow columns 1 to 106 on row 32, so the halves meet. Rows 0 and 44 and columns 0
        // and 107 stay empty, which leaves room for the line drawn round the shape next.
        picture.Shape(Scenery.Sand, 49, 31, 59, 31, 68, 45, 40, 45)
            .Each((x, y, old) => IsInVignette(x, y) ? old : Colour.None);
        // The school goes on after the cut and the outline, so neither trims it nor runs round it.
        picture.Draw(picture.Outlined(Wood5), 0, 0).Draw(DistantSchool.DrawOneFloor(), 14, -3);
        foreach (int x in new[] { 22, 27, 32, 37, 68, 73, 78, 83 })
            picture.Stamp(x, 35, $"g=leaf1 f={(x % 2 == 0 ? "red2" : "gold2")}", "f.f fff .g. ggg");
    }

    /// <summary>An arch of sky over a rounded lawn.</summary>
    private static bool IsInVignette(int x, int y) => y < 32
        ? double.Hypot((x - 53.5) / 53, (y - 32) / 31.5) <= 1
        : Math.Pow((x - 53.5) / 53, 4) + Math.Pow((y - 32) / 11.5, 4) <= 1;

    private static void Street(Canvas picture)
    {
        // The shaded strips lie under the two halves of the wall and leave columns 70 to 115 free
        // for the gateway, matching the ranges in Wall.
        picture.Fill(0, 64, Width, 7, Stone3).Shade(0, 65, 70, 1).Shade(116, 65, 64, 1);
        // Joints lean away from the middle: the one at 3 ends at 1, the one at 171 at 173, and
        // those near column 90 are upright.
        for (int x = 3; x < Width; x += 12)
            picture.Line(x, 66, x + (x - 90) / 30, 70, Stone2);
        picture.Fill(0, 71, Width, 1, White).Fill(0, 72, Width, 1, Stone1).Fill(0, 73, Width, 7, Stone1.With(Snow0, 25))
            .Shade(0, 73, Width, 1);
        // Stripes are 9 apart at the far edge and 11 at the near one, so the crossing widens
        // towards the viewer: stripe -3 goes from 68 to 73 above and from 62 to 69 below.
        for (int stripe = -3; stripe < 3; stripe++)
            picture.Shape(Paper, 95 + 9 * stripe, 74, 100 + 9 * stripe, 74, 102 + 11 * stripe, 80, 95 + 11 * stripe, 80);
        picture.Fill(72, 69, 42, 2, Gold2.With(Stone3, 35)).Fill(20, 73, 14, 3, Stone0)
            .Stamp(21, 74, "g=stone2", "g.g.g.g.g.g.g");
    }

    /// <summary>
    /// The post goes first, so that the disc and the timetable cover it.
    /// </summary>
    private static void BusStop(Canvas picture, int x, int y) => picture.Shadow(x, y + 37, 14, 3)
        .Slab(x + 5, y + 10, 3, 26, White)
        .Slab(x + 2, y + 34, 9, 5, Stone2).Disc(x, y, 13, Blue1, Navy).Stamp(x + 3, y + 4, "w=white k=gold2",
            "wwwwwww w.w.w.w wwwwwww wwwwwww .k...k.").Slab(x + 2, y + 16, 9, 11, White, Navy)
        .Stamp(x + 4, y + 18, "r=red2 k=stone1", "rrrrr ..... k.kkk ..... k.kk. ..... k.kkk");

    /// <summary>Brick below, hedge above, pillars with lamps; a notice case and a post box stand against it.</summary>
    private static Canvas Wall()
    {
        // Whatever is not painted here stays empty, above all the gateway, and Gate relies on that
        // when it uses the canvas as a mask.
        Canvas wall = Blank(Width, 29);
        // Every fourth row is mortar, and each course is shifted by four columns: upright joints
        // fall on 0 and 8 in the first course, on 4 and 12 in the second. The tone is picked by
        // brick and course, so a brick has one colour throughout.
        var bricks = Surface.Of((x, y) => y % 4 == 3 || (x + y / 4 * 4) % 8 == 0 ? Soil3
            : Skin1.With(Soil1, 20 * Scatter.At((x + y / 4 * 4) / 8, y / 4, 1, 3)));
        foreach ((int from, int to) in new[] { (0, 70), (116, Width) })
        {
            Scenery.Hedge(wall.Part(from, 3, to - from, 11));
            wall.Shape(bricks, from, 14, to, 14, to, 29, from, 29).Fill(from, 13, to - from, 2, Stone3)
                .Fill(from, 15, to - from, 1, Stone1)
                .Shade(from, 16, to - from, 1).Fill(from, 28, to - from, 1, Stone1);
        }

        // Pillars are 13 wide and start at 57 and 116, so the gateway between them is columns 70
        // to 115. They come after the walls to cover their ends.
        foreach (int x in new[] { 57, 116 })
        {
            wall.Fill(x, 3, 13, 26, Red0)
                .Shape(Surface.Of((column, row) => bricks[column, row].With(Red1, 28)), x + 1, 3, x + 12, 3, x + 12, 26, x + 1,
                    26)
                .Shade(x + 10, 4, 2, 22).Slab(x, 0, 13, 4, Stone3).Slab(x, 25, 13, 4, Stone2).Shade(x + 1, 4, 11, 1);
        }

        wall.Fill(60, 7, 7, 16, Honey).Frame(59, 6, 9, 18, Wood2)
            .Stamp(61, 9, "k=wood0", "k.k.k kkkkk k.k.k ..kk. kkkkk ..k.. ..... kkkkk k.k.k kk.kk k.k.k kkkkk")
            .Thing(120, 10, "Y=gold3 y=gold2 g=gold1", "..y.. .Yyg. .Yyg. .Yyg. Yyygg ..g..")
            .Slab(16, 9, 24, 14, Wood2).Fill(18, 11, 20, 10, Leaf1).Slab(14, 7, 28, 3, Red2)
            .Fill(20, 12, 6, 8, White).Fill(28, 13, 8, 5, Gold3).Fill(21, 14, 4, 1, Stone1).Fill(21, 16, 3, 1, Stone1)
            .Fill(30, 15, 4, 1, Red2);
        return wall.Slab(143, 22, 4, 7, Stone1).Slab(139, 10, 12, 14, Red2.With(Red1, 50), Red0).Fill(141, 13, 8, 2, Red0)
            .Fill(142, 17, 6, 3, White);
    }
}
