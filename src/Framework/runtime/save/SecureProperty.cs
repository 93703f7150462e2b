namespace moriv.vanta.util;

/// <summary>The tree that holds friend data; its data and bytes are those of <see cref="Property"/>.</summary>
public class SecureProperty : PropertyNode<SecureProperty>
{
    public SecureProperty()
    {
    }

    public SecureProperty(SecureProperty[]? pros, int[]? ints, long[]? lngs, string[]? strs, byte[]?[]? bins)
    {
        SetData(ints);
        SetData(lngs);
        SetData(strs);
        SetData(bins);
        SetData(pros);
    }

    /// <summary>An independent copy; of null, an empty node.</summary>
    public SecureProperty(SecureProperty? property) => CopyFrom(property);

    /// <summary>The same values as a plain tree, which shares the byte blocks.</summary>
    public Property Get()
    {
        var plain = new Property(null, ints, lngs, strs, null);
        if (bins is not null)
            plain.bins = (byte[]?[])bins.Clone();
        if (pros is not null)
            plain.pros = Array.ConvertAll(pros, node => node?.Get()!);
        return plain;
    }

    public override Property ToProperty() => Get();
}
