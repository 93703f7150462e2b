/*
 * Plays the screen that finds other players' schools, ranks them and lets the player visit one.
 * AddSchool puts rows into the simulator, FindSchools opens the list, and Visit stores a save in a
 * row and enters it. SaveOf, Forged and Running build such saves from the game's static state,
 * which they must leave as it was. The tests check that bad data is contained and that a visit
 * leaves the player's own school and records alone.
 */
using System.IO;
using System.Linq;
using System.Text;
using form;
using main;
using ServiceSimulator;
using ServiceSimulator.Scripts;
using surface;
using Tests.game.sim;
using Xunit;

namespace Tests.service;

public sealed class MatchTests : FriendStage
{
    private const string Match = "MatchForm:0";

    private static byte[] AutoSave => RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.GetSaveRecord(0, true));

    public MatchTests()
    {
        // A school must be running before it can be saved. Both kinds of save are written, the
        // second being the one AutoSave reads, so later changes to GameForm exist in memory alone
        // until the game saves again.
        School(English);
        LogIn();
        GameForm.SchoolName = "Mine";
        Data.SaveGame(false);
        Data.SaveGame(true);
    }

    /// <summary>
    /// The owner asks for no friendship, so the school is found as a stranger's. Values go in as
    /// raw bytes, and the row is returned so that a test can add a picture in d0, a save in d1 or
    /// visitors in v1.
    /// </summary>
    private Row AddSchool(string name, string summary = "1,12,1,500", int year = 1)
    {
        Row row = Service.GameData.RowOf(AddPlayer(name + "'s owner", asks: false));
        foreach ((string column, string value) in new[] { ("is_alive", "1"), ("v0", $"{year}"), ("s0", name), ("s1", summary) })
            row[column] = Encoding.UTF8.GetBytes(value);
        return row;
    }

    private void FindSchools()
    {
        Show(new MatchForm());
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELMENU);
        Await(Match);
    }

    [Fact]
    public void ABrokenRowCostsOnlyItselfAndThePlayersOwnIsNeverOffered()
    {
        // Both pictures are unreadable, one cut after 40 bytes and one with a different first
        // byte, yet their schools stay listed. A summary of two values instead of four, or year 7,
        // removes the row.
        AddSchool("<br>Bad picture")["d0"] = [0, .. AssetReader.GetData("icon.png")![..40]];
        AddSchool("Bad coding")["d0"] = [1, 9, 9];
        AddSchool("Short", "1,4");
        AddSchool("Too old", year: 7);
        // Gives the search something to upload; afterwards it must be null and the player's own
        // row must hold "Mine".
        MatchForm.upload_ = [1, 2, 3];
        FindSchools();

        string[] shown = Texts();
        // Angle brackets in a name are shown as full-width ones, so that "<br>" is text and not
        // markup. That character sorts after "B", hence the order.
        Assert.Equal(["Bad coding", "＜br＞Bad picture"],
            shown.Where(text => text.Contains("Bad") && !text.Contains("owner")).Order(StringComparer.Ordinal));
        Assert.Empty(shown.Intersect(["Short", "Too old", "Mine"]));
        Assert.Contains("Y 1 M12", shown);
        Assert.Null(View.GetComponent(GameView.ID_LIST, GameView.VALUE_SELECT | 2));
        Assert.Equal(("Mine", null), (Service.GameData.RowOf(Me).Text("s0"), MatchForm.upload_));
    }

    [Fact]
    public void AVisitChangesNothingUnlessTheSchoolIsSound()
    {
        // Taken before any change, so it is a sound school that the later cases can empty or
        // halve.
        byte[] theirs = Forged(static () => { });
        byte[]?[] uploads =
        [
            null, [], AutoSave[..50], SaveOf([]), SaveOf(theirs[..(theirs.Length / 2)]),
            SaveOf(Forged(static () => GameForm.HumanHome[0] = 500)),
            SaveOf(Forged(static () => GameForm.HumanAnime[0] = 99)),
            SaveOf(Forged(static () => GameForm.MapTakasa[5][5] = 19)),
            SaveOf(Forged(static () => GameForm.AddEvent(EventKind.FacilityLevelUp, 900, 0))),
            SaveOf(Forged(static () => GameForm.PlantMax++)),
        ];
        // Makes the running school differ from the saved ones, so that a failed visit which
        // reloaded a save would be noticed.
        GameForm.Shikin = 4711;
        Row row = AddSchool("Theirs");
        FindSchools();

        Assert.All(uploads, save =>
        {
            byte[] running = Running();
            DateTime[] written = WritingTimes();
            Visit(row, save);
            Await("SubForm", MyFormBase.LT("ロードに失敗しました"));
            // The failed load may neither write a record file nor touch the running school. Return
            // then closes the message, and the list must be back before the next save is tried.
            Assert.Equal(written, WritingTimes());
            Assert.Equal(running, Running());
            Keys("Return");
            Await(Match);
        });

        // GetFiles promises no order, so the paths are sorted to keep the two lists comparable.
        static DateTime[] WritingTimes() => [.. Directory.GetFiles(RecordFolder).Order().Select(File.GetLastWriteTimeUtc)];
    }

    /// <summary>The other school is richer than any, and finished: what that would open must stay closed.</summary>
    [Fact]
    public void AVisitLivesInMemoryOnlyAndLeavesItsOwnersMarkupBehind()
    {
        byte[] theirs = Forged(static () =>
        {
            (GameForm.SchoolName, GameForm.ZyuminName[0], GameForm.Shikin) = ("<0>The\nirs", null!, 1L << 50);
            GameForm.AddEvent(EventKind.PersonTalk, 0, 9999);
        });
        Row row = AddSchool("Theirs");
        (GameForm.Shikin, GameForm.TimeDay) = (5_000_000, 21);
        // The running school now has 5,000,000 and day 21, neither of which was saved by the
        // constructor. The LoadGame at the end finds both, so entering a visit has to save the
        // player's school first.
        FindSchools();
        Visit(row, SaveOf(theirs));
        Await("GameForm");
        // The visited school arrives cleaned: brackets widened, the line break gone, a null name
        // turned into "\b" and its event dropped. The visit also raises the owner's v1 from
        // nothing to 1.
        Assert.Equal(("＜0＞Theirs\b", "\b", 0, 1), (GameForm.SchoolName, GameForm.ZyuminName[0], GameForm.EventMax, row.Value("v1")));

        byte[][] saves = Saves();
        byte[] records = Data.sysSave_.bins[AppData.SYSSAVEB_DATA]!;
        // From here on the test tries the ways to save or unlock something during a visit: high
        // scores, clear marks, fast speed, a key and SaveAll. None may reach the files or the
        // system record.
        GameForm.HiScoreSave();
        (GameForm.GameClear, GameForm.MapFieldClear[2], GameForm.KirokuSuzi[0]) = (1, 99, 99);
        YearEnd.OpenFastSpeed();
        Keys("a");
        Assert.Equal(CaptionId.NotOnVisit, GameForm.ModeCaption);
        Keys("Return");
        Client.SaveAll();
        Assert.Equal(saves, Saves());
        Assert.Equal(records, Data.sysSave_.bins[AppData.SYSSAVEB_DATA]);
        Assert.Equal(0, Data.sysSave_.ints[AppData.SYSSAVEI_OPEN_HIGHSPEED]);

        Open(static () => CaptionWindow.Open(CaptionId.BackToTitle, WindowId.None));
        Keys("Left Return");
        Await("TitleForm");
        // Back at the title the values of 99 are gone, and the second record is the player's own
        // 5,000,000, not the visited school's 1 << 50.
        Assert.Equal((0, 0, 5_000_000), (GameForm.MapFieldClear[2], GameForm.KirokuSuzi[0], GameForm.KirokuSuzi[1]));
        Client.SaveAll();
        Assert.Equal(saves, Saves());
        Data.LoadGame(0, true);
        Assert.Equal(("Mine", 5_000_000, 21), (GameForm.SchoolName, GameForm.Shikin, GameForm.TimeDay));

        static byte[][] Saves() =>
            [.. Enumerable.Range(AppData.RSSYS_SAVE1, 4).Select(static number => File.ReadAllBytes(RecordFile(number)))];
    }

    [Fact]
    public void ASearchWithoutAResultSaysSoAndSoDoesAServerWhateverItsWords()
    {
        Show(new MatchForm());
        Keys("Up Return");
        Await("SubForm", "Nobody was found.");
        // Each text contains an "a", which Await looks for, so broken markup or 100,000 characters
        // must still end in a readable message. Each round first closes the message left by the
        // one before.
        Assert.All(["a<0><1>b<co=", "<co=zz>a</co></co><<>>", new string('a', 100_000)], words =>
        {
            Frames(8);
            Keys("Return");
            Await(Match);
            Service.Spoil("gamedata.php", _ => Reply.Refused(new Refusal(Refusal.WrongValue, words)));
            Keys("Return");
            Await("SubForm", "a");
        });
    }

    [Fact]
    public void TheRankingGoesByVisitorsAndClosesWhenItFails()
    {
        // Year 9 does not keep a school out of the ranking, though year 7 is too old for the
        // search. The order follows v1, 40 before 3.
        AddSchool("Old", year: 9)["v1"] = "3"u8.ToArray();
        AddSchool("Loved")["v1"] = "40"u8.ToArray();
        Show(new MatchForm());
        Keys("Up Right Return");
        Await("MatchForm:1", "Loved");
        Assert.Equal(["Loved", "40", "Old", "3"], Texts().Where(text => text is "Loved" or "Old" or "40" or "3"));
        TapBack();

        Service.Spoil("gamedata.php", Trouble.Half);
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELMENU | 1);
        Await("SubForm");
        Keys("Return");
        Await(Match);
    }

    /// <summary>
    /// Enters the first school of the list, so the list must be on top and the given row must be
    /// its first entry. ToDBValue adds the leading byte that binary columns carry.
    /// </summary>
    private static void Visit(Row row, byte[]? save)
    {
        row["d1"] = MorivBase.ToDBValue("t_gamedata", "d1", save);
        Top!.SetTouchValue(GameView.VALUE_SELECT, 0);
        Keys("Return");
    }

    /// <summary>
    /// Puts the school into an otherwise sound save record, so that a refusal can come just from
    /// the school itself.
    /// </summary>
    private static byte[] SaveOf(byte[] school)
    {
        Property save = AppData.MakeGameRecord();
        save.bins[AppData.SAVEB_GAMEDATA] = school;
        return save.ToByteArray();
    }

    /// <summary>The running school with a change that it does not keep.</summary>
    private static byte[] Forged(Action change)
    {
        // Must be created before the change, since it holds the state that Restore brings back
        // once the changed school has been serialized.
        var school = new GameState();
        change();
        byte[] forged = Running();
        school.Restore();
        return forged;
    }

    private static byte[] Running()
    {
        using var stream = new ByteArrayOutputStream();
        GameForm.Serialize(stream);
        return stream.ToByteArray();
    }
}
