namespace form;

/// <summary>What becomes of people when their classroom, staff room or goal is built or demolished; and the facilities' names.
/// </summary>
public partial class GameForm
{
    private const int AnyClass = -1;

    /// <summary>The name to show, in the language of the moment; BillName keeps the one given at placing.</summary>
    public static string BillName_(int TBill)
    {
        var mode = KentikuMode[BillKentiku[TBill]];
        return mode == ClassroomMode ? JClass(BillClass[TBill]) : NumberedName(TBill, mode is 2 or 3 or 4 or 7 or 8);
    }

    private static string NumberedName(int bill, bool isRoom) =>
        LT(isRoom ? "第<1> <0>" : "<0> その<1>", $"{LT(KentikuName[BillKentiku[bill]])}\t{BillNumber[bill]}");

    /// <summary>Fills the free places with people who have no room yet, lowest slots first.</summary>
    private static void SeatHomeless(int bill, int kind, int code)
    {
        var person = 0;
        for (var place = 0; place < BillInMax[bill]; place++)
        {
            while (person < HumanMax && !(HumanEnabled[person] >= 1 && HumanHome[person] == -1 && HumanSyurui[person] == kind
                && (code == AnyClass || HumanClass[person] == code)))
                person++;
            if (person == HumanMax)
                return;
            BillHuman[bill][place] = (short)person;
            HumanHome[person] = (short)bill;
        }
    }

    /// <summary>While the player builds, time stands still, and people may still be on their way to a facility that is gone.
    /// They must not end up in the new one that takes its slot.</summary>
    private static void ReleaseFormerGuests(int bill)
    {
        for (var i = 0; i < HumanMax; i++)
        {
            if (HumanEnabled[i] < 1 || HumanBill[i] != bill)
                continue;
            CallHumanNarabuUp(i);
            HumanBill[i] = -1;
            HumanMode[i] = 0;
        }
    }

    private static void SendGuestsHome(int bill)
    {
        for (var i = 0; i < HumanMax; i++)
        {
            if (HumanEnabled[i] >= 1 && HumanBill[i] == bill && (HumanLastPX[i] != 0 || HumanLastPY[i] != 0))
                BackToHome(i);
        }
    }

    private static void SendMembersHome(int bill)
    {
        for (var place = 0; place < BillInMax[bill]; place++)
        {
            var person = BillHuman[bill][place];
            if (person < 0 || HumanEnabled[person] <= 0)
                continue;
            BackToHome(person);
            HumanHome[person] = -1;
        }
    }
}
