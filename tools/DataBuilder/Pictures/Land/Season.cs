using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>The numbers are those of the season sheets.</summary>
public enum Season
{
    Spring,
    Summer,
    Autumn,
    Winter,
}

/// <summary>The colours of open land: the same from spring to autumn, so that one sheet of slopes serves all three.</summary>
public sealed record Land(Colour Ground, Colour Light, Colour Dark, Colour Darker)
{
    public static readonly Land Green = new(Leaf3, Leaf4, Leaf2, Leaf1);
    public static readonly Land Snow = new(Snow1, White, Snow0, Snow0);

    public static Land Of(Season season) => season == Season.Winter ? Snow : Green;
}
