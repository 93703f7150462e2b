namespace form;

/// <summary>Every in-game window by its number.</summary>
internal static class WindowTable
{
    private static readonly Dictionary<int, GameWindow> Windows = new()
    {
        [WindowId.Build]           = new BuildMenu(),
        [WindowId.SystemMenu]      = new SystemMenu(),
        [WindowId.Help]            = new HelpWindow(),
        [WindowId.ListsMenu]       = new ListsMenu(),
        [WindowId.Settings]        = new SettingsWindow(),
        [WindowId.Person]          = new PersonWindow(),
        [WindowId.Facility]        = new FacilityWindow(),
        [WindowId.List]            = new ListWindow(),
        [WindowId.SchoolInfo]      = new SchoolInfoWindow(),
        [WindowId.Conversation]    = new ConversationWindow(),
        [WindowId.Caption]         = new CaptionWindow(),
        [WindowId.Map]             = new MapWindow(),
        [WindowId.CampusMenu]      = new CampusMenu(),
        [WindowId.ManageMenu]      = new ManageMenu(),
        [WindowId.TestResults]     = new TestResultsWindow(),
        [WindowId.Budget]          = new BudgetWindow(),
        [WindowId.Event]           = new EventWindow(),
        [WindowId.ApplicantChange] = new ApplicantChangeWindow(),
        [WindowId.StrayDog]        = new StrayDogWindow(),
        [WindowId.Hiring]          = new HiringWindow(),
        [WindowId.SpecialLesson]   = new SpecialLessonWindow(),
        [WindowId.Research]        = new ResearchWindow(),
        [WindowId.ResearchConfirm] = new ResearchConfirmWindow(),
        [WindowId.NewSchool]       = new NewSchoolWindow(),
        [WindowId.Scene]           = new SceneWindow(),
        [WindowId.Newspaper]       = new NewspaperWindow(),
        [WindowId.CareerExam]      = new CareerExamWindow(),
        [WindowId.Subjects]        = new SubjectsWindow(),
        [WindowId.GradeHistory]    = new GradeHistoryWindow(),
        [WindowId.SpotDictionary]  = new SpotDictionaryWindow(),
        [WindowId.Classroom]       = new ClassroomWindow(),
        [WindowId.SchoolEvent]     = new SchoolEventWindow(),
        [WindowId.LevelUp]         = new LevelUpWindow(),
        [WindowId.FacilityDetails] = new FacilityDetailsWindow(),
        [WindowId.ClearPoints]     = new ClearPointsWindow(),
        [WindowId.CareerChange]    = new CareerChangeWindow(),
        [WindowId.TeacherPoints]   = new TeacherPointsWindow(),
        [WindowId.Advert]          = new AdvertWindow(),
        [WindowId.HighScore]       = new HighScoreWindow(),
        [WindowId.FigureViewer]    = new FigureViewerWindow(),
        [WindowId.Debug]           = new DebugWindow(),
    };

    /// <summary>The window that is open now, if any. Ask anew at every step: a step may open another one.</summary>
    public static GameWindow? Current => Windows.GetValueOrDefault(GameForm.ModeForm);
}
