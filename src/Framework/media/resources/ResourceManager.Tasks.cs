namespace moriv.vanta.ui;

/// <summary>What sets share: archives kept open for a frame, and work of the main thread in slices.</summary>
public partial class ResourceManager
{
    private static readonly List<JarCache> jarCache_ = [];

    /// <summary>Milliseconds that loading takes of the main thread at a time.</summary>
    public static long YieldTime { get; set; } = 150;

    /// <summary>An archive opened from a record.</summary>
    public readonly record struct JarCache(int RsId, int RcId, JarInflater Jar);

    /// <summary>One step of a task: false when the index lies past the end of the work.</summary>
    public delegate bool AsyncProcessMethod(int index);

    /// <summary>The archive kept in a record; it stays open until the frame has been drawn. Main thread only.</summary>
    public static JarInflater OpenJarCache(int rsId, int rcId)
    {
        foreach (JarCache cached in jarCache_)
        {
            if (cached.RsId == rsId && cached.RcId == rcId)
                return cached.Jar;
        }

        var jar = new JarInflater(RecordStore.ReadRecord(rsId, rcId));
        jarCache_.Add(new JarCache(rsId, rcId, jar));
        return jar;
    }

    public static void CloseJarCache()
    {
        for (int i = jarCache_.Count - 1; i >= 0; i--)
            jarCache_[i].Jar.Close();
        jarCache_.Clear();
    }

    /// <summary>Runs the method for 0, 1, 2 and on, on the main thread, until it reports the end. Frames go on between the slices
    /// when the caller is a worker.</summary>
    public static void StartAsyncTask(long sliceTime, AsyncProcessMethod method)
    {
        int next = 0;
        while (MainThread.Ask(RunSlice))
        {
        }

        bool RunSlice()
        {
            long begin = JSystem.CurrentTimeMillis();
            while (method(next))
            {
                next++;
                if (JSystem.CurrentTimeMillis() - begin >= sliceTime)
                    return true;
            }

            return false;
        }
    }
}
