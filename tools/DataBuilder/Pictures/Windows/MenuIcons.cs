namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;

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
            ...oooooooo......
            ..oSSssssssoo....
            .oSSsssssssddo...
            .osssssssssddo...
            .oddddooodddo....
            ..oooowwoooo.....
            .....owWo........
            .....owWo........
            .....owWo........
            .....owWo........
            ooooooooooooooooo
            opPPPPPPPPPPPPPpo
            oppppdppppppdpppo
            oqqqqqqqqqqqqqqqo
            ooooooooooooooooo
            """, "o=wood0 S=white s=stone2 d=stone1 w=wood4 W=wood2 p=wood5 P=soil3 q=wood2"),
        Ledger = Pattern.Draw("""
            .oooooooo.oooooo.
            owwwwwwwwowwwwwwo
            owwwwwwwwowwwwwwo
            owbbbbbwwowbbbbwo
            owwwwwwwwowwwwwwo
            owbbbbbwwowoooooo
            owwwwwwwwoooYYyyoo
            owbbbbbwwooYyyyygo
            owwwwwwwwoYyyooygo
            owbbbbbwwoyyoooogo
            owwwwwwwwoyyoooogo
            owsssssswoyyyoyggo
            orrrrrrrrooyyyggo.
            .ooooooooo.ooooo..
            """, "o=wood0 w=white b=blue2 s=stone3 r=red1 y=gold2 Y=gold3 g=gold1"),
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
            """, "o=wood0 b=wood4 w=white s=stone2 S=white k=stone1 g=leaf2 r=red2"),
        Map = Pattern.Draw("""
            oooo.....oooo....
            oLLLoooooGGGGoooo
            oLLLGGGGoLLLoGGGo
            oLrLGGGGoLLLoGGGo
            orrrGGGGowwLoGGGo
            oLrLGGGwoLwwoGGGo
            oLwLGGwwoLLwoGbbo
            oLwLGwwGoLLwobbbo
            oLLwwwGGoLLwobbbo
            oLLLGGGGoLwwobbbo
            oLLLGGGGoLwLobbbo
            oLLLGGGGoLLLoGbbo
            oLLLoooooLLLoGGGo
            oooo.....oooooooo
            """, "o=wood0 L=leaf4 G=leaf3 r=red1 w=soil2 b=water1"),
        Gear = Pattern.Draw("""
            .....oooooo.....
            .oo..oSSsso..oo.
            oSSoooSssooosdo.
            oSSSSSssssssddo.
            .oSSSsooooossdo.
            .ooSsoo..oosdoo.
            ooSso......osdoo
            oSSso......osddo
            oSsso......osddo
            oosso......osdoo
            .oossoo..oosdoo.
            .ossssoooossddo.
            osssssssssddddo.
            ossooossdooodddo
            .oo..oddddo..oo.
            .....oooooo.....
            """, "o=wood0 S=white s=stone2 d=stone1");
}
