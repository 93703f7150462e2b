using System.Linq;

namespace moriv.vanta.ui;

/// <summary>The frame as a snapshot meets it: it can wait for the end of an update and hold the next one.</summary>
internal interface IFrameGate
{
    /// <summary>The save was cancelled or requested anew; the snapshot is given up.</summary>
    bool IsBreak { get; }

    /// <summary>Differs from one update to the next.</summary>
    long UpdateStartTime { get; }

    /// <summary>Waits for the end of the running update; false when the frame cannot be waited for.</summary>
    bool WaitForUpdate();

    void Hold();

    /// <summary>Lets the frame go on and gives for how many milliseconds it was held up.</summary>
    long Release();
}

/// <summary>Copies a save tree and packs its blocks so that everything belongs to one moment, while the game keeps running. A
/// pass counts when no update started during it, or when two passes agree. Blocks that keep changing are packed while the
/// frame is held, those that changed most often first, and in the last attempt all of them.</summary>
internal sealed class SaveSnapshot(PropertyBase source, SaveRecorder.PackMethod pack, SaveRecorder.PrePackMethod? prePack,
    SaveRecorder.PostPackMethod? postPack, IFrameGate gate)
{
    private const int Attempts = 5;

    private enum Pass
    {
        GivenUp,
        Undisturbed,
        Disturbed,
    }

    private readonly byte[]?[] first_ = new byte[]?[source.bins.Length];
    private readonly byte[]?[] second_ = new byte[]?[source.bins.Length];

    /// <summary>Block numbers with how often each one differed, the most restless first.</summary>
    private (int Id, int Misses)[] blocks_ = Enumerable.Range(0, source.bins.Length).Select(id => (id, 0)).ToArray();

    private Property copy_ = null!;

    public int TryCount { get; private set; }

    /// <summary>Milliseconds for which the frame was held up, in total and the last time.</summary>
    public long LockTotalTime { get; private set; }
    public long LockTime { get; private set; }

    public IEnumerable<int> MissedBlocks => blocks_.Where(block => block.Misses > 0).Select(block => block.Id);

    /// <summary>The copy, or null when it was given up; fails when the game never stands still.</summary>
    public Property? Take()
    {
        copy_ = source.ToProperty();
        for (TryCount = 1; TryCount <= Attempts; TryCount++)
        {
            if (gate.IsBreak)
                return null;
            if (TryCount == Attempts)
                blocks_ = Array.ConvertAll(blocks_, block => (block.Id, block.Misses + 1));

            byte[]?[] accepted = second_;
            Pass pass = TryCount == 1 ? PackFreely(out accepted) : PackHeld();
            if (gate.IsBreak || pass == Pass.GivenUp)
                return null;
            if (pass == Pass.Undisturbed || Agree())
            {
                accepted.CopyTo(copy_.bins, 0);
                return copy_;
            }
        }

        throw new InvalidOperationException("serialize failure (full syncro)");
    }

    public string Report(long packTime, long totalTime)
    {
        string text = $"try : {TryCount}\npack : {packTime} ms\ntotal : {totalTime} ms";
        if (MissedBlocks.Any())
            text += "\nmiss : " + string.Join(',', MissedBlocks);
        if (LockTotalTime > 0)
            text += $"\nlock : {LockTime} / {LockTotalTime} ms";
        return text;
    }

    /// <summary>Up to two passes beside the running game; the second is not needed when no update disturbed the first.</summary>
    private Pass PackFreely(out byte[]?[] target)
    {
        target = first_;
        for (int pass = 0; pass < 2; pass++)
        {
            target = pass == 0 ? first_ : second_;
            if (!gate.WaitForUpdate())
                return Pass.GivenUp;
            long start = gate.UpdateStartTime;
            prePack?.Invoke();
            CopyProperty(copy_, source);
            bool complete = true;
            for (int id = 0; id < target.Length && !gate.IsBreak; id++)
            {
                try
                {
                    target[id] = pack(id);
                }
                catch (Exception)
                {
                    // The game changed under the packing; the next pass sees it whole.
                    target[id] = null;
                    complete = false;
                }
            }

            postPack?.Invoke(target);
            if (gate.IsBreak)
                return Pass.GivenUp;
            if (complete && gate.UpdateStartTime == start)
                return Pass.Undisturbed;
        }

        return Pass.Disturbed;
    }

    /// <summary>Packs the restless blocks while the frame is held, and the others once more beside it.</summary>
    private Pass PackHeld()
    {
        if (!gate.WaitForUpdate())
            return Pass.GivenUp;
        int restless = blocks_.Count(block => block.Misses > 0);
        gate.Hold();
        try
        {
            prePack?.Invoke();
            CopyProperty(copy_, source);
            for (int i = 0; i < restless && !gate.IsBreak; i++)
            {
                int id = blocks_[i].Id;
                first_[id] = second_[id] = pack(id);
            }
        }
        finally
        {
            LockTime = gate.Release();
            LockTotalTime += LockTime;
        }

        for (int i = restless; i < blocks_.Length && !gate.IsBreak; i++)
        {
            int id = blocks_[i].Id;
            first_[id] = second_[id];
            second_[id] = pack(id);
        }

        postPack?.Invoke(second_);
        return Pass.Disturbed;
    }

    /// <summary>Whether both passes saw the same; otherwise the blocks that differ move to the front.</summary>
    private bool Agree()
    {
        bool agree = true;
        for (int i = 0; i < blocks_.Length; i++)
        {
            (int id, int misses) = blocks_[i];
            if (first_[id] is { } one && second_[id] is { } other && one.AsSpan().SequenceEqual(other))
                continue;
            blocks_[i] = (id, misses + 1);
            agree = false;
        }

        if (!agree)
            blocks_ = blocks_.OrderByDescending(block => block.Misses).ToArray();
        return agree;
    }

    /// <summary>Brings the values up to date; the blocks are packed instead.</summary>
    private static void CopyProperty(Property dst, PropertyBase source)
    {
        Property src = source as Property ?? source.ToProperty();
        dst.ints = Copy(dst.ints, src.ints);
        dst.lngs = Copy(dst.lngs, src.lngs);
        dst.strs = Copy(dst.strs, src.strs);
        for (int i = 0; i < (src.pros?.Length ?? 0); i++)
        {
            if (src.pros![i] is { } child)
                CopyProperty(dst.pros[i] ??= new Property(), child);
            else
                dst.pros[i] = null!;
        }
    }

    private static T[] Copy<T>(T[]? dst, T[]? src)
    {
        if (src is null)
            return null!;
        if (dst is null || dst.Length != src.Length)
            dst = new T[src.Length];
        src.CopyTo(dst, 0);
        return dst;
    }
}
