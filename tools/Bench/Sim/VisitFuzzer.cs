/*
 * Forges schools with wild numbers, enters them as visits and watches for errors, hangs and
 * changed saves. Run holds a sound school as bytes; each round restores it, lets it run on, has
 * Forge make an upload from it and passes that to Visit. Forge changes the static number fields of
 * the game through reflection and puts them back afterwards. Errors arrive through the log, since
 * the fuzzer registers itself as listener, and the first message of a round becomes its fault.
 */
using System.IO;
using System.Linq;
using System.Reflection;
using System.Threading;
using Engine;
using form;
using java.io;
using main;
using moriv.vanta.io;
using moriv.vanta.util;
using static form.GameForm;

namespace Bench.Sim;

/// <summary>Visits schools that somebody has forged: sound in form, with wild numbers in their fields. A visit that is refused
/// must leave every save as it was, and one that is not must play without an error.</summary>
internal sealed class VisitFuzzer(int seed) : LogListener
{
    /// <summary>Most forgeries hold many wild numbers that the audit takes; one in so many holds a few of any kind.</summary>
    private const int UnfilteredOneIn = 4, ManyNumbers = 150, FewNumbers = 2;

    private const int TicksBetweenVisits = 311, TicksOfVisit = 4000;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    /// <summary>
    /// In a narrower field these wrap round: short.MaxValue becomes -1 in an sbyte.
    /// </summary>
    private static readonly long[] Extremes = [-1, -2, 0, 1, sbyte.MaxValue, sbyte.MinValue, short.MaxValue, short.MinValue,
        int.MaxValue, int.MinValue];

    private readonly Random random_ = new(seed);
    private readonly List<string> forged_ = [];
    /// <summary>
    /// Read-only arrays are included because their elements can still be written; constants and
    /// read-only single numbers are left out because they cannot be set.
    /// </summary>
    private readonly List<FieldInfo> fields_ =
    [
        .. typeof(GameForm).GetFields(BindingFlags.Static | BindingFlags.Public)
            .Where(field => IsNumbers(field.FieldType) && (field.FieldType.IsArray || !(field.IsLiteral || field.IsInitOnly))),
    ];

    private string? fault_;

    [Measurement("visits", "plays forged schools of other players: visits [COUNT] [SEED]")]
    private static void Run(string[] words)
    {
        if (!new VisitFuzzer(words.Length > 1 ? int.Parse(words[1]) : 1).Run(words.Length > 0 ? int.Parse(words[0]) : 300))
            Environment.Exit(1);
    }

    public void OnRecvLog(string? log, Exception? cause) => OnRecvLog($"{log} {cause}");

    /// <summary>
    /// Only the first message is kept, until Run clears it for the next visit.
    /// </summary>
    public void OnRecvLog(string? log) => fault_ ??= log;

    /// <summary>False after a fault.</summary>
    public bool Run(int count)
    {
        using var game = new RunningGame();
        Gpu.DropsDraws = true;
        Log.SetListener(this);
        int done = 0, refused = 0, faults = 0;
        // A hanging game never returns to the loop, so the timer ends the process from another
        // thread. Each round sets it anew, which gives every visit 60 seconds.
        using var watchdog = new Timer(_ => Environment.FailFast($"visit {done} hangs: {string.Join(' ', forged_)}"));
        byte[] sound = WriteSchool();
        for (; done < count && !RunningGame.HasEnded; done++)
        {
            watchdog.Change(Patience, Timeout.InfiniteTimeSpan);
            // The previous visit left another school in the static fields, so the sound one is
            // loaded before the game runs on.
            ReadSchool(sound);
            RunningGame.Tick(TicksBetweenVisits);
            sound = WriteSchool();
            // Nothing catches an exception here, so an audit that refuses the unspoilt school
            // stops the run instead of passing for a refused forgery.
            VisitAudit.Check();
            byte[] upload = Forge(filtered: done % UnfilteredOneIn != 0);
            // Cleared only after forging, so that messages logged while fields were being spoilt
            // do not count against the visit.
            fault_ = null;
            if (!Visit(upload))
                refused++;
            if (fault_ is null && !RunningGame.HasEnded)
                continue;
            faults++;
            Console.WriteLine($"visit {done}: {string.Join(' ', forged_)}\n{fault_}");
        }

        Console.WriteLine($"{done} forged schools (seed {seed}): {refused} refused, {done - refused} played, {faults} faults"
            + (RunningGame.HasEnded ? "; the last one ended the game" : ""));
        return faults == 0 && !RunningGame.HasEnded;
    }

    private bool Visit(byte[] upload)
    {
        // Taken before the attempt, as a refused visit is judged by comparing the stored records
        // before and after.
        byte[] before = ReadSaves();
        if (SchoolVisit.TryEnter(upload) is not null)
        {
            if (!before.SequenceEqual(ReadSaves()))
                fault_ = "refused, but a save has changed";
            return false;
        }

        try
        {
            SaveFuzzer.Play();
            RunningGame.Tick(TicksOfVisit);
            SaveFuzzer.Play();
        }
        catch (Exception error)
        {
            // An exception becomes the fault of this visit unless a message was logged earlier,
            // and the run goes on.
            OnRecvLog("", error);
        }

        return true;
    }

    /// <summary>A save of the running school with some numbers spoilt.</summary>
    private byte[] Forge(bool filtered)
    {
        forged_.Clear();
        var undos = new Stack<Action>();
        byte[] school = WriteSchool();
        while (forged_.Count < (filtered ? ManyNumbers : FewNumbers))
        {
            (string name, Action undo) = Spoil(fields_[random_.Next(fields_.Count)]);
            // A change counts only if the school can still be written and its bytes differ from
            // the last accepted ones; a field that is not saved, or a value equal to the old one,
            // is undone and another is tried. Accepted changes add up.
            if (TryWrite(filtered) is { } changed && !changed.SequenceEqual(school))
            {
                school = changed;
                forged_.Add(name);
                // The stack undoes the latest change first. If one number went from 3 to 9 and
                // then to 5, this restores 9 and then 3.
                undos.Push(undo);
            }
            else
                undo();
        }

        // Not all that was spoilt comes anew with the next school.
        while (undos.TryPop(out Action? undo))
            undo();
        // The record is made from the restored school, and only its game data is replaced by the
        // spoilt bytes written earlier.
        Property save = AppData.MakeGameRecord();
        save.bins[AppData.SAVEB_GAMEDATA] = school;
        return save.ToByteArray();
    }

    /// <summary>Null for a school that cannot be written, or would be refused.</summary>
    private static byte[]? TryWrite(bool audited)
    {
        try
        {
            if (audited)
                VisitAudit.Check();
            return WriteSchool();
        }
        catch (Exception error) when (error is InvalidDataException or ArgumentException or IndexOutOfRangeException)
        {
            return null;
        }
    }

    private (string Name, Action Undo) Spoil(FieldInfo field)
    {
        // Picks with equal chance an extreme, a number from 0 to 11, or one from -8 to 299.
        long wild = random_.Next(3) switch
        {
            0 => Extremes[random_.Next(Extremes.Length)],
            1 => random_.Next(12),
            _ => random_.Next(-8, 300),
        };
        object old = field.GetValue(null)!;
        if (old is not Array row)
        {
            field.SetValue(null, Narrow(wild, old));
            return ($"{field.Name}={field.GetValue(null)}", () => field.SetValue(null, old));
        }

        // Goes down through nested arrays, one random index at each level, until it meets a
        // number; the name grows along the way, as in "[3][0]". Half the picks fall within the
        // first 40 places. Rows must not be empty.
        for (string name = field.Name; ; row = (Array)old)
        {
            // Tables fill from the front.
            int at = random_.Next(random_.Next(2) == 0 ? row.Length : Math.Min(row.Length, 40));
            name += $"[{at}]";
            old = row.GetValue(at)!;
            if (old is Array)
                continue;
            row.SetValue(Narrow(wild, old), at);
            return ($"{name}={row.GetValue(at)}", () => row.SetValue(old, at));
        }
    }

    /// <summary>
    /// Reflection needs a box of the field's own type. The cast keeps the low bits, so 299 becomes
    /// 43 in an sbyte; the last case is long, the only other type that IsNumbers admits.
    /// </summary>
    private static object Narrow(long value, object like) =>
        like switch { sbyte => (sbyte)value, short => (short)value, int => (int)value, _ => (object)value };

    private static bool IsNumbers(Type type) => type.IsArray ? IsNumbers(type.GetElementType()!)
        : type == typeof(sbyte) || type == typeof(short) || type == typeof(int) || type == typeof(long);

    /// <summary>
    /// The range takes a count, hence the + 1 to include the last automatic save.
    /// </summary>
    private static byte[] ReadSaves() =>
        [.. Enumerable.Range(0, AppData.RSSYS_AUTO2 + 1).SelectMany(number => RecordStore.ReadRecord(AppData.RS_SYSTEM, number))];

    private static byte[] WriteSchool()
    {
        var stream = new ByteArrayOutputStream();
        Serialize(stream);
        return stream.ToByteArray();
    }

    private static void ReadSchool(byte[] school)
    {
        // The reset comes first because it would otherwise overwrite what Deserialize loads.
        Backtitle();
        NewGamePara();
        Deserialize(new ByteArrayInputStream(school));
        ResumeSchool();
        (ModeForm, ModeMenu, MainMode) = (WindowId.None, 0, PlayMode.Playing);
    }
}
