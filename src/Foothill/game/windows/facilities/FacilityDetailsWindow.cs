/*
 * Shows one page about a facility type and leads back to the build menu. Open puts the type slot
 * into the shared KentikuIndex before it switches ModeForm; Update and Draw read the slot from
 * there on each call. The mode of the type, and whether it grows, picks the layout, and
 * FacilityFacts draws the parts that the window of a placed facility has too.
 */
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>What the facility type <c>KentikuIndex</c> costs and does. It lies over the build menu, and leaves the menu's cursor
/// alone.</summary>
internal sealed class FacilityDetailsWindow : GameWindow
{
    public override bool HandlesBack => true;

    public static void Open(int typeSlot)
    {
        KentikuIndex = typeSlot;
        ModeForm = WindowId.FacilityDetails;
    }

    public override void Update(SubForm host)
    {
        // For a plant or a gate the first test fails, so the soft key calls up no talk there.
        if (KentikuMode[KentikuIndex] is not (FacilityMode.Plant or FacilityMode.Gate) && Keys.CheckKeyPulse(Canvas.KEY_SOFT1))
            CallKentikuSetumei(FacilityTalk.AboutType);
        else if (Cursor.Back() || Cursor.Select())
            ModeForm = WindowId.Build;
    }

    public override void Draw(SubForm host, Graphics g)
    {
        int typeSlot = KentikuIndex;
        Card.DrawFrame(g, LT("施設の詳細"));
        // The count is kept by facility id, which KentikuPoint gives for the slot, and not by the
        // slot itself.
        g.Right(LT("校内 <0>個", KaishaPListMax[KentikuPoint[typeSlot]]), 208, Card.HeadingY, Dark, 56);
        Card.DrawStillPanel(g);
        if (KentikuMode[typeSlot] == FacilityMode.Plant)
        {
            DrawName(g, KentikuName[typeSlot]);
            FacilityFacts.DrawPlant(g, typeSlot);
        }
        else if (KentikuMode[typeSlot] == FacilityMode.Gate)
        {
            Card.DrawHeading(g, LT("校門"));
            FacilityFacts.DrawGate(g, typeSlot);
        }
        else if (FacilityFacts.Grows(typeSlot))
        {
            DrawGrowing(g, typeSlot);
        }
        else
        {
            DrawOrdinary(g, typeSlot);
        }
    }

    private static void DrawGrowing(Graphics g, int typeSlot)
    {
        DrawName(g, KentikuName[typeSlot]);
        FacilityFacts.DrawPicture(g, typeSlot);
        FacilityFacts.DrawUpkeep(g, typeSlot, 98);
        FacilityFacts.DrawGrowthLines(g, KentikuPoint[typeSlot]);
    }

    private static void DrawOrdinary(Graphics g, int typeSlot)
    {
        DrawName(g, FacilityFacts.WithLevel(KentikuName[typeSlot], typeSlot));
        FacilityFacts.DrawPicture(g, typeSlot);
        FacilityFacts.DrawUpkeep(g, typeSlot, 112);
        // The mode says that the number is a type slot; FacilityWindow passes YieldOf.Placed with
        // a BillIndex instead.
        FacilityFacts.DrawEffects(g, YieldOf.Type, typeSlot);
        FacilityFacts.DrawLevelLine(g, typeSlot);
    }

    private static void DrawName(Graphics g, string name) => g.Left(name, 32, Card.HeadingY, Blue, 118);
}
