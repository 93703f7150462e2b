namespace DataBuilder.Kit;

/// <summary>What a floor or a side of a solid looks like: one colour, a flat picture, or a function of the place.</summary>
/// <remarks>On floors a place counts half-units to the lower right and to the lower left. On sides it counts pixels from
/// the left end and from the top edge, as in a flat picture. <see cref="Colour.None"/> leaves what lies below.</remarks>
public readonly struct Surface
{
    private readonly Func<int, int, Colour> colour_;

    private Surface(Func<int, int, Colour> colour)
    {
        colour_ = colour;
    }

    public Colour this[int x, int y] => colour_(x, y);

    public static Surface Of(Func<int, int, Colour> colour) => new(colour);

    public static implicit operator Surface(Colour colour) => new((_, _) => colour);

    public static implicit operator Surface(Canvas picture) => new((x, y) => picture[x, y]);
}
