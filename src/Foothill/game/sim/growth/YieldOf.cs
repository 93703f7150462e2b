using static form.GameForm;

namespace form;

/// <summary>Of what the facility formulas are asked (their TMode).</summary>
public static class YieldOf
{
    public const int Placed = 0, Type = 1;

    internal static int TypeSlot(int mode, int slot) => mode == Placed ? BillKentiku[slot] : slot;

    /// <summary>What the combinations of a placed facility add in one column of their bonuses; a type has none.</summary>
    internal static int Combinations(int mode, int slot, int[][] bonuses, int column)
    {
        if (mode != Placed)
            return 0;

        int sum = 0;
        for (int combination = 0; combination < SenmonMax; combination++)
        {
            if (BillSenmon[slot][combination] > 0)
                sum += bonuses[combination][column];
        }

        return sum;
    }
}
