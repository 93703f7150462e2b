using static form.GameForm;

namespace form;

/// <summary>A figure of a scene: one slot of the <c>HumanScene</c> arrays. Places are in tenths of a pixel, and the stage reaches
/// from 300 to 2100.</summary>
internal readonly struct Walker(int slot)
{
    /// <summary>The step in which every script finds a walker first.</summary>
    public const int FirstStep = 1;

    /// <summary>The time of a balloon that does not go away.</summary>
    public const int ForGood = -1;

    // Facings that a script may ask for in place of the direction of the walk.
    public const int FacingRight = 3, FacingLeft = 4;

    private const int PhraseBalloon = 0, PointsBalloon = 2;
    private const int UsualSpeed = 8, ArrivalDistance = 31;

    /// <summary>Degrees of the facings 1 to 4.</summary>
    private static readonly int[] FacingDegrees = [135, 45, 315, 225];

    public int Slot => slot;

    public int Person => HumanSceneHuman[slot];

    public int X => HumanSceneX[slot];

    public int PixelX => HumanSceneX[slot] / 10;

    public int PixelY => HumanSceneY[slot] / 10;

    /// <summary>How far its script has come.</summary>
    public int Step => HumanSceneMode[slot];

    /// <summary>Frames in this step.</summary>
    public int StepTime => HumanSceneTime[slot];

    /// <summary>Holds for one move; 0 stands.</summary>
    public ref int Speed => ref HumanSceneSpeed[slot];

    /// <summary>Holds for one move.</summary>
    public ref int Facing => ref HumanSceneDirecAnime[slot];

    public ref int Pose => ref HumanSceneAnime[slot];

    /// <summary>Counts the frames of the walk, or of the jumps.</summary>
    public ref int Beat => ref HumanSceneWalk[slot];

    /// <summary>0 and 2 are on the ground, 1 and 3 in the air.</summary>
    public int JumpPhase => Beat / 5 % 4;

    public bool IsOnStage => X is >= -9 and < 2210;

    public bool HasBalloon => HumanSceneFukiTime[slot] != 0;

    public bool ShowsPoints => HumanSceneFukiMode[slot] == PointsBalloon;

    /// <summary>Brings a person into the scene, to walk to <paramref name="goalX"/>. A full scene takes no more.</summary>
    public static void Add(int person, int x, int y, int goalX, int beat)
    {
        if (HumanSceneMax == HumanSceneHuman.Length)
            return;

        int added = HumanSceneMax++;
        HumanSceneHuman[added] = person;
        HumanSceneFaceG[added] = ZyuminFace[HumanZyumin[person]];
        (HumanSceneX[added], HumanSceneY[added]) = (x, y);
        (HumanScenePX[added], HumanScenePY[added]) = (goalX, y);
        HumanSceneWalk[added] = beat;
    }

    public static void AddStanding(int person, int x, int y, int beat) => Add(person, x, y, x, beat);

    public void Begin(int step) => (HumanSceneMode[slot], HumanSceneTime[slot]) = (step, 0);

    public void HeadFor(int x, int y) => (HumanScenePX[slot], HumanScenePY[slot]) = (x, y);

    public void Say(int phrase, int frames) => ShowBalloon(PhraseBalloon, phrase, frames);

    /// <summary>Says one of the phrases, by one throw of the dice.</summary>
    public void SayAny(short[] phrases, int frames) => Say(phrases[Rndm(phrases.Length)], frames);

    public void ShowPoints(int researchKind, int points, int frames)
    {
        ShowBalloon(PointsBalloon, researchKind, frames);
        HumanSceneFukiPlus[slot] = points;
    }

    public void EndBalloon() => (HumanSceneFukiMode[slot], HumanSceneFukiTime[slot], HumanSceneFukiPlus[slot]) = (0, 0, 0);

    /// <summary>One frame of jumping for joy.</summary>
    public void Cheer()
    {
        Beat++;
        Pose = JumpPhase switch
        {
            1 => form.Pose.JumpEast,
            3 => form.Pose.JumpEast2,
            _ => form.Pose.StandEast,
        };
    }

    /// <summary>One frame: the script, the balloon's time, then the move.</summary>
    public void Play(SceneScript script)
    {
        if (Step == 0)
            Begin(FirstStep);
        HumanSceneTime[slot]++;
        script.Direct(this);

        if (HumanSceneFukiTime[slot] > 0 && --HumanSceneFukiTime[slot] == 0)
            EndBalloon();

        int goalX = HumanScenePX[slot], goalY = HumanScenePY[slot];
        if (Math.Abs(goalX - X) + Math.Abs(goalY - HumanSceneY[slot]) * 150 / 100 < ArrivalDistance)
        {
            (HumanSceneX[slot], HumanSceneY[slot]) = (goalX, goalY);
            script.Arrive(this);
        }
        else if (Speed > 0)
        {
            MoveTowards(goalX, goalY, script.FixedStride);
            if (!script.IsCheering(this))
                ShowStride();
        }
    }

    private void ShowBalloon(int mode, int index, int frames) =>
        (HumanSceneFukiMode[slot], HumanSceneFukiIndex[slot], HumanSceneFukiTime[slot]) = (mode, index, frames);

    private void MoveTowards(int goalX, int goalY, int? fixedStride)
    {
        int degrees = (Atan2(X, HumanSceneY[slot], goalX, goalY) + 360) % 360;
        // The tables go by one and a half degrees, and start downwards.
        int angle = (2 * degrees + 900) / 3 % 240;
        HumanSceneX[slot] += fixedStride ?? ToWholePixels(sintbl[angle] * Speed / 100);
        HumanSceneY[slot] += costbl[angle] * Speed / 100;
        HumanSceneDegree[slot] = Facing == 0 ? degrees : FacingDegrees[Facing - 1];
        Speed = UsualSpeed;
        Facing = 0;
    }

    /// <summary>A stride between whole pixels would make the figure judder.</summary>
    private static int ToWholePixels(int stride) => Math.Abs(stride) switch
    {
        >= 10 and < 15 => 10 * Math.Sign(stride),
        >= 15 and < 25 => 20 * Math.Sign(stride),
        _ => stride,
    };

    private void ShowStride()
    {
        Beat = Beat >= 15 ? 0 : Beat + 1;
        Pose = (450 - HumanSceneDegree[slot]) % 360 / 90 * 3 + WalkAnime[Beat / 4];
    }
}
