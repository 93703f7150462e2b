namespace form;

/// <summary>What sort of thing a career is (DreamSyurui).</summary>
public static class CareerKind
{
    public const sbyte Job        = 0;
    public const sbyte University = 1;
    public const sbyte Employee   = 2;  // only reached after school; nobody aims at it
}
