namespace moriv.vanta.system.tapjoy.ui;

/// <summary>The offer wall, as the service client sees it.</summary>
public interface ITapjoy
{
    /// <summary>Asks for the player's balance anew.</summary>
    void CallBalance();
}
