using System.Text;

namespace moriv.vanta.system;

/// <content>Addresses of requests. The query travels scrambled, with check values by which the service knows it for whole.
/// </content>
public abstract partial class MorivBase
{
    private const string ScrambledQuery = "_1=";

    /// <summary>Levels at which the service logs a script: what was sent, what was answered, the queries.</summary>
    private const int DefaultLogLevel = 222;

    private readonly Dictionary<string, int> cgiLogLevel_ = [];

    private static byte[] QueryKey => Settings.Current.MakerService.QueryKey;

    /// <summary>"&amp;key=value" for a query; nothing without a value. A player's name loses its do-not-translate mark.</summary>
    public static string MakeQuery(string query, string? param)
    {
        if (string.IsNullOrEmpty(param))
            return "";
        return (query.StartsWith('&') ? "" : "&") + query + (query.EndsWith('=') ? "" : "=")
            + URLEncoder.Encode(param.Replace($"{Language.NAME_MARK}", ""), "UTF-8");
    }

    public static string MakeQuery(string query, long param) => MakeQuery(query, param.ToString());

    public string MakeUrl(string cgi) => MakeUrl(cgi, null);

    /// <summary>The address of a request.</summary>
    /// <param name="cgi">A script of the game's own host, or a complete address; either with its query.</param>
    /// <param name="send">The body that will be posted.</param>
    public string MakeUrl(string cgi, byte[]? send)
    {
        int queryAt = cgi.IndexOf('?') is >= 0 and var mark ? mark : cgi.IndexOf('&');
        string script = queryAt < 0 ? cgi : cgi[..queryAt];
        string query = queryAt < 0 ? "" : cgi[(queryAt + 1)..];
        string? baseUrl = null;
        if (script.StartsWith("http://", StringComparison.Ordinal) || script.StartsWith("https://", StringComparison.Ordinal))
        {
            int file = script.LastIndexOf('/') + 1;
            (baseUrl, script) = (script[..file], script[file..]);
        }

        string request = script + "?" + CompleteQuery(query.Length > 0 ? "&" + query : "");
        string url = baseUrl is null ? Proc_changeUrl(ServiceFolder() + request, request) : baseUrl + request;
        return Scramble(url, send) + $"&hl={(Language.Japanese ? "ja" : "en")}&log={GetLogLevel(script)}"
            + "&pkg=" + MorivPlugin.GetPackageName();
    }

    /// <summary>Sets at which level the service logs a script; -1 keeps the usual one.</summary>
    public void SetLogLevel(string cgi, int send, int recv, int query) =>
        cgiLogLevel_[cgi] = (send == -1 ? 2 : send) * 100 + (recv == -1 ? 2 : recv) * 10 + (query == -1 ? 3 : query);

    /// <summary>For developers: a text as numbers, to stand in code where nobody reads it.</summary>
    public static string Encode(string src)
    {
        if (!Config.DEBUG)
            return "";
        byte[] text = Encoding.UTF8.GetBytes(Base64.Encode(src));
        Encrypter.Encode(text, Settings.Current.MakerService.TextKey);
        return string.Join(',', text);
    }

    /// <summary>The text of such numbers.</summary>
    public static string Decode(params int[] src)
    {
        byte[] text = Array.ConvertAll(src, static value => unchecked((byte)value));
        Encrypter.Decode(text, Settings.Current.MakerService.TextKey);
        return Encoding.UTF8.GetString(Base64.Decode(text) ?? []);
    }

    /// <summary>Adds who asks to what the caller did not say itself.</summary>
    private string CompleteQuery(string query)
    {
        Add("&pid=", Config.PID.ToString());
        Add("&ver=", appliVersion_.ToString());
        Add("&userid=", userId_);
        Add("&pkg=", MorivPlugin.GetPackageName());
        return query.Replace("&&", "&")[1..];

        void Add(string key, string value)
        {
            if (!query.Contains(key, StringComparison.Ordinal))
                query += MakeQuery(key, value);
        }
    }

    private string ServiceFolder()
    {
        string host = host_ ?? throw new InvalidOperationException("The service client has no host yet.");
        string platform = Config.APPLI_TYPE switch
        {
            Config.APPLITYPE_DOCOMO => "docomo",
            Config.APPLITYPE_SOFTBANK => "softbank",
            Config.APPLITYPE_ANDROID or Config.APPLITYPE_IPHONE => "android",
            _ => "",
        };
        return $"{host}{platform}/gm{Config.PID}/cgi/";
    }

    /// <summary>Replaces the query by its scrambled form and the check values.</summary>
    private static string Scramble(string url, byte[]? send)
    {
        int mark = url.IndexOf('?');
        byte[] query = Encoding.UTF8.GetBytes(url[(mark + 1)..]);
        Encrypter.Encode(query, QueryKey);
        string text = Base64.Encode(query);
        return url[..mark] + "?" + ScrambledQuery + URLEncoder.Encode(text)
            + "&_2=" + MD5.GetValue(Encoding.UTF8.GetBytes(text))
            + (send is null ? "" : "&_3=" + MD5.GetValue(send));
    }

    /// <summary>The address with its query in the clear, each item once, without what changes from request to request.</summary>
    internal static string DecodeUrl(string url)
    {
        int at = url.IndexOf(ScrambledQuery, StringComparison.Ordinal);
        if (at >= 0)
        {
            int end = url.IndexOf('&', at) is >= 0 and var next ? next : url.Length;
            byte[] query = Base64.Decode(URLDecoder.Decode(url[(at + ScrambledQuery.Length)..end])) ?? [];
            Encrypter.Decode(query, QueryKey);
            url = url[..at] + Encoding.UTF8.GetString(query) + url[end..];
        }

        url = URLDecoder.Decode(url);
        int mark = url.IndexOf('?');
        if (mark < 0)
            return url;
        var items = new List<string>();
        foreach (string item in url[(mark + 1)..].Split('&'))
        {
            if (!items.Contains(item) && !item.StartsWith("_2=") && !item.StartsWith("hl=") && !item.StartsWith("log="))
                items.Add(item);
        }

        return url[..(mark + 1)] + string.Join('&', items);
    }

    private int GetLogLevel(string script)
    {
        int end = script.IndexOf(".php", StringComparison.Ordinal) is >= 0 and var php ? php
            : script.IndexOf(".cgi", StringComparison.Ordinal);
        string name = end < 0 ? script : script[..end];
        return cgiLogLevel_.GetValueOrDefault(end < 0 ? name : name[(name.LastIndexOf('/') + 1)..], DefaultLogLevel);
    }
}
