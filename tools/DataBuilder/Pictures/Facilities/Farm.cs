namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The farm plot in four stages, watched by a scarecrow.</summary>
public static class Farm
{
    /// <summary>The plants rise so far above the cell.</summary>
    private const int _rise = 8;

    private static readonly Canvas
        _sprout = Pattern.Draw("""
            .L...L.
            LlL.LlL
            .llLll.
            ...g...
            ...g...
            """, "g=leaf2 l=leaf3 L=leaf4"),
        _young = Pattern.Draw("""
            ..oo...
            .ogLo..
            ogLggoo
            oggLggo
            .ogggo.
            ..ogo..
            """, "o=leaf0 g=leaf1 L=leaf2"),
        _maize = Pattern.Draw("""
            ...oo..
            ..oyYo.
            .ooyYoo
            oLoyYLo
            .ogLgLo
            ..ogLo.
            .oLgo..
            ..oggo.
            ...oo..
            """, "o=leaf0 g=leaf1 L=leaf2 y=gold2 Y=gold1"),
        _tomato = Pattern.Draw("""
            ..ooo..
            .oLgro.
            oLgrrgo
            ogrgLgo
            orrLgro
            .oggro.
            ..ooo..
            """, "o=leaf0 g=leaf1 L=leaf2 r=red1"),
        _cabbage = Pattern.Draw("""
            ..ooo..
            .oLLlo.
            oLllLlo
            olLllgo
            .ollgo.
            ..ooo..
            """, "o=leaf0 g=leaf1 l=leaf2 L=leaf4");

    private static readonly Canvas _scarecrow = Prop.Of("""
        ......zzz......
        .....zjYYz.....
        ...zzzrrrzzz...
        ..zjjYYYYYyyz..
        ...zzWWWWwzz...
        ....oWkWkwo....
        ....oWWWWwo....
        .nnnnorrronnnn.
        YnBBBBBrBBbbbnY
        .nnnnBBBBbnnnn.
        ....nBYBBbn....
        ....nBBBbbn....
        ....nnnnnnn....
        .....YfeY......
        ......fe.......
        ......fe.......
        ......fe.......
        ......fe.......
        """);

    [Sheet("bill", 13)]
    internal static void Plots(Canvas sheet)
    {
        Plot(sheet, 0);
        Plot(sheet, 1, _sprout, _sprout, _sprout, _sprout);
        Plot(sheet, 2, _young, _young, _young, _young);
        Plot(sheet, 3, _maize, _tomato, _cabbage, _tomato);
    }

    /// <summary>Furrows along A, a row of plants on each.</summary>
    private static void Plot(Canvas sheet, int stage, params Canvas[] rows)
    {
        var picture = sheet.Part(stage * 60, 0, 60, 37);
        var grid = new Grid(picture, 0, _rise);
        grid.Cells(1, 1, Surface.Of((a, b) =>
        {
            var isEdge = a is 0 or 29 || b is 0 or 29;
            return isEdge || b % 7 < 2 ? Soil0 : b % 7 == 2 || Scatter.At(a, b, 1, 9) == 0 ? Soil2 : Soil1;
        }));
        picture.Draw(_scarecrow, 35, 0);
        for (var row = 0; row < rows.Length; row++)
        {
            for (var plant = 0; plant < 4; plant++)
            {
                var (x, y) = grid.At(5 + plant * 7, 5 + row * 7);
                picture.Draw(rows[row], x - rows[row].Width / 2 + 1, y - rows[row].Height + 2);
            }
        }
    }
}
