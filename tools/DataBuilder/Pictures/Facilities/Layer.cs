using DataBuilder.Kit;

namespace DataBuilder.Pictures.Facilities;

/// <summary>What stands in a facility, drawn in the places of its main picture but with room above it. The add-ons are cut out of
/// it, so a thing may reach over several of them.</summary>
public sealed class Layer
{
    private const int Above = 40;

    private readonly Canvas canvas_;
    private readonly int cellX_;
    private readonly int cellY_;

    /// <summary>A layer for a main picture in which the box of the far cell lies at the given place.</summary>
    public Layer(int cellX, int cellY)
    {
        canvas_ = Blank(2 * Grid.CellWidth, Above + 90);
        (cellX_, cellY_) = (cellX, cellY + Above);
        Grid = new Grid(canvas_, cellX_, cellY_);
    }

    /// <summary>Draws without an outline.</summary>
    public Grid Grid { get; }

    /// <summary>For two by two cells.</summary>
    public static Layer Square() => new(Grid.CellUnits, 0);

    /// <summary>Solids with one outline round them.</summary>
    public Layer Solid(Colour outline, Action<Grid> build)
    {
        Canvas solid = Blank(canvas_.Width, canvas_.Height);
        build(new Grid(solid, cellX_, cellY_));
        canvas_.Draw(solid.Outlined(outline), 0, 0);
        return this;
    }

    /// <summary>The shadow on the floor below a piece of furniture.</summary>
    public Layer Shade(int a, int b, int lengthA, int lengthB)
    {
        Grid.Floor(a, b, lengthA, lengthB, Furniture.Shadow);
        return this;
    }

    /// <summary>Stands a picture on a place with the middle of its lower edge.</summary>
    public Layer Stand(Canvas picture, int a, int b, int height = 0)
    {
        (int x, int y) = Grid.At(a, b, height);
        canvas_.Draw(picture, x + 1 - picture.Width / 2, y + 1 - picture.Height);
        return this;
    }

    public Layer Put(Canvas picture, int x, int y)
    {
        canvas_.Draw(picture, x, y + Above);
        return this;
    }

    /// <summary>An upright flat picture that runs from a place to the upper right, and so looks to the lower right.</summary>
    public Layer AlongB(Canvas flat, int a, int b, int height = 0)
    {
        (int x, int y) = Grid.At(a, b, height);
        canvas_.DrawWall(flat, x + 1, y - 1, Slant.Rising);
        return this;
    }

    /// <summary>An upright flat picture that runs from a place to the lower right, and so looks to the lower left.</summary>
    public Layer AlongA(Canvas flat, int a, int b, int height = 0)
    {
        (int x, int y) = Grid.At(a, b, height);
        canvas_.DrawWall(flat, x + 1, y, Slant.Falling);
        return this;
    }

    /// <summary>The two back walls, which meet in the far corner.</summary>
    public Layer Walls(Canvas left, Canvas right) => AlongB(left, 0, left.Width).AlongA(right, 0, 0);

    public Layer Walls(Trim trim, Canvas left, Canvas right) => Walls(trim.On(left), trim.On(right));

    public Canvas Cut(int x, int y, int width, int height) => canvas_.Part(x, y + Above, width, height);

    /// <summary>Lays what lies within the main picture over it.</summary>
    public void DrawOn(Canvas main) => main.Draw(Cut(0, 0, main.Width, main.Height), 0, 0);

    /// <summary>The three pieces of the back of two by two cells, in their row below the main picture. What stands too far in
    /// front for them is on the main picture.</summary>
    public void DrawAsBack(Canvas sheet)
    {
        DrawOn(sheet.Part(0, 0, 120, 59));
        int height = Math.Min(36, sheet.Height - 59);
        sheet.Draw(Cut(0, -4, 30, height), 0, 59).Draw(Cut(30, -19, 60, height), 30, 59).Draw(Cut(90, -4, 30, height), 90, 59);
    }
}
