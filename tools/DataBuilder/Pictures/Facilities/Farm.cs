/*
 * Paints the same plot four times side by side, from bare soil to ripe crops. Plots calls Plot
 * once per stage and hands it one plant picture for each row. Plot then lays the soil, the
 * scarecrow and the plants in that order, so plants may cover the scarecrow's foot but the soil
 * never covers either. The plant pictures are built once and shared by the stages.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>The farm plot in four stages, watched by a scarecrow.</summary>
public static class Farm
{
    /// <summary>The plants rise so far above the cell.</summary>
    private const int Rise = 8;

    private static readonly Canvas
        Sprout = Pattern.Draw("""
            .L...L.
            LlL.LlL
            .llLll.
            ...g...
            ...g...
            """, "g=leaf2 l=leaf3 L=leaf4"),
        Young = Pattern.Draw("""
            ..oo...
            .ogLo..
            ogLggoo
            oggLggo
            .ogggo.
            ..ogo..
            """, "o=leaf0 g=leaf1 L=leaf2"),
        Maize = Pattern.Draw("""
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
        Tomato = Pattern.Draw("""
            ..ooo..
            .oLgro.
            oLgrrgo
            ogrgLgo
            orrLgro
            .oggro.
            ..ooo..
            """, "o=leaf0 g=leaf1 L=leaf2 r=red1"),
        Cabbage = Pattern.Draw("""
            ..ooo..
            .oLLlo.
            oLllLlo
            olLllgo
            .ollgo.
            ..ooo..
            """, "o=leaf0 g=leaf1 l=leaf2 L=leaf4");

    private static readonly Canvas Scarecrow = Prop.Of("""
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
        // No rows are passed here, so the planting loop does not run and the plot shows only soil
        // and scarecrow.
        Plot(sheet, 0);
        Plot(sheet, 1, Sprout, Sprout, Sprout, Sprout);
        Plot(sheet, 2, Young, Young, Young, Young);
        Plot(sheet, 3, Maize, Tomato, Cabbage, Tomato);
    }

    /// <summary>Furrows along A, a row of plants on each.</summary>
    private static void Plot(Canvas sheet, int stage, params Canvas[] rows)
    {
        Canvas picture = sheet.Part(stage * 60, 0, 60, 37);
        var grid = new Grid(picture, 0, Rise);
        grid.Cells(1, 1, Surface.Of((a, b) =>
        {
            // Ridges wander and break into clods; a trodden strip runs round them.
            if (Math.Min(Math.Min(a, b), 29 - Math.Max(a, b)) + 1.6 * Scatter.Soft(a, b, 2, 3, 30) < 1.4)
                return Scatter.At(a, b, 3, 2) == 0 ? Soil2 : Loam1;
            // A furrow repeats every 7 units of b, and the noise shifts its edges. Adding 7 leaves
            // the remainder unchanged but keeps small b from going negative. Plants stand at b =
            // 5, 12, 19 and 26, which without noise gives 5, the band from 4.5 upwards.
            double ridge = (b + 7 + 1.7 * Scatter.Soft(a, b, 4, 3, 30)) % 7;
            // Halving both coordinates gives 2 by 2 units the same draw, so clods are larger than
            // single specks.
            bool isClod = Scatter.At(a / 2, b / 2, 1, 5) == 0;
            return ridge < 2 ? isClod ? Soil1 : Soil0 : ridge < 4.5 ? isClod ? Loam2 : Loam1 : isClod ? Hair2 : Soil1;
        }));
        picture.Draw(Scarecrow, 35, 0);
        for (int row = 0; row < rows.Length; row++)
        {
            for (int plant = 0; plant < 4; plant++)
            {
                (int x, int y) = grid.At(5 + plant * 7, 5 + row * 7);
                // Places a plant by its foot, whatever its height. A sprout of 7 by 5 starts at x
                // - 2 and y - 3, so its lowest row falls on y + 1.
                picture.Draw(rows[row], x - rows[row].Width / 2 + 1, y - rows[row].Height + 2);
            }
        }
    }
}
