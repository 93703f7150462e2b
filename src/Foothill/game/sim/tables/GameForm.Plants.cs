namespace form;

/// <summary>Crops of the farm plots.</summary>
public partial class GameForm
{
    public static readonly string[] PlantName       = new string[32];
    public static readonly int[]    PlantPoint      = new int[32];
    public static readonly int[]    PlantPointIndex = new int[32];
    public static readonly int[]    PlantNedan      = new int[32];    // yen for a harvest
    public static readonly sbyte[]  PlantEnabled    = new sbyte[32];  // 1 no seeds yet, 2 can be grown
    public static readonly sbyte[]  PlantGraph      = new sbyte[32];
    public static readonly int[]    PlantOKList     = new int[32];    // slots of the crops that can be grown
    public static int               PlantMax;
    public static int               PlantOKListMax;

    /// <summary>Adds a crop. TEnabled: 1 no seeds yet, 2 can be grown. TNedan: yen for a harvest.</summary>
    public static void AddPlant(int TPoint, int TEnabled, string TName, int TGraph, int TNedan)
    {
        int slot = PlantMax++;
        PlantPointIndex[TPoint] = slot;
        PlantPoint[slot] = TPoint;
        PlantEnabled[slot] = (sbyte)TEnabled;
        PlantName[slot] = TName;
        PlantGraph[slot] = (sbyte)TGraph;
        PlantNedan[slot] = TNedan;
    }

    private static void BuildPlants()
    {
        PlantMax = 0;
        for (var row = new TableText(PlantRows); row.Next();)
            AddPlant(row.Int(), row.Int(), LT(row.Text()), row.Int(), row.Int());
    }

    private const string PlantRows = """
        # id on name         pic    yen
           0  2 "キュウリ"    11  20000
           1  2 "ジャガイモ"  12  25000
           2  1 "ダイコン"     8  40000
           3  1 "ミカン"       0  50000
           4  1 "キャベツ"     9  65000
           5  1 "モモ"         2  70000
           6  1 "サクランボ"   5  90000
           7  1 "モロコシ"    14 100000
           8  1 "バナナ"       4 120000
           9  1 "マンゴー"     6 150000
        """;
}
