using System.Globalization;
using System.IO;
using System.Linq;

namespace DataBuilder.Sound;

/// <summary>A note of one voice: places and lengths in beats, pitch as the number of its key (69 is the a of 440 Hz).</summary>
public readonly record struct Note(double Start, double Length, int Key, float Force);

/// <summary>A voice with all its notes. Its level is in decibels against the melody.</summary>
public sealed record Part(string Name, string Instrument, float Level, float Pan, List<Note> Notes);

/// <summary>A tune as written in <c>data/scores</c>; the README there explains the notation.</summary>
public sealed class Score
{
    private readonly Dictionary<string, Section> sections_ = [];
    private readonly Dictionary<string, string[]> voices_ = [];
    private string[] order_ = [];

    /// <summary>The second at which each beat begins, and that at which the last one ends.</summary>
    private readonly List<double> beats_ = [0];

    public double Tempo { get; private set; } = 120;

    /// <summary>Beats (quarter notes) in a bar.</summary>
    public double Bar { get; private set; } = 4;

    /// <summary>The share of a quarter that its first eighth takes: half in straight tunes, more in those that swing.</summary>
    public double Swing { get; private set; } = 0.5;

    public bool IsLoop { get; private set; }

    /// <summary>Seconds that ring on after the last bar of a tune that ends.</summary>
    public double Ring { get; private set; }

    /// <summary>Seconds for which the room rings.</summary>
    public double Room { get; private set; } = 1.1;

    /// <summary>Length in beats.</summary>
    public double Length { get; private set; }

    public List<Part> Parts { get; } = [];

    public static Score Parse(string text)
    {
        var score = new Score();
        Section? section = null;
        foreach ((string line, int number) in text.Split('\n').Select((line, index) => (line.Trim(), index + 1)))
        {
            if (line.Length == 0 || line[0] == '#')
                continue;
            try
            {
                section = score.Read(line, section);
            }
            catch (Exception fault) when (fault is FormatException or KeyNotFoundException or IndexOutOfRangeException)
            {
                throw new InvalidDataException($"line {number}, \"{line}\": {fault.Message}");
            }
        }

        score.Arrange();
        return score;
    }

    /// <summary>When a place in beats is played.</summary>
    public double SecondsAt(double place)
    {
        int beat = Math.Clamp((int)place, 0, beats_.Count - 2);
        return double.Lerp(beats_[beat], beats_[beat + 1], place - beat);
    }

    private Section? Read(string line, Section? section)
    {
        if (line[0] == '[')
        {
            string[] names = line.Trim('[', ']').Split(':', StringSplitOptions.TrimEntries);
            return sections_[names[0]] = names.Length > 1 ? sections_[names[1]].Copy() : new Section();
        }

        string[] words = line.Split((char[]?)null, 2, StringSplitOptions.RemoveEmptyEntries);
        string rest = words.Length > 1 ? words[1].Trim() : "";
        if (section is not null)
        {
            if (line[0] == '|')
                section.GoOn(line);
            else
                section.Set(words[0], rest);
            return section;
        }

        switch (words[0])
        {
            case "tempo":
                Tempo = Number(rest);
                break;
            case "bar":
                Bar = Number(rest);
                break;
            case "swing":
                Swing = Number(rest);
                break;
            case "ring":
                Ring = Number(rest);
                break;
            case "room":
                Room = Number(rest);
                break;
            case "loop":
                IsLoop = true;
                break;
            case "play":
                order_ = rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                break;
            case "voice":
                string[] voice = rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                voices_.Add(voice[0], voice);
                break;
            default:
                throw new FormatException("neither a setting nor a section");
        }

        return null;
    }

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    private void Arrange()
    {
        foreach ((string name, string[] words) in voices_)
            Parts.Add(new Part(name, words[1], (float)Number(words[2]), (float)Number(words[3]), []));
        foreach (string word in order_)
        {
            // "A+2" is section A, two keys higher.
            int sign = word.IndexOfAny(['+', '-']);
            string name = sign < 0 ? word : word[..sign];
            if (!sections_.TryGetValue(name, out Section? section))
                throw new InvalidDataException($"there is no section {name} to play");
            int shift = sign < 0 ? 0 : int.Parse(word[sign..], CultureInfo.InvariantCulture);
            foreach (Part part in Parts)
            {
                try
                {
                    part.Notes.AddRange(section.Notes(part.Name, Bar)
                        .Select(note => Swung(note) with { Key = note.Key + shift }));
                }
                catch (FormatException fault)
                {
                    throw new InvalidDataException($"section {name}, {fault.Message}");
                }
            }

            for (int beat = 0; beat < section.Bars * Bar; beat++)
                beats_.Add(beats_[^1] + 60 / (Tempo * section.Pace(beat / Bar)));
            Length += section.Bars * Bar;
        }
    }

    private Note Swung(Note note)
    {
        double start = Swung(note.Start);
        return note with { Start = start + Length, Length = Swung(note.Start + note.Length) - start };
    }

    private double Swung(double place)
    {
        double beat = Math.Floor(place);
        double part = place - beat;
        return beat + (part < 0.5 ? part * 2 * Swing : 1 - (1 - part) * 2 * (1 - Swing));
    }
}
