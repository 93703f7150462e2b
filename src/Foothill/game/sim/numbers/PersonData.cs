namespace form;

/// <summary>The places of a person's HumanData. Saved: the numbers stay.</summary>
public static class PersonData
{
    public const int SeatedOnce = 0;
    public const int WeeksAway  = 1;  // in hospital, or following an invitation
    public const int LastOffer  = 3;  // -1 none
}
