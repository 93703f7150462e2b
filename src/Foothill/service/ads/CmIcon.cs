using System.Text;
using form;
using main;

namespace moriv.vanta.system;

/// <summary>Icons of the maker's other games, one of which is shown at a time. The list is kept in the system record and only
/// fetched when the service has a newer one.</summary>
public class CmIcon
{
    private static readonly JRandom random = new();

    private readonly AppData apdat_ = AppData.GetInstance();
    private int version_;
    private List<Data> list_ = [];
    private int currentIndex_;

    /// <summary>Brings the list up to date. Blocks, so it is for a worker. False when the request failed, which leaves the kept
    /// list, or when its answer cannot be read, which throws that list away.</summary>
    public bool Load(string baseUrl)
    {
        ReadKept();
        string reply;
        try
        {
            reply = HouseAdScript.Ask($"{baseUrl}php/icon.php?version={version_}");
        }
        catch (Exception error)
        {
            Log.Info("icon.php", error);
            return false;
        }

        string[] lines = reply.Split('\n');
        if (lines.Length == 1)
        {
            if (reply == "EMPTY")
                Dispose();
            return true;
        }

        try
        {
            Take(lines);
        }
        catch (Exception error)
        {
            Log.Info("icon.php", error);
            Dispose();
            Keep([]);
            return false;
        }

        using var stream = new ByteArrayOutputStream();
        _Save(stream);
        Keep(stream.ToByteArray());
        Shuffle();
        return true;
    }

    /// <summary>Picks any icon that leads somewhere.</summary>
    public void Shuffle()
    {
        const int TriesForEach = 1000;
        currentIndex_ = -1;
        for (int left = list_.Count * TriesForEach; left > 0 && currentIndex_ < 0; left--)
        {
            int index = Random(list_.Count);
            if (list_[index].IsEnable())
                currentIndex_ = index;
        }
    }

    /// <summary>The icon that is shown now.</summary>
    public Data? GetData() => (uint)currentIndex_ < (uint)list_.Count ? list_[currentIndex_] : null;

    public Image? GetImage() => GetData()?.GetImg();

    /// <summary>Opens what the icon leads to.</summary>
    public void Send() => GetData()?.Send();

    public void Dispose()
    {
        version_ = 0;
        foreach (Data icon in list_)
            icon.Dispose();
        list_ = [];
    }

    public static int Random(int range) => range == 0 ? 0 : Math.Abs(random.NextInt() % range);

    public void _Load(InputStream stream)
    {
        Dispose();
        version_ = StreamUtil.ReadInt(stream);
        for (int left = StreamUtil.ReadInt(stream); left > 0; left--)
            list_.Add(Data.Load(stream));
    }

    public void _Save(OutputStream stream)
    {
        StreamUtil.WriteInt(stream, version_);
        StreamUtil.WriteInt(stream, list_.Count);
        foreach (Data icon in list_)
            icon.Save(stream);
    }

    /// <summary>A kept list that is damaged counts as none: the service sends it again.</summary>
    private void ReadKept()
    {
        if (apdat_.sysSave_.bins[AppData.SYSSAVEB_CM_ICON] is not { Length: > 0 } kept)
            return;
        try
        {
            using var stream = new ByteArrayInputStream(kept);
            _Load(stream);
        }
        catch (Exception error)
        {
            Log.Info("SYSSAVEB_CM_ICON", error);
            Dispose();
        }
    }

    /// <summary>The version, then a line for each icon: two links and the picture.</summary>
    private void Take(string[] lines)
    {
        Dispose();
        version_ = int.Parse(lines[0]);
        foreach (string line in lines.AsSpan(1))
        {
            string[] fields = line.Split('\t');
            list_.Add(new Data(fields[0], fields[1], Encoding.UTF8.GetBytes(fields[2])));
        }
    }

    /// <summary>The list serves this run also when it cannot be stored.</summary>
    private void Keep(byte[] list)
    {
        apdat_.sysSave_.bins[AppData.SYSSAVEB_CM_ICON] = list;
        try
        {
            apdat_.SaveSystem();
        }
        catch (Exception error)
        {
            Log.Info("SYSSAVEB_CM_ICON", error);
        }
    }

    /// <summary>One icon and what it leads to. Its picture is decoded when it is first shown.</summary>
    public class Data
    {
        private string androidURL_;
        private string iosURL_;

        /// <summary>The picture as base64 text.</summary>
        private byte[]? imgSrc_;

        private Image? image_;

        public Data(string androidURL, string iosURL, byte[]? imgData) =>
            (androidURL_, iosURL_, imgSrc_) = (androidURL, iosURL, imgData);

        public bool IsEnable() => imgSrc_ is not null && androidURL_.Length > 0;

        /// <summary>An icon whose picture turns out to be none is of no use from then on.</summary>
        public Image? GetImg()
        {
            if (!IsEnable())
                return null;
            image_ ??= ForeignPicture.TryLoad(() => Base64.Decode(imgSrc_!));
            if (image_ is null)
                imgSrc_ = null;
            return image_;
        }

        public string GetURL() => androidURL_;

        public void Send()
        {
            if (IsEnable())
                Canvas.OpenBrowser(androidURL_);
        }

        public static Data Load(InputStream stream) =>
            new(StreamUtil.ReadString(stream) ?? "", StreamUtil.ReadString(stream) ?? "", StreamUtil.Read(stream, true));

        public void Save(OutputStream stream)
        {
            StreamUtil.WriteString(stream, androidURL_);
            StreamUtil.WriteString(stream, iosURL_);
            StreamUtil.Write(stream, imgSrc_, true);
        }

        public void ImgDispose()
        {
            image_?.Dispose();
            image_ = null;
        }

        public void Dispose()
        {
            androidURL_ = iosURL_ = "";
            imgSrc_ = null;
            ImgDispose();
        }
    }
}
