namespace form;

/// <summary>The kinds of research points, as places of KenkyuPoint.</summary>
public static class ResearchKind
{
    public const int Arts    = 0;
    public const int Science = 1;
    public const int Sport   = 2;
    public const int Data    = 3;

    /// <summary>Visits and chats yield only so many kinds, from the first.</summary>
    public const int FoundOnCampus = 3;

    /// <summary>The school holds no more of a kind.</summary>
    public const int MostPoints = 999;
}
