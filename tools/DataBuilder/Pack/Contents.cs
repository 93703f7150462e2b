using System.Linq;
using System.Text;
using moriv.vanta.io;

namespace DataBuilder.Pack;

/// <summary>Lists every packed file with its sum, by which the game finds a damaged installation at its start.</summary>
public static class Contents
{
    public static void Add(IDictionary<string, byte[]> files) => files["contents.txt"] = Encoding.UTF8.GetBytes(
        string.Concat(files.OrderBy(file => file.Key, StringComparer.Ordinal)
            .Select(file => $"{FileSum.Of(file.Value)}  {file.Key}\n")) + "end");
}
