using main;

namespace form;

/// <summary>What outlives a school: the two records, uniforms, combinations, levels of facility types and cleared maps. The
/// system record keeps them as one stream without header or lengths, so a value's place and width are fixed for ever.</summary>
public partial class GameForm
{
    private const int MoneyRecord = 1;

    /// <summary>The uniforms of the first versions. Later ones are stored at the stream's end.</summary>
    private const int FirstUniforms = 11;

    public static int KirokuLoad;

    /// <summary>Writes the records across all games.</summary>
    public static void Serialize_sys(OutputStream stream) => WalkRecords(new StateWalk(stream));

    /// <summary>Reads them as far as they go; what a damaged stream lacks keeps its value.</summary>
    public static void Deserialize_sys(InputStream stream)
    {
        errorFunc_ = 20000;
        try
        {
            errorFunc_ = 20010;
            WalkRecords(new StateWalk(stream));
        }
        catch (Exception error)
        {
            Log.Error($"エラー:GameForm_deseroalize_sys \n{errorFunc_}", error);
        }
    }

    /// <summary>Adds the records that a save holds. Of each two the better one stays.</summary>
    public static void MergeRecords(byte[] saved)
    {
        string[] names = [.. KirokuName];
        long[] numbers = [.. KirokuSuzi];
        sbyte[] entries = [.. KirokuTouroku];
        int[] visits = [.. KentikuRaikyaku], clears = [.. MapFieldClear];
        sbyte[][] marks = [KentikuLevel, SenmonEnabled, .. SeifukuEnabled];
        sbyte[][] ownMarks = Array.ConvertAll(marks, static column => (sbyte[])column.Clone());

        Deserialize_sys(new ByteArrayInputStream(saved));
        for (int i = 0; i < numbers.Length; i++)
        {
            if (numbers[i] >= KirokuSuzi[i])
                (KirokuName[i], KirokuSuzi[i], KirokuTouroku[i]) = (names[i], numbers[i], entries[i]);
        }

        KeepBetter(KentikuRaikyaku, visits);
        KeepBetter(MapFieldClear, clears);
        for (int i = 0; i < marks.Length; i++)
            KeepBetter(marks[i], ownMarks[i]);

        static void KeepBetter<T>(T[] values, T[] own)
            where T : IComparable<T>
        {
            for (int i = 0; i < values.Length; i++)
            {
                if (own[i].CompareTo(values[i]) > 0)
                    values[i] = own[i];
            }
        }
    }

    /// <summary>Enters the school into the money record when its funds beat it, and stores that. Neither a finished game counts
    /// nor another player's.</summary>
    public static void HiScoreSave()
    {
        if (GameClear != 0 || KirokuSuzi[MoneyRecord] >= Shikin || AppData.GetInstance().IsVisiting)
            return;
        KirokuName[MoneyRecord] = SchoolName;
        KirokuSuzi[MoneyRecord] = Shikin;
        KirokuTouroku[MoneyRecord] = 0;
        try
        {
            AppData.GetInstance().SaveSystem();
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }

    /// <summary>The one order of the stream, for both directions.</summary>
    private static void WalkRecords(StateWalk walk)
    {
        walk.Text(ref KirokuName[0]);
        if (walk.IsReading)
            errorFunc_ = 20020;
        walk.Text(ref KirokuName[1]);
        for (int i = 0; i < KirokuTouroku.Length; i++)
        {
            walk.Long(ref KirokuSuzi[i]);
            walk.Byte(ref KirokuTouroku[i]);
        }

        for (int i = 0; i < FirstUniforms; i++)
            WalkUniform(walk, i);

        walk.Count(ref SenmonMax, SenmonEnabled);
        for (int i = 0; i < SenmonMax; i++)
            walk.Byte(ref SenmonEnabled[i]);
        walk.Count(ref KentikuMax, KentikuLevel);
        for (int i = 0; i < KentikuMax; i++)
        {
            // The tables have columns for five levels; any other would end every later game.
            walk.Byte(ref KentikuLevel[i]);
            KentikuLevel[i] = Math.Clamp(KentikuLevel[i], (sbyte)1, (sbyte)5);
            walk.Int(ref KentikuRaikyaku[i]);
        }

        walk.Count(ref MapFieldMax, MapFieldClear);
        for (int i = 0; i < MapFieldMax; i++)
            walk.Int(ref MapFieldClear[i]);

        for (int i = FirstUniforms; i < SeifukuEnabled[0].Length && !walk.IsAtEnd; i++)
            WalkUniform(walk, i);
    }

    private static void WalkUniform(StateWalk walk, int uniform)
    {
        walk.Byte(ref SeifukuEnabled[0][uniform]);
        walk.Byte(ref SeifukuEnabled[1][uniform]);
    }
}
