using System.IO;
using System.Linq;
using System.Reflection;
using qvm;

namespace online;

/// <summary>Knows what each opcode carries and who handles it, from the attributes of <see cref="NetReceiver"/> and
/// <see cref="NetSender"/>, and keeps the replies of ordered requests in order. Main thread only.</summary>
public class PacketManager : Singleton<PacketManager>
{
    /// <summary>Opcodes whose failures are to be shown to the player: none.</summary>
    public static readonly List<PacketOpcode> ShowErrorOpcode = [];

    /// <summary>Requests during which the player is shown a wait.</summary>
    public static readonly List<PacketOpcode> ShowHideRadarOpcode =
        [PacketOpcode.C2GS_RECONNECT_REQ, PacketOpcode.C2GS_LOGIN_GAME_SERVER_REQ];

    /// <summary>Replies that nobody asked for must not fill the memory.</summary>
    private const int MostHeldReplies = 64;

    private readonly Dictionary<PacketOpcode, PacketHandler> _mPacketHandlers = [];
    private readonly Dictionary<PacketOpcode, Type?> _mPacketReflections = [];
    private readonly Dictionary<Type, Type> _mSerializerReflections = [];
    private readonly Queue<Packet> _mRequestQueues = [];
    private readonly List<Packet> _mReceivePackets = [];
    private readonly Dictionary<PacketOpcode, bool> _mSequencePackets = [];

    public PacketManager()
    {
        BindHandlers(NetReceiver.Instance);
        BindSequences(NetSender.Instance);
        foreach (Type message in new MySerialize1().KnownTypes)
            _mSerializerReflections.TryAdd(message, typeof(MySerialize1));
    }

    public IReadOnlyDictionary<PacketOpcode, PacketHandler> Handlers => _mPacketHandlers;

    public PacketHandler this[PacketOpcode opcode]
    {
        get => _mPacketHandlers[opcode];
        set => _mPacketHandlers[opcode] = value;
    }

    /// <summary>The class that writes and reads a message; null when it is none.</summary>
    public Type? GetSerializerType(object? message) => GetSerializerType(message?.GetType());

    public Type? GetSerializerType(Type? message) => message is null ? null : _mSerializerReflections.GetValueOrDefault(message);

    /// <summary>The message in a body, without any effect; null for an opcode that carries no reply.</summary>
    public object? Decode(PacketOpcode opcode, Stream body) =>
        _mPacketReflections.GetValueOrDefault(opcode) is { } type && GetSerializerType(type) is not null
            ? new MySerialize1().Decode(type, body)
            : null;

    /// <summary>The packet in a received body; null for an opcode that carries no reply. A malformed body fails.</summary>
    public Packet? HandlePacketStream(PacketOpcode opcode, Stream body)
    {
        if (Decode(opcode, body) is not { } message)
            return null;
        if (ShowHideRadarOpcode.Contains(opcode))
            Globals.Instance.MGSNetManager.HideNetWait(opcode);
        if (message is IReply { Succeeded: false } reply)
            Debug.LogWarning($"ErrorCode:{reply.errorCode} In Opcode:{opcode}");
        return new Packet(opcode, message);
    }

    /// <summary>Handles a packet at once, unless it is of an ordered kind.</summary>
    public void ReceivePacket(Packet packet)
    {
        if (!IsOrdered(packet))
        {
            HandlePacket(packet);
            return;
        }

        if (_mReceivePackets.Count == MostHeldReplies)
        {
            _mReceivePackets.Clear();
            throw new InvalidDataException("The server sends replies that nobody asked for.");
        }

        _mReceivePackets.Add(packet);
    }

    public void HandlePacket(Packet? packet)
    {
        if (packet is null)
            return;
        if (packet.m_packetType != PacketOpcode.GS2C_HEARTBEAT_RES)
            Debug.Log("Handle Packet: " + packet.m_packetType);
        GameDataManager.SetServerData(packet.m_object);
        if (_mPacketHandlers.TryGetValue(packet.m_packetType, out PacketHandler? entry))
            entry.Handler?.Invoke(packet);
        else
            Debug.Log("Do you forget add [PacketHandlerAttribute(id)], and the id is " + packet.m_packetType);
    }

    /// <summary>Notes a request, if it is of an ordered kind.</summary>
    public void RequestPacket(Packet packet)
    {
        if (IsOrdered(packet) && !_mRequestQueues.Contains(packet))
            _mRequestQueues.Enqueue(packet);
    }

    /// <summary>Handles the reply to the oldest ordered request, if it has come.</summary>
    public void Update()
    {
        if (!_mRequestQueues.TryPeek(out Packet? request))
            return;
        foreach (Packet reply in _mReceivePackets)
        {
            if (reply.m_packetType != request.m_packetType)
                continue;
            _mRequestQueues.Dequeue();
            _mReceivePackets.Remove(reply);
            HandlePacket(reply);
            return;
        }

        Debug.Log("Handle the first packet which in the temporary cache list? " + request.m_packetType);
    }

    /// <summary>Sends the ordered requests that have no answer yet once more.</summary>
    public void SendCacheRequestQueue()
    {
        Packet[] waiting = [.. _mRequestQueues];
        _mRequestQueues.Clear();
        foreach (Packet request in waiting)
            Globals.Instance.MGSNetManager.Send(request);
    }

    /// <summary>Ordered opcodes are all known from the start.</summary>
    public void DeploySequencePackets()
    {
    }

    /// <summary>All messages lie in this assembly.</summary>
    public void AddReflectionsOfAsm(Assembly assembly)
    {
    }

    /// <summary>The first handler of an opcode stays.</summary>
    public void Register(PacketOpcode opcode, HandlePacketDelegate? handler)
    {
        if (_mPacketHandlers.GetValueOrDefault(opcode)?.Handler is null)
            _mPacketHandlers[opcode] = new PacketHandler(handler);
    }

    /// <summary>A new session owes the old one nothing.</summary>
    internal void ForgetOrderedPackets()
    {
        _mRequestQueues.Clear();
        _mReceivePackets.Clear();
    }

    internal void BindHandlers(object receiver) => Bind<PacketHandlerAttribute>(receiver, "PacketHandler", (method, declared) =>
    {
        Register(declared.PacketOpcodeID, method.CreateDelegate<HandlePacketDelegate>(receiver));
        _mPacketReflections.Add(declared.PacketOpcodeID, declared.HandlerType);
    });

    internal void BindSequences(object sender) => Bind<PacketSequenceAttribute>(sender, "sequence packet", (_, declared) =>
    {
        if (declared.IsSequence)
            _mSequencePackets.Add(declared.PacketOpcodeID, true);
    });

    private static void Bind<T>(object owner, string kind, Action<MethodInfo, T> bind) where T : Attribute
    {
        foreach (MethodInfo method in owner.GetType().GetMethods().OrderBy(method => method.MetadataToken))
        {
            try
            {
                foreach (T declared in method.GetCustomAttributes<T>())
                    bind(method, declared);
            }
            catch (ArgumentException error)
            {
                throw new InvalidOperationException(
                    $"Unable to register {kind} {owner.GetType().FullName}.{method.Name}.\n{error.Message}", error);
            }
        }
    }

    private bool IsOrdered(Packet packet) => _mSequencePackets.GetValueOrDefault(packet.m_packetType);
}
