using System.Runtime.CompilerServices;
using static form.GameForm;

namespace form;

/// <summary>What lies in the five by five cells around a facility's anchor, its own cells included, and what that is worth. Other
/// facilities count once however many of the cells they cover, and already while they are being built.</summary>
internal readonly struct Surroundings
{
    /// <summary>The first so many offsets of AroundX and AroundY cover the square.</summary>
    public const int CellCount = 25;

    private readonly int facilitySlot_;
    private readonly CountByFacilityId neighbours_;
    private readonly int green_, slopes_, water_, paths_, lawn_, panels_;

    public Surroundings(int facilitySlot)
    {
        facilitySlot_ = facilitySlot;
        Span<bool> isCounted = stackalloc bool[BillEnabled.Length];
        isCounted[facilitySlot] = true;
        for (int i = 0; i < CellCount; i++)
        {
            int x = BillPointX[facilitySlot] + AroundX[i], y = BillPointY[facilitySlot] + AroundY[i];
            int other = Cells.FacilityAt(x, y);
            if (other >= 0 && !isCounted[other])
            {
                isCounted[other] = true;
                neighbours_[Facilities.IdOf(other)]++;
            }

            if (!Cells.IsPlayable(x, y))
                continue;
            int surface = Cells.IsWalkable(x, y) ? Cells.Family(x, y) : -1;
            paths_ += If(surface == TileFamily.OutdoorPath, 1);
            lawn_ += If(surface == TileFamily.Lawn, 1);
            panels_ += If(surface == TileFamily.PanelCorridor, 1);
            slopes_ += If(Cells.SlopeCode(x, y) != 0, 1);
            water_ += If(MapIndex[x][y] == Ground.Water, 1);
            green_ += If(other >= 0 && Facilities.ModeOf(other) == FacilityMode.Plant, 1);
        }
    }

    /// <summary>The facility on a cell of the square around (x, y); -1 when there is none or it is still being built.</summary>
    public static int FinishedAt(int x, int y, int cell) =>
        Cells.FacilityAt(x + AroundX[cell], y + AroundY[cell]) is var slot and >= 0 && BillKouzi[slot] == 0 ? slot : -1;

    /// <summary>What the place adds to the facility's own chance of an aura.</summary>
    public int AuraBonus() =>
        CommonBonus() + Math.Min(lawn_, 3) + Math.Min(panels_, 5)
        + Any(FacilityId.PrincipalsRoom, 8) + Any(FacilityId.CherryTree, InBlossom ? 11 : 1)
        + Any(FacilityId.BronzeStatue, 8) + Any(FacilityId.GoldStatue, 10)
        + Any(FacilityId.MascotStatue, 12) + Any(FacilityId.GoldMascotStatue, 15)
        + Facilities.IdOf(facilitySlot_) switch
        {
            FacilityId.Fountain => Each(FacilityId.Farm, 1) + Any(FacilityId.ChickenHut, 3) + Any(FacilityId.RabbitHut, 3)
                + Any(FacilityId.PigHut, 3) + Any(FacilityId.CowHut, 3) + Any(FacilityId.DuckHut, 3),
            FacilityId.Cafeteria => Each(FacilityId.Toilet, 2) + Each(FacilityId.Cafeteria, 2),
            _ => 0,
        };

    /// <summary>How good the place looks in a picture: like the aura bonus, but less impressed by rank and paving.</summary>
    public int SceneryScore()
    {
        // Scenery that no facility type of the tables has.
        const int MinorSight = 81, MajorSight = 83, ViewpointMode = 7, RetreatMode = 10;

        int score = CommonBonus() + (lawn_ <= 3 ? lawn_ : 2) + (panels_ <= 5 ? panels_ : 3)
            + Any(FacilityId.PrincipalsRoom, 5) + Any(FacilityId.CherryTree, InBlossom ? 6 : 1)
            + Any(FacilityId.BronzeStatue, 4) + Any(FacilityId.GoldStatue, 6)
            + Any(FacilityId.MascotStatue, 8) + Any(FacilityId.GoldMascotStatue, 10);
        if (Facilities.ModeOf(facilitySlot_) is ViewpointMode or RetreatMode)
            score += Any(MinorSight, 1) + Any(MajorSight, 4) + Any(FacilityId.TeaRoom, 1);
        return score + Facilities.IdOf(facilitySlot_) switch
        {
            FacilityId.Farm => Any(MajorSight, 5),
            FacilityId.Cafeteria => Each(FacilityId.Toilet, 1) + Each(FacilityId.Cafeteria, 1),
            _ => 0,
        };
    }

    private static bool InBlossom => GameSeason == 0;

    private int CommonBonus() =>
        green_ + slopes_ + Math.Min(water_ / 2, 10) + Math.Min(paths_, 2)
        + Each(FacilityId.Library, 1) + Each(FacilityId.StaffRoom, -2) + Any(FacilityId.ConvenienceStore, 5)
        + Facilities.IdOf(facilitySlot_) switch
        {
            FacilityId.Library => Each(FacilityId.Library, 2),
            FacilityId.MusicRoom => Any(FacilityId.ArtRoom, 6),
            FacilityId.ArtRoom => Any(FacilityId.MusicRoom, 6),
            FacilityId.Cafeteria => Any(FacilityId.PigHut, 5),
            FacilityId.Gym => Each(FacilityId.Gym, 4) + ComfortsOfSport(),
            FacilityId.SportsGround or FacilityId.Pool or FacilityId.SoccerGround or FacilityId.TennisCourt
                or FacilityId.BasketballCourt or FacilityId.BaseballGround => ComfortsOfSport(),
            _ => 0,
        };

    private int ComfortsOfSport() => Any(FacilityId.Fountain, 4) + Any(FacilityId.VendingMachine, 7) + Any(FacilityId.Toilet, 2);

    private int Each(int facilityId, int points) => neighbours_[facilityId] * points;

    private int Any(int facilityId, int points) => If(neighbours_[facilityId] > 0, points);

    private static int If(bool condition, int points) => condition ? points : 0;

    [InlineArray(96)]
    private struct CountByFacilityId
    {
        private byte first_;
    }
}
