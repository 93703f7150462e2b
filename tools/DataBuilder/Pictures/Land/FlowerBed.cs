/*
 * Draws a flower bed in layers that must keep their order: stone box, rim, sunken soil, then snow
 * or leaves, and the flowers last. The season picks both the cover and the kind of flower, and the
 * flower's number varies its colour or kind. Tulip can also be called by itself, for a single
 * flower.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>A bed of six flowers within a stone border, two pixels high. Straw cones and cabbages stand in the snow.</summary>
public static class FlowerBed
{
    private const int Rise = 2;

    private static readonly string[] Tulips =
        ["a=red1 b=red2", "a=gold1 b=gold2", "a=pink1 b=pink2", "a=white b=white", "a=violet1 b=violet2"];

    public static void Draw(Canvas picture, Season season)
    {
        // The origin lies Rise pixels lower, which leaves room above for the raised top.
        var grid = new Grid(picture, 0, Rise);
        grid.Box(0, 0, 30, 30, 0, Rise, Stone3, Stone1, Stone0);
        // Joints must run across the rim, so they are counted along b on the two sides at low and
        // high a, and along a elsewhere.
        grid.Floor(0, 0, 30, 30, Surface.Of((a, b) => (a < 3 || a > 27 ? b : a) % 7 == 6 ? Stone2 : Stone3), Rise);
        // The soil covers units 3 to 27 of the stone and lies one pixel lower, which leaves a rim
        // of stone.
        grid.Floor(3, 3, 25, 25, Surface.Of((a, b) => a == 0 || b == 0 ? Soil0 : a % 7 == 6 ? Soil0 : Soil1), Rise - 1);
        if (season == Season.Winter)
        {
            // Where the noise is -0.45 or less nothing is painted, and soil or stone shows through
            // the snow.
            grid.Floor(1, 1, 27, 27, Surface.Of((a, b) => Scatter.Soft(a, b, 7, 5, 30) switch
            {
                > -0.1 => White,
                > -0.45 => Frost0,
                _ => Colour.None,
            }), Rise);
        }
        else
        {
            // Leaves cover most of the soil.
            grid.Floor(3, 3, 24, 24, Surface.Of((a, b) => Scatter.Soft(a, b, 3, 3, 30) switch
            {
                > 0.45 => Leaf2,
                > -0.25 => Leaf1,
                _ => Colour.None,
            }), Rise);
        }

        for (int b = 0; b < 2; b++)
        {
            for (int a = 0; a < 3; a++)
            {
                (int x, int y) = grid.At(10 + a * 7, 11 + b * 11, Rise);
                // Numbers run from 0 to 5, three to a row. The flower is centred on its point, and
                // its lowest row lies one pixel below it.
                Canvas flower = Flower(season, b * 3 + a);
                picture.Draw(flower, x - flower.Width / 2, y - flower.Height + 2);
            }
        }
    }

    /// <summary>
    /// Even numbers in winter are cones and odd ones cabbages; with three to a row they alternate
    /// in both directions. The arm with the condition must stand before the plain winter arm.
    /// Autumn colours repeat after three, so both rows match. Any season not named gets tulips.
    /// </summary>
    private static Canvas Flower(Season season, int number) => season switch
    {
        Season.Summer => Pattern.Draw("""
            ..yyy..
            .ywwwy.
            ywWWWwy
            ywWWWwy
            .ywwwy.
            ..yyy..
            .g.g...
            .ggg.g.
            ...ggg.
            ...g...
            """, "y=gold2 w=gold1 W=wood2 g=leaf0"),
        Season.Autumn => Pattern.Draw("""
            .v.v.v.
            vVVVVVv
            .VyyyV.
            vVyyyVv
            .vVVVv.
            ..v.v..
            ...g...
            .g.g.g.
            ..ggg..
            ...g...
            """, "y=gold2 g=leaf0 " + (number % 3) switch
        {
            0 => "v=pink1 V=pink2",
            1 => "v=pink2 V=white",
            _ => "v=violet1 V=violet2"
        }),
        Season.Winter when number % 2 == 0 => Pattern.Draw("""
            ....w....
            ...wwf...
            ...wwf...
            ..owsfo..
            ..ohsdo..
            ..ohsdo..
            .ohhsddo.
            .ohshsdo.
            ohhshsddo
            ohshsdsdo
            .wwfwwff.
            """, "o=gold0 w=white f=frost0 h=honey s=straw d=gold1"),
        Season.Winter => Pattern.Draw("""
            ..owwo...
            .owwwwfo.
            ogpwPpfgo
            oGvppvvgo
            .oGGvggo.
            ..ooooo..
            """, "o=leaf0 w=white f=frost0 g=leaf1 G=leaf2 p=pink1 P=pink2 v=violet1"),
        _ => Tulip(number),
    };

    /// <summary>
    /// The number must not be negative. It wraps round the five colour pairs, so tulip 5 is red
    /// again like tulip 0.
    /// </summary>
    public static Canvas Tulip(int number) => Pattern.Draw("""
        .o.o.o.
        oboboao
        obbbaao
        obbbaao
        .obaao.
        ..ogo..
        o.ogo.o
        gogggog
        .oggGo.
        ..ogo..
        """, "o=leaf0 g=leaf1 G=leaf2 " + Tulips[number % Tulips.Length]);
}
