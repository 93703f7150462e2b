using System.IO;
using System.Linq;
using form;
using main;
using Xunit;
using static form.GameForm;

namespace Tests.game.shell;

/// <summary>The folder "saves" holds records as players of version 1.17 have them: a school saved by hand in its fourth year and by
/// the game in its tenth, and another one in its first. They stay as they are. A change of what is saved adds its own beside them.
/// </summary>
public class SavedSchoolTests : GameStage
{
    public SavedSchoolTests()
    {
        Directory.CreateDirectory(RecordFolder);
        foreach (string record in Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "saves")))
            File.Copy(record, Path.Combine(RecordFolder, Path.GetFileName(record)));
        Start();
    }

    [Theory]
    [InlineData(0, false, 40703, 170, 19_659_000, 6, 21, 4)]
    [InlineData(0, true, 101003, 470, 112_255_500, 9, 21, 4)]
    [InlineData(1, true, 10803, 30, 641_000, 0, 4, 1)]
    public void ASchoolOfVersion1GoesOn(
        int slot, bool auto, int date, int week, long funds, int spots, int students, int teachers)
    {
        int place = AppData.GetSaveRecord(slot, auto) - AppData.RSSYS_SAVE1;
        Assert.Equal(date, Data.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE + place]);

        Data.LoadGame(slot, auto);
        Assert.Equal([date / 10000, date / 100 % 100, date % 100], Data.save_!.ints[AppData.SAVEI_YEAR..(AppData.SAVEI_WEEK + 1)]);
        Assert.Equal(0, LeftOver(Data.save_));

        ResumeSchool();
        Assert.Equal((week, funds), (TimeDay, Shikin));
        Assert.Equal((spots, students, teachers), Standing());
        // Only the player knows that the first slot's two saves are of one school.
        Assert.Equal((slot, auto) == (0, true) ? CaptionId.ReplaceUnsure : CaptionId.None, Data.CaptionBeforeSave);
    }

    [Fact]
    public void TheRecordsAcrossAllSchoolsOfVersion1AreKept()
    {
        Assert.Equal([3, 3], Data.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL..(AppData.SYSSAVEI_SE_LEVEL + 1)]);
        Assert.Equal(112_255_500, KirokuSuzi[1]);
        Assert.Equal(9, SenmonEnabled.Count(known => known > 0));
    }

    /// <summary>Of each way in which the rows are counted: by the version, by the stream, and through the calendar's list.</summary>
    [Fact]
    public void AnOldSchoolGetsTheRowsThatALaterVersionAdds()
    {
        AddSenmon(SenmonMax, "新ｽﾎﾟｯﾄ", 0, 0, 0, 0, 0, 0, 0, FacilityId.Library, FacilityId.Shop, FacilityId.Cafeteria, 0);
        AddKentiku(95, "新校舎", 0, 2, 0, 1, 2, 0, 1, 60, 29, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0);
        AddCalen(CalendarId.SchoolEvent, 5, 1, 0);
        BuildCalendarList();
        int newEntry = CalenListMax - 1;
        int[] sizes = [SenmonMax, KentikuMax, CalenListMax], year = CalenList[..CalenListMax];

        Data.LoadGame(0, true);
        ResumeSchool();
        Assert.Equal((9, 21, 4), Standing());
        Assert.Equal(sizes, new[] { SenmonMax, KentikuMax, CalenListMax });
        Assert.Equal(2, KentikuEnabled[KentikuPointIndex[95]]);
        Assert.Equal(year, CalenList[..CalenListMax]);
        Assert.Contains(newEntry, year);
    }

    /// <summary>Also when the list of slots is lost: a slot that seemed empty would be founded over.</summary>
    [Fact]
    public void ASaveOfANewerGameIsRefusedWithItsReasonAndStays()
    {
        LoggedErrors.Expect("LoadSystem");
        Data.LoadGame(0, true);
        Property save = Data.save_!;
        save.ints[AppData.SAVEI_SAVEDATA_VERSION] = SaveFormat.NewestVersion + 1;
        RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.RSSYS_AUTO1, save.ToByteArray());
        byte[] record = File.ReadAllBytes(RecordFile(AppData.RSSYS_AUTO1));
        File.Delete(RecordFile(AppData.RSSYS_SYSSAVE));

        Start();
        Assert.Equal(101003, Data.sysSave_.ints[AppData.SYSSAVEI_AUTO1_DATE]);
        NewerSaveException refusal = Assert.Throws<NewerSaveException>(() => Data.LoadGame(0, true));
        Assert.Equal("新しいバージョンのゲームの\nセーブデータです", AppData.Explain(refusal));
        Assert.Equal(record, File.ReadAllBytes(RecordFile(AppData.RSSYS_AUTO1)));
    }

    private static (int Spots, int Students, int Teachers) Standing()
    {
        return (SenmonPointList.Count(facilities => facilities > 0), Count(PersonKind.Student), Count(PersonKind.Teacher));

        static int Count(sbyte kind) =>
            Enumerable.Range(0, HumanMax).Count(person => HumanEnabled[person] > 0 && HumanSyurui[person] == kind);
    }

    /// <summary>The bytes that are left when the save's school has been read: some, or too few, where a value is misplaced.</summary>
    private static int LeftOver(Property save)
    {
        var stream = new ByteArrayInputStream(save.bins[AppData.SAVEB_GAMEDATA]!);
        Deserialize(stream, save.ints[AppData.SAVEI_SAVEDATA_VERSION]);
        return stream.Available();
    }
}
