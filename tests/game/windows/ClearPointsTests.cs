using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

public sealed class ClearPointsTests : WindowStage
{
    [Fact]
    public void TheRecordAndTheMapsBestAreRaisedEachByItselfAndStored()
    {
        School();
        Each<(long Record, int MapBest, long NewRecord, int NewMapBest)>(
            [(4999, 0, 5000, 5000), (5000, 4000, 5000, 5000), (9000, 6000, 9000, 6000)], before =>
            {
                (KirokuName[0], KirokuSuzi[0], MapFieldClear[MapFieldIndex]) = ("なし", before.Record, before.MapBest);
                LeaveBothPages();
                bool isBroken = before.NewRecord > before.Record;
                Assert.Equal((1, isBroken), (GameClear, ReadTalk().StartsWith("おめでとう")));

                (KirokuSuzi[0], MapFieldClear[MapFieldIndex]) = (0, 0);
                Data.LoadSystem();
                Assert.Equal((before.NewRecord, before.NewMapBest), (KirokuSuzi[0], MapFieldClear[MapFieldIndex]));
                Assert.Equal(isBroken, KirokuName[0] == SchoolName);
            });
    }

    [Fact]
    public void AFullDiskIsReportedAndTheGameGoesOn()
    {
        School();
        Data.SaveSystem();
        FillDisk();
        LoggedErrors.Expect("no space");
        LeaveBothPages();
        Assert.Contains("セーブに失敗しました", Texts());

        Press("Return");
        Frames(4);
        Assert.Equal((WindowId.Conversation, 1), (ModeForm, GameClear));
    }

    private static void LeaveBothPages()
    {
        (ClearPointTotal, FormX, FormTime) = (5000, 0, 0);
        Open(WindowId.ClearPoints);
        for (int page = 0; page < 2; page++)
        {
            Press("Return");
            Assert.Equal((WindowId.ClearPoints, page, 0), (ModeForm, FormX, GameClear));
            Assert.Equal(45, Staging.PlayToEnd());
            Press("Return");
        }
    }
}
