namespace form;

/// <summary>The ids of the combinations (SenmonPoint), which the player knows as popular spots.</summary>
public static class SpotId
{
    public const int Sports    = 0;
    public const int Date      = 1;
    public const int Friends   = 2;
    public const int Ghost     = 3;
    public const int Study     = 4;
    public const int Art       = 5;
    public const int Home      = 6;
    public const int Shopping  = 7;
    public const int Youth     = 8;
    public const int Elite     = 9;
    public const int Feast     = 10;
    public const int Vegetable = 11;
    public const int Sunset    = 12;
}
