namespace form;

/// <summary>Facilities going up.</summary>
internal static class Construction
{
    [Pending("building sites")]
    public static void Step()
    {
    }

    [Pending("the search after a completion")]
    public static void SearchCombinations()
    {
    }
}
