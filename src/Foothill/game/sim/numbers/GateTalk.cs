namespace form;

/// <summary>The places of GakuenFukiTalk: how many balloons the students may still show on their ways.</summary>
public static class GateTalk
{
    public const int Coming  = 0;
    public const int Leaving = 1;
}
