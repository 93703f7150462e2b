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

    public string CgiRegistScoreURL(string? m, string? s, string? r) =>
        Config.URL_REGIST_SCORE + VersionQuery + MakeQuery("&m=", m) + MakeQuery("&s=", s) + MakeQuery("&r=", r);

    public byte[] CgiRegistScore(string? m, string? s, string? r) => Http.Connect(CgiRegistScoreURL(m, s, r), null, false);

    public string CgiGetScoreURL(string? m) => Config.URL_GET_SCORE + VersionQuery + MakeQuery("&m=", m);

    public byte[] CgiGetScore(string? m) => Http.Connect(CgiGetScoreURL(m), null, false);

    public string CgiRankingURL(string? m, string? r, string? p) =>
        Config.URL_RANKING + VersionQuery + MakeQuery("&m=", m) + MakeQuery("&r=", r) + MakeQuery("&p=", p);

    public byte[] CgiRanking(string? m, string? r, string? p) => Http.Connect(CgiRankingURL(m, r, p), null, false);

    /// <summary>A data file in its parts.</summary>
    public byte[][] PhpDlFile(string? dir, string file) => Http.Connect(GetDataUrl(dir, file), null, false, true);

    /// <summary>A data file as it is.</summary>
    public byte[] PhpDlFile2(string? dir, string file) => Http.Connect(GetDataUrl(dir, file), null, false);

    private static string GetDataUrl(string? dir, string file) =>
        Config.URL_DATA + (dir is null ? "" : dir + "/") + file + ".dat";
}
