namespace form;

/// <summary>The personality traits of a resident, as columns of its tables. A teacher's level is kept as its first trait.
/// </summary>
public static class Trait
{
    public const int Sport       = 0;
    public const int Talent      = 1;
    public const int Sociability = 2;
    public const int Attitude    = 3;

    public const int TopLevel = 5;

    /// <summary>Added to the trait of a balloon that shows its level-up; the level rises when that balloon ends.</summary>
    public const int LevelUpShown = 10;
}
