using static form.GameForm;

namespace form;

/// <summary>When the newspaper has reason to print each article, and whom it is about. Articles that are missing here are
/// queued by the rule that they report on.</summary>
internal static class Newsworthy
{
    /// <summary>A year's income of a rich and of a very rich graduate, in ten thousands of yen.</summary>
    private const int Rich = 1000, VeryRich = 2000;

    private static int NewestStudent => EventCall[EventFlag.NewestStudent];

    private static int FirstTransferStudent => EventCall[EventFlag.FirstTransferStudent];

    private static int Classrooms =>
        KaishaPListMax[FacilityId.FirstYearRoom] + KaishaPListMax[FacilityId.SecondYearRoom]
        + KaishaPListMax[FacilityId.ThirdYearRoom];

    public static bool IsDue(int article) => article switch
    {
        ArticleId.SpringSpecial => Today.Month == Today.April && Today.Week == Today.ThirdWeek,
        ArticleId.FirstTransfer => EventCall[EventFlag.TransferCame] == 1 && HumanEnabled[FirstTransferStudent] >= 1,
        ArticleId.ExamsAhead => Today.Month == Today.June && Today.Week == Today.ThirdWeek,
        ArticleId.PrincipalsRoom => KaishaPListMax[FacilityId.PrincipalsRoom] >= 1,
        ArticleId.MoreGates => MayBuildMore(FacilityId.GateAlongX) || MayBuildMore(FacilityId.GateAlongY),
        ArticleId.NewPlant => EventCall[EventFlag.FirstSeed] == 1,
        ArticleId.TeacherShortage => Classrooms - 2 >= Standing.Teachers,

        ArticleId.Score200 => BestStudent().Total >= 200,
        ArticleId.Score300 => BestStudent().Total >= 300,
        ArticleId.Score400 => BestStudent().Total >= 400,
        ArticleId.Score450 => BestStudent().Total >= 450,
        ArticleId.Score500 => BestStudent().Total >= 500,

        ArticleId.Anniversary5 => Today.Year >= 5,
        ArticleId.Anniversary8 => Today.Year >= 8,
        ArticleId.Anniversary15 => Today.Year >= 15,
        ArticleId.Anniversary30 => Today.Year >= 30,
        ArticleId.Anniversary50 => Today.Year >= 50,

        >= ArticleId.FirstSpot and <= ArticleId.LastSpot => Standing.HasSpot(article - ArticleId.FirstSpot),

        ArticleId.TenStudents => Standing.Students >= 10 && People.IsStudent(NewestStudent),
        ArticleId.TwentyStudents => Standing.Students >= 20 && People.IsStudent(NewestStudent),
        ArticleId.FirstSchoolEvent => EventCall[EventFlag.LastSchoolEvent] is >= 0 and var held && ZyugyoSyurui[held] is 1 or 2,
        ArticleId.TuitionUp => EventCall[EventFlag.TasksPassed] >= 1,
        ArticleId.TryTasks => TimeDay >= 65,
        ArticleId.TasksNeglected => TimeDay >= 113 && Every(20, EventFlag.DaysSinceTask) && Standing.TaskLevelsLeft >= 1,

        ArticleId.SpecialLessonsNeglected => TimeDay >= 168 && Every(23, EventFlag.DaysSinceSpecialLesson),

        ArticleId.CareerExamAhead => TimeDay >= 148,
        ArticleId.RichGraduate => CareerPaying(Rich) >= 0,
        ArticleId.VeryRichGraduate => CareerPaying(VeryRich) >= 0,
        ArticleId.SchoolKeepsGrowing => SchoolStar >= 3,
        ArticleId.HowToGrow => SchoolStar <= 2 && TimeDay >= 82,
        ArticleId.FixedGrant => TimeDay >= 38,

        ArticleId.FewFacilitiesAtRank2 => SchoolStar == 2 && Standing.FacilityKinds <= 3,
        ArticleId.FewFacilitiesAtRank3 => SchoolStar == 3 && Standing.FacilityKinds <= 6,
        ArticleId.FewFacilitiesAtRank4 => SchoolStar == 4 && Standing.FacilityKinds <= 8,
        ArticleId.FewFacilitiesAtRank5 => SchoolStar == 5 && Standing.FacilityKinds <= 10,

        ArticleId.AuraChance => TimeDay >= 35,
        ArticleId.TransfersHesitate => NewsTalk[ArticleId.TeacherShortage] == 1 && EventCall[EventFlag.LackOfTeachers] == 1,
        _ => false,
    };

    /// <summary>The person or the career that an article names.</summary>
    public static int SubjectOf(int article) => article switch
    {
        ArticleId.FirstTransfer => FirstTransferStudent,
        >= ArticleId.Score200 and <= ArticleId.Score500 => BestStudent().Person,
        ArticleId.TenStudents or ArticleId.TwentyStudents => NewestStudent,
        ArticleId.RichGraduate => CareerPaying(Rich),
        ArticleId.VeryRichGraduate => CareerPaying(VeryRich),
        _ => 0,
    };

    private static bool MayBuildMore(int facilityId) =>
        KaishaPListMax[facilityId] < KentikuBillMax[KentikuPointIndex[facilityId]];

    private static bool Every(int days, int counter) => EventCall[counter] >= days && EventCall[counter] % days == 0;

    /// <summary>By the last exam; of equals the first.</summary>
    private static (int Person, int Total) BestStudent()
    {
        (int Person, int Total) best = (0, 0);
        for (int person = 0; person < HumanMax; person++)
        {
            if (!People.IsStudent(person))
                continue;
            int total = 0;
            foreach (sbyte score in ZyuminTestTen[HumanZyumin[person]])
                total += score;
            if (total > best.Total)
                best = (person, total);
        }

        return best;
    }

    /// <summary>The last career in which a graduate earns that much; -1 none.</summary>
    private static int CareerPaying(int income)
    {
        int career = DreamMax - 1;
        while (career >= 0 && (DreamEnabled[career] < 1 || DreamOB[career] < 1 || DreamNenpo[career] < income))
            career--;
        return career;
    }
}
