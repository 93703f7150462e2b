using System.Linq;
using form;
using surface;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>The newspaper, the results of exams with their rewards, and the budget.</summary>
public sealed class RecordWindowTests : WindowStage
{
    [Fact]
    public void OnlySelectClosesTheNewspaperFromItsLastPageAndItsGrantIsPaidOnce()
    {
        School();
        long funds = Shikin;
        (NexsNextShikin, NexsNextShikinMode) = (500000, Ledger.Other);
        Post("一/二/三");
        Keys("Left Right Return");
        Tap(120, 140);
        Assert.Equal((WindowId.Newspaper, 2, funds), (ModeForm, KaiwaPage, Shikin));

        TapArea(GameView.ID_DLGPAGE, Canvas.KEYID_SELECT);
        Assert.Equal((WindowId.None, funds + 500000), (ModeForm, Shikin));
        Post("一/二");
        Keys("Escape");
        Assert.Equal((WindowId.None, funds + 500000), (ModeForm, Shikin));
    }

    [Fact]
    public void AnArticleThatMovesApplicantsIsFollowedByTheNewsOfIt()
    {
        School();
        (int Boys, int Girls, int Picture, string Word)[] cases =
        [
            (3, -4, EventPicture.BadNews, "減少"), (3, -3, EventPicture.GoodNews, "増えて"),
            (60, 5, EventPicture.GoodNews, "増えて"), (60, 6, EventPicture.GoodNews, "大幅に"),
        ];
        foreach ((int Boys, int Girls, int Picture, string Word) one in cases)
        {
            (NinkiHenka[0][0], NinkiHenka[3][1]) = (one.Boys, one.Girls);
            Post("一");
            Keys("Return");
            Assert.Equal((WindowId.Event, one.Picture), (ModeForm, EventGraphic));
            Assert.StartsWith(one.Word, KaiwaLine[2]);
        }
    }

    [Fact]
    public void EqualScoresShareARankAndAMissedExamComesLastWithoutAScore()
    {
        School(students: 4);
        int[] students = FullSchool.Students;
        foreach ((int student, sbyte score) in students.Zip(new sbyte[] { -1, 94, 96, 94 }))
            Array.Fill(ZyuminTestTen[HumanZyumin[student]], score);
        Open(WindowId.TestResults);
        Keys("Right Down");

        Assert.Equal([students[2], students[1], students[3], students[0]], List.Take(ListMax));
        Assert.Equal(["1位", "2位", "4位"], Texts().Where(text => text.EndsWith('位')).Order());
        Assert.Contains("--点", Texts());
        Assert.Equal(0, FormY);

        Array.ForEach(students, DelHuman);
        Assert.Contains("--点", Texts());
        Keys("Return");
        Assert.Equal(WindowId.GradeHistory, ModeForm);
    }

    [Fact]
    public void ClicksLeadThroughTheResultsAndOnWhereKeysGoRound()
    {
        School();
        foreach (Action last in new Action[] { () => Tap(120, 140), () => TapArea(GameView.ID_DLGPAGE, Canvas.KEYID_SELECT) })
        {
            StatusX = 0;
            Open(WindowId.TestResults);
            Keys("Left Right");
            for (int page = 1; page <= 6; page++)
            {
                Tap(120, 140);
                Assert.Equal((WindowId.TestResults, page), (ModeForm, StatusX));
            }

            last();
            Assert.NotEqual(WindowId.TestResults, ModeForm);
            CloseAll();
        }
    }

    [Fact]
    public void EachExamPaysForItsAverageAndAtMostOnePrize()
    {
        School();
        (SchoolSeiseki[0], SchoolRank[0], SchoolRank[1]) = (347, 5, 5);
        foreach (int prize in new[] { 300000, 500000, 800000, 1000000, 2000000 })
        {
            ExamRewards.Pay();
            Assert.Equal((WindowId.Event, 340000 + prize, Ledger.Rewards), (ModeForm, EventNextShikin, EventNextShikinMode));
        }

        (short Average, short Rank, short Before, string Remark)[] withoutPrize =
            [(347, 5, 5, "前回から順調"), (347, 6, 5, "惜しくも"), (347, 151, 0, "この点数を"), (0, 200, 200, "参加できた")];
        foreach ((short Average, short Rank, short Before, string Remark) exam in withoutPrize)
        {
            (SchoolSeiseki[0], SchoolRank[0], SchoolRank[1]) = (exam.Average, exam.Rank, exam.Before);
            long funds = Shikin;
            Open(WindowId.GradeHistory);
            Keys("Escape");
            Assert.StartsWith(exam.Remark, ReadTalk());
            Assert.Equal(exam.Average / 10 * 10000, Shikin - funds);
        }
    }

    [Fact]
    public void TheChartIsReadByKeysAndByItsBars()
    {
        School();
        (SchoolSeiseki[3], SchoolRank[3]) = (210, 88);
        Open(WindowId.GradeHistory);
        Keys("Right");
        Assert.Equal(14, StatusX);
        TapArea(GameView.ID_NO, GameView.VALUE_STATUSX | 3);
        Assert.Superset(new HashSet<string> { "3回前", "210点", "88位" }, Texts().ToHashSet());
    }

    [Fact]
    public void WhoFailedTheCareerExamTakesOddJobsAndTheDonationFollowsWhatIsEarned()
    {
        School(students: 3);
        int[] students = FullSchool.Students;
        sbyte doctor = (sbyte)DreamPointIndex[CareerId.Doctor], oddJobs = (sbyte)DreamPointIndex[CareerId.OddJobs];
        (DreamNenpo[doctor], DreamNenpo[oddJobs], SchoolZenkaiGokakuPer) = (1210, 80, 50);
        Array.ForEach(students, student => HumanDream[student] = doctor);
        (HumanClass[students[0]], HumanGokakuDream[students[0]]) = (21, 1);
        (HumanClass[students[1]], HumanGokakuDream[students[1]]) = (22, -1);
        ScrollList.Fill(HumanMax, person => HumanGokakuDream[person] != 0);
        long funds = Shikin;
        Open(CareerExamWindow.Open);

        Keys("Return Escape");
        string talk = ReadTalk();
        Assert.Contains("1,290万円に達し、3%の38万円", talk);
        Assert.Contains("まあまあ", talk);
        Assert.DoesNotContain("パンフレット", talk);
        Assert.Equal([doctor, oddJobs, doctor], students.Select(student => HumanDream[student]));
        Assert.Equal((380000, WindowId.None), (Shikin - funds, ModeForm));
    }

    [Fact]
    public void TheBudgetAddsUpYenBeforeItRounds()
    {
        School();
        SyusiList[Ledger.Tuition][0] = [0, 129999, 0];
        SyusiList[Ledger.Other][0] = [0, 15000, 0];
        Open(BudgetWindow.Open);
        Assert.DoesNotContain("12万", Texts());
        Keys("Right");
        Assert.Superset(new HashSet<string> { "運営予算(月間) 2/3", "12万", "1万", "14万" }, Texts().ToHashSet());
    }

    private static void Post(string article)
    {
        NewsTitle = "見出し";
        AddKaiwa(article, WindowId.None, 0, 13, 6);
        Open(WindowId.Newspaper);
        Frames(ReadingFrames);
    }
}
