namespace form;

/// <summary>Keeps the cursor, its cell and what lies under it in step.</summary>
internal static class CursorTracking
{
    [Pending("the glide of the cursor")]
    public static void Glide(GameForm form)
    {
    }

    [Pending("the cursor's cell, hovering and following")]
    public static void Track(GameForm form)
    {
    }
}
