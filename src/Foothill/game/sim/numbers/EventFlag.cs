namespace form;

/// <summary>The places of EventCall: flags, counters and remembered slots of the whole game. Saved: the numbers stay.</summary>
public static class EventFlag
{
    // Flags: 1 once it has happened.
    public const int Rank150Reward   = 2;
    public const int Rank100Reward   = 3;
    public const int Rank50Reward    = 4;
    public const int Rank30Reward    = 5;
    public const int Rank10Reward    = 6;
    public const int Rank1Reward     = 7;
    public const int TransferCame    = 8;
    public const int FirstSubsidy    = 10;
    public const int SecondSubsidy   = 11;
    public const int SchoolOpened    = 12;
    public const int GateOfRank2     = 13;  // a further gate was granted for the size rank
    public const int GateOfRank3     = 14;
    public const int GateOfRank4     = 16;
    public const int GateOfRank5     = 18;
    public const int FirstSeed       = 20;  // 1 obtained, 2 in the newspaper
    public const int AuraUnlocked    = 24;
    public const int DebtTalk        = 25;
    public const int SpotsExplained  = 28;
    public const int SpotAnnounced   = 30;  // plus the id of the combination
    public const int SecondYearRooms = 55;
    public const int ThirdYearRooms  = 56;
    public const int SpotBookHint    = 60;
    public const int LackOfTeachers  = 61;  // 1 while it keeps transfer students away
    public const int LastYearTalk    = 63;

    // Remembered.
    public const int FirstTransferStudent = 9;   // a person
    public const int FirstSeedPlant       = 21;
    public const int BestCareerPay        = 22;
    public const int NewestStudent        = 29;  // a person
    public const int LastSchoolEvent      = 50;  // a slot of the lessons, -1 none

    // Counters.
    public const int DaysSinceTransfer       = 1;
    public const int NewsDays                = 26;
    public const int TasksPassed             = 51;
    public const int DaysSinceTask           = 52;
    public const int DaysSinceSpecialLesson  = 53;
    public const int TimesFollowed           = 54;
    public const int DaysSinceInvitation     = 57;  // starts below 0
    public const int DaysSinceTeacherLevelUp = 58;
    public const int DaysSinceCareerChange   = 59;
}
