using System.Linq;
using form;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>Starts scenes and events in the running school as their openers do.</summary>
internal static class Staging
{
    public static int[] Students => [.. Enumerable.Range(0, HumanMax).Where(People.IsStudent)];

    public static int Teacher => Enumerable.Range(0, HumanMax).First(People.IsTeacher);

    /// <summary>The text that was laid out last, without its line ends.</summary>
    public static string Said => string.Concat(KaiwaLine);

    /// <summary>All students take part; the first is the one who travels.</summary>
    public static void Ceremony(int id)
    {
        ScrollList.Fill(HumanMax, People.IsStudent);
        HumanIndex = List[0];
        StartScene(SceneStart.Ceremony, GyouziPointIndex[id]);
    }

    /// <summary>The first student has passed, the others have not.</summary>
    public static void CareerExam()
    {
        foreach (int student in Students)
            (HumanClass[student], HumanDream[student], HumanGokakuDream[student]) = (21, (sbyte)DreamPointIndex[13], -1);
        HumanGokakuDream[Students[0]] = 1;
        Ceremony(CalendarId.CareerExam);
    }

    /// <summary>Offers so many lessons to the class of the first student.</summary>
    public static void LessonList(int lessons)
    {
        BillIndex = HumanHome[Students[0]];
        ScrollList.Fill(lessons + 1, static lesson => lesson > 0);
        (StatusX, StatusY, FormY, ModeForm) = (0, 0, 0, WindowId.SpecialLesson);
    }

    public static void Lesson(int id)
    {
        LessonList(20);
        ZyugyoZenkaiKamoku = Marks.ClassAverage(BillIndex);
        StartScene(SceneStart.Lesson, ZyugyoPointIndex[id]);
    }

    public static void Task(int course = 0)
    {
        HumanIndex = Students[0];
        StartScene(SceneStart.Task, course);
    }

    /// <summary>All students have come; the first is the chair, and the only one in costume.</summary>
    public static void SchoolEvent(int id)
    {
        foreach (int student in Students)
            HumanStatus[student] = PersonStatus.AtSchool;
        (ZyugyoZikkoIndex, ZyugyoZikkoHuman) = (ZyugyoPointIndex[id], Students[0]);
        HumanKigae[ZyugyoZikkoHuman] = ZyugyoKigae[ZyugyoZikkoIndex];
        StartScene(SceneStart.Lesson, ZyugyoZikkoIndex);
    }

    /// <summary>Asks about the first student, after the talk that announces an invitation.</summary>
    public static void Offer(int offer)
    {
        (HumanIndex, OfferIndex) = (Students[0], offer);
        (KaiwaMoforiForm, KaiwaNextAction) = (WindowId.None, TalkFollowUp.Offer);
        TalkEnd.Run();
    }

    public static void Event(short kind, int first = 0, int second = 0)
    {
        AddEvent(kind, first, second);
        DoEvent();
    }

    public static void DogMeeting(bool friendly)
    {
        Event(EventKind.StrayDog);
        (ModeForm, EventSuccess) = (WindowId.None, friendly ? 1 : 0);
        Event(EventKind.StrayDog, 0, 1);
    }

    public static void TeacherPoints(int points)
    {
        (HumanIndex, ZyuminIndex, SenseiUpMax) = (Teacher, HumanZyumin[Teacher], points);
        Array.Clear(SenseiUpPoint);
        TeacherPointsWindow.Open();
    }

    /// <summary>Plays frames of the open window without input and drawing.</summary>
    public static void Play(int frames)
    {
        var host = new SubForm(SubForm.TYPE_DEFAULT);
        for (int i = 0; i < frames; i++)
        {
            FormTime++;
            WindowTable.Current!.Animate(host);
        }
    }

    /// <summary>Answers how many frames the open window has played when it is over.</summary>
    public static int PlayToEnd()
    {
        while (FormUnload == 0 && FormTime < 5000)
            Play(1);
        return FormTime;
    }
}
