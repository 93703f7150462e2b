namespace java.native;

/// <summary>Any call or field read on a class or object of the device, made on the main thread while the caller waits. A failure
/// reaches the caller.</summary>
public static class PluginBase
{
    public static void CallStatic(IDeviceObject javaClass, string methodName, params object?[] args) =>
        IApplication.GetCurrentApp().RunOnUiThread(() => javaClass.Call(methodName, args), true);

    public static void Call(IDeviceObject javaObject, string methodName, params object?[] args) =>
        IApplication.GetCurrentApp().RunOnUiThread(() => javaObject.Call(methodName, args), true);

    public static T CallStatic<T>(IDeviceObject javaClass, string methodName, params object?[] args) =>
        Ask(() => javaClass.Call<T>(methodName, args));

    public static T Call<T>(IDeviceObject javaObject, string methodName, params object?[] args) =>
        Ask(() => javaObject.Call<T>(methodName, args));

    public static T GetStatic<T>(IDeviceObject javaClass, string fieldName) => Ask(() => javaClass.Get<T>(fieldName));

    public static T Get<T>(IDeviceObject javaObject, string fieldName) => Ask(() => javaObject.Get<T>(fieldName));

    private static T Ask<T>(Func<T> question) =>
        (T)IApplication.GetCurrentApp().RunOnUiThread(() => (object?)question(), true)!;
}
