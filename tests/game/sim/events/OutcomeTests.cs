using System.Linq;
using form;
using Tests.game.sim.growth;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.events;

/// <summary>Chances, rankings and scores, and the events that need no picture or sound.</summary>
public class OutcomeTests : Visitors
{
    private static string Talk => string.Concat(KaiwaLine);

    /// <summary>The task asks for one trait and one subject; the student has level 3 and 60 points.</summary>
    [Theory]
    [InlineData(0, 0, 0, 10)]
    [InlineData(0, 0, 1, 15)]
    [InlineData(3, 60, 0, 91)]
    [InlineData(4, 71, 0, 45)]
    [InlineData(4, 72, 1, 44)]
    [InlineData(2, 30, 0, 100)]
    public void TheChanceOfATaskFollowsLevelScoreAndAura(short level, short score, sbyte aura, int chance)
    {
        int student = Scoring(60);
        (KadaiLevelNow[0], HumanFireNow[student]) = (1, aura);
        (KadaiUpPara[0][2], KadaiKamoku[0][2]) = ([0, level, 0, 5], [0, 0, score, 0, 0]);
        Assert.Equal(chance, CallHuamnKadaiPer(student, 0));
    }

    /// <summary>The third-rate university asks for a total of 250; a nurse for 300, sociability 4 and 60 in science.</summary>
    [Theory]
    [InlineData(CareerId.OddJobs, 0, 100, 100)]
    [InlineData(CareerId.ThirdRateUniversity, 50, 80, 80)]
    [InlineData(CareerId.ThirdRateUniversity, 80, 99, 100)]
    [InlineData(CareerId.ThirdRateUniversity, 25, 30, 18)]
    [InlineData(CareerId.ThirdRateUniversity, 14, 8, 5)]
    [InlineData(CareerId.ThirdRateUniversity, 5, 0, 0)]
    [InlineData(CareerId.Nurse, 60, 83, 83)]
    public void TheChanceOfACareerFollowsTheScoresOfTheLastExam(int careerId, short score, int shown, int inExam)
    {
        int student = Scoring(score), career = DreamPointIndex[careerId];
        Assert.Equal((shown, inExam), (CallHuamnDreamPer(student, career, 0), CallHuamnDreamPer(student, career, 1)));

        // The last exam counts before what was learnt since.
        Array.Fill(ZyuminTestTen[HumanZyumin[student]], (sbyte)score);
        Array.Fill(ZyuminKamokuNow[HumanZyumin[student]], (short)100);
        Assert.Equal(shown, CallHuamnDreamPer(student, career, 0));
    }

    /// <summary>The scores give chances of 30 and 28 percent.</summary>
    [Theory]
    [InlineData(25, true)]
    [InlineData(24, false)]
    public void AStudentIsTalkedIntoACareerWithAFairChance(short score, bool isTalkedInto)
    {
        int student = Scoring(score), career = DreamPointIndex[CareerId.ThirdRateUniversity];
        Assert.Equal(isTalkedInto, CareerSearch.TakesAdvice(student, career));
        HumanDream[student] = (sbyte)career;
        Assert.True(CareerSearch.TakesAdvice(student, career));
    }

    [Fact]
    public void ApplicantsChangeWithinLimitsAndByChanceBoysFirst()
    {
        (SchoolNinki[2][0], SchoolNinki[2][1], SchoolNinki[3][1]) = (50, 49, 20);
        var dice = Dice.Of(3, 0, 4, 2, 0, 1, 0, 1, 2);
        Rnd = dice;
        CallNinkiUp(12, -11, 0, 0, 11, 0, 0, 0, 5, 5, 50, 50, -10, -3, 0, 20);
        Assert.Equal([[19, -13], [12, 0], [0, 6], [-9, 0], [0, 0]], NinkiHenka);
        Assert.Equal([4, 6, 5, 3, 3, 4, 6, 5, 3], dice.Asked);
    }

    [Fact]
    public void EachGroupHasBetweenNoneAnd999Applicants()
    {
        (SchoolNinki[0][0], SchoolNinki[3][1]) = (990, 5);
        (NinkiHenka[0][0], NinkiHenka[3][1]) = (20, -9);
        Popularity.TrimChange();
        Popularity.ApplyChange();
        Assert.Equal((999, 0, false), (SchoolNinki[0][0], SchoolNinki[3][1], Popularity.IsChangePending));
    }

    /// <summary>The dice fall high.</summary>
    [Theory]
    [InlineData(98, 1)]
    [InlineData(97, 2)]
    [InlineData(88, 8)]
    [InlineData(80, 29)]
    [InlineData(79, 28)]
    [InlineData(50, 140)]
    [InlineData(24, 190)]
    [InlineData(23, 200)]
    public void TheAverageTotalGivesTheNationalRank(short score, int rank)
    {
        int absent = Scoring((short)(score - 2));
        HumanStatus[Scoring((short)(score + 2))] = PersonStatus.AtSchool;
        (SchoolSeiseki[0], SchoolRank[0], SchoolKamokuTest[4][0]) = (77, 66, 55);
        Run(EventKind.ExamResult);

        Assert.Equal([5 * score, 77, rank, 66], [SchoolSeiseki[0], SchoolSeiseki[1], SchoolRank[0], SchoolRank[1]]);
        Assert.Equal([score, 55], SchoolKamokuTest[4]);
        Assert.Equal((score - 2, WindowId.TestResults), (ZyuminTestTen[HumanZyumin[absent]][0], KaiwaMoforiForm));
        Assert.Contains("登校してない生徒", Talk);
    }

    [Fact]
    public void AnExamWithoutStudentsComesLastAndGoesStraightToTheHistory()
    {
        SchoolMaxRank = 20;
        Run(EventKind.ExamResult);
        Assert.Equal((200, TalkFollowUp.ExamRanking), (SchoolRank[0], KaiwaNextAction));
        CallSikenNext();
        Assert.Equal((WindowId.GradeHistory, 200, 20), (ModeForm, SchoolZenkaiRank, SchoolMaxRank));
    }

    [Fact]
    public void EqualScoresShareARankAndTheAbsentGetNone()
    {
        int[] students = [.. new short[] { 50, 60, 40, 50, 99 }.Select(Scoring)];
        Array.Fill(HumanStatus, PersonStatus.GoneHome, 0, 4);
        ZyuminKamokuNow[HumanZyumin[students[2]]][0] = 61;
        (SchoolSeiseki[0], SchoolMaxRank) = (325, 200);
        Run(EventKind.ExamResult);
        CallSikenNext();

        Assert.Equal([2, 1, 4, 2, 0], students.Select(student => (int)ZyuminZenkaiZyuni[HumanZyumin[student]][0]));
        Assert.Equal([3, 2, 1, 3, 0], students.Select(student => (int)ZyuminZenkaiZyuni[HumanZyumin[student]][1]));
        Assert.Equal("校内の合計平均点は 303点でした。前回から 22点減ってしまい、わが校の全国順位は…109位だったようです!!", Talk);
        Assert.Equal((109, WindowId.GradeHistory), (SchoolMaxRank, KaiwaMoforiForm));
    }

    /// <summary>The chances are 80, 87, 90, 97 and 100 percent. Where the career also asks for a level in sport, the student has more.
    /// </summary>
    [Theory]
    [InlineData(50, 0, 79, 1)]
    [InlineData(50, 0, 80, -1)]
    [InlineData(45, 2, 90, 1)]
    [InlineData(45, 2, 91, -1)]
    [InlineData(53, 0, 94, 1)]
    [InlineData(53, 0, 95, -1)]
    [InlineData(53, 2, 98, 1)]
    [InlineData(53, 2, 99, -1)]
    [InlineData(55, 0, 99, 1)]
    [InlineData(50, 0, 0, -1)]
    public void TheLuckOfTheYearDecidesTheCareerExam(short score, sbyte level, int luck, int result)
    {
        DreamHakkenPara[DreamPointIndex[CareerId.ThirdRateUniversity]][Trait.Sport] = level;
        int younger = Student(), drifter = Leaver(CareerId.None), student = Leaver(CareerId.ThirdRateUniversity, score);
        HumanRndm100[student] = luck;
        Run(EventKind.CareerExam);

        Assert.Equal((0, 1, result), (HumanGokakuDream[younger], HumanGokakuDream[drifter], HumanGokakuDream[student]));
        Assert.Equal([drifter, student], List[..ListMax]);
        Assert.Equal((result > 0 ? 100 : 50, TalkFollowUp.Ceremony), (SchoolZenkaiGokakuPer, KaiwaNextAction));
    }

    [Fact]
    public void WhoFailsTheCareerExamTakesOddJobsAndTheYearDonatesPartOfItsIncome()
    {
        Student();
        int passed = Leaver(CareerId.Nurse), failed = Leaver(CareerId.Nurse);
        (HumanGokakuDream[passed], HumanGokakuDream[failed]) = (CareerOutcome.Passed, CareerOutcome.Failed);
        (List[0], List[1], ListMax) = (passed, failed, 2);
        (DreamNenpo[DreamPointIndex[CareerId.Nurse]], DreamNenpo[DreamPointIndex[CareerId.OddJobs]]) = (1000, 200);

        Exams.SettleForOddJobs();
        Assert.Equal((CareerId.Nurse, CareerId.OddJobs), (DreamPoint[HumanDream[passed]], DreamPoint[HumanDream[failed]]));
        Assert.Equal((1200, 36), ExamRewards.PayForCareers());
        Assert.Equal(360_000, KaiwaNextShikin);
    }

    [Theory]
    [InlineData(CareerId.None, CareerId.ThirdRateClerk)]
    [InlineData(CareerId.ThirdRateUniversity, CareerId.ThirdRateClerk, 1)]
    [InlineData(CareerId.SecondRateUniversity, CareerId.FirstRateClerk, 2)]
    [InlineData(CareerId.FirstRateUniversity, CareerId.TradingHouse, 2)]
    [InlineData(CareerId.WorldUniversity, CareerId.TradingHouse, 2)]
    [InlineData(CareerId.WorldUniversity, CareerId.UnitedNations, 3)]
    [InlineData(CareerId.Nurse, CareerId.Nurse)]
    public void GraduatesGoOnToAJob(int careerId, int jobId, params int[] draws)
    {
        Student();
        int student = Leaver(careerId);
        Rnd = Dice.Of(draws);
        Run(EventKind.Graduation);
        Assert.Equal(jobId, DreamPoint[ZyuminZikkaDream[HumanZyumin[student]]]);
        int career = HumanDream[student];
        Assert.Equal((1, 1, HumanZyumin[student]), (SchoolSotugyoMax, DreamOB[career], DreamZyumin[career]));
        Assert.Equal((GyouziPointIndex[CalendarId.Graduation], true), (GyouziIndex, People.IsStudent(student)));
    }

    [Theory]
    [InlineData(50, 10, 12)]
    [InlineData(49, 10, 10)]
    [InlineData(100, 49, 50)]
    [InlineData(100, 50, 50)]
    public void GraduatesLeaveWithLowerScoresAndAGoodYearGivesCherryTrees(int passed, sbyte before, sbyte after)
    {
        int student = Leaver(CareerId.Nurse), trees = KentikuPointIndex[FacilityId.CherryTree];
        short[] scores = ZyuminKamokuNow[HumanZyumin[student]];
        (scores[0], scores[1], SchoolZenkaiGokakuPer, KentikuBillMax[trees]) = (100, 5, passed, before);

        Graduates.SendOff(student);
        Assert.Equal((85, 5, false), (scores[0], scores[1], People.IsStudent(student)));
        Assert.Equal((after > before, after), (Graduates.TryGiveCherryTrees(), KentikuBillMax[trees]));
    }

    [Theory]
    [InlineData(13, 3, 8, 2)]
    [InlineData(61, 0, 8, 0)]
    [InlineData(61, 2, 8, 2)]
    [InlineData(61, 3, 7, 3)]
    [InlineData(109, 3, 5, 3)]
    [InlineData(157, 3, 5, 4)]
    [InlineData(400, 3, 8, 5)]
    public void TheEntranceCeremonyEnrolsByYearPlacesAndStaff(int week, int teachers, sbyte places, int newcomers)
    {
        Place(FacilityId.FirstYearRoom, 10, 10);
        Place(FacilityId.FirstYearRoom, 14, 10);
        (TimeDay, SchoolHumanMax[1], SchoolSeitoMax[0]) = (week, teachers, places);
        Run(EventKind.EntranceCeremony);
        Assert.Equal((newcomers, newcomers > 0), (ListMax, KaiwaNextAction == TalkFollowUp.Ceremony));
    }

    [Theory]
    [InlineData(-5_000_000, 0)]
    [InlineData(30_000_000, 30_000)]
    [InlineData(35_000_000, 31_000)]
    public void TheFinalScoreCountsThisSchoolAlone(long funds, int points)
    {
        Array.Clear(KadaiEnabled);
        Array.Clear(KentikuEnabled);
        Array.Clear(DreamEnabled);
        Array.ForEach(SchoolNinki, Array.Clear);
        (KadaiEnabled[1], KadaiLevelNow[1], SchoolNinki[3][1], SchoolNinki[4][0]) = (TaskState.SetUp, 4, 70, 999);
        KentikuEnabled[KentikuPointIndex[FacilityId.Lawn]] = KentikuEnabled[KentikuPointIndex[FacilityId.Woods]] = 3;
        foreach (int careerId in new[] { CareerId.None, CareerId.FirstRateClerk, CareerId.Teacher, CareerId.Doctor })
            (DreamEnabled[DreamPointIndex[careerId]], DreamOB[DreamPointIndex[careerId]]) = (CareerState.Known, 3);
        (SchoolKamokuTest[0][0], SchoolKamokuTest[5][0], SenmonPointList[2]) = (50, 50, 6);
        (Shikin, ClearPointTotal) = (funds, 12345);

        Run(EventKind.GameEnd);
        Assert.Equal([points, 4000, 700, 1000, 4000, 6000, 9000, 10000, 5000, 0], ClearPoint);
        Assert.Equal((points + 39700, WindowId.ClearPoints), (ClearPointTotal, KaiwaMoforiForm));
    }

    [Fact]
    public void OnlyMoreClearPointsThanEverTakeTheRecord()
    {
        KirokuSuzi[0] = 5000;
        foreach ((int points, bool isRecord) in new[] { (5000, false), (5001, true), (4000, false) })
        {
            ClearPointTotal = points;
            Assert.Equal(isRecord, FinalScore.EnterRecords());
        }

        Assert.Equal((5001, 5001), (KirokuSuzi[0], MapFieldClear[MapFieldIndex]));
    }

    [Theory]
    [InlineData(24, 1, TalkFollowUp.ChooseSchoolEvent)]
    [InlineData(23, 1, TalkFollowUp.None)]
    [InlineData(24, 0, TalkFollowUp.None)]
    public void ASchoolChoosesAnEventUnlessItIsNewOrHasNoStudents(int week, int students, int followUp)
    {
        (TimeDay, SchoolHumanMax[0]) = (week, students);
        Run(EventKind.SchoolEvent);
        Assert.Equal(followUp, KaiwaNextAction);
    }

    [Theory]
    [InlineData(FacilityId.Library, "教員が文系と理系の研究ﾎﾟｲﾝﾄを発見する場合があります。"
        + "生徒の能力は、態度が高くなる傾向があり、運動が下がってしまう傾向があるようです。")]
    [InlineData(FacilityId.BronzeStatue, "才能と社交が高くなる傾向があります。そしてオーラが発生しやすいようです。")]
    [InlineData(FacilityId.ConvenienceStore, "生徒の能力は、態度が下がってしまう傾向があるようです。")]
    [InlineData(FacilityId.Woods, "0個あり、教員が発見する研究ﾎﾟｲﾝﾄは無いようです…生徒の能力は、特に変化が無いようです…")]
    [InlineData(FacilityId.CowHut, "0個あり、周囲の環境によって収穫される商品の価格が変わるようです。")]
    public void TheDeputyHeadExplainsAType(int facilityId, string ending)
    {
        (KentikuIndex, ModeForm) = (KentikuPointIndex[facilityId], WindowId.FacilityDetails);
        CallKentikuSetumei(0);
        Assert.EndsWith(ending, Talk);
        Assert.Equal(WindowId.FacilityDetails, KaiwaMoforiForm);
    }

    [Fact]
    public void TrainingStopsAtAHundred()
    {
        ZyuminIndex = HumanZyumin[HumanIndex = Scoring(95)];
        (SenseiUpPoint[0], SenseiUpPoint[3]) = (10, 2);
        CallEndPointUp();
        Assert.Equal([100, 95, 95, 97, 95], ZyuminKamokuNow[ZyuminIndex]);
    }

    private static void Run(int kind)
    {
        AddEvent(kind, 0, 0);
        DoEvent();
    }

    private static int Scoring(short score)
    {
        int student = Student();
        Array.Fill(ZyuminKamokuNow[HumanZyumin[student]], score);
        return student;
    }

    private static int Leaver(int careerId, short score = 50)
    {
        int student = Scoring(score);
        (HumanClass[student], HumanDream[student]) = (21, (sbyte)DreamPointIndex[careerId]);
        return student;
    }
}
