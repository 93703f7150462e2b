using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The band that asks for the next point of a placement and names its price, and the marks at the edges of the view that
/// a dragged cursor nears.</summary>
internal static class BuildBar
{
    private const int Affordable = unchecked((int)0xFF0024AA);
    private const int OutOfBounds = unchecked((int)0xFFFF0000);

    // Animations of the touch controls; their frames go round the view clockwise from the top.
    private const int EdgeBand = 0, EdgeArrow = 1;

    private static readonly KeptText Cost = new(price => LT("費用 <0>", YEN(price)));
    private static readonly KeptText Total = new(price => LT("計 <0>", YEN(price)));
    private static readonly KeptText FromWhere = new(typeSlot => LT("どこから<0>を敷きますか？", KentikuName[typeSlot]));
    private static readonly KeptText Demolish = new(typeSlot => LT("<0>を破壊しますか？", KentikuName[typeSlot]));
    private static readonly KeptText Place = new(cell => LT("場所(<0>,<1>)", $"{cell >> 8}\t{cell & 0xff}"));

    public static void Draw(ref Foot foot)
    {
        foot.AddBand();
        if (PointerIndex == FacilityId.Demolish)
            DrawDemolition(foot);
        else if (BuildRange.IsSurface(PointerIndex))
            DrawSurface(foot);
        else
            DrawFacility(foot);
    }

    /// <summary>Marks each edge of the view that the touch is near.</summary>
    public static void DrawEdgeMarks(Graphics g, int touchX, int touchY)
    {
        const int Top = StatusBar.Height, Natural = -1;
        int height = VIEW_H - 22;
        if (touchY < CampusKeys.TopEdge)
            Mark(0, 0, Top, VIEW_W, Natural, VIEW_W / 2, Top);
        if (touchX > VIEW_W - CampusKeys.SideEdge)
            Mark(1, VIEW_W, Top, Natural, height, VIEW_W, Top + height / 2);
        if (touchY > VIEW_H - 45)
            Mark(2, 0, VIEW_H - Foot.BandHeight, VIEW_W, Natural, VIEW_W / 2, VIEW_H - 23);
        if (touchX < CampusKeys.SideEdge)
            Mark(3, 0, Top, Natural, height, 0, Top + height / 2);

        void Mark(int side, int x, int y, int bandWidth, int bandHeight, int arrowX, int arrowY)
        {
            ResourceManager controls = apdat_.resComTouch_!;
            apdat_.DrawSebScale(g, x, y, controls.seb[EdgeBand], side, bandWidth, bandHeight);
            controls.DrawSeb(g, arrowX, arrowY, EdgeArrow, side);
        }
    }

    private static void DrawSurface(in Foot foot)
    {
        if (KentikuStep == 0)
        {
            foot.Write(FromWhere.Of(KentikuPointIndex[PointerIndex]), Foot.Ink);
            return;
        }

        long price = BuildRange.Aim().PriceOfLaying();
        foot.Write(LT("どこまで敷きますか"), Foot.Ink, Cost.Of(price), BuildMode.CanPay(price) ? Affordable : Foot.Warning);
    }

    private static void DrawDemolition(in Foot foot)
    {
        string price = KentikuStep != 0 ? Cost.Of(BuildRange.Aim().PriceOfRemoving())
            : Cells.IsPlayable(PointX, PointY) ? Cost.Of(Demolition.PriceAt(PointX, PointY))
            : "";
        string question = KentikuStep != 0 ? LT("どこまで破壊しますか？")
            : Demolition.MarkedType() is >= 0 and var typeSlot ? Demolish.Of(typeSlot)
            : LT("どこを破壊しますか？");
        foot.Write(question, Foot.Warning, price, Foot.Warning);
    }

    private static void DrawFacility(in Foot foot)
    {
        if (!Cells.IsPlayable(PointX, PointY))
        {
            foot.Write(LT("建築範囲外です"), OutOfBounds);
            return;
        }

        string? refusal = BuildMode.Refusal();
        string place = Place.Of(PointX << 8 | PointY);
        if (!BuildMode.PlacesFacility)
        {
            // Land works are free.
            foot.Write(refusal is null ? place : LT(refusal), refusal is null ? Foot.Ink : Foot.Warning);
            return;
        }

        string? trouble = TroubleWith(refusal);
        foot.Write(trouble is null ? place : LT(trouble), trouble is null ? Foot.Ink : Foot.Warning, Total.Of(BuildMode.Price),
            refusal is null ? Affordable : Foot.Warning);
    }

    /// <summary>What to say of a facility's site; null for its place alone. Beside that, the red price of a refused site would look
    /// like a lack of money.</summary>
    private static string? TroubleWith(string? refusal)
    {
        if (refusal is null)
            return BuildMode.IsCutOff ? "正門への道がありません" : null;
        // No other site would cure that.
        if (Placement.LackOfRoom(PointerIndex) is { } lack)
            return lack;
        // What has just been built is no obstacle.
        return BuiltSite == (PointX << 8 | PointY) ? null : refusal;
    }
}
