using form;

namespace ext.util;

/// <content>The maker's scripts and the page with the terms of use.</content>
public partial class Lib
{
    private static string? host_;

    public static void SetHost(string host) => host_ = "http://" + host + (host.EndsWith('/') ? "" : "/");

    /// <summary>Calls one of the game's scripts and waits for the reply: for a worker, after <see cref="SetHost"/>.</summary>
    public static byte[] ConnectPHP(string cgi)
    {
        string platform = Config.APPLI_TYPE switch
        {
            Config.APPLITYPE_ANDROID  => "android",
            Config.APPLITYPE_DOCOMO   => "docomo",
            Config.APPLITYPE_SOFTBANK => "softbank",
            _                         => "",
        };
        return Http.Connect($"{host_}{platform}/gm{Config.PID}/cgi/{cgi}", null, false);
    }

    public static string GetNotesUrl() =>
        $"{Settings.Current.Services.PolicyUrl}/android/policy/{(Language.Japanese ? "" : "en/")}app_gm{Config.PID}_kiyaku.html";

    /// <summary>Opens the terms in the browser. A failure is told over the form, if there is one.</summary>
    public static void OpenNotesPage(FormBase? form)
    {
        if (!Canvas.OpenBrowser(GetNotesUrl()))
            form?.Push(SubForm.MakeDialog(MorivText.LT("通信に失敗しました")));
    }
}
