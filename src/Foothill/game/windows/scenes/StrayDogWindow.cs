/*
 * Plays the two scenes with a stray dog, with FormX choosing which one. Draw advances EventTime
 * and moves the dog, so the action runs on drawn frames, and it sets FormUnload to 1 once the
 * player may go on. Update waits for that through Stage.IsDismissed, then either sends the camera
 * after the dog or tells what became of the student. FormX, EventSuccess and EventTargetHuman are
 * only read here, so they must be set when the window opens.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>A stray dog comes through the gate (<c>FormX</c> 0), and later runs up to the student <c>EventTargetHuman</c>
/// (<c>FormX</c> 1), whom it befriends or bites. <c>EventTime</c> counts the frames of its walk.</summary>
internal sealed class StrayDogWindow : GameWindow
{
    // What the dog does at the gate (EventAnimeMode).
    private const int Entering = 0, PacingLeft = 1, PacingRight = 2;

    // Frames of the meeting.
    private const int DogStops = 95, Outcome = 120, MeetingOver = 135;

    public override bool HandlesBack => true;

    private static bool IsAtGate => FormX == 0;

    private static bool IsFriendly => EventSuccess == 1;

    public override void Update(SubForm host)
    {
        if (!Stage.IsDismissed())
            return;
        if (IsAtGate)
            FollowDog();
        else
            TellOutcome(EventTargetHuman);
    }

    public override void Draw(SubForm host, Graphics g)
    {
        Stage.DrawFrame(g, LT("イベント"));
        Stage.DrawBackdrop(g);
        Stage.DrawNarration(g);
        EventTime++;
        if (IsAtGate)
            PlayGate(g, EventTime);
        else
            PlayMeeting(g, EventTime, EventTargetHuman);
        Stage.DrawPrompt(g, FormUnload == 1);
    }

    /// <summary>
    /// Each leg of the walk gives a position, a last frame and the leg that follows. Entering moves
    /// 2 pixels a frame and climbs from frame 59 on, so frame 70 puts the dog at (140, 118). After
    /// that the two pacing legs alternate.
    /// </summary>
    private static void PlayGate(Graphics g, int time)
    {
        (int x, int y, int lastFrame, int next) = EventAnimeMode switch
        {
            Entering => (2 * time, 124 - Math.Max(time - 57, 0) / 2, 70, PacingLeft),
            PacingLeft => (170 - 2 * time, 119, 50, PacingRight),
            _ => (2 * time + 40, 119, 55, PacingLeft),
        };
        EventAnime = EventAnimeMode == PacingLeft ? 1 : 0;
        DrawDog(g, x, y, time);
        // The first change of leg, in frame 71, also lets the player go on. The dog keeps pacing
        // until then.
        if (time > lastFrame)
            (EventAnimeMode, EventTime, FormUnload) = (next, 0, 1);

        // The walls on both sides of the gateway hide the dog once it is inside.
        g.DrawImage(imgEvent[0], 146, 108, 116, 36, 64, 29);
        // The entering dog passes in front of the left wall, so the wall covers it only while it
        // paces: PacingLeft ends at x 68, behind the wall's 30 to 100.
        if (EventAnimeMode != Entering)
            g.DrawImage(imgEvent[0], 30, 108, 0, 36, 70, 29);
    }

    /// <summary>
    /// The dog runs 2 pixels a frame to x 100 at frame 50, then 1 a frame to x 145 at frame 95,
    /// just short of the student at 156.
    /// </summary>
    private static void PlayMeeting(Graphics g, int time, int student)
    {
        int pose = time < Outcome ? Pose.StandSouth : IsFriendly ? Pose.SitSouth : Pose.SitEast;
        DrawHuman(g, 156, 110, HumanFace[student], HumanBody(student), pose);
        // It runs, slows down and stops.
        DrawDog(g, Math.Min(2 * time, Math.Min(time, DogStops) + 50), 124, time > DogStops ? 0 : time);

        // The exact frame makes sound and text come once. This frame's narration is already drawn,
        // so the new text shows from the next one.
        if (time == Outcome)
        {
            SoundPlay(1, IsFriendly ? Effect.Gain : Effect.Crash);
            Speech.LayOutNarration(Speech.Text(IsFriendly ? "なんと<0>に|ノラ犬がなついています!!" : "なんと<0>が|ノラ犬に噛まれました!!",
                People.NameOf(student)));
        }

        if (time >= Outcome)
            DrawFuki(g, 164, 90, IsFriendly ? Phrase.ThereThere : Phrase.Shriek, false);
        if (time >= MeetingOver)
            FormUnload = 1;
    }

    private static void DrawDog(Graphics g, int x, int y, int time)
    {
        // Both walks start at x 2, left of the picture, and the clip hides the dog until it
        // crosses the edge at 30. It must be cleared again, as the prompt lies below the picture.
        Stage.Clip(g);
        g.DrawImage(imgAnimal[0], x, y, 15 * (time / 4 % 3), 17 + 17 * EventAnime, 15, 17);
        g.ClearClip();
    }

    /// <summary>The school goes on, and the camera glides to the dog.</summary>
    private static void FollowDog()
    {
        ModeForm = WindowId.None;
        int figure = HumanObjec[EventAnimaIndex];
        CursorTracking.GlideTo(ObjecX[figure] + ObjecWX[figure] / 2, ObjecY[figure] + ObjecWY[figure] / 2);
        HumanIndex = PointerHuman = EventAnimaIndex;
        (PointerMode, PointerTime) = (CursorMode.Following, 0);
        AddTargetBox(LT("ノラ犬が校内に侵入中"), -1, 0, 0);
    }

    private static void TellOutcome(int student)
    {
        string name = People.NameOf(student);
        if (IsFriendly)
        {
            SoundPlay(1, Effect.Fanfare);
            EventWindow.Open(Speech.Text("<0>の|人気が急上昇しました!!", name), EventPicture.GoodNews, EventAction.DogCaught);
            return;
        }

        Arrivals.SendToHospital(student);
        SoundPlay(1, Effect.Failure);
        EventWindow.Open(Speech.Text("<0>は|軽傷を負い 2週間の入院を|余儀なくされました…", name), EventPicture.BadNews, EventAction.DogCaught);
    }
}
