namespace form;

/// <summary>What the career exam has decided for a student (HumanGokakuDream). Saved: the numbers stay.</summary>
public static class CareerOutcome
{
    public const sbyte Failed = -1;
    public const sbyte Open   = 0;
    public const sbyte Passed = 1;
}
