using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>A cover with a cheering school, which opens the page on how to play in the browser.</summary>
internal sealed class HelpWindow : GameWindow
{
    private static readonly int Navy = Graphics.GetColorOfRGB(0, 0, 60);

    /// <summary>The pose of the two students for every second frame; 0 stands still.</summary>
    private static readonly int[] Cheer =
        [0, 0, 3, 3, 4, 4, 4, 3, 3, 0, 0, 0, 3, 3, 4, 4, 4, 3, 3, 0, 0, 0, 2, 1, 2, 1, 2, 1, 2, 1, 2, 1, 2, 1, 2, 1, 0];

    public static void Open()
    {
        EventGChange(PictureKind.Event, EventPicture.School);
        HelpX = 0;
        ModeForm = WindowId.Help;
    }

    public override void Update(SubForm host)
    {
        if (Cursor.Select() && !Canvas.OpenBrowser(MyConfig.GetHowtoURL()))
            host.Push(LT("ブラウザを開けませんでした"));
    }

    public override void Draw(SubForm host, Graphics g)
    {
        DrawWindow(g, 180, 180, 0, LT("遊び方"));
        DrawBox(g, 37, 55, 203, 202);
        GameView.AddTouch(GameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));

        Cursor.DrawBar(g, 47, 66, 145);
        g.Centre(LT("遊び方はここをタッチ!!"), 120, 67, Navy, 138);
        Cursor.DrawHand(g, 189, 73, 4);

        DrawStudents(g, Cheer[Math.Min(KeyAnimeT % 92 / 2, Cheer.Length - 1)]);
        g.DrawImage(imgEvent[0], 66, 99, 108, 0, 108, 45);
        DrawHuman(g, 70, 115, 64, 43, Pose.NorthLookEast);
        DrawHuman(g, 140, 115, 65, 47, Pose.StandSouth);
        g.Centre(LT("ふもとの学園"), 120, 157, Navy);
        g.Centre(LT("(C)ブラントウェル"), 120, 175, Navy);
    }

    private static void DrawStudents(Graphics g, int pose)
    {
        if (pose == 0)
        {
            DrawHuman(g, 45, 115, 0, 0, Pose.StandEast);
            DrawHuman(g, 179, 115, 35, 1, Pose.StandSouth);
        }
        else
        {
            g.DrawImage(imgYorokobi, 43, 114, 19 * (pose - 1), 0, 19, 30);
            g.DrawImage(imgYorokobi, 178, 114, 19 * (pose + 3), 30, 19, 30);
        }
    }
}
