using System.Linq;

namespace Engine.Scenes;

/// <summary>The tree of scene objects and the frames of their behaviours. The host drives it after the components that were there
/// before the first behaviour; without a window the steps can be called by hand. It draws nothing. Main thread only.</summary>
public static class Scene
{
    private static readonly List<Behaviour> Behaviours = [];
    private static readonly List<Routine> Routines = [];
    private static readonly List<SceneObject> Doomed = [];
    private static Driver? driver_;
    private static long? began_;

    internal static List<SceneObject> Roots { get; } = [];

    /// <summary>Seconds since the scene was first asked for the time.</summary>
    public static float RealTime => (Host.Clock.Now - (began_ ??= Host.Clock.Now)) / 1000f;

    /// <summary><see cref="RealTime"/> when the running frame began.</summary>
    public static float FrameStart { get; private set; }

    /// <summary>Seconds between the last frame and this one.</summary>
    public static float FrameSeconds { get; private set; }

    /// <summary>Chance for behaviours; whoever wants other numbers seeds a new one.</summary>
    public static Random Random { get; set; } = new(0);

    /// <summary>How fine a device was asked to draw, from 0 for the finest on. It is only kept: boxes look the same at each.
    /// </summary>
    public static int QualityLevel { get; set; }

    /// <summary>The first active object of a name, or what a path leads to from there ("Window/Camera").</summary>
    public static SceneObject? Find(string path)
    {
        string[] names = path.Split('/', 2);
        return Roots.SelectMany(root => root.Tree())
            .Where(node => node.Name == names[0])
            .Select(node => names.Length == 1 ? node : node.Find(names[1]))
            .FirstOrDefault(node => node is { IsActiveInScene: true });
    }

    /// <summary>Every working attachment of a class, in the order of the tree.</summary>
    public static IEnumerable<T> All<T>() where T : Attachment =>
        Roots.SelectMany(root => root.GetInTree<T>()).Where(attachment => attachment.IsWorking);

    /// <summary>Every collider that a ray enters, in the order of the tree.</summary>
    public static IEnumerable<RayHit> CastAll(Ray ray)
    {
        foreach (BoxCollider collider in All<BoxCollider>())
        {
            if (collider.Hit(ray) is { } distance)
                yield return new RayHit(collider, distance);
        }
    }

    /// <summary>The nearest collider that a ray enters.</summary>
    public static RayHit? Cast(Ray ray) => CastAll(ray).MinBy(hit => hit.Distance);

    public static void FixedStep() => ForStarted(static behaviour => behaviour.OnFixedStep());

    /// <summary>The updates, then the routines; one that began in these updates has had its step.</summary>
    public static void Update()
    {
        float now = RealTime;
        (FrameSeconds, FrameStart) = (now - FrameStart, now);
        int older = Routines.Count;
        ForStarted(static behaviour => behaviour.OnUpdate());
        for (int i = 0; i < older && i < Routines.Count; i++)
            Routines[i].Step();
        Routines.RemoveAll(static routine => routine.IsOver);
    }

    /// <summary>The late updates, then the end of what was destroyed in this frame.</summary>
    public static void LateUpdate()
    {
        ForStarted(static behaviour => behaviour.OnLateUpdate());
        for (int i = 0; i < Doomed.Count; i++)
            Doomed[i].DestroyNow();
        Doomed.Clear();
        Behaviours.RemoveAll(static behaviour => behaviour.Owner.IsDestroyed);
    }

    public static void Pause(bool paused) => ForStarted(behaviour => behaviour.OnPaused(paused));

    public static void Focus(bool focused) => ForStarted(behaviour => behaviour.OnFocused(focused));

    /// <summary>Tells the behaviours that have started, also those that rest at present.</summary>
    public static void Quit()
    {
        foreach (Behaviour behaviour in Behaviours.FindAll(behaviour => behaviour.HasStarted && !behaviour.Owner.IsDestroyed))
            Guard(behaviour, static behaviour => behaviour.OnQuitting());
    }

    /// <summary>Makes room for another scene: destroys all but what survives a change.</summary>
    public static void Unload()
    {
        foreach (SceneObject root in Roots.FindAll(root => !root.SurvivesSceneChange))
            root.DestroyNow();
    }

    /// <summary>Destroys everything; the time begins anew.</summary>
    public static void Clear()
    {
        foreach (SceneObject root in Roots.ToArray())
            root.DestroyNow();
        Behaviours.Clear();
        Routines.Clear();
        Doomed.Clear();
        if (driver_ is not null)
            Host.Remove(driver_);
        (driver_, began_, FrameStart, FrameSeconds) = (null, null, 0, 0);
    }

    internal static void Enter(Behaviour behaviour)
    {
        Drive();
        behaviour.HasStarted = false;
        Behaviours.Add(behaviour);
        Guard(behaviour, static behaviour => behaviour.OnCreated());
    }

    /// <summary>It stays listed until the frame ends, so that no walk through the list skips another one.</summary>
    internal static void Leave(Behaviour behaviour)
    {
        if (!behaviour.Owner.IsTemplate)
            Guard(behaviour, static behaviour => behaviour.OnDestroyed());
    }

    internal static void Start(Routine routine)
    {
        Routines.Add(routine);
        routine.Step();
    }

    internal static void DestroyLater(SceneObject node)
    {
        Drive();
        Doomed.Add(node);
    }

    internal static void Guard(Behaviour behaviour, Action<Behaviour> call)
    {
        try
        {
            call(behaviour);
        }
        catch (Exception error)
        {
            Report(behaviour, error);
        }
    }

    internal static void Report(Behaviour behaviour, Exception error) => EngineLog.Error(behaviour.GetType().Name + ": " + error);

    private static void Drive()
    {
        began_ ??= Host.Clock.Now;
        if (driver_ is null)
            Host.Add(driver_ = new Driver());
    }

    /// <summary>All new behaviours start before any of them gets the call; one that the call itself adds waits for the next.
    /// </summary>
    private static void ForStarted(Action<Behaviour> call)
    {
        for (int i = 0; i < Behaviours.Count; i++)
        {
            if (Behaviours[i].HasStarted || !Behaviours[i].IsWorking)
                continue;
            Behaviours[i].HasStarted = true;
            Guard(Behaviours[i], static behaviour => behaviour.OnStarted());
        }

        for (int i = 0; i < Behaviours.Count; i++)
        {
            if (Behaviours[i] is { HasStarted: true, IsWorking: true })
                Guard(Behaviours[i], call);
        }
    }

    private sealed class Driver : Component
    {
        protected internal override void HostFixedStep() => FixedStep();
        protected internal override void HostUpdate() => Update();
        protected internal override void HostLateUpdate() => LateUpdate();
        protected internal override void HostPaused(bool paused) => Pause(paused);
        protected internal override void HostFocused(bool focused) => Focus(focused);
        protected internal override void HostQuitting() => Quit();
    }
}
