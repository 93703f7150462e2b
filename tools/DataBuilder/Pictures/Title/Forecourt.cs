/*
 * Paints the ground in front of the school onto the land that Background has already given its
 * hills. Draw works from back to front: lawn, hedges and school, then lane and approach, trees,
 * benches, and the meadow with its tulip bank. Its fixed places suit a land of 720 pixels, three
 * pictures wide, with the school in the middle at 360. Lawn, Hedge, Lane, Tree and Tulips take
 * their canvas and places from the caller, so they can be used for other scenes. Scatter.At varies
 * places and colours from the numbers it is given.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>What lies before the school: its lawn with cherry trees, the path on which pupils walk by, a meadow. Places count
/// from the left edge of the whole country.</summary>
internal static class Forecourt
{
    /// <summary>
    /// Background hands this row to Hillside.Draw too, so moving it shifts the hills' foot along
    /// with the lawn.
    /// </summary>
    public const int Top = 150;

    private const int PathTop = 186, PathBottom = 201;

    private static readonly Canvas
        Bench = Pattern.Draw("""
            .oooooooooooooooooo.
            .oLLLLLLLLLLLLLLLwo.
            .oddddddddddddddddo.
            .oLwwwwwwwwwwwwwwwo.
            oooooooooooooooooooo
            oLLLLLLLLLLLLLLLLLwo
            oddddddddddddddddddo
            .okoooooooooooooko..
            .okggggggggggggokog.
            .ooggggggggggggooog.
            """, "o=wood1 L=wood5 w=wood3 d=wood2 k=stone1 g=leaf2"),
        Cat = Pattern.Draw("""
            .o...o.....
            owo.oko....
            owwokko....
            oewwweo..o.
            owwpwwo.oko
            .owwwooooko
            .owwwwyyoko
            .owwwwyyko.
            ..ooooooo..
            """, "o=wood0 w=white k=wood3 y=wood4 e=leaf0 p=pink1"),
        Tulip = Pattern.Draw("""
            L.f.d
            Lfffd
            Lfffd
            .ffd.
            l.g..
            llg.l
            .lgll
            ..gl.
            """, "L=red3 f=red2 d=red1 g=leaf0 l=leaf1"),
        Butterfly = Pattern.Draw("ww.ww\nwwkww\n.yky.", "w=white y=gold3 k=wood1"),
        Tuft = Pattern.Draw("g..g.\ng.g.g\n.ggg.", "g=leaf2");

    /// <summary>
    /// The names on the left are the shades used in the Tulip pattern; a new shade there needs an
    /// entry in these lists as well.
    /// </summary>
    private static readonly string[] TulipColours =
    [
        "", "red3=gold3 red2=gold2 red1=gold1", "red3=pink3 red2=pink2 red1=pink1", "red3=white red2=white red1=snow0",
    ];

    /// <summary>
    /// Points count within Tree's canvas of 64 by 58. Each trunk starts at 32,53, just above the
    /// root rows 54 and 55, and the twigs branch from places along it.
    /// </summary>
    private static readonly (string Trunk, string Twigs)[] Limbs =
    [
        ("32,53 32,46 34,40 33,32", "32,45 26,40 20,34; 34,41 41,37 45,32; 26,40 26,34"),
        ("32,53 34,47 31,41 27,33", "34,46 40,42 46,34; 40,42 39,34; 30,40 21,36"),
        ("32,53 30,47 33,40 37,33", "30,46 24,42 18,35; 24,42 25,34; 34,39 44,36"),
    ];

    public static void Draw(Canvas land)
    {
        int middle = land.Width / 2;
        // The lawn gets its own part, so its rows count from Top, and a tuft at row 10 stands at
        // 160 in the land.
        Lawn(land.Part(0, Top, land.Width, land.Height - Top));
        Hedge(land, 0, land.Width, Top - 7);
        // The Grass0 box is three pixels wider and two deeper than the Turf, which leaves a shadow
        // at the right and the bottom.
        land.Fill(middle - SchoolFront.Width / 2 + 3, Background.SchoolFoot, SchoolFront.Width + 3, 8, Grass0)
            .Fill(middle - SchoolFront.Width / 2 + 3, Background.SchoolFoot, SchoolFront.Width, 6, Turf)
            .Draw(SchoolFront.Draw(), middle - SchoolFront.Width / 2, Background.SchoolFoot - SchoolFront.Foot - 1);
        // These two hedges run from 280 to 340 and from 378 to 438, and the gap between them
        // leaves room for the door and the top of the approach.
        Hedge(land, middle - 80, middle - 20, Background.SchoolFoot - 4);
        Hedge(land, middle + 18, middle + 78, Background.SchoolFoot - 4);
        Lane(land, PathTop, PathBottom);
        // The approach runs two rows into the lane and must come after it, or the lane's grassy
        // edge would cut across the way.
        Approach(land, middle);
        (int X, int Foot, int Seed)[] trees =
        [
            (24, 176, 1), (96, 180, 2), (168, 175, 3), (247, 180, 4), (473, 180, 5),
            (556, 176, 6), (630, 181, 7), (700, 175, 8),
        ];
        // The seed picks the limbs and the lean as well as the leaves. No tree stands between 247
        // and 473, which keeps the school in view, and the feet end above the lane at 186.
        foreach ((int x, int foot, int seed) in trees)
            Tree(land, x, foot, seed is 2 or 7 ? Leaves.Spring : Leaves.Cherry, seed);

        // The bench comes before the cat, whose last row, 175, then lies on the seat.
        land.Draw(Bench, 276, 171).Draw(Cat, 281, 167).Draw(Bench, 586, 172).Draw(Bench, 122, 173);
        Meadow(land);
    }

    /// <summary>Soft patches of the neighbouring greens, with tufts.</summary>
    public static void Lawn(Canvas lawn)
    {
        lawn.Each((x, y, _) =>
        {
            // Two sines bend the patches into uneven bands, and the small scattered term frays
            // their edges in steps of three pixels.
            double wave = Math.Sin(x / 19.0 + 2 * Math.Sin(y / 5.0)) + Math.Sin(y / 3.3 + x / 47.0)
                + Scatter.At(x / 3, y, 1, 10) / 22.0;
            return wave > 1.45 ? Leaf4.WithAlpha(110).Over(Leaf3) : wave < -1.05 ? Leaf2.WithAlpha(80).Over(Leaf3) : Leaf3;
        });
        for (int number = 0; number < lawn.Width / 4; number++)
            lawn.Draw(Tuft, Scatter.At(number, 1, 8, lawn.Width), 10 + Scatter.At(number, 2, 8, 70));
    }

    public static void Hedge(Canvas land, int left, int right, int y)
    {
        Canvas shrub = Pattern.Draw("""
            ..dddddd..
            .dLLLllld.
            dLLlLlllgd
            dlLlllglgd
            dlllglgggd
            dgglggggdd
            .dddddddd.
            """, "L=leaf3 l=leaf2 g=leaf1 d=leaf0");
        Canvas blooms = Pattern.Draw(".P...p\np..P..\n..p..p", "P=pink2 p=pink1");
        // Shrubs are ten pixels wide but seven apart, so they overlap into a closed hedge. From
        // 280 to 340 the last one starts at 329, since 336 + 6 would pass the end.
        for (int x = left; x + 6 < right; x += 7)
        {
            int top = y + Scatter.At(x, y, 2, 2);
            land.Draw(shrub, x, top);
            if (Scatter.At(x, y, 3, 3) == 0)
                land.Draw(blooms, x + 2, top + 1);
        }
    }

    /// <summary>A sandy lane across the picture, between two rows.</summary>
    public static void Lane(Canvas land, int from, int to)
    {
        for (int x = 0; x < land.Width; x++)
        {
            // The upper edge changes every four columns and the lower every three, so the two do
            // not run in step.
            int top = from + Scatter.At(x / 4, 1, 3, 2), bottom = to - Scatter.At(x / 3, 2, 3, 2);
            land.Fill(x, top - 1, 1, 1, Leaf2).Fill(x, top, 1, 1, Soil2).Fill(x, top + 1, 1, bottom - top, Soil3)
                .Fill(x, bottom + 1, 1, 1, Leaf4);
        }

        Canvas pebble = Pattern.Draw("cc.\nsss", "c=cream s=soil2");
        for (int number = 0; number < land.Width / 10; number++)
        {
            int x = Scatter.At(number, 3, 6, land.Width), y = from + 3 + Scatter.At(number, 4, 6, 9);
            // Words lie on the middle.
            if (Math.Abs(x - land.Width / 2) < 30)
                continue;
            if (number % 2 == 0)
                land.Draw(pebble, x, y);
            else
                land.Fill(x, y, 4, 1, Soil2);
        }
    }

    /// <summary>The way up to the door. It fans out as wide as the buttons, so that no sliver shows between them.</summary>
    private static void Approach(Canvas land, int middle)
    {
        for (int y = Background.SchoolFoot; y < PathTop + 2; y++)
        {
            int down = y - Background.SchoolFoot;
            // The cubic term is 0 for the first nine rows and then takes over: half the width is
            // 13 at the door and 13 + 14 + 27 = 54 at row 186.
            int half = 13 + down / 2 + down * down * down / 900;
            // The inner strip is a pixel shorter at each end, which leaves a dark edge on both
            // sides.
            land.Fill(middle - half, y, 2 * half, 1, Soil2).Fill(middle - half + 1, y, 2 * half - 2, 1, Soil3);
        }

        for (int stone = 0; stone < 4; stone++)
        {
            // The stones grow towards the viewer, with widths 14, 17, 20 and 23 at rows 159, 164,
            // 169 and 174.
            int width = 14 + 3 * stone, y = Background.SchoolFoot + 2 + 5 * stone;
            land.RoundBox(middle - width / 2, y, width, 4, 2, Soil2).RoundBox(middle - width / 2, y, width, 3, 2, Cream);
        }
    }

    /// <summary>A tree with a forked trunk, its shadow, and what has fallen from it.</summary>
    public static void Tree(Canvas land, int x, int foot, Leaves leaves, int seed)
    {
        land.Draw(Blank(44, 8).Ellipse(0, 0, 44, 8, Leaf2), x - 20, foot - 4);
        // The test for Cherry is part of the loop's condition, so a tree with other leaves drops
        // no petals.
        for (int petal = 0; leaves == Leaves.Cherry && petal < 26; petal++)
        {
            land.Fill(x - 26 + Scatter.At(petal, seed, 1, 54), foot - 5 + Scatter.At(petal, seed, 2, 16), 2, 1,
                petal % 3 == 0 ? Pink3 : Pink2);
        }

        (string Trunk, string Twigs) limbs = Limbs[seed % Limbs.Length];
        Canvas tree = Blank(64, 58).Fill(28, 55, 9, 1, Soil0).Fill(29, 54, 7, 1, Soil0);
        new Brush(tree, 2.3, Soil0).Draw(limbs.Trunk, 0, 0, 1);
        new Brush(tree, 1.1, Soil0).Draw(limbs.Twigs, 0, 0, 1);
        // This thinner, lighter stroke lies one pixel to the left and makes that side of the trunk
        // look lit.
        new Brush(tree, 1, Soil1).Draw(limbs.Trunk, -1, 0, 1);
        // The outline must come before the crown, so that it goes round the wood and the leaves
        // then cover it.
        tree = tree.Outlined(Wood0);
        // The lean is -1, 0 or 1. Seed 5 gives 1: the top ball moves three pixels right, the left
        // one sinks by a pixel and the right one rises by one.
        int lean = seed % 3 - 1;
        Foliage.Crown(tree, leaves, seed,
            [new(32 + 3 * lean, 14, 15, 11), new(17, 26 + lean, 13, 10), new(47, 26 - lean, 13, 10), new(32, 25, 13, 9)]);
        land.Draw(tree, x - 32, foot - 56);
    }

    /// <summary>Daisies in clumps, and tulips at the foot.</summary>
    private static void Meadow(Canvas land)
    {
        for (int clump = 0; clump < 22; clump++)
        {
            Canvas flower = Pattern.Draw(".f.\nfyf\n.fg", clump % 3 == 0 ? "f=gold2 y=gold1 g=leaf1" : "f=white y=gold2 g=leaf1");
            // With 22 clumps 33 pixels apart, the last begins at 693 plus its scatter, near the
            // right edge of 720.
            int x = clump * 33 + Scatter.At(clump, 1, 9, 20), y = PathBottom + 4 + Scatter.At(clump, 2, 9, 9);
            for (int number = 0; number < 3 + clump % 3; number++)
                land.Draw(flower, x + number * 4, y + Scatter.At(clump, number, 10, 7));
        }

        // The tulips come after the daisies, so the bank covers any that reach down into it.
        Tulips(land, BankTop);
        land.Draw(Butterfly, 292, 211).Draw(Butterfly, 446, 208).Draw(Butterfly, 560, 214);
    }

    /// <summary>A bank of leaves down to the foot of the picture, with tulips that stand colour by colour.</summary>
    public static void Tulips(Canvas land, Func<int, int> bankTop)
    {
        for (int x = 0; x < land.Width; x++)
        {
            int top = bankTop(x) + 5 + Scatter.At(x, 0, 4, 3);
            // Both fills are 30 rows long and rely on the picture's foot being near: BankTop lies
            // between 218 and 226, so they run past row 239.
            land.Fill(x, top, 1, 30, Leaf2).Fill(x, top + 7 + Scatter.At(x, 1, 4, 4), 1, 30, Leaf1);
        }

        // Each row stands seven pixels lower than the last and is drawn after it, so nearer tulips
        // cover those behind.
        for (int row = 0; row < 3; row++)
        {
            for (int step = 0; step < land.Width / 7; step++)
            {
                int x = step * 7 + row * 3 + Scatter.At(step, row, 77, 3);
                // A colour holds for 26 pixels, and each row shifts the borders nine pixels to the
                // left: at x 20, row 0 gives 20 / 26 = 0 and row 1 gives 29 / 26 = 1.
                Canvas tulip = Tulip.Recoloured(TulipColours[(x + row * 9) / 26 % TulipColours.Length]);
                // A pick of 0 leaves the place empty, which puts gaps in the rows.
                if (Scatter.At(step, row, 79, 6) > 0)
                    land.Draw(tulip, x, bankTop(x) + row * 7 + Scatter.At(step, row, 78, 3));
            }
        }
    }

    /// <summary>The bank dips below the buttons.</summary>
    private static int BankTop(int x) => (int)(222 + 4 * Math.Cos((x - 360) / 36.0));
}
