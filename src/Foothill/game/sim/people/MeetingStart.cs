using static form.GameForm;

namespace form;

/// <summary>How a gathering comes about: a student picks a spot on the road nearby and invites one other student, friends
/// sooner than strangers.</summary>
internal static class MeetingStart
{
    // Ticks until a student who found nobody tries again.
    private const short RetryWait = 150, ChairsRetryWait = 10;

    /// <summary>Answers the meeting point when the person has formed a gathering, as its host.</summary>
    public static (int X, int Y)? Try(int person)
    {
        if (!HasUrge(person) || HumanMeetWait[person] != 0 || !IsInSchoolHours(person))
            return null;

        DebugCode = 725;
        (int x, int y) = ChoosePoint(person);
        MeetIndex = FreeSlot(person, x, y);
        DebugCode = 726;
        if (x < 1 || y < 1 || MeetIndex < 0 || !RoadSearch.ReachesMainGate(x, y) || !RoadSearch.CanReach(person, x, y))
            return null;

        OpenMemberList(MeetIndex, person);
        int partner = ChoosePartner(person, x, y);
        if (partner < 0 || !RoadSearch.CanReach(partner, x, y))
        {
            HumanMeetWait[person] = People.IsEventChair(person) ? ChairsRetryWait : RetryWait;
            return null;
        }

        MeetHumanMaxList[MeetIndex][MeetHumanMax[MeetIndex]++] = (short)partner;
        Found(MeetIndex, x, y);
        return (x, y);
    }

    /// <summary>The lonely try most often, and the chair of a school event at every chance.</summary>
    private static bool HasUrge(int person)
    {
        if (!People.IsStudent(person) || HumanZyumin[person] < 0 || HumanGoMeet[person] != -1 || HumanStudyLock[person] != 0
            || GakuenMode != DayPeriod.Lessons)
            return false;

        int oneIn = People.IsEventChair(person) ? 1
            : People.LevelOf(person, Trait.Sociability) >= 4 ? 8
            : HumanFriendMax[person] switch { <= 0 => 3, 1 => 6, _ => 12 };
        return Rndm(oneIn) == 0;
    }

    private static bool IsInSchoolHours(int person) =>
        HumanStatus[person] is >= PersonStatus.Commuting and < PersonStatus.Leaving;

    /// <summary>A walkable cell a few steps from where the last walk ended; (0, 0) when none was found.</summary>
    private static (int X, int Y) ChoosePoint(int person)
    {
        (int x, int y) = People.HasEntered(person)
            ? (HumanLastPX[person] / Cells.Units, HumanLastPY[person] / Cells.Units)
            : (People.CellX(person), People.CellY(person));
        return x >= 1 && y >= 1 && RouteStart.Stroll(x, y) is { } point ? point : (0, 0);
    }

    /// <summary>-1 when the host already stands on the point, another gathering has it, or all slots are in use.</summary>
    private static int FreeSlot(int host, int x, int y)
    {
        if (People.CellX(host) == x && People.CellY(host) == y)
            return -1;
        for (int meeting = 0; meeting < MeetEnabled.Length; meeting++)
        {
            if (MeetEnabled[meeting] == 1 && MeetPointX[meeting] == x && MeetPointY[meeting] == y)
                return -1;
        }

        return Array.IndexOf(MeetEnabled, (sbyte)0);
    }

    private static void OpenMemberList(int meeting, int host)
    {
        MeetHumanNow[meeting] = 0;
        Array.Clear(MeetHumanNowList[meeting]);
        Array.Clear(MeetHumanMaxList[meeting]);
        MeetHumanMaxList[meeting][0] = (short)host;
        MeetHumanMax[meeting] = 1;
    }

    private static int ChoosePartner(int host, int x, int y)
    {
        MeetListMax = 0;
        for (short other = 0; other < HumanMax; other++)
        {
            if (other == host || !CanBeInvited(other) || People.CellX(other) == x || People.CellY(other) == y)
                continue;

            int weight = Liking(host, other);
            if (IsTooShyFor(host, other))
                weight = 0;

            // The chair goes round everybody who has no costume yet, liked or not.
            if (People.IsEventChair(host) && HumanKigae[other] == 0)
                weight = 1;
            for (; weight > 0; weight--)
                MeetList[MeetListMax++] = other;
        }

        return MeetListMax >= 1 ? MeetList[Rndm(MeetListMax)] : -1;
    }

    private static bool CanBeInvited(int person)
    {
        if (!People.IsStudent(person) || HumanGoMeet[person] != -1 || !IsInSchoolHours(person) || HumanHome[person] < 0)
            return false;
        return PersonStep.IsAtLeisure(person)
            || HumanMode[person] == PersonMode.Inside && HumanBill[person] == HumanHome[person] && HumanZisyuMode[person] == 0;
    }

    /// <summary>The weight of a candidate. A close friend of the other sex counts most, a stranger of it least.</summary>
    private static int Liking(int host, int other)
    {
        int friendship = HumanFriend[host][other];
        if (ZyuminSeibetu[HumanZyumin[host]] == ZyuminSeibetu[HumanZyumin[other]])
        {
            return friendship switch
            {
                >= 7 => 4,
                >= 3 => 3,
                >= 1 => 2,
                _ => Rndm(4) <= 2 ? 2 : 0,
            };
        }

        return friendship switch
        {
            > 9 => 5,
            >= 7 => 4,
            >= 4 => 3,
            >= 1 => 1,
            _ => People.LevelOf(host, Trait.Sociability) > 2 && Rndm(3) < 2 ? 1 : 0,
        };
    }

    /// <summary>It takes courage to ask somebody of a higher year whom one hardly knows.</summary>
    private static bool IsTooShyFor(int host, int other)
    {
        int sociability = People.LevelOf(host, Trait.Sociability);
        return People.YearOf(host) < People.YearOf(other) && HumanFriend[host][other] <= 2 && sociability <= 4
            && Rndm(100) <= (sociability >= 3 ? 60 : 90);
    }

    private static void Found(int meeting, int x, int y)
    {
        MeetEnabled[meeting] = 1;
        MeetMode[meeting] = MeetTime[meeting] = MeetFirstTime[meeting] = MeetNextKigae[meeting] = 0;
        (MeetPointX[meeting], MeetPointY[meeting]) = (x, y);
        for (int place = 0; place < MeetHumanMax[meeting]; place++)
        {
            short member = MeetHumanMaxList[meeting][place];
            HumanGoMeet[member] = (short)meeting;
            HumanMeetHost[member] = (sbyte)(place + 1);
        }
    }
}
