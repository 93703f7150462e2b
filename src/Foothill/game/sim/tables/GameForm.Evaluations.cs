namespace form;

/// <summary>Evaluations of the school.</summary>
public partial class GameForm
{
    public static readonly string[] HyogoName = new string[64];

    public static readonly int[] HyogoPoint      = new int[64];
    public static readonly int[] HyogoPointIndex = new int[64];
    public static readonly int[] HyogoEnabled    = new int[64];
    public static readonly int[] HyogoHiyou      = new int[64];

    public static int HyogoMax;
}
