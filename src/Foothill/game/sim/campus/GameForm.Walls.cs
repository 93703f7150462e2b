namespace form;

/// <summary>Walls and fences.</summary>
public partial class GameForm
{
    [Pending("walls")]
    public static int SimWall(int TX, int TY, int TIndex, int TMode) => throw new NotImplementedException();

    [Pending("fences")]
    public static int SimFence(int TX, int TY, int TIndex, int TMode) => throw new NotImplementedException();

    [Pending("fences")]
    public static int FenceOn(int TX, int TY) => throw new NotImplementedException();

    [Pending("fences")]
    public static int FenceBill(int TX, int TY) => throw new NotImplementedException();

    [Pending("walls")]
    public static int WallOn(int TX, int TY) => throw new NotImplementedException();

    [Pending("walls")]
    public static int WallBill(int TX, int TY) => throw new NotImplementedException();

    [Pending("fences")]
    public static int[] SerchFence(int TX, int TY) => throw new NotImplementedException();

    [Pending("walls")]
    public static int[] SerchWall(int TX, int TY) => throw new NotImplementedException();
}
