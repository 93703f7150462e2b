using form;

namespace main;

/// <content>Numbers, points and the money of the game record.</content>
public partial class AppData
{
    /// <summary>For what does not touch the school: the simulation has its own dice.</summary>
    public static readonly JRandom random_ = new();

    /// <summary>The value within the bounds; when they are crossed, the lower one.</summary>
    public static int Clamp(int val, int min, int max) => Math.Max(Math.Min(val, max), min);

    public static long Clamp(long val, long min, long max) => Math.Max(Math.Min(val, max), min);

    public static float Clamp(float val, float min, float max) => Math.Max(Math.Min(val, max), min);

    public static int ClampMin(int val, int min) => Math.Max(val, min);

    public static long ClampMin(long val, long min) => Math.Max(val, min);

    public static int ClampMax(int val, int max) => Math.Min(val, max);

    public static long ClampMax(long val, long max) => Math.Min(val, max);

    public static int Max(int a, int b) => Math.Max(a, b);

    public static int Min(int a, int b) => Math.Min(a, b);

    /// <summary>From 0 to <paramref name="n"/> - 1.</summary>
    public static int Random(int n) => Math.Abs(random_.NextInt() % n);

    public static string CommaSeparate(long value) => MyFormBase.Comma(value);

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

    private void KeepHighScore()
    {
        if (save_!.lngs[SAVEL_MONEY] <= sysSave_.lngs[SYSSAVEL_HIGHSCORE])
            return;
        sysSave_.strs[SYSSAVES_HIGHSCORE_NAME] = save_.strs[SAVES_NAME];
        sysSave_.lngs[SYSSAVEL_HIGHSCORE] = save_.lngs[SAVEL_MONEY];
    }
}
