namespace moriv.vanta.native.util;

/// <summary>Calls an operation of the device that only starts a job, and waits for the job's result.</summary>
public static class AsyncThread
{
    /// <summary>The job's result, which can be null; null also when no job was started. On the main thread the frames stand
    /// still meanwhile; from a worker the job is asked once in every round of main-thread work.</summary>
    public static string? CallStatic(IDeviceObject? javaClass, string methodName, params object?[] args)
    {
        using IDeviceObject? job =
            MainThread.Ask(() => Config.UsesDevice ? javaClass!.Call<IDeviceObject?>(methodName, args) : null);
        if (job is null)
            return null;
        while (true)
        {
            (bool finished, string? result) = MainThread.Ask(() => job.Call<bool>("isRunning")
                ? (false, null)
                : (true, job.Call<string?>("getResult")));
            if (finished)
                return result;
        }
    }
}
