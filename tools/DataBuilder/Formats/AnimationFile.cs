using System.IO;
using System.Linq;
using System.Text.RegularExpressions;

namespace DataBuilder.Formats;

/// <summary>Reads the animations of an archive from <c>data/seb/ARCHIVE.txt</c>.</summary>
/// <remarks><code>
/// # a comment
/// 1 finger_left, 12 frames      an animation: number, name, length (without it one frame a key)
///   0 sheet 88: 66,0,16,10 at -6,-5              from frame 0 on this part of a sheet, there
///   4 sheet 88: 66,0,16,10 at -5,-5 mirrored     mirrored, upended, or both
///   layer                                        the next keys lie above these
///   0 nothing
/// 2 finger_right = finger_left,u      the same once more; u mirrors it, v turns it upside down
/// </code></remarks>
public static partial class AnimationFile
{
    private const int Nothing = -1;

    public static IReadOnlyList<Animation> Read(string path)
    {
        var animations = new List<Animation>();
        var layers = new List<List<AnimationKey>>();
        int number = 0;
        foreach (string line in File.ReadLines(path))
        {
            number++;
            if (line.Trim().Length == 0 || line[0] == '#')
                continue;
            if (Head().Match(line) is { Success: true } head)
            {
                layers = [[]];
                animations.Add(new Animation(int.Parse(head.Groups["number"].Value), head.Groups["name"].Value,
                    head.Groups["original"].Success ? head.Groups["original"].Value : null, head.Groups["options"].Value,
                    head.Groups["frames"].Success ? int.Parse(head.Groups["frames"].Value) : 0, layers));
            }
            else if (line.Trim() == "layer")
            {
                layers.Add([]);
            }
            else if (Key().Match(line) is { Success: true } key && layers.Count > 0)
            {
                layers[^1].Add(ReadKey(key));
            }
            else
            {
                throw new InvalidDataException($"{path}:{number}: '{line}' is neither an animation nor a key");
            }
        }

        return [.. animations.Select(WithLength)];
    }

    /// <summary>Every frame up to the last key, when no length is given.</summary>
    private static Animation WithLength(Animation animation) => animation.Frames > 0 || animation.Original is not null ? animation
        : animation with { Frames = animation.Layers.SelectMany(layer => layer).Max(key => key.Frame) + 1 };

    private static AnimationKey ReadKey(Match key)
    {
        int Value(string name) => key.Groups[name].Success ? int.Parse(key.Groups[name].Value) : 0;
        int sheet = key.Groups["sheet"].Success ? Value("sheet") : Nothing;
        return new AnimationKey(Value("frame"), sheet, Value("u"), Value("v"), Value("width"), Value("height"), Value("x"),
            Value("y"), key.Groups["turn"].Value.Contains("mirrored", StringComparison.Ordinal),
            key.Groups["turn"].Value.Contains("upended", StringComparison.Ordinal));
    }

    [GeneratedRegex(@"^(?<number>\d+) (?<name>\w+)( = (?<original>\w+))?(?<options>(,[uvc]\d*)*)(, (?<frames>\d+) frames)?\s*$")]
    private static partial Regex Head();

    [GeneratedRegex(@"^\s+(?<frame>\d+) (nothing|sheet (?<sheet>\d+): (?<u>\d+),(?<v>\d+),(?<width>\d+),(?<height>\d+)"
        + @" at (?<x>-?\d+),(?<y>-?\d+)(?<turn>( mirrored| upended)*))\s*$")]
    private static partial Regex Key();
}
