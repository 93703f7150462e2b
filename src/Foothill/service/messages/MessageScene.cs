using Engine.Scenes;

namespace message;

/// <summary>The objects of the message views, joined to their controller and to the push client.</summary>
public sealed class MessageScene
{
    public MessageScene()
    {
        Launcher = new SceneObject("Launcher", Root);
        SceneObject open = Button("Button", new SceneObject("Container", Launcher));
        OpenButton = open.Get<ButtonControl>()!;
        OpenCaption = new SceneObject("Text", open).Add<TextControl>();

        List = new SceneObject("List", Root) { Active = false };
        Entries = new SceneObject("Content", List);
        Detail = new SceneObject("Detail", Root) { Active = false };
        Page = new SceneObject("Page", Detail).Add<WebView>();

        Controller = Root.Add(new MessageController
        {
            MessageListNodeTemplate = MakeEntryTemplate(),
            MessageLauncherTransform = Launcher,
            MessageListTransform = List,
            MessageDetailTransform = Detail,
            MessageListContentTransform = Entries,
        });
        OpenButton.Clicked += () => Controller.OpenView(MessageController.IndexList);
        Controller.SetUnreadCount(0);
        new SceneObject(PushClient.ObjectName, Root).Add<PushClient>().Receiver = Root;
    }

    public SceneObject Root { get; } = new("Messages");
    public MessageController Controller { get; }

    // The three panels, of which one is active.
    public SceneObject Launcher { get; }
    public SceneObject List { get; }
    public SceneObject Detail { get; }

    public ButtonControl OpenButton { get; }
    public TextControl OpenCaption { get; }
    public SceneObject Entries { get; }
    public WebView Page { get; }

    private static SceneObject MakeEntryTemplate()
    {
        SceneObject entry = SceneObject.Template("Entry"), button = Button("Button", entry);
        new SceneObject("Title", button).Add<TextControl>();
        new SceneObject("Date", button).Add<TextControl>();
        _ = new SceneObject("Read", button);
        return entry;
    }

    private static SceneObject Button(string name, SceneObject parent) =>
        new SceneObject(name, parent).Add<ButtonControl>().Owner;
}
