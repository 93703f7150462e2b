/*
 * Shows the placed facility BillIndex and handles its keys. Update leaves on Back, or else moves
 * the staff room's cursor or the page FormY. Draw first refreshes the list of spots, then draws
 * the frame and any warning, and last the one layout that fits the facility. Type data is read
 * through TypeSlot, and data of the single building through BillIndex.
 */
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>The placed facility <c>BillIndex</c>. Plants and gates have one page; the staff room has its seats, with the cursor
/// <c>StatusY</c>; all others have the pages <c>FormY</c>: the facility itself, then its harvests or its popular spots.</summary>
internal sealed partial class FacilityWindow : GameWindow
{
    private const int MainPage = 0, HarvestPage = 1;

    public override bool HandlesBack => true;

    /// <summary>
    /// Kentiku arrays take this slot and Bill arrays take BillIndex; the two must not be mixed up.
    /// </summary>
    private static int TypeSlot => BillKentiku[BillIndex];

    private static bool HasOnePage => Facilities.ModeOf(BillIndex) is FacilityMode.Plant or FacilityMode.Gate;

    private static int Pages => 1 + SpotPages;

    /// <summary>Then the warning takes the foot of the main page. Nobody needs a path to a tree.</summary>
    private static bool IsCutOff => BillGoBack[BillIndex] < 0 && Facilities.ModeOf(BillIndex) != FacilityMode.Plant;

    public override void Update(SubForm host)
    {
        // Back comes first, so it closes the window from whichever page or row is shown.
        if (Cursor.Back())
        {
            PointerHuman = -1;
            ModeForm = WindowId.None;
        }
        else if (Facilities.IsStaffRoom(BillIndex))
        {
            UpdateStaffRoom();
        }
        else if (!HasOnePage)
        {
            // Pages stop at both ends. With eight spots SpotPages is 7 / 6 + 1 = 2, so Pages is 3
            // and FormY ends at 2.
            FormY = Math.Clamp(FormY + Cursor.StepDown, MainPage, Pages - 1);
            if (Keys.CheckKeyPulse(Canvas.KEY_SOFT1))
                CallKentikuSetumei(FacilityTalk.AboutPlaced);
        }
    }

    public override void Draw(SubForm host, Graphics g)
    {
        // Has to come before DrawPage, whose page bar needs the new count.
        ListSpots();
        Card.DrawFrame(g, LT("施設の情報"));
        Card.DrawPanel(g);
        ScrollList.Sync(host);
        // Whatever else writes to the footer of a main page must check IsCutOff first, or the two
        // texts overlap.
        if (FormY == MainPage && IsCutOff)
            Card.DrawFooter(g, LT("正門と道がつながっていません"), Red);

        if (HasOnePage)
            DrawPlantOrGate(g);
        else if (Facilities.IsStaffRoom(BillIndex))
            DrawStaffRoom(g);
        else
            DrawPage(g);
    }

    private static void DrawPlantOrGate(Graphics g)
    {
        ScrollList.AddIdleBar(g);
        if (Facilities.IsGate(BillIndex))
        {
            Card.DrawHeading(g, LT(BillIndex == GakuenBillKoumon ? "<0> 正門" : "<0> 裏門", SchoolName));
            FacilityFacts.DrawGate(g, TypeSlot);
        }
        else
        {
            Card.DrawHeading(g, BillName[BillIndex]);
            FacilityFacts.DrawPlant(g, TypeSlot);
        }

        int upkeep = KentikuIzihi[TypeSlot];
        // A plant never counts as cut off, so its upkeep is always shown; a gate gives the line up
        // to the warning.
        if (!IsCutOff)
            Card.DrawFact(g, LT("毎月の維持費"), upkeep != 0 ? YEN(upkeep) : LT("なし"), 32, 208, Card.FooterY);
    }

    private static void DrawPage(Graphics g)
    {
        ScrollList.AddPageBar(g, Pages);
        bool grows = FacilityFacts.Grows(TypeSlot);
        // The harvest page exists only for types that grow; for others page 1 already shows spots.
        if (FormY == MainPage && grows)
            DrawGrowth(g);
        else if (FormY == MainPage)
            DrawOrdinary(g);
        else if (FormY == HarvestPage && grows)
            DrawHarvests(g);
        else
            DrawSpots(g);
    }

    private static void DrawOrdinary(Graphics g)
    {
        Card.DrawHeading(g, FacilityFacts.WithLevel(BillName[BillIndex], TypeSlot));
        DrawPictureAndUse(g, 94, 112);
        FacilityFacts.DrawEffects(g, YieldOf.Placed, BillIndex);
        // Level and remaining visitors belong to the type, so all buildings of one type show the
        // same, while the visitors beside the picture are this building's own.
        if (!IsCutOff)
            FacilityFacts.DrawLevelLine(g, TypeSlot);
    }

    /// <summary>
    /// The heights differ because the caller adds a line below: the aura at 130 or the growth at
    /// 138.
    /// </summary>
    private static void DrawPictureAndUse(Graphics g, int visitorsY, int upkeepY)
    {
        FacilityFacts.DrawPicture(g, TypeSlot);
        FacilityFacts.DrawFact(g, "利用者", LT("<0>人/月", BillRaikyaku[BillIndex]), visitorsY);
        FacilityFacts.DrawUpkeep(g, TypeSlot, upkeepY);
    }
}
