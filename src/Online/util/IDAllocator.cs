namespace online;

/// <summary>Hands out ids that are not in use, counting up from 2 and beginning again at 1 when the numbers run out.</summary>
public class IDAllocator
{
    public const int ID_START = 1;

    private readonly HashSet<int> _usedIDs = [];
    private int _currentID = ID_START;

    /// <summary>The first number that is no id.</summary>
    internal int End { get; init; } = int.MaxValue;

    public int NewID()
    {
        if (_usedIDs.Count == End - ID_START)
            throw new InvalidOperationException("Every id is in use.");
        do
        {
            if (++_currentID == End)
                _currentID = ID_START;
        }
        while (!_usedIDs.Add(_currentID));
        return _currentID;
    }

    public void ReleaseID(int id) => _usedIDs.Remove(id);
}
