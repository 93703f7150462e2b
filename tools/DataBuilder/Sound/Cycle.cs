namespace DataBuilder.Sound;

using System;

/// <summary>One turn of a steady tone, made of its partials once and then played at any speed.</summary>
internal sealed class Cycle
{
    private const int Length = 2048;

    private static readonly float[] _sine = MakeSine();

    // One more than a turn, so that between the last and the first is a value too.
    private readonly float[] _turn = new float[Length + 1];

    /// <summary>Partials above the highest frequency are left out: they would only hiss, or fold back.</summary>
    public Cycle(double frequency, ReadOnlySpan<float> partials, double highest = 9000)
    {
        for (var k = 1; k <= partials.Length && frequency * k < highest; k++)
        {
            for (var i = 0; i <= Length; i++)
                _turn[i] += partials[k - 1] * _sine[i * k % Length];
        }
    }

    private static float[] MakeSine()
    {
        var sine = new float[Length];
        for (var i = 0; i < Length; i++)
            sine[i] = MathF.Sin(2 * MathF.PI * i / Length);
        return sine;
    }

    public static float Sine(double turns) => _sine[(int)((long)(turns * Length) & (Length - 1))];

    public float At(double turns)
    {
        var place = (turns - Math.Floor(turns)) * Length;
        var before = (int)place;
        var part = (float)(place - before);
        return _turn[before] + part * (_turn[before + 1] - _turn[before]);
    }
}
