namespace form;

/// <summary>Runs the queued events.</summary>
public partial class GameForm
{
    [Pending("the events")]
    public static void DoEvent()
    {
    }

    [Pending("the start of a scene")]
    public static void StartScene(int TMode, int TIndex)
    {
    }
}
