namespace form;

/// <summary>What follows the last page of the event window (EventActionMode).</summary>
public static class EventAction
{
    public const int None          = 0;
    public const int DogCaught     = 1;
    public const int ShowTransfer  = 2;  // the person window on the student HumanIndex
    public const int TaskTalk      = 3;  // what the student says about a challenge
    public const int FirstTermTalk = 4;
    public const int SizeUpTalk    = 5;
    public const int TeacherPoints = 6;
    public const int AnswerOffer   = 7;
}
