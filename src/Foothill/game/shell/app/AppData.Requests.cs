namespace main;

/// <content>Requests to the makers' servers. They wait for the reply, so they are for workers; a failure passes to the caller.
/// </content>
public partial class AppData
{
    private static string VersionQuery => "&ver=" + APPLI_VERSION;

    /// <summary>What went wrong with the calling thread's last request.</summary>
    public string GetHttpErrorText() => Http.GetErrorText();

    /// <summary>Sends one step of an upload.</summary>
    public void Post(string url, string file, string index, string date, byte[] data) =>
        Http.Connect($"{url}&file={file}&index={index}&date=({date})", data, true);

    /// <summary>A part of a query; nothing without a value.</summary>
    public static string MakeQuery(string key, string? value) => value is null ? "" : key + value;
}
