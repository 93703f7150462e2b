/*
 * Paints a stage seen from the seats, from the backdrop forward. Draw lays down painted scenery,
 * hanging stars and moon, boards and props, then the light beams over them, and only then the
 * curtains, valance, apron, footlights and front row of seats, which must cover what lies behind.
 * Valance takes its cloth colour and swag width from the caller, while Apron needs only the row
 * where the stage ends. The footlights depend on both: they stand just above that row and repeat
 * at the swag width.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Indoors;

/// <summary>The theatre of festivals and contests.</summary>
public static class Theatre
{
    private const int Width = Interior.Width;

    [Sheet("event", 11)]
    internal static void Draw(Canvas room)
    {
        Scenery.Fade(room, 44, Navy.With(Violet1, 30), Pink1.With(Violet2, 45));
        Scenery.Ridge(room, Violet1.With(Blue2, 45), 34, 42, 33, 44, 36, 31, 40);
        Scenery.Wood(room, 0, Width, 50, Water1.With(Violet1, 35));
        // Each pair is the star's top left corner. The thread hangs at x + 2, the middle of the
        // five columns, and is y rows long, so it ends right above the star: for (48, 24) it is
        // column 50, rows 0 to 23.
        foreach ((int x, int y) in new[] { (48, 24), (64, 17), (84, 21), (102, 16), (134, 27) })
            room.Fill(x + 2, 0, 1, y, Hair1).Stamp(x, y, "y=gold2 Y=gold3", "..Y.. YYYyy .Yyy. .y.y.");
        room.Fill(119, 0, 1, 17, Hair1).Stamp(113, 16, "y=gold2 Y=gold3",
            "...YYYy.. .YYYy.... .YYy..... YYYy..... YYYy..... YYYy..... YYYYy...y .YYYYyyyy .yYYYYyy. ...yyy...");
        Interior.Boards(room, 49, 66, Wood5.With(Wood3, 45), Soil0);
        Props(room);
        // The beams are translucent and tint whatever is already there, so they come after the
        // props and before the curtains.
        room.Shape(Butter.WithAlpha(34), 34, 0, 44, 0, 116, 56, 68, 56)
            .Shape(Butter.WithAlpha(34), 136, 0, 146, 0, 112, 56, 64, 56)
            .Draw(Blank(60, 13).Ellipse(0, 0, 60, 13, Interior.Sunlight), 60, 50);

        Canvas curtain = Blank(40, 62).Each((x, y, _) =>
        {
            // The curtain narrows from 37 at the top to 16 at row 40, where it is tied, and widens
            // again to 23 at row 61. Scaling x by 30 / width squeezes the same folds into each
            // row; the width never drops below 16, so the division holds.
            int width = y < 40 ? 37 - y * y / 76 : 16 + (y - 40) / 3;
            return x > width ? Colour.None : y is 39 or 40 ? Gold2 : y > 58 ? Gold1 : Interior.Fold(Red1, x * 30 / width);
        }).Outlined(Red0);
        // The offset of 40 is the curtain canvas's own width and has to change with it.
        room.Draw(curtain, 0, 0).Draw(curtain.Mirrored(), Width - 40, 0);
        Valance(room, Red1, 30);
        Apron(room, 66);
        // A step of 30 matches the swag passed to Valance, and the lamp's middle column, x + 1,
        // lies under the deepest point of each swag. Four rows from 62 end just above the apron at
        // 66.
        for (int x = 14; x < Width; x += 30)
            room.Stamp(x - 2, 62, "Y=gold3 o=hair0 g=hair1", "..YYY.. .YYYYY. ogggggo ooooooo");
        for (int seat = 0; seat < 10; seat++)
        {
            room.Ellipse(1 + seat * 18, 73, 16, 12, Hair0).Ellipse(2 + seat * 18, 74, 14, 12, Red0)
                .Fill(6 + seat * 18, 75, 5, 1, Red1);
        }
    }

    /// <summary>The choir's piano, and a cardboard castle from the school play. The middle stays free for the pupils.</summary>
    private static void Props(Canvas room)
    {
        // The piano's 21 rows end at row 50, where its shadow starts; move both together or it
        // will float.
        room.Shadow(26, 50, 32, 4).Thing(28, 30, "k=hair0 K=hair1 L=violet2 w=white y=gold1 Y=gold2", """
            ....LLK...................
            ....KKKLLK................
            .....kkKKKLLK.............
            .......kkkKKKLLK..........
            .......y..kkkKKKLLK.......
            .......y.....kkkKKKLLK....
            ..ww...y........kkkKKKLK..
            ..ww...yYyYyYyYyYyYkkkKKK.
            ..kLLLLLLLLLLLLLLLLLLLLLKk
            ..kKKKKKKKKKKKKKKKKKKKKKkk
            wwwkkkkkkkkkkkkkkkkkkkkkkk
            kkkkkkkkkkkkkkkkkkkkkkkkk.
            ...Kk...Kk...........Kk...
            ...Kk...Kk...........Kk...
            ...Kk...Kk...........Kk...
            ...Kk...Kk...........Kk...
            ...Kk...yy...........Kk...
            ...Kk................Kk...
            ...Kk................Kk...
            ...Kk................Kk...
            ...yy................yy...
            """);
        // The strut is drawn before the castle, which hides its upper end, so it seems to lean
        // against the back.
        room.Shadow(126, 49, 30, 4).Line(150, 38, 157, 51, Wood2)
            .Thing(128, 29, "w=cream W=wood5 b=leaf2 B=leaf1 y=gold2 r=red2 k=violet0", """
            ...........yrr.........
            ...........yr..........
            ...........b...........
            ..........bbB..........
            ..........bbB..........
            .........bbbBB.........
            ..b.....bbbbBBB.....b..
            .bbB.....wwwwW.....bbB.
            .bbB.....wwywW.....bbB.
            bbbBB....wwywW....bbbBB
            wwwwW....wwwwW....wwwwW
            wwywW.w.wwwwwWw.w.wwywW
            wwywWwwwwwwwwwwwwwwwywW
            wwwwWwwWWwwwwwwwwWwwwwW
            wwwwWwwwwwwkwwWWwWwwwwW
            wWWwWwwwwwkkkwwwwWwWWwW
            wwwwWwwwwkkkkkwwwWwwwwW
            wwwwWwWWwkkkkkwwwWwwwwW
            wwwWWwwwwkkkkkwWWWwwwwW
            wwwwWwwwwkkkkkwwwWwwWWW
            WWWWWWWWWkkkkkWWWWWWWWW
            """);
    }

    /// <summary>Swags of cloth with a golden fringe along the top.</summary>
    public static void Valance(Canvas room, Colour cloth, int swag)
    {
        for (int x = 0; x < Width; x++)
        {
            // The absolute sine gives one arc per swag, with a hem from 4 at the joins to 9 in the
            // middle. Fold lines are measured up from the hem and follow the curve; the highest,
            // at hem - 7, reaches the canvas only where the hem is at least 7.
            int hem = 4 + (int)Math.Round(5 * Math.Abs(Math.Sin((x + 0.5) * Math.PI / swag)));
            room.Shade(x, hem + 2, 1, 2).Fill(x, 0, 1, hem, cloth).Fill(x, hem - 3, 1, 1, cloth.With(Violet0, 45))
                .Fill(x, hem - 4, 1, 1, cloth.With(Pink2, 35)).Fill(x, hem - 7, 1, 1, cloth.With(Violet0, 45))
                .Fill(x, hem, 1, 1, Gold2).Fill(x, hem + 1, 1, 1, x % 2 == 0 ? Gold1 : Gold0);
        }

        // The bound is inclusive so that a cord also hangs at the right edge when the width is a
        // multiple of swag. Swag must be positive, since a step of zero would never end the loop.
        for (int x = 0; x <= Width; x += swag)
            room.Stamp(x - 2, 3, "y=gold2 g=gold1", ".yg. .yg. .yg. .yg. yyyg .yg. yyyg yygg y.g.");
    }

    private static void Apron(Canvas room, int top)
    {
        room.Fill(0, top, Width, room.Height - top, Soil0).Fill(0, top, Width, 1, Wood5).Fill(0, top + 1, Width, 1, Wood2)
            .Shade(0, top + 2, Width, 2);
        // Panels are 19 wide on a step of 22, leaving 3 columns between them. The seats drawn
        // later cover their lower parts.
        for (int x = 2; x < Width; x += 22)
            room.Frame(x, top + 4, 19, 10, Wood1).Fill(x + 1, top + 5, 17, 1, Soil1);
    }
}
