/*
 * Checks which presses reach a form when its screen has just changed. Scene tells the engine what
 * is seen and whether it acts at once, and each test presses once, switches the scene to Window
 * and presses again. IsHeard makes one press of two frames and tells whether a touch or the select
 * key arrived. The Frame overload feeds the input at the start of a single frame, so the number of
 * frames between two presses is the time between them.
 */
using System.Linq;
using Engine;
using Xunit;

namespace Tests.frame;

/// <summary>Presses that come too soon for the screen that they would meet. A frame takes 50 ms.</summary>
public sealed class SpentPressTests : StageTest
{
    /// <summary>
    /// Screens are told apart by the object alone, so two empty ones will do.
    /// </summary>
    private static readonly object Menu = new(), Window = new();

    private readonly Scene scene_ = new();
    private int heard_, presses_;

    public SpentPressTests()
    {
        // The first frames take no touches.
        for (int i = 0; i < 12; i++)
            Frame();
        Forms.Push(scene_);
        Frame();
        Frame();
        // Set only after the setup, so that heard_ counts the touches of the test.
        Surface.Touched = touch => heard_ += touch.type == TouchEvent.TYPE_DOWN ? 1 : 0;
    }

    /// <summary>After a press that brings up a window, one follows every so many frames. 1 stands for those that are heard.</summary>
    [Theory]
    // What acts at once can be read after a talk. Presses that come too soon don't take longer for it.
    [InlineData("talk", true, "key", 8, "0001")]
    [InlineData("talk", true, "mouse", 8, "0001")]
    [InlineData("talk", true, "unsteady mouse", 8, "0001")]
    [InlineData("talk", true, "finger", 8, "0001")]
    [InlineData("talk", false, "key", 4, "0111")]
    [InlineData("menu", true, "key", 4, "0111")]
    // Through menus the select key is as fast as the player.
    [InlineData("menu", false, "key", 2, "1111")]
    [InlineData("menu", false, "mouse", 4, "0011")]
    public void WhoPressesOnIsHeardOnceTheWindowCanBeKnown(string from, bool actsAtOnce, string how, int rhythm, string heard)
    {
        scene_.Seen = from == "talk" ? FormBase.Talk : Menu;
        Assert.True(IsHeard(how));
        (scene_.Seen, scene_.Acts) = (Window, actsAtOnce);
        // Only the length of the expected text is used here, as the number of presses. With a
        // rhythm of 4, presses start 200, 400, 600 and 800 ms after the first one, so "0011" means
        // that 400 ms is too soon and 600 ms is enough.
        Assert.Equal(heard, string.Concat(heard.Select(_ =>
        {
            // The press itself takes two frames, so the count starts at 2. A rhythm of 2 has no
            // pause at all.
            for (int frame = 2; frame < rhythm; frame++)
                Frame();
            return IsHeard(how) ? '1' : '0';
        })));
    }

    /// <summary>Who steers has seen the window, also with an arrow that was held before.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoSteersIsHeardAtOnce(bool isHeldAllAlong)
    {
        scene_.Seen = FormBase.Talk;
        // An arrow held from before the window counts as steering as well, without a new press.
        if (isHeldAllAlong)
            Frame(() => Input.FeedKey(KeyCodes.Down, true));
        Assert.True(IsHeard("key"));
        (scene_.Seen, scene_.Acts) = (Window, true);
        if (!isHeldAllAlong)
        {
            Frame(() => Input.FeedKey(KeyCodes.Down, true));
            Frame(() => Input.FeedKey(KeyCodes.Down, false));
        }

        Assert.True(IsHeard("key"));
        Frame(() => Input.FeedKey(KeyCodes.Down, false));
    }

    /// <summary>Nobody drags by mistake.</summary>
    [Theory]
    [InlineData("mouse")]
    [InlineData("finger")]
    public void WhoDragsIsHeardAtOnce(string how)
    {
        scene_.Seen = FormBase.Talk;
        Assert.True(IsHeard(how));
        (scene_.Seen, scene_.Acts, heard_) = (Window, true, 0);
        // The finger or button stays down at 50 without being heard. The move to 90 shows a drag,
        // and only then does the held back press arrive, once.
        Frame(() => Feed(how, TouchPhase.Began));
        Frame();
        Assert.Equal(0, heard_);
        Frame(() => Feed(how, TouchPhase.Moved, 90));
        Frame();
        Assert.Equal(1, heard_);
        // Ends the press, as the fed input would otherwise stay held after the test.
        Frame(() => Feed(how, TouchPhase.Ended, 90));
    }

    [Fact]
    public void AKeyBesideTheSecondHalfOfADoubleClickTakesNothingFromIt()
    {
        Assert.True(IsHeard("mouse"));
        // From here on only clicks count, not presses.
        Surface.Touched = touch => heard_ += touch.type == TouchEvent.TYPE_CLICK ? 1 : 0;
        Frame(() => Feed("mouse", TouchPhase.Began));
        Frame(() => Input.FeedKey(KeyCodes.Down, true));
        // Cleared before the button is let go, so that the one click must come from the release.
        heard_ = 0;
        Frame(() => Feed("mouse", TouchPhase.Ended));
        Frame(() => Input.FeedKey(KeyCodes.Down, false));
        Assert.Equal(1, heard_);
    }

    private bool IsHeard(string how)
    {
        heard_ = 0;
        // The unsteady hand presses at 50 and 65 in turn. Its presses alone are counted, since the
        // right side of the condition is skipped for others.
        int x = how == "unsteady mouse" && ++presses_ % 2 == 0 ? 65 : 50;
        Frame(() => Feed(how, TouchPhase.Began, x));
        // The key state holds for the current frame, so it is read before the frame that lets go.
        heard_ += Canvas.GetInstance().CheckKeyState(Canvas.KEY_SELECT) ? 1 : 0;
        Frame(() => Feed(how, TouchPhase.Ended, x));
        return heard_ > 0;
    }

    private void Frame(Action feed)
    {
        Host.FrameStarting += feed;
        Frame();
        Host.FrameStarting -= feed;
    }

    private static void Feed(string how, TouchPhase phase, int x = 50)
    {
        switch (how)
        {
            case "key":
                // Keys and buttons know only held or not, so began and moved both mean held.
                Input.FeedKey(KeyCodes.Return, phase != TouchPhase.Ended);
                break;
            case "mouse" or "unsteady mouse":
                Input.FeedMouse(x, 100);
                Input.FeedButton(0, phase != TouchPhase.Ended);
                break;
            default:
                Input.FeedTouch(0, x, 100, phase);
                break;
        }
    }

    private sealed class Scene() : FormBase(0)
    {
        public object Seen { get; set; } = Menu;

        public bool Acts { get; set; }

        public override object Screen => Seen;

        public override bool ActsAtOnce => Acts;

        /// <summary>
        /// The area has to cover the places that Feed uses, x from 50 to 90 at y 100, or no touch
        /// would arrive.
        /// </summary>
        public override void Draw(Graphics g) => SurfaceManagerBase.CurrentSurface!.AddTouchComponent(1, 0, 0, 240, 280, 0, null);
    }
}
