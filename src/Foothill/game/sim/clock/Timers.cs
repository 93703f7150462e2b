using static form.GameForm;

namespace form;

/// <summary>What counts down by itself: notices, balloons and banners. Balloons are rules too: a trait rises when its balloon
/// ends.</summary>
internal static class Timers
{
    /// <summary>The age at which a balloon ends; it starts at 1.</summary>
    private const int BalloonEnd = 40;

    /// <summary>The same for the two phases of the monthly report.</summary>
    private const int ReportOpeningEnd = 100, ReportShownEnd = 175;

    // Values of GameSeason.
    private const int Summer = 1, Winter = 3;

    /// <summary>The ticker waits for windows and the menu bar, the notice box for the menu bar alone, and the report for a free
    /// cursor as well.</summary>
    public static void CountDown()
    {
        DebugCode = 100;
        KeyAnimeT = (KeyAnimeT + 1) % 100000;
        FormTime++;
        Lower(ref PointerTime);
        if (!IsWindowOpen)
        {
            foreach (ref int time in MessageTime.AsSpan())
                Lower(ref time);
            if (ReportTime >= 1 && PointerMode == CursorMode.Free)
                RunReport();
        }

        if (ModeMenu == 0)
            Lower(ref TargetBoxTime);
    }

    public static void RunBalloons()
    {
        DebugCode = 10001;
        for (int slot = 0; slot < ObjecMax; slot++)
        {
            if (ObjecEnabled[slot] != 1)
                continue;
            DebugCode = 1000100;
            AgeBalloons(slot);
            DebugCode = 1000114;
            if (GakuenFukiTalk[GateTalk.Coming] >= 1 && ObjecSyurui[slot] == ObjectKind.Person && Objects.IsOnScreen(slot))
                Chatter(ObjecHuman[slot]);
        }
    }

    public static void RunTimeBar()
    {
        DebugCode = 1000120;
        Lower(ref TimeBarTime);
    }

    /// <summary>Arts, sciences and sports; the fourth kind has no limit.</summary>
    public static void CapResearchPoints()
    {
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
            KenkyuPoint[kind] = Math.Min(KenkyuPoint[kind], ResearchKind.MostPoints);
    }

    private static void Lower(ref int timer)
    {
        if (timer >= 1)
            timer--;
    }

    private static void RunReport()
    {
        ReportTime++;
        if (ReportMode == 0 && ReportTime >= ReportOpeningEnd)
            (ReportMode, ReportTime) = (1, 1);
        else if (ReportMode == 1 && ReportTime >= ReportShownEnd)
            (ReportMode, ReportTime) = (0, 0);
    }

    private static void AgeBalloons(int slot)
    {
        short[] ages = ObjecFukidasiTime[slot];
        for (int line = 0; line < ages.Length; line++)
        {
            if (ages[line] < 1 || ++ages[line] < BalloonEnd)
                continue;
            ages[line] = 0;
            if (line == BalloonLine.Trait && ObjecSyurui[slot] == ObjectKind.Person)
                RaiseTrait(HumanZyumin[ObjecHuman[slot]], ObjecFukidasiIndex[slot][line] % Trait.LevelUpShown);
        }
    }

    private static void RaiseTrait(int resident, int trait)
    {
        if (ZyuminSeikakuLevel[resident][trait] >= Trait.TopLevel
            || ZyuminSeikakuNow[resident][trait] < CallSeikakuMax(resident, trait))
            return;
        ZyuminSeikakuNow[resident][trait] = 0;
        ZyuminSeikakuLevel[resident][trait]++;
    }

    /// <summary>A student on the way to school now and then uses up one of the morning's balloons.</summary>
    private static void Chatter(int person)
    {
        if (HumanSyurui[person] != PersonKind.Student || HumanStatus[person] != PersonStatus.Commuting || Rndm(150) != 0)
            return;
        GakuenFukiTalk[GateTalk.Coming]--;
        People.Say(person, GakuenMonth[0] != ExamState.None ? Phrase.DoMyBest
            : GameSeason == Winter && Rndm(100) < 34 ? Phrase.Freezing
            : GameSeason == Summer && Rndm(100) < 34 ? Phrase.Sweltering
            : Phrase.GoodMorning);
    }
}
