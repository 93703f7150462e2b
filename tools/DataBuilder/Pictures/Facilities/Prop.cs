using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>Small things in and round the facilities, written in letters that mean the same everywhere.</summary>
public static class Prop
{
    /// <summary>A line for each family of colours, from dark to light.</summary>
    private const string Key = "o=wood0 d=wood1 e=wood2 f=wood3 O=wood4 F=wood5 j=honey c=cream "
        + "k=soot t=stone0 s=stone1 S=stone2 w=stone3 W=white "
        + "q=red0 r=red1 R=red2 Q=red3 "
        + "h=leaf0 g=leaf1 G=leaf2 H=leaf3 L=leaf4 "
        + "n=navy b=blue1 B=blue2 N=blue3 "
        + "z=gold0 y=gold1 Y=gold2 Z=gold3 "
        + "u=water0 v=water1 V=water2 U=water3 "
        + "i=violet0 m=violet1 M=violet2 p=pink1 P=pink2 X=skin1 x=skin2 ";

    public static Canvas Plant => Of("""
        ...hh.h...
        .hhHGhGh..
        hHHhGGHGh.
        hGHGhHGggh
        .hGGGGghgh
        hHGhGggh..
        .hhqqqqh..
        ..qRRRrq..
        ..qRRrrq..
        ...qqqq...
        """);

    public static Canvas Clock => Of("""
        ..ddd..
        .dWWWd.
        dWWkWWd
        dWWkkWd
        dWWWWWd
        .dWWWd.
        ..ddd..
        """);

    public static Canvas Bucket => Of("""
        ..nnn..
        .nUVVn.
        nNVVvBn
        nNNBBbn
        nNBBBbn
        .nBBbn.
        ..nnn..
        """);

    public static Canvas Basketball => Of("""
        ...ooooo...
        ..oOjoOOo..
        .oojjoOOoo.
        oOjoOoOoOfo
        oOOoOoOoOfo
        ooooooooooo
        oOOoOoOoffo
        oOOoOoOoffo
        .ooOOoffoo.
        ..oOfoffo..
        ...ooooo...
        """);

    /// <summary>Draws rows of letters; further entries of a key change or add letters.</summary>
    public static Canvas Of(string rows, string key = "") => Pattern.Draw(rows, Key + key);

    public static Surface Bricks(Colour brick, Colour light, Colour joint) => Surface.Of((across, down) =>
    {
        int along = across + down / 3 % 2 * 2;
        return down % 3 == 2 || along % 5 == 4 ? joint : Scatter.At(along / 5, down / 3, 3, 3) == 0 ? light : brick;
    });

    /// <summary>Grey slabs within a kerb, which stand out from the paths, on one cell whose box begins at a row.</summary>
    public static void Paving(Canvas picture, int cellY) => new Grid(picture, 0, cellY).Cells(1, 1, Surface.Of((a, b) =>
        Land.Tiles.Distance(Land.Joins.None, a, b) switch
        {
            0 => Crag1,
            1 or 2 => Stone3,
            _ => a % 8 == 2 || b % 8 == 2 ? Crag2 : ((a + 5) / 8 + (b + 5) / 8) % 2 == 0 ? Crag3 : Stone2,
        }));
}
