namespace form;

/// <summary>The pieces of music (SoundBGM), by the number of their sound.</summary>
public static class Music
{
    public const int Campus      = -1;  // for SoundPlay: back to the music that fits the school
    public const int BigSchool   = 0;
    public const int Opening     = 1;   // a jingle
    public const int Tension     = 2;
    public const int ComicMarch  = 3;
    public const int Graduation  = 4;
    public const int MusicBox    = 5;
    public const int Evening     = 6;
    public const int LivelyMarch = 7;
    public const int SmallSchool = 8;
    public const int Title       = 9;
}
