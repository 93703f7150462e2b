namespace form;

/// <summary>The personality traits of a resident, as columns of its tables. A teacher's level is kept as its first trait.
/// </summary>
public static class Trait
{
    public const int Sport       = 0;
    public const int Talent      = 1;
    public const int Sociability = 2;
    public const int Attitude    = 3;
}
