namespace moriv.vanta.ui;

/// <summary>List files: one entry a line, if need be with its number and a tab before it. Entries without a number take the
/// smallest free ones in line order.</summary>
public partial class ResourceManager
{
    private const int NoNumber = -1;

    /// <summary>Replaces the list of one kind.</summary>
    public void SetLoadFileList(int kind, string[]? lines)
    {
        string[] list = lines is null ? [] : Array.ConvertAll(lines, line => line.Trim());
        loadNum_ += list.Length - list_[kind].Length;
        list_[kind] = list;
    }

    /// <summary>Reads the list files, unless the set is loaded already.</summary>
    public void LoadReady(JarInflater jar)
    {
        if (loaded_)
            return;
        Dispose();
        if (jar.GetDirectory() is { } directory)
            directory_ = "Data/" + directory;
        for (int kind = 0; kind < listFile_.Length; kind++)
        {
            if (listFile_[kind].Length == 0 || StringUtil.LoadStringArray(jar, listFile_[kind]) is not { } lines)
                continue;
            SetLoadFileList(kind, lines);
        }
    }

    public void LoadReady(byte[] data) => WithJar(new JarInflater(data), LoadReady);

    /// <summary>Takes the numbers off the entries of all lists.</summary>
    private int[][] TakeNumbers() => Array.ConvertAll(list_, static list =>
    {
        int[] numbers = new int[list.Length];
        for (int i = 0; i < list.Length; i++)
        {
            string[] parts = StringUtil.Split(list[i], "\t", true, false, false);
            numbers[i] = parts.Length >= 2 ? JInteger.ParseInt(parts[0]) : NoNumber;
            if (parts.Length >= 2)
                list[i] = parts[1];
        }

        return numbers;
    });

    /// <summary>Puts what lies by line into number order. The later of two lines with the same number wins; numbers that nobody
    /// claims stay empty.</summary>
    private static T[] Arrange<T>(T[] byLine, int[] numbers)
    {
        int largest = -1;
        foreach (int number in numbers)
            largest = Math.Max(largest, number);
        var arranged = new T[Math.Max(byLine.Length, largest + 1)];
        bool[] taken = new bool[arranged.Length];
        for (int i = 0; i < numbers.Length; i++)
        {
            if (numbers[i] == NoNumber)
                continue;
            arranged[numbers[i]] = byLine[i];
            taken[numbers[i]] = true;
        }

        int free = 0;
        for (int i = 0; i < numbers.Length; i++)
        {
            if (numbers[i] != NoNumber)
                continue;
            while (taken[free])
                free++;
            arranged[free++] = byLine[i];
        }

        return arranged;
    }

    /// <summary>An entry of another set's folder is left to a later load over that set's archive.</summary>
    private static bool IsDeferred(string entry) => entry.StartsWith("../") || entry.StartsWith("..\\");

    /// <summary>Whether the entry is loaded this time.</summary>
    private bool CheckFileEffective(string? entry) => !string.IsNullOrEmpty(entry) && IsDeferred(entry) == loaded_;

    /// <summary>The file of a picture or animation entry, without options; of a deferred one without its folder.</summary>
    private static string GetFileName(string entry)
    {
        string file = entry.Split(',')[0].Trim();
        return IsDeferred(file) ? file[(file.LastIndexOfAny(['/', '\\']) + 1)..].Trim() : file;
    }
}
