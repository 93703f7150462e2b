using System.Runtime.CompilerServices;
using System.Threading;

namespace java.lang;

/// <summary>The body of a thread.</summary>
public interface JRunnable
{
    void Run();
}

/// <summary>A wrapper over a platform thread. Two wrappers are equal when they stand for the same platform thread.
/// Threads made here never keep the process alive.</summary>
public class JThread
{
    // Codes, not an ordered scale.
    public const int MAX_PRIORITY = 1;
    public const int MIN_PRIORITY = 2;
    public const int NORM_PRIORITY = 0;

    /// <summary>From this many known threads on, the registry drops those that are not running.</summary>
    private const int PruneCount = 7;

    private static readonly List<JThread> threadBuffer_ = [];

    private readonly Thread? thread_;
    private int priority_;

    /// <summary>A wrapper without a thread.</summary>
    public JThread()
    {
    }

    public JThread(JRunnable target)
        : this(target.Run)
    {
    }

    public JThread(ThreadStart start)
        : this(new Thread(() => Run(start)) { IsBackground = true })
    {
    }

    private JThread(Thread thread) => thread_ = thread;

    public void Start() => thread_?.Start();

    /// <summary>Wakes the thread out of a sleep or wait with an interruption error, now or when it next blocks.</summary>
    public void Interrupt() => thread_?.Interrupt();

    public int GetPriority() => priority_;

    public void SetPriority(int newPriority)
    {
        priority_ = newPriority;
        if (thread_ is null)
            return;
        switch (newPriority)
        {
            case NORM_PRIORITY: thread_.Priority = ThreadPriority.Normal; break;
            case MAX_PRIORITY: thread_.Priority = ThreadPriority.Highest; break;
            case MIN_PRIORITY: thread_.Priority = ThreadPriority.Lowest; break;
        }
    }

    /// <summary>Blocks the caller; only the low 32 bits of the count are used, and 0 gives up the time slice.</summary>
    public static void Sleep(long millis)
    {
        int count = unchecked((int)millis);
        ArgumentOutOfRangeException.ThrowIfNegative(count, nameof(millis));
        Engine.Host.Clock.Sleep(count);
    }

    public static void Yield() => Sleep(0);

    /// <summary>The calling thread's wrapper, the same one until the registry drops it.</summary>
    public static JThread CurrentThread()
    {
        Thread current = Thread.CurrentThread;
        lock (threadBuffer_)
        {
            foreach (JThread known in threadBuffer_)
            {
                if (known.thread_ == current)
                    return known;
            }

            if (threadBuffer_.Count >= PruneCount)
                threadBuffer_.RemoveAll(known => !IsRunning(known.thread_!));
            var wrapper = new JThread(current);
            threadBuffer_.Add(wrapper);
            return wrapper;
        }
    }

    public static bool IsCurrentThread(JThread? thread) => thread is not null && thread.thread_ == Thread.CurrentThread;

    public override bool Equals(object? obj) => obj switch
    {
        JThread other => other.thread_ == thread_,
        Thread thread => thread == thread_,
        _ => false,
    };

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    public static bool operator ==(JThread? obj1, JThread? obj2) => obj1?.Equals(obj2) ?? obj2 is null;

    public static bool operator !=(JThread? obj1, JThread? obj2) => !(obj1 == obj2);

    private static void Run(ThreadStart body)
    {
        try
        {
            body();
        }
        catch (Exception) when (Engine.Host.IsQuitting)
        {
            // The main thread has stopped serving workers; one that still asked must not turn a clean end into a crash.
        }
    }

    private static bool IsRunning(Thread thread) => (thread.ThreadState & ~ThreadState.Background) == ThreadState.Running;
}
