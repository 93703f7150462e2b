using Engine;
using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>A player may type a name that reads like one of the game's own texts: "BGM" is "Music" in English.</summary>
public sealed class TypedNameTests : WindowStage
{
    private const string Name = "BGM\b";

    [Fact]
    public void AloneOnALineItIsNotTranslated()
    {
        School(English);
        foreach ((int window, int centred) in new[]
            { (WindowId.Event, 0), (WindowId.Event, 1), (WindowId.Newspaper, 0), (WindowId.Conversation, 0) })
        {
            CloseAll();
            EventStringCenter = centred;
            Open(() => Speech.Narrate(Speech.Text("<0>に<1>が|転校してきました!!", "1-1", Name), EventPicture.GoodNews, window));
            Frames(20);
            Assert.Contains("BGM", Texts());
        }
    }

    /// <summary>The first student's name is saved as it stood when the school was founded.</summary>
    [Fact]
    public void TheNameThatNobodyTypedFollowsTheLanguageAlsoBesideAClass()
    {
        School(English);
        ZyuminName[0] = "学生太郎";
        int student = Array.IndexOf(HumanZyumin, (short)0);
        Open(() => Speaker.Student(student, "", WindowId.None));
        Assert.Contains("Class 1-1 Sam Pupil", Texts());
    }

    [Fact]
    public void ItIsMeasuredAndLaidOutAsItWasTyped()
    {
        StartIn(English);
        Assert.NotEqual(new Font().StringWidth("Music"), new Font().StringWidth(Name));

        List<string> drawn = [];
        void Note(string text, Area place) => drawn.Add(text);
        Graphics.TextDrawn += Note;
        try
        {
            Canvas.GetInstance().BeginPaint()!.DrawStringBold2(Name, 0, 0, Graphics.BLACK);
            Canvas.GetInstance().EndPaint();
        }
        finally
        {
            Graphics.TextDrawn -= Note;
        }

        Assert.Equal(["BGM"], new HashSet<string>(drawn));
    }
}
