using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.clock;

/// <summary>What counts down by itself, and what the soft keys say.</summary>
public class TimerTests : ClockRules
{
    [Theory]
    [InlineData(WindowId.None, 0, CursorMode.Free, 59, 59, 2)]
    [InlineData(WindowId.None, 0, CursorMode.Following, 59, 59, 1)]
    [InlineData(WindowId.Person, 0, CursorMode.Free, 60, 59, 1)]
    [InlineData(WindowId.None, 1, CursorMode.Free, 60, 60, 1)]
    public void NoticesWaitForWhatCoversThem(int window, int menu, int cursor, int ticker, int box, int report)
    {
        AddMessage(0, 0, "a");
        AddTargetBox("b");
        (ModeForm, ModeMenu, PointerMode, ReportTime) = (window, menu, cursor, 1);
        Timers.CountDown();
        Assert.Equal((ticker, box, report), (MessageTime[0], TargetBoxTime, ReportTime));
    }

    [Theory]
    [InlineData(1, 34, 1, 34)]
    [InlineData(1, 35, 2, 0)]
    [InlineData(5, 50, 5, 50)]
    public void AFullTraitRisesWhenItsBalloonEnds(int level, int points, int levelAfter, int pointsAfter)
    {
        int student = AddStudent(), resident = HumanZyumin[student];
        (ZyuminSeikakuLevel[resident][2], ZyuminSeikakuNow[resident][2]) = ((sbyte)level, (short)points);
        CallFuki(BalloonLine.Trait, 12, 1, 0, HumanObjec[student]);
        for (int tick = 0; tick < 39; tick++)
        {
            Assert.Equal(level, ZyuminSeikakuLevel[resident][2]);
            Timers.RunBalloons();
        }

        Assert.Equal((levelAfter, pointsAfter), (ZyuminSeikakuLevel[resident][2], ZyuminSeikakuNow[resident][2]));
        Assert.True(Objects.IsSilent(HumanObjec[student], BalloonLine.Trait));
    }

    [Theory]
    [InlineData(0, ExamState.None, new[] { 0 }, Phrase.GoodMorning)]
    [InlineData(3, ExamState.None, new[] { 0, 33 }, Phrase.Freezing)]
    [InlineData(1, ExamState.None, new[] { 0, 34 }, Phrase.GoodMorning)]
    [InlineData(1, ExamState.Sitting, new[] { 0 }, Phrase.DoMyBest)]
    public void AStudentInViewChattersWhileTheMorningHasBalloons(int season, int exam, int[] draws, int phrase)
    {
        int student = AddStudent(), figure = HumanObjec[student];
        (HumanStatus[student], GameSeason, GakuenMonth[0], GakuenFukiTalk[0]) = (PersonStatus.Commuting, season, exam, 1);
        (CameraX, CameraY) = (ObjecX[figure] + 1000, ObjecY[figure] - 100);
        Timers.RunBalloons();

        CameraX -= 1100;
        Rnd = Dice.Of(draws);
        Timers.RunBalloons();
        Timers.RunBalloons();
        Assert.Equal(phrase, ObjecFukidasiIndex[figure][BalloonLine.Phrase]);
    }

    [Theory]
    [InlineData(WindowId.None, 0, CursorMode.Free, 0, "セーブ|メニュー")]
    [InlineData(WindowId.None, 0, CursorMode.Building, 0, "|戻る")]
    [InlineData(WindowId.None, 0, CursorMode.Building, 1, "|中止")]
    [InlineData(WindowId.None, 1, CursorMode.Free, 0, "ｻｲﾄ|戻る")]
    [InlineData(WindowId.Conversation, 0, CursorMode.Free, 0, "|")]
    [InlineData(WindowId.Caption, 0, CursorMode.Free, 149, "|戻る")]
    [InlineData(WindowId.Caption, 1, CursorMode.Free, 150, "|")]
    [InlineData(WindowId.Person, 0, CursorMode.Free, 0, "追跡|戻る")]
    [InlineData(WindowId.Person, 0, CursorMode.Free, 1, "|")]
    [InlineData(WindowId.Person, 0, CursorMode.Free, 3, "|戻る")]
    [InlineData(WindowId.Build, 0, CursorMode.Free, 1, "詳細|戻る")]
    [InlineData(WindowId.TestResults, 0, CursorMode.Free, 0, "|閉じる")]
    [InlineData(WindowId.FacilityDetails, 0, CursorMode.Free, FacilityId.Library, "説明|戻る")]
    [InlineData(WindowId.FacilityDetails, 0, CursorMode.Free, FacilityId.StaffRoom, "|戻る")]
    public void SoftKeysSayWhatTheyDo(int window, int menu, int cursor, int detail, string captions)
    {
        (ModeForm, ModeMenu, PointerMode) = (window, menu, cursor);
        KentikuStep = FormX = ModeCaption = detail;
        KentikuIndex = KentikuPointIndex[detail % KentikuPointIndex.Length];
        SoftKeyChange();
        Assert.Equal(captions, SoftLabelTemp1 + "|" + SoftLabelTemp2);
    }
}
