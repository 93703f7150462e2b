using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <content>The types of facilities on the campus, plants aside, and the facilities of one type.</content>
internal sealed partial class ListWindow
{
    /// <summary>Nobody visits the rooms and gates that all use anyway.</summary>
    private static bool CountsVisitors => KentikuPoint[KentikuIndex] != FacilityId.StaffRoom
        && KentikuMode[KentikuIndex] is not (FacilityMode.Classroom or FacilityMode.Plant or FacilityMode.Gate);

    private static void ListFacilityTypes()
    {
        CheckSchool();
        ScrollList.Fill(KentikuMax, typeSlot => KentikuPointMax[KentikuPoint[typeSlot]] > 0
            && KentikuMode[typeSlot] is not (FacilityMode.Tool or FacilityMode.Plant));
    }

    private static void OpenFacilitiesOf(int typeSlot)
    {
        SaveForm(WindowId.List);
        KentikuIndex = typeSlot;
        // The slot of a demolished facility keeps its type.
        ScrollList.Fill(BillMax, slot => BillEnabled[slot] > 0 && BillKentiku[slot] == typeSlot);
        Show(FacilitiesOfType);
    }

    private static long UpkeepOfAll(int typeSlot) => (long)KaishaPListMax[KentikuPoint[typeSlot]] * KentikuIzihi[typeSlot];

    private static void DrawTypeCaptions(Graphics g)
    {
        // The blank sets the heading apart from the same word in the menu bar, which other languages put differently.
        Column.DrawHeadings(g, Column.From(28, LT("名前")), Column.UpTo(134, LT(" 校内")), Column.UpTo(212, LT("維持費合計")));

        long upkeep = 0;
        for (int i = 0; i < ListMax; i++)
            upkeep += UpkeepOfAll(List[i]);
        Card.DrawFact(g, LT("合計"), YEN(upkeep), 28, 212, Card.FooterY);
        int left = 34 + g.StringWidth(LT("合計"));
        g.Left(LT("<0>種類", ListMax), left, Card.FooterY, Dark, 208 - left - g.StringWidth(YEN(upkeep)));
    }

    private static void DrawType(Graphics g, int typeSlot, int y)
    {
        g.Left(KentikuName[typeSlot], 28, y, Dark, 80);
        g.Right(LT("<0>個", KentikuPointMax[KentikuPoint[typeSlot]]), 134, y, Dark);
        g.Right(YEN(UpkeepOfAll(typeSlot)), 212, y, Dark, 74);
    }

    private static void DrawFacilityCaptions(Graphics g)
    {
        Column.DrawHeadings(g, Column.From(28, LT("名前")), Column.UpTo(208, CountsVisitors ? LT("今月利用者") : ""));
        Card.DrawFooter(g, LT("決定キーで施設に移動します"), Blue);
    }

    private static void DrawFacility(Graphics g, int facilitySlot, int y)
    {
        g.Left(BillName[facilitySlot], 28, y, Dark, 140);
        if (CountsVisitors)
            g.Right(LT("<0>人", BillRaikyaku[facilitySlot]), 208, y, Dark);
    }
}
