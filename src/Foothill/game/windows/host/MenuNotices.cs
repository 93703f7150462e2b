using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The plates below the menu bar that tell what is under way: a school event in preparation, a research.</summary>
internal static class MenuNotices
{
    private static readonly TextFormat EventFormat = new("11,,+1"), NameFormat = new("11,-2,+1"), ShareFormat = new("11,+2,+1");

    public static void Draw(Graphics g)
    {
        GameView view = GameView.GetInstance();
        int height = view.GetGameHeight();
        // A low view has no room under the bar.
        if (ZyugyoZikkoIndex >= 0)
            DrawSchoolEvent(g, height > 240 ? 6 : 76, height - 50);
        if (KenkyuNow >= 1)
            DrawResearch(g, view.GetGameWidth() - 156 - view.GetSideSoftWidth(), height - 52);
    }

    private static void DrawSchoolEvent(Graphics g, int x, int y)
    {
        DrawPlate(g, x, y, 75);
        g.DrawImage(imgMain, x + 4, y + 4, 0, 52, 66, 15);
        g.SetColor(WindowColours.Plate);
        g.DrawString(EventFormat, LT("行事準備中"), x + 8, y + 5);
        DrawHuman(g, x + 5, y - 27, HumanFace[ZyugyoZikkoHuman], HumanBody(ZyugyoZikkoHuman), 3);
    }

    private static void DrawResearch(Graphics g, int x, int y)
    {
        DrawPlate(g, x, y, 151);
        g.DrawImage(imgMain, x + 4, y + 4, 0, 52, 71, 15);
        g.DrawImage(imgMain, x + 75, y + 4, 0, 52, 72, 15);
        g.SetColor(WindowColours.Plate);
        g.DrawString(NameFormat, LT("<0>の研究", KentikuName[KenkyuIndex]), x + 11, y + 5);
        g.DrawString(ShareFormat, KenkyuNow * 100 / KenkyuMax + "%", x + 140, y + 5, Graphics.ANCHOR_RIGHT);
        DrawGariben(g, x + 112, y - 16, FormTime / 2);
    }

    private static void DrawPlate(Graphics g, int x, int y, int width)
    {
        g.Fill((83, 54, 13), x, y, width, 23);
        g.Fill((224, 222, 178), x, y, width - 1, 22);
        g.Fill((157, 101, 24), x + 1, y + 1, width - 2, 21);
        g.Fill((254, 252, 208), x + 1, y + 1, width - 3, 20);
        g.Fill((210, 136, 32), x + 2, y + 2, width - 5, 18);
        g.Fill((255, 255, 255), x + 3, y + 3, width - 7, 16);
    }
}
