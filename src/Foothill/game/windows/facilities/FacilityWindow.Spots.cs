/*
 * Lists the popular spots of the facility BillIndex and draws them six to a page. ListSpots
 * gathers their numbers into the shared SenmonList, from whose length SpotPages gets the page
 * count. Draw therefore calls it before anything that asks for Pages, and Update clamps FormY by
 * the same count.
 */
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <content>The popular spots that the facility belongs to, with what each adds.</content>
internal sealed partial class FacilityWindow
{
    private const int SpotsPerPage = 6;

    private static readonly int NoSpotColour = Graphics.GetColorOfRGB(70, 50, 90);

    /// <summary>At least one, which says that there are none.</summary>
    private static int SpotPages => (SenmonListMax - 1) / SpotsPerPage + 1;

    private static void ListSpots()
    {
        // Starts from nothing each time, so that repeated calls do not add the same spots again.
        SenmonListMax = 0;
        for (int spot = 0; spot < SenmonMax; spot++)
        {
            if (BillSenmon[BillIndex][spot] > 0)
                SenmonList[SenmonListMax++] = spot;
        }
    }

    private static void DrawSpots(Graphics g)
    {
        Column.DrawHeadings(g, Column.From(28, LT("ｽﾎﾟｯﾄ名")), Column.From(102, LT("ﾊﾟﾜｰｱｯﾌﾟ")));
        if (SenmonListMax == 0)
        {
            Card.DrawLine(g, LT("人気ｽﾎﾟｯﾄの指定はありません"), 94, NoSpotColour);
            return;
        }

        // Page 0 is the main page, so page 1 starts at entry 0 and page 2 at entry 6. With eight
        // spots, page 2 has two rows.
        int first = (FormY - 1) * SpotsPerPage;
        for (int row = 0; row < SpotsPerPage && first + row < SenmonListMax; row++)
            DrawSpot(g, SenmonList[first + row], 94 + ScrollList.Pitch * row);
        Card.DrawFooter(g, LT("上の <0>個のｽﾎﾟｯﾄに指定されてます", SenmonListMax), Dark);
    }

    private static void DrawSpot(Graphics g, int spot, int y)
    {
        g.Left(SenmonName[spot], 28, y, Dark, 72);
        // Moves on only past a bonus that is drawn, so zeros leave no gaps: one research kind and
        // two traits stand at 102, 132 and 155.
        int x = 102;
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            if (SenmonUpKenkyu[spot][kind] == 0)
                continue;
            Icons.Research(g, kind, x, y - 3);
            DrawYen(g, x + 27, y + 3, SenmonUpKenkyu[spot][kind], YenMarks.Sign, YenAlign.Right);
            x += 30;
        }

        for (int trait = 0; trait < SeikakuName.Length; trait++)
        {
            if (SenmonUpSeikaku[spot][trait] == 0)
                continue;
            Icons.Trait(g, trait, x, y - 3);
            Icons.Arrows(g, SenmonUpSeikaku[spot][trait], x + 10, y + 5);
            x += 23;
        }
    }
}
