namespace online;

/// <summary>The player as the servers know them.</summary>
[Pending("all but the chosen server")]
public class LarkinPlayerData
{
    public string PresentServerID = "";
    public string PresentServerName = "";
    public int PresentServerPort;
}
