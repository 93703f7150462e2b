/*
 * Builds the emblem in several sizes, and the cherry spray that goes with it. Badge paints sky,
 * hill and bell on a square and then cuts the disc and its rim out of it in one last pass. Most
 * measures there are shares of the size, but the choice of bell, the gap beside it and the trees
 * depend on whether the size is Large. Medal and Spray stand alone and are put together from
 * letter patterns.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>The school's emblem: a green hill under a small gold bell.</summary>
public static class Emblem
{
    /// <summary>The badge that sits on the title's letters, and the one of the start screen.</summary>
    public const int Small = 36, Large = 54;

    /// <summary>
    /// In these patterns a letter stands for the colour named after the drawing, and the dots are
    /// left clear. They are kept and drawn again for each badge or spray.
    /// </summary>
    private static readonly Canvas
        SmallBell = Pattern.Draw("""
            ......oo......
            .....oyyo.....
            ....oooooo....
            ...oYYyyygo...
            ..oYwYyyyygo..
            ..oYwyyyyygo..
            ..oYYyyyyygo..
            ..oYYyyyyygo..
            .oYYyyyyyyggo.
            oYYyyyyyyyyggo
            oggggggggggggo
            .oooooyyooooo.
            ......oo......
            """, "o=wood0 y=gold2 Y=gold3 w=white g=gold1"),
        Ringing = Pattern.Draw("""
            .w...
            w...w
            w..w.
            w..w.
            w..w.
            w...w
            .w...
            """, "w=white"),
        Blossom = Pattern.Draw("""
            ....oo.oo....
            ...oPPoPpo...
            .oooPPPppooo.
            oPPPoPPpoPppo
            .oPPPprpPppo.
            oPPPpryrppppo
            .ooopprppooo.
            ..oPPpoppppo.
            ..oPppopppo..
            ..opoo.oopo..
            ...o.....o...
            """, "o=pink0 P=pink3 p=pink2 r=pink1 y=gold2"),
        Bud = Pattern.Draw("..o.o..\n.oPoPo.\noPPrPpo\n.oryro.\noPprppo\n.opopo.\n..o.o..",
            "o=pink0 P=pink3 p=pink2 r=pink1 y=gold2"),
        Leaf = Pattern.Draw("oooo....\noLLloo..\n.oLgllo.\n.olLgllo\n..oollgo\n....ooo.", "o=leaf0 L=leaf4 l=leaf3 g=leaf1");

    /// <summary>A round badge in a golden rim: the bell rings in the sky over the hill.</summary>
    public static Canvas Badge(int size)
    {
        // The lighter ellipse makes a glow in the sky behind the bell, so it has to come before
        // both hill and bell.
        Canvas view = Blank(size, size).Fill(Blue1).Ellipse(size * 0.2, size * 0.12, size * 0.6, size * 0.6, Blue2);
        Hill(view, size);
        Canvas bell = size == Large ? Bell() : SmallBell;
        // Adding 1 rounds an odd remainder up: at 54 the bell of 21 starts at 34 / 2 = 17, at 36
        // the one of 14 at 23 / 2 = 11. With a top of 7 or 5, the bell ends just above the hill's
        // crest.
        int left = (size - bell.Width + 1) / 2, top = size / 7;
        // The marks are five pixels wide. A gap of 5 sets them right beside the large bell; a gap
        // of 4 lets them overlap the small one by a column, which is clear there.
        int gap = size == Large ? 5 : 4;
        view.Draw(bell, left, top).Draw(Ringing, left - gap, top + bell.Height / 3 - 1)
            .Draw(Ringing.Mirrored(), left + bell.Width + gap - Ringing.Width, top + bell.Height / 3 - 1);
        return view.Each((x, y, inside) =>
        {
            // Half a pixel is added to measure from pixel centres, which keeps the disc even on
            // both sides.
            double across = x + 0.5 - size / 2.0, down = y + 0.5 - size / 2.0;
            double depth = size / 2.0 - Math.Sqrt(across * across + down * down);
            // The sum is smallest at the upper left and largest at the lower right. At size 36 the
            // limits are -19.8 and 12.6, so the dark arc is longer than the light one.
            Colour rim = across + down < -size * 0.55 ? Gold3 : across + down > size * 0.35 ? Gold1 : Gold2;
            // The first arm that fits wins, so the limits must rise. At size 36, row 17, the
            // depths from the left edge are about 0.5, 1.5, 2.5, 3.5 and 4.5: dark line, two
            // pixels of rim, dark line, then the view.
            return depth switch { < 0 => Colour.None, < 1.1 => Wood0, < 3.1 => rim, < 4.1 => Wood0, _ => inside };
        });
    }

    /// <summary>The badge at 19 pixels, for the top bar and the newspaper.</summary>
    public static Canvas Medal() => Icon.Lined("""
        .....YYYYYyy.....
        ...YYwnnnnnyyy...
        ..Ywnnbbybbnnyg..
        .YwnbbbYyybbbnyg.
        .YnbbbYwyygbbbng.
        YYnbwbYwyygbwbngg
        YnbwbbYYyygbbwbng
        YnbwbYYyyyggbwbng
        Ynbbbgggggggbbbng
        ynbbbbbbYbbbbbbng
        ynbbbNNNMMMMbbbng
        yynNNNMMMMMMLLngg
        .yjNMMMMcMMLLLjg.
        .yyjMMMcMMLLLjgg.
        ..ygjjMccLLjjgg..
        ...gggjjjjjggg...
        .....ggggggg.....
        """);

    /// <summary>A spray of cherry blossom that grows to the left, 36 by 20 pixels.</summary>
    public static Canvas Spray() => Blank(36, 20)
        .Draw(Leaf, 0, 11).Draw(Leaf, 13, 3).Draw(Leaf.Mirrored(), 27, 0)
        .Draw(Bud, 6, 10).Draw(Blossom, 11, 8).Draw(Blossom, 22, 4).Draw(Bud, 21, 13).Draw(Bud, 28, 13);

    public static Canvas Bell() => Pattern.Draw("""
        ..........ooo........
        .........oyyyo.......
        .........oyoyo.......
        ........oooyooo......
        ......ooYYyyygoo.....
        .....oYYwyyyyygo.....
        ....oYYwwyyyyyygo....
        ....oYYwyyyyyyygo....
        ....oYYwyyyyyyygo....
        ....oYYyyyyyyyygo....
        ....oYYyyyyyyyygo....
        ....oYYyyyyyyyygo....
        ...oYYYyyyyyyyyggo...
        ...oYYyyyyyyyyyggo...
        ..oYYYyyyyyyyyyyggo..
        .oYYYyyyyyyyyyyyyggo.
        oYYYyyyyyyyyyyyyyyggo
        ogggggggggggggggggggo
        .ooooooooYyyooooooooo
        ........oyyygo.......
        .........oooo........
        """, "o=wood0 y=gold2 Y=gold3 w=white g=gold1");

    /// <summary>A round hill, light where it looks up to the left, with a path that winds to the top.</summary>
    private static void Hill(Canvas view, int size)
    {
        double top = size * 0.56;
        // Each ellipse starts slightly lower than the one it covers, which leaves a thin dark
        // crest and a light edge under it.
        view.Ellipse(size * 0.5, top + 1, size * 0.7, size * 0.6, Leaf1).Ellipse(0, top - 1, size, size * 0.9, Leaf0)
            .Ellipse(0, top, size, size * 0.9, Leaf2).Ellipse(size * 0.02, top, size * 0.82, size * 0.7, Leaf4)
            .Ellipse(size * 0.02, top + 1.5, size * 0.84, size * 0.7, Leaf3);
        for (int y = (int)top + 1; y < size; y++)
        {
            double down = y - top;
            int width = 2 + (int)(down / 3);
            // Dividing by the size gives the path the same bends in both badges. It widens and
            // swings further on its way down: at size 36, row 21 has width 2 and starts at 17, row
            // 30 has width 5 and starts at 16.
            int left = (int)(size / 2.0 + Math.Sin(down * 24 / size) * (1.5 + down / 4) - width / 2.0);
            view.Fill(left, y, width, 1, Cream).Fill(left + width, y, 1, 1, Soil2);
        }

        if (size != Large)
            return;
        // The trees stand at plain pixel places that suit a badge of 54, hence the return above
        // for other sizes.
        Canvas tree = Pattern.Draw(".ooooo.\noLLlllo\noLllllo\nollllgo\n.oggoo.\n..ott..\n...tt..",
            "o=leaf0 L=leaf3 l=leaf2 g=leaf1 t=soil0");
        Canvas cherry = tree.Recoloured("leaf0=pink0 leaf1=pink1 leaf2=pink2 leaf3=pink3");
        view.Draw(tree, 10, 31).Draw(cherry, 15, 35).Draw(cherry, 37, 30).Draw(tree, 33, 35);
    }
}
