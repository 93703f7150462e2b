/*
 * Keeps storage for sprite lookups that is used over and over. SpriteBuffers hands out shared
 * arrays that grow on demand, so a result lasts only until the same array is asked for and filled
 * again. SpriteCache holds a fixed number of records per layer: Find looks up a frame, and Take
 * supplies a record for the caller to fill, its SP_FRAME_NO included.
 */
namespace moriv.vanta.ui;

/// <summary>Reusable results of sprite queries, so that drawing allocates nothing.</summary>
internal sealed class SpriteBuffers
{
    private int[][] works_ = [];

    /// <summary>By layer count.</summary>
    private int[]?[][] results_ = [];

    public short[] FrameRect { get; } = new short[4];

    public int[] WholeRect { get; } = new int[4];

    public int[] Work(int layer)
    {
        if (layer >= works_.Length)
        {
            int known = works_.Length;
            Array.Resize(ref works_, layer + 5);
            for (int i = known; i < works_.Length; i++)
                works_[i] = new int[Seb.SP_END];
        }

        return works_[layer];
    }

    public int[]?[] Result(int layers)
    {
        if (layers >= results_.Length)
            Array.Resize(ref results_, layers + 1);
        // One array for each layer count, so its length is exactly the count; entries keep what
        // the last user left.
        return results_[layers] ??= new int[layers][];
    }
}

/// <summary>The sprite records of recently shown frames, for each layer the newest first.</summary>
internal sealed class SpriteCache
{
    private readonly int[][][] layers_;

    public SpriteCache(int size, int layers)
    {
        layers_ = new int[layers][][];
        for (int layer = 0; layer < layers; layer++)
        {
            layers_[layer] = new int[size][];
            for (int i = 0; i < size; i++)
                layers_[layer][i] = new int[Seb.SP_END];
        }

        Clear();
    }

    public void Clear()
    {
        foreach (int[][] entries in layers_)
        {
            foreach (int[] entry in entries)
                entry[Seb.SP_FRAME_NO] = -1;
        }
    }

    public int[]? Find(int frame, int layer)
    {
        int[][] entries = layers_[layer];
        // Stops at the first empty record (-1): used ones are moved to the front, so empty ones
        // gather at the end.
        for (int i = 0; i < entries.Length && entries[i][Seb.SP_FRAME_NO] != -1; i++)
        {
            if (entries[i][Seb.SP_FRAME_NO] == frame)
                return MoveToFront(entries, i);
        }

        return null;
    }

    /// <summary>The oldest entry, to be filled anew.</summary>
    public int[] Take(int layer) => MoveToFront(layers_[layer], layers_[layer].Length - 1);

    private static int[] MoveToFront(int[][] entries, int index)
    {
        int[] entry = entries[index];
        // Shifts the records before the index back by one: with index 2, a b c d becomes c a b d.
        // A hit counts as new, so Take reuses what went unused longest.
        Array.Copy(entries, 0, entries, 1, index);
        return entries[0] = entry;
    }
}
