namespace form;

/// <summary>The maps that a new school can choose from.</summary>
public partial class GameForm
{
    public static readonly string[] MapFieldName       = new string[8];
    public static readonly string[] MapFieldMemo       = new string[8];
    public static readonly int[]    MapFieldPoint      = new int[8];
    public static readonly int[]    MapFieldPointIndex = new int[8];
    public static readonly int[]    MapFieldEnabled    = new int[8];

    // Best final score on each map; kept across games.
    public static readonly int[] MapFieldClear = new int[8];
    public static int            MapVersionMax;
    public static int            MapFieldMax;
    public static int            MapFieldIndex;

    /// <summary>Adds a map. The id chooses the layout of a new school; a map is offered when enabled above 1.</summary>
    public static void AddMap(int TPoint, int TEnabled, string TName, string TMemo)
    {
        int slot = MapFieldMax++;
        MapFieldPointIndex[TPoint] = slot;
        MapFieldPoint[slot] = TPoint;
        MapFieldEnabled[slot] = (sbyte)TEnabled;
        MapFieldName[slot] = TName;
        MapFieldMemo[slot] = TMemo;
    }

    private static void BuildMaps()
    {
        MapFieldMax = 0;
        for (var row = new TableText(MapRows); row.Next();)
            AddMap(row.Int(), row.Int(), LT(row.Text()), LT(row.Text()));
    }

    private const string MapRows = """
        # id on name           remark
           0  2 "ﾎｶﾞﾗｶﾀｳﾝ"     "ﾊﾞﾗﾝｽの良い標準的なﾏｯﾌﾟ"
           1  2 "ﾚｲｸｻｲﾄﾞﾀｳﾝ"   "湖に囲まれた美しいﾏｯﾌﾟ"
           2  2 "ﾋｶﾞｼﾊﾗｯﾊﾟﾀｳﾝ" "都会の西の平凡な盆地"
           3  2 "ｹｲｺｸﾊﾞﾚｰﾀｳﾝ"  "山間部に位置する絶壁ﾏｯﾌﾟ"
           4  2 "ﾋﾊﾞﾘｰﾋﾙｽﾞ"    "自然に囲まれ富裕層が多い"
        """;
}
