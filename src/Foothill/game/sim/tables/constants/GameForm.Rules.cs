namespace form;

/// <summary>Fixed numbers of the school day and of the game as a whole.</summary>
public partial class GameForm
{
    // Length of a school day in units of the school clock.
    public static readonly int GakuenDayTimeMax = 24000;

    // Arrival, first lesson and going home, in 240ths of the school day, for students and for teachers.
    public static readonly int[] GakuenTime        = [75, 85, 170];
    public static readonly int[] GakuenTeacherTime = [67, 85, 170];

    // School years until the final score; play goes on afterwards.
    public static readonly int GameEndYear = 10;

    public static readonly int SchoolTeacherMax  = 10;
    public static readonly int SchoolGakunenMax  = 2;
    public static readonly int HumanRange        = 360;
    public static readonly int HumanWidthDistan  = 40;

    // Research points (arts, sciences, sports) that raise a teacher from level 1, 2, 3 and 4.
    public static readonly sbyte[][] SenseiLevelUpKenkyu =
    [
        [15,  0,  0],
        [ 0,  0, 20],
        [ 0, 50, 55],
        [80, 80,  0],
    ];
}
