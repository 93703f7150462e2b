using System;
using System.Collections.Generic;
using System.Linq;
using form;
using java.util;
using moriv.vanta.util;

namespace SchoolPrint;

/// <summary>Prints a table of the game as text: <c>dotnet run --project tools/SchoolPrint -- lessons Name Hiyou</c>.</summary>
static class Program
{
    static int Main(string[] words)
    {
        var family = words.Length == 0 ? null : Family.All.FirstOrDefault(family => family.Name == words[0]);
        if (family == null)
        {
            Console.Error.WriteLine("usage: SchoolPrint TABLE [COLUMN ...]");
            Console.Error.WriteLine("  " + string.Join(' ', Family.All.Select(family => family.Name)));
            return 2;
        }

        Language.TranslateEnable = false;
        GameForm.Rnd = new JRandom(1);
        GameForm.NewGamePara();
        Print(family.Read(words[1..]));
        return 0;
    }

    private static void Print(List<string[]> rows)
    {
        var widths = rows[0].Select((_, column) => rows.Max(row => Width(row[column]))).ToArray();
        foreach (var row in rows)
        {
            var cells = row.Select((cell, column) => cell + new string(' ', widths[column] - Width(cell)));
            Console.WriteLine(string.Join("  ", cells).TrimEnd());
        }
    }

    /// <summary>Columns on a terminal, where full-width characters take two.</summary>
    private static int Width(string text) => text.Sum(c => c is >= '\u1100' and < '\uFF61' or > '\uFF9F' ? 2 : 1);
}
