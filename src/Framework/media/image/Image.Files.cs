using Engine;

namespace moriv.vanta.ui;

/// <summary>What the bytes of picture files tell before anything is decoded: kind, size, palette and alpha.</summary>
public partial class Image
{
    private const int PackagedData = 3;
    private const int GifTable = 13, GifExtension = 0x21, GifPicture = 0x2C, GifTableFlag = 0x80;
    private const int PngColourType = 25;

    private static readonly int[] getPaletteInfo_result = new int[2];
    private static readonly int[] getAreaSize_result = new int[2];

    /// <summary>Has this format an alpha channel?</summary>
    public static bool IsAlphaFormat(Format format) => ((int)format | 4) != 7;

    /// <summary>The engine's code of the render target that fits a picture of this format.</summary>
    public static int GetRenderTextureFormat(Format format) => format switch
    {
        Format.ARGB4444 => 5,
        Format.RGB565 => 4,
        _ => 0,
    };

    /// <summary>The smallest power of two not below the value.</summary>
    public static int GetPowerOf2Value(int value)
    {
        if (value <= 1)
            return value;
        int power = 1;
        while (power < value)
            power <<= 1;
        return power;
    }

    /// <summary>"gif", "png", "jpg", or null for anything else.</summary>
    public static string? GetFileFormat(byte[]? data)
    {
        ReadOnlySpan<byte> bytes = data;
        if (bytes.StartsWith("GIF"u8))
            return "gif";
        if (bytes.StartsWith((ReadOnlySpan<byte>)[0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A]))
            return "png";
        return bytes.StartsWith((ReadOnlySpan<byte>)[0xFF, 0xD8]) ? "jpg" : null;
    }

    /// <summary>Width and height by the file's header, in a shared array; 0, 0 when it does not tell.</summary>
    public static int[] GetAreaSize(byte[]? data)
    {
        getAreaSize_result[0] = 0;
        getAreaSize_result[1] = 0;
        switch (GetFileFormat(data))
        {
            case "gif" when data!.Length >= 10:
                getAreaSize_result[0] = data[6] | data[7] << 8;
                getAreaSize_result[1] = data[8] | data[9] << 8;
                break;
            case "png" when data!.Length >= 24:
                getAreaSize_result[0] = ReadShort(data, 16) << 16 | ReadShort(data, 18);
                getAreaSize_result[1] = ReadShort(data, 20) << 16 | ReadShort(data, 22);
                break;
            case "jpg":
                int frame = FindJpegFrame(data!);
                if (frame < 0)
                    break;
                getAreaSize_result[0] = ReadShort(data!, frame + 7);
                getAreaSize_result[1] = ReadShort(data!, frame + 5);
                break;
        }

        return getAreaSize_result;
    }

    /// <summary>Place and number of colours of the palette that a GIF's first picture uses, in a shared array; null for other
    /// files and when there is none.</summary>
    public static int[]? GetPaletteInfo(byte[]? data)
    {
        if (data is null)
            return null;
        string? format = GetFileFormat(data);
        if (format == "png" && Config.DEBUG)
            Log.Info("getPaletteInfo:PNGは対応していません");
        if (format != "gif" || data.Length <= GifTable)
            return null;
        if ((data[10] & GifTableFlag) != 0)
            return PaletteInfo(GifTable, data[10]);

        int at = GifTable;
        while (data[at] == GifExtension)
        {
            if (at + 2 >= data.Length)
                return null;
            at += 3 + data[at + 2];
            if (at < data.Length && data[at] == 0)
                at++;
            if (at >= data.Length)
                return null;
        }

        if (data[at] != GifPicture || at + 9 >= data.Length || (data[at + 9] & GifTableFlag) == 0)
            return null;
        return PaletteInfo(at + 10, data[at + 9]);
    }

    /// <summary>Replaces the palette of a GIF by the colours of a palette file (red, green, blue each), in place.</summary>
    public static byte[]? OverwritePaletteData(byte[]? image, byte[]? palette) =>
        OverwritePaletteData(image, palette, 0, 0, palette is null ? 0 : palette.Length / 3);

    public static byte[]? OverwritePaletteData(byte[]? image, byte[]? palette, int imageOffset, int paletteOffset, int colors)
    {
        if (image is null || palette is null || GetPaletteInfo(image) is not { } info)
            return image;
        int count = Math.Min(colors, Math.Min(palette.Length / 3 - paletteOffset, info[1] - imageOffset));
        if (count < 0 || imageOffset < 0)
            throw new ArgumentOutOfRangeException(nameof(colors));
        Array.Copy(palette, paletteOffset * 3, image, info[0] + imageOffset * 3, count * 3);
        return image;
    }

    /// <summary>The alpha type as far as the file's header tells it, else -1.</summary>
    public static int GetAlphaType(byte[]? data)
    {
        switch (GetFileFormat(data))
        {
            case "gif":
                return ALPHATYPE_ALPHATEST;
            case "jpg":
                return ALPHATYPE_OPAQUE;
            case "png" when data!.Length > PngColourType:
                return data[PngColourType] switch
                {
                    0 or 2 => ALPHATYPE_OPAQUE,
                    3 => ALPHATYPE_ALPHATEST,
                    _ => -1,
                };
            default:
                return -1;
        }
    }

    /// <summary>Decodes a file into a new texture with clamped edges. Main thread only.</summary>
    public static Texture DecodeByteArray(byte[] data, Format format, Filter filter) =>
        Texture.Decode(data, IsSmooth(filter), (PixelFormat)(format == Format.Default ? DEFAULT_FORMAT : format));

    /// <summary>The optimisation file that belongs to a picture; a whole list entry may be given.</summary>
    public static string? GetOptionFile(string? file)
    {
        if (file is null)
            return null;
        string name = file.Split(',')[0];
        return name[..name.LastIndexOf('.')] + ".opt";
    }

    private static bool IsSmooth(Filter filter) => (filter == Filter.Default ? DEFAULT_FILTER : filter) != Filter.Point;

    private static Texture NewTexture(int width, int height, Format format, Filter filter) =>
        new(width, height, (PixelFormat)format, IsSmooth(filter));

    private static byte[] ReadPackaged(string file) => Storage.Read(PackagedData, false, file)!;

    private static int ReadShort(byte[] data, int at) => data[at] << 8 | data[at + 1];

    private static int[] PaletteInfo(int offset, int packedField)
    {
        getPaletteInfo_result[0] = offset;
        getPaletteInfo_result[1] = 2 << (packedField & 7);
        return getPaletteInfo_result;
    }

    /// <summary>The frame header's marker. C4, C8 and CC lie among the frame markers but mean something else.</summary>
    private static int FindJpegFrame(byte[] data)
    {
        for (int at = 2; at + 8 < data.Length; at += 2 + ReadShort(data, at + 2))
        {
            if (data[at] != 0xFF)
                return -1;
            if (data[at + 1] is >= 0xC0 and <= 0xCF and not (0xC4 or 0xC8 or 0xCC))
                return at;
        }

        return -1;
    }
}
