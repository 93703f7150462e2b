namespace moriv.vanta.util;

/// <summary>What the plain and the secure node have in common: their arrays, their copies and the byte format. The arrays are
/// null when the node has none of that kind; whoever reads one knows that it was made or loaded. Loading merges: an array that
/// exists keeps its length, so a record of another version fills what it knows and leaves the defaults.</summary>
public abstract class PropertyNode<TNode> : PropertyBase where TNode : PropertyNode<TNode>, new()
{
    /// <summary>Saves nest four deep; a damaged one must not nest until the stack ends.</summary>
    private const int MaxDepth = 64;

    /// <summary>How many items are set aside before the first has arrived.</summary>
    private const int FirstItems = 1024;

    public TNode[] pros = null!;
    public int[] ints = null!;
    public long[] lngs = null!;
    public string[] strs = null!;

    public void SetData(int[]? data) => ints = (int[])data?.Clone()!;

    public void SetData(long[]? data) => lngs = (long[])data?.Clone()!;

    public void SetData(string[]? data) => strs = (string[])data?.Clone()!;

    public void SetData(byte[]?[]? data) =>
        bins = data is null ? null! : Array.ConvertAll(data, block => (byte[]?)block?.Clone());

    /// <summary>Copies every node; a missing one becomes an empty one.</summary>
    public void SetData(TNode[]? data) => pros = data is null ? null! : Array.ConvertAll(data, CopyOf);

    /// <summary>The length of the array of that kind; 0 without one.</summary>
    public int Size(int type) => type switch
    {
        TYPE_PRO => pros?.Length ?? 0,
        TYPE_INT => ints?.Length ?? 0,
        TYPE_LNG => lngs?.Length ?? 0,
        TYPE_STR => strs?.Length ?? 0,
        TYPE_BIN => bins?.Length ?? 0,
        _ => 0,
    };

    /// <summary>Replaces every byte block by an empty one.</summary>
    public void DisposeBin()
    {
        if (bins is not null)
            Array.Fill(bins, []);
    }

    public override byte[] ToByteArray()
    {
        var os = new ByteArrayOutputStream();
        ToByteArray(os);
        return os.ToByteArray();
    }

    public void ToByteArray(OutputStream os)
    {
        StreamUtil.WriteInt(os, TYPE_END);
        for (int type = 0; type < TYPE_END; type++)
        {
            int count = Size(type);
            StreamUtil.WriteInt(os, type);
            StreamUtil.WriteInt(os, count);
            for (int i = 0; i < count; i++)
                WriteItem(os, type, i);
        }
    }

    /// <summary>Merges a stored node into this one. What was read before a failure stays.</summary>
    public void Load(byte[] data)
    {
        using var stream = new ByteArrayInputStream(data);
        Load(stream);
    }

    public void Load(InputStream stream) => Load(stream, false, 0);

    /// <summary>Reads old records too, which announce more sections than they hold.</summary>
    public void Load_iOS_OLD(byte[] data)
    {
        using var stream = new ByteArrayInputStream(data);
        Load_iOS_OLD(stream);
    }

    public void Load_iOS_OLD(InputStream stream) => Load(stream, true, 0);

    protected void CopyFrom(TNode? node)
    {
        SetData(node?.ints);
        SetData(node?.lngs);
        SetData(node?.strs);
        SetData(node?.bins);
        SetData(node?.pros);
    }

    private static TNode CopyOf(TNode? node)
    {
        var copy = new TNode();
        copy.CopyFrom(node);
        return copy;
    }

    private void WriteItem(OutputStream os, int type, int i)
    {
        switch (type)
        {
            case TYPE_PRO:
                StreamUtil.Write(os, pros[i].ToByteArray(), true);
                break;
            case TYPE_INT:
                StreamUtil.WriteInt(os, ints[i]);
                break;
            case TYPE_LNG:
                StreamUtil.WriteLong(os, lngs[i]);
                break;
            case TYPE_STR:
                StreamUtil.Write(os, strs[i].GetBytes(), true);
                break;
            case TYPE_BIN:
                StreamUtil.Write(os, bins[i], true);
                break;
        }
    }

    private void Load(InputStream stream, bool mayEndEarly, int depth)
    {
        if (depth > MaxDepth)
            throw new ArgumentException($"A save nested deeper than {MaxDepth}");
        int sections = StreamUtil.ReadInt(stream);
        for (int i = 0; i < sections; i++)
        {
            if (mayEndEarly && stream.Available() < 1)
                return;
            int type = StreamUtil.ReadInt(stream);
            int count = StreamUtil.ReadInt(stream);
            switch (type)
            {
                case TYPE_PRO:
                    Merge(ref pros, count, stream, (s, old) => ReadNode(s, old, depth + 1));
                    break;
                case TYPE_INT:
                    Merge(ref ints, count, stream, (s, _) => StreamUtil.ReadInt(s));
                    break;
                case TYPE_LNG:
                    Merge(ref lngs, count, stream, (s, _) => StreamUtil.ReadLong(s));
                    break;
                case TYPE_STR:
                    Merge(ref strs, count, stream, (s, _) => StringUtil.GetString(StreamUtil.Read(s, true)!));
                    break;
                case TYPE_BIN:
                    Merge(ref bins, count, stream, (s, _) => StreamUtil.Read(s, true));
                    break;
            }
        }
    }

    private static TNode ReadNode(InputStream stream, TNode? old, int depth)
    {
        byte[] block = StreamUtil.Read(stream, true)!;
        TNode node = CopyOf(old);
        using var body = new ByteArrayInputStream(block);
        node.Load(body, false, depth);
        return node;
    }

    /// <summary>Reads <paramref name="count"/> items over those of the array; what does not fit is read and dropped. A missing
    /// array gets the stored length, growing only as the items arrive.</summary>
    private static void Merge<T>(ref T[] items, int count, InputStream stream, Func<InputStream, T?, T> read)
    {
        bool missing = items is null;
        if (missing)
            items = new T[Math.Min(count, FirstItems)];
        for (int i = 0; i < count; i++)
        {
            T item = read(stream, i < items!.Length ? items[i] : default);
            if (missing && i == items.Length)
                Array.Resize(ref items, (int)Math.Min(count, i * 2L));
            if (i < items.Length)
                items[i] = item;
        }
    }
}
