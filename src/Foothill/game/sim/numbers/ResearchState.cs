namespace form;

/// <summary>How far the school has come with a facility type (KentikuEnabled). Saved: the numbers stay.</summary>
public static class ResearchState
{
    public const sbyte Locked       = 1;
    public const sbyte Researchable = 2;
    public const sbyte Buildable    = 3;
}
