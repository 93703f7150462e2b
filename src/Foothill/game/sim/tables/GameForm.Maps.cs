namespace form;

/// <summary>The maps that a new school can choose from.</summary>
public partial class GameForm
{
    public static readonly string[] MapFieldName = new string[8];
    public static readonly string[] MapFieldMemo = new string[8];

    public static readonly int[] MapFieldPoint      = new int[8];
    public static readonly int[] MapFieldPointIndex = new int[8];
    public static readonly int[] MapFieldEnabled    = new int[8];

    // Best final score on each map; kept across games.
    public static readonly int[] MapFieldClear = new int[8];

    public static int MapVersionMax;
    public static int MapFieldMax;
    public static int MapFieldIndex;
}
