using static form.DressingSheet;
using static form.GameForm;
using static form.Projection;

namespace form;

/// <summary>A cell of the map, its rim included, on which pieces of the season sheet are laid.</summary>
internal readonly record struct DressedCell<T>(int X, int Y, T Target, Action<T, Piece> Paint)
{
    /// <summary>The last thing of a row, such as a stump or a snowman, would be known again if it came as often as the others.
    /// </summary>
    private const int RareThing = ThingsInRow - 1, RareOneIn = 30;

    /// <summary>A cell's side in the units of <see cref="Stand"/>.</summary>
    public const int Side = 30;

    /// <summary>The raised corners of each slope code.</summary>
    private static ReadOnlySpan<byte> CornersOfSlopes =>
    [
        0, Top | Right, Top | Left, Bottom | Left, Right | Bottom, Top, Top | Right | Left, Left, Right,
        Top | Bottom | Left, Top | Right | Bottom, Right | Bottom | Left, Bottom,
    ];

    public int Slope => Cells.SlopeCode(X, Y);

    public int RaisedCorners => Slope < CornersOfSlopes.Length ? CornersOfSlopes[Slope] : 0;

    /// <summary>The level of one of the cell's corners.</summary>
    public int HeightAt(int corner) => Cells.HeightLevel(X, Y) + ((RaisedCorners & corner) != 0 ? 1 : 0);

    /// <summary>From 0 to 100: how near a place of the cell lies to a set of its corners.</summary>
    public static int Nearness(int corners, int a, int b) => 100 * (((corners & Top) == 0 ? 0 : (Side - a) * (Side - b))
        + ((corners & Right) == 0 ? 0 : a * (Side - b)) + ((corners & Bottom) == 0 ? 0 : a * b)
        + ((corners & Left) == 0 ? 0 : (Side - a) * b)) / (Side * Side);

    public int Lot(int purpose, int range) => GroundDressing.Lot(X, Y, purpose, range);

    public void Patch(int kind, int corners)
    {
        if (corners != 0)
            Put(DressingSheet.Patch(kind, corners, X, Y), TileWidth, TileHeight, 0, 0);
    }

    /// <summary>Different things of a row, from the back to the front of the cell and well within it.</summary>
    public void Strew(int row, int count)
    {
        int first = Lot(30 + row, RareThing);
        for (int i = 0; i < count; i++)
        {
            int down = 11 + (12 * i + Lot(50 + 4 * row + i, 12)) / count;
            int reach = 17 - 2 * Math.Abs(down - 16);
            // Left and right by turns, so that they don't stand on each other.
            int across = (reach - Lot(120 + 4 * row + i, reach * 2 / 3)) * ((first + i) % 2 == 0 ? 1 : -1);
            PutThing(row, Lot(190 + 4 * row + i, RareOneIn) == 0 ? RareThing : (first + 3 * i) % RareThing, across, down);
        }
    }

    /// <summary>One thing of a row at a place that counts from the top corner: a to the lower right, b to the lower left.
    /// </summary>
    public void Stand(int row, int a, int b)
    {
        int purpose = 300 + a + Side * b;
        PutThing(row, Lot(purpose + Side * Side, 2 * RareOneIn) == 0 ? RareThing : Lot(purpose, RareThing), a - b,
            (a + b) / 2 + 1 - Lift(a, b));
    }

    /// <summary>Pixels by which the cell's slope lifts a place.</summary>
    public int Lift(int a, int b) => Cells.LevelHeight * Nearness(RaisedCorners, a, b) / 100;

    /// <summary>The piece that lies over one of another sheet, from a part of the season sheet that is arranged like it.
    /// </summary>
    public void Overlay(Piece below, (int X, int Y) part) =>
        Put((part.X + below.SourceX, part.Y + below.SourceY), below.Width, below.Height, below.X, below.Y);

    public void Put((int X, int Y) source, int width, int height, int dx, int dy) =>
        Put(new Piece(imgSeason, source.X, source.Y, width, height, dx, dy));

    /// <summary>A piece whose place counts from the cell's box.</summary>
    public void Put(Piece piece) => Paint(Target, piece.Moved(Cells.PixelX(X, Y), Cells.PixelY(X, Y)));

    private void PutThing(int row, int number, int across, int down) =>
        Put(Thing(row, number), ThingWidth, ThingHeight, (TileWidth - ThingWidth) / 2 + across, down - ThingHeight);
}
