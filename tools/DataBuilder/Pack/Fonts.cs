namespace DataBuilder.Pack;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Takes the text faces from wherever this machine keeps its fonts. <c>DataBuilder.csproj</c> does the looking, so
/// that the data is packed anew when one appears.</summary>
public static class Fonts
{
    private static readonly (string Name, string Target)[] _faces =
    [
        ("Mplus1-Medium.otf", "Fonts/default.otf"),
        ("Mplus1Code-Medium.otf", "Fonts/default-ja.otf"),
        ("VL-Gothic-Regular.ttf", "Fonts/fallback.ttf"),
    ];

    public static void Add(IDictionary<string, byte[]> files)
    {
        var list = Path.Combine(AppContext.BaseDirectory, "faces.txt");
        var found = File.Exists(list) ? File.ReadAllLines(list) : [];
        foreach (var (name, target) in _faces)
        {
            if (found.FirstOrDefault(path => Path.GetFileName(path).Equals(name, StringComparison.OrdinalIgnoreCase)) is { } path)
                files[target] = File.ReadAllBytes(path);
            else
                Console.WriteLine($"DataBuilder : warning FACE : The font {name} is not installed (M PLUS and VL Gothic, see "
                    + "the README). The game uses a face of the system until it is.");
        }
    }
}
