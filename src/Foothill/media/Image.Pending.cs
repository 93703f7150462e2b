
namespace moriv.vanta.ui;

[Pending("decoding, pixels and files")]
public partial class Image
{
    public short optimizeBlockWidth_, optimizeBlockHeight_;
    public int optimizeWidthNum_, optimizeHeightNum_, optimizePass_;
    public sbyte[]? optimize_, optimizeAccess_, optimizeSeb_;
    public short[]? optimizeEx_, optimizeAccessL_, optimizeSebEx_;
    public Image?[]? images_;

    public Image() { }
    public Image(int[] rgb, int width, int height, Format format = Format.Default, Filter filterMode = Filter.Default) => throw new NotImplementedException();
    public Image(byte[] src, Format format = Format.Default, Filter filterMode = Filter.Default) => throw new NotImplementedException();
    public Image(string file, Format format = Format.Default, Filter filterMode = Filter.Default) => throw new NotImplementedException();
    public Image(string file, string? paletteFile, Format format = Format.Default, Filter filterMode = Filter.Default) => throw new NotImplementedException();
    public Image(int rsId, int rcId, string file, string? paletteFile, Format format = Format.Default, Filter filterMode = Filter.Default) => throw new NotImplementedException();
    public static Image CreateImage(int width, int height, Format format = Format.Default, Filter filterMode = Filter.Default) => throw new NotImplementedException();
    public static Image Load(byte[] data, Format format = Format.Default, Filter filterMode = Filter.Default) => throw new NotImplementedException();
    public static Image Load(string path, Format format = Format.Default, Filter filterMode = Filter.Default) => throw new NotImplementedException();
    public static Image CreateAsyncImage(CreateAsyncMethod method) => throw new NotImplementedException();
    public static void UnuseExpirationImages() { }
    public static void SetSourceImageMaxCount(int max) { }
    public static void SetSourceImageMaxPixels(int max) { }
    public static void SetSourceImageValidateFrames(int frames) { }
    public void Use() => throw new NotImplementedException();
    public void CheckUse() => throw new NotImplementedException();
    public void Unuse() => throw new NotImplementedException();
    public void Release() => throw new NotImplementedException();
    public void Dispose() => throw new NotImplementedException();
    public void SetExpiration(bool yes, int validateFrames) => throw new NotImplementedException();
    public bool IsExpiration() => !lockExpiration_;
    public int GetAlphaType() => throw new NotImplementedException();
    public Result SetImageAtlasId(int id) => throw new NotImplementedException();

    public int GetRGBPixel(int x, int y) => throw new NotImplementedException();
    public int GetARGBPixel(int x, int y) => throw new NotImplementedException();
    public void SetRGBPixel(int x, int y, int color) => throw new NotImplementedException();
    public void SetARGBPixel(int x, int y, int color) => throw new NotImplementedException();
    public int[]? GetARGBPixels(int x, int y, int width, int height, int[]? pixels, int off) => throw new NotImplementedException();
    public int[]? GetRGBPixels(int x, int y, int width, int height, int[]? pixels, int off) => throw new NotImplementedException();
    public void SetARGBPixels(int x, int y, int width, int height, int[] pixels, int off) => throw new NotImplementedException();
    public void SetRGBPixels(int x, int y, int width, int height, int[] pixels, int off) => throw new NotImplementedException();
    public void Apply() => throw new NotImplementedException();
    public void Clear(int color) => throw new NotImplementedException();
    public void Clear(int x, int y, int width, int height, int color) => throw new NotImplementedException();
    public void EraseColor(int color) => throw new NotImplementedException();
    public void EraseColor(int r, int g, int b, int a) => throw new NotImplementedException();
    public void SetAlpha(int alpha) => throw new NotImplementedException();
    public void SetTransparentColor(int color) => transparentColor_ = color;
    public int GetTransparentColor() => transparentColor_;
    public void SetTransparentEnabled(bool enabled) => throw new NotImplementedException();
    public void Resize(int width, int height) => throw new NotImplementedException();
    public void Resize(int width, int height, int srcX, int srcY, int srcWidth, int srcHeight) => throw new NotImplementedException();
    public void SetFilterMode(Filter filterMode) => throw new NotImplementedException();
    public void SetWrapMode(bool repeat) => throw new NotImplementedException();

    public static bool IsAlphaFormat(Format format) => ((int)format | 4) != 7;
    public static int GetRenderTextureFormat(Format format) => throw new NotImplementedException();
    public static int GetPowerOf2Value(int value) => throw new NotImplementedException();
    public static string? GetFileFormat(byte[]? data) => throw new NotImplementedException();
    public static int[] GetAreaSize(byte[]? data) => throw new NotImplementedException();
    public int[]? GetOptimize(int bx, int by, int passIndex) => throw new NotImplementedException();
    public int[]? GetOptimize(sbyte access) => throw new NotImplementedException();
    public int[]? GetOptimize(short access) => throw new NotImplementedException();
    public int[] GetOptimizeSeb(int index) => throw new NotImplementedException();
}
