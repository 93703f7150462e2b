namespace moriv.vanta.graphics;

/// <summary>What a run of draws added to the batches of a context, for deleting it later without drawing the rest anew. Valid
/// until the batches are begun again.</summary>
public class MeshRecord
{
    private List<(MeshBuilder.Group Group, IndexRange Range)>? entries_ = [];

    /// <summary>Marks everything recorded for deletion; it goes with the next alter pass. False when there is nothing left to
    /// delete: the record was deleted before, or its batches were begun anew.</summary>
    public bool Delete()
    {
        if (entries_ is null)
            return false;
        foreach ((MeshBuilder.Group group, IndexRange range) in entries_)
        {
            // A range shared with a combined record may have gone with that one.
            if (range.IsDeleted)
                continue;
            range.IsDeleted = true;
            for (int i = 0; i < range.Length; i++)
                group.RemoveIndex(range.Start + i);
        }

        entries_ = null;
        return true;
    }

    /// <summary>Takes over what another record holds; both may be deleted afterwards.</summary>
    public void Combine(MeshRecord record)
    {
        if (record.entries_ is not null)
            entries_?.AddRange(record.entries_);
    }

    /// <summary>One record for both; null only when both are.</summary>
    public static MeshRecord? Combine(MeshRecord? record1, MeshRecord? record2)
    {
        if (record1 is null || record2 is null)
            return record1 ?? record2;
        record1.Combine(record2);
        return record1;
    }

    public void Dispose() => entries_ = null;

    internal void Add(MeshBuilder.Group group, IndexRange range) => entries_?.Add((group, range));
}

/// <summary>A stretch of a group's index list, moved along when something before it is deleted.</summary>
internal sealed class IndexRange
{
    public int Start;
    public int Length;
    public bool IsDeleted;
}
