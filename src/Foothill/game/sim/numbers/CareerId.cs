namespace form;

/// <summary>The ids of the careers (DreamPoint) that rules name; DreamPointIndex gives the slot of an id.</summary>
public static class CareerId
{
    public const int None                 = 0;
    public const int OddJobs              = 1;
    public const int ThirdRateUniversity  = 2;
    public const int SecondRateUniversity = 3;
    public const int FirstRateUniversity  = 4;
    public const int WorldUniversity      = 5;
    public const int ThirdRateClerk       = 6;
    public const int SecondRateClerk      = 7;
    public const int FirstRateClerk       = 8;
    public const int TradingHouse         = 9;
    public const int UnitedNations        = 10;
    public const int Politician           = 11;
    public const int Astronaut            = 13;
    public const int Teacher              = 14;
    public const int Doctor               = 15;
    public const int Cartoonist           = 16;
    public const int Novelist             = 17;
    public const int Designer             = 18;
    public const int Conductor            = 20;
    public const int TvHost               = 21;
    public const int GameDeveloper        = 22;
    public const int Chef                 = 24;
    public const int Clothier             = 27;
    public const int Singer               = 28;
    public const int VoiceActor           = 29;
    public const int BaseballPlayer       = 36;
    public const int SoccerPlayer         = 37;
    public const int Gentleman            = 41;
    public const int OilBaron             = 42;
    public const int President            = 45;
    public const int MascotFactory        = 46;
    public const int Nurse                = 49;

    /// <summary>Whether the career asks anything of a student.</summary>
    public static bool IsRealGoal(int careerId) => careerId > OddJobs;
}
