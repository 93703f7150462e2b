namespace form;

/// <summary>Plants and animals that are raised on the campus.</summary>
public partial class GameForm
{
    public static readonly string[] PlantName = new string[32];

    public static readonly int[] PlantPoint      = new int[32];
    public static readonly int[] PlantPointIndex = new int[32];
    public static readonly int[] PlantNedan      = new int[32];

    public static readonly sbyte[] PlantEnabled = new sbyte[32];
    public static readonly sbyte[] PlantGraph   = new sbyte[32];

    public static readonly int[] PlantOKList = new int[32];

    public static int PlantMax;
    public static int PlantOKListMax;
}
