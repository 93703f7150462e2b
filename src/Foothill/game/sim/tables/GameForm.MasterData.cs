namespace form;

/// <summary>The build of all fixed tables. It runs at start-up, once the system record is loaded and the dice are seeded, and
/// after every return to the title; every build puts the same rows into the same slots, because saved games name slots.
/// The start waits for it, so it keeps to plain loops: the library's fast array routines take milliseconds to compile.</summary>
public partial class GameForm
{
    /// <summary>Sets what every new school starts with and fills every table. Records kept across games only ever rise here.
    /// The calendar must be empty: clear the old school first.</summary>
    public static void NewGamePara()
    {
        SetStartValues();

        // Levels and combinations need the facility types; the calendar list needs events and calendar.
        BuildMaps();
        BuildFacilityTypes();
        BuildCombinations();
        BuildFacilityLevels();
        BuildFacilityParts();
        BuildResidents();
        BuildOffers();
        BuildCareers();
        BuildLessons();
        BuildTasks();
        BuildSchoolEvents();
        BuildEvaluations();
        BuildPlants();
        BuildCalendarList();
        BuildBalloons();
        BuildPoses();

        for (int i = 0; i < ObjecSound.Length; i++)
            ObjecSound[i] = -1;
    }

    private static void SetStartValues()
    {
        KenkyuRefPoint[0] = -1;
        ForgetLoadedPictures();

        // The mark at the end keeps the name, translated once, from being translated again.
        SchoolName = LT("私立ほがらか高校") + Language.NAME_MARK;

        TimeDay = 13;
        TimeFirstDay = TimeDay;
        SchoolMaxRank = 999;
        SchoolZenkaiRank = 999;
        SchoolBoy = 50;
        SchoolStar = 1;
        ZyugyoZikkoIndex = -1;
        GakuenDayTimeNow = 7000;
        GakuenDayTimeFirst = GakuenDayTimeNow;
        Shikin = 2000000;
        ZenkaiShikin = Shikin;
        SchoolNinki[0][0] = 20;
        SchoolNinki[0][1] = 20;

        for (int kind = 0; kind < KenkyuPoint.Length; kind++)
            KenkyuPoint[kind] = KenkyuZenkaiPoint[kind] = 20;
        for (int uniform = 0; uniform < 5; uniform++)
            SeifukuEnabled[0][uniform] = SeifukuEnabled[1][uniform] = 1;
    }

    /// <summary>The next request for a picture set of an event, a season or the ground loads it afresh.</summary>
    private static void ForgetLoadedPictures()
    {
        IndexImgEvent[0] = -1;
        IndexImgEvent[1] = -1;
        IndexImgSeason = -1;
        IndexImgGrass = -1;
        IndexImgRoad1 = -1;
        IndexImgRoad2 = -1;
        IndexImgRoad3 = -1;
    }
}
