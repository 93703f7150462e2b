using System.Linq;
using Bench.Sim;
using Engine;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim;

/// <summary>Whole school years, which guard all rules together.</summary>
public class SchoolYearTests : SchoolStage
{
    /// <summary>The week after the second entrance ceremony.</summary>
    private const int NextYear = 62;

    /// <summary>No day takes longer, however far the last one has to walk home.</summary>
    private const int MostTicksOfADay = 4000;

    /// <summary>The fields of the school itself begin so; all others belong to the screen or to a running step.</summary>
    private static readonly string[] SchoolFamilies =
    [
        "Bill", "Calen", "Dream", "Gakuen", "Human", "Kadai", "Kaisha", "Kenkyu", "Kentiku", "MapData", "MapIndex", "MapTakasa",
        "Offer", "Plant", "School", "Senmon", "Shikin", "Sister", "Syusi", "Zyugyo", "Zyumin",
    ];

    private static readonly string[] NotSaved =
    [
        // Saved where they are in use; the rest of their rows holds leftovers.
        "BillHuman", "BillPlantKakoIndex", "BillPlantKakoNedan", "BillPlusObjec", "HumanPX", "HumanPY",
        // Counted anew.
        "PlantOKList", "PlantOKListMax", "SchoolFireMax", "SenmonMode",
        // Only for the eye, or for the watch over those who are stuck.
        "GakuenFukiTalk", "HumanAverageX", "HumanAverageY", "HumanUndoTime", "HumanZenkaiX", "HumanZenkaiY", "HumanAyasiTime",
        // What the last event was about.
        "DreamIndex", "KadaiIndex", "KentikuIndex", "OfferIndex", "ZyuminIndex",
    ];

    [Theory]
    [MemberData(nameof(Maps.Drawn), MemberType = typeof(Maps))]
    public void AYearRunsTheSameTwice(int map)
    {
        NewSchool(map, seed: 7);
        var start = new GameState();
        Rnd = new JRandom(7);
        RunUntil(NextYear - 3);
        Assert.All(Students, student => Assert.True(HumanHome[student] >= 0));
        Assert.InRange(SchoolSeiseki[2], 1, SchoolSeiseki[0] - 1);
        Assert.True(KentikuUse.Count(visits => visits > 0) >= 2, "nobody goes anywhere");
        Assert.True(SyusiList[Ledger.Tuition][0][0] > 0 && NewsTalk[ArticleId.FirstTransfer] == 1);
        RunUntil(NextYear);
        Assert.Equal([0, 1], Students.Select(People.YearOf).Distinct().Order());
        var end = new GameState();

        start.Restore();
        Rnd = new JRandom(7);
        RunUntil(NextYear);
        Assert.Empty(end.Differences());
    }

    [Fact]
    [Trait("Category", "Long")]
    public void ASchoolLoadedInMidYearGoesOnAsOneThatRanOn()
    {
        NewSchool(FullSchool.Map);
        FullSchool.Grow();
        RunUntil(36);
        PlayUntil(static () => GakuenDayTimeNow >= 9000);
        Data.SaveGame(true);
        byte[] saved = Bytes();
        (int CameraX, int CameraY) view = (CameraX, CameraY);
        var running = new GameState();
        byte[] ranOn = GoOn();

        Start();
        Frames(2);
        ((TitleForm)Top!).ContinueGame();
        // The first drawing fits the camera to the window.
        (CameraX, CameraY) = view;
        var loaded = new GameState();
        Assert.Equal(saved, Bytes());
        Assert.Empty(running.Differences().Where(name => SchoolFamilies.Any(name.StartsWith)).Except(NotSaved));
        ShowCampus();
        loaded.Restore();
        AssertSameSchool(ranOn, GoOn());

        static byte[] GoOn()
        {
            // What is in view decides who chatters.
            (Rnd, KeyAnimeT, DisplayY) = (new JRandom(2), 0, 240);
            RunUntil(NextYear);
            return Bytes();
        }
    }

    /// <summary>With every window that the year brings, read to its end.</summary>
    [Fact]
    [Trait("Category", "Long")]
    public void AYearCanBePlayedByKeys()
    {
        NewSchool();
        Host.SetSize(240, 329);
        PlayUntil(static () => TimeDay >= NextYear && !IsWindowOpen);
        Assert.True(HelpTalk[HelpTalkId.FirstTermOver] == 1 && SchoolRank[2] > 0);
        Assert.Equal([0, 1], Students.Select(People.YearOf).Distinct().Order());
    }

    private static IEnumerable<int> Students => Enumerable.Range(0, HumanMax).Where(People.IsStudent);

    private static byte[] Bytes()
    {
        var stream = new ByteArrayOutputStream();
        Serialize(stream);
        return stream.ToByteArray();
    }

    /// <summary>Names the fields in which two streams differ.</summary>
    private static void AssertSameSchool(byte[] expected, byte[] actual)
    {
        Deserialize(new ByteArrayInputStream(expected));
        var school = new GameState();
        Deserialize(new ByteArrayInputStream(actual));
        Assert.Empty(school.Differences());
    }

    /// <summary>Runs to the start of a week, closing every window unread, and watches over every tick.</summary>
    private static void RunUntil(int week)
    {
        for (int day = TimeDay, ticks = 0; TimeDay < week; ticks++)
        {
            if (day != TimeDay)
                (day, ticks) = (TimeDay, 0);
            Ticks(1);
            ModeForm = WindowId.None;
            if (FindFlaw(ticks) is { } flaw)
                Assert.Fail($"week {TimeDay} at {GakuenDayTimeNow}: {flaw}");
        }
    }

    private static string? FindFlaw(int ticksOfDay)
    {
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (BillInNow[slot] < 0 || BillWaitMax[slot] < 0)
                return $"{BillName[slot]} has {BillInNow[slot]} inside and {BillWaitMax[slot]} places taken";
        }

        for (int person = 0; person < HumanMax; person++)
        {
            if (HumanAyasiTime[person] >= 99)
                return $"person {person} is stuck in mode {HumanMode[person]}";
        }

        return ticksOfDay > MostTicksOfADay ? "the day does not end" : null;
    }
}
