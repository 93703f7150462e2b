namespace form;

/// <summary>Ponds and lawns.</summary>
public partial class GameForm
{
    [Pending("ponds")]
    public static void SimMizu(int TPoint, int TX, int TY, int TMode) => throw new NotImplementedException();

    [Pending("lawns")]
    public static int SimGrass(int TPoint, int TX, int TY, int TMode) => throw new NotImplementedException();

    [Pending("lawns")]
    public static int MapSame(int TX, int TY, int TIndex, int TData) => throw new NotImplementedException();
}
