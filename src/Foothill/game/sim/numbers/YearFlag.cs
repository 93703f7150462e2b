namespace form;

/// <summary>The places of EventYearCall, which every school year clears. Saved: the numbers stay.</summary>
public static class YearFlag
{
    public const int SpringBreak       = 0;
    public const int SummerBreak       = 1;
    public const int WinterBreak       = 2;
    public const int ExamNotice        = 3;   // plus the term
    public const int SchoolEvent       = 6;   // plus the term, the first or the second
    public const int Graduation        = 12;
    public const int EntranceCeremony  = 13;
    public const int CareerExam        = 14;
    public const int FirstTerm         = 15;
    public const int SecondTerm        = 16;
    public const int ThirdTerm         = 17;
    public const int ClassroomShortage = 18;  // counts the months in which students had no room
    public const int TransferRefused   = 19;
    public const int StaffRoomShortage = 20;
}
