using static form.GameForm;

namespace form;

/// <summary>Sets the stage for the scene window. The outcome of a task or challenge is decided before it is acted.</summary>
internal static class SceneStart
{
    /// <summary>What a scene is started for (TMode of StartScene).</summary>
    public const int Lesson = 0, Ceremony = 1, Task = 2, Challenge = 3;

    private const int TrialSteps = 120, OffStage = -200;

    private static readonly int[][] WalkerColumnsOfZero =
    [
        HumanSceneY, HumanScenePY, HumanSceneFaceG, HumanSceneBodyG, HumanSceneMode, HumanSceneWalk, HumanSceneTime,
        HumanSceneFukiIndex, HumanSceneFukiTime, HumanSceneFukiMode, HumanSceneFukiPlus, HumanSceneFukiY, .. HumanSceneUpTime,
    ];

    public static void Begin(int occasion, int slot)
    {
        ClearStage();
        ClearWalkers();
        switch (occasion)
        {
            case Lesson: SetLesson(slot); break;
            case Ceremony: SetCeremony(slot); break;
            case Task: SetTask(slot); break;
            case Challenge: SetChallenge(slot); break;
        }

        if (occasion is >= Lesson and <= Challenge)
        {
            EventGChange(PictureKind.Event, SceneGraph);
            ModeForm = WindowId.Scene;
        }

        if (SceneGraph == EventPicture.Gate)
            SceneZenmenHumanY = 137;
    }

    public static void PlayMusic(int music)
    {
        SoundBGM = music;
        SoundPlay(0, music);
    }

    private static void ClearStage()
    {
        FormTime = FormPageNow = SceneTime = SceneMode = SceneCount = SceneGokaku = SceneTimeNow = SceneTimeMax = 0;
        SceneKouchoLeft = SceneKouchoRight = SceneHumanBack = SceneArchLeft = SceneArchRight = SceneZenmenHumanY = 0;
        ZyugyoIndex = GyouziIndex = KadaiIndex = ChosenIndex = SceneHome = SceneStringTime = -1;
        SceneStringMode = 0;
        SceneStringMemo = "";
        EventStringCenter = 1;
        Array.Fill(SceneSpot, -1);
        Array.Clear(ZyugyoUpKenkyu);
        Array.Clear(ZyugyoUpTime);
        for (int person = 0; person < HumanMax; person++)
            Array.Clear(HumanPlusPara[person]);
    }

    private static void ClearWalkers()
    {
        HumanSceneMax = 0;
        Array.Fill(HumanSceneX, OffStage);
        Array.Fill(HumanScenePX, OffStage);
        Array.Fill(HumanSceneHuman, -1);
        Array.Fill(HumanSceneSpot, -1);
        Array.Fill(HumanSceneSpeed, 8);
        foreach (int[] column in WalkerColumnsOfZero)
            Array.Clear(column);
    }

    private static void SetLesson(int lesson)
    {
        ZyugyoIndex = lesson;
        SceneMode = ZyugyoScene[lesson];
        SceneGraph = ZyugyoGraph[lesson];
        SceneTimeMax = ZyugyoTimeMax[lesson];
        SceneTimeNow = 1;
        if (SceneMode == SceneKind.SchoolEvent)
            PlayMusic(Music.LivelyMarch);
        else
            SoundPlay(1, Effect.Lesson);
    }

    private static void SetCeremony(int ceremony)
    {
        GyouziIndex = ceremony;
        SceneMode = GyouziScene[ceremony];
        SceneGraph = GyouziGraph[ceremony];
        switch (GyouziPoint[ceremony])
        {
            case CalendarId.Graduation:
                PlayMusic(Music.Graduation);
                SceneArchLeft = SceneArchRight = SceneKouchoLeft = SceneHumanBack = 1;
                break;
            case CalendarId.EntranceCeremony:
                PlayMusic(Music.ComicMarch);
                SceneArchLeft = SceneArchRight = SceneKouchoRight = SceneHumanBack = 1;
                break;
            case CalendarId.TripDeparture:
                PlayMusic(Music.LivelyMarch);
                break;
            case CalendarId.TripReturn:
                PlayMusic(Music.ComicMarch);
                break;
        }
    }

    /// <summary>The student is HumanIndex. The first task of a game never fails.</summary>
    private static void SetTask(int task)
    {
        PlayMusic(Music.Tension);
        KadaiIndex = task;
        SceneMode = SceneKind.Task;
        SceneGraph = KadaiGraph[task];
        SceneTimeMax = TrialSteps;
        SceneTimeNow = 1;
        KadaiChosenMax++;
        EventMonthCall[MonthFlag.TasksTried]++;

        int chance = CallHuamnKadaiPer(HumanIndex, task);
        Print($"予想成功率 {ZyuminName[HumanZyumin[HumanIndex]]} {chance}%");
        KadaiSuccessOK = Rndm(100) < chance || KadaiChosenMax == 1 ? 1 : 0;
        if (KadaiSuccessOK == 0)
            return;
        EventMonthCall[MonthFlag.TasksPassed]++;
        EventCall[EventFlag.TasksPassed]++;
    }

    private static void SetChallenge(int challenge)
    {
        PlayMusic(Music.Tension);
        ChosenIndex = challenge;
        SceneMode = SceneKind.Challenge;
        SceneGraph = EventPicture.Classroom;
        SceneTimeMax = TrialSteps;
        KadaiSuccessOK = Rndm(2);
    }
}
