using Xunit;

namespace Tests.game.sim;

/// <summary>Loaded dice for <c>GameForm.Rnd</c>.</summary>
public sealed class Dice : JRandom
{
    private readonly Func<int, int, int> draw_;

    private Dice(Func<int, int, int> draw) : base(0) => draw_ = draw;

    /// <summary>Every draw is 0.</summary>
    public static Dice Lowest => new((_, _) => 0);

    /// <summary>Every draw is the highest it can be.</summary>
    public static Dice Highest => new((_, sides) => sides - 1);

    /// <summary>The number of sides of every draw so far.</summary>
    public List<int> Asked { get; } = [];

    /// <summary>These draws, in this order; one more, or one that the die does not have, fails the test.</summary>
    public static Dice Of(params int[] draws) => new((index, sides) =>
    {
        Assert.True(index < draws.Length, $"draw {index + 1} (of {sides} sides) was not expected");
        Assert.InRange(draws[index], 0, sides - 1);
        return draws[index];
    });

    public override int NextInt(int n)
    {
        Asked.Add(n);
        return draw_(Asked.Count - 1, n);
    }
}
