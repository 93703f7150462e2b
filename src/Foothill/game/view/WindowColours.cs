namespace form;

/// <summary>The colours that mean the same in every window.</summary>
internal static class WindowColours
{
    /// <summary>Headings, captions and hints.</summary>
    public static readonly int Blue = Graphics.GetColorOfRGB(60, 100, 200);

    /// <summary>Names and values.</summary>
    public static readonly int Dark = Graphics.GetColorOfRGB(30, 30, 30);

    /// <summary>Warnings, and what is lacking.</summary>
    public static readonly int Red = Graphics.GetColorOfRGB(255, 30, 30);

    /// <summary>What is settled or has risen.</summary>
    public static readonly int BrightBlue = Graphics.GetColorOfRGB(30, 30, 255);

    /// <summary>What can't be chosen.</summary>
    public static readonly int Grey = Graphics.GetColorOfRGB(128, 128, 128);

    /// <summary>What says that nothing is there.</summary>
    public static readonly int Vacant = Graphics.GetColorOfRGB(96, 96, 96);

    public static readonly int CursorBar = Graphics.GetColorOfRGB(159, 189, 255);

    /// <summary>Text on the buttons of menus, and on the one under the cursor.</summary>
    public static readonly int Label = Graphics.GetColorOfRGB(60, 40, 10), ChosenLabel = Graphics.GetColorOfRGB(242, 241, 239);

    /// <summary>Text on the plates at the bottom of the view.</summary>
    public static readonly int Plate = Graphics.GetColorOfRGB(51, 26, 89);
}
