/*
 * Pins the contents of the master tables after FreshTables.Build: row counts, sample cells of many
 * columns, and rules that hold across whole tables. Most tables are parallel arrays indexed by
 * slot, and arrays such as KentikuPointIndex or ZyuminPointIndex turn an id into that slot first.
 * The tables are static and shared by all tests, so a test that changes something a build does not
 * reset has to put it back itself.
 */
using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.tables;

public class MasterDataTests
{
    /// <summary>
    /// xUnit makes a new instance for each test, so every one of them begins with a build.
    /// </summary>
    public MasterDataTests() => FreshTables.Build();

    [Fact]
    public void EveryTableHasAllItsRows()
    {
        (string Table, int Wanted, int Rows)[] tables =
        [
            ("Maps", 5, MapFieldMax), ("FacilityTypes", 56, KentikuMax), ("Combinations", 13, SenmonMax),
            ("FacilityParts", 165, KenPlusMax), ("Residents", 101, ZyuminMax), ("Offers", 20, OfferMax), ("Careers", 58, DreamMax),
            ("Lessons", 41, ZyugyoMax), ("Tasks", 10, KadaiMax), ("SchoolEvents", 17, GyouziMax), ("calendar", 17, CalenListMax),
            ("Evaluations", 3, HyogoMax), ("Plants", 10, PlantMax), ("Balloons", 141, FukiMax), ("Poses", 46, BodyFaceMax),
        ];
        Assert.All(tables, table => Assert.Equal(table.Wanted, table.Rows));
    }

    [Fact]
    public void FacilityTypeStoresEachColumnInItsUnit()
    {
        // The columns go by slot, not by id. Indexing them with the FacilityId itself would read
        // another type's row.
        int staffRoom = KentikuPointIndex[FacilityId.StaffRoom];

        Assert.Equal("職員室", KentikuName[staffRoom]);
        Assert.Equal((500000, 6000, 2, 2, 4), (KentikuHiyou[staffRoom], KentikuIzihi[staffRoom], KentikuFormX[staffRoom],
            KentikuMode[staffRoom], KentikuInMax[staffRoom]));
        Assert.Equal((120, 59, 3, 100, 100), (KentikuHX[staffRoom], KentikuHY[staffRoom], KentikuKatati[staffRoom],
            KentikuKouziTime[staffRoom], KentikuActionMax[staffRoom]));
        Assert.Equal([150, 120, 100, 0], KentikuShort[staffRoom]);
        Assert.Equal(-16, KentikuBarY[KentikuPointIndex[FacilityId.Farm]]);
    }

    [Fact]
    public void OnlySpecialFacilitiesAreLimited()
    {
        // Form 2 starts with a limit of 0, and every other form with -1. The staff room has form
        // 2, so its limit is 0 until a school is started.
        for (int slot = 0; slot < KentikuMax; slot++)
            Assert.Equal(KentikuFormX[slot] == 2 ? 0 : -1, KentikuBillMax[slot]);
    }

    [Fact]
    public void FacilityLevelsFollowEachOther()
    {
        int shop = KentikuPointIndex[FacilityId.Shop];
        // Four visit counts lead from one level to the next and the 0 ends the row, which makes
        // five levels. The next line therefore holds five values, one for each level.
        Assert.Equal([40, 180, 500, 1600, 0], KentikuLvUpRaikyaku[shop]);
        Assert.Equal([15000, 16000, 17000, 18000, 20000], KentikuHanbai[shop]);

        // research by [kind][level], and a trait that falls
        int incinerator = KentikuPointIndex[FacilityId.Incinerator];
        Assert.Equal([1, 2, 2, 3, 6], KentikuKenkyu[incinerator][1]);
        Assert.Equal([-1, -1, 0, 0, 1], KentikuSeikaku[incinerator][1]);

        // the row without a type of its own
        Assert.Equal((50, 2), (KentikuNinki[0][0], KentikuKenkyu[0][3][0]));
    }

    [Fact]
    public void PartsLieInsideReachAndEveryTypeKeepsItsNumber()
    {
        // The size is a check too: a part whose type id lies outside 0 to 95 throws here and fails
        // the test.
        int[] parts = new int[96];
        for (int i = 0; i < KenPlusMax; i++)
            parts[KenPlusPoint[i]]++;

        Assert.Equal((10, 11, 9, 6, 2, 1), (parts[FacilityId.StaffRoom], parts[FacilityId.FirstYearRoom],
            parts[FacilityId.Cafeteria], parts[FacilityId.PrincipalsRoom], parts[FacilityId.ChickenHut], parts[FacilityId.Shop]));
        Assert.All(Enumerable.Range(0, KenPlusMax), i => Assert.True(KenPlusWX[i] > 0 && KenPlusWY[i] > 0));
    }

    [Fact]
    public void ResidentsStartInTownWithTraitsThatFitTheirLevels()
    {
        // Ids and slots run apart: id 157 sits in slot 100, the last of the 101 rows.
        Assert.Equal((64, 100), (ZyuminPointIndex[110], ZyuminPointIndex[157]));
        Assert.Equal((100000, "教師"), (ZyuminKyuyo[64], ZyuminFrom[64]));
        Assert.Equal([20, 30, 100, 100, 0], ZyuminKamokuMax[ZyuminPointIndex[151]]);

        (int Low, int High)[] ranges = [default, (3, 17), (4, 21), (4, 23), (5, 26), (5, 26)];
        // The trait's level picks the range: at level 2 the value must lie from 4 to 21. Level 0
        // takes the default pair, so only the value 0 passes, and a level above 5 has no entry and
        // throws.
        for (int slot = 0; slot < ZyuminMax; slot++)
        {
            Assert.Equal(-1, ZyuminHuman[slot]);
            Assert.All(ZyuminTestTen[slot], score => Assert.Equal(-1, score));
            for (int trait = 0; trait < 4; trait++)
            {
                (int low, int high) = ranges[ZyuminSeikakuLevel[slot][trait]];
                Assert.InRange(ZyuminSeikakuNow[slot][trait], low, high);
            }
        }
    }

    [Fact]
    public void CareersAndLessonsAreFoundById()
    {
        // Id 49 leads to slot 16. The names and favourites below are read by slot directly,
        // without that step.
        Assert.Equal((16, "看護師"), (DreamPointIndex[49], DreamName[16]));
        Assert.Equal("教師", DreamName[14]);
        Assert.Equal((2, 90), (DreamFavoriteKamoku[56], DreamFavoriteSiken[56]));

        int skiing = ZyugyoPointIndex[59];
        Assert.Equal((40, 10, 9, 2, 1, 2000000, 1), (skiing, ZyugyoScene[skiing], ZyugyoGraph[skiing], ZyugyoSyurui[skiing],
            ZyugyoAction[skiing], ZyugyoHiyou[skiing], ZyugyoKigae[skiing]));
        Assert.Equal([15, 15, 15, 0, 0], ZyugyoKamokuUp[skiing]);
        Assert.Equal((2, 15, 100), (ZyugyoKenkyuIndex[2], ZyugyoKenkyuPoint[2], ZyugyoTimeMax[2]));
    }

    [Fact]
    public void DepartmentsHoldSixLevels()
    {
        Assert.Equal(["進学ｴﾘｰﾄ", "漢字ドリル", "計算ドリル", "単語帳の製作", "願書の出し方", "過去問対策"], KadaiName[9]);
        Assert.Equal([100000, 3000, 2000, 2000, 3000, 5000], KadaiUpGessya[9]);
        // Levels count from 0, so index 5 is the sixth and last one, matching the six names and
        // six amounts above.
        Assert.Equal([90, 95, 95, 95, 95], KadaiKamoku[9][5]);
        Assert.Equal([2, 2, 2, 2, 2, 1, 1, 1, 1, 1], KadaiEnabled[..10]);
        Assert.Equal((1, 5, 17, 2), (KadaiLevelNow[4], KadaiLevelMax[4], KadaiGraph[4], KadaiSippaiIndex[4]));
    }

    [Fact]
    public void CalendarRunsThroughTheSchoolYear()
    {
        // CalenList holds slots in the order of the school year, and CalenDay gives the day of
        // each slot. The year begins at day 13 and climbs to 47, then goes on from 0 to 11, so the
        // days drop once, after the eleventh entry.
        Assert.Equal([13, 3, 15, 6, 9, 1, 4, 16, 7, 10, 2, 5, 8, 14, 12, 11, 0], CalenList[..CalenListMax]);
        Assert.Equal([13, 13, 20, 24, 26, 27, 32, 40, 44, 47, 47, 0, 8, 9, 10, 11, 11],
            CalenList[..CalenListMax].Select(slot => (int)CalenDay[slot]));
    }

    [Fact]
    public void ALaterBuildKeepsWhatPlayersHaveReached()
    {
        // Level and mark must survive the second build, while the money must not: Shikin goes from
        // -5 back to 2000000.
        KentikuLevel[KentikuPointIndex[FacilityId.Shop]] = 4;
        SenmonEnabled[9] = 1;
        Shikin = -5;

        FreshTables.Build();

        Assert.Equal((4, 1), (KentikuLevel[KentikuPointIndex[FacilityId.Shop]], KentikuLevel[0]));
        // The first four marks come from the build itself, the one at index 9 from the line above.
        Assert.Equal([1, 1, 1, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0], SenmonEnabled[..13]);
        Assert.Equal((2000000, 2000000), (Shikin, ZenkaiShikin));

        // A build keeps these two, so the constructor of the next test would not reset them.
        KentikuLevel[KentikuPointIndex[FacilityId.Shop]] = 1;
        SenmonEnabled[9] = 0;
    }

    /// <summary>
    /// In a C# string \b is the backspace character, which serves here as the mark.
    /// </summary>
    [Fact]
    public void SchoolNameIsMarkedAsAName() => Assert.EndsWith("\b", SchoolName);
}
