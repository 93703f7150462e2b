using Tests.game.sim.tables;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.events;

/// <summary>The stream of what outlives a school.</summary>
public class RecordStreamTests : IDisposable
{
    public RecordStreamTests()
    {
        FreshTables.Build();
        (KirokuName[0], KirokuName[1]) = ("山の学校", "海の学校");
        (KirokuSuzi[0], KirokuSuzi[1], KirokuTouroku[1]) = (4321, 9876543210, 1);
        (SeifukuEnabled[0][10], SeifukuEnabled[1][9]) = (1, 1);
        (SenmonEnabled[SenmonMax - 1], KentikuLevel[2], KentikuRaikyaku[2], MapFieldClear[1]) = (1, 5, 70000, 1);
    }

    [Fact]
    public void EverythingComesBackFromBytesOfFixedOrder()
    {
        byte[] stream = Write();
        int texts = 2 * (4 + 12);
        Assert.Equal(texts + 18 + 22 + 4 + SenmonMax + 4 + 5 * KentikuMax + 4 + 4 * MapFieldMax, stream.Length);
        Assert.Equal([0, 0, 0, 12, 0xE5, 0xB1, 0xB1], stream[..7]);
        Assert.Equal([0, 0, 0, 0, 0, 0, 0x10, 0xE1, 0], stream[texts..(texts + 9)]);

        (KirokuName[1], KirokuSuzi[1], KirokuTouroku[1]) = ("", 0, 0);
        (SeifukuEnabled[0][10], SeifukuEnabled[1][9]) = (0, 0);
        (SenmonEnabled[SenmonMax - 1], KentikuLevel[2], KentikuRaikyaku[2], MapFieldClear[1]) = (0, 0, 0, 0);
        SenmonMax = KentikuMax = MapFieldMax = 0;
        Read(stream);
        Assert.Equal(stream, Write());
        Assert.Equal(("海の学校", 9876543210, 70000), (KirokuName[1], KirokuSuzi[1], KentikuRaikyaku[2]));
    }

    /// <summary>Each line has one that the save knows better, and one that it doesn't.</summary>
    [Fact]
    public void OfTwoRecordsTheBetterOneStays()
    {
        byte[] saved = Write();
        (KirokuName[1], KirokuSuzi[1], KirokuName[0], KirokuSuzi[0]) = ("川の学校", 5, "川の学校", 4322);
        (KentikuLevel[2], KentikuRaikyaku[2], KentikuLevel[3], KentikuRaikyaku[3]) = (2, 100, 2, 100);
        (SenmonEnabled[SenmonMax - 1], SenmonEnabled[7]) = (0, 1);
        (MapFieldClear[1], MapFieldClear[0]) = (0, 1);
        SeifukuEnabled[0][10] = 0;
        MergeRecords(saved);
        Assert.Equal(("海の学校", 9876543210, "川の学校", 4322), (KirokuName[1], KirokuSuzi[1], KirokuName[0], KirokuSuzi[0]));
        Assert.Equal((5, 70000, 2, 100), (KentikuLevel[2], KentikuRaikyaku[2], KentikuLevel[3], KentikuRaikyaku[3]));
        Assert.Equal((1, 1), (SenmonEnabled[SenmonMax - 1], SenmonEnabled[7]));
        Assert.Equal((1, 1), (MapFieldClear[1], MapFieldClear[0]));
        Assert.Equal(1, SeifukuEnabled[0][10]);
    }

    [Fact]
    public void AStoredLevelAboveTheTablesIsCut()
    {
        KentikuLevel[2] = 6;
        byte[] stream = Write();
        KentikuLevel[2] = 1;
        Read(stream);
        Assert.Equal((5, 70000), (KentikuLevel[2], KentikuRaikyaku[2]));
    }

    [Fact]
    public void ALaterUniformLeavesTheRestOfAnOldStreamInItsPlace()
    {
        byte[] old = Write();
        sbyte[][] former = [.. SeifukuEnabled];
        try
        {
            (SeifukuEnabled[0], SeifukuEnabled[1]) = (new sbyte[12], new sbyte[12]);
            SenmonEnabled[SenmonMax - 1] = 0;
            Read(old);
            Assert.Equal((1, 1, 0), (SeifukuEnabled[0][10], SenmonEnabled[SenmonMax - 1], SeifukuEnabled[0][11]));

            SeifukuEnabled[1][11] = 1;
            byte[] later = Write();
            Assert.Equal(old, later[..old.Length]);
            SeifukuEnabled[1][11] = 0;
            Read(later);
            Assert.Equal((0, 1), (SeifukuEnabled[0][11], SeifukuEnabled[1][11]));
        }
        finally
        {
            (SeifukuEnabled[0], SeifukuEnabled[1]) = (former[0], former[1]);
        }
    }

    /// <summary>A stream that ends early, or names more combinations than there are, loads as far as it goes. What was read is saved
    /// before the tables are built: with such a number the game would end at every start.</summary>
    [Theory]
    [InlineData(0, "", 1, 20010)]
    [InlineData(32, "山の学校", 1, 20020)]
    [InlineData(72, "山の学校", 4321, 20020)]
    public void ADamagedStreamLoadsAsFarAsItGoes(int length, string name, long record, int progress)
    {
        LoggedErrors.Expect("deseroalize_sys");
        byte[] stream = Write();
        stream[75] = 33;
        (KirokuName[0], KirokuSuzi[0], KentikuLevel[2]) = ("", 1, 3);
        Read(length == 72 ? stream : stream[..length]);
        Assert.Equal((name, record, progress, 3), (KirokuName[0], KirokuSuzi[0], errorFunc_, KentikuLevel[2]));
        Assert.NotEmpty(Write());
    }

    [Theory]
    [InlineData(9876543210, 0)]
    [InlineData(9876543211, 1)]
    public void OnlyHigherFundsOfAGameUnderWayAreARecord(long funds, int gameClear)
    {
        (Shikin, GameClear) = (funds, gameClear);
        HiScoreSave();
        GameClear = 0;
        Assert.Equal(("海の学校", 1), (KirokuName[1], KirokuTouroku[1]));
    }

    /// <summary>Later builds of the tables keep these values.</summary>
    public void Dispose()
    {
        KirokuName[0] = KirokuName[1] = "なし";
        Array.Clear(KirokuSuzi);
        Array.Clear(SenmonEnabled);
        Array.Clear(KentikuLevel);
        Array.Clear(KentikuRaikyaku);
        Array.Clear(MapFieldClear);
        FreshTables.Build();
    }

    private static byte[] Write()
    {
        var stream = new ByteArrayOutputStream();
        Serialize_sys(stream);
        return stream.ToByteArray();
    }

    private static void Read(byte[] stream) => Deserialize_sys(new ByteArrayInputStream(stream));
}
