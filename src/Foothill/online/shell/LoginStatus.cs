/*
 * Names itself "LoginStatus" when it is initialized and does nothing else: releasing, pausing,
 * resuming and updating leave it as it is.
 */
namespace online;

/// <summary>Follows the login's progress.</summary>
[Pending("the steps of the login")]
public class LoginStatus : GameStatus
{
    public override void Initialize() => _gameStatusName = "LoginStatus";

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
