/*
 * Feeds mouse, wheel and fingers to the machine's input and compares the motions that arrive at a
 * surface. The constructor puts a MotionLog into the surface list, and Motions runs one frame and
 * returns what the log heard in it as text. Because each call empties the log, a row of calls
 * reads as a row of frames. Input keeps its state from frame to frame, so the order of the feeds
 * within a test matters, and a finger that is still down has to be ended.
 */
using System.Linq;
using Engine;
using Xunit;

namespace Tests.frame;

/// <summary>How the mouse and fingers of the machine reach the touch surfaces.</summary>
public sealed class PointerTests : StageTest
{
    private readonly MotionLog log_ = new();

    public PointerTests()
    {
        // The first frames take no touches.
        for (int i = 0; i < 12; i++)
            Frame();
        Canvas.GetInstance().GetSurfaceManager()!.GetSurfaceList().AddElement(log_);
    }

    /// <summary>
    /// The fed fingers outlive the test object. Only the numbers 0 to 2 are ended here, so a test
    /// that uses others ends them itself.
    /// </summary>
    public override void Dispose()
    {
        for (ulong finger = 0; finger < 3; finger++)
            Input.FeedTouch(finger, 0, 0, TouchPhase.Ended);
        base.Dispose();
    }

    [Fact]
    public void MouseIsAPointerAndItsWheelAPinch()
    {
        // Without the button the mouse is no pointer, so moving it gives no motion. A held button
        // that rests gives none either.
        Input.FeedMouse(30, 40);
        Assert.Equal("", Motions());
        Input.FeedButton(0, true);
        Assert.Equal("0:30,40", Motions());
        Assert.Equal("", Motions());
        Input.FeedMouse(33, 40);
        Assert.Equal("2:33,40", Motions());
        Input.FeedButton(0, false);
        Assert.Equal("1:33,40", Motions());

        // The wheel adds a second pointer 80 to the right of the mouse, 33 + 80 = 113, and each
        // step moves it by 50: one up gives 163, two down give 63. One more down would give 13,
        // left of the mouse, so the pointer leaves, joins again at 113 and goes to 63.
        Assert.Equal("261:33,40+113,40 2:33,40+163,40", Motions(() => Input.FeedWheel(1)));
        Assert.Equal("2:33,40+63,40", Motions(() => Input.FeedWheel(-2)));
        // Pointers that would cross take hold again.
        Assert.Equal("262:33,40+63,40 261:33,40+113,40 2:33,40+63,40", Motions(() => Input.FeedWheel(-1)));
        // The second pointer stays down between turns of the wheel and leaves once the wheel has
        // rested for this long.
        Clock.Advance(500);
        Assert.Equal("262:33,40+63,40", Motions());
    }

    /// <summary>By the end of the frame, a quick hand is elsewhere.</summary>
    [Fact]
    public void AClickIsWhereTheButtonWasPressedAndLetGo()
    {
        // All feeds of a Play fall into one frame. The press is reported at 30 although the mouse
        // ends at 90, which follows as a move in the next frame.
        Assert.Equal("0:30,40", Motions(Play((30, true), (90, null))));
        Assert.Equal("2:90,40", Motions());
        Assert.Equal("1:95,40", Motions(Play((95, false), (150, null))));

        // Press and release in one frame are spread over two, so that the press is not lost. The
        // release then comes at 30, the place of the press, wherever the mouse has gone.
        Assert.Equal("0:30,40", Motions(Play((30, true), (45, false), (90, null))));
        Assert.Equal("1:30,40", Motions(Play((150, null))));

        static Action Play(params (int X, bool? Down)[] hand) => () =>
        {
            foreach ((int x, bool? down) in hand)
            {
                Input.FeedMouse(x, 40);
                // A null means that the hand only moves and the button stays as it was.
                if (down is { } isDown)
                    Input.FeedButton(0, isDown);
            }
        };
    }

    [Theory]
    [InlineData("b0:10,20 | m0:14,20 | s0:14,20 | e0:14,20", "0:10,20 | 2:14,20 |  | 1:14,20")]
    [InlineData("b0:10,20 e0:10,20 | s1:0,0", "0:10,20 | 1:10,20")]
    // The finger that came down last is the pointer. One that rests still counts for a pinch.
    [InlineData("b0:10,20 | b1:50,60 | m1:55,60 | e1:55,60 | m0:14,20 | e0:14,20", "0:10,20 | 0:50,60+10,20 | 2:55,60+10,20 | 1:55,60 |  | ")]
    [InlineData("b0:10,20 b1:50,60 | m0:11,20 | e0:11,20 | m1:70,80", "0:50,60+10,20 | 2:50,60+11,20 |  | 2:70,80")]
    [InlineData("b0:10,20 | c0:10,20", "0:10,20 | 3:10,20")]
    public void FingersBecomeMotions(string script, string motions)
    {
        // The sequence is lazy: the frames run when Join below goes through it. Going through it
        // twice would play the script twice.
        IEnumerable<string> frames = script.Split(" | ").Select(frame => Motions(() =>
        {
            foreach (string touch in frame.Split(' '))
                FeedTouch(touch);
        }, true));
        Assert.Equal(motions, string.Join(" | ", frames));
    }

    [Fact]
    public void TouchesAreIgnoredAfterAFormChangeUntilAllFingersLeft()
    {
        Input.FeedTouch(0, 10, 20, TouchPhase.Began);
        // Clearing the buffer makes the finger that is already down unheard. Its move gives
        // nothing, and only after its end and a further frame does a new touch count.
        Canvas.GetInstance().ClearKeyBuffer();
        Assert.Equal("", Motions(() => Input.FeedTouch(0, 50, 20, TouchPhase.Moved)));
        Motions(() => Input.FeedTouch(0, 50, 20, TouchPhase.Ended));
        Motions();
        Assert.Equal("0:10,20", Motions(() => Input.FeedTouch(0, 10, 20, TouchPhase.Began)));
    }

    [Fact]
    public void FingersHaveTheLowestFreeNumbers()
    {
        // The machine's numbers may exceed 32 bits. First gets 0 and Second 1; when First ends, 0
        // is free again and goes to Third, while Second keeps 1.
        const ulong First = 5_000_000_000, Second = First + 1, Third = Second + 1;
        Input.FeedTouch(First, 10, 20, TouchPhase.Began);
        Input.FeedTouch(Second, 50, 60, TouchPhase.Began);
        Frame();
        Input.FeedTouch(First, 10, 20, TouchPhase.Ended);
        Frame();
        Input.FeedTouch(Third, 30, 40, TouchPhase.Began);
        Assert.Equal([1, 0], Input.Touches.Select(touch => touch.Finger));
        // Dispose doesn't know these large numbers, so the fingers are ended here.
        Motions(() =>
        {
            Input.FeedTouch(Second, 0, 0, TouchPhase.Ended);
            Input.FeedTouch(Third, 0, 0, TouchPhase.Ended);
        });
    }

    /// <summary>A dialog over a drag, or a finger that answers one, must neither move nor press what lies below.</summary>
    [Fact]
    public void ADialogEndsWhatIsHeldWithoutEffect()
    {
        Input.FeedMouse(30, 40);
        Input.FeedButton(0, true);
        Assert.Equal("0:30,40", Motions());
        Host.RunModal(new Tap());
        Input.FeedMouse(90, 40);
        // The held press is cancelled at its old place, 30, not at 90. Nothing follows although
        // the button was never let go, and the finger's tap on the dialog does not show up either.
        Assert.Equal("3:30,40", Motions());
        Assert.Equal("", Motions());
    }

    /// <summary>Is answered by a finger's tap.</summary>
    private sealed class Tap : IModal
    {
        private int updates_;

        public bool Finished => updates_ == 3;

        /// <summary>
        /// The first comparison raises the counter, so the second one already sees the new value:
        /// updates 1, 2 and 3 feed began, moved and ended, and then Finished is true.
        /// </summary>
        public void Update() =>
            Input.FeedTouch(9, 100, 100, ++updates_ == 1 ? TouchPhase.Began : updates_ == 2 ? TouchPhase.Moved : TouchPhase.Ended);

        public void Draw()
        {
        }

        public bool Answer(string answer) => false;

        public void Cancel()
        {
        }
    }

    /// <summary>The motions of one frame as "action:x,y", further pointers after a '+'.</summary>
    private string Motions(Action? feed = null, bool isOncePerFrame = false)
    {
        // The feed runs at the start of just this frame. It is taken off again, or later frames
        // would repeat it.
        if (feed is not null)
            Host.FrameStarting += feed;
        Frame();
        if (feed is not null)
            Host.FrameStarting -= feed;
        // Each pointer event of a frame reads all fingers, so with several of them the same motions come again.
        string text = string.Join(' ', isOncePerFrame ? log_.Motions.Distinct() : log_.Motions);
        log_.Motions.Clear();
        return text;
    }

    /// <summary>Feeds "b0:10,20": finger 0 began at 10,20; also m for moved, s for resting, e for ended, c for cancelled.
    /// </summary>
    private static void FeedTouch(string touch)
    {
        // The finger is a single digit at index 1, and the place starts after the colon at index
        // 3.
        string[] place = touch[3..].Split(',');
        Input.FeedTouch((ulong)(touch[1] - '0'), int.Parse(place[0]), int.Parse(place[1]), touch[0] switch
        {
            'b' => TouchPhase.Began,
            'm' => TouchPhase.Moved,
            's' => TouchPhase.Stationary,
            'e' => TouchPhase.Ended,
            _ => TouchPhase.Cancelled,
        });
    }

    private sealed class MotionLog : SurfaceBase
    {
        public List<string> Motions { get; } = [];

        public override void OnReceiveTouchEvent(MotionEvent evt)
        {
            // The event is turned into text at once, so the log doesn't depend on it after the
            // call.
            IEnumerable<string> places = Enumerable.Range(0, evt.GetPointerCount()).Select(i => $"{evt.GetX(i)},{evt.GetY(i)}");
            Motions.Add(evt.GetAction() + ":" + string.Join('+', places));
        }

        public override void OnTouchEvent(TouchEvent evt)
        {
        }

        public override void Draw(Graphics g)
        {
        }

        public override bool IsGameSurface() => false;

        public override void RotateClear()
        {
        }
    }
}
