using static form.GameForm;

namespace form;

/// <summary>What the parents of a transfer student give to the school, on top of the entrance fee.</summary>
internal static class ParentsDonation
{
    // Places of SchoolData.
    private const int AllTransfers = 0, SinceDonation = 1;

    /// <summary>Parents give this part of a year's income.</summary>
    private const int IncomePerDonation = 50;

    /// <summary>A school with less money than this always gets a donation, and so does one that has waited long.</summary>
    private const int Poverty = 100000, LongestWait = 3;

    /// <summary>Counts the newcomer, and answers what parents with this yearly income give. Both sums are in ten thousands of yen;
    /// 0 is no donation.</summary>
    public static int Draw(int income)
    {
        SchoolData[AllTransfers]++;
        SchoolData[SinceDonation]++;
        if (!AreWilling(income) && SchoolData[SinceDonation] <= LongestWait && Shikin >= Poverty)
            return 0;

        SchoolData[SinceDonation] = 0;
        return income / IncomePerDonation;
    }

    /// <summary>Never for the first student and always for the second; later every third has a chance, and so has every rich
    /// family.</summary>
    private static bool AreWilling(int income)
    {
        int transfers = SchoolData[AllTransfers];
        if (transfers <= 2)
            return transfers == 2;

        bool byTurn = transfers % 3 == 0 && Rndm(5) < 2;
        bool byWealth = income >= 1000 && Rndm(4) < (income >= 2000 ? 3 : 2);
        return byTurn || byWealth;
    }
}
