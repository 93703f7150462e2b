namespace DataBuilder.Sound;

using System;
using System.Collections.Generic;

/// <summary>Makes one note: frequency in Hz, held seconds, force around 1. It may ring on after it is let go.</summary>
public delegate float[] Instrument(double frequency, double seconds, float force, Random chance);

/// <summary>The game's small band: soft, a little wooden, never shrill.</summary>
public static class Instruments
{
    public static readonly IReadOnlyDictionary<string, Instrument> All = new Dictionary<string, Instrument>
    {
        // Partials when breathed softly, and when blown hard.
        ["recorder"]  = new Pipe([1, 0.07f, 0.14f, 0.02f, 0.03f],
                                 [1, 0.20f, 0.36f, 0.08f, 0.12f, 0.03f, 0.05f], 0.028, 0.09, Breath: 0.05f).Blow,
        ["clarinet"]  = new Pipe([1, 0.02f, 0.30f, 0.02f, 0.12f, 0.01f, 0.04f],
                                 [1, 0.06f, 0.62f, 0.06f, 0.40f, 0.06f, 0.20f, 0.04f, 0.08f], 0.025, 0.07, Breath: 0.02f).Blow,
        ["tuba"]      = new Pipe([1, 0.60f, 0.28f, 0.12f, 0.05f],
                                 [1, 0.95f, 0.70f, 0.46f, 0.28f, 0.16f, 0.08f, 0.04f], 0.030, 0.08, Breath: 0.01f).Blow,
        ["brass"]     = new Pipe([1, 0.50f, 0.26f, 0.12f, 0.05f, 0.02f],
                                 [1, 0.90f, 0.72f, 0.50f, 0.34f, 0.22f, 0.14f, 0.08f, 0.05f], 0.020, 0.09, Breath: 0.01f).Blow,
        ["muted"]     = new Pipe([0.6f, 0.3f, 0.4f, 0.4f, 0.2f, 0.1f],
                                 [0.5f, 0.4f, 0.8f, 0.9f, 0.8f, 0.6f, 0.4f, 0.2f, 0.1f], 0.018, 0.08, Breath: 0.01f).Blow,

        ["violin"]    = Bowed(attack: 0.07, release: 0.25),
        ["strings"]   = Bowed(attack: 0.16, release: 0.4),
        ["pad"]       = Bowed(attack: 0.45, release: 0.9),
        ["guitar"]    = Plucked(nail: 3300, ring: 1.9, release: 0.12),
        ["harp"]      = Plucked(nail: 3000, ring: 2.8, release: 1.2),
        ["pizzicato"] = Plucked(nail: 2600, ring: 0.55, release: 0.10, longest: 0.16),
        ["piano"]     = (frequency, seconds, force, _) => Tones.Piano(frequency, seconds, force),

        // Partials as ratio, level and the seconds until a third is left.
        ["bass"]      = Struck(0.008, 0.08, (1, 1, 1.6), (2, 0.55f, 1.0), (3, 0.16f, 0.5), (4, 0.07f, 0.3)),
        ["bell"]      = Struck(0.006, 0.9, (1, 1, 1.5), (2, 0.38f, 1), (3.01, 0.16f, 0.6), (4.2, 0.1f, 0.28), (0.5, 0.08f, 1.4)),
        ["handbell"]  = Struck(0.002, 0.7, (1, 1, 0.9), (2.4, 0.5f, 0.6), (3.9, 0.3f, 0.35), (5.6, 0.16f, 0.2)),
        ["glocken"]   = Struck(0.002, 0.5, (1, 1, 0.8), (2.76, 0.22f, 0.25), (5.4, 0.07f, 0.1)),
        ["marimba"]   = Struck(0.002, 0.4, (1, 1, 0.30), (3.93, 0.22f, 0.07), (9.2, 0.05f, 0.03)),
        ["musicbox"]  = Struck(0.002, 1.1, (1, 1, 1.3), (2, 0.12f, 0.7), (3, 0.22f, 0.4), (6.1, 0.06f, 0.12)),

        ["kick"]      = (_, _, force, _) => Drums.Kick(force),
        ["snare"]     = (_, _, force, chance) => Drums.Snare(force, chance, 0.16),
        ["brush"]     = (_, _, force, chance) => Drums.Snare(force * 0.5f, chance, 0.09),
        ["roll"]      = (_, seconds, force, chance) => Drums.Roll(seconds, force, chance),
        ["rim"]       = (_, _, force, _) => Drums.Knock(1650, 0.03, force),
        ["wood"]      = (frequency, _, force, _) => Drums.Knock(frequency, 0.05, force),
        ["shaker"]    = (_, _, force, chance) => Drums.Hiss(force, chance, 0.05, 0.75f),
        ["cymbal"]    = (_, _, force, chance) => Drums.Hiss(force, chance, 1.1, 0.6f),
        ["crickets"]  = Drums.Crickets,
    };

    private static Instrument Bowed(double attack, double release) =>
        (frequency, seconds, force, chance) => Tones.Bowed(frequency, seconds, force, chance, attack, release);

    private static Instrument Plucked(double nail, double ring, double release, double longest = double.MaxValue) =>
        (frequency, seconds, force, chance) =>
            Tones.Plucked(frequency, Math.Min(seconds, longest), force, chance, nail, ring, release);

    private static Instrument Struck(double attack, double release, params (double Ratio, float Level, double Fade)[] partials) =>
        (frequency, seconds, force, _) => Tones.Struck(frequency, seconds, force, partials, attack, release);
}
