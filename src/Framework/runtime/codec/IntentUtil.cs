namespace moriv.vanta.util;

/// <summary>Packs data into a text for another application and reads such a text: compressed, behind a checksum, scrambled, in
/// Base64. Each direction has its own key; the other side uses them the other way round.</summary>
public static class IntentUtil
{
    public static string PackSendData(byte[] sendData) => EncodeSendData(AddCrcTo(Compressor.Compress(sendData)!));

    public static byte[] UnpackReceivedData(string receivedData) =>
        Compressor.Expand(RemoveCrcFrom(DecodeReceivedData(receivedData)))!;

    /// <summary>The checksum in 8 bytes, then the data.</summary>
    public static byte[] AddCrcTo(byte[] sendData) =>
        [.. EncodeUtil.LongToByteAry(CRC64.GetValue(sendData), true), .. sendData];

    /// <summary>The data behind the checksum; fails when the two do not match.</summary>
    public static byte[] RemoveCrcFrom(byte[] receivedData)
    {
        byte[] data = receivedData[CRC64.SIZE..];
        if (CRC64.GetValue(data) != EncodeUtil.ByteAryToLong(receivedData, true))
            throw new System.IO.InvalidDataException();
        return data;
    }

    /// <summary>Scrambles the array itself.</summary>
    public static string EncodeSendData(byte[] sendData)
    {
        Encrypter.Encode(sendData, KeySettings.ToBytes(Settings.Current.Keys.IntentSend));
        return Base64.Encode(sendData);
    }

    public static byte[] DecodeReceivedData(string receivedData)
    {
        byte[] data = Base64.Decode(receivedData) ?? throw new FormatException("Received data is not Base64");
        Encrypter.Decode(data, KeySettings.ToBytes(Settings.Current.Keys.IntentReceive));
        return data;
    }
}
