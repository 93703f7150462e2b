using static form.GameForm;

namespace form;

/// <summary>What many rules ask of a placed facility, by its slot.</summary>
internal static class Facilities
{
    /// <summary>The highest KentikuLevel.</summary>
    public const int TopLevel = 5;

    /// <summary>Its <see cref="FacilityId"/>.</summary>
    public static int IdOf(int facilitySlot) => KentikuPoint[BillKentiku[facilitySlot]];

    /// <summary>Its <see cref="FacilityMode"/>.</summary>
    public static int ModeOf(int facilitySlot) => KentikuMode[BillKentiku[facilitySlot]];

    /// <summary>False for the slot -1.</summary>
    public static bool IsClassroom(int facilitySlot) => facilitySlot >= 0 && ModeOf(facilitySlot) == FacilityMode.Classroom;

    /// <summary>False for the slot -1.</summary>
    public static bool IsGate(int facilitySlot) => facilitySlot >= 0 && ModeOf(facilitySlot) == FacilityMode.Gate;

    /// <summary>False for the slot -1.</summary>
    public static bool IsStaffRoom(int facilitySlot) => facilitySlot >= 0 && IdOf(facilitySlot) == FacilityId.StaffRoom;

    /// <summary>Whether the slot is in use and the builders have left.</summary>
    public static bool IsFinished(int facilitySlot) => BillEnabled[facilitySlot] == 1 && BillKouzi[facilitySlot] == 0;

    /// <summary>The first free seat of a classroom or staff room, -1 when it is full.</summary>
    public static int FreeSeat(int facilitySlot) =>
        Array.IndexOf(BillHuman[facilitySlot], (short)-1, 0, BillInMax[facilitySlot]);

    /// <summary>What a type is called among the members of a popular spot, where raised land counts for its slope.</summary>
    public static string NameInSpot(int typeSlot) =>
        KentikuPoint[typeSlot] == FacilityId.RaiseLand ? "斜面" : KentikuName[typeSlot];

    /// <summary>Whether a type, by its slot, has had the visits for its next level. Some types never rise by visits, and none
    /// beyond the last column of the level tables.</summary>
    public static bool HasEarnedLevel(int typeSlot)
    {
        int[] visitsNeeded = KentikuLvUpRaikyaku[typeSlot];
        sbyte level = KentikuLevel[typeSlot];
        return visitsNeeded[0] >= 1 && level < visitsNeeded.Length && KentikuRaikyaku[typeSlot] >= visitsNeeded[level - 1];
    }

    /// <summary>Makes the lists of the facilities of each type anew.</summary>
    public static void Recount()
    {
        Array.Clear(KaishaPListMax);
        for (short slot = 0; slot < BillMax; slot++)
        {
            if (BillEnabled[slot] != 1)
                continue;
            int facilityId = IdOf(slot);
            KaishaPList[facilityId][KaishaPListMax[facilityId]++] = slot;
        }
    }
}
