namespace moriv.vanta.ui;

/// <summary>Optimisation files: the picture is drawn from pieces of itself or of other pictures, listed by block, or by the part
/// that an animation cuts out.</summary>
public partial class Image
{
    /// <summary>Largest index that an access code of one byte holds beside its table bit.</summary>
    private const int MaxNarrowIndex = 126;

    private const int ExtendedTable = 0x8000, NarrowExtendedTable = 0x80;
    private const byte ExtendedKey = 0xFF;

    private static readonly int[] getOptimize_result = new int[OPT_END];
    private static readonly int[] getOptimizeSeb_result = new int[OPTSEB_END];

    /// <summary>Records of seven values: those that fit bytes, and the others.</summary>
    public sbyte[]? optimize_;
    public short[]? optimizeEx_;

    /// <summary>For each block or part its records, -1 for an unused slot; in bytes when every index fits.</summary>
    public sbyte[]? optimizeAccess_;
    public short[]? optimizeAccessL_;

    public int optimizeWidthNum_, optimizeHeightNum_;

    /// <summary>Slots of each block or part; 0 for a picture that is not optimised.</summary>
    public int optimizePass_;

    /// <summary>Source rectangles of the animation's parts; null when the picture is cut into blocks.</summary>
    public sbyte[]? optimizeSeb_;
    public short[]? optimizeSebEx_;

    /// <summary>The pictures that records refer to.</summary>
    public Image?[]? images_;

    /// <summary>-1 when the pieces belong to an animation's parts.</summary>
    public short optimizeBlockWidth_, optimizeBlockHeight_;

    public void LoadOptimize(byte[]? data, Image?[]? images)
    {
        if (data is null)
            return;
        var stream = new ByteArrayInputStream(data);
        try
        {
            LoadOptimize(stream, images);
        }
        finally
        {
            stream.Close();
        }
    }

    public void LoadOptimize(InputStream stream, Image?[]? images)
    {
        images_ = images;
        optimizeSeb_ = null;
        optimizePass_ = 1;

        sbyte first = StreamUtil.ReadByte(stream);
        short[][] blocks = first == -1 ? ReadParts(stream) : ReadBlocks(stream, (byte)first);
        foreach (short[] records in blocks)
            optimizePass_ = Math.Max(optimizePass_, records.Length / OPT_END);
        StoreRecords(blocks);
    }

    /// <summary>The record in a block's slot, in a shared array; null for an unused slot.</summary>
    public int[]? GetOptimize(int bx, int by, int passIndex)
    {
        int slot = (bx + by * optimizeWidthNum_) * optimizePass_ + passIndex;
        if (optimizeAccess_ is not null)
            return optimizeAccess_[slot] == -1 ? null : GetOptimize(optimizeAccess_[slot]);
        if (optimizeAccessL_ is not null)
            return optimizeAccessL_[slot] == -1 ? null : GetOptimize(optimizeAccessL_[slot]);
        return null;
    }

    public int[] GetOptimize(sbyte access) => GetOptimize(access >> 7 & 1, access & 0x7F);

    public int[] GetOptimize(short access) => GetOptimize(access >> 15 & 1, access & 0x7FFF);

    /// <summary>A record of the byte table (type 0) or of the extended one (type 1), in a shared array.</summary>
    public int[] GetOptimize(int type, int index)
    {
        int at = index * OPT_END;
        for (int i = 0; i < OPT_END; i++)
        {
            if (type == 1)
                getOptimize_result[i] = optimizeEx_![at + i];
            else
                getOptimize_result[i] = i == OPT_REF ? optimize_![at] : (byte)optimize_![at + i];
        }

        return getOptimize_result;
    }

    /// <summary>The source rectangle of an animation's part, in a shared array.</summary>
    public int[] GetOptimizeSeb(int index)
    {
        int at = index * OPTSEB_END;
        bool extended = (byte)optimizeSeb_![at] == ExtendedKey;
        int extendedAt = extended ? optimizeSeb_[at + 1] * OPTSEB_END : 0;
        for (int i = 0; i < OPTSEB_END; i++)
            getOptimizeSeb_result[i] = extended ? optimizeSebEx_![extendedAt + i] : (byte)optimizeSeb_[at + i];
        return getOptimizeSeb_result;
    }

    private short[][] ReadParts(InputStream stream)
    {
        optimizeBlockWidth_ = -1;
        optimizeBlockHeight_ = -1;
        short[][] parts = new short[StreamUtil.ReadByte(stream)][];
        optimizeSeb_ = new sbyte[parts.Length * OPTSEB_END];
        var extended = new List<short>();
        for (int i = 0; i < parts.Length; i++)
        {
            int count = StreamUtil.ReadByte(stream);
            int at = i * OPTSEB_END;
            for (int j = 0; j < OPTSEB_END; j++)
                optimizeSeb_[at + j] = StreamUtil.ReadByte(stream);
            if ((byte)optimizeSeb_[at] == ExtendedKey)
            {
                int number = extended.Count / OPTSEB_END;
                for (int j = 0; j < OPTSEB_END; j++)
                    extended.Add((byte)optimizeSeb_[at + j]);
                optimizeSeb_[at + 1] = (sbyte)number;
                optimizeSeb_[at + 2] = 0;
                optimizeSeb_[at + 3] = 0;
            }

            parts[i] = ReadRecords(stream, count);
        }

        optimizeSebEx_ = extended.Count > 0 ? extended.ToArray() : null;
        return parts;
    }

    private short[][] ReadBlocks(InputStream stream, byte blockWidth)
    {
        optimizeBlockWidth_ = blockWidth;
        optimizeBlockHeight_ = (byte)StreamUtil.ReadByte(stream);
        optimizeWidthNum_ = StreamUtil.ReadByte(stream);
        optimizeHeightNum_ = StreamUtil.ReadByte(stream);
        short[][] blocks = new short[optimizeWidthNum_ * optimizeHeightNum_][];
        for (int i = 0; i < blocks.Length; i++)
            blocks[i] = ReadRecords(stream, StreamUtil.ReadByte(stream));
        return blocks;
    }

    private static short[] ReadRecords(InputStream stream, int count)
    {
        short[] values = new short[count * OPT_END];
        for (int i = 0; i < values.Length; i++)
            values[i] = StreamUtil.ReadShort(stream);
        return values;
    }

    private void StoreRecords(short[][] blocks)
    {
        var small = new List<sbyte>();
        var extended = new List<short>();
        short[] access = new short[blocks.Length * optimizePass_];
        Array.Fill(access, (short)-1);
        int largest = 0;
        for (int i = 0; i < blocks.Length; i++)
        {
            for (int j = 0; j * OPT_END < blocks[i].Length; j++)
            {
                ReadOnlySpan<short> record = blocks[i].AsSpan(j * OPT_END, OPT_END);
                bool fits = FitsBytes(record);
                int index = (fits ? small.Count : extended.Count) / OPT_END;
                foreach (short value in record)
                {
                    if (fits)
                        small.Add((sbyte)value);
                    else
                        extended.Add(value);
                }

                access[i * optimizePass_ + j] = (short)(fits ? index : index | ExtendedTable);
                largest = Math.Max(largest, index);
            }
        }

        optimize_ = small.Count > 0 ? small.ToArray() : null;
        optimizeEx_ = extended.Count > 0 ? extended.ToArray() : null;
        optimizeAccess_ = largest <= MaxNarrowIndex ? Array.ConvertAll(access, Narrow) : null;
        optimizeAccessL_ = largest <= MaxNarrowIndex ? null : access;
    }

    private static bool FitsBytes(ReadOnlySpan<short> record)
    {
        if (record[OPT_REF] is < sbyte.MinValue or > sbyte.MaxValue)
            return false;
        foreach (short value in record[1..])
        {
            if (value is < 0 or > byte.MaxValue)
                return false;
        }

        return true;
    }

    private static sbyte Narrow(short access) =>
        access < -1 ? (sbyte)(access & 0x7F | NarrowExtendedTable) : (sbyte)access;
}
