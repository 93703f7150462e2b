using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>A cover with a cheering school, which opens the page on how to play in the browser.</summary>
internal sealed class HelpWindow : GameWindow
{
    private static readonly int Navy = Graphics.GetColorOfRGB(0, 0, 60);

    public static void Open()
    {
        EventGChange(PictureKind.Event, EventPicture.School);
        HelpX = 0;
        ModeForm = WindowId.Help;
    }

    public override void Update(SubForm host)
    {
        if (Cursor.Select())
            OpenPage("遊び方", MyConfig.GetHowtoURL());
    }

    /// <summary>Opens a page that comes with the game, or says where it lies when there is no browser.</summary>
    public static void OpenPage(string title, string address)
    {
        if (Canvas.OpenBrowser(address))
            return;
        // Texts show a backslash as a yen sign.
        string place = (PackagedPages.Find(address) ?? address).Replace('\\', '/');
        Dialog.Ask(Dialog.DIALOG_INFO, title,
            Language.Verbatim(LT("ブラウザを開けません。\nこのファイルを開いて下さい。") + "\n" + place));
    }

    public override void Draw(SubForm host, Graphics g)
    {
        DrawWindow(g, 180, 180, 0, LT("遊び方"));
        DrawBox(g, 37, 55, 203, 202);
        GameView.AddTouch(GameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));

        Cursor.DrawBar(g, 47, 66, 145);
        g.Centre(LT("遊び方はここをタッチ!!"), 120, 67, Navy, 138);
        Cursor.DrawHand(g, 189, 73, 4);

        Cheering.DrawBoy(g, 43, 114, KeyAnimeT);
        Cheering.DrawGirl(g, 178, 114, KeyAnimeT);
        g.DrawImage(imgEvent[0], 66, 99, 108, 0, 108, 45);
        DrawHuman(g, 70, 115, 64, 43, Pose.NorthLookEast);
        DrawHuman(g, 140, 115, 65, 47, Pose.StandSouth);
        g.Centre(LT("ふもとの学園"), 120, 157, Navy);
        g.Centre(LT("(C)ブラントウェル"), 120, 175, Navy);
    }
}
