/*
 * Builds half-length figures of a boy or a girl from small letter patterns and brushed arms. Draw
 * is the only way in: the pose decides the two arms, the eyes and the mouth, and the layers go
 * onto a new canvas from back to front. Sleeve paints an arm behind the trunk, Forearm the hand
 * and a bent lower arm before it. Arms are described for the left side only, and the right one is
 * made by mirroring the whole canvas.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Service;

/// <summary>A boy and a girl from the waist up, large enough for faces and hands. They look to the right.</summary>
internal static class Busts
{
    /// <summary>
    /// The size of each finished bust. Callers use it to space busts in a row or to set them on a
    /// lower edge.
    /// </summary>
    public const int Width = 28, Height = 44;

    /// <summary>
    /// Letters and colours shared by the patterns. The space at the end matters, because further
    /// pairs are appended directly.
    /// </summary>
    private const string Skin = "s=skin2 S=skin3 k=skin1 c=red3 o=wood0 w=white ";

    /// <summary>
    /// One character is one pixel, a dot stays empty, and the pairs after the pattern name the
    /// colours. Heads are drawn without eyes and mouth, which lie on them as pieces of their own,
    /// so one head serves for each pose.
    /// </summary>
    private static readonly Canvas
        BoyHead = Pattern.Draw("""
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
            """, Skin + "h=nut0 H=hair3 L=wood5 d=wood1"),
        GirlHead = Pattern.Draw("""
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
            """, Skin + "h=nut1 H=nut2 L=honey d=nut0 r=red1 R=red2"),
        BoyChest = Pattern.Draw("""
            .....wkkkkw.....
            ....BwwkkwwB....
            ...BBbbbynbbb...
            .BBBBbnnnnnnbbb.
            BBBBbbbbnbbbbbbn
            BBBbbbbYybbbbbbn
            BBbbbbbygbbwwbbn
            .Bbbbbbbnbbbbbn.
            .Bbbbbbbnbbbbbn.
            .BbbbbbYybbbbbn.
            .Bbbbbbygbbbbbn.
            .Bbbbbbbnbbbbbn.
            .Bbbbbbbnbbbbbn.
            .BbbbbbYybbbbbn.
            .Bbbbbbygbbbbbn.
            .Bbbbbbbnbbbbbn.
            .Bbnnnbbnbnnnbn.
            .Bbbbbbbnbbbbbn.
            .Bbbbbbbnbbbbbn.
            .bbbbbbnnnbbbnn.
            """, Skin + "B=blue1 b=raven n=navy y=gold2 Y=gold3 g=gold1"),
        GirlChest = Pattern.Draw("""
            ......kkkk......
            ....bbssskbb....
            ..bBBbbsskbbbb..
            .wbwwBbbsbbbwbw.
            wwwbbwwbsbbwbwwW
            wwwwwbbwbbwbwwwW
            wwwwwwbRRrbwwwWW
            .wwwwwRRrrrwwwW.
            .wwwwwwRrrwwwwW.
            .wwwwwRRwrrwwwW.
            .wwwwRRrwrrrwWW.
            ..wwwRrwwwrrwW..
            ..wwwwwwwwwwWW..
            ..wwwwwwwwwWWW..
            ..WWwwwwwWWWWn..
            ..bbbbbbbbbbbb..
            .bBbbBbbBbbbbbb.
            .bBbbBbbBbbBbbb.
            bBbbbBbbBbbBbbbb
            bBbbBbbbBbbbBbbb
            """, Skin + "b=blue1 B=blue2 W=snow1 n=snow0 r=red1 R=red2"),
        OpenEyes = Pattern.Draw("............\n.ooo....ooo.\n.woo....woo.\n.ooo....ooo.\n.eEe....eEe.", Skin + "e=nut0 E=nut2"),
        GladEyes = Pattern.Draw("............\n............\n.ooo....ooo.\no...o..o...o", Skin),
        Smile = Pattern.Draw("m..m\n.mm.", "m=skin0"),
        Laugh = Pattern.Draw("mmmm\nmrrm\n.pp.", "m=red0 r=red2 p=red2"),
        OpenHand = Pattern.Draw("""
            ...SkS.
            ..SSkSk
            ..SkSkS
            S.SkSkS
            SSSSSSs
            .SSSSss
            ..Sssk.
            """, Skin),
        Palm = Pattern.Draw("..S\n.SS\n.Ss\nSSs\nSss\nssk", Skin),
        Fist = Pattern.Draw("SSs\nSsk\n.k.", Skin);

    /// <summary>The left arm from shoulder over elbow to wrist, and the place of its hand. The right one is its mirror.</summary>
    private sealed record Arm(string Stroke, Canvas Hand, int X, int Y);

    /// <summary>
    /// A semicolon splits a bent arm at the elbow, and the second half starts at the point where
    /// the first one ends. Hanging has no second half. These fields use the hand pictures above,
    /// and static fields are set in the order of the text, so they have to stay below them.
    /// </summary>
    private static readonly Arm
        Hanging = new("7.5,29.5 5.5,34 5,38.5", Fist, 3, 40),
        Raised = new("7.5,29.5 4.5,35; 4.5,35 3.5,30", OpenHand.Mirrored(), 1, 21),
        Apart = new("7.5,29.5 4,37; 4,37 7.5,35.5", Palm, 7, 28),
        Together = new("7.5,29.5 5,37.5; 5,37.5 10.5,36", Palm, 11, 28);

    /// <summary>
    /// Each value chooses arms, eyes and mouth separately. Talking and Waving share arms and mouth
    /// and differ in the eyes alone. A new value would get the raised arm, open eyes and the laugh
    /// unless it is added to the choices in Draw.
    /// </summary>
    public enum Doing
    {
        Listening,
        Talking,
        Waving,
        HandsApart,
        Clapping,
    }

    /// <summary>
    /// Sleeves and chest are outlined together, so no line parts them. The head gets its outline on
    /// a canvas of its own, which keeps a dark line between chin and chest. The face lies on the
    /// head, and the forearms come last, because raised or clapping hands pass in front of the
    /// body.
    /// </summary>
    public static Canvas Draw(bool isGirl, Doing doing)
    {
        (Arm left, Arm right) = doing switch
        {
            Doing.Listening => (Hanging, Hanging),
            Doing.HandsApart => (Apart, Apart),
            Doing.Clapping => (Together, Together),
            _ => (Hanging, Raised),
        };
        // Behind the trunk the arms grow out of the shoulders without a seam; what is bent lies before it as well.
        return Blank(Width, Height).Draw(Sleeve(left.Stroke, isGirl), 0, 0)
            .Draw(Sleeve(right.Stroke, isGirl).Mirrored(), 0, 0)
            .Draw(isGirl ? GirlChest : BoyChest, 6, 24).Outlined(Wood0)
            .Draw(Blank(Width, Height).Draw(isGirl ? GirlHead : BoyHead, 1, 1).Outlined(Wood0), 0, 0)
            .Draw(doing is Doing.Waving or Doing.Clapping ? GladEyes : OpenEyes, 10, 13)
            .Draw(doing is Doing.Listening or Doing.HandsApart ? Smile : Laugh, 14, 19)
            .Draw(Forearm(left, isGirl), 0, 0).Draw(Forearm(right, isGirl).Mirrored(), 0, 0);
    }

    /// <summary>
    /// The arm is painted twice: a wide dark stroke, then a narrower light one shifted up and to
    /// the left, so that a dark rim stays at the lower right. The canvas has the full size of a
    /// bust, which lets the caller mirror it into the place of the other arm.
    /// </summary>
    private static Canvas Sleeve(string stroke, bool isGirl)
    {
        Canvas sleeve = Blank(Width, Height);
        new Brush(sleeve, 2.1, isGirl ? Snow0 : Navy).Draw(stroke, 0, 0, 1);
        new Brush(sleeve, 1.5, isGirl ? White : Blue1).Draw(stroke, -0.4, -0.5, 1);
        return sleeve;
    }

    /// <summary>The hand, and the arm from the elbow on where that is bent, in a line of their own.</summary>
    private static Canvas Forearm(Arm arm, bool isGirl)
    {
        // The pattern fits only a stroke of exactly two halves. For Raised it yields the part from
        // 4.5,35 to 3.5,30; for Hanging there is none, and the hand lies on an empty canvas.
        Canvas forearm = arm.Stroke.Split(';') is [_, var bent] ? Sleeve(bent, isGirl) : Blank(Width, Height);
        // Hand and forearm are joined before the outline is drawn, so it runs around both as one
        // shape.
        return forearm.Draw(arm.Hand, arm.X, arm.Y).Outlined(Wood0);
    }
}
