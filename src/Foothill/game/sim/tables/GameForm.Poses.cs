namespace form;

/// <summary>Poses of a figure: where face and body are cut from and how they join.</summary>
public partial class GameForm
{
    public static readonly int[][] BodyFace = JTool.MakeArray<int[][]>(64, 13);

    public static int BodyFaceMax;
}
