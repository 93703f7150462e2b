using System.Text;
using form;

namespace moriv.vanta.system;

/// <summary>The maker's banner on the title screen: a picture that leads to another of their games.</summary>
public class CmBanner
{
    private string url_ = "";
    private Image? image_;

    /// <summary>Asks the service for the banner. It may have none; false when the request failed or its answer makes no sense.
    /// Blocks, so it is for a worker.</summary>
    public bool load(string baseUrl)
    {
        Dispose();
        try
        {
            string reply = HouseAdScript.Ask($"{baseUrl}php/banner.php?platform=android");
            string[] pieces = reply.Split('\t');
            if (pieces is ["OK"])
                return true;
            image_ = ForeignPicture.Load(Base64.Decode(pieces[1]));
            url_ = pieces[0];
            return true;
        }
        catch (Exception error)
        {
            Log.Info("banner.php", error);
            Dispose();
            return false;
        }
    }

    public Image? GetImage() => IsEnable() ? image_ : null;

    public bool IsEnable() => image_ is not null && url_.Length > 0;

    /// <summary>Opens what the banner leads to.</summary>
    public void Send()
    {
        if (IsEnable())
            Canvas.OpenBrowser(url_);
    }

    public void Dispose()
    {
        url_ = "";
        image_?.Dispose();
        image_ = null;
    }
}

/// <summary>The scripts that tell about the maker's other games.</summary>
internal static class HouseAdScript
{
    /// <summary>The reply for this build and the player's language.</summary>
    /// <param name="url">The script with the first item of its query.</param>
    public static string Ask(string url) => Encoding.ASCII.GetString(Http.Connect(
        $"{url}&mode={(Config.DEBUG ? 1 : 0)}&jp={(MyFormBase.IsJapanese_LanguageCode ? 1 : 0)}", null, false));
}
