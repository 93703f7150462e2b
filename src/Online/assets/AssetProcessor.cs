using Engine.Scenes;

namespace ResAssetBundle;

/// <summary>A request to an <see cref="AssetProcessor{T}"/>.</summary>
public interface IProcessData
{
    /// <summary>Chooses the handler.</summary>
    string Type { get; }

    string LogString { get; }

    /// <summary>The result when there is no handler.</summary>
    EngineObject DefaultReturn { get; }
}

/// <summary>Hands each request to the handler of its type.</summary>
public class AssetProcessor<T> where T : IProcessData
{
    private readonly Dictionary<string, ProcessDelegate> _processDelegates = [];

    public delegate EngineObject ProcessDelegate(T request);

    /// <summary>The first handler of a type stays.</summary>
    public void Register(string type, ProcessDelegate handler) => _processDelegates.TryAdd(type, handler);

    public EngineObject Process(T request) =>
        _processDelegates.TryGetValue(request.Type, out ProcessDelegate? handler) ? handler(request) : request.DefaultReturn;
}
