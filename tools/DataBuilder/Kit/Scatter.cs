namespace DataBuilder.Kit;

/// <summary>Numbers that look random but are the same at every build, so that pictures are too.</summary>
public static class Scatter
{
    /// <summary>A number from 0 to below the range for a place and a seed.</summary>
    public static int At(int x, int y, int seed, int range)
    {
        unchecked
        {
            uint hash = (uint)(x * 374761393 + y * 668265263 + seed * 1442695041);
            hash = (hash ^ (hash >> 13)) * 1274126177;
            hash ^= hash >> 16;
            hash *= 2246822519;
            hash ^= hash >> 15;
            return (int)(hash % (uint)range);
        }
    }

    /// <summary>From -1 to 1, in soft hills of about a size. It repeats after the period, which the size has to divide.</summary>
    public static double Soft(int x, int y, int seed, int size, int period)
    {
        double Corner(int right, int down) =>
            At((x / size + right) % (period / size), (y / size + down) % (period / size), seed, 201) / 100.0 - 1;
        double Row(int down) => double.Lerp(Corner(0, down), Corner(1, down), (double)(x % size) / size);
        return double.Lerp(Row(0), Row(1), (double)(y % size) / size);
    }
}
