namespace form;

/// <summary>Pictures that change while the game runs: event and home pictures, and the sheets of the season.</summary>
public partial class GameForm
{
    /// <summary>How many facility sheets there are. The boot loader takes all of them, so that a new one shows.</summary>
    public static int DDBillMax => apdat_.resBill_!.img.Length;

    /// <summary>Puts image <paramref name="T_1"/> of its set into the place of a kind; one that is there already stays. A
    /// failure leaves the old picture.</summary>
    public static void EventGChange(int T_Mode, int T_1)
    {
        try
        {
            switch (T_Mode)
            {
                case PictureKind.Home:
                    Change(ref IndexImgEvent[1], ref imgEvent[1], apdat_?.resHome_, T_1);
                    break;
                case PictureKind.Season:
                    Change(ref IndexImgSeason, ref imgSeason, apdat_?.resSeason_, T_1);
                    break;
                case PictureKind.Event:
                    Event_init(T_1);
                    Change(ref IndexImgEvent[0], ref imgEvent[0], apdat_?.resEvent_, T_1);
                    break;
                case PictureKind.Grass:
                    Change(ref IndexImgGrass, ref imgGrass, apdat_?.resMap_, T_1 + 1);
                    break;
                case PictureKind.Road1:
                    Change(ref IndexImgRoad1, ref imgRoad[1], apdat_?.resMap_, T_1);
                    break;
                case PictureKind.Road2:
                    Change(ref IndexImgRoad2, ref imgRoad[2], apdat_?.resMap_, T_1);
                    break;
                case PictureKind.Road3:
                    Change(ref IndexImgRoad3, ref imgRoad[3], apdat_?.resMap_, T_1);
                    break;
            }
        }
        catch (Exception error)
        {
            Print("GChange T_Mode" + T_Mode);
            Log.Error(error);
        }
    }

    /// <summary>Starts an event picture from its beginning.</summary>
    public static void Event_init(int T_1)
    {
        EventGraphic = T_1;
        EventTextTime = 0;
        EventJumpY = 0;
        EventJumpPower = 0;
        EventTime = 0;
        for (int i = 0; i < EventGraphAnime.Length; i++)
            EventGraphAnime[i] = -2 * i;
    }

    /// <summary>Brings ground and plants to the season of the calendar, and has the ground drawn anew.</summary>
    public static void SeadonChange()
    {
        GameSeason = (TimeDay / 4 % 12) switch
        {
            >= 2 and <= 4 => 0,
            >= 5 and <= 7 => 1,
            >= 8 and <= 10 => 2,
            _ => 3,
        };
        if (GameSeason != SeasonGraph)
        {
            EventGChange(PictureKind.Season, GameSeason);
            SeasonGraph = GameSeason;
        }

        EventGChange(PictureKind.Grass, GameSeason);
        int roads = GameSeason == 3 ? 11 : 6;
        EventGChange(PictureKind.Road1, roads);
        EventGChange(PictureKind.Road2, roads + 1);
        EventGChange(PictureKind.Road3, roads + 2);
        MapDrawFlag = 0;
    }

    private static void Change(ref int loaded, ref Image place, ResourceManager? set, int number)
    {
        // A school can run without pictures, as tools and tests run it.
        if (loaded == number || set is null)
            return;
        place = set.img[number];
        loaded = number;
    }
}
