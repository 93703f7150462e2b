namespace form;

/// <summary>Roads and paths.</summary>
public partial class GameForm
{
    [Pending("roads")]
    public static int SimRoad(int TX, int TY, int TMode) => throw new NotImplementedException();

    [Pending("roads")]
    public static int SimMyRoad(int TX, int TY, int TIndex, int TMode) => throw new NotImplementedException();

    [Pending("roads")]
    public static int MapTest(int TX, int TY) => throw new NotImplementedException();
}
