using Tests.platform;

namespace Tests.service;

/// <summary>A client of a game that only counts its saves, registered for as long as a test runs.</summary>
public sealed class TestClient : MorivBase, IDisposable
{
    public const string Host = "https://game.example/";

    private readonly GameFolder folder_ = new();

    public TestClient()
    {
        SetInstance(this);
        Clear();
    }

    public int Saves { get; private set; }

    /// <summary>Prepares the client with an earlier one's record, or for the first time.</summary>
    public TestClient Prepared(byte[]? record = null)
    {
        Reboot();
        Init(117, "development", Host, record, NETLEVEL_LOW);
        return this;
    }

    public override void Save() => Saves++;

    public override void SaveAll() => Saves++;

    public void Dispose()
    {
        SetInstance(null);
        ClockTime.Destroy();
        Clear();
        folder_.Dispose();
    }

    private static void Clear() => global::Engine.Device.Preferences.Delete("BATCH_CONNECTION");
}
