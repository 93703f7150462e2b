using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The steps of the search for combinations, which looks at the campus through a window of four by four cells.
/// </summary>
internal static class CombinationSearch
{
    public const int HighestStrength = 100;

    /// <summary>The talk in which the deputy head explains popular spots.</summary>
    private const int SpotsTalk = 3;

    private static readonly CampusWindow Window = new();

    public static void SearchWindow(int anchorX, int anchorY)
    {
        Window.Look(anchorX, anchorY);
        if (Window.FinishedCells < 2)
            return;
        for (int combination = 0; combination < SenmonMax; combination++)
        {
            sbyte[] parts = SenmonKentikuP[combination];
            if (Window.Has(parts[0]) && Window.Has(parts[1]) && (Window.Has(parts[2]) || Window.Has(parts[3])))
                StrengthenMembers(anchorX, anchorY, combination);
        }
    }

    private static void StrengthenMembers(int anchorX, int anchorY, int combination)
    {
        for (int x = anchorX - 2; x <= anchorX + 1; x++)
        {
            for (int y = anchorY - 2; y <= anchorY + 1; y++)
            {
                if (!Cells.IsPlayable(x, y) || Cells.TypeAt(x, y) is var facilityId && facilityId < 1)
                    continue;
                foreach (sbyte part in SenmonKentikuP[combination])
                {
                    if (part == facilityId && IsNamedMember(part))
                        SubInputSenmon(x, y, SenmonPoint[combination]);
                }
            }
        }
    }

    /// <summary>Plants, water, slopes and lawn fulfil a part without being members.</summary>
    private static bool IsNamedMember(int facilityId) =>
        KentikuMode[KentikuPointIndex[facilityId]] is FacilityMode.Ordinary or FacilityMode.Pool;

    public static bool IsStrengthened(int x, int y) =>
        MapIndex[x][y] == Ground.Facility
        && Facilities.ModeOf(MapData[x][y]) is FacilityMode.Classroom or FacilityMode.Ordinary or FacilityMode.Pool;

    public static void CountStrengths(sbyte[][] before)
    {
        Array.Clear(SenmonPointList);
        for (int facilitySlot = 0; facilitySlot < BillMax; facilitySlot++)
        {
            if (BillEnabled[facilitySlot] != 1)
                continue;
            for (int combination = 0; combination < BillSenmon[facilitySlot].Length; combination++)
            {
                sbyte strength = BillSenmon[facilitySlot][combination];
                if (strength > before[facilitySlot][combination])
                    ShowGrowth(facilitySlot);
                if (strength < 1)
                    continue;
                SenmonPointList[SenmonPoint[combination]]++;
                SenmonEnabled[combination] = 1;
            }
        }
    }

    private static void ShowGrowth(int facilitySlot)
    {
        if (EventCall[EventFlag.SpotsExplained] == 0)
        {
            EventCall[EventFlag.SpotsExplained] = 1;
            AddEvent(EventKind.DeputyHeadTalk, SpotsTalk, 0);
        }

        CallFuki(BalloonLine.Phrase, Phrase.PopularSpot, 0, 0, BillObjec[facilitySlot]);
    }

    public static void AnnounceCombinations()
    {
        for (int combination = 0; combination < SenmonMax; combination++)
        {
            int id = SenmonPoint[combination];
            if (SenmonPointList[id] < 1 || EventCall[EventFlag.SpotAnnounced + id] != 0)
                continue;
            EventCall[EventFlag.SpotAnnounced + id] = 1;
            AddMessage(0, 0, LT("『<0>』が初誕生しました!!", SenmonName[combination]));
        }
    }
}
