using System.Linq;
using data;
using form;
using surface;
using Tests.platform;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

public class NewSchoolTests : WindowStage
{
    [Fact]
    public void ASchoolIsFoundedByMouseAloneWithItsOwnNamesUniformAndStudent()
    {
        using var typing = new DialogScript(Typed("Oak\\Hill"), Typed("建築"));
        Begin(English);
        TapArea(GameView.ID_SLIST, GameView.VALUE_SELECT);
        TapArea(GameView.ID_SLIST, GameView.VALUE_SELECT);
        TapRow(0);
        TapArea(GameView.ID_PREV, GameView.VALUE_SELECT | 2);
        TapRow(3);

        TapRow(0);
        TapArea(GameView.ID_NEXT, GameView.VALUE_SELECT | 1);
        int face = SetFaceIndex;
        if (ZyuminSeibetu[0] == 0)
            TapRow(2);
        Assert.Contains("建築", Texts());
        PanelMode = 1;
        TapRow(3);

        FramesUntil(static () => Top is GameForm);
        Assert.Equal(0, FormManager.GetInstance().GetFormIndex(Top!));
        Assert.Equal(("Oak＼Hill\b", "建築\b"), (SchoolName, ZyuminName[0]));
        Assert.Equal((21 + face, SeifukuGraph[1][4]), (ZyuminFace[0], ZyuminBody[0]));
        Assert.NotSame(Data.resEvent_!.img[18], imgRoad[1]);
    }

    [Fact]
    public void AMapOpensWhenTheOneBeforeItWasClearedAndTheWayBackFindsItsRow()
    {
        Begin(Japanese);
        MapFieldClear[List[0]] = 1200;
        Keys("Down Down Return");
        Assert.Contains(MapFieldName[List[1]], ReadTalk());

        Keys("Up Return");
        Assert.Equal(List[1], MapFieldIndex);
        Keys("Up Return Escape Escape");
        Assert.Equal((1, 1), (FormPageNow, StatusY));
        Keys("Escape");
        FramesUntil(static () => Top is TitleForm);
    }

    [Fact]
    public void ANameThatIsLeftAsItIsGoesOnFollowingTheLanguage()
    {
        Begin(English);
        string name = SchoolName;
        using var typing = new DialogScript(Typed(MyFormBase.LT(name)));
        Keys("Return Return");
        Frames(4);
        Assert.Single(typing.Asked);
        Assert.Equal(name, SchoolName);
    }

    [Fact]
    public void TheSelectKeyAloneFoundsASchool()
    {
        using var typing = new DialogScript(Typed("Oak"), Typed("Ann"));
        Begin(English);
        for (int press = 0; press < 5; press++)
        {
            Keys("Return");
            Frames(4);
        }

        FramesUntil(static () => FormManager.GetInstance().GetDownForm() is GameForm);
        Assert.Equal(("Oak\b", "Ann\b"), (SchoolName, ZyuminName[0]));
    }

    [Fact]
    public void ARefusedNameIsThereToBeMended()
    {
        Begin(Japanese);
        var words = StreamingData.GetInstance();
        string[]? before = words.banWords;
        words.banWords = ["高い"];
        using var typing = new DialogScript(Typed("高い山"), Typed("山"));
        Keys("Return Return");
        Frames(4);
        Keys("Return");
        Frames(8);
        words.banWords = before;
        Assert.Equal("高い山", Assert.IsType<TextQuestion>(typing.Asked[1]).Text.TrimEnd('\b'));
        Assert.Equal("山\b", SchoolName);
    }

    [Theory]
    [InlineData("a/b|c\b", "a／b｜c\b")]
    [InlineData("<1>\t\\", "＜1＞＼\b")]
    [InlineData("🏫", "🏫\b")]
    [InlineData("Hill Top School ", "Hill Top School\b")]
    [InlineData(" \t\b", null)]
    public void ATypedNameHoldsNoMarkOfATalk(string typed, string? name) => Assert.Equal(name, TypedName.Clean(typed));

    /// <summary>English has no honorific, so the name stands alone where a text of the game's might.</summary>
    [Fact]
    public void ATypedNameThatIsAlsoAWordOfTheGameIsNotTranslatedAndComesBackFromASave()
    {
        School(English);
        int student = Array.IndexOf(HumanZyumin, (short)0);
        string[] typed = [TypedName.Clean("🏫<1>/é")!, TypedName.Clean("建築")!];
        (SchoolName, ZyuminName[0]) = (typed[0], typed[1]);
        Data.SaveGame();
        (SchoolName, ZyuminName[0]) = ("", "");
        Data.LoadGame(main.AppData.currentSaveSlot_);
        Assert.Equal(typed, new[] { SchoolName, ZyuminName[0] });

        Roster.OfOne(student);
        Open(() => PersonWindow.Open(student));
        Assert.Contains("建築", Texts());
        Assert.Contains("建築", Speech.Text("<0>は現在留学中です。", People.NameOf(student)));
        Assert.Contains("建築", MyFormBase.LT("<0>に友達誕生", People.NameOf(student)));
    }

    [Fact]
    public void NoLineOfATalkEndsInsideAnEmoji()
    {
        StartIn(Japanese);
        foreach (string lead in (string[])["", "a", "あa"])
        {
            AddKaiwa(lead + string.Concat(Enumerable.Repeat("🏫", 60)), WindowId.None, 0, 14, 4);
            Assert.DoesNotContain(KaiwaLine, line => line != "" && char.IsHighSurrogate(line[^1]));
        }
    }

    /// <summary>Goes from the title into the window, with what a list in the last game has left behind.</summary>
    private void Begin(string language)
    {
        StartIn(language);
        FormY = 3;
        Frames(12);
        Keys("Return Return");
        Frames(4);
        Assert.Equal((WindowId.NewSchool, 0), (ModeForm, FormY));
    }

    private static TextAnswer Typed(string text) => new(true, text);

    private static void TapRow(int row)
    {
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_SELECT | row);
        Frames(4);
    }
}
