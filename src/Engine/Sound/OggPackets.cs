using System.IO;
using NVorbis.Contracts;
using NVorbis.Ogg;
using IPacketProvider = NVorbis.Contracts.IPacketProvider;

namespace Engine;

/// <summary>The packets of an Ogg Vorbis file, for a decoder that only ever goes back to the beginning. The library's own seeking
/// skips the first frames of some files, so that a loop would stumble, and a new decoder costs megabytes. So the decoder stays,
/// and only the pages are read anew.</summary>
internal sealed class OggPackets : IPacketProvider, IDisposable
{
    /// <summary>Those before the sound: the format, the comments and the tables.</summary>
    private const int HeaderPackets = 3;

    private readonly byte[] bytes_;
    private ContainerReader pages_;
    private IPacketProvider packets_;

    public OggPackets(byte[] bytes)
    {
        bytes_ = bytes;
        (pages_, packets_) = Open(bytes);
    }

    public bool CanSeek => true;

    public int StreamSerial => packets_.StreamSerial;

    public IPacket GetNextPacket() => packets_.GetNextPacket();

    public IPacket PeekNextPacket() => packets_.PeekNextPacket();

    public long GetGranuleCount() => packets_.GetGranuleCount();

    public long SeekTo(long granulePos, int preRoll, GetPacketGranuleCount getPacketGranuleCount)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(granulePos, 0);
        pages_.Dispose();
        (pages_, packets_) = Open(bytes_);
        for (int i = 0; i < HeaderPackets; i++)
            packets_.GetNextPacket().Done();
        return 0;
    }

    public void Dispose() => pages_.Dispose();

    private static (ContainerReader, IPacketProvider) Open(byte[] bytes)
    {
        IPacketProvider? first = null;
        var pages = new ContainerReader(new MemoryStream(bytes, writable: false), closeOnDispose: true)
        {
            NewStreamCallback = stream => (first ??= stream) == stream,
        };
        return pages.TryInit() && first is not null ? (pages, first) : throw new InvalidDataException("not a sound file");
    }
}
