namespace DataBuilder.Pictures.People;

using System.Linq;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Who cheers and grieves beside the pictures of events: a boy, a girl, the principal, the vice-principal, and an ape
/// who leaps for bananas.</summary>
public static class SchoolCrowd
{
    private const int _cellWidth = 19, _cellHeight = 30;
    private const int _grievingWidth = 15;
    private const int _above = 3;

    private static readonly Person _boy = new(0, 0, 1), _girl = new(35, 1, 1), _ape = new(63, 46, 1);
    private static readonly Person _principal = new(90, 90, -1), _vicePrincipal = new(91, 91, 1);

    /// <param name="HeadY">Where the head stands in the figure's box.</param>
    private sealed record Person(int Head, int Body, int HeadY);

    [Sheet("other", 8)]
    internal static void Draw(Canvas sheet)
    {
        DrawJumps(sheet.Part(0, 0, 4 * _cellWidth, _cellHeight), _boy, false);
        DrawJumps(sheet.Part(4 * _cellWidth, _cellHeight, 4 * _cellWidth, _cellHeight), _girl, true);
        DrawHeadsOfSchool(sheet);
        for (var picture = 0; picture < 2; picture++)
        {
            var x = picture * _grievingWidth - 1;
            sheet.Draw(Grieving(_boy, picture), x, 86 - _above).Draw(Grieving(_girl, picture).Mirrored(), 90 + x, 86 - _above);
        }

        sheet.Part(137, 91, 14, 31).Draw(Bananas(), 0, 0);
        sheet.Part(121, 92, 16, 20).Draw(Figure(_ape, "front-tuck", 0, 0, 7).Mirrored(), 0, -_above);
        sheet.Part(123, 114, 13, 21).Draw(Narrowed(Figure(_ape, "front-low", 0, 0, 5), 5, 9, 15).Mirrored(), 0, -_above);
    }

    /// <summary>The sheet holds each of the two standing, in joy and in sorrow, and their mirrors.</summary>
    private static void DrawHeadsOfSchool(Canvas sheet)
    {
        Person[] people = [_principal, _principal, _vicePrincipal, _vicePrincipal];
        for (var number = 0; number < people.Length; number++)
        {
            Draw(Figure(people[number], "front-stand", 0, people[number].HeadY, 13), 154, number * _cellHeight + 1);
            for (var picture = 0; picture < 2; picture++)
            {
                var column = 2 * number + picture;
                Draw(Cheering(people[number], picture), column * _cellWidth + 1, 60);
                Draw(Grieving(people[number], picture), column * _grievingWidth - 1, 113);
            }

            void Draw(Canvas figure, int x, int y) => sheet.Draw(number % 2 == 0 ? figure : figure.Mirrored(), x, y - _above);
        }
    }

    /// <summary>Waving to one side and the other, taking off, and the top of the jump.</summary>
    private static void DrawJumps(Canvas cells, Person person, bool mirrored)
    {
        var jumping = Figure(person, "front-tuck", 0, -2, 8, "glad");
        Canvas[] pictures = [Cheering(person, 0), Cheering(person, 1), jumping, jumping];
        int[] tops = [1, 1, 7, 2];
        for (var number = 0; number < pictures.Length; number++)
        {
            var cell = cells.Part(number * _cellWidth, 0, _cellWidth, _cellHeight);
            if (number == 2)
                cell.Fill(1, 28, 16, 1, Leaf1).Fill(3, 29, 12, 1, Leaf1);
            cell.Draw(mirrored ? pictures[number].Mirrored() : pictures[number], mirrored ? 1 : 2, tops[number] - _above);
        }
    }

    private static Canvas Cheering(Person person, int picture) =>
        Figure(person, "front-cheer", 2 * picture - 1, person.HeadY, 8, "glad");

    private static Canvas Grieving(Person person, int picture) =>
        Figure(person, "front-stand", 0, person.HeadY + 2 + picture, 13, "sad");

    /// <summary>A whole figure, its box of 16x29 below a few rows for what stands out on top. Raised arms lie before the
    /// head.</summary>
    private static Canvas Figure(Person person, string pose, int headX, int headY, int bodyY, string eyes = "eyes")
    {
        var isRaised = pose is "front-cheer" or "front-tuck";
        var body = Bodies.Draw(person.Body, pose, isRaised ? 21 : 16);
        var figure = new Canvas(16, _above + 29).Draw(body, 0, _above + bodyY);
        figure.Draw(Heads.Draw(person.Head, false, eyes), headX, _above + headY);
        return isRaised ? figure.Draw(body.Part(0, 0, 16, pose == "front-cheer" ? 7 : 4), 0, _above + bodyY) : figure;
    }

    private static Canvas Narrowed(Canvas picture, params int[] columns)
    {
        var kept = Enumerable.Range(0, picture.Width).Except(columns).ToArray();
        return new Canvas(kept.Length, picture.Height).Each((x, y, _) => picture[kept[x], y]);
    }

    private static Canvas Bananas()
    {
        var bunch = Pattern.Draw("""
            ......ss......
            ....yyssyy....
            ...yYyyyyyy...
            ..yYy.yy.yyy..
            .yYy..yy..yyy.
            .yYy.yYyy.yyg.
            .yyy.yYyy.yyg.
            .yyy.yYyg.yyg.
            ..yyy.yg.yyg..
            ..syy.yg.ygs..
            ...s..ss..s...
            """, "y=gold2 Y=gold3 g=gold1 s=soil0");
        return new Canvas(14, 31).Fill(6, 0, 2, 19, Soil2).Draw(bunch, 0, 18).Outlined(Wood0);
    }
}
