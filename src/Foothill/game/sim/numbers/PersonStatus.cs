namespace form;

/// <summary>How far a person has come in the school day (HumanStatus). Saved: the numbers stay.</summary>
public static class PersonStatus
{
    public const sbyte AtHome    = 0;
    public const sbyte Commuting = 10;  // through the gate, but not yet in its room
    public const sbyte AtSchool  = 20;
    public const sbyte Leaving   = 50;
    public const sbyte GoneHome  = 60;
}
