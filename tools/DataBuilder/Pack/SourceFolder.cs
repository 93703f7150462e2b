using System.IO;

namespace DataBuilder.Pack;

/// <summary>The repository's <c>data</c>, which a program started from within the repository finds above itself.</summary>
public static class SourceFolder
{
    public static string Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            string data = Path.Combine(folder.FullName, "data");
            if (Directory.Exists(Path.Combine(data, "art")))
                return data;
        }

        throw new IOException("the repository's data folder is not above the program");
    }
}
