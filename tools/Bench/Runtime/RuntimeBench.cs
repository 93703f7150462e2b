/*
 * Times the runtime library's codecs and collections one at a time, and in a second command feeds
 * damaged data to the readers and to the game. The timing method builds its larger inputs once,
 * outside the timed lambdas, and hands over a byte length where throughput matters. The fuzz
 * method reads a count and a seed from its words and passes the same seed to the reader, visit and
 * save fuzzers. It ends the process with exit code 1 if one of them reports a failure.
 */
using System.Diagnostics;
using System.Linq;
using System.Text;
using DataBuilder.Pack;
using java.io;
using moriv.common.cfg;
using moriv.vanta.util;

namespace Bench;

/// <summary>The codecs that loading, saving and the services wait for.</summary>
public static class RuntimeBench
{
    [Measurement("runtime", "saves, streams, archives and codecs")]
    private static void Run(string[] words)
    {
        Config.PRINT = false;
        Property save = MakeSave();
        byte[] saved = save.ToByteArray();
        Measure.Print("write a save tree", () => save.ToByteArray(), saved.Length);
        Measure.Print("load a save tree", () => new Property().Load(saved), saved.Length);

        // Four bytes for each int give 40,000 bytes, which is also what WriteNumbers produces, so
        // both measurements share this length.
        byte[] numbers = new byte[4 * 10_000];
        Measure.Print("read 10000 numbers", () => ReadNumbers(numbers), numbers.Length);
        Measure.Print("write 10000 numbers", WriteNumbers, numbers.Length);

        byte[] archive = MakeArchive();
        Measure.Print("open an archive of 1000 entries", () => new JarInflater(archive), archive.Length);

        // One line is 47 bytes in UTF-8 (14 characters of three bytes and five of one), so the
        // text has 94,000 bytes.
        byte[] text = Encoding.UTF8.GetBytes(string.Concat(Enumerable.Repeat("生徒数は120人、開校から3年です。\n", 2000)));
        byte[] block = Compressor.Compress(text)!;
        Measure.Print("Huffman: compress", () => Compressor.Compress(text), text.Length);
        // The length is that of the expanded text, not of the block, so the rate can be compared
        // with that of compressing.
        Measure.Print("Huffman: expand", () => Compressor.Expand(block), text.Length);
        Measure.Print("checksum", () => CRC64.GetValue(text), text.Length);
        Measure.Print("scramble", () => Encrypter.Encode(text, new byte[44]), text.Length);
        // The stream is made inside the lambda because reading uses it up; a shared one would be
        // at its end after the first run.
        Measure.Print("split into lines", () => StringUtil.LoadStringArray(new ByteArrayInputStream(text)), text.Length);
        Measure.Print("FastVector: add 1000", () => Fill(new FastVector<string>(), "a"));
        Measure.Print("FastVector: add 1000 with room", () => Fill(new FastVector<string>(1000), "a"));
        FastVector<string> filled = Fill(new FastVector<string>(), "a");
        // No element equals "b", so the search has to pass all 1000 before it gives up.
        Measure.Print("FastVector: search 1000", () => filled.IndexOf("b"));
    }

    [Measurement("fuzz", "damaged data to every reader, damaged saves and forged visits to the game; takes a count and a seed")]
    private static void Fuzz(string[] words)
    {
        Config.PRINT = false;
        // These divide the count: 200,000 inputs make 100 visits and 2000 saves. The division
        // drops fractions, so a count below 100 runs neither.
        const int InputsForEachSave = 100, InputsForEachVisit = 2000;
        int count = words.Length > 0 ? int.Parse(words[0]) : 200_000;
        // Without a seed each run differs; the seed is printed with the result, and giving it
        // again repeats the inputs.
        int seed = words.Length > 1 ? int.Parse(words[1]) : Random.Shared.Next();
        long start = Stopwatch.GetTimestamp();
        ReaderFuzzer.Result result = new ReaderFuzzer(seed).Run(count);
        Console.WriteLine($"{count} inputs to {ReaderFuzzer.Targets.Count} readers (seed {seed}) in "
            + $"{Stopwatch.GetElapsedTime(start).TotalSeconds:F1} s: {result.Refused} refused, {result.Faults.Count} faults; "
            + $"slowest {result.Slowest.TotalMilliseconds:F1} ms ({result.SlowestTarget})");
        foreach (string fault in result.Faults)
            Console.WriteLine(fault);
        // Visits first: they are forged from a sound school, and the damaged saves leave none behind.
        bool gameHolds = new Sim.VisitFuzzer(seed).Run(count / InputsForEachVisit)
            && Sim.SaveFuzzer.Run(seed, count / InputsForEachSave);
        // The exit waits until the faults are printed. A failed visit run skips the damaged saves,
        // because && stops at the first false.
        if (!gameHolds || result.Faults.Count > 0)
            Environment.Exit(1);
    }

    private static FastVector<string> Fill(FastVector<string> vector, string element)
    {
        for (int i = 0; i < 1000; i++)
            vector.AddElement(element);
        return vector;
    }

    private static void ReadNumbers(byte[] numbers)
    {
        // The stream keeps its own position and the loop only counts, so the length must be a
        // multiple of four.
        var stream = new ByteArrayInputStream(numbers);
        for (int i = 0; i < numbers.Length; i += 4)
            StreamUtil.ReadInt(stream);
    }

    private static void WriteNumbers()
    {
        var os = new ByteArrayOutputStream(40_000);
        for (int i = 0; i < 10_000; i++)
            StreamUtil.WriteInt(os, i);
    }

    private static Property MakeSave()
    {
        var random = new Random(1);
        byte[] game = new byte[200_000];
        random.NextBytes(game);
        int[] ints = new int[2000];
        string[] names = new string[500];
        Array.Fill(names, "学園の名前");
        // The outer record fills all five kinds of content, while the nested one holds only ints
        // and names and leaves the rest null.
        return new Property([new Property(null, ints, null, names, null)], ints, new long[100], names, [game]);
    }

    private static byte[] MakeArchive()
    {
        var entries = new List<KeyValuePair<string, byte[]>>();
        for (int i = 0; i < 1000; i++)
            entries.Add(new($"picture{i}.png", new byte[2000]));
        return ArchiveWriter.Write(entries);
    }
}
