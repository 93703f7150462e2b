using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>The paint of a room's cap, posts, skirting and sill. Rooms stand wall to wall, and are told apart by it.</summary>
public sealed record Trim(Colour Dark, Colour Shade, Colour Base, Colour Light)
{
    public static readonly Trim
        Oak = new(Soil0, Soil1, Soil2, Soil3), Steel = new(Hair1, Crag1, Crag2, Stone3), Green = new(Leaf0, Pine0, Pine1, Leaf4),
        Blue = new(Navy, Blue1, Blue2, Blue3), Violet = new(Violet0, Violet1, Violet2, Pink3),
        Rose = new(Red0, Pink0, Pink1, Pink2), Aqua = new(Navy, Water0, Lake1, Water3), Brick = new(Red0, Skin0, Skin1, Skin2);

    /// <summary>A copy of a picture whose wood has this paint.</summary>
    public Canvas On(Canvas picture) =>
        picture.Recoloured(new Dictionary<Colour, Colour> { [Wood1] = Dark, [Wood2] = Shade, [Wood3] = Base, [Wood5] = Light });
}
