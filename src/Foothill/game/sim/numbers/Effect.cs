namespace form;

/// <summary>The effects and jingles of SoundPlay and ObjecSound. Effect n is sound n + <see cref="FirstSound"/>.</summary>
public static class Effect
{
    public const int FirstSound = 11;

    public const int None         = -1;
    public const int Gain         = 0;
    public const int Result       = 1;   // a jingle
    public const int Failure      = 2;   // a jingle
    public const int Notice       = 3;
    public const int Crash        = 4;
    public const int Hammer       = 5;
    public const int Fanfare      = 6;   // a jingle
    public const int SchoolBell   = 7;   // a jingle
    public const int Page         = 8;
    public const int Aura         = 9;
    public const int Pop          = 10;
    public const int Knock        = 11;
    public const int Disappointed = 12;
    public const int Coins        = 13;
    public const int Cork         = 14;
    public const int Lesson       = 15;  // a jingle
}
