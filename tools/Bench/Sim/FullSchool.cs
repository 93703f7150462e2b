using System;
using form;
using static form.GameForm;

namespace Bench.Sim;

/// <summary>Makes a school that has just been founded into one of some years: six classes, 21 students, six teachers, and
/// facilities of many kinds along its roads.</summary>
static class FullSchool
{
    /// <summary>The map with the most room beside its roads.</summary>
    public const int Map = 4;

    private const int StudentsOfYear = 7, Teachers = 6;

    private static readonly int[] Wanted =
    [
        FacilityId.FirstYearRoom, FacilityId.FirstYearRoom, FacilityId.SecondYearRoom, FacilityId.SecondYearRoom,
        FacilityId.ThirdYearRoom, FacilityId.ThirdYearRoom, FacilityId.StaffRoom, FacilityId.StaffRoom, FacilityId.SportsGround,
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

        foreach (int facilityId in Wanted)
        {
            if (KaishaPListMax[facilityId] < Wanted.AsSpan().Count(facilityId))
                PlaceByARoad(facilityId);
            CheckSchool();
        }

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

    private static void PlaceByARoad(int facilityId)
    {
        for (int y = 3; y < MapMaxY - 2; y++)
        {
            for (int x = 3; x < MapMaxX - 2; x++)
            {
                if (HasRoom(x, y) && (MapIndex[x + 1][y] == Ground.Walkable || MapIndex[x][y + 1] == Ground.Walkable))
                {
                    SimKentiku(facilityId, x, y, 0, 1);
                    return;
                }
            }
        }

        throw new InvalidOperationException("No room for facility " + facilityId);
    }

    /// <summary>For the largest footprint.</summary>
    private static bool HasRoom(int x, int y) =>
        (MapIndex[x][y], MapIndex[x - 1][y], MapIndex[x][y - 1], MapIndex[x - 1][y - 1])
        is (Ground.Free, Ground.Free, Ground.Free, Ground.Free);
}
