namespace form;

/// <summary>How far a classroom's lesson has come (BillDayTeacher). Saved: the numbers stay.</summary>
public static class LessonState
{
    public const short NoTeacher     = 0;
    public const short TeacherComing = 1;
    public const short Running       = 2;
    public const short Over          = 3;
}
