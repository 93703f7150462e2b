using form;
using static form.GameForm;

namespace Bench.Sim;

/// <summary>Makes a school that has just been founded into one of some years: six classes, 21 students, six teachers, and
/// facilities of many kinds along new streets.</summary>
internal static class FullSchool
{
    /// <summary>The flat map; its avenue ends at a wide meadow in the south.</summary>
    public const int Map = 4;

    private const int StudentsOfYear = 7, Teachers = 6;
    private const int AvenueX = 11, MeadowY = 14;

    private static readonly int[] StreetsY = [16, 19, 22];

    private static readonly int[] Added =
    [
        FacilityId.FirstYearRoom, FacilityId.SecondYearRoom, FacilityId.SecondYearRoom, FacilityId.ThirdYearRoom,
        FacilityId.ThirdYearRoom, FacilityId.StaffRoom, FacilityId.SportsGround,
        FacilityId.Library, FacilityId.Cafeteria, FacilityId.MusicRoom, FacilityId.TennisCourt, FacilityId.Farm,
        FacilityId.ChickenHut, FacilityId.VendingMachine, FacilityId.Fountain, FacilityId.Toilet, FacilityId.Shop,
    ];

    public static void Grow()
    {
        Array.Fill(SchoolClassMax, (sbyte)2);
        Array.Fill(SchoolSeitoMax, (sbyte)StudentsOfYear);
        (SchoolStar, Shikin) = (4, 20000000);
        EventCall[EventFlag.SchoolOpened] = EventCall[EventFlag.AuraUnlocked] = 1;
        EventYearCall[YearFlag.EntranceCeremony] = 1;

        LayStreets();
        for (int plot = 0; plot < Added.Length; plot++)
            Place(Added[plot], plot);
        CheckSchool();

        for (int i = 0; i < 3 * StudentsOfYear; i++)
            CallNyugakuZyumin(-1, i % 3);
        for (int resident = 0, hired = 1; hired < Teachers; resident++)
        {
            if (ZyuminSyurui[resident] != PersonKind.Teacher || ZyuminEnabled[resident] != ResidentState.Candidate)
                continue;
            AddHuman(ZyuminPoint[resident], PersonKind.Teacher, KaishaPList[FacilityId.StaffRoom][hired++ / 4], 0);
        }

        CheckSchool();
    }

    private static void LayStreets()
    {
        for (int y = MeadowY; y <= StreetsY[^1]; y++)
            SimMyRoad(AvenueX, y, 0, Work.Lay);
        foreach (int y in StreetsY)
        {
            for (int x = AvenueX + 1; x < MapMaxX - 2; x++)
                SimMyRoad(x, y, 0, Work.Lay);
        }
    }

    /// <summary>Every plot is two cells wide and lies north of a street.</summary>
    private static void Place(int facilityId, int plot) =>
        SimKentiku(facilityId, AvenueX + 2 + 2 * (plot / StreetsY.Length), StreetsY[plot % StreetsY.Length] - 1, 0, 1);
}
