namespace DataBuilder.Sound;

using System;
using System.Collections.Generic;

/// <summary>Makes one note: frequency in Hz, held seconds, force around 1. It may ring on after it is let go.</summary>
public delegate float[] Instrument(double frequency, double seconds, float force, Random chance);

/// <summary>The game's small band: soft, a little wooden, never shrill.</summary>
public static class Instruments
{
    private static readonly Pipe
        _recorder = new([1, 0.07f, 0.14f, 0.02f, 0.03f], [1, 0.20f, 0.36f, 0.08f, 0.12f, 0.03f, 0.05f], 0.028, 0.09, 0.05f),
        _clarinet = new([1, 0.02f, 0.30f, 0.02f, 0.12f, 0.01f, 0.04f],
            [1, 0.06f, 0.62f, 0.06f, 0.40f, 0.06f, 0.20f, 0.04f, 0.08f], 0.025, 0.07, 0.02f),
        _tuba     = new([1, 0.60f, 0.28f, 0.12f, 0.05f], [1, 0.95f, 0.70f, 0.46f, 0.28f, 0.16f, 0.08f, 0.04f], 0.030, 0.08, 0.01f),
        _trumpet  = new([1, 0.50f, 0.26f, 0.12f, 0.05f, 0.02f],
            [1, 0.95f, 0.85f, 0.66f, 0.50f, 0.36f, 0.25f, 0.17f, 0.11f, 0.07f, 0.04f], 0.020, 0.09, 0.01f),
        _muted    = new([0.6f, 0.3f, 0.4f, 0.4f, 0.2f, 0.1f], [0.5f, 0.4f, 0.8f, 0.9f, 0.8f, 0.6f, 0.4f, 0.2f, 0.1f],
            0.018, 0.08, 0.01f);

    public static readonly IReadOnlyDictionary<string, Instrument> All = new Dictionary<string, Instrument>
    {
        ["recorder"]  = _recorder.Blow,
        ["clarinet"]  = _clarinet.Blow,
        ["tuba"]      = _tuba.Blow,
        ["brass"]     = _trumpet.Blow,
        ["muted"]     = _muted.Blow,
        ["strings"]   = (f, s, v, c) => Tones.Bowed(f, s, v, c, attack: 0.16, release: 0.4),
        ["pad"]       = (f, s, v, c) => Tones.Bowed(f, s, v, c, attack: 0.45, release: 0.9),
        ["guitar"]    = (f, s, v, c) => Tones.Plucked(f, s, v, c, nail: 3300, ring: 1.9, release: 0.12),
        ["harp"]      = (f, s, v, c) => Tones.Plucked(f, s, v, c, nail: 3000, ring: 2.8, release: 1.2),
        ["pizzicato"] = (f, s, v, c) => Tones.Plucked(f, Math.Min(s, 0.16), v, c, nail: 2600, ring: 0.55, release: 0.10),
        ["bass"]      = (f, s, v, c) => Tones.Struck(f, s, v, [(1, 1, 1.6), (2, 0.55f, 1.0), (3, 0.16f, 0.5), (4, 0.07f, 0.3)],
            0.008, 0.08),
        ["piano"]     = (f, s, v, c) => Tones.Piano(f, s, v),
        ["bell"]      = (f, s, v, c) => Tones.Struck(f, s, v,
            [(1, 1, 1.5), (2, 0.38f, 1.0), (3.01, 0.16f, 0.6), (4.2, 0.10f, 0.28), (0.5, 0.08f, 1.4)], 0.006, 0.9),
        ["handbell"]  = (f, s, v, c) => Tones.Struck(f, s, v, [(1, 1, 0.9), (2.4, 0.5f, 0.6), (3.9, 0.3f, 0.35), (5.6, 0.16f, 0.2)],
            0.002, 0.7),
        ["glocken"]   = (f, s, v, c) => Tones.Struck(f, s, v, [(1, 1, 0.8), (2.76, 0.22f, 0.25), (5.4, 0.07f, 0.1)], 0.002, 0.5),
        ["marimba"]   = (f, s, v, c) => Tones.Struck(f, s, v, [(1, 1, 0.30), (3.93, 0.22f, 0.07), (9.2, 0.05f, 0.03)], 0.002, 0.4),
        ["musicbox"]  = (f, s, v, c) => Tones.Struck(f, s, v, [(1, 1, 1.3), (2, 0.12f, 0.7), (3, 0.22f, 0.4), (6.1, 0.06f, 0.12)],
            0.002, 1.1),
        ["kick"]      = (_, _, v, _) => Drums.Kick(v),
        ["snare"]     = (_, _, v, c) => Drums.Snare(v, c, 0.16),
        ["brush"]     = (_, _, v, c) => Drums.Snare(v * 0.5f, c, 0.09),
        ["roll"]      = (_, s, v, c) => Drums.Roll(s, v, c),
        ["rim"]       = (_, _, v, _) => Drums.Knock(1650, 0.03, v),
        ["wood"]      = (f, _, v, _) => Drums.Knock(f, 0.05, v),
        ["shaker"]    = (_, _, v, c) => Drums.Hiss(v, c, 0.05, 0.75f),
        ["cymbal"]    = (_, _, v, c) => Drums.Hiss(v, c, 1.1, 0.6f),
        ["crickets"]  = (f, s, v, c) => Drums.Crickets(f, s, v, c),
    };
}
