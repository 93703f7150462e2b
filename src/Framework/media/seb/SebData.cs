namespace moriv.vanta.ui;

/// <summary>A parsed animation: for every layer its key records in frame order. Copies of a <see cref="Seb"/> share it, so
/// nothing changes it after loading.</summary>
/// <remarks>All numbers of the file are big-endian. Version 0 starts with the layer count (two bytes), later versions with their
/// negative version number in a byte of its own.</remarks>
internal sealed class SebData
{
    private const int RectSize = 4;

    /// <summary>Sprite records end to end, layer after layer.</summary>
    private readonly int[] records_;

    /// <summary>Where each layer's records begin, and where the last one ends.</summary>
    private readonly int[] heads_;

    /// <summary>Left, top, width and height of every frame, then of the whole animation.</summary>
    private readonly int[] bounds_;

    private SebData(int frames, int[] heads, int[] records)
    {
        Frames = frames;
        heads_ = heads;
        records_ = records;
        bounds_ = new int[(frames + 1) * RectSize];
        Measure();
    }

    public int Frames { get; }

    public int Layers => heads_.Length - 1;

    public ReadOnlySpan<int> Record(int index) => records_.AsSpan(index * Seb.SP_END, Seb.SP_END);

    /// <summary>The rectangle of a frame; the nearest one for a frame outside.</summary>
    public ReadOnlySpan<int> FrameBounds(int frame) =>
        Frames == 0 ? WholeBounds : bounds_.AsSpan(Math.Clamp(frame, 0, Frames - 1) * RectSize, RectSize);

    public ReadOnlySpan<int> WholeBounds => bounds_.AsSpan(Frames * RectSize);

    /// <summary>The layer's first record at the frame or after it, -1 when the layer shows nothing then. Unless it lies at the
    /// frame itself, the record before it is shown, on its way to this one.</summary>
    public int Find(int frame, int layer)
    {
        int low = heads_[layer], high = heads_[layer + 1] - 1;
        if (low > high || frame < FrameOf(low) || frame > FrameOf(high))
            return -1;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (FrameOf(middle) < frame)
                low = middle + 1;
            else
                high = middle;
        }

        return low;
    }

    public static SebData Read(InputStream stream)
    {
        using var input = new DataInputStream(stream);
        int first = input.ReadByte(), version = first < 0 ? -first : 0;
        if (version > 1)
            throw new System.IO.InvalidDataException("Seb version " + version);
        int layers = version == 0 ? first << 8 | input.ReadUnsignedByte() : input.ReadShort();
        int frames = input.ReadShort();

        int[] heads = new int[layers + 1];
        var records = new List<int>();
        int[] record = new int[Seb.SP_END];
        for (int layer = 0; layer < layers; layer++)
        {
            int count = input.ReadShort();
            if (version == 0)
                input.ReadShort();
            for (int i = 0; i < count; i++)
            {
                if (version == 0)
                    ReadVersion0(input, record);
                else
                    ReadVersion1(input, record);
                if (record[Seb.SP_BLEND] == 1 && record[Seb.SP_COLOR] >>> 24 == 0xFF)
                    record[Seb.SP_BLEND] = 0;
                records.AddRange(record);
            }

            heads[layer + 1] = records.Count / Seb.SP_END;
        }

        return new SebData(frames, heads, records.ToArray());
    }

    private static void ReadVersion0(DataInputStream input, int[] record)
    {
        record[Seb.SP_FRAME_NO] = input.ReadShort();
        record[Seb.SP_TEX_ID] = input.ReadShort();
        record[Seb.SP_U] = input.ReadShort();
        record[Seb.SP_V] = input.ReadShort();
        record[Seb.SP_W] = input.ReadShort();
        record[Seb.SP_H] = input.ReadShort();
        record[Seb.SP_TRANS_X] = input.ReadShort();
        record[Seb.SP_TRANS_Y] = input.ReadShort();
        int a = input.ReadUnsignedShort(), b = input.ReadUnsignedShort();
        if (record[Seb.SP_TEX_ID] >= 0)
        {
            record[Seb.SP_REVERS_U] = a;
            record[Seb.SP_REVERS_V] = b;
            record[Seb.SP_BLEND] = 0;
            record[Seb.SP_COLOR] = -1;
            return;
        }

        // Shapes carry their blend mode and colour in the two words.
        int blend = (a >> 8) switch { 0x20 => 1, 0x40 => 2, 0x80 => 3, _ => 0 };
        record[Seb.SP_REVERS_U] = 0;
        record[Seb.SP_REVERS_V] = 0;
        record[Seb.SP_BLEND] = blend;
        record[Seb.SP_COLOR] = (blend == 0 ? 0xFF : 0x80) << 24 | (a & 0xFF) << 16 | b;
    }

    /// <summary>Fields that a record leaves out keep the values of the record before it.</summary>
    private static void ReadVersion1(DataInputStream input, int[] record)
    {
        int texture;
        record[Seb.SP_FRAME_NO] = input.ReadShort();
        record[Seb.SP_TEX_ID] = texture = input.ReadShort();
        record[Seb.SP_TRANS_X] = input.ReadShort();
        record[Seb.SP_TRANS_Y] = input.ReadShort();
        record[Seb.SP_BLEND] = input.ReadUnsignedByte();
        if (texture >= 0 ? record[Seb.SP_BLEND] != 0 : texture is <= Seb.TEXID_FRECT and >= -6)
            record[Seb.SP_COLOR] = input.ReadInt();
        if (texture is >= 0 or Seb.TEXID_HIDELINE)
        {
            record[Seb.SP_U] = input.ReadShort();
            record[Seb.SP_V] = input.ReadShort();
        }

        record[Seb.SP_W] = input.ReadShort();
        record[Seb.SP_H] = input.ReadShort();
        int mirror = texture >= 0 ? input.ReadUnsignedByte() : 0;
        record[Seb.SP_REVERS_U] = mirror & 1;
        record[Seb.SP_REVERS_V] = mirror >> 1 & 1;
    }

    private int FrameOf(int record) => records_[record * Seb.SP_END + Seb.SP_FRAME_NO];

    /// <summary>Sets the rectangles: what is visible of each frame, and around all frames. An empty frame counts as a point
    /// at the origin.</summary>
    private void Measure()
    {
        int left = int.MaxValue, top = int.MaxValue, right = int.MinValue, bottom = int.MinValue;
        int[] sprite = new int[Seb.SP_END];
        for (int frame = 0; frame < Frames; frame++)
        {
            int l = int.MaxValue, t = int.MaxValue, r = int.MinValue, b = int.MinValue;
            for (int layer = 0; layer < Layers; layer++)
            {
                if (!Resolve(frame, layer, 0, sprite)
                    || sprite[Seb.SP_TEX_ID] is Seb.TEXID_NONE or Seb.TEXID_HIDELINE or Seb.TEXID_HIDERECT)
                    continue;
                l = Math.Min(l, sprite[Seb.SP_TRANS_X]);
                t = Math.Min(t, sprite[Seb.SP_TRANS_Y]);
                r = Math.Max(r, sprite[Seb.SP_TRANS_X] + sprite[Seb.SP_W]);
                b = Math.Max(b, sprite[Seb.SP_TRANS_Y] + sprite[Seb.SP_H]);
            }

            if (l == int.MaxValue)
                l = t = r = b = 0;
            SetBounds(frame, l, t, r, b);
            left = Math.Min(left, l);
            top = Math.Min(top, t);
            right = Math.Max(right, r);
            bottom = Math.Max(bottom, b);
        }

        if (Frames > 0)
            SetBounds(Frames, left, top, right, bottom);
    }

    private void SetBounds(int index, int left, int top, int right, int bottom)
    {
        Span<int> rect = bounds_.AsSpan(index * RectSize, RectSize);
        rect[0] = left;
        rect[1] = top;
        rect[2] = right - left;
        rect[3] = bottom - top;
    }

    /// <summary>Writes what the layer shows at the frame; false when that is nothing.</summary>
    public bool Resolve(int frame, int layer, int flip, int[] sprite)
    {
        int later = Find(frame, layer);
        if (later < 0)
            return false;
        if (FrameOf(later) == frame)
        {
            Copy(later, flip, sprite);
            return true;
        }

        Copy(later - 1, flip, sprite);
        ReadOnlySpan<int> to = Record(later);
        int passed = frame - sprite[Seb.SP_FRAME_NO], length = to[Seb.SP_FRAME_NO] - sprite[Seb.SP_FRAME_NO];
        sprite[Seb.SP_FRAME_NO] = frame;
        sprite[Seb.SP_TRANS_X] = Slide(sprite[Seb.SP_TRANS_X], PlaceX(to, flip), passed, length);
        sprite[Seb.SP_TRANS_Y] = Slide(sprite[Seb.SP_TRANS_Y], PlaceY(to, flip), passed, length);
        return true;
    }

    /// <summary>Writes a record, mirrored as the animation is.</summary>
    public void Copy(int index, int flip, int[] sprite)
    {
        ReadOnlySpan<int> record = Record(index);
        record.CopyTo(sprite);
        bool depthLine = record[Seb.SP_TEX_ID] == Seb.TEXID_HIDELINE;
        if ((flip & Seb.FlipHorizontal) != 0)
        {
            sprite[Seb.SP_TRANS_X] = PlaceX(record, flip);
            sprite[Seb.SP_REVERS_U] ^= 1;
            if (depthLine)
            {
                sprite[Seb.SP_U] = -record[Seb.SP_U];
                sprite[Seb.SP_W] = -record[Seb.SP_W];
            }
        }

        if ((flip & Seb.FlipVertical) != 0)
        {
            sprite[Seb.SP_TRANS_Y] = PlaceY(record, flip);
            sprite[Seb.SP_REVERS_V] ^= 1;
            if (depthLine)
            {
                sprite[Seb.SP_V] = -record[Seb.SP_V];
                sprite[Seb.SP_H] = -record[Seb.SP_H];
            }
        }
    }

    private static int PlaceX(ReadOnlySpan<int> record, int flip) =>
        Place(record, Seb.SP_TRANS_X, Seb.SP_W, (flip & Seb.FlipHorizontal) != 0);

    private static int PlaceY(ReadOnlySpan<int> record, int flip) =>
        Place(record, Seb.SP_TRANS_Y, Seb.SP_H, (flip & Seb.FlipVertical) != 0);

    private static int Place(ReadOnlySpan<int> record, int position, int size, bool mirrored)
    {
        if (!mirrored)
            return record[position];
        return record[Seb.SP_TEX_ID] == Seb.TEXID_HIDELINE ? -record[position] : Seb.Mirror(record[position], record[size]);
    }

    private static int Slide(int from, int to, int passed, int length) => from + passed * ((to - from) * 4096 / length) / 4096;
}
