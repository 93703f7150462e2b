namespace java.util;

/// <summary>The game's dice: one repeatable sequence for each 32-bit seed. Not safe for several threads at once.</summary>
public class JRandom
{
    private Random random_;

    public JRandom()
        : this(JSystem.CurrentTimeMillis())
    {
    }

    public JRandom(long seed) => random_ = new Random(unchecked((int)seed));

    /// <summary>0 to 2147483646.</summary>
    public int NextInt() => random_.Next();

    /// <summary>0 to <paramref name="n"/> - 1.</summary>
    public virtual int NextInt(int n) => NextInt() % n;

    /// <summary>No wider than <see cref="NextInt()"/>: 0 to 2147483646.</summary>
    public long NextLong() => NextInt();

    public void SetSeed(long seed) => random_ = new Random(unchecked((int)seed));
}
