using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>Caring for the animal of a hut. It grows over many visits, and sells the better the finer its neighbourhood is.
/// </summary>
internal static class AnimalHut
{
    private const int CareBegins = 12, CareEnds = 47, SaleTick = 67;

    /// <summary>What the history of sales holds in the place of a plant.</summary>
    private const int Animal = 1;

    public static Due Tend(Visit visit)
    {
        int hut = visit.FacilitySlot;
        if (visit.Tick is >= CareBegins and < CareEnds)
        {
            Produce.Grow(visit);
            visit.Show(Pose.SitNorth);
        }
        else
        {
            visit.Show(visit.Tick is >= CareEnds and < SaleTick && Produce.IsFullGrown(hut) ? Pose.ReachNorth : Pose.StandNorth);
        }

        if (IsPlump(hut) && BillPlantStep[hut] == 0)
        {
            BillPlantStep[hut] = 1;
            ObjecSound[BillObjec[hut]] = Effect.Cork;
        }

        if (visit.Tick == 23)
            visit.Say(Remark(visit));
        if (visit.Tick == SaleTick)
        {
            Produce.EndWork(visit.Person, auraSpent: 2);
            if (Produce.IsFullGrown(hut))
                Sell(visit);
        }

        return Due.Nothing;
    }

    private static bool IsPlump(int hut) => BillSeichoNow[hut] * 100 >= BillSeichoMax[hut] * 70;

    private static int Remark(Visit visit) => Rndm(100) switch
    {
        0 when !IsPlump(visit.FacilitySlot) => Phrase.None,
        0 => visit.FacilityId switch
        {
            FacilityId.ChickenHut or FacilityId.PigHut => Phrase.ReadyToEat,
            FacilityId.CowHut => Phrase.Snickering,
            FacilityId.DuckHut => Phrase.Wow,
            _ => Phrase.None,
        },
        <= 5 => Phrase.Ouch,
        <= 25 => Phrase.HowCute,
        <= 50 => Phrase.ThereThere,
        <= 70 => Phrase.Nodding,
        <= 80 => Phrase.Hello,
        _ => Phrase.None,
    };

    private static void Sell(Visit visit)
    {
        int hut = visit.FacilitySlot, price = CallKentikuHanbai(visit.TypeSlot);
        if (Math.Min(NeighbourhoodBonus(hut), 10 * price) is var bonus and > 0)
            price += Rndm(bonus) / 1000 * 1000;
        Produce.Sell(visit, Animal, price);

        if (price > BillPlantMost[hut])
        {
            if (BillPlantMost[hut] != 0)
                Speech.Announce("<0> 最高額 <1>", BillName[hut], YEN(price));
            BillPlantMost[hut] = price;
        }

        Produce.RewardMilestone(visit.TypeSlot);
    }

    /// <summary>The most that the cells around the hut can add to the price; a large neighbour counts for each of its cells.
    /// </summary>
    private static int NeighbourhoodBonus(int hut)
    {
        int bonus = 0;
        for (int cell = 0; cell < Surroundings.CellCount; cell++)
        {
            if (Surroundings.FinishedAt(BillPointX[hut], BillPointY[hut], cell) is var neighbour and >= 0)
                bonus += WorthNextDoor(Facilities.IdOf(neighbour));
        }

        return bonus;
    }

    private static int WorthNextDoor(int facilityId) => facilityId switch
    {
        FacilityId.Toilet => -5_000,
        FacilityId.FlowerBed or FacilityId.Woods => 2_000,
        FacilityId.SmallTree or FacilityId.ComputerRoom => 4_000,
        FacilityId.CuriousTree => 6_000,
        FacilityId.ScienceRoom => 8_000,
        FacilityId.CherryTree or FacilityId.BronzeStatue => 12_000,
        FacilityId.GoldStatue => 30_000,
        FacilityId.MascotStatue => 40_000,
        FacilityId.GoldMascotStatue => 60_000,
        _ => 0,
    };
}
