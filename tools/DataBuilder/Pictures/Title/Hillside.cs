/*
 * Paints the scenery in layers, with the mountains on one canvas and everything nearer on another.
 * Draw goes from back to front: the wood first, then the fields over its ragged foot, then farms
 * and single trees on the fields. That order does the clipping, as no step cuts its own shapes to
 * fit the next. Shapes come from small patterns, which are shared and so must be copied before
 * they are changed, while sine waves and Scatter vary their places.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>The country behind the school, from far to near: blue mountains, a wooded ridge, fields with farms between them.
/// Places count from the left edge of the whole country, whose middle third is the title picture.</summary>
internal static class Hillside
{
    private const int FieldHeight = 10, FieldHaze = 62;

    /// <summary>
    /// Later peaks paint over earlier ones. Neighbours stand at most 85 columns apart and each
    /// slope reaches about 80 to either side, so the range has no gaps.
    /// </summary>
    private static readonly (int X, int Y)[] Peaks =
        [(20, 66), (95, 54), (165, 68), (236, 56), (300, 70), (385, 72), (462, 62), (535, 50), (600, 68), (680, 60)];

    /// <summary>Each crop as ground and furrow. Meadows are the most.</summary>
    private static readonly (Colour Ground, Colour Furrow)[] Crops =
        [(Leaf3, Leaf3), (Leaf4, Leaf3), (Gold2, Gold3), (Leaf3, Leaf2), (Soil3, Soil2), (Leaf2, Leaf3), (Leaf3, Leaf4)];

    private static readonly Canvas
        Crown = Pattern.Draw("""
            ...LLll...
            .LLYLllll.
            .LYLLllll.
            LLLLlllgll
            lLllllllgg
            lllglllggg
            gllllggggd
            .gggggggd.
            ..ddddd...
            """, "Y=leaf4 L=leaf3 l=leaf2 g=leaf1 d=leaf0"),
        Cedar = Pattern.Draw("""
            ...l...
            ...lg..
            ..llg..
            ..lggd.
            .llggd.
            ..lgdd.
            .llggdd
            llgggdd
            .lggdd.
            lggggdd
            .ddddd.
            """, "l=leaf2 g=leaf1 d=leaf0"),
        Farm = Pattern.Draw("""
            ....LLLLLLLLLL......
            ...Lbbbbbbbbbbn.....
            ..Lbbnbbnbbnbbnn....
            .Lbbbbbbbbbbbbnnn...
            nnnnnnnnnnnnnnnnnn..
            ..sssssssssssSSS.yyy
            ..waawwoowaawSSSyyyy
            ..waawwoowaawSSS.oo.
            ..wwwwwoowwwwSSS.oo.
            .gggggggggggggggggg.
            """, "L=blue3 b=blue2 n=blue1 s=soil3 S=soil2 w=paper a=water1 o=soil1 y=straw g=leaf1"),
        ShrineGate = Pattern.Draw("""
            kkkkkkkkk
            .rrrrrrr.
            ..r.r.r..
            .rrrrrrr.
            ..r...r..
            ..r...r..
            ..r...r..
            """, "k=red0 r=red2");

    /// <summary>
    /// Must stay below Crown: static fields are set in the order of the text, and Crown would still
    /// be null further up.
    /// </summary>
    private static readonly Canvas Blossom = Crown.Recoloured("leaf4=white leaf3=pink3 leaf2=pink2 leaf1=pink1 leaf0=pink0");

    /// <summary>They belong to the sky: the rising logo passes before them.</summary>
    public static void Mountains(Canvas sky)
    {
        foreach ((int peakX, int peakY) in Peaks)
        {
            // The first peak, at 20, starts at column -60, so this relies on the canvas taking
            // places outside its edge.
            for (int x = peakX - 80; x < peakX + 80; x++)
            {
                // The 6 under the root rounds off the tip, 0.52 sets the slope, and the sine
                // roughens the edge by about a pixel.
                int top = peakY + (int)(Math.Sqrt((x - peakX) * (x - peakX) + 6) * 0.52 + 1.2 * Math.Sin(x / 5.0));
                // The snow ends in teeth eight columns wide: before the scatter is added, column 8
                // gives 65 + 4 = 69 and column 12 gives 65.
                int snowLine = 65 + Math.Abs(x % 8 - 4) + Scatter.At(x / 8, 0, 2, 3);
                for (int y = top; y < 100; y++)
                {
                    // The ridge between light and shade runs down in a zigzag.
                    bool isLit = x < peakX + (y - peakY) / 3 + Math.Abs((y - peakY) % 10 - 5) - 4;
                    // Mist thickens downwards in bands of four rows, because the division is of
                    // whole numbers: nothing down to row 75, 26 from row 76, 156 at row 99.
                    Colour rock = Water3.WithAlpha(Math.Max(0, y - 72) / 4 * 26).Over(isLit ? Blue3 : Blue2);
                    sky[x, y] = y < snowLine ? isLit ? White : Snow1 : rock;
                }
            }
        }
    }

    /// <summary>Nothing rises above <see cref="Background.HillTop"/>.</summary>
    public static void Draw(Canvas land, int bottom)
    {
        Wood(land);
        Fields(land, bottom);
        // Each recolouring starts from the blue Farm, which is itself drawn below in its own
        // colours, so the pattern must stay unchanged.
        Canvas thatched = Farm.Mirrored().Recoloured("blue3=soil3 blue2=soil2 blue1=soil1");
        Canvas tiled = Farm.Recoloured("blue3=red3 blue2=rust2 blue1=rust1");
        land.Draw(tiled, 62, 118).Draw(thatched, 178, 122).Draw(Farm, 243, 108).Draw(thatched, 503, 117).Draw(tiled, 612, 124);
        (int X, int Y, bool IsCherry)[] trees =
        [
            (50, 116, false), (84, 119, true), (131, 128, false), (167, 119, false), (199, 123, true), (214, 112, false),
            (466, 112, true), (476, 117, false), (525, 115, false), (566, 126, true), (602, 121, false), (668, 120, true),
        ];
        // The crown goes on last and hides the top row of the trunk, leaving three rows of it to
        // stand on the strip of shade.
        foreach ((int x, int y, bool isCherry) in trees)
            land.Fill(x + 2, y + 11, 9, 1, Leaf2).Fill(x + 4, y + 8, 2, 4, Soil0).Draw(isCherry ? Blossom : Crown, x, y);
    }

    /// <summary>
    /// Smaller rows are higher. The two waves together move the ridge by at most 4.5 rows around
    /// 83.
    /// </summary>
    private static int Crest(int x) => (int)Math.Round(83 - 3.5 * Math.Sin((x - 290) / 44.0) - Math.Sin(x / 13.0));

    /// <summary>Where the fields meet the wood.</summary>
    private static double WoodsEdge(int x) => 103 + 5 * Math.Sin((x - 330) / 47.0) + 2 * Math.Sin(x / 21.0);

    /// <summary>Rows of crowns, paler with distance; cedars stand in groves, wild cherries here and there.</summary>
    private static void Wood(Canvas land)
    {
        // Ground behind the crowns, so that no sky shows between them. It reaches at least to row
        // 114, while the fields begin by row 110 at the latest, so the two always meet.
        for (int x = 0; x < land.Width; x++)
            land.Fill(x, Crest(x) + 5, 1, 32, Hazed(Leaf1, 60));
        for (int row = 0; row < 6; row++)
        {
            // One step more at either end fills the borders. Odd rows are shifted by four, half a
            // step, so that crowns stand in the gaps of the row behind.
            for (int step = -1; step <= land.Width / 8; step++)
            {
                int x = step * 8 + row % 2 * 4 + Scatter.At(step, row, 1, 4);
                // Groves come about every 145 columns and are some 50 wide; the 0.6 moves them
                // about 14 columns to the left with each nearer row.
                bool isGrove = Math.Sin(x / 23.0 + row * 0.6) > 0.45;
                Canvas tree = isGrove ? Cedar : Scatter.At(step, row, 2, 8) == 0 ? Blossom : Crown;
                // Gives 110, 78, 46 and then 20 for the three nearest rows.
                int haze = Math.Max(110 - 32 * row, 20);
                int y = Crest(x) + row * 5 + Scatter.At(step, row, 3, 3);
                // Each changes the canvas it is called on, so without the copy the haze would pile
                // up in the shared pattern from tree to tree.
                land.Draw(tree.Copy().Each((_, _, colour) => Hazed(colour, haze)), x, y);
            }
        }

        // Stands before the trees, and its last row, 103, is still above the fields, which would
        // otherwise cover it.
        land.Draw(ShrineGate, 452, 97);
    }

    /// <summary>
    /// Empty pixels stay empty; otherwise every tree would become a blue rectangle.
    /// </summary>
    private static Colour Hazed(Colour colour, int haze) => colour.IsNone ? colour : Blue3.WithAlpha(haze).Over(colour);

    /// <summary>Terraces that follow the hill, parted by slanting hedges.</summary>
    private static void Fields(Canvas land, int bottom)
    {
        for (int x = 0; x < land.Width; x++)
        {
            int edge = (int)WoodsEdge(x);
            for (int y = edge; y < bottom; y++)
            {
                (int terrace, int row) = Math.DivRem(y - edge, FieldHeight);
                // Hedges lean one way on even terraces and the other way on odd ones. The slant is
                // never below -18, so the 100 added below keeps the dividend positive, and with it
                // the index into Crops. Column 0 in row 5 of the top terrace gives 110 / 38: field
                // 2, column 34, crop 6.
                int slant = terrace % 2 == 0 ? 2 * row : -2 * row;
                (int field, int column) = Math.DivRem(x + slant + 100 + terrace * 23, 38 + terrace * 7);
                (Colour ground, Colour furrow) = Crops[(field * 3 + terrace * 2) % Crops.Length];
                // Besides the full top row and the two columns at the side, pairs of pixels in the
                // second row make the hedge's lower edge uneven.
                bool isHedge = row == 0 || column < 2 || (row == 1 && Scatter.At(x / 2, terrace, 4, 3) > 0);
                Colour crop = isHedge ? row == 0 && terrace == 0 ? Leaf1 : Leaf2 : column % 5 < 2 ? furrow : ground;
                land[x, y] = Snow1.WithAlpha(FieldHaze).Over(crop);
            }
        }
    }
}
