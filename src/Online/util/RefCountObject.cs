namespace online;

/// <summary>Counts its users, who have to release it down to 0 before it is dropped.</summary>
public class RefCountObject
{
    /// <summary>Only logs: a failure on the collector's thread would end the program.</summary>
    ~RefCountObject()
    {
        if (RefCount != 0)
            Debug.LogError("Deleting referenced object");
    }

    public int RefCount { get; private set; }

    public void AddRef() => RefCount++;

    public void ReleaseRef()
    {
        Debug.Assert(RefCount > 0, "mRefCount > 0");
        RefCount--;
    }
}
