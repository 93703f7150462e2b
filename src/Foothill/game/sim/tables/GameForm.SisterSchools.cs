namespace form;

/// <summary>Sister schools. None is defined; the state is part of a saved game.</summary>
public partial class GameForm
{
    public static readonly string[] SisterName    = new string[16];
    public static readonly sbyte[]  SisterEnabled = new sbyte[16];
    public static readonly sbyte[]  SisterStarNow = new sbyte[16];
    public static int               SisterMax;
    public static int               SisterIndex;

    // The visit to a sister school now under way.
    public static sbyte SisterGoDayNow;
    public static sbyte SisterGoDayMax;
    public static sbyte SisterGoIndex;
    public static sbyte SisterGoRndm100;
    public static short SisterGoHuman;
}
