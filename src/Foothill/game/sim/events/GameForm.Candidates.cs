namespace form;

/// <summary>Who comes to the school next, and where a seat is free.</summary>
public partial class GameForm
{
    private static bool IsCandidate(int resident) =>
        ZyuminEnabled[resident] == CanCome && ZyuminSyurui[resident] == PersonKindPupil;

    /// <summary>Draws a candidate of the sex that the school year lacks. The player's own pupil comes before all others.
    /// </summary>
    private static int ChooseNewPupil(int year)
    {
        var share = ShareOfBoys(year);
        Print($"{year + 1}年の男性比率 {share}％");
        var sex = share < SchoolBoy ? 0 : 1;

        TListMax = 0;
        for (var i = 0; i < ZyuminMax; i++)
        {
            if (IsCandidate(i) && ZyuminNextYear[i] == 0 && ZyuminRank[i] <= SchoolStar)
                TListMax++;
        }
        if (TListMax == 0)
            BringBackFormerPupils();

        ListCandidates(sex);
        if (ListMax == 0)
            ListCandidates(1 - sex);
        if (ListMax == 0)
            Print("候補がいない");
        var chosen = ListMax > 0 ? List[Rndm(ListMax)] : -1;

        if (ZyuminEnabled[0] == IsAtSchool)
            return chosen;
        ZyuminEnabled[0] = CanCome;
        ZyuminNextYear[0] = 0;
        return 0;
    }

    /// <summary>Boys of a school year in percent; 0 while it has no pupils.</summary>
    private static int ShareOfBoys(int year)
    {
        int boys = 0, all = 0;
        for (var i = 0; i < HumanMax; i++)
        {
            if (HumanEnabled[i] <= 0 || HumanSyurui[i] != PersonKindPupil || HumanClass[i] / 10 != year)
                continue;
            all++;
            if (ZyuminSeibetu[HumanZyumin[i]] == 0)
                boys++;
        }
        return all == 0 ? 0 : boys * 100 / all;
    }

    private static void BringBackFormerPupils()
    {
        for (var i = 0; i < ZyuminMax; i++)
        {
            if (ZyuminEnabled[i] != HasLeft || ZyuminNextYear[i] < 1 || ZyuminRank[i] > SchoolStar)
                continue;
            ZyuminNextYear[i] = 0;
            ZyuminEnabled[i] = CanCome;
        }
    }

    private static void ListCandidates(int sex)
    {
        ListMax = 0;
        for (var i = 0; i < ZyuminMax; i++)
        {
            if (IsCandidate(i) && ZyuminRank[i] <= SchoolStar && ZyuminSeibetu[i] == sex)
                List[ListMax++] = i;
        }
    }

    /// <summary>The classroom of the first class of a school year that has room, -1 when all are full.</summary>
    private static int ClassroomWithSeat(int year)
    {
        for (var number = 1; number <= SchoolGakunenMax; number++)
        {
            if (ClassroomWithSeat(year * 10 + number, out _) is var classroom and >= 0)
                return classroom;
        }
        return -1;
    }

    private static int ClassroomWithSeat(int code, out int seat)
    {
        seat = -1;
        for (var bill = 0; bill < BillMax; bill++)
        {
            if (BillEnabled[bill] <= 0 || KentikuMode[BillKentiku[bill]] != ClassroomMode || BillClass[bill] != code)
                continue;
            seat = FreeSeat(bill);
            if (seat >= 0)
                return bill;
        }
        return -1;
    }

    /// <summary>The first free place of a facility, -1 when it is full.</summary>
    private static int FreeSeat(int bill) => Array.IndexOf(BillHuman[bill], (short)-1, 0, BillInMax[bill]);
}
