using System.Linq;
using main;
using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <content>The picture of the build menu. Its empty cells are lined with cloth.</content>
internal sealed partial class BuildMenu
{
    private const int Left = 49, Top = 27, CellWidth = 69, CellHeight = 52, TabWidth = 48;

    public override void Draw(SubForm host, Graphics g)
    {
        int step = Opening.Advance(ref MenuTime[1]);
        ListTypes();
        host.scrollValue_ = FormPageNow;
        host.select_ = Index;

        using (Opening.Grow(g, step, Left, Top))
            DrawMenu(host, g);
        // In a low view it lies over the menu's last pixels.
        DrawPriceBar(g, step);
    }

    private static void DrawMenu(SubForm host, Graphics g)
    {
        for (int cell = 0; cell < Columns * Rows; cell++)
            DrawCell(g, cell);
        DrawOutline(g);
        DrawTabs(g);
        DrawArrows(g, host.loopCounter_ % 20 / 5);
        GameView.AddTouch(g, GameView.ID_VSCROLLBAR2, 191, 50, 3, Rows * CellHeight + 1, GameView.VALUE_SCROLL,
            TouchOption.Create([FormPageMax + Rows, Rows, GameView.VALUE_SELECT], TouchOption.FLAG_MIN_PRIORITY));
        if (FormY == 0)
            Cursor.DrawHand(g, 92 + 45 * FormX, 35, 4);
        else
            Cursor.DrawHand(g, 108 + 65 * StatusX, 83 + CellHeight * StatusY, 4);
    }

    private static void DrawCell(Graphics g, int cell)
    {
        int index = cell + Columns * FormPageNow;
        int x = 53 + CellWidth * (cell % Columns), y = 50 + CellHeight * (cell / Columns);

        g.SetColor(185, 119, 28);
        g.DrawRect(x - 1, y - 1, 69, 53);
        g.SetColor(210, 136, 32);
        g.DrawRect(x, y, 67, 51);
        g.SetColor(160, 131, 90);
        g.DrawRect(x + 1, y + 1, 65, 49);

        bool isFilled = index < ListMax;
        GameView.AddTouch(g, GameView.ID_SLIST, x, y, 68, 51, GameView.VALUE_SELECT | index,
            TouchOption.Create(isFilled ? TouchOption.FLAG_MARKER : 0).Margin(0, 0, 0, 0));
        if (!isFilled)
        {
            InterfaceSheet.Gingham.Cut(InterfaceSheet.BuildCell.Width).Draw(g, x + 2, y + 2);
            return;
        }

        g.SetClip(x + 2, y + 2, 64, 48);
        InterfaceSheet.BuildCell.Draw(g, x + 2, y + 2);
        DrawType(g, List[index], x, y);
        DrawBadges(g, List[index], x, y);
        g.ClearClip();
    }

    private static void DrawType(Graphics g, int typeSlot, int x, int y)
    {
        if (FacilityPicture.IsBuilding(typeSlot))
        {
            // A cell shows only a corner of a large building, unless that is made smaller.
            int width = KentikuHX[typeSlot], height = KentikuHY[typeSlot];
            float scale = width <= 64 ? 1 : width <= 96 ? 2f / 3 : 0.5f;
            FacilityPicture.DrawAt(g, typeSlot, x + 34 - (int)(scale * width / 2), y + 49 - (int)(scale * height), scale);
        }
        else if (FacilityPicture.IsPlant(typeSlot))
        {
            FacilityPicture.DrawPlant(g, typeSlot, x + 4, y + 48);
        }
        else if (!FacilityPicture.DrawTile(g, typeSlot, x + 4, y + 18))
        {
            g.Centre(KentikuName[typeSlot], x + 34, y + 19, Graphics.GetColorOfRGB(21, 26, 59), 60);
        }
    }

    /// <summary>The grade of a classroom, the way in which land moves, how many may still be built, and whether none stands yet.
    /// </summary>
    private static void DrawBadges(Graphics g, int typeSlot, int x, int y)
    {
        int facilityId = KentikuPoint[typeSlot];
        if (facilityId - FacilityId.FirstYearRoom is var grade and >= 0 and < People.SchoolYears)
            g.DrawImage(imgMain, x + 4, y + 38, 43, 157 + 11 * grade, 29, 11);

        if (facilityId is FacilityId.RaiseLand or FacilityId.LowerLand)
            Icons.Arrows(g, facilityId == FacilityId.RaiseLand ? 1 : -1, x + 54, y + 7);

        if (KentikuBillMax[typeSlot] >= 0)
        {
            int remaining = Remaining(typeSlot);
            g.DrawImage(imgMain, x + 55 - 10 * remaining.ToString().Length, y + 5, 231, 65, 9, 10);
            DrawYen(g, x + 63, y + 5, remaining, YenMarks.None, YenAlign.Right);
        }

        if (FormX != GroundTab && KaishaPListMax[facilityId] == 0)
            g.DrawImage(imgMain, x + 3, y + 3, 73, 157, 19, 10);
    }

    private static void DrawOutline(Graphics g)
    {
        g.SetColor(58, 37, 6);
        int height = 25 + Rows * CellHeight;
        g.DrawRect(Left, Top, 148, height);
        g.SetColor(157, 101, 24);
        g.DrawRect(50, 28, 146, height - 2);
        g.Fill((219, 148, 49), 50, 28, 1, height - 2);
        g.Fill((185, 119, 28), 51, 28, 1, height - 2);
        g.Fill((58, 37, 6), 49, 48, 149, 2);
    }

    private static void DrawTabs(Graphics g)
    {
        int widest = Tabs.Max(label => g.StringWidth(LT(label)));
        for (int tab = 0; tab < Tabs.Length; tab++)
        {
            int x = 52 + TabWidth * tab;
            bool isChosen = tab == FormX;
            g.DrawImage(imgMain, x, 28, 0, isChosen ? 30 : 10, 41, 20);
            g.DrawImage(imgMain, x + 41, 28, 68, isChosen ? 30 : 10, 5, 20);
            g.Fill((157, 101, 24), x + 46, 28, 1, 20);
            g.Fill((219, 148, 49), x + 47, 28, 1, 20);
            GameView.AddTouch(g, GameView.ID_DLGSEL, x, 28, 45, 20, GameView.VALUE_BUILDCATEGORY | tab,
                TouchOption.Create().Margin(2, 2, 30, 0));
            g.Centre(LT(Tabs[tab]), x + 23, 32, isChosen ? WindowColours.ChosenLabel : WindowColours.Label, 40, widest);
        }
    }

    /// <summary>They are touched in the row of the tabs alone, and outside of these: cells and scroll bar begin right below.</summary>
    private static void DrawArrows(Graphics g, int sway)
    {
        const int Outside = 50, Above = 30, Below = -2;
        Seb arrows = AppData.GetInstance().resCom_!.seb[AppData.RESCOM_SEB_BARW];
        GameView.AddTouch(g, GameView.ID_ARROW, 50 - sway, 37, arrows, PageArrows.LeftFrame, Canvas.KEYID_LEFT,
            TouchOption.Create().Margin(Outside, 0, Above, Below));
        GameView.AddTouch(g, GameView.ID_ARROW, 194 + sway, 37, arrows, PageArrows.RightFrame, Canvas.KEYID_RIGHT,
            TouchOption.Create().Margin(0, Outside, Above, Below));
    }

    /// <summary>Rises from the foot of the view, with name and price below the menu.</summary>
    private static void DrawPriceBar(Graphics g, int step)
    {
        const int Height = 21;
        var view = GameView.GetInstance();
        int width = view.GetGameWidth(), top = view.GetGameHeight() - Opening.Grown(Height, step), left = (width - 240) / 2;

        g.PushOrigin(0, 0, false);
        g.DrawScaledImage(imgInterface, 0, top, width, Height, 0, 23, 240, Height);
        if (IsOnType)
        {
            g.Left(KentikuName[List[Index]], left + 8, top + 5, WindowColours.Plate, 150);
            // What demolishing costs depends on what goes.
            if (KentikuPoint[List[Index]] != FacilityId.Demolish)
                g.Right(YEN(BuildMode.PriceOf(List[Index])), left + 232, top + 5, WindowColours.Plate);
        }

        g.PopOrigin();
    }
}
