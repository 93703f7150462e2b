using Engine.Scenes;

namespace online;

/// <summary>The player's saves in the cloud, and the keys to them.</summary>
[Pending("cloud saves")]
public class OssManager : Behaviour;
