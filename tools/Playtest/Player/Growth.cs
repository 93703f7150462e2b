namespace Playtest;

/// <summary>What to build: classrooms as soon as they are allowed, then enough kinds of facility to draw transfer students, then
/// the popular spots that the next rank asks for. A rich school tries whatever it has not got yet.</summary>
internal static class Growth
{
    private const int KindsForTransfers = 11, TopRank = 5;

    /// <summary>Enough for the longest path to a new facility.</summary>
    private const int PathMoney = 30_000;

    /// <summary>Only so rich a school builds what it doesn't need.</summary>
    private const int Wealth = 3_000_000;

    private static readonly int[] EasySpots =
        [SpotId.Friends, SpotId.Date, SpotId.Sports, SpotId.Ghost, SpotId.Home, SpotId.Study];

    /// <summary>An easy spot may stay out of reach for want of a gifted student; then another one has to do.</summary>
    private static bool IsCurious =>
        SchoolStar == TopRank || SchoolStar == TopRank - 1 && Standing.Spots < SpotsWanted && Purse.SpareMoney > 10 * Wealth;

    /// <summary>A school needs its spots some time before the rank that asks for them.</summary>
    private static int SpotsWanted => SchoolStar switch { < 3 => 1, 3 => 3, 4 => 6, _ => SenmonMax };

    private static IEnumerable<int> Kinds => Enumerable.Range(0, KentikuMax)
        .Where(slot => KentikuMode[slot] is FacilityMode.Ordinary or FacilityMode.Pool).Select(slot => KentikuPoint[slot]);

    /// <summary>Whether a type is worth its research. Students think of a vending machine only where a shop stands.</summary>
    public static bool Wants(int facilityId) => IsCurious || facilityId == FacilityId.Shop
        || EasySpots.Any(spot => Members(spot).Contains(facilityId))
        || Kinds.Contains(facilityId) && Kinds.Count(id => Stands(id) || Builder.IsOffered(id)) < KindsForTransfers;

    public static void BuildClassrooms()
    {
        for (int year = 0; year < SchoolClassMax.Length; year++)
        {
            int room = FacilityId.FirstYearRoom + year;
            if (KaishaPListMax[room] < SchoolClassMax[year] && Shikin >= Builder.Price(room) + PathMoney)
                Build(room);
        }
    }

    /// <summary>One undertaking a week, and none while the builders of the last one are at work.</summary>
    public static void BuildFacilities()
    {
        if (Enumerable.Range(0, BillMax).Any(slot => BillEnabled[slot] > 0 && BillKouzi[slot] > 0))
            return;
        if (Standing.Spots < SpotsWanted && BuildSpot())
            return;
        int wish = Kinds.Where(id => Builder.IsOffered(id) && IsMissed(id)).OrderBy(Builder.Price).FirstOrDefault();
        if (wish != 0 && CanPay(Builder.Price(wish)))
            Build(wish);
    }

    private static bool IsMissed(int facilityId) => facilityId switch
    {
        // Baseball comes to mind only beside two tennis courts.
        FacilityId.TennisCourt when IsCurious => KaishaPListMax[facilityId] < 2,
        FacilityId.Shop when SchoolStar > 2 => !Stands(facilityId),
        _ => !Stands(facilityId) && (Standing.FacilityKinds < KindsForTransfers || IsCurious
            || SchoolStar > 2 && EasySpots.Any(spot => Members(spot).Contains(facilityId)) && Purse.SpareMoney > Wealth),
    };

    private static bool Stands(int facilityId) => KaishaPListMax[facilityId] > 0;

    private static bool CanPay(int price) => price + PathMoney + (IsCurious ? Wealth : 0) <= Purse.SpareMoney;

    private static int[] Members(int spot) =>
        [.. SenmonKentikuP[SenmonPointIndex[spot]].Where(member => member != 0).Select(member => (int)member)];

    private static void Build(int facilityId)
    {
        if (new Sketch().Place(facilityId, null) is { } site)
            Builder.Build(site);
    }

    /// <summary>The cheapest spot that the school lacks and can pay for.</summary>
    private static bool BuildSpot()
    {
        Site[]? plan = Enumerable.Range(0, SenmonMax).Where(spot => !Standing.HasSpot(spot)).Select(Members)
            .Where(members => members.All(id => KentikuMode[KentikuPointIndex[id]] != FacilityMode.Tool))
            .Select(members => SpotPlanner.Plan(members, CanPay)).OfType<Site[]>()
            .MinBy(sites => sites.Sum(site => Builder.Price(site.FacilityId)));
        foreach (Site site in plan ?? [])
            Builder.Build(site);
        return plan is not null;
    }
}
