using Engine.Scenes;

namespace online;

/// <summary>Receives the callbacks of the publisher's SDK.</summary>
[Pending("the publisher's SDK")]
public class QXReceiver : Behaviour;
