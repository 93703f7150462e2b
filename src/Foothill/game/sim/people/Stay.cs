using static form.GameForm;

namespace form;

/// <summary>The time between walks: inside a facility, at a gathering, or loitering on the road. HumanTime counts its ticks.
/// </summary>
internal static class Stay
{
    /// <summary>The MeetTime of a gathering that was called off; its own step then breaks it up.</summary>
    private const int CalledOff = 999;

    public static void Inside(int person)
    {
        DebugCode = 30;
        short facilitySlot = HumanBill[person];
        if (facilitySlot < 0)
        {
            HumanMode[person] = PersonMode.Idle;
            HumanTime[person] = 0;
            return;
        }

        HumanAction(person);
        HumanTime[person]++;

        DebugCode = 301;
        bool isClassroom = Facilities.IsClassroom(facilitySlot);
        if (People.IsStudent(person) && HumanStudyLock[person] == 1)
        {
            // Only the end of the lesson frees a student who is held for it.
            if (!isClassroom)
                HumanStudyLock[person] = 0;
        }
        else if (People.IsTeacher(person) && isClassroom)
        {
            Teaching.Step(person, facilitySlot);
        }
        else if (!People.IsVisitor(person))
        {
            LeaveWhenDue(person, facilitySlot);
        }
    }

    public static void End(int person)
    {
        HumanMode[person] = PersonMode.Idle;
        HumanTime[person] = HumanZX[person] = HumanZY[person] = 0;
    }

    /// <summary>Members face each other once all are there. Until then they look about, and at last give up.</summary>
    public static void AtGathering(int person)
    {
        short meeting = HumanGoMeet[person];
        int waited = ++HumanTime[person];
        if (MeetTime[meeting] >= 1)
        {
            HumanAnime[person] = HumanMeetHost[person] == 1 ? Pose.StandEast : Pose.StandWest;
            return;
        }

        HumanAnime[person] = (waited % 130) switch
        {
            >= 86 and < 100 => Pose.SouthLookEast,
            >= 115 => Pose.SouthLookWest,
            _ => Pose.StandSouth,
        };

        // In a larger school the ways are longer, and so is the patience.
        bool isLate = Today.HasReached(SchoolDay.LessonEnd + 10);
        if (waited > 50 && (isLate || waited > SchoolStar * 15 + 140))
        {
            MeetTime[meeting] = CalledOff;
            Print("集合キャンセル");
        }
    }

    public static void Loiter(int person)
    {
        int tick = ++HumanTime[person];
        if (tick == 20 && Rndm(3) == 0)
            People.Say(person, Rndm(3) != 0 ? Phrase.WhatToDo : Phrase.Bored);
        HumanAnime[person] = (tick % 60 / 15) switch
        {
            1 => Pose.EastLookNorth,
            3 => Pose.EastLookSouth,
            _ => Pose.StandEast,
        };
    }

    private static void LeaveWhenDue(int person, int facilitySlot)
    {
        DebugCode = 302;
        if (HumanTime[person] < KentikuActionMax[BillKentiku[facilitySlot]] && !IsCalledAway(person, facilitySlot))
            return;

        DebugCode = 3024;
        End(person);

        // The fuller the classroom the longer the pause, so that a class doesn't leave as one.
        if (Facilities.IsClassroom(facilitySlot))
            HumanStop[person] = (short)(BillInNow[facilitySlot] * 10);
    }

    private static bool IsCalledAway(int person, int facilitySlot)
    {
        if (People.IsTeacher(person))
            return Facilities.IsStaffRoom(facilitySlot) && HumanTime[person] >= 10 && GakuenTeacherMode == DayPeriod.GoingHome;
        return facilitySlot == HumanHome[person] && GakuenMode == DayPeriod.GoingHome
            || HumanGoMeet[person] >= 0 && HumanZisyuMode[person] == 0;
    }
}
