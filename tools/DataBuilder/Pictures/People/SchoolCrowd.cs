/*
 * Fills one sheet with small figures at fixed places, so the offsets here are the sheet's layout.
 * Draw gives each pupil a strip of four jump cells, lets DrawHeadsOfSchool place the two adults,
 * then adds the grieving pupils, the bananas and two apes. Cheering, Grieving and Ape only choose
 * a pose and its options, and Figures composes the canvas. That canvas has Figures.Above rows over
 * the figure's box, which are subtracted from y wherever a figure is placed.
 */
namespace DataBuilder.Pictures.People;

using System.Linq;
using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;
using static DataBuilder.Kit.Palette;

/// <summary>Who cheers and grieves beside the pictures of events: a boy, a girl, the principal, the vice-principal, and an ape
/// who leaps for bananas.</summary>
public static class SchoolCrowd
{
    private const int _cellWidth = 19, _cellHeight = 30;
    private const int _grievingWidth = 15;

    private static readonly Person _boy = new(0, 0), _girl = new(35, 1);
    private static readonly Person _principal = new(90, 90), _vicePrincipal = new(91, 91);

    private sealed record Person(int Head, int Body);

    [Sheet("other", 8)]
    internal static void Draw(Canvas sheet)
    {
        DrawJumps(sheet.Part(0, 0, 4 * _cellWidth, _cellHeight), _boy, false);
        DrawJumps(sheet.Part(4 * _cellWidth, _cellHeight, 4 * _cellWidth, _cellHeight), _girl, true);
        DrawHeadsOfSchool(sheet);
        for (var picture = 0; picture < 2; picture++)
        {
            // A figure is 16 columns wide but its cell only 15, so it starts one column early and
            // ends on the cell's last column: picture 1 covers columns 14 to 29.
            var (x, y) = (picture * _grievingWidth - 1, 86 - Figures.Above);
            sheet.Draw(Grieving(_boy, picture), x, y).Draw(Grieving(_girl, picture).Mirrored(), 90 + x, y);
        }

        sheet.Part(137, 91, 14, 31).Draw(Bananas(), 0, 0);
        sheet.Part(121, 92, 16, 20).Draw(Ape("front-tuck").Mirrored(), 0, -Figures.Above - 1);
        // Dropping three of the 16 columns makes the ape fit the 13 of its place. They are counted
        // before mirroring. Starting at row -12 puts the last of the figure's 33 rows on the last
        // of the 21 here.
        sheet.Part(123, 114, 13, 21).Draw(Narrowed(Ape("front-low"), 5, 9, 15).Mirrored(), 0, -Figures.Above - 8);
    }

    /// <summary>The sheet holds each of the two standing, in joy and in sorrow, and their mirrors.</summary>
    private static void DrawHeadsOfSchool(Canvas sheet)
    {
        // Each stands here twice because an odd number means the mirrored copy.
        Person[] people = [_principal, _principal, _vicePrincipal, _vicePrincipal];
        for (var number = 0; number < people.Length; number++)
        {
            Draw(Figures.Standing(people[number].Head, people[number].Body), 154, number * _cellHeight + 1);
            for (var picture = 0; picture < 2; picture++)
            {
                // Pictures of one person lie side by side, followed by those of the mirror: number
                // 3 with picture 1 gives column 7, the last.
                var column = 2 * number + picture;
                Draw(Cheering(people[number], picture), column * _cellWidth + 1, 60);
                Draw(Grieving(people[number], picture), column * _grievingWidth - 1, 113);
            }

            // Reads the loop's current number to decide on mirroring, so it must be called within
            // that pass.
            void Draw(Canvas figure, int x, int y) =>
                sheet.Draw(number % 2 == 0 ? figure : figure.Mirrored(), x, y - Figures.Above);
        }
    }

    /// <summary>Waving to one side and the other, taking off, and the top of the jump.</summary>
    private static void DrawJumps(Canvas cells, Person person, bool mirrored)
    {
        var jumping = Figures.Draw(person.Head, person.Body, "front-tuck", eyes: "glad");
        Canvas[] pictures = [Cheering(person, 0), Cheering(person, 1), jumping, jumping];
        // With top 1 the 33 rows of a figure end on row 29, the last of the cell. The two jumps
        // share one drawing and differ only in height, 7 and then 2.
        int[] tops = [1, 1, 7, 2];
        for (var number = 0; number < pictures.Length; number++)
        {
            var cell = cells.Part(number * _cellWidth, 0, _cellWidth, _cellHeight);
            // The shadow goes in before the figure, which then covers it.
            if (number == 2)
                cell.Fill(1, 28, 16, 1, Leaf1).Fill(3, 29, 12, 1, Leaf1);
            // Of 19 columns the figure takes 16; starting at 2, or at 1 when mirrored, makes the
            // girl's cells exact mirror images in their spacing.
            cell.Draw(mirrored ? pictures[number].Mirrored() : pictures[number], mirrored ? 1 : 2, tops[number] - Figures.Above);
        }
    }

    private static Canvas Cheering(Person person, int picture) =>
        Figures.Draw(person.Head, person.Body, "front-cheer", lean: 2 * picture - 1, eyes: "glad");

    private static Canvas Grieving(Person person, int picture) =>
        Figures.Draw(person.Head, person.Body, "front-stand", bow: 2 + picture, eyes: "sad");

    /// <summary>The ape draws its head in, to fit its low place.</summary>
    private static Canvas Ape(string pose) => Figures.Draw(63, 46, pose, bow: 3);

    /// <summary>A picture without some of its columns.</summary>
    private static Canvas Narrowed(Canvas picture, params int[] columns)
    {
        // Holds the old column for each new one: without 5, 9 and 15, new column 5 shows old
        // column 6.
        var kept = Enumerable.Range(0, picture.Width).Except(columns).ToArray();
        return new Canvas(kept.Length, picture.Height).Each((x, y, _) => picture[kept[x], y]);
    }

    /// <summary>On a rope that hangs from the upper edge.</summary>
    private static Canvas Bananas() => new Canvas(14, 31).Fill(6, 0, 2, 16, Wood3).Fill(7, 0, 1, 16, Wood1).Draw(Pattern.Draw("""
        .....ooo......
        ....ottto.....
        ...ooyoyoo....
        ..oyoyoyoyo...
        .oyYoyYoyYgo..
        .oyYoyYoyYgo..
        oyYgoyYooyYgo.
        oyYgoyYgoyYgo.
        oyYgooyYgoyYgo
        oyygo.oyYgoygo
        .oygo.oyygoggo
        ..ooo..oyggooo
        ........ooo...
        """, "o=wood0 y=gold2 Y=gold3 g=gold1 t=wood2"), 0, 15);
}
