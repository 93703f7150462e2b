/*
 * Paints the gate for two directions from one set of drawing code. Draw makes the threshold and
 * the two sides, and for the second direction mirrors each finished picture and swaps the sides'
 * places. Side builds a pillar, a stub of wall, a wing and a lamp on one layer, in an order that
 * depends on which side is nearer. The light is settled before mirroring, by giving the two
 * visible faces each other's colours.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>The school gate: two brick pillars with lamps, each with a stub of wall and an open iron wing.</summary>
public static class Gate
{
    private const int Height = 28;

    [Sheet("bill", 9, 10)]
    internal static void Draw(Canvas sheet, int number)
    {
        // The second gate is the mirror of the first, but the light stays on the left.
        bool isMirrored = number == 10;
        Canvas threshold = Blank(90, 44);
        Threshold(threshold);
        // The near pillar stands 44 units further along a, which puts it 22 pixels lower; the cuts
        // start at -30 and -8 to make up for that, so both pillars sit equally high in pieces of
        // one size.
        Canvas far = Side(isFar: true, isMirrored).Cut(0, -30, 44, 54), near = Side(isFar: false, isMirrored).Cut(46, -8, 44, 54);
        // Mirroring swaps left and right, so the near side then belongs in the first place and the
        // far side in the second.
        sheet.Draw(isMirrored ? threshold.Mirrored() : threshold, 0, 0)
            .Draw(isMirrored ? near.Mirrored() : far, 90, 0).Draw(isMirrored ? far.Mirrored() : near, 134, 0);
    }

    private static Layer Side(bool isFar, bool isMirrored)
    {
        // The face along a ends up on the other side once the picture is mirrored. It therefore
        // gets the shaded bricks beforehand, and the stone parts follow the same swap.
        Surface lit = Prop.Bricks(Skin1, Red2, Soil1), shaded = Prop.Bricks(Skin0, Soil1, Soil0);
        (Surface front, Surface side) = isMirrored ? (shaded, lit) : (lit, shaded);
        (Colour stoneFront, Colour stoneSide) = isMirrored ? (Stone1, Stone3) : (Stone3, Stone1);
        (int pillar, int stub) = isFar ? (4, -3) : (48, 56);
        Canvas face = Blank(8, Height).Each((x, y, _) => front[x, y]).Draw(isFar ? NamePlate() : Bell(), 1, 3);
        var layer = new Layer(0, 0);
        // What lies further back must be drawn first. The far stub starts at a = -3, behind its
        // pillar at 4, and the near stub at 56, in front of its pillar at 48. The wing takes the
        // opposite turn on each side.
        if (isFar)
            Stub();
        else
            layer.AlongB(Wing(), pillar + 2, 16);
        layer.Solid(Wood0, grid => grid.Box(pillar, 16, 8, 8, 0, Height, Stone3, face, side)
            .Box(pillar, 16, 8, 8, 0, 3, Colour.None, stoneFront, stoneSide)
            .Box(pillar - 1, 15, 10, 10, Height - 1, Height + 1, White, stoneFront, stoneSide));
        if (isFar)
            layer.AlongB(Wing(), pillar + 8, 16);
        else
            Stub();
        return layer.Stand(Prop.Of("""
            ...hh...
            ..hGgh..
            .hGGggh.
            hhhhhhhh
            .hWWZYh.
            .hWZZYh.
            .hZZYYh.
            ..hZYh..
            ..hhhh..
            ...hh...
            ..hggh..
            """), pillar + 4, 20, Height);

        void Stub() => layer.Solid(Wood0, grid => grid.Box(stub, 18, 7, 4, 0, 13, Stone3, front, side)
            .Box(stub, 18, 7, 4, 13, 14, White, stoneFront, stoneSide));
    }

    /// <summary>Bars with gilded tips, rising towards the free end.</summary>
    private static Canvas Wing()
    {
        Canvas wing = Blank(15, 24);
        // Each bar begins one pixel higher than the last and is one longer, so they all end on the
        // same row. The bar at x = 2 covers rows 6 to 22, the one at x = 14 rows 2 to 22, with its
        // tip in rows 0 and 1.
        for (int x = 2; x < wing.Width; x += 3)
            wing.Fill(x, 6 - x / 3, 1, 17 + x / 3, Leaf0).Fill(x, 4 - x / 3, 1, 2, Gold2);
        return wing.Fill(0, 9, 15, 1, Leaf0).Fill(0, 18, 15, 1, Leaf0).Fill(0, 21, 15, 2, Leaf0).Fill(7, 12, 3, 3, Gold1);
    }

    private static Canvas NamePlate() => Prop.Of("""
        dddddd
        dccccd
        dckkcd
        dcckcd
        dccccd
        dckkcd
        dckccd
        dccccd
        dckkcd
        dckkcd
        dccccd
        dcckcd
        dckkcd
        dccccd
        dddddd
        """);

    private static Canvas Bell() => Prop.Of("hhhhhh\nhhYYhh\nhYZYyh\nhYYYyh\nhYYYyh\nYYYYyy\nhhyyhh\nhhhhhh");

    /// <summary>Setts within a kerb, with a golden bell in the middle.</summary>
    private static void Threshold(Canvas picture)
    {
        new Grid(picture, 0, 0).Cells(2, 1, Surface.Of((a, b) =>
        {
            // Every second course is shifted by 4, half a sett. Its joints fall at a = 3, 11 and
            // so on, instead of 7 and 15.
            int along = a + b / 5 % 2 * 4;
            if (a is < 2 or > 57 || b is < 2 or > 27)
                return Stone2;
            return b % 5 == 4 || along % 8 == 7 ? Soil2 : Scatter.At(along / 8, b / 5, 1, 3) == 0 ? Blush : Soil3;
        }));
        picture.Ellipse(32, 15, 26, 14, Stone1).Ellipse(33, 16, 24, 12, Stone3).Ellipse(35, 17, 20, 10, Leaf1)
            .Draw(Prop.Of("...YY...\n..ZYYy..\n.ZYYYYy.\n.ZYYYYy.\nYYYYYyyy\n...yy..."), 41, 19);
    }
}
