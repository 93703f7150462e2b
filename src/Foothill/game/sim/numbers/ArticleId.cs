namespace form;

/// <summary>The articles of the newspaper, as places of NewsTalk. Of those that are due the lowest is printed first.
/// Saved: the numbers stay.</summary>
public static class ArticleId
{
    public const int SpringSpecial           = 0;
    public const int ClassroomShortage       = 1;
    public const int FirstTransfer           = 2;
    public const int ExamsAhead              = 3;
    public const int MoreFarms               = 4;
    public const int PrincipalsRoom          = 5;
    public const int BoyMeetsGirl            = 6;
    public const int MoreGates               = 7;
    public const int NewPlant                = 8;
    public const int TeacherShortage         = 9;
    public const int Score200                = 10;
    public const int Score300                = 11;
    public const int Score400                = 12;
    public const int Score450                = 13;
    public const int Score500                = 14;
    public const int Anniversary5            = 15;
    public const int Anniversary8            = 16;
    public const int Anniversary15           = 17;
    public const int Anniversary30           = 18;
    public const int Anniversary50           = 19;
    public const int FirstSpot               = 20;  // plus the id of the combination
    public const int LastSpot                = 32;
    public const int TenStudents             = 40;
    public const int TwentyStudents          = 41;
    public const int FirstSchoolEvent        = 42;
    public const int TuitionUp               = 43;
    public const int TryTasks                = 44;
    public const int TasksNeglected          = 45;
    public const int SpecialLessonsNeglected = 46;
    public const int CareerExamAhead         = 47;
    public const int Following               = 48;  // never printed
    public const int RichGraduate            = 49;
    public const int VeryRichGraduate        = 50;
    public const int SchoolKeepsGrowing      = 51;
    public const int HowToGrow               = 52;
    public const int FixedGrant              = 53;
    public const int FewFacilitiesAtRank2    = 54;
    public const int FewFacilitiesAtRank3    = 55;
    public const int FewFacilitiesAtRank4    = 56;
    public const int FewFacilitiesAtRank5    = 57;
    public const int AuraChance              = 58;
    public const int TransfersHesitate       = 59;
}
