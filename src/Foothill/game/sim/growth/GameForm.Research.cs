namespace form;

/// <summary>The price of research.</summary>
public partial class GameForm
{
    /// <summary>What research of a facility type costs: points of kind <paramref name="TM"/> 0 to 3, or money for 4. Each
    /// research done makes the next a tenth dearer.</summary>
    public static int KenkyuCost(int TKenIndex, int TM)
    {
        int factor = SchoolKenMax * 10 + 100;
        int cost = 0;
        if (TM is >= 0 and <= 3)
        {
            cost = factor * KentikuShort[TKenIndex][TM];
            cost = cost < 100000 ? cost / 100 : 999;
        }
        else if (TM == 4)
        {
            cost = (int)((long)factor * (KentikuHiyou[TKenIndex] / 2) / 100);
        }

        return Math.Max(cost, 0);
    }
}
