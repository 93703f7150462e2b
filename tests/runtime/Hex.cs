/*
 * Turns spaced hex text into bytes or a stream, and bytes back into text, so binary cases compare
 * as strings.
 */
namespace Tests.runtime;

/// <summary>Byte cases as text: "00 01 FF".</summary>
internal static class Hex
{
    public static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));

    public static string Text(byte[] bytes) => Convert.ToHexString(bytes);

    /// <summary>
    /// Case is kept, so expected text must be upper case to match Text.
    /// </summary>
    public static string Plain(string hex) => hex.Replace(" ", "");

    /// <summary>What a writer puts out.</summary>
    public static string Written(Action<OutputStream> write)
    {
        var os = new ByteArrayOutputStream();
        write(os);
        return Text(os.ToByteArray());
    }

    public static ByteArrayInputStream Stream(string hex) => new(Bytes(hex));
}
