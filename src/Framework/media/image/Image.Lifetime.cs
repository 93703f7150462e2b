using Engine;

namespace moriv.vanta.ui;

/// <summary>How a picture gets its texture, and how it loses it again when it has not been drawn for a while.</summary>
public partial class Image
{
    /// <summary>Pictures whose textures are subject to the limits and to expiry.</summary>
    private static readonly List<Image> sourceImageList_ = [];

    /// <summary>Most pictures and most pixels in the list, and draw passes without use before expiry; below 1 there is no
    /// limit.</summary>
    private static int sourceImageMaxCount_, sourceImageMaxPixels_, sourceImageValidateFrames_;

    public static void SetSourceImageMaxCount(int max) => sourceImageMaxCount_ = max;

    public static void SetSourceImageMaxPixels(int max) => sourceImageMaxPixels_ = max;

    public static void SetSourceImageValidateFrames(int frames) => sourceImageValidateFrames_ = frames;

    /// <summary>What phones do when memory runs out. Here a decode collects what is unused and tries again by itself.</summary>
    public static void SetCopeOutOfMemoryEnable(bool enable)
    {
    }

    /// <inheritdoc cref="SetCopeOutOfMemoryEnable"/>
    public static void CopeOutOfMemory(int tryCount, Exception error)
    {
    }

    /// <inheritdoc cref="SetCopeOutOfMemoryEnable"/>
    public static void DisposeBrightnessImages()
    {
    }

    /// <summary>A blank picture; by default it has no alpha. It never expires unless it is told to.</summary>
    public static Image CreateImage(int width, int height, Format format = Format.Default, Filter filterMode = Filter.Default) =>
        MainThread.Ask(() =>
        {
            var image = new Image();
            image.BecomeBlank(width, height, format, filterMode);
            return image;
        });

    /// <summary>Decodes at once and keeps no bytes: such a picture cannot be decoded again.</summary>
    public static Image Load(byte[] data, Format format = Format.Default, Filter filterMode = Filter.Default) =>
        MainThread.Ask(() =>
        {
            var image = new Image(DecodeWithRetry(data, format, filterMode));
            int alphaType = GetAlphaType(data);
            if (alphaType != -1)
                image.alphaType_ = alphaType;
            return image;
        });

    public static Image Load(InputStream stream, Format format = Format.Default, Filter filterMode = Filter.Default) =>
        Load(StreamUtil.Read(stream), format, filterMode);

    public static Image Load(string path, Format format = Format.Default, Filter filterMode = Filter.Default) =>
        Load(ReadPackaged(path), format, filterMode);

    /// <summary>Decodes the picture when it has bytes or a file, and no texture.</summary>
    public void Use()
    {
        if (image_ is not null || (src_ is null && file_ is null))
            return;
        MainThread.Run(Decode);
    }

    /// <summary>What drawing calls first: never fails, and leaves a picture alone whose pixels lie in an atlas.</summary>
    public void CheckUse()
    {
        if (image_ is not null || atlasRegion_ is { Valid: true })
            return;
        try
        {
            Use();
        }
        catch (Exception e)
        {
            Log.Error("imageCheckUse", e);
        }
    }

    /// <summary>Gives the texture back. A picture with bytes or a file is decoded again when needed.</summary>
    public void Unuse()
    {
        if (image_ is null || !(isCreateImage_ || IsLazy))
            return;
        MainThread.Run(() =>
        {
            Release();
            sourceImageList_.Remove(this);
            if (Config.COUNT_ENABLE)
                Config.createImageArea_ -= width_ * height_;
            LeaveAtlas();
        });
    }

    /// <summary>Destroys the texture; lists and counters stay.</summary>
    public void Release()
    {
        if (image_ is null)
            return;
        MainThread.Run(() =>
        {
            image_?.Dispose();
            image_ = null;
        });
    }

    /// <summary>The end of the picture: it is never decoded again.</summary>
    public void Dispose()
    {
        Unuse();
        sourceImageList_.Remove(this);
        if (image_ is not null && Config.COUNT_ENABLE)
            Config.createImageArea_ -= width_ * height_;
        Release();
        LeaveAtlas();
        images_ = null;
        optimize_ = null;
        src_ = null;
        optSrc_ = null;
        file_ = null;
        paletteFile_ = null;
        foreach (TouchTask task in touchTasks_)
        {
            task.Component.hasCount--;
            if (task.Component.option is { } option)
                option.hasCount--;
        }

        touchTasks_.Clear();
        width_ = 0;
        height_ = 0;
        isDisposed_ = true;
    }

    /// <summary>Lets the picture expire after that many draw passes without use, or never. One that cannot be decoded again is
    /// disposed when it expires.</summary>
    public void SetExpiration(bool yes, int validateFrames)
    {
        if (!IsLazy && !isCreateImage_)
        {
            isForceExpiration_ = true;
            if (!yes)
            {
                sourceImageList_.Remove(this);
            }
            else if (image_ is not null && !sourceImageList_.Contains(this))
            {
                sourceImageList_.Add(this);
                checkCount_ = Config.checkCount_;
            }
        }

        lockExpiration_ = !yes;
        localSourceImageValidateFrames_ = validateFrames;
    }

    public bool IsExpiration() => !lockExpiration_;

    /// <summary>Lets go of what has not been drawn for too long. Called once after every draw pass.</summary>
    public static void UnuseExpirationImages()
    {
        for (int i = sourceImageList_.Count - 1; i >= 0; i--)
        {
            Image image = sourceImageList_[i];
            int frames = image.localSourceImageValidateFrames_;
            if (frames == -1)
                frames = sourceImageValidateFrames_;
            if (frames > 0 && !image.lockExpiration_ && image.Age > frames)
                image.Expire();
        }
    }

    /// <summary>For a program that starts the game anew.</summary>
    internal static void ForgetAll() => sourceImageList_.Clear();

    /// <summary>Moves the picture into an atlas, out of any other; -1 only takes it out.</summary>
    public Result SetImageAtlasId(int id)
    {
        if (!atlasMan_!.enable_)
            return Result.Failure;
        CheckUse();
        atlasMan_.AtlasToImage(this);
        imageAtlasId_ = id;
        if (id == -1)
            return Result.Success;
        return image_ is null ? Result.Failure : atlasMan_.ImageToAtlas(id, this);
    }

    /// <summary>Can be decoded again.</summary>
    private bool IsLazy => src_ is not null || file_ is not null;

    private int Age => Config.checkCount_ - checkCount_;

    private void Decode()
    {
        if (image_ is not null)
            return;

        byte[]? data = src_ ?? ReadEntry(file_, paletteFile_);
        if (data is null)
        {
            Log.Info("Image.use() 失敗 [" + name_ + "]" + (file_ is null ? "" : " file=" + file_));
            return;
        }

        byte[]? optimisation = optSrc_ ?? ReadOptimisation();
        image_ = DecodeWithRetry(data, Format.Default, Filter.Default);
        if (optimisation is not null)
            LoadOptimize(optimisation, null);
        if (alphaType_ == -1)
            alphaType_ = GetAlphaType(data);

        width_ = image_.Width;
        height_ = image_.Height;
        checkCount_ = Config.checkCount_;
        sourceImageList_.Add(this);
        if (Config.COUNT_ENABLE)
            Config.createImageArea_ += width_ * height_;
        EvictOverLimit();
        if (imageAtlasId_ != -1 && atlasMan_!.enable_)
            atlasMan_.ImageToAtlas(imageAtlasId_, this);
    }

    private byte[]? ReadEntry(string? file, string? paletteFile)
    {
        if (file is null)
            return null;
        if (rsId_ == -1)
            return OverwritePaletteData(ReadPackaged(file), paletteFile is null ? null : ReadPackaged(paletteFile));
        JarInflater jar = ResourceManager.OpenJarCache(rsId_, rcId_);
        return OverwritePaletteData(jar.GetData(file), paletteFile is null ? null : jar.GetData(paletteFile));
    }

    private byte[]? ReadOptimisation()
    {
        if (file_ is null || optimize_ is not null)
            return null;
        string file = GetOptionFile(file_)!;
        if (rsId_ == -1)
            return Storage.Exists(PackagedData, file) ? ReadPackaged(file) : null;
        JarInflater jar = ResourceManager.OpenJarCache(rsId_, rcId_);
        return jar.Exist(file) ? jar.GetData(file) : null;
    }

    private void BecomeBlank(int width, int height, Format format, Filter filterMode)
    {
        if (format == Format.Default)
            format = Format.RGB24;
        image_ = NewTexture(width, height, format, filterMode);
        width_ = width;
        height_ = height;
        if (Config.COUNT_ENABLE)
            Config.createImageArea_ += width * height;
        isCreateImage_ = true;
        lockExpiration_ = true;
        checkCount_ = Config.checkCount_;
        sourceImageList_.Add(this);
    }

    private static void EvictOverLimit()
    {
        while (sourceImageList_.Count >= 2 && IsOverLimit())
        {
            Image oldest = ChooseForEviction();
            if (Config.USE_UNUSE_CHECK && oldest.checkCount_ + 1 == Config.checkCount_)
                Log.Info("[" + oldest.name_ + "] use-unuse");
            oldest.Expire();
            sourceImageList_.Remove(oldest);
        }
    }

    private static bool IsOverLimit()
    {
        if (sourceImageMaxCount_ >= 1 && sourceImageList_.Count > sourceImageMaxCount_)
            return true;
        if (sourceImageMaxPixels_ < 1)
            return false;
        long pixels = 0;
        foreach (Image image in sourceImageList_)
        {
            if (image.image_ is not null)
                pixels += image.width_ * image.height_;
        }

        return pixels > sourceImageMaxPixels_;
    }

    /// <summary>The picture unused for longest, the smaller one first; never the last one, which was just decoded.</summary>
    private static Image ChooseForEviction()
    {
        Image chosen = sourceImageList_[0];
        long best = long.MinValue;
        for (int i = 0; i < sourceImageList_.Count - 1; i++)
        {
            Image image = sourceImageList_[i];
            long score = image.Age * 1000L - image.width_ * image.height_ / 100;
            if (score <= best)
                continue;
            best = score;
            chosen = image;
        }

        return chosen;
    }

    private void Expire()
    {
        if (isCreateImage_ || isForceExpiration_)
            Dispose();
        else
            Unuse();
    }

    private void LeaveAtlas()
    {
        if (imageAtlasId_ != -1 && atlasMan_!.enable_)
            atlasMan_.RemoveAtlas(this);
    }

    /// <summary>When memory runs out, unused textures may still wait for the collector: one more try after it has run.</summary>
    private static Texture DecodeWithRetry(byte[] data, Format format, Filter filter)
    {
        try
        {
            return DecodeByteArray(data, format, filter);
        }
        catch (OutOfMemoryException)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            return DecodeByteArray(data, format, filter);
        }
    }
}
