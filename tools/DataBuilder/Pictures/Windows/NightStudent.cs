using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;

namespace DataBuilder.Pictures.Windows;

/// <summary>A pupil who studies into the night with a band round his head: the desk, five poses behind it, ideas that fly
/// off.</summary>
public static class NightStudent
{
    private const string Desk = """
        ..GGgk........................
        .GGggg.k......................
        .ggggg..k.....................
        ..YYY...k.....................
        .TYYYTTTkTTTTTTTTTTTTTTTTTTTT.
        TYYYYYTkkkTwwwwwWwwwwwTTaaaaaT
        TYYYYYTTTTwwWWWwWwWWwwwTawwwwT
        TTYYYTTTTTwwwwwwWwwwwwwTBBBBBT
        TTTTTTTTTTBBBBBBbBBBBBBTbwwwwT
        ffffffffffffffffffffffffffffff
        uuuuuuuuuuuuuuuuuuuuuuuuuuuuuu
        .ffyyffu.....nnnonnn.......fu.
        .uuuuuuu.....nn...nn.......fu.
        .ffyyffu....www..www.......fu.
        .ffffffu...................fu.
        """;

    /// <summary>Intent on the book, and pleased with an idea.</summary>
    private const string Heads = """
        ....HHh....... ....HHh.......
        ..hhhHhhhh.... ..hhhHhhhh....
        .hhHHhhhhhg... .hhHHhhhhhg...
        hHJJHhHHhhhg.w hHJJHhHHhhhg..
        wwwaawwwwWWWw. wwwaawwwwWWWww
        WwwaawwwWWWWww WwwaawwwWWWWw.
        zzzzzzzzzghg.. zzezzzezzghg.w
        seessseeszsz.. sesesesesssz..
        sewsssewsszz.. cssssssccszz..
        cssssssccsz... sssmmmssssz...
        .sssmmsssz.... .ssmrmsssz....
        """;

    /// <summary>Hands at rest, and the pencil at the beginning and at the end of a line.</summary>
    private const string Arms = """
        .................. a................. ..................
        .................. y................. .a................
        ....BBbbwwbbbbd... .y..BBbbwwbbbbd... .y..BBbbwwbbbbd...
        ..BBBbbbybbbbbbd.. .ssBBbbbybbbbbbd.. ..yBBbbbybbbbbbd..
        ..Bbssbbbbssbbbd.. .ssBbobbbbssbbbd.. ..ssBbobbbssbbbd..
        ..bbssodddssbbd... ..ebboddddssbbd... ..ssbbodddssbbd...
        """;

    /// <summary>At rest, writing twice, bent low and leaning back: which head, where it is, and which arms.</summary>
    private static readonly (int Head, int X, int Y, int Arms)[] Poses =
        [(0, 3, 0, 0), (0, 3, 0, 1), (0, 3, 1, 2), (0, 2, 2, 1), (1, 5, 0, 0)];

    [Sheet("other", 4)]
    internal static void Draw(Canvas sheet)
    {
        var boy = new Actor($"{Pupils.Boy.Actor.Key} a=red1");
        var desk = new Actor("g=leaf1 G=leaf3 k=stone0 Y=butter T=honey f=wood3 u=wood2 y=gold2 a=red1 B=blue2 b=blue1 n=raven");
        sheet.Draw(desk.Draw(Desk), 0, 0);
        for (int pose = 0; pose < Poses.Length; pose++)
        {
            (int head, int x, int y, int arms) = Poses[pose];
            sheet.Part(33 + pose * 25, 0, 25, 17).Draw(boy.Draw(Arms, arms), 0, 9).Draw(boy.Draw(Heads, head), x, y);
        }

        // A ball of paper, smaller the further it flies.
        const string Paper = "o=stone0 w=white W=stone3 s=stone2";
        sheet.Draw(Pattern.Draw("""
            ...oooo....
            .oowwWwoo..
            owwWwwwwWo.
            owWwwwWwwso
            .owwwWwwso.
            ..osssssoo.
            ...ooooo...
            """, Paper), 158, 0).Draw(Pattern.Draw("""
            ..oooo...
            .owwWwo..
            owWwwwWo.
            .owwWwso.
            ..osssoo.
            ...ooo...
            """, Paper), 158, 7).Draw(Pattern.Draw("""
            .oooo.
            owwWwo
            owWsso
            .oooo.
            """, Paper), 158, 13);
        sheet.Draw(Pattern.Draw("""
            ....y.....
            ....y.....
            .y.yYy.y..
            ..yYwYy...
            yyYwwwYyy.
            ..yYwYy...
            .y.yYy.y..
            ....y.....
            """, "y=gold2 Y=gold3 w=white"), 169, 0);
    }
}
