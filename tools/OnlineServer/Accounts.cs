using System.IO;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace OnlineServer;

internal sealed record Slot(int Id, string Key, string Name, long Gold, string Time, string Md5);

internal sealed record Account(long Id, string Name, List<Slot> Slots)
{
    /// <summary>Far from every account's id, so that a client that mixes the two up fails.</summary>
    [JsonIgnore]
    public long RoleId => Id + 5_000_000_000;

    public int LastOperation { get; set; }

    /// <summary>Uploads whose end has not been reported, oldest first.</summary>
    [JsonIgnore]
    public List<Slot> Begun { get; } = [];
}

/// <summary>Everybody who has logged in, with their slots, in one file that is always replaced as a whole.</summary>
internal sealed class Accounts
{
    private const long FirstId = 1001;

    private readonly string file_;
    private readonly List<Account> all_;

    public Accounts(string folder)
    {
        file_ = Path.Combine(Directory.CreateDirectory(folder).FullName, "accounts.json");
        all_ = File.Exists(file_) ? JsonSerializer.Deserialize<List<Account>>(File.ReadAllText(file_)) ?? [] : [];
    }

    /// <summary>The first login makes the account.</summary>
    public Account Open(string name)
    {
        if (all_.Find(account => account.Name == name) is { } known)
            return known;
        all_.Add(new Account(FirstId + all_.Count, name, []));
        Save();
        return all_[^1];
    }

    public void Save()
    {
        File.WriteAllText(file_ + ".new", JsonSerializer.Serialize(all_));
        File.Move(file_ + ".new", file_, overwrite: true);
    }
}
