namespace form;

/// <summary>The school's money. <see cref="Calcu"/> is the only way to change it, so that funds and ledger agree.</summary>
public partial class GameForm
{
    /// <summary>Books an amount under a kind of the ledger: 0 tuition, 1 produce, 2 rewards, 3 building, 4 upkeep, 5 pay,
    /// 6 other. Whether the funds allow it is for the caller to ask.</summary>
    public static void Calcu(long TMoney, int TMode)
    {
        int[] totals = SyusiList[TMode][TMoney < 0 ? 1 : 0];
        int amount = (int)(TMoney < 0 ? -TMoney : TMoney);
        for (int period = 0; period < totals.Length; period++)
            totals[period] += amount;
        Shikin += TMoney;
    }
}
