namespace DataBuilder.Sound;

using System;
using System.Linq;

/// <summary>A wooden room: the sound is scattered, then runs through eight echoes that feed one another, those of even number on
/// the left. The longer it rings, the more of it is heard.</summary>
internal sealed class Room(double seconds)
{
    private const int Rate = Recording.Rate;
    private const float Wetness = 0.15f, Scattering = 0.6f;

    /// <summary>So long a loop is played to the empty room, so that its end is heard over its beginning.</summary>
    private const int WarmUp = 3 * Rate;

    private static readonly int[] _paths = [1087, 1283, 1531, 1801, 2111, 2473, 2903, 3391];
    private static readonly int[] _corners = [142, 163, 379, 353, 601, 677];

    private readonly float[][] _echoes = [.. _paths.Select(path => new float[path])];
    private readonly float[][] _scattered = [.. _corners.Select(path => new float[path])];
    private readonly int[] _scatterPlaces = new int[_corners.Length];
    private readonly float[] _losses = [.. _paths.Select(path => (float)Math.Pow(0.001, path / (seconds * Rate)))];
    private readonly int[] _places = new int[_paths.Length];
    private readonly float[] _heard = new float[_paths.Length];

    // Low notes would only boom.
    private readonly Filter[] _doors = [Filter.HighPass(300), Filter.HighPass(300)];

    /// <summary>Adds the answer of a room that rings for so many seconds.</summary>
    public static void Play(float[][] channels, bool isLoop, double seconds)
    {
        var room = new Room(seconds);
        var (left, right) = (channels[0], channels[^1]);
        for (var i = isLoop ? Math.Max(0, left.Length - WarmUp) : left.Length; i < left.Length; i++)
            room.Next(left[i], right[i]);
        for (var i = 0; i < left.Length; i++)
        {
            var (wetLeft, wetRight) = room.Next(left[i], right[i]);
            left[i] += wetLeft * Wetness;
            if (channels.Length > 1)
                right[i] += wetRight * Wetness;
        }
    }

    /// <summary>Smears a click into many, without colouring a tone.</summary>
    private float Scatter(float sample, int side)
    {
        for (var k = side; k < _corners.Length; k += 2)
        {
            ref var stored = ref _scattered[k][_scatterPlaces[k]];
            var entering = sample + Scattering * stored;
            (sample, stored) = (stored - Scattering * entering, entering);
            if (++_scatterPlaces[k] == _corners[k])
                _scatterPlaces[k] = 0;
        }

        return sample;
    }

    private (float Left, float Right) Next(float left, float right)
    {
        var (inLeft, inRight) = (Scatter(_doors[0].Next(left), 0), Scatter(_doors[1].Next(right), 1));
        var all = 0f;
        for (var k = 0; k < _paths.Length; k++)
        {
            // Walls swallow the high tones first.
            _heard[k] += 0.62f * (_echoes[k][_places[k]] - _heard[k]);
            all += _heard[k];
        }

        float wetLeft = 0, wetRight = 0;
        for (var k = 0; k < _paths.Length; k++)
        {
            var isLeft = k % 2 == 0;
            _echoes[k][_places[k]] = (isLeft ? inLeft : inRight) + _losses[k] * (_heard[k] - all * 0.25f);
            if (++_places[k] == _paths[k])
                _places[k] = 0;
            if (isLeft)
                wetLeft += _heard[k];
            else
                wetRight += _heard[k];
        }

        return (wetLeft, wetRight);
    }
}
