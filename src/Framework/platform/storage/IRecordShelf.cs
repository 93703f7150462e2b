namespace moriv.vanta.io;

/// <summary>Where stored records lie under their names.</summary>
internal interface IRecordShelf
{
    string[] Names();
    bool Has(string name);
    byte[]? Get(string name);
    void Put(string name, byte[] stored);
    void Remove(string name);
}

/// <summary>One file a record, in the medium of the save records.</summary>
internal sealed class FileShelf : IRecordShelf
{
    private readonly Storage storage_ = Storage.Open(Storage.MEDIA_RECORDSTORE, true)!;

    public string[] Names() => storage_.GetFiles()!;
    public bool Has(string name) => storage_.Exists(name);
    public byte[]? Get(string name) => storage_.Read(name);
    public void Put(string name, byte[] stored) => storage_.Write(name, stored);
    public void Remove(string name) => storage_.Delete(name);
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
