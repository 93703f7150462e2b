namespace moriv.vanta.panel;

/// <summary>A panel through which the player enters text.</summary>
[Pending("text entry")]
public abstract class FepPanel
{
    /// <summary>The panel whose input is open.</summary>
    public static FepPanel? Current => null;

    internal bool Update() => true;
}
