/*
 * Feeds keys to a running stage and checks what Canvas answers about them. The cases share one
 * Stage, so the constructor and Dispose bring the keys back to rest around each of them. Held keys
 * are asked for from within the form's update, while the other tests call DecideKeyState
 * themselves and read the result directly.
 */
using System.Linq;
using Engine;
using Xunit;

namespace Tests.frame;

/// <summary>The latched key state, frame by frame.</summary>
public sealed class KeyTests : IClassFixture<KeyTests.Stage>, IDisposable
{
    private readonly Stage stage_;
    private readonly Canvas canvas_ = Canvas.GetInstance();

    public KeyTests(Stage stage)
    {
        stage_ = stage;
        stage.Frame();
        canvas_.ClearKeyBuffer();
    }

    /// <summary>
    /// The fed keys outlive a case, so they are let go here, and the last frame takes up the
    /// releases before the next case starts.
    /// </summary>
    public void Dispose()
    {
        Language.ClearTextTable();
        foreach (int key in new[] { KeyCodes.Up, KeyCodes.Space, KeyCodes.Escape, 'a' })
            Input.FeedKey(key, false);
        stage_.Frame();
    }

    /// <summary>One window for all cases.</summary>
    public sealed class Stage : StageTest;

    /// <summary>
    /// Each digit is one frame. A repeat answers in the first frame and again from the eleventh, a
    /// soft key only in the frame of its press, and a double press counts three frames after the
    /// first but not six.
    /// </summary>
    [Theory]
    [InlineData(KeyCodes.Up, Canvas.KEY_UP, "state", "0111011", "0111011")]
    [InlineData(KeyCodes.Up, Canvas.KEY_UP, "pulse", "0111011", "0100010")]
    [InlineData(KeyCodes.Up, Canvas.KEY_UP, "repeat", "1111111111111", "1000000000111")]
    [InlineData('a', Canvas.KEY_SOFT1, "state", "11101", "10001")]
    [InlineData('a', Canvas.KEY_SOFT1, "pulse", "11101", "10001")]
    [InlineData(KeyCodes.Space, Canvas.KEY_SELECT, "double", "1001000001", "0001000000")]
    public void HeldKeyIsLatched(int keyCode, int key, string question, string held, string answers)
    {
        var top = (StageTest.TraceForm)stage_.Forms.GetTopForm()!;
        string heard = "";
        top.Updating = () => heard += Ask(question, key) ? '1' : '0';
        foreach (char isHeld in held)
        {
            Input.FeedKey(keyCode, isHeld == '1');
            stage_.Frame();
        }

        top.Updating = null;
        Assert.Equal(answers, heard);
    }

    [Fact]
    public void InjectedKeysLookLikeRealOnes()
    {
        // A click lasts for one latch, a key put down stays. The first pulse check uses the pulse
        // up, so the second one in the same latch gets false.
        canvas_.KeyClick(Canvas.KEY_5);
        canvas_.KeyDown(Canvas.KEY_6, false);
        (int, bool, bool)[] states = Enumerable.Range(0, 2).Select(_ =>
        {
            canvas_.DecideKeyState();
            return (canvas_.GetKeyState(), canvas_.CheckKeyPulse(-1), canvas_.CheckKeyPulse(-1));
        }).ToArray();

        Assert.Equal([(Canvas.KEY_5 | Canvas.KEY_6, true, false), (Canvas.KEY_6, false, false)], states);
    }

    [Theory]
    [InlineData("", "戻る", Canvas.KEY_SOFT2, "")]
    [InlineData("BACK", "戻る", Canvas.KEY_SOFT2, "")]
    [InlineData("", "Zurück", Canvas.KEY_SOFT2, "")]
    [InlineData("はい", "いいえ", 0, "A.BackKey")]
    public void EscapePressesTheSoftKeyThatSaysBack(string left, string right, int key, string calls)
    {
        Language.SetTextTable([["戻る", "Zurück"]]);
        canvas_.SetSoftLabel(left, right, null, null);
        canvas_.UpdateSoftLabel();
        Input.FeedKey(KeyCodes.Escape, true);
        canvas_.DecideKeyState();

        // Where neither label says back, no key is set and the form gets a BackKey call instead.
        Assert.Equal((key, calls), (canvas_.GetKeyState(), stage_.TakeCalls()));
    }

    private bool Ask(string question, int key) => question switch
    {
        "pulse" => canvas_.CheckKeyPulse(key),
        "repeat" => canvas_.CheckKeyRepeat(key),
        "double" => canvas_.CheckKeyDouble(key),
        _ => canvas_.CheckKeyState(key),
    };
}
