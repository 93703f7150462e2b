using System.Collections;

namespace online;

/// <summary>Imports the save that ships with the game, once.</summary>
[Pending("the import of saves")]
public class LarkinForZuzezo
{
    public static volatile bool IsCreateRecordStoreOK;

    private static LarkinForZuzezo? instance;

    public static LarkinForZuzezo GetInstance() => instance ??= new LarkinForZuzezo();

    public IEnumerator FirstTimeCopyStorage()
    {
        yield break;
    }

    /// <summary>Keeps received saves for the import.</summary>
    public void SaveStreamDownloadData(byte[] data)
    {
    }
}
