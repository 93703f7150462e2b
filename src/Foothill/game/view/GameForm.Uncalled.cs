namespace form;

/// <summary>Operations that the maker's games have in common, and for which this one has no use. Nothing calls them, so no change here
/// changes the school: what holds lies in the file of its topic, such as <see cref="Walking"/>.</summary>
public partial class GameForm
{
    /// <summary>Units that a person would walk in a tick.</summary>
    public static int SubWalkLong(int THumanIndex) => 8;

    /// <summary>How long a flying balloon takes between two points.</summary>
    public static int BalloonDistan(int tx1, int ty1, int tx2, int ty2)
    {
        long dx = tx1 - tx2, dy = ty1 - ty2;
        int distance = MyISqrt((int)Math.Min(dx * dx + dy * dy, int.MaxValue));
        return distance < 1680 ? 20 : distance / 80;
    }

    /// <summary>The square root, rounded down; 0 for what has none.</summary>
    public static int MyISqrt(int x)
    {
        if (x < 1)
            return 0;

        int root = 1;
        for (int rest = x; root < rest; rest >>= 1)
            root <<= 1;

        for (int next = (root + x / root) / 2; next < root; next = (root + x / root) / 2)
            root = next;
        return root;
    }

    public static int CallKamokuMax(int TZyuminIndex, int TKamokuIndex) => ZyuminKamokuMax[TZyuminIndex][TKamokuIndex];

    /// <summary>An effect on a trait in steps from -3 to 3.</summary>
    public static int CallSeikakuPower(int TPara) => TPara switch
    {
        >= 9 => 3,
        >= 4 => 2,
        >= 1 => 1,
        0 => 0,
        >= -3 => -1,
        >= -6 => -2,
        _ => -3,
    };

    /// <summary>1 when a wall can stand beside the cell; as <see cref="FenceBill"/>.</summary>
    public static int WallBill(int TX, int TY) => EdgePieces.IsOpen(TX, TY) ? 1 : 0;

    /// <summary>1 when a fence can stand beside the cell: it is free ground or carries only plants.</summary>
    public static int FenceBill(int TX, int TY) => EdgePieces.IsOpen(TX, TY) ? 1 : 0;

    /// <summary>1 when the cell has this occupant, and a tile of the same family of 20 as <paramref name="TData"/>.</summary>
    public static int MapSame(int TX, int TY, int TIndex, int TData) =>
        Surfaces.Joins(TX, TY, TIndex, TData / TileFamily.Size) ? 1 : 0;

    /// <summary>The family of a walkable cell counted from 1, the road; 0 for any other cell.</summary>
    public static int MapTest(int TX, int TY) => MapIndex[TX][TY] == Ground.Walkable ? Cells.Family(TX, TY) + 1 : 0;

    /// <summary>The price of the land; the school owns all of it.</summary>
    public static int MapNedan(int TX, int TY) => 0;

    /// <summary>Nothing is to be done when a student sets out for a sister school.</summary>
    public static void CallGoSister()
    {
    }

    public void GamePlaySave()
    {
        KirokuLoad = 1;
        HiScoreSave();
    }

    /// <summary>Asks for a window for saving, which this game doesn't have.</summary>
    public static void CallSaveGamen()
    {
        FormPageNow = 0;
        ModeForm = 18;
        StatusY = 0;
    }

    /// <summary>A number with zeros before it, up to a width.</summary>
    public static string AddZero(long TNum, int TKeta) => TNum.ToString().PadLeft(Math.Max(TKeta, 0), '0');

    /// <summary>The number with a decimal point before the digit at <paramref name="TPos"/>.</summary>
    public string JComma(int iJG, int TPos) => iJG.ToString().Insert(TPos, ".");

    public void ChangeState(int state)
    {
        SetStateSoftLabel(state);
        frame_ = 0;
        dialog_ = null;
        state_ = state;
    }

    /// <summary>Runs a piece of code, by its number, that several screens share. This game has none.</summary>
    public static void CommonCode(int TIndex) => CommonCode(TIndex, 0, 0);

    /// <inheritdoc cref="CommonCode(int)"/>
    public static void CommonCode(int TIndex, int TPara0, int TPara1)
    {
    }

    /// <summary>Has the ground drawn anew for the next picture.</summary>
    public void ResetOffscreen() => resetOffscreen_ = true;

    /// <summary>The picture is drawn anew in every frame anyway.</summary>
    public void ResetOffscreenImage()
    {
    }

    /// <summary>As <see cref="DrawFuki"/>; the frame around a picture is narrower.</summary>
    public static void DrawFuki2(Graphics g, int tx, int ty, int TFuki, bool bOld)
    {
        if (bOld)
            PhraseBalloon.DrawPicture(g, tx, ty, TFuki, 7, 1);
        else
            PhraseBalloon.DrawText(g, tx, ty, TFuki);
    }

    /// <summary>Draws a highlighted box.</summary>
    public void DrawTargetBox(Graphics g, int x, int y, int GWidth, int GHeight)
    {
        g.Fill((70, 84, 79), x, y, GWidth, GHeight);
        g.Fill((160, 177, 240), x + 1, y + 1, GWidth - 3, GHeight - 3);
        g.Fill((240, 242, 250), x + 2, y + 2, GWidth - 5, GHeight - 5);
    }

    /// <summary>The form draws in one step.</summary>
    public void _draw2(Graphics g)
    {
    }

    /// <summary>Shows a developer where the view ends and how large it is.</summary>
    public void _drawOrigin(Graphics g)
    {
        const int BottomRight = Graphics.ANCHOR_BOTTOM | Graphics.ANCHOR_RIGHT;
        int width = view_.GetGameWidth(), height = view_.GetGameHeight();
        g.SetColor(255, 255, 255);
        foreach ((int x, int y) in new[] { (0, 0), (0, 240), (0, height - 1), (width - 12, GetGameHeight() - 1) })
            g.FillRect(x, y, 12, 1);
        g.DrawString("0", 16, 0);
        g.DrawString("240", 16, 240);
        g.DrawString("view_.getGameHeight()-1", 16, height, Graphics.ANCHOR_BOTTOM);
        g.DrawString("getGameHeight()-1", width, GetGameHeight(), BottomRight);
        g.SetColor(0, 0, 255);
        g.DrawString($"{scale_}%", width, 36, Graphics.ANCHOR_RIGHT);
        g.DrawString($"getGameWidth() {GetGameWidth()},{GetGameHeight()}", width, 81, Graphics.ANCHOR_RIGHT);
        g.DrawString($"VIEW_W, VIEW_H {VIEW_W},{VIEW_H}", width, 96, Graphics.ANCHOR_RIGHT);
    }
}
