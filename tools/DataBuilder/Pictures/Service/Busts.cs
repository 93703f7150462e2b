namespace DataBuilder.Pictures.Service;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>A boy and a girl from the waist up, large enough for faces and hands. They look to the right.</summary>
internal static class Busts
{
    public const int Width = 28, Height = 44;

    private const string _skin = "s=skin2 S=skin3 k=skin1 c=red3 o=wood0 w=white ";

    private static readonly Canvas
        _boyHead = Pattern.Draw("""
            ............hh..........
            .......hhhhhhh..hh......
            .....hhhHHHHhhhhhh......
            ....hhHHHHHHHhhhhhhh....
            ...hhHHLLHHHhhhhhhhhh...
            ..hhHHLLHHhhhHHhhhhhhh..
            ..hhHHHHhhhhHHhhhHhhhd..
            .hhhHHhhhhhhhhhhhhhhhdd.
            .hhhhhhhhhdhhhhhdhhhhdd.
            .hhhhhhhhdkhhhhdkdhhdhd.
            .hhhhhhhdkskhhdksskhkdd.
            .hhhhhhdksSSkdkSSSskskd.
            .dhhhhhksSSSSSSSSSSssk..
            .dhhhhdsSSSSSSSSSSSsss..
            ..dsshdsSSSSSSSSSSssss..
            ..skksdssSSSSSSSSsssss..
            ..skksdsssssssssssssss..
            ...sssssssssssssssssss..
            ....kkssccsssssssssccs..
            .....kssccsssssssssck...
            ......ksssssssssssssk...
            .......kksssssssssskk...
            .........kkssssskkk.....
            """, _skin + "h=nut0 H=hair3 L=wood5 d=wood1"),
        _girlHead = Pattern.Draw("""
            ........................
            ........hhhhhhhh........
            ......hhHHHHhhhhhh......
            ....hhHHRRRRRRrrhhhh....
            ...hhHRRRRrrrrrrrrhhh...
            ..hhHRRrhHHHhhhhhrrrhh..
            ..hHRRhHHLLHHhHHhhhrrh..
            .hhHRhHHLLHHhhHHhhhhrhd.
            .hhRrhHHHhhhhhhhhhhhhhd.
            .hhrhhhhhhhdhhhhhdhhhhd.
            .hhrhhhhhhdkhhhhdkdhhhd.
            .hhhhhhdkkSSkkkkSSSkkhd.
            .hhHhhhksSSSSSSSSSSsskd.
            .hhHhhdsSSSSSSSSSSSsssd.
            .hhHhhdsSSSSSSSSSSssssd.
            .hhHhhdssSSSSSSSSsssssd.
            .hhhhhdsssssssssssssssd.
            .hhhhhdsssssssssssssssd.
            hhhhhhdsccsssssssssccsd.
            hhHhhhdkccssssssssscckdd
            hhHhhhddksssssssssssskdd
            hhhhhhdddkksssssssskkddd
            hhhhhddddddkkssskkkddddd
            .hhdhdddd.........ddddd.
            .hd.ddd............ddd..
            """, _skin + "h=nut1 H=nut2 L=honey d=nut0 r=red1 R=red2"),
        _boyChest = Pattern.Draw("""
            ........wkkkkw......
            .......BwwkkwwB.....
            ....BBBBbbynbbnbb...
            ..BBBBBBbbbnbbnbbbb.
            .BBBBbbbnnnnnnbbbbbn
            .BBBbbbbbbbnbbbbbbbn
            BBBbbbbbbbYybbbwwbbn
            BBBbbbbbbbygbbbbbbbn
            BBbbbbbbbbbnbbbbbbbn
            BBbbnbbbbbbnbbbbnbbn
            BBbbnbbbbbYybbbbnbbn
            BBbbnbbbbbygbbbbnbbn
            BBbbnbbbbbbnbbbbnbbn
            Bbbbnbbbbbbnbbbbnbbn
            BbbbnbbbbbYybbbbnbbn
            Bbbbnbbbbbygbbbbnbbn
            wwwwnbbbbbbnbbbbnwww
            Sssknbbbbbbnbbbbnssk
            ssskbbbbbbbnbbbbnssk
            .kknnnnnnnnnnnnnnkk.
            """, _skin + "B=blue1 b=raven n=navy y=gold2 Y=gold3 g=gold1"),
        _girlChest = Pattern.Draw("""
            .........kkkk.......
            ......bbbssskbb.....
            ....bbBbbbsskbbbb...
            ..wwbwwBbbbsbbbwbww.
            .wwwbbbwwbbsbbwbbwwW
            .wwwwwbbbwbbbwbbwwwW
            wwwwwwwwbbRRrbwwwwwW
            wwwwwwwwwRRrrrwwwwWW
            wwwwwwwwwwRrrwwwwwWW
            wwwWnwwwwRRwrrwwnwWW
            wwwWnwwwRRrwrrrwnwWW
            wwwWnwwwRrwwwrrwnwWW
            wwwWnwwwwwwwwwwWnwWW
            wwWWnwwwwwwwwwwWnwWW
            bbbbnwwwwwwwwwWWnbbb
            bwwbnWWwwwwwWWWWnbwb
            Ssskbbbbbbbbbbbbbssk
            ssskbBbbBbbBbbbbbssk
            .kkbbBbbBbbBbbbbbkk.
            ...bBbbbBbbbBbbbb...
            """, _skin + "b=blue1 B=blue2 W=snow1 n=snow0 r=red1 R=red2"),
        _openEyes = Pattern.Draw("............\n.ooo....ooo.\n.woo....woo.\n.ooo....ooo.\n.eEe....eEe.", _skin + "e=nut0 E=nut2"),
        _gladEyes = Pattern.Draw("............\n............\n.ooo....ooo.\no...o..o...o", _skin),
        _smile = Pattern.Draw("m..m\n.mm.", "m=skin0"),
        _laugh = Pattern.Draw("mmmm\nmrrm\n.pp.", "m=red0 r=red2 p=red2"),
        _raisedHand = Pattern.Draw("""
            ...ooooo.
            ..oSkSkSo
            ..oSkSkSo
            .ooSkSkSo
            oSoSSSSso
            oSSSSSSso
            .oSSSssko
            ..oSssko.
            ..owwwwo.
            ..oBbbno.
            .oBBbbno.
            oBBbbbno.
            oBbbbno..
            .onnno...
            """, _skin + "B=blue1 b=raven n=navy"),
        _palm = Pattern.Draw("""
            ......oo.
            .....oSSo
            .....oSso
            ....oSSso
            ....oSsso
            ...ooSsko
            ..owossko
            .oBwwooo.
            oBBbwwo..
            oBbbno...
            .onno....
            ..oo.....
            """, _skin + "B=blue1 b=raven n=navy"),
        _sparks = Pattern.Draw("y.........y\n.y.......y.\n...........\nyy.......yy", "y=gold2");

    public enum Doing
    {
        Listening,
        Talking,
        Waving,
        HandsApart,
        Clapping,
    }

    public static Canvas Draw(bool isGirl, Doing doing)
    {
        var chest = (isGirl ? _girlChest : _boyChest).Copy();
        var isClapping = doing is Doing.HandsApart or Doing.Clapping;
        // A forearm that is raised no longer hangs at the side.
        if (doing != Doing.Listening)
            chest.Fill(17, 13, 3, 7, Colour.None);
        if (isClapping)
            chest.Fill(0, 13, 4, 7, Colour.None);

        var bust = new Canvas(Width, Height).Draw(chest, 3, 24).Outlined(Wood0)
            .Draw(new Canvas(Width, Height).Draw(isGirl ? _girlHead : _boyHead, 1, 1).Outlined(Wood0), 0, 0)
            .Draw(doing is Doing.Waving or Doing.Clapping ? _gladEyes : _openEyes, 10, 13)
            .Draw(doing is Doing.Listening or Doing.HandsApart ? _smile : _laugh, 14, 19);
        Canvas Sleeved(Canvas arm) => isGirl ? arm.Recoloured("white=blue1 blue1=white raven=white navy=snow0") : arm;
        return doing switch
        {
            Doing.Talking => bust.Draw(Sleeved(_raisedHand), 19, 24),
            Doing.Waving => bust.Draw(Sleeved(_raisedHand), 19, 22),
            Doing.HandsApart => bust.Draw(Sleeved(_palm), 1, 26).Draw(Sleeved(_palm).Mirrored(), 18, 26),
            Doing.Clapping => bust.Draw(Sleeved(_palm), 6, 26).Draw(Sleeved(_palm).Mirrored(), 14, 26).Draw(_sparks, 9, 26),
            _ => bust,
        };
    }
}
