namespace DataBuilder.Pictures.Windows;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Icons of the menu bar: build, money, school, lists, map, settings. They are also drawn larger, so no stroke is
/// thinner than two pixels.</summary>
public static class MenuIcons
{
    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        Canvas[] icons = [Hammer, Ledger, SmallEmblem, Clipboard, Map, Gear];
        for (var number = 0; number < icons.Length; number++)
        {
            var place = sheet.Part(number * 19, 68, 19, 16);
            place.Draw(icons[number], (19 - icons[number].Width) / 2, (16 - icons[number].Height) / 2);
        }
    }

    /// <summary>A green hill under a small bell.</summary>
    public static readonly Canvas SmallEmblem = Pattern.Draw("""
        .........o.........
        ........oyo........
        ......ooYykoo......
        ......oYwyyko......
        ......oYyyyko......
        .....oYYyyykko.....
        .....okkkkkkko.....
        ....oooooyooooo....
        ..ooLLLLoooLLlloo..
        .oLLLLLLLLlllllllo.
        oLLLLLLLllllllllllo
        oLLLLLlllllllllgggo
        oLLLlllllllllgggggo
        ollllllllllggggggho
        ohhhhhhhhhhhhhhhhho
        .ooooooooooooooooo.
        """, "o=wood0 y=gold2 Y=gold3 w=white k=gold1 g=leaf1 l=leaf2 L=leaf3 h=leaf1");

    private static readonly Canvas
        Hammer = Pattern.Draw("""
            .......oooo......
            .....ooSSSSoo....
            ....ooooSSssso...
            ........oSsssso..
            .......oWosssSSo.
            ......oWwwoddSsso
            .....oWwwqoodssdo
            ....oWwwqo..oddo.
            ...oWwwqo....oo..
            ..oRrwqo.........
            .oRRrro..........
            oRRrro...........
            oRrro............
            .ooo.............
            """, "o=wood0 S=white s=stone2 d=stone1 w=wood4 W=honey q=wood2 r=red1 R=red2"),
        Ledger = Pattern.Draw("""
            .oooooooooooo....
            orrwwwwwwwwwwo...
            orrwbbbbbbbwwo...
            orrwwwwwwwwwwo...
            orrwbbbbwwwwwo...
            orrwwwwwwooooo...
            orrwbbbwooYYyyoo.
            orrwwwwwoYYyyyyo.
            orrwbbwoYYyYtyygo
            orrwwwwoYyyYtyygo
            orrwwwwoyyyYtyygo
            orrssssoyyyYtyggo
            .ooooooooyyyyggo.
            ........ooggggoo.
            ..........oooo...
            """, "o=wood0 w=white b=blue2 s=stone3 r=red1 y=gold2 Y=gold3 g=gold1 t=wood2"),
        Clipboard = Pattern.Draw("""
            .....ooooo....
            ..ooosSSsooo..
            .obbossssobbo.
            .obwoooooowbo.
            .obwwwwwwwwbo.
            .obgwwkkkkwbo.
            .obwwwwwwwwbo.
            .obrwwkkkkwbo.
            .obwwwwwwwwbo.
            .obgwwkkkkwbo.
            .obwwwwwwwwbo.
            .obrwwkkkkwbo.
            .obwwwwwwwwbo.
            .obbbbbbbbbbo.
            ..oooooooooo..
            """, "o=wood0 b=wood4 w=white s=stone2 S=white k=stone1 g=leaf2 r=red2");

    /// <summary>Three folds, a path to a red cross, and a pond.</summary>
    private static Canvas Map
    {
        get
        {
            var map = new Canvas(17, 15);
            for (var x = 1; x < 16; x++)
            {
                var (fold, along) = ((x - 1) / 5, (x - 1) % 5);
                map.Fill(x, 1 + (fold == 1 ? 4 - along : along) / 2, 1, 11, fold == 1 ? Leaf3 : Leaf4);
            }

            map.Fill(2, 8, 2, 2, Wood2).Fill(5, 9, 2, 2, Wood2).Fill(8, 7, 2, 2, Wood2).Fill(12, 9, 3, 4, Water1);
            return map.Draw(Pattern.Draw("r..r\n.rr.\n.rr.\nr..r", "r=red1"), 10, 3).Outlined(Wood0);
        }
    }

    private static Canvas Gear
    {
        get
        {
            // Eight teeth round a ring, lit from the upper left.
            var gear = new Canvas(17, 17).Each((x, y, _) =>
            {
                var (across, down) = (x - 8, y - 8);
                var (distance, turn) = (Math.Sqrt(across * across + down * down), Math.Atan2(down, across));
                if (distance < 2.5 || distance > (Math.Cos(8 * turn) > 0.1 ? 7.6 : 5.6))
                    return Colour.None;
                return across + down < -5 ? White : across + down < 5 ? Stone2 : Stone1;
            });
            return gear.Outlined(Wood0).Part(0, 0, 17, 16);
        }
    }
}
