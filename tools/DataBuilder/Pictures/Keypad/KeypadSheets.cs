using DataBuilder.Kit;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Keypad;

/// <summary>The keypad below the view: its face, the soft keys, and the bands round the view on tall screens.</summary>
public static class KeypadSheets
{
    [Sheet("system", "keypad01.png")]
    internal static void Keys(Canvas sheet)
    {
        Face(sheet.Part(0, 0, 320, 160));
        KeyRing.Draw(sheet.Part(322, 1, 109, 57), 104, 0, KeyRing.Key.Up, isLit: true);
        KeyRing.Draw(sheet.Part(322, 59, 109, 57), 106, 107, KeyRing.Key.Down, isLit: true);
        KeyRing.Draw(sheet.Part(322, 117, 56, 109), 79, 27, KeyRing.Key.Left, isLit: true);
        KeyRing.Draw(sheet.Part(379, 117, 56, 109), 186, 25, KeyRing.Key.Right, isLit: true);
        KeyRing.Draw(sheet.Part(157, 161, 78, 78), 121, 41, KeyRing.Key.Select, isLit: true);

        SoftKey(sheet.Part(1, 161, 73, 37));
        // The lit key lies 5 pixels further left and 7 higher, and hides the one in rest.
        PressedKey(sheet.Part(75, 161, 81, 47), 5, 7, 73, 37);
        sheet.RoundBox(0, 198, 74, 18, 6, Wood0).RoundBox(2, 200, 70, 14, 4, Wood5).RoundBox(2, 200, 70, 12, 4, Cream);
        PressedKey(sheet.Part(320, 230, 82, 22), 5, 2, 75, 20);

        Canvas mark = Blank(52, 12).Draw(MakersName.Narrow(Honey), 1, 3).Outlined(Wood0, corners: true);
        sheet.Draw(mark, 432, 0).Draw(mark, 432, 53);
        Canvas bell = Pattern.Draw("""
            ............ooo.....
            .......ooooooygo....
            .....ooYYYyyogo.....
            ....oYYwYyyyyo......
            ...oYYwYyyyyygo.....
            .ooYYYYyyyyyygo.....
            oYYYYyyyyyyyygo.....
            oGgyyyyyyyyyggo.....
            oGGggyyyyyyyggo.....
            .oGGGggyyyyggo......
            ..oGGGGgyyyggo......
            ..oYyoGGgyggo.......
            ..oygoGGGgggo.......
            ...oooooGGggo.......
            ........oooo........
            """, "o=wood0 y=gold2 Y=gold3 g=gold1 G=gold0 w=white");
        sheet.Draw(bell, 432, 14).Draw(bell.Mirrored(), 454, 14);

        Canvas keypad = Pattern.Draw("""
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

    /// <summary>At this size of the sheet two of its pixels are one of the game's.</summary>
    [Sheet("system", "keypad02.png")]
    internal static void Bands(Canvas sheet)
    {
        // Above the view: wooden panelling that ends in a moulding.
        Canvas above = Blank(240, 38).Grain(2);
        foreach (int y in new[] { 10, 22 })
            above.Fill(0, y, 240, 1, Wood1).Fill(0, y + 1, 240, 1, Joinery.LightGrain);
        above.Fill(0, 33, 240, 1, Wood1).Fill(0, 34, 240, 1, Wood5).Fill(0, 35, 240, 1, Wood3).Fill(0, 36, 240, 2, Wood0);
        sheet.Part(0, 101, 480, 75).Draw(above.Enlarged(2), 0, 0);
        sheet.Part(0, 177, 480, 135).Draw(Ledge.Draw().Enlarged(2), 0, 0);
    }

    /// <summary>A wooden board with a bell in relief on both sides of the ring.</summary>
    private static void Face(Canvas face)
    {
        face.Grain(3).Fill(0, 0, 320, 2, Wood5).Fill(0, 158, 320, 2, Wood1);
        for (int y = 20; y < 158; y += 23)
            face.Fill(0, y, 320, 1, Wood1).Fill(0, y + 1, 320, 1, Wood3);
        foreach (int x in new[] { 28, 258 })
        {
            face.Ellipse(x, 74, 34, 34, Wood1).Ellipse(x + 2, 76, 30, 30, Wood3);
            face.Draw(Emblem.Bell().Recoloured("wood0=wood1 gold2=wood4 gold3=wood5 gold1=wood2 white=honey"), x + 7, 80);
        }

        face.Ellipse(79, -1, 162, 162, Wood1);
        foreach (KeyRing.Key key in Enum.GetValues<KeyRing.Key>())
            KeyRing.Draw(face, 0, 0, key, isLit: false);
    }

    /// <summary>A key carries its own rim and shadow: in a wide window it lies on the campus without a frame.</summary>
    private static void SoftKey(Canvas key) =>
        NameCard(key.RoundBox(2, 3, key.Width - 2, key.Height - 4, 4, Wood0.WithAlpha(90)), key.Width, key.Height, Paper);

    /// <summary>The key glows while it is pushed.</summary>
    private static void PressedKey(Canvas picture, int x, int y, int width, int height)
    {
        picture.RoundBox(x - 2, y - 2, width + 3, height + 1, 6, Gold2.WithAlpha(170));
        NameCard(picture.Part(x, y, width, height), width, height, Honey);
    }

    /// <summary>A card in a wooden holder with brass corners. It ends where the blackboard's ledge begins, and stands on it.
    /// </summary>
    private static void NameCard(Canvas key, int width, int height, Colour card)
    {
        int right = width - 1, foot = height - 3;
        Canvas wood = Blank(right - 4, foot - 4).Grain(4)
            .Each((_, _, grain) => grain == Joinery.DarkGrain ? Wood2 : grain == Joinery.LightGrain ? Wood5 : Wood3);
        key.RoundBox(0, 0, right, foot, 4, Wood0).Draw(wood, 2, 2).Fill(2, 2, right - 4, 1, Honey)
            .Fill(5, 5, right - 10, foot - 9, Wood1).Fill(6, 6, right - 12, foot - 11, card)
            .Fill(6, 6, right - 12, 1, Wood5);
        Canvas corner = Pattern.Draw("YYYYYYyo\nYyyyyyo.\nYyGyyo..\nYyyyo...\nYyyo....\nYyo.....\nyo......\no.......",
            "Y=gold3 y=gold2 G=gold0 o=wood1");
        Canvas lower = corner.Recoloured("gold3=gold1").Upended();
        key.Draw(corner, 2, 2).Draw(corner.Mirrored(), right - 10, 2)
            .Draw(lower, 2, foot - 10).Draw(lower.Mirrored(), right - 10, foot - 10);
    }
}
