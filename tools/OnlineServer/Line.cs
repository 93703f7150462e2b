/*
 * Cuts a connection's byte stream into frames and builds the frames that go back. Both directions
 * start out plain; Encipher gives each its own RC4 stream, which from then on covers the four
 * length bytes but neither opcode nor body. The streams advance by four bytes a frame, so frames
 * must be read and written in order.
 */
using System.Buffers.Binary;
using System.IO;
using System.Net.Sockets;
using System.Numerics;
using System.Text;
using Org.BouncyCastle.Crypto.Digests;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Macs;
using Org.BouncyCastle.Crypto.Parameters;

namespace OnlineServer;

public enum Opcode : ushort
{
    Challenge = 0x6001, Proof = 0x6002, Confirm = 0x6003, Version = 0x6006, Verify = 0x6007, Bulletins = 0x6008,
    Enter = 0x1002, Reconnect = 0x1006, Heartbeat = 0x1007,
    Put = 0x2001, List = 0x2002, Delete = 0x2003, Keys = 0x2004, PutEnded = 0x2005,
}

/// <summary>The frames of one connection: the whole length in four bytes and the opcode in two, lowest bytes first, then the
/// body.</summary>
internal sealed class Line(Socket socket)
{
    private const int Head = 6, LongestBody = 102400, DroppedBytes = 1024;

    private readonly NetworkStream stream_ = new(socket);
    private RC4Engine? incoming_, outgoing_;

    /// <summary>From now on the lengths are enciphered, both streams from their beginning.</summary>
    public void Encipher(BigInteger secret) =>
        (incoming_, outgoing_) = (OpenStream("serverDecryptionKey", secret), OpenStream("serverEncryptionKey", secret));

    public (Opcode Opcode, byte[] Body) Read()
    {
        byte[] head = new byte[Head];
        stream_.ReadExactly(head);
        incoming_?.ProcessBytes(head, 0, 4, head, 0);
        uint length = BinaryPrimitives.ReadUInt32LittleEndian(head);
        // The length counts its own head, so 6 means an empty body. Checking it first keeps the
        // subtraction below from wrapping and bounds the allocation.
        if (length is < Head or > Head + LongestBody)
            throw new InvalidDataException($"a frame of {length} bytes");
        byte[] body = new byte[length - Head];
        stream_.ReadExactly(body);
        return ((Opcode)BinaryPrimitives.ReadUInt16LittleEndian(head.AsSpan(4)), body);
    }

    public void Write(Opcode opcode, byte[] body, Fault fault)
    {
        if (fault == Fault.Garbage)
            body = [0xFF, 0xFF, 0xFF];
        byte[] frame = [0, 0, 0, 0, (byte)opcode, (byte)((int)opcode >> 8), .. body];
        BinaryPrimitives.WriteInt32LittleEndian(frame, fault == Fault.HugeLength ? int.MaxValue : frame.Length);
        outgoing_?.ProcessBytes(frame, 0, 4, frame, 0);
        socket.NoDelay = true;
        // HalfFrame sends half the bytes under the full length, so a reader waits for a rest that
        // this call does not send.
        stream_.Write(frame, 0, fault == Fault.HalfFrame ? frame.Length / 2 : frame.Length);
    }

    private static RC4Engine OpenStream(string keyName, BigInteger secret)
    {
        // Formatting puts a 0 before a leading digit of 8 or more to mark the number as positive:
        // 255 gives "0ff", and the key is made from "ff".
        byte[] digits = Encoding.ASCII.GetBytes(secret.ToString("x").TrimStart('0'));
        var mac = new HMac(new Sha1Digest());
        mac.Init(new KeyParameter(Convert.FromHexString(Options.Protocol(keyName))));
        mac.BlockUpdate(digits);
        byte[] key = new byte[mac.GetMacSize()];
        mac.DoFinal(key);

        var cipher = new RC4Engine();
        cipher.Init(true, new KeyParameter(key));
        // Discards the start of the key stream. The other end must skip the same 1024 bytes, or
        // the lengths no longer decipher.
        cipher.ProcessBytes(new byte[DroppedBytes], new byte[DroppedBytes]);
        return cipher;
    }
}
