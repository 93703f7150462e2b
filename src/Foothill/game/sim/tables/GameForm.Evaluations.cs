/*
 * Fills parallel arrays with the school rules: BuildEvaluations restarts HyogoMax at 0 and hands
 * each text row to AddHyogo, which stores it in the next slot and records the way from id to slot.
 */
namespace form;

/// <summary>Rules of the school, each with its cost.</summary>
public partial class GameForm
{
    public static readonly string[] HyogoName       = new string[64];
    public static readonly int[]    HyogoPoint      = new int[64];
    public static readonly int[]    HyogoPointIndex = new int[64];
    public static readonly int[]    HyogoEnabled    = new int[64];
    public static readonly int[]    HyogoHiyou      = new int[64];
    public static int               HyogoMax;

    /// <summary>Adds a rule of the school with its cost in yen.</summary>
    public static void AddHyogo(int TPoint, string TName, int TEnabled, int THiyou)
    {
        // Ids 0 to 2 stand in order in the rows, so here slot and id coincide; HyogoPointIndex
        // keeps lookups by id right if that order changes.
        int slot = HyogoMax++;
        HyogoPointIndex[TPoint] = slot;
        HyogoPoint[slot] = TPoint;
        HyogoName[slot] = TName;
        HyogoEnabled[slot] = (sbyte)TEnabled;
        HyogoHiyou[slot] = THiyou;
    }

    private static void BuildEvaluations()
    {
        HyogoMax = 0;
        for (var row = new TableText(EvaluationRows); row.Next();)
            AddHyogo(row.Int(), LT(row.Text()), row.Int(), row.Int());
    }

    private const string EvaluationRows = """
        # id name                 on   yen
           0 "廊下は走らない"      2 15000
           1 "読書をしましょう"    2 15000
           2 "体を動かしましょう"  2 15000
        """;
}
