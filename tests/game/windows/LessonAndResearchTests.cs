using form;
using surface;
using Xunit;
using static form.GameForm;
using static Tests.game.windows.Staging;

namespace Tests.game.windows;

/// <summary>The windows in which points and money are spent.</summary>
public sealed class LessonAndResearchTests : WindowStage
{
    [Fact]
    public void ALessonIsPaidPlayedAndComesBackToItsRow()
    {
        School();
        KenkyuPoint[ResearchKind.Sport] = 19;
        Open(() => LessonList(7));
        // The last page has two rows.
        Keys("Up Left");
        Assert.Equal((WindowId.SpecialLesson, 1, 1), (ModeForm, StatusX, StatusY));

        Keys("Down Up Return");
        Assert.Equal("体育ﾎﾟｲﾝﾄが足りません…", ReadTalk());
        (KenkyuPoint[ResearchKind.Sport], EventCall[EventFlag.DaysSinceSpecialLesson]) = (20, 9);
        int average = Marks.ClassAverage(BillIndex);
        Press("Return");
        Assert.Equal((WindowId.Scene, "社会の小ﾃｽﾄ", average), (ModeForm, ZyugyoName[ZyugyoIndex], ZyugyoZenkaiKamoku));
        Assert.Equal((0, 0), (KenkyuPoint[ResearchKind.Sport], EventCall[EventFlag.DaysSinceSpecialLesson]));

        PlayToEnd();
        Press("Return");
        Assert.Equal((WindowId.SpecialLesson, 1, 1), (ModeForm, StatusX, StatusY));
        Assert.True(Marks.ClassAverage(BillIndex) > average);
    }

    [Fact]
    public void AResearchIsRefusedOrAskedForThenPaidOnceAndMakesTheNextDearer()
    {
        School();
        int gym = KentikuPointIndex[FacilityId.Gym];
        (KentikuShort[gym][0], KentikuShort[gym][1], KentikuShort[gym][2]) = (30, 0, 12);
        (KenkyuPoint[0], KenkyuPoint[1], KenkyuPoint[2]) = (29, 7, 11);
        ScrollList.Fill(KentikuMax, facilitySlot => facilitySlot == gym);
        Open(WindowId.Research);
        Press("Return");
        Assert.Contains("体育ﾎﾟｲﾝﾄが足りません", ReadTalk());

        (KenkyuPoint[0], KenkyuPoint[2]) = (30, 13);
        Keys("Return Right Return");
        Assert.Equal((WindowId.Research, 30, 0), (ModeForm, KenkyuPoint[0], KenkyuNow));

        TapArea(GameView.ID_SLIST, GameView.VALUE_SELECT);
        if (ModeForm == WindowId.Research)
            TapArea(GameView.ID_SLIST, GameView.VALUE_SELECT);
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_YESNOX);
        Assert.Equal([0, 7, 1], KenkyuPoint[..3]);
        Assert.Equal((WindowId.None, gym, 1, 1600), (ModeForm, KenkyuIndex, KenkyuNow, KenkyuMax));

        Open(() => Event(EventKind.ResearchDone));
        Frames(ReadingFrames);
        Press("Escape");
        Assert.Equal((WindowId.None, 33), (ModeForm, KenkyuCost(gym, 0)));
    }

    [Fact]
    public void AChallengeIsRefusedForTheFirstReasonThatHolds()
    {
        School();
        Each<(sbyte Passed, sbyte Level, int Teachers, int Students, string Words, int Next)>(
        [
            (2, 5, 0, 0, "既に今月は2回", WindowId.Subjects),
            (1, 5, 0, 0, "既に極めて",    WindowId.Subjects),
            (1, 4, 0, 0, "教員がおらず",  WindowId.Subjects),
            (1, 4, 1, 0, "生徒が一人も",  WindowId.None),
            (1, 4, 1, 2, "次の画面では",  WindowId.Person),
        ], school =>
        {
            (List[0], ListMax, FormY, StatusY) = (1, 1, 0, 0);
            Open(WindowId.Subjects);
            (EventMonthCall[MonthFlag.TasksPassed], KadaiLevelNow[1]) = (school.Passed, school.Level);
            SchoolHumanMax = [school.Students, school.Teachers];
            Press("Return");
            Assert.Contains(school.Words, ReadTalk());
            Assert.Equal((school.Next, 1), (ModeForm, KadaiIndex));
        });

        Keys("Escape Return");
        Assert.Equal(WindowId.Person, ModeForm);
    }

    [Fact]
    public void ASchoolEventNeedsItsMoneyButIsNotPaidBeforeItHasAChair()
    {
        School();
        ScrollList.Fill(ZyugyoMax, static row => ZyugyoSyurui[row] == 1);
        Shikin = ZyugyoHiyou[List[0]];
        Open(WindowId.SchoolEvent);
        Keys("Down Return");
        Assert.Equal("お金が足りません…", ReadTalk());

        Keys("Escape Return Up Return");
        Assert.Contains("委員長は一ヶ月かけて", ReadTalk());
        Assert.Equal((WindowId.Person, List[0], ZyugyoHiyou[List[0]]), (ModeForm, ZyugyoIndex, Shikin));
        Keys("Escape Return");
        Assert.Contains("誰を選びますか", ReadTalk());
    }

    [Fact]
    public void ATeacherGetsPointsByTwosUpToAHundredAndIsAskedAboutTheRest()
    {
        School();
        short[] scores = ZyuminKamokuNow[HumanZyumin[Teacher]];
        (scores[0], scores[1]) = (97, 50);
        Open(() => TeacherPoints(6));
        Keys("Right Right Right Down Left Right Right");
        Assert.Equal((3, 3, 0), (SenseiUpPoint[0], SenseiUpPoint[1], SenseiUpMax));

        TapArea(GameView.ID_PREV, GameView.VALUE_SELECT | 1);
        Keys("Return Return");
        Assert.Equal((WindowId.Caption, CaptionId.LeavePoints), (ModeForm, ModeCaption));
        Press("Return");
        TapArea(GameView.ID_NEXT, GameView.VALUE_SELECT | 1);
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT | 5);
        Assert.Equal((WindowId.Conversation, 100, 53), (ModeForm, scores[0], scores[1]));
    }
}
