namespace Engine;

/// <summary>Fills a render target once a frame, or when asked. It clears depth and stencil, never the colours: the owner draws in
/// the callback and decides what stays.</summary>
public sealed class Camera : IDisposable
{
    private readonly Action rendered_;

    /// <param name="order">Cameras render in ascending order.</param>
    /// <param name="everyFrame">False for a camera that renders only when asked.</param>
    public Camera(float order, Action rendered, bool everyFrame = true)
    {
        Order = order;
        rendered_ = rendered;
        if (everyFrame)
            Host.Add(this);
    }

    public float Order { get; }

    /// <summary>What it fills; nothing while null.</summary>
    public Target? Target { get; set; }

    /// <summary>Renders now. A failure of the owner's drawing reaches the caller.</summary>
    public void Render()
    {
        if (Target is null)
            return;
        Target before = Gpu.CurrentTarget;
        Gpu.SetTarget(Target);
        Gpu.ResetMatrix();
        Gpu.Clear(null, depth: true, stencil: true);
        try
        {
            rendered_();
        }
        finally
        {
            Gpu.SetTarget(before.IsDisposed ? null : before);
        }
    }

    internal void RenderInFrame()
    {
        try
        {
            Render();
        }
        catch (Exception error)
        {
            EngineLog.Error("camera: " + error);
        }
    }

    public void Dispose()
    {
        Target = null;
        Host.Remove(this);
    }
}
