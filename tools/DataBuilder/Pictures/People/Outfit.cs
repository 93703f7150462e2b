/*
 * Reads a line of the outfit table into a record, working out the light and dark tones of each
 * cloth so that the table need name only its main colour.
 */
using DataBuilder.Kit;

namespace DataBuilder.Pictures.People;

/// <summary>One row of <see cref="OutfitTable"/>.</summary>
/// <param name="Key">The colours of the letters in <see cref="BodyPoses"/> and <see cref="Clothes"/>.</param>
internal sealed record Outfit(int Number, bool IsGrownUp, string Key, string[] Chest, string[] Hips)
{
    public static Outfit Read(string line)
    {
        string[] columns = line.Split('|', StringSplitOptions.TrimEntries);
        string chest = columns[2];
        string[] sleeves = columns[3].Split('/'), legs = columns[4].Split('/');
        // Cloth given as raven/fair makes the thigh raven and both knee and shin fair; a knee of
        // its own takes three names.
        string thigh = legs[0], shin = legs[^1], knee = legs.Length > 2 ? legs[1] : legs[^1];
        // The colours written in the row end the key, as they may repeat a derived letter: outfit
        // 0 sets L=raven after the lighter navy.
        string key = $"B={Light(chest)} b={chest} d={Shade(chest)} "
            + $"U={Light(sleeves[0])} u={Light(sleeves[^1])} V={Shade(sleeves[0])} v={Shade(sleeves[^1])} "
            + $"L={Light(thigh)} l={thigh} m={Shade(thigh)} n={knee} N={Shade(knee)} i={shin} I={Shade(shin)} {columns[5]}";
        return new Outfit(int.Parse(columns[0]), columns[1] == "g", key, Names(columns[6]), Names(columns[7]));
    }

    private static string[] Names(string column) => column.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private static string Light(string colour) => Step(colour, 1);

    /// <summary>
    /// White and cream have fixed shades instead of their neighbours in the palette.
    /// </summary>
    private static string Shade(string colour) => colour switch
    {
        "white" => "frost0",
        "cream" => "soil3",
        _ => Step(colour, -1),
    };

    private static string Step(string colour, int steps) => Palette.Name(Palette.Step(Palette.ByName[colour], steps));
}
