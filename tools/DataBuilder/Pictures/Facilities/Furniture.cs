using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>A seat before a desk, seen from behind right, in two layers: the sitter comes between them.</summary>
public sealed record Seat(Canvas Behind, Canvas Before);

/// <summary>Tables and chairs that several rooms share.</summary>
public static class Furniture
{
    /// <summary>Height of a table.</summary>
    public const int TableHeight = 8;

    /// <summary>What furniture lays on any floor.</summary>
    public static readonly Colour Shadow = Hair0.WithAlpha(60);

    /// <summary>A table of the rooms with four places, on a layer for <see cref="Workplace"/>. Its top has 8 by 13 half-units.
    /// </summary>
    public static Layer Table(Colour top, Colour apron, Colour legs, Colour outline)
    {
        Canvas leg = Blank(2, 7).Fill(Step(legs, -1)).Fill(0, 0, 1, 6, legs);
        return Desk().Shade(0, 0, 10, 14).Stand(leg, 1, 12).Stand(leg, 7, 1).Stand(leg, 7, 12)
            .Solid(outline, grid => grid.Box(0, 0, 8, 13,
            TableHeight - 2, TableHeight, Surface.Of((a, b) => a == 7 || b == 12 ? Step(top, 1) : top), apron, Step(apron, -1)));
    }

    /// <summary>An empty layer in the places of a desk's picture.</summary>
    public static Layer Desk() => new(-16, 10);

    /// <summary>The pictures of desk and chair of a room with four places. The game draws the desk, the sitter and then the
    /// chair, so the seat belongs to the desk's picture, save the legs that reach below it.</summary>
    public static void Workplace(Canvas sheet, Layer desk, Seat seat)
    {
        desk.Put(Blank(11, 6).Ellipse(0, 0, 11, 6, Shadow), 14, 20).Put(seat.Behind, 10, 14);
        sheet.Draw(desk.Cut(0, 0, 25, 22), 120, 0);
        sheet.Part(120, 22, 13, 18).Draw(desk.Cut(14, 22, 13, 4), 0, 14).Draw(seat.Before, 2, 1);
    }

    /// <summary>A plain seat, and a narrow back that stands clear of it on thin pipes. The key gives the outline o, and 1 to 3
    /// from light to dark.</summary>
    public static Seat Chair(string key) => new(Prop.Of("""
        ...............
        ....oooo.......
        ..oo1111oo.....
        .o11111111ooo..
        .o221111111122o
        ..oo221111222o.
        ..t.oo2222oo...
        ..t...oooo.....
        """, key), Prop.Of("""
        ......ooo
        ....oo12o
        ..oo1222o
        .o12223o.
        .o223oo.t
        .o3oo...t
        .oo.....t
        .t......t
        .t......t
        .t......t
        .t......t
        .t......t
        .t......t
        .t......t
        .t.......
        .t.......
        """, key));

    /// <summary>A round top on splayed legs, which the key's e and d colour.</summary>
    public static Seat Stool(string key) => new(Prop.Of("""
        .....ooooo.....
        ...oo11111oo...
        ..o111112222o..
        ..o112222222o..
        ..o322222233o..
        ...oo33333oo...
        ...edoooooed...
        ...ed.ed..ed...
        ....ddedddded..
        ....d.ed...ed..
        ......ed.......
        ......dd.......
        """, key), Blank(0, 0));

    /// <summary>A thick cushion on a column with five castors, and a round back rest on a stalk.</summary>
    public static Seat SwivelChair(string key) => new(Prop.Of("""
        ....oooooo.....
        ..oo111112oo...
        .o1111122222o..
        .o1122222222o..
        .o3322222333o..
        ..oo333333oo...
        ....oooooo.....
        .......St......
        ....kttSsttk...
        ....k.tttt.k...
        .....tt..tt....
        .....kk..kk....
        """, key), Prop.Of("""
        ....oooo..
        ..oo1122o.
        .o112233o.
        o1223333o.
        o2333333o.
        o23St33o..
        .ooStoo...
        ...St.....
        ...St.....
        ..St......
        """, key));

    /// <summary>Outlines what is drawn so far, leaving out what the picture has no room for.</summary>
    public static void Outline(Canvas picture, Colour colour = default)
    {
        Canvas outlined = picture.Outlined(colour);
        picture.Each((x, y, _) => outlined[x, y]);
    }

    /// <summary>The floor of a room: darker at the foot of the walls, with a sill at the open sides.</summary>
    public static void Floor(Grid grid, int cellsA, int cellsB, Func<int, int, Colour> colour, Trim? trim = null) =>
        grid.Cells(cellsA, cellsB, Surface.Of((a, b) =>
            Math.Min(cellsA * Grid.CellUnits - a, cellsB * Grid.CellUnits - b) switch
            {
                1 => trim?.Dark ?? Wood1,
                2 or 3 => trim?.Base ?? Wood3,
                _ => Wood0.WithAlpha(a < 3 || b < 2 ? 60 : a < 6 ? 28 : 0).Over(colour(a, b)),
            }));

    public static void SquareFloor(Canvas sheet, Trim trim, Func<int, int, Colour> colour) =>
        Floor(new Grid(sheet, 30, 0), 2, 2, colour, trim);

    /// <summary>Boards along the first coordinate with staggered ends; some are of another tone.</summary>
    public static Colour Boards(int along, int across, Colour board, Colour other, Colour joint)
    {
        int place = along + across / 6 * 13;
        return across % 6 == 5 || place % 24 == 0 ? joint : Scatter.At(place / 24, across / 6, 2, 3) == 0 ? other : board;
    }

    /// <summary>The front of shelves with things of two pixels side by side.</summary>
    public static Canvas Shelves(int length, int shelves, Colour frame, params Colour[] things)
    {
        Canvas front = Blank(length, shelves * 5 + 1).Fill(frame);
        for (int shelf = 0; shelf < shelves; shelf++)
        {
            front.Fill(1, 1 + shelf * 5, length - 2, 4, Wood0);
            for (int x = 1; x < length - 2; x += 2)
            {
                Colour thing = things[Scatter.At(x, shelf, length, things.Length)];
                int low = Scatter.At(x, shelf, 1, 3) / 2;
                front.Fill(x, 1 + shelf * 5 + low, 2, 4 - low, thing).Fill(x + 1, 2 + shelf * 5, 1, 3, Step(thing, -1));
            }
        }

        return front;
    }
}
