using System.Buffers.Binary;
using System.Collections;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace DataBuilder.Pack;

/// <summary>The lists of the maker's applications and pages, from <c>data/lineup</c>. There "#" begins a comment line and
/// "{name}" stands for a setting. The game takes no empty line in any of them, not even at the end.</summary>
public sealed partial class LineupFiles(string dataFolder)
{
    public const string Archive = "lineup";

    /// <summary>The date, the length of the table, the table.</summary>
    public void AddApplications(IDictionary<string, byte[]> files)
    {
        string[] parts = Read("applications.txt").Split('\n', 2);
        byte[] table = Encoding.UTF8.GetBytes(parts[1]);
        files["applist.txt"] = [.. Number(int.Parse(parts[0])), .. Number(table.Length), .. table];
    }

    /// <summary>What the archive holds besides its pictures.</summary>
    public void AddEntries(IDictionary<string, byte[]> entries)
    {
        entries["list.bin"] = Code(Encoding.UTF8.GetBytes(Read("entries.txt")));
        entries["lineup.txt"] = Encoding.UTF8.GetBytes(Read("news.txt"));
    }

    private string Read(string name)
    {
        var settings = JsonElement.Parse(File.ReadAllBytes(Path.Combine(dataFolder, "settings.json")));
        IEnumerable<string> lines =
            File.ReadLines(Path.Combine(dataFolder, "lineup", name)).Where(line => line is not ("" or ['#', ..]));
        return Placeholder().Replace(string.Join('\n', lines), match => settings.EnumerateObject()
            .SelectMany(section => section.Value.EnumerateObject())
            .Where(setting => setting.Name == match.Groups[1].Value)
            .Select(setting => setting.Value.GetString())
            .FirstOrDefault() ?? throw new InvalidDataException($"{name}: there is no setting {match.Value}"));
    }

    /// <summary>A Huffman block as the service sends it. The list is too short to gain from a fitted tree, so this is the full
    /// one, in which each byte is its own code.</summary>
    private static byte[] Code(byte[] data)
    {
        var bits = new List<bool>();
        AddTree(0, 0);
        bits.AddRange(data.SelectMany(value => BitsOf(value).Reverse()));
        byte[] packed = new byte[(bits.Count + 7) / 8];
        new BitArray(bits.ToArray()).CopyTo(packed, 0);
        return [.. Number(bits.Count), .. packed];

        void AddTree(int code, int depth)
        {
            if (depth == 8)
            {
                bits.AddRange(BitsOf(code).Prepend(true));
                return;
            }

            for (int side = 0; side < 2; side++)
            {
                bits.Add(false);
                AddTree(code * 2 + side, depth + 1);
            }
        }
    }

    /// <summary>The lowest first.</summary>
    private static IEnumerable<bool> BitsOf(int value) => Enumerable.Range(0, 8).Select(bit => (value >> bit & 1) != 0);

    private static byte[] Number(int value)
    {
        byte[] bytes = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(bytes, value);
        return bytes;
    }

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Placeholder();
}
