/*
 * Turns the rows of the sound table into Ogg files and a numbered list of them. Reflection gathers
 * the methods marked with SoundAttribute once, keyed by number. Add asks SoundCache for the bytes
 * of each row, and only what is not cached goes through Make and OggFile.Write. Make invokes the
 * marked method, with its parsed score if it names one, or falls back to a placeholder.
 */
using System.IO;
using System.Linq;
using System.Reflection;
using System.Text;

namespace DataBuilder.Sound;

/// <summary>The game's sounds: a list file and one Ogg file each, numbered by the rows of <c>data/art/sound.tsv</c>.
/// What nobody has composed yet is silence (loops) or a tick.</summary>
public sealed class SoundFolder(string dataFolder)
{
    private static readonly Dictionary<int, Maker> Makers = FindMakers();

    /// <summary>Adds the sounds to the packed files and names those still missing.</summary>
    public IReadOnlyList<string> Add(IDictionary<string, byte[]> files)
    {
        var cache = new SoundCache(Path.Combine(dataFolder, "..", "tools", "DataBuilder", "Sound"));
        // A sound's number is its position among the lines kept here, from 0, not the digits
        // written in the row.
        var rows = File.ReadLines(Path.Combine(dataFolder, "art", "sound.tsv")).Select(line => line.Split('\t'))
            .Where(row => char.IsAsciiDigit(row[0][0])).ToList();
        if (Makers.Keys.Max() is var last && last >= rows.Count)
            throw new InvalidDataException($"sound {last} has no row in data/art/sound.tsv");
        var names = rows.Select(row => row[0].Split(' ')[1].ToLowerInvariant()).ToList();
        // Makers run in parallel, so they must not share changing state; AsOrdered keeps
        // sounds[number] in step with names[number]. Editing the second column or the score
        // changes the cache key.
        var sounds = rows.AsParallel().AsOrdered()
            .Select((row, number) => cache.Get(names[number], row[1] + ScoreOf(number), () => OggFile.Write(Make(row, number))))
            .ToList();
        for (int number = 0; number < rows.Count; number++)
            files[$"sound/{names[number]}.ogg"] = sounds[number];
        IEnumerable<string> list = names.Select((name, number) => $"{number}\t{name}.ogg");
        files["sound/snd.txt"] = Encoding.UTF8.GetBytes(string.Join('\n', list));
        return [.. rows.Where((_, number) => !Makers.ContainsKey(number)).Select(row => $"sound {row[0]}: {row[2]}")];
    }

    /// <summary>One sound that has been composed.</summary>
    public Recording Make(int number)
    {
        if (!Makers.TryGetValue(number, out Maker? maker))
            throw new ArgumentException($"nobody has composed sound {number}");
        try
        {
            // Without DoNotWrapExceptions a maker's fault would arrive as a
            // TargetInvocationException and slip past the catch.
            object[] arguments = ScoreOf(number) is { } score ? [Score.Parse(score)] : [];
            return (Recording)maker.Method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null)!;
        }
        catch (Exception fault) when (fault is FormatException or InvalidDataException)
        {
            throw new InvalidDataException($"data/scores/{maker.Score}.txt, {fault.Message}");
        }
    }

    private Recording Make(string[] row, int number)
    {
        if (Makers.ContainsKey(number))
            return Make(number);
        bool isLoop = row[1].StartsWith("loop", StringComparison.Ordinal);
        float[] samples = new float[isLoop ? Recording.Rate : Recording.Rate / 10];
        // The tick is a sine near 1050 Hz (0.15 * 44100 / 2π) that falls evenly from 0.1 to
        // nothing in 400 samples, about 9 ms.
        for (int index = 0; !isLoop && index < 400; index++)
            samples[index] = MathF.Sin(index * 0.15f) * (1 - index / 400f) * 0.1f;
        return new Recording(isLoop ? [samples, samples] : [samples], isLoop);
    }

    /// <summary>
    /// Null adds nothing to the cache key and gives the maker no argument.
    /// </summary>
    private string? ScoreOf(int number) => Makers.GetValueOrDefault(number)?.Score is { } name
        ? File.ReadAllText(Path.Combine(dataFolder, "scores", name + ".txt"))
        : null;

    /// <summary>
    /// A method with several marks gets an entry for each; two marks with the same number make
    /// ToDictionary throw.
    /// </summary>
    private static Dictionary<int, Maker> FindMakers() => typeof(SoundFolder).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .SelectMany(method => method.GetCustomAttributes<SoundAttribute>().Select(mark => (method, mark)))
        .ToDictionary(found => found.mark.Number, found => new Maker(found.method, found.mark.Score));

    private sealed record Maker(MethodInfo Method, string? Score);
}
