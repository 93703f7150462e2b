namespace form;

/// <summary>The places whose picture EventGChange can replace.</summary>
public static class PictureKind
{
    public const int Home = 1, Season = 3, Event = 4, Grass = 7, Road1 = 8, Road2 = 9, Road3 = 10;
}
