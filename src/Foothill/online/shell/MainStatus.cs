/*
 * Sets its status name on initialization; the other lifecycle calls are empty overrides, so a
 * frame spent here changes nothing.
 */
namespace online;

/// <summary>The status after the login.</summary>
[Pending("its type and its events")]
public class MainStatus : GameStatus
{
    public override void Initialize() => _gameStatusName = "MainStatus";

    public override void Release()
    {
    }

    public override void Pause()
    {
    }

    public override void Resume()
    {
    }

    public override void Update()
    {
    }
}
