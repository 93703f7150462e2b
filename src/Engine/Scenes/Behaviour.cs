using System.Collections;
using System.Reflection;

namespace Engine.Scenes;

/// <summary>What a scene object carries: a shape, a control, a camera or a behaviour.</summary>
public abstract class Attachment
{
    /// <summary>Set when it is attached, so not yet in the constructor.</summary>
    public SceneObject Owner { get; internal set; } = null!;

    public bool Enabled { get; set; } = true;

    /// <summary>Enabled, on an active object of the scene.</summary>
    public bool IsWorking => Enabled && Owner.IsActiveInScene;

    /// <summary>Called on a fresh copy, whose fields still refer to the objects of its source: it takes its own of those that
    /// must not be shared.</summary>
    protected virtual void OnCopied() { }

    internal Attachment CopyFor(SceneObject owner)
    {
        var copy = (Attachment)MemberwiseClone();
        copy.Owner = owner;
        copy.OnCopied();
        return copy;
    }
}

/// <summary>An attachment that the scene calls at fixed moments, in the order in which behaviours were added. Every call is
/// guarded by itself: a failure is logged and the others go on. All calls come on the main thread.</summary>
public abstract class Behaviour : Attachment
{
    internal bool HasStarted { get; set; }

    /// <summary>Once, while it is being added to an object of the scene.</summary>
    protected internal virtual void OnCreated() { }

    /// <summary>Once, before its first frame or fixed step.</summary>
    protected internal virtual void OnStarted() { }

    /// <summary>At every fixed step of the clock (<see cref="Host.FixedStep"/>).</summary>
    protected internal virtual void OnFixedStep() { }

    protected internal virtual void OnUpdate() { }

    /// <summary>Once a frame, after all updates and routines.</summary>
    protected internal virtual void OnLateUpdate() { }

    protected internal virtual void OnPaused(bool paused) { }

    protected internal virtual void OnFocused(bool focused) { }

    /// <summary>Once, before the program ends; the application has had its turn.</summary>
    protected internal virtual void OnQuitting() { }

    protected internal virtual void OnDestroyed() { }

    /// <summary>Runs work in steps: the first at once, then one a frame, after the updates. A step may yield a
    /// <see cref="TimeSpan"/> to wait that long. The routine ends with a failure, which is logged, and with this behaviour's
    /// object.</summary>
    public void StartRoutine(IEnumerator steps) => Scene.Start(new Routine(this, steps));

    /// <summary>Calls an operation of this behaviour by its name when the routines next run, at the earliest. Calls that are
    /// due in the same frame keep their order.</summary>
    public void CallLater(string operation, float seconds = 0)
    {
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return TimeSpan.FromSeconds(seconds);
            if (!TryCall(operation, []))
                throw new MissingMethodException(GetType().Name, operation);
        }
    }

    /// <summary>False when there is no operation of this name that takes so many values.</summary>
    internal bool TryCall(string operation, object?[] values)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        MethodInfo? method = Array.Find(GetType().GetMethods(Own),
            method => method.Name == operation && method.GetParameters().Length == values.Length);
        if (method is null)
            return false;
        Scene.Guard(this, _ => method.Invoke(this, BindingFlags.DoNotWrapExceptions, null, values, null));
        return true;
    }
}

/// <summary>Work of a behaviour that goes on over several frames.</summary>
internal sealed class Routine(Behaviour behaviour, IEnumerator steps)
{
    private long due_;

    public bool IsOver { get; private set; }

    public void Step()
    {
        IsOver |= behaviour.Owner.IsDestroyed;
        if (IsOver || Host.Clock.Now < due_)
            return;
        try
        {
            IsOver = !steps.MoveNext();
            if (!IsOver && steps.Current is TimeSpan wait)
                due_ = Host.Clock.Now + (long)wait.TotalMilliseconds;
        }
        catch (Exception error)
        {
            IsOver = true;
            Scene.Report(behaviour, error);
        }
    }
}
