namespace form;

/// <summary>The in-game windows (ModeForm, and every field that names a window to return to).</summary>
public static class WindowId
{
    /// <summary>No window: the campus, or the menu bar alone.</summary>
    public const int None = 0;

    public const int Build           = 1;
    public const int SystemMenu      = 6;
    public const int Help            = 7;
    public const int ListsMenu       = 8;
    public const int Settings        = 9;
    public const int Person          = 10;
    public const int Facility        = 11;
    public const int List            = 12;
    public const int SchoolInfo      = 13;
    public const int Conversation    = 14;
    public const int Caption         = 15;
    public const int Map             = 16;
    public const int CampusMenu      = 17;
    public const int ManageMenu      = 19;
    public const int TestResults     = 22;
    public const int Budget          = 23;
    public const int Event           = 25;
    public const int ApplicantChange = 26;
    public const int StrayDog        = 27;
    public const int Hiring          = 28;
    public const int SpecialLesson   = 30;
    public const int Research        = 31;
    public const int ResearchConfirm = 32;
    public const int NewSchool       = 33;
    public const int Scene           = 34;
    public const int Newspaper       = 35;
    public const int CareerExam      = 37;
    public const int Subjects        = 39;
    public const int GradeHistory    = 41;
    public const int SpotDictionary  = 42;
    public const int Classroom       = 44;
    public const int SchoolEvent     = 45;
    public const int LevelUp         = 46;
    public const int FacilityDetails = 47;
    public const int ClearPoints     = 48;
    public const int CareerChange    = 49;
    public const int TeacherPoints   = 50;
    public const int Advert          = 80;
    public const int HighScore       = 91;
    public const int FigureViewer    = 98;
    public const int Debug           = 99;
}
