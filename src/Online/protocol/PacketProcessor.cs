namespace online;

/// <summary>The high byte of an opcode, for servers that group their opcodes so.</summary>
public enum PacketModule { Invalid, Login, Item, Shop, BluePrint }

public enum SGPacketOpcode { C2S_Login = 257, S2C_Login = 257 }

/// <summary>Hands packets to one processor for each module. The game's own servers go by <see cref="PacketManager"/>.</summary>
public class PacketProcessorMgr
{
    private readonly Dictionary<PacketModule, PacketProcessor> packetProcessors = [];

    public static PacketModule GetPacketModule(int opcode) => (PacketModule)(opcode / 256);

    /// <summary>Fails for a module that has one already.</summary>
    public void AddPacketProcessor(PacketProcessor processor) => packetProcessors.Add(processor.Module, processor);

    public void RemovePacketProcessor(PacketProcessor processor) => packetProcessors.Remove(processor.Module);

    /// <summary>Fails for a module that has no processor.</summary>
    public void ProcessPacket(Packet packet) => packetProcessors[GetPacketModule((int)packet.m_packetType)].ProcessPacket(packet);
}

/// <summary>Takes the packets of one module. It begins as the only entry of a manager of its own.</summary>
public abstract class PacketProcessor : IDisposable
{
    private readonly PacketProcessorMgr manager_ = new();

    protected PacketProcessor(PacketModule module)
    {
        Module = module;
        manager_.AddPacketProcessor(this);
    }

    public PacketModule Module { get; }

    public abstract void ProcessPacket(Packet packet);

    public void Dispose() => manager_.RemovePacketProcessor(this);
}

/// <summary>Accepts the packets of the login module and drops them.</summary>
public class LoginProcessor() : PacketProcessor(PacketModule.Login)
{
    public override void ProcessPacket(Packet packet)
    {
    }
}
