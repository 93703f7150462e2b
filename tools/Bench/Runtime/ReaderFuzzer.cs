/*
 * Tries damaged copies of sound samples on the readers and collects what goes wrong. MakeTargets
 * joins its own targets with those of OfferTargets, OnlineTargets and FriendTargets. Run takes
 * them in turn, has Damage alter a copy of the sample, and measures the time, allocation and
 * exception of the read; IsExpected then tells a refusal from a fault. The seed fixes the random
 * sequence, so the same seed, targets and calls give the same inputs.
 */
using System.Diagnostics;
using System.IO;
using System.Text;
using DataBuilder.Pack;
using java.io;
using java.net;
using moriv.vanta.m3d4.util3d;
using moriv.vanta.util;

namespace Bench;

/// <summary>Feeds damaged data to everything that reads stored or received bytes. A reader may refuse an input with one of the
/// exceptions that its callers expect; it must not hang, end the process or take memory out of proportion.</summary>
public sealed partial class ReaderFuzzer(int seed)
{
    /// <summary>Far above what any sound input of these sizes needs, far below what a believed length would take.</summary>
    private const long MaxAllocation = 32 << 20;

    /// <summary>
    /// Damage writes one of these over up to four bytes, so that a length or count stored there
    /// reads as far too large, negative or zero.
    /// </summary>
    private static readonly int[] Huge = [int.MaxValue, int.MinValue, -1, -2, 0x00FFFFFF, 0x7FFFFFF0, 0x10000, 256, 0];

    /// <summary>
    /// Carries on from one call of Run or Damage to the next, so an input depends on the calls
    /// before it as well as on the seed.
    /// </summary>
    private readonly Random random_ = new(seed);

    /// <summary>What reads, and a sound input for it.</summary>
    public sealed record Target(string Name, byte[] Sample, Action<byte[]> Read);

    /// <summary>
    /// Refused counts the reads that threw, including those whose exception is also listed in
    /// Faults.
    /// </summary>
    public sealed record Result(int Refused, TimeSpan Slowest, string SlowestTarget, IReadOnlyList<string> Faults);

    /// <summary>
    /// Built once and shared by all instances, so the samples must stay unchanged; Damage works on
    /// a copy for that reason.
    /// </summary>
    public static IReadOnlyList<Target> Targets { get; } = MakeTargets();

    public Result Run(int count)
    {
        var faults = new List<string>();
        int refused = 0;
        TimeSpan slowest = TimeSpan.Zero;
        string slowestTarget = "";
        for (int i = 0; i < count; i++)
        {
            Target target = Targets[i % Targets.Count];
            byte[] input = Damage(target.Sample);
            // A reader may change its input, so a copy is kept to report the bytes that it was
            // given.
            byte[] kept = [.. input];
            // Counts what this thread allocates, freed memory included; work that a reader moves
            // to another thread is not in the figure.
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            Exception? failure = null;
            try
            {
                target.Read(input);
            }
            catch (Exception e)
            {
                failure = e;
                refused++;
            }

            // Taken once the read has returned, so a reader that never ends keeps Run from
            // returning.
            TimeSpan time = Stopwatch.GetElapsedTime(start);
            allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
            if (time > slowest)
                (slowest, slowestTarget) = (time, target.Name);
            // The limit is 33554432 bytes. One input can add two faults, one here and one for its
            // exception below.
            if (allocated > MaxAllocation)
                faults.Add($"{target.Name} took {allocated} bytes for {Convert.ToHexString(kept)}");
            if (failure is not null && !IsExpected(failure))
                faults.Add($"{target.Name} failed with {failure} for {Convert.ToHexString(kept)}");
        }

        return new Result(refused, slowest, slowestTarget, faults);
    }

    /// <summary>Kinds that the readers name for damaged input.</summary>
    private static bool IsExpected(Exception failure) => failure is EndOfStreamException or ArgumentException or OverflowException
        or FormatException or IndexOutOfRangeException or NullReferenceException or InvalidDataException or NotSupportedException
        or System.Xml.XmlException;

    /// <summary>A copy that is cut off, has bytes changed or a stretch doubled, up to three times over.</summary>
    public byte[] Damage(byte[] sample)
    {
        byte[] data = [.. sample];
        // The upper bound is exclusive, so there are one to three rounds. An empty array ends them
        // early, as it has no byte to pick.
        for (int rounds = random_.Next(1, 4); rounds > 0 && data.Length > 0; rounds--)
        {
            int at = random_.Next(data.Length);
            switch (random_.Next(5))
            {
                case 0:
                    data = data[..at];
                    break;
                case 1:
                    data[at] ^= (byte)(1 << random_.Next(8));
                    break;
                case 2:
                    // Replaces one to eight bytes, clipped to the end: of 10 bytes with at 8, two
                    // at most.
                    random_.NextBytes(data.AsSpan(at, Math.Min(random_.Next(1, 9), data.Length - at)));
                    break;
                case 3:
                    byte[] huge = EncodeUtil.IntToByteAry(Huge[random_.Next(Huge.Length)], true);
                    huge.AsSpan(0, Math.Min(4, data.Length - at)).CopyTo(data.AsSpan(at));
                    break;
                case 4:
                    // The end is never before at, so the bytes from at up to end appear twice.
                    // With 10 bytes, at 3 and end 7, the first 7 are followed by the last 7, 14 in
                    // all; when end equals at, nothing changes.
                    int end = random_.Next(at, data.Length);
                    data = [.. data[..end], .. data[at..]];
                    break;
            }
        }

        return data;
    }

    private static List<Target> MakeTargets()
    {
        byte[] text = Encoding.UTF8.GetBytes("生徒数は120人、開校から3年です。\tABCDEFGHIJ");
        // Nulls, empty arrays and an empty string stand beside filled ones so that the sample
        // covers those cases too; outer then nests inner one level deeper.
        var inner = new Property(null, [1, 2, 3], [4L], ["名前", ""], [text, null, []]);
        var outer = new Property([inner], null, null, null, null);
        byte[] save = new Property([inner, outer], [5], null, ["a"], [text]).ToByteArray();
        byte[] packed = Encoding.ASCII.GetBytes(IntentUtil.PackSendData(text));
        byte[] languagePack = Encoding.UTF8.GetBytes("\"@title\",\"Français\"\n@language,fr-FR\n#00012,\"Élève\"\n,=#12");
        byte[] languageSettings = Encoding.UTF8.GetBytes("[language settings]\ncode = ja-JP\npriority = 2\nflag = switch|create");
        return
        [
            new("save", save, data => new Property().Load(data)),
            new("save over defaults", save, data => new Property(inner).Load(data)),
            new("old save", save, data => new Property().Load_iOS_OLD(data)),
            new("secure save", save, data => new SecureProperty().Load(data)),
            new("archive", ArchiveWriter.Write([new("list.txt", text), new("画像.png", save)]), ReadArchive),
            new("compressed block", Compressor.Compress(text)!, data => Compressor.Expand(data)),
            new("exchanged text", packed, data => IntentUtil.UnpackReceivedData(Encoding.UTF8.GetString(data))),
            new("framed data", IntentUtil.AddCrcTo(text), data => IntentUtil.RemoveCrcFrom(data)),
            new("text", text, data => StringUtil.GetString(data)),
            new("list file", text, data => StringUtil.LoadStringArray(new ByteArrayInputStream(data))),
            new("escaped text", Encoding.ASCII.GetBytes(URLEncoder.Encode("生徒 120")),
                data => URLDecoder.Decode(Encoding.UTF8.GetString(data))),
            new("object", Written(os => StreamUtil.WriteObject(os, new Vector3D(1, 2, 3))),
                data => StreamUtil.ReadObject<Vector3D>(new ByteArrayInputStream(data))),
            new("language settings", languageSettings, data => new LanguageConfig().Load(data)),
            new("language pack header", languagePack, data => Language.GetLanguagePackInfo(data)),
            new("language pack", languagePack, data => Language.ReadLangPackRecords(Encoding.UTF8.GetString(data))),
            new("language template", Encoding.UTF8.GetBytes("7,text,3-1&5-2,メニュー\n,,,閉じる\n12,text,4-0,生徒, 先生"),
                data => Language.ReadTemplate(data, out _)),
            Arrays(new byte[][] { text, [], [1] }, 4),
            Arrays(new int[][][] { [[1, 2], []], [[3]] }, 2),
            Arrays(new string[] { "学園", "" }, 1),
            Arrays(new Vector3D[] { new(1, 2, 3) }, 8),
            .. OfferTargets(),
            .. OnlineTargets(),
            .. FriendTargets(),
        ];
    }

    /// <summary>
    /// Reading back needs the same type and width as writing, so both come from the same arguments.
    /// The type's name, such as Byte[][], names the target.
    /// </summary>
    private static Target Arrays(Array array, int width) =>
        new(array.GetType().Name, Written(os => StreamUtil.WriteArray(os, array, width)),
            data => StreamUtil.ReadArray(new ByteArrayInputStream(data), array.GetType(), width));

    private static void ReadArchive(byte[] data)
    {
        var jar = new JarInflater(data);
        // Each listed file is unpacked, because listing alone would not read the contents. A null
        // list ends in a NullReferenceException, which IsExpected accepts.
        foreach (string name in jar.GetFiles()!)
            jar.GetData(name);
    }

    private static byte[] Written(Action<OutputStream> write)
    {
        var os = new ByteArrayOutputStream();
        write(os);
        return os.ToByteArray();
    }
}
