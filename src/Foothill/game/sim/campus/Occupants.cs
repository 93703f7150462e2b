using static form.GameForm;

namespace form;

/// <summary>What becomes of people when their classroom, staff room or goal is built or demolished.</summary>
internal static class Occupants
{
    public const int AnyClass = -1;

    /// <summary>Fills the free places with people who have no room yet, lowest slots first.</summary>
    public static void SeatHomeless(int facilitySlot, int kind, int code)
    {
        int person = 0;
        for (int place = 0; place < BillInMax[facilitySlot]; place++)
        {
            while (person < HumanMax && !(HumanEnabled[person] >= 1 && HumanHome[person] == -1 && HumanSyurui[person] == kind
                && (code == AnyClass || HumanClass[person] == code)))
                person++;
            if (person == HumanMax)
                return;
            BillHuman[facilitySlot][place] = (short)person;
            HumanHome[person] = (short)facilitySlot;
        }
    }

    /// <summary>While the player builds, time stands still, and people may still be on their way to a facility that is gone.
    /// They must not end up in the new one that takes its slot.</summary>
    public static void ReleaseFormerGuests(int facilitySlot)
    {
        for (int i = 0; i < HumanMax; i++)
        {
            if (HumanEnabled[i] < 1 || HumanBill[i] != facilitySlot)
                continue;
            CallHumanNarabuUp(i);
            HumanBill[i] = -1;
            HumanMode[i] = PersonMode.Idle;
        }
    }

    public static void SendGuestsHome(int facilitySlot)
    {
        for (int i = 0; i < HumanMax; i++)
        {
            if (HumanEnabled[i] >= 1 && HumanBill[i] == facilitySlot && People.HasEntered(i))
                BackToHome(i);
        }
    }

    public static void SendMembersHome(int facilitySlot)
    {
        for (int place = 0; place < BillInMax[facilitySlot]; place++)
        {
            short person = BillHuman[facilitySlot][place];
            if (person < 0 || HumanEnabled[person] <= 0)
                continue;
            BackToHome(person);
            HumanHome[person] = -1;
        }
    }
}
