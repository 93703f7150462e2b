using System.Linq;
using System.Text;
using form;
using main;
using ServiceSimulator;
using ServiceSimulator.Scripts;
using surface;
using Xunit;

namespace Tests.service;

public sealed class MatchTests : FriendStage
{
    private const string Match = "MatchForm:0";

    private static byte[] AutoSave => RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.GetSaveRecord(0, true));

    public MatchTests()
    {
        School(English);
        LogIn();
        GameForm.SchoolName = "Mine";
        Data.SaveGame(false);
        Data.SaveGame(true);
    }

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
        AddSchool("<br>Bad picture")["d0"] = [0, .. AssetReader.GetData("icon.png")![..40]];
        AddSchool("Bad coding")["d0"] = [1, 9, 9];
        AddSchool("Short", "1,4");
        AddSchool("Too old", year: 7);
        MatchForm.upload_ = [1, 2, 3];
        FindSchools();

        string[] shown = Texts();
        Assert.Equal(["Bad coding", "＜br＞Bad picture"],
            shown.Where(text => text.Contains("Bad") && !text.Contains("owner")).Order(StringComparer.Ordinal));
        Assert.Empty(shown.Intersect(["Short", "Too old", "Mine"]));
        Assert.Contains("Y 1 M12", shown);
        Assert.Null(View.GetComponent(GameView.ID_LIST, GameView.VALUE_SELECT | 2));
        Assert.Equal(("Mine", null), (Service.GameData.RowOf(Me).Text("s0"), MatchForm.upload_));
    }

    [Fact]
    public void AVisitChangesNothingUnlessTheSchoolLoads()
    {
        byte[] own = AutoSave;
        Property other = AppData.MakeGameRecord();
        GameForm.SchoolName = other.strs[AppData.SAVES_NAME] = "Theirs";
        byte[] theirs = Running();
        (GameForm.SchoolName, GameForm.Shikin) = ("Mine", 4711);
        byte[] before = Running();
        Row row = AddSchool("Theirs");
        FindSchools();

        Assert.All([null, [], own[..50], SaveOf([]), SaveOf(theirs[..(theirs.Length / 2)])], (byte[]? save) =>
        {
            Visit(save);
            Await("SubForm", MyFormBase.LT("ロードに失敗しました"));
            Assert.Equal(own, AutoSave);
            Assert.Equal(before, Running());
            Keys("Return");
            Await(Match);
        });

        Visit(SaveOf(theirs));
        Await("GameForm");
        Assert.Equal(("Theirs", "Theirs", 6),
            (GameForm.SchoolName, Data.sysSave_.strs[AppData.SYSSAVES_AUTO1_NAME], row.Value("v1")));
        Assert.Equal(SaveOf(theirs), AutoSave);

        void Visit(byte[]? save)
        {
            row["d1"] = MorivBase.ToDBValue("t_gamedata", "d1", save);
            Top!.SetTouchValue(GameView.VALUE_SELECT, 0);
            Keys("Return");
        }

        byte[] SaveOf(byte[] school)
        {
            other.bins[AppData.SAVEB_GAMEDATA] = school;
            return other.ToByteArray();
        }

        static byte[] Running()
        {
            using var stream = new ByteArrayOutputStream();
            GameForm.Serialize(stream);
            return stream.ToByteArray();
        }
    }

    [Fact]
    public void TheRankingGoesByVisitorsAndClosesWhenItFails()
    {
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
}
