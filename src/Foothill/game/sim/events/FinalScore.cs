using System.Linq;
using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The points that a school has earned when its last year ends.</summary>
internal static class FinalScore
{
    private const int FundsItem = 0;

    /// <summary>The items behind the funds, in the order of ClearMax and ClearPoint.</summary>
    private static readonly (Func<int> Count, int PointsEach)[] Items =
    [
        (() => Standing.TaskLevels, 1000),
        (() => Standing.Popularity,   10),
        (FacilityTypes,             1000),
        (() => Careers().Count(),   2000),
        (() => Graduates(500),      1000),
        (() => Graduates(1000),     3000),
        (ExamAverages,               200),
        (() => Standing.Spots,      5000),
    ];

    public static void EndGame()
    {
        AddKaiwa(LT(
            "ついに<0>年目が終了しました。|これでゲームは一区切りになりクリアポイントの計算に入ります。",
            GameEndYear), WindowId.ClearPoints);
        FormX = FormTime = FormUnload = 0;

        Array.Clear(ClearMax);
        Array.Clear(ClearPoint);
        ClearPoint[FundsItem] = PointsForFunds();
        for (int i = 0; i < Items.Length; i++)
        {
            int item = FundsItem + 1 + i;
            ClearMax[item] = Items[i].Count();
            ClearPoint[item] = ClearMax[item] * Items[i].PointsEach;
        }

        ClearPointTotal = ClearPoint.Sum();
    }

    /// <summary>Ends the game for the records across all games, though play goes on. Answers whether the school holds the record
    /// of clear points now.</summary>
    public static bool EnterRecords()
    {
        GameClear = 1;
        MapFieldClear[MapFieldIndex] = Math.Max(MapFieldClear[MapFieldIndex], ClearPointTotal);
        if (KirokuSuzi[0] >= ClearPointTotal)
            return false;
        (KirokuName[0], KirokuSuzi[0], KirokuTouroku[0]) = (SchoolName, ClearPointTotal, 0);
        return true;
    }

    /// <summary>Beyond a fortune, money counts only a fifth.</summary>
    private static int PointsForFunds()
    {
        const long Fortune = 30_000_000;
        return (int)(Math.Clamp(Shikin, 0, Fortune) / 1000 + Math.Max(Shikin - Fortune, 0) / 5000);
    }

    private static int FacilityTypes() =>
        Lots.Count(KentikuMax,
            typeSlot => KentikuEnabled[typeSlot] >= ResearchState.Buildable && KentikuMode[typeSlot] != FacilityMode.Tool);

    /// <summary>The jobs and universities that were discovered.</summary>
    private static IEnumerable<int> Careers() =>
        Enumerable.Range(0, DreamMax).Where(career => DreamPoint[career] != CareerId.None
            && DreamEnabled[career] >= CareerState.Known && DreamSyurui[career] != CareerKind.Employee);

    private static int Graduates(int leastIncome) =>
        Careers().Where(career => DreamNenpo[career] >= leastIncome).Sum(career => DreamOB[career]);

    private static int ExamAverages() => SchoolKamokuTest.Take(KamokuName.Length).Sum(averages => averages[0]);
}
