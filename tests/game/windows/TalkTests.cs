using System.Linq;
using form;
using main;
using online;
using surface;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>Conversations, what follows them, and the questions of the caption window.</summary>
public class TalkTests : WindowStage
{
    [Fact]
    public void SelectCompletesAPageThenTurnsItAndTheEndPaysOnce()
    {
        School();
        long funds = Shikin;
        (KenkyuPoint[1], KaiwaNextKenkyuMode, KaiwaNextKenkyu) = (995, 1, 10);
        (KaiwaNextShikin, KaiwaNextShikinMode) = (5000, Ledger.Rewards);
        Open(() => AddKaiwa(new string('あ', 14 * 4 + 1), WindowId.HighScore));

        Keys("Escape Return");
        Assert.Equal((0, 14 * 4), (KaiwaPage, KaiwaTime));
        Keys("Return");
        Assert.Equal((WindowId.Conversation, 1, funds), (ModeForm, KaiwaPage, Shikin));
        Keys("Return");
        Assert.Equal((WindowId.HighScore, funds + 5000, 999), (ModeForm, Shikin, KenkyuPoint[1]));

        KenkyuPoint[1] = 0;
        Talk(TalkFollowUp.None);
        Assert.Equal((funds + 5000, 0), (Shikin, KenkyuPoint[1]));
    }

    [Fact]
    public void AFollowUpTakesThePlaceOfTheReturnWindow()
    {
        (int FollowUp, int Window)[] cases =
        [
            (TalkFollowUp.None,              WindowId.HighScore),
            (TalkFollowUp.Ceremony,          WindowId.Scene),
            (TalkFollowUp.ExamRanking,       WindowId.GradeHistory),
            (TalkFollowUp.ChooseChair,       WindowId.Person),
            (TalkFollowUp.ChooseSchoolEvent, WindowId.SchoolEvent),
            (TalkFollowUp.HoldSchoolEvent,   WindowId.Scene),
            (TalkFollowUp.SchoolEventEffect, WindowId.Event),
            (TalkFollowUp.CareerHint,        WindowId.Conversation),
            (TalkFollowUp.Offer,             WindowId.Event),
        ];

        School();
        (ListMax, GakuenSeason) = (0, 0);
        ZyugyoIndex = ZyugyoZikkoIndex = ZyugyoPointIndex[40];
        ZyugyoZikkoHuman = HumanIndex = AddStudent();
        Each(cases, one =>
        {
            Talk(one.FollowUp, WindowId.HighScore);
            Assert.Equal((one.Window, TalkFollowUp.None), (ModeForm, KaiwaNextAction));
        });
    }

    [Fact]
    public void TheHintOnTransfersIsQueuedOnce()
    {
        School();
        Talk(TalkFollowUp.TransferHint, WindowId.HighScore);
        Talk(TalkFollowUp.TransferHint, WindowId.HighScore);
        Assert.Single(EventMode, EventKind.Tutorial);
        Assert.Equal(HelpTalkId.FirstTransfer, EventTemp[Array.IndexOf(EventMode, EventKind.Tutorial)]);
    }

    [Fact]
    public void TheAdvertWaitsForATalkThatEndsOnTheCampusAndWithoutAdvertsHoldsNothingUp()
    {
        School();
        KaiwaAdMob = 1;
        Talk(TalkFollowUp.None, WindowId.HighScore);
        Assert.Equal(1, KaiwaAdMob);
        Talk(TalkFollowUp.None);
        Assert.Equal((0, WindowId.None), (KaiwaAdMob, ModeForm));
    }

    [Fact]
    public void WithAdvertsTheGameWaitsForTheWorkerAndGoesOn()
    {
        School();
        GameDefines.ADMOBGOOLE_ENABLE = true;
        try
        {
            AdvertWindow.Open();
            Assert.Equal(WindowId.Advert, ModeForm);
            FramesUntil(static () => ModeForm == WindowId.None);
            Assert.Equal(1, Data.sysSave_.ints[AppData.SYSSAVEI_INTERSTITIAL]);
        }
        finally
        {
            GameDefines.ADMOBGOOLE_ENABLE = false;
        }
    }

    [Fact]
    public void ADismissedTeacherIsPaidOffEvenWithoutFunds()
    {
        School();
        int teacher = HumanIndex = Array.IndexOf(HumanSyurui, PersonKind.Teacher), salary = ZyuminKyuyo[HumanZyumin[teacher]];
        Shikin = 0;
        Open(() => CaptionWindow.Open(CaptionId.Dismiss, WindowId.HighScore));
        Keys("S Return");
        Assert.Equal((WindowId.HighScore, true), (ModeForm, People.IsTeacher(teacher)));

        Open(() => CaptionWindow.Open(CaptionId.Dismiss, WindowId.HighScore));
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_YESNOX | CaptionWindow.Yes);
        Assert.StartsWith("残念ですが", ReadTalk());
        Assert.Equal((WindowId.None, false, -salary), (ModeForm, People.IsTeacher(teacher), Shikin));
    }

    /// <summary>Each of these windows acts at the first press that it hears.</summary>
    [Fact]
    public void WhoPressesOnThroughATalkNeitherPaysNorSettlesAnythingBehindIt()
    {
        string[] windows = ["hiring", "teacher", "student-chair", "student-task", "career", "lessons", "school-events",
            "research-question", "event-offer", "exam", "grades", "career-exam"];
        School();
        Each(windows, name =>
        {
            WindowCase behind = WindowCases.All.Single(one => one.Name == name);
            Open(behind.Open);
            Open(() => AddKaiwa("…", behind.Window));
            while (ModeForm == WindowId.Conversation)
                Press("Return");
            Frames(6);
            Press("Return");
            Assert.Equal((name, behind.Window), (name, ModeForm));

            Frames(ReadingFrames);
            Press("Return");
            Assert.NotEqual((name, behind.Window), (name, ModeForm));
        });
    }

    private static void Talk(int followUp, int returnWindow = WindowId.None)
    {
        KaiwaNextAction = followUp;
        Open(() => AddKaiwa("…", returnWindow));
        ReadTalk();
    }
}
