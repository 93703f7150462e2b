/*
 * Offers numbered records in a store picked by an integer id. The static read and write build an
 * instance for the id and pass the work to its method of the same name, so both ways end in the
 * same code. Operations on record data throw NotImplementedException, while the capacity queries
 * and closing answer without it and keep no state beyond the id.
 */
namespace moriv.vanta.io;

[Pending("the records")]
public class RecordStore(int rsId)
{
    public const int ADDR_EXIST_FLAG = -4;
    public const int ADDR_NUM_RECORDS = -8;
    public const int RSTORE_MAX = 5;
    public const int RINFO_SIZE = 25;
    public const int RSINFO_SIZE = 8;
    public const int CRC_SIZE = 8;

    private readonly int rsId_ = rsId;

    public static bool Setup() => throw new NotImplementedException();
    /// <summary>
    /// Ends in the exception that Setup throws, so no store comes out of this call.
    /// </summary>
    public static void CreateRecordStore() => Setup();
    /// <summary>
    /// The id is not checked, and two calls with the same id return two separate objects.
    /// </summary>
    public static RecordStore OpenRecordStore(int rsId) => new(rsId);
    public static void WriteRecord(int rsId, int rcId, byte[] data) => new RecordStore(rsId).WriteRecord(rcId, data);
    public static byte[] ReadRecord(int rsId, int rcId) => new RecordStore(rsId).ReadRecord(rcId);
    public static void SetPreferenceMode(bool use) => throw new NotImplementedException();
    public static void PreferencesToFile() => throw new NotImplementedException();
    public static void FileToPreferences() => throw new NotImplementedException();
    public static void SetResourceFiles(string[]? files) => throw new NotImplementedException();
    public static int RegistResource(string file) => throw new NotImplementedException();
    public static string? GetResourceFile(int id) => throw new NotImplementedException();
    /// <summary>
    /// Gives 25 + 8 = 33.
    /// </summary>
    public static int GetRecordInfoSize() => RINFO_SIZE + CRC_SIZE;

    public int AddRecord(int size) => throw new NotImplementedException();
    public int AddRecord(byte[] data) => throw new NotImplementedException();
    public void WriteRecord(int rcId, byte[] data) => throw new NotImplementedException();
    public void WriteRecord(int rcId, byte[]?[] data) => throw new NotImplementedException();
    public byte[] ReadRecord(int rcId) => throw new NotImplementedException();
    public bool ExistRecord(int rcId) => throw new NotImplementedException();
    public int GetRecordSize(int rcId) => throw new NotImplementedException();
    public int GetNumRecords() => throw new NotImplementedException();
    public void RemoveLastRecord() => throw new NotImplementedException();
    public void RemoveAllRecord() => throw new NotImplementedException();
    public void CloseRecordStore() => _ = rsId_;
    /// <summary>
    /// Agrees with its two neighbours: capacity 1048576 less size 0 leaves 1048576, so a change to
    /// one has to be carried into the others.
    /// </summary>
    public int GetSizeAvailable() => 1048576;
    public int GetCapacity() => 1048576;
    public int GetSize() => 0;
}
