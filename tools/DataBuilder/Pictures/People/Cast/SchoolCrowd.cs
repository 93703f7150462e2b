using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.People.Cast;

/// <summary>Who cheers and grieves beside the pictures of events: a boy, a girl, the head, the deputy head, and an ape
/// who leaps for bananas.</summary>
public static class SchoolCrowd
{
    private const int Width = 19, Height = 30, GrievingWidth = 15;

    /// <summary>The pictures in a row of heads.</summary>
    private const int Calm = 0, Loud = 1, Hanging = 2;

    [Sheet("other", 8)]
    internal static void Draw(Canvas sheet)
    {
        Canvas[] boy = Cheering(SportsClothes.Boy), girl = Cheering(SportsClothes.Girl);
        for (int picture = 0; picture < boy.Length; picture++)
            sheet.Draw(boy[picture], picture * Width, 0).Draw(girl[picture].Mirrored(), (4 + picture) * Width, Height);
        for (int picture = 0; picture < 2; picture++)
        {
            sheet.Draw(Grieving(SportsClothes.Boy, picture), picture * GrievingWidth, 89)
                .Draw(Grieving(SportsClothes.Girl, picture).Mirrored(), 90 + picture * GrievingWidth, 89);
        }

        DrawHeadOfSchool(sheet, HeadsOfSchool.Principal, 0);
        DrawHeadOfSchool(sheet, HeadsOfSchool.DeputyHead, 2);
        Ape.Draw(sheet);
    }

    /// <summary>Standing, in joy and in sorrow: facing right at the given place of each row, facing left at the next.</summary>
    private static void DrawHeadOfSchool(Canvas sheet, HeadsOfSchool.Head head, int place)
    {
        Canvas body = head.Actor.Draw(head.Standing);
        Canvas standing = Blank(14, 28).Draw(body, 0, 28 - body.Height).Draw(head.Actor.Draw(head.Faces, Calm), 0, 0);
        sheet.Draw(standing, 155, place * Height + 2).Draw(standing.Mirrored(), 155, (place + 1) * Height + 2);
        for (int picture = 0; picture < 2; picture++)
        {
            Canvas joy = Blank(Width, Height - 1).Draw(head.Actor.Draw(head.Faces, Loud), 5 - 2 * picture, 1 + picture)
                .Draw(head.Actor.Draw(head.Joy, picture), 0, 2);
            Canvas sorrow = Grieving(head.Actor, head.Faces, head.Sorrow, head.Wiping, 27, picture);
            int column = 2 * place + picture;
            sheet.Draw(joy, column * Width, 60).Draw(joy.Mirrored(), (column + 2) * Width, 60)
                .Draw(sorrow, column * GrievingWidth, 115).Draw(sorrow.Mirrored(), (column + 2) * GrievingWidth, 115);
        }
    }

    /// <summary>Waving with one arm and with the other, crouching over a shadow, and the top of the jump.</summary>
    internal static Canvas[] Cheering(Pupils.Pupil pupil)
    {
        Canvas laughing = pupil.Actor.Draw(pupil.Heads, Calm), shouting = pupil.Actor.Draw(pupil.Heads, Loud);
        Canvas waving = pupil.Actor.Draw(pupil.Joy, 0);
        Colour shadow = Navy.WithAlpha(70);
        return
        [
            Cell().Draw(laughing, 5, 2).Draw(waving, 0, 1),
            Cell().Draw(laughing, 1, 2).Draw(waving.Mirrored(), 0, 1),
            Cell().Fill(1, 28, 16, 1, shadow).Fill(3, 29, 12, 1, shadow).Draw(laughing, 3, 3)
                .Draw(pupil.Actor.Draw(pupil.Joy, 1), 0, 1),
            Cell().Draw(shouting, 1, 0).Draw(pupil.Actor.Draw(pupil.Joy, 2), 0, 2),
        ];

        static Canvas Cell() => Blank(Width, Height);
    }

    private static Canvas Grieving(Pupils.Pupil pupil, int picture) =>
        Grieving(pupil.Actor, pupil.Heads, SportsClothes.Sorrow, SportsClothes.Wiping, 26, picture);

    /// <summary>The head hangs before the chest, under lines of gloom; in the second picture it sinks further, and the tears
    /// fall.</summary>
    private static Canvas Grieving(Actor actor, string heads, string bodies, string? wiping, int height, int picture)
    {
        Canvas head = actor.Draw(heads, Hanging), body = actor.Draw(bodies);
        int chin = height - body.Height + 3 + picture;
        Canvas cell = Blank(GrievingWidth, height);
        // The first row also belongs to the picture above.
        for (int line = 0; line < 4; line++)
            cell.Fill(3 + 3 * line, 1, 1, 2 + (line + picture) % 2 * 2, Violet2);
        cell.Draw(body, 0, height - body.Height).Draw(head, GrievingWidth - head.Width, chin - head.Height);
        if (wiping is not null)
        {
            Canvas arm = actor.Draw(wiping);
            cell.Draw(arm, GrievingWidth - arm.Width, height - body.Height + 6 - arm.Height + picture);
        }

        return cell.Draw(Pattern.Draw(".t\nwt\ntt", "t=water1 w=water3"), 0, chin - 6 + 2 * picture);
    }
}
