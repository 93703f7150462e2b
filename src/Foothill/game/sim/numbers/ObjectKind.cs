namespace form;

/// <summary>What a drawable object shows (ObjecSyurui). Saved: the numbers stay.</summary>
public static class ObjectKind
{
    public const sbyte Person       = 0;
    public const sbyte Facility     = 1;
    public const sbyte BuildingSite = 2;
    public const sbyte Wall         = 3;
    public const sbyte Fence        = 4;
}
