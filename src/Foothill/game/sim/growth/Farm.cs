using static form.GameForm;

namespace form;

/// <summary>Work on a farm plot. The crop grows through three pictures, and whoever ends a visit on a ripe plot sells it and sows
/// the next.</summary>
internal static class Farm
{
    /// <summary>PlantEnabled of a plant whose seeds the school has.</summary>
    public const sbyte CanBeSown = 2;

    private const int WorkBegins = 12, WorkEnds = 65, PickingBegins = 85, SaleTick = 105;
    private const int PictureWidth = 60, CropHeight = 37;

    /// <summary>The percent of growth at which the crop gets its next picture.</summary>
    private static readonly int[] StepsAt = [10, 40, 60];

    public static Due Work(Visit visit)
    {
        int plot = visit.FacilitySlot;
        if (visit.Tick is >= WorkBegins and < WorkEnds)
        {
            visit.Show(Pose.SitNorth);
            Produce.Grow(visit);
            ShowGrowth(plot);
            return Due.Nothing;
        }

        bool isRipe = Produce.IsFullGrown(plot);
        visit.Show(isRipe && visit.Tick is >= PickingBegins and < SaleTick ? Pose.ReachNorth : Pose.StandNorth);
        if (visit.Tick == WorkEnds && !isRipe)
            HumanTime[visit.Person] = SaleTick - 10;
        if (visit.Tick == SaleTick)
        {
            Produce.EndWork(visit.Person, auraSpent: 3);
            if (isRipe)
                Harvest(visit);
        }

        return Due.Nothing;
    }

    private static void ShowGrowth(int plot)
    {
        while (BillPlantStep[plot] < StepsAt.Length
            && BillSeichoNow[plot] >= BillSeichoMax[plot] * StepsAt[BillPlantStep[plot]] / 100)
        {
            sbyte step = ++BillPlantStep[plot];
            SetPicture(plot, step, CropHeight, depth: CropHeight - 20);
            if (step == StepsAt.Length)
                ObjecSound[BillObjec[plot]] = Effect.Cork;
        }
    }

    private static void Harvest(Visit visit)
    {
        int plot = visit.FacilitySlot, typeSlot = visit.TypeSlot;
        Produce.Sell(visit, BillPlantIndex[plot], PlantNedan[BillPlantIndex[plot]]);
        Sow(plot);
        SetPicture(plot, 0, KentikuHY[typeSlot], KentikuSY[typeSlot]);

        if (Produce.RewardMilestone(typeSlot) && Once.Take(ref NewsTalk[ArticleId.MoreFarms]))
            AddEvent(EventKind.Newspaper, ArticleId.MoreFarms, visit.Person);
        if (Config.PRINT)
            DebugPrint($"{KentikuName[typeSlot]}収穫 {KentikuSyukaku[typeSlot]}回目");
    }

    /// <summary>Any of the school's seeds; without any, the same plant again.</summary>
    private static void Sow(int plot)
    {
        if (Lots.Draw(PlantMax, static plant => PlantEnabled[plant] >= CanBeSown) is var next and >= 0)
            BillPlantIndex[plot] = (sbyte)next;
    }

    /// <summary>The pictures differ in height and all stand on the bottom of the cell's tile.</summary>
    private static void SetPicture(int plot, int step, int height, int depth)
    {
        const int TileHeight = 29;
        short picture = BillObjec[plot];
        ObjecCX[picture] = (short)(step * PictureWidth);
        ObjecWX[picture] = PictureWidth;
        ObjecWY[picture] = (short)height;
        ObjecSY[picture] = (short)depth;
        ObjecY[picture] = (short)(Cells.PixelY(BillPointX[plot], BillPointY[plot]) + TileHeight - height);
    }
}
