namespace DataBuilder.Formats;

/// <summary>A sprite animation as people write it; <see cref="AnimationFile"/> says how.</summary>
/// <param name="Number">Its place in the archive's list.</param>
/// <param name="Original">The animation whose file it shows again, mirrored by its options, or null.</param>
public sealed record Animation(int Number, string Name, string? Original, string Options, int Frames,
    IReadOnlyList<IReadOnlyList<AnimationKey>> Layers)
{
    public string FileName => (Original ?? Name) + ".seb";
}

/// <summary>What one layer shows from a frame on: a part of a sheet, or a shape when <see cref="Sheet"/> is negative.
/// Between two keys the earlier one's picture slides to the later one's place.</summary>
public readonly record struct AnimationKey(int Frame, int Sheet, int U, int V, int Width, int Height, int X, int Y,
    bool Mirrored, bool Upended);
