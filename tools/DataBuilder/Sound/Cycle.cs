namespace DataBuilder.Sound;

/// <summary>One turn of a steady tone, made of its partials once and then played at any speed.</summary>
internal sealed class Cycle
{
    private const int Length = 2048;

    private static readonly float[] SineTable = MakeSine();

    /// <summary>One more than a turn, so that between the last and the first is a value too.</summary>
    private readonly float[] turn_ = new float[Length + 1];

    /// <summary>Partials grow weak above the edge. The highest are left out: they would only hiss, or fold back.</summary>
    public Cycle(double frequency, ReadOnlySpan<float> partials, double edge)
    {
        for (int k = 1; k <= partials.Length && frequency * k < 11000; k++)
        {
            float level = partials[k - 1] * Below(edge, frequency * k);
            // Partials that all rose together would make one sharp peak in each turn.
            int shift = k * k * Length / 23;
            for (int i = 0; i <= Length; i++)
                turn_[i] += level * SineTable[(i * k + shift) % Length];
        }
    }

    /// <summary>The share of a partial that passes an edge: all far below it, half on it, little above.</summary>
    public static float Below(double edge, double frequency) => (float)(1 / (1 + frequency * frequency / (edge * edge)));

    private static float[] MakeSine()
    {
        float[] sine = new float[Length];
        for (int i = 0; i < Length; i++)
            sine[i] = MathF.Sin(2 * MathF.PI * i / Length);
        return sine;
    }

    public static float Sine(double turns) => SineTable[(int)((long)(turns * Length) & (Length - 1))];

    public float At(double turns)
    {
        double place = (turns - Math.Floor(turns)) * Length;
        int before = (int)place;
        float part = (float)(place - before);
        return turn_[before] + part * (turn_[before + 1] - turn_[before]);
    }
}
