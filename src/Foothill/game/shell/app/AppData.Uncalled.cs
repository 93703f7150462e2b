namespace main;

/// <content>As GameForm.Uncalled.cs: what the maker's games have in common, and this one has no use for. The school's money is
/// <see cref="form.GameForm.Shikin"/>.</content>
public partial class AppData
{
    private const int GcPause = 100;

    private readonly int[] getEvenlyDivisionArea_tmp_ = new int[2];

    public static int ClampMin(int val, int min) => Math.Max(val, min);

    public static long ClampMin(long val, long min) => Math.Max(val, min);

    public static int ClampMax(int val, int max) => Math.Min(val, max);

    public static long ClampMax(long val, long max) => Math.Min(val, max);

    public static int Max(int a, int b) => Math.Max(a, b);

    public static int Min(int a, int b) => Math.Min(a, b);

    /// <summary>Pays into the game record and keeps the highest money of any school; returns the new money.</summary>
    public long AddMoney(int add)
    {
        save_!.lngs[SAVEL_MONEY] += add;
        KeepHighScore();
        return save_.lngs[SAVEL_MONEY];
    }

    public long SubMoney(int sub) => save_!.lngs[SAVEL_MONEY] -= sub;

    /// <summary>The span of a cell when a row is divided into <paramref name="max"/> equal cells with gaps between them; a
    /// shared array {start, end}.</summary>
    public int[] GetEvenlyDivisionArea(int left, int right, int padding, int index, int max)
    {
        int cell = (right - left - (max - 1) * padding) / max;
        int start = left + index * (cell + padding);
        getEvenlyDivisionArea_tmp_[0] = start;
        getEvenlyDivisionArea_tmp_[1] = start + cell;
        return getEvenlyDivisionArea_tmp_;
    }

    /// <summary>Whether a point lies in a polygon of {x, y} corners. Of its border, the right and lower sides belong to
    /// it.</summary>
    public bool CheckPointInPolygon(int x, int y, int[][] aPoint)
    {
        int winding = 0;
        int[] p = aPoint[0];
        for (int i = 1; i <= aPoint.Length; i++)
        {
            int[] q = aPoint[i % aPoint.Length];
            if (p[1] >= y != q[1] >= y && CrossesRightOf(x, y, p, q))
                winding += p[1] < y ? 1 : -1;
            p = q;
        }

        return winding != 0;
    }

    private static bool CrossesRightOf(int x, int y, int[] p, int[] q) =>
        p[0] >= x == q[0] >= x ? p[0] >= x : p[0] + (q[0] - p[0]) * (y - p[1]) / (q[1] - p[1]) >= x;

    public string CgiRegistScoreURL(string? m, string? s, string? r) =>
        Config.URL_REGIST_SCORE + VersionQuery + MakeQuery("&m=", m) + MakeQuery("&s=", s) + MakeQuery("&r=", r);

    public byte[] CgiRegistScore(string? m, string? s, string? r) => Http.Connect(CgiRegistScoreURL(m, s, r), null, false);

    public string CgiGetScoreURL(string? m) => Config.URL_GET_SCORE + VersionQuery + MakeQuery("&m=", m);

    public byte[] CgiGetScore(string? m) => Http.Connect(CgiGetScoreURL(m), null, false);

    public string CgiRankingURL(string? m, string? r, string? p) =>
        Config.URL_RANKING + VersionQuery + MakeQuery("&m=", m) + MakeQuery("&r=", r) + MakeQuery("&p=", p);

    public byte[] CgiRanking(string? m, string? r, string? p) => Http.Connect(CgiRankingURL(m, r, p), null, false);

    /// <summary>A data file in its parts.</summary>
    public byte[][] PhpDlFile(string? dir, string file) => Http.Connect(GetDataUrl(dir, file), null, false, true);

    /// <summary>A data file as it is.</summary>
    public byte[] PhpDlFile2(string? dir, string file) => Http.Connect(GetDataUrl(dir, file), null, false);

    private static string GetDataUrl(string? dir, string file) =>
        Config.URL_DATA + (dir is null ? "" : dir + "/") + file + ".dat";

    /// <summary>Gives the memory that nobody uses time to come back.</summary>
    public static void Gc()
    {
        JSystem.Gc();
        JThread.Yield();
        try
        {
            JThread.Sleep(GcPause);
        }
        catch (System.Threading.ThreadInterruptedException)
        {
            // The pause is over.
        }
    }

    /// <summary>Sharing a message was a service of the phone.</summary>
    public static bool CallTwitter(string title, string text, int mode) => true;
}
