using System.Linq;
using form;
using Tests.game.sim;
using Xunit;
using static form.GameForm;
using static Tests.game.windows.Staging;

namespace Tests.game.windows;

public sealed class SceneTests : WindowStage
{
    [Fact]
    public void EverySceneLastsItsTimeAndLeadsOnToItsWindow()
    {
        School();
        Each<(Action Start, int Frames, int Next)>(
        [
            (() => Ceremony(CalendarId.EntranceCeremony),      151, WindowId.Conversation),
            (() => Ceremony(CalendarId.Graduation),    171, WindowId.Conversation),
            (() => Ceremony(CalendarId.TripDeparture),  86, WindowId.None),
            (() => Ceremony(CalendarId.TripReturn),    126, WindowId.Conversation),
            (() => Ceremony(CalendarId.CareerExam),     75, WindowId.CareerExam),  // nobody is in the third year
            (CareerExam,                               297, WindowId.CareerExam),
            (() => Lesson(1),                          129, WindowId.SpecialLesson),
            (() => Lesson(2),                          129, WindowId.SpecialLesson),
            (() => Task(),                             139, WindowId.Event),
            (() => SchoolEvent(40),                    136, WindowId.Conversation),
            (() => Lesson(0),                            1, WindowId.SpecialLesson),
            (() => Ceremony(16),                         1, WindowId.None),
            (() => StartScene(SceneStart.Challenge, 0),  1, WindowId.None),
        ], scene =>
        {
            scene.Start();
            Assert.Equal(scene.Frames, PlayToEnd());
            Open(WindowId.Scene);
            Press("Return");
            Assert.Equal((scene.Next, 0), (ModeForm, FormUnload));
        });
    }

    [Fact]
    public void ARunningSceneCanNotBeSkipped()
    {
        School();
        Open(() => Ceremony(CalendarId.Graduation));
        Keys("Return Escape S");
        Tap(120, 140);
        Assert.Equal((WindowId.Scene, 2), (ModeForm, Students.Length));
    }

    /// <summary>Elsewhere the second of two quick clicks, which now meets another window, would mean nothing.</summary>
    [Fact]
    public void QuickClicksLeadFromASceneThroughItsTalk()
    {
        School();
        Ceremony(CalendarId.Graduation);
        PlayToEnd();
        Open(WindowId.Scene);
        Tap(120, 140);
        AddKaiwa(new string('あ', 14 * 4), WindowId.None);
        Tap(120, 140);
        Assert.Equal((WindowId.Conversation, 14 * 4), (ModeForm, KaiwaTime));
    }

    [Fact]
    public void GraduatesLeaveWhenTheirSceneIsClosedAndItIsToldWhatTheyGave()
    {
        School();
        int trees = KentikuPointIndex[FacilityId.CherryTree], limit = KentikuBillMax[trees] = 10;
        Each([50, 49], passed =>
        {
            short[] scores = ZyuminKamokuNow[HumanZyumin[Students[0]]];
            (scores[0], SchoolZenkaiGokakuPer) = (100, passed);
            PlayAndClose(() => Ceremony(CalendarId.Graduation));

            Assert.Empty(Students);
            Assert.Equal(85, scores[0]);
            Assert.Equal((passed == 50, passed == 50), (KentikuBillMax[trees] > limit, Said.Contains("桜の木")));
        });
    }

    [Fact]
    public void LuckSetsTheFeeOfATripButSparesAPoorSchool()
    {
        School();
        Each<(sbyte Luck, long Funds, int Fee, string Words)>(
        [
            ( 3, 600000,  60000, "寝過ごして"),
            ( 7, 600000,  60000, "出番を間違え"),
            ( 5, 599999, 240000, "二倍"),
            (22, 600000, 240000, "二倍"),
            (23, 600000, 120000, "受け取ってきました"),
        ], trip =>
        {
            (SisterGoRndm100, Shikin, OfferIndex) = (trip.Luck, trip.Funds, 3);
            PlayAndClose(() => Ceremony(CalendarId.TripReturn));

            Assert.Equal((trip.Fee, Ledger.Other), (KaiwaNextShikin, KaiwaNextShikinMode));
            Assert.Contains(trip.Words, Said);
            Assert.Equal(3, HumanData[Students[0]][PersonData.LastOffer]);
        });
    }

    [Fact]
    public void OnlyThoseWhoPassedCountForTheirCareer()
    {
        School();
        CareerExam();
        PlayToEnd();
        Assert.Equal(1, DreamTempOB[HumanDream[Students[0]]]);
    }

    /// <summary>The dice: what the lesson draws, with the student's mood before the aura's lot.</summary>
    [Fact]
    public void AStudentSaysHowMuchItHasLearned()
    {
        School(students: 1);
        Each<(short Score, sbyte Aura, int[] Dice, int Phrase)>(
        [
            (30, 0, [1, 1, 0, 1],  Phrase.Easy),
            (30, 0, [1, 0, 50, 1], Phrase.Wow),
            (30, 0, [0, 1, 0, 0],  Phrase.Aha),
            (31, 0, [3, 49],       Phrase.HeaveHo),
            (40, 0, [0, 66],       Phrase.Difficult),
            (99, 0, [3, 50],       Phrase.Nodding),
            (30, 6, [1, 0, 0],     Phrase.AuraOn),
        ], turn =>
        {
            int student = Students[0];
            (ZyuminKamokuNow[HumanZyumin[student]][0], HumanFireNow[student]) = (turn.Score, turn.Aura);
            EventCall[EventFlag.AuraUnlocked] = 1;
            Lesson(3);
            Play(1);
            Rnd = Dice.Of(turn.Dice);
            PlayToEnd();
            Assert.Equal(turn.Phrase, HumanSceneFukiIndex[1]);
        });
    }

    [Fact]
    public void AStudentWhoIsAwayLeavesItsDeskEmpty()
    {
        School();
        HumanData[Students[0]][PersonData.WeeksAway] = 1;
        Lesson(1);
        Play(1);
        Assert.Equal((2, Students[1], 1210), (HumanSceneMax, HumanSceneHuman[1], HumanSceneX[1]));
    }

    /// <summary>The ball games bring points for sport. The dice: remark, kind, then the points.</summary>
    [Fact]
    public void ASchoolEventBringsItsPointsAndEndsThePreparationsWhenItIsClosed()
    {
        School(students: 1);
        SchoolEvent(42);
        KenkyuPoint[ResearchKind.Sport] = 10;
        Play(1);
        Rnd = Dice.Of(0, 0, 9, 1, 0);
        PlayToEnd();
        Assert.Equal((22, 10), (ZyugyoUpKenkyu[ResearchKind.Sport], KenkyuPoint[ResearchKind.Sport]));

        SceneScript.Current.Close();
        Assert.Equal((32, 0), (KenkyuPoint[ResearchKind.Sport], HumanKigae[Students[0]]));
        Assert.Equal((-1, TalkFollowUp.SchoolEventEffect), (ZyugyoZikkoIndex, KaiwaNextAction));
    }

    [Fact]
    public void APassedTaskRaisesLevelAndTuitionAndSpendsTheAura()
    {
        School();
        Each<(int Passed, int Level, int Picture)>([(1, 2, EventPicture.GoodNews), (0, 1, EventPicture.BadNews)], task =>
        {
            HumanFireNow[Students[0]] = 9;
            PlayAndClose(() =>
            {
                Task();
                KadaiSuccessOK = task.Passed;
            });

            Assert.Equal((task.Level, task.Picture, 0), (KadaiLevelNow[0], EventGraphic, HumanFireNow[Students[0]]));
            Assert.Contains("ﾉｰﾄの取り方", Said);
            Assert.Equal(task.Passed == 1, MessageText.Where((_, i) => MessageTime[i] > 0).Contains("毎月の合計授業料が 4,000円ｱｯﾌﾟ!!"));
        });
    }

    [Fact]
    public void AFullStageTakesNoMoreWalkers()
    {
        School();
        Ceremony(CalendarId.EntranceCeremony);
        Array.Fill(List, Students[0], 0, ListMax = 40);
        Play(1);
        Assert.Equal(32, HumanSceneMax);
    }

    private static void PlayAndClose(Action start)
    {
        start();
        PlayToEnd();
        SceneScript.Current.Close();
    }
}
