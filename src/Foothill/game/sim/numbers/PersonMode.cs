namespace form;

/// <summary>What a person is doing (HumanMode). Saved: the numbers stay.</summary>
public static class PersonMode
{
    public const sbyte Idle      = 0;  // free to decide
    public const sbyte Walking   = 1;  // also while waiting in line
    public const sbyte Inside    = 2;  // in the facility HumanBill
    public const sbyte Gathering = 4;  // on the meeting point
    public const sbyte Loitering = 6;  // on a road
}
