namespace online;

/// <summary>Ties a method to an opcode.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public abstract class PacketAttribute(PacketOpcode opcode, bool isGamePacket) : Attribute
{
    public PacketOpcode PacketOpcodeID => opcode;

    public bool IsGamePacket => isGamePacket;
}

/// <summary>The method handles the replies of an opcode, which are messages of this type.</summary>
public sealed class PacketHandlerAttribute(PacketOpcode opcode, Type? message = null) : PacketAttribute(opcode, true)
{
    public Type? HandlerType => message;

    public bool IsRequirePacket => true;
}

/// <summary>The method sends a request. Replies to ordered ones are handled in the order of the requests, which are sent again
/// after a reconnection.</summary>
public sealed class PacketSequenceAttribute(PacketOpcode opcode, bool isGamePacket, bool isSequence)
    : PacketAttribute(opcode, isGamePacket)
{
    public bool IsSequence => isSequence;
}

/// <summary>The method sends a request that may be repeated.</summary>
public sealed class PacketRepeateAttribute(PacketOpcode opcode, bool isGamePacket) : PacketAttribute(opcode, isGamePacket);

public delegate void HandlePacketDelegate(Packet packet);

public class PacketHandler(HandlePacketDelegate? handler)
{
    public HandlePacketDelegate? Handler { get; set; } = handler;
}
