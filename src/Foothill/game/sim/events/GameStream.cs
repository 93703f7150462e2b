using static form.GameForm;

namespace form;

/// <summary>The one order of a saved school, for both directions. The stream has no header and no lengths: every value's place
/// and width are fixed for ever. Tables may grow at their end: the stream counts their rows, or <see cref="SaveFormat"/> does.
/// </summary>
internal static partial class GameStream
{
    public static void Walk(StateWalk walk, SaveFormat format)
    {
        Header(walk);
        Results(walk);
        Size(walk, format);
        Calendar(walk);
        LessonsAndTasks(walk);
        Clock(walk);
        Research(walk);
        Events(walk);
        Money(walk);
        CameraAndCursor(walk);

        Map(walk);
        FacilityTypes(walk);
        PlacedFacilities(walk, format);
        Discoveries(walk);
        Trip(walk);
        Residents(walk);
        Meetings(walk);
        Persons(walk);
        Friendships(walk);
        DrawableObjects(walk);
    }

    private static void Header(StateWalk walk)
    {
        walk.Text(ref SchoolName);
        walk.Int(ref TimeDay);
        walk.Int(ref GameClear);
        walk.Int(ref GameSpeed);
        walk.Int(ref SetDrawAlpha);
        walk.Int(ref SetDrawWall);
        walk.Int(ref PointingDevicePower);
        walk.Int(ref MapFieldIndex);
        for (int i = 0; i < ReportPoint.Length; i++)
        {
            walk.Short(ref ReportPoint[i]);
            walk.Short(ref ReportMaxPoint[i]);
        }

        // Of the looks only the uniforms change.
        walk.Byte(ref SeifukuKigae[0][0]);
        walk.Byte(ref SeifukuKigae[1][0]);
    }

    private static void Results(StateWalk walk)
    {
        foreach (short[] subject in SchoolKamokuTest)
            walk.Shorts(subject);
        for (int i = 0; i < SchoolSeiseki.Length; i++)
        {
            walk.Short(ref SchoolSeiseki[i]);
            walk.Short(ref SchoolRank[i]);
        }

        walk.Int(ref SchoolMaxRank);
        walk.Int(ref SchoolZenkaiRank);
        walk.Int(ref SchoolKenMax);
        walk.Int(ref SchoolBoy);
        walk.Int(ref SchoolSotugyoMax);
        walk.Ints(SchoolData);
    }

    private static void Size(StateWalk walk, SaveFormat format)
    {
        for (int i = 0; i < SchoolSeitoMax.Length; i++)
        {
            walk.Byte(ref SchoolSeitoMax[i]);
            walk.Byte(ref SchoolClassMax[i]);
        }

        walk.Byte(ref SchoolStar);
        walk.Short(ref SchoolKakoNinki);
        foreach (short[] group in SchoolNinki)
            walk.Shorts(group);
        walk.Shorts(SenmonPointList.AsSpan(0, format.Spots));
    }

    private static void Calendar(StateWalk walk)
    {
        int entries = walk.Rows(CalenListMax);
        walk.Int(ref CalenIndex);
        for (int i = 0; i < entries; i++)
        {
            walk.Int(ref CalenList[i]);
            walk.Byte(ref CalenEnabled[i]);
            walk.Byte(ref CalenDay[i]);
            walk.Byte(ref CalenRest[i]);
        }

        // The list names the entries in the order of the school year, new ones among the old.
        if (entries < CalenListMax)
            BuildCalendarList();

        // Of the school events only the number is kept.
        walk.Rows(GyouziMax);
    }

    private static void LessonsAndTasks(StateWalk walk)
    {
        int lessons = walk.Rows(ZyugyoMax);
        walk.Int(ref ZyugyoZikkoIndex);
        walk.Int(ref ZyugyoZikkoHuman);
        for (int i = 0; i < lessons; i++)
        {
            walk.Byte(ref ZyugyoEnabled[i]);
            walk.Int(ref ZyugyoKaisai[i]);
        }

        int tasks = walk.Rows(KadaiMax);
        walk.Int(ref KadaiChosenMax);
        for (int i = 0; i < tasks; i++)
        {
            walk.Byte(ref KadaiEnabled[i]);
            walk.Byte(ref KadaiLevelNow[i]);
            walk.Byte(ref KadaiLevelMax[i]);
        }
    }

    private static void Clock(StateWalk walk)
    {
        walk.Int(ref GakuenMode);
        walk.Int(ref GakuenTeacherMode);
        walk.Ints(GakuenMonth);
        walk.Int(ref GakuenSeason);
        walk.Int(ref GakuenDayTimeNow);
        walk.Int(ref GakuenBillKoumon);
        walk.Int(ref GakuenBillTeacher);
    }

    private static void Research(StateWalk walk)
    {
        walk.Int(ref KenkyuMode);
        walk.Int(ref KenkyuIndex);
        walk.Int(ref KenkyuNow);
        walk.Int(ref KenkyuMax);
        for (int i = 0; i < KenkyuPoint.Length; i++)
        {
            walk.Int(ref KenkyuPoint[i]);
            walk.Int(ref KenkyuZenkaiPoint[i]);
        }
    }

    private static void Events(StateWalk walk)
    {
        walk.Shorts(HelpTalk);
        walk.Shorts(NewsTalk);
        walk.Ints(EventCall);
        walk.Bytes(EventDayCall);
        walk.Bytes(EventMonthCall);
        walk.Bytes(EventYearCall);

        walk.Count(ref EventMax, EventMode);
        for (int i = 0; i < EventMode.Length; i++)
        {
            walk.Short(ref EventMode[i]);
            if (EventMode[i] == EventKind.None)
                continue;
            walk.Int(ref EventTemp[i]);
            walk.Int(ref EventTemp2[i]);
        }
    }

    private static void Money(StateWalk walk)
    {
        walk.Long(ref Shikin);
        walk.Long(ref ZenkaiShikin);
        foreach (int[][] kind in SyusiList)
        {
            foreach (int[] side in kind)
                walk.Ints(side);
        }
    }

    private static void CameraAndCursor(StateWalk walk)
    {
        walk.Int(ref CameraX);
        walk.Int(ref CameraY);
        walk.Int(ref PointX);
        walk.Int(ref PointY);
        walk.Int(ref PointerMode);
        walk.Int(ref PointerIndex);
        walk.Int(ref PointerTime);
        walk.Int(ref PointerX);
        walk.Int(ref PointerY);
        walk.Int(ref PointerZenkaiX);
        walk.Int(ref PointerZenkaiY);
    }

    private static void Discoveries(StateWalk walk)
    {
        walk.Bytes(PlantEnabled.AsSpan(0, walk.Rows(PlantMax)));

        int careers = walk.Rows(DreamMax);
        for (int i = 0; i < careers; i++)
        {
            walk.Byte(ref DreamEnabled[i]);
            walk.Short(ref DreamOB[i]);
            walk.Short(ref DreamZyumin[i]);
        }

        walk.Bytes(OfferEnabled.AsSpan(0, walk.Rows(OfferMax)));
    }

    private static void Trip(StateWalk walk)
    {
        int sisterSchools = walk.Rows(SisterMax);
        walk.Byte(ref SisterGoDayNow);
        walk.Byte(ref SisterGoDayMax);
        walk.Byte(ref SisterGoIndex);
        walk.Short(ref SisterGoHuman);
        walk.Byte(ref SisterGoRndm100);
        for (int i = 0; i < sisterSchools; i++)
        {
            walk.Byte(ref SisterEnabled[i]);
            walk.Byte(ref SisterStarNow[i]);
        }
    }
}
