using System.Text;

namespace moriv.vanta.ui;

/// <summary>The atlases by number, and the way pictures move in and out of them.</summary>
public class ImageAtlasManager
{
    private const int DefaultSize = 512;
    private const int ApplicationFiles = 1;

    private static ImageAtlasManager? instance_;

    private readonly List<ImageAtlas?> imageAtlas_ = [];
    public bool enable_ = true;

    public static ImageAtlasManager GetInstance() => instance_ ??= new ImageAtlasManager();

    public void SetEnable(bool enable) => enable_ = enable;

    public ImageAtlas? GetAtlas(int id) => imageAtlas_[id];

    public int GetAtlasCount() => imageAtlas_.Count;

    /// <summary>Makes the atlas, or empties one of the same size and format. Pictures that were in it get their pixels
    /// back.</summary>
    public void CreateImageAtlas(int id, int width, int height, Image.Format format, Image.Filter filterMode)
    {
        if (!enable_)
            return;
        while (imageAtlas_.Count <= id)
            imageAtlas_.Add(null);
        MainThread.Run(() =>
        {
            if (format == Image.Format.Default)
                format = Image.Format.ARGB32;
            if (filterMode == Image.Filter.Default)
                filterMode = Image.DEFAULT_FILTER;
            if (imageAtlas_[id] is { } atlas)
            {
                atlas.AtlasToImages();
                Image image = atlas.GetImage();
                if (image.width_ == width && image.height_ == height && (Image.Format)image.image_!.Format == format)
                {
                    atlas.Reset();
                    image.SetFilterMode(filterMode);
                    return;
                }

                atlas.Dispose();
            }

            imageAtlas_[id] = ImageAtlas.CreateImageAtlas(id, width, height, format, filterMode);
        });
    }

    /// <summary>Makes sure that the atlas exists with this size; below 1 any size will do.</summary>
    public void CheckAtlas(int id, int size)
    {
        if (id < imageAtlas_.Count && imageAtlas_[id] is { } atlas
            && (size < 1 || (atlas.GetImage().width_ == size && atlas.GetImage().height_ == size)))
            return;
        if (size < 1)
            size = DefaultSize;
        CreateImageAtlas(id, size, size, Image.Format.ARGB32, Image.Filter.Default);
    }

    public Image.Result ImageToAtlas(int id, Image image) => MainThread.Ask(() =>
    {
        try
        {
            if (id >= imageAtlas_.Count || imageAtlas_[id] is null)
                CreateImageAtlas(id, DefaultSize, DefaultSize, Image.Format.ARGB32, Image.Filter.Default);
            ImageAtlas.AtlasRegion region = imageAtlas_[id]!.ImageToAtlas(image);
            return region.Hint || region.Valid ? Image.Result.Success : Image.Result.Over;
        }
        catch (Exception e)
        {
            Log.Error("ImageToAtlas", e);
            return Image.Result.Failure;
        }
    });

    public void ImageToAtlas(int id, int size, Image?[] images, string? hint) => ImageToAtlas(id, 1, size, images, hint);

    /// <summary>Puts pictures into the atlases from <paramref name="id"/> on, at most <paramref name="max"/> of them. What finds
    /// no room keeps a texture of its own. Sorts the array.</summary>
    public void ImageToAtlas(int id, int max, int size, Image?[] images, string? hint)
    {
        if (size <= 0)
            size = DefaultSize;
        CheckAtlas(id, size);
        if (hint is not null)
            imageAtlas_[id]!.SetHint(hint);

        List<Image> pending = Insert(id, ImageAtlas.SortForAtlas(images));
        int last = id + max - 1;
        while (pending.Count > 0)
        {
            imageAtlas_[id]!.RaiseHeightMap();
            pending = Insert(id, pending);
            if (pending.Count == 0 || id >= last)
                return;
            id++;
            CheckAtlas(id, size);
            pending = Insert(id, pending);
        }
    }

    /// <summary>Takes the picture out; it gets its pixels back when it has no texture.</summary>
    public void AtlasToImage(Image image) => MainThread.Run(() =>
    {
        if (image.atlasRegion_?.Atlas is not { } atlas)
            return;
        if (image.image_ is null)
            atlas.AtlasToImage(image);
        else
            atlas.RemoveAtlas(image);
    });

    public void RemoveAtlas(Image image) => MainThread.Run(() => image.atlasRegion_?.Atlas?.RemoveAtlas(image));

    /// <summary>Packs an atlas anew, or every one for -1.</summary>
    public void Compaction(int id)
    {
        if (!enable_)
            return;
        MainThread.Run(() =>
        {
            for (int i = 0; i < imageAtlas_.Count; i++)
            {
                if (id == -1 || id == i)
                    imageAtlas_[i]?.Compaction();
            }
        });
    }

    public virtual void Dispose() => MainThread.Run(() =>
    {
        for (int i = imageAtlas_.Count - 1; i >= 0; i--)
            Dispose(i);
    });

    public void Dispose(int id) => MainThread.Run(() =>
    {
        if (id < 0 || id >= imageAtlas_.Count)
            return;
        imageAtlas_[id]?.Dispose();
        imageAtlas_[id] = null;
    });

    /// <summary>For developers: writes every atlas with its layout and the names that found no room to the folder
    /// "atlas".</summary>
    public void SavePng()
    {
        Storage.Delete(ApplicationFiles, "atlas/");
        Storage.Write(ApplicationFiles, false, "atlas/", null);
        foreach (ImageAtlas? atlas in imageAtlas_)
        {
            if (atlas is not { HasRegions: true })
                continue;
            string name = "atlas/" + atlas.GetImage().name_;
            Storage.Write(ApplicationFiles, false, name + ".png", atlas.GetPng());
            Storage.Write(ApplicationFiles, false, name + ".txt", Encoding.UTF8.GetBytes(atlas.GetHint()));
            List<string> refused = atlas.GetRefusedNames();
            if (refused.Count > 0)
                Storage.Write(ApplicationFiles, false, name + "_over.txt", Encoding.UTF8.GetBytes(string.Join('\n', refused)));
        }
    }

    /// <summary>Returns the pictures that found no room.</summary>
    private static List<Image> Insert(int id, IEnumerable<Image?> images)
    {
        var refused = new List<Image>();
        foreach (Image? image in images)
        {
            if (image is not null && image.SetImageAtlasId(id) == Image.Result.Over)
                refused.Add(image);
        }

        return refused;
    }
}
