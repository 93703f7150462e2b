using Engine;

namespace qnv.bsp;

/// <summary>What a <see cref="BspMap{T}"/> can hold: it has a rectangle, and keeps the key that the map gives it.</summary>
public interface IBspObject
{
    /// <summary>False while the object has no rectangle.</summary>
    bool GetBspRect(out Area rect);

    BspKey? GetBspKey();

    void SetBspKey(BspKey key);
}

/// <summary>Leads from an object to its record in the map.</summary>
public sealed class BspKey(BspContents contents)
{
    internal readonly BspContents contents_ = contents;
}

/// <summary>The map's record of one object.</summary>
public sealed class BspContents(IBspObject contents)
{
    internal readonly IBspObject contents_ = contents;

    /// <summary>The cells that list this record.</summary>
    internal BspRange range_;

    /// <summary>The running query has it already; false between queries.</summary>
    internal bool check_;
}

/// <summary>Columns and rows of cells, both ends included.</summary>
public readonly record struct BspRange(int X1, int Y1, int X2, int Y2)
{
    internal static readonly BspRange Empty = new(0, 0, -1, -1);

    internal bool Contains(int column, int row) => column >= X1 && column <= X2 && row >= Y1 && row <= Y2;
}

/// <summary>One cell, with its records in the order in which they came.</summary>
public sealed class BspNode
{
    internal readonly List<BspContents> list_ = [];
}
