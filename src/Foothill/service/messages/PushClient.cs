using System.Linq;
using System.Text.Json;
using Engine.Scenes;

namespace message;

/// <param name="DeliveryTime">Seconds since 1970 in UTC.</param>
public sealed record PushMessage(
    string Id, string Title, string Url, string Extra = "", long DeliveryTime = 0, bool IsRead = false);

/// <summary>The messages that have reached this player. Nothing pushes to a desktop, so they are what a JSON file among the
/// game's files holds, and without it there are none. It tells its receiver by name, never within a call.</summary>
public sealed class PushClient : Behaviour
{
    public const string ObjectName = "PushClient", FileName = "messages.json";

    private static readonly JsonSerializerOptions Format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    private List<PushMessage> messages_ = [];

    /// <summary>Whose behaviours hear of changes.</summary>
    public SceneObject? Receiver { get; set; }

    public IReadOnlyList<PushMessage> Messages => messages_;

    public int UnreadCount => messages_.Count(message => !message.IsRead);

    public PushMessage? Find(string? id) => messages_.Find(message => message.Id == id);

    public void MarkRead(string id)
    {
        if (Find(id) is not { IsRead: false } message)
            return;
        messages_[messages_.IndexOf(message)] = message with { IsRead = true };
        try
        {
            Store(messages_);
        }
        catch (Exception error) when (error is System.IO.IOException or NotPermitException)
        {
            // It will count as new again.
            Log.Error(FileName, error);
        }
    }

    /// <summary>Looks for new messages; "onUpdateMessages" follows.</summary>
    public void Refresh() => CallLater(nameof(Reload));

    /// <summary>Of messages with the same id the first counts.</summary>
    internal static List<PushMessage> Read(byte[] file)
    {
        try
        {
            PushMessage?[] messages = JsonSerializer.Deserialize<PushMessage?[]>(file, Format) ?? [];
            return [.. messages.OfType<PushMessage>().DistinctBy(one => one.Id)];
        }
        catch (JsonException error)
        {
            throw new FormatException(error.Message, error);
        }
    }

    internal static void Store(IEnumerable<PushMessage> messages) =>
        Storage.Write(Storage.MEDIA_DATAFOLDER, false, FileName, JsonSerializer.SerializeToUtf8Bytes(messages, Format));

    protected override void OnStarted() => Refresh();

    /// <summary>A file that cannot be read leaves the messages as they are.</summary>
    private void Reload()
    {
        try
        {
            messages_ = Storage.Read(Storage.MEDIA_DATAFOLDER, false, FileName) is { } file ? Read(file) : [];
        }
        catch (Exception error) when (error is FormatException or System.IO.IOException or NotPermitException)
        {
            Log.Info(FileName, error);
        }

        Receiver?.Send("onUpdateMessages");
    }
}
