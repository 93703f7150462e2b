namespace DataBuilder.Pack;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

/// <summary>The numbers by which language packs name texts. A Japanese text keeps its number for good, so that a player's pack
/// still fits after an update of the game.</summary>
/// <remarks><c>text/numbers.txt</c> has a line for each number: the sum of its text, also of one that the game no longer has. New
/// texts get the numbers behind them, in their order; those hold only once <see cref="Write"/> has added them.</remarks>
public sealed class TextNumbers
{
    private const int _sumBytes = 5;

    private readonly string _path;
    private readonly List<string> _sums;

    /// <summary>Numbers that are not taken yet. Several texts may have the same words.</summary>
    private readonly Dictionary<string, Queue<int>> _known;

    public TextNumbers(string textFolder)
    {
        _path = Path.Combine(textFolder, "numbers.txt");
        _sums = File.Exists(_path) ? [.. File.ReadLines(_path)] : [];
        _known = _sums.Select((sum, index) => (Sum: sum, Number: index + 1)).GroupBy(line => line.Sum)
            .ToDictionary(same => same.Key, same => new Queue<int>(same.Select(line => line.Number)));
    }

    /// <summary>The number of the next text with these words in a table.</summary>
    public int Take(string table, string japanese)
    {
        var sum = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{table}\t{japanese}")).AsSpan(0, _sumBytes));
        if (_known.TryGetValue(sum, out var numbers) && numbers.TryDequeue(out var number))
            return number;
        _sums.Add(sum);
        return _sums.Count;
    }

    public void Write() => File.WriteAllLines(_path, _sums);
}
