using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The plates below the menu bar that tell what is under way: a school event in preparation, a research.</summary>
internal static class MenuNotices
{
    private static readonly TextFormat EventFormat = new("11,,+1"), NameFormat = new("11,-2,+1"), ShareFormat = new("11,+2,+1");

    public static void Draw(Graphics g)
    {
        // A low view has no room under the bar.
        if (ZyugyoZikkoIndex >= 0)
            DrawSchoolEvent(g, VIEW_H > 240 ? Foot.Left + 6 : 76, Foot.Bottom - 50);
        if (KenkyuNow >= 1)
            DrawResearch(g, Foot.Right - 156, Foot.Bottom - 52);
    }

    private static void DrawSchoolEvent(Graphics g, int x, int y)
    {
        StatusBar.DrawPlate(g, x, y, 75);
        g.SetColor(WindowColours.Plate);
        g.DrawString(EventFormat, LT("行事準備中"), x + 8, y + 5);
        DrawHuman(g, x + 5, y - 27, HumanFace[ZyugyoZikkoHuman], HumanBody(ZyugyoZikkoHuman), Pose.StandEast);
    }

    private static void DrawResearch(Graphics g, int x, int y)
    {
        StatusBar.DrawPlate(g, x, y, 151);
        g.SetColor(WindowColours.Plate);
        g.DrawString(NameFormat, LT("<0>の研究", KentikuName[KenkyuIndex]), x + 11, y + 5);
        g.DrawString(ShareFormat, KenkyuNow * 100 / KenkyuMax + "%", x + 140, y + 5, Graphics.ANCHOR_RIGHT);
        DrawGariben(g, x + 112, y - 16, FormTime / 2);
    }
}
