namespace DataBuilder.Pictures.Service;

using System;
using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;
using static DataBuilder.Kit.Palette;

/// <summary>Pictures of the friend and ticket screens. Their animations put them together.</summary>
public static class FriendSheet
{
    private const int _boy = 0, _boyUniform = 0, _girl = 35, _girlUniform = 1;

    [Sheet("friend", 0)]
    [Sheet("billing", 0)]
    internal static void Draw(Canvas sheet)
    {
        FramedView(sheet.Part(0, 0, 84, 76));
        Hedge(sheet.Part(84, 0, 64, 40));
        Ribbon(sheet.Part(148, 0, 66, 15));
        sheet.Draw(Pattern.Draw("""
            ..............ooo.
            ..........oooohho.
            ......oooohhhhhho.
            ..oooohhhhhhhhhho.
            .ohhhhhhhyyhhhhbho
            .ohhbhhhyyyyhhhbho
            .ohhbhhhyyyyhhhhho
            ..ohbhhyyyyyyhhbho
            ..ohhhhhhyyhhhhbho
            ..ohbhhhhhhhhhhhho
            ..ohbhhhhhhhhoooo.
            ...ohhhhhoooo.....
            ...ohoooo.........
            ...oo.............
            """, "o=wood0 h=gold2 y=wood2 b=gold1"), 214, 1);
        sheet.Draw(Pattern.Draw("""
            ......rrrrrr.......
            .....ryyyyyyr......
            .....ryYYyyyr......
            .....ryYYyyyr......
            .....ryYYyyyr......
            .....ryYYyyyr......
            ......ryYyyr.......
            ......ryYyyr.......
            ......ryYyyr.......
            ......ryYyyr.......
            .......ryyr........
            .......ryyr........
            .......ryyr........
            .......rrrr........
            ...................
            ......rrrrrr.......
            .....ryyyyyyr......
            .....ryYYyyyr......
            .....ryyyyyyr......
            ......rrrrrr.......
            """, "r=red1 y=gold2 Y=gold3"), 233, 4);
        var get = Lettering.Bold("GET", White);
        sheet.Part(148, 16, 32, 12).Draw(Outlined(get), 1, 1).Draw(Outlined(new Canvas(2, 7).Fill(0, 0, 2, 4, White)
            .Fill(0, 5, 2, 2, White)), 23, 1);
        for (var digit = 0; digit < 10; digit++)
            sheet.Part(148 + digit * 8, 28, 8, 12).Draw(Outlined(Lettering.Bold(digit.ToString(), White)), 0, 1);
        for (var picture = 0; picture < 4; picture++)
            Burst(sheet.Part(84 + picture * 40, 40, 40, 40), picture);

        sheet.Part(0, 80, 18, 40).Draw(Figures.Jumping(_boy, _boyUniform).Mirrored(), 1, 40 - Figures.Height);
        sheet.Part(18, 80, 18, 40).Draw(Figures.Jumping(_girl, _girlUniform), 1, 40 - Figures.Height);
        Canvas[] jump =
        [
            Figures.Standing(_girl, _girlUniform), Figures.Low(_girl, _girlUniform), Figures.Jumping(_girl, _girlUniform),
        ];
        for (var picture = 0; picture < jump.Length; picture++)
            sheet.Part(36 + picture * 20, 80, 20, 32).Draw(jump[picture], 2, 32 - Figures.Height);

        Busts.Doing[] doings = [Busts.Doing.Listening, Busts.Doing.Talking, Busts.Doing.HandsApart, Busts.Doing.Clapping];
        for (var picture = 0; picture < doings.Length; picture++)
        {
            sheet.Draw(Busts.Draw(isGirl: false, doings[picture]).Mirrored(), picture * Busts.Width, 120)
                .Draw(Busts.Draw(isGirl: true, doings[picture]), (doings.Length + picture) * Busts.Width, 120);
        }
    }

    private static Canvas Outlined(Canvas letters) =>
        new Canvas(letters.Width + 2, letters.Height + 2).Draw(letters, 1, 1).Outlined(Soot, corners: true);

    private static void FramedView(Canvas view)
    {
        view.RoundBox(0, 0, 84, 76, 3, Wood1).RoundBox(1, 1, 82, 74, 2, Wood4).Fill(3, 1, 78, 1, Honey).Frame(2, 2, 80, 72, Wood2);
        var inside = view.Part(3, 3, 78, 70);
        Scenery.DaySky(inside, 50);
        Scenery.Cloud(inside, 52, 30, 24);
        Scenery.Ridge(inside, Scenery.FarHill, 38, 32, 37, 34, 40);
        Scenery.Wood(inside, 0, 78, 50, Scenery.MiddleHill);
        Scenery.Meadow(inside, 50, 3);
        var school = DistantSchool.Draw(2, 2, 0);
        inside.Draw(school, (inside.Width - school.Width) / 2, 62 - school.Height);
    }

    /// <summary>The two stand behind it.</summary>
    private static void Hedge(Canvas picture)
    {
        picture.Draw(Busts.Draw(isGirl: false, Busts.Doing.Waving).Mirrored(), 3, 0)
            .Draw(Busts.Draw(isGirl: true, Busts.Doing.Waving), 33, 0);
        for (var bush = 0; bush < 6; bush++)
            Scenery.Bush(picture, 7 + bush * 10, 37 + bush % 2, 6, bush % 2 == 0 ? "p=pink2 d=pink1 y=gold2" : "");
    }

    /// <summary>Two hands shaking between stars.</summary>
    private static void Ribbon(Canvas ribbon)
    {
        ribbon.Fill(4, 1, 58, 13, Red0).Fill(4, 2, 58, 11, Red1).Fill(4, 2, 58, 2, Red2).Fill(0, 4, 6, 10, Red0)
            .Fill(60, 4, 6, 10, Red0);
        ribbon.Draw(Pattern.Draw("""
            ooo..........ooo
            bwsooooooooooswb
            bwsssssoossssswb
            bwssssssssssSswb
            bwsssssSsSssSswb
            bwsoosSsSsSoosob
            ooo..oooooo..ooo
            """, "o=wood0 b=blue1 w=white s=skin2 S=skin1"), 25, 4);
        var star = Pattern.Draw("...y...\n..yYy..\nyyYYyyy\n.yyyyy.\n..yyy..\n.yy.yy.", "y=gold2 Y=gold3");
        ribbon.Draw(star, 10, 4).Draw(star, 49, 4);
    }

    /// <summary>A flash, rays, a ring, last sparks.</summary>
    private static void Burst(Canvas picture, int number)
    {
        if (number == 0)
        {
            picture.Ellipse(12, 12, 16, 16, Gold2).Ellipse(15, 15, 10, 10, White);
            return;
        }

        for (var ray = 0; ray < 12; ray++)
        {
            var angle = 2 * Math.PI * ray / 12;
            var (from, to) = number switch { 1 => (4.0, 17.0), 2 => (12.0, 18.0), _ => (17.0, 18.5) };
            var (across, down) = (Math.Sin(angle), -Math.Cos(angle));
            FormattableString line = $"{from * across:0.0},{from * down:0.0} {to * across:0.0},{to * down:0.0}";
            var brush = new Brush(picture, number == 1 ? 1.7 : 1.2, ray % 2 == 0 ? Gold2 : White);
            brush.Draw(FormattableString.Invariant(line), 20, 20, 1);
        }

        if (number == 1)
            picture.Ellipse(13, 13, 14, 14, Gold3).Ellipse(16, 16, 8, 8, White);
    }
}
