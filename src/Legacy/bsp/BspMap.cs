using Engine;

namespace qnv.bsp;

/// <summary>Finds the objects near a rectangle: each is listed in every cell of a grid that it touches. The grid grows in every
/// direction and never shrinks. For one thread.</summary>
public class BspMap<T>(int width, int height) where T : class, IBspObject
{
    private const int FirstBufferSize = 10;

    private readonly int bspWidth_ = width, bspHeight_ = height;
    private readonly List<T> list_ = [];

    /// <summary>Rows of columns; the cell (0, 0) lies at the offsets.</summary>
    private BspNode[][] nodes_ = [[new BspNode()]];
    private int offsetX_, offsetY_;

    private BspContents[] bspList_ = new BspContents[FirstBufferSize];
    private T[] bspResult_ = new T[FirstBufferSize];

    public int Count => list_.Count;

    /// <summary>In the order in which they were added.</summary>
    public T this[int index] => list_[index];

    /// <summary>Registers an object, unless it has no rectangle.</summary>
    public void Add(T contents)
    {
        if (!contents.GetBspRect(out Area rect))
            return;
        var record = new BspContents(contents) { range_ = BspRange.Empty };
        Move(record, GetBspPoints(rect));
        contents.SetBspKey(new BspKey(record));
        list_.Add(contents);
    }

    /// <summary>Takes an object out. It keeps its key, and the key its last cells.</summary>
    public void Remove(T contents)
    {
        if (contents.GetBspKey()?.contents_ is not { } record)
            return;
        Leave(record, BspRange.Empty);
        list_.Remove(contents);
    }

    /// <summary>Follows an object to its present rectangle; one without a key is added, one without a rectangle stays.</summary>
    public void Update(T contents)
    {
        if (contents.GetBspKey() is not { } key)
            Add(contents);
        else if (contents.GetBspRect(out Area rect) && GetBspPoints(rect) is var range && range != key.contents_.range_)
            Move(key.contents_, range);
    }

    /// <summary>How many objects lie in the cells under a rectangle. They stand at the front of <paramref name="list"/>, which
    /// the next query overwrites.</summary>
    public int GetRange(float x, float y, float width, float height, out T[] list)
    {
        int count = Collect(GetBspPoints(new Area(x, y, width, height)));
        if (bspResult_.Length < count)
            bspResult_ = new T[count];
        for (int i = 0; i < count; i++)
        {
            bspList_[i].check_ = false;
            bspResult_[i] = (T)bspList_[i].contents_;
        }

        list = bspResult_;
        return count;
    }

    /// <summary>The same objects in an array of their own.</summary>
    public T[] GetRange(float x, float y, float width, float height)
    {
        int count = GetRange(x, y, width, height, out T[] list);
        return list[..count];
    }

    private int Collect(BspRange range)
    {
        int count = 0;
        int lastRow = Math.Min(range.Y2, nodes_.Length - 1 - offsetY_);
        int lastColumn = Math.Min(range.X2, nodes_[0].Length - 1 - offsetX_);
        for (int row = Math.Max(range.Y1, -offsetY_); row <= lastRow; row++)
        {
            for (int column = Math.Max(range.X1, -offsetX_); column <= lastColumn; column++)
            {
                foreach (BspContents record in Cell(column, row))
                {
                    if (record.check_)
                        continue;
                    record.check_ = true;
                    if (count == bspList_.Length)
                        Array.Resize(ref bspList_, 2 * count);
                    bspList_[count++] = record;
                }
            }
        }

        return count;
    }

    private void Move(BspContents record, BspRange range)
    {
        Expand(range);
        Leave(record, range);
        for (int row = range.Y1; row <= range.Y2; row++)
        {
            for (int column = range.X1; column <= range.X2; column++)
            {
                if (!record.range_.Contains(column, row))
                    Cell(column, row).Add(record);
            }
        }

        record.range_ = range;
    }

    private void Leave(BspContents record, BspRange kept)
    {
        for (int row = record.range_.Y1; row <= record.range_.Y2; row++)
        {
            for (int column = record.range_.X1; column <= record.range_.X2; column++)
            {
                if (!kept.Contains(column, row))
                    Cell(column, row).Remove(record);
            }
        }
    }

    private List<BspContents> Cell(int column, int row) => nodes_[row + offsetY_][column + offsetX_].list_;

    private BspRange GetBspPoints(Area rect) => new(CellOf(rect.X, bspWidth_), CellOf(rect.Y, bspHeight_),
        CellOf(rect.X + rect.Width - 1, bspWidth_), CellOf(rect.Y + rect.Height - 1, bspHeight_));

    /// <summary>Below zero a cell's edge counts to the farther cell: with cells of 10, -10 lies in cell -2.</summary>
    private static int CellOf(float place, int size) => (int)place / size - ((int)place < 0 ? 1 : 0);

    private void Expand(BspRange range)
    {
        int addedAbove = Math.Max(-range.Y1 - offsetY_, 0), addedLeft = Math.Max(-range.X1 - offsetX_, 0);
        int oldRows = nodes_.Length, oldColumns = nodes_[0].Length;
        int rows = addedAbove + Math.Max(oldRows, offsetY_ + range.Y2 + 1);
        int columns = addedLeft + Math.Max(oldColumns, offsetX_ + range.X2 + 1);
        if (rows == oldRows && columns == oldColumns)
            return;

        var grown = new BspNode[rows][];
        for (int row = 0; row < rows; row++)
        {
            grown[row] = new BspNode[columns];
            if (row >= addedAbove && row < addedAbove + oldRows)
                nodes_[row - addedAbove].CopyTo(grown[row], addedLeft);
            for (int column = 0; column < columns; column++)
                grown[row][column] ??= new BspNode();
        }

        nodes_ = grown;
        offsetX_ += addedLeft;
        offsetY_ += addedAbove;
    }
}
