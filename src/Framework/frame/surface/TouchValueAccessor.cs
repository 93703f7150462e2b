namespace moriv.vanta.surface;

/// <summary>Values that touch areas read and change on the form they belong to.</summary>
public interface TouchValueAccessor
{
    int GetTouchValue(int type, int index);

    void SetTouchValue(int type, int value);
}
