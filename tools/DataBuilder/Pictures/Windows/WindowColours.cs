using DataBuilder.Kit;

namespace DataBuilder.Pictures.Windows;

/// <summary>Colours that the game also draws itself, so that pictures must match them exactly.</summary>
public static class WindowColours
{
    public static readonly Colour
        Gain = Colour.Rgb(30, 30, 255),
        Loss = Colour.Rgb(255, 30, 30),
        Plain = Colour.Rgb(30, 30, 30),
        Caption = Colour.Rgb(60, 100, 200);
}
