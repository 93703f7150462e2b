namespace form;

/// <summary>The parts of windows on the interface sheet. One that is larger than its place is drawn cut to size. The status bar
/// and the foot know their own rows.</summary>
internal static class InterfaceSheet
{
    public static Piece TitleBar => At(0, 45, 240, 19);

    /// <summary>The body of a window; it repeats downwards.</summary>
    public static Piece Gingham => At(0, 192, 240, 48);

    /// <summary>The brass on a window's lower corners.</summary>
    public static Piece LeftFitting => At(100, 324, 8, 8);

    public static Piece RightFitting => At(108, 324, 8, 8);

    public static Piece Masthead => At(0, 119, 186, 28);

    /// <summary>The faint spray in the corner of the newspaper's page.</summary>
    public static Piece NewsWatermark => At(64, 324, 36, 20);

    public static Piece ProgressTrack => At(0, 102, 102, 9);

    public static Piece ProgressBar => At(0, 111, 102, 8);

    public static Piece LargeCloud => At(142, 170, 54, 21);

    public static Piece SmallCloud => At(196, 170, 54, 21);

    /// <summary>What lies behind a facility in the build menu.</summary>
    public static Piece BuildCell => At(0, 324, 64, 48);

    public static Piece RaysOverLawn => At(0, 240, 196, 84);

    /// <summary>Its last column is its right edge.</summary>
    public static Piece SkyOverGrass => At(0, 372, 196, 64);

    private static Piece At(int x, int y, int width, int height) => new(GameForm.imgInterface, x, y, width, height);
}
