namespace Playtest;

/// <summary>What holds after every step of every game. That each window can be left is for <see cref="Answers"/> to find.
/// </summary>
internal static class Rules
{
    private const int LongestStandstill = 2000, TopLevel = 5, StepsBetweenAudits = 256;

    private static (int Week, int Clock) lastTime_;
    private static int standstill_, steps_;

    public static void Check()
    {
        if (MainMode != PlayMode.Playing)
            return;
        if (++steps_ % StepsBetweenAudits == 0)
        {
            CheckSave();
            Bookkeeping.Check();
        }

        CheckClock();
        CheckPeople();
        CheckFacilities();
    }

    private static void CheckSave()
    {
        try
        {
            VisitAudit.Check();
        }
        catch (System.IO.InvalidDataException refusal)
        {
            throw new RuleBroken("a save of this school, or a visit to it, would be refused: " + refusal.Message);
        }
    }

    private static void CheckClock()
    {
        if (lastTime_ != (TimeDay, GakuenDayTimeNow))
            (lastTime_, standstill_) = ((TimeDay, GakuenDayTimeNow), 0);
        else if (Session.IsOnCampus && IsWatching && ++standstill_ >= LongestStandstill)
            throw new RuleBroken($"the clock stands still at {GakuenDayTimeNow}");
    }

    private static void CheckPeople()
    {
        for (int person = 0; person < HumanMax; person++)
        {
            if (HumanEnabled[person] > 0 && !Cells.IsPlayable(People.CellX(person), People.CellY(person)))
                throw new RuleBroken($"person {person} stands off the map, at {HumanX[person]}, {HumanY[person]}");
        }
    }

    private static void CheckFacilities()
    {
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (BillEnabled[slot] > 0 && (BillInNow[slot] < 0 || BillWaitMax[slot] < 0))
                throw new RuleBroken($"{BillName[slot]} holds {BillInNow[slot]} people, and {BillWaitMax[slot]} are waiting");
        }

        if (KentikuLevel.AsSpan(0, KentikuMax).IndexOfAnyExceptInRange((sbyte)1, (sbyte)TopLevel) is >= 0 and var type)
            throw new RuleBroken($"{KentikuName[type]} has level {KentikuLevel[type]}");
    }
}
