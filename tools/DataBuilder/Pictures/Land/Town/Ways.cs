/*
 * Paints roads, a lane, a railway and things afloat on the layer it is given. Car, Van, Bus and
 * Carriage call Street or Railway for their ground and then add boxes and wheels, so a change to
 * the ground shows under them too. The boats and ducks are upright pictures only and lay no water.
 * Surfaces are functions from a position to a colour, with winter mostly a second choice of colour
 * inside them.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Facilities;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land.Town;

/// <summary>Streets, the railway and the lake, with what travels on them.</summary>
public sealed class Ways(Layer lot, Season season)
{
    /// <summary>
    /// The pavement is five units wide on either side, so the roadway runs from Kerb to Last -
    /// Kerb, both included.
    /// </summary>
    private const int Kerb = 5, Last = Grid.CellUnits - 1;

    private bool IsSnowy => season == Season.Winter;

    /// <summary>
    /// The two axes are swapped here so that one set of rules serves both directions. Zebra bars
    /// cover across 6, 7, 10, 11 and so on, for along 6 to 23; without a zebra the middle line has
    /// dashes of 7 units in every 15.
    /// </summary>
    public void Street(bool isAlongX, bool hasZebra = false) => lot.Grid.Cells(1, 1, Surface.Of((a, b) =>
    {
        (int along, int across) = isAlongX ? (a, b) : (b, a);
        if (across < Kerb || across > Last - Kerb)
            return Pavement(along, across);
        bool isPainted = hasZebra ? along is > 5 and < 24 && across % 4 > 1
            : across is 14 or 15 && along % 15 < 7;
        // Paint comes before snow, so markings stay visible in winter. The snow's edge steps every
        // three units: along 0 to 2 covers one unit from the kerb, 3 to 5 two, 6 to 8 three, then
        // it starts again. That also hides the dark kerb line, which is drawn on the low side
        // only.
        return isPainted ? Stone3 : IsSnowy && Math.Min(across, Last - across) < Kerb + 1 + along / 3 % 3 ? Snow0
            : across == Kerb ? Crag0 : Asphalt(a, b);
    }));

    /// <summary>
    /// Pavement is left only in the four corners, where both coordinates are near an edge. The
    /// fixed along of 1 keeps the cross joints out, as 1 % 10 is not 0.
    /// </summary>
    public void Crossroads() => lot.Grid.Cells(1, 1, Surface.Of((a, b) =>
        Math.Min(a, Last - a) < Kerb && Math.Min(b, Last - b) < Kerb ? Pavement(1, b) : Asphalt(a, b)));

    public void Car()
    {
        Street(isAlongX: true);
        // The boxes stack by their fifth and sixth numbers, 2 to 6 and then 6 to 11, so a change
        // in the body's height must be carried on to the cabin.
        lot.Solid(Red0, grid => grid.Box(5, 7, 20, 8, 2, 6, Red3, Red2, Lamps(Red1))
            .Box(8, 7, 11, 8, 6, 11, IsSnowy ? White : Red3, Panes(Red2, 5), Panes(Red1, 7)));
        Wheels(9, 15, 21, 15);
    }

    public void Van()
    {
        Street(isAlongX: false);
        lot.Solid(Stone0, grid => grid.Box(16, 4, 8, 21, 2, 7, Stone1, Lamps(White), Stone3)
            .Box(16, 17, 8, 8, 7, 13, White, Panes(White, 7), Panes(Stone3, 7))
            .Box(17, 6, 6, 8, 7, 10, IsSnowy ? White : Wood4, Wood3, Wood2));
        Wheels(24, 9, 24, 21);
    }

    public void Bus()
    {
        Street(isAlongX: true);
        lot.Solid(Leaf0, grid => grid.Box(1, 6, 28, 9, 2, 8, White, Surface.Of((_, down) => down == 1 ? Gold2 : Leaf2),
            Lamps(Leaf1))
            .Box(1, 6, 28, 9, 8, 14, White, Panes(Cream, 5), Panes(Stone3, 8)).Box(9, 8, 8, 5, 14, 15, Stone3, Stone2, Stone1));
        Wheels(7, 15, 23, 15);
    }

    /// <summary>Two ruts with grass between them.</summary>
    public void Lane() => lot.Grid.Cells(1, 1, Surface.Of((a, b) =>
        (Math.Abs(a - 14.5) + Scatter.Soft(a, b, 3, 3, Grid.CellUnits) * 1.3) switch
        {
            < 1.4 => IsSnowy ? White : Hay0,
            < 8 => IsSnowy ? Snow0 : Scatter.At(a, b, 1, 12) == 0 ? Soil2 : Loam2,
            < 9.5 => IsSnowy ? Frost0 : Soil2,
            _ => Colour.None,
        }));

    public void LaneWithPole()
    {
        Lane();
        lot.Stand(Blank(11, 30).Fill(5, 0, 1, 30, Soil1).Fill(6, 0, 1, 30, Soil0)
            .Draw(Prop.Of("W..W....W.W\nddddddddddd\n...........\n.W.......W.\n.ddddddddd."), 0, 2), 3, 16);
    }

    /// <summary>A hedge runs behind it.</summary>
    public void Railway()
    {
        // The order of the arms matters: the rails at 10, 11, 20 and 21 are matched before the
        // sleepers, so they run over them unbroken. Sleepers fill two units of every five, and the
        // ballast fills the rest from 4 to 26.
        lot.Grid.Cells(1, 1, Surface.Of((a, b) => a switch
        {
            < 4 or > 26 => Colour.None,
            10 or 20 => IsSnowy ? Stone1 : White,
            11 or 21 => Stone0,
            > 6 and < 25 when b % 5 < 2 => Soil0,
            _ => IsSnowy ? Frost0 : Scatter.At(a, b, 2, 3) == 0 ? Crag2 : Crag3,
        }));
        // The shrubs stand at a = 3, in the strip that the track leaves without colour.
        foreach ((int b, int width) in new[] { (4, 15), (13, 20), (23, 14) })
            lot.Stand(WildPlants.Shrub(width, b, season), 3, b);
    }

    public void Carriage(bool isFirst)
    {
        // The wheels go down before the body here, unlike on the road vehicles, so the body comes
        // over them. Only the first carriage has lamps on its end face.
        Railway();
        Wheels(21, 6, 21, 24);
        lot.Solid(Red0, grid => grid.Box(10, 1, 11, 28, 3, 9, Red2, isFirst ? Lamps(Red2) : Red0, Red1)
            .Box(10, 1, 11, 28, 9, 16, IsSnowy ? White : Stone2, Panes(Honey, 5), Panes(Wood5, 5))
            .Box(12, 3, 7, 24, 16, 17, IsSnowy ? White : Stone3, Stone2, Stone1));
    }

    /// <summary>On the ice somebody fishes through a hole instead.</summary>
    public void SailingBoat() => lot.Stand(IsSnowy ? IceHut : Prop.Of("""
        ...........dRR..........
        ...........dRRR.........
        ..........tdt...........
        .........tWdWt..........
        .........tWdWWt.........
        ........tWWdWWWt........
        ........tWWdWWWwt.......
        .......tWWWdRRRRt.......
        .......tWWwdRRRRrt......
        ......tWWWwdWWWWwt......
        ......tWWWwdWWWWwwt.....
        .....tWWWWwdRRRRRrt.....
        .....tWWWwwdRRRRRrrt....
        ....tWWWWwwdWWWWWwwt....
        ...tWWWWwwwdWWWWwwwwt...
        ...ttttttttdttttttttt...
        .nn........d............
        .nWnnnnnnnndnnnnnnnnnn..
        ..nWWFFFFFFFFFFFFFFWWn..
        ..nBWWWWWWWWWWWWWWWwbn..
        .UUnBBBBBBBBBBBbbbbbnUU.
        U..UnnnnnnnnnnnnnnnnU..U
        .....UUUuuuuuuuUUU......
        """), 20, 20);

    /// <summary>
    /// The winter hut is mirrored so that the two boat letters still give different pictures on the
    /// ice.
    /// </summary>
    public void RowingBoat() => lot.Stand(IsSnowy ? IceHut.Mirrored() : Prop.Of("""
        ..................ddd....
        .........ooo....dd...W...
        ........oYYYo..d.....W...
        .......oYYYYyod......W...
        ........oxxxod.......W...
        .......onBBnx........W...
        ..oooooonBBbnooooo...W...
        ooFeeeeenBbbneeeeFo..W...
        oFFFFFFFFFFFFFFFFfo..W...
        .offfffffffffffeeo..UrU..
        UUoeeeeeeeeeeeeeoUU..U...
        ..UoooooooooooooU........
        ....UUUuuuuuUU...........
        """), 19, 19);

    public void Ducks()
    {
        Canvas duckling = Prop.Of(".YY...\nOYY..Y\n.YYYYy\nUUyyyU");
        lot.Stand(Prop.Of("..ttt......\n.tWWWt.....\nOOkWWt...tt\n..tWWttttWt\n.tWWWWWwwwt\n.tWWwwwwwt.\nUUtttttttUU"), 10, 20)
            .Stand(duckling, 17, 16).Stand(duckling, 22, 14);
    }

    private static Canvas IceHut => Prop.Of("""
        .....qqqq...........
        ...qqWWWWqq.........
        ..qWWRRRRrrq........
        .qQRRRRRRrrrq.......
        .qRRRqqRRrrrq.......
        qQRRqooqRrrrrq......
        qRRRqooqRrrrrq.WWWW.
        qRRRqooqRrrrrqWuuuuW
        .qqqqqqqqqqqq..WWWW.
        """);

    /// <summary>
    /// Glass fills rows 1 to 4, with a post of the body's colour at each multiple of step: a step
    /// of 5 gives posts at 0, 5 and 10 with panes four wide between them.
    /// </summary>
    private static Surface Panes(Colour body, int step) =>
        Surface.Of((across, down) => down is > 0 and < 5 && across % step != 0 ? down == 1 ? Water3 : Water0 : body);

    /// <summary>
    /// The or belongs to the pattern and not to the &amp;&amp; before it, so columns 1, 2, 5 and 6
    /// light up in row 1 only.
    /// </summary>
    private static Surface Lamps(Colour body) =>
        Surface.Of((across, down) => down == 1 && across is 1 or 2 or 5 or 6 ? Gold3 : down == 3 ? Stone2 : body);

    private static Colour Asphalt(int a, int b) => Scatter.At(a, b, 5, 25) == 0 ? Crag2 : Crag1;

    /// <summary>
    /// The border falls on the high side of both strips: on the inner edge at Kerb - 1 and on the
    /// outer edge at Last. Snow hides the joints that otherwise come every ten units.
    /// </summary>
    private Colour Pavement(int along, int across) => IsSnowy ? across is Kerb - 1 or Last ? Snow0 : White
        : across is Kerb - 1 or Last || along % 10 == 0 ? Stone2 : Stone3;

    /// <summary>
    /// Takes ground positions on the near side of the body: the car's box starts at b = 7 and is 8
    /// deep, so its wheels have b = 15. Move them along with the box.
    /// </summary>
    private void Wheels(int firstA, int firstB, int secondA, int secondB)
    {
        Canvas wheel = Prop.Of(".kk.\nkSSk\nkSsk\n.kk.");
        lot.Stand(wheel, firstA, firstB).Stand(wheel, secondA, secondB);
    }
}
