using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text;

namespace online;

/// <summary>Small helpers of the online edition: times, money and other texts, and calls to the device.</summary>
public static partial class HelpUtil
{
    public const int GENERAL_MAX_QUALITY = 6;
    public const int GENERAL_ATTRIBUTE_COEFFICIENT = 5;

    private const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    /// <summary>The program's clock in the machine's time zone.</summary>
    public static DateTime Now => Local(CurrTimeStamp());

    /// <summary>Milliseconds since 1970.</summary>
    public static long CurrTimeStamp() => Engine.Host.Clock.Now;

    /// <summary>Milliseconds from a local time to now, in single precision; beyond 24 days either way it stays at the limit of
    /// 32 bits.</summary>
    public static long GetTimeSpan(DateTime since) =>
        int.CreateSaturating((float)((Now - since).Ticks / TimeSpan.TicksPerMillisecond));

    public static string JsTime2CSharp(long milliseconds) => $"{Local(milliseconds):yyyy-MM-dd HH:mm:ss}";

    public static string JsTime2CSharpWithoutSeconds(long milliseconds) => $"{Local(milliseconds):yyyy-MM-dd HH:mm}";

    public static string TimeStampFormat(int seconds) => JsTime2CSharp(seconds * 1000L);

    public static string GetTimeFormatMail(DateTime time) => $"{time:MM/dd HH:mm}";

    /// <summary>A duration as "25:01:01"; empty when it is negative.</summary>
    public static string GetTimeFormat(int seconds) =>
        seconds < 0 ? "" : $"{seconds / Hour:00}:{seconds % Hour / Minute:00}:{seconds % Minute:00}";

    /// <summary>A duration as the word table writes a clock's reading.</summary>
    public static string GetIntlTimeFormat(int seconds) =>
        Fill(WordId.Clock, seconds / Hour, $"{seconds % Hour / Minute:00}", $"{seconds % Minute:00}");

    /// <summary>A duration in words, from its largest unit on.</summary>
    public static string GetTimeFormatChinese(int seconds) => seconds switch
    {
        >= Day => Fill(WordId.FromDays, seconds / Day, seconds % Day / Hour, seconds % Hour / Minute, seconds % Minute),
        >= Hour => Fill(WordId.FromHours, seconds / Hour, seconds % Hour / Minute, seconds % Minute),
        >= Minute => Fill(WordId.FromMinutes, seconds / Minute, seconds % Minute),
        > 0 => Fill(WordId.Seconds, seconds),
        0 => "0",
        _ => "",
    };

    /// <summary>From six characters on in ten thousands, with fewer decimals the longer it gets.</summary>
    public static string GetMoneyFormattedText(int amount)
    {
        const int LongestPlain = 5, ShortestWithoutDecimals = 8;
        string plain = amount.ToString();
        if (plain.Length <= LongestPlain)
            return plain;
        int decimals = Math.Max(0, ShortestWithoutDecimals - plain.Length);
        return (amount / 10000f).ToString("F" + decimals) + Word(WordId.TenThousand);
    }

    /// <summary>A dump of bytes on one line; a backslash and an n follow every sixteenth.</summary>
    public static string ParseHexString(byte[] bytes)
    {
        var text = new StringBuilder();
        for (int i = 0; i < bytes.Length; i++)
            text.Append($"{bytes[i]:X2} ").Append(i % 16 == 15 ? @"\n" : "");
        return text.ToString();
    }

    public static bool FloatEquals(float a, float b) => Math.Abs(a - b) < 0.0001f;

    public static int CalcPortOilOutput(long influence, int level) =>
        (int)(MathF.Pow(level, 0.25f) * 5 + MathF.Sqrt(influence) + 10);

    /// <summary>Exactly three numbers between commas; one that does not read is the lowest there is.</summary>
    public static Vector3 GetSplitVector3(string? text) => StrParser.ParseFloatList(text, float.MinValue) is [var x, var y, var z]
        ? new Vector3(x, y, z)
        : throw new NullReferenceException("1111");

    /// <summary>A line for the caller, and an indented one for each of its callers.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static string GetCallStack()
    {
        var text = new StringBuilder();
        foreach (StackFrame frame in new StackTrace(1, fNeedFileInfo: true).GetFrames())
        {
            text.Append(text.Length == 0 ? "" : "  ").Append(frame.GetMethod());
            if (frame.GetFileName() is { } file)
                text.Append($" ({file}: {frame.GetFileLineNumber()})");
            text.Append('\n');
        }

        return text.ToString();
    }

    /// <summary>Calls a static method of the device; its failure reaches the caller.</summary>
    public static void AndroidNativeCallStatic(string className, string methodName, params object?[] args)
    {
        if (GameSystemInfo.IsEditor)
            return;
        using IDeviceObject type = IDeviceBridge.Current.OpenClass(className);
        type.Call(methodName, args);
        Debug.Log(className, " Method [", methodName, "] called");
    }

    /// <inheritdoc cref="AndroidNativeCallStatic(string, string, object?[])"/>
    public static T? AndroidNativeCallStatic<T>(string className, string methodName, params object?[] args)
    {
        if (GameSystemInfo.IsEditor)
            return default;
        using IDeviceObject type = IDeviceBridge.Current.OpenClass(className);
        T result = type.Call<T>(methodName, args);
        Debug.Log(className, " Method [", methodName, "] called result [", result, "]");
        return result;
    }

    private static DateTime Local(long milliseconds) => DateTimeOffset.FromUnixTimeMilliseconds(milliseconds).LocalDateTime;

    private static string Word(int id) => Globals.Instance.MDataTableManager.GetWordText(id);

    private static string Fill(int wordId, params object[] values) => string.Format(Word(wordId), values);
}
