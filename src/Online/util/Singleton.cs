namespace online;

/// <summary>Base of a class with one instance, made when it is first asked for. Main thread only.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    private static T? _instance;

    protected Singleton() => Debug.Assert(_instance is null, "Singleton can only has one instance.");

    public static T Instance => _instance ??= new T();

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget() => _instance = null;
}
