using System.Linq;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.events;

public class EventTests : SchoolStage
{
    public EventTests()
    {
        NewSchool();
        SkipCeremony();
        Array.Clear(EventMode);
        ModeForm = WindowId.None;
    }

    private static string Talk => string.Concat(KaiwaLine);

    [Fact]
    public void EventsRunInSlotOrderAndOnlyInFrontOfTheCampus()
    {
        AddEvent(EventKind.Subsidy, EventFlag.FirstSubsidy, 0);
        AddEvent(EventKind.TermEnd, 1, 0);
        (long funds, KaiwaNextShikinMode, ModeMenu) = (Shikin, Ledger.Rewards, 1);
        DoEvent();
        Assert.Equal(WindowId.None, ModeForm);

        ModeMenu = 0;
        DoEvent();
        DoEvent();
        Assert.Equal((WindowId.Conversation, 1), (ModeForm, EventMax));
        Assert.Equal((funds, 500_000, Ledger.Other), (Shikin, KaiwaNextShikin, KaiwaNextShikinMode));

        Run(EventKind.SizeUp);
        Assert.Equal((2, EventAction.SizeUpTalk, 1), (SchoolStar, EventActionMode, EventMax));
        ModeForm = WindowId.None;
        DoEvent();
        Assert.Equal((WindowId.Event, 0), (ModeForm, EventMax));
        Assert.Equal((EventAction.FirstTermTalk, EventPicture.Summer), (EventActionMode, EventGraphic));

        Assert.Throws<IndexOutOfRangeException>(() => Run(EventKind.Invitation, 0, 999));
        Assert.All(EventMode, kind => Assert.Equal(EventKind.None, kind));
    }

    [Fact]
    public void LevelsAndRanksRiseOnceWhenDueAndNeverPastFive()
    {
        int shop = KentikuPointIndex[FacilityId.Shop];
        (sbyte Level, int Visits, int Rises)[] cases = [(1, 40, 1), (1, 180, 2), (4, 99999, 1)];
        foreach ((sbyte level, int visits, int rises) in cases)
        {
            (KentikuLevel[shop], KentikuRaikyaku[shop]) = (level, visits);
            int windows = Enumerable.Range(0, 3).Count(_ => Run(EventKind.FacilityLevelUp, shop) == WindowId.LevelUp);
            Assert.Equal((level + rises, rises), (KentikuLevel[shop], windows));
        }

        SchoolStar = 5;
        Assert.Equal((WindowId.None, 5), (Run(EventKind.SizeUp), SchoolStar));
    }

    [Fact]
    public void WhatWasResearchedCanBeBuilt()
    {
        KenkyuIndex = KentikuPointIndex[FacilityId.Theatre];
        (KentikuEnabled[KenkyuIndex], KentikuBillMax[KenkyuIndex]) = (ResearchState.Researchable, 0);
        Assert.Equal(WindowId.ResearchConfirm, Run(EventKind.ResearchDone));
        Assert.Equal((ResearchState.Buildable, 1), (KentikuEnabled[KenkyuIndex], KentikuBillMax[KenkyuIndex]));
    }

    [Fact]
    public void ATransferJoinsAClassOrIsRefusedWithOneTalkAYear()
    {
        Assert.Equal(WindowId.Event, Run(EventKind.TransferStudent, 0));
        int first = HumanIndex;
        Run(EventKind.TransferStudent, 0);
        Assert.Equal((first, HumanIndex), (EventCall[EventFlag.FirstTransferStudent], EventCall[EventFlag.NewestStudent]));

        Assert.Equal(WindowId.None, Run(EventKind.TransferStudent, 2));
        Assert.Equal((EventKind.DeputyHeadTalk, 1), (EventMode[1], EventMax));
        Run(EventKind.TransferStudent, 2);
        DoEvent();
        Assert.Equal(0, EventMax);
        Assert.Contains("3年生の教室を建設", Talk);
    }

    [Fact]
    public void ASchoolEventIsHeldByThosePresentOrElseClosed()
    {
        int chair = AddStudent();
        AddStudent();
        (ZyugyoZikkoIndex, HumanKigae[chair], HumanStatus[chair]) = (30, 2, PersonStatus.AtSchool);
        Run(EventKind.SchoolEvent, 1);
        Assert.Equal((TalkFollowUp.HoldSchoolEvent, 30), (KaiwaNextAction, EventCall[EventFlag.LastSchoolEvent]));
        Assert.Contains("2人中 1人", Talk);

        (KaiwaNextAction, HumanStatus[chair]) = (TalkFollowUp.None, PersonStatus.AtHome);
        Run(EventKind.SchoolEvent, 1);
        Assert.Equal((TalkFollowUp.None, -1, 0), (KaiwaNextAction, ZyugyoZikkoIndex, HumanKigae[chair]));
    }

    [Theory]
    [InlineData(1, Term.First, 40, 41, 42)]
    [InlineData(2, Term.First, 40, 41, 42, 43, 44)]
    [InlineData(1, Term.Second, 50, 51, 52)]
    public void TheSchoolChoosesAmongTheEventsOfTheTermForWhichItIsLargeEnough(sbyte sizeRank, sbyte term, params int[] events)
    {
        (SchoolStar, GakuenSeason) = (sizeRank, term);
        Assert.Equal(events, Enumerable.Range(0, ZyugyoMax).Where(SchoolEventDays.IsOffered).Select(slot => ZyugyoPoint[slot]));
    }

    /// <summary>The sweet potato party draws boys up to 80 and girls up to 180; the reading contest puts athletes off.</summary>
    [Fact]
    public void ASchoolEventChangesEachGroupOfApplicantsUpToItsLimit()
    {
        foreach (short[] group in SchoolNinki)
            Array.Fill(group, (short)100);

        Assert.Equal("0+ 0+ 00 00", Signs(43));
        Assert.Equal("00 ++ -- ++", Signs(44));
        Assert.Equal("00 00 00 00", Signs(null));
        Assert.Equal(WindowId.None, ModeForm);

        static string Signs(int? id)
        {
            ModeForm = WindowId.None;
            Array.ForEach(NinkiHenka, Array.Clear);
            ZyugyoIndex = id is { } known ? ZyugyoPointIndex[known] : -1;
            SchoolEventEffect.Show();
            return string.Join(' ', NinkiHenka[..4].Select(group => string.Concat(group.Select(d => "-0+"[Math.Sign(d) + 1]))));
        }
    }

    [Fact]
    public void ArticlesAndTalksHaveTheirEffects()
    {
        int gold = KentikuPointIndex[FacilityId.GoldStatue], statues = KentikuBillMax[gold];
        Rnd = Dice.Lowest;
        Run(EventKind.Newspaper, ArticleId.NewPlant);
        Assert.Equal((WindowId.Caption, WindowId.Newspaper), (ModeForm, ModeFormBack));
        Assert.All(NinkiHenka, group => Assert.Equal([0, 0], group));

        Run(EventKind.Newspaper, ArticleId.FirstSpot + SpotId.Ghost);
        Assert.Equal([[5, 12], [5, 12], [3, 7], [1, 4], [0, 0]], NinkiHenka);
        Assert.Contains("音楽室,理科室,焼却場が集まり『怪談ｽﾎﾟｯﾄ』", Talk);

        foreach ((sbyte before, sbyte after) in new (sbyte, sbyte)[] { (1, 2), (3, 3) })
        {
            KentikuEnabled[gold] = before;
            Run(EventKind.Newspaper, ArticleId.Anniversary5);
            Assert.Equal(after, KentikuEnabled[gold]);
        }

        Run(EventKind.Newspaper, ArticleId.Anniversary50);
        Run(EventKind.Newspaper, ArticleId.FixedGrant);
        Assert.Equal((statues + 5, 500_000, Ledger.Other), (KentikuBillMax[gold], NexsNextShikin, NexsNextShikinMode));

        int task = KadaiPointIndex[7], samurai = ZyuminPointIndex[152];
        Run(EventKind.DeputyHeadTalk, DeputyHeadTalkId.SubjectKit, task);
        Run(EventKind.PersonTalk, PersonTalkId.Application, samurai);
        Assert.Equal((TaskState.SetUp, 5), (KadaiEnabled[task], KadaiLevelMax[task]));
        Assert.Equal(ResidentState.Candidate, ZyuminEnabled[samurai]);
    }

    [Fact]
    public void TypedNamesAreShownAsTheyAreAndBreakNoPage()
    {
        SchoolName = "<1>/|\t<0>/\b";
        TimeDay = 61;
        Run(EventKind.EntranceCeremony);
        Assert.StartsWith("本日は、<1>／｜<0>／第 2年度の入学式です…", Talk);
        Assert.Equal("夢と希望に胸を膨らませた、", KaiwaLine[4]);
    }

    [Fact]
    public void OnlyTheFirstTaskIsSureToSucceed()
    {
        (HumanIndex, Rnd) = (AddStudent(), Dice.Highest);
        Array.Clear(ZyuminKamokuNow[HumanZyumin[HumanIndex]]);
        StartScene(SceneStart.Task, 2);
        Assert.Equal((WindowId.Scene, SceneKind.Task, 2, 1), (ModeForm, SceneMode, KadaiIndex, KadaiSuccessOK));
        StartScene(SceneStart.Task, 2);
        Assert.Equal((0, 2, 1), (KadaiSuccessOK, EventMonthCall[MonthFlag.TasksTried], EventCall[EventFlag.TasksPassed]));
    }

    [Fact]
    public void AReturnFromATripFindsAClearedStage()
    {
        int student = AddStudent();
        StartScene(SceneStart.Ceremony, GyouziPointIndex[CalendarId.Graduation]);
        Assert.Equal((1, Music.Graduation), (SceneKouchoLeft, SoundBGM));

        (HumanSceneUpTime[31][4], HumanSceneHuman[31], HumanPlusPara[student][5]) = (1, 1, 1);
        (SisterGoHuman, SisterGoIndex) = ((short)student, 4);
        Run(EventKind.TripReturn);
        Assert.Equal((student, 4, SceneKind.TripReturn), (HumanIndex, OfferIndex, SceneMode));
        Assert.Equal((0, 0, -1, 0), (SceneKouchoLeft, HumanSceneUpTime[31][4], HumanSceneHuman[31], HumanPlusPara[student][5]));
    }

    /// <summary>Closes the last window, runs the event and answers the window that it opened.</summary>
    private static int Run(int kind, int first = 0, int second = 0)
    {
        ModeForm = WindowId.None;
        AddEvent(kind, first, second);
        DoEvent();
        return ModeForm;
    }
}
