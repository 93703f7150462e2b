namespace moriv.vanta.io;

/// <summary>Numbered records of bytes. Store 0 holds the saves, each in a file of its own with a check value and scrambled;
/// store 1 is served from the packaged archives once their names are set. Storing goes through <see cref="IRecordShelf"/>:
/// files, or the phone's preferences in preference mode.</summary>
public sealed partial class RecordStore
{
    public const int ADDR_EXIST_FLAG = -4;
    public const int ADDR_NUM_RECORDS = -8;
    public const int RSTORE_MAX = 5;
    public const int RINFO_SIZE = 25;
    public const int RSINFO_SIZE = 8;
    public const int CRC_SIZE = 8;

    /// <summary>The stores of a game: what it saves, and what it was packaged with.</summary>
    public const int SystemStore = 0, ResourceStore = 1;

    private const int RecordsInStore = 1000;
    private const int Capacity = 1048576;

    private static RecordStoreListener? listener_;
    private static string[]? resourceFiles_;
    private static bool usePreference_;
    private static IRecordShelf files_ = new FileShelf();

    private readonly int rsId_;

    public RecordStore(int rsId) => rsId_ = rsId;

    private static IRecordShelf Shelf => usePreference_ ? PreferenceShelf.Instance : files_;

    /// <summary>Store 1 while the packaged archives serve it: read-only, and every record exists.</summary>
    private bool IsPackaged => rsId_ == ResourceStore && resourceFiles_ is not null;

    /// <summary>Opens the records' folder; needed once before anything else.</summary>
    public static bool Setup()
    {
        files_ = new FileShelf();
        return true;
    }

    public static void CreateRecordStore() => Setup();

    public static RecordStore OpenRecordStore(int rsId) => new(rsId);

    public static void WriteRecord(int rsId, int rcId, byte[] data) => new RecordStore(rsId).WriteRecord(rcId, data);

    public static byte[] ReadRecord(int rsId, int rcId) => new RecordStore(rsId).ReadRecord(rcId);

    public static void SetListener(RecordStoreListener? listener) => listener_ = listener;

    public static void SetPreferenceMode(bool use) => usePreference_ = use && Config.UsesDevice;

    /// <summary>Names the packaged archives that serve store 1, record by record.</summary>
    public static void SetResourceFiles(string[]? files) => resourceFiles_ = files;

    public static int RegistResource(string file)
    {
        resourceFiles_ = [.. resourceFiles_ ?? [], file];
        return resourceFiles_.Length - 1;
    }

    public static string? GetResourceFile(int id) =>
        resourceFiles_ is { } files && id >= 0 && id < files.Length ? files[id] : null;

    public static int GetRecordInfoSize() => RINFO_SIZE + CRC_SIZE;

    /// <summary>Creates an empty record at the next free number and gives that number.</summary>
    public int AddRecord(int size)
    {
        if (IsPackaged)
            return -1;
        int rcId = GetNumRecords();
        Shelf.Put(NameOf(rcId), []);
        return rcId;
    }

    public int AddRecord(byte[] data)
    {
        if (IsPackaged)
            return -1;
        ArgumentNullException.ThrowIfNull(data);
        int rcId = AddRecord(data.Length);
        WriteRecord(rcId, data);
        return rcId;
    }

    public void WriteRecord(int rcId, byte[] data)
    {
        if (!IsPackaged)
            Shelf.Put(NameOf(rcId), RecordCoding.Seal(data));
    }

    /// <summary>Writes the first array and takes it out of <paramref name="data"/>, so that a large save can be
    /// freed.</summary>
    public void WriteRecord(int rcId, byte[]?[] data)
    {
        if (IsPackaged)
            return;
        WriteRecord(rcId, data[0]!);
        data[0] = null;
    }

    /// <summary>The record's bytes, empty when there are none; a damaged record fails with
    /// <see cref="IllegalFileException"/>.</summary>
    public byte[] ReadRecord(int rcId)
    {
        if (IsPackaged)
        {
            string file = resourceFiles_![rcId];
            return Storage.Read(Storage.MEDIA_RESOURCE, false, file.EndsWith(".dat") ? file : file + ".dat")!;
        }

        return Shelf.Get(NameOf(rcId)) is { Length: > 0 } stored ? RecordCoding.Open(stored) : [];
    }

    public bool ExistRecord(int rcId) => IsPackaged || Shelf.Has(NameOf(rcId));

    /// <summary>Stored length, check value included; -1 when the record does not exist.</summary>
    public int GetRecordSize(int rcId) => IsPackaged ? 0 : Shelf.GetSize(NameOf(rcId));

    /// <summary>One more than the highest record number; numbers in between may be missing. Files that are no records, such
    /// as a player's copies, don't count.</summary>
    public int GetNumRecords()
    {
        if (IsPackaged)
            return 0;
        int count = 0;
        foreach (string name in Shelf.Names())
        {
            if (IsRecord(name, out int number))
                count = Math.Max(count, number % RecordsInStore + 1);
        }

        return count;
    }

    public void RemoveLastRecord()
    {
        int count = GetNumRecords();
        if (count > 0)
            Shelf.Remove(NameOf(count - 1));
    }

    /// <summary>Removes the records of this store only: whoever clears resources must never lose a save.</summary>
    public void RemoveAllRecord()
    {
        if (IsPackaged)
            return;
        foreach (string name in Shelf.Names())
        {
            if (IsRecord(name, out _))
                Shelf.Remove(name);
        }
    }

    /// <summary>Keeps a record that cannot be read under a name of its own, where nothing reads or replaces it. An empty one stays.
    /// </summary>
    public void SetAside(int rcId)
    {
        if (GetRecordSize(rcId) <= CRC_SIZE)
            return;
        string name = NameOf(rcId);
        string kept = "damaged-" + name;
        for (int copy = 2; Shelf.Has(kept); copy++)
            kept = $"damaged-{name}-{copy}";
        Shelf.Rename(name, kept);
    }

    /// <summary>A store holds nothing open.</summary>
    public void CloseRecordStore()
    {
    }

    public int GetSizeAvailable() => Capacity;

    public int GetCapacity() => Capacity;

    public int GetSize() => 0;

    private string NameOf(int rcId) => $"{rsId_}{rcId:D3}";

    private bool IsRecord(string name, out int number)
    {
        number = 0;
        return name.StartsWith((char)('0' + rsId_)) && TryNumber(WithoutExtension(name), out number);
    }

    private static string WithoutExtension(string name) => name.LastIndexOf('.') is >= 0 and var dot ? name[..dot] : name;

    private static bool TryNumber(string name, out int number) =>
        int.TryParse(name, System.Globalization.NumberStyles.None, null, out number);
}
