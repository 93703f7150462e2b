using Engine.Scenes;

namespace online;

/// <summary>Calls back after a wait, rests, and waits again: a number of times or for ever. Its owner steps it once a frame.
/// Callbacks must not add or remove events of the same manager.</summary>
public class RepeateEventManager
{
    private readonly OrderedDictionary<int, EventArgs> _mEventArgsList = [];
    private readonly List<int> _mEventRemoveArgsList = [];

    /// <summary>The last number handed out.</summary>
    private int MaxNum;

    public delegate void VoidEventDelegate(string data);

    public enum EventArgsType { AwaysRepeat, TimesRepeat }

    /// <summary>An event that fires once; answers its number.</summary>
    public int Add(float limitTime, VoidEventDelegate callback, string data) =>
        Add(0, limitTime, EventArgsType.TimesRepeat, 1, callback, data);

    /// <inheritdoc cref="Add(int, float, EventArgsType, float, float, VoidEventDelegate, string)"/>
    public int Add(int id, float limitTime, EventArgsType type, float times, VoidEventDelegate callback, string data) =>
        Add(id, limitTime, type, times, 0, callback, data);

    /// <summary>Answers the event's number, which is the manager's choice whatever <paramref name="id"/> says.</summary>
    public int Add(int id, float limitTime, EventArgsType type, float times, float rest, VoidEventDelegate callback, string data)
    {
        MaxNum++;
        _mEventArgsList.Add(MaxNum, new EventArgs(MaxNum, limitTime, data, callback, type, times, rest));
        return MaxNum;
    }

    public void Remove(int id) => _mEventArgsList.Remove(id);

    public void DoUpdate()
    {
        foreach (EventArgs entry in _mEventArgsList.Values)
            Step(entry);
        foreach (int id in _mEventRemoveArgsList)
            Remove(id);
        _mEventRemoveArgsList.Clear();
    }

    public void DoDestroy() => _mEventArgsList.Clear();

    private void Step(EventArgs entry)
    {
        entry.CurrTime += Scene.FrameSeconds;
        if (entry.CurrTime < (entry.IsEnabled ? entry.BeforeNextTime : entry.LimitTime))
            return;
        (entry.IsEnabled, entry.CurrTime) = (!entry.IsEnabled, 0);
        if (!entry.IsEnabled)
            return;
        entry.MDelegate(entry.MEventData);
        entry.CurrTimeNum++;
        if (entry.ArgsType == EventArgsType.TimesRepeat && entry.CurrTimeNum >= entry.TimesLeftNum)
            _mEventRemoveArgsList.Add(entry.ID);
    }

    /// <summary>One event; times are seconds.</summary>
    public class EventArgs(int id, float limitTime, string data, VoidEventDelegate callback,
        EventArgsType type = EventArgsType.TimesRepeat, float times = 1, float rest = 0)
    {
        public int ID = id;
        public EventArgsType ArgsType = type;
        public string? Name;

        /// <summary>The wait before each firing.</summary>
        public float LimitTime = limitTime;

        /// <summary>How often it fires in all.</summary>
        public float TimesLeftNum = times;

        public string MEventData = data;
        public VoidEventDelegate MDelegate = callback;

        /// <summary>The rest after each firing; it lasts a frame at least.</summary>
        public float BeforeNextTime = rest;

        /// <summary>Time spent in the running wait or rest.</summary>
        public float CurrTime;

        /// <summary>It has fired and is resting.</summary>
        public bool IsEnabled;

        /// <summary>How often it has fired.</summary>
        public int CurrTimeNum;
    }
}
