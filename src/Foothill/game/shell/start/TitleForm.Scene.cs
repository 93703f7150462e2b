namespace form;

/// <content>The moving picture: the falling logo, cherry petals, and students on their way. It stands still under a window, but
/// petals that have fallen are always taken away.</content>
public partial class TitleForm
{
    private const int PetalsStart = 125, PetalChance = 45;

    /// <summary>Tenths of a pixel, as all petals are placed.</summary>
    private const int PetalEnd = 1710;

    private const int WalkerRound = 300;

    /// <summary>Who sets out when in each round.</summary>
    private static readonly Walker[] Walkers =
    [
        //   at  slot mode    x    y face body
        new(25,  0,   0,  240, 168,   0,   0),
        new(145, 1,   1,  -20, 168,  35,   1),
        new(185, 2,   2,  -20, 169,   4,   6),
        new(185, 3,   2,  -40, 169,  24,   7),
    ];

    private readonly record struct Walker(int At, int Slot, int Mode, int X, int Y, int Face, int Body);

    /// <summary>How far the view goes on at each side of the picture; petals and walkers come from there.</summary>
    private int Margin => Math.Max((view_.GetGameWidth() - PictureSize) / 2, 0);

    private void MoveScene()
    {
        bool moves = GameForm.ModeForm == 0;
        MovePetals(moves);
        if (!moves)
            return;

        GameForm.TitleMenuTime++;
        GameForm.TitleTime++;
        if (GameForm.TitleTime >= PetalsStart)
            StartPetals();
        GameForm.TitleStringY += GetLogoStep(GameForm.TitleTime);
        StartWalkers();
        for (int i = 0; i < GameForm.TitleHumanTime.Length; i++)
        {
            if (GameForm.TitleHumanTime[i] > 0)
                MoveWalker(i);
        }
    }

    private static void MovePetals(bool moves)
    {
        for (int i = 0; i < GameForm.TitleSakuraTime.Length; i++)
        {
            if (GameForm.TitleSakuraTime[i] <= 0)
                continue;
            if (moves)
            {
                GameForm.TitleSakuraTime[i]++;
                GameForm.TitleSakuraX[i] += GameForm.TitleSakuraPowerX[i];
                GameForm.TitleSakuraY[i] += GameForm.TitleSakuraPowerY[i];
            }

            if (GameForm.TitleSakuraY[i] >= PetalEnd)
                GameForm.TitleSakuraTime[i] = 0;
        }
    }

    /// <summary>New petals set out just above the view.</summary>
    private void StartPetals()
    {
        for (int i = 0; i < GameForm.TitleSakuraTime.Length; i++)
        {
            if (GameForm.TitleSakuraTime[i] > 0 || GameForm.Rndm(PetalChance) != 0)
                continue;
            GameForm.TitleSakuraTime[i] = 1;
            GameForm.TitleSakuraX[i] = (GameForm.Rndm(PictureSize + 2 * Margin) - Margin) * 10;
            GameForm.TitleSakuraY[i] = (PictureSize - view_.GetGameHeight()) * 10 - 10;
            GameForm.TitleSakuraPowerX[i] = GameForm.Rndm(20) - 10;
            GameForm.TitleSakuraPowerY[i] = GameForm.Rndm(10) + 10;
            GameForm.TitleSakuraOmote[i] = GameForm.Rndm(2);
        }
    }

    /// <summary>The logo climbs from behind the hill, slower and slower, and settles a little lower.</summary>
    private static int GetLogoStep(int time) => time switch
    {
        <= 20 => -20,
        <= 45 => -10,
        <= 50 => -5,
        <= 60 => 0,
        <= 65 => 5,
        <= 75 => 10,
        _ => 0,
    };

    private void StartWalkers()
    {
        foreach (Walker walker in Walkers)
        {
            int i = walker.Slot;
            if (GameForm.TitleTime % WalkerRound != walker.At || GameForm.TitleHumanTime[i] > 0)
                continue;
            GameForm.TitleHumanTime[i] = 1;
            GameForm.TitleHumanMode[i] = walker.Mode;
            GameForm.TitleHumanX[i] = walker.X + (walker.X < 0 ? -Margin : Margin);
            GameForm.TitleHumanY[i] = walker.Y;
            (GameForm.TitleHumanFace[i], GameForm.TitleHumanBody[i]) = GetLook(walker);
        }
    }

    /// <summary>In the third round the pair are two others.</summary>
    private static (int Face, int Body) GetLook(Walker walker)
    {
        if (GameForm.TitleTime is < 2 * WalkerRound or >= 3 * WalkerRound)
            return (walker.Face, walker.Body);
        return walker.Slot switch
        {
            2 => (63, 46),
            3 => (walker.Face, 45),
            _ => (walker.Face, walker.Body),
        };
    }

    private void MoveWalker(int i)
    {
        int time = ++GameForm.TitleHumanTime[i];
        switch (GameForm.TitleHumanMode[i])
        {
            // From the right, with a stop to look round.
            case 0 when time is >= 30 and <= 74:
                GameForm.TitleHumanAnime[i] = time is >= 45 and <= 59 ? 3 : 6;
                break;
            case 0:
                Walk(i, -2, GameForm.WalkAnime[time / 4 % 4] + 6);
                break;
            case 1:
                Walk(i, 2, GameForm.WalkAnime[time / 4 % 4] + 3);
                break;
            default:
                Walk(i, 2, (time / 5 % 4) switch { 1 => 28, 3 => 29, _ => 3 });
                break;
        }
    }

    private void Walk(int i, int step, int pose)
    {
        int x = GameForm.TitleHumanX[i] += step;
        GameForm.TitleHumanAnime[i] = pose;
        bool gone = GameForm.TitleHumanMode[i] switch
        {
            0 => x < -20 - Margin,
            1 => x > 240 + Margin,
            _ => x > 300 + Margin,
        };
        if (gone)
            GameForm.TitleHumanTime[i] = 0;
    }
}
