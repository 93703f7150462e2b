namespace DataBuilder.Pictures.Keypad;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The band below the view: wooden panelling for the soft keys, a small blackboard between them, a ledge with chalk,
/// and a calm dark strip for version and makers' mark. Most windows show its first 65 rows.</summary>
internal static class Ledge
{
    private const int _ledgeY = 39, _stripY = 45, _stripEnd = 66, _slateX = 86, _slateWidth = 148;

    private static readonly Colour _chalk = Stone3.WithAlpha(190).Over(Leaf0), _wiped = Leaf1.WithAlpha(56).Over(Leaf0);

    private static readonly Canvas
        _relief = Pattern.Draw("""
            .......LLw.......
            ......LLwwd......
            ....LLLwwwwdd....
            ...LLHLwwwwwdd...
            ...LHHwwwwwwdd...
            ...LHLwwwwwwdd...
            ...LLLwwwwwwdd...
            ..LLLwwwwwwwwdd..
            .LLLwwwwwwwwwwdd.
            LLLwwwwwwwwwwwddd
            ddddddddddddddddd
            .ooooooLwwoooooo.
            .......wwdo......
            ........ooo......
            """, "H=honey L=wood5 w=wood3 d=wood2 o=wood0"),
        _eraser = Pattern.Draw("""
            ......kkkkkk......
            .yyyyykkkkkkyyyyy.
            yyyyyykkkkkkyyyyyy
            ggggggkkkkkkgggggg
            bbbbbbbbbbbbbbbbbb
            .bbwwbbbbwwwbbbwb.
            """, "k=soot y=gold2 g=gold1 b=blue1 w=blue3");

    public static void Draw(Canvas band)
    {
        var width = band.Width;
        band.Grain(1);
        foreach (var y in new[] { 15, 27, 78 })
            band.Fill(0, y, width, 1, Wood1).Fill(0, y + 1, width, 1, Joinery.LightGrain);
        band.Fill(0, 0, width, 1, Wood0).Fill(0, 1, width, 1, Wood5).Fill(0, 2, width, 2, Wood3).Fill(0, 4, width, 1, Wood1);
        Blackboard(band.Part(_slateX, 7, _slateWidth, _ledgeY - 7));

        band.Fill(0, _ledgeY, width, 2, Wood5).Fill(0, _ledgeY + 2, width, 2, Wood3).Fill(0, _ledgeY + 4, width, 2, Wood0)
            .Fill(0, _stripY, width, _stripEnd - _stripY, Wood1).Fill(0, _stripEnd, width, 2, Wood3);
        foreach (var (x, length, colour) in new[] { (98, 10, White), (111, 7, Pink1), (121, 4, Gold2) })
            band.Fill(x, _ledgeY - 2, length, 2, colour).Fill(x, _ledgeY, length, 1, Step(colour, -1));
        band.Draw(_eraser, 206, _ledgeY - 5);

        var middle = width / 2;
        band.Draw(_relief, middle - 8, _stripY + 3);
        foreach (var x in new[] { middle - 56, middle + 15 })
            band.Fill(x, _stripY + 9, 42, 1, Wood0).Fill(x, _stripY + 10, 42, 1, Wood2);
    }

    /// <summary>Somebody has drawn the school's hill, a sum and a flower for good work, over what was wiped away.</summary>
    private static void Blackboard(Canvas board)
    {
        board.Fill(Wood0).Fill(1, 1, board.Width - 2, board.Height, Wood3).Fill(1, 1, board.Width - 2, 1, Wood5);
        var slate = board.Part(3, 3, board.Width - 6, board.Height - 3).Fill(Leaf0);
        new Brush(slate, 4, _wiped).Draw("10,20 26,9 44,8; 20,23 40,16; 92,10 112,7 132,14; 100,19 124,20", 0, 0, 1);
        var shadow = Soot.WithAlpha(110).Over(Leaf0);
        slate.Fill(0, 0, slate.Width, 2, shadow).Fill(0, 0, 2, slate.Height, shadow);

        slate.Draw(Lettering.Bold("1", _chalk), 9, 10).Fill(15, 12, 6, 2, _chalk).Fill(17, 10, 2, 6, _chalk)
            .Draw(Lettering.Bold("2", _chalk), 23, 9).Fill(30, 10, 6, 2, _chalk).Fill(30, 14, 6, 2, _chalk)
            .Draw(Lettering.Bold("3", _chalk), 38, 9);
        new Brush(slate, 1, Leaf3.WithAlpha(190).Over(Leaf0)).Draw("48,25 60,21 74,19 88,21 100,25", 0, 0, 1);
        new Brush(slate, 1, _chalk).Draw("- 63,19 63,13 70,13 70,9 74,5 78,9 78,13 85,13 85,19; 74,15 74,18", 0, 0, 1);
        new Brush(slate, 1, Gold3.WithAlpha(200).Over(Leaf0))
            .Draw("95,6 98,8 96,11 93,9 95,6; 101,5 102,4; 102,11 103,12; 90,5 89,4",
            0, 0, 1);
        new Brush(slate, 1, Pink2.WithAlpha(200).Over(Leaf0))
            .Draw("124,20 117,13 117,8 121,7 124,11; 124,11 127,7 131,8 131,13 124,20", 0, 0, 1);
    }
}
