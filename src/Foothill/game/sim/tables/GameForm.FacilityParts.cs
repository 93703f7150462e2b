/*
 * Declares parallel static arrays with room for 256 picture parts; the array references are fixed,
 * while their elements and KenPlusMax can be changed at run time and hold zero until something
 * writes them.
 */
namespace form;

/// <summary>Further picture parts of a finished facility.</summary>
public partial class GameForm
{
    public static readonly short[] KenPlusPoint = new short[256];
    public static readonly short[] KenPlusX     = new short[256];
    public static readonly short[] KenPlusY     = new short[256];
    public static readonly short[] KenPlusCX    = new short[256];
    public static readonly short[] KenPlusCY    = new short[256];
    public static readonly short[] KenPlusWX    = new short[256];
    public static readonly short[] KenPlusWY    = new short[256];
    public static readonly short[] KenPlusSY    = new short[256];

    public static int KenPlusMax;
}
