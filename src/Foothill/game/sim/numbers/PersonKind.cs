namespace form;

/// <summary>What a person or a resident is (HumanSyurui, ZyuminSyurui). Saved: the numbers stay.</summary>
public static class PersonKind
{
    public const sbyte Student = 0;
    public const sbyte Teacher = 1;
    public const sbyte Visitor = 2;  // the stray dog; it has no resident
}
