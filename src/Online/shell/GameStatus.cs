namespace online;

public enum GameState { GAME_STATE_INVALID, GAME_STATE_LOGIN, GAME_STATE_MAIN, GAME_STATE_ROLE_CREATE }

/// <summary>What the online edition does while it is in one of its states.</summary>
public abstract class GameStatus
{
    protected string? _gameStatusName;
    protected Type? _gameStatusType;
    protected bool _mPaused;

    /// <summary>Known once the status has been initialised.</summary>
    public string? MGameStatusName => _gameStatusName;

    public Type? MGameStatusType => _gameStatusType;

    public bool MEnabled { get; set; }

    /// <summary>It has become the current status.</summary>
    public abstract void Initialize();

    /// <summary>It is left; also called for a status that never was current.</summary>
    public abstract void Release();

    public abstract void Pause();

    public abstract void Resume();

    /// <summary>Once a frame while it is current.</summary>
    public abstract void Update();
}

/// <summary>Tells the bus of every change of state, without values.</summary>
public class GameStatusPublisher : EventManager.Publisher
{
    public const string NAME                = "GameStatus";
    public const string GAME_STATE_INVALID  = "GameStateInvalid";
    public const string GAME_STATE_LOGIN    = "GameStateLogin";
    public const string GAME_STATE_MAIN     = "GameStateMain";
    public const string GAME_STATE_BATTLE   = "GameStateBattle";
    public const string GAME_STATE_BIGWORLD = "GameBigWorld";

    public override string Name => NAME;

    public void NotifyGameStateInvalid() => Notify(GAME_STATE_INVALID);

    public void NotifyGameStateLogin() => Notify(GAME_STATE_LOGIN);

    public void NotifyGameStateMain() => Notify(GAME_STATE_MAIN);

    public void NotifyGameStateBattle() => Notify(GAME_STATE_BATTLE);
}
