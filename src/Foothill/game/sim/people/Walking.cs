using static form.GameForm;

namespace form;

/// <summary>A tick of a walk from waypoint to waypoint. The last but one lies on the road before the goal, where the line
/// forms; the last lies inside.</summary>
internal static class Walking
{
    /// <summary>Units of a step along an axis. Such steps keep to a grid of this size, on which they cannot drift.</summary>
    private const int AxisStep = 40;

    private const int CycleTicks = 16;

    public static void Step(int person, int underfoot)
    {
        DebugCode = 20;
        (int x, int y) = Waypoint(person);
        if (Distan(HumanX[person], HumanY[person], x, y) <= HumanWidthDistan)
            ReachWaypoint(person, x, y);

        DebugCode = 22;
        if (HumanBill[person] >= 0 && HumanNarabuLock[person] == LineState.Waiting)
            WaitingLine.Wait(person);

        DebugCode = 23;
        if (HumanNarabuLock[person] == LineState.LetIn)
            GoIn(person, underfoot);

        DebugCode = 24;
        Move(person);
    }

    private static (int X, int Y) Waypoint(int person) =>
        (HumanPX[person][HumanPNow[person]], HumanPY[person][HumanPNow[person]]);

    private static void ReachWaypoint(int person, int x, int y)
    {
        StandOn(person, x, y);
        if (IsCalledHome(person))
        {
            HumanBill[person] = -1;
            HumanMode[person] = PersonMode.Idle;
            return;
        }

        if (HumanPNow[person] == HumanPMax[person] - 2)
            ReachDoor(person);
        else if (HumanPMax[person] < 2)
            HumanNarabuLock[person] = LineState.LetIn;

        if (HumanNarabuLock[person] != LineState.Waiting && HumanPNow[person] < HumanPMax[person])
            HumanPNow[person]++;
    }

    private static void StandOn(int person, int x, int y)
    {
        (HumanX[person], HumanY[person]) = ((short)x, (short)y);
        HumanTempAnime[person] = 0;
    }

    /// <summary>At the end of the day a walk to a facility is given up, unless the person has got as far as its line.</summary>
    private static bool IsCalledHome(int person) =>
        HumanBill[person] >= 0 && !Facilities.IsGate(HumanBill[person]) && HumanGoMeet[person] == -1
        && HumanNarabuLock[person] == LineState.Approaching
        && (People.IsStudent(person) && GakuenMode == DayPeriod.GoingHome
            || People.IsTeacher(person) && GakuenTeacherMode == DayPeriod.GoingHome);

    /// <summary>Runs again in every tick in which the person stands in line.</summary>
    private static void ReachDoor(int person)
    {
        if (People.IsStudent(person) && Facilities.IsClassroom(HumanBill[person])
            && HumanStatus[person] is >= PersonStatus.AtSchool and < PersonStatus.Leaving
            && Objects.IsSilent(HumanObjec[person], BalloonLine.Phrase) && Rndm(10) <= 3)
            People.Say(person, Phrase.LetsStudy);

        if (HumanBill[person] >= 0 && HumanNarabuNon[person] == 0)
        {
            WaitingLine.Join(person);
            return;
        }

        HumanNarabuIndex[person] = 0;
        HumanNarabuLock[person] = LineState.LetIn;
    }

    private static void GoIn(int person, int underfoot)
    {
        int last = HumanPMax[person] - 1;
        DebugCode = 230;
        if (last >= 0 && !People.HasEntered(person))
            Enter(person, last);

        DebugCode = 234;
        if (HumanPNow[person] <= last)
            return;
        if (last >= 0)
            StandOn(person, HumanPX[person][last], HumanPY[person][last]);

        // One past the path, so that the person is found standing on its waypoint.
        (HumanPX[person][HumanPNow[person]], HumanPY[person][HumanPNow[person]]) = (HumanX[person], HumanY[person]);
        Arrival.Arrive(person, underfoot);
    }

    /// <summary>Remembers where the path ended, for the next search, and moves that end to the person's own spot.</summary>
    private static void Enter(int person, int last)
    {
        (HumanLastPX[person], HumanLastPY[person]) = ((short)HumanPX[person][last], (short)HumanPY[person][last]);
        short facilitySlot = HumanBill[person];
        if (facilitySlot >= 0 && !Facilities.IsGate(facilitySlot))
        {
            if (HumanNarabuNon[person] == 0)
                BillInNow[facilitySlot]++;
            HumanBillMax[person] = Seats.FreePlace(person);
            HumanInBillPos(person);
        }
        else if (HumanMeetHost[person] >= 1)
        {
            // Host and guests face each other across the cell.
            HumanPX[person][last] += HumanMeetHost[person] == 1 ? -120 : 170;
            HumanPY[person][last] -= 110;
        }
    }

    private static void Move(int person)
    {
        (int x, int y) = Waypoint(person);
        if (HumanX[person] == x && HumanY[person] == y)
        {
            HumanAnime[person] = (sbyte)StandingPose(person);
            return;
        }

        HumanDegree[person] = (short)Atan2(HumanX[person], HumanY[person], x, y);
        HumanWalkLong[person]++;
        int angle = (2 * HumanDegree[person] + 900) / 3 % sintbl.Length;
        int stepX = Stride(sintbl[angle]), stepY = Stride(costbl[angle]);
        if (Math.Abs(stepX) == AxisStep || Math.Abs(stepY) == AxisStep)
        {
            HumanX[person] -= (short)(HumanX[person] % AxisStep);
            HumanY[person] -= (short)(HumanY[person] % AxisStep);
        }

        HumanX[person] += (short)stepX;
        HumanY[person] += (short)stepY;

        HumanTempAnime[person] = (sbyte)((HumanTempAnime[person] + 1) % CycleTicks);
        HumanAnime[person] = (sbyte)(StandingPose(person) + WalkAnime[HumanTempAnime[person] * WalkAnime.Length / CycleTicks]);
    }

    /// <summary>One component of a step of about 38 units; within a few degrees of the axis a whole step of the grid.</summary>
    private static int Stride(int sine)
    {
        int units = sine * 15 / 100;
        return Math.Abs(units) == 38 ? Math.Sign(units) * AxisStep : units;
    }

    /// <summary>The quarters run north, east, south, west, as the poses do.</summary>
    private static int StandingPose(int person) => (495 - HumanDegree[person]) % 360 / 90 * (Pose.StandEast - Pose.StandNorth);
}
