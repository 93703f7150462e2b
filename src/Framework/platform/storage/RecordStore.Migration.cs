namespace moriv.vanta.io;

/// <content>The first versions kept the saves in the phone's preferences; they move into files at the first start after an
/// update.</content>
public sealed partial class RecordStore
{
    private const int ShortestName = 4;

    /// <summary>Moves records from the preferences into files. A record that has bytes already wins, and the preference is
    /// dropped either way.</summary>
    public static void PreferencesToFile()
    {
        if (!usePreference_)
            Move(PreferenceShelf.Instance, files_);
    }

    /// <summary>The way back, for preference mode.</summary>
    public static void FileToPreferences()
    {
        if (usePreference_)
            Move(files_, PreferenceShelf.Instance);
    }

    private static void Move(IRecordShelf from, IRecordShelf to)
    {
        var found = new List<(string Name, int Number, byte[]? Stored)>();
        foreach (string name in from.Names())
        {
            if (name.Length >= ShortestName && TryNumber(name, out int number))
                found.Add((name, number, from.Get(name)));
        }

        foreach ((string name, int number, byte[]? stored) in found)
        {
            try
            {
                var store = new RecordStore(number / RecordsInStore);
                string target = store.NameOf(number % RecordsInStore);
                if (stored!.Length > 0 && !store.IsPackaged && to.Get(target) is not { Length: > 0 })
                    to.Put(target, stored);
                from.Remove(name);
            }
            catch (Exception e)
            {
                Log.Error(e);
            }
        }
    }
}
