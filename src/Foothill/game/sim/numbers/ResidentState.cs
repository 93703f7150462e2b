namespace form;

/// <summary>Where a resident of the town stands with the school (ZyuminEnabled). Saved: the numbers stay.</summary>
public static class ResidentState
{
    public const sbyte Unknown   = 1;
    public const sbyte Candidate = 2;  // may enrol or be hired
    public const sbyte AtSchool  = 3;
    public const sbyte Left      = 4;
}
