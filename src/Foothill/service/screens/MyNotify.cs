using System.Linq;
using moriv.vanta.system;

namespace system;

/// <summary>The game's notifications: it schedules none, and uses up whatever arrives. Push stays off, since its key comes with an
/// offer wall that a desktop does not have.</summary>
public class MyNotify : NotifyManager
{
    public new static MyNotify GetInstance() => (MyNotify)(instance_ ??= new MyNotify());

    protected override void OnReceiveValue()
    {
        foreach (var index in Enumerable.Range(0, GetValuesNum()).Reverse())
            RemoveValues([index]);
    }
}
