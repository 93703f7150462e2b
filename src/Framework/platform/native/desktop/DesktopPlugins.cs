/*
 * Builds the table of named device classes that DesktopDevice registers beside those of
 * DesktopUtility and DesktopSystem. Callers such as WebBoxPlugin reach an operation by class name
 * and operation name, so both strings must match theirs. Most operations accept the call and do
 * nothing.
 */
namespace moriv.vanta.native.desktop;

/// <summary>The plug-ins beside the main one: start and end, adverts, mail, the web view.</summary>
internal static class DesktopPlugins
{
    /// <summary>
    /// Class names must not repeat, as DesktopDevice adds them to a dictionary that throws on a
    /// duplicate. The mail's subject and body are escaped to keep the link whole: "a&amp;b" becomes
    /// "a%26b".
    /// </summary>
    public static (string, DeviceClass)[] Create() =>
    [
        Class("moriv.android.plugin.Config", new() { ["init"] = Nothing, ["finish"] = Nothing }),
        Class("plugin.Config",              new() { ["init"] = Nothing, ["finish"] = Nothing }),

        // No advert ever comes, which the game takes as "none to show".
        Class("moriv.android.plugin.ad.AdMobView",    new() { ["createLarkinADView"] = Nothing, ["removeAdMobView"] = Nothing }),
        Class("moriv.android.plugin.ad.Interstitial", new() { ["startInterstitialAd"] = Nothing }),

        Class("plugin.Utility", new()
        {
            ["launchMailer"] = args => IMachine.Current.OpenLink(
                $"mailto:?subject={Uri.EscapeDataString((string)args[0]!)}&body={Uri.EscapeDataString((string)args[1]!)}"),
        }),
        Class("plugin.WebBox", new()
        {
            ["create"] = Nothing,
            ["setViewRect"] = Nothing,
            ["loadUrl"] = Nothing,
            ["dispose"] = Nothing,
            ["visible"] = _ => false,
            ["setVisible"] = Nothing,
        }),
    ];

    /// <summary>
    /// Null suits operations called without a result; "visible" is asked for a bool and so answers
    /// false itself.
    /// </summary>
    private static object? Nothing(object?[] args) => null;

    private static (string, DeviceClass) Class(string name, Dictionary<string, Func<object?[], object?>> operations) =>
        (name, new DeviceClass(name) { Operations = operations });
}
