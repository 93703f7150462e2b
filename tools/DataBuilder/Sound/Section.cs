using System.Globalization;
using System.Linq;

namespace DataBuilder.Sound;

/// <summary>Some bars of a tune: their chords, and a line for each voice: written notes, or a pattern over the chords.</summary>
internal sealed class Section
{
    private const string Silent = "-";

    private readonly Dictionary<string, string> lines_ = [];
    private string[] chords_ = [];
    private (string Word, string Line) last_;
    private float[] dynamics_ = [1], paces_ = [1];

    public int Bars => chords_.Length;

    public Section Copy()
    {
        var copy = new Section { chords_ = chords_, dynamics_ = dynamics_, paces_ = paces_ };
        foreach ((string voice, string line) in lines_)
            copy.lines_[voice] = line;
        return copy;
    }

    /// <summary>Adds bars to the line set last.</summary>
    public void GoOn(string bars) => Set(last_.Word, last_.Line + bars);

    public void Set(string word, string line)
    {
        last_ = (word, line);
        if (word == "chords")
            chords_ = Bar(line);
        else if (word == "dynamics")
            dynamics_ = [.. Bar(line).Select(Force)];
        else if (word == "pace")
            paces_ = [.. Bar(line).Select(pace => float.Parse(pace, CultureInfo.InvariantCulture))];
        else
            lines_[word.TrimEnd('*')] = word[word.TrimEnd('*').Length..] + line;
    }

    private static float Force(string mark) => mark switch
    {
        "pp" => 0.55f,
        "p" => 0.68f,
        "mp" => 0.82f,
        "mf" => 1,
        "f" => 1.16f,
        "ff" => 1.3f,
        _ => throw new FormatException($"\"{mark}\" is no mark for loudness"),
    };

    /// <summary>The share of the tempo at a place in bars.</summary>
    public float Pace(double bar) => Between(paces_, bar);

    /// <summary>Changes evenly from each bar's mark to the next; the last mark holds on.</summary>
    private static float Between(float[] marks, double bar)
    {
        int number = Math.Clamp((int)bar, 0, marks.Length - 1);
        return float.Lerp(marks[number], marks[Math.Min(number + 1, marks.Length - 1)], (float)(bar - number));
    }

    private static string[] Bar(string line) =>
        line.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The notes of a voice, in beats from the section's start.</summary>
    public IEnumerable<Note> Notes(string voice, double beats)
    {
        if (!lines_.TryGetValue(voice, out string? line) || line == Silent)
            return [];
        if (line[0] == '=')
        {
            int sign = line.IndexOfAny(['+', '-']);
            int shift = int.Parse(line[sign..], CultureInfo.InvariantCulture);
            return Notes(line[1..sign], beats).Select(note => note with { Key = note.Key + shift });
        }

        bool isPattern = line[0] == '*';
        string[] bars = Bar(line.TrimStart('*'));
        if (!isPattern && bars.Length != Bars)
            throw new FormatException($"{voice} has {bars.Length} bars, the chords {Bars}");
        var notes = new List<Note>();
        var hand = new Hand();
        for (int bar = 0; bar < Bars; bar++)
        {
            string written = bars[bar % bars.Length];
            if (written == Silent)
                continue;
            if (isPattern)
                hand = new Hand();
            try
            {
                double length = hand.Write(written, chords_[bar], bar * beats, beats, isPattern, notes);
                if (Math.Abs(length - beats) > 0.001)
                    throw new FormatException($"{length} beats, not {beats}");
            }
            catch (FormatException fault)
            {
                throw new FormatException($"bar {bar + 1} of {voice}, \"{written}\": {fault.Message}");
            }
        }

        bool isRinging = line.StartsWith("**", StringComparison.Ordinal);
        return notes.Select(note => note with
        {
            Length = isRinging ? RingsUntil(note, notes, beats) - note.Start : note.Length,
            Force = note.Force * Between(dynamics_, note.Start / beats),
        });
    }

    /// <summary>A note of the chord rings until the chord or the bar is over, or until it is struck again. Passing notes
    /// would blur, so they end as written; low ones make way for the bass after two beats.</summary>
    private double RingsUntil(Note note, List<Note> notes, double beats)
    {
        string chords = chords_[(int)(note.Start / beats)];
        double place = note.Start % beats;
        if (!Chord.At(chords, place / beats).Holds(note.Key))
            return note.Start + note.Length;
        double span = beats / chords.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length;
        double change = note.Start + Math.Min(span - place % span, note.Key < Chord.LowestClose ? 2 : span);
        return notes.Where(later => later.Key == note.Key && later.Start > note.Start).Select(later => later.Start)
            .Append(change).Min();
    }

    /// <summary>Reads notes. A length holds on until another is written; a note without an octave is the one nearest to the note
    /// before.</summary>
    private sealed class Hand
    {
        /// <summary>A grace note comes so much before the note that it adorns.</summary>
        private const double Grace = 0.12;

        private int last_ = 69;
        private double length_ = 1;

        public double Write(string bar, string chords, double start, double beats, bool isPattern, List<Note> notes)
        {
            double place = 0.0;
            foreach (string token in bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                string word = TakeMarks(token, out float force, out double held);
                if (word.Split('/') is [var grace, var adorned])
                {
                    notes.Add(new Note(start + place - Grace, Grace, Key(grace), force * 0.8f));
                    word = adorned;
                }

                var keys = new List<int>();
                string[] letters = word.Split('+');
                for (int i = 0; i < letters.Length; i++)
                {
                    // The last of several notes carries the length of all.
                    string name = i == letters.Length - 1 ? TakeLength(letters[i]) : letters[i];
                    if (name is "." or "~")
                        continue;
                    keys.Add(isPattern ? Chord.At(chords, place / beats).Key(name) : Key(name));
                }

                for (int i = notes.Count - 1; word[0] == '~' && i >= 0 && notes[i].Start == notes[^1].Start; i--)
                    notes[i] = notes[i] with { Length = notes[i].Length + length_ };
                notes.AddRange(keys.Select(key => new Note(start + place, length_ * held, key, force)));
                place += length_;
            }

            return place;
        }

        /// <summary>! is louder, ? softer, ' short.</summary>
        private static string TakeMarks(string token, out float force, out double held)
        {
            string word = token.TrimEnd('!', '?', '\'');
            string marks = token[word.Length..];
            force = marks.Contains('!') ? 1.2f : marks.Contains('?') ? 0.65f : 1;
            held = marks.Contains('\'') ? 0.45 : 1;
            return word;
        }

        /// <summary>w h q e s: whole to sixteenth; t: a third of a quarter; a dot adds half.</summary>
        private string TakeLength(string word)
        {
            int end = word.Length;
            while (end > 1 && word[end - 1] == '.')
                end--;
            int at = "whqest".IndexOf(word[end - 1]);
            // "e" alone is the note, after a note or an octave it is the eighth.
            if (end < 2 || at < 0)
                return word;
            length_ = at == 5 ? 1 / 3.0 : 4.0 / (1 << at);
            for (int dot = end; dot < word.Length; dot++)
                length_ *= 1.5;
            return word[..(end - 1)];
        }

        private int Key(string name)
        {
            int step = "c d ef g a b".IndexOf(name[0]);
            if (step < 0 || name[0] == ' ')
                throw new FormatException($"\"{name}\" is no note");
            int at = 1;
            if (at < name.Length && name[at] is '#' or 'b')
                step += name[at++] == '#' ? 1 : -1;
            if (at == name.Length)
                return last_ += ((step - last_) % 12 + 18) % 12 - 6;
            if (!int.TryParse(name[at..], CultureInfo.InvariantCulture, out int octave))
                throw new FormatException($"\"{name}\" is no note");
            return last_ = 12 * (octave + 1) + step;
        }
    }
}
