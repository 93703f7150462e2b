/*
 * Fills one sheet with the pieces of the friend and ticket screens, each at a fixed place from
 * which it is later cut. Draw lays out the whole sheet and hands most larger pieces a part of it,
 * in which the helpers draw with positions of their own. This works because a part shares its
 * pixels with the sheet. Figures, busts and scenery come from other classes, while the small icons
 * are letter patterns kept here.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Title;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Service;

/// <summary>Pictures of the friend and ticket screens. Their animations put them together.</summary>
public static class FriendSheet
{
    /// <summary>
    /// Colours for the same bush pattern, so that pink and white bushes differ in nothing but their
    /// blossoms.
    /// </summary>
    private const string PinkBush = "p=pink2 d=pink1 y=gold2", WhiteBush = "p=white d=stone3 y=gold2";

    /// <summary>
    /// The same drawing serves two sheets. A piece that is moved here changes its place on both.
    /// </summary>
    [Sheet("friend", 0)]
    [Sheet("billing", 0)]
    internal static void Draw(Canvas sheet)
    {
        FramedView(sheet.Part(0, 0, 84, 76));
        FlowerBox(sheet.Part(84, 0, 64, 40));
        Ribbon(sheet.Part(148, 0, 66, 15));
        sheet.Draw(Ticket, 214, 1).Draw(Emblem.Bell(), 232, 5).Draw(Bow, 236, 3);
        // The small block after the word is an exclamation mark: four rows, a gap of one, then a
        // dot of two rows.
        sheet.Part(148, 16, 32, 12).Draw(Golden(Lettering.Bold("GET", White)), 1, 0)
            .Draw(Golden(Blank(2, 7).Fill(0, 0, 2, 4, White).Fill(0, 5, 2, 2, White)), 21, 0);
        // Each digit has a cell of 8 by 12, so digit n starts at 148 + 8 * n.
        for (int digit = 0; digit < 10; digit++)
            sheet.Part(148 + digit * 8, 28, 8, 12).Draw(Golden(Digits.Money(digit, White)), 0, 0);
        for (int picture = 0; picture < 4; picture++)
            Burst(sheet.Part(84 + picture * 40, 40, 40, 40), picture);

        Canvas[] boy = SchoolCrowd.Cheering(Pupils.Boy), girl = SchoolCrowd.Cheering(Pupils.Girl);
        sheet.Draw(boy[0].Mirrored(), 0, 90).Draw(girl[0], 19, 90);
        Canvas[] jump = [girl[0], girl[2], girl[3]];
        for (int picture = 0; picture < jump.Length; picture++)
            sheet.Draw(jump[picture], 38 + picture * 20, 82);

        // The order here sets the columns on the sheet, whatever the order of the enum. The boy's
        // four poses come first, mirrored to face left, then the girl's from 4 * 28 = 112 on.
        Busts.Doing[] doings = [Busts.Doing.Listening, Busts.Doing.Talking, Busts.Doing.HandsApart, Busts.Doing.Clapping];
        for (int picture = 0; picture < doings.Length; picture++)
        {
            sheet.Draw(Busts.Draw(isGirl: false, doings[picture]).Mirrored(), picture * Busts.Width, 120)
                .Draw(Busts.Draw(isGirl: true, doings[picture]), (doings.Length + picture) * Busts.Width, 120);
        }
    }

    /// <summary>White letters that turn to gold at their feet, in a dark line with a thickness below.</summary>
    private static Canvas Golden(Canvas letters)
    {
        // Rows 0 to 2 keep their white, rows 3 and 4 turn light gold and the rest darker gold.
        // Empty pixels stay empty, so that the edge follows the letters.
        Canvas lined = letters.Copy().Each((_, y, old) => old.IsNone || y < 3 ? old : y < 5 ? Gold3 : Gold2).Edged(Wood0);
        // The copy one row lower is drawn first and shows only as a dark rim under the upper one.
        return Blank(lined.Width, lined.Height + 1).Draw(lined, 0, 1).Draw(lined, 0, 0);
    }

    /// <summary>The girl jumps on the path, in the middle; ticket and digits lie in the sky.</summary>
    private static void FramedView(Canvas view)
    {
        view.RoundBox(0, 0, 84, 76, 3, Wood1).RoundBox(1, 1, 82, 74, 2, Wood4).Fill(3, 1, 78, 1, Honey)
            .Frame(2, 2, 80, 72, Wood2);
        // The scene is drawn into the part within the frame, so whatever reaches too far, such as
        // the school at -5, is cut off there and leaves the frame whole.
        Canvas inside = view.Part(3, 3, 78, 70);
        Scenery.DaySky(inside, 46);
        Scenery.Cloud(inside, 38, 34, 30);
        Scenery.Ridge(inside, Scenery.FarHill, 36, 30, 37, 34, 40);
        Scenery.Wood(inside, 0, 78, 48, Scenery.MiddleHill);
        Scenery.Meadow(inside, 47, 3);
        Canvas school = DistantSchool.OnHorizon();
        inside.Shape(Scenery.Sand, 16, 48, 21, 48, 42, 55, 66, 70, 22, 70, 26, 57).Draw(school, -5, 50 - school.Height);
        Scenery.Tree(inside, 75, 60, 14, Leaves.Cherry, 2);
        Scenery.Bush(inside, 7, 66, 9, PinkBush);
        Scenery.Bush(inside, 73, 68, 7, WhiteBush);
    }

    /// <summary>The two wave from behind it.</summary>
    private static void FlowerBox(Canvas picture)
    {
        // The busts stand side by side, the boy from 4 and the girl from 32. They reach down to
        // row 43 in a picture of 40, and the bushes then hide their lower ends.
        picture.Draw(Busts.Draw(isGirl: false, Busts.Doing.Waving).Mirrored(), 4, -1)
            .Draw(Busts.Draw(isGirl: true, Busts.Doing.Waving), 32, -1);
        Canvas bushes = Blank(64, 40);
        // Multiplying before halving gives an average step of 9.5: the bushes stand at 8, 17, 27,
        // 36, 46 and 55.
        for (int bush = 0; bush < 6; bush++)
            Scenery.Bush(bushes, 8 + bush * 19 / 2, 35, 6, bush % 2 == 0 ? PinkBush : WhiteBush);
        picture.Draw(bushes, 0, 0).Slab(1, 36, 62, 4, Wood3);
    }

    /// <summary>A heart between stars.</summary>
    private static void Ribbon(Canvas ribbon)
    {
        Canvas tail = Icon.Lined("""
            rrrrrrrqqq
            .rrrrrrqqq
            ..rrrrrqqq
            ...rrrrqqq
            ..rrrrrqqq
            .rrrrrrqqq
            qqqqqqqqq.
            """, Wood0);
        Canvas star = Icon.Plain("...Y...\n..YYy..\nYYYyyyy\n.Yyyyg.\n..yyg..\n.yg.gg.");
        Canvas band = Blank(48, 10).Fill(Red1).Fill(0, 0, 48, 1, Gold2).Fill(0, 1, 48, 2, Red2).Fill(0, 9, 48, 1, Gold1);
        // The band comes after the two tails, because it has to cover their inner ends.
        ribbon.Draw(tail, 0, 6).Draw(tail.Mirrored(), 54, 6)
            .Draw(band.Lined(), 8, 1).Draw(star, 14, 4).Draw(star, 45, 4).Draw(Heart, 25, 0);
    }

    /// <summary>A flash, then stars that fly outwards and dwindle.</summary>
    private static void Burst(Canvas picture, int number)
    {
        (int flash, int reach) = new[] { (11, 0), (15, 11), (0, 14), (0, 17) }[number];
        picture.Each((x, y, _) =>
        {
            // A star of four points: the roots of both distances add up to less than that of its size.
            double spread = Math.Pow(Math.Sqrt(Math.Abs(x - 20)) + Math.Sqrt(Math.Abs(y - 20)), 2);
            // Along an axis spread equals the distance from the centre, but at 3, 3 it is already
            // 12. A flash of 11 thus reaches ten pixels straight out and only two diagonally. A
            // flash of 0 leaves the picture empty.
            return spread >= flash ? Colour.None : spread < flash * 0.6 ? White : Gold2;
        });
        Canvas star = number == 2 ? Star : Icon.Plain(number == 1 ? "..y..\n.yYy.\nyYwYy\n.yYy.\n..y.." : ".Y.\nYwY\n.Y.");
        for (int ray = 0; reach > 0 && ray < 8; ray++)
        {
            // The half step turns the rays away from the axes, where the flash has its points. In
            // picture 1, ray 0 is 22.5 degrees from straight down: 4 to the right and 10 below the
            // centre.
            double angle = 2 * Math.PI * (ray + 0.5) / 8;
            picture.Draw(ray % 2 == 0 ? star : star.Recoloured("gold2=pink1 gold3=pink3 gold1=pink0"),
                20 + (int)Math.Round(reach * Math.Sin(angle)) - star.Width / 2,
                20 + (int)Math.Round(reach * Math.Cos(angle)) - star.Height / 2);
        }
    }

    /// <summary>
    /// Empty around its shape, so it can be laid over a ribbon here or over the sky of a banner.
    /// </summary>
    public static readonly Canvas Heart = Icon.Lined("""
        ..III....III..
        .IwwII..IIIIp.
        IwwIIIIIIIIIpp
        IwIIIIIIIIIIpp
        IIIIIIIIIIIppp
        pIIIIIIIIIpppi
        .pIIIIIIppppi.
        ..ppIIpppppi..
        ...pppppppi...
        ....ppppii....
        .....ppii.....
        ......ii......
        """);

    private static readonly Canvas
        Star = Icon.Lined("...Y...\n..YYy..\nYYwyyyy\n.Yyyyg.\n..yyg..\n.yg.gg.", Gold0),
        Ticket = Icon.Lined("""
            YYYYYYYYYYYoYYYY
            YyyyyyyyyyyyyPRr
            YyyyyRryyyygyPRr
            .yyyRRrryyyyyPR.
            ..yyRRrryyygyR..
            ..yyRRrryyyyyR..
            .yyRRRrrryygyPR.
            YyyyyyyyyyyyyPRr
            Yyyyyrryyyygyrrr
            gggggggggggogggg
            """),
        Bow = Icon.Lined("""
            PR.......Rr
            PPRR...RRRr
            PRRrqRqRRrr
            RRrrqrqrrrq
            .rq.....rq.
            """);
}
