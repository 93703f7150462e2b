using System.Buffers.Binary;

namespace moriv.vanta.util;

/// <summary>The Huffman coder of exchanged data. A block is the number of bits in 4 bytes, the code tree, and the code of every
/// byte. The order in which equal weights are joined decides the exact bytes, which other applications compare. Every call
/// keeps its own state, as services run on several threads.</summary>
public static class Compressor
{
    private const int HeaderBits = 32;

    /// <summary>The deepest tree over 256 byte values.</summary>
    private const int MaxDepth = 255;

    private sealed class Node
    {
        public Node? left_;
        public Node? right_;
        public int weight_;
        public int value_;
    }

    /// <summary>An empty array is returned itself.</summary>
    public static byte[]? Compress(byte[]? data)
    {
        if (data is null || data.Length == 0)
            return data;
        long start = JSystem.CurrentTimeMillis();
        Node root = BuildTree(data);
        Log.Print("符号化時間=" + (JSystem.CurrentTimeMillis() - start));

        start = JSystem.CurrentTimeMillis();
        var bits = new BitWriter();
        WriteNode(bits, root);
        bool[]?[] codes = new bool[256][];
        CollectCodes(root, [], codes);
        foreach (byte value in data)
        {
            foreach (bool bit in codes[value]!)
                bits.Write(bit);
        }

        Log.Print("圧縮時間=" + (JSystem.CurrentTimeMillis() - start));
        return bits.ToBlock();
    }

    /// <summary>An empty array is returned itself. A damaged block fails: with a range error when it ends early or its tree
    /// cannot be one.</summary>
    public static byte[]? Expand(byte[]? data)
    {
        if (data is null || data.Length == 0)
            return data;
        long start = JSystem.CurrentTimeMillis();
        long end = HeaderBits + (long)BinaryPrimitives.ReadInt32BigEndian(data);
        var bits = new BitReader(data);
        Node root = ReadNode(bits, 0);
        if (root.left_ is null && bits.Position < end)
            throw new ArgumentOutOfRangeException(nameof(data), "Codes without a tree to read them by");

        var expanded = new ByteArrayOutputStream(data.Length * 2);
        while (bits.Position < end)
        {
            Node node = root;
            while (node.left_ is not null)
                node = bits.Read() ? node.right_! : node.left_;
            expanded.Write(node.value_);
        }

        Log.Print("解凍時間=" + (JSystem.CurrentTimeMillis() - start));
        return expanded.ToByteArray();
    }

    private static Node BuildTree(byte[] data)
    {
        int[] weights = new int[256];
        foreach (byte value in data)
            weights[value]++;
        var nodes = new List<Node>();
        for (int value = 0; value < weights.Length; value++)
        {
            if (weights[value] > 0)
                nodes.Add(new Node { weight_ = weights[value], value_ = value });
        }

        if (nodes.Count == 1)
            return Join(nodes[0], nodes[0]);
        while (nodes.Count > 1)
        {
            Node lowest = TakeLowest(nodes);
            nodes.Add(Join(TakeLowest(nodes), lowest));
        }

        return nodes[0];
    }

    private static Node Join(Node left, Node right) =>
        new() { left_ = left, right_ = right, weight_ = left.weight_ + right.weight_ };

    /// <summary>Of equal weights the last one goes first.</summary>
    private static Node TakeLowest(List<Node> nodes)
    {
        int lowest = 0;
        for (int i = 1; i < nodes.Count; i++)
        {
            if (nodes[lowest].weight_ >= nodes[i].weight_)
                lowest = i;
        }

        Node node = nodes[lowest];
        nodes.RemoveAt(lowest);
        return node;
    }

    /// <summary>0 for a step to the left, 1 for one to the right. A single value lies on both sides and takes the left.</summary>
    private static void CollectCodes(Node node, bool[] path, bool[]?[] codes)
    {
        if (node.left_ is null)
        {
            codes[node.value_] ??= path;
            return;
        }

        CollectCodes(node.left_, [.. path, false], codes);
        CollectCodes(node.right_!, [.. path, true], codes);
    }

    private static void WriteNode(BitWriter bits, Node node)
    {
        bits.Write(node.left_ is null);
        if (node.left_ is null)
        {
            bits.WriteByte(node.value_);
            return;
        }

        WriteNode(bits, node.left_);
        bits.Write(false);
        WriteNode(bits, node.right_!);
    }

    private static Node ReadNode(BitReader bits, int depth)
    {
        if (depth > MaxDepth)
            throw new ArgumentOutOfRangeException(nameof(bits), "A code tree deeper than its values allow");
        var node = new Node();
        if (bits.Read())
        {
            node.value_ = bits.ReadByte();
            return node;
        }

        node.left_ = ReadNode(bits, depth + 1);
        if (!bits.Read())
            node.right_ = ReadNode(bits, depth + 1);
        return node;
    }

    /// <summary>Bits fill each byte from its lowest one up.</summary>
    private sealed class BitWriter
    {
        private byte[] buffer_ = new byte[1024];
        private int position_ = HeaderBits;

        public void Write(bool bit)
        {
            if (position_ >> 3 == buffer_.Length)
                Array.Resize(ref buffer_, buffer_.Length * 2);
            if (bit)
                buffer_[position_ >> 3] |= (byte)(1 << (position_ & 7));
            position_++;
        }

        public void WriteByte(int value)
        {
            for (int i = 0; i < 8; i++)
                Write((value >> i & 1) != 0);
        }

        public byte[] ToBlock()
        {
            BinaryPrimitives.WriteInt32BigEndian(buffer_, position_ - HeaderBits);
            return buffer_[..((position_ + 7) >> 3)];
        }
    }

    private sealed class BitReader(byte[] buffer)
    {
        public long Position { get; private set; } = HeaderBits;

        public bool Read()
        {
            bool bit = (buffer[Position >> 3] >> (int)(Position & 7) & 1) != 0;
            Position++;
            return bit;
        }

        public int ReadByte()
        {
            int value = 0;
            for (int i = 0; i < 8; i++)
                value |= Read() ? 1 << i : 0;
            return value;
        }
    }
}
