namespace DataBuilder.Pictures.Screens;

using System;
using DataBuilder.Kit;
using DataBuilder.Pictures.Land;
using DataBuilder.Pictures.Scenes;

/// <summary>Lays out cells, plants and facilities as the game does, from a map with one letter a cell.</summary>
/// <remarks>x runs along a row, y down the rows. G lawn, W pond, P footpath, S stone path, C wooden corridor, K panels,
/// f forest, c cherry, t tree, q curious tree, b flower bed, m marked cell, 1 to 3 stages of building; anything else is free
/// land.</remarks>
public sealed class CampusPicture(SheetBook sheets, Season season, string[] map)
{
    private readonly Canvas _plants = sheets["season", (int)season];
    private readonly Canvas _lawn = sheets["map", 1 + (int)season];
    private readonly Canvas _pond = sheets["map", season == Season.Winter ? 11 : 6];
    private readonly Canvas _paths = sheets["map", season == Season.Winter ? 13 : 8];
    private readonly Canvas _floors = sheets["map", 5];
    private readonly Canvas _site = sheets["other", 7];

    /// <summary>Facilities by the number of their sheet, each with its front cell.</summary>
    public (int Sheet, int X, int Y)[] Facilities { get; init; } = [];

    /// <summary>People in the middle of cells: head, body and pose, as <see cref="Figures"/> puts them together.</summary>
    public (int Head, int Body, string Pose, bool LooksLeft, int X, int Y)[] People { get; init; } = [];

    /// <summary>Draws the campus with the upper corner of cell (0, 0) at the given place.</summary>
    public Canvas Draw(int width, int height, int originX, int originY)
    {
        var screen = new Canvas(width, height).Fill(Colour.Rgb(106, 221, 246));
        for (var y = 0; y < map.Length; y++)
        {
            for (var x = 0; x < map[y].Length; x++)
                Put(x, y, Ground(x, y));
        }

        for (var sum = 0; sum < 2 * map.Length; sum++)
        {
            for (var x = Math.Max(0, sum - map.Length + 1); x <= sum && x < map.Length; x++)
            {
                if (Standing(x, sum - x) is { } picture)
                    Put(x, sum - x, picture);
                foreach (var facility in Facilities)
                {
                    if ((facility.X, facility.Y) == (x, sum - x))
                        Put(x, sum - x, Screens.Facilities.Assemble(sheets, facility.Sheet));
                }

                foreach (var person in People)
                {
                    if ((person.X, person.Y) == (x, sum - x))
                        PutPerson(person);
                }
            }
        }

        return screen;

        void PutPerson((int Head, int Body, string Pose, bool LooksLeft, int X, int Y) person)
        {
            var figure = Figures.Draw(person.Head, person.Body, person.Pose);
            screen.Draw(person.LooksLeft ? figure.Mirrored() : figure, originX + 30 * (person.X - person.Y) - Figures.Width / 2,
                originY + 15 * (person.X + person.Y) - 14 - Figures.Above);
        }

        // Every picture ends on the lowest row of its cell and is centred there.
        void Put(int x, int y, Canvas picture) => screen.Draw(picture, originX + 30 * (x - y) - picture.Width / 2 + 1,
            originY + 15 * (x + y) + Grid.CellHeight - picture.Height);
    }

    private Canvas Ground(int x, int y) => At(x, y) switch
    {
        'G' => Tile(_lawn, 'G', x, y),
        'W' => Tile(_pond, 'W', x, y),
        'P' => _paths.Part(At(x - 1, y) == 'P' || At(x + 1, y) == 'P' ? 60 : 0, 0, 60, 29),
        'S' => _floors.Part(0, 116, 60, 29),
        'C' => _floors.Part(0, CorridorLook(x, y), 60, 29),
        'K' => _floors.Part(60, CorridorLook(x, y), 60, 29),
        _ => _plants.Part(60, ((x * 7 + y * 5) % 11) switch { 0 => 29, 5 => 58, _ => 0 }, 60, 29),
    };

    private Canvas? Standing(int x, int y) => At(x, y) switch
    {
        'f' => _plants.Part(0, 0, 60, 46),
        'c' => _plants.Part(0, 46, 60, 48),
        't' => _plants.Part(0, 94, 60, 46),
        'q' => _plants.Part(0, 140, 60, 46),
        'b' => _plants.Part(60, 87, 60, 31),
        'm' => _floors.Part(60, 0, 60, 29),
        '1' => _site.Part(0, 0, 60, 41),
        '2' => _site.Part(0, 41, 60, 47),
        '3' => _site.Part(0, 88, 60, 55),
        _ => null,
    };

    private Canvas Tile(Canvas sheet, char kind, int x, int y)
    {
        var joins = (At(x - 1, y) == kind ? Joins.MinusX : 0) | (At(x + 1, y) == kind ? Joins.PlusX : 0)
            | (At(x, y - 1) == kind ? Joins.MinusY : 0) | (At(x, y + 1) == kind ? Joins.PlusY : 0);
        var tile = Array.IndexOf(Tiles.Order, joins);
        return sheet.Part(tile % 4 * 60, tile / 4 * 29, 60, 29);
    }

    private static int CorridorLook(int x, int y) => x % 2 == 1 ? 29 : y % 2 == 1 ? 58 : 87;

    private char At(int x, int y) => y >= 0 && y < map.Length && x >= 0 && x < map[y].Length ? map[y][x] : '.';
}
