/*
 * Maps the names of instruments to functions that turn a Stroke into samples. Winds come from
 * Pipe, bowed strings from Bow, plucked and struck sounds from Ringing, and percussion from Drums;
 * the table holds only their settings. A caller looks up a name in All and calls the delegate with
 * a note, as Effects does for its tracks. The table is built once, so each Pipe, Bow and list of
 * partials in it serves all notes of its instrument, and what belongs to a single note has to be
 * made inside the call.
 */
namespace DataBuilder.Sound;

/// <summary>Makes one note. It may ring on after it is let go.</summary>
public delegate float[] Instrument(Stroke note);

/// <summary>The game's small band: soft, a little wooden, never shrill.</summary>
public static class Instruments
{
    /// <summary>
    /// Names are matched exactly, and the indexer throws on an unknown one. Some entries change the
    /// note before they pass it on: pizzicato lets go after 0.3 s at the latest, and brush halves
    /// the force, which also lowers the snare's band from 4000 to 3300 Hz at full force. Of the
    /// sounds made by Drums only wood and crickets take their pitch from the note. Attacks are
    /// upper limits for the bowed strings: pad asks for 0.45 s, but Bow gives a note of half a
    /// second only 0.3 s.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Instrument> All = new Dictionary<string, Instrument>
    {
        // Partials when breathed softly, and when blown hard.
        ["recorder"]  = new Pipe([1, 0.05f, 0.10f, 0.01f, 0.02f], [1, 0.16f, 0.32f, 0.06f, 0.11f, 0.03f, 0.04f], 6750)
        { Breath = 0.06f, Vibrato = 0.0025 }.Play,
        ["flute"]     = new Pipe([1, 0.16f, 0.05f, 0.01f], [1, 0.52f, 0.24f, 0.12f, 0.06f, 0.03f], 6750)
        { Attack = 0.05, Breath = 0.09f, Vibrato = 0.005, Scoop = 0.004 }.Play,
        ["clarinet"]  = new Pipe([1, 0.02f, 0.30f, 0.02f, 0.12f, 0.01f, 0.04f],
                                 [1, 0.06f, 0.70f, 0.10f, 0.48f, 0.14f, 0.26f, 0.10f, 0.12f, 0.05f, 0.05f], 3200)
        { Breath = 0.025f, Vibrato = 0.001, Scoop = 0.004 }.Play,
        ["melodica"]  = new Pipe([1, 0.40f, 0.34f, 0.12f, 0.12f, 0.05f, 0.04f],
                                 [1, 0.62f, 0.66f, 0.30f, 0.38f, 0.18f, 0.22f, 0.12f, 0.12f, 0.07f, 0.06f], 2700)
        { Attack = 0.018, Vibrato = 0.0015, Scoop = 0 }.Play,
        ["tuba"]      = new Pipe([1, 0.60f, 0.28f, 0.12f, 0.05f],
                                 [0.9f, 1, 0.85f, 0.62f, 0.42f, 0.28f, 0.18f, 0.11f, 0.06f], 1100)
        { Attack = 0.035, Vibrato = 0, Scoop = 0.025 }.Play,
        ["brass"]     = new Pipe([1, 0.42f, 0.16f, 0.05f, 0.02f],
                                 [0.8f, 1, 0.86f, 0.62f, 0.44f, 0.30f, 0.20f, 0.13f, 0.08f, 0.05f, 0.03f], 3000)
        { Attack = 0.032, Scoop = 0.02 }.Play,
        ["muted"]     = new Pipe([0.6f, 0.3f, 0.3f, 0.25f, 0.1f, 0.05f],
                                 [0.5f, 0.4f, 0.8f, 0.9f, 0.8f, 0.6f, 0.4f, 0.2f, 0.1f], 2400)
        { Attack = 0.02, Scoop = 0.02 }.Play,

        ["violin"]    = new Bow(Players: 2, Attack: 0.08, Release: 0.16, Edge: 5100).Play,
        ["strings"]   = new Bow(Players: 3, Attack: 0.18, Release: 0.35, Edge: 4500).Play,
        ["pad"]       = new Bow(Players: 3, Attack: 0.45, Release: 0.6, Edge: 2850).Play,

        ["guitar"]    = note => Ringing.Plucked(note, nail: 5400, ring: 1.5, release: 0.12),
        ["harp"]      = note => Ringing.Plucked(note, nail: 3600, ring: 1.9, release: 0.7),
        ["pizzicato"] = note => Ringing.Plucked(note with { Seconds = Math.Min(note.Seconds, 0.3) }, 3900, 0.3, 0.2),
        ["piano"]     = Ringing.Piano,

        // Partials as ratio, level and the seconds until a third is left. Two that are almost alike beat softly.
        ["bass"]      = Struck(0.007, 0.08, (1, 1, 1.1), (2, 0.6f, 0.6), (3, 0.26f, 0.3), (4, 0.15f, 0.16), (5, 0.08f, 0.1),
                                            (7, 0.05f, 0.05)),
        ["bell"]      = Struck(0.003, 0.9, (1, 0.8f, 1.1), (1.003, 0.2f, 1.1), (2, 0.42f, 0.8), (2.004, 0.14f, 0.8),
                                           (3.01, 0.24f, 0.5), (4.2, 0.16f, 0.22), (5.43, 0.1f, 0.12), (6.8, 0.06f, 0.07)),
        ["handbell"]  = Struck(0.002, 0.7, (1, 1, 0.9), (2.4, 0.4f, 0.4), (3.9, 0.22f, 0.25), (5.6, 0.1f, 0.12)),
        ["celesta"]   = Struck(0.002, 0.6, (1, 0.85f, 0.9), (1.002, 0.15f, 1.2), (2, 0.2f, 0.45), (4, 0.2f, 0.2),
                                           (6.27, 0.06f, 0.05), (0.31, 0.1f, 0.012)),
        ["glocken"]   = Struck(0.002, 0.5, (1, 1, 0.7), (2.76, 0.18f, 0.14), (5.4, 0.07f, 0.06)),
        ["marimba"]   = Struck(0.002, 0.4, (1, 1, 0.26), (3.98, 0.3f, 0.06), (9.2, 0.08f, 0.02), (0.42, 0.16f, 0.008)),
        ["musicbox"]  = Struck(0.002, 1.1, (1, 1, 1.1), (2, 0.12f, 0.7), (3, 0.2f, 0.4), (6.27, 0.3f, 0.2), (11.4, 0.3f, 0.08),
                                           (17.5, 0.1f, 0.03)),
        ["triangle"]  = note => Drums.Triangle(note.Force),

        ["kick"]      = note => Drums.Kick(note.Force),
        ["snare"]     = note => Drums.Snare(note, 0.14),
        ["brush"]     = note => Drums.Snare(note with { Force = note.Force / 2 }, 0.09),
        ["roll"]      = Drums.Roll,
        ["rim"]       = note => Drums.Knock(1175 * (1 + 0.01 * note.Noise()), 0.018, note.Force),
        ["wood"]      = note => Drums.Knock(note.Frequency, 0.05, note.Force),
        ["shaker"]    = Drums.Shaker,
        ["cymbal"]    = Drums.Cymbal,
        ["crickets"]  = Drums.Crickets,
    };

    /// <summary>
    /// Binds one instrument's settings into a delegate; attack and release stand first because a
    /// params list must come last. The lambda keeps the one array of partials for all later notes,
    /// so nothing that plays them may change it. Ratios close together make the beating: in a bell
    /// at 587.33 Hz, 1 and 1.003 lie 1.8 Hz apart and swell together nearly twice a second.
    /// </summary>
    private static Instrument Struck(double attack, double release, params (double Ratio, float Level, double Fade)[] partials) =>
        note => Ringing.Struck(note, partials, attack, release);
}
