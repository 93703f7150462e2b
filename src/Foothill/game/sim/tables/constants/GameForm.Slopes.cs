namespace form;

/// <summary>How sloped cells and the cursor on them are drawn, by slope code (height value modulo 20).</summary>
public partial class GameForm
{
    // Slopes of plain ground by slope code: source height, source y, and how far the picture is moved down.
    public static readonly int[] TakasaWY = [  0,  45,  44,  16,  15,  45,  45,  30,  30,  29,  29,  16,  14,  45,  44,  16,  15];
    public static readonly int[] TakasaCY = [  0,   0,   0,   0,   0,  45,  44,  16,  15,  90,  89,  46,  45, 119, 119,  62,  62];
    public static readonly int[] TakasaZY = [  0, -16, -15,  -1,  -1, -16, -16,  -1,  -1, -15, -15,  -1,   0, -16, -14,   1,   2];

    // The same for the three groups of paved and planted ground, slope codes 1 to 4, with the source x.
    public static readonly int[] TakasaMyCX = [  0, 180, 180, 120, 180];
    public static readonly int[] TakasaMyCY = [  0,   0,  45,  90,  90];
    public static readonly int[] TakasaMyWY = [  0,  45,  45,  16,  15];
    public static readonly int[] TakasaMyZY = [  0, -16, -16,  -1,  -1];
    public static readonly int[] TakasaMy2CX = [  0,   0,   0,   0,   0];
    public static readonly int[] TakasaMy2CY = [  0,  29,  74, 134, 119];
    public static readonly int[] TakasaMy2WY = [  0,  45,  45,  15,  15];
    public static readonly int[] TakasaMy2ZY = [  0, -16, -16,  -1,  -1];
    public static readonly int[] TakasaMy3CX = [  0,   0,   0,   0,   0];
    public static readonly int[] TakasaMy3CY = [  0,   0,  45, 105,  90];
    public static readonly int[] TakasaMy3WY = [  0,  45,  45,  15,  15];
    public static readonly int[] TakasaMy3ZY = [  0, -16, -16,  -1,  -1];

    // Cursor outline on a slope: left corner, top corner twice, right corner, bottom corner twice, as x and y.
    public static readonly sbyte[][] MTakasaBox =
    [
        [ 0, 24, 29, 10, 30, 10, 59, 24, 29, 38, 30, 38],
        [ 0, 24, 29, -5, 29, -5, 58,  9, 29, 38, 29, 38],
        [ 0,  9, 29, -5, 30, -5, 59, 24, 29, 38, 30, 38],
        [ 0,  9, 29,  9, 28,  9, 57, 23, 29, 23, 28, 23],
        [ 2, 23, 31,  9, 30,  9, 59,  9, 31, 23, 30, 23],
        [ 1, 22, 30, -7, 30, -7, 60, 23, 30, 37, 31, 37],
        [ 0,  9, 29, -5, 30, -5, 59,  9, 29, 38, 30, 38],
        [ 1,  8, 29,  8, 28,  8, 59, 24, 30, 37, 30, 37],
        [ 0, 26, 31,  9, 30,  9, 58,  9, 29, 38, 29, 38],
        [ 1,  9, 30, -5, 30, -5, 58, 23, 30, 23, 29, 23],
        [ 0, 23, 28, -5, 29, -5, 58,  9, 30, 23, 29, 23],
        [ 0,  9, 59,  9, 59,  9, 59,  9, 29, 24, 30, 24],
        [ 2, 23, 29, 10, 30, 10, 57, 23, 57, 23, 57, 23],
    ];
}
