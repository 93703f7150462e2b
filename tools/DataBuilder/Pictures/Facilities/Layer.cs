namespace DataBuilder.Pictures.Facilities;

using System;
using DataBuilder.Kit;

/// <summary>What stands in a facility, drawn in the places of its main picture but with room above it. The add-ons are cut out of
/// it, so a thing may reach over several of them.</summary>
public sealed class Layer
{
    private const int _above = 40;

    private readonly Canvas _canvas;
    private readonly int _cellX;
    private readonly int _cellY;

    /// <summary>A layer for a main picture in which the box of the far cell lies at the given place.</summary>
    public Layer(int cellX, int cellY)
    {
        _canvas = new Canvas(2 * Grid.CellWidth, _above + 90);
        (_cellX, _cellY) = (cellX, cellY + _above);
        Grid = new Grid(_canvas, _cellX, _cellY);
    }

    /// <summary>Draws without an outline.</summary>
    public Grid Grid { get; }

    /// <summary>For two by two cells.</summary>
    public static Layer Square() => new(Grid.CellUnits, 0);

    /// <summary>Solids with one outline round them.</summary>
    public Layer Solid(Colour outline, Action<Grid> build)
    {
        var solid = new Canvas(_canvas.Width, _canvas.Height);
        build(new Grid(solid, _cellX, _cellY));
        _canvas.Draw(solid.Outlined(outline), 0, 0);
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
        var (x, y) = Grid.At(a, b, height);
        _canvas.Draw(picture, x + 1 - picture.Width / 2, y + 1 - picture.Height);
        return this;
    }

    public Layer Put(Canvas picture, int x, int y)
    {
        _canvas.Draw(picture, x, y + _above);
        return this;
    }

    /// <summary>An upright flat picture that runs from a place to the upper right, and so looks to the lower right.</summary>
    public Layer AlongB(Canvas flat, int a, int b, int height = 0)
    {
        var (x, y) = Grid.At(a, b, height);
        _canvas.DrawWall(flat, x + 1, y - 1, Slant.Rising);
        return this;
    }

    /// <summary>An upright flat picture that runs from a place to the lower right, and so looks to the lower left.</summary>
    public Layer AlongA(Canvas flat, int a, int b, int height = 0)
    {
        var (x, y) = Grid.At(a, b, height);
        _canvas.DrawWall(flat, x + 1, y, Slant.Falling);
        return this;
    }

    /// <summary>The two back walls, which meet in the far corner.</summary>
    public Layer Walls(Canvas left, Canvas right) => AlongB(left, 0, left.Width).AlongA(right, 0, 0);

    public Layer Walls(Trim trim, Canvas left, Canvas right) => Walls(trim.On(left), trim.On(right));

    public Canvas Cut(int x, int y, int width, int height) => _canvas.Part(x, y + _above, width, height);

    /// <summary>Lays what lies within the main picture over it.</summary>
    public void DrawOn(Canvas main) => main.Draw(Cut(0, 0, main.Width, main.Height), 0, 0);

    /// <summary>The three pieces of the back of two by two cells, in their row below the main picture. What stands too far in
    /// front for them is on the main picture.</summary>
    public void DrawAsBack(Canvas sheet)
    {
        DrawOn(sheet.Part(0, 0, 120, 59));
        var height = Math.Min(36, sheet.Height - 59);
        sheet.Draw(Cut(0, -4, 30, height), 0, 59).Draw(Cut(30, -19, 60, height), 30, 59).Draw(Cut(90, -4, 30, height), 90, 59);
    }
}
