namespace moriv.vanta.io;

/// <summary>Where stored records lie under their names.</summary>
internal interface IRecordShelf
{
    string[] Names();
    bool Has(string name);
    byte[]? Get(string name);
    void Put(string name, byte[] stored);
    void Remove(string name);

    /// <summary>Stored length, -1 when there is nothing of that name.</summary>
    int GetSize(string name) => Get(name)?.Length ?? -1;

    void Rename(string name, string newName)
    {
        Put(newName, Get(name)!);
        Remove(name);
    }
}

/// <summary>One file a record, in the medium of the save records. Whoever may not read one still gets its size and can rename it.
/// </summary>
internal sealed class FileShelf : IRecordShelf
{
    private readonly Storage storage_ = Storage.Open(Storage.MEDIA_RECORDSTORE, true)!;

    public string[] Names() => storage_.GetFiles()!;
    public bool Has(string name) => storage_.Exists(name);
    public byte[]? Get(string name) => storage_.Read(name);
    public void Put(string name, byte[] stored) => storage_.Write(name, stored);
    public void Remove(string name) => storage_.Delete(name);
    public int GetSize(string name) => storage_.GetSize(name);

    public void Rename(string name, string newName) =>
        new FolderMedium(Storage.GetFolder(Storage.MEDIA_RECORDSTORE)!).Rename(name, newName);
}

/// <summary>One value a record in the phone's preferences.</summary>
internal sealed class PreferenceShelf : IRecordShelf
{
    public static readonly PreferenceShelf Instance = new();

    public string[] Names() => MorivPlugin.GetPreferenceKeys();
    public bool Has(string name) => Array.IndexOf(Names(), name) >= 0;
    public byte[]? Get(string name) => MorivPlugin.GetPreference(name);
    public void Put(string name, byte[] stored) => MorivPlugin.PutPreference(name, stored);
    public void Remove(string name) => MorivPlugin.RemovePreference(name);
}
