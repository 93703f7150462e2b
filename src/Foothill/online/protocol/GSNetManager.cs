using Engine.Scenes;

namespace online;

/// <summary>The connection to the login server and the game server.</summary>
[Pending("the connection")]
public class GSNetManager : Behaviour
{
    public bool Connected => false;

    /// <summary>Names this device to the servers.</summary>
    public string M_udid => "";

    public void Disconnect()
    {
    }
}
