/*
 * Composes short sound effects, one Recording for each method marked with a Sound number. Each
 * method opens a Track of fixed length, lays notes from Instruments.All, sliding tones or noise on
 * it, and ends with Finish, which hands the samples to Mix for filtering, room and loudness. Add,
 * Slide and Wind mix into the track's one buffer and return the track, so that calls can be
 * chained. Notes and noise draw on one random source, so the order of the calls decides which
 * numbers each of them gets.
 */
namespace DataBuilder.Sound;

/// <summary>Short sounds. Those heard every few seconds are high, soft and brief. Their pitches are d and g, which belong to
/// every key that the campus and the evening pass through, and in passing a.</summary>
internal static class Effects
{
    private const int Rate = Recording.Rate;
    private const double D4 = 293.66, G4 = 392, D5 = 587.33, G5 = 783.99, D6 = 1174.66, G6 = 1567.98, A6 = 1760;

    /// <summary>Sounds on a time line, the first at 0.</summary>
    private sealed class Track(double seconds)
    {
        /// <summary>
        /// Mix filters and scales this very array in place, so Finish must be the last call on a
        /// track, and be made once.
        /// </summary>
        private readonly float[] samples_ = new float[(int)(seconds * Rate)];
        /// <summary>
        /// The fixed seed gives the same noise in each run.
        /// </summary>
        private readonly Random chance_ = new(5);

        /// <summary>
        /// The name must be a key of Instruments.All, or the lookup throws. The length is the time
        /// until the note is let go; what rings on after it is mixed in too.
        /// </summary>
        public Track Add(double at, string instrument, double frequency, double length, float force = 1) =>
            Add(at, Instruments.All[instrument](new Stroke(frequency, length, force, chance_)));

        /// <summary>
        /// What reaches past the end of the track is dropped. The cut does not click, because Mix
        /// fades out the end: the last 0.3 s of a track of one second.
        /// </summary>
        public Track Add(double at, float[] sound, float level = 1)
        {
            int start = (int)(at * Rate);
            for (int i = 0; i < sound.Length && start + i < samples_.Length; i++)
                samples_[start + i] += sound[i] * level;
            return this;
        }

        /// <summary>A tone that slides, by its frequency and level at each moment from 0 to 1.</summary>
        public Track Slide(double at, double length, Func<double, double> frequency, Func<double, double> level)
        {
            // Only the start is smoothed here, over 60 samples. The level must itself come down to
            // 0 as the moment nears 1, or the tone ends in a click.
            float[] sound = new float[(int)(length * Rate)];
            double phase = 0;
            for (int i = 0; i < sound.Length; i++)
            {
                double moment = (double)i / sound.Length;
                phase += frequency(moment) / Rate;
                sound[i] = (float)(Math.Sin(2 * Math.PI * phase) * level(moment) * Math.Min(1, i / 60.0));
            }

            return Add(at, sound);
        }

        /// <summary>Noise between two heights, as dust or wind.</summary>
        public Track Wind(double at, double length, Func<double, double> openness, Func<double, double> level)
        {
            float[] sound = new float[(int)(length * Rate)];
            float first = 0, second = 0;
            for (int i = 0; i < sound.Length; i++)
            {
                double moment = (double)i / sound.Length;
                float open = (float)openness(moment);
                // The first value follows the noise and the second follows the first at half the
                // pace; their difference keeps a band between the two. A larger openness moves the
                // band up. It should stay between 0 and 1, as a share of the way to the next
                // value.
                first += open * ((float)chance_.NextDouble() * 2 - 1 - first);
                second += open * 0.5f * (first - second);
                sound[i] = (first - second) * (float)level(moment);
            }

            return Add(at, sound);
        }

        /// <summary>Sounds heard often are some decibels softer.</summary>
        public Recording Finish(double decibels = 0) => Mix.Finish([samples_], isLoop: false, Mix.Effect + decibels, room: 0.35);
    }

    private static double Swell(double moment) => Math.Sin(Math.PI * moment);

    [Sound(10)] private static Recording Bell() => new Track(1.0).Add(0, "bell", D5, 0.5).Finish(-2);

    /// <summary>It comes four times in a lesson and for every walker of a parade.</summary>
    [Sound(11)]
    private static Recording Gain() =>
        new Track(0.6).Add(0, "marimba", G5, 0.05, 0.8f).Add(0, "celesta", G5, 0.05, 0.3f)
            .Add(0.09, "marimba", D6, 0.1).Add(0.09, "celesta", D6, 0.1, 0.5f).Add(0.09, "glocken", D6 * 2, 0.1, 0.12f)
            .Finish(-2);

    /// <summary>Heard more often than all others.</summary>
    [Sound(14)]
    private static Recording Notice() =>
        new Track(0.3).Add(0, "wood", G5, 0.05, 0.25f).Add(0.02, "marimba", D6, 0.1, 0.7f).Finish(-7);

    [Sound(15)]
    private static Recording Crash()
    {
        var track = new Track(0.8);
        track.Add(0, "wood", 110, 0.2, 1.2f);
        (double At, double Tone)[] planks = [(0, 210), (0.05, 320), (0.11, 250), (0.17, 420), (0.26, 190), (0.36, 300)];
        // Later planks are softer: the force falls from 1 to 0.64 at 0.36 s.
        foreach ((double at, double tone) in planks)
            track.Add(at, "wood", tone, 0.05, (float)(1 - at));
        return track.Wind(0, 0.8, moment => 0.25 - 0.18 * moment, moment => 0.9 * Math.Exp(-moment * 4)).Finish();
    }

    [Sound(16)]
    private static Recording Hammer()
    {
        var track = new Track(0.6);
        // The second blow is a fifth higher. The rim gets frequency 0 because it has a pitch of
        // its own.
        foreach (double at in (double[])[0, 0.2])
        {
            track.Add(at, "wood", at == 0 ? G4 : D5, 0.05).Add(at, "rim", 0, 0.05, 0.6f).Add(at, "wood", 147, 0.1, 0.7f)
                .Wind(at, 0.03, _ => 0.5, moment => 0.7 * (1 - moment));
        }

        return track.Finish(-2);
    }

    /// <summary>
    /// The sine of 60 times the moment makes between nine and ten flutters while the page turns.
    /// </summary>
    [Sound(19)]
    private static Recording Page() =>
        new Track(0.4).Wind(0, 0.38, moment => 0.12 + 0.30 * moment,
            moment => Swell(moment) * (0.7 + 0.3 * Math.Sin(moment * 60))).Finish(-6);

    [Sound(20)]
    private static Recording Aura()
    {
        var track = new Track(0.8);
        track.Wind(0, 0.5, moment => 0.05 + 0.2 * moment, moment => 1.1 * Swell(moment));
        double[] sparkle = [G5, D6, G6, A6, D6 * 2];
        // The sparkle starts just before the wind is loudest at 0.25 s, and its last note begins
        // at 0.44 s.
        for (int i = 0; i < sparkle.Length; i++)
            track.Add(0.22 + i * 0.055, "celesta", sparkle[i], 0.06, 0.45f);
        return track.Finish(-3);
    }

    [Sound(21)]
    private static Recording Pop() =>
        new Track(0.3).Slide(0, 0.09, moment => 380 + 500 * moment, moment => 0.8 * (1 - moment)).Finish(-4);

    [Sound(22)]
    private static Recording Knock() =>
        new Track(0.3).Add(0, "wood", 147, 0.05).Add(0, "wood", D4, 0.05, 0.5f).Finish(-2);

    /// <summary>A sigh down a fifth, with an overtone that makes a voice of it.</summary>
    [Sound(23)]
    private static Recording Disappointed()
    {
        // The clamp holds d for the first fifth of the sigh, slides, and rests on g from about
        // 0.66 on. The tremble grows with the moment, up to 1.2 percent.
        static double Sigh(double moment) =>
            double.Lerp(D5, G4, Math.Clamp(2.2 * moment - 0.45, 0, 1)) * (1 + 0.012 * moment * Math.Sin(moment * 28));
        // The tone sets in at over a third of its swell, as a voice does, while both overtones
        // start from nothing and fade sooner, so the sigh ends duller.
        return new Track(0.7).Slide(0, 0.55, Sigh, moment => 0.6 * Swell(0.12 + 0.88 * moment))
            .Slide(0, 0.55, moment => 2 * Sigh(moment), moment => 0.25 * Swell(moment) * (1 - moment))
            .Slide(0, 0.55, moment => 3 * Sigh(moment), moment => 0.15 * Swell(moment) * (1 - moment)).Finish(-4);
    }

    [Sound(24)]
    private static Recording Coins()
    {
        var track = new Track(0.5);
        (double At, double Tone)[] coins = [(0, G6), (0.05, D6), (0.11, A6), (0.16, D6 * 2)];
        foreach ((double at, double tone) in coins)
            track.Add(at, "handbell", tone, 0.02, 0.6f - (float)at);
        return track.Finish(-5);
    }

    /// <summary>
    /// The squared moment keeps most of the rise for the end: 260 Hz at first, 485 Hz halfway, 1160
    /// Hz at last. The marimba enters 20 ms before the slide is over.
    /// </summary>
    [Sound(25)]
    private static Recording Cork() =>
        new Track(0.3).Slide(0, 0.07, moment => 260 + 900 * moment * moment, moment => 1 - moment)
            .Add(0.05, "marimba", D5, 0.04, 0.5f).Finish(-4);
}
