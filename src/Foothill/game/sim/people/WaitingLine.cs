using static form.GameForm;

namespace form;

/// <summary>The line before a facility. Places count from 0 and include those who are inside, so the places below the capacity
/// may go in. A place is given back when its holder next sets out or is sent home.</summary>
internal static class WaitingLine
{
    /// <summary>Where those who wait stand, from the middle of the cell by which they will enter: a zigzag on the road.</summary>
    private static readonly (int Across, int Back)[] Spots =
        [(0, 420), (180, 420), (180, 540), (0, 540), (-180, 540), (-180, 660), (0, 660), (180, 660)];

    public static void Join(int person)
    {
        if (HumanNarabuLock[person] == LineState.Approaching)
        {
            HumanNarabuIndex[person] = BillWaitMax[HumanBill[person]]++;
            HumanBillWaitCount[person] = 1;
        }

        HumanNarabuLock[person] = LineState.Waiting;
    }

    /// <summary>Lets the person in when its turn has come, or keeps it at its spot.</summary>
    public static void Wait(int person)
    {
        int capacity = BillInMax[HumanBill[person]], place = HumanNarabuIndex[person];
        if (capacity == 0 || place < capacity)
        {
            HumanNarabuLock[person] = LineState.LetIn;
            HumanPNow[person] = (sbyte)(HumanPMax[person] - 1);
            return;
        }

        GoToSpot(person, place > Spots.Length ? Spots[^1] : Spots[place - capacity]);

        // Closes the gap that somebody left who went without giving the place back.
        if (IsHeldByAnother(person, place - 1))
            return;
        HumanNarabuIndex[person]--;
        if (Config.PRINT)
            Print($"前に人がいなかったので削除 {HumanNarabuIndex[person]}");
    }

    /// <summary>Gives back what the person holds at its facility. One whose walk was cut short may hold nothing yet, or a place,
    /// or be counted inside as well.</summary>
    public static void Leave(int person)
    {
        short facilitySlot = HumanBill[person];
        bool hasPlace = HumanBillWaitCount[person] == 1;
        HumanBillWaitCount[person] = HumanNarabuNon[person] = 0;
        if (!hasPlace)
            return;

        // The counts may have been cleared since the person took its place.
        BillWaitMax[facilitySlot] = (short)Math.Max(BillWaitMax[facilitySlot] - 1, 0);
        if (HumanBillMax[person] >= 1)
            BillInNow[facilitySlot] = (sbyte)Math.Max(BillInNow[facilitySlot] - 1, 0);
        MoveUpBehind(person, HumanNarabuLock[person] == LineState.Waiting ? HumanNarabuIndex[person] : 0);
    }

    private static void MoveUpBehind(int person, int place)
    {
        for (int other = 0; other < HumanMax; other++)
        {
            if (other != person && HumanEnabled[other] == 1 && HumanNarabuLock[other] == LineState.Waiting
                && HumanBill[other] == HumanBill[person] && HumanNarabuIndex[other] > place)
                HumanNarabuIndex[other]--;
        }
    }

    private static void GoToSpot(int person, (int Across, int Back) spot)
    {
        (int x, int y) = HumanNarabuDirec[person] switch
        {
            Heading.South => (spot.Across, -spot.Back),
            Heading.West => (spot.Back, -spot.Across),
            Heading.North => (spot.Across, spot.Back),
            Heading.East => (-spot.Back, -spot.Across),
            _ => (0, 0),
        };
        int last = HumanPMax[person] - 1;
        HumanPX[person][HumanPNow[person]] = (short)(HumanPX[person][last] + x);
        HumanPY[person][HumanPNow[person]] = (short)(HumanPY[person][last] + y);
    }

    private static bool IsHeldByAnother(int person, int place)
    {
        for (int other = 0; other < HumanMax; other++)
        {
            if (other != person && HumanEnabled[other] == 1 && HumanBill[other] == HumanBill[person]
                && HumanNarabuIndex[other] == place)
                return true;
        }

        return false;
    }
}
