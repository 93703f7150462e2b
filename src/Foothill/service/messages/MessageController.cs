using System.Globalization;
using System.Linq;
using System.Text.Json;
using Engine;
using Engine.Scenes;

namespace message;

/// <summary>The player's messages in three views, one behind the other: a button with the number of unread ones, their list, and
/// one message's page. Views open and close in a later step, so a control may ask for it while it is being pressed.</summary>
public class MessageController : Behaviour
{
    public const int IndexLauncher = 0, IndexList = 1, IndexDetail = 2;

    private static readonly ViewState[] viewStates =
    [
        new(nameof(OpenLauncher), nameof(CloseLauncher)),
        new(nameof(OpenList),     nameof(CloseList)),
        new(nameof(OpenDetail),   nameof(CloseDetail)),
    ];

    private PushClient pushClient = null!;
    private int currentIndex;
    private string? currentMessageId;

    /// <summary>One entry of the list: a "Button" with the children "Title", "Date" and "Read".</summary>
    public required SceneObject MessageListNodeTemplate { get; init; }

    public required SceneObject MessageLauncherTransform { get; init; }
    public required SceneObject MessageListTransform { get; init; }
    public required SceneObject MessageDetailTransform { get; init; }

    /// <summary>Holds the entries while the list is open.</summary>
    public required SceneObject MessageListContentTransform { get; init; }

    /// <summary>The message that the detail view is about.</summary>
    public PushMessage? CurrentMessage => pushClient.Find(currentMessageId);

    private WebView Page => MessageDetailTransform.GetInTree<WebView>().First();

    /// <summary>Goes forward to the list or the detail view, through the views between.</summary>
    public void OpenView(int index)
    {
        if (index < IndexList || index >= viewStates.Length)
            throw new ArgumentException("view index out of range", nameof(index));
        for (; currentIndex < index; currentIndex++)
            Change(currentIndex, currentIndex + 1);
        currentIndex = index;
    }

    public void OpenViewForDetail(string messageId)
    {
        currentMessageId = messageId;
        OpenView(IndexDetail);
    }

    /// <summary>Goes back by one view.</summary>
    public void CloseView()
    {
        if (currentIndex > IndexLauncher)
            Change(currentIndex, --currentIndex);
    }

    public void ReloadMessages()
    {
        DestroyEntries();
        foreach (PushMessage message in pushClient.Messages)
            MakeEntry(message).SetParent(MessageListContentTransform);
        SetUnreadCount(pushClient.UnreadCount);
    }

    public void SetUnreadCount(int count) => SetText(MessageLauncherTransform, "Container/Button/Text",
        MorivText.LT("お知らせ一覧を開く") + (count == 0 ? "" : " " + MorivText.LT("(未読 <0> 件)", count)));

    // What the push client calls by name.

    public void onLaunchFromNotification(string param) => EngineLog.Info("MessageController onLaunchFromNotification:" + param);

    /// <param name="param">A JSON object whose "id" names the message.</param>
    public void onLaunchFromMessage(string param)
    {
        EngineLog.Info("MessageController onLaunchFromMessage:" + param);
        if (pushClient.Find(ReadId(param)) is not { } message)
            return;
        pushClient.MarkRead(message.Id);
        OpenViewForDetail(message.Id);
    }

    public void onUpdateMessages()
    {
        EngineLog.Info("MessageController onUpdateMessages");
        ReloadMessages();
    }

    // What is scheduled by name.

    protected virtual void OpenLauncher() => MessageLauncherTransform.Active = true;

    protected virtual void CloseLauncher() => MessageLauncherTransform.Active = false;

    protected virtual void OpenList()
    {
        MessageListTransform.Active = true;
        ReloadMessages();
        pushClient.Refresh();
    }

    protected virtual void CloseList()
    {
        MessageListTransform.Active = false;
        DestroyEntries();
    }

    protected virtual void OpenDetail()
    {
        if (string.IsNullOrEmpty(currentMessageId))
            return;
        MessageDetailTransform.Active = true;
        Page.Init(EngineLog.Info);
        if (CurrentMessage is not { } message)
            return;
        Page.Margins = (10, 100, 10, 10);
        Page.LoadUrl(message.Url);
        Page.SetVisible(true);
        pushClient.MarkRead(message.Id);
        pushClient.Refresh();
    }

    protected virtual void CloseDetail()
    {
        Page.SetVisible(false);
        MessageDetailTransform.Active = false;
    }

    protected override void OnStarted() => pushClient = Scene.Find(PushClient.ObjectName)!.Get<PushClient>()!;

    /// <summary>Null for a text that names none.</summary>
    internal static string? ReadId(string param)
    {
        try
        {
            return JsonElement.Parse(param).TryGetProperty("id", out JsonElement id) ? id.ToString() : null;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or ArgumentException)
        {
            Log.Info("onLaunchFromMessage", error);
            return null;
        }
    }

    /// <summary>In the device's time; nothing for a time that no calendar has.</summary>
    private static string ToDate(long seconds) =>
        seconds < DateTimeOffset.MinValue.ToUnixTimeSeconds() || seconds > DateTimeOffset.MaxValue.ToUnixTimeSeconds() ? ""
            : DateTimeOffset.FromUnixTimeSeconds(seconds).LocalDateTime
                .ToString("yyyy/M/d H:mm:ss", CultureInfo.InvariantCulture);

    private static void SetText(SceneObject parent, string path, string text) =>
        parent.Find(path)!.Get<TextControl>()!.Text = text;

    private void Change(int from, int to)
    {
        CallLater(viewStates[from].CloseMethod);
        CallLater(viewStates[to].OpenMethod);
    }

    private SceneObject MakeEntry(PushMessage message)
    {
        SceneObject entry = MessageListNodeTemplate.Copy();
        entry.GetInTree<ButtonControl>().First().Clicked += () => OpenViewForDetail(message.Id);
        SetText(entry, "Button/Title", message.Title);
        SetText(entry, "Button/Date", ToDate(message.DeliveryTime));
        entry.Find("Button/Read")!.Active = !message.IsRead;
        return entry;
    }

    private void DestroyEntries()
    {
        foreach (SceneObject entry in MessageListContentTransform.Children.ToArray())
            entry.DestroyNow();
    }

    private sealed record ViewState(string OpenMethod, string CloseMethod, bool Enabled = true);
}
