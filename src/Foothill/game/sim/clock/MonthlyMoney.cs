namespace form;

/// <summary>Upkeep, pay, tuition and the report.</summary>
internal static class MonthlyMoney
{
    [Pending("the month's money")]
    public static void Step()
    {
    }
}
