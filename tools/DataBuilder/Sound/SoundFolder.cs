namespace DataBuilder.Sound;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Text;

/// <summary>The game's sounds: a list file and one Ogg file each, numbered by the rows of <c>data/art/sound.tsv</c>.
/// What nobody has composed yet is silence (loops) or a tick.</summary>
public static class SoundFolder
{
    private static readonly Dictionary<int, MethodInfo> _makers = FindMakers();

    /// <summary>Adds the sounds to the packed files and names those still missing.</summary>
    public static IReadOnlyList<string> Add(string dataFolder, IDictionary<string, byte[]> files)
    {
        var tablePath = Path.Combine(dataFolder, "art", "sound.tsv");
        var cache = new SoundCache(dataFolder);
        var rows = File.ReadLines(tablePath).Select(line => line.Split('\t')).Where(row => char.IsAsciiDigit(row[0][0])).ToList();
        var names = rows.Select(row => row[0].Split(' ')[1].ToLowerInvariant()).ToList();
        var sounds = rows.AsParallel().AsOrdered()
            .Select((row, number) => cache.Get(names[number] + ".ogg", () => OggFile.Write(Make(row, number)))).ToList();
        for (var number = 0; number < rows.Count; number++)
            files[$"sound/{names[number]}.ogg"] = sounds[number];
        var list = names.Select((name, number) => $"{number}\t{name}.ogg");
        files["sound/snd.txt"] = Encoding.UTF8.GetBytes(string.Join('\n', list));
        return [.. rows.Where((_, number) => !_makers.ContainsKey(number)).Select(row => $"sound {row[0]}: {row[2]}")];
    }

    /// <summary>One sound that has been composed.</summary>
    public static Recording Make(int number) => _makers.TryGetValue(number, out var maker)
        ? (Recording)maker.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null)!
        : throw new ArgumentException($"nobody has composed sound {number}");

    private static Recording Make(string[] row, int number)
    {
        if (_makers.ContainsKey(number))
            return Make(number);
        var isLoop = row[1].StartsWith("loop", StringComparison.Ordinal);
        var samples = new float[isLoop ? Recording.Rate : Recording.Rate / 10];
        for (var index = 0; !isLoop && index < 400; index++)
            samples[index] = MathF.Sin(index * 0.15f) * (1 - index / 400f) * 0.1f;
        return new Recording(isLoop ? [samples, samples] : [samples], isLoop);
    }

    private static Dictionary<int, MethodInfo> FindMakers() => typeof(SoundFolder).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .Where(method => method.IsDefined(typeof(SoundAttribute)))
        .ToDictionary(method => method.GetCustomAttribute<SoundAttribute>()!.Number);
}
