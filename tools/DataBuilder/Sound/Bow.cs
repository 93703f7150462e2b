using System.Linq;

namespace DataBuilder.Sound;

/// <summary>Bowed strings: so many players, the seconds in which a note begins and ends, and the frequency above which their
/// tone grows dull.</summary>
internal sealed record Bow(int Players, double Attack, double Release, double Edge)
{
    private const int Rate = Recording.Rate;

    private static readonly float[] Saw = [.. Enumerable.Range(1, 42).Select(k => 0.3f / k)];

    public float[] Play(Stroke note)
    {
        var cycle = new Cycle(note.Frequency, Saw, Edge * (0.5 + 0.5 * note.Force));
        float[] samples = note.Silence(Release);
        for (int player = 0; player < Players; player++)
        {
            // The first player is the loudest: equals would now and then silence one another.
            float level = player == 0 ? 1 : 0.15f * Players;
            double detune = player == 0 ? 1 : 1 + (player % 2 * 2 - 1) * (0.003 + 0.001 * note.Noise());
            double turns = 0.2 * note.Chance.NextDouble(), speed = 5.4 + 0.5 * note.Noise();
            for (int i = 0; i < samples.Length; i++)
            {
                turns += note.Frequency * detune * (1 + 0.005 * Envelope.Song((double)i / Rate, speed)) / Rate;
                samples[i] += level * cycle.At(turns);
            }
        }

        // The body lifts some partials and swallows others, so that the vibrato changes the colour too.
        Filter wood = Filter.Peak(480, 2, 3), hollow = Filter.Peak(1400, 2.5, -5), bridge = Filter.Peak(2500, 3, 3);
        var hair = Filter.Band(3200, 0.9);
        double attack = Math.Min(note.IsSlurred ? Attack / 2 : Attack, note.Seconds * 0.6);
        for (int i = 0; i < samples.Length; i++)
        {
            double t = (double)i / Rate;
            samples[i] = bridge.Next(hollow.Next(wood.Next(samples[i] + 0.012f * hair.Next(note.Noise()))))
                * Envelope.Hold(t, note.Seconds, attack, Release) * Envelope.Swell(t, note.Seconds) * note.Force;
        }

        return samples;
    }
}
