namespace DataBuilder.Pictures.Scenes;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Who cheers and grieves beside the news: pupils, the two heads of the school and a guest; and the audience of the
/// ceremonies, seen from behind.</summary>
public static class Cheering
{
    private const int _boy = 0, _boyUniform = 0, _girl = 35, _girlUniform = 1;

    /// <summary>The principal: grey side hair, brown suit. The vice-principal: a bun, glasses, a green suit.</summary>
    private const int _principal = 57, _principalSuit = 2, _vice = 61, _viceSuit = 36;

    private const int _ape = 63, _apeJacket = 46;

    [Sheet("other", 5)]
    internal static void Audience(Canvas sheet)
    {
        int[] girls = [35, 22, 29], boys = [0, 1, 13];
        for (var seat = 0; seat < 3; seat++)
        {
            Seated(sheet.Part(seat * 16, 0, 16, 16), girls[seat], _girlUniform);
            Seated(sheet.Part(seat * 16, 16, 16, 16), boys[seat], _boyUniform);
        }
    }

    [Sheet("other", 8)]
    internal static void Draw(Canvas sheet)
    {
        Pupil(sheet, 0, 0, _boy, _boyUniform, isMirrored: false);
        Pupil(sheet, 76, 30, _girl, _girlUniform, isMirrored: true);
        // Only the boy's third picture brings its shadow along.
        sheet.Part(38, 28, 18, 2).Ellipse(2, 0, 14, 2, Leaf1);
        sheet.Part(38, 0, 19, 28).Draw(Figures.Low(_boy, _boyUniform), 1, 28 - Figures.Height);

        for (var who = 0; who < 2; who++)
        {
            var (head, suit) = who == 0 ? (_principal, _principalSuit) : (_vice, _viceSuit);
            var standing = Figures.Standing(head, suit);
            Place(sheet, 152, 60 * who, 19, 30, standing, 1, 0);
            Place(sheet, 152, 60 * who + 30, 19, 30, standing.Mirrored(), 1, 0);
            for (var picture = 0; picture < 2; picture++)
            {
                // They clap, or stoop and tremble.
                var joy = picture == 0 ? Figures.HandsOut(head, suit) : standing;
                Place(sheet, 76 * who + 19 * picture, 60, 19, 29, joy, 1, 0);
                Place(sheet, 76 * who + 38 + 19 * picture, 60, 19, 29, joy.Mirrored(), 1, 0);
                var sorrow = Figures.Low(head, suit);
                Place(sheet, 60 * who + 15 * picture, 115, 15, 27, sorrow.Part(picture, 0, 15, Figures.Height), 0, 0);
                Place(sheet, 60 * who + 30 + 15 * picture, 115, 15, 27, sorrow.Mirrored()
                    .Part(picture, 0, 15, Figures.Height), 0, 0);
            }
        }

        for (var picture = 0; picture < 2; picture++)
        {
            var (boy, girl) = (Figures.Low(_boy, _boyUniform), Figures.Low(_girl, _girlUniform).Mirrored());
            Place(sheet, 15 * picture, 89, 15, 26, boy.Part(picture, 0, 15, Figures.Height), 0, 0);
            Place(sheet, 90 + 15 * picture, 89, 15, 26, girl.Part(picture, 0, 15, Figures.Height), 0, 0);
        }

        Bananas(sheet.Part(137, 91, 14, 31));
        sheet.Part(121, 92, 16, 20).Draw(Figures.Jumping(_ape, _apeJacket, 0), 0, -Figures.Above + 2);
        sheet.Part(123, 114, 13, 21).Draw(Figures.Low(_ape, _apeJacket), -1, 21 - Figures.Height);
    }

    /// <summary>Waving to one side and the other, ready to jump, and in the air.</summary>
    private static void Pupil(Canvas sheet, int x, int y, int head, int uniform, bool isMirrored)
    {
        Canvas[] pictures =
        [
            Figures.Jumping(head, uniform, 0), Figures.Jumping(head, uniform, 1), Figures.Low(head, uniform),
            Figures.Jumping(head, uniform, 0),
        ];
        for (var number = 0; number < pictures.Length; number++)
        {
            var picture = isMirrored ? pictures[number].Mirrored() : pictures[number];
            Place(sheet, x + 19 * number, y, 19, 30, picture, 1, number < 2 ? -1 : 0);
        }
    }

    /// <summary>Draws a figure with its feet on the last row of a place, or some rows above it.</summary>
    private static void Place(Canvas sheet, int x, int y, int width, int height, Canvas figure, int left, int lift) =>
        sheet.Part(x, y, width, height).Draw(figure, left, height - figure.Height - lift);

    /// <summary>Head and shoulders from behind; the rest is below the edge of the picture.</summary>
    private static void Seated(Canvas place, int head, int uniform) =>
        place.Draw(Figures.Standing(head, uniform, behind: true), 0, -Figures.Above - 2);

    private static void Bananas(Canvas picture) => picture.Fill(6, 0, 2, 16, Wood3).Fill(7, 0, 1, 16, Wood1).Draw(Pattern.Draw("""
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
