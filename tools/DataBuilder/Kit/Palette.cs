using System.Linq;
using System.Reflection;

namespace DataBuilder.Kit;

/// <summary>The colours of the game, in ramps from dark to light. Painters take them by
/// <c>using static DataBuilder.Kit.Palette</c>.</summary>
public static class Palette
{
    public static readonly Colour
        Wood0 = new(0xFF3E2400), Wood1 = new(0xFF53360D), Wood2 = new(0xFF9D6518), Wood3 = new(0xFFD28820),
        Wood4 = new(0xFFE59315), Wood5 = new(0xFFE2B270), Cream = new(0xFFF8EADA), Paper = new(0xFFFDF7F2),
        Butter = new(0xFFFEFCD0), Honey = new(0xFFFFDC95), Straw = new(0xFFE8C45A), Blush = new(0xFFF8CCB7),
        Soot = new(0xFF1E1E1E), Stone0 = new(0xFF46544F), Stone1 = new(0xFF7B857E), Stone2 = new(0xFFB3B7AB),
        Stone3 = new(0xFFDEDDD0), White = new(0xFFFFFFFF),
        Leaf0 = new(0xFF24502F), Leaf1 = new(0xFF3E8040), Leaf2 = new(0xFF62AC48), Leaf3 = new(0xFF93D05C),
        Leaf4 = new(0xFFC8EC86),
        Soil0 = new(0xFF66401F), Soil1 = new(0xFF9C6A3C), Soil2 = new(0xFFCB9A62), Soil3 = new(0xFFEBCB9A),
        Red0 = new(0xFF7C1B22), Red1 = new(0xFFCD1A27), Red2 = new(0xFFF0614E), Red3 = new(0xFFFFA58C),
        Pink0 = new(0xFFB9557A), Pink1 = new(0xFFF08CAE), Pink2 = new(0xFFFFC3D5), Pink3 = new(0xFFFFE9EF),
        Navy = new(0xFF23305F), Blue1 = new(0xFF3C64C8), Blue2 = new(0xFF6C93EA), Blue3 = new(0xFF9FBDFF),
        Water0 = new(0xFF1D6A9E), Water1 = new(0xFF3FA3DA), Water2 = new(0xFF6ADDF6), Water3 = new(0xFFC8F5FB),
        Violet0 = new(0xFF331A59), Violet1 = new(0xFF7B58A6), Violet2 = new(0xFFBBA0DC),
        Skin0 = new(0xFF8C4A30), Skin1 = new(0xFFD88C60), Skin2 = new(0xFFF7C196), Skin3 = new(0xFFFFE2C4),
        Hair0 = new(0xFF2C2433), Hair1 = new(0xFF51445C), Hair2 = new(0xFF6E4224), Hair3 = new(0xFFA96B3A),
        Gold0 = new(0xFF8A5A0C), Gold1 = new(0xFFD99A14), Gold2 = new(0xFFFFD83A), Gold3 = new(0xFFFFF4AE),
        Snow0 = new(0xFFA9C4DE), Snow1 = new(0xFFDCEBF7);

    /// <summary>Half steps for wide planes of land and water, on which whole steps would shout.</summary>
    public static readonly Colour
        Grass0 = new(0xFF74BA4E), Grass1 = new(0xFF85C656), Grass2 = new(0xFFA2D866), Grass3 = new(0xFFB5E276),
        Hay0 = new(0xFFAACF5C), Hay1 = new(0xFFC3D468), Turf = new(0xFF4F9644), Lake0 = new(0xFF3592D0), Lake1 = new(0xFF58B9E4),
        Frost0 = new(0xFFC9DDF0), Frost1 = new(0xFFECF5FC), Frost2 = new(0xFF94B2D4), Frost3 = new(0xFF7C9BC4),
        Hay2 = new(0xFFDEDA7C), Dune = new(0xFFF5E3B3), Loam1 = new(0xFFB4824E), Loam2 = new(0xFFDDB37C),
        Crag0 = new(0xFF5A6070), Crag1 = new(0xFF7E8590), Crag2 = new(0xFFA0A4A4), Crag3 = new(0xFFC2C2B6),
        Pine0 = new(0xFF2B6242), Pine1 = new(0xFF377A48), Patina0 = new(0xFF3C7868), Patina1 = new(0xFF6DB598),
        Sand0 = new(0xFFBFAA9C), Sand1 = new(0xFFE0D2C4), Brick0 = new(0xFFA8644E), Brick1 = new(0xFFD48E6E),
        Ember = new(0xFFFF9648), Lilac = new(0xFFA07CE0);

    /// <summary>Further tones of skin and hair: a head is small, and needs four of each to look round.</summary>
    public static readonly Colour
        Fair = new(0xFFFFD6AE), Tan = new(0xFFEFAF82), Lip = new(0xFFB5503C),
        Ink0 = new(0xFF1C1526), Ink1 = new(0xFF3F3854), Ink2 = new(0xFF625F86), Ink3 = new(0xFF9CA0C4),
        Raven = new(0xFF30468C), Plum = new(0xFF5C467E), Slate = new(0xFF7C7E9E), Mocha = new(0xFF4E2E16),
        Nut0 = new(0xFF7E4826), Nut1 = new(0xFFB46E38), Nut2 = new(0xFFDA9A56),
        Rust0 = new(0xFF6E2C1E), Rust1 = new(0xFFA4482C), Rust2 = new(0xFFD27040),
        Wine0 = new(0xFF5A1A30), Wine1 = new(0xFF922C48);

    private static readonly Colour[][] Ramps =
    [
        [Wood0, Wood1, Wood2, Wood3, Wood4, Wood5, Cream, Paper],
        [Wood0, Straw, Honey, Butter],
        [Wood0, Blush],
        [Soot],
        [Stone0, Stone1, Stone2, Stone3, White],
        [Leaf0, Leaf1, Leaf2, Leaf3, Leaf4],
        [Soil0, Soil1, Soil2, Soil3],
        [Red0, Red1, Red2, Red3],
        [Pink0, Pink1, Pink2, Pink3],
        [Navy, Blue1, Blue2, Blue3],
        [Water0, Water1, Water2, Water3],
        [Violet0, Violet1, Violet2],
        [Skin0, Skin1, Skin2, Skin3],
        [Hair0, Hair1],
        [Hair2, Hair3],
        [Gold0, Gold1, Gold2, Gold3],
        [Snow0, Snow1],
        [Wood0, Sand0, Sand1],
        [Navy, Raven, Blue1],
        [Hair0, Ink1, Ink2, Ink3],
        [Violet0, Plum, Violet1],
        [Wine0, Wine1, Pink0],
        [Wood1, Nut0, Nut1, Nut2],
        [Skin1, Tan, Fair, Skin3],
    ];

    private static readonly Dictionary<Colour, Place> Places = Ramps
        .SelectMany(ramp => ramp.Select((colour, step) => (colour, new Place(ramp, step))))
        .DistinctBy(place => place.colour)
        .ToDictionary();

    /// <summary>All colours by their lower-case names, as the letter patterns use them.</summary>
    public static readonly IReadOnlyDictionary<string, Colour> ByName = typeof(Palette)
        .GetFields(BindingFlags.Public | BindingFlags.Static)
        .Where(field => field.FieldType == typeof(Colour))
        .ToDictionary(field => field.Name.ToLowerInvariant(), field => (Colour)field.GetValue(null)!);

    public static string Name(Colour colour) => ByName.First(pair => pair.Value == colour).Key;

    /// <summary>The darkest step of a colour's own ramp: the outline of plants and furniture.</summary>
    public static Colour Outline(Colour colour) => Places.TryGetValue(colour, out Place place) ? place.Ramp[0] : Wood0;

    /// <summary>The colour so many steps lighter, or darker when negative, within its ramp.</summary>
    public static Colour Step(Colour colour, int steps)
    {
        if (!Places.TryGetValue(colour, out Place place))
            return colour;
        return place.Ramp[Math.Clamp(place.Step + steps, 0, place.Ramp.Length - 1)];
    }

    private readonly record struct Place(Colour[] Ramp, int Step);
}
