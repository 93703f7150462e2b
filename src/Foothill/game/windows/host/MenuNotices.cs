using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The plates below the menu bar that tell what is under way: a school event in preparation, a research.</summary>
internal static class MenuNotices
{
    private static readonly TextFormat EventFormat = new("11,,+1"), NameFormat = new("11,-2,+1"), ShareFormat = new("11,+2,+1");

    private const int EventWidth = 75, ResearchWidth = 151, NameRoom = 101, RightOfBar = 86;

    public static void Draw(Graphics g)
    {
        int left = Foot.Left + 6, top = Foot.Bottom - 52, researchLeft = Foot.Right - ResearchWidth - 5;
        bool isResearching = KenkyuNow >= 1;
        // A low view has no room under the bar. Beside it the plates may have to lie one above the other.
        if (VIEW_H <= Foot.LayoutSize)
            left = RightOfBar;
        if (ZyugyoZikkoIndex >= 0)
            DrawSchoolEvent(g, left, isResearching && left + EventWidth > researchLeft ? top - 40 : top + 2);
        if (isResearching)
            DrawResearch(g, researchLeft, top);
    }

    private static void DrawSchoolEvent(Graphics g, int x, int y)
    {
        StatusBar.DrawPlate(g, x, y, EventWidth);
        g.Left(EventFormat, LT("行事準備中"), x + 8, y + 5, WindowColours.Plate, EventWidth - 13);
        DrawHuman(g, x + 5, y - 27, HumanFace[ZyugyoZikkoHuman], HumanBody(ZyugyoZikkoHuman), Pose.StandEast);
    }

    private static void DrawResearch(Graphics g, int x, int y)
    {
        StatusBar.DrawPlate(g, x, y, ResearchWidth);
        g.Left(NameFormat, LT("<0>の研究", KentikuName[KenkyuIndex]), x + 11, y + 5, WindowColours.Plate, NameRoom);
        g.DrawString(ShareFormat, KenkyuNow * 100 / KenkyuMax + "%", x + 140, y + 5, Graphics.ANCHOR_RIGHT);
        DrawGariben(g, x + 112, y - 16, FormTime / 2);
    }
}
