namespace online;

/// <summary>The status after the login. It tells the bus when it is entered and left.</summary>
public class MainStatus : GameStatus
{
    public static readonly float minZoomAmount = 26, maxZoomAmount = 68;

    private readonly MainStatusPublisher _mPublisher = new();

    public override void Initialize()
    {
        (_gameStatusName, _gameStatusType) = (nameof(MainStatus), typeof(MainStatus));
        _mPublisher.NotifyEnterMainScene();
    }

    public override void Release() => _mPublisher.NotifyLeaveMainScene();

    // The game's own forms do the rest.
    public override void Pause() { }
    public override void Resume() { }
    public override void Update() { }
}

public class MainStatusPublisher : EventManager.Publisher
{
    public const string NAME                  = "MainStatus";
    public const string EVENT_ENTER_MainScene = "EnterMainView";
    public const string EVENT_LEAVE_MainScene = "LeaveMainView";

    public override string Name => NAME;

    public void NotifyEnterMainScene() => Notify(EVENT_ENTER_MainScene);

    public void NotifyLeaveMainScene() => Notify(EVENT_LEAVE_MainScene);
}
