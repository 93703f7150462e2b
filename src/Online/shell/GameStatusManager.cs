using static online.GameState;

namespace online;

/// <summary>Switches between the statuses of the online edition and steps the current one. Only the login is entered at once:
/// asking for another state notes the wish and holds the machine until the login is asked for again.</summary>
public class GameStatusManager : Singleton<GameStatusManager>
{
    private readonly GameStatusPublisher _mGameStatusPublisher = new();
    private ISubscriber? _mScenePrepareLoad, _mSceneLoaded;

    public LoginStatus MLoginStatus { get; } = new();

    public MainStatus MMainStatus { get; } = new();

    internal bool IsPaused { get; private set; }

    internal (GameState Last, GameState Current, GameState Next) States { get; private set; }

    internal (GameStatus? Last, GameStatus? Current) Statuses { get; private set; }

    public void Initialize()
    {
        Reset();
        _mGameStatusPublisher.NotifyGameStateInvalid();
    }

    public void SetGameState(GameState state)
    {
        States = States with { Next = state };
        if (state == GAME_STATE_INVALID)
            return;
        IsPaused = true;
        if (state == GAME_STATE_LOGIN)
            DoGameStateChange();
    }

    public void Update()
    {
        if (!IsPaused && States.Current != GAME_STATE_INVALID)
            Statuses.Current?.Update();
    }

    /// <summary>Releases both statuses, whichever is current, and tells nobody.</summary>
    public void Release()
    {
        UnRegisterSubscriber();
        MLoginStatus.Release();
        MMainStatus.Release();
        Reset();
    }

    /// <summary>The edition has a single scene, so there is no loading to listen to.</summary>
    public void RegisterSubscriber()
    {
    }

    public void UnRegisterSubscriber()
    {
        _mScenePrepareLoad?.Unsubscribe();
        _mSceneLoaded?.Unsubscribe();
        _mScenePrepareLoad = _mSceneLoaded = null;
    }

    private void Reset()
    {
        IsPaused = false;
        States = States with { Current = GAME_STATE_INVALID };
    }

    private void DoGameStateChange()
    {
        States = (States.Current, States.Next, GAME_STATE_INVALID);
        Statuses.Current?.Release();
        Statuses = (Statuses.Current, null);
        switch (States.Current)
        {
            case GAME_STATE_MAIN:
                _mGameStatusPublisher.NotifyGameStateMain();
                Enter(MMainStatus);
                break;
            case GAME_STATE_LOGIN:
                _mGameStatusPublisher.NotifyGameStateLogin();
                Enter(MLoginStatus);
                break;
            case GAME_STATE_INVALID:
                _mGameStatusPublisher.NotifyGameStateInvalid();
                break;
        }
    }

    private void Enter(GameStatus status)
    {
        Statuses = Statuses with { Current = status };
        status.Initialize();
        IsPaused = false;
    }
}
