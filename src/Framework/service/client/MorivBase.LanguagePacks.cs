using System.Text;

namespace moriv.vanta.system;

/// <content>The maker's service for language packs that players make.</content>
public abstract partial class MorivBase
{
    private const string LangPackScript = "com/cgi/langpack.php";

    /// <summary>1 when the service wants the template, which it does not have yet.</summary>
    public int ConnectLangPackCheck(string file, int ver, int hash)
    {
        byte[] reply = Connect(LangPackRequest("check", file, ver, hash)) ?? [];
        return int.Parse(Encoding.UTF8.GetString(reply)) == 1 ? 1 : 0;
    }

    public void ConnectLangPackSet(string file, int ver, int hash, string data) =>
        Connect(LangPackRequest("set", file, ver, hash), Encoding.UTF8.GetBytes(data));

    /// <summary>Opens the page on which a pack is written.</summary>
    public void ConnectLangPackWeb(string file, string? copyFile) =>
        Canvas.OpenBrowser($"{GetCommonServer()}{LangPackScript}?file={WithoutBlanks(file)}"
            + (copyFile is null ? "" : "&file2=" + WithoutBlanks(copyFile)));

    /// <summary>The files of the service's language-pack library.</summary>
    public List<byte[]> ConnectLangPackLib()
    {
        string language = MakeQuery("lang", JLocale.GetDefault().ToString());
        return [.. Connect($"{GetCommonServer()}{LangPackScript}?mode=lib{language}", true) ?? []];
    }

    private string LangPackRequest(string mode, string file, int ver, int hash) => GetCommonServer() + LangPackScript + "?"
        + (MakeQuery("mode", mode) + MakeQuery("file", file) + MakeQuery("ver", ver) + MakeQuery("hash", hash))[1..];

    private static string WithoutBlanks(string file) => file.Replace(" ", "").Replace("\u3000", "");
}
