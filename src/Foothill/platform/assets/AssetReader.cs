/*
 * Declares how packaged files are read, looked up, listed and secured by name. Just the DPI
 * constants carry values, rising from 0 to 3; a call to any of the methods ends in
 * NotImplementedException.
 */
namespace moriv.vanta.io;

[Pending("the packaged files")]
public static class AssetReader
{
    public const int DPI_LDPI = 0;
    public const int DPI_MDPI = 1;
    public const int DPI_HDPI = 2;
    public const int DPI_XHDPI = 3;

    public static byte[]? GetData(string file) => throw new NotImplementedException();
    public static bool Exist(string file) => throw new NotImplementedException();
    public static string[] GetAccessFilesList(string file) => throw new NotImplementedException();
    public static void SetSecurity(long[]? crcTable, bool encrypt) => throw new NotImplementedException();
}
