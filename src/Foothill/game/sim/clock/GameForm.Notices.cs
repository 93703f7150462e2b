namespace form;

/// <summary>What the campus tells the player: ticker, notice box and speech balloons.</summary>
public partial class GameForm
{
    private const int NoticeTicks = 60;

    public static void AddMessage(int TColor, int TIcon, string TText) => AddMessage(TColor, TIcon, TText, 0);

    public static void AddMessage(int TColor, int TIcon, string TText, int TNoSound) =>
        AddMessage(TColor, TIcon, TText, TNoSound, NoticeTicks);

    /// <summary>Puts a line into the first free slot of the ticker; a full ticker gives up its last line.</summary>
    public static void AddMessage(int TColor, int TIcon, string TText, int TNoSound, int TTime)
    {
        int slot = Array.IndexOf(MessageTime, 0);
        if (slot < 0)
            slot = MessageTime.Length - 1;
        else
            MessageAnime[slot] = 0;

        MessageTime[slot] = TTime;
        MessageMode[slot] = 0;
        MessageColor[slot] = TColor;
        MessageIcon[slot] = TIcon;
        MessageText[slot] = TText;
        MessageNoSound[slot] = TNoSound;
    }

    public static void AddTargetBox(string TText) => AddTargetBox(TText, NoticeTicks, 0, 0);

    /// <summary>Shows the notice box; there is one, so a new notice replaces the old at once.</summary>
    public static void AddTargetBox(string TText, int TTime, int TColor, int TIcon)
    {
        TargetBoxTime = TTime;
        TargetBoxColor = TColor;
        TargetBoxIcon = TIcon;
        TargetBoxText = TText;
    }

    /// <summary>Starts a balloon on a drawable object. Lines (<paramref name="TMode"/>): 0 phrase, 1 trait, 2 research points,
    /// 3 new research, 4 money, 5 subject points; <paramref name="TPlus"/> is the number shown. The first morning of a
    /// school stays silent.</summary>
    public static void CallFuki(int TMode, int TIndex, int TPlus, int TTime, int TObjecIndex)
    {
        if (TimeDay == TimeFirstDay && GakuenDayTimeNow <= GakuenDayTimeFirst + 100)
            return;
        ObjecFukidasiIndex[TObjecIndex][TMode] = (short)TIndex;
        ObjecFukidasiTime[TObjecIndex][TMode] = 1;
        ObjecFukidasiPlus[TObjecIndex][TMode] = TPlus;
    }
}
