using static java.util.JTool;

namespace form;

/// <summary>Combinations: facilities that stand close together and strengthen each other. Every search makes all strengths
/// anew; what is discovered stays discovered.</summary>
public partial class GameForm
{
    /// <summary>Finds all combinations, shows balloons where strength grew and announces what exists for the first
    /// time.</summary>
    public static void SerchSenmon2()
    {
        sbyte[][] before = BillSenmon;
        BillSenmon = MakeArray<sbyte[][]>(before.Length, before[0].Length);
        bool[,] visited = new bool[MapMaxX, MapMaxY];
        for (int facilitySlot = 0; facilitySlot < BillMax; facilitySlot++)
        {
            if (BillEnabled[facilitySlot] != 1 || Facilities.ModeOf(facilitySlot) == FacilityMode.Plant)
                continue;
            for (int x = BillPointX[facilitySlot] - 1; x <= BillPointX[facilitySlot] + 2; x++)
            {
                for (int y = BillPointY[facilitySlot] - 1; y <= BillPointY[facilitySlot] + 2; y++)
                {
                    if (!Cells.IsPlayable(x, y) || visited[x, y])
                        continue;
                    visited[x, y] = true;
                    CombinationSearch.SearchWindow(x, y);
                }
            }
        }

        CombinationSearch.CountStrengths(before);
        CombinationSearch.AnnounceCombinations();
    }

    /// <summary>Strengthens the facilities around a member of combination <paramref name="TSenP"/>, the member included; one unit
    /// for each of their cells.</summary>
    public static void SubInputSenmon(int x, int y, int TSenP)
    {
        try
        {
            int shape = Footprint.Single;
            if (CombinationSearch.IsStrengthened(x, y))
            {
                short facilitySlot = MapData[x][y];
                shape = KentikuKatati[BillKentiku[facilitySlot]];
                (x, y) = (BillPointX[facilitySlot], BillPointY[facilitySlot]);
            }

            // One cell around the footprint; a footprint of four cells reaches two cells towards the viewer instead.
            (int fromX, int fromY, int toX, int toY) = shape switch
            {
                Footprint.AlongX => (x - 2, y - 1, x + 1, y + 1),
                Footprint.AlongY => (x - 1, y - 2, x + 1, y + 1),
                Footprint.Square => (x - 1, y - 1, x + 2, y + 2),
                _ => (x - 1, y - 1, x + 1, y + 1),
            };
            int combination = SenmonPointIndex[TSenP];
            for (int i = fromX; i <= toX; i++)
            {
                for (int j = fromY; j <= toY; j++)
                {
                    if (!CombinationSearch.IsStrengthened(i, j))
                        continue;
                    ref sbyte strength = ref BillSenmon[MapData[i][j]][combination];
                    strength = (sbyte)Math.Min(strength + 1, CombinationSearch.HighestStrength);
                }
            }

            MapDrawFlag = 0;
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }
}
