/*
 * Answers lookups over two kinds of state that the dispatch keeps: the queue of undelivered events
 * and the two lists of touched areas. Event lookups by id, key or flag all end in NextEvent, which
 * reads touchEvents_ without removing anything. DoEnd takes an event off that queue before handing
 * it to OnTouchEvent, so a handler finds only the events after its own. Touch checks scan
 * lastTouchList_ or startTouchList_, which FollowPointer updates before delivery and empties on a
 * release, so they already answer false inside a click or up handler.
 */
namespace moriv.vanta.surface;

/// <content>Questions that forms ask while they draw or handle events. The event queries look ahead: they see the
/// events of the running dispatch that were not delivered yet.</content>
public abstract partial class SurfaceBase
{
    /// <summary>Matches every event type.</summary>
    private const int AnyType = -1;

    private enum EventKey
    {
        Id,
        Key,
        Flag,
    }

    public TouchEvent? GetTouchEventId(int id, int type) => FirstEvent(EventKey.Id, id, type);

    public TouchEvent? GetTouchEventId(int id) => GetTouchEventId(id, AnyType);

    public TouchEvent? GetTouchEventKey(long key, int type) => FirstEvent(EventKey.Key, key, type);

    public TouchEvent? GetTouchEventKey(long key) => GetTouchEventKey(key, AnyType);

    /// <summary>The next event of an area whose option has one of these flag bits.</summary>
    public TouchEvent? GetTouchEventFlag(int flag, int type) => FirstEvent(EventKey.Flag, flag, type);

    public TouchEvent? GetTouchEventFlag(int flag) => GetTouchEventFlag(flag, AnyType);

    /// <summary>
    /// The vector is new for each call and empty when nothing matches, but its events are pooled,
    /// so they must not be kept beyond the next dispatch.
    /// </summary>
    public Vector<TouchEvent> GetTouchEventsId(int id, int type) => AllEvents(EventKey.Id, id, type);

    public Vector<TouchEvent> GetTouchEventsId(int id) => GetTouchEventsId(id, AnyType);

    public Vector<TouchEvent> GetTouchEventsKey(long key, int type) => AllEvents(EventKey.Key, key, type);

    public Vector<TouchEvent> GetTouchEventsKey(long key) => GetTouchEventsKey(key, AnyType);

    public Vector<TouchEvent> GetTouchEventsFlag(int flag, int type) => AllEvents(EventKey.Flag, flag, type);

    public Vector<TouchEvent> GetTouchEventsFlag(int flag) => GetTouchEventsFlag(flag, AnyType);

    /// <summary>Whether the pointer is on the area.</summary>
    public bool CheckTouch(int id, int value) => CheckTouchKey(lastTouchList_, TouchComponent.GetKey(id, value));

    /// <summary>
    /// Matches the id alone, so an area with this id counts whatever its value.
    /// </summary>
    public bool CheckTouch(int id) => CheckTouchId(lastTouchList_, id);

    /// <summary>Whether the touch in progress went down on the area and is still on it.</summary>
    public bool CheckFirstTouch(int id, int value) =>
        CheckTouchKey(startTouchList_, TouchComponent.GetKey(id, value));

    public bool CheckFirstTouch(int id) => CheckTouchId(startTouchList_, id);

    /// <summary>The areas that the last drawing registered.</summary>
    internal Vector<TouchComponent> Areas => components_;

    public bool CheckTouchKey(Vector<TouchPoint> list, long key) => SearchTouchKey(list, key) >= 0;

    public bool CheckTouchId(Vector<TouchPoint> list, int id) => SearchTouchId(list, id) >= 0;

    /// <summary>
    /// Returns the position of the first match, or -1. Move and Release use it to index the list,
    /// so it holds only until the list changes.
    /// </summary>
    public int SearchTouchKey(Vector<TouchPoint> list, long key)
    {
        for (int i = 0; i < list.Size(); i++)
        {
            if (list.ElementAt(i).key == key)
                return i;
        }

        return -1;
    }

    public int SearchTouchId(Vector<TouchPoint> list, int id)
    {
        for (int i = 0; i < list.Size(); i++)
        {
            if (list.ElementAt(i).id == id)
                return i;
        }

        return -1;
    }

    private TouchEvent? FirstEvent(EventKey kind, long wanted, int type)
    {
        int index = NextEvent(0, kind, wanted, type);
        return index < 0 ? null : touchEvents_.ElementAt(index);
    }

    private Vector<TouchEvent> AllEvents(EventKey kind, long wanted, int type)
    {
        var events = new Vector<TouchEvent>();
        for (int i = NextEvent(0, kind, wanted, type); i >= 0; i = NextEvent(i + 1, kind, wanted, type))
            events.AddElement(touchEvents_.ElementAt(i));
        return events;
    }

    /// <summary>
    /// The search includes from itself, so AllEvents resumes at i + 1. With matches at 0 and 2 of
    /// three events it starts at 0, 1 and 3, and the last start, past the end, gives -1.
    /// </summary>
    private int NextEvent(int from, EventKey kind, long wanted, int type)
    {
        for (int i = from; i < touchEvents_.Size(); i++)
        {
            TouchEvent evt = touchEvents_.ElementAt(i);
            if ((type == AnyType || evt.type == type) && Matches(evt.component, kind, wanted))
                return i;
        }

        return -1;
    }

    /// <summary>
    /// Ids and flags arrive widened to long to share a parameter with keys; casting flags back to
    /// int loses nothing.
    /// </summary>
    private static bool Matches(TouchComponent component, EventKey kind, long wanted) => kind switch
    {
        EventKey.Id => component.id == wanted,
        EventKey.Key => component.GetKey() == wanted,
        _ => component.Check((int)wanted),
    };
}
