namespace DataBuilder.Sound;

using System;

/// <summary>Marks a static method that makes the sound with this number of <c>data/art/sound.tsv</c>. It takes nothing and
/// returns a <see cref="Recording"/>.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SoundAttribute(int number) : Attribute
{
    public int Number { get; } = number;
}
