using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>Brings out an issue of the newspaper: its article, and what that does to the school. The change of applicants and the
/// money wait until the paper is put down.</summary>
internal static class Newspaper
{
    private const int LettersInLine = 13, LinesOnPage = 6;

    private static readonly int[] Statues =
        [FacilityId.BronzeStatue, FacilityId.GoldStatue, FacilityId.MascotStatue, FacilityId.GoldMascotStatue];

    /// <summary><paramref name="subject"/> is the person whom the article names, or the slot of a career.</summary>
    public static void Publish(int articleId, int subject)
    {
        HumanIndex = subject;
        if ((uint)subject < HumanZyumin.Length)
            ZyuminIndex = HumanZyumin[subject];

        Article article = Articles.Write(articleId, subject);
        NewsTitle = article.Title;
        if (PopularityChange(articleId) is { } change)
            Popularity.Change(change);
        TakeEffect(articleId);

        AddKaiwa(article.Body, WindowId.None, 0, LettersInLine, LinesOnPage);
        (ModeForm, ModeCaption, ModeFormBack) = (WindowId.Caption, CaptionId.Newspaper, WindowId.Newspaper);
    }

    private static int[]? PopularityChange(int articleId) => articleId switch
    {
        //                                           town      arts     sport     study
        ArticleId.PrincipalsRoom => [2, 2, 3, 3, 0, 0, 3, 3],
        ArticleId.Score200 => [4, 4, 2, 2, 0, 0, 6, 6],
        ArticleId.Score300 => [6, 6, 4, 4, 0, 0, 8, 8],
        ArticleId.Score400 => [10, 10, 6, 6, 1, 1, 12, 12],
        ArticleId.Score450 => [9, 9, 5, 5, 2, 2, 24, 23],
        ArticleId.Score500 => [10, 10, 6, 6, 3, 3, 25, 24],
        ArticleId.FirstSpot + SpotId.Sports => [6, 6, 0, 0, 12, 12, 0, 0],
        ArticleId.FirstSpot + SpotId.Date => [12, 12, 12, 12, 0, 0, 0, 0],
        ArticleId.FirstSpot + SpotId.Friends => [8, 8, 8, 8, 3, 3, 2, 2],
        ArticleId.FirstSpot + SpotId.Ghost => [6, 12, 6, 12, 4, 8, 2, 5],
        ArticleId.FirstSpot + SpotId.Study => [2, 2, 4, 4, 0, 0, 12, 12],
        ArticleId.FirstSpot + SpotId.Art => [12, 6, 12, 6, 8, 4, 5, 2],
        ArticleId.FirstSpot + SpotId.Home => [2, 8, 2, 8, 2, 8, 2, 8],
        ArticleId.FirstSpot + SpotId.Shopping => [2, 8, 2, 8, 2, 8, 2, 8],
        ArticleId.FirstSpot + SpotId.Youth => [12, 10, 12, 10, 12, 10, 12, 10],
        ArticleId.FirstSpot + SpotId.Elite => [10, 10, 10, 10, 10, 10, 16, 16],
        ArticleId.TenStudents => [10, 10, 8, 8, 8, 8, 10, 10],
        ArticleId.TwentyStudents => [12, 12, 10, 10, 10, 10, 12, 12],
        ArticleId.FirstSchoolEvent => [5, 5, 5, 5, 5, 5, 5, 5],
        ArticleId.TuitionUp => [5, 5, 4, 4, 2, 2, 5, 5],
        ArticleId.SchoolKeepsGrowing => [8, 8, 6, 6, 3, 3, 4, 4],
        ArticleId.RichGraduate or ArticleId.VeryRichGraduate
                                               => [20, 20, 16, 16, 16, 16, 10, 10],
        ArticleId.ClassroomShortage or ArticleId.TeacherShortage or ArticleId.TransfersHesitate
                                               => [-2, -2, -2, -2, -2, -2, -2, -2],
        ArticleId.TasksNeglected or ArticleId.SpecialLessonsNeglected
                                               => [-7, -7, -4, -4, -4, -4, -4, -4],
        >= ArticleId.FewFacilitiesAtRank2 and <= ArticleId.FewFacilitiesAtRank5
                                               => [-10, -10, -8, -10, -6, -8, -10, -10],
        _ => null,
    };

    private static void TakeEffect(int articleId)
    {
        switch (articleId)
        {
            case ArticleId.Anniversary5: Donate(FacilityId.GoldStatue); break;
            case ArticleId.Anniversary8: Donate(FacilityId.MascotStatue); break;
            case ArticleId.Anniversary15: Donate(FacilityId.GoldMascotStatue); break;
            case ArticleId.Anniversary30: AllowMoreStatues(1, "立派な銅像ｼﾘｰｽﾞの最大数UP"); break;
            case ArticleId.Anniversary50: AllowMoreStatues(5, "立派な銅像ｼﾘｰｽﾞの最大数がいっぱいUP"); break;
            case ArticleId.SchoolKeepsGrowing: AllowAnotherStaffRoom(); break;
            case ArticleId.FixedGrant: PayGrant(); break;
        }
    }

    private static void Donate(int statueId)
    {
        int typeSlot = KentikuPointIndex[statueId];
        KentikuEnabled[typeSlot] = Math.Max(KentikuEnabled[typeSlot], ResearchState.Researchable);
        Speech.Announce("『<0>』が研究可能になりました", KentikuName[typeSlot]);
    }

    private static void AllowMoreStatues(sbyte more, string notice)
    {
        foreach (int statueId in Statues)
            KentikuBillMax[KentikuPointIndex[statueId]] += more;
        Speech.Announce(notice);
    }

    private static void AllowAnotherStaffRoom()
    {
        int typeSlot = KentikuPointIndex[FacilityId.StaffRoom];
        KentikuBillMax[typeSlot]++;
        Speech.AnnounceHigherLimit(typeSlot);
    }

    private static void PayGrant()
    {
        (NexsNextShikin, NexsNextShikinMode) = (500_000, Ledger.Other);
        Speech.Announce("定額な給付金 <0>入金", YEN(NexsNextShikin));
    }
}
