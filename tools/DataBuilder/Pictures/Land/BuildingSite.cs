using DataBuilder.Kit;
using DataBuilder.Pictures.Facilities;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>Three stages of building on one cell: marked out, half walled, nearly done. The game repeats them on every cell of a
/// large facility, so each stands open to the viewer like the rooms that come of it, and ends in bare earth.</summary>
public static class BuildingSite
{
    private const int Side = Grid.CellUnits;

    private static Canvas SandWithShovel => Prop.Of("""
        ..............ddd...
        .............dffed..
        .............dd.dd..
        .............dfed...
        ............dfed....
        ............dfed....
        ......ooo..dfed.....
        ....oocccodfed......
        ...occccDttttt......
        ..occcDDDtwwSt......
        .occcDDDDtwSSto.....
        .occDDDDDDtSsSSoo...
        occDDDDDDDDsSSSSSo..
        oDDDDDDssssSSSSSSSo.
        .oossssssSSSSSSSoo..
        ...oooooooooooooo...
        """, "o=soil0 c=butter D=dune s=soil3 S=soil2 w=stone3 t=stone0");

    private static Canvas Peg => Prop.Of("OFo\nffo\nffo\nffo\nffo\nffo\nffo\nffo\n.o.", "o=wood1");

    private static Canvas Sign => Prop.Of("""
        ooooooooooo
        oYYkkYYkkYo
        oYkkYYkkYYo
        okkYYkkYYko
        okYYkkYYkko
        ooooooooooo
        .oeo...oeo.
        .oeo...oeo.
        .oeo...oeo.
        """, "k=wood0");

    private static Canvas Ladder => Prop.Of("""
        ......fo..fo
        ......fo..fo
        .....fojjjfo
        .....fo..fo.
        .....fo..fo.
        ....fojjjfo.
        ....fo..fo..
        ....fo..fo..
        ...fojjjfo..
        ...fo..fo...
        ...fo..fo...
        ..fojjjfo...
        ..fo..fo....
        ..fo..fo....
        .fojjjfo....
        .fo..fo.....
        .fo..fo.....
        fojjjfo.....
        fo..fo......
        fo..fo......
        """, "o=wood1 f=wood4");

    private static Canvas Cement => Prop.Of("""
        ...........ff...
        ..........ffo...
        ...ttttt.oStttt.
        .ttwwwSStSStSSSt
        tnwwwSSSSSSSSsnt
        tBnnSSSSSssnnnbt
        tBBBnnnnnnnbbbbt
        .tBBBBBBbbbbbbt.
        ..tttttttttttt..
        """);

    private static Canvas Sack => Prop.Of("""
        ..ttttt.tt.
        .tWWWwwtWSt
        tWWWWWwwwSt
        tWWbbbbwwSt
        tWWbbbbwSSt
        tWWWwwwwSSt
        .tttttttttt
        """);

    private static Canvas PaintPots => Prop.Of("""
        .............oo.......
        ............oFo.......
        ...ttttt...oFot.......
        ..tRRRRRt.oFotWWt.....
        .tRRQQRRRttqttttWt....
        .tWRRRRRStUqVVVVVUt...
        .tWttRttStVVUUVVVVt...
        .tWwwRwSStWVVVVVVSt...
        .tWwwRwSStWtttVttSt...
        .tWwwwwSStWWwwVwSSt...
        ..tttwStt.tWwwwwSSt...
        ....ttt...tWwwwwSSt...
        ...........ttwwStt....
        .............ttt......
        """);

    [Sheet("other", 7)]
    internal static void Draw(Canvas sheet)
    {
        MarkedOut(sheet.Part(0, 0, 60, 41));
        HalfWalled(sheet.Part(0, 41, 60, 47));
        NearlyDone(sheet.Part(0, 88, 60, 55));
    }

    /// <summary>Four pegs with a line round them, sand with a shovel in it, and a sign.</summary>
    private static void MarkedOut(Canvas picture)
    {
        Layer site = Earth(picture);
        site.AlongA(Line(), 4, 3).AlongB(Line(), 3, 26).Stand(Peg, 3, 3)
            .Stand(SandWithShovel, 13, 19).Stand(Sign, 25, 13)
            .AlongB(Line(), 27, 26).AlongA(Line(), 4, 27).Stand(Peg, 27, 3).Stand(Peg, 3, 27).Stand(Peg, 27, 27);
        site.DrawOn(picture);
    }

    /// <summary>Walls of brick rise from the far corner; a ladder leans on them, and cement is ready.</summary>
    private static void HalfWalled(Canvas picture)
    {
        Layer site = Earth(picture);
        site.Walls(Bricks(column => column < 6 ? 2 : 3), Bricks(column => 3 - column / 10)).Stand(Ladder, 7, 18).Stand(Sack, 21, 6).Stand(Cement, 18, 20);
        site.DrawOn(picture);
    }

    /// <summary>The walls stand, one of them plastered and half painted; a tarpaulin keeps the rain off, and the last boards of
    /// the floor are missing.</summary>
    private static void NearlyDone(Canvas picture)
    {
        Layer site = Earth(picture);
        site.Grid.Floor(1, 1, Side - 2, Side - 2, Surface.Of((a, b) =>
            b > 20 + b / 5 % 2 * 3 - a / 12 * 3 ? Colour.None : b % 5 == 4 ? Soil2 : Wood5));
        Canvas left = Bricks(_ => 4);
        for (int x = 0; x < 22; x++)
            left.Fill(x, 1, 1, 17, Paper);
        for (int x = 0; x < 14; x++)
            left.Fill(x, 3 + x / 12, 1, x < 11 ? 15 : 17 - x - x % 2 * 3, Patina1);
        site.Walls(left, Bricks(_ => 4).DrawWindow(18, 5)).AlongB(Tarpaulin(8, Blue1, Blue2).Mirrored(), 0, 8)
            .AlongA(Tarpaulin(19, Blue2, Blue3), 0, 0).Stand(PaintPots, 12, 20);
        site.DrawOn(picture);
    }

    /// <summary>Trodden earth, which joins that of the next cell.</summary>
    private static Layer Earth(Canvas picture)
    {
        var site = new Layer(0, picture.Height - Grid.CellHeight);
        site.Grid.Cells(1, 1, Surface.Of((a, b) => Scatter.Soft(a, b, 4, 5, 30) switch
        {
            > 0.35 => Dune,
            < -0.45 => Loam2,
            _ => Scatter.At(a / 2, b / 2, 3, 23) == 0 ? Soil2 : Soil3,
        }));
        return site;
    }

    /// <summary>A red and white line that sags between two pegs.</summary>
    private static Canvas Line()
    {
        const int Length = 23;
        Canvas line = Blank(Length, 9);
        for (int x = 0; x < Length; x++)
            line[x, 2 + x * (Length - 1 - x) / 60] = x / 3 % 2 == 0 ? Red2 : White;
        return line;
    }

    /// <summary>A wall of brick, so many courses high in each column, under a dark line.</summary>
    private static Canvas Bricks(Func<int, int> courses) => Blank(Side, RoomWalls.Height).Each((x, y, _) =>
    {
        const int Course = 4, Length = 8;
        int up = RoomWalls.Height - 1 - y, top = courses(x) * Course;
        int along = x + up / Course % 2 * Length / 2;
        bool isEnd = x > 0 && courses(x - 1) * Course < up || x < Side - 1 && courses(x + 1) * Course < up;
        return up > top + 1 ? Colour.None : up == top + 1 || isEnd ? Skin0 : up == top ? Skin2
            : up % Course == Course - 1 || along % Length == 0 ? Sand0 : up % Course == 0 ? Brick0 : Brick1;
    });

    /// <summary>A sheet that hangs over the top of a wall, seen as far as it hangs down on this side.</summary>
    private static Canvas Tarpaulin(int length, Colour cloth, Colour fold) => Blank(length, 20).Each((x, y, _) =>
    {
        int hem = 11 + (x + 1) % 7 / 3 - (x == length - 1 ? 2 : 0);
        return y > hem ? Colour.None : y == hem || y == 0 || x == length - 1 ? Navy : y < 3 ? Blue3
            : (x + y / 3) % 7 < 2 ? fold : cloth;
    });
}
