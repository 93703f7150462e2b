/*
 * Tests the title's language button, the keyboard, background tasks, icons, the banner strip and
 * the version text in a running game. The constructor starts the game for each test; Open pushes a
 * form and Click feeds the mouse, both running frames so that the game can react. DialogScript
 * supplies the player's answers in order and ServiceStub those of the servers. Results are read
 * from the top form, the pixels, the drawn texts or the saved data.
 */
using data;
using Engine;
using form;
using main;
using online;
using surface;
using Tests.game.shell;
using Tests.platform;
using Xunit;

namespace Tests.service;

/// <summary>The service's screens and adverts in the real game.</summary>
public class ScreenTests : GameStage
{
    public ScreenTests()
    {
        Start();
        Frames(2);
    }

    public override void Dispose()
    {
        // These settings are static and outlive the game, so a test that left them on would change
        // the next one.
        GameDefines.ADMOBGOOLE_ENABLE = GameDefines.ADMOB_ENABLE = false;
        StreamingData.GetInstance().banWords = null;
        base.Dispose();
    }

    /// <summary>The button shows, however long nobody has looked at it, and leads to the list.</summary>
    [Fact]
    public void TheTitlesButtonChangesTheLanguage()
    {
        Frames(50);
        Assert.Equal(0xFFFFFFFF, Pixel(660, 25));
        bool japanese = Language.Japanese;
        // The first dialog is cancelled and must change nothing; the second picks the other
        // language, 0 being Japanese and 1 English.
        using var dialogs = new DialogScript(new string?[] { null }, new[] { japanese ? "1" : "0" });
        for (int i = 0; i < 2; i++)
        {
            Click(660, 60);
            Frames(4);
        }

        var list = (LanguageQuestion)dialogs.Asked[1];
        Assert.Equal(["日本語", "English"], list.Languages);
        // The list opens with the current language selected, which also shows that the cancelled
        // dialog before it changed nothing.
        Assert.Equal((japanese ? 0 : 1, 0), (list.Selected, list.Mode));
        Assert.Equal(!japanese, Language.Japanese);
        Assert.Equal("SubForm:1", Top!.ToString());
    }

    [Fact]
    public void ABannedNameIsAskedForAgain()
    {
        StreamingData.GetInstance().banWords = ["bad"];
        // The first answer holds the banned word and brings up a message; after Return the second
        // is accepted. The third, a cancelled one, is for the second keyboard.
        using var dialogs = new DialogScript(
            new TextAnswer(true, "a bad name"), new TextAnswer(true, "山の学校"), new TextAnswer(false, "x"));
        KeyboardForm keyboard = Open(KeyboardForm.MakeKeyboardForm(1, "学校名", "学校", 16));
        Assert.Equal("SubForm:1", Top!.ToString());
        Press("Return");
        Frames(3);
        // An accepted text comes back with a backspace character at its end, which a comparison
        // has to allow for.
        Assert.Equal((true, "山の学校\b"), (keyboard.isChange_, keyboard.resultText_));

        keyboard = Open(KeyboardForm.MakeKeyboardForm(1, "学校名", "学校", 16));
        Assert.Equal((false, "学校"), (keyboard.isChange_, keyboard.resultText_));
        Assert.IsType<TitleForm>(Top);
    }

    [Fact]
    public void ATaskEndsInItsResultOrInAMessage()
    {
        // The result handler runs after a success, and after a failure too if ProcessError is off.
        // With ProcessError on, a failure ends in a message window and the handler is not called.
        Run(false, true, 1, "TitleForm:0");
        Run(true, false, 1, "TitleForm:0");
        Run(true, true, 0, "SubForm:1");

        static void Run(bool fails, bool processError, int results, string top)
        {
            int seen = 0;
            var form = new HttpForm((_, result) =>
            {
                result.Add("key", 7);
                if (fails)
                    Http.Connect("https://nowhere.example/", null, false);
            }, (_, result) =>
            {
                // The value added by the task arrives even when its connection failed afterwards.
                Assert.Equal((7, !fails, fails), (result.Get("key"), result.Succeed, result.Error.Length > 0));
                seen++;
            })
            { ProcessError = processError };
            FormManager.GetInstance().Push(form);
            // A form just pushed is not alive yet either, so the mode is checked as well; without
            // it the wait could end before the task began.
            FramesUntil(() => !form.IsAlive() && form.GetProcessMode() != FormManagerBase.MODE_INIT);
            Frames(2);
            Assert.Equal((results, top), (seen, Top!.ToString()));
        }
    }

    [Fact]
    public void IconsAreKeptUntilTheServiceHasNewOnes()
    {
        // The first line is the list's version, then comes one icon a line with its fields parted
        // by tabs. The second icon has no address, yet GetData must give the first whatever the
        // shuffle does.
        string? reply = $"5\nhttps://a.example/\t\t{AdvertTests.Picture}\n\t\t{AdvertTests.Picture}";
        // The stub reads the variable at each request, so assigning reply changes the next answer.
        using var service = new ServiceStub(_ => reply);
        Assert.Equal((true, "https://a.example/"), Load());
        reply = "OK";
        Assert.True(Load().Loaded);
        // The second request names version 5, which the first reply brought, and "OK" leaves the
        // kept list in use.
        Assert.Contains("icon.php?version=5&mode=0&jp=", service.Requests[1].Url);

        // A request that failed says nothing about the list; one with a reply that makes no sense does.
        reply = null;
        Assert.False(Load().Loaded);
        Assert.NotEmpty(Data.sysSave_.bins[AppData.SYSSAVEB_CM_ICON]!);
        reply = "six\nhttps://b.example/";
        Assert.Equal((false, null), Load());
        Assert.Empty(Data.sysSave_.bins[AppData.SYSSAVEB_CM_ICON]!);

        static (bool Loaded, string? Url) Load()
        {
            // Each load uses a new object, so a list that survives must come from the saved data.
            var icons = new CmIcon();
            bool loaded = icons.Load("https://ads.example/");
            icons.Shuffle();
            return (loaded, icons.GetData()?.GetURL());
        }
    }

    [Fact]
    public void AnIconWithoutARealPictureIsNotShown()
    {
        byte[] huge = Convert.FromBase64String(AdvertTests.Picture);
        huge[18] = huge[22] = 0x7F;
        Assert.NotNull(Icon(AdvertTests.Picture).GetImg());
        // In turn: nothing, text that is not Base64, three zero bytes, a picture cut off after 36
        // bytes, and one with two altered bytes.
        Assert.All(["", "?!", "AAAA", AdvertTests.Picture[..48], Convert.ToBase64String(huge)], picture =>
        {
            CmIcon.Data icon = Icon(picture);
            Assert.Equal((null, false), (icon.GetImg(), icon.IsEnable()));
        });

        static CmIcon.Data Icon(string picture) => new("https://a.example/", "", System.Text.Encoding.ASCII.GetBytes(picture));
    }

    /// <summary>The invitation comes first, then any other banner.</summary>
    [Fact]
    public void TheStripShowsTheGamesOwnBannersInTurn()
    {
        GameBanner strip = SurfaceManager.gban_;
        Frames(1);
        Assert.Null(strip.GetComponentId(0));
        GameDefines.ADMOBGOOLE_ENABLE = GameDefines.ADMOB_ENABLE = true;
        strip.SetLocation(0, 800);
        Frames(1);
        Assert.Equal(0, strip.GetComponentId(0)!.value);
        // The first banner stays for 20 seconds; one millisecond more brings on the next.
        Clock.Advance(20001);
        strip.SetLocation(0, 800);
        Frames(1);
        Assert.InRange(strip.GetComponentId(0)!.value, 1, 5);
    }

    /// <summary>In the usual window the strip takes room from the soft keys' band.</summary>
    [Fact]
    public void TheVersionIsLeftOutWhereItWouldBeCut()
    {
        Assert.True(ShowsVersion());
        GameDefines.ADMOB_ENABLE = true;
        Frames(3);
        Assert.False(ShowsVersion());

        // Listens to the texts drawn during a single frame, then stops listening, as the event is
        // static and would go on calling Note.
        static bool ShowsVersion()
        {
            var texts = new List<string>();
            void Note(string text, Area place) => texts.Add(text);
            Graphics.TextDrawn += Note;
            Frames(1);
            Graphics.TextDrawn -= Note;
            return texts.Exists(text => text.StartsWith("ver "));
        }
    }

    private static T Open<T>(T form) where T : FormBase
    {
        FormManager.GetInstance().Push(form);
        Frames(3);
        return form;
    }

    /// <summary>
    /// Press and release are each followed by frames; fed together, they might not be seen as a
    /// click.
    /// </summary>
    private static void Click(int x, int y)
    {
        Input.FeedMouse(x, y);
        Input.FeedButton(0, true);
        Frames(2);
        Input.FeedButton(0, false);
        Frames(2);
    }
}
