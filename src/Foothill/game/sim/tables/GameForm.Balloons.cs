/*
 * Declares parallel static arrays with room for 192 entries each; readonly fixes only the array
 * references, so the elements stay writable and, like FukiMax, start at zero.
 */
namespace form;

/// <summary>Pictures of the speech balloons.</summary>
public partial class GameForm
{
    public static readonly short[] FukiCX  = new short[192];
    public static readonly short[] FukiCY  = new short[192];
    public static readonly short[] FukiWX  = new short[192];
    public static readonly short[] FukiWY  = new short[192];
    public static readonly short[] FukiZX  = new short[192];
    public static readonly short[] FukiZY  = new short[192];
    public static readonly short[] FukiZWX = new short[192];

    public static int FukiMax;
}
