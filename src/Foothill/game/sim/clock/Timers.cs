namespace form;

/// <summary>What counts down by itself: notices, balloons and banners.</summary>
internal static class Timers
{
    [Pending("the counters and notices")]
    public static void CountDown()
    {
    }

    [Pending("balloons and chatter")]
    public static void RunBalloons()
    {
    }

    [Pending("the banner of the time of day")]
    public static void RunTimeBar()
    {
    }

    [Pending("the cap of research points")]
    public static void CapResearchPoints()
    {
    }
}
