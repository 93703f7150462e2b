namespace form;

/// <summary>What the building routines are to do with a cell, and what they answer.</summary>
public static class Work
{
    public const int Lay = 0, Remove = 1, Test = 2;
    public const int Refused = 0, Laid = 1, Removed = 2;
}
