using System.Collections;
using static online.ELoginState;

namespace online;

public enum ELoginState { INI_GAME, GET_SERVERLIST, PLAY_MOVIE, SERVER_LIST, LOGIN_FINISHED, CREATE_ROLE, ENTERGAME }

/// <summary>Follows the SDK's progress, a step a frame. It only watches: the SDK and the connection do the login.</summary>
public class LoginStatus : GameStatus
{
    /// <summary>For a login that fetches its list of servers itself; here the SDK does.</summary>
    public WebFetch? www_instance;

    private ELoginState _mLoginState;

    /// <summary>Lasts through every return to this status.</summary>
    public ELoginState LoginState => _mLoginState;

    public override void Initialize() => _gameStatusName = "LoginStatus";

    public override void Update() => ChangeState(LoginState switch
    {
        INI_GAME when ThirdPartyPlatform.isSDKSetAdressOK => GET_SERVERLIST,
        GET_SERVERLIST => PLAY_MOVIE,
        PLAY_MOVIE when ThirdPartyPlatform.hasPlayedMoving => SERVER_LIST,
        _ => LoginState,
    });

    public void ChangeState(ELoginState state) => _mLoginState = state;

    /// <summary>A routine that ends once there is a connection.</summary>
    public IEnumerator DoLogin()
    {
        while (!Globals.Instance.MGSNetManager.Connected)
            yield return null;
    }

    public void InitGame() => ThirdPartyPlatform.ShowChooseServerPanel();

    // It holds nothing, and starts nothing.
    public void Login() { }
    public override void Release() { }
    public override void Pause() { }
    public override void Resume() { }
}
