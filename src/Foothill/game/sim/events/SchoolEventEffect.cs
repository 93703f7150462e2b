using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>What a school event that has been held does to the number of applicants.</summary>
internal static class SchoolEventEffect
{
    private const int FirstId = 40;

    /// <summary>By id from <see cref="FirstId"/>. For each group: the step of boys and of girls, then the numbers at which they
    /// stop growing, 0 for none.</summary>
    private static readonly int[][] Effects =
    [
        //  neighbourhood        culture             sports              academic
        [ 6,  6, 120, 120,    3,  3, 120, 120,    3,  3, 120, 120,    0,  0, 120, 120],  // walk in the park
        [ 2,  2, 120, 120,   10, 10, 120, 120,    0,  0, 120, 120,    3,  4, 120, 120],  // haiku contest
        [ 4,  4, 130, 130,    0,  0, 130, 130,   10, 10, 130, 130,    0,  0, 130, 130],  // ball games
        [10, 17,  80, 180,    4, 12,  80, 180,    2,  0,  80, 180,    0,  0,  80, 180],  // sweet potato party
        [ 0,  0, 200, 200,   10, 10, 200, 200,   -4, -3,   0,   0,   12, 12, 200, 200],  // reading contest
        [ 5,  5, 280, 280,    8,  8, 280, 280,    6,  6, 280, 280,    0,  0, 280, 280],  // field trip
        [ 3,  3, 280, 280,   12,  6, 280, 280,    6,  2, 280, 280,   12,  3, 280, 280],  // science contest
        [ 2,  2, 280, 280,   -2, -2, 280, 280,   12, 12, 280, 280,   -2, -3,   0,   0],  // marathon
        [12, 11, 500, 500,   11, 12, 500, 500,   10, 10, 500, 500,    0,  0, 500, 500],  // excursion
        [10, 10,   0,   0,    3,  3,   0,   0,   16, 16,   0,   0,    0,  0,   0,   0],  // swimming meet
        [ 5,  5,   0,   0,    5,  5,   0,   0,    0,  0,   0,   0,    3,  3,   0,   0],  // card tournament
        [ 2,  2, 120, 120,    6,  9, 120, 120,    0,  0, 120, 120,    8, 12, 120, 120],  // art appreciation
        [ 0,  0, 180, 180,    6,  9, 180, 180,    9,  9, 180, 180,   -4, -6,   0,   0],  // martial arts
        [ 6,  6, 180, 180,   12, 12, 180, 180,    0,  0, 180, 180,    3,  3, 180, 180],  // computer contest
        [ 6,  6, 250, 250,    2,  2, 250, 250,   12, 12, 250, 250,    3,  3, 250, 250],  // sports day
        [ 6,  6, 350, 350,   10, 10, 350, 350,    6,  6, 350, 350,    2,  2, 350, 350],  // choir contest
        [10, 10, 450, 450,   16, 16, 450, 450,    0,  0, 450, 450,    2,  2, 450, 450],  // culture festival
        [16, 16, 450, 450,   16, 16, 450, 450,   -3, -3,   0,   0,   -6, -6,   0,   0],  // fashion show
        [12, 12,   0,   0,   11, 11,   0,   0,   10, 10,   0,   0,    0,  0,   0,   0],  // school trip
        [11, 13,   0,   0,   13, 11,   0,   0,   16, 16,   0,   0,    0,  0,   0,   0],  // ski course
    ];

    /// <summary>Works out the change for the event <c>ZyugyoIndex</c>, and announces whatever change is pending. The event window
    /// leads on to the figures.</summary>
    public static void Show()
    {
        if (ZyugyoIndex >= 0 && ZyugyoPoint[ZyugyoIndex] - FirstId is var row and >= 0 && row < Effects.Length)
        {
            int[] e = Effects[row];
            CallNinkiUp(e[0], e[1], e[2], e[3], e[4], e[5], e[6], e[7], e[8], e[9], e[10], e[11], e[12], e[13], e[14], e[15]);
        }

        if (!Popularity.IsChangePending)
            return;
        if (Popularity.PendingSum < 0)
            Announce("行事の効果により|学園の入学希望者が|減少傾向にあります…", EventPicture.BadNews, Effect.Failure);
        else
            Announce("行事の効果により|学園の入学希望者が|増えているようです!!", EventPicture.GoodNews, Effect.Fanfare);
    }

    private static void Announce(string text, int picture, int effect)
    {
        SoundPlay(1, effect);
        Speech.Narrate(LT(text), picture);
        EventStringCenter = 1;
    }
}
