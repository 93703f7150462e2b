namespace DataBuilder.Pack;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

/// <summary>Lists every packed file with its SHA-256 sum, by which the game finds a damaged installation at its start.</summary>
public static class Contents
{
    public static void Add(IDictionary<string, byte[]> files) => files["contents.txt"] = Encoding.UTF8.GetBytes(
        string.Concat(files.OrderBy(file => file.Key, StringComparer.Ordinal)
            .Select(file => $"{Convert.ToHexStringLower(SHA256.HashData(file.Value))}  {file.Key}\n")) + "end");
}
