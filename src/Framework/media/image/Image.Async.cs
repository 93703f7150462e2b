using System.Threading;

namespace moriv.vanta.ui;

/// <summary>Pictures made in the background: the main thread gives them about 10 ms of each frame.</summary>
public partial class Image
{
    private const int FirstWait = 50, Wait = 10, BudgetPerFrame = 10;

    /// <summary>Milliseconds of the main thread that asynchronous creations took in this frame; the application sets it
    /// back.</summary>
    public static long asyncImageTime_;

    private static readonly object asyncImageLock_ = new();

    /// <summary>Returns an empty picture at once, which a worker fills later with the one that <paramref name="method"/>
    /// makes. It stays empty when that fails.</summary>
    public static Image CreateAsyncImage(CreateAsyncMethod method)
    {
        var placeholder = new Image();
        new JThread(() =>
        {
            JThread.Sleep(FirstWait);
            while (Interlocked.Read(ref asyncImageTime_) >= BudgetPerFrame)
                JThread.Sleep(Wait);
            lock (asyncImageLock_)
            {
                long begin = JSystem.CurrentTimeMillis();
                try
                {
                    MainThread.Run(() => placeholder.TakeOver(method()));
                }
                catch (Exception e) when (!Engine.Host.IsQuitting)
                {
                    Log.Error("createAsyncImage", e);
                }

                long elapsed = JSystem.CurrentTimeMillis() - begin;
                if (elapsed > 0)
                    Interlocked.Add(ref asyncImageTime_, elapsed);
            }
        }).Start();
        return placeholder;
    }

    /// <summary>Becomes the other picture, which loses its texture and its place in the list: disposing it later must not
    /// destroy what is shown.</summary>
    private void TakeOver(Image other)
    {
        name_ = other.name_;
        width_ = other.width_;
        height_ = other.height_;
        format_ = other.format_;
        filter_ = other.filter_;
        requestFormat_ = other.requestFormat_;
        requestFilter_ = other.requestFilter_;
        src_ = other.src_;
        optSrc_ = other.optSrc_;
        file_ = other.file_;
        paletteFile_ = other.paletteFile_;
        rsId_ = other.rsId_;
        rcId_ = other.rcId_;
        useBin_ = other.useBin_;
        lockExpiration_ = other.lockExpiration_;
        standardWidth_ = other.standardWidth_;
        standardHeight_ = other.standardHeight_;
        optimize_ = other.optimize_;
        optimizeEx_ = other.optimizeEx_;
        optimizeAccess_ = other.optimizeAccess_;
        optimizeAccessL_ = other.optimizeAccessL_;
        optimizeWidthNum_ = other.optimizeWidthNum_;
        optimizeHeightNum_ = other.optimizeHeightNum_;
        optimizePass_ = other.optimizePass_;
        optimizeSeb_ = other.optimizeSeb_;
        optimizeSebEx_ = other.optimizeSebEx_;
        images_ = other.images_;
        optimizeBlockWidth_ = other.optimizeBlockWidth_;
        optimizeBlockHeight_ = other.optimizeBlockHeight_;
        checkCount_ = other.checkCount_;
        transparentColor_ = other.transparentColor_;
        isDisposed_ = other.isDisposed_;
        isCreateImage_ = other.isCreateImage_;
        isForceExpiration_ = other.isForceExpiration_;
        alpha_ = other.alpha_;
        alphaType_ = other.alphaType_;
        renderQueue_ = other.renderQueue_;
        imageAtlasId_ = other.imageAtlasId_;
        if (sourceImageList_.Remove(other))
            sourceImageList_.Add(this);
        image_ = other.image_;
        other.image_ = null;
    }
}
