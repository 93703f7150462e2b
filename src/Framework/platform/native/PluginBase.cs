namespace java.native;

/// <summary>Any call or field read on a class or object of the device, made on the main thread while the caller waits. A failure
/// reaches the caller.</summary>
public static class PluginBase
{
    public static void CallStatic(IDeviceObject javaClass, string methodName, params object?[] args) =>
        MainThread.Run(() => javaClass.Call(methodName, args));

    public static void Call(IDeviceObject javaObject, string methodName, params object?[] args) =>
        MainThread.Run(() => javaObject.Call(methodName, args));

    public static T CallStatic<T>(IDeviceObject javaClass, string methodName, params object?[] args) =>
        MainThread.Ask(() => javaClass.Call<T>(methodName, args));

    public static T Call<T>(IDeviceObject javaObject, string methodName, params object?[] args) =>
        MainThread.Ask(() => javaObject.Call<T>(methodName, args));

    public static T GetStatic<T>(IDeviceObject javaClass, string fieldName) => MainThread.Ask(() => javaClass.Get<T>(fieldName));

    public static T Get<T>(IDeviceObject javaObject, string fieldName) => MainThread.Ask(() => javaObject.Get<T>(fieldName));
}
