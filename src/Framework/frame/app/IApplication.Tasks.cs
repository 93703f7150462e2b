using System.Threading;

namespace moriv.vanta.ui;

/// <content>Work for the main thread. Workers queue it; the frame runs it at four places, and also while the main thread waits.
/// Tasks run outside the lock, so they may queue others.</content>
public abstract partial class IApplication
{
    private const int LayoutInterval = 50;

    private readonly Queue<MethodTask> uiMethodTasks_ = [];
    private readonly Queue<MethodTask> updateMethodTasks_ = [];
    private readonly object lockUITask_ = new();

    /// <summary>Wakes the main thread out of <see cref="Rest"/>.</summary>
    private readonly AutoResetEvent taskQueued_ = new(false);

    private JThread uiThread_ = JThread.CurrentThread();
    private volatile JThread? ExecuteAsyncConnectThread_;
    private volatile bool update_;
    private volatile bool isWaiting_;
    private bool refusesTasks_;

    /// <summary>A task with a result.</summary>
    public delegate object? UIMethod();

    /// <summary>True once the awaited condition holds.</summary>
    public delegate bool WaitMethod();

    /// <summary>Keeps the layout of the touch surfaces alive for at least this time.</summary>
    public static void Sleep(int ms)
    {
        long start = JSystem.CurrentTimeMillis();
        for (long now = start; now >= start && now - start <= ms; now = JSystem.CurrentTimeMillis())
        {
            AdjustSurfaceLayout();
            long rest = LayoutInterval - (JSystem.CurrentTimeMillis() - now);
            instance_.Rest(Math.Clamp(rest, 0, LayoutInterval));
        }
    }

    /// <summary>Whether the frame's update is running.</summary>
    internal bool IsUpdating => update_;

    /// <summary>Whether the caller runs on the main thread.</summary>
    public bool CheckUiThread()
    {
        if (!created_)
            Log.Println("アプリケーションの初期化が完了していません。MyConfigでstatic変数の初期値に関数を指定してませんか？");
        return JThread.IsCurrentThread(uiThread_);
    }

    /// <summary>Runs a task on the main thread: at once when called there, else queued. With <paramref name="wait"/> the caller
    /// gets the task's result or its exception; without, null.</summary>
    public object? RunOnUiThread(UIMethod start, bool wait)
    {
        if (!CheckUiThread())
            return Enqueue(new MethodTask(start), wait);
        try
        {
            return start();
        }
        catch (Exception e)
        {
            if (wait)
                throw;
            Log.Error("RunOnUiThread:" + start, e);
            return null;
        }
    }

    /// <inheritdoc cref="RunOnUiThread(UIMethod, bool)"/>
    public void RunOnUiThread(ThreadStart start, bool wait)
    {
        if (!CheckUiThread())
        {
            Enqueue(new MethodTask(start), wait);
            return;
        }

        try
        {
            start();
        }
        catch (Exception) when (!wait)
        {
            // Nobody asked for the outcome.
        }
    }

    /// <summary>Runs a task within the update of a frame: at once and true during an update, else in the next one and false. For
    /// the main thread.</summary>
    public bool RunOnUpdate(ThreadStart start)
    {
        if (update_)
        {
            start();
            return true;
        }

        updateMethodTasks_.Enqueue(new MethodTask(start));
        return false;
    }

    /// <summary>Waits until a condition holds; false when the time is up first. On the main thread, the tasks of workers go on
    /// meanwhile.</summary>
    /// <param name="wait">The condition.</param>
    /// <param name="interval">Milliseconds between two looks at it.</param>
    /// <param name="timeout">Milliseconds to wait at most; 0 or less waits without end.</param>
    public bool Wait(WaitMethod wait, long interval, long timeout)
    {
        bool onMain = CheckUiThread();
        long start = JSystem.CurrentTimeMillis();
        try
        {
            while (!wait())
            {
                if (timeout > 0 && JSystem.CurrentTimeMillis() - start > timeout)
                    return false;
                if (onMain)
                {
                    isWaiting_ = true;
                    ExecuteUIMethods();
                    AdjustSurfaceLayout();
                }

                if (interval > 0)
                    Rest(interval);
            }

            return true;
        }
        finally
        {
            if (onMain)
                isWaiting_ = false;
        }
    }

    /// <summary>Sleeps. What workers ask of the main thread meanwhile is done at once, so that a frame's spare time speeds up
    /// their loading instead of holding it up.</summary>
    public void Rest(long ms)
    {
        if (!CheckUiThread())
        {
            JThread.Sleep(ms);
            return;
        }

        long end = JSystem.CurrentTimeMillis() + ms;
        for (long left = ms; left > 0; left = end - JSystem.CurrentTimeMillis())
        {
            Engine.Host.Clock.Sleep((int)left, taskQueued_);
            ExecuteUIMethods();
        }
    }

    /// <summary>Whether the main thread stands in <see cref="Wait"/>.</summary>
    internal bool IsWaiting() => isWaiting_;

    /// <summary>Completes the service requests that were left open, on a worker.</summary>
    internal void StartAsyncConnectThread()
    {
        var client = MorivBase.GetInstance();
        if (ExecuteAsyncConnectThread_ is not null || !client.login_ || client.GetAsyncConnectNum() <= 0)
            return;
        ExecuteAsyncConnectThread_ = new JThread(() => CompleteConnects(client));
        ExecuteAsyncConnectThread_.Start();
    }

    private void CompleteConnects(MorivBase client)
    {
        using (client.ReadyConnection())
        {
            try
            {
                MorivBase.ExecuteAsyncConnects();
            }
            catch (Exception e)
            {
                // What could not be sent stays queued for the next time.
                Log.Error(e);
            }

            ExecuteAsyncConnectThread_ = null;
        }

        RunOnUiThread(client.Save, true);
    }

    private object? Enqueue(MethodTask task, bool wait)
    {
        lock (lockUITask_)
        {
            if (refusesTasks_)
                task.Fail(new OperationCanceledException("The program is ending."));
            else
                uiMethodTasks_.Enqueue(task);
        }

        taskQueued_.Set();
        return wait ? task.Await() : null;
    }

    private void ExecuteUIMethods()
    {
        while (true)
        {
            MethodTask? task;
            lock (lockUITask_)
            {
                if (!uiMethodTasks_.TryDequeue(out task))
                    return;
            }

            task.Run();
            if (task.error is not null)
                Log.Println("ExecuteUIMethods:" + task + ":" + task.error);
        }
    }

    /// <summary>A failing task ends the update; those behind it stay for the next frame.</summary>
    private void ExecuteUpdateMethods()
    {
        while (updateMethodTasks_.TryDequeue(out MethodTask? task))
        {
            task.Run();
            if (task.error is null)
                continue;
            Log.Println("ExecuteUpdateMethods:" + task + ":" + task.error);
            task.Await();
        }
    }

    /// <summary>Fails all queued and later tasks: no frame follows that could run them, and whoever waits for one would keep
    /// waiting.</summary>
    private void RefuseTasks()
    {
        lock (lockUITask_)
        {
            refusesTasks_ = true;
            while (uiMethodTasks_.TryDequeue(out MethodTask? task))
                task.Fail(new OperationCanceledException("The program is ending."));
        }
    }

    private static void AdjustSurfaceLayout()
    {
        try
        {
            Canvas.GetInstance(false)?.GetSurfaceManager()?.AdjustSurfaceLayout();
        }
        catch (Exception e)
        {
            Log.Error(e);
        }
    }
}
