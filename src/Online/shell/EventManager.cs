namespace online;

/// <summary>One place on the bus.</summary>
public interface ISubscriber
{
    /// <summary>Takes the values of each event; until it is set, events pass by.</summary>
    Action<object?[]>? Handler { set; }

    /// <summary>Takes it off the bus; a second call does nothing.</summary>
    void Unsubscribe();
}

/// <summary>The online edition's event bus. An event's key is its publisher's name, ":" and its own name. Handlers run inside
/// <see cref="Notify"/>, in the order of subscription; the failure of one ends the event and reaches the publisher. Main thread
/// only.</summary>
public static class EventManager
{
    private static readonly Dictionary<string, List<Subscriber>> ms_subscribers = [];

    public static string Key(string publisher, string eventName) => publisher + ":" + eventName;

    public static ISubscriber Subscribe(string key)
    {
        if (!ms_subscribers.TryGetValue(key, out List<Subscriber>? listed))
            ms_subscribers[key] = listed = [];
        listed.Add(new Subscriber(key));
        return listed[^1];
    }

    /// <summary>Who subscribes meanwhile hears the next event; who is taken off before their turn is not called.</summary>
    public static void Notify(string key, params object?[] values)
    {
        if (!ms_subscribers.TryGetValue(key, out List<Subscriber>? listed))
            return;
        foreach (Subscriber subscriber in listed.ToArray())
        {
            if (listed.Contains(subscriber))
                subscriber.Notify(values);
        }
    }

    public static void UnsubscribeAll()
    {
        // An event on its way still looks at its list.
        foreach (List<Subscriber> listed in ms_subscribers.Values)
            listed.Clear();
        ms_subscribers.Clear();
    }

    public class Subscriber(string? key = null) : ISubscriber
    {
        private string? m_subscribeKey = key;

        public Action<object?[]>? Handler { private get; set; }

        public void Notify(object?[] values) => Handler?.Invoke(values);

        public void Unsubscribe()
        {
            if (m_subscribeKey is null || !ms_subscribers.TryGetValue(m_subscribeKey, out List<Subscriber>? listed))
                return;
            listed.Remove(this);
            if (listed.Count == 0)
                ms_subscribers.Remove(m_subscribeKey);
            m_subscribeKey = null;
        }
    }

    public abstract class Publisher
    {
        public abstract string Name { get; }

        public void Notify(string eventName, params object?[] values) => EventManager.Notify(Key(Name, eventName), values);
    }
}
