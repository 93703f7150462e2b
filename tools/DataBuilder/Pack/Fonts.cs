namespace DataBuilder.Pack;

using System;
using System.Collections.Generic;
using System.IO;

/// <summary>Takes the text faces from the installed packages, with their licences.</summary>
public static class Fonts
{
    private static readonly (string Source, string Target)[] _files =
    [
        ("/usr/share/fonts/opentype/mplus/Mplus1-Medium.otf", "Fonts/default.otf"),
        ("/usr/share/fonts/opentype/mplus/Mplus1Code-Medium.otf", "Fonts/default-ja.otf"),
        ("/usr/share/fonts/truetype/vlgothic/VL-Gothic-Regular.ttf", "Fonts/fallback.ttf"),
        ("/usr/share/doc/fonts-mplus/copyright", "Fonts/licence-default.txt"),
        ("/usr/share/doc/fonts-vlgothic/copyright", "Fonts/licence-fallback.txt"),
    ];

    public static void Add(IDictionary<string, byte[]> files)
    {
        foreach (var (source, target) in _files)
        {
            if (File.Exists(source))
                files[target] = File.ReadAllBytes(source);
            else
                Console.WriteLine($"{source} is not installed (packages fonts-mplus, fonts-vlgothic); "
                    + "the game will use a face of the system");
        }
    }
}
