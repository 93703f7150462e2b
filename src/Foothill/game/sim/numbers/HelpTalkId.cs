namespace form;

/// <summary>The places of HelpTalk: explanations that are given once a game. Saved: the numbers stay.</summary>
public static class HelpTalkId
{
    public const int FirstLessonsOver  = 1;
    public const int FirstTransfer     = 2;
    public const int FirstAura         = 4;
    public const int FirstTermOver     = 6;
    public const int DemolishPath      = 7;
    public const int ExamMarking       = 8;
    public const int EventChair        = 9;
    public const int DemolishStaffRoom = 10;
    public const int FirstCareer       = 11;
    public const int CareerChange      = 12;
    public const int Tasks             = 13;
    public const int TaskChallenger    = 14;
}
