using Engine;

namespace moriv.vanta.ui;

/// <summary>One texture that holds many small pictures, so that they are drawn together. A placed picture gives up its own
/// texture and never moves, except in a compaction. Pixels count from the top left. Main thread only.</summary>
public partial class ImageAtlas
{
    public const int BSP_WIDTH = 32, BSP_HEIGHT = 32;

    /// <summary>Free pixels between neighbours.</summary>
    public const int MARGIN = 1;

    private const int Transparent = 0;

    private readonly int id_;

    /// <summary>One region for each picture given to this atlas, placed or not, in the order of their arrival.</summary>
    private readonly OrderedDictionary<Image, AtlasRegion> regions_ = [];

    /// <summary>Rectangles left by removed pictures.</summary>
    private readonly List<AtlasRegion> spaces_ = [];
    private readonly Image imgAtlas_;

    /// <summary>Something was placed, refused or removed since the last compaction.</summary>
    private bool change_;

    private ImageAtlas(int id, Image image)
    {
        id_ = id;
        imgAtlas_ = image;
        heightMap_ = new HeightPoint[image.width_];
        for (int i = 0; i < heightMap_.Length; i++)
            heightMap_[i] = new HeightPoint(i, 0);
        bspMap_ = new List<AtlasRegion>[image.height_ / BSP_HEIGHT, image.width_ / BSP_WIDTH];
        for (int row = 0; row < bspMap_.GetLength(0); row++)
        {
            for (int column = 0; column < bspMap_.GetLength(1); column++)
                bspMap_[row, column] = [];
        }
    }

    /// <summary>A new atlas; its sides become powers of two.</summary>
    public static ImageAtlas CreateImageAtlas(int id, int width, int height, Image.Format format, Image.Filter filterMode) =>
        MainThread.Ask(() =>
        {
            if (format == Image.Format.Default)
                format = Image.Format.ARGB32;
            if (filterMode == Image.Filter.Default)
                filterMode = Image.DEFAULT_FILTER;
            var texture = new Texture(Image.GetPowerOf2Value(width), Image.GetPowerOf2Value(height), (PixelFormat)format,
                filterMode != Image.Filter.Point);
            var image = new Image(texture) { name_ = "ImageAtlas" + id };
            image.EraseColor(Transparent);
            return new ImageAtlas(id, image);
        });

    public Image GetImage() => imgAtlas_;

    /// <summary>The picture's region, made and placed when it has none here yet.</summary>
    public AtlasRegion ImageToAtlas(Image image)
    {
        if (regions_.TryGetValue(image, out AtlasRegion? region))
            return region;
        region = Pack(image, 0, 0);
        if (region.Valid)
            imgAtlas_.Apply();
        return region;
    }

    /// <summary>Gives the picture its pixels back as its own texture and removes it.</summary>
    public void AtlasToImage(Image? image)
    {
        if (image is null)
            return;
        if (!image.IsDisposed && image.image_ is null && regions_.TryGetValue(image, out AtlasRegion? region) && region.Valid)
            GiveTexture(image, region, ReadRegion(region));
        RemoveAtlas(image);
    }

    public void AtlasToImages()
    {
        foreach (Image image in new List<Image>(regions_.Keys))
            AtlasToImage(image);
    }

    /// <summary>Removes the picture; its place becomes a space.</summary>
    public void RemoveAtlas(Image image)
    {
        if (image.atlasRegion_ is { } region)
        {
            if (region.Valid)
                LeaveSpace(region);
            region.Dispose();
        }

        regions_.Remove(image);
        image.imageAtlasId_ = -1;
    }

    /// <summary>Forgets every region and space; hints are reserved anew. The pixels stay as they are.</summary>
    public void Reset()
    {
        foreach (AtlasRegion region in regions_.Values)
            region.Dispose();
        regions_.Clear();
        ClearPlaces();
        if (hintRegions_.Count > 0)
        {
            foreach (AtlasRegion hint in hintRegions_.Values)
            {
                if (hint.X != -1)
                    RegistBSP(hint);
            }

            TakeHintSkyline();
        }

        change_ = false;
    }

    public void Dispose()
    {
        hintRegions_.Clear();
        if (IApplication.GetCurrentApp() is not { } app || !app.IsTermination())
            AtlasToImages();
        Reset();
        imgAtlas_.Dispose();
    }

    /// <summary>Places everything anew, tallest first, when something has changed since the last time.</summary>
    public void Compaction()
    {
        if (ImageAtlasManager.GetInstance().enable_)
            MainThread.Run(Compact);
    }

    /// <summary>Pixels of the atlas, used and left free, and how many pictures it knows and holds.</summary>
    public void GetAtlasInfo(out int totalPixels, out int usedPixels, out int fragmentPixels, out int totalImages,
        out int atlasImages)
    {
        totalPixels = imgAtlas_.width_ * imgAtlas_.height_;
        usedPixels = 0;
        fragmentPixels = 0;
        totalImages = regions_.Count;
        atlasImages = 0;
        foreach (AtlasRegion region in regions_.Values)
        {
            if (!region.Valid)
                continue;
            usedPixels += region.Width * region.Height;
            atlasImages++;
        }

        foreach (AtlasRegion space in spaces_)
            fragmentPixels += space.Width * space.Height;
    }

    public byte[] GetPng() => imgAtlas_.GetTexture2D()!.EncodePng();

    /// <summary>Tallest pictures first, the wider first among them; those outside every atlas last. Sorts in place.</summary>
    public static Image?[] SortForAtlas(Image?[] images)
    {
        ArrayUtil.Sort(images, static (a, b) => PackingKey(b) - PackingKey(a));
        return images;
    }

    internal bool HasRegions => regions_.Count > 0;

    /// <summary>Names of the pictures that found no room.</summary>
    internal List<string> GetRefusedNames()
    {
        var names = new List<string>();
        foreach (AtlasRegion region in regions_.Values)
        {
            if (!region.Valid)
                names.Add(region.Image!.name_);
        }

        return names;
    }

    private static long PackingKey(Image? image) =>
        image is null || image.imageAtlasId_ == -1 ? 0 : image.height_ * 100L + image.width_;

    private void Compact()
    {
        if (!change_)
            return;
        try
        {
            foreach (AtlasRegion region in regions_.Values)
            {
                region.Pixels = region.Valid
                    ? ReadRegion(region)
                    : region.Image!.GetNativePixels(0, 0, region.Width, region.Height);
            }

            var order = new List<AtlasRegion>(regions_.Values);
            ArrayUtil.Sort(order, static (a, b) => b.Height * 100L + b.Width - (a.Height * 100L + a.Width));
            ClearPlaces();
            foreach (AtlasRegion region in order)
                region.Valid = false;
            imgAtlas_.EraseColor(Transparent);

            foreach (AtlasRegion region in order)
                Pack(region);
            if (order.Exists(static region => !region.Valid))
            {
                RaiseHeightMap();
                foreach (AtlasRegion region in order)
                {
                    if (!region.Valid)
                        Pack(region);
                }
            }

            change_ = false;
        }
        catch (OutOfMemoryException)
        {
            Log.Info("ImageAtlas.Compaction : OutOfMemory");
        }
        finally
        {
            foreach (AtlasRegion region in regions_.Values)
                region.Pixels = null;
            imgAtlas_.Apply();
        }
    }

    private void LeaveSpace(AtlasRegion region)
    {
        var space = new AtlasRegion { X = region.X, Y = region.Y, Width = region.Width, Height = region.Height, Valid = true };
        spaces_.Add(space);
        Rectangle cells = GetBspRect(region.X, region.Y, region.Width, region.Height);
        for (int row = cells.top; row <= cells.bottom; row++)
        {
            for (int column = cells.left; column <= cells.right; column++)
            {
                int at = bspMap_[row, column].IndexOf(region);
                if (at >= 0)
                    bspMap_[row, column][at] = space;
            }
        }

        imgAtlas_.Clear(region.X, region.Y, region.Width, region.Height, Transparent);
        change_ = true;
    }

    private Color[] ReadRegion(AtlasRegion region) =>
        imgAtlas_.GetNativePixels(region.X, ToNativeRow(region), region.Width, region.Height)!;

    private void WriteRegion(AtlasRegion region) =>
        imgAtlas_.SetNativePixels(region.X, ToNativeRow(region), region.Width, region.Height, region.Pixels!);

    /// <summary>Textures count rows from the bottom.</summary>
    private int ToNativeRow(AtlasRegion region) => imgAtlas_.height_ - region.Y - region.Height;

    private static void GiveTexture(Image image, AtlasRegion region, Color[] pixels)
    {
        image.image_ = new Texture(region.Width, region.Height);
        image.SetNativePixels(0, 0, region.Width, region.Height, pixels);
        image.Apply();
    }
}
