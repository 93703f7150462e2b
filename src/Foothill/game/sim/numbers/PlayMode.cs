namespace form;

/// <summary>Whether a school is being played (MainMode). Anything but <see cref="Playing"/> holds the simulation.</summary>
public static class PlayMode
{
    public const int Playing   = 0;
    public const int Title     = 5;   // also while a new school is set up
    public const int Adjusting = 99;  // the developers' mode for placing pictures
}
