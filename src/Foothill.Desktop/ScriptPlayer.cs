/*
 * Plays a parsed script as one long iterator that the host's frames drive. The constructor hooks
 * Step to Host.FrameStarting; Step resumes Play, which feeds input and yields the number of frames
 * to let pass before it is resumed. Play ends after the last command, at "quit" or after a
 * failure, and Step then asks the host to quit. Failure tells afterwards whether the script got
 * through.
 */
using System.IO;
using Engine;
using moriv.vanta.ui;

namespace Foothill.Desktop;

/// <summary>Plays the game in a person's place: before each frame it feeds the input that the script says, and goes on once the
/// frames that a command needs have run. Dialogs that hold the game are frames too.</summary>
internal sealed class ScriptPlayer
{
    /// <summary>
    /// Limits in frames, not in time: the first for a dialog to appear, the second for a text or
    /// for the condition of a tool's word.
    /// </summary>
    private const int AnswerFrames = 200, TextFrames = 5000;

    /// <summary>
    /// Keeps the place in the script between frames. Since Play is an iterator, none of it runs
    /// before the first frame starts.
    /// </summary>
    private readonly IEnumerator<int> steps_;
    private int waiting_;

    public ScriptPlayer(List<ScriptCommand> commands, ScriptWords moreWords)
    {
        steps_ = Play(commands, moreWords);
        Host.FrameStarting += Step;
    }

    /// <summary>What went wrong, or null.</summary>
    public string? Failure { get; private set; }

    private void Step()
    {
        // After a result of 2, the next frame counts down to 1 and returns, and the one after
        // reaches 0 and goes on. Results of 0 and 1 both go on at the next frame, so "wait 0"
        // still lets one frame run.
        if (waiting_ > 0 && --waiting_ > 0)
            return;
        if (!steps_.MoveNext())
            Host.RequestQuit();
        else
            waiting_ = steps_.Current;
    }

    /// <summary>Each result is the number of frames to run before the next command.</summary>
    private IEnumerator<int> Play(List<ScriptCommand> commands, ScriptWords moreWords)
    {
        // A command that yields nothing, such as "move" or "log", is followed by the next one at
        // the start of the same frame.
        foreach (ScriptCommand command in commands)
        {
            int[] n = command.Numbers;
            switch (command.Word)
            {
                case "wait":
                    yield return n[0];
                    break;
                case "move":
                    Input.FeedMouse(n[0], n[1]);
                    break;
                case "press":
                    Input.FeedMouse(n[0], n[1]);
                    // The button stays down until a later "release", so moves in between drag.
                    Input.FeedButton(0, true);
                    yield return 1;
                    break;
                case "release":
                    Input.FeedButton(0, false);
                    yield return 1;
                    break;
                case "click":
                    Input.FeedMouse(n[0], n[1]);
                    Input.FeedButton(0, true);
                    // Down and up must fall into different frames: a DialogWindow presses its
                    // button only when one update finds the mouse button held and a later one
                    // finds it let go over the same place.
                    yield return 2;
                    Input.FeedButton(0, false);
                    yield return 2;
                    break;
                case "drag":
                    // The fifth number is optional; without it the way takes ten frames.
                    int updates = n.Length > 4 ? n[4] : 10;
                    Input.FeedMouse(n[0], n[1]);
                    Input.FeedButton(0, true);
                    yield return 1;
                    for (int i = 1; i <= updates; i++)
                    {
                        // For "drag 0 0 100 50" the first step lands on 10, 5 and the tenth
                        // exactly on 100, 50. The cast keeps fractions on short ways. With a count
                        // of 0 or less the loop is skipped and the button is let go where it went
                        // down.
                        Input.FeedMouse(n[0] + (n[2] - n[0]) * (float)i / updates, n[1] + (n[3] - n[1]) * (float)i / updates);
                        yield return 1;
                    }

                    Input.FeedButton(0, false);
                    yield return 1;
                    break;
                case "wheel":
                    Input.FeedMouse(n[0], n[1]);
                    Input.FeedWheel(n[2]);
                    yield return 1;
                    break;
                case "key":
                    int key = KeyCodes.ByName(command.Text.TrimStart('+', '-'));
                    // "key A" goes through both halves, press and release. "key +A" only presses
                    // and leaves the key down; "key -A" only releases it.
                    if (command.Text[0] != '-')
                    {
                        Input.FeedKey(key, true);
                        yield return 1;
                    }

                    if (command.Text[0] != '+')
                    {
                        Input.FeedKey(key, false);
                        yield return 1;
                    }

                    break;
                case "text":
                    Input.FeedText(command.Text);
                    yield return 1;
                    break;
                case "answer":
                    int left = AnswerFrames;
                    // The dialog may come some frames after the command that causes it. The loop
                    // also ends when the time is up, so Modal can still be null below.
                    while (Host.Modal is null && left-- > 0)
                        yield return 1;
                    // No dialog and a refused answer both end up here; the message tells them
                    // apart.
                    if (Host.Modal?.Answer(command.Text) != true)
                    {
                        Fail(Host.Modal is null
                            ? $"no dialog came for \"answer {command.Text}\""
                            : $"the dialog knows no \"{command.Text}\"");
                        yield break;
                    }

                    yield return 1;
                    break;
                case "expect" or "read":
                    // The inner iterator's frames must be handed on one by one, or no frame would
                    // run while it waits.
                    foreach (int frames in AwaitText(command.Text, pressesOn: command.Word == "read"))
                        yield return frames;
                    // An iterator has no result to return, so AwaitText reports through Failure.
                    // An earlier failure would have ended Play already, so a reason found here is
                    // from this wait.
                    if (Failure is not null)
                        yield break;
                    break;
                case "resize":
                    Host.SetSize(n[0], n[1]);
                    yield return 2;
                    break;
                case "screenshot":
                    // TrySave has already recorded the reason when it returns false; here the
                    // script only has to stop.
                    if (!TrySave(command.Text, Host.Screenshot()))
                        yield break;
                    break;
                case "log":
                    EngineLog.Info(command.Text);
                    break;
                case "quit":
                    yield break;
                default:
                    // The call starts the tool's work once; only the condition it returns is asked
                    // again in each frame. The words must include those given to
                    // ScriptCommand.Parse, or this lookup throws.
                    Func<bool> isDone = moreWords[command.Word](command.Text);
                    for (int waited = 0; !isDone(); waited++)
                    {
                        // The condition is asked before the limit is checked, so it gets a last
                        // chance after 5000 frames.
                        if (waited == TextFrames)
                        {
                            Fail($"waited in vain at \"{command.Word} {command.Text}\"");
                            yield break;
                        }

                        yield return 1;
                    }

                    break;
            }
        }
    }

    /// <summary>Until a frame shows a text that holds these words. Pressing on gets through talks and scenes.</summary>
    private IEnumerable<int> AwaitText(string wanted, bool pressesOn)
    {
        const int PressInterval = 4;
        bool isShown = false;
        // Once found, the text stays found, even if later drawings lack it. Case matters, and each
        // drawn piece is searched alone, so words split between two drawings do not match.
        void Look(string text, Area place) => isShown |= text.Contains(wanted, StringComparison.Ordinal);

        Graphics.TextDrawn += Look;
        for (int frame = 1; !isShown && frame <= TextFrames; frame++)
        {
            // Return is down in frames 4, 8, 12 and so on and up in the three between, which makes
            // each a new press rather than one long hold.
            if (pressesOn)
                Input.FeedKey(KeyCodes.Return, frame % PressInterval == 0);
            yield return 1;
        }

        // The text can show while Return is down, so the key is let go here. Without the removal,
        // Look would go on being called for later drawings.
        Graphics.TextDrawn -= Look;
        Input.FeedKey(KeyCodes.Return, false);
        if (!isShown)
            Fail($"\"{wanted}\" did not show");
    }

    /// <summary>
    /// Replaces a file that is already there. Only errors of the disk and of access rights become a
    /// failure of the script; others pass through to the host.
    /// </summary>
    private bool TrySave(string path, byte[] picture)
    {
        try
        {
            File.WriteAllBytes(path, picture);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Fail($"the screenshot was not saved: {error.Message}");
            return false;
        }
    }

    /// <summary>
    /// Only records and logs the reason. Play must end itself afterwards, or the script would run
    /// on.
    /// </summary>
    private void Fail(string reason)
    {
        Failure = reason;
        EngineLog.Error("script: " + reason);
    }
}
