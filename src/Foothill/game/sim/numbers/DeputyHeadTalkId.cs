namespace form;

/// <summary>The talks of <see cref="EventKind.DeputyHeadTalk"/>, with their subject. Saved: the numbers stay.</summary>
public static class DeputyHeadTalkId
{
    public const int MoreClassrooms   = 0;  // the school year, from 0
    public const int RoomsForNextYear = 1;  // the same
    public const int TransferRefused  = 2;  // the same
    public const int FirstSpot        = 3;
    public const int SubjectKit       = 4;  // the slot of the task
    public const int SpotBook         = 5;
    public const int LastYear         = 6;
}
