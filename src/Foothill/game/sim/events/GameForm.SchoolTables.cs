namespace form;

/// <summary>Tables that follow from the facilities and people of the school.</summary>
public partial class GameForm
{
    [Pending("the derived tables of the school")]
    public static void CheckSchool()
    {
    }

    [Pending("the list of pupils")]
    public static int[] CallSchoolHumanList(int TMode) => throw new NotImplementedException();

    [Pending("the window of classrooms")]
    public static void CommonClass() => throw new NotImplementedException();

    [Pending("research costs")]
    public static int KenkyuCost(int TKenIndex, int TM) => throw new NotImplementedException();

    [Pending("numbers")]
    public static string AddZero(long TNum, int TKeta) => throw new NotImplementedException();
}
