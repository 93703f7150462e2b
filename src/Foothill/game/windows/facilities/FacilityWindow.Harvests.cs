/*
 * Draws the growth and the harvests of the facility BillIndex if its type grows. DrawPage calls
 * DrawGrowth for the main page and DrawHarvests for the page after it. The farm shows crops of
 * many kinds and their prices, while a hut has one product and lists what it last brought. All of
 * it only reads the Bill and Plant arrays.
 */
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <content>The farm and the animal huts: how far things have grown, and what the harvests bring.</content>
internal sealed partial class FacilityWindow
{
    /// <summary>
    /// HarvestsKept is also how many entries are read from each facility's BillPlantKako arrays, so
    /// they must be at least that long.
    /// </summary>
    private const int HarvestsKept = 5, PriceRows = 5, HarvestPitch = 19;

    private static void DrawGrowth(Graphics g)
    {
        int grown = BillSeichoNow[BillIndex], ripe = BillSeichoMax[BillIndex];
        Card.DrawHeading(g, BillName[BillIndex]);
        DrawPictureAndUse(g, 98, 118);
        FacilityFacts.DrawFact(g, "成長", $"{Share(100)}%", 138);
        Gauge.Draw(g, 113, 155, FacilityFacts.BarWidth, Share(FacilityFacts.BarWidth));
        // A cut-off facility already has its warning in the footer. A hut then goes without its
        // produce line as well.
        if (!IsCutOff)
            FacilityFacts.DrawGrowthLines(g, Facilities.IdOf(BillIndex));
        if (Facilities.IdOf(BillIndex) == FacilityId.Farm)
            DrawLastCrops(g);

        // Multiplies before it divides, as whole numbers would otherwise give 0 until ripe. With
        // 30 grown of 80, the text shows 3000 / 80 = 37% and the bar fills 2820 / 80 = 35 of 94
        // pixels. A ripe value of 0 gives 0 and no division.
        int Share(int whole) => ripe > 0 ? grown * whole / ripe : 0;
    }

    private static void DrawLastCrops(Graphics g)
    {
        g.Left(LT("最近の収穫"), 32, 173, Blue, 68);
        for (int i = 0; i < HarvestsKept; i++)
        {
            // A negative crop means no harvest in that place; its frame is drawn all the same and
            // stays empty.
            int x = 106 + 22 * i, crop = BillPlantKakoIndex[BillIndex][i];
            g.SetColor(Blue);
            g.DrawRect(x - 2, 168, 19, 18);
            g.Fill((253, 247, 242), x - 1, 169, 17, 16);
            if (crop >= 0)
                Icons.Produce(g, PlantGraph[crop], x, 169);
        }
    }

    private static void DrawHarvests(Graphics g)
    {
        int facilityId = Facilities.IdOf(BillIndex);
        if (facilityId == FacilityId.Farm)
            DrawCropPrices(g);
        else if (FacilityId.IsAnimalHut(facilityId))
            DrawLastProduce(g, FacilityFacts.ProducePicture(facilityId));
        else
            return;

        g.Left(LT("今期の収穫高"), 28, Card.FooterY, Blue, 86);
        g.Left(LT("<0>回", BillPlantTime[BillIndex]), 112, Card.FooterY, Dark);
        g.Right(YEN(BillPlantNedan[BillIndex]), 212, Card.FooterY, Dark, 71);
    }

    /// <summary>Each crop has its fixed place, so that the gaps tell of seeds still to be found.</summary>
    private static void DrawCropPrices(Graphics g)
    {
        Card.DrawHeading(g, LT("収穫できる植物と金額"));
        for (int crop = 0; crop < PlantMax; crop++)
        {
            (int column, int row) = Math.DivRem(crop, PriceRows);
            // Places fill downwards, five to a column: crop 7 is column 1, row 2, and so lies at x
            // 128, y 132.
            if (PlantEnabled[crop] >= Farm.CanBeSown)
                DrawPrice(g, PlantGraph[crop], PlantNedan[crop], 32 + 96 * column, 94 + HarvestPitch * row);
        }
    }

    private static void DrawLastProduce(Graphics g, int picture)
    {
        g.Left(LT("最近の収穫結果"), 32, Card.HeadingY, Blue);
        for (int i = 0; i < HarvestsKept; i++)
        {
            // Here the index only tells whether the entry is filled, since the hut decides the
            // picture.
            if (BillPlantKakoIndex[BillIndex][i] >= 0)
                DrawPrice(g, picture, BillPlantKakoNedan[BillIndex][i], 32, 94 + HarvestPitch * i);
        }

        g.Centre(LT("<0>で", KentikuName[TypeSlot]), 170, 102, Blue, 88);
        g.Centre(LT("収穫された"), 170, 121, Blue);
        g.Centre(LT("歴代最高額"), 170, 140, Blue);
        DrawHuman(g, 126, 155, 0, SeifukuKigae[0][0], Pose.HoldEast);
        Icons.Produce(g, picture, 135, 161);
        DrawYen(g, 210, 167, BillPlantMost[BillIndex], YenMarks.Currency, YenAlign.Right);
    }

    private static void DrawPrice(Graphics g, int picture, int price, int x, int y)
    {
        Icons.Produce(g, picture, x, y);
        DrawYen(g, x + 80, y + 4, price, YenMarks.Currency, YenAlign.Right);
    }
}
