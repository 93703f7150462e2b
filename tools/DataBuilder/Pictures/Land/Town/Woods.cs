/*
 * Paints trees, rocks and mountains as upright pictures and stands them on the layer. Trees are
 * mostly built on a canvas of their own and handed to Plant, which lays a shade under them; rocks,
 * shrubs and bamboo go straight to the layer. Broadleaf turns to Trees.BareTree in winter, and
 * Trees takes its shade colour from here, so the two classes depend on each other. Positions,
 * sizes and seeds are fixed numbers, listed from the back of the cell to the front.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Facilities;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land.Town;

/// <summary>Trees and crags of the outskirts. They bring no ground, so they stand on slopes as well.</summary>
public sealed class Woods(Layer lot, Season season)
{
    private bool IsSnowy => season == Season.Winter;

    /// <summary>Lies on whatever ground is below.</summary>
    public static Colour Shade(Season season) => season == Season.Winter ? Frost3.WithAlpha(90) : Leaf0.WithAlpha(70);

    /// <summary>
    /// Look 0 gives the first set and any other value the second. Each list has a + b rising (16,
    /// 33, 35, 49 in the first), so nearer trees are stood after those behind them; keep to that
    /// when adding one.
    /// </summary>
    public void Firs(int look)
    {
        (int A, int B, int Height)[] firs = look == 0 ? [(8, 8, 38), (9, 24, 28), (24, 11, 32), (24, 25, 22)]
            : [(12, 6, 30), (6, 19, 36), (25, 14, 24), (20, 24, 30)];
        foreach ((int a, int b, int height) in firs)
            Plant(Fir(height), a, b);
    }

    public void Grove(int look)
    {
        (int A, int B, int Size)[] trees = look == 0 ? [(9, 9, 15), (11, 26, 11), (25, 14, 12)]
            : [(7, 15, 13), (21, 8, 12), (22, 23, 13)];
        foreach ((int a, int b, int size) in trees)
        {
            // The place decides the colour, so one grove shows several. In autumn look 0 has gold
            // at (9, 9), scarlet at (11, 26) and amber at (25, 14). Winter also lands in the last
            // arm, but Broadleaf then ignores the leaves.
            Leaves leaves = season switch
            {
                Season.Spring => a < 10 ? Leaves.Summer : Leaves.Spring,
                Season.Summer => Leaves.Summer,
                _ => a < 10 ? Leaves.Golden : b > 20 ? Leaves.Scarlet : Leaves.Amber,
            };
            Plant(Broadleaf(size, leaves, a + b), a, b);
        }
    }

    public void Cherry() => Plant(Broadleaf(17, season switch
    {
        Season.Spring => Leaves.Cherry,
        Season.Summer => Leaves.Summer,
        _ => Leaves.Flame,
    }, 5), 17, 17);

    public void Birches()
    {
        Leaves leaves = season == Season.Autumn ? Leaves.Golden : new Leaves(Leaf1, Leaf2, Leaf3, Leaf4, Butter);
        foreach ((int a, int b, int height) in new[] { (10, 8, 40), (9, 24, 33), (24, 14, 36) })
        {
            // The white is one row shorter than the grey and two columns narrower, which leaves a
            // grey edge at both sides and at the foot.
            Canvas birch = Blank(24, height).Fill(10, 10, 4, height - 10, Stone0).Fill(11, 10, 2, height - 11, White);
            // A step of three flips between even and odd rows, so the marks change sides: row 14
            // marks column 11, row 17 column 12.
            for (int y = 14; y < height - 2; y += 3)
                birch[11 + y % 2, y] = Stone0;
            // Crown and boughs have fixed rows at the top of the canvas, so a greater height only
            // lengthens the bare trunk.
            if (IsSnowy)
                birch.Line(11, 16, 4, 7, Stone1).Line(12, 19, 19, 9, Stone1).Line(11, 10, 8, 2, Stone1)
                    .Line(12, 11, 16, 3, Stone1);
            else
                Foliage.Crown(birch, leaves, a, [new(12, 8, 6.5, 7), new(12, 16, 9.5, 8)], 5, 3);
            Plant(birch, a, b);
        }
    }

    public void Cypresses()
    {
        // Cypresses keep their crown in winter, so snow comes in through the two white tones of
        // the palette.
        Leaves leaves = IsSnowy ? new Leaves(Leaf0, Leaf1, Leaf1, White, White) : Leaves.Summer;
        foreach ((int a, int b) in new[] { (8, 20), (20, 8) })
        {
            Canvas cypress = Blank(16, 36).Fill(7, 28, 2, 8, Soil0);
            Foliage.Crown(cypress, leaves, a, [new(8, 10, 3.6, 9), new(8, 21, 6, 11)], 4, 3);
            Plant(cypress, a, b);
        }

        Canvas lamp = Blank(5, 17).Fill(2, 0, 1, 17, Soot).Fill(1, 16, 3, 1, Soot);
        lot.Stand(lamp.Draw(Prop.Of(".kkk.\nkZZYk\nkZWYk\n.kkk."), 0, 1), 25, 25);
    }

    public void Bamboo()
    {
        Canvas spray = Prop.Of("..LL..L..\nLLHGHLHL.\n.GgLHGgGG\ngg.Gg.g.g\n...g.....", IsSnowy ? "L=white H=white" : "");
        for (int cane = 0; cane < 12; cane++)
        {
            int height = 30 + Scatter.At(cane, 0, 1, 12);
            // The cane is columns 7 to 9 from row 4 down. Adding the cane's number shifts its
            // joints by a row against the next cane's, and the shaded column 9 is matched first,
            // so joints mark only 7 and 8.
            Canvas bamboo = Blank(17, height).Each((x, y, _) => y < 4 || x is < 7 or > 9 ? Colour.None
                : x == 9 ? Leaf0 : (y + cane) % 6 == 0 ? Leaf1 : x == 7 ? Leaf4 : Leaf2);
            bamboo.Draw(spray, 4, 0).Draw(spray, 0, 5).Draw(spray.Mirrored(), 8, 7).Draw(spray, cane % 2 * 7, 12);
            // Twelve canes form three rows of four, each nudged a little by the scatter. Cane 7
            // has column 3 and row 1, so it starts from a = 5 + 18 = 23 and b = 6 + 8 = 14.
            lot.Stand(bamboo, 5 + cane % 4 * 6 + Scatter.At(cane, 1, 1, 3), 6 + cane / 4 * 8 + Scatter.At(cane, 2, 1, 4));
        }
    }

    public void Crag(int look)
    {
        // The fir shares the big boulder's spot and is lifted to stand on it: 31 for a rock of 36,
        // 41 for one of 54. Change the lift together with the height.
        lot.Stand(Rocks.Boulder(30, look == 0 ? 36 : 54, look, season), 18, 16)
            .Stand(Rocks.Boulder(20, look == 0 ? 22 : 32, 2 + look, season), 15, 29)
            .Stand(Rocks.Boulder(22, look == 0 ? 17 : 24, 4 + look, season), 29, 18)
            .Stand(Rocks.Boulder(12, 9, 6, season), 26, 29).Stand(Fir(14), 18, 16, look == 0 ? 31 : 41);
    }

    public void Ridge() => lot.Stand(Rocks.Boulder(46, 27, 9, season), 20, 20).Stand(Fir(20), 14, 20, 20)
        .Stand(Fir(15), 22, 12, 19).Stand(Rocks.Boulder(18, 11, 7, season), 24, 30);

    /// <summary>A horn with snow in its gullies all the year.</summary>
    public void Peak(bool isLow)
    {
        // The snow line lies near row 24, or 40 in winter, and wavers from column to column.
        // Clefts appear where the noise passes close to zero; doubling x and halving y draws them
        // out into steep, narrow lines.
        Surface Side(Colour rock, Colour cleft, Colour snow) => Surface.Of((x, y) =>
            y < (IsSnowy ? 40 : 24) + 7 * Scatter.Soft(x, 0, 2, 2, 60) ? snow
            : Math.Abs(Scatter.Soft(2 * x, y / 2, 5, 6, 120)) < 0.1 ? cleft : rock);
        // As broad as its picture, so that neighbours merge into one range.
        Canvas horn = isLow ? Blank(60, 70)
            .Shape(Side(Crag3, Crag2, White), (38, 14), (40, 67), (30, 69), (1, 58), (1, 38), (13, 22), (22, 26))
            .Shape(Side(Crag1, Crag0, Snow0), (38, 14), (50, 27), (59, 41), (59, 58), (40, 67), (33, 46), (39, 33))
            .Shape(Side(Crag2, Crag1, Snow0), (13, 22), (22, 26), (24, 40), (17, 52), (16, 36))
            : Blank(60, 70)
            .Shape(Side(Crag3, Crag2, White), (27, 1), (32, 69), (1, 58), (1, 34), (7, 24), (12, 21), (19, 9))
            .Shape(Side(Crag1, Crag0, Snow0), (27, 1), (36, 10), (41, 19), (46, 17), (54, 29), (59, 37), (59, 58), (32, 69),
                (24, 42), (30, 22));
        lot.Stand(horn.Outlined(Crag0), 26, 26).Stand(Fir(14), 21, 29);
    }

    public void Waterfall()
    {
        (Colour water, Colour streak) = IsSnowy ? (Snow1, Snow0) : (Water2, Water1);
        // Shifting by 3 * x staggers the six-row streaks between columns: in column 1 a streak
        // covers rows 3 to 8, in column 2 rows 6 to 11. Where no streak falls, the top three rows
        // are white as the lip of the fall.
        Canvas fall = Blank(11, 40).Each((x, y, _) => x is 0 or 10 ? Water0
            : Scatter.At(x, (y + 3 * x) / 6, 3, 4) switch { 0 => White, 1 => streak, _ => y < 3 ? White : water });
        Canvas pool = Blank(34, 14).Ellipse(0, 0, 34, 14, Water0).Ellipse(1, 1, 32, 12, streak).Ellipse(6, 1, 22, 8, water)
            .Ellipse(9, 0, 16, 6, White);
        // The order of calls builds the scene, not the positions: rock, pool, upper basin lifted
        // by 36, then the fall over the basin's edge, foam over the foot of the fall, and last the
        // boulders at the sides. The fall's 40 rows must stay longer than that lift for it to
        // reach the basin.
        lot.Stand(Rocks.Boulder(50, 50, 11, season), 21, 21).Stand(pool, 27, 27)
            .Stand(Blank(24, 9).Ellipse(0, 0, 24, 9, Water0).Ellipse(1, 1, 22, 7, streak)
                .Ellipse(5, 3, 14, 5, water), 18, 17, 36)
            .Stand(fall, 17, 17)
            .Stand(Prop.Of("..WW..W..WWW...\n.WWWWWWWWWWWWW.\nWWUWWWUWWWUWWWW\n.UU.UUU.UU.UUU."), 19, 19)
            .Stand(Rocks.Boulder(11, 8, 2, season), 14, 30).Stand(Rocks.Boulder(13, 9, 5, season), 30, 15);
    }

    public void Poplars()
    {
        foreach ((int a, int b, int height) in new[] { (6, 13, 44), (22, 15, 48) })
        {
            Canvas poplar = Blank(20, height).Fill(9, 8, 2, height - 8, Soil0);
            Leaves leaves = season switch { Season.Autumn => Leaves.Golden, Season.Spring => Leaves.Spring, _ => Leaves.Summer };
            // The season is part of the loop's condition, so the bare boughs are drawn in winter
            // only.
            for (int y = 4; y < height - 18 && IsSnowy; y += 5)
                poplar.Line(9, y + 10, 5, y, Soil1).Line(10, y + 12, 14, y + 2, Soil1);
            // The lower part of the crown is measured from the foot, so a taller poplar has a
            // longer crown and not a longer bare trunk.
            if (!IsSnowy)
                Foliage.Crown(poplar, leaves, a, [new(10, 13, 5, 12), new(10, height - 20, 7.5, 14)], 5, 4);
            Plant(poplar, a, b);
        }
    }

    public void Hedgerow()
    {
        for (int bush = 0; bush < 4; bush++)
            lot.Stand(WildPlants.Shrub(17 + bush % 2 * 3, 3 * bush + 2, season), 6 + 7 * bush, 18);
    }

    public void Bushes()
    {
        // Each shrub gets a different second number, here 32, 27, 41 and 36.
        foreach ((int a, int b, int width) in new[] { (13, 11, 19), (12, 25, 15), (25, 14, 16), (24, 24, 12) })
            lot.Stand(WildPlants.Shrub(width, a + width, season), a, b);
    }

    /// <summary>
    /// The shade goes down first, a little to the near side, so the trunk stands over it. Its size
    /// is the same for each tree.
    /// </summary>
    private void Plant(Canvas tree, int a, int b) =>
        lot.Stand(Blank(17, 7).Ellipse(0, 0, 17, 7, Shade(season)), a + 3, b + 2).Stand(tree, a, b);

    /// <summary>
    /// The canvas grows with size: 15 gives 38 by 39 with x = 19 and foot = 37. Leaves and seed
    /// have no effect in winter.
    /// </summary>
    private Canvas Broadleaf(int size, Leaves leaves, int seed)
    {
        Canvas tree = Blank(2 * size + 8, 2 * size + 9);
        int x = tree.Width / 2, foot = tree.Height - 2;
        if (IsSnowy)
        {
            Trees.BareTree(tree, x, foot, height: size - 2, reach: size + 3, trunk: 3);
            return tree;
        }

        Foliage.Trunk(tree, x - 1, foot - 12, foot, 3);
        // One upper ball and two lower ones at the sides. For size 15 the lower two reach down to
        // row 30 while the trunk starts at row 25, so its top is hidden in the leaves.
        Foliage.Crown(tree, leaves, seed, [new(x, size * 0.75 + 2, size * 0.7, size * 0.7),
            new(x - size * 0.4, size * 1.4, size * 0.65, size * 0.6), new(x + size * 0.4, size * 1.4, size * 0.65, size * 0.6)]);
        return tree;
    }

    /// <summary>Tiers with ragged hems, each in the shadow of the one above.</summary>
    private Canvas Fir(int height)
    {
        const int Tier = 6;
        int middle = height / 3 + 2;
        Canvas fir = Blank(2 * middle + 1, height + 1).Fill(middle - 1, height - 5, 2, 5, Soil0).Each((x, y, old) =>
        {
            int across = x - middle;
            // Columns whose distance from the middle leaves 2 when divided by 3 run one row ahead,
            // which makes the hems ragged.
            int row = y - 1 + Math.Abs(across) % 3 / 2;
            // The width grows within a tier and springs back at the next: row 11 gives 1.4 + 4 =
            // 5.4, row 12 only 2.8.
            double half = row / Tier * 1.4 + row % Tier * 0.8;
            // Outside the needles the old pixel stays, so the trunk's lowest rows show. The limits
            // also keep the canvas border free for the outline.
            if (y < 1 || row > height - 4 || Math.Abs(across) > Math.Min(half, middle - 1))
                return old;
            // The first row of each lower tier is the shadow of the one above. It is tested before
            // the snow, which therefore starts a row further down.
            if (row >= Tier && row % Tier == 0)
                return Leaf0;
            if (IsSnowy && row % Tier < 4)
                return across > half / 3 ? Snow0 : White;
            return across > half / 3 ? Pine0 : across < -half / 4 && row % Tier > 1 ? Turf : Pine1;
        });
        return fir.Outlined(Leaf0);
    }
}
