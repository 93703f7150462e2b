namespace form;

/// <summary>What the caption window says (ModeCaption): a notice, or from <see cref="FirstQuestion"/> on a question.</summary>
public static class CaptionId
{
    public const int None       = 0;
    public const int Newspaper  = 5;
    public const int Saved      = 51;
    public const int NotOnVisit = 52;  // another player's school is not saved

    public const int FirstQuestion = 150;

    public const int Quit            = 150;
    public const int BackToTitle     = 153;
    public const int SkipSchoolEvent = 154;
    public const int LeavePoints     = 155;  // end the allocation with education points left over
    public const int ReplaceSave     = 156;  // the slot's save by hand is another school's
    public const int ReplaceUnsure   = 157;  // it may be another school's
    public const int Dismiss         = 201;
    public const int StudyAbroad     = 202;  // nothing asks this
}
