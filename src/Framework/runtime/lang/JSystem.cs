namespace java.lang;

/// <summary>The services that the game asks of the machine by the phone runtime's names: wall clock, array copy, exit.</summary>
public static class JSystem
{
    /// <summary>Milliseconds since 1970-01-01 00:00 UTC. Never runs backwards, but jumps when the device clock is put forward.
    /// </summary>
    public static long CurrentTimeMillis() => Engine.Host.Clock.Now;

    /// <summary>Copies elements; correct also for overlapping ranges of one array.</summary>
    public static void Arraycopy(Array src, int src_position, Array dst, int dst_position, int length) =>
        Array.Copy(src, src_position, dst, dst_position, length);

    /// <summary>Asks for a quick collection of the youngest objects.</summary>
    public static void Gc() => JRuntime.GetRuntime().Gc();

    public static void Exit(int status) => JRuntime.GetRuntime().Exit(status);

    /// <summary>The device's model for "Platform" and "microedition.platform"; null for any other key.</summary>
    public static string? GetProperty(string key) =>
        // A name that starts with "ap" would mute the sound effects.
        key is "microedition.platform" or "Platform" ? "Desktop" : null;
}
