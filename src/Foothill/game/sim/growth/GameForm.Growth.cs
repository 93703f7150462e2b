namespace form;

/// <summary>What people do in facilities, and what they gain by it.</summary>
public partial class GameForm
{
    [Pending("activities inside facilities")]
    public static void HumanAction(int THumanIndex)
    {
    }
}
