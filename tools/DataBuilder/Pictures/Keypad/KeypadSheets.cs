namespace DataBuilder.Pictures.Keypad;

using DataBuilder.Kit;
using DataBuilder.Pictures.Land;
using static DataBuilder.Kit.Palette;

/// <summary>The keypad below the view: its face, the soft keys, and the bands round the view on tall screens.</summary>
public static class KeypadSheets
{
    private const string _makers = "BRANTWELL";

    [Sheet("system", "keypad01.png")]
    internal static void Keys(Canvas sheet)
    {
        Face(sheet.Part(0, 0, 320, 160));
        KeyRing.Draw(sheet.Part(322, 1, 109, 57), 104, 0, KeyRing.Key.Up, isLit: true);
        KeyRing.Draw(sheet.Part(322, 59, 109, 57), 106, 107, KeyRing.Key.Down, isLit: true);
        KeyRing.Draw(sheet.Part(322, 117, 56, 109), 79, 27, KeyRing.Key.Left, isLit: true);
        KeyRing.Draw(sheet.Part(379, 117, 56, 109), 186, 25, KeyRing.Key.Right, isLit: true);
        KeyRing.Draw(sheet.Part(157, 161, 78, 78), 121, 41, KeyRing.Key.Select, isLit: true);

        Key(sheet.Part(1, 161, 73, 37), 0, Cream, White, Wood5, Wood1);
        Key(sheet.Part(75, 161, 81, 47), 4, Honey, Butter, Straw, Wood1, Gold2);
        // A key without function is a piece of the board.
        Key(sheet.Part(237, 161, 73, 34), 0, Wood2, Wood2, Wood2, Wood2);
        Key(sheet.Part(237, 196, 73, 17), 0, Wood2, Wood2, Wood2, Wood2);
        Key(sheet.Part(0, 198, 75, 20), 0, Cream, White, Wood5, Wood1);
        Key(sheet.Part(320, 230, 82, 22), 1, Honey, Butter, Straw, Wood1, Gold2);

        foreach (var y in new[] { 0, 53 })
            sheet.Part(432, y, 52, 12).Draw(Lettering.Small(_makers, Wood1), 6, 4).Draw(Lettering.Small(_makers, Butter), 6, 3);
        var bell = Pattern.Draw("""
            ..............oo....
            ............ooyyo...
            .........ooooyyoo...
            .......ooYyyyyyo....
            ......oYYyyyyygo....
            .....oYYyyyyyygo....
            ....oYYyyyyyyygo....
            ...oYYyyyyyyyggo....
            ..oYYyyyyyyyyggo....
            .oYYyyyyyyyyyggo....
            oYYyyyyyyyyygggo....
            .ogyyyyyyyygggo.....
            ..ooggyyyygggoo.....
            ....oogggggoo.......
            ...oyyooooo.........
            ...oygo.............
            ....oo..............
            """, "o=wood0 y=gold2 Y=gold3 g=gold1");
        sheet.Draw(bell, 432, 14).Draw(bell.Mirrored(), 454, 14);

        var keypad = Pattern.Draw("""
            .oooooooooooooo.
            owwwwwwwwwwwwwwo
            owbbwwbbwwbbwwwo
            owbbwwbbwwbbwwwo
            owwwwwwwwwwwwwwo
            owbbwwbbwwbbwwwo
            owbbwwbbwwbbwwwo
            owwwwwwwwwwwwwwo
            .oooooooooooooo.
            """, "o=wood1 w=cream b=blue1");
        sheet.Draw(keypad, 434, 66).Draw(keypad.Recoloured("blue1=stone1 cream=stone3"), 456, 66);
        sheet.Line(457, 75, 471, 65, Red1).Line(457, 76, 471, 66, Red1);
    }

    [Sheet("system", "keypad02.png")]
    internal static void Bands(Canvas sheet)
    {
        var corner = new Canvas(85, 46);
        corner.Fill(0, 2, 80, 44, Wood1).Fill(0, 4, 78, 42, Wood2).Fill(0, 4, 78, 1, Wood5).Fill(0, 6, 76, 40, Wood3)
            .Fill(80, 6, 2, 40, Wood1);
        sheet.Draw(corner, 320, 0).Draw(corner.Mirrored(), 320, 46);

        // Above the view: dark hills against a wooden wall.
        var above = sheet.Part(0, 67, 320, 50).Fill(Wood2);
        for (var x = 0; x < 320; x++)
        {
            var far = 18 + (int)(6 * System.Math.Sin(x / 27.0));
            var near = 30 + (int)(7 * System.Math.Sin(x / 19.0 + 2));
            above.Fill(x, far, 1, 50 - far, Leaf0).Fill(x, near, 1, 50 - near, Leaf1).Fill(x, near, 1, 2, Leaf2);
        }

        above.Fill(0, 46, 320, 2, Wood5).Fill(0, 48, 320, 2, Wood1);

        // Below it: a meadow behind a rail, which carries the soft keys.
        var below = sheet.Part(0, 118, 320, 90).Fill(Leaf3);
        below.Fill(0, 0, 320, 50, Wood2).Fill(0, 0, 320, 2, Wood1).Fill(0, 2, 320, 1, Wood5).Fill(0, 47, 320, 1, Wood5)
            .Fill(0, 48, 320, 2, Wood1);
        for (var flower = 0; flower < 34; flower++)
            below.Draw(FlowerBed.Tulip(flower), flower * 10 - 4 + Scatter.At(flower, 1, 4, 4), 56 + Scatter.At(flower, 2, 4, 20));
    }

    /// <summary>A wooden board with a bell in relief on both sides of the ring.</summary>
    private static void Face(Canvas face)
    {
        face.Fill(Wood2).Fill(0, 0, 320, 2, Wood5).Fill(0, 158, 320, 2, Wood1);
        for (var y = 20; y < 158; y += 23)
            face.Fill(0, y, 320, 1, Wood1).Fill(0, y + 1, 320, 1, Wood3);
        foreach (var x in new[] { 28, 258 })
        {
            face.Ellipse(x, 74, 34, 34, Wood1).Ellipse(x + 2, 76, 30, 30, Wood3);
            face.Draw(Title.Emblem.Bell().Recoloured("wood0=wood1 gold2=wood4 gold3=wood5 gold1=wood2 white=honey"), x + 7, 80);
        }

        face.Ellipse(79, -1, 162, 162, Wood1);
        foreach (var key in System.Enum.GetValues<KeyRing.Key>())
            KeyRing.Draw(face, 0, 0, key, isLit: false);
    }

    /// <summary>A key with rounded corners; a lit one glows so many pixels round its frame.</summary>
    private static void Key(Canvas key, int glow, Colour face, Colour light, Colour shade, Colour frame, Colour halo = default)
    {
        for (var rim = 0; rim < glow; rim++)
            Rounded(key, rim, halo.WithAlpha(60 + 40 * rim));
        Rounded(key, glow, frame);
        Rounded(key, glow + 2, face);
        var (width, height) = (key.Width - 2 * glow, key.Height - 2 * glow);
        key.Fill(glow + 5, glow + 2, width - 10, 2, light).Fill(glow + 5, glow + height - 4, width - 10, 2, shade);
    }

    private static void Rounded(Canvas key, int inset, Colour colour)
    {
        for (var y = inset; y < key.Height - inset; y++)
        {
            var fromEnd = System.Math.Min(y, key.Height - 1 - y) - inset;
            var cut = inset + fromEnd switch { 0 => 3, 1 => 2, 2 => 1, _ => 0 };
            key.Fill(cut, y, key.Width - 2 * cut, 1, colour);
        }
    }
}
