namespace moriv.vanta.util;

/// <content>What a language pack consists of once it is read.</content>
public static partial class Language
{
    /// <summary>How a data file is cut into lines and segments.</summary>
    public sealed class LangPackFormat(string file, char lineCode, char segCode)
    {
        public readonly string File = file;
        public readonly char LineCode = lineCode;
        public readonly char SegCode = segCode;
    }

    /// <summary>A place in a data file, both numbers from 0.</summary>
    public readonly struct Position(int line, int segment)
    {
        public readonly int Line = line;
        public readonly int Segment = segment;
    }

    /// <summary>The record whose text stands at a place.</summary>
    public readonly struct RecordPosition(int line, int segment, LangPackRecord record)
    {
        public readonly int Line = line;
        public readonly int Segment = segment;
        public readonly LangPackRecord Record = record;
    }

    /// <summary>One text of the template, and what the pack says in its place.</summary>
    public sealed class LangPackRecord
    {
        public readonly int Id;

        /// <summary>Data file in lower case without extension, or <see cref="LibraryFile"/>; none in a pack by itself.</summary>
        public string? File;

        /// <summary>Where the text stands: the same text may stand at several places.</summary>
        public readonly List<Position> Positions = [];

        /// <summary>The source text, an element for each segment that it covers.</summary>
        public List<string> From = [];

        /// <summary>The translation, an element for each segment that it becomes; empty without one. Records may share it.
        /// </summary>
        public List<string> To = [];

        /// <summary>The translation was taken from a shipped pack.</summary>
        public bool RefOther;

        /// <summary>The earlier record that the translation refers to.</summary>
        public LangPackRecord? RefRecord;

        public LangPackRecord(int id, string? file, string? text)
        {
            Id = id;
            File = file;
            if (text is not null)
                From.Add(text);
        }

        public void AddPosition(int line, int segment) => Positions.Add(new Position(line, segment));
    }

    /// <summary>The header of a pack as the language list shows it.</summary>
    public sealed class LanguagePackInfo
    {
        /// <summary>The maker, who answers for every pack in the list.</summary>
        public string? Author;
        public string? Code;
        public string? Title;
        public string? Appli;
        public string? Version;
        public string? Scale;

        /// <summary>Whom the file names as its author.</summary>
        public string? Translator;
    }
}
