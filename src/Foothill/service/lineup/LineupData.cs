using System.Linq;

namespace moriv.vanta.system.lineup.ui;

/// <summary>One advertised application in one language: its banner, text and link, and how often it wants to be shown in which
/// game. Entries come from a server, so one that could do harm is refused when it is read.</summary>
public class LineupData
{
    /// <summary>Show counts are kept by product id, behind a 16-bit length.</summary>
    private const int LargestGameId = short.MaxValue - 1;

    private const int Pieces = 5;

    /// <summary>A weight for one game that leaves the choice to the later ones.</summary>
    private const int PassedOver = -1;

    private int gameId_;
    private string explain_ = "";
    private string url_ = "";
    private string file_ = "";
    private int priority_;

    /// <summary>The weight in any game, then the weights in single games.</summary>
    private (int Viewer, int Weight)[] ratio_ = [];

    private Image? image_;

    public int GetGameId() => gameId_;
    public string GetExplain() => explain_;
    public string GetURL() => url_;

    /// <summary>From 1 on, the entry comes first until it has been shown once.</summary>
    public int GetPriority() => priority_;

    public Image? GetImage() => image_;

    public string GetFileName() => $"gm{gameId_}{file_}.png";

    /// <summary>Reads "text@link@banner suffix@priority@weights"; the weights are "0,default&amp;game,weight".</summary>
    public void Load(int gameId, string src)
    {
        string[] pieces = StringUtil.Split(src, "@");
        if (gameId is < 0 or > LargestGameId)
            throw new FormatException($"The lineup names the product id {gameId}.");
        if (pieces.Length < Pieces)
            throw new FormatException($"An entry of the lineup has {pieces.Length} pieces.");
        if (pieces[2].Contains("..") || pieces[2].Any(letter => letter is '/' or '\\' or ':' or < ' '))
            throw new FormatException("The name of a banner of the lineup leads to another folder.");

        (gameId_, explain_, url_, file_, priority_) = (gameId, pieces[0], pieces[1], pieces[2], int.Parse(pieces[3]));
        ratio_ = Array.ConvertAll(StringUtil.Split(pieces[4], "&"), ReadWeight);
    }

    /// <summary>How much the entry weighs in this game; nothing when the player could not get what it advertises.</summary>
    public int GetRatio() => GetRatio(MorivBase.GetInstance().GetAppList(true, true));

    /// <summary>Takes the banner from the game's data or from those fetched earlier; false when it is in neither.</summary>
    public bool LoadImage()
    {
        if (image_ is null)
            LineupManager.WithArchive(archive => LoadStoredImage(archive));
        return image_ is not null;
    }

    public void UnloadImage()
    {
        image_?.Dispose();
        image_ = null;
    }

    internal int GetRatio(appli.GameAppli[] offered)
    {
        if (explain_ == "" || url_ == "" || gameId_ == Config.PID || !Array.Exists(offered, app => app.Pid == gameId_))
            return 0;
        if (ratio_.Length == 0)
            throw new FormatException("An entry of the lineup has no weight.");
        foreach ((int viewer, int weight) in ratio_.AsSpan(1))
        {
            if (viewer == Config.PID && weight != PassedOver)
                return weight;
        }

        return Math.Max(ratio_[0].Weight, 0);
    }

    /// <summary>A link without "http://" is a package id, which goes into the address of the store's page.</summary>
    internal void CompleteLink(string storeLink)
    {
        if (url_ != "" && !url_.Contains("http://"))
            url_ = StringUtil.Replace(storeLink, url_);
    }

    internal bool LoadStoredImage(JarInflater archive) =>
        TakeImage(() => archive.GetData(GetFileName())) || TakeImage(() => LineupManager.GetPreferences(GetFileName()));

    /// <summary>Asks the service for the banner. Only a real picture is kept: a kept one is never asked for again.</summary>
    internal bool FetchImage()
    {
        byte[]? picture = null;
        if (!TakeImage(() => picture = MorivBase.GetInstance().ConnectLineupImage(GetFileName()).FirstOrDefault()))
            return false;
        LineupManager.Attempt(() => LineupManager.PutPreferences(GetFileName(), picture));
        return true;
    }

    private bool TakeImage(Func<byte[]?> read)
    {
        UnloadImage();
        LineupManager.Attempt(() => image_ = read() is { } picture ? global::form.ForeignPicture.Load(picture) : null);
        return image_ is not null;
    }

    private static (int, int) ReadWeight(string pair) => StringUtil.Split(pair, ",") is [var viewer, var weight, ..]
        ? (int.Parse(viewer), int.Parse(weight))
        : throw new FormatException("A weight of the lineup is not a pair of numbers.");
}
