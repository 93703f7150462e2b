using Engine;
using Engine.Scenes;

namespace Tests.Engine;

/// <summary>Base of tests that step an empty scene by hand, without a window, and hear what is logged.</summary>
public abstract class SceneTest : IDisposable
{
    private readonly List<string> logged_ = [];

    protected SceneTest()
    {
        Host.Clock = Clock;
        Scene.Clear();
        EngineLog.Written += Hear;
    }

    protected HandClock Clock { get; } = new();

    public virtual void Dispose()
    {
        EngineLog.Written -= Hear;
        Scene.Clear();
        Host.Clock = new SystemClock();
        GC.SuppressFinalize(this);
    }

    protected void Frames(int count = 1, int milliseconds = 50)
    {
        for (int i = 0; i < count; i++)
        {
            Clock.Advance(milliseconds);
            Scene.Update();
            Scene.LateUpdate();
        }
    }

    /// <summary>The warnings and errors since the last call, each as its kind, a colon and its text.</summary>
    protected string[] TakeLog()
    {
        lock (logged_)
        {
            string[] lines = [.. logged_];
            logged_.Clear();
            return lines;
        }
    }

    private void Hear(string text, string kind)
    {
        if (kind == "Log")
            return;
        lock (logged_)
            logged_.Add(kind + ":" + text);
    }
}
