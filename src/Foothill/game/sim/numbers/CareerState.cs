namespace form;

/// <summary>Whether the school knows of a career (DreamEnabled). Saved: the numbers stay.</summary>
public static class CareerState
{
    public const sbyte Undiscovered = 1;
    public const sbyte Known        = 2;
}
