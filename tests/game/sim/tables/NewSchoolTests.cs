/*
 * Starts schools on the maps and checks the ground, the first facilities and people, the limits of
 * each map, and that nothing of one school reaches the next. Each test sets the map, calls
 * StartNewSchool and reads the static state of GameForm. ReturnToTitle has to come between two
 * schools, and it also runs before and after each test, because that state is shared. Reachability
 * is found by ReachedFrom, a search over the path cells, and leftovers by comparing two texts from
 * Snapshot.
 */
using System.Collections;
using System.Linq;
using System.Reflection;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.tables;

/// <summary>The maps, the first day on them, and the way back.</summary>
public sealed class NewSchoolTests : IDisposable
{
    /// <summary>
    /// Each row of a theory gets its own instance, so every map starts from the title.
    /// </summary>
    public NewSchoolTests() => ReturnToTitle();

    public void Dispose() => ReturnToTitle();

    /// <summary>Cells of each map: free, walkable, water; raised, on the second level, sloped.</summary>
    [Theory]
    [InlineData(0, 626, 82, 20, 88, 24, 90)]
    [InlineData(1, 484, 45, 199, 25, 0, 24)]
    [InlineData(2, 653, 49, 26, 18, 0, 22)]
    [InlineData(3, 688, 40, 0, 188, 27, 220)]
    [InlineData(4, 631, 97, 0, 0, 0, 0)]
    [InlineData(7, 728, 0, 0, 0, 0, 0)]
    public void MapsKeepTheirCharacter(int map, int free, int walkable, int water, int raised, int second, int sloped)
    {
        // The drawing is swapped under the first row instead of choosing another row, because map
        // 7 lies beyond the five rows of the map table.
        MapFieldPoint[0] = map;
        StartNewSchool();

        List<(int X, int Y)> cells = Cells();
        // Cells under facilities count as free, since they were free before the school was built.
        // Free, walkable and water then add up to all 728 cells: 626 + 82 + 20 on map 0.
        int standing = cells.Count(cell => MapIndex[cell.X][cell.Y] == 3);
        Assert.Equal((28, 26), (MapMaxX, MapMaxY));
        Assert.Equal((free, walkable, water), (Occupied(0) + standing, Occupied(1), Occupied(2)));
        // A level is 20 high. The counts overlap: a cell at 40 is raised and on the second level,
        // one at 30 is raised and sloped.
        Assert.Equal((raised, second, sloped), (cells.Count(cell => MapTakasa[cell.X][cell.Y] >= 20),
            cells.Count(cell => MapTakasa[cell.X][cell.Y] >= 40), cells.Count(cell => MapTakasa[cell.X][cell.Y] % 20 != 0)));
        // Paths may lie up to 4 above a level, so 24 passes and 25 fails. Water must lie exactly
        // on one.
        Assert.All(cells.Where(cell => MapIndex[cell.X][cell.Y] == 1),
            cell => Assert.True(MapTakasa[cell.X][cell.Y] % 20 <= 4));
        Assert.All(cells.Where(cell => MapIndex[cell.X][cell.Y] == 2), cell => Assert.Equal(0, MapTakasa[cell.X][cell.Y] % 20));

        int Occupied(int index) => cells.Count(cell => MapIndex[cell.X][cell.Y] == index);
    }

    /// <summary>Every place that people visit can be reached from the gate, and every facility of the list stands on level ground
    /// of its own.</summary>
    [Theory]
    [MemberData(nameof(Maps.Drawn), MemberType = typeof(Maps))]
    public void SchoolsOpenWithEverythingConnected(int map)
    {
        // These two checks come before the school starts, so that a newly drawn map without its
        // rows fails with the place to add them.
        Assert.True(map < MapFieldMax, $"data/maps/{map}.txt has no row in GameForm.Maps.cs");
        Assert.True(map < StartingFacilities.Length, $"map {map} has no entries in GameForm.StartingSchools.cs");
        // Each row that does not begin with # counts as one facility, a blank one too.
        int facilities = StartingFacilities[map].Split('\n').Count(row => !row.StartsWith('#'));
        MapFieldIndex = map;
        StartNewSchool();

        Assert.Equal((facilities, facilities), (BillMax, BillEnabled.Sum(bill => bill)));
        Assert.Equal(6, KentikuMode[BillKentiku[GakuenBillKoumon]]);
        Assert.All(Enumerable.Range(0, BillMax), bill => Assert.Equal(0, MapTakasa[BillPointX[bill]][BillPointY[bill]] % 20));

        // This also serves the search below, which looks at all four neighbours of a path cell
        // without checking bounds.
        Assert.All(Cells().Where(cell => MapIndex[cell.X][cell.Y] == 1),
            cell => Assert.True(IsInside(cell.X, cell.Y), $"the path at {cell} lies on the rim"));
        HashSet<int> reached = ReachedFrom(GakuenBillKoumon);
        // Facilities of mode 5 need no path and are left out.
        string[] lonely = [.. Enumerable.Range(0, BillMax)
            .Where(bill => KentikuMode[BillKentiku[bill]] != 5 && !reached.Contains(bill)).Select(bill => BillName[bill])];
        // The statue of this map stands hidden in its grove.
        string[] hidden = map == 4 ? ["第1 モリブくん像"] : [];
        // The lists must be equal, so the test also fails if the hidden statue becomes reachable.
        Assert.True(lonely.SequenceEqual(hidden), "No path leads from the gate to " + string.Join(", ", lonely));

        Assert.Equal((1, 1, "職員室"), (HumanMax, HumanSyurui[0], KentikuName[BillKentiku[HumanHome[0]]]));
        Assert.Equal("1年1組", BillName[KaishaPList[FacilityId.FirstYearRoom][0]]);
        Assert.True(ObjecMax < 256, $"{ObjecMax} objects leave too little room to build");

        // ToList is needed because ReadLayout overwrites MapIndex. A query run afterwards would
        // look for facilities in the bare layout, find none there and let the check pass on an
        // empty list.
        IEnumerable<(int X, int Y)> built = Cells().Where(cell => MapIndex[cell.X][cell.Y] == 3).ToList();
        ReadLayout(map);
        Assert.All(built, cell => Assert.True(MapIndex[cell.X][cell.Y] == 0, $"a facility stands on the path or pond at {cell}"));
    }

    [Fact]
    public void EachMapOpensItsOwnTypes()
    {
        StartNewSchool();
        Assert.Equal((3, 3, 2, 1), (Enabled(46), Enabled(70), Enabled(42), Enabled(7)));
        // After a build the limits are only 0 or -1, so these numbers come from starting the
        // school.
        Assert.Equal((2, 1, 3), (Limit(10), Limit(11), Limit(35)));
        Assert.Equal((2000000, -289, 239), (Shikin, CameraX, CameraY));

        // Without the return, the limits and marks of the previous map could mix with those of the
        // next.
        ReturnToTitle();
        MapFieldIndex = 1;
        StartNewSchool();
        Assert.Equal((5, 2), (Limit(10), Limit(36)));

        ReturnToTitle();
        MapFieldIndex = 4;
        StartNewSchool();
        Assert.Equal((2500000, 3), (Shikin, Enabled(42)));

        static int Enabled(int type) => KentikuEnabled[KentikuPointIndex[type]];
        static int Limit(int type) => KentikuBillMax[KentikuPointIndex[type]];
    }

    [Fact]
    public void LayoutsSkipRunsWithoutCells()
    {
        // The first part gives width 3 and height 2, then pairs of value and count, laid row by
        // row. The pair 2,0 has no cells and is skipped, 1,4 fills the upper row and the first
        // cell of the lower, and 0,2 the rest. The expected list goes column by column.
        ReadLayout("3,2,2,0,1,4,0,2_3,2,7,6_3,2,20,6_");
        Assert.Equal([1, 1, 1, 0, 1, 0], new[] { 0, 1, 2 }.SelectMany(x => new int[] { MapIndex[x][0], MapIndex[x][1] }));
        // Pieces are trimmed, and those left empty are dropped.
        Assert.Equal(["a", "b c"], Split(" a __b c_ _", "_"));
    }

    /// <summary>The way to the title and back, a hundred times, after a day in which everything was touched.</summary>
    [Fact]
    public void ASchoolLeavesNoTraceInTheNext()
    {
        StartNewSchool();
        List<string> first = Snapshot();
        for (int i = 0; i < 100; i++)
        {
            Play();
            ReturnToTitle();
            StartNewSchool();
        }

        // Each entry is a field's name with its values, so a failure shows which field differs and
        // what it now holds. Comparing only after the last round also catches what adds up slowly.
        Assert.Empty(Snapshot().Except(first));
    }

    /// <summary>
    /// Touches many families of fields, by game calls and by direct writes, often at entries other
    /// than the first, so that a reset that clears only the start of an array is noticed.
    /// </summary>
    private static void Play()
    {
        Calcu(-5000, 3);
        (TimeDay, SchoolStar, GakuenMode, TenkoList[0], SetFaceIndex, SetSeifukuIndex[1]) = (200, 4, 3, 1, 3, 2);
        (SchoolSeitoMax[2], SeifukuKigae[0][0], HelpTalk[3], ReportPoint[1]) = (9, 38, 1, 7);
        (EventCall[EventFlag.SpotsExplained], KentikuBillMax[KentikuPointIndex[FacilityId.FirstYearRoom]]) = (1, 7);
        (KentikuEnabled[KentikuPointIndex[FacilityId.CuriousTree]], DreamOB[4]) = (ResearchState.Buildable, 2);
        CallNyugakuZyumin(-1, 0);
        // A new school has one person, at index 0. Values at index 1 are therefore not overwritten
        // just by setting up that person.
        HumanData[1][1] = 5;
        HumanPX[1][60] = 4;
        SimTakasa(21, 14, 0, 0);
        SimMizu(0, 2, 16, 0);
        SimKentiku(FacilityId.FirstYearRoom, 24, 17, 0, 0);
        SimKentiku(FacilityId.VendingMachine, 20, 15, 0, 0);
        PointerBill = BillIndex;
        SimKentiku(0, 0, 0, 1, 0);
        AddEvent(18, 1, 2);
        BillSenmon[3][3] = 4;
    }

    /// <summary>
    /// The generator is renewed before NewGamePara, so that every school draws the same numbers and
    /// snapshots can be compared. Unlike FreshTables.Build this clears no table itself, which
    /// leaves anything Backtitle misses for Snapshot to find.
    /// </summary>
    private static void ReturnToTitle()
    {
        (MainMode, ModeForm, ModeMenu) = (0, 0, 0);
        Backtitle();
        Rnd = new JRandom(1);
        NewGamePara();
    }

    /// <summary>The state of the school as text: every family but those that outlive schools or belong to screens.</summary>
    private static List<string> Snapshot()
    {
        // These are prefixes: a new public static field is compared as soon as its name begins
        // with one of them. The names in the second list must match in full.
        string[] families =
            ["Bill", "Human", "Objec", "Map", "Kentiku", "Zyumin", "School", "Event", "Gakuen", "Meet", "Dream", "Calen", "Kadai",
                "Zyugyo", "Plant", "Offer", "Sister", "Kenkyu", "Tenko", "Seifuku", "Set", "Shikin", "Syusi", "Time", "Help",
                "Report", "Kaisha", "Senmon", "Camera", "Pointer"];
        // Build mode and drawing set these before they read them; a list's rest beyond its count means nothing.
        string[] kept =
        [
            "KaishaPList", "KentikuStep", "KentikuX", "KentikuY", "MapDrawFlag", "ObjecRefresh", "PointerBill", "ObjecIndex",
            "SchoolFireMax",
        ];
        return typeof(GameForm).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(field => families.Any(name => field.Name.StartsWith(name, StringComparison.Ordinal)))
            .Where(field => !kept.Contains(field.Name))
            .Select(field => field.Name + "=" + Text(field.GetValue(null))).ToList();

        // A string is also a sequence, so it is excluded before lists are joined. Nested rows run
        // together: [[1,2],[3]] becomes 1,2,3.
        static string Text(object? value) =>
            value is IEnumerable list and not string ? string.Join(',', list.Cast<object?>().Select(Text)) : $"{value}";
    }

    private static HashSet<int> ReachedFrom(int gate)
    {
        var reached = new HashSet<int> { gate };
        var visited = new HashSet<(int, int)>();
        // The search starts from all cells of the gate, since a facility can cover several.
        var next = new Stack<(int X, int Y)>(
            Cells().Where(cell => MapIndex[cell.X][cell.Y] == 3 && MapData[cell.X][cell.Y] == gate));
        while (next.TryPop(out (int X, int Y) cell))
        {
            foreach ((int dx, int dy) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) })
            {
                (int x, int y) = (cell.X + dx, cell.Y + dy);
                // Only path cells are pushed, so the search never walks through a facility. Add
                // returns false for a cell already seen, which ends the search on paths that form
                // a loop.
                if (MapIndex[x][y] == 1 && visited.Add((x, y)))
                    next.Push((x, y));
                // A facility counts only when entered from a path cell; standing wall to wall with
                // the gate is not enough.
                if (MapIndex[x][y] == 3 && MapIndex[cell.X][cell.Y] == 1)
                    reached.Add(MapData[x][y]);
            }
        }

        return reached;
    }

    /// <summary>
    /// Numbers the cells row by row, 28 to a row: cell 29 is (1, 1).
    /// </summary>
    private static List<(int X, int Y)> Cells() =>
        [.. Enumerable.Range(0, 28 * 26).Select(cell => (cell % 28, cell / 28))];

    /// <summary>
    /// The rim is two cells wide on each side of the 28 x 26 map.
    /// </summary>
    private static bool IsInside(int x, int y) => x is >= 2 and <= 25 && y is >= 2 and <= 23;
}
