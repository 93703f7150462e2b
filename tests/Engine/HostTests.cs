using System.IO;
using System.Runtime.InteropServices;
using Engine;
using Xunit;

namespace Tests.Engine;

public class HostTests : WindowTest
{
    private sealed class Recorder(List<string> calls) : global::Engine.Component
    {
        public Action<GuiEvent>? OnGui;

        protected override void HostCreated() => calls.Add("created");
        protected override void HostStarted() => calls.Add("started");
        protected override void HostFixedStep() => calls.Add("fixed");
        protected override void HostUpdate()
        {
            calls.Add("update");
            throw new InvalidOperationException("a failing update must not stop the frame");
        }
        protected override void HostLateUpdate() => calls.Add("late");
        protected override void HostBeforeCameras() => calls.Add("cameras");
        protected override void HostGui(GuiEvent kind)
        {
            calls.Add(kind.ToString());
            OnGui?.Invoke(kind);
        }
        protected override void HostQuitting() => calls.Add("quitting");
    }

    [Fact]
    public void AFrameRunsInItsOrderAndSurvivesAFailure()
    {
        LoggedErrors.Expect("a failing update");
        var calls = new List<string>();
        Host.FixedStep = 1000;
        Host.FrameRate = 20;
        Host.Add(new Recorder(calls));
        Host.Frame();
        Clock.Advance(1000);
        // Pressed and let go within one frame: both are told, and the button shows as held once.
        Input.FeedMouse(10, 20);
        void Click()
        {
            Input.FeedButton(0, true);
            Input.FeedButton(0, false);
            Assert.True(Input.IsButtonHeld(0));
        }

        Host.FrameStarting += Click;
        Host.Frame();
        Host.FrameStarting -= Click;
        Host.Quit();
        Assert.Equal("created started update late cameras Repaint fixed update late cameras PointerDown PointerUp Repaint quitting",
            string.Join(' ', calls));
    }

    /// <summary>Threads of Mesa's software driver write into freed memory now and then, which ends the whole run.</summary>
    [Fact]
    public void TheSoftwareDriverOfAnOffscreenWindowHasNoThreads()
    {
        if (!OperatingSystem.IsLinux())
            return;
        Gpu.Finish();
        Assert.DoesNotContain(Directory.GetDirectories("/proc/self/task"), static task => NameOf(task).StartsWith("llvmpipe"));

        static string NameOf(string task)
        {
            try
            {
                return File.ReadAllText(Path.Combine(task, "comm"));
            }
            catch (IOException)
            {
                // It has ended meanwhile.
                return "";
            }
        }
    }

    /// <summary>The process has 1,024 of them, and ends with the window that finds none.</summary>
    [Fact]
    public void WindowsGiveTheirThreadKeysBack()
    {
        if (!OperatingSystem.IsLinux())
            return;
        const int Windows = 4;
        int before = FreeKeys();
        for (int i = 0; i < Windows; i++)
        {
            Host.Close();
            OpenWindow(240, 280);
        }

        Assert.InRange(before - FreeKeys(), 0, Windows - 1);

        static int FreeKeys()
        {
            var keys = new List<uint>();
            while (pthread_key_create(out uint key, 0) == 0)
                keys.Add(key);
            keys.ForEach(static key => pthread_key_delete(key));
            return keys.Count;
        }

        [DllImport("libc")]
        static extern int pthread_key_create(out uint key, nint destructor);

        [DllImport("libc")]
        static extern int pthread_key_delete(uint key);
    }

    private sealed class Question : IModal
    {
        public int Updates;
        public bool Finished { get; private set; }
        public void Update() => Updates++;
        public void Draw() => Gpu.Clear(unchecked((int)0xFF0000FF));
        public bool Answer(string answer) => Finished = answer == "yes";
        public void Cancel() { }
    }

    [Theory]
    [InlineData(240, 280, 0xFF112233, "created")]
    [InlineData(400, 300, 0xFF445566, "created Repaint Repaint")]
    public void ADialogHoldsTheFrameAndLeavesThePictureAsItWasOrANewOneInAWindowOfAnotherSize(
        int width, int height, uint picture, string expected)
    {
        var question = new Question();
        void Reply()
        {
            if (question.Updates == 1)
                Host.SetSize(width, height);
            if (question.Updates == 3)
                Host.Modal!.Answer("yes");
        }

        var calls = new List<string>();
        Host.Add(new Recorder(calls) { OnGui = _ => Gpu.Clear(unchecked((int)0xFF445566)) });
        Gpu.Clear(unchecked((int)0xFF112233));
        Host.FrameStarting += Reply;
        Host.RunModal(question);
        Host.FrameStarting -= Reply;
        Assert.Null(Host.Modal);
        Assert.Equal((picture, picture), (Pixel(1, 1), Pixel(width - 1, height - 1)));
        Assert.Equal(expected, string.Join(' ', calls));
    }

    /// <summary>A form opens one where it was touched.</summary>
    [Fact]
    public void ADialogInsideAPointerEventForgetsTheEventsThatFollow()
    {
        var calls = new List<string>();
        var recorder = new Recorder(calls);
        recorder.OnGui = kind =>
        {
            if (kind == GuiEvent.PointerDown)
                Host.RunModal(new Question());
        };
        LoggedErrors.Expect("a failing update");
        Host.Add(recorder);
        void Click()
        {
            if (Host.Modal?.Answer("yes") == true)
                return;
            Input.FeedButton(0, true);
            Input.FeedButton(0, false);
        }

        Host.FrameStarting += Click;
        Host.Frame();
        Host.FrameStarting -= Click;
        Assert.EndsWith("PointerDown Repaint", string.Join(' ', calls));
    }

    [Fact]
    public void AWindowThatMayNotCloseStaysUntilItIsClosedUnderTheQuestion()
    {
        Func<bool> former = Host.MayClose;
        try
        {
            Host.MayClose = static () => false;
            CloseWindow();
            Host.Frame();
            Assert.False(Host.IsQuitting);

            Host.MayClose = static () =>
            {
                CloseWindow();
                Host.RunModal(new Question());
                return false;
            };
            CloseWindow();
            Host.Frame();
            Assert.True(Host.IsQuitting);
        }
        finally
        {
            Host.MayClose = former;
        }

        static unsafe void CloseWindow()
        {
            var close = new SDL.SDL_Event { type = (uint)SDL.SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED };
            SDL.SDL3.SDL_PushEvent(&close);
        }
    }
}
