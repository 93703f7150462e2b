using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

namespace DataBuilder.Pack;

/// <summary>The numbers by which language packs name texts. A Japanese text keeps its number for good, so that a player's pack
/// still fits after an update of the game.</summary>
/// <remarks><c>text/numbers.txt</c> has a line for each number: the sum of its text, also of one that the game no longer has. New
/// texts get the numbers behind them, in their order; those hold only once <see cref="Write"/> has added them.</remarks>
public sealed class TextNumbers
{
    private const int SumBytes = 5;

    private readonly string path_;
    private readonly List<string> sums_;

    /// <summary>Numbers that are not taken yet. Several texts may have the same words.</summary>
    private readonly Dictionary<string, Queue<int>> known_;

    public TextNumbers(string textFolder)
    {
        path_ = Path.Combine(textFolder, "numbers.txt");
        sums_ = File.Exists(path_) ? [.. File.ReadLines(path_)] : [];
        known_ = sums_.Select((sum, index) => (Sum: sum, Number: index + 1)).GroupBy(line => line.Sum)
            .ToDictionary(same => same.Key, same => new Queue<int>(same.Select(line => line.Number)));
    }

    /// <summary>The number of the next text with these words in a table.</summary>
    public int Take(string table, string japanese)
    {
        byte[] words = Encoding.UTF8.GetBytes($"{table}\t{japanese}");
        string sum = Convert.ToHexStringLower(SHA256.HashData(words).AsSpan(0, SumBytes));
        if (known_.TryGetValue(sum, out Queue<int>? numbers) && numbers.TryDequeue(out int number))
            return number;
        sums_.Add(sum);
        return sums_.Count;
    }

    public void Write() => File.WriteAllLines(path_, sums_);
}
