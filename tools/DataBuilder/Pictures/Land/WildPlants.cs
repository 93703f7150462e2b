/*
 * Paints one picture for each kind of plant or stone and each number in a sheet's row, coloured
 * for the given season. Draw runs through the numbers and hands what the other methods return to
 * SmallThings.Put, together with the row it belongs to. No state is kept between calls: the
 * differences within a row come from the number, through remainders and Scatter.At. Cushion builds
 * on Shrub; in winter Clump gives way to Hummock, and Cushion to a plain Shrub.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Facilities;
using form;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>What grows in drifts and on slopes. Every one of a row has another size and another lean.</summary>
public static class WildPlants
{
    private const int Width = DressingSheet.ThingWidth, Height = DressingSheet.ThingHeight, Middle = Width / 2;

    public static void Draw(Canvas sheet, Season season)
    {
        for (int number = 0; number < DressingSheet.ThingsInRow; number++)
        {
            // The halved number gives 0 and 1 the same weed index, and 2 and 3 the next. Clump
            // still gets the full number, so the two of a pair differ in size and direction.
            SmallThings.Put(sheet, DressingSheet.Dandelions, number,
                Clump(Petals.OfWeeds(number / 2, season), 0, number, season));
            SmallThings.Put(sheet, DressingSheet.TallGrass, number, TallGrass(number, season));
            SmallThings.Put(sheet, DressingSheet.Blooms, number, Clump(Petals.OfField(season), 1, number, season));
            SmallThings.Put(sheet, DressingSheet.Ferns, number, Fern(number, season));
            SmallThings.Put(sheet, DressingSheet.Lavender, number, Clump(Petals.OfPark(season), 1, number, season));
            SmallThings.Put(sheet, DressingSheet.Daisies, number, Clump(Petals.OfBorder(season), 1, number, season));
            // Integer arithmetic runs from left to right: numbers 0 to 3 give 6, 7, 8 and 10
            // first, then 4 to 7.
            SmallThings.Put(sheet, DressingSheet.Boulders, number, Rocks.Boulder(6 + number * 4 / 3, 4 + number, number, season));
            SmallThings.Put(sheet, DressingSheet.Cushions, number, Cushion(number, season));
            SmallThings.Put(sheet, DressingSheet.Shrubs, number, Shrub(10 + number, number, season));
        }
    }

    /// <summary>Some are in flower or in fruit.</summary>
    public static Canvas Shrub(int width, int seed, Season season)
    {
        int height = width * 2 / 3 + 2;
        // The margin leaves room for the outline around sprays that start at 1. A width of 10
        // gives a height of 20 / 3 + 2 = 8, and so a canvas of 13 by 11.
        Canvas shrub = Blank(width + 3, height + 3);
        // In autumn a seed with remainder 2 keeps the leaves of spring, because that is the
        // remainder which gets fruit below.
        Leaves leaves = season switch
        {
            Season.Winter => new Leaves(Leaf0, Leaf1, Snow0, White, White),
            Season.Autumn when seed % 3 != 2 => seed % 3 == 0 ? Leaves.Scarlet : Leaves.Amber,
            _ => Leaves.Spring,
        };
        // Sprays of leaves from the back to the front; those on the right lie in the shade.
        Canvas spray = Prop.Of("..a.a..\n.aabab.\nabbbbbc\n.bbcbc.\ncbccccc\n.c.cc..", "a=white b=stone2 c=soot");
        // A spray is 6 high and rows are 3 apart, so each row covers the lower half of the one
        // behind it. At height 8 rows 0 and 3 fit; row 6 would end at 12, past the limit of 9.
        for (int row = 0; row + spray.Height <= height + 1; row += 3)
        {
            int inset = row == 0 ? width / 4 : 0;
            for (int x = 1 + inset; x + spray.Width <= width + 2 - inset; x += 3 + Scatter.At(x, row, seed, 2))
            {
                // The step runs from 1 in the shade to 3 at the upper left, so the colours taken
                // are those at 0 to 4. At width 10, x 6 in row 3 gives 1, and x 3 in row 0 gives
                // 3. In the shade Math.Max makes the first two colours equal, which removes the
                // highlight.
                int step = x > width / 2 && row > 0 ? 1 : row < 4 && x < width / 2 ? 3 : 2;
                shrub.Draw(spray.Recoloured(new Dictionary<Colour, Colour>
                {
                    [White] = leaves[step + 1],
                    [Stone2] = leaves[Math.Max(2, step)],
                    [Soot] = leaves[step - 1],
                }), x, 1 + row - (row > 0 ? Scatter.At(x, row, seed + 1, 2) : 0));
            }
        }

        // The outline comes before the blossom, so that the blossom gets none of its own.
        shrub = shrub.Outlined(leaves.Outline);
        Canvas blossom = Prop.Of(season == Season.Spring ? "PW\npp" : season == Season.Summer ? "NU\nBB" : "r");
        // Only seeds with remainder 2 flower. Width 12 and seed 2 give the places (3, 4), (5, 7),
        // (7, 4) and (9, 7). Such a shrub must be at least 5 wide: at 4 the height is 4 too, and
        // the remainder by zero throws.
        for (int one = 0; one < 4 && seed % 3 == 2; one++)
            shrub.Draw(blossom, 3 + one * (width - 4) / 4, 2 + (one * 3 + seed) % (height - 4));
        return shrub;
    }

    /// <summary>Clumps of one row come in three sizes.</summary>
    private static Canvas Clump(Petals petals, int least, int number, Season season)
    {
        if (season == Season.Winter)
            return Hummock(number);
        // Sizes run from least to least + 2, repeating after three numbers.
        Canvas clump = petals.Clump(least + number % 3);
        return number % 2 == 0 ? clump : clump.Mirrored();
    }

    /// <summary>It leans with the wind, and has plumes in autumn.</summary>
    private static Canvas TallGrass(int number, Season season)
    {
        (Colour tip, Colour light, Colour middle, Colour dark) = season switch
        {
            Season.Spring => (Leaf4, Grass3, Grass1, Leaf2),
            Season.Summer => (Grass3, Grass2, Grass0, Leaf2),
            Season.Autumn => (White, Honey, Straw, Soil2),
            _ => (White, Soil3, Soil2, Soil1),
        };
        Canvas tuft = Blank(Width, Height);
        for (int blade = 0; blade < 9; blade += season == Season.Winter ? 3 : 1)
        {
            // The blade in the middle can reach 11 and the outermost 7, before Scatter.At shortens
            // them.
            int length = 11 - Math.Abs(blade - 4) - Scatter.At(number, blade, 1, 5);
            for (int up = 0; up < length; up++)
            {
                // The lean grows with the square of the height, so blades stay upright at the root
                // and bend at the top. Blades 0 to 2 go left, the others right: blade 4 at height
                // 10 shifts by 150 / 90, rounded to 2.
                int x = Middle - 5 + blade + (int)Math.Round(up * up * (blade - 2.5) / 90);
                // The tip is tested first, so even a very short blade keeps it. Odd blades are
                // dark below the tip, which separates the lighter even ones.
                tuft[x, Height - 1 - up] = up >= length - 2 ? tip : up < 2 ? dark : blade % 2 == 0 ? up > 3 ? light : middle
                    : dark;
            }
        }

        return tuft;
    }

    /// <summary>Low shrubs full of blossom: azaleas, hydrangeas, chrysanthemums.</summary>
    private static Canvas Cushion(int number, Season season)
    {
        int width = 10 + number;
        bool isOther = number % 3 == 1;
        if (season == Season.Winter)
            return Shrub(width, number, season);
        Canvas blossom = Prop.Of(".11.\n1222\n.23.", season switch
        {
            Season.Spring => isOther ? "1=white 2=white 3=pink2" : "1=pink3 2=pink1 3=pink0",
            Season.Summer => isOther ? "1=pink3 2=violet2 3=violet1" : "1=snow1 2=blue3 3=blue1",
            _ => isOther ? "1=gold3 2=gold2 3=wood3" : "1=red3 2=red2 3=red1",
        });
        double left = Middle - width / 2.0;
        // Three times the number always has remainder 0, so Shrub adds no flowers of its own under
        // the blossom drawn here.
        Canvas leaves = Shrub(width, 3 * number, Season.Summer);
        // Shrub begins its leaves at column 1, hence the step back by one.
        Canvas cushion = Blank(Width, leaves.Height).Draw(leaves, (int)left - 1, 0);
        for (int row = 0; row < width / 5; row++)
        {
            int inset = row == 1 ? 0 : 2;
            for (int x = (int)left + inset; x < left + width - 3 - inset; x += 4 + Scatter.At(x, row, number, 3))
                cushion.Draw(blossom, x, row * 3 + Scatter.At(x, row, number + 9, 2));
        }

        return cushion;
    }

    /// <summary>A plant below the snow; one in four looks out.</summary>
    private static Canvas Hummock(int number)
    {
        int width = 6 + number % 3 * 2;
        // The shadow is drawn first, one pixel right and down, so that only its edge shows below
        // the white.
        Canvas hummock = Blank(width + 1, 7).Ellipse(1, 4, width, 3, Snow0).Ellipse(0, 3, width, 3, White);
        return number % 4 == 1 ? hummock.Draw(Prop.Of("e..e\n.ee.\n.e.."), 1, 1) : hummock;
    }

    private static Canvas Fern(int number, Season season)
    {
        // Numbers divisible by 3 get the small fern, the others the large one. In autumn the brown
        // colours go to even numbers, which are also the ones left unmirrored.
        Canvas fern = Prop.Of(number % 3 == 0 ? """
            ...L.....
            .L.HL..L.
            .HHgH.HH.
            LH.HgHg.H
            .gHgHgHg.
            ..hghgh..
            """ : """
            .....L..L....
            ..L..HL.H.L..
            .LHH.gHHgHH..
            L.gHH.HgHg.HL
            .LHgHgHgHgHHg
            HH.gHHgHgHg..
            g.hhghhhghh..
            """, season switch
        {
            Season.Autumn when number % 2 == 0 => "L=honey H=wood4 g=wood2 h=wood1",
            Season.Winter => "L=white H=white g=snow0 h=leaf1",
            _ => "",
        });
        return number % 2 == 0 ? fern : fern.Mirrored();
    }
}
