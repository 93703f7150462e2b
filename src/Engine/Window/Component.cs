namespace Engine;

/// <summary>A part of the program that the host calls at fixed moments. Every call is guarded by itself: a failure is logged and
/// the other components go on. All calls come on the main thread.</summary>
public abstract class Component
{
    /// <summary>Once, when the component is added.</summary>
    protected internal virtual void HostCreated() { }

    /// <summary>Once, before the component's first frame.</summary>
    protected internal virtual void HostStarted() { }

    /// <summary>At every fixed step of the clock (<see cref="Host.FixedStep"/>), before the frame's update.</summary>
    protected internal virtual void HostFixedStep() { }

    /// <summary>Once a frame.</summary>
    protected internal virtual void HostUpdate() { }

    /// <summary>Once a frame, after every component's update.</summary>
    protected internal virtual void HostLateUpdate() { }

    /// <summary>Once a frame, before the cameras render.</summary>
    protected internal virtual void HostBeforeCameras() { }

    /// <summary>Once for each pointer press, drag and release of the frame, then exactly once to draw the window. Also to draw it
    /// under a dialog, for each new size that it takes there.</summary>
    protected internal virtual void HostGui(GuiEvent kind) { }

    /// <summary>The window was hidden (true) or shown again (false).</summary>
    protected internal virtual void HostPaused(bool paused) { }

    /// <summary>The window gained or lost the focus; only changes are told.</summary>
    protected internal virtual void HostFocused(bool focused) { }

    /// <summary>Once, before the program ends.</summary>
    protected internal virtual void HostQuitting() { }
}

/// <summary>What a GUI call is for.</summary>
public enum GuiEvent
{
    PointerDown,
    PointerDrag,
    PointerUp,
    Repaint,
}
