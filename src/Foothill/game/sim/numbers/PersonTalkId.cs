namespace form;

/// <summary>The talks of <see cref="EventKind.PersonTalk"/>, with their speaker. Saved: the numbers stay.</summary>
public static class PersonTalkId
{
    public const int NoClassroom     = 0;  // a student
    public const int NewCareer       = 1;  // a student
    public const int ClassroomCutOff = 2;  // a student
    public const int NoStaffRoom     = 3;  // a teacher
    public const int StaffRoomCutOff = 4;  // a teacher
    public const int NoLesson        = 5;  // a student
    public const int Application     = 6;  // a resident who wants to teach
    public const int LevelUpWish     = 7;  // a teacher
}
