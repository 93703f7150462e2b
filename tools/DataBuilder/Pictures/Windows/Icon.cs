using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>Small pictures of the interface, written in letters that mean the same colour in all of them.</summary>
internal static class Icon
{
    /// <summary>A ramp a line, from dark to light.</summary>
    private static readonly Dictionary<char, Colour> Key = Pattern.Key(
        "k=soot K=stone0 S=stone1 s=stone2 W=stone3 w=white "
        + "o=wood0 O=wood1 t=wood2 T=wood3 U=wood4 u=wood5 h=honey c=cream "
        + "q=red0 r=red1 R=red2 P=red3 "
        + "G=gold0 g=gold1 y=gold2 Y=gold3 "
        + "j=leaf0 l=leaf1 L=leaf2 M=leaf3 N=leaf4 "
        + "n=navy b=blue1 B=blue2 C=blue3 "
        + "z=water0 a=water1 A=water2 e=water3 "
        + "x=violet0 v=violet1 V=violet2 "
        + "i=pink0 p=pink1 I=pink2 "
        + "D=skin0 d=skin1 f=skin2 F=skin3");

    /// <summary>The picture as it is written.</summary>
    public static Canvas Plain(string rows) => Pattern.Draw(rows, Key);

    /// <summary>The picture in a dark line, which makes it two pixels wider and higher.</summary>
    public static Canvas Lined(string rows, Colour line = default) => Plain(rows).Lined(line);

    public static Canvas Lined(this Canvas shape, Colour line = default) =>
        Blank(shape.Width + 2, shape.Height + 2).Draw(shape, 1, 1).Outlined(line.IsNone ? Wood0 : line);

    /// <summary>The shape with a light line round it, corners too, so that it reads on grass.</summary>
    public static Canvas Edged(this Canvas shape, Colour edge = default) =>
        Blank(shape.Width + 2, shape.Height + 2).Draw(shape, 1, 1).Outlined(edge.IsNone ? Paper : edge, corners: true);

    /// <summary>Lays a picture in the middle of a place.</summary>
    public static Canvas Centre(this Canvas place, Canvas picture) =>
        place.Draw(picture, (place.Width - picture.Width) / 2, (place.Height - picture.Height) / 2);

    /// <summary>The white of a sign, cast one row lower in a darker colour.</summary>
    public static Canvas Shadowed(this Canvas sign, Colour shadow) => Blank(sign.Width, sign.Height + 1)
        .Draw(sign.Copy().Each((_, _, old) => old == White ? shadow : Colour.None), 0, 1).Draw(sign, 0, 0);

    /// <summary>A small plate with round corners: light along its upper edge, shade along the lower one.</summary>
    public static Canvas Tag(int width, int height, Colour face, Colour rim)
    {
        Colour shade = rim.WithAlpha(80).Over(face);
        return Blank(width, height).RoundBox(0, 0, width, height, 3, rim).RoundBox(1, 1, width - 2, height - 2, 2, shade)
            .RoundBox(1, 1, width - 2, height - 3, 2, face).Fill(2, 1, width - 4, 1, Step(face, 1))
            .Fill(1, 2, 1, 2, Step(face, 1));
    }
}
