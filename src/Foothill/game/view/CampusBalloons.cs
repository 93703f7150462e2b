using static form.GameForm;

namespace form;

/// <summary>What floats over the objects of the campus, drawn from the age of each balloon line. A phrase, a trait and research
/// points take the same place, so only the first of them shows; discoveries, money and subject points always do.</summary>
internal static class CampusBalloons
{
    /// <summary>Ticks in which a trait's gauge fills, and the age at which a full one turns into the level-up mark.</summary>
    private const int FillTime = 20, LevelUpAge = 26;

    // Heights by age.
    private static ReadOnlySpan<sbyte> Rise => [0, 1, 2, 3, 4, 5, 6, 7, 8, 8];
    private static ReadOnlySpan<sbyte> Hop => [0, 2, 4, 6, 8, 10, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0];
    private static ReadOnlySpan<sbyte> Bounce => [2, 4, 6, 8, 9, 10, 10, 9, 8, 7, 6, 5, 4, 3, 3, 3];

    /// <param name="ticks">How many ticks have run since the last drawing.</param>
    public static void Draw(Graphics g, int ticks)
    {
        foreach (int slot in ObjectLayer.Order)
        {
            if (ObjecEnabled[slot] == 1 && ObjectLayer.IsInView(slot) && ObjecX[slot] + ObjecWX[slot] != CameraX && HasAny(slot))
                DrawLines(g, slot, ticks);
        }
    }

    public static bool HasAny(int slot) => ObjecFukidasiTime[slot].AsSpan().ContainsAnyInRange((short)1, short.MaxValue);

    private static void DrawLines(Graphics g, int slot, int ticks)
    {
        short[] age = ObjecFukidasiTime[slot], index = ObjecFukidasiIndex[slot];
        int[] amount = ObjecFukidasiPlus[slot];
        int x = ObjecX[slot] + ObjecWX[slot] / 2 - CameraX, top = ObjecY[slot] - CameraY;

        if (age[BalloonLine.Phrase] > 0)
            DrawPhrase(g, slot, x, top);
        else if (age[BalloonLine.Trait] > 0)
            DrawTrait(g, slot, x, top, ticks);
        else if (age[BalloonLine.Research] > 0)
            DrawResearch(g, x, top, index[BalloonLine.Research], amount[BalloonLine.Research]);

        if (age[BalloonLine.Discovery] > 0 && index[BalloonLine.Discovery] == 1)
            g.DrawImage(imgMain, x - 17, top - 14 - At(Hop, age[BalloonLine.Discovery] - 1), 19, 213, 40, 15);
        if (age[BalloonLine.Money] > 0)
            DrawMoney(g, x, top, age[BalloonLine.Money], amount[BalloonLine.Money]);
        if (age[BalloonLine.Subject] > 0)
            DrawSubject(g, x, top, age[BalloonLine.Subject], index[BalloonLine.Subject], amount[BalloonLine.Subject]);
    }

    /// <summary>The last height holds for all later ages.</summary>
    private static int At(ReadOnlySpan<sbyte> heights, int age) => heights[Math.Min(age, heights.Length - 1)];

    private static void DrawPhrase(Graphics g, int slot, int x, int top)
    {
        int bob = KeyAnimeT / 6 % 2;
        (int dx, int lift) = ObjecSyurui[slot] switch
        {
            ObjectKind.Person => (0, 21),
            ObjectKind.Facility =>
                (KentikuKatati[BillKentiku[ObjecBill[slot]]] is Footprint.AlongX or Footprint.AlongY ? 16 : 0, 26 + bob),
            _ => (0, 12 + bob),
        };
        DrawFuki(g, x + dx, top - lift, ObjecFukidasiIndex[slot][BalloonLine.Phrase], false);
    }

    /// <summary>A gauge that fills from the trait's old points to its new ones. One that is full starts anew as a
    /// level-up.</summary>
    private static void DrawTrait(Graphics g, int slot, int x, int top, int ticks)
    {
        ref short age = ref ObjecFukidasiTime[slot][BalloonLine.Trait];
        ref short index = ref ObjecFukidasiIndex[slot][BalloonLine.Trait];
        int change = ObjecFukidasiPlus[slot][BalloonLine.Trait];
        int resident = HumanZyumin[ObjecHuman[slot]], trait = index % Trait.LevelUpShown;
        int points = ZyuminSeikakuNow[resident][trait], cap = CallSeikakuMax(resident, trait);

        bool isDue = age >= LevelUpAge && age - ticks < LevelUpAge;
        if (index < Trait.LevelUpShown && isDue && points >= cap && ZyuminSeikakuLevel[resident][trait] < Trait.TopLevel)
            (age, index) = (1, (short)(index + Trait.LevelUpShown));

        bool isLevelUp = index >= Trait.LevelUpShown;
        int step = isLevelUp ? FillTime : Math.Min(age - 1, FillTime);
        int shown = Math.Min(points - change + change * step / FillTime, cap);
        int width = cap * 36 / 50, left = x + 8 - (width + 16) / 2;
        Icons.Trait(g, trait, left - 3, top - 23);
        ObjectLayer.DrawGauge(g, left - 1, top - 7, width, shown * 36 / 50);
        if (isLevelUp)
            g.DrawImage(imgMain, left + 14, top - 15 - At(Rise, age), 0, 172, 15, 16);
        else
            g.DrawImage(imgMain, left + 14, top - 18, 223, change >= 0 ? 66 : 76, 8, 9);
    }

    private static void DrawResearch(Graphics g, int x, int top, int kind, int points)
    {
        PhraseBalloon.DrawFrame(g, x - 22, top - 21, 23, x, 22);
        PhraseBalloon.DrawTail(g, x - 2, top - 5);
        int left = x - (points == 0 ? 14 : 24 + MoneyDigits.DigitWidth * MoneyDigits.Length(points)) / 2;
        if (points != 0)
        {
            g.DrawImage(imgMain, left + 15, top - 16, 223, points > 0 ? 66 : 75, 8, 9);
            DrawYen(g, left + 24, top - 17, points, YenMarks.None, YenAlign.Left);
        }

        Icons.Research(g, kind, left - 2, top - 21);
    }

    private static void DrawMoney(Graphics g, int x, int top, int age, int amount) =>
        DrawYen(g, x, top - 10 - At(Bounce, age), amount, YenMarks.Currency, YenAlign.Centre);

    private static void DrawSubject(Graphics g, int x, int top, int age, int subject, int gain)
    {
        int lift = At(Rise, age);
        g.DrawImage(imgDataIcon, x - (gain >= 0 ? 19 : 18), top - 8 - lift, 23 * subject, 32, 23, 13);
        if (gain >= 0)
            DrawYen(g, x + 4, top - 6 - lift, gain, YenMarks.Sign, YenAlign.Left, YenColour.Highlight);
        else
            g.DrawImage(imgMain, x + 4, top - 11 - At(Rise, age - 1), 15, 172, 27, 16);
    }
}
