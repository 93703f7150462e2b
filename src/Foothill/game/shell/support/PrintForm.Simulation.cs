/*
 * Draws the simulation's state as text over the campus for the developer. DrawOverlay calls
 * DrawPeople or DrawWindowState according to its switches, after widening the clip so that the
 * bands above and below the view can be seen. The figures come straight from the static fields of
 * GameForm, so they show the state at the moment of drawing. DrawPeople ends with one detail in
 * the lower band: the person under the pointer, else the facility, else the map cell and the
 * object count.
 */
namespace form;

/// <content>The simulation's own figures, over the campus.</content>
public partial class PrintForm
{
    /// <summary>
    /// DrawOverlay's clip begins 24 above the view, so a higher band there would lose its top.
    /// </summary>
    private const int BandHeight = 24;

    private static readonly int BandText = Graphics.GetColorOfRGB(30, 30, 30);

    /// <summary>
    /// Leaves out a margin of two cells on every side and so keeps the map indexes in DescribeCell
    /// within range. With a MapMaxX of 50, columns 2 to 47 pass.
    /// </summary>
    private static bool IsCursorInside => GameForm.PointX >= 2 && GameForm.PointY >= 2
        && GameForm.PointX < GameForm.MapMaxX - 2 && GameForm.PointY < GameForm.MapMaxY - 2;

    /// <summary>A line for each person, and below what lies under the pointer.</summary>
    private static void DrawPeople(Graphics g)
    {
        g.SetColor(Graphics.RED);
        for (int i = 0; i < GameForm.HumanMax; i++)
        {
            // The list grows upwards from the lower edge: person 0 stands 12 above it, person 1
            // stands 26 above it.
            int y = GameForm.DisplayY - 12 - 14 * i;
            g.DrawString($"{i} {GameForm.ZyuminName[GameForm.HumanZyumin[i]]}", 1, y);
            // Only a person with path points gets the second group of figures; its last number is
            // the height of the person's object in the view, after the camera is taken off.
            if (GameForm.HumanPMax[i] > 0)
            {
                int top = GameForm.ObjecY[GameForm.HumanObjec[i]] - GameForm.CameraY;
                g.DrawString($"{GameForm.HumanMode[i]} {GameForm.HumanStop[i]} {GameForm.HumanTime[i]} {top}", 80, y);
            }
        }

        DrawBand(g, GameForm.DisplayY);
        // A negative index means that nothing of that kind is under the pointer. Index 0 is a real
        // person or facility.
        if (GameForm.PointerHuman >= 0)
            DrawPerson(g, GameForm.PointerHuman);
        else if (GameForm.PointerBill >= 0)
            DrawFacility(g, GameForm.PointerBill);
        else
            DrawCell(g);
    }

    /// <summary>
    /// Leaves the text colour set, so callers can write into the band at once. Text drawn before
    /// this call would be covered.
    /// </summary>
    private static void DrawBand(Graphics g, int y)
    {
        g.SetColor(Graphics.WHITE);
        g.FillRect(0, y, GameForm.DisplayX, BandHeight);
        g.SetColor(BandText);
    }

    private static void DrawPerson(Graphics g, int person)
    {
        g.DrawString($"ｵｰﾗ{GameForm.HumanFireNow[person]} non{GameForm.HumanNarabuNon[person]} gt{GameForm.HumanGoTime[person]}"
            + $" b{GameForm.HumanBill[person]} mt{GameForm.HumanGoMeet[person]} h{GameForm.HumanHome[person]}"
            + $" st{GameForm.HumanStatus[person]}", 1, GameForm.DisplayY);

        int[] pathX = GameForm.HumanPX[person], pathY = GameForm.HumanPY[person];
        g.SetColor(Graphics.RED);
        // Starts at 1 because each line joins a point to the one before it; a path of one point
        // draws nothing. ToView turns the point 1200,600 into 30,60 before the camera is taken
        // off: 600/20 and 1800/40+15.
        for (int i = 1; i < GameForm.HumanPMax[person]; i++)
        {
            (int fromX, int fromY) = ToView(pathX[i - 1], pathY[i - 1]);
            (int toX, int toY) = ToView(pathX[i], pathY[i]);
            g.DrawLine(fromX, fromY, toX, toY);
        }

        // The small box shows three rows: the person's place, the path point at this index and the
        // point before it. At index 0 the lower two rows show the same point, since Math.Max keeps
        // the index from going negative.
        int next = GameForm.HumanPNow[person];
        int left = GameForm.DisplayX - 72, top = GameForm.DisplayY - 48;
        g.SetColor(Graphics.WHITE);
        g.FillRect(left, top, 72, 48);
        g.SetColor(BandText);
        g.DrawString($"{GameForm.HumanX[person]},{GameForm.HumanY[person]}", left + 1, top);
        g.DrawString($"{pathX[next]},{pathY[next]}", left + 1, top + 14);
        g.DrawString($"{pathX[Math.Max(next - 1, 0)]},{pathY[Math.Max(next - 1, 0)]}", left + 1, top + 28);
    }

    /// <summary>A place of people, 600 to a cell, as a place in the view.</summary>
    private static (int X, int Y) ToView(int x, int y) =>
        ((x - y) / 20 - GameForm.CameraX, (x + y) / 40 + 15 - GameForm.CameraY);

    private static void DrawFacility(Graphics g, int facility) =>
        g.DrawString($"{GameForm.KentikuName[GameForm.BillKentiku[facility]]} {facility} {GameForm.BillWaitMax[facility]}"
            + $" {GameForm.BillInNow[facility]}/{GameForm.BillInMax[facility]}人 PMax{GameForm.BillPlusObjecMax[facility]}"
            + $" {GameForm.BillDayTeacher[facility]} ms{GameForm.BillMast[facility]}", 1, GameForm.DisplayY);

    private static void DrawCell(Graphics g)
    {
        if (IsCursorInside)
            g.DrawString(DescribeCell(), 1, GameForm.DisplayY);
        // The count walks the whole object table on each drawing; the rest of the table's length
        // is shown as free.
        int used = CountObjects();
        g.DrawString($"{used}使用 残り{GameForm.ObjecEnabled.Length - used}", 240, GameForm.DisplayY + 12, Graphics.ANCHOR_RIGHT);
    }

    /// <summary>The open window and its cursors, above the campus.</summary>
    private static void DrawWindowState(Graphics g)
    {
        // The negative y puts this band directly above the view, while the object counts further
        // down are written at y 0, on the campus itself.
        DrawBand(g, -BandHeight);
        g.DrawString($"ModeForm:{GameForm.ModeForm} FX:{GameForm.FormX} FY{GameForm.FormY} SX:{GameForm.StatusX}"
            + $" SY:{GameForm.StatusY} P:{GameForm.FormPageNow}", 1, -BandHeight);
        if (IsCursorInside)
        {
            g.DrawString($"{DescribeCell()} {GameForm.PointerX},{GameForm.PointerY} {GameForm.PointX},{GameForm.PointY}", 239,
                12 - BandHeight, Graphics.ANCHOR_RIGHT);
        }

        int used = CountObjects();
        int free = GameForm.ObjecEnabled.Length - used;
        g.DrawString($" 現{used} 残{free} d{GameForm.DebugObjecDraw} a{GameForm.DebugAlphaDraw}", 1, 0);
        // This is a write into the game's state, repeated on each drawing while the window switch
        // is on, so the overlay does not merely read.
        GameForm.ModeFormZenkai = -1;
    }

    /// <summary>
    /// Does not test the range itself; callers must check IsCursorInside first.
    /// </summary>
    private static string DescribeCell()
    {
        int x = GameForm.PointX, y = GameForm.PointY;
        return $"MapIndex:{GameForm.MapIndex[x][y]} Dat:{GameForm.MapData[x][y]} Taka:{GameForm.MapTakasa[x][y]}";
    }

    /// <summary>
    /// Only entries above zero count as used: 1, 0, -1, 2 gives 2.
    /// </summary>
    private static int CountObjects()
    {
        int used = 0;
        foreach (sbyte enabled in GameForm.ObjecEnabled)
            used += enabled > 0 ? 1 : 0;
        return used;
    }
}
