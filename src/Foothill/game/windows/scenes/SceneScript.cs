using static form.GameForm;

namespace form;

/// <summary>One kind of scene: who takes part, what they do, what stands under the stage, and what comes of it. Like a window, a
/// script has no fields that change.</summary>
internal abstract class SceneScript
{
    /// <summary>A place to the right of the stage.</summary>
    protected const int OffRight = 2500;

    /// <summary>Frames that a scene lasts even if nobody crosses the stage.</summary>
    private const int ShortestScene = 75;

    private static readonly SceneScript Nothing = new EmptyScene();

    private static readonly Dictionary<int, SceneScript> Scripts = new()
    {
        [SceneKind.EntranceCeremony] = new EntranceScene(),
        [SceneKind.Graduation]       = new GraduationScene(),
        [SceneKind.ClassroomLesson]  = new LessonScene(),
        [SceneKind.OpenLesson]       = new OpenLessonScene(),
        [SceneKind.Task]             = new TaskScene(),
        [SceneKind.TripDeparture]    = new DepartureScene(),
        [SceneKind.TripReturn]       = new ReturnScene(),
        [SceneKind.SchoolEvent]      = new SchoolEventScene(),
        [SceneKind.CareerExam]       = new CareerExamScene(),
    };

    /// <summary>The script of the scene that was started. A school event needs its row of the lessons, which one from the
    /// calendar lacks.</summary>
    public static SceneScript Current =>
        SceneMode == SceneKind.SchoolEvent && ZyugyoIndex < 0 ? Nothing : Scripts.GetValueOrDefault(SceneMode, Nothing);

    /// <summary>Tenths of a pixel by which everybody moves across in a frame, if that is not to follow from the speed.</summary>
    public virtual int? FixedStride => null;

    /// <summary>Most scenes are over when everybody has left the stage.</summary>
    public virtual bool IsOver =>
        FormTime >= ShortestScene && Lots.Count(HumanSceneMax, static slot => new Walker(slot).IsOnStage) == 0;

    /// <summary>Brings in the walkers, in the first frame.</summary>
    public abstract void SetUp(SubForm host);

    /// <summary>What a walker does in this frame, before it moves.</summary>
    public virtual void Direct(Walker walker)
    {
    }

    /// <summary>Whether the walker keeps the pose that it was given, in place of that of its walk.</summary>
    public virtual bool IsCheering(Walker walker) => false;

    /// <summary>Runs in every frame in which a walker stands at its goal.</summary>
    public virtual void Arrive(Walker walker)
    {
    }

    /// <summary>What happens by the scene's clock, after everybody has moved.</summary>
    public virtual void FollowClock()
    {
    }

    /// <summary>Runs in every frame while the scene is over and waits for the player.</summary>
    public virtual void Finish(SubForm host)
    {
    }

    /// <summary>Draws those who look on, behind the walkers.</summary>
    public virtual void DrawOnlookers(Graphics g)
    {
    }

    /// <summary>Draws what stands under the stage.</summary>
    public virtual void DrawFooter(SubForm host, Graphics g) => SceneCaption.Draw(host, g);

    /// <summary>Applies what the scene stands for, and opens what follows. No window is open by now.</summary>
    public abstract void Close();

    protected static void BackToCampusMusic() => SoundPlay(0, Music.Campus);

    /// <summary>A teacher takes the place at the front. Lessons and tasks are refused to a school without any.</summary>
    protected static void AddTeacher() => Walker.AddStanding(Lots.Draw(HumanMax, People.IsTeacher), 400, 1420, 0);

    /// <summary>A student takes a desk, counted from the teacher.</summary>
    protected static void AddAtDesk(int student, int desk) => Walker.AddStanding(student, 860 + 350 * desk, 1430, Rndm(10));

    /// <summary>Teacher and students face each other.</summary>
    protected static void StandInClass(Walker walker) =>
        walker.Pose = People.IsTeacher(walker.Person) ? Pose.StandEast : Pose.StandSouth;
}
