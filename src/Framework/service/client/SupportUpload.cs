using System.IO;
using System.Text;

namespace main;

/// <summary>One request of an upload: what it holds, as which file, and its place in it.</summary>
internal sealed record UploadStep(byte[] Data, string Name, string Index);

/// <summary>How saves reach the makers when a player needs help: first a text about the game, then the data in pieces.</summary>
internal static class SupportUpload
{
    public const int ChunkSize = 51200;

    private const string InfoName = "info", SaveName = "save";

    /// <summary>The text as the first step, then the data in chunks.</summary>
    public static UploadStep[] MakeSteps(string info, byte[] data, string suffix = "")
    {
        var steps = new UploadStep[1 + (data.Length + ChunkSize - 1) / ChunkSize];
        steps[0] = new UploadStep(Encoding.UTF8.GetBytes(info), InfoName, "0");
        for (int i = 1; i < steps.Length; i++)
        {
            int start = (i - 1) * ChunkSize, end = Math.Min(start + ChunkSize, data.Length);
            steps[i] = new UploadStep(data[start..end], SaveName + suffix, (i - 1).ToString());
        }

        return steps;
    }

    /// <summary>The local time that names an upload, as year.month.day_hour.minute.second.</summary>
    public static string GetDate()
    {
        var now = JCalendar.GetInstance();
        return $"{now.Get(JCalendar.YEAR)}.{now.Get(JCalendar.MONTH) + 1:00}.{now.Get(JCalendar.DAY_OF_MONTH):00}_"
            + $"{now.Get(JCalendar.HOUR_OF_DAY):00}.{now.Get(JCalendar.MINUTE):00}.{now.Get(JCalendar.SECOND):00}";
    }

    /// <summary>A failure as the support reads it: the script of the last failed request, then the failure without the names
    /// of its type's folders.</summary>
    public static string Describe(Exception error)
    {
        string text = "";
        if (Http.GetErrorUrl() is { Length: > 0 } url)
            text = $"{Path.GetFileNameWithoutExtension(url.Split('?')[0])},{Http.GetErrorCode()}\n";

        string details = error.ToString();
        text += details[Math.Max(0, details.IndexOf(error.GetType().Name, StringComparison.Ordinal))..];
        return error switch
        {
            ConnectionException connection => text + "," + connection.GetStatus(),
            UIException ui => text + "," + ui.GetStatus(),
            _ => text,
        };
    }
}
