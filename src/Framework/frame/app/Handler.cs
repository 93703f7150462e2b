using System.Threading;

namespace moriv.vanta.ui;

/// <summary>Posts tasks to the main thread, also at a later time. A thread runs only while such tasks are pending.</summary>
public class Handler
{
    private const long NotSet = long.MaxValue;
    private const long LongestSleep = 1000;

    /// <summary>Guards the list together with the thread's start and end, so that no task is left without a thread.</summary>
    private readonly Lock access_ = new();
    private readonly List<PostData> postQueue_ = [];
    private JThread? thread_;

    public bool Post(ThreadStart start)
    {
        IApplication.GetCurrentApp().RunOnUiThread(start, false);
        return true;
    }

    /// <summary>Posts when the system clock reaches a time.</summary>
    public bool PostAtTime(ThreadStart start, long uptimeMillis) => Add(new PostData(start) { uptimeMillis = uptimeMillis });

    public bool PostDelayed(ThreadStart start, long delayMillis) => Add(new PostData(start) { delayMillis = delayMillis });

    private bool Add(PostData data)
    {
        lock (access_)
        {
            postQueue_.Add(data);
            if (thread_ is null)
            {
                thread_ = new JThread(Run);
                thread_.Start();
            }
        }

        return true;
    }

    private void Run()
    {
        while (true)
        {
            long sleep = LongestSleep;
            lock (access_)
            {
                for (int i = 0; i < postQueue_.Count;)
                {
                    long left = postQueue_[i].TimeLeft(JSystem.CurrentTimeMillis());
                    if (left > 0)
                    {
                        sleep = Math.Min(sleep, left);
                        i++;
                        continue;
                    }

                    Post(postQueue_[i].start);
                    postQueue_.RemoveAt(i);
                }

                if (postQueue_.Count == 0)
                {
                    thread_ = null;
                    return;
                }
            }

            JThread.Sleep(sleep);
        }
    }

    /// <summary>A task with its due time or its delay.</summary>
    private sealed class PostData(ThreadStart start)
    {
        public readonly ThreadStart start = start;
        public long uptimeMillis = NotSet;
        public long delayMillis = NotSet;
        private readonly long beginTime = JSystem.CurrentTimeMillis();

        public long TimeLeft(long now) => uptimeMillis != NotSet ? uptimeMillis - now : delayMillis - (now - beginTime);
    }
}
