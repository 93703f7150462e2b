using System.Linq;
using form;
using surface;
using static form.GameForm;

namespace Tests.game.windows;

/// <content>The scenes and events, and the windows of lessons, research and tasks.</content>
internal static partial class WindowCases
{
    private const int ToItsEnd = -1;

    private static readonly WindowCase[] SceneCases =
    [
        Scene("entrance", () => Staging.Ceremony(CalendarId.EntranceCeremony), 50),
        Scene("graduation", () => Staging.Ceremony(CalendarId.Graduation), 85),
        Scene("graduation-end", () => Staging.Ceremony(CalendarId.Graduation), ToItsEnd),
        Scene("big-school", BigSchool, 90),
        Scene("departure", () => Staging.Ceremony(CalendarId.TripDeparture), 10),
        Scene("return", () => Staging.Ceremony(CalendarId.TripReturn), 30),
        Scene("exam-career", Staging.CareerExam, 70),
        Scene("exam-passed", Staging.CareerExam, 122),
        Scene("exam-failed", Staging.CareerExam, 235),
        Scene("exam-end", Staging.CareerExam, ToItsEnd),
        Scene("lesson", () => FullClass(18), 98),
        Scene("lesson-end", () => FullClass(1), 140),
        Scene("lesson-open", () => FullClass(2), 70),
        Scene("task", () => Staging.Task(), 72),
        Scene("task-end", () => Staging.Task(), ToItsEnd),
        Scene("festival", () => Staging.SchoolEvent(54), 66),
        Scene("festival-end", () => Staging.SchoolEvent(56), ToItsEnd),
        .. new[] { 40, 41, 44, 45, 46, 49, 51, 58 }.Select(id => Scene($"outing-{id}", () => Staging.SchoolEvent(id), 60)),
        Scene("none", () => Staging.Ceremony(16), 1),

        Played("event-term", WindowId.Event, () => Staging.Event(EventKind.TermEnd, 1), 28),
        Played("event-transfer", WindowId.Event, () => Staging.Event(EventKind.TransferStudent), 28),
        Played("event-passed", WindowId.Event, () => TaskResult(1), 28),
        Played("event-failed", WindowId.Event, () => TaskResult(0), 28),
        new("event-offer", WindowId.Event, () => Staging.Offer(16), "Right Return",
            () => TapArea(GameView.ID_DLGSEL, GameView.VALUE_EVENTYESNO | 1)),
        Played("applicants-flash", WindowId.ApplicantChange, () => ChangeApplicants(20)),
        Played("applicants", WindowId.ApplicantChange, () => ChangeApplicants(70)),
        Played("dog-gate", WindowId.StrayDog, () => Later(() => Staging.Event(EventKind.StrayDog), 45)),
        Played("dog-friend", WindowId.StrayDog, () => Later(() => Staging.DogMeeting(friendly: true), 112), 10),
        Played("dog-bite", WindowId.StrayDog, () => Later(() => Staging.DogMeeting(friendly: false), 112), 10),

        new("lessons", WindowId.SpecialLesson, () => WithPoints(() => Staging.LessonList(3))),
        new("lessons-paged", WindowId.SpecialLesson, () => WithPoints(() => Staging.LessonList(20), "Right Right Down")),
        new("research", WindowId.Research, () => WithPoints(AllResearch)),
        new("research-lacking", WindowId.Research, () => WithPoints(AllResearch, "Up")),
        new("research-question", WindowId.ResearchConfirm, () => AskResearch(FacilityId.BasketballCourt)),
        new("research-small", WindowId.ResearchConfirm, () => AskResearch(FacilityId.Fountain), "Right Return",
            () => TapArea(GameView.ID_DLGSEL, GameView.VALUE_YESNOX | 1)),
        Played("research-done", WindowId.ResearchConfirm, ResearchDone),
        Played("level-up", WindowId.LevelUp, LevelUp),
        new("subjects", WindowId.Subjects, AllCourses),
        new("subjects-top", WindowId.Subjects, () => WithPoints(AllCourses, "Up")),
        new("school-events", WindowId.SchoolEvent, AllSchoolEvents),
        new("school-events-dear", WindowId.SchoolEvent, () => WithPoints(AllSchoolEvents, "Left Down Down")),
        new("clear-1", WindowId.ClearPoints, () => ClearPoints(0), "Return", TapButton),
        new("clear-2", WindowId.ClearPoints, () => ClearPoints(1), "Return", TapButton),
        new("teacher-points", WindowId.TeacherPoints, () => WithPoints(() => Staging.TeacherPoints(18), "Down Right"), "Return",
            () => TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT | 5)),
    ];

    /// <summary>A window that a key or a click anywhere closes.</summary>
    private static WindowCase Played(string name, int window, Action open, int wait = 0) =>
        new(name, window, open, "Return", TapAnywhere, wait);

    /// <summary>A scene after so many frames. What is left of it is played without drawing.</summary>
    private static WindowCase Scene(string name, Action start, int frames) => new($"scene-{name}", WindowId.Scene, () =>
    {
        start();
        Staging.Play(frames == ToItsEnd ? 2000 : frames);
    }, "Return", () =>
    {
        Staging.PlayToEnd();
        TapAnywhere();
    });

    private static void TapButton() => TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT);

    private static void Later(Action open, int frames)
    {
        open();
        EventTime = frames;
    }

    private static void WithPoints(Action open, string keys = "")
    {
        Array.Fill(KenkyuPoint, 55);
        Open(open);
        if (keys != "")
            Keys(keys);
    }

    private static void BigSchool()
    {
        for (int teacher = 110; teacher < 113; teacher++)
            AddHuman(teacher, PersonKind.Teacher, GakuenBillTeacher, 0);
        for (int student = 2; student < 16; student++)
            AddStudent();
        Staging.Ceremony(CalendarId.EntranceCeremony);
    }

    private static void FullClass(int lesson)
    {
        HumanFireNow[AddStudent()] = 6;
        AddStudent();
        Staging.Lesson(lesson);
    }

    private static void TaskResult(int passed)
    {
        Staging.Task();
        KadaiSuccessOK = passed;
        SceneScript.Current.Close();
    }

    private static void ChangeApplicants(int frames)
    {
        (SchoolNinki[0][0], SchoolNinki[1][1], SchoolNinki[2][0], SchoolKakoNinki) = (990, 420, 120, 400);
        (NinkiHenka[0][0], NinkiHenka[1][1], NinkiHenka[3][1]) = (30, -12, 108);
        ApplicantChangeWindow.OpenIfChanged();
        Staging.Play(frames);
    }

    private static void AllResearch()
    {
        ScrollList.Fill(KentikuMax, FacilityPicture.IsBuilding);
        (FormY, StatusY, ModeForm) = (0, 0, WindowId.Research);
    }

    private static void AskResearch(int facilityId)
    {
        AllResearch();
        KentikuIndex = KentikuPointIndex[facilityId];
        ResearchConfirmWindow.Open();
    }

    private static void ResearchDone()
    {
        KenkyuIndex = KentikuPointIndex[FacilityId.Gym];
        Staging.Event(EventKind.ResearchDone);
    }

    private static void LevelUp()
    {
        KentikuIndex = KentikuPointIndex[FacilityId.BasketballCourt];
        (KentikuLevel[KentikuIndex], FormTime, ModeForm) = (5, 30, WindowId.LevelUp);
    }

    private static void AllCourses()
    {
        ScrollList.Fill(KadaiMax, static _ => true);
        for (int course = 0; course < KadaiMax; course++)
            (KadaiEnabled[course], KadaiLevelNow[course]) = (TaskState.SetUp, (sbyte)(1 + course % 5));
        (FormY, StatusY, ModeForm) = (0, 0, WindowId.Subjects);
    }

    private static void AllSchoolEvents()
    {
        ScrollList.Fill(ZyugyoMax, static row => ZyugyoSyurui[row] > 0);
        ZyugyoKaisai[List[2]] = 12;
        (StatusX, StatusY, ModeForm) = (0, 0, WindowId.SchoolEvent);
    }

    private static void ClearPoints(int page)
    {
        Array.Fill(ClearMax, 48);
        Array.Fill(ClearPoint, 126000);
        (ClearMax[2], ClearMax[7], ClearPointTotal, Shikin) = (7992, 500, 1134000, 1234567890);
        (FormX, FormTime, ModeForm) = (page, 44, WindowId.ClearPoints);
    }
}
