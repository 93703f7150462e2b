using System.IO;

namespace online;

/// <summary>Saves as one block of bytes, as they go to the cloud and to the makers' support: "save", the format "0", the kind of
/// build, the kind of content, then records, each behind its length.</summary>
public static class SaveBlob
{
    /// <summary>Kinds of content. From 0 on it is one game record, and the number tells the sender's slot.</summary>
    private const sbyte AllRecords = -1, ScratchPads = -2;

    private const int HeadSize = 7;

    private static ReadOnlySpan<byte> Tag => "save"u8;

    private static RecordStore Store => RecordStore.OpenRecordStore(RecordStore.SystemStore);

    public static bool HasHead(byte[] data) => data.Length >= HeadSize && data.AsSpan().StartsWith(Tag);

    public static byte[] OfAllRecords()
    {
        RecordStore store = Store;
        byte[][] records = new byte[store.GetNumRecords()][];
        for (int i = 0; i < records.Length; i++)
            records[i] = store.ReadRecord(i);
        return Pack(AllRecords, records);
    }

    public static byte[] Pack(sbyte kind, params byte[][] records)
    {
        var stream = new ByteArrayOutputStream();
        stream.Write([.. Tag, (byte)'0', (byte)Config.APPLI_TYPE, (byte)kind]);
        foreach (byte[] record in records)
            StreamUtil.Write(stream, record, true);
        return stream.ToByteArray();
    }

    /// <summary>The blocks that a device with so many records needs; more are ignored, fewer fail.</summary>
    public static (sbyte Kind, byte[][] Blocks) Unpack(byte[] blob, int records)
    {
        if (!HasHead(blob))
            throw new InvalidDataException("These bytes are no saves.");
        sbyte kind = (sbyte)blob[HeadSize - 1];
        var stream = new ByteArrayInputStream(blob, HeadSize, blob.Length - HeadSize);
        byte[][] blocks = new byte[kind switch { >= 0 => 1, AllRecords => records, ScratchPads => 2, _ => 0 }][];
        for (int i = 0; i < blocks.Length; i++)
        {
            int length = stream.Available() >= sizeof(int) ? StreamUtil.ReadInt(stream) : -1;
            if (length < 0 || length > stream.Available())
                throw new InvalidDataException($"Block {i} of the saves is missing or cut off.");
            blocks[i] = StreamUtil.Read(stream, length)!;
        }

        return (kind, blocks);
    }

    /// <summary>Puts the saves in the place of the player's, whose own settings stay. A blob that is not whole fails before
    /// anything is written. False when a block was no game: its slot has kept what it had.</summary>
    public static bool Install(byte[] blob)
    {
        (sbyte kind, byte[][] blocks) = Unpack(blob, Store.GetNumRecords());
        if (kind >= 0)
            return IGame.Current!.InstallGames(blocks);
        if (kind == AllRecords && blocks is [_, .. var games])
            return IGame.Current!.InstallGames(games);
        // Only the old phones had scratch pads; here they keep nothing.
        for (int area = 0; area < blocks.Length; area++)
            ScratchPad.WriteByteArray(area, 0, blocks[area]);
        return true;
    }
}
