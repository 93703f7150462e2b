namespace DataBuilder.Pictures.Land;

using DataBuilder.Kit;

/// <summary>Bare ground of one cell, plain or with what grows on it in each season.</summary>
public static class Ground
{
    /// <summary>Blades of grass, drawn on the ground of most cells: few and uneven, so that the cells do not show.</summary>
    private static readonly (int X, int Y, bool IsBlade)[] _marks =
        [(22, 7, true), (39, 12, false), (12, 14, false), (43, 17, true), (27, 22, false)];

    /// <summary>Fills the cell's diamond, whose 60x29 box ends at the lower edge of the picture.</summary>
    public static void Plain(Canvas picture, Season season)
    {
        var land = Land.Of(season);
        var top = picture.Height - Grid.CellHeight;
        new Grid(picture, 0, top).Cells(1, 1, land.Ground);
        foreach (var (x, y, isBlade) in _marks)
        {
            if (isBlade)
                Blade(picture, x, top + y, land.Dark);
            else
                picture.Fill(x, top + y, 2, 1, land.Light);
        }
    }

    /// <summary>Tufts: clover, high grass, fallen leaves, dry stalks.</summary>
    public static void Tufts(Canvas picture, Season season)
    {
        new Grid(picture, 0, 0).Cells(1, 1, Land.Of(season).Ground);
        var tuft = season switch
        {
            Season.Spring => Pattern.Draw("""
                .ww.....
                wwww.dd.
                .wwdddLd
                .dd.dLdd
                dLdd.dd.
                ddLd..d.
                .dd.....
                """, "w=white d=leaf2 L=leaf1"),
            Season.Summer => Pattern.Draw("""
                ....L....
                .d..L..d.
                .d.dL.d..
                L.dddLd.L
                .Lddddd.L
                .dLdddLd.
                """, "d=leaf2 L=leaf1"),
            Season.Autumn => Pattern.Draw("""
                ..o......
                .ooO..r..
                ..oO.rrR.
                .......R.
                yy...o...
                yyY.ooO..
                .....O...
                """, "o=wood4 O=wood3 r=red2 R=red1 y=gold2 Y=gold1"),
            _ => Pattern.Draw("""
                s....s...
                .s..s..s.
                .s.ss.s..
                ..ssssd..
                .dddddd..
                """, "s=soil1 d=snow0"),
        };
        foreach (var (x, y) in new[] { (27, 4), (12, 12), (36, 16) })
            picture.Draw(x == 12 ? tuft.Mirrored() : tuft, x, y);
    }

    /// <summary>Stones with flowers, mushrooms or the tracks of a hare.</summary>
    public static void Stones(Canvas picture, Season season)
    {
        new Grid(picture, 0, 0).Cells(1, 1, Land.Of(season).Ground);
        var stone = Pattern.Draw("""
            ..oooo..
            .oLLsso.
            oLLssssD
            ossssssD
            .DDDDDD.
            """, season == Season.Winter ? "o=snow0 L=white s=white D=stone1" : "o=stone0 L=stone3 s=stone2 D=stone0");
        picture.Draw(stone, 20, 9).Draw(stone.Part(1, 0, 6, 5), 30, 12);
        var growth = season switch
        {
            Season.Spring => Pattern.Draw(".y.\nyYy\n.y.\n.g.\ngg.", "y=gold2 Y=wood4 g=leaf1"),
            Season.Summer => Pattern.Draw(".bb\nbBb\nb.b\ng..\n.g.", "b=blue2 B=blue1 g=leaf1"),
            Season.Autumn => Pattern.Draw(".rrr.\nrwrrr\n.RRR.\n..w..\n..w..", "r=red2 w=cream R=red1"),
            _ => Pattern.Draw("s.s\n...\n.s.", "s=snow0"),
        };
        foreach (var (x, y) in new[] { (41, 11), (13, 12), (32, 20), (23, 17), (33, 4) })
            picture.Draw(growth, x, y);
    }

    private static void Blade(Canvas picture, int x, int y, Colour colour)
    {
        picture[x, y] = colour;
        picture[x + 1, y + 1] = colour;
        picture[x + 2, y] = colour;
    }
}
