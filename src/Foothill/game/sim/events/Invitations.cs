using static form.GameForm;

namespace form;

/// <summary>What follows from the answer to the invitation <c>OfferIndex</c>, up to the fee that the student brings back.
/// <see cref="Transfers"/> invites, and counts the weeks away.</summary>
internal static class Invitations
{
    /// <summary>A school with less is spared the mishaps.</summary>
    private const int ComfortableFunds = 600000;

    /// <summary>The next one comes sooner than after a trip.</summary>
    public static void Decline() => EventCall[EventFlag.DaysSinceInvitation] = Rndm(8);

    /// <summary>Sends the student away. How the trip will go is settled now.</summary>
    public static void Accept(int student)
    {
        sbyte weeks = OfferYasumi[OfferIndex];
        SisterGoDayNow = 1;
        SisterGoDayMax = weeks;
        SisterGoIndex = (sbyte)OfferIndex;
        SisterGoHuman = (short)student;
        SisterGoRndm100 = (sbyte)Rndm(100);
        HumanData[student][PersonData.WeeksAway] = weeks;
        EventCall[EventFlag.DaysSinceInvitation] = -weeks;
    }

    /// <summary>The fee for the trip that is over: as agreed, halved by a mishap, or doubled by success.</summary>
    public static int Fee()
    {
        int agreed = OfferHousyu[OfferIndex];
        return SisterGoRndm100 switch
        {
            < 8 when Shikin >= ComfortableFunds => agreed / 2,
            < 23 => agreed * 2,
            _ => agreed,
        };
    }
}
