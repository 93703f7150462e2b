namespace form;

/// <summary>The places of HumanMonthAction: what a person has to do or has done this month. Saved: the numbers stay.</summary>
public static class MonthAction
{
    public const int ExamPapers = 0;  // of a teacher: 0 none, 1 waiting to be marked, 2 being marked
}
