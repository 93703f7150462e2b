namespace form;

/// <summary>What the cursor on the campus does (PointerMode). Saved: the numbers stay.</summary>
public static class CursorMode
{
    public const int Free      = 0;
    public const int Building  = 1;  // places the type PointerIndex
    public const int Following = 2;  // keeps PointerHuman in view
}
