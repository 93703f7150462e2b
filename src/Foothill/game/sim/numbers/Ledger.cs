namespace form;

/// <summary>The kinds under which money is booked (rows of SyusiList). Saved: the numbers stay.</summary>
public static class Ledger
{
    public const int Tuition  = 0;
    public const int Produce  = 1;  // crops and animals sold
    public const int Rewards  = 2;
    public const int Building = 3;  // its income side holds the fees of visits
    public const int Upkeep   = 4;
    public const int Salaries = 5;
    public const int Other    = 6;
}
