using form;
using surface;
using Tests.game.sim;
using Xunit;
using static form.GameForm;
using static Tests.game.windows.Staging;

namespace Tests.game.windows;

public sealed class EventWindowTests : WindowStage
{
    [Fact]
    public void APageTurnsOnlyOnceItWasSeenAndTheLastPaysOnce()
    {
        School();
        long funds = Shikin;
        EventNextShikin = 5000;
        Open(() => EventWindow.Open("一/二", EventPicture.GoodNews, EventAction.None));
        Press("Return");
        Assert.Equal(0, KaiwaPage);

        GoOn();
        Press("Return");
        Assert.Equal((WindowId.Event, 1, funds), (ModeForm, KaiwaPage, Shikin));
        GoOn();
        Assert.Equal((WindowId.None, funds + 5000, 0), (ModeForm, Shikin, EventNextShikin));
    }

    [Fact]
    public void EachActionLeadsToItsSequel()
    {
        School();
        Each<(int Action, Action Before, int Next, string Words)>(
        [
            (EventAction.DogCaught,     () => EventSuccess = 1,  WindowId.Conversation,  "被害がなくて"),
            (EventAction.DogCaught,     () => EventSuccess = 0,  WindowId.Conversation,  "次回は被害を"),
            (EventAction.ShowTransfer,  () => HumanIndex = Students[1], WindowId.Person, ""),
            (EventAction.FirstTermTalk, () => { },               WindowId.Conversation,  "無事に一学期"),
            (EventAction.FirstTermTalk, () => HelpTalk[HelpTalkId.FirstTermOver] = 1, WindowId.Event, "知らせ"),
            (EventAction.SizeUpTalk,    () => SchoolStar = 2,    WindowId.Conversation,  "規模が拡大"),
            (EventAction.SizeUpTalk,    () => SchoolStar = 5,    WindowId.Conversation,  "名門学園"),
            (EventAction.TeacherPoints, () => HumanIndex = Teacher, WindowId.TeacherPoints, ""),
        ], sequel =>
        {
            sequel.Before();
            Open(() => EventWindow.Open("知らせ", EventPicture.GoodNews, sequel.Action));
            GoOn();
            Assert.Equal((sequel.Next, EventAction.None), (ModeForm, EventActionMode));
            Assert.Contains(sequel.Words, Said);
        });
    }

    [Fact]
    public void AFailedTaskIsExcusedAndItsPointsComeWithTheLastWord()
    {
        School();
        Each<(sbyte Tried, int[] Dice, int Points)>([(1, [0, 5, 1], 15), (4, [0], 0)], failure =>
        {
            EventMonthCall[MonthFlag.TasksTried] = failure.Tried;
            (KenkyuPoint[ResearchKind.Science], KadaiSuccessOK, Rnd) = (41, 0, Dice.Of(failure.Dice));
            Open(() => TaskReport.Give(Students[0], course: 1));
            Assert.Equal(41, KenkyuPoint[ResearchKind.Science]);

            Assert.Equal(failure.Points > 0, ReadTalk().Contains("理系の研究ポイント"));
            Assert.Equal(41 + failure.Points, KenkyuPoint[ResearchKind.Science]);
        });
    }

    [Fact]
    public void AnAcceptedInvitationSendsTheStudentOffAndADeclinedOneOnlyDelaysTheNext()
    {
        School();
        int student = Students[0];
        Open(() => Offer(11));
        Rnd = Dice.Highest;
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_EVENTYESNO | 1);
        Assert.Contains("お断り", ReadTalk());
        Assert.Equal((7, 0, -1), (EventCall[EventFlag.DaysSinceInvitation], SisterGoDayNow, EventYesNo));

        Open(() => Offer(11));
        Keys("Left Right Return");
        ReadTalk();
        Assert.Equal((WindowId.Scene, SceneKind.TripDeparture), (ModeForm, SceneMode));
        Assert.Equal((1, 7, 11, student, 99), (SisterGoDayNow, SisterGoDayMax, SisterGoIndex, SisterGoHuman, SisterGoRndm100));
        Assert.Equal((7, -7), (HumanData[student][PersonData.WeeksAway], EventCall[EventFlag.DaysSinceInvitation]));
    }

    [Fact]
    public void AChangeOfApplicantsIsPlayedBeforeTheTalkAndKeptInRange()
    {
        School();
        (SchoolNinki[0][0], SchoolNinki[3][1], NinkiHenka[0][0], NinkiHenka[3][1]) = (990, 4, 30, -12);
        Open(() => EventWindow.Open("知らせ", EventPicture.GoodNews, EventAction.DogCaught));
        GoOn();
        Play(58 - FormTime);
        Press("Return");
        Assert.Equal((WindowId.ApplicantChange, 990), (ModeForm, SchoolNinki[0][0]));

        Frames(2);
        Press("Return");
        Assert.Equal((WindowId.Conversation, 999, 0), (ModeForm, SchoolNinki[0][0], SchoolNinki[3][1]));
        Assert.Equal((0, 0), (NinkiHenka[0][0], NinkiHenka[3][1]));
    }

    [Fact]
    public void TheCameraFollowsTheDogAndItsBiteSendsTheStudentToHospital()
    {
        School();
        var school = new GameState();
        Open(() => Event(EventKind.StrayDog));
        Press("Return");
        Assert.Equal(WindowId.StrayDog, ModeForm);
        Frames(70);
        Tap(120, 140);
        Assert.Equal((WindowId.None, CursorMode.Following, EventAnimaIndex), (ModeForm, PointerMode, PointerHuman));

        CloseAll();
        school.Restore();
        Open(() => DogMeeting(friendly: false));
        Frames(135);
        Press("Return");
        Assert.Equal((WindowId.Event, EventAction.DogCaught, EventPicture.BadNews), (ModeForm, EventActionMode, EventGraphic));
        Assert.Equal(2, HumanData[EventTargetHuman][PersonData.WeeksAway]);
    }

    /// <summary>Selects once the page has been shown for long enough.</summary>
    private static void GoOn()
    {
        Frames(17);
        Press("Return");
    }
}
