namespace form;

/// <summary>How far this month's exam has come (GakuenMonth[0]). Saved: the numbers stay.</summary>
public static class ExamState
{
    public const int None    = 0;  // ordinary lessons
    public const int Sitting = 1;
    public const int Marking = 2;
    public const int Marked  = 3;
}
