using System.Runtime.InteropServices;
using System.Threading;
using SDL;

namespace Engine;

/// <summary>The program cannot run on this machine; the message says why.</summary>
public sealed class HostException(string message) : Exception(message);

/// <summary>How the window is opened. Without a size it is the largest whole enlargement of the view that fits the screen,
/// and on a small screen a wide window.</summary>
public sealed record HostOptions(string Title)
{
    public int Width { get; init; }
    public int Height { get; init; }
    public int MinimumWidth { get; init; } = 240;
    public int MinimumHeight { get; init; } = 329;

    /// <summary>Draws without any display: for tests and measurements.</summary>
    public bool Offscreen { get; init; }

    /// <summary>Sound goes nowhere: scripted runs and tests.</summary>
    public bool Silent { get; init; }
}

/// <summary>The window and its frames. A frame runs in a fixed order: input, fixed steps, updates, late updates, cameras, window
/// cleared, pointer events, drawing, showing, and the wait that fills the frame.</summary>
public static unsafe partial class Host
{
    private const int HiddenFrame = 250;

    private static readonly List<Component> Components = [];
    private static readonly List<Component> Starting = [];
    private static readonly List<Camera> Cameras = [];
    private static SDL_Window* window_;
    private static SDL_GLContextState* context_;
    private static long frameStarted_, lastFixedStep_;
    private static bool focused_, hidden_;
    private static GuiEvent guiEvent_;

    /// <summary>The program's time and waiting; replaced by scripts and tests.</summary>
    public static IClock Clock { get; set; } = new SystemClock();

    /// <summary>Size of the window in pixels.</summary>
    public static int Width { get; private set; }
    public static int Height { get; private set; }

    /// <summary>Milliseconds between two fixed steps.</summary>
    public static int FixedStep { get; set; } = 20;

    /// <summary>Frames a second; the wait at the end of a frame fills it up.</summary>
    public static int FrameRate { get; set; } = 60;

    /// <summary>Length of the last frame.</summary>
    internal static float FrameSeconds { get; private set; } = 0.05f;

    /// <summary>Frames since the window was opened.</summary>
    public static int Frames { get; private set; }

    /// <summary>The program is ending: after the running frame no other follows.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>Asked when the player closes the window, between frames; false keeps it open. Under an open dialog nobody is
    /// asked, so closing it again always ends the program.</summary>
    public static Func<bool> MayClose { get; set; } = static () => true;

    /// <summary>What holds the main thread now, or null.</summary>
    public static IModal? Modal { get; private set; }

    /// <summary>Before each frame's input is read, nested loops included: scripts feed <see cref="Input"/> here.</summary>
    public static event Action? FrameStarting;

    /// <summary>The window's picture is complete and about to be shown.</summary>
    public static event Action? FrameDrawn;

    /// <summary>Opens the window. Throws <see cref="HostException"/> when this machine has no display that serves.</summary>
    public static void Open(HostOptions options)
    {
        if (window_ is not null)
            throw new InvalidOperationException("the window is open");
        Device.KeepFreedMemory();
        SDL3.SDL_SetHint("SDL_TOUCH_MOUSE_EVENTS", "0");
        SDL3.SDL_SetHint("SDL_MOUSE_TOUCH_EVENTS", "0");
        // Else the system writes what an input method has not yet settled, in small letters away from the text box.
        SDL3.SDL_SetHint("SDL_IME_IMPLEMENTED_UI", "composition");
        // Else a closed window is told twice, and the second time would answer a question that the first one led to.
        SDL3.SDL_SetHint("SDL_QUIT_ON_LAST_WINDOW_CLOSE", "0");
        // Windows can't draw without a display, but draws for a hidden window too.
        bool hides = options.Offscreen && OperatingSystem.IsWindows();
        if (options.Offscreen && !hides)
        {
            SDL3.SDL_SetHint("SDL_VIDEO_DRIVER", "offscreen");
            // Mesa's software driver may free a fence while a thread of its own still unlocks it, which ruins the heap of a busy
            // machine. Without threads it cannot.
            SDL3.SDL_setenv_unsafe("LP_NUM_THREADS", "0", 0);
            // Each time it is loaded, Linux's EGL takes one of the process's 1,024 thread keys for good. SDL unloads it with the
            // window, so tests and tools that open one after another would run out of them. What is held here too stays loaded.
            NativeLibrary.TryLoad("libEGL.so.1", out _);
        }

        if (!SDL3.SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            throw new HostException(
                $"No display can be used: {SDL3.SDL_GetError()} (known drivers: {string.Join(", ", Drivers())})");
        }

        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, 1);
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        // The screen only ever gets a finished picture.
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        string driver = SDL3.SDL_GetCurrentVideoDriver() ?? "none";
        (int width, int height) = options.Width > 0 ? (options.Width, options.Height) : FirstSize();
        SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (hides)
            flags |= SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        window_ = SDL3.SDL_CreateWindow(options.Title, width, height, flags);
        if (window_ is null)
            Fail($"The display driver \"{driver}\" opens no window: ");
        context_ = SDL3.SDL_GL_CreateContext(window_);
        if (context_ is null)
            Fail($"The display driver \"{driver}\" offers no OpenGL 3.3: ");
        SDL3.SDL_SetWindowMinimumSize(window_, options.MinimumWidth, options.MinimumHeight);
        SDL3.SDL_GL_SetSwapInterval(0);
        string version;
        try
        {
            version = Gpu.Open(name => SDL3.SDL_GL_GetProcAddress(name));
        }
        catch (HostException)
        {
            Close();
            throw;
        }

        EngineLog.Info($"display {driver}, OpenGL {version}");
        WatchDisplay(driver);
        IsQuitting = hidden_ = focused_ = false;
        Frames = 0;
        UpdateSize();
        Gpu.Clear(unchecked((int)0xFF000000));
        Mixer.Open(options.Title, options.Silent);
        frameStarted_ = lastFixedStep_ = Clock.Now;
    }

    private static IEnumerable<string> Drivers()
    {
        for (int i = 0; i < SDL3.SDL_GetNumVideoDrivers(); i++)
            yield return SDL3.SDL_GetVideoDriver(i) ?? "?";
    }

    private static void Fail(string what)
    {
        string? reason = SDL3.SDL_GetError();
        Close();
        throw new HostException(what + reason);
    }

    /// <summary>The view is 240 x 280 with a bar of 49 below it at the smallest enlargement. Where an upright window could not
    /// even be twice that size, a wide one can, since the game needs only a height of 240 there.</summary>
    private static (int Width, int Height) FirstSize()
    {
        // Room for the frame that the window manager draws.
        const int Frame = 40;
        SDL_Rect bounds;
        if (!SDL3.SDL_GetDisplayUsableBounds(SDL3.SDL_GetPrimaryDisplay(), &bounds))
            return (720, 986);
        int scale = Math.Clamp(Math.Min(bounds.w / 240, (bounds.h - Frame) * 3 / 986), 1, 8);
        if (scale == 1 && bounds.h - Frame >= 2 * 240 && bounds.w > bounds.h)
            return (bounds.w - Frame, bounds.h - Frame);
        return (240 * scale, 986 * scale / 3);
    }

    /// <summary>Adds a component: it is created at once and started before its first frame.</summary>
    public static void Add(Component component)
    {
        Components.Add(component);
        Starting.Add(component);
        Guard(component, static c => c.HostCreated());
    }

    public static void Remove(Component component)
    {
        Components.Remove(component);
        Starting.Remove(component);
    }

    internal static void Add(Camera camera)
    {
        int at = Cameras.FindIndex(other => other.Order > camera.Order);
        Cameras.Insert(at < 0 ? Cameras.Count : at, camera);
    }

    internal static void Remove(Camera camera) => Cameras.Remove(camera);

    /// <summary>The program ends after the running frame.</summary>
    public static void RequestQuit() => IsQuitting = true;

    /// <summary>Frames until the program ends, then its last calls.</summary>
    public static void Run()
    {
        while (!IsQuitting)
            Frame();
        Quit();
    }

    /// <summary>Tells every component that the program ends, and closes the window.</summary>
    public static void Quit()
    {
        TellQuitting();
        Close();
    }

    private static void TellQuitting()
    {
        IsQuitting = true;
        foreach (Component component in Components.ToArray())
            Guard(component, static c => c.HostQuitting());
    }

    /// <summary>Closes the window without a word to the components, and forgets them.</summary>
    public static void Close()
    {
        Scenes.Scene.Clear();
        Mixer.Close();
        Components.Clear();
        Starting.Clear();
        Cameras.Clear();
        Input.Interrupt();
        Gpu.Close();
        if (context_ is not null)
            SDL3.SDL_GL_DestroyContext(context_);
        if (window_ is not null)
            SDL3.SDL_DestroyWindow(window_);
        context_ = null;
        window_ = null;
        SDL3.SDL_Quit();
    }

    /// <summary>Runs one frame.</summary>
    public static void Frame()
    {
        BeginFrame();
        for (int i = 0; i < Starting.Count; i++)
            Guard(Starting[i], static c => c.HostStarted());
        Starting.Clear();

        for (; frameStarted_ - lastFixedStep_ >= FixedStep; lastFixedStep_ += FixedStep)
        {
            // After a long stop one step is enough.
            if (frameStarted_ - lastFixedStep_ > 10 * FixedStep)
                lastFixedStep_ = frameStarted_ - FixedStep;
            ForEach(static c => c.HostFixedStep());
        }

        ForEach(static c => c.HostUpdate());
        ForEach(static c => c.HostLateUpdate());
        if (IsQuitting)
            return;
        if (hidden_)
        {
            // Nobody sees a drawing. The updates go on slowly, since a worker that saves may be waiting for one.
            Thread.Sleep(HiddenFrame);
            return;
        }

        ForEach(static c => c.HostBeforeCameras());
        RenderCameras();
        Gpu.SetTarget(null);
        Gpu.ResetMatrix();
        Gpu.Clear(unchecked((int)0xFF000000), depth: true, stencil: true);
        // One of them may open a dialog, which forgets the others.
        for (int i = 0; i < Input.PointerEvents.Count; i++)
            Gui(Input.PointerEvents[i]);
        Gui(GuiEvent.Repaint);
        EndFrame();
    }

    private static void RenderCameras()
    {
        for (int i = 0; i < Cameras.Count; i++)
            Cameras[i].RenderInFrame();
    }

    private static void Gui(GuiEvent kind)
    {
        guiEvent_ = kind;
        ForEach(static c => c.HostGui(guiEvent_));
    }

    /// <summary>Holds the main thread until the player has answered, drawn over the window as it stands. May be called from
    /// within a frame; meanwhile components only hear of focus and hiding, and draw anew when the window has changed its size.
    /// </summary>
    public static void RunModal(IModal modal)
    {
        Target targetBefore = Gpu.CurrentTarget;
        IModal? modalBefore = Modal;
        var behind = new Target(Width, Height);
        Gpu.Blit(Gpu.Window, behind);
        Modal = modal;
        try
        {
            while (!modal.Finished && !IsQuitting)
            {
                BeginFrame();
                if (hidden_)
                    Thread.Sleep(HiddenFrame);
                modal.Update();
                Gpu.SetTarget(null);
                Gpu.Group(null);
                Gpu.ResetMatrix();
                Gpu.Blit(behind, Gpu.Window);
                if ((behind.Width, behind.Height) != (Width, Height))
                    Redraw(ref behind);
                modal.Draw();
                EndFrame();
            }

            if (!modal.Finished)
                modal.Cancel();
        }
        finally
        {
            Modal = modalBefore;
            // What answered the dialog, or was held below it, means nothing to the game.
            Input.Interrupt();
            Gpu.Blit(behind, Gpu.Window);
            behind.Dispose();
            Gpu.SetTarget(targetBefore.IsDisposed ? null : targetBefore);
            Gpu.ResetMatrix();
            frameStarted_ = Clock.Now;
        }
    }

    private static void Redraw(ref Target behind)
    {
        // The cameras learn of a new size from the first drawing.
        for (int drawing = 0; drawing < 2; drawing++)
        {
            RenderCameras();
            Gpu.SetTarget(null);
            Gpu.ResetMatrix();
            Gpu.Clear(null, depth: true, stencil: true);
            ForEach(static c => c.HostGui(GuiEvent.Repaint));
        }

        Gpu.SetTarget(null);
        Gpu.Group(null);
        Gpu.ResetMatrix();
        behind.Dispose();
        behind = new Target(Width, Height);
        Gpu.Blit(Gpu.Window, behind);
    }

    private static void BeginFrame()
    {
        long now = Clock.Now;
        FrameSeconds = Math.Clamp((now - frameStarted_) / 1000f, 0.001f, 1f);
        frameStarted_ = now;
        Frames++;
        Input.Begin();
        ReadEvents();
        FrameStarting?.Invoke();
    }

    private static void EndFrame()
    {
        Gpu.Flush();
        FrameDrawn?.Invoke();
        if (!Gpu.DropsDraws)
        {
            Gpu.Present(Width, Height);
            SDL3.SDL_GL_SwapWindow(window_);
        }

        GlyphPages.Tidy();
        long left = 1000 / Math.Max(1, FrameRate) - (Clock.Now - frameStarted_);
        if (left > 0)
            Clock.Sleep((int)left);
    }

    private static void ForEach(Action<Component> call)
    {
        for (int i = 0; i < Components.Count; i++)
            Guard(Components[i], call);
    }

    private static void Guard(Component component, Action<Component> call)
    {
        try
        {
            call(component);
        }
        catch (Exception error)
        {
            EngineLog.Error(component.GetType().Name + ": " + error);
        }
    }
}
