/*
 * Checks loading that runs beside the frame loop: a whole set on a worker thread, and pictures
 * made by CreateAsyncImage. The test thread plays the main loop by calling Frame until the other
 * side is done, then looks at the result. The loops that wait for a picture or an error stop after
 * 2000 rounds, so a failure ends the test instead of hanging it.
 */
using System.Linq;
using System.Text;
using System.Threading;
using DataBuilder.Pack;
using Tests.frame;
using Xunit;

namespace Tests.media;

public sealed class WorkerLoadingTests : StageTest
{
    [Fact]
    public void LoadsOnAWorkerWhileFramesGoOn()
    {
        var entries = new Dictionary<string, byte[]> { ["picture.png"] = Image.CreateImage(8, 8).GetTexture2D()!.EncodePng() };
        // Thirty entries name one file, and bin leaves the decoding to the first use.
        entries["img.inf"] = Encoding.UTF8.GetBytes(string.Join('\n', Enumerable.Repeat("picture.png,bin", 30)));
        byte[] archive = ArchiveWriter.Write(entries);
        var set = new ResourceManager();
        Exception? failure = null;
        ResourceManager.YieldTime = 0;
        try
        {
            var worker = new Thread(() =>
            {
                // An exception that leaves a thread would end the whole test process, so it is
                // kept and checked on the test thread.
                try
                {
                    set.Load(archive);
                    set.img[29].Use();
                }
                catch (Exception e)
                {
                    failure = e;
                }
            });
            worker.Start();
            // Join waits at most a millisecond at a time, so frames go on for as long as the
            // worker runs.
            while (!worker.Join(1))
                Frame();
            Assert.Null(failure);
            Assert.Equal(100, set.GetProgLevel());
            Assert.NotNull(set.img[29].GetImage());
        }
        finally
        {
            // The setting is static and would otherwise stay at 0 for later tests.
            ResourceManager.YieldTime = 150;
            set.Dispose();
        }
    }

    [Fact]
    public void KeepsAnAsynchronousPictureWhenItsMakerDisposesTheOriginal()
    {
        Image? original = null;
        var image = Image.CreateAsyncImage(() => original = new Image([0x123456], 1, 1));
        // The picture is returned at once and has no size until the maker is done.
        Assert.Equal(0, image.GetWidth());
        for (int i = 0; i < 2000 && image.GetImage() is null; i++)
        {
            Frame();
            Thread.Sleep(1);
        }

        // The maker's own image is separate from the one returned, so disposing it must leave the
        // pixels alone.
        original!.Dispose();
        // Only the colour is compared; the alpha is masked off.
        Assert.Equal(0x123456, image.GetARGBPixel(0, 0) & 0xFFFFFF);
        image.Dispose();
    }

    [Fact]
    public void LeavesAnAsynchronousPictureEmptyWhenItsMakerFails()
    {
        LoggedErrors.Expect("createAsyncImage");
        var image = Image.CreateAsyncImage(static () => throw new System.IO.IOException());
        // A failed maker gives no picture to wait for, so the logged error is the sign that it has
        // run.
        for (int i = 0; i < 2000 && LoggedErrors.SoFar.Length == 0; i++)
        {
            Frame();
            Thread.Sleep(1);
        }

        Assert.NotEmpty(LoggedErrors.SoFar);
        Assert.Null(image.GetImage());
    }
}
