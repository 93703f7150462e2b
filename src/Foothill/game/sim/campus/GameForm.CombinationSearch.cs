namespace form;

/// <summary>The search for combinations of facilities.</summary>
public partial class GameForm
{
    [Pending("combinations")]
    public static void SerchSenmon2() => throw new NotImplementedException();

    [Pending("combinations")]
    public static void SubInputSenmon(int x, int y, int TSenP) => throw new NotImplementedException();
}
