using System.Linq;

namespace DataBuilder.Sound;

/// <summary>A wooden room: the sound is scattered, then runs through eight echoes that feed one another, those of even number on
/// the left. The longer it rings, the more of it is heard.</summary>
internal sealed class Room(double seconds)
{
    private const int Rate = Recording.Rate;
    private const float Wetness = 0.15f, Scattering = 0.6f;

    /// <summary>So long a loop is played to the empty room, so that its end is heard over its beginning.</summary>
    private const int WarmUp = 3 * Rate;

    private static readonly int[] Paths = [1087, 1283, 1531, 1801, 2111, 2473, 2903, 3391];
    private static readonly int[] Corners = [142, 163, 379, 353, 601, 677];

    private readonly float[][] echoes_ = [.. Paths.Select(path => new float[path])];
    private readonly float[][] scattered_ = [.. Corners.Select(path => new float[path])];
    private readonly int[] scatterPlaces_ = new int[Corners.Length];
    private readonly float[] losses_ = [.. Paths.Select(path => (float)Math.Pow(0.001, path / (seconds * Rate)))];
    private readonly int[] places_ = new int[Paths.Length];
    private readonly float[] heard_ = new float[Paths.Length];

    /// <summary>Low notes would only boom.</summary>
    private readonly Filter[] doors_ = [Filter.HighPass(300), Filter.HighPass(300)];

    /// <summary>Adds the answer of a room that rings for so many seconds.</summary>
    public static void Play(float[][] channels, bool isLoop, double seconds)
    {
        var room = new Room(seconds);
        float[] left = channels[0], right = channels[^1];
        for (int i = isLoop ? Math.Max(0, left.Length - WarmUp) : left.Length; i < left.Length; i++)
            room.Next(left[i], right[i]);
        for (int i = 0; i < left.Length; i++)
        {
            (float wetLeft, float wetRight) = room.Next(left[i], right[i]);
            left[i] += wetLeft * Wetness;
            if (channels.Length > 1)
                right[i] += wetRight * Wetness;
        }
    }

    /// <summary>Smears a click into many, without colouring a tone.</summary>
    private float Scatter(float sample, int side)
    {
        for (int k = side; k < Corners.Length; k += 2)
        {
            ref float stored = ref scattered_[k][scatterPlaces_[k]];
            float entering = sample + Scattering * stored;
            (sample, stored) = (stored - Scattering * entering, entering);
            if (++scatterPlaces_[k] == Corners[k])
                scatterPlaces_[k] = 0;
        }

        return sample;
    }

    private (float Left, float Right) Next(float left, float right)
    {
        float inLeft = Scatter(doors_[0].Next(left), 0), inRight = Scatter(doors_[1].Next(right), 1);
        float all = 0f;
        for (int k = 0; k < Paths.Length; k++)
        {
            // Walls swallow the high tones first.
            heard_[k] += 0.62f * (echoes_[k][places_[k]] - heard_[k]);
            all += heard_[k];
        }

        float wetLeft = 0, wetRight = 0;
        for (int k = 0; k < Paths.Length; k++)
        {
            bool isLeft = k % 2 == 0;
            echoes_[k][places_[k]] = (isLeft ? inLeft : inRight) + losses_[k] * (heard_[k] - all * 0.25f);
            if (++places_[k] == Paths[k])
                places_[k] = 0;
            if (isLeft)
                wetLeft += heard_[k];
            else
                wetRight += heard_[k];
        }

        return (wetLeft, wetRight);
    }
}
