namespace moriv.vanta.util;

/// <summary>Receives every error line, also in builds that print nothing.</summary>
public interface LogListener
{
    void OnRecvLog(string? log);

    /// <summary>For a listener that wants the exception behind a line as well.</summary>
    void OnRecvLog(string? log, Exception? cause) => OnRecvLog(log);
}

/// <summary>The development log. Lines are written while <c>Config.PRINT</c> is on, asked at every call; error lines also go to
/// the listener whatever the switch says. May be called from any thread.</summary>
public static partial class Log
{
    private static LogListener? listener_;

    public static void SetListener(LogListener? listener) => listener_ = listener;

    public static void Print(string? text)
    {
        if (Config.PRINT)
            DebugLog(text);
    }

    public static void Println(string? text) => Print(text);

    /// <summary>Writes whatever the print switch says.</summary>
    public static void DebugLog(string? text) => Engine.EngineLog.Info(text ?? "");

    /// <summary>Notes a step or a caught exception; returns the line, never null.</summary>
    public static string Info(string? text, Exception? t = null)
    {
        string? line = GetThrowableLog(text, t);
        Write(line, t);
        return line ?? "";
    }

    public static string Info(Exception? t)
    {
        Write(null, t);
        return "";
    }

    /// <summary>As <see cref="Info(string?, Exception?)"/>, and tells the listener.</summary>
    public static string Error(string? text, Exception? t = null)
    {
        string? line = GetThrowableLog(text, t);
        Write(line, t);
        listener_?.OnRecvLog(line, t);
        return line ?? "";
    }

    /// <summary>Tells the listener the exception's full text.</summary>
    public static string Error(Exception? t)
    {
        Write(null, t);
        if (t is not null)
            listener_?.OnRecvLog(t.ToString());
        return "";
    }

    /// <summary>The short type name, a colon and the text; the text alone without an exception.</summary>
    public static string? GetThrowableLog(string? text, Exception? t)
    {
        if (t is null)
            return text;
        return text is null ? GetThrowableName(t) : GetThrowableName(t) + ":" + text;
    }

    /// <summary>The type's name without "Exception" and "Error": "EOF" for EOFException.</summary>
    public static string GetThrowableName(Exception? t)
    {
        if (t is null)
            return "";
        string name = WithoutSuffix(t.GetType().Name, "Exception");
        return WithoutSuffix(name, "Error");
    }

    private static string WithoutSuffix(string name, string suffix) =>
        name.EndsWith(suffix, StringComparison.Ordinal) ? name[..^suffix.Length] : name;

    private static void Write(string? line, Exception? t)
    {
        if (!Config.PRINT)
            return;
        if (line is not null)
            DebugLog(line);
        if (t is not null)
            DebugLog(t.ToString());
    }
}
