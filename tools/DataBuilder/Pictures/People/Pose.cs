using System.Linq;

namespace DataBuilder.Pictures.People;

/// <summary>One pose of <see cref="BodyPoses"/>.</summary>
/// <param name="Top">The place of the first row.</param>
/// <param name="Shoulders">The row on which clothes begin.</param>
/// <param name="Hips">The row from which a skirt falls, or 0.</param>
/// <param name="Lean">How far clothes are shifted to the right.</param>
internal sealed record Pose(string[] Rows, int Top, int Shoulders, int Hips, int Lean)
{
    private const char Twice = '+';

    /// <summary>The same pose two rows taller.</summary>
    public Pose Tall { get; private init; } = null!;

    public static Dictionary<string, Pose> ReadAll(string text)
    {
        var poses = new Dictionary<string, Pose>();
        var lines = new Queue<string>(text.Split('\n', StringSplitOptions.TrimEntries));
        while (lines.TryDequeue(out string? title))
        {
            string[] words = title.Split(' ');
            int[] numbers = Array.ConvertAll(words[1..], int.Parse);
            var rows = new List<string>();
            while (lines.TryPeek(out string? line) && !line.Contains(' '))
                rows.Add(lines.Dequeue());
            poses.Add(words[0], Make([.. rows], numbers[0], numbers[1], numbers[2]));
        }

        return poses;
    }

    private static Pose Make(string[] rows, int top, int hips, int lean)
    {
        int shoulders = Array.FindIndex(rows, row => row.Contains("bbbbb"));
        string[] plain = Array.ConvertAll(rows, row => row.TrimEnd(Twice));
        string[] tall = rows.SelectMany((row, number) => Enumerable.Repeat(plain[number], row.EndsWith(Twice) ? 2 : 1)).ToArray();
        int added = tall.Length - rows.Length;
        int addedAbove = rows.Take(Math.Max(0, hips - top)).Count(row => row.EndsWith(Twice));
        int tallHips = hips == 0 ? 0 : hips - added + addedAbove;
        return new Pose(plain, top, top + shoulders, hips, lean)
        {
            Tall = new Pose(tall, top - added, top - added + shoulders, tallHips, lean),
        };
    }
}
