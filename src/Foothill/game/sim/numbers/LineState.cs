namespace form;

/// <summary>Where a walker stands with the line of its goal (HumanNarabuLock). Saved: the numbers stay.</summary>
public static class LineState
{
    public const sbyte Approaching = 0;
    public const sbyte Waiting     = 1;
    public const sbyte LetIn       = 2;  // or need not queue
}
