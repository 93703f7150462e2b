using static form.GameForm;

namespace form;

/// <summary>The small pictures that stand for subjects, research, traits and the like, by their top-left corners.</summary>
internal static class Icons
{
    private const int Size = 16, ProducePerRow = 15;

    public static void Subject(Graphics g, int subject, int x, int y) => g.DrawImage(imgDataIcon, x, y, 23 * subject, 33, 23, 12);

    public static void Research(Graphics g, int kind, int x, int y) =>
        g.DrawImage(imgDataIcon, x, y, Size * kind, Size, Size, Size);

    public static void Trait(Graphics g, int trait, int x, int y) => g.DrawImage(imgDataIcon, x, y, Size * trait, 0, Size, Size);

    /// <summary>"Lv", with or without its dot.</summary>
    public static void Level(Graphics g, int x, int y, bool withDot = false) =>
        g.DrawImage(imgMain, x, y, 73, 84, withDot ? 16 : 12, 10);

    public static void SchoolYear(Graphics g, int student, int x, int y) =>
        g.DrawImage(imgMain, x, y, 43, 157 + 11 * People.YearOf(student), 18, 11);

    /// <summary>A row of <paramref name="places"/> stars, of which the first ones are full.</summary>
    public static void Stars(Graphics g, int full, int places, int x, int y)
    {
        for (int i = 0; i < places; i++)
            g.DrawImage(imgFuki, x + 12 * i, y, i < full ? 170 : 159, 13, 11, 10);
    }

    /// <summary>A crop, or what an animal gives, by its picture's number.</summary>
    public static void Produce(Graphics g, int picture, int x, int y) =>
        g.DrawImage(imgBill[13], x, y, picture % ProducePerRow * Size, picture / ProducePerRow * Size + 37, Size, Size);

    /// <summary>How a trait changes, as up to three arrows stacked upwards from <paramref name="y"/>. The head of each covers
    /// the shaft of its neighbour.</summary>
    public static void Arrows(Graphics g, int effect, int x, int y, int pitch = 7)
    {
        int count = ArrowsFor(effect);
        for (int i = 0; i < count; i++)
            g.DrawImage(imgMain, x, y - pitch * (effect > 0 ? count - 1 - i : i), 223, effect > 0 ? 66 : 76, 8, 9);
    }

    public static int ArrowsFor(int effect) => effect switch
    {
        0 => 0,
        >= 9 or <= -7 => 3,
        >= 4 or <= -4 => 2,
        _ => 1,
    };
}
