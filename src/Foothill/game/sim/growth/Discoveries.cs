using static form.FacilityId;
using static form.GameForm;

namespace form;

/// <summary>What a student's visit can bring the school: facility types to research, further gates, and seeds.</summary>
internal static class Discoveries
{
    private const int NewResearchPicture = 1;

    // Ids of the plants.
    private const int Radish = 2, Cabbage = 4, Peach = 5, Cherry = 6, Corn = 7, Banana = 8, Mango = 9;

    /// <summary>What unlocks each facility type.</summary>
    private static readonly (int FacilityId, Func<Finder, bool> IsFound)[] Ideas =
    [
        (ChickenHut,        _ => SchoolStar >= 1),
        (RabbitHut,         _ => SchoolStar >= 2),
        (PigHut,            _ => SchoolStar >= 3),
        (CowHut,            _ => SchoolStar >= 3),
        (DuckHut,           _ => SchoolStar >= 4),
        (Shop,              _ => Standing.Students >= 10),
        (VendingMachine,    _ => SchoolStar >= 2 && KaishaPListMax[Shop] >= 1),
        (Fountain,          _ => Standing.Students >= 7),
        (Toilet,            _ => Standing.Students >= 4),
        (MultipurposeRoom,  _ => Standing.Students >= 16),
        (TeaRoom,           _ => Standing.Students >= 5),
        (BroadcastRoom,     _ => Standing.Students >= 7),
        (Infirmary,         _ => Standing.Students >= 5),
        (Library,           _ => Standing.Students >= 7),
        (Theatre,           _ => SchoolStar >= 3),
        (ConvenienceStore,  _ => SchoolStar >= 4),
        (ScienceRoom,       finder => finder.Sport >= 4 && SchoolStar >= 3),
        (MusicRoom,         finder => finder.Talent >= 3 && SchoolStar >= 2),
        (Cafeteria,         finder => finder.Attitude >= 3 && SchoolStar >= 3),
        (ArtRoom,           finder => finder.IsIn(MusicRoom) && finder.Talent >= 4),
        (HomeEconomicsRoom, finder => finder.Talent >= 4),
        (ComputerRoom,      finder => finder.IsIn(ScienceRoom) && SchoolStar >= 3),
        (SportsGround,      finder => finder.Sport >= 2 && SchoolStar >= 2),
        (TennisCourt,       finder => finder.Attitude >= 2 && SchoolStar >= 2),
        (BasketballCourt,   finder => finder.IsIn(TennisCourt) && finder.Sport >= 2),
        (BaseballGround,    finder => finder.Sport >= 3 && KaishaPListMax[TennisCourt] >= 2),
        (SoccerGround,      finder => finder.IsIn(BaseballGround) && finder.Sport >= 4),
        (Gym,               finder => finder.IsIn(ComputerRoom) && finder.Talent >= 4 && SchoolStar >= 3),
        (Pool,              finder => finder.IsIn(Gym) && finder.Sport >= 5 && SchoolStar >= 5),
        (Incinerator,       _ => Standing.Students >= 5),
        (PrincipalsRoom,    _ => SchoolStar >= 2),
        (BronzeStatue,      _ => Standing.Students >= 16),
        (OutdoorPath,       _ => SchoolStar >= 2),
        (Lawn,              _ => SchoolStar >= 3),
        (PanelCorridor,     _ => SchoolStar >= 4),
    ];

    /// <summary>Each size rank brings one more gate of either direction, sooner or later.</summary>
    private static readonly (int Rank, int EventFlag)[] Gates =
        [(2, EventFlag.GateOfRank2), (3, EventFlag.GateOfRank3), (4, EventFlag.GateOfRank4), (5, EventFlag.GateOfRank5)];

    private static readonly (int Rank, int OneIn, int[] PlantIds)[] Seeds =
        [(2, 5, [Radish]), (3, 20, [Cabbage, Peach]), (4, 20, [Corn, Cherry]), (5, 20, [Mango, Banana])];

    public static void Search(int student)
    {
        FindFacilityTypes(student);
        foreach ((int rank, int flag) in Gates)
        {
            if (EventCall[flag] == 0 && SchoolStar >= rank && Rndm(4) == 0)
                AllowGate(flag);
        }

        foreach ((int rank, int oneIn, int[] plantIds) in Seeds)
        {
            if (SchoolStar < rank || Rndm(oneIn) != 0)
                continue;
            foreach (int plantId in plantIds)
                CallPlantPlus(PlantPointIndex[plantId]);
        }
    }

    /// <summary>Paths and lawn need no research.</summary>
    private static void FindFacilityTypes(int student)
    {
        int found = 0, lastFound = -1;
        foreach ((int facilityId, Func<Finder, bool> isFound) in Ideas)
        {
            int typeSlot = KentikuPointIndex[facilityId];
            if (KentikuEnabled[typeSlot] != ResearchState.Locked || !isFound(new Finder(student)))
                continue;
            KentikuEnabled[typeSlot] =
                KentikuMode[typeSlot] == FacilityMode.Tool ? ResearchState.Buildable : ResearchState.Researchable;
            (found, lastFound) = (found + 1, typeSlot);
        }

        if (found == 0)
            return;

        CallFuki(BalloonLine.Discovery, NewResearchPicture, 0, 0, HumanObjec[student]);
        if (found == 1)
            Speech.Announce("『<0>』が研究可能になりました", KentikuName[lastFound]);
        else
            Speech.Announce("研究できる施設が増えました");
    }

    private static void AllowGate(int eventFlag)
    {
        EventCall[eventFlag] = 1;
        foreach (int gateId in (ReadOnlySpan<int>)[GateAlongX, GateAlongY])
        {
            KentikuEnabled[KentikuPointIndex[gateId]] = ResearchState.Buildable;
            KentikuBillMax[KentikuPointIndex[gateId]]++;
        }

        Speech.AnnounceHigherLimit(KentikuPointIndex[GateAlongX]);
    }

    private readonly struct Finder(int student)
    {
        public int Sport => People.LevelOf(student, Trait.Sport);

        public int Talent => People.LevelOf(student, Trait.Talent);

        public int Attitude => People.LevelOf(student, Trait.Attitude);

        public bool IsIn(int facilityId) => Cells.TypeAt(People.CellX(student), People.CellY(student)) == facilityId;
    }
}
