using DataBuilder.Kit;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>The board at the top of the view, in the wood of the blackboard at its foot: plates for date and money, the crest
/// and bunting between them, and the rack of research points that hangs below.</summary>
public static class TopBar
{
    private const int Height = 23;

    [Sheet("other", 6)]
    internal static void Draw(Canvas sheet)
    {
        Canvas bar = Board(sheet.Part(0, 0, 250, Height), 4);
        // The date plate's end is laid over it again, further right, when the year has more digits. So it is alike from
        // column 3 on.
        Plate(bar, 0, 63);
        Plate(bar, 131, 109);
        bar.Draw(Coins, 134, 4);

        Board(sheet.Part(0, 147, 96, Height), 7);
        sheet.Draw(Laurel, 96, 153).Draw(Laurel.Mirrored(), 125, 153).Draw(Emblem.Medal(), 107, 149);
        Bunting(sheet.Part(138, 147, 30, Height), "R", "w", "y");
        Bunting(sheet.Part(168, 147, 30, Height), "B", "w", "M");
        Rack(sheet.Part(0, 170, 142, 21));
    }

    private static Canvas Board(Canvas board, int seed)
    {
        int width = board.Width;
        return board.Grain(seed).Fill(0, 0, width, 1, Wood5).Fill(0, 1, width, 1, Wood3)
            .Fill(0, 20, width, 1, Wood1).Fill(0, 21, width, 1, Wood3).Fill(0, 22, width, 1, Wood0);
    }

    /// <summary>Sunk into the board in a brass rim, whose upper edge casts a shadow.</summary>
    private static void Plate(Canvas bar, int x, int width) => bar
        .RoundBox(x, 1, width, 20, 4, Wood0).RoundBox(x + 1, 2, width - 2, 18, 3, Gold1)
        .RoundBox(x + 1, 2, width - 2, 17, 3, Gold2).Fill(x + 3, 2, width - 6, 1, Gold3)
        .RoundBox(x + 2, 3, width - 4, 16, 2, Wood5).RoundBox(x + 2, 4, width - 4, 15, 2, Honey)
        .RoundBox(x + 2, 5, width - 4, 14, 2, Butter);

    /// <summary>Three pockets, each in a tint of its own.</summary>
    private static void Rack(Canvas rack)
    {
        rack.RoundBox(0, -6, 142, 27, 5, Wood0.WithAlpha(70)).RoundBox(0, -6, 142, 26, 5, Wood0)
            .RoundBox(1, -6, 140, 25, 4, Wood2).RoundBox(1, -6, 140, 24, 4, Wood3);
        Colour[] tints = [Red3, Blue3, Leaf3];
        for (int kind = 0; kind < tints.Length; kind++)
        {
            int x = 3 + 46 * kind;
            rack.RoundBox(x - 1, -4, 46, 21, 3, Wood1).RoundBox(x, -4, 44, 20, 2, tints[kind].WithAlpha(60).Over(Paper))
                .Fill(x, 0, 44, 1, tints[kind]);
        }
    }

    /// <summary>Three pennants on a sagging string between two nails.</summary>
    private static void Bunting(Canvas swag, params string[] colours)
    {
        const string Pennant = "#######\n#######\n.#####.\n.#####.\n..###..\n..###..\n...#...";
        for (int number = 0; number < colours.Length; number++)
        {
            Canvas cloth = Icon.Plain(Pennant.Replace("#", colours[number], StringComparison.Ordinal));
            cloth.Each((x, y, old) => !old.IsNone && x > 0 && (x == 6 || x + y / 2 >= 6 || y == 6) ? Step(old, -1) : old);
            swag.Draw(cloth.Lined(Wood1), 2 + 9 * number, number == 1 ? 7 : 6);
        }

        swag.Draw(Icon.Plain("""
            y............................y
            gc..........................cg
            ..cccccccc..........cccccccc..
            ..........cccccccccc..........
            """), 0, 4);
    }

    private static readonly Canvas
        Laurel = Icon.Lined("""
            Y.........
            Yy.Y......
            .yyYy.....
            Y.gyy.Y...
            Yyygg.Yy..
            .yy.ggyy.Y
            ..Yyy.ggYy
            ...yyYy.gg
            .....yyg..
            """, Wood1),
        Coins = Blank(19, 14)
            .Draw(Icon.Lined("""
                .YYYYYy.
                YYwYYYyy
                gYYYYyyG
                yggggGGg
                gyyyyggG
                yggggGGg
                gyyyyggG
                yggggGGg
                .yyyygg.
                """, Gold0), 9, 3)
            .Draw(Icon.Lined("""
                ...YYYYyy...
                .YYYyOOyyyy.
                .YwyOtOOyyg.
                YYyOtOOOOyyg
                YyyOtOOOOyyg
                YyyOtOOOOyyg
                YyyOOOOOOyyg
                yyOOOOOOOOyg
                yyyyyyyyyyyg
                .yyyyOOyyyg.
                .ygyyyyyggg.
                ...gggggg...
                """, Gold0), 0, 0);
}
