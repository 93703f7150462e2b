using static form.GameForm;

namespace form;

/// <summary>Fills <c>SeitoList</c>, the people whom the person window steps through.</summary>
internal static class Roster
{
    /// <summary>All students, class by class.</summary>
    public static void OfClasses()
    {
        CallList = CallSchoolHumanList(0);
        SeitoListMax = CallListMax;
        Array.Copy(CallList, SeitoList, CallListMax);
    }

    /// <summary>Those people, in the order of their slots, who belong.</summary>
    public static void Of(Func<int, bool> belongs)
    {
        SeitoListMax = 0;
        for (int person = 0; person < HumanMax; person++)
        {
            if (belongs(person))
                SeitoList[SeitoListMax++] = person;
        }
    }

    public static void OfOne(int person) => (SeitoList[0], SeitoListMax) = (person, 1);

    /// <summary>The people of a classroom or staff room, seat by seat.</summary>
    public static void OfRoom(int facilitySlot)
    {
        SeitoListMax = 0;
        foreach (int person in Seats(facilitySlot))
        {
            if (person >= 0)
                SeitoList[SeitoListMax++] = person;
        }
    }

    /// <summary>Who has each seat of a room; below 0 nobody.</summary>
    public static ReadOnlySpan<short> Seats(int facilitySlot) => BillHuman[facilitySlot].AsSpan(0, BillInMax[facilitySlot]);

    public static int PlaceOf(int person) => Array.IndexOf(SeitoList, person, 0, SeitoListMax);
}
