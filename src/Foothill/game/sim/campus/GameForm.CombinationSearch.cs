using static java.util.JTool;

namespace form;

/// <summary>The search for combinations: facilities that stand close together and strengthen each other. It looks at the campus
/// through a window of four by four cells. Every run makes all strengths anew; what is discovered stays discovered.</summary>
public partial class GameForm
{
    private const int FirstAnnouncement = 30;  // flags of EventCall, by combination id
    private const int Explanation = 28;
    private const int PopularSpotBalloon = 78;
    private const int HighestStrength = 100;

    private static readonly CampusWindow Window = new();

    /// <summary>Finds all combinations, shows balloons where strength grew and announces what exists for the first
    /// time.</summary>
    public static void SerchSenmon2()
    {
        var before = BillSenmon;
        BillSenmon = MakeArray<sbyte[][]>(before.Length, before[0].Length);
        var visited = new bool[MapMaxX, MapMaxY];
        for (var bill = 0; bill < BillMax; bill++)
        {
            if (BillEnabled[bill] != 1 || KentikuMode[BillKentiku[bill]] == PlantMode)
                continue;
            for (var x = BillPointX[bill] - 1; x <= BillPointX[bill] + 2; x++)
            {
                for (var y = BillPointY[bill] - 1; y <= BillPointY[bill] + 2; y++)
                {
                    if (!IsPlayable(x, y) || visited[x, y])
                        continue;
                    visited[x, y] = true;
                    SearchWindow(x, y);
                }
            }
        }

        CountStrengths(before);
        AnnounceCombinations();
    }

    /// <summary>Strengthens the facilities around a member of combination <paramref name="TSenP"/>, the member included; one unit
    /// for each of their cells.</summary>
    public static void SubInputSenmon(int x, int y, int TSenP)
    {
        try
        {
            var shape = 0;
            if (IsStrengthened(x, y))
            {
                var bill = MapData[x][y];
                shape = KentikuKatati[BillKentiku[bill]];
                (x, y) = (BillPointX[bill], BillPointY[bill]);
            }

            // One cell around the footprint; a footprint of four cells reaches two cells towards the viewer instead.
            var (fromX, fromY, toX, toY) = shape switch
            {
                1 => (x - 2, y - 1, x + 1, y + 1),
                2 => (x - 1, y - 2, x + 1, y + 1),
                3 => (x - 1, y - 1, x + 2, y + 2),
                _ => (x - 1, y - 1, x + 1, y + 1),
            };
            var combination = SenmonPointIndex[TSenP];
            for (var i = fromX; i <= toX; i++)
            {
                for (var j = fromY; j <= toY; j++)
                {
                    if (!IsStrengthened(i, j))
                        continue;
                    ref var strength = ref BillSenmon[MapData[i][j]][combination];
                    strength = (sbyte)Math.Min(strength + 1, HighestStrength);
                }
            }
            MapDrawFlag = 0;
        }
        catch (Exception error)
        {
            Print("SubInputSenmon " + error.Message);
        }
    }

    private static void SearchWindow(int anchorX, int anchorY)
    {
        Window.Look(anchorX, anchorY);
        if (Window.Facilities < 2)
            return;
        for (var combination = 0; combination < SenmonMax; combination++)
        {
            var parts = SenmonKentikuP[combination];
            if (Window.Has(parts[0]) && Window.Has(parts[1]) && (Window.Has(parts[2]) || Window.Has(parts[3])))
                StrengthenMembers(anchorX, anchorY, combination);
        }
    }

    private static void StrengthenMembers(int anchorX, int anchorY, int combination)
    {
        for (var x = anchorX - 2; x <= anchorX + 1; x++)
        {
            for (var y = anchorY - 2; y <= anchorY + 1; y++)
            {
                if (!IsPlayable(x, y) || TypeAt(x, y) is var type && type < 1)
                    continue;
                foreach (var part in SenmonKentikuP[combination])
                {
                    if (part == type && IsNamedMember(part))
                        SubInputSenmon(x, y, SenmonPoint[combination]);
                }
            }
        }
    }

    /// <summary>Plants, water, slopes and lawn fulfil a part without being members.</summary>
    private static bool IsNamedMember(int type) => KentikuMode[KentikuPointIndex[type]] is 2 or 3;

    private static bool IsStrengthened(int x, int y) =>
        MapIndex[x][y] == Ground.Facility && KentikuMode[BillKentiku[MapData[x][y]]] is 1 or 2 or 3;

    private static void CountStrengths(sbyte[][] before)
    {
        Array.Clear(SenmonPointList);
        for (var bill = 0; bill < BillMax; bill++)
        {
            if (BillEnabled[bill] != 1)
                continue;
            for (var combination = 0; combination < BillSenmon[bill].Length; combination++)
            {
                var strength = BillSenmon[bill][combination];
                if (strength > before[bill][combination])
                    ShowGrowth(bill);
                if (strength < 1)
                    continue;
                SenmonPointList[SenmonPoint[combination]]++;
                SenmonEnabled[combination] = 1;
            }
        }
    }

    private static void ShowGrowth(int bill)
    {
        if (EventCall[Explanation] == 0)
        {
            EventCall[Explanation] = 1;
            AddEvent(12, 3, 0);
        }
        CallFuki(0, PopularSpotBalloon, 0, 0, BillObjec[bill]);
    }

    private static void AnnounceCombinations()
    {
        for (var combination = 0; combination < SenmonMax; combination++)
        {
            var id = SenmonPoint[combination];
            if (SenmonPointList[id] < 1 || EventCall[FirstAnnouncement + id] != 0)
                continue;
            EventCall[FirstAnnouncement + id] = 1;
            AddMessage(0, 0, LT("『<0>』が初誕生しました!!", SenmonName[combination]));
        }
    }
}
