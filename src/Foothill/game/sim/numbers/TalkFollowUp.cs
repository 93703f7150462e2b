namespace form;

/// <summary>What happens when a conversation ends (KaiwaNextAction).</summary>
public static class TalkFollowUp
{
    public const int None              = 0;
    public const int Ceremony          = 2;   // the scene of the calendar row GyouziIndex
    public const int ExamRanking       = 4;
    public const int TransferHint      = 5;   // the help talk about transfer students, once
    public const int ChooseChair       = 6;   // the student who leads the chosen school event
    public const int ChooseSchoolEvent = 7;
    public const int HoldSchoolEvent   = 8;   // the scene of the prepared school event
    public const int SchoolEventEffect = 9;   // what it did to the number of applicants
    public const int CareerHint        = 10;  // the talk about the first career found
    public const int Offer             = 11;  // the question whether to accept an invitation
}
