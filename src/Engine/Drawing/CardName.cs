namespace Engine;

/// <summary>The card's number for something that lies on it: 0 when there is nothing, also once the window has been closed under
/// which it was made. What keeps its pixels in memory is then brought to the card anew.</summary>
internal readonly struct CardName(uint number)
{
    private readonly int window_ = Gpu.Windows;

    public uint Number => window_ == Gpu.Windows ? number : 0;

    public static implicit operator uint(CardName name) => name.Number;

    public static implicit operator CardName(uint number) => new(number);
}
