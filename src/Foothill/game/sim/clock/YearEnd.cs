namespace form;

/// <summary>The turn of the school year.</summary>
internal static class YearEnd
{
    [Pending("the fast speed after the last year")]
    public static void OpenFastSpeed()
    {
    }
}
