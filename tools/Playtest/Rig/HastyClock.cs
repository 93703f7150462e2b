using System.Threading;
using Engine;

namespace Playtest;

/// <summary>The hand-driven clock, which can stop giving way to workers once the loader is done. On a busy machine that courtesy
/// costs more than the frame.</summary>
internal sealed class HastyClock(HandClock hand) : IClock
{
    private readonly Thread main_ = Thread.CurrentThread;

    public bool IsHasty { get; set; }

    public long Now => hand.Now;

    public void Sleep(int milliseconds, WaitHandle? wake = null)
    {
        if (IsHasty && Thread.CurrentThread == main_)
            hand.Advance(milliseconds);
        else
            hand.Sleep(milliseconds, wake);
    }
}
