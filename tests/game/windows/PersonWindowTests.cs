using System.Linq;
using form;
using surface;
using Tests.game.sim;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>The cards of students and teachers, and what is decided on them.</summary>
public sealed class PersonWindowTests : WindowStage
{
    [Fact]
    public void AStudentsPagesEndWithTheLastFriendAlsoWhenTheNextStudentHasFewer()
    {
        School();
        FullSchool.Flourish();
        int[] students = FullSchool.Students;
        Array.Clear(HumanFriend[students[1]]);
        Roster.Of(People.IsStudent);
        Open(() => PersonWindow.Open(students[0]));

        Keys("Down Down Down Down");
        Assert.Equal(3, FormY);
        Assert.Contains(ZyuminName[HumanZyumin[students[^1]]], Texts());

        TapArea(GameView.ID_DLGPAGE, Canvas.KEYID_RIGHT);
        Assert.Equal((students[1], 2), (HumanIndex, FormY));
        Assert.Contains("友達はいません", Texts());
    }

    [Fact]
    public void DraggingTheScrollBarTurnsAStudentsPagesAndTheButtonOfThePageStillActs()
    {
        School();
        Open(ListWindow.OpenStudents);
        Keys("Return");
        TouchComponent bar = View.GetComponentId(GameView.ID_VSCROLLBAR)!;
        (int x, int top) = (bar.paintX + 2, bar.paintY);
        foreach ((int y, int page) in new[] { (5, 0), (100, 2), (53, 1), (5, 0) })
        {
            Hold(x, top + y);
            Frames(2);
            Assert.Equal((WindowId.Person, page), (ModeForm, FormY));
        }

        Release();

        HelpTalk[HelpTalkId.CareerChange] = 1;
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT);
        Assert.Equal(WindowId.CareerChange, ModeForm);
    }

    [Fact]
    public void AClickOnTheScrollBarsTrackTurnsOnePageTowardsIt()
    {
        School();
        Open(ListWindow.OpenStudents);
        Keys("Return");
        TouchComponent bar = View.GetComponentId(GameView.ID_VSCROLLBAR)!;
        (int x, int top) = (bar.paintX + 2, bar.paintY);
        foreach ((int y, int page) in new[] { (40, 1), (53, 1), (100, 2), (5, 1), (5, 0) })
        {
            Tap(x, top + y);
            Frames(2);
            Assert.Equal((WindowId.Person, page), (ModeForm, FormY));
        }
    }

    [Fact]
    public void GoingToTheClassroomEndsFollowing()
    {
        School();
        int student = FullSchool.Students[1];
        Open(ListWindow.OpenStudents);
        Keys("Down Return A");
        Assert.Equal((WindowId.None, CursorMode.Following, student), (ModeForm, PointerMode, PointerHuman));
        Assert.Equal(1, EventCall[EventFlag.TimesFollowed]);

        Open(ListWindow.OpenStudents);
        Keys("Return Down");
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT | 1);
        Assert.Equal((WindowId.None, CursorMode.Free, HumanHome[student]), (ModeForm, PointerMode, BillIndex));
    }

    [Fact]
    public void ATransferStudentCanOnlyBeAcceptedAndTheDonationComesWithTheLastWord()
    {
        School();
        (Shikin, SchoolName, HelpTalk[HelpTalkId.FirstTransfer]) = (-500000, "a/b|<1>", 1);
        int student = FullSchool.Students[1];
        Open(() => PersonWindow.OpenTransfer(student));
        Frames(ReadingFrames);
        Keys("S A Down");
        Assert.Equal((WindowId.Person, 0), (ModeForm, FormY));

        Rnd = Dice.Lowest;
        Tap(120, 140);
        long withFee = Shikin;
        Assert.Equal(3 * SchoolGessya() - 500000, withFee);
        Assert.Contains("憧れのa／b｜<1>に", ReadTalk());
        Assert.Equal(DreamNenpo[ZyuminZikkaDream[HumanZyumin[student]]] / 50 * 10000, Shikin - withFee);
    }

    [Fact]
    public void OnlyAStudentAtSchoolChairsAnEvent()
    {
        School();
        int student = FullSchool.Students[0], schoolEvent = ZyugyoIndex = ZyugyoPointIndex[49];
        long funds = Shikin;
        Open(PersonWindow.OpenChairChoice);
        Keys("Return");
        Assert.Contains("登校していません", ReadTalk());

        HumanStatus[student] = PersonStatus.AtSchool;
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT);
        Assert.StartsWith("初の", ReadTalk());
        Assert.Equal((schoolEvent, student, 1), (ZyugyoZikkoIndex, ZyugyoZikkoHuman, ZyugyoKaisai[schoolEvent]));
        Assert.Equal((ZyugyoKigae[schoolEvent], funds - ZyugyoHiyou[schoolEvent]), (HumanKigae[student], Shikin));
    }

    [Fact]
    public void ATaskCostsItsFeeToTheYen()
    {
        School();
        (KadaiIndex, KadaiLevelNow[0], KadaiUpGessya[0][0], Shikin) = (0, 2, 40000, 59999);
        Open(PersonWindow.OpenChallengerChoice);
        Keys("Right Return");
        Assert.Equal("お金が足りません…", ReadTalk());

        Shikin++;
        Keys("Down Down Return");
        Assert.Equal((WindowId.Person, 0, 60000L), (ModeForm, FormY, Shikin));
        Keys("Return");
        Assert.Equal((WindowId.Scene, SceneKind.Task, 0L, FullSchool.Students[1]), (ModeForm, SceneMode, Shikin, HumanIndex));
    }

    [Fact]
    public void ATeacherLevelsUpForResearchPointsUntilTheTop()
    {
        School();
        int resident = HumanZyumin[FullSchool.Teacher];
        (ZyuminSeikakuLevel[resident][0], KenkyuPoint[1], KenkyuPoint[2]) = (3, 49, 54);
        Open(ListWindow.OpenTeachers);
        Keys("Return Down Up Return");
        Assert.Contains("体育ﾎﾟｲﾝﾄが足りません", ReadTalk());

        (KenkyuPoint[1], KenkyuPoint[2]) = (50, 60);
        Keys("Return");
        Assert.Equal((WindowId.Event, EventAction.TeacherPoints), (ModeForm, EventActionMode));
        Assert.Equal((4, 0, 5), (ZyuminSeikakuLevel[resident][0], KenkyuPoint[1], KenkyuPoint[2]));

        ZyuminSeikakuLevel[resident][0] = 5;
        Open(WindowId.Person);
        Keys("Return");
        Assert.Contains("既に最大", ReadTalk());
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT | 1);
        Assert.Equal((WindowId.Caption, CaptionId.Dismiss, 1), (ModeForm, ModeCaption, YesNoX));
    }

    [Fact]
    public void CareerAdviceChangesOnlyToAGoalThatTheStudentDares()
    {
        School();
        Array.Fill(DreamEnabled, CareerState.Known, 0, DreamMax);
        int student = FullSchool.Students[1], president = HumanDream[student] = (sbyte)DreamPointIndex[CareerId.President];
        Open(ListWindow.OpenStudents);
        Keys("Down Return Return");
        Assert.StartsWith("この画面では", ReadTalk());
        Assert.Equal((WindowId.CareerChange, president, 5), (ModeForm, ScrollList.Entry, StatusY));

        Keys("Up");
        Assert.True(CareerList.ChanceOf(student, ScrollList.Entry) < 30);
        Keys("Return");
        Assert.Contains("自信がありません", ReadTalk());
        Assert.Equal((WindowId.CareerChange, president), (ModeForm, HumanDream[student]));

        (FormY, StatusY) = (0, 0);
        Keys("Return");
        Assert.StartsWith("えっ、フリーター", ReadTalk());
        Assert.Equal((WindowId.Person, student, CareerId.OddJobs), (ModeForm, HumanIndex, DreamPoint[HumanDream[student]]));

        Keys("Escape");
        Assert.Equal((WindowId.List, student), (ModeForm, ScrollList.Entry));
        Assert.Equal(FullSchool.Students, List.Take(ListMax));

        HumanGokakuDream[student] = 1;
        Keys("Right Return");
        Assert.Contains("既にフリーターに確定", ReadTalk());
        Assert.Equal((WindowId.List, 1), (ModeForm, FormX));
    }
}
