using System.IO;
using System.Text;
using Section = System.Collections.Generic.Dictionary<string, string>;

namespace online;

/// <summary>Reads and writes plain INI texts, one at a time. Names and values turn lower-case both ways. There are no comments
/// and no quoting: a line that is neither a header nor holds exactly one "=" is passed over.</summary>
public static class IniFileIO
{
    public const string IniSeperator = "=", SectionLSeperator = "[", SectionRSeperator = "]";
    public const bool IgonrePascal = true;

    private const string LogMark = "[IniFileIO:]";

    private static readonly Dictionary<string, Section> sectionSettings = [];
    private static FileStream? fileStream;
    private static StreamWriter? writer;

    public static string? FileName { get; set; }

    /// <summary>Reads a file; false when there is none. For writing it is made if need be. A section or a key that comes twice
    /// fails with <see cref="ArgumentException"/>; what came before it stays readable.</summary>
    public static bool OpenFile(string name, bool canWrite)
    {
        Close();
        FileName = name;
        try
        {
            fileStream = canWrite ? File.Open(name, FileMode.OpenOrCreate, FileAccess.ReadWrite) : File.OpenRead(name);
        }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException)
        {
            Debug.Log($"{LogMark}Cannot find the fie {name}. Message: {error.Message}");
            return false;
        }

        if (canWrite)
            AttachWriter(fileStream);
        Read(fileStream, name);
        return true;
    }

    /// <summary>As <see cref="OpenFile"/>, for reading.</summary>
    public static void OpenBuffer(byte[] text)
    {
        Close();
        Read(new MemoryStream(text), null);
    }

    /// <summary>Begins an empty file; false when it cannot be made.</summary>
    public static bool CreateFile(string name)
    {
        Close();
        FileName = name;
        try
        {
            fileStream = File.Create(name);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Debug.Log($"{LogMark}Cannot create the fie {name}. Message: {error.Message}");
            return false;
        }

        AttachWriter(fileStream);
        return true;
    }

    /// <summary>Writes out what is still held, and forgets the document.</summary>
    public static void Close()
    {
        using FileStream? file = fileStream;
        using StreamWriter? text = writer;
        (fileStream, writer) = (null, null);
        sectionSettings.Clear();
    }

    /// <summary>Empty when the section is missing, null when only the key is.</summary>
    public static string? ReadString(string section, string key) =>
        sectionSettings.TryGetValue(Lower(section), out Section? keys) ? keys.GetValueOrDefault(Lower(key)) : "";

    public static bool ReadBool(string section, string key) => StrParser.ParseBool(ReadString(section, key), false);

    public static int ReadInt(string section, string key) => StrParser.ParseDecInt(ReadString(section, key), -1);

    public static float ReadFloat(string section, string key) => StrParser.ParseFloat(ReadString(section, key), -1);

    /// <summary>What was read is forgotten: only keys written from now on count as written.</summary>
    public static void BeginWrite(bool append)
    {
        Debug.Log(LogMark + "Begin write contents.");
        if (append)
            EndLastLine();
        else
        {
            Writer.Flush();
            Writer.BaseStream.SetLength(0);
        }

        sectionSettings.Clear();
    }

    /// <summary>Adds a line at the end, so the keys of a section have to be written together. A key is written once.</summary>
    public static void Write(string section, string key, string value)
    {
        (section, key, value) = (Lower(section), Lower(key), Lower(value));
        StreamWriter text = Writer;
        if (sectionSettings.TryAdd(section, []))
            text.WriteLine(SectionLSeperator + section + SectionRSeperator);
        if (sectionSettings[section].TryAdd(key, value))
            text.WriteLine(key + IniSeperator + value);
        else
            Debug.Log(LogMark + "The setting has a same key, don't write it again.");
    }

    public static void Write(string section, string key, bool value) => Write(section, key, value.ToString());

    public static void Write(string section, string key, int value) => Write(section, key, value.ToString());

    public static void Write(string section, string key, float value) => Write(section, key, value.ToString());

    public static void Write(string line) => Writer.WriteLine(line);

    /// <summary>Goes straight to the file, ahead of text that is still held.</summary>
    public static void Write(byte[] bytes) => Writer.BaseStream.Write(bytes);

    /// <summary>The text reaches the file at <see cref="Close"/>.</summary>
    public static void EndWrite() => Debug.Log(LogMark + "End write contents.");

    /// <summary>What stands between the brackets of a header, blanks included; empty for any other line.</summary>
    public static string SplitSection(string line)
    {
        int open = line.IndexOf(SectionLSeperator, StringComparison.Ordinal);
        int close = line.IndexOf(SectionRSeperator, StringComparison.Ordinal);
        if (open < 0 || close < 0)
            return "";
        return open < close ? line[(open + 1)..close] : throw new ArgumentException("Brackets the wrong way round: " + line);
    }

    private static StreamWriter Writer =>
        writer ?? throw (fileStream is null ? new FileNotFoundException("") : new NullReferenceException(""));

    private static string Lower(string text) => text.ToLowerInvariant();

    private static void AttachWriter(FileStream file) =>
        writer = new StreamWriter(file, new UTF8Encoding(false), leaveOpen: true) { NewLine = "\n" };

    /// <summary>Otherwise the first new line would become part of the last old one.</summary>
    private static void EndLastLine()
    {
        if (writer is null)
            return;
        writer.Flush();
        if (writer.BaseStream.Length == 0)
            return;
        writer.BaseStream.Seek(-1, SeekOrigin.End);
        if (writer.BaseStream.ReadByte() is not ('\n' or '\r'))
            writer.WriteLine();
    }

    /// <param name="name">The file, for the log; null logs nothing.</param>
    private static void Read(Stream source, string? name)
    {
        using var reader = new StreamReader(source, Encoding.UTF8, leaveOpen: true);
        Section? current = null;
        for (int number = 1; reader.ReadLine() is { } line; number++)
        {
            if (SplitSection(line) is { Length: > 0 } section)
                sectionSettings.Add(Lower(section), current = []);
            else if (current is not null && line.Split(IniSeperator) is [string key, string value])
                current.Add(Lower(key.Trim()), Lower(value.Trim()));
            else if (name is not null)
                Debug.Log($"{LogMark}The line in file {name} is not a INI config. The line num is {number}");
        }
    }
}
