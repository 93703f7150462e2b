using System.Linq;

namespace main;

/// <summary>Makes room in memory for a record that could not be written, and writes it again.</summary>
/// <remarks>The store never calls it here: on a computer a record that can't be written is not short of memory.</remarks>
public class RecordStoreResume : RecordStoreListener
{
    /// <summary>Gives up the game set, then the common set, until the record is written, and loads them again. True when it
    /// was written, or when there was nothing to give up.</summary>
    public bool OnWriteRecordError(DataOutputStream dos, Exception err)
    {
        var data = AppData.GetInstance();
        (ResourceManager? Set, int Record)[] sets =
            [(data.resGame_, AppData.RSRES_GAME), (data.resCom_, AppData.RSRES_COM)];
        var released = new List<(ResourceManager Set, int Record)>();
        bool written = sets.All(static entry => entry.Set is null);
        foreach ((ResourceManager? set, int record) in sets)
        {
            if (set is null)
                continue;
            set.Dispose();
            released.Add((set, record));
            AppData.Gc();
            if (TryFlush(dos))
            {
                written = true;
                break;
            }
        }

        foreach ((ResourceManager set, int record) in released)
            Reload(set, record);
        return written;
    }

    private static bool TryFlush(DataOutputStream dos)
    {
        try
        {
            dos.Flush();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error);
            return false;
        }
    }

    private static void Reload(ResourceManager set, int record)
    {
        try
        {
            set.Load(AppData.RS_RESOURCE, record, 3);
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }
}
