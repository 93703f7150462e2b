namespace form;

/// <summary>The ids of the facility types (KentikuPoint); KentikuPointIndex gives the slot of an id. Saved: the numbers
/// stay.</summary>
public static class FacilityId
{
    // Tools for the ground.
    public const int Demolish       = 2;
    public const int Pond           = 12;
    public const int RaiseLand      = 14;
    public const int OutdoorPath    = 51;
    public const int Footpath       = 52;
    public const int WoodenCorridor = 54;
    public const int Lawn           = 55;
    public const int PanelCorridor  = 56;
    public const int LowerLand      = 78;

    // Plants.
    public const int Woods       = 6;
    public const int SmallTree   = 7;
    public const int CherryTree  = 8;
    public const int CuriousTree = 9;
    public const int FlowerBed   = 22;

    // What every school needs.
    public const int StaffRoom      = 11;
    public const int GateAlongX     = 18;  // on the edges of least and greatest y
    public const int GateAlongY     = 19;  // on the edges of least and greatest x
    public const int FirstYearRoom  = 70;
    public const int SecondYearRoom = 71;
    public const int ThirdYearRoom  = 72;

    // Rooms and shops.
    public const int ChangingRoom      = 3;  // no type has it
    public const int Fountain          = 5;
    public const int VendingMachine    = 15;
    public const int TeaRoom           = 20;
    public const int Infirmary         = 21;
    public const int Library           = 24;
    public const int MultipurposeRoom  = 25;
    public const int ComputerRoom      = 30;
    public const int BroadcastRoom     = 33;
    public const int Shop              = 34;
    public const int PrincipalsRoom    = 40;
    public const int Incinerator       = 41;
    public const int ScienceRoom       = 43;
    public const int MusicRoom         = 45;
    public const int Cafeteria         = 46;
    public const int ArtRoom           = 47;
    public const int HomeEconomicsRoom = 48;
    public const int Toilet            = 50;
    public const int Theatre           = 73;
    public const int ConvenienceStore  = 74;

    // Sports.
    public const int SportsGround    = 17;
    public const int Pool            = 23;
    public const int SoccerGround    = 29;
    public const int Gym             = 31;
    public const int TennisCourt     = 42;
    public const int BasketballCourt = 44;
    public const int BaseballGround  = 49;

    // Where things grow.
    public const int Farm       = 10;
    public const int ChickenHut = 35;
    public const int RabbitHut  = 36;
    public const int PigHut     = 37;
    public const int CowHut     = 38;
    public const int DuckHut    = 39;

    // Statues.
    public const int BronzeStatue     = 32;
    public const int GoldStatue       = 75;
    public const int MascotStatue     = 76;
    public const int GoldMascotStatue = 77;

    public static bool IsAnimalHut(int facilityId) => facilityId is >= ChickenHut and <= DuckHut;

    public static bool IsStatue(int facilityId) => facilityId is BronzeStatue or GoldStatue or MascotStatue or GoldMascotStatue;
}
