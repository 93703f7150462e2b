namespace form;

/// <summary>The step of every person on the campus.</summary>
public partial class GameForm
{
    [Pending("the step of every person")]
    public static void HumanMove()
    {
    }

    [Pending("the search for a road")]
    public static int SerchRoad(int t, int X1, int Y1, int X2, int Y2, int TMode, int TJump) => -1;
}
