namespace form;

/// <summary>Small moving pictures: the event picture with its crowd, the student who studies at a desk, and the petals of the
/// title. Their speed is that of the drawing.</summary>
public partial class GameForm
{
    private const int PictureWidth = 180, PictureHeight = 80;

    /// <summary>Age of a board at which it stands still.</summary>
    private const int BoardsSettled = 24;

    /// <summary>The resident who comes as a guest of honour.</summary>
    private const int GuestResident = 156;

    private const int JumpStart = -40, Gravity = 3;

    // Boards of each picture: place on the sheet and width, and where it stands.
    private static readonly Board[] JumperBoards = [new(0, 27, 28), new(27, 23, 80), new(50, 23, 128)];
    private static readonly Board[] CrowdBoards  = [new(0, 43, 20), new(43, 43, 68), new(86, 42, 118)];

    /// <summary>Columns of the studying figure by step, and what it throws up around it.</summary>
    private static readonly int[] StudyColumns = [33, 58, 83, 58, 108, 58, 83, 58, 133, 83, 58, 83];

    private readonly record struct Board(int Source, int Width, int X);

    /// <summary>Draws the event picture and moves it on: 0 a cheering crowd, 1 two jumpers, anything else the picture alone.
    /// </summary>
    public static void DrawEvent(Graphics g, int x, int y, int TGraph)
    {
        g.DrawImage(imgEvent[0], x, y, 0, 0, PictureWidth, PictureHeight);
        g.SetClip(x, y, PictureWidth, PictureHeight);
        if (TGraph == 1)
            DrawJumpers(g, x, y);
        else if (TGraph == 0)
            DrawCrowd(g, x, y);
        g.ClearClip();
        EventTime++;
    }

    /// <summary>Draws a student who studies hard; <paramref name="TTime"/> counts the frames.</summary>
    public static void DrawGariben(Graphics g, int x, int y, int TTime)
    {
        g.DrawImage(imgGariben, x, y, 0, 0, 32, 17);
        int step = TTime / 2 % 12;
        switch (step)
        {
            case 5:
                g.DrawImage(imgGariben, x + 1, y - 12, 158, 0, 11, 7);
                break;
            case 6:
                g.DrawImage(imgGariben, x - 2, y - 13, 158, 7, 9, 6);
                break;
            case 7:
                g.DrawImage(imgGariben, x - 4, y - 7, 158, 13, 6, 4);
                break;
            case 9:
                g.DrawImage(imgGariben, x + 27, y - 13, 169, 0, 10, 8);
                break;
        }

        g.DrawImage(imgGariben, x + 9, y - 11, StudyColumns[Math.Max(step, 0)], 0, 25, 17);
    }

    /// <summary>Draws the petals that fall behind the logo (0) or before it (1).</summary>
    public static void DrawSakura(Graphics g, int TMode)
    {
        for (int i = 0; i < TitleSakuraTime.Length; i++)
        {
            if (TitleSakuraTime[i] <= 0 || TitleSakuraOmote[i] != TMode)
                continue;
            (int sx, int sy) = (TitleSakuraTime[i] / 9 % 6) switch
            {
                0 or 4 => (220, 118),
                1 or 3 => (220, 127),
                2 => (228, 118),
                _ => (228, 127),
            };
            g.DrawImage(imgEvent[1], TitleSakuraX[i] / 10, TitleSakuraY[i] / 10, sx, sy, 8, 8);
        }
    }

    private static void DrawJumpers(Graphics g, int x, int y)
    {
        g.DrawImage(imgYorokobi, x + 2, y + 48, 15 * (EventJumpY / 5 % 2), 89, 15, 26);
        g.DrawImage(imgYorokobi, x + 159, y + 48, 90 + 15 * ((EventJumpY + 2) / 5 % 2), 89, 15, 26);
        DrawBoards(g, x, y + 33, JumperBoards, 47);
        EventJumpY++;
    }

    private static void DrawCrowd(Graphics g, int x, int y)
    {
        JumpOn();
        // Two rows of onlookers change places.
        bool changed = EventTime / 10 % 2 != 0;
        g.DrawImage(imgEvent[0], x, changed ? y + 20 : y, 0, 131, PictureWidth, 28);
        g.DrawImage(imgEvent[0], x, changed ? y : y + 28, 0, 159, PictureWidth, 20);

        if (ZyuminEnabled[ZyuminPointIndex[GuestResident]] == ResidentState.AtSchool)
            EventGuest = 1;
        for (int i = 0; i < 4; i++)
        {
            int row = y + 45 - i;
            Cheering.DrawBoy(g, x + 20 * i + 1, row, EventTime);
            if (i == 0 && EventGuest == 1)
                DrawGuest(g, x, y);
            else
                Cheering.DrawGirl(g, x + 159 - 20 * i, row, EventTime);
        }

        DrawBoards(g, x, y + 30, CrowdBoards, 50);
    }

    private static void JumpOn()
    {
        EventJumpY += EventJumpPower;
        EventJumpPower += Gravity;
        if (EventJumpY < 0)
            return;
        EventJumpPower = JumpStart;
        EventJumpY = 0;
    }

    private static void DrawGuest(Graphics g, int x, int y)
    {
        g.DrawImage(imgYorokobi, x + 157, y + 72, 38, 28, 18, 2);
        g.DrawImage(imgYorokobi, x + 160, y + EventJumpY / 25, 137, 91, 14, 31);
        if (EventJumpY < -69)
            g.DrawImage(imgYorokobi, x + 159, y + 53 + EventJumpY / 10, 121, 92, 16, 20);
        else
            g.DrawImage(imgYorokobi, x + 161, y + 52 + EventJumpY / 10, 123, 114, 13, 21);
    }

    /// <summary>The boards rise one after the other, dip once and settle.</summary>
    private static void DrawBoards(Graphics g, int x, int y, Board[] boards, int height)
    {
        for (int i = 0; i < boards.Length; i++)
        {
            int age = EventGraphAnime[i]++;
            int lower = TEv[0][age < 0 ? 0 : Math.Min(age * 30 / 100, BoardsSettled)];
            Board board = boards[i];
            g.DrawImage(imgEvent[0], x + board.X, y + lower, board.Source, 81, board.Width, height - lower);
        }
    }
}
