namespace DataBuilder.Sound;

/// <summary>Samples from -1 to 1 at 44.1 kHz, one array a channel. A loop goes on from its last sample to its first.</summary>
public sealed record Recording(float[][] Channels, bool IsLoop)
{
    public const int Rate = 44100;

    public int Length => Channels[0].Length;
}
