/*
 * Drives the message screen of a running game with keys, taps and calls sent to its scene, and
 * judges the outcome by which of three panels is active. A test first fills the message store,
 * through PushClient or as a raw file, and then calls OpenMessages, which pushes a new MessageForm
 * and keeps its scene. Panel and scene_ can therefore be used only after that call, and a second
 * opening replaces the scene.
 */
using System.Linq;
using Engine.Scenes;
using form;
using message;
using surface;
using Tests.game.windows;
using Xunit;

namespace Tests.service;

/// <summary>The list of messages in the real game.</summary>
public class MessageTests : WindowStage
{
    private MessageScene scene_ = null!;

    private string Panel => Assert.Single([scene_.Launcher, scene_.List, scene_.Detail], panel => panel.Active).Name;

    [Theory]
    [InlineData(Japanese, "お知らせ一覧を開く (未読 5 件)")]
    [InlineData(English, "Open Messages (5 unread)")]
    public void AMessageIsReadInTheBrowser(string language, string caption)
    {
        StartIn(language);
        // Message 1 has a file address, 2 the largest possible time and 3 is already read, so six
        // of the seven start unread.
        PushClient.Store(Enumerable.Range(0, 7).Select(i => new PushMessage($"m{i}", $"<0><br>News {i}",
            i == 1 ? "file:///etc/passwd" : $"https://a.example/{i}", "", i == 2 ? long.MaxValue : 0, IsRead: i == 3)));
        OpenMessages();
        // Up from the first entry wraps round to the last, m6, which scrolls the list by 2.
        Keys("Return Up");
        Assert.Equal(2, View.Get(GameView.VALUE_SCROLL));
        Assert.Contains(DateTime.UnixEpoch.ToLocalTime().ToString("yyyy/M/d H:mm:ss"), Texts());
        Keys("Return");
        Assert.Equal(("Detail", 0), (Panel, Links.Single().IndexOf("https://a.example/6")));
        Keys("Escape");
        // The mark is off for 3, stored as read, and for 6, just opened; the five left are the
        // number in the caption.
        Assert.Equal([true, true, true, false, true, true, false],
            scene_.Entries.Children.Select(entry => entry.Find("Button/Read")!.Active));
        Keys("Escape Escape");
        Assert.IsType<TitleForm>(Top);

        OpenMessages();
        Assert.Contains(caption, Texts());
        TapArea(GameView.ID_DLGCMD);
        // Entry 1 opens its detail, but its file address reaches neither the page nor Links, which
        // still holds only the earlier link.
        TapArea(GameView.ID_SLIST, GameView.VALUE_SELECT | 1);
        Assert.Equal(("Detail", false, 1), (Panel, scene_.Page.IsOpen, Links.Count));
        TapArea(GameView.ID_DLGCMD);
        TapBack();
        TapBack();
        Assert.IsType<TitleForm>(Top);
    }

    [Fact]
    public void ALaunchOpensTheMessageItNamesInALaterStep()
    {
        StartIn(Japanese);
        PushClient.Store([new PushMessage("a", "News", "https://a.example/")]);
        OpenMessages();
        Assert.Throws<ArgumentException>("index", () => scene_.Controller.OpenView(0));
        Assert.Throws<ArgumentException>("index", () => scene_.Controller.OpenView(3));
        // None of these names a stored message, so the launcher must still be showing afterwards.
        foreach (string param in new[] { "", "[1]", "{}", """{"id":"b"}""" })
            scene_.Root.Send("onLaunchFromMessage", param);
        Frames(2);
        scene_.Root.Send("onLaunchFromMessage", """{"id":"a","message":"News","extra":""}""");
        Assert.Equal("Launcher", Panel);
        Frames(3);
        Assert.Equal(("Detail", 1, "お知らせ一覧を開く"), (Panel, Links.Count, scene_.OpenCaption.Text));
    }

    [Fact]
    public void AFileThatMakesNoSenseHoldsNoMessages()
    {
        StartIn(Japanese);
        // The closing bracket is missing, so the text is not valid JSON and the list stays empty.
        Storage.Write(Storage.MEDIA_DATAFOLDER, false, PushClient.FileName, """[{"id":"a","title":null}"""u8.ToArray());
        OpenMessages();
        Keys("Return Down Return");
        Assert.Equal("List", Panel);
        Assert.Contains("お知らせはありません", Texts());
        Keys("Escape Escape");
        Assert.Null(Scene.Find(PushClient.ObjectName));
    }

    private void OpenMessages()
    {
        var screen = new MessageForm();
        FormManager.GetInstance().Push(screen);
        Frames(5);
        scene_ = screen.Scene;
    }
}
