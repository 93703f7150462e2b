using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;

namespace DataBuilder.Pictures.People;

/// <summary>A boy and a girl in bathing caps. In the pool they stand for everybody who swims.</summary>
internal static class Swimmers
{
    private const int Width = 23, Height = 20;

    /// <summary>One arm reaches out of the water; then both paddle, and the mouth gasps for air.</summary>
    private const string Strokes = """
        ....aaaaaa......ss. ...................
        ..aAAAawaaab...ssss ....aaaaaa.........
        .aAAAaawaaaab..ssz. ..aAAAawaaab.......
        .aAaaaawaaaab..sz.. .aAAAaawaaaab......
        .bbbbbbbbbbbb.ssz.. .aAaaaawaaaab......
        .hhzzzzzzzzzh.sz... .bbbbbbbbbbbb......
        .hzsssesssess.sz... .hhzzzzzzzzzh......
        .szsssesssessosz... .hzssessssess......
        .zzccssssssccssz... .szsesessesez......
        ..zssssmmsssosz.... .zzccssmmsscc..sss.
        ...zssssssszsz..... ..zssssrrssz.sssszz
        """;

    private const string Splashes = """
        ...................w... .......................
        ....................... .......................
        ....................w.. .......................
        ....................... .w...................w.
        ....................... ...................w...
        ..................w.... ww.....................
        .w..................... .ww..................ww
        ww..............ww..... wwww...........w....wwt
        .wwww..ww...ww.wwwww... twwwww..www..wwwwwwwwt.
        .twwwwwwwwwwwwwwwwtww.. .ttwwwwwwwwwwwwwwwttt..
        ..tttwwwtttwwwttttt.... ...tttwwttttwwttt...tt.
        tt...ttt...ttt....tt... .tt...tt....tt....tt...
        """;

    /// <summary>Five pictures below each other: both strokes of boy and girl, and the boy's first once more.</summary>
    public static void Draw(Canvas column)
    {
        Actor boy = new("a=gold2 A=gold3 b=gold1 h=nut0"), girl = new("a=pink1 A=pink2 b=pink0 h=nut1");
        (Actor Who, int Stroke)[] pictures = [(boy, 0), (girl, 0), (boy, 1), (girl, 1), (boy, 0)];
        for (int picture = 0; picture < pictures.Length; picture++)
        {
            (Actor who, int stroke) = pictures[picture];
            column.Part(0, picture * Height, Width, Height).Draw(who.Draw(Strokes, stroke), 0, 0)
                .Draw(who.Paint(Splashes, stroke), 0, 4);
        }
    }
}
