namespace form;

/// <summary>What kind of thing a facility type is (KentikuMode).</summary>
public static class FacilityMode
{
    public const int Tool      = 0;  // paths, lawn, ponds and land works; nothing is placed
    public const int Classroom = 1;
    public const int Ordinary  = 2;
    public const int Pool      = 3;
    public const int Plant     = 5;  // trees and flower beds
    public const int Gate      = 6;
}
