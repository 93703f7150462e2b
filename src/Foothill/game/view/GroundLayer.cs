using static form.GameForm;
using static form.Projection;

namespace form;

/// <summary>The ground of the campus: a tile for each cell, the corners of shores, and the marks that show where a gate may
/// stand. It is drawn once in map pixels and kept; the camera only moves it. Facilities bring their own ground.</summary>
internal static class GroundLayer
{
    // Sheets of imgRoad.
    private const int Floors = 0, Water = 1, Slopes = 2, Footpaths = 3, Paving = 4, LawnRamps = 5;

    // A family of tiles that no tool lays, and the first that has no ramp.
    private const int StoneFamily = 4, FirstWithoutRamp = 11;

    /// <summary>A road on a ramp has its picture in the rows of the slopes from this code on.</summary>
    private const int RoadRampRows = 12;

    /// <summary>The corners of a shore: the diagonal neighbour that is land, the water tiles that have water on both sides of
    /// that corner, and its picture.</summary>
    private static readonly (int Dx, int Dy, int[] Tiles, Piece Picture)[] ShoreCorners =
    [
        (-1, -1, [0, 11, 14, 15], new(null, 0, 122, 8, 3, 26,  0)),
        ( 1,  1, [0, 10, 12, 13], new(null, 0, 119, 8, 3, 26, 26)),
        ( 1, -1, [0,  9, 12, 14], new(null, 0, 116, 6, 3, 54, 13)),
        (-1,  1, [0,  8, 13, 15], new(null, 6, 116, 6, 3,  0, 13)),
    ];

    /// <summary>Lies over a flat cell that is pointed out.</summary>
    public static Piece Mark => new(imgRoad[Floors], TileWidth, 0, TileWidth, TileHeight);

    public static Piece Bare => At(imgSeason, 1, 0);

    /// <summary>The marks come last, so that nothing grows over them.</summary>
    public static void Draw(Graphics g)
    {
        Walk(g, Paint);
        GroundDressing.Walk(g, Paint);
        WalkMarks(g, Paint);

        static void Paint(Graphics g, Piece piece) => piece.Draw(g, 0, 0);
    }

    /// <summary>Hands over every piece of the ground, from the back to the front.</summary>
    public static void Walk<T>(T target, Action<T, Piece> paint)
    {
        for (int y = 0; y < MapMaxY; y++)
        {
            for (int x = 0; x < MapMaxX; x++)
            {
                if (Cells.IsPlayable(x, y))
                    WalkCell(x, y, target, paint);
                LandCut.AboveNext(new DressedCell<T>(x, y, target, paint));
            }
        }
    }

    public static void WalkCell<T>(int x, int y, T target, Action<T, Piece> paint)
    {
        int left = Cells.PixelX(x, y), top = Cells.PixelY(x, y);
        if (TileOf(x, y) is { Sheet: not null } tile)
            paint(target, tile.Moved(left, top));
        foreach ((int dx, int dy, int[] tiles, Piece picture) in MapIndex[x][y] == Ground.Water ? ShoreCorners : [])
        {
            if (Cells.IsStored(x + dx, y + dy) && MapIndex[x + dx][y + dy] != Ground.Water
                && Array.IndexOf(tiles, MapData[x][y]) >= 0)
                paint(target, picture.Moved(left, top) with { Sheet = imgRoad[Water] });
        }
    }

    /// <summary>Hands over the marks on the cells where the gate that is being placed may stand.</summary>
    public static void WalkMarks<T>(T target, Action<T, Piece> paint)
    {
        for (int i = 0; i < MapMaxX * MapMaxY; i++)
        {
            int x = i % MapMaxX, y = i / MapMaxX;
            if (Cells.IsPlayable(x, y) && TakesGate(x, y))
                paint(target, Mark.Moved(Cells.PixelX(x, y), Cells.PixelY(x, y)));
        }
    }

    public static Piece Slope(int slope) => Slope(slope, slope);

    /// <summary>The outdoor path on flat ground or a straight slope.</summary>
    public static Piece Paved(int slope) => slope == 0 ? At(imgRoad[Floors], 0, 4) : PavedRamp(slope, TileWidth);

    public static Piece TileOf(int x, int y)
    {
        int tile = MapData[x][y], slope = Cells.SlopeCode(x, y);
        return MapIndex[x][y] switch
        {
            Ground.Facility => default,
            Ground.Water => InGrid(imgRoad[Water], tile),
            _ when slope == 0 => Flat(tile, x, y),
            Ground.Free => tile > 0 ? Slope(slope) : default,
            _ when slope <= Cells.LastRamp => Ramp(Cells.Family(x, y), slope),
            // Nothing is laid on a corner; should the land have moved under a path, the hill shows.
            _ => Slope(slope),
        };
    }

    private static Piece Flat(int tile, int x, int y)
    {
        int variant = tile % TileFamily.Size;
        // Corridors take turns between three pictures.
        int checker = x % 2 == 1 ? 1 : y % 2 == 1 ? 2 : 3;
        return (tile / TileFamily.Size) switch
        {
            TileFamily.Road => tile == Ground.Plain ? Bare : InGrid(imgRoad[Floors], variant),
            TileFamily.Seasonal => variant < 2 ? At(imgSeason, 1, 1 + variant) : default,
            TileFamily.OutdoorPath => Paved(0),
            TileFamily.Footpath => InGrid(imgRoad[Footpaths], variant),
            StoneFamily => InGrid(imgRoad[Paving], variant),
            TileFamily.WoodenCorridor => At(imgRoad[Floors], 0, checker),
            TileFamily.Lawn => InGrid(imgGrass, variant),
            TileFamily.PanelCorridor => At(imgRoad[Floors], 1, checker),
            _ => default,
        };
    }

    private static Piece Slope(int slope, int row) =>
        new(imgRoad[Slopes], (slope - 1) % 4 * TileWidth, TakasaCY[row], TileWidth, TakasaWY[slope], 0, TakasaZY[slope]);

    /// <summary>A surface on a straight slope.</summary>
    private static Piece Ramp(int family, int s) => family switch
    {
        TileFamily.Road => Slope(s, s + RoadRampRows),
        TileFamily.OutdoorPath => PavedRamp(s, TileWidth),
        TileFamily.Footpath =>
            new(imgRoad[Footpaths], TakasaMyCX[s], TakasaMyCY[s], TileWidth, TakasaMyWY[s], 0, TakasaMyZY[s]),
        TileFamily.Lawn =>
            new(imgRoad[LawnRamps], TakasaMy2CX[s], TakasaMy2CY[s], TileWidth, TakasaMy2WY[s], 0, TakasaMy2ZY[s]),
        TileFamily.Seasonal or >= FirstWithoutRamp => default,
        _ => PavedRamp(s, 0),
    };

    private static Piece PavedRamp(int s, int column) =>
        new(imgRoad[Paving], TakasaMy3CX[s] + column, TakasaMy3CY[s], TileWidth, TakasaMy3WY[s], 0, TakasaMy3ZY[s]);

    private static Piece InGrid(Image sheet, int variant) => At(sheet, variant % 4, variant / 4);

    private static Piece At(Image sheet, int column, int row) =>
        new(sheet, column * TileWidth, row * TileHeight, TileWidth, TileHeight);

    /// <summary>Whether the gate that is being placed may stand on the cell.</summary>
    private static bool TakesGate(int x, int y) => PointerMode == CursorMode.Building && Cells.SlopeCode(x, y) == 0
        && PointerIndex switch
        {
            FacilityId.GateAlongX => y == 2 || y == MapMaxY - 3,
            FacilityId.GateAlongY => x == 2 || x == MapMaxX - 3,
            _ => false,
        };
}
