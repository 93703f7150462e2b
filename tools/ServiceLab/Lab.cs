using System.Collections.Concurrent;
using form;
using main;
using ServiceSimulator;
using system;

namespace ServiceLab;

/// <summary>Runs beside the game: prepares the service client once the title shows, and from then on takes a word between two
/// frames whenever the last one is done.</summary>
internal sealed class Lab : Engine.Component
{
    private static readonly ConcurrentQueue<Word> Waiting = [];
    private static volatile bool isWorking_;
    private static bool isReady_;

    /// <summary>The lab's own simulator; none with a server of the user's.</summary>
    public static Service? Simulator { get; set; }

    public static MorivService Client => MorivService.GetInstance();

    /// <summary>Every word is done, and its form takes input.</summary>
    public static bool IsIdle => Waiting.IsEmpty && CanGoOn;

    private static bool CanGoOn => isReady_ && !isWorking_ && Engine.Host.Modal is null
        && FormManager.GetInstance().GetTopForm()?.IsAlive() == true;

    public static void Ask(Word word) => Waiting.Enqueue(word);

    /// <summary>Puts a form on top; from any thread.</summary>
    public static void Show(FormBase form) => FormManager.GetInstance().Push(form);

    /// <summary>Makes room for another school, as the way back to the title does.</summary>
    public static void LeaveSchool()
    {
        GameForm.ModeForm = GameForm.ModeMenu = 0;
        GameForm.Backtitle();
        AppData.GetInstance().EndVisit();
        GameForm.NewGamePara();
    }

    /// <summary>Does what blocks on a worker, logged in. The next word waits for it; a failure is shown.</summary>
    public static void Work(Action work)
    {
        isWorking_ = true;
        new JThread(() =>
        {
            try
            {
                if (!Client.IsLogin())
                    Client.ConnectLogin(true, false);
                work();
            }
            catch (Exception error) when (error is not OperationCanceledException)
            {
                Console.Error.WriteLine(error);
                Show(SubForm.MakeDialog(Http.PopErrorText()));
            }

            isWorking_ = false;
        }).Start();
    }

    /// <summary>Plays the game by frames of its own. The next word waits for it; a failure is told in the terminal.</summary>
    public static void Play(Action play)
    {
        isWorking_ = true;
        try
        {
            play();
        }
        catch (Exception error) when (Engine.Host.IsQuitting || error is InvalidOperationException)
        {
            Console.Error.WriteLine(error.Message);
        }

        isWorking_ = false;
    }

    protected override void HostCreated() => Engine.Host.FrameStarting += TakeWord;

    protected override void HostLateUpdate()
    {
        if (!isReady_ && FormManager.GetInstance().GetDownForm() is TitleForm title && title.IsAlive())
        {
            isReady_ = true;
            Client.Init(MorivBase.NETLEVEL_LOW);
        }

        if (isReady_ && FormManager.GetInstance().GetTopForm() is GameForm)
            MyFriend.GetInstance().CountPlayTime(JSystem.CurrentTimeMillis());
    }

    private static void TakeWord()
    {
        if (CanGoOn && Waiting.TryDequeue(out Word? word))
            word.Open();
    }
}
