using System.IO;
using System.Linq;
using OggVorbisEncoder;

namespace DataBuilder.Sound;

/// <summary>Writes recordings as Ogg Vorbis, the same bytes each time.</summary>
public static class OggFile
{
    private const float Quality = 0.5f;
    private const int Serial = 1;
    private const int BlockLength = 1024;

    /// <summary>Readers lose the first samples of a file. So a recording starts with its own end, or with silence when it
    /// is no loop, and plays from its first sample to its last.</summary>
    private const int Lead = 1024;

    public static byte[] Write(Recording recording)
    {
        float[][] channels = recording.Channels.Select(samples => WithLead(samples, recording.IsLoop)).ToArray();
        var info = VorbisInfo.InitVariableBitRate(channels.Length, Recording.Rate, Quality);
        var stream = new OggStream(Serial);
        using var file = new MemoryStream();
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        WritePages(stream, file, all: true);

        var encoder = ProcessingState.Create(info);
        for (int start = 0; start < channels[0].Length; start += BlockLength)
        {
            encoder.WriteData(channels, Math.Min(BlockLength, channels[0].Length - start), start);
            WritePackets(encoder, stream, file);
        }

        encoder.WriteEndOfStream();
        WritePackets(encoder, stream, file);
        WritePages(stream, file, all: true);
        return file.ToArray();
    }

    private static float[] WithLead(float[] samples, bool isLoop) =>
        isLoop ? [.. samples[^Lead..], .. samples] : [.. new float[Lead], .. samples];

    private static void WritePackets(ProcessingState encoder, OggStream stream, Stream file)
    {
        while (!stream.Finished && encoder.PacketOut(out OggPacket packet))
        {
            stream.PacketIn(packet);
            WritePages(stream, file, all: false);
        }
    }

    private static void WritePages(OggStream stream, Stream file, bool all)
    {
        while (stream.PageOut(out OggPage page, all))
        {
            file.Write(page.Header, 0, page.Header.Length);
            file.Write(page.Body, 0, page.Body.Length);
        }
    }
}
