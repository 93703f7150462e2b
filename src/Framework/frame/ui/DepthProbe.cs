namespace moriv.vanta.ui;

/// <summary>Finds out once whether the graphics hardware keeps close depths apart. Offscreen targets layer what they draw
/// by small steps of depth; where neighbouring steps fall together, the drawing has to use larger ones.</summary>
internal static class DepthProbe
{
    private const int Size = 10;
    private const int Red = unchecked((int)0xFFFF0000);
    private const int Green = unchecked((int)0xFF00FF00);

    public static void Run()
    {
        if (!MorivPlugin.SupportsDepth24() || Config.LOWDEPTH_TEST)
        {
            SetDepthBits(16);
            return;
        }

        SetDepthBits(24);
        if (!KeepsStepsApart())
            SetDepthBits(16);
    }

    /// <summary>Draws a red and a green picture in turn, each one row lower, and looks whether every row shows.</summary>
    private static bool KeepsStepsApart()
    {
        var target = Image.CreateImage(Size, Size, Image.Format.RGB24);
        var red = Image.CreateImage(Size, Size, Image.Format.RGB24);
        var green = Image.CreateImage(Size, Size, Image.Format.RGB24);
        red.Clear(Red);
        green.Clear(Green);
        Offscreen.Render(target, (g, offscreen) =>
        {
            offscreen.Clear(0, 0, 0, 255);
            for (int row = 0; row < Size; row++)
                g.DrawImage(row % 2 == 0 ? red : green, 0, row);
            return true;
        });

        bool apart = true;
        for (int row = 1; row < Size && apart; row++)
            apart = target.GetARGBPixel(Size / 2, row) != target.GetARGBPixel(Size / 2, row - 1);

        red.Dispose();
        green.Dispose();
        target.Dispose();
        return apart;
    }

    private static void SetDepthBits(int bits) => Offscreen.DepthBits = Graphics.DepthBits = bits;
}
