namespace online;

/// <summary>A piece of the online edition with a life-cycle of its own.</summary>
public abstract class SystemModule
{
    /// <summary>False when it cannot work.</summary>
    public abstract bool Initialize();

    public abstract void Dispose();

    public abstract void Run(object? startInfo);

    /// <summary>Once a frame.</summary>
    public abstract void Update();

    public abstract void Draw();
}
