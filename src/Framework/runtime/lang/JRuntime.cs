using System.Diagnostics.CodeAnalysis;

namespace java.lang;

/// <summary>The process and its memory.</summary>
[SuppressMessage("Performance", "CA1822", Justification = "callers hold the runtime as an object")]
public class JRuntime
{
    private static JRuntime? instance;

    public static JRuntime GetRuntime() => instance ??= new JRuntime();

    /// <summary>Free memory of the heap in bytes, asked on the main thread.</summary>
    public long FreeMemory() => JavaPlugin.FreeMemory();

    /// <summary>Size of the heap in bytes, asked on the main thread.</summary>
    public long TotalMemory() => JavaPlugin.TotalMemory();

    public void Gc() => GC.Collect(0);

    public void Exit(int status) => Environment.Exit(status);
}
