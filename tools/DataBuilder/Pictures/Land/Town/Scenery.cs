/*
 * Fills a sheet with one picture for each letter in DressingSheet.SceneryLetters, all in one
 * season. The public Draw looks up a letter's place on the sheet, makes a new Layer, has the
 * private Draw paint it and then copies it to that place. The private Draw binds Ways, Fields,
 * Houses and Woods to that layer and lets the letter choose one of their methods, so each picture
 * starts from a layer of its own.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Facilities;
using form;

namespace DataBuilder.Pictures.Land.Town;

/// <summary>The town round the campus, one cell a picture, by the letters of the game's plans.</summary>
public static class Scenery
{
    /// <summary>
    /// The cell takes the bottom rows of the picture; the rows above it are left for whatever rises
    /// over the ground.
    /// </summary>
    private const int CellY = DressingSheet.SceneryHeight - Grid.CellHeight;

    public static void Draw(Canvas sheet, Season season)
    {
        foreach (char letter in DressingSheet.SceneryLetters)
        {
            (int x, int y) = DressingSheet.Scenery(letter);
            var lot = new Layer(0, CellY);
            Draw(lot, letter, season);
            lot.DrawOn(sheet.Part(x, y, Grid.CellWidth, DressingSheet.SceneryHeight));
        }
    }

    private static void Draw(Layer lot, char letter, Season season)
    {
        (Ways ways, Fields fields, Houses houses, Woods woods) =
            (new Ways(lot, season), new Fields(lot, season), new Houses(lot, season), new Woods(lot, season));
        // Case matters: R is the railway, r the rowing boat. Letters of one family pass their
        // distance from the first, so '3' calls Villa(2) and 'p' calls Grove(1). A letter without
        // an arm does not fail but gets bushes.
        Action draw = letter switch
        {
            'X' or 'Y' or 'V' or 'W' => () => ways.Street(isAlongX: letter is 'X' or 'V', hasZebra: letter is 'V' or 'W'),
            'C' => ways.Crossroads,
            'K' => ways.Car,
            'J' => ways.Van,
            'B' => ways.Bus,
            'L' => ways.Lane,
            'Z' => ways.LaneWithPole,
            'R' => ways.Railway,
            'E' or 'D' => () => ways.Carriage(isFirst: letter == 'D'),
            's' => ways.SailingBoat,
            'r' => ways.RowingBoat,
            'd' => ways.Ducks,
            'P' => fields.Paddy,
            'T' => fields.Tea,
            'F' => fields.Wheat,
            'G' => fields.Vegetables,
            'O' => fields.Hay,
            '4' => fields.Fountain,
            'H' => houses.Cottage,
            'I' => houses.TownHouse,
            'M' => houses.Farmhouse,
            'S' => houses.Shrine,
            'N' => houses.Barn,
            'Q' => houses.Windmill,
            'A' => houses.Cabin,
            'U' => houses.Lighthouse,
            '1' or '2' or '3' => () => houses.Villa(letter - '1'),
            '5' => houses.Shop,
            '6' => houses.Tent,
            '7' => houses.Halt,
            '8' => fields.Pasture,
            '9' => houses.Chapel,
            '0' => houses.Flats,
            'j' => woods.Ridge,
            'k' or 'x' => () => woods.Peak(isLow: letter == 'x'),
            'v' => woods.Waterfall,
            'l' => woods.Poplars,
            'e' => woods.Hedgerow,
            'f' or 'g' => () => woods.Firs(letter - 'f'),
            'o' or 'p' => () => woods.Grove(letter - 'o'),
            'm' or 'n' => () => woods.Crag(letter - 'm'),
            'b' => woods.Bamboo,
            'c' => woods.Cherry,
            'w' => woods.Birches,
            'y' => woods.Cypresses,
            _ => woods.Bushes,
        };
        draw();
    }
}
