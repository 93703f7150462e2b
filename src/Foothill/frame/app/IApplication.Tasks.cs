using System.Threading;

namespace moriv.vanta.ui;

/// <summary>Work handed to the main thread. Tasks run at several places of a frame, never while the queue is locked.</summary>
public abstract partial class IApplication
{
    private readonly List<MethodTask> uiMethodTasks_ = [];
    private readonly object lockUITask_ = new();
    private readonly JThread uiThread_ = JThread.CurrentThread();

    /// <summary>A task with a result.</summary>
    public delegate object? UIMethod();

    /// <summary>True once the awaited condition holds.</summary>
    public delegate bool WaitMethod();

    /// <summary>Whether the caller runs on the main thread.</summary>
    public bool CheckUiThread()
    {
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
            Log.Println("RunOnUiThread:" + start + ":" + e);
            if (wait)
                throw;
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
            // Nobody waits for the outcome of this task.
        }
    }

    private object? Enqueue(MethodTask task, bool wait)
    {
        lock (lockUITask_)
            uiMethodTasks_.Add(task);
        return wait ? task.Await() : null;
    }
}
