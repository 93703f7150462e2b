using StringUtil = moriv.vanta.native.util.StringUtil;

namespace Tests.platform;

/// <summary>A device that notes every call and answers what the test tells it to; it keeps preferences like a real one.
/// </summary>
public sealed class DeviceRecorder : IDeviceBridge
{
    public List<string> Calls { get; } = [];
    public Dictionary<string, object?> Answers { get; } = [];
    public SortedDictionary<string, byte[]> Preferences { get; } = [];

    /// <summary>Puts this device behind the bridge until the result is disposed.</summary>
    public IDisposable Open()
    {
        IDeviceBridge before = IDeviceBridge.Current;
        IDeviceBridge.Current = this;
        MorivPlugin.Forget();
        MorivPlugin.Init(0, false);
        Calls.Clear();
        return new Closing(() =>
        {
            IDeviceBridge.Current = before;
            MorivPlugin.Forget();
            // Or the next test that asks for the locale would get this recorder's empty answer.
            JavaPlugin.Init();
        });
    }

    public IDeviceObject OpenClass(string className) => new Recorded(this, className[(className.LastIndexOf('.') + 1)..]);

    public IDeviceObject Create(string className, params object?[] args)
    {
        Calls.Add($"new {className}({string.Join(", ", args)})");
        return OpenClass(className);
    }

    private object? Answer(string name, object?[] args)
    {
        switch (name)
        {
            case "getPreferenceKeys": return StringUtil.GetString([.. Preferences.Keys]);
            case "existPreference": return Preferences.ContainsKey((string)args[0]!);
            case "getPreference": return Preferences[(string)args[0]!];
            case "putPreference": return Preferences[(string)args[0]!] = (byte[])args[1]!;
            case "removePreference": return Preferences.Remove((string)args[0]!);
        }

        object? answer = Answers.GetValueOrDefault(name);
        return answer is Exception failure ? throw failure : answer;
    }

    private sealed class Recorded(DeviceRecorder device, string name) : IDeviceObject
    {
        public void Call(string methodName, params object?[] args) => Note(methodName, args);

        public T Call<T>(string methodName, params object?[] args) => Typed<T>(Note(methodName, args));

        public T Get<T>(string fieldName) => Typed<T>(device.Answer(fieldName, []));

        public void Dispose()
        {
        }

        private object? Note(string method, object?[] args)
        {
            device.Calls.Add($"{name}.{method}({string.Join(", ", args)})");
            return device.Answer(method, args);
        }

        /// <summary>An object nobody prepared is recorded like the one it came from.</summary>
        private T Typed<T>(object? answer) => answer is null && typeof(T) == typeof(IDeviceObject)
            ? (T)device.OpenClass(name)
            : answer is null ? default! : (T)answer;
    }

    private sealed class Closing(Action close) : IDisposable
    {
        public void Dispose() => close();
    }
}
