using System.Linq;

namespace moriv.vanta.system.lineup.ui;

/// <summary>Chooses which of the maker's other applications to tell the player about: by weight and chance, and those first that
/// the player has never seen. Nothing that goes wrong here is worth more than a line in the log.</summary>
public partial class LineupManager
{
    /// <summary>Added to the weight of an entry with priority that was never shown.</summary>
    private const int NewcomerWeight = 10_000_000;

    protected static LineupManager? instance_;

    /// <summary>The entries that can be shown in the player's language.</summary>
    private LineupData[] lineupList_ = [];

    /// <summary>By product id.</summary>
    private int[] showCount_ = [];

    private LineupData[] showLineups_ = [];

    /// <summary>Null as long as the game registers none.</summary>
    public static LineupManager? GetInstance() => instance_;

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget() => instance_ = null;

    /// <summary>Called when the service client is prepared, for a game that has something to add.</summary>
    public virtual void Init()
    {
    }

    /// <summary>Brings the list up to date and picks so many entries, or none. Blocks, so it is for a worker.</summary>
    public void Start(int num) => WithArchive(archive =>
    {
        bool hasList = LoadKeptList();
        hasList |= RefreshList(hasList);
        if (hasList || LoadPackagedList(archive))
            Pick(num, archive, new JRandom(JSystem.CurrentTimeMillis()));
    });

    public bool CheckShowableLineup() => showLineups_.Length > 0;

    /// <summary>What <see cref="Start"/> picked, each with its banner.</summary>
    public LineupData[] GetShowableLineups() => showLineups_;

    /// <summary>All entries, without asking the service; null when the game's data hold no list.</summary>
    public LineupData[]? GetLineups()
    {
        bool hasList = true;
        if (lineupList_.Length == 0)
            WithArchive(archive => hasList = LoadKeptList() || LoadPackagedList(archive));
        return hasList ? lineupList_ : null;
    }

    public void UnloadImage()
    {
        foreach (LineupData entry in lineupList_.Concat(showLineups_))
            entry.UnloadImage();
    }

    /// <summary>The show counts for the client's record: their number, then the low byte of each.</summary>
    public byte[] Write()
    {
        using var stream = new ByteArrayOutputStream();
        StreamUtil.WriteShort(stream, (short)showCount_.Length);
        foreach (int count in showCount_)
            stream.Write(count & 0xff);
        return stream.ToByteArray();
    }

    public void Load(byte[] data)
    {
        using var stream = new ByteArrayInputStream(data);
        int[] counts = new int[StreamUtil.ReadShort(stream)];
        for (int i = 0; i < counts.Length; i++)
            counts[i] = StreamUtil.ReadByte(stream);
        showCount_ = counts;
    }

    /// <summary>Draws until enough entries have a banner; one without is out for this time.</summary>
    private void Pick(int num, JarInflater archive, JRandom random)
    {
        int largestId = lineupList_.Select(entry => entry.GetGameId()).DefaultIfEmpty().Max();
        Array.Resize(ref showCount_, Math.Max(largestId + 1, showCount_.Length));
        appli.GameAppli[] offered = MorivBase.GetInstance().GetAppList(true, true);
        long[] weights = Array.ConvertAll(lineupList_, entry => (long)entry.GetRatio(offered)
            + (showCount_[entry.GetGameId()] == 0 && entry.GetPriority() >= 1 ? NewcomerWeight : 0));

        var picked = new List<LineupData>();
        while (picked.Count < num && DrawLot(weights, random) is { } index)
        {
            weights[index] = 0;
            LineupData entry = lineupList_[index];
            if (entry.LoadStoredImage(archive) || entry.FetchImage())
                picked.Add(entry);
        }

        if (picked.Count < num)
        {
            picked.ForEach(entry => entry.UnloadImage());
            return;
        }

        showLineups_ = [.. picked];
        picked.ForEach(entry => showCount_[entry.GetGameId()]++);
    }

    /// <summary>A place, each as likely as its weight; null when nothing weighs anything.</summary>
    internal static int? DrawLot(long[] weights, JRandom random)
    {
        long total = weights.Sum();
        if (total < 1)
            return null;
        long lot = total <= int.MaxValue ? random.NextInt((int)total)
            : ((long)random.NextInt() << 31 | (long)random.NextInt()) % total;
        int index = 0;
        while ((lot -= weights[index]) >= 0)
            index++;
        return index;
    }
}
