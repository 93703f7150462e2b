namespace Playtest;

/// <summary>A sensible player. Once a week, at noon, they look after the school; otherwise they watch and answer what comes up.
/// They keep no notes: all that they decide follows from the school as it stands.</summary>
internal static class Player
{
    /// <summary>In 240ths of the day; everybody is at school by then.</summary>
    private const int Noon = 120;

    /// <param name="until">The last week; without one, the game ends with its clear points.</param>
    public static void Play(int? until)
    {
        for (int lookedAfter = -1; ;)
        {
            Answers.ReturnToCampus();
            if (until is { } lastWeek ? TimeDay >= lastWeek : GameClear == 1 && EventMax == 0)
                return;
            if (TimeDay == lookedAfter || !Today.HasReached(Noon))
            {
                Session.Watch();
                continue;
            }

            lookedAfter = TimeDay;
            LookAfterSchool();
        }
    }

    private static void LookAfterSchool()
    {
        Growth.BuildClassrooms();
        Staff.Hire();
        Tasks.Challenge();
        Research.Start();
        Growth.BuildFacilities();
        Staff.Train();
        Lessons.Hold();
        if (Today.WeekOfYear == Tour.Week)
            Tour.Take();
    }
}
