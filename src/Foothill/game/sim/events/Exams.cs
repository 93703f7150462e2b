using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The national exam of each term, and the exam that decides the careers of the third year.</summary>
internal static class Exams
{
    /// <summary>Also the rank of a school of which nobody took part.</summary>
    public const int LastRank = 200;

    private const int Subjects = 5;

    /// <summary>The row of SchoolKamokuTest behind the subjects.</summary>
    private const int TotalRow = Subjects;

    /// <summary>Marks every student, at school or not, by its present scores, and gives the school its place in the country.
    /// </summary>
    public static void GiveResults()
    {
        Array.Copy(SchoolSeiseki, 0, SchoolSeiseki, 1, SchoolSeiseki.Length - 1);
        Array.Copy(SchoolRank, 0, SchoolRank, 1, SchoolRank.Length - 1);

        Span<int> sums = stackalloc int[Subjects + 1];
        (int students, int absent) = MarkPapers(sums);
        for (int row = 0; row < sums.Length; row++)
        {
            SchoolKamokuTest[row][1] = SchoolKamokuTest[row][0];
            SchoolKamokuTest[row][0] = (short)(sums[row] / Math.Max(students, 1));
            Print($"試験 {row} 合計 {sums[row]} {students}人 平均 {SchoolKamokuTest[row][0]}");
        }

        SchoolSeiseki[0] = SchoolKamokuTest[TotalRow][0];
        SchoolRank[0] = (short)(students == 0 ? LastRank : NationalRank(SchoolSeiseki[0]));

        StatusX = StatusY = FormX = FormY = 0;
        AnnounceResults(absent > 0);
    }

    /// <summary>Stores the ranks, in all and by subject, of the students who came to school. Equal scores share a rank, and the
    /// next one skips the shared places.</summary>
    public static void RankStudents()
    {
        ListMax = 0;
        for (int person = 0; person < HumanMax; person++)
        {
            if (People.IsStudent(person) && HumanStatus[person] >= PersonStatus.Commuting)
                List[ListMax++] = person;
        }

        Span<int> ranked = List.AsSpan(0, ListMax);
        for (int column = 0; column <= Subjects; column++)
        {
            foreach (int student in ranked)
            {
                sbyte rank = 1;
                foreach (int rival in ranked)
                {
                    if (Score(rival, column) > Score(student, column))
                        rank++;
                }

                ZyuminZenkaiZyuni[HumanZyumin[student]][column] = rank;
            }
        }
    }

    public static void ReportRank()
    {
        StatusX = StatusY = ModeFormBack = 0;
        SchoolZenkaiRank = SchoolRank[0];
        SchoolMaxRank = Math.Min(SchoolMaxRank, SchoolRank[0]);

        int average = SchoolSeiseki[0], before = SchoolSeiseki[1];
        if (average < 1)
        {
            ModeForm = WindowId.GradeHistory;
            return;
        }

        string trend = (average - before) switch
        {
            _ when before == 0 => LT("全国での成績順位は…/"),
            0 => LT("前回とちょうど同じ点数で、わが校の全国順位は…/"),
            > 0 => LT("前回から <0>点増えて、わが校の全国順位は…/", average - before),
            < 0 => LT("前回から <0>点減ってしまい、わが校の全国順位は…/", before - average),
        };
        string report = LT("校内の合計平均点は <0>点でした。", average) + trend + LT("<0>位だったようです!!", SchoolRank[0]);
        AddKaiwa(report, WindowId.GradeHistory);
    }

    /// <summary>Decides for each student of the third year whether it reaches its goal, and leaves them in List for the scene.
    /// </summary>
    public static void HoldCareerExam()
    {
        DreamGokakuMax = 0;
        foreach (int student in Ceremonies.ListLeavers())
        {
            if (HumanRndm100[student] == 0)
                HumanRndm100[student] = Rndm(100);
            int chance = CallHuamnDreamPer(student, HumanDream[student], 1);
            bool hasPassed = HumanRndm100[student] < PassMark(chance);
            HumanGokakuDream[student] = hasPassed ? CareerOutcome.Passed : CareerOutcome.Failed;
            if (hasPassed)
                DreamGokakuMax++;
            Print($"{People.NameOf(student)} {DreamName[HumanDream[student]]} {chance} {HumanRndm100[student]} {hasPassed}");
        }

        DreamOB.CopyTo(DreamTempOB, 0);
        SchoolZenkaiGokakuPer = DreamGokakuMax * 100 / Math.Max(ListMax, 1);
        if (ListMax == 0)
            return;
        Ceremonies.Introduce(CalendarId.CareerExam, LT(
            "本日は 3年生の就職試験がありました!!/学園生活の集大成ともいえる行事で、わたし達もドキドキしてしまいます。/"
            + "そろそろ職員室に報告に来ると思うのですが…/…/あ、生徒達が戻って来ました!!はたしてどんな結果でしょうか…"));
    }

    /// <summary>Those in List who failed the career exam take odd jobs.</summary>
    public static void SettleForOddJobs()
    {
        foreach (int student in List.AsSpan(0, ListMax))
        {
            if (HumanGokakuDream[student] == CareerOutcome.Failed)
                HumanDream[student] = (sbyte)DreamPointIndex[CareerId.OddJobs];
        }
    }

    private static (int Students, int Absent) MarkPapers(Span<int> sums)
    {
        int students = 0, absent = 0;
        for (int person = 0; person < HumanMax; person++)
        {
            if (!People.IsStudent(person))
                continue;
            students++;
            if (HumanStatus[person] <= PersonStatus.AtHome)
                absent++;
            for (int subject = 0; subject < Subjects; subject++)
            {
                int score = CallKamokuNow(HumanZyumin[person], subject);
                ZyuminTestTen[HumanZyumin[person]][subject] = (sbyte)score;
                sums[subject] += score;
                sums[TotalRow] += score;
            }
        }

        return (students, absent);
    }

    private static int NationalRank(int average) => average switch
    {
        >= 490 => 1,
        >= 480 => 1 + Rndm(2),
        >= 460 => 2 + Rndm(3),
        >= 440 => 4 + Rndm(5),
        >= 420 => 6 + Rndm(6),
        >= 400 => 10 + Rndm(420 - average),
        >= 360 => 25 + (400 - average) * 25 / 40,
        >= 320 => 50 + (360 - average) * 50 / 40,
        >= 250 => 100 + (320 - average) * 40 / 70,
        >= 160 => 140 + (250 - average) * 40 / 90,
        >= 120 => 180 + (160 - average) / 4,
        _ => 190 + Rndm(11),
    };

    private static void AnnounceResults(bool wasAnyoneAbsent)
    {
        if (SchoolSeiseki[0] < 1)
        {
            Speech.ByDeputyHead(LT(
                "先日は全国共通試験がありましたが、わが校では参加者がいませんでした…"), TalkFollowUp.ExamRanking);
            return;
        }

        string text = GakuenSeason switch
        {
            Term.First or Term.Second => LT("この前行われた全国共通試験の結果が集計されました。"),
            Term.Third => LT("この前行われた今年度最後の全国共通試験の結果が集計されました。"),
            _ => "",
        };
        if (wasAnyoneAbsent)
            text += LT("/なお登校してない生徒は、日ごろの学力を基準に計測されています。");
        AddKaiwa(text, WindowId.TestResults);
    }

    /// <summary>Column 0 is the total, the subjects follow.</summary>
    private static int Score(int student, int column)
    {
        sbyte[] scores = ZyuminTestTen[HumanZyumin[student]];
        return column > 0 ? scores[column - 1] : scores[0] + scores[1] + scores[2] + scores[3] + scores[4];
    }

    /// <summary>The luck, 0 to 99, below which a student passes. Good chances are better than they look.</summary>
    private static int PassMark(int chance) => chance switch
    {
        >= 100 => 100,
        >= 95 => 99,
        >= 90 => 95,
        >= 85 => 91,
        _ => chance,
    };
}
