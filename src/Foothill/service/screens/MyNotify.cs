using System.Linq;
using system.tapjoy.ui;

namespace system;

/// <summary>The game's notifications: it schedules none, and uses up whatever arrives. Push needs the key that comes with the
/// offer service.</summary>
public class MyNotify : NotifyManager
{
    public MyNotify() => SetPushEnable(!string.IsNullOrWhiteSpace(IOfferSdk.Find()?.PushKey));

    public static new MyNotify GetInstance() => (MyNotify)(instance_ ??= new MyNotify());

    protected override void OnReceiveValue()
    {
        foreach (int index in Enumerable.Range(0, GetValuesNum()).Reverse())
            RemoveValues([index]);
    }
}
