namespace DataBuilder.Sound;

using System;
using System.Linq;

/// <summary>A small wooden room: eight echoes that feed one another, those of even number on the left.</summary>
internal sealed class Room
{
    private const int Rate = Recording.Rate;
    private const double Fading = 0.9;
    private const float Wetness = 0.095f;

    /// <summary>So long a loop is played to the empty room, so that its end is heard over its beginning.</summary>
    private const int WarmUp = 2 * Rate;

    private static readonly int[] _paths = [1087, 1283, 1447, 1609, 1801, 1999, 2203, 2389];

    private readonly float[][] _echoes = [.. _paths.Select(path => new float[path])];
    private readonly float[] _losses = [.. _paths.Select(path => (float)Math.Pow(0.001, path / (Fading * Rate)))];
    private readonly int[] _places = new int[_paths.Length];
    private readonly float[] _heard = new float[_paths.Length];

    // Low notes would only boom.
    private readonly Filter[] _doors = [Filter.HighPass(220), Filter.HighPass(220)];

    public static void Play(float[][] channels, bool isLoop)
    {
        var room = new Room();
        var dry = channels.Select(samples => (float[])samples.Clone()).ToArray();
        var (left, right) = (dry[0], dry[^1]);
        var length = left.Length;
        for (var i = isLoop ? -WarmUp : 0; i < length; i++)
        {
            var at = i < 0 ? (i % length + length) % length : i;
            var (wetLeft, wetRight) = room.Next(left[at], right[at]);
            if (i < 0)
                continue;
            channels[0][i] += wetLeft * Wetness;
            if (channels.Length > 1)
                channels[1][i] += wetRight * Wetness;
        }
    }

    private (float Left, float Right) Next(float left, float right)
    {
        var (inLeft, inRight) = (_doors[0].Next(left), _doors[1].Next(right));
        var all = 0f;
        for (var k = 0; k < _paths.Length; k++)
        {
            // Walls swallow the high tones first.
            _heard[k] += 0.5f * (_echoes[k][_places[k]] - _heard[k]);
            all += _heard[k];
        }

        float wetLeft = 0, wetRight = 0;
        for (var k = 0; k < _paths.Length; k++)
        {
            var isLeft = k % 2 == 0;
            _echoes[k][_places[k]] = (isLeft ? inLeft : inRight) + _losses[k] * (_heard[k] - all * 0.25f);
            _places[k] = (_places[k] + 1) % _paths[k];
            if (isLeft)
                wetLeft += _heard[k];
            else
                wetRight += _heard[k];
        }

        return (wetLeft, wetRight);
    }
}
