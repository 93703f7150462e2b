/*
 * Describes file access by medium in two forms: static calls name the medium with the request,
 * while an instance from Open serves calls that take a filename alone. Every method throws
 * NotImplementedException, so the constants are what callers can use.
 */
namespace moriv.vanta.io;

[Pending("the media")]
public class Storage
{
    public const int FILENAME_MAX = 8;
    public const int FILEEXT_MAX = 3;
    /// <summary>
    /// The media are consecutive numbers and name one medium at a time; they can't be joined as
    /// bits, since 1 | 2 gives 3, which is MEDIA_RESOURCE.
    /// </summary>
    public const int MEDIA_MEMORY = 0;
    public const int MEDIA_DATAFOLDER = 1;
    public const int MEDIA_HEAP = 2;
    public const int MEDIA_RESOURCE = 3;
    public const int MEDIA_RECORDSTORE = 4;
    /// <summary>
    /// Access and share values are separate bits from 1 to 16, so several fit into one int: 1 | 2 |
    /// 8 gives 11.
    /// </summary>
    public const int ACCESS_PLATFORM = 2;
    public const int ACCESS_SERIES = 4;
    public const int ACCESS_UIM = 1;
    public const int SHARE_APPLICATION = 8;
    public const int SHARE_CONTENTS_PROVIDER = 16;

    public static void Setup(int access, int share, string root) => throw new NotImplementedException();
    public static Storage? Open(int media, bool security) => throw new NotImplementedException();
    public static string? GetFolder(int media) => throw new NotImplementedException();
    public static byte[]? Read(int media, bool security, string filename) => throw new NotImplementedException();
    public static void Write(int media, bool security, string filename, byte[]? data) => throw new NotImplementedException();
    public static bool Exists(int media, string filename) => throw new NotImplementedException();
    public static void Delete(int media, string filename) => throw new NotImplementedException();

    public byte[]? Read(string filename) => throw new NotImplementedException();
    public void Write(string filename, byte[]? data) => throw new NotImplementedException();
    public bool Exists(string filename) => throw new NotImplementedException();
    public void Delete(string filename) => throw new NotImplementedException();
    public int GetSize(string filename) => throw new NotImplementedException();
    public string[]? GetFiles() => throw new NotImplementedException();
    public void Close() => throw new NotImplementedException();
}
