using System.Buffers.Binary;
using System.IO;
using DataBuilder.Sound;
using Engine;
using Xunit;

namespace Tests.Engine;

public class ClipTests
{
    private const int Half = 22050;

    private static readonly byte[] Effect = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Data/sound/se01.ogg"));

    /// <summary>Left channel from the first sound to the end.</summary>
    private static List<float> Play(byte[] file)
    {
        using var voice = new Voice { Clip = new Clip(file) };
        voice.Play();
        var heard = new List<float>();
        float[] part = new float[2 * 500];
        while (voice.IsPlaying && heard.Count < 1_000_000)
        {
            Mixer.Mix(part);
            for (int i = 0; i < part.Length; i += 2)
                heard.Add(part[i]);
        }

        return heard;
    }

    /// <summary>The same file, said to be made for another rate.</summary>
    private static byte[] WithRate(byte[] file, int rate)
    {
        const int Checksum = 22, FirstPacket = 28, RateInPacket = 12, FirstPage = 58;
        byte[] changed = (byte[])file.Clone();
        BinaryPrimitives.WriteInt32LittleEndian(changed.AsSpan(FirstPacket + RateInPacket), rate);
        changed.AsSpan(Checksum, 4).Clear();
        uint sum = 0;
        foreach (byte value in changed.AsSpan(0, FirstPage))
        {
            sum ^= (uint)value << 24;
            for (int bit = 0; bit < 8; bit++)
                sum = sum << 1 ^ (sum >> 31) * 0x04C11DB7;
        }

        BinaryPrimitives.WriteUInt32LittleEndian(changed.AsSpan(Checksum), sum);
        return changed;
    }

    [Fact]
    public void AClipOfAnotherRateKeepsItsPitch()
    {
        List<float> plain = Play(Effect), slow = Play(WithRate(Effect, Half));
        Assert.InRange(slow.Count, 2 * plain.Count - 2000, 2 * plain.Count + 2000);
        for (int i = 0; i < plain.Count - 1000; i++)
            Assert.Equal(plain[i], slow[2 * i], 4);
        Assert.Contains(slow, sample => sample != 0);
    }

    /// <summary>The second time the first one's reader plays; a voice beside it needs one of its own.</summary>
    [Fact]
    public void MusicThatWasCutShortBeginsAnewOnEveryVoice()
    {
        var music = new Clip(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Data/sound/bgm05.ogg")));
        float[] first = Hear(1);
        Assert.Contains(first, sample => sample != 0);
        Assert.Equal(first, Hear(1));
        Assert.Equal(first, Hear(2));

        float[] Hear(int voices)
        {
            var playing = new Voice[voices];
            for (int i = 0; i < voices; i++)
                (playing[i] = new Voice { Clip = music, Volume = 1f / voices }).Play();
            float[] heard = new float[2 * Half];
            Mixer.Mix(heard);
            foreach (Voice voice in playing)
                voice.Dispose();
            return heard;
        }
    }

    /// <summary>Encoders treat a sudden beginning differently, and readers that go back to it may lose a part.</summary>
    [Fact]
    public void ALoopWithASuddenBeginningRepeatsWithoutLosingOrAddingAFrame()
    {
        const int Length = 7 * 44100;
        float[] knocks = new float[Length];
        for (int i = 0; i < Length; i++)
        {
            int at = (i + 284) % 22050;
            knocks[i] = MathF.Sin(at * 0.02f) * MathF.Exp(at * -0.003f);
        }

        byte[] file = OggFile.Write(new Recording([knocks], IsLoop: true));
        using var voice = new Voice { Clip = new Clip(file), Loop = true };
        voice.Play();
        float[] heard = new float[2 * (Length + 10_000)];
        Mixer.Mix(heard);
        Assert.Equal(heard[..20_000], heard[(2 * Length)..]);
        Assert.Contains(heard[..20_000], sample => sample != 0);
    }
}
