namespace moriv.vanta.native.desktop;

/// <summary>A class or object of the desktop device, written as a table of its operations and fields.</summary>
internal sealed class DeviceClass(string name) : IDeviceObject
{
    public Dictionary<string, Func<object?[], object?>> Operations { get; init; } = [];
    public Dictionary<string, Func<object?>> Fields { get; init; } = [];

    public void Call(string methodName, params object?[] args) => Invoke(methodName, args);

    public T Call<T>(string methodName, params object?[] args) => (T)Invoke(methodName, args)!;

    public T Get<T>(string fieldName) => Fields.TryGetValue(fieldName, out Func<object?>? field)
        ? (T)field()!
        : throw new MissingFieldException(name, fieldName);

    public void Dispose()
    {
    }

    private object? Invoke(string method, object?[] args) =>
        Operations.TryGetValue(method, out Func<object?[], object?>? operation)
            ? operation(args)
            : throw new MissingMethodException(name, method);
}
