namespace DataBuilder.Sound;

/// <summary>Marks a static method that makes the sound with this number of <c>data/art/sound.tsv</c> as a <see cref="Recording"/>.
/// It takes nothing, or the score with that name from <c>data/scores</c>.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SoundAttribute(int number, string? score = null) : Attribute
{
    public int Number { get; } = number;

    public string? Score { get; } = score;
}
