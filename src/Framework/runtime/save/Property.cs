namespace moriv.vanta.util;

/// <summary>The save-data tree in which the game keeps every record.</summary>
public class Property : PropertyNode<Property>
{
    public Property()
    {
    }

    public Property(Property[]? pros, int[]? ints, long[]? lngs, string[]? strs, byte[]?[]? bins)
    {
        SetData(ints);
        SetData(lngs);
        SetData(strs);
        SetData(bins);
        SetData(pros);
    }

    /// <summary>An independent copy; of null, an empty node.</summary>
    public Property(Property? property) => CopyFrom(property);

    public override Property ToProperty() => new(this);
}
